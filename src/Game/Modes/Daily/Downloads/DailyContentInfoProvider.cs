using Code.Main.RemoteContent;

namespace Code.Daily.RemoteContent;

/// <summary>Keeps and fetches the days that the player has not finished, the latest first, and then those around today.</summary>
public sealed class DailyContentInfoProvider(
    DailyConfig config,
    IDailyProgress progress,
    BaseContentInfoProvider.Settings settings
) : BaseContentInfoProvider(settings)
{
    public override int Priority => 2;

    public override IEnumerable<ContentCacheInfo> GetCacheInfo()
    {
        var today = DailyConfig.Today;
        foreach (var entry in Around(distance => At(today.AddDays(distance))))
            yield return entry;
        for (int back = 1; back < config.Progression.Count; back++)
            if (At(today.AddDays(-back)) is { } content)
                yield return progress.GetLevel(today.AddDays(-back)).Complete
                    ? new(content, CacheImportance.None, back)
                    : new(content, CacheImportance.Critical);
    }

    protected override IEnumerable<ContentDownloadInfo> GetWishes()
    {
        var today = DailyConfig.Today;
        for (int back = 0; back < config.Progression.Count; back++)
            if (At(today.AddDays(-back)) is { } content && !progress.GetLevel(today.AddDays(-back)).Complete)
                yield return new(content, ContentDownloadPriority.High);
        foreach (var wish in Next(distance => At(today.AddDays(distance))))
            yield return wish;
    }

    Content? At(DateOnly date) => config.At(date)?.GetContent(LevelQuality.Default, isAhead: true);
}
