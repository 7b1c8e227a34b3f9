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
        var game = Draw([.. things, .. shadows], ImageFiles.Exact);
        return Files(new($"{key}/bar", $"{key}/game", Items(kinds, bar.Parts, game.Parts)), key, bar.File, game.File);
    }

    /// <summary>Where all things stay as they were authored, only the bar shows anything of the collection.</summary>
    public static IEnumerable<BundleFile> MakeBar(string key, IReadOnlyList<ItemKind> kinds)
    {
        var bar = Bar(kinds);
        return Files(new($"{key}/bar", $"{key}/bar", Items(kinds, bar.Parts, bar.Parts)), key, bar.File);
    }

    static IEnumerable<BundleFile> Files(CollectionFile collection, string key, params byte[][] atlases) =>
        atlases
            .Zip([collection.BarAtlas, collection.GameAtlas], static (file, name) => new BundleFile(name, "Image", file))
            .Prepend(new(key, "Collection", DataFile.Write(collection)));

    /// <param name="game">First all things, then their shadows, if they have any.</param>
    static CollectionItem[] Items(IReadOnlyList<ItemKind> kinds, SpritePart[] bar, SpritePart[] game) =>
        [
            .. kinds.Select(
                (kind, i) =>
                    new CollectionItem(kind.Name, bar[i], game[i], game.Length > kinds.Count ? game[kinds.Count + i] : null)
            ),
        ];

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
