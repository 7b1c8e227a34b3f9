namespace Roamly.ContentBuilder.Synth;

/// <summary>The sample rate everything is synthesised at.</summary>
static class Rate
{
    public const int Hz = 44100;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Hz);
}

/// <summary>Random numbers that are the same on every machine and .NET version (SplitMix64).</summary>
sealed class Rng(ulong seed)
{
    private ulong _state = seed;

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

/// <summary>Stereo samples.</summary>
sealed class Wave(float[] left, float[] right)
{
    public Wave(int length)
        : this(new float[length], new float[length]) { }

    public float[] Left { get; } = left;
    public float[] Right { get; } = right;
    public int Length => Left.Length;
    public double Seconds => (double)Length / Rate.Hz;

    public double Peak()
    {
        double peak = 0;
        for (int i = 0; i < Length; i++)
            peak = Math.Max(peak, Math.Max(Math.Abs(Left[i]), Math.Abs(Right[i])));
        return peak;
    }

    public void Gain(double gain)
    {
        for (int i = 0; i < Length; i++)
        {
            Left[i] *= (float)gain;
            Right[i] *= (float)gain;
        }
    }

    /// <summary>Writes 16-bit PCM with a triangular dither that is the same at every build.</summary>
    public void SaveWav(string path)
    {
        var rng = Rng.For("dither");
        using var w = new BinaryWriter(File.Create(path));
        int bytes = Length * 4;
        w.Write("RIFF"u8);
        w.Write(36 + bytes);
        w.Write("WAVEfmt "u8);
        w.Write(16);
        w.Write((short)1);
        w.Write((short)2);
        w.Write(Rate.Hz);
        w.Write(Rate.Hz * 4);
        w.Write((short)4);
        w.Write((short)16);
        w.Write("data"u8);
        w.Write(bytes);
        for (int i = 0; i < Length; i++)
        {
            w.Write(Sample(Left[i]));
            w.Write(Sample(Right[i]));
        }

        short Sample(float x)
        {
            double dither = x == 0 ? 0 : rng.Next() - rng.Next();
            return (short)Math.Clamp(Math.Round(x * 32767.0 + dither), -32768, 32767);
        }
    }
}

static class Db
{
    public static double ToGain(double db) => Math.Pow(10, db / 20);

    public static double FromGain(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));
}
