namespace Roamly.ContentBuilder.Synth;

/// <summary>Stereo samples.</summary>
sealed class Wave(float[] left, float[] right)
{
    public Wave(int length)
        : this(new float[length], new float[length]) { }

    public float[] Left { get; } = left;
    public float[] Right { get; } = right;
    public int Length => Left.Length;
    public double Seconds => (double)Length / Rate.Hz;

    /// <summary>Reads samples that take turns, left and right.</summary>
    public static Wave From(float[] interleaved)
    {
        var wave = new Wave(interleaved.Length / 2);
        for (int i = 0; i < wave.Length; i++)
            (wave.Left[i], wave.Right[i]) = (interleaved[i * 2], interleaved[i * 2 + 1]);
        return wave;
    }

    public float[] Interleaved()
    {
        var samples = new float[Length * 2];
        for (int i = 0; i < Length; i++)
            (samples[i * 2], samples[i * 2 + 1]) = (Left[i], Right[i]);
        return samples;
    }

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

    /// <summary>Lays a wave over this one; what passes the end comes round to the start.</summary>
    public void Add(Wave other, double gain = 1, int at = 0)
    {
        int to = (at + Length) % Length;
        for (int from = 0, count; from < other.Length; from += count, to = 0)
        {
            count = Math.Min(other.Length - from, Length - to);
            Mix(other.Left.AsSpan(from, count), Left.AsSpan(to, count), (float)gain);
            Mix(other.Right.AsSpan(from, count), Right.AsSpan(to, count), (float)gain);
        }
    }

    static void Mix(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        for (int i = 0; i < from.Length; i++)
            to[i] += from[i] * gain;
    }

    /// <summary>Writes 16-bit PCM with a triangular dither that is the same at every build.</summary>
    public void Save(string path)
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
