using Code.Core.Generation;

namespace Code.Core.PvP;

/// <summary>What there is of matches as long as the game runs.</summary>
sealed class PvPRunInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<PvPCoreConfig>().Except<IGameConfig>().AsSingle();
        Container.BindInterfaces<GenerateLevelAssetProvider>().AsSingle();
        Container.BindInterfacesAndSelf<MatchPreparation>().AsSingle();
    }
}
