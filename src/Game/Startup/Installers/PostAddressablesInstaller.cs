namespace Code.Installer;

/// <summary>What needs content.</summary>
public sealed class PostAddressablesInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<CrashMetaDataConfigurator>().AsSingle();
        Container.BindInterfaces<AddressablesCatalogsUpdater>().AsSingle();
        Container.BindInterfacesAndSelf<InputActions>().AsSingle();
        Container
            .BindInterfaces<AvailableHintTracker>()
            .AsSingle()
            .WithArguments([AppHost.RemoteConfig.GetOffers(Path.RemoteConfig.Keys.ShopOffers)]);
        Container.BindInterfaces<BuildVersionTracker>().AsSingle();
        Container.BindInstance(CoinsRemoteData.Read());
        Container.BindInterfaces<CoinsHandler>().AsSingle();
        Container.BindInterfaces<LocalizationService>().AsSingle();
    }
}
