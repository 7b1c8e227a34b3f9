namespace Code.Main.RemoteContent;

/// <summary>Keeps and fetches the places around the player, and the photos of all.</summary>
public sealed class MainContentInfoProvider(
    GameMode mode,
    CoreConfig order,
    IProgress progress,
    BaseContentInfoProvider.Settings settings
) : BaseContentInfoProvider(settings)
{
    public override int Priority => int.MaxValue;

    public override IEnumerable<ContentCacheInfo> GetCacheInfo() =>
        Photos(0)
            .Select(photo => new ContentCacheInfo(photo, CacheImportance.Critical))
            .Concat(Around(At))
            .Concat(Behind(order.Progression.Count, At));

    protected override IEnumerable<ContentDownloadInfo> GetWishes() =>
        Next(At).Concat(Photos(progress.GetIter()).Select(photo => new ContentDownloadInfo(photo, ContentDownloadPriority.Low)));

    Content? At(int distance)
    {
        int iter = progress.GetIter() + distance;
        return iter < 0 ? null : order.At(iter, mode).GetContent(order.GetQuality(), isAhead: true);
    }

    /// <summary>The photos of the whole journey, from one place on.</summary>
    IEnumerable<Content> Photos(int first) =>
        from place in order.Progression.Select((_, i) => order.At(first + i, mode))
        where place.Photo != null
        select place.GetPreview(isAhead: true);
}
