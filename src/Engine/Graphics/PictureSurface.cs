using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Draws frames into a picture in memory.</summary>
public sealed class PictureSurface : ISurface, IDisposable
{
    readonly SKCanvas _canvas;

    public PictureSurface(int width, int height)
    {
        Bitmap = new(width, height);
        _canvas = new(Bitmap);
    }

    /// <summary>Stays valid when the surface is gone.</summary>
    public SKBitmap Bitmap { get; }

    public GRContext? Gpu => null;

    public SKCanvas Begin() => _canvas;

    public void Present() => _canvas.Flush();

    public void Dispose() => _canvas.Dispose();
}
