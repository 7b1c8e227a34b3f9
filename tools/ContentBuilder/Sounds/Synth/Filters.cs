namespace Roamly.ContentBuilder.Synth;

/// <summary>A second-order filter with the usual cookbook shapes.</summary>
public struct Biquad
{
    double _b0,
        _b1,
        _b2,
        _a1,
        _a2,
        _z1,
        _z2;

    public double Next(double x)
    {
        double y = _b0 * x + _z1;
        _z1 = _b1 * x - _a1 * y + _z2;
        _z2 = _b2 * x - _a2 * y;
        return y;
    }

    public void Run(float[] samples)
    {
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (float)Next(samples[i]);
    }

    public static Biquad LowPass(double hz, double q = 0.7071) =>
        Make(hz, q, (c, a) => ((1 - c) / 2, 1 - c, (1 - c) / 2, 1 + a, -2 * c, 1 - a));

    public static Biquad HighPass(double hz, double q = 0.7071) =>
        Make(hz, q, (c, a) => ((1 + c) / 2, -1 - c, (1 + c) / 2, 1 + a, -2 * c, 1 - a));

    public static Biquad BandPass(double hz, double q) => Make(hz, q, (c, a) => (a, 0, -a, 1 + a, -2 * c, 1 - a));

    public static Biquad Bell(double hz, double q, double db)
    {
        double g = Math.Pow(10, db / 40);
        return Make(hz, q, (c, a) => (1 + a * g, -2 * c, 1 - a * g, 1 + a / g, -2 * c, 1 - a / g));
    }

    public static Biquad HighShelf(double hz, double db)
    {
        double g = Math.Pow(10, db / 40),
            s = Math.Sqrt(g);
        return Make(hz, 0.7071, (c, a) =>
            (
                g * (g + 1 + (g - 1) * c + 2 * s * a),
                -2 * g * (g - 1 + (g + 1) * c),
                g * (g + 1 + (g - 1) * c - 2 * s * a),
                g + 1 - (g - 1) * c + 2 * s * a,
                2 * (g - 1 - (g + 1) * c),
                g + 1 - (g - 1) * c - 2 * s * a
            )
        );
    }

    static Biquad Make(
        double hz,
        double q,
        Func<double, double, (double B0, double B1, double B2, double A0, double A1, double A2)> shape
    )
    {
        double w = 2 * Math.PI * Math.Min(hz, Rate.Hz * 0.49) / Rate.Hz;
        var s = shape(Math.Cos(w), Math.Sin(w) / (2 * q));
        return new Biquad
        {
            _b0 = s.B0 / s.A0,
            _b1 = s.B1 / s.A0,
            _b2 = s.B2 / s.A0,
            _a1 = s.A1 / s.A0,
            _a2 = s.A2 / s.A0,
        };
    }
}

/// <summary>The gentlest low-pass: 6 dB an octave.</summary>
public struct OnePole(double hz)
{
    readonly double _k = 1 - Math.Exp(-2 * Math.PI * hz / Rate.Hz);
    double _y;

    public double Next(double x) => _y += _k * (x - _y);
}

static class Shape
{
    /// <summary>0 to 1 without corners.</summary>
    public static double Smooth(double x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }

    /// <summary>Rounds the start and the end so that neither can click.</summary>
    public static void Fade(float[] samples, double attack, double release)
    {
        int a = Math.Min(samples.Length, Rate.Samples(attack)),
            r = Math.Min(samples.Length, Rate.Samples(release));
        for (int i = 0; i < a; i++)
            samples[i] *= (float)Smooth((double)i / a);
        for (int i = 0; i < r; i++)
            samples[^(i + 1)] *= (float)Smooth((double)i / r);
    }

    /// <summary>Soft saturation: nothing below about a third of full scale, a round shoulder above, never beyond 1.</summary>
    public static double Saturate(double x) => Math.Tanh(x * 0.9) / 0.9;
}
