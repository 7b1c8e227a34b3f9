using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>How pictures are stored.</summary>
static class ImageFiles
{
    /// <summary>
    /// For large pictures without holes. Compared with WebP of the same quality the file is a third larger, but it is ready in
    /// half the time when a level opens.
    /// </summary>
    public static byte[] Whole(SKBitmap picture, int quality = 83)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(
            new SKJpegEncoderOptions(quality, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore)
        );
        return file!.ToArray();
    }

    /// <summary>For sprites and covers: every pixel as it was drawn, so that no edge shows where a cover lies on its picture.</summary>
    public static byte[] Exact(SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 60));
        return file!.ToArray();
    }
}
