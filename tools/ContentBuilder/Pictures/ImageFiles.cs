using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>How pictures are stored.</summary>
static class ImageFiles
{
    /// <summary>
    /// For the large pictures. WebP would be an eighth smaller, but it smooths away the grain of the paper, and takes nearly
    /// twice as long when a level opens. Half the colours are enough: nobody saw a difference even at twice the size.
    /// </summary>
    public static byte[] Picture(SKBitmap picture) => Jpeg(picture, 76, SKJpegEncoderDownsample.Downsample420);

    /// <summary>For small pictures without holes.</summary>
    public static byte[] Photo(SKBitmap photo) => Jpeg(photo, 90, SKJpegEncoderDownsample.Downsample444);

    /// <summary>For sprites: every pixel as it was drawn.</summary>
    public static byte[] Exact(SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 60));
        return file!.ToArray();
    }

    /// <summary>For small pictures with holes that stand alone, as in the tray: half the size of exact ones.</summary>
    public static byte[] Small(SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 90));
        return file!.ToArray();
    }

    /// <summary>For sprites as they look from near.</summary>
    public static byte[] Near(SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 80));
        return file!.ToArray();
    }

    /// <summary>For masks: grey, with as many steps as an edge needs to look smooth.</summary>
    public static byte[] Shapes(SKBitmap masks)
    {
        const int step = 51;
        using var grey = new SKBitmap(new SKImageInfo(masks.Width, masks.Height, SKColorType.Gray8, SKAlphaType.Opaque));
        ReadOnlySpan<byte> from = masks.GetPixelSpan();
        var to = grey.GetPixelSpan();
        for (int i = 0; i < from.Length; i++)
            to[i] = (byte)Math.Min(255, (from[i] + step / 2) / step * step);
        using var pixels = grey.PeekPixels();
        using var file = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 6));
        return file!.ToArray();
    }

    static byte[] Jpeg(SKBitmap picture, int quality, SKJpegEncoderDownsample colours)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(new SKJpegEncoderOptions(quality, colours, SKJpegEncoderAlphaOption.Ignore));
        return file!.ToArray();
    }
}
