using Code.Airplane;
using Code.Main;

namespace Code.Installer;

/// <summary>What all tabs of the home screen need: the harbour behind them, and the way into levels.</summary>
sealed class AirplaneInstaller(Scenery harbour) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<Background>().AsSingle().WithArguments(harbour);
        Container.BindInterfaces<Airplane.Airplane>().AsSingle();
        Container.BindInterfaces<LevelLoader>().AsSingle();
        Container.BindInterfaces<LevelMode>().AsSingle();
    }
}
