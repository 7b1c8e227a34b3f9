namespace Code.Installer;

/// <summary>All that downloads content: what the player wants at once, and the rest ahead of him.</summary>
public sealed class ContentDownloaderV2Installer(GameModes modes) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<ContentDownloadAnalyticsV2>().AsSingle();
        Container.BindInterfaces<Services.RemoteLoaderService.V2.AddressablesContentDownloader>().AsSingle();
        Container.BindInterfaces<DownloaderCompatibilityProxy>().AsSingle();
        Container.BindInterfaces<BackgroundDownloadTrigger>().AsSingle();
        // Without a record those of the whole game hold.
        if (AppHost.RemoteConfig.Get<StorageLimits>(Path.RemoteConfig.Keys.StorageLimits) is { } limits)
            Container.BindInstance<IStorageLimits>(limits);
        foreach (var mode in modes.All)
            mode.Downloads?.V2?.Invoke(Container, mode);
        BindCacheCleaner();
    }

    void BindCacheCleaner()
    {
        Container.BindInterfaces<RemoteLoaderPersistentDataBridge>().AsSingle();
        Container
            .BindInterfaces<AddressablesContentCacheCleaner>()
            .AsSingle()
            .WithArguments(
                AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.CacheClearingStrategy) switch
                {
                    "v1" => CleaningSteps.None,
                    "v2" => CleaningSteps.Groups,
                    _ => CleaningSteps.Bundles,
                }
            );
    }
}
