namespace Code.Services.RemoteLoaderService;

/// <summary>How urgently content is fetched before anybody asks for it.</summary>
public enum ContentDownloadPriority
{
    /// <summary>Only when the player wants it.</summary>
    None,
    Low,
    Medium,
    High,
}

public readonly record struct ContentDownloadInfo(Content Content, ContentDownloadPriority DownloadPriority);

/// <summary>Answers whether all of these keys are on the disk.</summary>
public delegate Task<bool> ContentCachedCheckFunc(IEnumerable<object> keys);

/// <summary>Tells what a mode will need next.</summary>
public interface IContentDownloadInfoProvider
{
    /// <summary>Who goes first among equally urgent wishes: the higher one.</summary>
    int Priority { get; }

    /// <summary>The next thing that is missing, if there is any.</summary>
    Task<ContentDownloadInfo?> GetNextContentToPreDownload(ContentCachedCheckFunc isCached, CancellationToken ct);
}
