namespace Roamly.ContentBuilder.Synth;

/// <summary>Random numbers that are the same on every machine and .NET version (SplitMix64).</summary>
sealed class Rng(ulong seed)
{
    ulong _state = seed;

    /// <summary>A generator for a named purpose, so that adding one sound never changes another.</summary>
    public static Rng For(string name, int seed = 0)
    {
        ulong hash = 14695981039346656037UL ^ (ulong)seed;
        foreach (char c in name)
            hash = (hash ^ c) * 1099511628211UL;
        return new Rng(hash);
    }

    public ulong NextBits()
    {
        ulong z = _state += 0x9E3779B97F4A7C15UL;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9UL;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EBUL;
        return z ^ (z >> 31);
    }

    public double Next() => (NextBits() >> 11) * (1.0 / (1UL << 53));

    public double Range(double low, double high) => low + (high - low) * Next();

    public double Noise() => Next() * 2 - 1;

    public bool Chance(double probability) => Next() < probability;

    /// <summary>Roughly normal, with deviation 1 and no values beyond 3.46.</summary>
    public double Gauss()
    {
        double sum = 0;
        for (int i = 0; i < 4; i++)
            sum += Next();
        return (sum - 2) * 1.7320508;
    }
}
