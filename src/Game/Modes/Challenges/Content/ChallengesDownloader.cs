namespace Code.Challenges.RemoteContent;

/// <summary>Asks for the pictures of all groups, then for the open level of each, and then for those that follow.</summary>
public sealed class ChallengesDownloader(
    IContentDownloader downloader,
    ISceneLoadObserver scenes,
    IChallengeProgress progress,
    ChallengeGroupsContentProvider groups,
    ChallengeLevelsContentProvider levels,
    ChallengeConfig config
) : BaseLevelsDownloader(downloader, scenes)
{
    protected override IEnumerable<(Code.Services.RemoteLoaderService.Content, RequestPriority)> GetRequired()
    {
        foreach (var group in config.Groups)
            yield return (groups.GetContent(group, ChallengeGroupContent.All), RequestPriority.High);
        var settings = AppHost.RemoteConfig.Get<Settings>(Path.RemoteConfig.Keys.ChallengesPreloadSettings) ?? new();
        var rows = config
            .Groups.Select(group => group.Levels.Skip(ElementStates.FirstOpen(group.Levels, progress)).ToArray())
            .ToArray();
        for (int place = 0; place <= settings.PreloadLevelsInGroupCount; place++)
            foreach (var row in rows.Where(row => place < row.Length))
                yield return (levels.GetContent(row[place], ChallengeLevelContent.All), PriorityOf(place));
    }

    public sealed record Settings
    {
        /// <summary>How many levels after the open one are fetched.</summary>
        public int PreloadLevelsInGroupCount { get; init; } = 2;
    }
}
