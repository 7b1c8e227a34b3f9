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

    static readonly SKSamplingOptions Fine = new(SKFilterMode.Linear),
        Soft = new(SKCubicResampler.Mitchell);

    readonly SKPaint _paint = new();
    SKImage? _behind;
    SKRect _shown;
    int _place = -1;

    /// <summary>Whether nothing behind it can be seen, as long as it looks the same as in the last picture.</summary>
    internal bool HidesAll =>
        this.Exists() && IsLive && _behind != null && _place == Transform.Version && _shown == Whole() && Opacity() == 1;

    /// <summary>The canvas that draws it.</summary>
    internal Canvas? Canvas => Object.GetAbove<Canvas>();

    protected internal override void OnDisabled() => Forget();

    internal override void Draw(Painter painter)
    {
        var canvas = painter.Canvas;
        if (canvas.Surface == null)
            return;
        var shown = Whole();
        if (shown != _shown)
            Look(canvas.Surface, painter.Gpu, shown);
        _paint.ColorF = Colour.Fade(Colour.Alpha * painter.Alpha).Float;
        canvas.Save();
        canvas.ClipRect(Painter.Upright(Rect.Area));
        canvas.ResetMatrix();
        canvas.DrawImage(_behind, shown, Soft, _paint);
        _place = canvas.GetDeviceClipBounds(out var seen) && ((SKRect)seen).Contains(shown) ? Transform.Version : -1;
        canvas.Restore();
        if (HidesAll)
            App.Current.Renderer.Cover = this;
    }

    static SKRect Whole()
    {
        var pixels = App.Current.Screen.Pixels;
        return SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height);
    }

    float Opacity()
    {
        float opacity = Colour.Alpha;
        for (var place = (Transform)Transform; place != null; place = place.Parent)
            opacity *= place.Object.Get<CanvasGroup>()?.Alpha ?? 1;
        return opacity;
    }

    void Look(SKSurface screen, GRContext? gpu, SKRect shown)
    {
        Forget();
        _shown = shown;
        using var sharp = screen.Snapshot();
        // In two steps: one alone would miss pixels, and smaller copies of the whole screen cost more.
        using var half = Shrink(sharp, shown, shown.Size, 2, gpu);
        _behind = Shrink(half, half.Info.Rect, shown.Size, Part, gpu);
    }

    static SKImage Shrink(SKImage image, SKRect area, SKSize screen, int part, GRContext? gpu)
    {
        SKImageInfo info = new(Math.Max(1, (int)screen.Width / part), Math.Max(1, (int)screen.Height / part));
        using var small = gpu == null ? SKSurface.Create(info) : SKSurface.Create(gpu, false, info);
        small.Canvas.DrawImage(image, area, info.Rect, Fine, null);
        return small.Snapshot();
    }

    void Forget()
    {
        _behind?.Dispose();
        _behind = null;
        _shown = default;
    }
}
