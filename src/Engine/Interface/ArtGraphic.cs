using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// A graphic that shows prints of artworks. A print fits pixel by pixel while the graphic stands still; on the move it is
/// stretched and turned, and when it has come to rest in another size it is printed anew.
/// </summary>
public abstract class ArtGraphic : Graphic
{
    /// <summary>How much sharper or coarser than the screen a print may be before a better one is made.</summary>
    const float Coarsest = 1.05f,
        Finest = .7f;

    /// <summary>What is just about to appear or gone is smaller: it needs no print of its own.</summary>
    const float Smallest = .02f;

    /// <summary>Prints may stick out of their rectangle by so many units.</summary>
    const float Bleed = 120;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint _paint = new();
    Colour _tint = Colour.White;
    SKMatrix _drawnAt;
    float _enlarged = 1;

    /// <summary>How far the last print stuck out of its rectangle, in units.</summary>
    private protected float? Overhang { get; private set; }

    /// <summary>Where the last print lies pixel by pixel, if it does.</summary>
    private protected Imprint? Imprint { get; private set; }

    /// <summary>Whether its print is still being made, so that there is nothing to be seen yet.</summary>
    internal bool IsComing { get; private set; }

    internal override Box Reach => Box.Around(Rect.Area.Centre, Rect.Area.Size + new Vector2(2 * Bleed));

    /// <summary>
    /// Draws an artwork into a rectangle, which is seen from the pivot. The colour is multiplied with it, and it is turned around
    /// its middle by so many degrees.
    /// </summary>
    private protected void Show(Painter painter, IArtwork art, Box area, ArtState state, Colour colour, float angle = 0)
    {
        Imprint = null;
        var canvas = painter.Canvas;
        if (canvas.QuickReject(SKRect.Inflate(Painter.Upright(area), Bleed, Bleed)))
            return;
        bool isNew = painter.Viewer == null && _drawnAt.Persp2 == 0,
            isAtRest = painter.Viewer == null && IsAtRest(painter, canvas.TotalMatrix);
        float detail = App.Current.Screen.PixelsPerUnit * _enlarged;
        var print = App.Current.Renderer.Prints.Get(art, area.Size, state, detail, painter.Gpu, _enlarged, isNew);
        IsComing = print == null;
        if (print == null)
            return;
        Overhang = OverhangOf(print.Target, area.Size * detail) / detail;
        Mix(colour, painter.Alpha);
        canvas.Save();
        if (angle != 0)
            canvas.RotateDegrees(-angle, area.Centre.X, -area.Centre.Y);
        canvas.Translate(area.Min.X, -area.Max.Y);
        canvas.Scale(1 / detail);
        // Between two pixels the processor needs five times as long, for a difference that nobody sees on the move.
        if ((isAtRest || painter.Gpu == null) && SnapToPixels(canvas))
            Imprint = Engine.Imprint.Of(print, canvas.TotalMatrix);
        if (print.Middle is { } middle)
            canvas.DrawImageNinePatch(print.Image, middle, print.Target, SKFilterMode.Linear, _paint);
        else
            canvas.DrawImage(print.Image, print.Target, Smooth, _paint);
        canvas.Restore();
    }

    static float OverhangOf(SKRect print, Vector2 rectangle) =>
        MathF.Max(MathF.Max(-print.Left, -print.Top), MathF.Max(print.Right - rectangle.X, print.Bottom - rectangle.Y));

    /// <summary>Whether it stands where it was drawn last. If not, it is drawn once more when it has come to rest.</summary>
    bool IsAtRest(Painter painter, SKMatrix place)
    {
        bool isNew = _drawnAt.Persp2 == 0,
            isStill = Same(place, _drawnAt);
        _drawnAt = place;
        float scale = painter.PixelsPerUnit / App.Current.Screen.PixelsPerUnit;
        // What was small and grows has its usual print until it rests.
        if (scale / _enlarged > Coarsest)
            _enlarged = MathF.Max(_enlarged, 1);
        bool fits = scale / _enlarged is > Finest and <= Coarsest;
        if (isStill && !fits && scale > Smallest)
            // In steps, so that things of nearly the same size share their prints.
            _enlarged = scale is > Finest and <= Coarsest ? 1 : MathF.Pow(2, MathF.Ceiling(MathF.Log2(scale) * 2) / 2);
        else if (!isStill && !(isNew && fits))
            App.Current.Renderer.Settle();
        return isNew || isStill;
    }

    /// <summary>Less than a hundredth of a pixel apart, as a canvas is that follows its camera.</summary>
    static bool Same(SKMatrix a, SKMatrix b) =>
        MathF.Abs(a.TransX - b.TransX) + MathF.Abs(a.TransY - b.TransY) < .01f
        && MathF.Abs(a.ScaleX - b.ScaleX) + MathF.Abs(a.SkewX - b.SkewX) + MathF.Abs(a.ScaleY - b.ScaleY) < .0001f;

    /// <summary>An image between two pixels would be blurred.</summary>
    static bool SnapToPixels(SKCanvas canvas)
    {
        var place = canvas.TotalMatrix;
        if (MathF.Abs(place.ScaleX - 1) > .001f || MathF.Abs(place.SkewX) > .001f)
            return false;
        // Exactly: with the slightest turn the library would look between the pixels after all.
        canvas.SetMatrix(SKMatrix.CreateTranslation(MathF.Round(place.TransX), MathF.Round(place.TransY)));
        return true;
    }

    void Mix(Colour colour, float alpha)
    {
        _paint.ColorF = Colour.White.Fade(colour.Alpha * alpha).Float;
        colour = colour.Fade(1);
        if (_tint == colour)
            return;
        _tint = colour;
        _paint.ColorFilter?.Dispose();
        _paint.ColorFilter = colour == Colour.White ? null : SKColorFilter.CreateBlendMode(colour.Bytes, SKBlendMode.Modulate);
    }
}
