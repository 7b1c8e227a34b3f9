namespace Code.Services.RemoteLoaderService;

/// <summary>What happens to the content at some distance from where the player is.</summary>
public readonly record struct ProgressionEntrySettings(
    int Offset,
    CacheImportance CacheImportance,
    ContentDownloadPriority DownloadPriority
);

/// <summary>The same for every distance that matters.</summary>
public sealed class ProgressionSettings(params IEnumerable<ProgressionEntrySettings> entries)
{
    IReadOnlyList<ProgressionEntrySettings>? _entriesForDownload;

    public ProgressionSettings()
        : this([]) { }

    public IReadOnlyList<ProgressionEntrySettings> Entries { get; } = [.. entries];

    /// <summary>Those that are fetched ahead: the most urgent first, then the nearest, then what matters most.</summary>
    public IReadOnlyList<ProgressionEntrySettings> GetEntriesForDownload() =>
        _entriesForDownload ??= [
            .. Entries
                .Where(entry => entry.DownloadPriority > ContentDownloadPriority.None)
                .OrderByDescending(entry => entry.DownloadPriority)
                .ThenBy(entry => Math.Abs((long)entry.Offset))
                .ThenByDescending(entry => entry.CacheImportance),
        ];
}
