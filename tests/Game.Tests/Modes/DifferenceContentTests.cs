using Code.Difference.RemoteContent;
using static Code.Services.RemoteLoaderService.CacheImportance;

namespace Code.Tests;

public sealed class DifferenceContentTests
{
    static readonly BaseContentInfoProvider.Settings Settings = new()
    {
        ProgressionSettings = new(
            new(0, Critical, ContentDownloadPriority.High),
            new(1, High, ContentDownloadPriority.Medium),
            new(-1, Low, ContentDownloadPriority.None)
        ),
    };

    /// <summary>Of three levels, and after the last one the first comes again.</summary>
    [Theory]
    [InlineData(0, "photo1 | level1 photo1 | level2 photo2", "level1 photo1 | level2 photo2 | photo1 | photo2 | photo3")]
    [InlineData(
        4,
        "photo2 | level2 photo2 | level3 photo3 | level1 photo1 | level1 photo1 | level3 photo3",
        "level2 photo2 | level3 photo3 | photo2 | photo3 | photo1"
    )]
    public async Task Content_is_kept_and_fetched_around_the_next_level(int won, string kept, string fetched)
    {
        var provider = new DifferenceContentInfoProvider(new Levels(won), Settings);
        Assert.Equal(kept, string.Join(" | ", provider.GetCacheInfo().Select(static info => Keys(info.ContentReferences))));
        var wishes = new List<string>();
        Assert.Null(
            await provider.GetNextContentToPreDownload(
                keys =>
                {
                    wishes.Add(Keys(keys));
                    return Task.FromResult(true);
                },
                default
            )
        );
        Assert.Equal(fetched, string.Join(" | ", wishes));
    }

    static string Keys(IEnumerable<object> references) =>
        string.Join(' ', references.Cast<ContentReference>().Select(static reference => reference.Key));

    sealed class Levels(int won) : IDifferenceLevelsDataBridge
    {
        public IReadOnlyList<DifferenceLevelDescriptor> Progression { get; } =
        [
            .. Enumerable
                .Range(1, 3)
                .Select(i => new DifferenceLevelDescriptor { Level = new($"level{i}"), Preview = new($"photo{i}") }),
        ];

        public int GetCurrentLevelIndex() => won;

        public DifferenceLevelDescriptor GetLevel(int position) => Progression[position % 3];
    }
}
