namespace Code.Main.RemoteContent;

/// <summary>Asks for the first place that is not finished, and for some that follow it.</summary>
/// <param name="key">Where the configuration says how many.</param>
public sealed class MainLevelsDownloader(
    GameMode mode,
    string key,
    IContentDownloader downloader,
    ISceneLoadObserver scenes,
    IProgress progress,
    IMainLevelsContentProvider provider,
    CoreConfig order
) : BaseLevelsDownloader(downloader, scenes)
{
    protected override IEnumerable<(Content, RequestPriority)> GetRequired()
    {
        int count = (AppHost.RemoteConfig.Get<Settings>(key) ?? new()).PreloadLevelsCount + 1;
        return order
            .Progression.Select((_, i) => i)
            .SkipWhile(i => progress.GetData(order.GetLevel(i).ID).Complete)
            .Take(Math.Max(1, count))
            .Select((i, place) => (provider.GetContent(order.At(i, mode), LevelContent.All), PriorityOf(place)));
    }

    public sealed record Settings
    {
        public int PreloadLevelsCount { get; init; } = 5;
    }
}
