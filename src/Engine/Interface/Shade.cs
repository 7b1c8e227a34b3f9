using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Darkens its rectangle except for a hole. Pointers reach what shows through the hole, and nothing else.</summary>
public sealed class Shade : Graphic
{
    readonly SKPaint _paint = new() { IsAntialias = true };
    readonly SKRoundRect _whole = new(),
        _hole = new();

    /// <summary>
    /// How much light is left of each colour below it. What is darkened like this keeps its lines; the <see cref="Graphic.Colour"/>
    /// is laid over it.
    /// </summary>
    public Colour Light
    {
        get;
        set => Set(ref field, value);
    } = Colour.White;

    /// <summary>What stays bright, seen from the pivot; without a size there is no hole.</summary>
    public Box Hole
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>How round the corners of the hole are; half its width makes a circle.</summary>
    public float Corner
    {
        get;
        set => Set(ref field, value);
    }

    internal override bool IsAt(Vector2 point) => base.IsAt(point) && !(Hole.Width > 0 && Hole.Contains(point));

    internal override void Draw(Painter painter)
    {
        _whole.SetRect(Painter.Upright(Rect.Area));
        _hole.SetRect(Painter.Upright(Hole), Corner, Corner);
        if (Light != Colour.White)
            Fill(painter.Canvas, Colour.Lerp(Colour.White, Light, painter.Alpha), SKBlendMode.Multiply);
        Fill(painter.Canvas, Colour.Fade(Colour.Alpha * painter.Alpha), SKBlendMode.SrcOver);
    }

    void Fill(SKCanvas canvas, Colour colour, SKBlendMode blending)
    {
        _paint.ColorF = colour.Float;
        _paint.BlendMode = blending;
        if (Hole.Width > 0)
            canvas.DrawRoundRectDifference(_whole, _hole, _paint);
        else
            canvas.DrawRect(_whole.Rect, _paint);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.World.Changed();
    }
}
