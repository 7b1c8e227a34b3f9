using Code.Main.RemoteContent;

namespace Code.Difference.RemoteContent;

/// <summary>Keeps and fetches the levels around the player, and the photos of those that come next.</summary>
public sealed class DifferenceContentInfoProvider(IDifferenceLevelsDataBridge levels, BaseContentInfoProvider.Settings settings)
    : BaseContentInfoProvider(settings)
{
    /// <summary>Photos are there up to the one behind the farthest level that is fetched.</summary>
    readonly int _photos =
        2 + settings.ProgressionSettings.GetEntriesForDownload().Select(static entry => entry.Offset).Append(0).Max();

    public override int Priority => 0;

    public override IEnumerable<ContentCacheInfo> GetCacheInfo() =>
        Photos(1)
            .Select(static photo => new ContentCacheInfo(photo, CacheImportance.Critical))
            .Concat(Around(At))
            .Concat(Behind(levels.Progression.Count, At));

    protected override IEnumerable<ContentDownloadInfo> GetWishes() =>
        Next(At).Concat(Photos(_photos).Select(static photo => new ContentDownloadInfo(photo, ContentDownloadPriority.Low)));

    Content? At(int distance) => Request(distance)?.GetContent(default, isAhead: true);

    IEnumerable<Content> Photos(int count) =>
        from request in Enumerable.Range(0, count).Select(Request)
        where request?.Photo != null
        select request.GetPreview(isAhead: true);

    DifferenceRequest? Request(int distance)
    {
        int place = levels.GetCurrentLevelIndex() + distance;
        return place < 0 || levels.Progression.Count == 0 ? null : new(levels.GetLevel(place));
    }
}
