using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// A picture from a file or from memory. Large ones are cut into tiles: graphics cards have limits, and one tile can be handed
/// over in a frame without anyone noticing.
/// </summary>
public sealed class PictureTexture : Texture
{
    /// <summary>How many times as large a picture is drawn for whoever looks from near.</summary>
    public const int Zoom = 2;

    /// <summary>
    /// Up to this width a picture stays in one piece, so that all sprites of an atlas can be drawn in one go. It may be as high as it
    /// has to be.
    /// </summary>
    public const int Whole = 2048;

    const int TileSize = 1024;

    /// <summary>Pixels that a tile knows of its neighbours, so that no seam shows when it is drawn smaller.</summary>
    const int Overlap = 8;

    /// <summary>
    /// In which order colours lie in memory. Most graphics cards want red first, and the processor what the system has: all else
    /// is turned round again and again.
    /// </summary>
    internal static SKColorType Pixels { get; set; } = SKImageInfo.PlatformColorType;

    readonly string _name;
    readonly Func<SKImage> _source;
    Tile[] _tiles;
    GRContext? _gpu;
    (Tones Tones, PictureTexture Texture)? _print;
    int _uploaded;
    bool _disposed;

    /// <param name="name">For messages.</param>
    /// <param name="source">Makes the image. It is asked again if the graphics card loses its memory.</param>
    public PictureTexture(string name, Func<SKImage> source)
    {
        _name = name;
        _source = source;
        var image = source();
        Width = image.Width;
        Height = image.Height;
        _tiles = Cut(image);
    }

    public override int Width { get; }
    public override int Height { get; }

    /// <summary>
    /// Draws a part of it as large as it looks from near, on any thread. Nothing, if the part shall stay as it is. The parts of a large
    /// picture overlap, and the outermost reach a pixel beyond its edge.
    /// </summary>
    public Func<SKRectI, SKImage?>? CloseUp { get; set; }

    /// <summary>Decodes a picture file. Large ones take a while; any thread may do it.</summary>
    public static PictureTexture Decode(string name, Func<byte[]> file) => new(name, () => Open(name, file()));

    /// <summary>Under which key a picture is stored as it looks from near, if it is.</summary>
    public static string NearKeyOf(string key) => $"{key}/near";

    /// <summary>The same for content, with its larger copy, which is opened when somebody looks closely.</summary>
    internal static PictureTexture Decode(ContentBag bag)
    {
        var picture = Decode(bag.Key, () => bag.Bytes);
        if (!bag.Has(NearKeyOf(bag.Key)))
            return picture;
        var file = bag.ReaderOf(NearKeyOf(bag.Key));
        var larger = new Lazy<SKImage>(() => Open(NearKeyOf(bag.Key), file()));
        picture.CloseUp = part => PartOf(larger.Value, part);
        return picture;
    }

    /// <summary>A part of a picture, cut out of its larger copy.</summary>
    public static SKImage PartOf(SKImage larger, SKRectI part) =>
        larger.Subset(new(part.Left * Zoom, part.Top * Zoom, part.Right * Zoom, part.Bottom * Zoom));

    /// <summary>A clear bitmap, for a picture that is put together while the game runs.</summary>
    public static SKBitmap Blank(int width, int height)
    {
        var bitmap = LargeMemory.Bitmap(new(width, height, Pixels, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Empty);
        return bitmap;
    }

    /// <summary>The image in a picture file.</summary>
    public static SKImage Open(string name, byte[] file) => Open(name, file, Pixels);

    /// <summary>The same in grey, a byte a pixel, for a file that has no colours.</summary>
    public static SKImage OpenGrey(string name, byte[] file) => Open(name, file, SKColorType.Gray8);

    static SKImage Open(string name, byte[] file, SKColorType colours)
    {
        using var stream = new MemoryStream(file);
        using var codec = SKCodec.Create(stream);
        var info = new SKImageInfo(
            codec?.Info.Width ?? 1,
            codec?.Info.Height ?? 1,
            colours,
            codec?.Info.IsOpaque == true ? SKAlphaType.Opaque : SKAlphaType.Premul
        );
        using var pixels = LargeMemory.Bitmap(info);
        if (codec?.GetPixels(info, pixels.GetPixels()) != SKCodecResult.Success)
            throw new InvalidDataException($"The picture '{name}' is damaged.");
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }

    internal bool IsGone => _disposed;

    internal override bool HoldsSprites => _tiles.Length == 1;

    /// <summary>Whether all of it is on this graphics card, or needs no place on it any more.</summary>
    internal bool IsOn(GRContext gpu) => _disposed || _gpu == gpu && _uploaded == _tiles.Length;

    /// <summary>Hands the next tile to the graphics card.</summary>
    internal void UploadNext(GRContext gpu)
    {
        if (_gpu != gpu)
        {
            // After a reset of the driver all is gone and comes from the source again.
            if (_gpu != null)
                _tiles = Cut(_source());
            _gpu = gpu;
            _uploaded = 0;
        }
        ref var tile = ref _tiles[_uploaded++];
        // Unbudgeted: textures of this size would make Skia throw out everything else.
        var image = tile.Image.ToTextureImage(gpu, mipmapped: true, budgeted: false);
        if (image == null)
            throw new InvalidOperationException($"The graphics card does not take the picture '{_name}'.");
        tile.Image.Dispose();
        tile = tile with { Image = image };
    }

    public override void Dispose()
    {
        _disposed = true;
        foreach (var tile in _tiles)
            tile.Image.Dispose();
        _tiles = [];
        _print?.Texture.Dispose();
    }

    public override string ToString() => _name;

    /// <summary>The same picture in these tones.</summary>
    internal PictureTexture Printed(Tones tones)
    {
        if (_print is { } print && print.Tones == tones)
            return print.Texture;
        _print?.Texture.Dispose();
        var texture = new PictureTexture(_name, () => Print(tones));
        if (CloseUp != null)
            texture.CloseUp = part => tones.Print(CloseUp(part));
        _print = (tones, texture);
        return texture;
    }

    internal override ReadOnlySpan<Tile> Tiles(GRContext? gpu)
    {
        while (gpu != null && !IsOn(gpu))
            UploadNext(gpu);
        return _tiles;
    }

    SKImage Print(Tones tones)
    {
        var sample = _tiles[0].Image;
        using var print = LargeMemory.Bitmap(new(Width, Height, sample.ColorType, sample.AlphaType));
        using var to = print.PeekPixels();
        foreach (var tile in _tiles)
        {
            using var from = tile.Image.PeekPixels();
            tones.Print(from, to, SKPointI.Truncate(tile.Origin));
        }
        print.SetImmutable();
        return SKImage.FromBitmap(print);
    }

    static Tile[] Cut(SKImage image)
    {
        var all = new SKRectI(0, 0, image.Width, image.Height);
        if (all.Width <= Whole)
            return [new(image, all, default)];
        int columns = (all.Width + TileSize - 1) / TileSize,
            rows = (all.Height + TileSize - 1) / TileSize,
            users = columns * rows;
        var tiles = new Tile[users];
        // They share the pixels: a copy of a large picture would take fifty megabytes more while it loads.
        using var pixels = image.PeekPixels();
        for (int i = 0; i < tiles.Length; i++)
        {
            var area = SKRectI.Create(i % columns * TileSize, i / columns * TileSize, TileSize, TileSize);
            area.Intersect(all);
            var part = SKRectI.Intersect(all, SKRectI.Inflate(area, Overlap, Overlap));
            using var own = pixels.ExtractSubset(part);
            tiles[i] = new(SKImage.FromPixels(own, Release), area, part.Location);
        }
        return tiles;

        void Release(nint address, object context)
        {
            if (Interlocked.Decrement(ref users) == 0)
                image.Dispose();
        }
    }
}
