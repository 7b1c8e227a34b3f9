using System.Numerics;

namespace Roamly.Engine;

/// <summary>Distances from the four edges of a rectangle.</summary>
public readonly record struct Insets(float Left, float Bottom, float Right, float Top)
{
    public static Insets Even(float all) => new(all, all, all, all);

    public float Along(Axis axis) => axis == Axis.Horizontal ? Left + Right : Bottom + Top;

    /// <summary>From the left or upper edge, where layouts begin.</summary>
    internal float Before(Axis axis) => axis == Axis.Horizontal ? Left : Top;

    public Box Inside(Box box) =>
        new(box.Min + new Vector2(Left, Bottom), Vector2.Max(Vector2.Zero, box.Size - new Vector2(Left + Right, Bottom + Top)));
}
