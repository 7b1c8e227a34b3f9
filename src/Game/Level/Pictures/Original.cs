using Roamly.Illustration;
using SkiaSharp;

namespace Code.Logic;

/// <summary>
/// The drawing of which a picture was made. Its parts can be drawn again for whoever looks closely, on any thread. All that this
/// takes is set up when somebody does so for the first time.
/// </summary>
public sealed class Original(PictureFile file, Func<byte[]> image, Func<byte[]> shapes)
{
    const int Zoom = PictureTexture.Zoom;

    readonly Lazy<Picture> _scene = new(() => Picture.Read(file.Drawing!));
    readonly Lazy<Gist> _gist = new(() => new(image()));
    readonly Lazy<SKImage> _masks = new(() => ReadMasks(shapes()));

    readonly CoverPart[] _covers =
    [
        .. file.Places.Select(place => place.Cover).Concat(file.Moving.Select(moving => moving.Cover)).OfType<CoverPart>(),
    ];

    /// <summary>
    /// A part of the picture. Nothing, if it does not look like that: the picture may be newer than the program, or was drawn by
    /// another kind of processor.
    /// </summary>
    public SKImage? Draw(SKRectI part)
    {
        using var drawn = _scene.Value.Draw(part, Zoom);
        return _gist.Value.Accept(drawn, part);
    }

    /// <summary>A cover or a part of it, by its area among the shapes.</summary>
    public SKImage DrawCover(PixelRect area)
    {
        var (whole, corner) = _covers.First(cover => Pixels(cover.Area).Contains(Pixels(area)));
        var part = SKRect.Create(corner.X + area.X - whole.X, corner.Y + area.Y - whole.Y, area.Width, area.Height);
        using var drawn = _scene.Value.Draw(part, Zoom);
        using (var canvas = new SKCanvas(drawn))
        {
            using var cut = new SKPaint { BlendMode = SKBlendMode.DstIn };
            canvas.DrawImage(
                _masks.Value,
                SKRect.Create(area.X, area.Y, area.Width, area.Height),
                drawn.Info.Rect,
                new SKSamplingOptions(SKCubicResampler.Mitchell),
                cut
            );
        }
        drawn.SetImmutable();
        return SKImage.FromBitmap(drawn);
    }

    static SKRectI Pixels(PixelRect area) => SKRectI.Create(area.X, area.Y, area.Width, area.Height);

    static SKImage ReadMasks(byte[] file)
    {
        using var grey = SKBitmap.Decode(file);
        return SKImage.FromPixelCopy(grey.Info.WithColorType(SKColorType.Alpha8), grey.GetPixels(), grey.RowBytes);
    }
}
