namespace Roamly.Engine;

/// <summary>Equality of numbers that went through some arithmetic.</summary>
public static class Approximately
{
    public static bool Equal(float a, float b) =>
        MathF.Abs(a - b) < MathF.Max(.000001f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);
}
