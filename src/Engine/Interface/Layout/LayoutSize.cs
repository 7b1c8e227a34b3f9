namespace Roamly.Engine;

/// <summary>The two directions in which layouts work, one after the other: heights may follow from widths.</summary>
public enum Axis
{
    Horizontal,
    Vertical,
}

/// <summary>How large something wants to be along an axis.</summary>
/// <param name="Least">It never gets less.</param>
/// <param name="Preferred">What it gets if there is room.</param>
/// <param name="Flexible">Its share of the room that is left over.</param>
public readonly record struct LayoutSize(float Least, float Preferred, float Flexible = 0)
{
    public static LayoutSize Fixed(float size) => new(size, size);
}
