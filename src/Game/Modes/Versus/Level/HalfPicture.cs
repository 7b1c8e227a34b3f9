using System.Runtime.InteropServices;
using SkiaSharp;

namespace Code.Core.Generation;

/// <summary>
/// Half of a picture, with what stands before its hiding places. Of the picture's file only the rows of the sheet are decoded,
/// and of each row only this half is kept.
/// </summary>
sealed class HalfPicture : IDisposable
{
    /// <summary>How far the upper half goes on under the band.</summary>
    const int Under = 8;

    /// <summary>The ink on both sides of the band.</summary>
    const float Line = 7;

    const int CoversWidth = 1024;

    readonly Func<byte[]> _image,
        _shapes;
    readonly Dictionary<CoverPart, PixelPoint> _covers = [];
    readonly int _coversHeight;

    public HalfPicture(ContentBag bag, HalfFile half)
    {
        Half = half;
        File = DataFile.Read<PictureFile>(bag.ReaderOf(half.Picture)());
        (_image, _shapes) = (bag.ReaderOf(File.Image), bag.ReaderOf(File.Shapes));
        _coversHeight = Arrange(half.Points.Concat(half.Variants.SelectMany(static points => points)));
        var (image, covers) = Open();
        Image = new(bag.Key, SharedPicture.First(image, () => Open().Image));
        Covers = new(bag.Key, SharedPicture.First(covers, () => Open().Covers));
        if (File.Drawing == null)
            return;
        var original = new Original(File, _image, _shapes);
        Image.CloseUp = part => Draw(original, part);
        var areas = _covers.ToDictionary(static cover => cover.Value, static cover => cover.Key.Area);
        Covers.CloseUp = part => original.DrawCover(areas[new(part.Left, part.Top)]);
    }

    public HalfFile Half { get; }

    public PictureFile File { get; }

    public PictureTexture Image { get; }

    public PictureTexture Covers { get; }

    /// <summary>What stands before a hiding place, if anything does.</summary>
    public SpawnPoint.Scenery? CoverOf(HidingPlace place)
    {
        if (place.Cover is not { } cover)
            return null;
        var (area, corner) = cover;
        var middle = Half.InWorld(corner.X + area.Width / 2f, corner.Y + area.Height / 2f);
        var part = new Box(_covers[cover].X, _covers[cover].Y, area.Width, area.Height);
        return new(new(Covers, part, HalfFile.PixelsPerUnit), new(middle, 0));
    }

    public void Dispose()
    {
        Image.Dispose();
        Covers.Dispose();
    }

    /// <summary>Puts the covers side by side, in rows.</summary>
    int Arrange(IEnumerable<int> places)
    {
        int x = 0,
            y = 0,
            next = 0;
        var covers = places.Select(place => File.Places[place].Cover).OfType<CoverPart>();
        foreach (var cover in covers.OrderBy(static cover => cover.Area.Height))
        {
            if (x + cover.Area.Width > CoversWidth)
                (x, y) = (0, next);
            _covers[cover] = new(x, y);
            (x, next) = (x + cover.Area.Width + 2, y + cover.Area.Height + 2);
        }
        return Math.Max(1, next);
    }

    (SKImage Image, SKImage Covers) Open()
    {
        var decode = Task.Run(() => PictureTexture.OpenGrey(File.Shapes, _shapes()));
        using var sheet = Decode();
        if (!Half.IsUpper)
            using (var canvas = new SKCanvas(sheet))
                DrawBand(canvas);
        sheet.SetImmutable();
        using var shapes = decode.GetAwaiter().GetResult();
        return (SKImage.FromBitmap(sheet), Cut(sheet, shapes));
    }

    SKBitmap Decode()
    {
        using var data = SKData.CreateCopy(_image());
        using var codec = SKCodec.Create(data);
        var sheet = PictureTexture.Blank(HalfFile.Width, HalfFile.Height);
        using var row = new SKBitmap(new SKImageInfo(File.Size.X, 1, sheet.ColorType, SKAlphaType.Opaque));
        var info = row.Info.WithSize(File.Size.X, File.Size.Y);
        bool isFine = codec?.StartScanlineDecode(info) == SKCodecResult.Success && codec.SkipScanlines(Half.Corner.Y);
        var pixels = MemoryMarshal.Cast<byte, uint>(row.GetPixelSpan()).Slice(Half.Corner.X, HalfFile.Width);
        var to = MemoryMarshal.Cast<byte, uint>(sheet.GetPixelSpan());
        for (int y = 0; isFine && y < HalfFile.Height; y++)
        {
            isFine = codec!.GetScanlines(row.GetPixels(), 1, row.RowBytes) == 1;
            int border = Math.Min((int)HalfFile.BorderAt(y) + (Half.IsUpper ? Under : 0), HalfFile.Width);
            var kept = Half.IsUpper ? ..border : border..;
            pixels[kept].CopyTo(to.Slice(y * HalfFile.Width, HalfFile.Width)[kept]);
        }
        return isFine ? sheet : throw new System.IO.InvalidDataException($"The picture '{File.Image}' is damaged.");
    }

    /// <summary>Draws a part of the sheet as it looks from near.</summary>
    SKImage? Draw(Original original, SKRectI part)
    {
        const int zoom = PictureTexture.Zoom;
        var size = new SKImageInfo(part.Width * zoom, part.Height * zoom, SKColorType.Bgra8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(size);
        var canvas = surface.Canvas;
        canvas.Scale(zoom);
        canvas.Translate(-part.Left, -part.Top);
        canvas.Save();
        using var half = Outline();
        canvas.ClipPath(half);
        if (!canvas.IsClipEmpty)
        {
            using var drawn = original.Draw(
                SKRectI.Create(part.Left + Half.Corner.X, part.Top + Half.Corner.Y, part.Width, part.Height)
            );
            if (drawn == null)
                return null;
            canvas.DrawImage(drawn, part, new SKSamplingOptions(SKFilterMode.Nearest));
        }
        canvas.Restore();
        if (!Half.IsUpper)
            DrawBand(canvas);
        return surface.Snapshot();
    }

    /// <summary>All that belongs to this half, on the sheet and beyond.</summary>
    SKPath Outline()
    {
        float under = Half.IsUpper ? Under : 0,
            far = Half.IsUpper ? -HalfFile.Width : 2 * HalfFile.Width,
            top = -1,
            bottom = HalfFile.Height + 1;
        return Roamly.Illustration.Shapes.Polygon(
            new(HalfFile.BorderAt(top) + under, top),
            new(HalfFile.BorderAt(bottom) + under, bottom),
            new(far, bottom),
            new(far, top)
        );
    }

    static void DrawBand(SKCanvas canvas)
    {
        foreach (var (colour, width) in new[] { (Art.Palette.Ink, HalfFile.Band + 2 * Line), (Art.Palette.Cream, HalfFile.Band) })
        {
            using var paint = new SKPaint
            {
                Color = colour,
                StrokeWidth = width,
                StrokeCap = SKStrokeCap.Square,
                IsAntialias = true,
            };
            canvas.DrawLine(0, HalfFile.Height, HalfFile.Width, 0, paint);
        }
    }

    SKImage Cut(SKBitmap sheet, SKImage shapes)
    {
        using var covers = PictureTexture.Blank(CoversWidth, _coversHeight);
        using SKPixmap from = sheet.PeekPixels(),
            masks = shapes.PeekPixels(),
            to = covers.PeekPixels();
        foreach (var (cover, place) in _covers)
        {
            var corner = new PixelPoint(cover.Corner.X - Half.Corner.X, cover.Corner.Y - Half.Corner.Y);
            SharedPicture.Cut(from, corner, masks, cover.Area, to, place);
        }
        covers.SetImmutable();
        return SKImage.FromBitmap(covers);
    }
}
