using System.Runtime.InteropServices;
using SkiaSharp;

namespace Code.Logic;

/// <summary>
/// A picture with its hiding places, as all levels that play there get it. Covers are pieces of the picture: they are cut out of
/// it when it has been decoded, and so fit to the pixel.
/// </summary>
public sealed class SharedPicture : IDisposable
{
    readonly Func<byte[]> _image,
        _shapes;

    public SharedPicture(ContentBag bag)
    {
        File = DataFile.Read<PictureFile>(bag.Bytes);
        (_image, _shapes) = (bag.ReaderOf(File.Image), bag.ReaderOf(File.Shapes));
        var (image, covers) = Open();
        Image = new(File.Image, First(image, () => Open().Image));
        Covers = new(File.Shapes, First(covers, () => Open().Covers));
        if (File.Drawing != null)
        {
            var original = new Original(File, _image, _shapes);
            Image.CloseUp = original.Draw;
            Covers.CloseUp = area => original.DrawCover(new(area.Left, area.Top, area.Width, area.Height));
        }
        Table = new(File);
        Sprites = File.Sprites is { } sprites ? bag.Load<Texture>(sprites) : null;
    }

    public PictureFile File { get; }

    public PictureTexture Image { get; }

    /// <summary>What stands in front of the hiding places: each cover lies where its shape lies in the file of shapes.</summary>
    public PictureTexture Covers { get; }

    internal Table Table { get; }

    /// <summary>What moves in it, if anything does.</summary>
    public Texture? Sprites { get; }

    public void Dispose()
    {
        Image.Dispose();
        Covers.Dispose();
        Table.Dispose();
    }

    /// <summary>An image that is there already. If the graphics card loses it, the file is opened again.</summary>
    internal static Func<SKImage> First(SKImage ready, Func<SKImage> again)
    {
        SKImage? first = ready;
        return () => System.Threading.Interlocked.Exchange(ref first, null) ?? again();
    }

    (SKImage Image, SKImage Covers) Open()
    {
        var decode = Task.Run(() => PictureTexture.OpenGrey(File.Shapes, _shapes()));
        var image = PictureTexture.Open(File.Image, _image());
        using var shapes = decode.GetAwaiter().GetResult();
        return (image, Cut(image, shapes));
    }

    SKImage Cut(SKImage image, SKImage shapes)
    {
        using var covers = PictureTexture.Blank(shapes.Width, shapes.Height);
        using SKPixmap from = image.PeekPixels(),
            masks = shapes.PeekPixels(),
            to = covers.PeekPixels();
        foreach (var (area, corner) in File.Places.Select(place => place.Cover).OfType<CoverPart>())
            Cut(from, corner, masks, area, to, new(area.X, area.Y));
        covers.SetImmutable();
        return SKImage.FromBitmap(covers);
    }

    /// <summary>Cuts one cover out of a picture.</summary>
    /// <param name="corner">Where it lies in the picture.</param>
    /// <param name="area">Its shape among the masks.</param>
    internal static void Cut(SKPixmap picture, PixelPoint corner, SKPixmap masks, PixelRect area, SKPixmap to, PixelPoint place)
    {
        for (int y = 0; y < area.Height; y++)
        {
            var from = Row<uint>(picture, corner.X, corner.Y + y, area.Width);
            var mask = Row<byte>(masks, area.X, area.Y + y, area.Width);
            var cover = Row<uint>(to, place.X, place.Y + y, area.Width);
            for (int x = 0; x < cover.Length; x++)
                cover[x] = Share(from[x], mask[x]);
        }
    }

    static Span<T> Row<T>(SKPixmap pixels, int x, int y, int width)
        where T : struct =>
        MemoryMarshal.Cast<byte, T>(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, pixels.RowBytes)).Slice(x, width);

    /// <summary>So much of a pixel, from 0 to 255. Two of its four parts are reckoned at once.</summary>
    static uint Share(uint pixel, uint share)
    {
        const uint odd = 0x00ff00ff,
            half = 0x00800080;
        uint low = (pixel & odd) * share + half,
            high = (pixel >> 8 & odd) * share + half;
        return (low + (low >> 8 & odd) >> 8 & odd) | (high + (high >> 8 & odd) & ~odd);
    }
}
