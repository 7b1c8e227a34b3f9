using System.Numerics;

namespace Roamly.Engine;

/// <summary>The game's shared source of chance. What must come out the same again uses <see cref="SeededRandom"/>.</summary>
public static class Chance
{
    /// <summary>Tests set a seeded one.</summary>
    public static Random Source { get; set; } = Random.Shared;

    /// <summary>A whole number from <paramref name="low"/> up to, but without, <paramref name="high"/>.</summary>
    public static int Range(int low, int high) => low >= high ? low : Source.Next(low, high);

    /// <summary>A number between both ends, which can both come up.</summary>
    public static float Range(float low, float high) => low + (high - low) * (float)(Source.Next() / (double)(int.MaxValue - 1));

    /// <summary>A point in the circle of radius 1, evenly spread.</summary>
    public static Vector2 InCircle()
    {
        float angle = Range(0f, MathF.Tau),
            distance = MathF.Sqrt(Range(0f, 1f));
        return new(distance * MathF.Cos(angle), distance * MathF.Sin(angle));
    }
}
