using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// The files of a collection: the data file, an atlas for the bar, and one for the picture if things are to be put there.
/// </summary>
static class CollectionFiles
{
    const int BarSize = 256;

    public static IEnumerable<BundleFile> Make(string key, IReadOnlyList<ItemKind> kinds, Theme theme)
    {
        var bar = Bar($"{key}/bar", kinds);
        var things = kinds.Select(kind => Draw(kind, Surface.Ground)).ToArray();
        var shadows = kinds.Zip(things, (kind, thing) => new Print(ItemShadow.ForAnySpot(kind, thing.Sprite, theme)));
        var lying = kinds.Where(kind => kind.LiesOn(Surface.Ground)).ToList();
        var held = lying.Select(kind => Draw(kind, Surface.Held));
        var game = Pack($"{key}/game", [.. things, .. shadows, .. held], ImageFiles.Exact);
        var items = kinds.Select(
            (kind, i) =>
                new CollectionItem(
                    kind.Name,
                    bar.Parts[i],
                    game.Parts[i],
                    game.Parts[kinds.Count + i],
                    lying.IndexOf(kind) is >= 0 and var at ? game.Parts[2 * kinds.Count + at] : null
                )
        );
        return [File(key, new($"{key}/bar", $"{key}/game", [.. items])), .. bar.Files, .. game.Files];

        Print Draw(ItemKind kind, Surface surface) =>
            new(ItemSprite.ForAnySpot(kind, theme, surface), ItemSprite.ForAnySpot(kind, theme, surface, PictureTexture.Zoom));
    }

    /// <summary>Where all things stay as they were authored, only the bar shows anything of the collection.</summary>
    public static IEnumerable<BundleFile> MakeBar(string key, IReadOnlyList<ItemKind> kinds)
    {
        var bar = Bar($"{key}/bar", kinds);
        var items = kinds.Zip(bar.Parts, static (kind, part) => new CollectionItem(kind.Name, part, part));
        return [File(key, new($"{key}/bar", $"{key}/bar", [.. items])), .. bar.Files];
    }

    static BundleFile File(string key, CollectionFile collection) => new(key, "Collection", DataFile.Write(collection));

    static (IReadOnlyList<BundleFile> Files, SpritePart[] Parts) Bar(string key, IReadOnlyList<ItemKind> kinds) =>
        Pack(
            key,
            kinds.Select(static kind =>
            {
                var sprite = ItemSprite.ForBar(kind, BarSize);
                return new Print(sprite with { Pivot = new(sprite.Image.Width / 2, sprite.Image.Height / 2) });
            }),
            ImageFiles.Small
        );

    /// <summary>The atlas takes the pictures over, so the sprites are not disposed here.</summary>
    static (IReadOnlyList<BundleFile> Files, SpritePart[] Parts) Pack(
        string key,
        IEnumerable<Print> prints,
        Func<SKBitmap, byte[]> store
    )
    {
        var atlas = new AtlasMaker();
        var pivots = new List<PixelPoint>();
        foreach (var (sprite, larger) in prints)
        {
            atlas.Add(sprite.Image, larger?.Image, larger == null ? default : sprite.CornerOf(larger, PictureTexture.Zoom));
            pivots.Add(new((int)sprite.Pivot.X, (int)sprite.Pivot.Y));
        }
        var (files, places) = atlas.Make(key, store);
        return (files, [.. places.Zip(pivots, static (place, pivot) => new SpritePart(place, pivot))]);
    }

    /// <param name="Larger">The same from near, if anybody will see it so.</param>
    readonly record struct Print(ItemSprite Sprite, ItemSprite? Larger = null);
}
