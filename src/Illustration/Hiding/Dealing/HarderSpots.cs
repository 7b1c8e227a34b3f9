namespace Roamly.Illustration;

/// <summary>
/// Finds spots where items are clearly harder to find, and fair all the same. They lie there as the game puts things: upright and
/// in the size of what the game deals.
/// </summary>
/// <param name="small">The picture in the size of silhouettes.</param>
sealed class HarderSpots(IEnumerable<HidingSpot> free, Theme theme, SKBitmap drawn, SKBitmap small)
{
    /// <summary>How much harder they must be.</summary>
    const float Step = .05f;

    /// <summary>So many spots that look promising are examined for each item.</summary>
    const int Tries = 30;

    readonly List<HidingSpot> free = [.. free];

    /// <summary>The spot is taken from then on.</summary>
    public HidingSpot? Take(HiddenItem item)
    {
        float wanted = item.Difficulty + Step;
        using var sprite = ItemSprite.ForAnySpot(item.Kind, theme);
        var spot = free.Select(spot => (Spot: spot, Fit: Fit.Of(item.Kind, spot, small, HidingSpot.Dealt)))
            .Where(choice => choice.Fit.IsPossible && choice.Fit.Difficulty > wanted)
            .OrderByDescending(choice => choice.Fit.Difficulty)
            .Take(Tries)
            .Select(choice => choice.Spot)
            .FirstOrDefault(spot => IsFair(item.Kind, sprite, spot, wanted));
        if (spot != null)
            free.Remove(spot);
        return spot;
    }

    bool IsFair(ItemKind kind, ItemSprite sprite, HidingSpot spot, float wanted)
    {
        var sight = Sight.Of(sprite, spot, drawn);
        var there = new HiddenItem(kind, spot, HidingSpot.Standard, 0, false, sight.Visible, sight.Box) { Sight = sight };
        return there is { Fault: null, IsPerched: false } && HiddenItem.Measure(sight.Change, spot.Around) > wanted;
    }
}
