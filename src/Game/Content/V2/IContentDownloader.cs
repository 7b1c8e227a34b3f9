namespace Code.Services.RemoteLoaderService.V2;

/// <summary>Downloads what the player wants at once, and in quiet times what the modes will need next.</summary>
public interface IContentDownloader
{
    /// <summary>Gives the request that is under way for the same content, if there is one.</summary>
    IContentDownloadRequest DownloadContent(Content content);

    /// <summary>Looks in the next frame for something to fetch ahead.</summary>
    void TryStartBackgroundDownload();

    bool IsContentDownloaded(Content content);
}

/// <summary>Hears how downloads go.</summary>
public interface IContentDownloadAnalytics
{
    void LogDownloadFailedToStart(IContentDownloadRequest request);

    void LogDownloadStarted(IContentDownloadRequest request);

    void LogDownloadCompleted(IContentDownloadRequest request);

    void LogDownloadCanceled(IContentDownloadRequest request);

    void LogDownloadFailed(IContentDownloadRequest request);
}
