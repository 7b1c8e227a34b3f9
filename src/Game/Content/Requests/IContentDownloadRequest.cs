namespace Code.Services.RemoteLoaderService;

public enum RequestStatus
{
    Pending,
    InProgress,
    Succeeded,
    Canceled,
    Failed,
}

public enum RequestFailReason
{
    Unknown,
    Exception,
    NoConnection,
    NotEnoughStorage,
}

/// <summary>One caller's wish to have some content. It only moves forward, and never changes once it is complete.</summary>
public interface IContentDownloadRequest
{
    Content Content { get; }
    RequestStatus Status { get; }
    RequestFailReason? FailReason { get; }
    RequestPriority Priority { get; }
    Exception? Exception { get; }

    /// <summary>In bytes, once the download has begun.</summary>
    long? DownloadedSize { get; }
    long? TotalSize { get; }
}

public static class ContentDownloadRequestHandleExtensions
{
    public static bool IsComplete(this IContentDownloadRequest request) =>
        request.Status is RequestStatus.Succeeded or RequestStatus.Canceled or RequestStatus.Failed;

    /// <summary>Waits frame by frame until the request is complete, however it ends.</summary>
    public static async Task WaitForCompletionAsync(this IContentDownloadRequest request, CancellationToken ct)
    {
        while (!request.IsComplete())
        {
            ct.ThrowIfCancellationRequested();
            await Step.NextFrame();
        }
    }
}
