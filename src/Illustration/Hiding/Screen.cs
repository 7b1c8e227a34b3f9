namespace Roamly.Illustration;

/// <summary>What stands before things that the game puts on a spot while it runs.</summary>
sealed class Screen(HidingSpot spot)
{
    readonly Seat seat = spot.Seat;

    /// <summary>Most kinds are equally large there and stand equally high.</summary>
    readonly Dictionary<(float Size, int Rise), Silhouette> shapes = [];

    /// <summary>What hides one kind.</summary>
    public Silhouette Before(ItemLook look)
    {
        const float dealt = HidingSpot.Dealt;
        var (size, rise) = seat.Fit(look.Extent.Width * dealt, look.Extent.Height * dealt);
        var place = (size * dealt, (int)MathF.Round(rise / Silhouette.Cell));
        return shapes.TryGetValue(place, out var shape) ? shape : shapes[place] = spot.Hidden.For(place.Item1, place.Item2);
    }
}
