namespace Roamly.ContentBuilder.Synth;

/// <summary>A second-order filter with the usual cookbook shapes.</summary>
struct Biquad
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
        // A copy can stay in registers.
        var filter = this;
        for (int i = 0; i < samples.Length; i++)
            samples[i] = (float)filter.Next(samples[i]);
        this = filter;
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
        return Make(
            hz,
            0.7071,
            (c, a) =>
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
