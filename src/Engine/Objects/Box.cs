/*
 * Keeps only a lower left corner and a size, and derives the far corner and centre from them on
 * each call.
 */
using System.Numerics;

namespace Roamly.Engine;

/// <summary>A rectangle in the plane, from its lower left corner.</summary>
public readonly record struct Box(Vector2 Min, Vector2 Size)
{
    public Box(float x, float y, float width, float height)
        : this(new(x, y), new(width, height)) { }

    public Vector2 Max => Min + Size;
    public Vector2 Centre => Min + Size / 2;
    public float Width => Size.X;
    public float Height => Size.Y;

    /// <summary>
    /// Corners are not sorted; swapped ones give a negative size, and Contains then fails for every
    /// point.
    /// </summary>
    public static Box Between(Vector2 min, Vector2 max) => new(min, max - min);

    public static Box Around(Vector2 centre, Vector2 size) => new(centre - size / 2, size);

    public bool Contains(Vector2 point) => point.X >= Min.X && point.Y >= Min.Y && point.X <= Max.X && point.Y <= Max.Y;

    /// <summary>
    /// Edges count: x ranges 0 to 1 and 1 to 2 meet.
    /// </summary>
    public bool Touches(Box other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;
}
