using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Shows what lies behind it a little out of focus, as behind frosted glass. It looks once when it appears, and again when the window
/// has another size: what moves behind it seems to stand still.
/// </summary>
public sealed class Frost : Graphic
{
    /// <summary>Drawn in a fifth of its size and stretched again, everything is soft and costs next to nothing.</summary>
    const int Part = 5;

    static readonly SKSamplingOptions Fine = new(SKFilterMode.Linear, SKMipmapMode.Linear),
        Soft = new(SKCubicResampler.Mitchell);

    readonly SKPaint _paint = new();
    SKImage? _behind;
    SKRect _shown;

    protected internal override void OnDisabled() => Forget();

    internal override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        if (canvas.Surface == null)
            return;
        var pixels = App.Current.Screen.Pixels;
        var shown = SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height);
        if (shown != _shown)
            Look(canvas.Surface, painter.Gpu, shown);
        _paint.ColorF = Colour.Fade(Colour.Alpha * painter.Alpha).Float;
        canvas.Save();
        canvas.ClipRect(Painter.Upright(Rect.Area));
        canvas.ResetMatrix();
        canvas.DrawImage(_behind, shown, Soft, _paint);
        canvas.Restore();
    }

    void Look(SKSurface screen, GRContext? gpu, SKRect shown)
    {
        Forget();
        _shown = shown;
        SKImageInfo info = new(Math.Max(1, (int)shown.Width / Part), Math.Max(1, (int)shown.Height / Part));
        using var small = gpu == null ? SKSurface.Create(info) : SKSurface.Create(gpu, false, info);
        using var sharp = screen.Snapshot();
        small.Canvas.DrawImage(sharp, shown, info.Rect, Fine, null);
        _behind = small.Snapshot();
    }

    void Forget()
    {
        _behind?.Dispose();
        _behind = null;
        _shown = default;
    }
}
