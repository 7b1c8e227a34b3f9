using Code.Airplane;

namespace Code.Modes.Events;

/// <summary>Pictures of the season, for as long as it lasts. They have no place on the journey.</summary>
static class EventsMode
{
    static readonly Template Scene = LevelScene.Template(SceneLoader.Name.Event, static () => new EventCoreInstaller());

    public static readonly GameMode Mode = new(SceneLoader.Name.Event, Path.Analytic.Value.GameType.Default)
    {
        HasOwnProgress = true,
        Templates =
        [
            Scene,
            Seasons.HalloweenCalendar,
            .. Seasons.All.SelectMany(static season => new[] { season.Button, season.Row }),
        ],
        Windows = [new(Window.ChristmasEvent, Seasons.AdventCalendar), new(Window.ValentineEvent, Seasons.Album)],
        Run = static () => new RunInstaller(),
        Home = static () => new HomeInstaller(),
    };

    sealed class RunInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.Bind<IEventProgress>().To<EventProgress>().AsSingle();
    }

    sealed class HomeInstaller : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInstance(new EventController.Settings([.. Seasons.All.Select(static season => season.At(Time.Today))]));
            Container.Bind<EventStarter>().AsSingle();
        }
    }
}
