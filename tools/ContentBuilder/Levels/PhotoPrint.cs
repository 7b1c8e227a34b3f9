using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>A small photo of a part of a picture.</summary>
static class PhotoPrint
{
    /// <param name="part">Left, top and width; the height follows from the shape of the photo.</param>
    /// <param name="store">Makes the file of it.</param>
    public static byte[] Make(
        SKBitmap picture,
        (float Left, float Top, float Width) part,
        SKSizeI size,
        Func<SKBitmap, byte[]> store
    )
    {
        using var photo = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(photo);
        using var pixels = picture.PeekPixels();
        // An image of the bitmap itself would copy all of it.
        using var image = SKImage.FromPixels(pixels);
        canvas.DrawImage(
            image,
            SKRect.Create(part.Left, part.Top, part.Width, part.Width * size.Height / size.Width),
            SKRect.Create(size.Width, size.Height),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        canvas.Flush();
        return store(photo);
    }
}
