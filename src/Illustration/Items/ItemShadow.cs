namespace Roamly.Illustration;

/// <summary>
/// The hard shadow of an item, as people and crates cast it: to the right, away from the light. It is a sprite of its own, with the
/// item's pivot, so that it stays on the ground whatever the item does.
/// </summary>
public static class ItemShadow
{
    /// <summary>How far a shadow goes in the picture for each pixel of height.</summary>
    const float Across = .5f,
        Down = .15f;

    /// <summary>A shadow is no longer than this for its item, however low the sun: farther off, nothing is known of the ground.</summary>
    const float Longest = .56f;

    /// <summary>How much shorter it is on a roof, which ends soon, and on a deck or a chimney, which end at once.</summary>
    const float Above = .5f,
        Aboard = .2f;

    /// <summary>
    /// So much of it looks out around the feet: where something hides the right side of an item, only this tells that it stands.
    /// </summary>
    const float Contact = 4;

    /// <summary>Pixels of an item, without the soft edge.</summary>
    const byte Solid = 160;

    /// <summary>What is known of the ground where nobody has looked.</summary>
    static readonly SKColor AnyGround = Hex("#dccfc0");

    /// <summary>For whatever spot the game will choose while it runs: short, so that it fits everywhere.</summary>
    public static ItemSprite ForAnySpot(ItemKind kind, ItemSprite item, Theme theme) =>
        Draw(kind, item, theme, Surface.Table, kind.LiesOn(Surface.Table), AnyGround, null)!;

    /// <summary>The shadow of an item at its place; none if it is held, swims, or if there is no ground that could show it.</summary>
    public static ItemSprite? Of(HiddenItem item, ItemSprite sprite, Theme theme) =>
        Draw(item.Kind, sprite, theme, item.Spot.Surface, item.IsLying, item.Spot.Floor.Colour, item.Spot);

    static ItemSprite? Draw(
        ItemKind kind,
        ItemSprite item,
        Theme theme,
        Surface surface,
        bool lies,
        SKColor ground,
        HidingSpot? spot
    )
    {
        if (surface is Surface.Water or Surface.Held)
            return null;
        int room = (int)(HidingSpot.Standard * 2.2f);
        var foot = new SKPoint(room / 2, room * 3 / 4);
        using var whole = new SKBitmap(new SKImageInfo(room, room, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(whole))
        {
            using var strength = new SKPaint { Color = SKColors.White.Fade(theme.ShadowStrength) };
            canvas.SaveLayer(strength);
            canvas.Translate(foot.X, foot.Y);
            var colour = Multiply(ground, theme.ShadowColour);
            if (lies || kind.Low)
                DrawFlat(canvas, item, colour);
            else
                DrawStanding(
                    canvas,
                    kind,
                    item,
                    colour,
                    theme.ShadowLength * (spot?.Holder == Holder.Top ? Aboard : ShareOn(surface))
                );
            spot?.Floor.Clip(canvas, spot.Foot);
            canvas.Restore();
        }
        return ItemSprite.Trim(whole, foot);
    }

    static float ShareOn(Surface surface) =>
        surface switch
        {
            Surface.Ground => 1,
            Surface.Boat => Aboard,
            _ => Above,
        };

    static SKColor Multiply(SKColor one, SKColor other) =>
        new((byte)(one.Red * other.Red / 255), (byte)(one.Green * other.Green / 255), (byte)(one.Blue * other.Blue / 255));

    /// <summary>What lies has no height to speak of: its own outline looks out from under it.</summary>
    static void DrawFlat(SKCanvas canvas, ItemSprite item, SKColor colour)
    {
        const int thick = 5;
        using var filter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = filter };
        for (int i = 1; i <= thick; i++)
            canvas.DrawBitmap(item.Image, i - item.Pivot.X, MathF.Round(i * .6f) - item.Pivot.Y, default(SKSamplingOptions), paint);
    }

    /// <summary>From where it touches the ground to where its top would be, as wide as itself there.</summary>
    static void DrawStanding(SKCanvas canvas, ItemKind kind, ItemSprite item, SKColor colour, float longer)
    {
        var (body, feet) = (Extent(item, 0, 1), Extent(item, .9f, 1));
        float height = body.Height,
            length = MathF.Min(height * Across * longer, HidingSpot.Standard * Longest),
            wide = MathF.Max(feet.Width / 2, 4) + Contact,
            top = MathF.Max(wide * .7f, MathF.Min(body.Width * .32f, 20));
        var start = new SKPoint(feet.MidX, feet.Bottom - 2);
        var end = start + new SKPoint(length, length * Down / Across);
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        if (kind.Flies)
        {
            canvas.DrawOval(end.X - length / 2, feet.Bottom + 5, body.Width * .3f, 6, paint);
            return;
        }
        var points = new List<SKPoint>();
        for (int i = 0; i < 36; i++)
        {
            var (down, across) = MathF.SinCos(i * MathF.Tau / 36);
            points.Add(start + new SKPoint(across * wide, down * MathF.Min(wide * .5f, 9)));
            points.Add(end + new SKPoint(across * top, down * MathF.Min(top * .5f, 8)));
        }
        using var shape = Polygon(Hull(points));
        canvas.DrawPath(shape, paint);
    }

    /// <summary>The part of an item between two heights, from 0, its top, to 1, its feet, counted from its pivot.</summary>
    static SKRect Extent(ItemSprite item, float from, float to)
    {
        var pixels = new Pixels(item.Image);
        var extent = SKRectI.Empty;
        int first = (int)(from * pixels.Height),
            last = (int)(to * pixels.Height);
        for (int y = first; y < last; y++)
        for (int x = 0; x < pixels.Width; x++)
            if (pixels.Row(y)[x * 4 + 3] > Solid)
                extent = extent.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(extent, SKRectI.Create(x, y, 1, 1));
        return SKRect.Create(extent.Left - item.Pivot.X, extent.Top - item.Pivot.Y, extent.Width, extent.Height);
    }
}
