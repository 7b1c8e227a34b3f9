using Roamly.Engine;
using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>Packs small pictures into one, in rows of similar height, with a clear pixel around each.</summary>
public sealed class AtlasMaker(SKColorType pixels = SKColorType.Bgra8888)
{
    const int Gap = 2;

    readonly List<SKBitmap> _images = [];
    readonly Dictionary<int, (SKBitmap Image, SKPoint Corner)> _larger = [];

    /// <summary>Takes a picture over; its place is known when all are there.</summary>
    /// <param name="larger">How it looks from near, if anybody will see it so.</param>
    /// <param name="corner">Where the larger one begins, beside the corner of the picture.</param>
    public int Add(SKBitmap image, SKBitmap? larger = null, SKPoint corner = default)
    {
        if (larger != null)
            _larger[_images.Count] = (larger, corner);
        _images.Add(image);
        return _images.Count - 1;
    }

    /// <summary>
    /// The file of the finished atlas, with the same from near if there is any larger picture; and the place of every picture on it.
    /// </summary>
    public (IReadOnlyList<BundleFile> Files, PixelRect[] Places) Make(string key, Func<SKBitmap, byte[]> store)
    {
        var places = new PixelRect[_images.Count];
        int total = _images.Sum(image => (image.Width + Gap) * (image.Height + Gap)),
            widest = Math.Min(PictureTexture.Whole, _images.Sum(image => image.Width + Gap)),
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
        var file = new BundleFile(key, "Image", store(atlas));
        return (
            _larger.Count == 0 ? [file] : [file, new(PictureTexture.NearKeyOf(key), "Image", Enlarge(atlas, places))],
            places
        );
    }

    /// <summary>What has no larger picture is stretched: shadows have no lines that could get soft.</summary>
    byte[] Enlarge(SKBitmap atlas, PixelRect[] places)
    {
        const int zoom = PictureTexture.Zoom;
        using var all = new SKBitmap(atlas.Info.WithSize(atlas.Width * zoom, atlas.Height * zoom));
        using var canvas = new SKCanvas(all);
        using var small = SKImage.FromBitmap(atlas);
        for (int i = 0; i < places.Length; i++)
        {
            var (x, y, width, height) = places[i];
            if (_larger.TryGetValue(i, out var larger))
            {
                var corner = new SKPoint(x * zoom, y * zoom) + larger.Corner;
                canvas.DrawBitmap(larger.Image, corner.X, corner.Y, default(SKSamplingOptions));
                larger.Image.Dispose();
                continue;
            }
            var part = SKRect.Create(x, y, width, height);
            var target = SKRect.Create(x * zoom, y * zoom, width * zoom, height * zoom);
            canvas.DrawImage(small, part, target, new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
        canvas.Flush();
        return ImageFiles.Near(all);
    }
}
