using Code.Airplane;

namespace Code.Installer;

/// <summary>What all tabs of the home screen need: the view behind them, and the way into levels.</summary>
sealed class AirplaneInstaller(BackgroundHandler views, Daylight daylight) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(daylight);
        Container.BindInterfacesAndSelf<Background>().AsSingle().WithArguments(views);
        Container.BindInterfaces<Airplane.Airplane>().AsSingle();
        Container.BindInterfaces<LevelLoader>().AsSingle();
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.EventProgression, out Progression? themes);
        Container.Bind<PlaceForms>().AsSingle().WithArguments(themes ?? new());
    }
}
