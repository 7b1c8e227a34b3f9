using Code.Airplane;
using Code.Data;
using Code.Main;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Installer;

/// <summary>What all tabs of the home screen need: the harbour behind them, and the way into levels.</summary>
sealed class AirplaneInstaller(Scenery harbour) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<Background>().AsSingle().WithArguments(harbour);
        Container.BindInterfaces<Airplane.Airplane>().AsSingle();
        Container.BindInterfaces<LevelLoader>().AsSingle();
        Container
            .BindInterfaces<LevelMode>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<MainProgressMode>(Path.RemoteConfig.Keys.MainProgressMode));
    }
}
