using Code.Airplane;

namespace Code.Installer;

/// <summary>What needs the list of levels: the journey, the player's way along it, and the way from scene to scene.</summary>
public sealed class PostContentInstaller(GameModes modes) : InstallerBase
{
    public override void InstallBindings()
    {
        Container
            .BindInterfaces<AvailableHintTracker>()
            .AsSingle()
            .WithArguments([AppHost.RemoteConfig.GetOffers(Path.RemoteConfig.Keys.ShopOffers)]);
        Container.BindInstance(CoinsRemoteData.Read());
        Container.BindInterfaces<CoinsHandler>().AsSingle();
        Container.BindInterfaces<MenuConfigSetuper>().AsSingle();
        Container.BindInterfacesAndSelf<CoreConfig>().AsSingle();
        Container.Bind<MetaConfig>().AsSingle();
        Container.BindInterfacesAndSelf<Progress>().AsSingle();
        Container.BindInterfaces<ProgressionUpdater>().AsSingle();
        BindContentDownloaders();
        Container.BindInterfacesAndSelf<AddressableAssetsProvider>().AsSingle();
        Container.BindInterfaces<AddressablesCacheCleaner>().AsSingle();
        Container.BindInterfaces<CompleteReader>().AsSingle();
        Container
            .BindInterfaces<LevelMode>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<MainProgressMode>(Path.RemoteConfig.Keys.MainProgressMode));
        Container.BindInterfaces<SceneLoader>().AsSingle();
        Container.BindInterfacesAndSelf<SavedFinds>().AsSingle();
        Container.BindInterfaces<SaveWatch>().AsSingle();
        Container.BindInterfacesAndSelf<Haste>().AsSingle();
        Container.BindInterfaces<LevelPreparation>().AsSingle();
        Container.BindInterfacesAndSelf<Ads>().AsSingle();
        Container.BindInterfaces<InterstitialPresenter>().AsSingle();
        Container.BindInterfaces<BannerStrip>().AsSingle();
        Container.BindInterfaces<BannerSafeArea>().AsSingle().Eager();
        Container.BindInterfaces<BannerPresenter>().AsSingle().Eager();
        Container.BindInterfaces<ProjectAds>().AsSingle().Eager();
        Container.BindInterfaces<PuppetShow>().AsSingle();
        Container.BindInterfaces<ReviewDialog>().AsSingle();
        Container.BindInterfaces<PlayerSetuper>().AsSingle();
        Container.BindInterfaces<GeneralStatsTracker>().AsSingle();
        Container.BindInstance(new ProfileSpriteReferenceProvider.Settings());
        Container.BindInterfaces<ProfileSpriteReferenceProvider>().AsSingle();
        Container.BindInterfaces<ProfileName>().AsSingle();
        Container.BindInterfaces<ElementFactory>().AsSingle();
        Container.BindInterfaces<ElementFactoryWithTracker>().AsSingle();
        Container
            .BindInterfaces<LevelPack>()
            .AsSingle()
            .WithArguments([AppHost.RemoteConfig.Get<LevelPackData[]>(Path.RemoteConfig.Keys.PackLimitCount)]);
        Container
            .BindInterfaces<BigScaleMode>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.ItemScale));
        foreach (var mode in modes.All)
            if (mode.Run is { } run)
                Container.Install(run());
    }

    /// <summary>An unknown strategy counts as the shipped one.</summary>
    void BindContentDownloaders()
    {
        var downloads = Container.FromInstantSubContainer();
        if (AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.DownloadingStrategy) == "v1")
            downloads.WithInstaller<ContentDownloaderV1Installer>();
        else
            downloads.WithInstaller<ContentDownloaderV2Installer>();
        downloads.WithKernel().Bind(typeof(IContentDownloader), typeof(IContentCacheCleaner)).AsCached();
    }
}
