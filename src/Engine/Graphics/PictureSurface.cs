using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Draws frames into a picture in memory.</summary>
public sealed class PictureSurface : ISurface, IDisposable
{
    readonly Bands _bands;

    public PictureSurface(int width, int height)
    {
        Bitmap = new(width, height);
        _bands = new(Bitmap.Info, Bitmap.GetPixels(), Bitmap.RowBytes);
    }

    /// <summary>Stays valid when the surface is gone.</summary>
    public SKBitmap Bitmap { get; }

    public GRContext? Gpu => null;

    public SKCanvas Begin() => _bands.Begin();

    public void Present(SKRegion? moved) => _bands.Draw(moved);

    public void Dispose() => _bands.Dispose();
}
