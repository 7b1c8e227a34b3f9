namespace Roamly.Engine;

/// <summary>Some content on its way, and how far it has come.</summary>
public sealed class ContentDownload
{
    readonly BundleDownload[] _parts;

    internal ContentDownload(ContentHandle<bool> handle, BundleDownload[] parts) => (Handle, _parts) = (handle, parts);

    /// <summary>Done when everything is on the disk. A <see cref="DownloadException"/> says what is in the way.</summary>
    public ContentHandle<bool> Handle { get; }

    public long TotalBytes => _parts.Sum(part => part.Size);
    public long DownloadedBytes => _parts.Sum(part => part.Done);
}
