using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Collects the sprites and covers of a level. What it returns becomes a record as soon as the places on the atlas are known.
/// </summary>
sealed class LevelAtlas(Theme theme)
{
    readonly AtlasMaker _atlas = new();

    public (byte[] File, PixelRect[] Places) Make() => _atlas.Make();

    public Func<PixelRect[], LevelItem> Item(HiddenItem item, string id)
    {
        using var sprite = item.Draw(theme);
        int image = _atlas.Add(Lit(sprite.Image, item.Spot.Light));
        var cover = Cover(item.Spot);
        var box = SKRectI.Round(item.Box);
        return places =>
            new(
                id,
                item.Kind.Name,
                Whole(item.Spot.Foot),
                new(places[image], Whole(sprite.Pivot)),
                cover(places),
                Order(item.Spot),
                new(box.Left, box.Top, box.Width, box.Height),
                MathF.Round(item.Visible, 2),
                MathF.Round(item.Difficulty, 2)
            );
    }

    public Func<PixelRect[], LevelPoint> Point(HidingSpot spot)
    {
        var cover = Cover(spot);
        var light = spot.Light;
        return places => new(Whole(spot.Foot), cover(places), Order(spot), $"#{light.Red:x2}{light.Green:x2}{light.Blue:x2}");
    }

    Func<PixelRect[], CoverPart?> Cover(HidingSpot spot)
    {
        if (spot.Cover is not { } cover)
            return _ => null;
        int image = _atlas.Add(cover.Image);
        return places => new CoverPart(places[image], new(cover.Left, cover.Top));
    }

    /// <summary>What stands further down in the picture stands in front; a cover comes right after its item.</summary>
    static int Order(HidingSpot spot) => 2 * Math.Max(1, (int)spot.Foot.Y);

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
