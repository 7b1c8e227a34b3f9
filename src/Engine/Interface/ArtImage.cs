using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Shows an artwork as large as the rectangle.</summary>
public sealed class ArtImage : Graphic
{
    readonly SKPaint _paint = new();

    public IArtwork? Art
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    public ArtState State
    {
        get;
        set
        {
            field = value;
            Object?.World.Changed();
        }
    }

    internal override void Draw(Painter painter)
    {
        if (Art == null)
            return;
        float detail = App.Current.Screen.PixelsPerUnit;
        var area = Rect.Area;
        var print = App.Current.Renderer.Prints.Get(Art, area.Size, State, detail, painter.Gpu);
        _paint.ColorF = Colour.White.Fade(Colour.Alpha * painter.Alpha).Float;
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(area.Min.X, -area.Max.Y);
        canvas.Scale(1 / detail);
        var sampling = new SKSamplingOptions(SKFilterMode.Linear);
        if (print.Middle is { } middle)
            canvas.DrawImageNinePatch(print.Image, middle, print.Target, SKFilterMode.Linear, _paint);
        else
            canvas.DrawImage(print.Image, print.Target, sampling, _paint);
        canvas.Restore();
    }
}
