/*
 * Binds the queue, the downloader, its statistics and the cache cleaner as single instances. The
 * downloader has to be single, because its loop and its trackers belong to the instance.
 */
namespace Code.Installer;

/// <summary>All that downloads content: one thing after the other, the most urgent first.</summary>
public sealed class ContentDownloaderV1Installer(GameModes modes) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<DownloadRequestsPrioritizer>().AsSingle();
        Container.BindInterfaces<AddressablesContentDownloader>().AsSingle();
        Container.BindInterfaces<ContentDownloadAnalytics>().AsSingle();
        // A mode without downloads, or without a V1 step, adds nothing.
        foreach (var mode in modes.All)
            mode.Downloads?.V1?.Invoke(Container, mode);
        Container.BindInterfaces<RemoteLoaderPersistentDataBridge>().AsSingle();
        Container.BindInterfaces<AddressablesContentCacheCleaner>().AsSingle().WithArguments(CleaningSteps.None);
    }
}
