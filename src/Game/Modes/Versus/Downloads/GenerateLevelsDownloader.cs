namespace Code.Core.Generation.RemoteContent;

/// <summary>Asks for the levels of the next matches.</summary>
public sealed class GenerateLevelsDownloader(
    IContentDownloader downloader,
    ISceneLoadObserver scenes,
    IGenerateLevelsContentProvider provider,
    IGenerateLevelAssetProvider levels
) : BaseLevelsDownloader(downloader, scenes)
{
    protected override IEnumerable<(Services.RemoteLoaderService.Content, RequestPriority)> GetRequired() =>
        from place in Enumerable.Range(0, levels.Count)
        select (provider.GetContent(levels.GetLevelData(place).Seed, GenerateLevelContent.All), PriorityOf(place));

    /// <summary>How far ahead levels are made and fetched.</summary>
    public sealed record Settings
    {
        public int PreloadLevelsCount { get; init; } = 5;
    }
}
