using System.Numerics;

namespace Roamly.Engine;

/// <summary>A box in space, along its axes.</summary>
public record struct Bounds(Vector3 Centre, Vector3 Extents)
{
    public readonly Vector3 Min => Centre - Extents;
    public readonly Vector3 Max => Centre + Extents;
    public readonly Vector3 Size => Extents * 2;

    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>Grows until the other one lies inside as well.</summary>
    public void Enclose(Bounds other) => this = Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Tested on all three axes, edges included.</summary>
    public readonly bool Contains(Vector3 point) =>
        Vector3.Min(point, Min) == Min && Vector3.Max(point, Max) == Max;

    public readonly bool Touches(Bounds other) =>
        Vector3.Min(Min, other.Max) == Min && Vector3.Max(Max, other.Min) == Max;
}
