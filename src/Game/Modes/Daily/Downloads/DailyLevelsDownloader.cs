namespace Code.Daily.RemoteContent;

/// <summary>Asks for today's level, then for those of the next days, and then for those of the last ones.</summary>
public sealed class DailyLevelsDownloader(
    IContentDownloader downloader,
    ISceneLoadObserver scenes,
    IDailyLevelsContentProvider provider,
    DailyConfig config
) : BaseLevelsDownloader(downloader, scenes)
{
    protected override bool IsDue(SceneLoader.Name scene) => true;

    protected override IEnumerable<(Content, RequestPriority)> GetRequired()
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.DailyPreloadSettings, out Settings? settings);
        settings ??= new();
        var today = DailyConfig.Today;
        return from day in Enumerable
                .Range(0, Math.Max(0, settings.PreloadNextLevelsCount) + 1)
                .Concat(Enumerable.Range(1, Math.Max(0, settings.PreloadPrevLevelsCount)).Select(static back => -back))
            let level = config.GetLevel(today.AddDays(day))
            where level != null
            select (provider.GetContent(level, DailyLevelContent.All), day < 0 ? RequestPriority.Low : PriorityOf(day));
    }

    public sealed record Settings
    {
        public int PreloadNextLevelsCount { get; init; } = 5;
        public int PreloadPrevLevelsCount { get; init; } = 5;
    }
}
