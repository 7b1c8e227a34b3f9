using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Modes.Daily;

/// <summary>A picture for every day: ten things of one kind, against the clock.</summary>
static class DailyMode
{
    const HintType Hints = HintType.Magnifier | HintType.Magnet | HintType.Compass | HintType.Timer;

    static readonly Template Scene = LevelScene.Template<UnkeptGameUI>(
        SceneLoader.Name.Daily,
        static () => new DailyInstaller(),
        static () =>
            [
                new HintsPart { Kinds = Hints },
                new ClockPanelPart(DailyInstaller.HasLimit),
                new DailyTrayPart(),
                new DailyFindsPart(),
            ]
    );

    public static readonly GameMode Mode = new(SceneLoader.Name.Daily, Path.Analytic.Value.GameType.Daily)
    {
        Intent = Path.Analytic.Value.GameType.Daily,
        LevelParameter = Path.Analytic.Parameter.DailyLevel,
        Templates = [Scene, .. DailyWindows.All],
        Windows = [new(Window.CalendarTab, CalendarTab.Template)],
        Tab = static () =>
            new(
                Path.UI.Tabs.Daily,
                Window.CalendarTab,
                Art.Icons.Daily,
                Art.Panel.Tile(Art.Palette.Sea),
                "tab_daily",
                Keys.DailyNavOpen
            )
            {
                Place = 2,
            },
        Downloads = new(
            static (rows, _) =>
            {
                rows.BindInterfaces<DailyLevelsContentProvider>().AsSingle();
                rows.BindInterfaces<DailyLevelsDownloader>().AsSingle();
            },
            static (rows, _) =>
                rows.BindInterfaces<DailyContentInfoProvider>()
                    .AsSingle()
                    .WithArguments(ModeDownloads.Settings(rows, Keys.DailyContentSettings))
        ),
        Run = static () => new RunInstaller(),
        Home = static () => new HomeInstaller(),
        Commands = new DailyCommands(),
    };

    sealed class RunInstaller : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInterfacesAndSelf<DailyConfig>().AsSingle();
            Container.BindInterfaces<DailyProgress>().AsSingle();
        }
    }

    sealed class HomeInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<DailyTabNotification>().AsSingle();
    }
}
