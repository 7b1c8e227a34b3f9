using Code.Difference.RemoteContent;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Difference;

/// <summary>Two pictures that look alike, and nine things that are not the same.</summary>
static class DifferenceMode
{
    const string Type = Path.Analytic.Value.GameType.Difference;

    static readonly Template Scene = new(
        nameof(SceneLoader.Name.Difference),
        static root =>
            LevelScene.Build(
                root,
                cameras =>
                {
                    var hud = new DifferenceHud(root.Transform, cameras.UICamera);
                    return
                    [
                        new DifferenceCoreData(),
                        new DifferenceInputInstaller(hud.Game),
                        new DifferenceInstaller(cameras.GameplayCamera, hud.Health),
                        new DifferenceUIInstaller(hud.Game, hud.Header, hud.Progress),
                    ];
                }
            )
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.Difference, Type)
    {
        Intent = Type,
        LevelParameter = Path.Analytic.Parameter.DifferenceLevel,
        Templates = [Scene],
        Windows =
        [
            new(Window.DifferencePlayTab, DifferencePlayTab.Template),
            new(Window.DifferenceScrollTab, DifferenceScrollTab.Template),
            new(Window.DifferenceNoLife, DifferenceNoLifeWindow.Template),
        ],
        Tab = Tab,
        Run = static () => new DifferenceRunInstaller(),
        Home = static () => new DifferenceHomeInstaller(),
        Content = DifferenceLevelBuilder.AddLoader,
        Downloads = new(
            static (rows, _) =>
            {
                rows.BindInterfaces<DifferenceLevelsDataBridge>().AsSingle();
                rows.BindInterfaces<DifferenceLevelsContentProvider>().AsSingle();
                rows.BindInterfaces<DifferenceLevelsDownloader>().AsSingle();
            },
            static (rows, _) =>
            {
                rows.BindInterfaces<DifferenceLevelsDataBridge>().AsSingle();
                rows.BindInterfaces<DifferenceContentInfoProvider>()
                    .AsSingle()
                    .WithArguments(ModeDownloads.Settings(rows, Keys.DifferencesContentSettings));
            }
        ),
        Commands = new DifferenceCommands(),
    };

    /// <summary>It is there unless the configuration gives its place to matches.</summary>
    static NavigationTab? Tab() =>
        AppHost.RemoteConfig.Get<string>(Keys.GameMode) != Path.RemoteConfig.GameMode.PvPv1
            ? new(
                Path.UI.Tabs.Difference,
                Window.DifferencePlayTab,
                Art.Icons.Difference,
                Art.Panel.Tile(Art.Palette.Sky),
                "tab_difference",
                Keys.DifferenceNavOpen
            )
            {
                Place = 4,
            }
            : null;
}
