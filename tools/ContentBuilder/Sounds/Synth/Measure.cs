namespace Roamly.ContentBuilder.Synth;

/// <summary>What a sound designer without ears has to go by.</summary>
static class Measure
{
    /// <summary>Loudness of music in LUFS (ITU-R BS.1770: 0.4 s blocks, gated).</summary>
    public static double Loudness(Wave wave, int from = 0, int to = -1)
    {
        var loud = Blocks(wave, from, to < 0 ? wave.Length : to, 0.4).Where(b => ToLufs(b) > -70).ToList();
        if (loud.Count == 0)
            return -100;
        double gate = ToLufs(loud.Average()) - 10;
        return ToLufs(loud.Where(b => ToLufs(b) > gate).Average());
    }

    /// <summary>
    /// Loudness of an effect in LUFS: its loudest 0.2 s, about the time over which an ear adds up. A shorter sound counts as
    /// quieter.
    /// </summary>
    public static double Loudest(Wave wave) => ToLufs(Blocks(wave, 0, wave.Length, 0.2).Max());

    static List<double> Blocks(Wave wave, int from, int to, double seconds)
    {
        // Each block begins a quarter of its length after the one before.
        int step = Rate.Samples(seconds / 4),
            steps = Math.Max(4, (to - from) / step);
        var power = new double[steps];
        Biquad shelfL = KShelf(),
            shelfR = shelfL,
            cutL = Biquad.HighPass(38.1, 0.5),
            cutR = cutL;
        for (int s = 0; s < steps; s++)
        {
            int begin = Math.Min(from + s * step, to),
                length = Math.Min(step, to - begin);
            Span<float> left = wave.Left.AsSpan(begin, length),
                right = wave.Right.AsSpan(begin, length);
            if (left.IndexOfAnyExcept(0f) < 0 && right.IndexOfAnyExcept(0f) < 0)
                continue;
            // Both channels in one loop: a filter waits for its last result, and the other one uses that time.
            double sum = 0;
            for (int i = 0; i < left.Length; i++)
            {
                double l = cutL.Next(shelfL.Next(left[i])),
                    r = cutR.Next(shelfR.Next(right[i]));
                sum += l * l + r * r;
            }
            power[s] = sum;
        }
        return [.. Enumerable.Range(0, steps - 3).Select(i => power[i..(i + 4)].Sum() / (4 * step))];
    }

    static double ToLufs(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    static Biquad KShelf() => Biquad.HighShelf(1500, 4);

    /// <summary>The power in each band between the given edges, both channels together, in dB relative to the whole.</summary>
    public static double[] Bands(Wave wave, params double[] edges) =>
        Powers(wave, edges) is var p && p.Sum() is var all ? [.. p.Select(x => 10 * Math.Log10(x / (all + 1e-20) + 1e-12))] : [];

    public static double[] Powers(Wave wave, params double[] edges)
    {
        const int Size = 8192;
        var result = new double[edges.Length - 1];
        foreach (var channel in new[] { wave.Left, wave.Right })
            for (int start = 0; start == 0 || start + Size <= channel.Length; start += Size / 2)
            {
                var spectrum = Spectrum(channel, start, Size, Size);
                for (int b = 0; b < result.Length; b++)
                for (int k = (int)(edges[b] * Size / Rate.Hz); k < edges[b + 1] * Size / Rate.Hz && k < spectrum.Length; k++)
                    result[b] += spectrum[k];
            }
        return result;
    }

    /// <summary>
    /// The frequency of the strongest partial near an expected one, by a windowed, zero-padded transform and a parabola through
    /// its peak.
    /// </summary>
    public static double PitchNear(float[] samples, double hz, double skip = 0.03)
    {
        int start = Rate.Samples(skip),
            length = Math.Min(samples.Length - start, Rate.Samples(0.6)),
            size = 1 << 18;
        var s = Spectrum(samples, start, length, size);
        int low = (int)(hz * 0.94 * size / Rate.Hz),
            high = (int)(hz * 1.06 * size / Rate.Hz),
            best = low;
        for (int k = low; k <= high; k++)
            if (s[k] > s[best])
                best = k;
        double a = Math.Log(s[best - 1] + 1e-30),
            b = Math.Log(s[best] + 1e-30),
            c = Math.Log(s[best + 1] + 1e-30);
        return (best + 0.5 * (a - c) / (a - 2 * b + c)) * Rate.Hz / size;
    }

    public static double Cents(double hz, double wanted) => 1200 * Math.Log2(hz / wanted);

    /// <summary>
    /// How much the join sticks out: the largest second difference within 1 ms of it over the largest in the 50 ms on
    /// both sides. Above 1.5 or so it may be heard as a click.
    /// </summary>
    public static double Join(float[] samples)
    {
        int n = samples.Length,
            near = Rate.Samples(0.001),
            far = Rate.Samples(0.05);
        double inner = 0,
            outer = 1e-6;
        for (int i = -far; i < far; i++)
        {
            double d = Math.Abs(At(i - 1) - 2 * At(i) + At(i + 1));
            if (Math.Abs(i) <= near)
                inner = Math.Max(inner, d);
            else
                outer = Math.Max(outer, d);
        }
        return inner / outer;
        double At(int i) => samples[((i % n) + n) % n];
    }

    static double[] Spectrum(float[] samples, int start, int length, int size)
    {
        var re = new double[size];
        var im = new double[size];
        for (int i = 0; i < length && start + i < samples.Length; i++)
            re[i] = samples[start + i] * (0.5 - 0.5 * Math.Cos(2 * Math.PI * i / length));
        Fourier(re, im);
        var result = new double[size / 2];
        for (int k = 0; k < result.Length; k++)
            result[k] = re[k] * re[k] + im[k] * im[k];
        return result;
    }

    static void Fourier(double[] re, double[] im)
    {
        int n = re.Length;
        for (int i = 1, j = 0; i < n; i++)
        {
            int bit = n >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
            {
                (re[i], re[j]) = (re[j], re[i]);
                (im[i], im[j]) = (im[j], im[i]);
            }
        }
        var (cos, sin) = Twiddles.GetOrAdd(
            n,
            static n =>
                (
                    [.. Enumerable.Range(0, n / 2).Select(k => Math.Cos(-2 * Math.PI * k / n))],
                    [.. Enumerable.Range(0, n / 2).Select(k => Math.Sin(-2 * Math.PI * k / n))]
                )
        );
        for (int half = 1; half < n; half <<= 1)
        for (int start = 0, turn = n / 2 / half; start < n; start += half * 2)
        for (int k = 0; k < half; k++)
        {
            int i = start + k,
                o = i + half;
            double c = cos[k * turn],
                s = sin[k * turn],
                x = re[o] * c - im[o] * s,
                y = re[o] * s + im[o] * c;
            re[o] = re[i] - x;
            im[o] = im[i] - y;
            re[i] += x;
            im[i] += y;
        }
    }

    static readonly System.Collections.Concurrent.ConcurrentDictionary<int, (double[] Cos, double[] Sin)> Twiddles = new();
}
