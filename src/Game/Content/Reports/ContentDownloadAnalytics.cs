/*
 * Listens to the downloader from Initialize to Dispose and turns its two events into tracking
 * events. Both handlers end in Send, which writes the content's metadata as JSON.
 */
using static Code.Data.Path.Analytic;

namespace Code.Services.RemoteLoaderService;

/// <summary>Reports what becomes of downloads that somebody has described.</summary>
public sealed class ContentDownloadAnalytics(IContentDownloader downloader) : IInitializable, IDisposable
{
    public void Initialize()
    {
        downloader.OnDownloadStatusUpdated += Report;
        downloader.OnDownloadFailedToStart += ReportFailedStart;
    }

    public void Dispose()
    {
        // The events hold references to these handlers until they are taken off here.
        downloader.OnDownloadStatusUpdated -= Report;
        downloader.OnDownloadFailedToStart -= ReportFailedStart;
    }

    /// <summary>
    /// A status other than InProgress and Completed is reported as a failure.
    /// </summary>
    static void Report(Content content, DownloadStatus status) =>
        Send(
            status switch
            {
                DownloadStatus.InProgress => Event.DownloadStarted,
                DownloadStatus.Completed => Event.DownloadCompleted,
                _ => Event.DownloadFailed,
            },
            content
        );

    static void ReportFailedStart(Content content, RequestFailReason reason) => Send(Event.DownloadFailedToStart, content);

    static void Send(string name, Content content)
    {
        // Content without metadata is left out: a completed download of bare keys sends nothing.
        if (content.Metadata.Count > 0)
            PelloqManager.Instance.Tracking.Track(name, Json.Write(content.Metadata));
    }
}
