namespace Code.Services.RemoteLoaderService;

public enum RequestPriority
{
    Low,
    Medium,
    High,
    Highest,
}

/// <summary>What the downloader reports of a download.</summary>
public enum DownloadStatus
{
    InProgress,
    Completed,
    Failed,
}

/// <summary>Brings content onto the disk, the most urgent first.</summary>
public interface IContentDownloader
{
    event Action<Content, DownloadStatus> OnDownloadStatusUpdated;

    /// <summary>Raised for each request whose turn has come in vain.</summary>
    event Action<Content, RequestFailReason> OnDownloadFailedToStart;

    /// <summary>What is known of some content; it may be looked at anew in the background.</summary>
    IReadOnlyContentState GetContentState(Content content);

    /// <summary>Returns at once. A request for what is on the disk already has succeeded by then.</summary>
    IContentDownloadRequest RequestContent(Content content, RequestPriority priority);

    void SetPriority(IContentDownloadRequest request, RequestPriority priority);

    void Cancel(IContentDownloadRequest request);
}
