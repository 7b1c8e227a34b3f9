namespace Roamly.ContentBuilder.Synth;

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

    void String(float[] into, double hz, double level, double t60, double velocity, Rng rng)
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
