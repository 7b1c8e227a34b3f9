namespace Roamly.Illustration;

/// <summary>Puts a kind on one spot after the other and measures what it would look like there.</summary>
sealed class Fitting(ItemKind kind, Whim whim, HidingStyle style, Theme theme, SKBitmap drawn, bool isGrey) : IDisposable
{
    readonly Dictionary<(float Size, float Tilt, bool Mirrored, Surface Surface), ItemSprite> sprites = [];

    /// <summary>So much of what would fall over has to be hidden, or it has nothing to lean against.</summary>
    const float Support = .12f;

    /// <summary>The same for the ground below it: what is seen to stand on its tip seems to hover.</summary>
    const float Footing = .6f;

    /// <summary>Somebody has chosen the place, seen how it leans there, and perhaps set it right.</summary>
    public Nudge? Chosen { get; init; }

    /// <summary>Would the kind lean against what is in front of this spot, in place of lying there?</summary>
    public static bool LeansAt(ItemKind kind, HidingSpot spot) =>
        CouldLean(kind, spot) && spot.Hidden.Share(-3, -3, 3, 0) > Footing;

    static bool CouldLean(ItemKind kind, HidingSpot spot) =>
        kind.Falls
        && kind.LiesOn(spot.Surface)
        && ItemLook.Of(kind).VisibleBehind(spot.Hidden, Surface.Held) < 1 - Support;

    public HiddenItem On(HidingSpot spot)
    {
        var nudge = Chosen ?? Nudge.None;
        spot = nudge.At(spot);
        bool leans = Chosen != null ? CouldLean(kind, spot) : LeansAt(kind, spot);
        var surface = leans ? Surface.Held : spot.Surface;
        float size = MathF.Round(whim.Size * spot.MaxSize * style.SizeAt(spot) * kind.Scale * nudge.Size);
        bool mirrored = IsMirrored(ItemLook.Of(kind), spot with { Surface = surface }, whim.Mirrored) ^ nudge.IsFlipped;
        float tilt = whim.TiltOf(kind, spot, mirrored) + (mirrored ? -nudge.Turn : nudge.Turn);
        var look = (size, tilt, mirrored, surface);
        if (!sprites.TryGetValue(look, out var sprite))
            sprites[look] = sprite = ItemSprite.Draw(kind, size, theme, tilt, mirrored, surface, style.Rim);
        var sight = Sight.Of(sprite, spot, drawn, isGrey);
        return new(kind, spot, size, tilt, mirrored, sight.Visible, sight.Box)
        {
            Nudge = nudge,
            Rim = style.Rim,
            IsLeaning = leans,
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
