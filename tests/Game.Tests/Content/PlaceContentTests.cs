using Code.Airplane;
using Code.Main.RemoteContent;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>What the journey wants on the disk, for a player who stands on the second of four places.</summary>
public sealed class PlaceContentTests : IDisposable
{
    static readonly Modes.GameMode Mode = new(SceneLoader.Name.Game, "roamly");

    readonly HeadlessHost _host = new();
    readonly CoreConfig _order = new([.. new[] { "a", "b", "c", "d" }.Select(Place)], new LevelMode(null), GameModes.Shipped);
    readonly Progress _progress;

    public PlaceContentTests()
    {
        _order.SetProgression([]);
        _progress = new(new Code.Logic.Prefs(new()), _order);
        _progress.GetData("a").Complete = true;
        _progress.SetIter(1);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_lies_ahead_is_fetched_in_the_order_of_its_urgency_and_then_all_photos()
    {
        var settings = Json.Read<BaseContentInfoProvider.Settings>(
            """
            { "ProgressionSettings": { "Entries": [
                { "Offset": 2, "CacheImportance": 2, "DownloadPriority": 1 },
                { "Offset": -1, "CacheImportance": 3, "DownloadPriority": 0 },
                { "Offset": -2, "CacheImportance": 3, "DownloadPriority": 3 },
                { "Offset": 1, "CacheImportance": 1, "DownloadPriority": 3 },
                { "Offset": 0, "CacheImportance": 4, "DownloadPriority": 3 }] } }
            """
        )!;
        var provider = new MainContentInfoProvider(Mode, _order, _progress, settings);
        var cached = new HashSet<object>();
        var fetched = new List<string>();
        while (provider.GetNextContentToPreDownload(IsCached, default).Result is { } next)
        {
            fetched.Add($"{next.DownloadPriority} {next.Content.Metadata["content"]} {Keys(next.Content)}");
            cached.UnionWith(next.Content);
        }
        Assert.Equal(["High full b b-photo", "High full c c-photo", "Low full d d-photo", "Low preview a-photo"], fetched);

        Assert.Equal(
            [
                "Critical 0 a-photo",
                "Critical 0 b-photo",
                "Critical 0 c-photo",
                "Critical 0 d-photo",
                "Medium 0 d d-photo",
                "High 0 a a-photo",
                "Low 0 c c-photo",
                "Critical 0 b b-photo",
                "None 1 a a-photo",
            ],
            from info in provider.GetCacheInfo()
            let matters = info.ImportanceInfo
            select $"{matters.Importance} {matters.SubImportance} {Keys(info.ContentReferences)}"
        );

        Task<bool> IsCached(IEnumerable<object> keys) => Task.FromResult(keys.All(cached.Contains));
    }

    static LevelDescriptor Place(string id) =>
        new()
        {
            UID = id,
            ID = id,
            Level = new(id),
            Preview = new(id + "-photo"),
        };

    static string Keys(IEnumerable<object> keys) =>
        string.Join(' ', keys.Select(key => ((ContentReference)key).Key).Order(StringComparer.Ordinal));
}
