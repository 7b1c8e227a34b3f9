using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Modes.Versus;

/// <summary>Two travellers, two places, twenty things: who finds them all first?</summary>
static class VersusMode
{
    static readonly Template Scene = LevelScene.Template<PvPGameUI>(
        SceneLoader.Name.PvP,
        static () => new PvPCoreInstaller(),
        static () =>
            [new HintsPart(), new MatchPanel(), new TrayPart(), new FindsPart(new() { Covered = MatchPanel.EmojiButton.Bottom })]
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.PvP, Path.Analytic.Value.GameType.PvP)
    {
        Intent = Path.Analytic.Value.GameType.PvP,
        LevelParameter = Path.Analytic.Parameter.GenerateLevel,
        Content = MatchContent.AddLoaders,
        Downloads = new(
            static (rows, _) =>
            {
                rows.BindInterfaces<GenerateLevelsContentProvider>().AsSingle();
                rows.BindInterfaces<GenerateLevelsDownloader>().AsSingle();
            },
            static (rows, _) => rows.BindInterfaces<GenerateContentInfoProvider>().AsSingle()
        ),
        Templates = [Scene, MatchSheet.Template, PickableItem.Template, SearchWindowTemplate.Template],
        Windows =
        [
            new(Window.PvPPlayTab, PvPPlayTab.Template),
            new(Window.PvPIntro, PvPIntroTemplate.Template),
            new(Window.PvPGameRequest, GameRequestTemplate.Template),
            new(Window.EmojiPick, EmojiPick.Template),
            new(Window.WinPvP, ResultWindows.Won),
            new(Window.LosePvP, ResultWindows.Lost),
            new(Window.PvPReturn, MatchDialogs.Return),
            new(Window.PvPNoInternet, MatchDialogs.NoInternet),
        ],
        Tab = Tab,
        Run = static () => new PvPRunInstaller(),
        Home = static () => new PvPMetaInstaller(),
        Commands = new VersusCommands(),
    };

    static NavigationTab? Tab() =>
        AppHost.RemoteConfig.Get<string>(Keys.GameMode) is Path.RemoteConfig.GameMode.PvPv1 or Path.RemoteConfig.GameMode.Both
            ? new(
                Path.UI.Tabs.PvP,
                Window.PvPPlayTab,
                Art.Icons.Versus,
                Art.Panel.Tile(Art.Palette.Sky),
                "tab_pvp",
                Keys.PvPNavOpen
            )
            {
                Place = 5,
            }
            : null;
}
