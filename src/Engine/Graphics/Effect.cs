namespace Roamly.Engine;

/// <summary>
/// The numbers by which a material changes a picture. At rest they change nothing and cost nothing. Code that finds them by name
/// asks <see cref="Named"/> once and keeps the number.
/// </summary>
public static class Effect
{
    /// <summary>Where a stripe of light is on its way from the lower left (0) to the upper right corner (1).</summary>
    public const int Shine = 0;

    /// <summary>How grey it is, from 0 to 1. Strong colours resist as much as <see cref="Tolerance"/> says.</summary>
    public const int Grayscale = 1,
        Tolerance = 2;

    /// <summary>How much it changes into a grey picture, whose brightness is raised to a power and then multiplied.</summary>
    public const int SwapBlend = 3,
        SwapPower = 4,
        SwapFactor = 5;

    internal const int Count = 6;

    static readonly string[][] Names =
    [
        ["_Lenght", "_Length", "_ShineLocation"],
        ["_Grayscale"],
        ["_Tolerance"],
        ["_ColorSwapBlend"],
        ["_ColorSwapPow"],
        ["_ColorSwapMul"],
    ];

    /// <summary>The number of an effect; an unknown name is a mistake in the code.</summary>
    public static int Named(string name) =>
        Array.FindIndex(Names, names => names.Contains(name)) is >= 0 and var number
            ? number
            : throw new ArgumentException($"No effect is called '{name}'.");

    internal static float AtRest(int effect) =>
        effect switch
        {
            Shine => -.5f,
            SwapPower or SwapFactor => 1,
            _ => 0,
        };
}
