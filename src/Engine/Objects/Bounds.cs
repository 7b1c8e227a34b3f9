using System.Numerics;

namespace Roamly.Engine;

/// <summary>A box in space, along its axes.</summary>
public record struct Bounds(Vector3 Centre, Vector3 Extents)
{
    public readonly Vector3 Min => Centre - Extents;
    public readonly Vector3 Max => Centre + Extents;
    public readonly Vector3 Size => Extents * 2;

    /// <summary>What it covers as seen by a camera.</summary>
    public readonly Box Flat => Box.Around(new(Centre.X, Centre.Y), new(Size.X, Size.Y));

    public static Bounds Between(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>The box around a rectangle that some transform has moved, turned and scaled.</summary>
    public static Bounds Of(Box flat, Matrix4x4 toWorld)
    {
        // Each axis of the rectangle adds its own reach, so there is no need to look at four corners.
        var half = flat.Size / 2;
        var reach =
            Vector3.Abs(new Vector3(toWorld.M11, toWorld.M12, toWorld.M13)) * half.X
            + Vector3.Abs(new Vector3(toWorld.M21, toWorld.M22, toWorld.M23)) * half.Y;
        return new(Vector3.Transform(new Vector3(flat.Centre, 0), toWorld), reach);
    }

    /// <summary>Grows until the other one lies inside as well.</summary>
    public void Enclose(Bounds other) => this = Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>Tested on all three axes, edges included.</summary>
    public readonly bool Contains(Vector3 point) => Vector3.Min(point, Min) == Min && Vector3.Max(point, Max) == Max;

    public readonly bool Touches(Bounds other) => Vector3.Min(Min, other.Max) == Min && Vector3.Max(Max, other.Min) == Max;
}
