namespace Code.Services.Addressables;

/// <summary>What a view can show of a download.</summary>
public readonly record struct DownloadInfo(
    RequestStatus Status,
    RequestFailReason? FailReason,
    ByteSize? DownloadedSize,
    ByteSize? TotalSize
)
{
    /// <summary>The state of a request, or the given status in place of its own.</summary>
    internal static DownloadInfo Of(IContentDownloadRequest request, RequestStatus? status = null) =>
        new(status ?? request.Status, request.FailReason, Size(request.DownloadedSize), Size(request.TotalSize));

    static ByteSize? Size(long? bytes) => bytes is { } count ? ByteSize.FromBytes(count) : null;
}
