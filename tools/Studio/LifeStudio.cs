using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>All that moves in a place: where it begins, and faintly where it gets to.</summary>
static class LifeStudio
{
    public static void Draw(string name)
    {
        foreach (var place in Atlas.Places.Where(place => name == "all" || place.Name == name))
        {
            var picture = place.Picture();
            using var whole = picture.Draw();
            using (var canvas = new SKCanvas(whole))
                foreach (var wanderer in picture.Wanderers)
                    Draw(canvas, WandererPrint.Of(picture, wanderer));
            Files.Save(whole, $"out/{place.Name}/life.jpg");
            int i = 0;
            foreach (var wanderer in picture.Wanderers)
            {
                var near = SKRectI.Ceiling(SKRect.Inflate(wanderer.Trail, 160, 160));
                near.Intersect(SKRectI.Create(whole.Width, whole.Height));
                using var part = Files.Piece(whole, near);
                Files.Save(part, $"out/{place.Name}/life-{++i}.jpg");
            }
        }
    }

    static void Draw(SKCanvas canvas, WandererPrint print)
    {
        using SKPaint whole = new(),
            faint = new() { Color = SKColors.White.WithAlpha(130) },
            hide = new() { BlendMode = SKBlendMode.DstOut };
        var way = print.Wanderer.Offset;
        canvas.SaveLayer();
        foreach (var (share, paint) in new[] { (0f, whole), (.5f, faint), (1f, faint) })
            canvas.DrawBitmap(
                print.Image,
                print.Corner.X + way.X * share,
                print.Corner.Y + way.Y * share,
                default(SKSamplingOptions),
                paint
            );
        if (print.Cover is { } cover)
            canvas.DrawBitmap(cover.Shape, cover.Left, cover.Top, default(SKSamplingOptions), hide);
        canvas.Restore();
    }
}
