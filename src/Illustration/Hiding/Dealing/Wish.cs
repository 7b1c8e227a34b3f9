namespace Roamly.Illustration;

/// <summary>A spot, and how it would hide each of the kinds.</summary>
sealed record Choice(HidingSpot Spot, Fit[] Fits);

/// <summary>What is wanted of the next spot: for which kind, in which way, how hard, and unlike the others of the kind.</summary>
readonly record struct Wish(int Kind, Way Way, float Difficulty, float Apart, HiddenItem[] Own)
{
    /// <summary>Nothing is gained by more than twice the least distance.</summary>
    float Nearest(HidingSpot spot) =>
        Own.Length == 0 ? 2 * Apart : Own.Min(other => SKPoint.Distance(spot.Foot, other.Spot.Foot));

    public bool Allows(Choice choice) => choice.Fits[Kind].IsPossible && Nearest(choice.Spot) >= Apart;

    /// <summary>What should be hidden but stands in the open is taken only if nothing else comes near.</summary>
    public float Regret(HiddenItem item) => item.Way == Way.Open && Way != Way.Open ? .3f : 0;

    public float Cost(Choice choice)
    {
        var (spot, fit) = (choice.Spot, choice.Fits[Kind]);
        bool isRepeated = spot.Holder != Holder.None && Array.Exists(Own, other => other.Spot.Holder == spot.Holder);
        return fit.Misfit(Way)
            + 5 * MathF.Abs(fit.Difficulty - Difficulty)
            + 1.1f * MathF.Max(0, 1 - Nearest(spot) / Apart / 2)
            + (isRepeated ? 2 : 0);
    }
}
