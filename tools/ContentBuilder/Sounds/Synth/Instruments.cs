namespace Roamly.ContentBuilder.Synth;

/// <summary>Something that turns one note into samples.</summary>
abstract class Instrument
{
    public required string Name { get; init; }

    /// <param name="hz">The frequency to sound.</param>
    /// <param name="seconds">How long the player holds it; many instruments ring on.</param>
    /// <param name="velocity">0 to 1; softer is also darker.</param>
    public abstract float[] Play(double hz, double seconds, double velocity, Rng rng);
}

/// <summary>One vibration of a struck body: frequency ratio, level, and the seconds it takes to fall by 60 dB at the reference pitch.</summary>
public readonly record struct Mode(double Ratio, double Level, double Decay);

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

/// <summary>
/// Plucked strings after Karplus and Strong. The loop filter is symmetric (its delay is exactly one sample) and an
/// all-pass makes up the fraction, so the fundamental is exact at every pitch.
/// </summary>
sealed class StringInstrument : Instrument
{
    /// <summary>Seconds to fall by 60 dB at 220 Hz.</summary>
    public double Decay { get; init; } = 3;

    /// <summary>0 keeps the highs ringing, 0.25 mellows them fastest.</summary>
    public double Mellow { get; init; } = 0.22;

    /// <summary>Where the string is plucked, as a part of its length.</summary>
    public double Position { get; init; } = 0.22;

    /// <summary>How bright the finger or plectrum is.</summary>
    public double PluckHz { get; init; } = 1400;
    public double FingerNoise { get; init; } = 0.12;

    /// <summary>Detuning between the two strings of a course, in cents; 0 for a single string.</summary>
    public double CourseCents { get; init; }
    public double ToneHz { get; init; } = 4500;
    public double Release { get; init; } = 0.12;
    public (double Hz, double Q, double Db)[] Body { get; init; } = [];

    public override float[] Play(double hz, double seconds, double velocity, Rng rng)
    {
        double t60 = Decay * Math.Pow(220 / hz, 0.5);
        int length = Rate.Samples(Math.Min(t60 * 0.9, seconds + Release) + 0.02);
        var result = new float[length];
        if (CourseCents == 0)
            String(result, hz, 1, t60, velocity, rng);
        else
        {
            double half = Math.Pow(2, CourseCents / 2400);
            String(result, hz * half, 0.5, t60, velocity, rng);
            String(result, hz / half, 0.5, t60 * 0.85, velocity, rng);
        }
        var cut = Biquad.HighPass(Math.Max(35, hz * 0.5));
        cut.Run(result);
        var tone = Biquad.LowPass(ToneHz);
        tone.Run(result);
        foreach (var (bodyHz, q, db) in Body)
        {
            var bell = Biquad.Bell(bodyHz, q, db);
            bell.Run(result);
        }
        Shape.Fade(result, 0.0015, Release);
        return result;
    }

    private void String(float[] into, double hz, double level, double t60, double velocity, Rng rng)
    {
        double period = Rate.Hz / hz,
            w = 2 * Math.PI * hz / Rate.Hz;
        int whole = (int)Math.Floor(period - 1.5);
        double part = period - 1 - whole;
        double a = Math.Sin((1 - part) * w / 2) / Math.Sin((1 + part) * w / 2);
        // The fundamental's own loss in the loop filter is given back, so that t60 is what was asked for.
        double loss = 1 - 2 * Mellow * (1 - Math.Cos(w));
        double gain = Math.Min(0.99999, Math.Pow(10, -3 / (hz * t60)) / loss);

        var pluck = new double[(int)Math.Ceiling(period) + 1];
        var soft1 = new OnePole(PluckHz * (0.35 + 0.65 * velocity));
        var soft2 = new OnePole(PluckHz * 2.2);
        int other = Math.Max(1, (int)(period * Position));
        for (int i = 0; i < pluck.Length; i++)
        {
            double x =
                (i == 0 ? 1.0 : 0) - (i == other ? 1.0 : 0) + FingerNoise * 0.25 * rng.Noise() * Math.Exp(-4.0 * i / period);
            pluck[i] = soft2.Next(soft1.Next(x));
        }
        double norm = level * velocity * 6 / Math.Sqrt(PluckHz / 1400) * Math.Pow(period / 200, 0.5);

        var line = new double[whole + 2];
        int at = 0;
        double x1 = 0,
            x2 = 0,
            apX = 0,
            apY = 0;
        for (int i = 0; i < into.Length; i++)
        {
            int read = at - whole;
            if (read < 0)
                read += line.Length;
            double x0 = line[read];
            double filtered = gain * (Mellow * (x0 + x2) + (1 - 2 * Mellow) * x1);
            x2 = x1;
            x1 = x0;
            double passed = a * filtered + apX - a * apY;
            apX = filtered;
            apY = passed;
            double y = passed + (i < pluck.Length ? pluck[i] : 0);
            line[at] = y;
            if (++at == line.Length)
                at = 0;
            into[i] += (float)(y * norm);
        }
    }
}

/// <summary>Held tones (flute, reed, pad): a band-limited wave, read by one or more slightly detuned voices, with breath and vibrato.</summary>
sealed class WindInstrument : Instrument
{
    /// <summary>Levels of the harmonics, from the fundamental up.</summary>
    public required double[] Harmonics { get; init; }
    public double Attack { get; init; } = 0.06;
    public double Release { get; init; } = 0.12;
    public double[] DetuneCents { get; init; } = [0];
    public double VibratoHz { get; init; } = 5;
    public double VibratoCents { get; init; }
    public double VibratoDelay { get; init; } = 0.35;
    public double Tremolo { get; init; }
    public double Breath { get; init; }
    public double ToneHz { get; init; } = 4500;

    public override float[] Play(double hz, double seconds, double velocity, Rng rng)
    {
        const int Size = 2048;
        var wave = new double[Size + 1];
        for (int h = 0; h < Harmonics.Length && hz * (h + 1) < 7000; h++)
        {
            double level = Harmonics[h] * Math.Pow(velocity, 0.35 * h),
                turn = 2 * Math.PI * (h + 1) / Size,
                shift = h * h * 0.7;
            for (int i = 0; i <= Size; i++)
                wave[i] += level * Math.Sin(turn * i + shift);
        }
        double held = Math.Max(seconds, Attack),
            total = held + Release;
        var result = new float[Rate.Samples(total)];
        var phases = DetuneCents.Select(_ => rng.Next() * Size).ToArray();
        var steps = DetuneCents.Select(c => hz * Math.Pow(2, c / 1200) * Size / Rate.Hz).ToArray();
        double level1 = velocity / Math.Sqrt(DetuneCents.Length),
            rate = VibratoHz * rng.Range(0.95, 1.05);
        var breath = Biquad.BandPass(Math.Min(hz * 2, 2500), 1.2);
        for (int i = 0; i < result.Length; i++)
        {
            double t = (double)i / Rate.Hz,
                swing = Math.Sin(2 * Math.PI * rate * t),
                depth = Shape.Smooth((t - VibratoDelay) / 0.4);
            double bend = VibratoCents == 0 ? 1 : 1 + swing * depth * VibratoCents * 0.00057762,
                sum = 0;
            for (int v = 0; v < phases.Length; v++)
            {
                int k = (int)phases[v];
                sum += wave[k] + (wave[k + 1] - wave[k]) * (phases[v] - k);
                phases[v] += steps[v] * bend;
                if (phases[v] >= Size)
                    phases[v] -= Size;
            }
            double air = Breath == 0 ? 0 : breath.Next(rng.Noise()) * Breath * (1 + 1.5 * Math.Exp(-t / 0.05));
            double envelope =
                Shape.Smooth(t / Attack) * (1 - Shape.Smooth((t - held) / Release)) * (0.82 + 0.18 * Math.Exp(-t / 0.5));
            result[i] = (float)((sum + air) * level1 * envelope * (1 + Tremolo * swing * depth));
        }
        var tone = Biquad.LowPass(ToneHz);
        tone.Run(result);
        Shape.Fade(result, 0.004, 0.01);
        return result;
    }
}
