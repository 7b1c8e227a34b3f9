namespace Roamly.Illustration;

/// <summary>What chance decides about an item, wherever it will lie.</summary>
readonly struct Whim(Dice dice, HidingStyle style)
{
    const float Steady = 8;
    readonly float lean = dice.Between(-1, 1);
    readonly bool onSide = dice.Chance(style.OnSide);

    public float Size { get; init; } = dice.Between(.86f, 1);
    public bool Mirrored { get; } = dice.Chance(.5f);

    public float TiltOf(ItemKind kind, HidingSpot spot, bool mirrored)
    {
        if (spot is { Holder: Holder.Top, Surface: Surface.Held })
            return MathF.Round(mirrored ? -spot.Lean : spot.Lean);
        if (kind.Rests || spot.Holder == Holder.Top && !kind.LiesOn(spot.Surface))
            return 0;
        if (spot.Holder != Holder.None)
            return MathF.Round((mirrored ? -spot.Lean : spot.Lean) + lean * Steady);
        if (onSide && !kind.LiesOn(spot.Surface) && spot.Surface is Surface.Ground or Surface.Roof)
            return lean < 0 ? -84 : 84;
        return MathF.Round(lean * (spot.Surface == Surface.Water ? Steady : style.Lean));
    }
}
