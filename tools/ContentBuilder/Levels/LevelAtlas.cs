using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Collects the sprites of a level. What it returns becomes a record as soon as the places on the atlas are known.
/// </summary>
sealed class LevelAtlas(Theme theme)
{
    readonly AtlasMaker _atlas = new();

    public (IReadOnlyList<BundleFile> Files, PixelRect[] Places) Make(string key, Func<SKBitmap, byte[]> store) =>
        _atlas.Make(key, store);

    public Func<PixelRect[], LevelItem> Item(HiddenItem item, string id)
    {
        using var sprite = item.Draw(theme);
        using var larger = item.Draw(theme, PictureTexture.Zoom);
        using var shadow = item.DrawShadow(sprite, theme);
        int image = _atlas.Add(
            Lit(sprite.Image, item.Spot.Light),
            Lit(larger.Image, item.Spot.Light),
            sprite.CornerOf(larger, PictureTexture.Zoom)
        );
        int below = shadow == null ? -1 : _atlas.Add(shadow.Image.Copy());
        // The file knows only the place from which it was moved.
        var moved = new SKPoint(item.Nudge.Right, item.Nudge.Down);
        var shadowPivot = shadow == null ? default : Whole(shadow.Pivot - moved);
        var box = SKRectI.Round(item.Box);
        return places =>
            new(
                id,
                item.Kind.Name,
                item.Spot.Id,
                new(places[image], Whole(sprite.Pivot - moved)),
                new(box.Left, box.Top, box.Width, box.Height),
                MathF.Round(item.Visible, 2),
                MathF.Round(item.Difficulty, 2),
                below < 0 ? null : new(places[below], shadowPivot),
                item.Nudge.IsInFront
            );
    }

    static PixelPoint Whole(SKPoint point) => new((int)MathF.Round(point.X), (int)MathF.Round(point.Y));

    static SKBitmap Lit(SKBitmap sprite, SKColor light)
    {
        var lit = new SKBitmap(sprite.Info);
        using var canvas = new SKCanvas(lit);
        using var filter = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        canvas.DrawBitmap(sprite, 0, 0, default(SKSamplingOptions), paint);
        return lit;
    }
}
