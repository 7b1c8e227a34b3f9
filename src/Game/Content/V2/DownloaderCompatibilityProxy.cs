namespace Code.Services.RemoteLoaderService;

/// <summary>Lets the game ask this downloader as it asks the other one. Nothing waits here, so no turn can change.</summary>
public sealed class DownloaderCompatibilityProxy(V2.IContentDownloader downloader) : IContentDownloader
{
    event Action<Content, DownloadStatus> IContentDownloader.OnDownloadStatusUpdated
    {
        add { }
        remove { }
    }

    event Action<Content, RequestFailReason> IContentDownloader.OnDownloadFailedToStart
    {
        add { }
        remove { }
    }

    public IReadOnlyContentState GetContentState(Content content) => new ContentStateProxy(downloader, content);

    public IContentDownloadRequest RequestContent(Content content, RequestPriority priority) =>
        downloader.DownloadContent(content);

    public void SetPriority(IContentDownloadRequest request, RequestPriority priority) => throw new NotImplementedException();

    public void Cancel(IContentDownloadRequest request) => throw new NotImplementedException();
}

/// <summary>Looks at the disk each time it is asked.</summary>
public sealed class ContentStateProxy(V2.IContentDownloader contentDownloader, Content content) : IReadOnlyContentState
{
    public ContentStatus Status =>
        contentDownloader.IsContentDownloaded(content) ? ContentStatus.Cached : ContentStatus.NotDownloaded;

    public long? DownloadedSize => null;
    public long? TotalSize => null;
}
