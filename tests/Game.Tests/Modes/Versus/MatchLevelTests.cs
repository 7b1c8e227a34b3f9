using System.Numerics;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>The sheet of a match, with the shipped content.</summary>
public sealed class MatchLevelTests : IDisposable
{
    readonly string _config = Path.GetTempFileName();
    PlayedGame _game = new();

    public void Dispose()
    {
        _game.Dispose();
        File.Delete(_config);
    }

    IEnumerable<PickableItem> Items => _game.Get<ILevel>().GetHiddenItems().Cast<PickableItem>();

    [Fact]
    public void The_same_match_hides_the_same_things_in_the_same_places_and_a_tap_finds_them()
    {
        var levels = _game.Get<IGenerateLevelAssetProvider>();
        var (first, other) = (levels.GetLevelData(0), levels.GetLevelData(1));
        Play(first);
        string[] hidden = Describe();
        Assert.Equal(20, hidden.Distinct().Count());
        foreach (var kind in Items.GroupBy(item => item.Type))
        {
            Assert.Equal(5, kind.Count());
            Assert.All(kind, item => Assert.All(kind, twin => Assert.True(item == twin || DistanceOf(item, twin) >= 5)));
        }
        Play(other);
        Assert.Empty(Describe().Intersect(hidden));
        Play(first);
        Assert.Equal(hidden, Describe());

        var item = Items.First();
        _game.Tap(item);
        _game.Host.RunUntil(() => !Items.Contains(item));
        Assert.Equal(19, Items.Count());
    }

    /// <summary>With less than one pack nothing would be hidden, and whoever comes would have won. More than usual has no room.</summary>
    [Theory]
    [InlineData(3, 20)]
    [InlineData(13, 10)]
    [InlineData(500, 20)]
    public void The_configuration_says_how_much_is_hidden_but_never_nothing(int configured, int hidden)
    {
        File.WriteAllText(_config, $$"""{ "pvp_item_count": {{configured}} }""");
        _game.Dispose();
        _game = new(arguments: $"config={_config}");
        Play(_game.Get<IGenerateLevelAssetProvider>().GetLevelData(0));
        Assert.Equal(hidden, Items.Count());
    }

    void Play(GenerateLevelData level)
    {
        _game.Get<PvPCoreConfig>().SetLevelData(level, new(), new(), withAI: true);
        var load = _game.Get<ISceneLoader>().SilenceLoad(new VersusRequest(level), null);
        _game.Host.RunUntil(() => load.IsCompleted && _game.Get<ICameraReader>().IsInitialize());
        load.GetAwaiter().GetResult();
    }

    string[] Describe() => [.. Items.Select(item => $"{item.Id.Id} {item.Transform.Position}")];

    static float DistanceOf(PickableItem one, PickableItem other) =>
        Vector3.Distance(one.Transform.Position, other.Transform.Position);
}
