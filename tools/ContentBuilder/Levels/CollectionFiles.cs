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
        var bar = Bar(kinds);
        var things = kinds.Select(kind => ItemSprite.ForAnySpot(kind, theme)).ToArray();
        var shadows = kinds.Zip(things, (kind, thing) => ItemShadow.ForAnySpot(kind, thing, theme));
        var lying = kinds.Where(kind => kind.LiesOn(Surface.Ground)).ToList();
        var held = lying.Select(kind => ItemSprite.ForAnySpot(kind, theme, Surface.Held));
        var game = Draw([.. things, .. shadows, .. held], ImageFiles.Exact);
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
        return Files(new($"{key}/bar", $"{key}/game", [.. items]), key, bar.File, game.File);
    }

    /// <summary>Where all things stay as they were authored, only the bar shows anything of the collection.</summary>
    public static IEnumerable<BundleFile> MakeBar(string key, IReadOnlyList<ItemKind> kinds)
    {
        var bar = Bar(kinds);
        var items = kinds.Zip(bar.Parts, static (kind, part) => new CollectionItem(kind.Name, part, part));
        return Files(new($"{key}/bar", $"{key}/bar", [.. items]), key, bar.File);
    }

    static IEnumerable<BundleFile> Files(CollectionFile collection, string key, params byte[][] atlases) =>
        atlases
            .Zip([collection.BarAtlas, collection.GameAtlas], static (file, name) => new BundleFile(name, "Image", file))
            .Prepend(new(key, "Collection", DataFile.Write(collection)));

    static (byte[] File, SpritePart[] Parts) Bar(IReadOnlyList<ItemKind> kinds) =>
        Draw(
            [
                .. kinds.Select(static kind =>
                {
                    var sprite = ItemSprite.ForBar(kind, BarSize);
                    return sprite with { Pivot = new(sprite.Image.Width / 2, sprite.Image.Height / 2) };
                }),
            ],
            ImageFiles.Small
        );

    /// <summary>The atlas takes the pictures over, so the sprites are not disposed here.</summary>
    static (byte[] File, SpritePart[] Parts) Draw(ItemSprite[] sprites, Func<SKBitmap, byte[]> store)
    {
        var atlas = new AtlasMaker();
        foreach (var sprite in sprites)
            atlas.Add(sprite.Image);
        var (file, places) = atlas.Make(store);
        return (
            file,
            [
                .. sprites.Zip(
                    places,
                    static (sprite, place) => new SpritePart(place, new((int)sprite.Pivot.X, (int)sprite.Pivot.Y))
                ),
            ]
        );
    }
}
