using Code.Challenges;
using Roamly.Engine;
using Content = Code.Services.RemoteLoaderService.Content;

namespace Code.Tests;

/// <summary>
/// What the levels against the clock or a rival want on the disk, by both ways to fetch ahead: for a player who has won
/// yesterday's picture, the first challenge of one group and nothing of the other.
/// </summary>
public sealed class ClockContentTests : IDisposable, IContentDownloader, ISceneLoadObserver
{
    static readonly BaseContentInfoProvider.Settings Ahead = Json.Read<BaseContentInfoProvider.Settings>(
        """
        { "ProgressionSettings": { "Entries": [
            { "Offset": 0, "CacheImportance": 4, "DownloadPriority": 3 },
            { "Offset": 1, "CacheImportance": 2, "DownloadPriority": 1 }] } }
        """
    )!;

    readonly HeadlessHost _host = new();
    readonly Prefs _prefs = new(new());
    readonly List<string> _asked = [];

    public ClockContentTests()
    {
        _host.App.Clock.Today = static () => new(2026, 6, 10, 12, 0, 0);
        AppHost.InitializeAsync().Wait();
    }

    event Action<SceneLoader.Name>? Load;

    event Action<SceneLoader.Name> ISceneLoadObserver.OnLoad
    {
        add => Load += value;
        remove => Load -= value;
    }

    event Action<SceneLoader.Name> ISceneLoadObserver.OnInitialLoad
    {
        add { }
        remove { }
    }

    event Action<Content, DownloadStatus> IContentDownloader.OnDownloadStatusUpdated
    {
        add { }
        remove { }
    }

    event Action<Content, RequestFailReason> IContentDownloader.OnDownloadFailedToStart
    {
        add { }
        remove { }
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Pictures_come_for_today_and_for_the_days_that_are_not_finished()
    {
        _prefs.SetFirstDay(new(2026, 6, 7));
        string[] ids = ["seventh", "eighth", "ninth", "tenth", "eleventh", "twelfth"];
        var days = new DailyConfig(
            [
                .. ids.Select(static id => new DailyLevelDescriptor
                {
                    UID = id,
                    ID = id,
                    Level = new(id),
                }),
            ],
            _prefs
        );
        days.Lay(new() { Levels = ids });
        var progress = new DailyProgress(_prefs, days);
        progress.GetLevel(new(2026, 6, 9)).Complete = true;

        PelloqManager.Instance.Config.Record.daily_preload_settings =
            """{ "PreloadNextLevelsCount": 1, "PreloadPrevLevelsCount": 1 }""";
        Visit(new DailyLevelsDownloader(this, this, new DailyLevelsContentProvider(days), days));
        Assert.Equal(["High tenth", "Medium eleventh", "Low ninth"], _asked);

        var provider = new DailyContentInfoProvider(days, progress, Ahead);
        Assert.Equal(["High tenth", "High eighth", "High seventh", "Low eleventh"], FetchAll(provider));
        Assert.Equal(
            ["Critical tenth", "Medium eleventh", "None ninth", "Critical eighth", "Critical seventh"],
            provider.GetCacheInfo().Select(static info => $"{info.ImportanceInfo.Importance} {Keys(info.ContentReferences)}")
        );
    }

    [Fact]
    public void Challenges_come_from_the_open_one_of_each_group_on()
    {
        PelloqManager.Instance.Config.Record.challenge_progression =
            """[{ "ID": "pets", "Levels": ["p1", "p2", "p3"] }, { "ID": "sweets", "Levels": ["s1", "s2", "s3"] }]""";
        var challenges = new ChallengeConfig([Group("pets"), Group("sweets")]);
        var progress = new ChallengeProgress(_prefs, challenges);
        progress.MarkComplete("p1");

        PelloqManager.Instance.Config.Record.challenges_preload_settings = """{ "PreloadLevelsInGroupCount": 1 }""";
        Visit(new ChallengesDownloader(this, this, progress, new(), new(challenges), challenges));
        Assert.Equal(["High pets", "High sweets", "High p2", "High s1", "Medium p3", "Medium s2"], _asked);
        Assert.Equal(
            ["High pets", "High sweets", "High p2", "Low p3", "High s1", "Low s2"],
            FetchAll(new ChallengesContentInfoProvider(challenges, progress, Ahead))
        );
    }

    [Fact]
    public void Matches_come_in_the_order_in_which_they_will_be_played()
    {
        HalfEntry[] halves = [new("upper", true, "wild"), new("lower", false, "wild")];
        var parts = GenerateLevelAssetProvider.Settings.From(new(halves, ["a", "b", "c"], [new("wild", "top", "bottom")]));
        var levels = new GenerateLevelAssetProvider(new PvPCoreConfig(), _prefs, parts, ahead: 2);
        levels.Initialize();
        string[] packs = [.. Enumerable.Range(0, 3).Select(place => levels.GetLevelData(place).ItemCollection!.Key)];
        Assert.Equal(["a", "b", "c"], packs.Order());

        Visit(new GenerateLevelsDownloader(this, this, new GenerateLevelsContentProvider(levels), levels));
        string[] wanted = [.. packs.Select(static pack => $"upper lower {pack} top bottom")];
        Assert.Equal([$"High {wanted[0]}", $"Medium {wanted[1]}", $"Low {wanted[2]}"], _asked);
        Assert.Equal(
            [$"High versus/sheet level/item {wanted[0]}", $"Low versus/sheet level/item {wanted[1]}"],
            FetchAll(new GenerateContentInfoProvider(levels, Ahead))
        );
    }

    static ChallengeGroupLocalDescriptor Group(string id) =>
        new()
        {
            ID = id,
            Preview = new(id),
            Levels =
            [
                .. Enumerable
                    .Range(1, 3)
                    .Select(i => $"{id[0]}{i}")
                    .Select(static uid => new ChallengeLevelDescriptor
                    {
                        UID = uid,
                        ID = uid,
                        Level = new(uid),
                    }),
            ],
        };

    /// <summary>What the older way asks for when the player comes home.</summary>
    void Visit(BaseLevelsDownloader downloader)
    {
        downloader.Initialize();
        Load!(SceneLoader.Name.Meta);
    }

    /// <summary>What the newer way fetches, one after the other.</summary>
    static List<string> FetchAll(IContentDownloadInfoProvider provider)
    {
        var cached = new HashSet<object>();
        var fetched = new List<string>();
        while (
            provider.GetNextContentToPreDownload(keys => Task.FromResult(keys.All(cached.Contains)), default).Result is { } next
        )
        {
            fetched.Add($"{next.DownloadPriority} {Keys(next.Content)}");
            cached.UnionWith(next.Content);
        }
        return fetched;
    }

    static string Keys(IEnumerable<object> keys) => string.Join(' ', keys.Select(static key => ((ContentReference)key).Key));

    IContentDownloadRequest IContentDownloader.RequestContent(Content content, RequestPriority priority)
    {
        _asked.Add($"{priority} {Keys(content)}");
        return null!;
    }

    IReadOnlyContentState IContentDownloader.GetContentState(Content content) => throw new NotSupportedException();

    void IContentDownloader.SetPriority(IContentDownloadRequest request, RequestPriority priority) =>
        throw new NotSupportedException();

    void IContentDownloader.Cancel(IContentDownloadRequest request) => throw new NotSupportedException();
}
