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
        Texture = new(bag.Key, () => Draw(1));
        var larger = new Lazy<SKImage>(() => Draw(PictureTexture.Zoom));
        Texture.CloseUp = part => IsKnownFromNear(part) ? PictureTexture.PartOf(larger.Value, part) : null;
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

    /// <summary>The pictures of the tray are not.</summary>
    bool IsKnownFromNear(SKRectI part) => _bag.Has(PictureTexture.NearKeyOf(_copies.Find(copy => copy.To.X == part.Left).Atlas));

    /// <param name="zoom">How many times as large they are drawn. Those that are not known from near are then left out.</param>
    SKImage Draw(int zoom)
    {
        using var copies = PictureTexture.Blank(
            _copies.Sum(static copy => copy.From.Width + Gap) * zoom,
            _copies.Max(static copy => copy.From.Height) * zoom
        );
        using var canvas = new SKCanvas(copies);
        var atlases = _copies
            .GroupBy(copy => zoom == 1 ? copy.Atlas : PictureTexture.NearKeyOf(copy.Atlas))
            .Where(copies => _bag.Has(copies.Key))
            .AsParallel()
            .Select(copies => (PictureTexture.Open(copies.Key, _bag.ReaderOf(copies.Key)()), copies));
        foreach (var (atlas, parts) in atlases)
            using (atlas)
                foreach (var (_, area, to) in parts)
                    canvas.DrawImage(atlas, Rect(area), Rect(area with { X = to.X, Y = to.Y }), default(SKSamplingOptions), null);
        copies.SetImmutable();
        return SKImage.FromBitmap(copies);

        SKRect Rect(PixelRect area) => SKRect.Create(area.X * zoom, area.Y * zoom, area.Width * zoom, area.Height * zoom);
    }
}
