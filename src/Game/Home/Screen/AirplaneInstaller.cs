using Code.Airplane;
using Code.Main;

namespace Code.Installer;

/// <summary>What all tabs of the home screen need to start levels.</summary>
sealed class AirplaneInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<Airplane.Airplane>().AsSingle();
        Container.BindInterfaces<LevelLoader>().AsSingle();
        Container.BindInterfaces<LevelMode>().AsSingle();
        Container.BindInterfaces<MainLevelAssetProvider>().AsSingle();
    }
}
