namespace Code.Services.RemoteLoaderService;

/// <summary>How much it matters that content stays on the disk.</summary>
public enum CacheImportance
{
    None,
    Low,
    Medium,
    High,

    /// <summary>Never taken away to make room.</summary>
    Critical,
}

/// <param name="SubImportance">Orders what matters equally: the lower goes first.</param>
public readonly record struct CacheImportanceInfo(CacheImportance Importance, int SubImportance = 0)
{
    /// <summary>What is named twice matters as much as the more important of both.</summary>
    public static CacheImportanceInfo Max(CacheImportanceInfo a, CacheImportanceInfo b) =>
        (a.Importance, a.SubImportance).CompareTo((b.Importance, b.SubImportance)) >= 0 ? a : b;
}

/// <summary>A piece of content, by its keys, and how much it matters.</summary>
public readonly record struct ContentCacheInfo(IEnumerable<object> ContentReferences, CacheImportanceInfo ImportanceInfo)
{
    public ContentCacheInfo(IEnumerable<object> contentReferences, CacheImportance importance, int subImportance = 0)
        : this(contentReferences, new CacheImportanceInfo(importance, subImportance)) { }
}

/// <summary>Tells what of a mode matters now.</summary>
public interface IContentCacheInfoProvider
{
    /// <summary>May name the same content several times; then the highest counts.</summary>
    IEnumerable<ContentCacheInfo> GetCacheInfo();
}
