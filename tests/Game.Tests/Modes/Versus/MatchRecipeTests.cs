using Roamly.Engine;

namespace Code.Tests;

/// <summary>Which level comes in which match.</summary>
public sealed class MatchRecipeTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly PvPCoreConfig _match = new();
    readonly Prefs _prefs = new(new());

    public void Dispose() => _host.Dispose();

    /// <summary>Two places in each light, and as many packs as there are letters.</summary>
    GenerateLevelAssetProvider Levels(string packs = "abcdefgh")
    {
        string[] lights = ["summer", "wild"];
        var halves =
            from light in lights
            from place in "12"
            from isUpper in new[] { true, false }
            select new HalfEntry($"{light}{place}{isUpper}", isUpper, light);
        var tables = lights.Select(static light => new TableEntry(light, "top", "bottom"));
        var file = new MatchFile([.. halves], [.. packs.Select(static pack => $"{pack}")], [.. tables]);
        var levels = new GenerateLevelAssetProvider(_match, _prefs, GenerateLevelAssetProvider.Settings.From(file), ahead: 5);
        levels.Initialize();
        return levels;
    }

    static IEnumerable<GenerateLevelData> All(GenerateLevelAssetProvider levels) =>
        Enumerable.Range(0, levels.Count).Select(levels.GetLevelData);

    [Fact]
    public void A_new_player_never_searches_the_same_twice_before_all_had_their_turn()
    {
        var levels = Levels();
        Assert.Equal([0, 1, 2, 3, 4, 5], All(levels).Select(level => level.Seed));
        Assert.Equal(6, All(levels).Select(level => level.ItemCollection).Distinct().Count());
        foreach (var level in All(levels))
        {
            Assert.Equal([TileType.TriangleLeft, TileType.TriangleRight], level.TileReferences.Select(tile => tile.TileType));
            Assert.All(level.TileReferences, tile => Assert.Equal(level.Background.Style, tile.TileStyle));
            Assert.Equal(7, level.GetContentReferences().Count());
        }
        Assert.Equal(All(levels).SelectMany(Parts), All(Levels()).SelectMany(Parts));
    }

    [Fact]
    public void Each_match_uses_up_a_level_and_one_more_is_made()
    {
        var levels = Levels();
        var (first, second) = (levels.GetLevelData(0), levels.GetLevelData(1));
        var record = new PvPProgressData { Loop = 1 };
        _match.MakeLevelDirty(record);
        Assert.Same(second, levels.GetLevelData(0));
        Assert.Equal([1, 2, 3, 4, 5, 6], All(levels).Select(level => level.Seed));
        Assert.Null(levels.GetLevelDataBySeed(0));
        Assert.Equal((first.ItemCollection!.Key, 1), (record.Items.Single().Key, record.Items.Single().Value));
        Assert.Equal(first.TileReferences.Select(tile => $"[{tile.Instance!.Key}]"), record.Tiles.Keys);
        levels.Dispose();
        _match.MakeLevelDirty(record);
        Assert.Same(second, levels.GetLevelData(0));
    }

    [Fact]
    public void What_is_new_comes_first_and_then_waits_like_all_others()
    {
        _prefs.SetPvPProgress(
            new()
            {
                Loop = 7,
                Items = new() { ["a"] = 5, ["b"] = 9 },
            }
        );
        var levels = Levels("abc");
        Assert.Equal("c", levels.GetLevelData(0).ItemCollection!.Key);
        Assert.Equal(["a", "c"], All(levels).Select(level => level.ItemCollection!.Key).Distinct().Order());
        var record = _prefs.GetPvPProgress();
        record.Loop++;
        _match.MakeLevelDirty(record);
        Assert.Equal(5, record.Items["c"]);
    }

    [Fact]
    public void Without_anything_to_play_on_there_are_no_levels()
    {
        var levels = new GenerateLevelAssetProvider(_match, _prefs, new(), ahead: 5);
        levels.Initialize();
        _match.MakeLevelDirty(new());
        Assert.Equal(0, levels.Count);
    }

    static IEnumerable<string> Parts(GenerateLevelData level) => level.GetContentReferences().Select(reference => reference.Key);
}
