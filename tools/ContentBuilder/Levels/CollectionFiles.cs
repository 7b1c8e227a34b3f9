using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>The files of a collection: the data file and two atlases, one for the bar and one for the picture.</summary>
static class CollectionFiles
{
    const int BarSize = 256;

    public static IEnumerable<BundleFile> Make(string key, IReadOnlyList<ItemKind> kinds, Theme theme)
    {
        AtlasMaker bar = new(),
            game = new();
        var pivots = new List<(PixelPoint Bar, PixelPoint Game)>();
        foreach (var kind in kinds)
        {
            // The atlases take the pictures over, so the sprites are not disposed here.
            var large = ItemSprite.ForBar(kind, BarSize);
            var small = ItemSprite.Draw(kind, MathF.Round(HidingSpot.Standard * kind.Scale), theme);
            bar.Add(large.Image);
            game.Add(small.Image);
            pivots.Add((new(large.Image.Width / 2, large.Image.Height / 2), new((int)small.Pivot.X, (int)small.Pivot.Y)));
        }
        var (barFile, barPlaces) = bar.Make(ImageFiles.Small);
        var (gameFile, gamePlaces) = game.Make(ImageFiles.Exact);
        var items = kinds.Select(
            (kind, i) => new CollectionItem(kind.Name, new(barPlaces[i], pivots[i].Bar), new(gamePlaces[i], pivots[i].Game))
        );
        var collection = new CollectionFile($"{key}/bar", $"{key}/game", [.. items]);
        yield return new(key, "Collection", DataFile.Write(collection));
        yield return new(collection.BarAtlas, "Image", barFile);
        yield return new(collection.GameAtlas, "Image", gameFile);
    }
}
