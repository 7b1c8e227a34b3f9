namespace Roamly.ContentBuilder.Synth;

/// <summary>
/// One vibration of a struck body: frequency ratio, level, and the seconds it takes to fall by 60 dB at the reference pitch.
/// </summary>
readonly record struct Mode(double Ratio, double Level, double Decay);

/// <summary>Struck bars and tines (kalimba, marimba, glockenspiel, music box): a few decaying sines and a soft knock.</summary>
sealed class BarInstrument : Instrument
{
    public required Mode[] Modes { get; init; }
    public double ReferenceHz { get; init; } = 440;

    /// <summary>How much faster high notes die away.</summary>
    public double Tilt { get; init; } = 0.6;

    /// <summary>How much of the upper modes a soft stroke loses.</summary>
    public double Softness { get; init; } = 0.7;
    public double Attack { get; init; } = 0.002;
    public double Knock { get; init; } = 0.05;
    public double KnockHz { get; init; } = 700;
    public double TremoloHz { get; init; }
    public double TremoloDepth { get; init; }

    /// <summary>Seconds in which the note is damped after it was held; 0 lets it ring.</summary>
    public double Damp { get; init; }

    public override float[] Play(double hz, double seconds, double velocity, Rng rng)
    {
        double scale = Math.Pow(ReferenceHz / hz, Tilt),
            longest = Modes.Max(m => m.Decay) * scale;
        double length = Math.Min(longest * 1.1, 5);
        if (Damp > 0)
            length = Math.Min(length, seconds + Damp);
        var sum = new double[Math.Max(64, Rate.Samples(length))];
        for (int m = 0; m < Modes.Length; m++)
        {
            double f = hz * Modes[m].Ratio;
            if (f > 9000)
                continue;
            double level = Modes[m].Level * Math.Pow(velocity, Softness * m) / (1 + Math.Pow(f / 4500, 2));
            double w = 2 * Math.PI * f / Rate.Hz,
                r = Math.Exp(-6.9078 / (Modes[m].Decay * scale * Rate.Hz));
            double k = 2 * r * Math.Cos(w),
                r2 = r * r,
                y1 = 0,
                y2 = -Math.Sin(w) * level / r;
            for (int i = 0; i < sum.Length; i++)
            {
                double y = i == 0 ? 0 : k * y1 - r2 * y2;
                if (i == 1)
                    y = r * Math.Sin(w) * level;
                sum[i] += y;
                y2 = y1;
                y1 = y;
            }
        }
        if (Knock > 0)
        {
            var tone = Biquad.LowPass(KnockHz);
            double fall = Math.Exp(-1 / (0.004 * Rate.Hz)),
                e = Knock * velocity * 4;
            for (int i = 0; i < Math.Min(sum.Length, Rate.Hz / 20); i++)
            {
                sum[i] += tone.Next(rng.Noise()) * e;
                e *= fall;
            }
        }
        double phase = rng.Next() * Math.PI * 2;
        var result = new float[sum.Length];
        for (int i = 0; i < result.Length; i++)
        {
            double tremolo =
                TremoloDepth == 0 ? 1 : 1 - TremoloDepth * (0.5 + 0.5 * Math.Sin(phase + 2 * Math.PI * TremoloHz * i / Rate.Hz));
            result[i] = (float)(sum[i] * velocity * tremolo);
        }
        Shape.Fade(result, Attack, Damp > 0 ? Math.Min(Damp, length * 0.5) : length * 0.25);
        return result;
    }
}
