using System.Numerics;

namespace Roamly.Engine;

/// <summary>Turns in the plane of the picture.</summary>
public static class Angles
{
    /// <summary>A turn by so many degrees, counter-clockwise.</summary>
    public static Quaternion Turn(float degrees) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));

    /// <summary>Turns by so many degrees around z, then x, then y.</summary>
    public static Quaternion Turn(Vector3 degrees)
    {
        var angles = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
    }

    /// <summary>How far a rotation turns around z, in degrees from -180 to 180.</summary>
    public static float AroundZ(Quaternion rotation)
    {
        float sine = 2 * (rotation.W * rotation.Z + rotation.X * rotation.Y),
            cosine = 1 - 2 * (rotation.Y * rotation.Y + rotation.Z * rotation.Z);
        return float.RadiansToDegrees(MathF.Atan2(sine, cosine));
    }

    /// <summary>One scale as seen from another; what is flattened to nothing stays at nothing.</summary>
    internal static Vector3 Share(Vector3 whole, Vector3 of) =>
        new(of.X == 0 ? 0 : whole.X / of.X, of.Y == 0 ? 0 : whole.Y / of.Y, of.Z == 0 ? 0 : whole.Z / of.Z);
}
