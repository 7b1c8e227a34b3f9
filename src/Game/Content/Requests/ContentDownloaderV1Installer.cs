using Code.Services.RemoteLoaderService;

namespace Code.Installer;

/// <summary>All that downloads content: one thing after the other, the most urgent first.</summary>
public sealed class ContentDownloaderV1Installer : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<DownloadRequestsPrioritizer>().AsSingle();
        Container.BindInterfaces<AddressablesContentDownloader>().AsSingle();
    }
}
