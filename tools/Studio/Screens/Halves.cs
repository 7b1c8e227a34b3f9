using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>What a match is played on: one half each of two places, joined by a band from corner to corner.</summary>
static class Halves
{
    const float Width = 3072,
        Height = 2013,
        Band = 40;

    static readonly SKPoint FirstCorner = new(256, 384),
        SecondCorner = new(128, 0);
    static readonly Lazy<SKImage> Made = new(Make);

    public static SKImage Image => Made.Value;

    /// <summary>The things that hide in the upper left half, by their places in the joined picture.</summary>
    public static IEnumerable<(string Kind, SKPoint At)> Things =>
        from item in Views.Harbour.Items
        let at = new SKPoint(item.Box.MidX - FirstCorner.X, item.Box.MidY - FirstCorner.Y)
        where at.X > 0 && at.Y > 0 && at.X / Width + at.Y / Height < .95f
        select (item.Kind.Name, at);

    static SKImage Make()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Width, (int)Height));
        var canvas = surface.Canvas;
        canvas.DrawImage(Views.Harbour.Image, -FirstCorner.X, -FirstCorner.Y, default(SKSamplingOptions));
        using var second = Atlas.Named("island").Picture().Draw(SKRect.Create(SecondCorner.X, SecondCorner.Y, Width, Height), 1);
        using var half = new SKPathBuilder();
        half.AddPoly([new(Width, 0), new(Width, Height), new(0, Height)], true);
        canvas.Save();
        canvas.ClipPath(half.Detach(), SKClipOperation.Intersect, true);
        canvas.DrawBitmap(second, 0, 0, default(SKSamplingOptions));
        canvas.Restore();
        foreach (var (colour, width) in new[] { (Palette.Ink, Band + 14), (Palette.Cream, Band) })
        {
            using var paint = new SKPaint
            {
                Color = colour,
                StrokeWidth = width,
                IsAntialias = true,
            };
            canvas.DrawLine(-60, Height + 39, Width + 60, -39, paint);
        }
        return surface.Snapshot();
    }
}
