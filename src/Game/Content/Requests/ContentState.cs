namespace Code.Services.RemoteLoaderService;

public enum ContentStatus
{
    /// <summary>Nobody has looked yet.</summary>
    Unknown,
    NotDownloaded,
    PendingDownload,
    Downloading,
    Cached,
}

/// <summary>What is known of some content, the same for all who have asked for it.</summary>
public interface IReadOnlyContentState
{
    ContentStatus Status { get; }
    long? DownloadedSize { get; }
    long? TotalSize { get; }
}

public sealed class ContentState : IReadOnlyContentState
{
    public ContentStatus Status { get; private set; }
    public long? DownloadedSize { get; private set; }
    public long? TotalSize { get; private set; }

    public void SetStatus(ContentStatus status) => Status = status;

    public void SetDownloadedSize(long? size) => DownloadedSize = size;

    public void SetTotalSize(long? size) => TotalSize = size;

    public void SetProgress(DownloadProgress progress) =>
        (TotalSize, DownloadedSize) = (progress.TotalBytes, progress.DownloadedBytes);
}
