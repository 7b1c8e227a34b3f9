using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Darkens its rectangle except for a hole. Pointers reach what shows through the hole, and nothing else.</summary>
public sealed class Shade : Graphic
{
    readonly SKPaint _paint = new();
    readonly SKRoundRect _around = new(),
        _hole = new();

    /// <summary>
    /// How much light is left of each colour below it. What is darkened like this keeps its lines; the <see
    /// cref="Graphic.Colour"/> is laid over it.
    /// </summary>
    public Colour Light
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    } = Colour.White;

    /// <summary>What stays bright, seen from the pivot; without a size there is no hole.</summary>
    public Box Hole
    {
        get;
        set => Move(ref field, value);
    }

    /// <summary>How round the corners of the hole are; half its width makes a circle.</summary>
    public float Corner
    {
        get;
        set => Move(ref field, value);
    }

    /// <summary>Darkens once with a hole, out of sight.</summary>
    internal static void WarmUp(SKCanvas canvas, SKRect whole)
    {
        var shade = new Shade { Hole = new(20, -44, 24, 24), Corner = 12 };
        foreach (var blending in (SKBlendMode[])[SKBlendMode.Modulate, SKBlendMode.SrcOver])
            shade.Fill(canvas, whole, Colour.Black.Fade(.5f), blending);
    }

    internal override bool IsAt(Vector2 point) => base.IsAt(point) && !(Hole.Width > 0 && Hole.Contains(point));

    internal override void Draw(Painter painter)
    {
        var whole = Painter.Upright(Rect.Area);
        if (Light != Colour.White)
            Fill(painter.Canvas, whole, Colour.Lerp(Colour.White, Light, painter.Alpha), SKBlendMode.Modulate);
        Fill(painter.Canvas, whole, Colour.Fade(Colour.Alpha * painter.Alpha), SKBlendMode.SrcOver);
        // Where a hole opens, closes or wanders, all else stays as dark as it was.
        if (Hole.Width > 0)
            painter.Track(this, Hole);
    }

    void Fill(SKCanvas canvas, SKRect whole, Colour colour, SKBlendMode blending)
    {
        _paint.ColorF = colour.Float;
        _paint.BlendMode = blending;
        _paint.IsAntialias = false;
        var hole = Painter.Upright(Hole);
        if (Hole.Width <= 0 || !hole.IntersectsWith(whole))
        {
            canvas.DrawRect(whole, _paint);
            return;
        }
        // A round edge costs much for each pixel that is asked about it: only those near the hole are.
        hole.Intersect(whole);
        canvas.DrawRect(new(whole.Left, whole.Top, whole.Right, hole.Top), _paint);
        canvas.DrawRect(new(whole.Left, hole.Top, hole.Left, hole.Bottom), _paint);
        canvas.DrawRect(new(hole.Right, hole.Top, whole.Right, hole.Bottom), _paint);
        canvas.DrawRect(new(whole.Left, hole.Bottom, whole.Right, whole.Bottom), _paint);
        _around.SetRect(SKRect.Inflate(hole, 9, 9));
        _hole.SetRect(Painter.Upright(Hole), Corner, Corner);
        _paint.IsAntialias = true;
        canvas.Save();
        canvas.ClipRect(hole);
        canvas.DrawRoundRectDifference(_around, _hole, _paint);
        canvas.Restore();
    }

    void Move<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.World.Moved();
    }
}
