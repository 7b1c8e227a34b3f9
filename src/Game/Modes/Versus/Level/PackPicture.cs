using SkiaSharp;

namespace Code.Core.Generation;

/// <summary>
/// The few things that are searched in a match. The collections from which they come have thirty each, so their pictures are
/// copied, side by side, and all else is let go.
/// </summary>
sealed class PackPicture : IDisposable
{
    const int Gap = 2;

    readonly ContentBag _bag;
    readonly List<(string Atlas, PixelRect From, PixelPoint To)> _copies = [];

    public PackPicture(ContentBag bag, PackFile pack)
    {
        _bag = bag;
        var collections = pack
            .Items.Select(item => item.Collection)
            .Distinct()
            .ToDictionary(key => key, key => DataFile.Read<CollectionFile>(bag.ReaderOf(key)()));
        var items = pack.Items.Select(item => Copy(collections[item.Collection], item.Kind)).ToArray();
        Texture = new(bag.Key, Draw);
        Collection = new()
        {
            Sprites = items.ToDictionary(item => item.Kind, item => LevelBuilder.Cut(Texture, item.Bar)),
            Game = items.ToDictionary(item => item.Kind, item => LevelBuilder.Cut(Texture, item.Game)),
            Shadows = LevelBuilder.CutSome(Texture, items, static item => item.Shadow),
            Held = LevelBuilder.CutSome(Texture, items, static item => item.Held),
        };
    }

    public PictureTexture Texture { get; }

    public LevelCollectionData Collection { get; }

    public void Dispose() => Texture.Dispose();

    CollectionItem Copy(CollectionFile collection, string kind)
    {
        var item = collection.Items.First(item => item.Kind == kind);
        return new(
            kind,
            Copy(collection.BarAtlas, item.Bar),
            Copy(collection.GameAtlas, item.Game),
            item.Shadow is { } shadow ? Copy(collection.GameAtlas, shadow) : null,
            item.Held is { } held ? Copy(collection.GameAtlas, held) : null
        );
    }

    SpritePart Copy(string atlas, SpritePart part)
    {
        int left = _copies.Sum(copy => copy.From.Width + Gap);
        _copies.Add((atlas, part.Area, new(left, 0)));
        return part with { Area = part.Area with { X = left, Y = 0 } };
    }

    SKImage Draw()
    {
        using var copies = PictureTexture.Blank(
            _copies.Sum(static copy => copy.From.Width + Gap),
            _copies.Max(static copy => copy.From.Height)
        );
        using var canvas = new SKCanvas(copies);
        var atlases = _copies.GroupBy(static copy => copy.Atlas).AsParallel().Select(copies => (Open(copies.Key), copies));
        foreach (var (atlas, parts) in atlases)
            using (atlas)
                foreach (var (_, area, to) in parts)
                    canvas.DrawImage(atlas, Rect(area), Rect(area with { X = to.X, Y = to.Y }), default(SKSamplingOptions), null);
        copies.SetImmutable();
        return SKImage.FromBitmap(copies);
    }

    SKImage Open(string atlas) => PictureTexture.Open(atlas, _bag.ReaderOf(atlas)());

    static SKRect Rect(PixelRect area) => SKRect.Create(area.X, area.Y, area.Width, area.Height);
}
