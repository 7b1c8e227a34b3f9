using Code.Main.RemoteContent;
using Content = Code.Services.RemoteLoaderService.Content;

namespace Code.Challenges.RemoteContent;

/// <summary>Keeps all pictures of the tab, and in each group the levels around the open one.</summary>
public sealed class ChallengesContentInfoProvider(
    ChallengeConfig config,
    IChallengeProgress progress,
    BaseContentInfoProvider.Settings settings
) : BaseContentInfoProvider(settings)
{
    public override int Priority => 1;

    public override IEnumerable<ContentCacheInfo> GetCacheInfo() =>
        config.Groups.SelectMany(group =>
            Photos(group)
                .Prepend(GetContent(group))
                .Select(content => new ContentCacheInfo(content, CacheImportance.Critical))
                .Concat(Around(distance => At(group, distance)))
        );

    protected override IEnumerable<ContentDownloadInfo> GetWishes() =>
        config
            .Groups.Select(group => new ContentDownloadInfo(GetContent(group), ContentDownloadPriority.High))
            .Concat(config.Groups.SelectMany(group => Next(distance => At(group, distance))))
            .Concat(
                config.Groups.SelectMany(Photos).Select(photo => new ContentDownloadInfo(photo, ContentDownloadPriority.Low))
            );

    static Content GetContent(ChallengeGroupDescriptor group) =>
        new(
            group.GetContentReferences(),
            Main.RemoteContent.RemoteContentExtensions.Describe(
                Path.Analytic.Parameter.ChallengeCategory,
                group.ID,
                ChallengesMode.Mode.Type,
                Path.Analytic.Value.Content.Meta,
                isAhead: true
            )
        );

    IEnumerable<Content> Photos(ChallengeGroupDescriptor group) =>
        group.Levels.Where(level => level.Preview != null).Select(level => config.At(level).GetPreview(isAhead: true));

    /// <summary>Counted from the open level. A finished group has none, and needs nothing more.</summary>
    Content? At(ChallengeGroupDescriptor group, int distance)
    {
        int open = ElementStates.FirstOpen(group.Levels, progress),
            place = open + distance;
        return open < group.Levels.Count && place >= 0 && place < group.Levels.Count
            ? config.At(group.Levels[place]).GetContent(LevelQuality.Default, isAhead: true)
            : null;
    }
}
