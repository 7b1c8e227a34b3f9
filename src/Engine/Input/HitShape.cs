using System.Numerics;

namespace Roamly.Engine;

/// <summary>A box in the world that may be turned in the plane of the picture.</summary>
readonly struct HitShape
{
    readonly Vector2 _centre,
        _right,
        _up,
        _reach;

    public HitShape(in Matrix4x4 toWorld, Vector3 centre, Vector3 half)
    {
        var middle = Vector3.Transform(centre, toWorld);
        _centre = new(middle.X, middle.Y);
        _right = new Vector2(toWorld.M11, toWorld.M12) * half.X;
        _up = new Vector2(toWorld.M21, toWorld.M22) * half.Y;
        _reach = Vector2.Abs(_right) + Vector2.Abs(_up);
        float depth = MathF.Abs(toWorld.M33 * half.Z);
        (Near, Far) = (middle.Z - depth, middle.Z + depth);
    }

    /// <summary>From where to where it reaches into the picture.</summary>
    public float Near { get; }
    public float Far { get; }

    /// <summary>Whether it meets a box along the axes, given by its middle and half its size.</summary>
    public bool Touches(Vector2 centre, Vector2 half)
    {
        var away = centre - _centre;
        var apart = Vector2.Abs(away) - _reach - half;
        return apart.X <= 0 && apart.Y <= 0 && !IsBeside(_right, _up, away, half) && !IsBeside(_up, _right, away, half);
    }

    /// <summary>Whether the box lies wholly on one side of the two edges that run along <paramref name="edge"/>.</summary>
    static bool IsBeside(Vector2 edge, Vector2 other, Vector2 away, Vector2 half)
    {
        var across = new Vector2(-edge.Y, edge.X);
        float reach = MathF.Abs(Vector2.Dot(other, across)) + Vector2.Dot(half, Vector2.Abs(across));
        return MathF.Abs(Vector2.Dot(away, across)) > reach;
    }
}
