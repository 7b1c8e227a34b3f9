namespace Roamly.Illustration;

/// <summary>Puts a kind on one spot after the other and measures what it would look like there.</summary>
sealed class Fitting(ItemKind kind, Whim whim, HidingStyle style, Theme theme, SKBitmap drawn, bool isGrey) : IDisposable
{
    readonly Dictionary<(float Size, float Tilt, bool Mirrored, Surface Surface), ItemSprite> sprites = [];

    public HiddenItem On(HidingSpot spot)
    {
        float size = MathF.Round(whim.Size * spot.MaxSize * style.SizeAt(spot) * kind.Scale);
        bool mirrored = IsMirrored(ItemLook.Of(kind), spot, whim.Mirrored);
        float tilt = whim.TiltOf(kind, spot, mirrored);
        var look = (size, tilt, mirrored, spot.Surface);
        if (!sprites.TryGetValue(look, out var sprite))
            sprites[look] = sprite = ItemSprite.Draw(kind, size, theme, tilt, mirrored, spot.Surface, style.Rim);
        var sight = Sight.Of(sprite, spot, drawn, isGrey);
        return new(kind, spot, size, tilt, mirrored, sight.Visible, sight.Box)
        {
            Rim = style.Rim,
            Sight = sight,
            Difficulty = HiddenItem.Measure(sight.Change, spot.Around),
        };
    }

    /// <summary>An item turns its telling side to where it can be seen: nobody knows a boot by its shaft.</summary>
    static bool IsMirrored(ItemLook look, HidingSpot spot, bool otherwise)
    {
        const float same = .05f;
        float gain = look.VisibleAt(spot, mirrored: true) - look.VisibleAt(spot, mirrored: false);
        return MathF.Abs(gain) < same ? otherwise : gain > 0;
    }

    public void Dispose()
    {
        foreach (var sprite in sprites.Values)
            sprite.Dispose();
    }
}
