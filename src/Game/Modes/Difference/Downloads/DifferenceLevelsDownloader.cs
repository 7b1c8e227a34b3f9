namespace Code.Difference.RemoteContent;

/// <summary>Asks for the level that comes next, and for some that follow it.</summary>
public sealed class DifferenceLevelsDownloader(
    IContentDownloader downloader,
    ISceneLoadObserver scenes,
    IDifferenceLevelsDataBridge levels,
    IDifferenceLevelsContentProvider provider
) : BaseLevelsDownloader(downloader, scenes)
{
    protected override IEnumerable<(Content, RequestPriority)> GetRequired()
    {
        if (levels.Progression.Count == 0)
            return [];
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.DifferencesPreloadSettings, out Settings? settings);
        int current = levels.GetCurrentLevelIndex(),
            count = Math.Max(0, (settings ?? new()).PreloadLevelsCount) + 1;
        return Enumerable
            .Range(0, count)
            .Select(i => (provider.GetContent(levels.GetLevel(current + i), DifferenceLevelContent.All), PriorityOf(i)));
    }

    public sealed record Settings
    {
        public int PreloadLevelsCount { get; init; } = 5;
    }
}
