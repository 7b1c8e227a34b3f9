using Code.Analytic;
using Code.Core.Coins;
using Code.Input;
using Code.Services.Localization;
using Code.Shop;
using Code.Utility;

namespace Code.Installer;

/// <summary>What needs content.</summary>
public sealed class PostAddressablesInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<CrashMetaDataConfigurator>().AsSingle();
        Container.BindInterfacesAndSelf<InputActions>().AsSingle();
        Container.BindInterfaces<AvailableHintTracker>().AsSingle();
        Container.BindInterfaces<BuildVersionTracker>().AsSingle();
        Container.BindInstance(CoinsRemoteData.Read());
        Container.BindInterfaces<CoinsHandler>().AsSingle();
        Container.BindInterfaces<LocalizationService>().AsSingle();
    }
}
