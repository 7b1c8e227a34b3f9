namespace Roamly.Engine;

/// <summary>
/// Numbers that a seed decides, on every machine and in every version: levels are laid out with them, and saved games rely on
/// getting the same layout again.
/// </summary>
public sealed class SeededRandom(int seed)
{
    readonly Random _random = new(seed);

    public int Next() => _random.Next();

    /// <summary>From 0 up to, but without, <paramref name="high"/>.</summary>
    public int Next(int high) => _random.Next(high);

    public int Next(int low, int high) => _random.Next(low, high);
}
