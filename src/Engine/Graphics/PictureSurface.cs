using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Draws frames into a picture in memory.</summary>
public sealed class PictureSurface : ISurface, IDisposable
{
    readonly SKSurface _surface;

    public PictureSurface(int width, int height)
    {
        Bitmap = new(width, height);
        _surface = SKSurface.Create(Bitmap.Info, Bitmap.GetPixels());
    }

    /// <summary>Stays valid when the surface is gone.</summary>
    public SKBitmap Bitmap { get; }

    public GRContext? Gpu => null;

    public SKCanvas Begin() => _surface.Canvas;

    public void Present() => _surface.Flush();

    public void Dispose() => _surface.Dispose();
}
