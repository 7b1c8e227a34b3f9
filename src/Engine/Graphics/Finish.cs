using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// What is done to the picture of a camera when all is drawn: its colours change, and it gets darker towards its corners.
/// </summary>
/// <param name="colours">Four rows of five numbers: how much of red, green, blue, alpha and 1 goes into each of the four.</param>
/// <param name="vignette">How dark the corners get, from 0 to 1.</param>
public sealed class Finish(float[] colours, float vignette = 0)
{
    readonly SKPaint _layer = new() { ColorFilter = SKColorFilter.CreateColorMatrix(colours) };
    readonly SKPaint _edge = new();
    SKRect _size;

    internal void Begin(SKCanvas canvas) => canvas.SaveLayer(_layer);

    internal void End(SKCanvas canvas, SKRect picture)
    {
        if (vignette > 0)
        {
            canvas.ResetMatrix();
            canvas.DrawRect(picture, Edge(picture));
        }
        canvas.Restore();
    }

    SKPaint Edge(SKRect picture)
    {
        if (picture == _size)
            return _edge;
        _size = picture;
        _edge.Shader?.Dispose();
        _edge.Shader = SKShader.CreateRadialGradient(
            new(picture.MidX, picture.MidY),
            new SKPoint(picture.Width / 2, picture.Height / 2).Length,
            [SKColors.Black.WithAlpha(0), SKColors.Black.WithAlpha((byte)(255 * vignette))],
            [.5f, 1],
            SKShaderTileMode.Clamp
        );
        return _edge;
    }
}
