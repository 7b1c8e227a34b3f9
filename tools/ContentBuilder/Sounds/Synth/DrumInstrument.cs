namespace Roamly.ContentBuilder.Synth;

/// <summary>Unpitched sounds. Their pitch argument only moves their colour; 1 is normal (pass hz = 1).</summary>
sealed class DrumInstrument : Instrument
{
    public required Func<double, double, Rng, float[]> Sound { get; init; }

    public override float[] Play(double hz, double seconds, double velocity, Rng rng) => Sound(hz, velocity, rng);

    /// <summary>A skin: six membrane modes that start a little sharp and settle, and the hand's slap.</summary>
    public static float[] Skin(double hz, double decay, double bend, double slap, double slapHz, double velocity, Rng rng)
    {
        ReadOnlySpan<double> ratios = [1, 1.594, 2.136, 2.296, 2.653, 2.918],
            levels = [1, 0.42, 0.22, 0.16, 0.1, 0.07];
        double settle = Math.Exp(-1 / (0.025 * Rate.Hz));
        var result = new float[Rate.Samples(decay * 1.1)];
        for (int m = 0; m < 6; m++)
        {
            double phase = 0,
                f = hz * ratios[m] * (1 + 0.004 * rng.Gauss()),
                d = decay / (1 + m * 0.9),
                level = levels[m] * Math.Pow(velocity, 0.5 * m) * velocity,
                fall = Math.Exp(-6.9 / (d * Rate.Hz)),
                sharp = bend;
            for (int i = 0; i < result.Length; i++)
            {
                result[i] += (float)(level * Math.Sin(phase));
                phase += 2 * Math.PI * f * (1 + sharp) / Rate.Hz;
                level *= fall;
                sharp *= settle;
            }
        }
        var band = Biquad.BandPass(slapHz, 0.8);
        for (int i = 0; i < Math.Min(result.Length, Rate.Hz / 12); i++)
            result[i] += (float)(band.Next(rng.Noise()) * slap * velocity * velocity * Math.Exp(-i / (0.009 * Rate.Hz)));
        Shape.Fade(result, 0.0015, decay * 0.2);
        return result;
    }

    /// <summary>Grains or air: band-passed noise that swells and falls.</summary>
    public static float[] Hiss(double hz, double q, double rise, double fall, double velocity, Rng rng)
    {
        var result = new float[Rate.Samples(rise + fall * 5)];
        var band = Biquad.BandPass(hz, q);
        var soft = Biquad.LowPass(9000);
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz,
                e = t < rise ? Shape.Smooth(t / rise) : Math.Exp(-(t - rise) / fall);
            result[i] = (float)(soft.Next(band.Next(rng.Noise())) * e * velocity);
        }
        Shape.Fade(result, 0.002, fall);
        return result;
    }

    /// <summary>A handful of tiny bells that never ring together: each has its own pitch, time and strength.</summary>
    public static float[] Jingles(int count, double lowHz, double highHz, double spread, double decay, double velocity, Rng rng)
    {
        var result = new float[Rate.Samples(spread + decay * 1.1)];
        for (int b = 0; b < count; b++)
        {
            double f = lowHz * Math.Pow(highHz / lowHz, rng.Next()),
                level = velocity * rng.Range(0.4, 1) / Math.Sqrt(count);
            int start = Rate.Samples(spread * rng.Next());
            for (int i = start; i < result.Length; i++)
            {
                double t = (double)(i - start) / Rate.Hz;
                result[i] += (float)(level * Math.Sin(2 * Math.PI * f * t) * Math.Exp(-6.9 * t / decay) * Math.Min(1, t / 0.003));
            }
        }
        Shape.Fade(result, 0.002, decay * 0.3);
        return result;
    }
}
