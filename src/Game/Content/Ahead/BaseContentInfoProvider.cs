namespace Code.Services.RemoteLoaderService;

/// <summary>
/// What a mode says of its content: which of it matters, and what will be needed next. A mode tells where its content lies,
/// counted from the player's place; the settings tell how far ahead and back to look.
/// </summary>
public abstract class BaseContentInfoProvider(BaseContentInfoProvider.Settings settings)
    : IContentCacheInfoProvider,
        IContentDownloadInfoProvider
{
    public abstract int Priority { get; }

    public abstract IEnumerable<ContentCacheInfo> GetCacheInfo();

    /// <summary>What could be fetched, the first wish first. It is only asked for until something is missing.</summary>
    protected abstract IEnumerable<ContentDownloadInfo> GetWishes();

    public async Task<ContentDownloadInfo?> GetNextContentToPreDownload(ContentCachedCheckFunc isCached, CancellationToken ct)
    {
        foreach (var wish in GetWishes())
        {
            ct.ThrowIfCancellationRequested();
            if (!await isCached(wish.Content))
                return wish;
        }
        return null;
    }

    /// <summary>How much it matters what lies around the player.</summary>
    /// <param name="at">The content at a distance, or none.</param>
    protected IEnumerable<ContentCacheInfo> Around(Func<int, Content?> at)
    {
        foreach (var entry in settings.ProgressionSettings.Entries)
            if (at(entry.Offset) is { } content)
                yield return new(content, entry.CacheImportance);
    }

    /// <summary>What lies behind the player goes first, and of that the nearest: it will not come again for long.</summary>
    /// <param name="count">After how many steps everything comes again.</param>
    /// <inheritdoc cref="Around"/>
    protected static IEnumerable<ContentCacheInfo> Behind(int count, Func<int, Content?> at)
    {
        for (int i = 1; i < count; i++)
            if (at(-i) is { } content)
                yield return new(content, CacheImportance.None, i);
    }

    /// <summary>What is to be fetched around the player.</summary>
    /// <inheritdoc cref="Around"/>
    protected IEnumerable<ContentDownloadInfo> Next(Func<int, Content?> at)
    {
        foreach (var entry in settings.ProgressionSettings.GetEntriesForDownload())
            if (at(entry.Offset) is { } content)
                yield return new(content, entry.DownloadPriority);
    }

    /// <summary>A record of the configuration.</summary>
    public sealed class Settings
    {
        public ProgressionSettings ProgressionSettings { get; init; } = new();
    }
}
