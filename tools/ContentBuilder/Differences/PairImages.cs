using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// How pairs of pictures are stored: a little smaller than the pictures of the journey, for they are drawn larger than they are
/// shown at first. A picture and its patches must be stored alike, or the patches would show.
/// </summary>
public static class PairImages
{
    const int Quality = 68;

    public static byte[] Store(SKBitmap picture)
    {
        using var pixels = picture.PeekPixels();
        using var file = pixels.Encode(
            new SKJpegEncoderOptions(Quality, SKJpegEncoderDownsample.Downsample420, SKJpegEncoderAlphaOption.Ignore)
        );
        return file!.ToArray();
    }
}
