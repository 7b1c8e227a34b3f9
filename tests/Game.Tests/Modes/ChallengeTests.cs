using Code.Challenges;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>What is offered, what is won and what comes next, with groups of three levels: "a" has a1 to a3.</summary>
public sealed class ChallengeTests : IDisposable
{
    readonly HeadlessHost _host = new(64, 64);
    readonly Prefs _prefs;

    public ChallengeTests()
    {
        AppHost.InitializeAsync();
        _prefs = new(new());
        Offer("""[{"ID":"b","Levels":["b1","b2","b3"]},{"ID":"a","Levels":["a1","a2","a3"]}]""");
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_configuration_says_what_is_offered_and_in_which_order()
    {
        Offer("""[{"ID":"c","Levels":["c2","a3","gone","c1"]},{"ID":"lost","Levels":["b1"]},{"ID":"b","Levels":["gone"]}]""");
        var config = Config();
        Assert.Equal(["c c2 a3 c1", "b"], config.Groups.Select(Write));
        Assert.Equal(("c", 2), (config.GetCurrentGroup("a3")!.ID, config.GetLevelIter("a3")));
        // Levels that are not offered can be opened from the console.
        Assert.Null(config.GetLevelByID("a2"));
        Assert.Equal(("a a1 a2 a3", 2), (Write(config.GetCurrentGroup("a2")!), config.GetLevelIter("a2")));
        Assert.Null(config.GetCurrentGroup("gone"));
        Offer("no list");
        Assert.Empty(Config().Groups);
    }

    [Theory]
    [InlineData(0, """{"b1":{"ID":"b1","Complete":true,"ErrorCount":2},"b2":{"Complete":true},"b3":{"Complete":true}}""")]
    [InlineData(1, """{"b1":{"Complete":true,"ErrorCount":2},"b2":{"Complete":true},"b3":{"Complete":true},"b4":7}""")]
    [InlineData(
        2,
        """
            {"_progress":{"b1":{"Complete":true,"ErrorCount":2},"b2":{"Complete":true},"b3":{"Complete":true}},"_completeGroups":["b"]}
            """
    )]
    public void Progress_of_every_release_is_kept(int version, string saved)
    {
        _prefs.SetChallengesProgress(saved);
        _prefs.SetChallengesProgressVersion(version);
        var progress = Progress();
        Assert.Equal((3, 2, "b"), (progress.GetCompleteCount(), progress.GetLevel("b1").ErrorCount, Complete(progress)));
        progress.MarkComplete("a1");
        progress.MarkComplete("a2");
        Assert.Equal("b", Complete(progress));
        progress.MarkComplete("a3");
        progress.SaveProgress();
        Assert.Equal((2, "b a"), (_prefs.GetChallengesProgressVersion(), Complete(Progress())));
        Assert.Equal("error", progress.GetLevel("z").ID);
    }

    [Fact]
    public void Damaged_progress_is_kept_aside()
    {
        _prefs.SetChallengesProgress("{\"_progress\":");
        _prefs.SetChallengesProgressVersion(2);
        Assert.Equal(0, Progress().GetCompleteCount());
        Assert.Equal("{\"_progress\":", _host.App.Store.GetText("challenges_progress_damaged"));
    }

    [Theory]
    [InlineData("", "Default Lock Lock", "Default Lock Lock Lock Lock Lock")]
    [InlineData("b1 b2", "Complete Complete Default", "Complete Complete Default Lock Lock Lock")]
    [InlineData("b2", "Default Complete Default", "Default Complete Default Lock Lock Lock")]
    [InlineData("b1 b2 b3", "Complete Complete Complete", "Complete Complete Complete Default Lock Lock")]
    public void A_level_opens_when_the_one_before_it_is_won(string won, string inGroup, string inGrid)
    {
        var (config, progress) = (Config(), Progress());
        foreach (string id in won.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            progress.MarkComplete(id);
        var group = new SceneObject("group").Add<ChallengeLevelPooledDataProvider>();
        group.Construct(progress);
        Assert.Empty(group.GetData());
        group.Group = config.Groups[0];
        Assert.Equal(inGroup, string.Join(' ', group.GetData().Select(level => level.State)));
        Assert.Equal([false, false, true], group.GetData().Select(level => level.Last));
        var grid = new SceneObject("grid").Add<ChallengeLevelGridPooledDataProvider>();
        grid.Construct(config, progress);
        Assert.Equal(inGrid, string.Join(' ', grid.GetData().Select(level => level.State)));
        Assert.Equal([1, 2, 3, 1, 2, 3], grid.GetData().Select(level => level.Number));
    }

    [Fact]
    public void Finished_groups_can_stand_behind_the_others()
    {
        var (config, progress) = (Config(), Progress());
        foreach (string id in new[] { "b1", "b2", "b3" })
            progress.MarkComplete(id);
        var groups = new SceneObject("groups").Add<ChallengeGroupPooledDataProvider>();
        groups.Construct(config, progress);
        Assert.Equal(["a 0", "b 3"], groups.GetData().Select(data => $"{data.Group.ID} {data.CompleteLevel}"));
        PelloqManager.Instance.Config.Record = new() { is_sort_completed_challenges = 0 };
        Assert.Equal(["b 3", "a 0"], groups.GetData().Select(data => $"{data.Group.ID} {data.CompleteLevel}"));
    }

    [Fact]
    public void Pictures_come_first_and_then_the_open_level_of_each_group()
    {
        var (config, progress) = (Config(), Progress());
        progress.MarkComplete("b1");
        foreach (string id in new[] { "a1", "a2", "a3" })
            progress.MarkComplete(id);
        var settings = new BaseContentInfoProvider.Settings
        {
            ProgressionSettings = new(
                new(0, CacheImportance.Critical, ContentDownloadPriority.High),
                new(-1, CacheImportance.Low, ContentDownloadPriority.None),
                new(2, CacheImportance.Low, ContentDownloadPriority.Low)
            ),
        };
        var provider = new ChallengesContentInfoProvider(config, progress, settings);
        HashSet<object> cached = [];
        List<string> fetched = [];
        while (
            provider.GetNextContentToPreDownload(keys => Task.FromResult(keys.All(cached.Contains)), default).Result is { } next
        )
        {
            fetched.Add(Keys(next.Content));
            cached.UnionWith(next.Content);
        }
        Assert.Equal("b-photo a-photo b2 b2-photo b1-photo b3-photo a1-photo a2-photo a3-photo", string.Join(' ', fetched));
        Assert.Equal(
            ["b2 b2-photo Critical", "b1 b1-photo Low"],
            provider
                .GetCacheInfo()
                .Where(info => info.ContentReferences.Count() > 1)
                .Select(info => $"{Keys(info.ContentReferences)} {info.ImportanceInfo.Importance}")
        );
    }

    static void Offer(string groups) => PelloqManager.Instance.Config.Record = new() { challenge_progression = groups };

    static ChallengeConfig Config() => new([.. "abc".Select(group => Group($"{group}"))]);

    ChallengeProgress Progress() => new(_prefs, Config());

    static ChallengeGroupLocalDescriptor Group(string id) =>
        new()
        {
            ID = id,
            Preview = new($"{id}-photo"),
            Levels =
            [
                .. Enumerable
                    .Range(1, 3)
                    .Select(i => new ChallengeLevelDescriptor
                    {
                        UID = $"{id}{i}",
                        ID = $"{id}{i}",
                        Level = new($"{id}{i}"),
                        Preview = new($"{id}{i}-photo"),
                    }),
            ],
        };

    static string Write(ChallengeGroupDescriptor group) =>
        string.Join(' ', group.Levels.Select(level => level.UID).Prepend(group.ID));

    static string Complete(ChallengeProgress progress) => string.Join(' ', progress.GetCompleteGroups());

    static string Keys(IEnumerable<object> keys) => string.Join(' ', keys.Select(key => ((ContentReference)key).Key));
}
