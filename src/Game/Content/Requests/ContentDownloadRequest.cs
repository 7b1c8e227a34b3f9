/*
 * Carries the outcome of one request, while its sizes come from the content state it was given.
 * The setters build on each other: SetException picks a reason and calls SetFailReason, which ends
 * in SetStatus. They do not check whether the request is already complete; the downloader does
 * that before it calls them.
 */
namespace Code.Services.RemoteLoaderService;

/// <summary>A request as its downloader sees it.</summary>
public sealed class ContentDownloadRequest(Content content, ContentState contentState, RequestPriority priority)
    : IContentDownloadRequest
{
    public Content Content => content;
    public RequestStatus Status { get; private set; }
    public RequestFailReason? FailReason { get; private set; }
    public RequestPriority Priority { get; private set; } = priority;
    public Exception? Exception { get; private set; }
    public long? DownloadedSize => contentState.DownloadedSize;
    public long? TotalSize => contentState.TotalSize;

    public void SetStatus(RequestStatus status)
    {
        // A failure always has a reason: Unknown fills in when none was set before.
        if (status == RequestStatus.Failed)
            FailReason ??= RequestFailReason.Unknown;
        Status = status;
    }

    public void SetPriority(RequestPriority priority) => Priority = priority;

    public void SetProgress(DownloadProgress progress) => contentState.SetProgress(progress);

    public void SetFailReason(RequestFailReason reason)
    {
        FailReason = reason;
        SetStatus(RequestStatus.Failed);
    }

    /// <summary>
    /// Keeps the innermost cause but takes the reason from the exception as passed. A
    /// DownloadException about storage that wraps an I/O error gives NotEnoughStorage and stores
    /// the I/O error.
    /// </summary>
    public void SetException(Exception exception)
    {
        Exception = exception.GetBaseException();
        SetFailReason(
            (exception as DownloadException)?.Trouble switch
            {
                DownloadTrouble.Connection => RequestFailReason.NoConnection,
                DownloadTrouble.Storage => RequestFailReason.NotEnoughStorage,
                _ => RequestFailReason.Exception,
            }
        );
    }
}
