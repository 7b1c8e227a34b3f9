namespace Code.Challenges;

/// <summary>Short levels against the clock, in groups that each have a row of their own.</summary>
static class ChallengesMode
{
    static readonly Template Scene = LevelScene.Template<UnkeptGameUI>(
        SceneLoader.Name.Challenge,
        static () => new ChallengeInstaller(),
        static () =>
            [
                new HintsPart { Kinds = HintType.Magnifier | HintType.Magnet | HintType.Compass | HintType.Timer },
                .. ChallengeTimes.AreLimited ? [new CountdownPart()] : Array.Empty<HudPart>(),
                new PanelPart(),
                new TrayPart(),
                new FindsPart(),
            ]
    );

    /// <summary>
    /// The tab leads from the groups to their levels. <see cref="Window.ChallengeScrollTab"/> shows all levels at once instead.
    /// </summary>
    const Window Face = Window.ChallengeTab;

    public static readonly GameMode Mode = new(SceneLoader.Name.Challenge, Path.Analytic.Value.GameType.Challenge)
    {
        Intent = Path.Analytic.Value.GameType.Challenge,
        LevelParameter = Path.Analytic.Parameter.ChallengeLevel,
        Templates = [Scene, .. IntroWindow.All, ChallengeTimeoutWindows.Offer, ChallengeTimeoutWindows.OfferForTimer],
        Windows =
        [
            new(Window.ChallengeTab, ChallengeTabWindow.Template),
            new(Window.ChallengeScrollTab, ChallengeGridTab.Template),
            new(Window.ChallengeGroupTab, ChallengeGroupTab.Template),
            new(Window.ChallengeLevelTab, ChallengeLevelTab.Template),
        ],
        Tab = static () =>
            new(
                Path.UI.Tabs.Challenges,
                Face,
                Art.Icons.Challenges,
                Art.Panel.Tile(Art.Palette.Plum),
                "tab_challenges",
                Path.RemoteConfig.Keys.ChallengeNavOpen
            )
            {
                Place = 3,
            },
        Downloads = new(
            static (rows, _) =>
            {
                rows.Bind<ChallengeGroupsContentProvider>().AsSingle();
                rows.Bind<ChallengeLevelsContentProvider>().AsSingle();
                rows.BindInterfaces<ChallengesDownloader>().AsSingle();
            },
            static (rows, _) =>
                rows.BindInterfaces<ChallengesContentInfoProvider>()
                    .AsSingle()
                    .WithArguments(ModeDownloads.Settings(rows, Path.RemoteConfig.Keys.ChallengesContentSettings))
        ),
        Run = static () => new ChallengeRunInstaller(),
        Commands = new ChallengeCommands(),
    };
}
