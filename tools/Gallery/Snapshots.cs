using SkiaSharp;

namespace Roamly.Gallery;

/// <summary>Pictures for frames and sprites, drawn when they are first needed.</summary>
static class Snapshots
{
    static readonly Lazy<Texture> EveningBay = new(() => new PictureTexture("evening", Draw));

    public static Sprite Evening => new(EveningBay.Value);

    static SKImage Draw()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1080, 1100));
        surface.Canvas.Translate(0, -500);
        foreach (var layer in Art.Backdrop.At(DayTime.Evening))
            layer.Drawing.Draw(surface.Canvas, layer.Box);
        new Art.Boat(Art.Palette.Coral, DayTime.Evening).Draw(surface.Canvas, new Place(180, 1180, 300, 300));
        new Art.Boat(Art.Palette.Sun, DayTime.Evening).Draw(surface.Canvas, new Place(690, 1230, 220, 220));
        return surface.Snapshot();
    }
}
