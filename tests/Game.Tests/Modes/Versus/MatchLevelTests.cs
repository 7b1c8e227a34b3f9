using System.Numerics;
using Roamly.Engine;
using SkiaSharp;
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

    /// <summary>Each is drawn once more on its side of the band, and where it was.</summary>
    [Fact]
    public void From_near_both_halves_get_sharp()
    {
        Play(_game.Get<IGenerateLevelAssetProvider>().GetLevelData(0));
        var middle = new Vector2(540, 960);
        for (int i = 0; i < 40; i++)
            _game.Host.Scroll(middle, 1);
        _game.Host.Run(10);
        using var soft = WithoutCloseUps();
        SKRectI[] halves = [Busiest(soft, new(0, 500, 500, 900)), Busiest(soft, new(600, 1000, 1080, 1400))];
        // They are drawn beside the frames: that takes longer on a busy machine.
        _game.Host.RunUntil(() =>
        {
            using var now = _game.Host.Picture();
            return Array.TrueForAll(halves, half => Look(now, half).Contrast > 1.15 * Look(soft, half).Contrast);
        });
        using var sharp = _game.Host.Picture();
        foreach (var half in halves)
        {
            var (before, after) = (Look(soft, half), Look(sharp, half));
            Assert.InRange(after.Contrast / before.Contrast, 1.15, 3);
            Assert.InRange(Vector3.Distance(after.Colour, before.Colour), 0, 4);
        }
    }

    /// <summary>What is seen before anything has been drawn once more: on a busy machine, that may be done already.</summary>
    SKBitmap WithoutCloseUps()
    {
        var pictures = _game
            .Host.App.World.Scenes.FindAll<SpriteRenderer>()
            .Select(static show => show.Sprite?.Texture)
            .OfType<PictureTexture>()
            .Distinct()
            .ToDictionary(static picture => picture, static picture => picture.CloseUp);
        foreach (var picture in pictures.Keys)
            picture.CloseUp = null;
        var soft = _game.Host.Picture();
        foreach (var (picture, closeUp) in pictures)
            picture.CloseUp = closeUp;
        return soft;
    }

    /// <summary>Where most is drawn in a part: a lawn is as sharp from afar.</summary>
    static SKRectI Busiest(SKBitmap picture, SKRectI part)
    {
        const int size = 100;
        var squares =
            from x in Enumerable.Range(0, part.Width / size)
            from y in Enumerable.Range(0, part.Height / size)
            select SKRectI.Create(part.Left + x * size, part.Top + y * size, size, size);
        return squares.MaxBy(square => Look(picture, square).Contrast);
    }

    /// <summary>The mean colour of a part, and how much its pixels differ from those beside them.</summary>
    static (Vector3 Colour, double Contrast) Look(SKBitmap picture, SKRectI part)
    {
        var (sum, contrast) = (Vector3.Zero, 0.0);
        for (int y = part.Top; y < part.Bottom; y++)
        for (int x = part.Left; x < part.Right; x++)
        {
            var (one, next) = (Of(x, y), Of(x + 1, y));
            sum += one;
            // Steep edges count more than many gentle steps.
            contrast += Vector3.DistanceSquared(one, next);
        }
        return (sum / (part.Width * part.Height), contrast);

        Vector3 Of(int x, int y) => picture.GetPixel(x, y) is var colour ? new(colour.Red, colour.Green, colour.Blue) : default;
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
