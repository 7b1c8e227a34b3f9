namespace Roamly.Illustration;

/// <summary>
/// How a spot would hide a kind, as far as silhouettes can tell: the share that is seen, how far it stands out from what is
/// behind it, and how hard it is to find.
/// </summary>
readonly record struct Fit(float Seen, float Contrast, float Difficulty, bool IsHeld)
{
    /// <summary>Would it seem to be there for no reason?</summary>
    public bool IsIdle { get; private init; }

    public bool IsPossible { get; private init; }

    /// <param name="small">The picture in the size of silhouettes.</param>
    /// <param name="size">The part of its usual size that the kind will have there.</param>
    public static Fit Of(ItemKind kind, HidingSpot spot, SKBitmap small, float size = 1, bool isGrey = false)
    {
        var look = ItemLook.Of(kind);
        var place = Fitting.LeansAt(kind, spot) ? spot with { Surface = Surface.Held } : spot;
        float seen = MathF.Max(look.VisibleAt(place, mirrored: false), look.VisibleAt(place, mirrored: true));
        var (change, contrast) = look.Against(small, spot, size, isGrey);
        return new(seen, contrast, HiddenItem.Measure(change * seen, spot.Around), spot.Holder != Holder.None)
        {
            IsPossible = spot.Suits(kind) && spot.Holder != Holder.Top,
            IsIdle = HiddenItem.IsIdleAt(spot, seen),
        };
    }

    /// <summary>From 0: how far this is from the wanted way. Other ways are better than no place at all.</summary>
    public float Misfit(Way way) =>
        way switch
        {
            Way.Held => IsHeld ? 0 : 6,
            Way.Open => 12 * (1 - Seen) + Unasked,
            Way.Covered => Uncovered + Unasked,
            // Where nothing has its colours, the item at least hides behind something or in somebody's arms.
            _ => MathF.Min(
                30 * MathF.Max(0, Contrast - .1f) + 3 * MathF.Max(0, .8f - Seen) + Unasked,
                2 + (IsHeld ? 0 : Uncovered)
            ),
        };

    float Uncovered => 14 * MathF.Abs(Seen - .7f);

    float Unasked => IsHeld ? 3 : 0;
}
