using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Packs small pictures into one, in rows of similar height, with a clear pixel around each.</summary>
public sealed class AtlasMaker(SKColorType pixels = SKColorType.Bgra8888)
{
    const int Gap = 2,
        Widest = 2048;

    readonly List<SKBitmap> _images = [];

    /// <summary>Takes a picture over; its place is known when all are there.</summary>
    public int Add(SKBitmap image)
    {
        _images.Add(image);
        return _images.Count - 1;
    }

    /// <summary>The finished atlas and the place of every picture on it.</summary>
    /// <param name="store">Makes the file of it.</param>
    public (byte[] File, PixelRect[] Places) Make(Func<SKBitmap, byte[]> store)
    {
        var places = new PixelRect[_images.Count];
        int total = _images.Sum(image => (image.Width + Gap) * (image.Height + Gap)),
            widest = Math.Min(Widest, _images.Sum(image => image.Width + Gap)),
            width = Math.Clamp((int)(Math.Sqrt(total) * 1.05), _images.Max(image => image.Width) + Gap, widest),
            x = Gap / 2,
            y = Gap / 2,
            row = 0;
        foreach (int i in Enumerable.Range(0, places.Length).OrderByDescending(i => _images[i].Height).ThenBy(i => i))
        {
            var image = _images[i];
            if (x + image.Width + Gap / 2 > width)
                (x, y, row) = (Gap / 2, y + row + Gap, 0);
            places[i] = new(x, y, image.Width, image.Height);
            row = Math.Max(row, image.Height);
            x += image.Width + Gap;
        }
        using var atlas = new SKBitmap(new SKImageInfo(width, y + row + Gap / 2, pixels, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(atlas))
            for (int i = 0; i < places.Length; i++)
                canvas.DrawBitmap(_images[i], places[i].X, places[i].Y, default(SKSamplingOptions));
        _images.ForEach(image => image.Dispose());
        return (store(atlas), places);
    }
}
