using SkiaSharp;

namespace Roamly.Engine;

/// <summary>A graphic that shows prints of artworks.</summary>
public abstract class ArtGraphic : Graphic
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint _paint = new();

    /// <summary>Draws an artwork into a rectangle, which is seen from the pivot.</summary>
    private protected void Show(Painter painter, IArtwork art, Box area, ArtState state, float alpha)
    {
        float detail = App.Current.Screen.PixelsPerUnit;
        var print = App.Current.Renderer.Prints.Get(art, area.Size, state, detail, painter.Gpu);
        _paint.ColorF = Colour.White.Fade(alpha * painter.Alpha).Float;
        var canvas = painter.Canvas;
        canvas.Save();
        canvas.Translate(area.Min.X, -area.Max.Y);
        canvas.Scale(1 / detail);
        if (print.Middle is { } middle)
            canvas.DrawImageNinePatch(print.Image, middle, print.Target, SKFilterMode.Linear, _paint);
        else
            canvas.DrawImage(print.Image, print.Target, Smooth, _paint);
        canvas.Restore();
    }
}
