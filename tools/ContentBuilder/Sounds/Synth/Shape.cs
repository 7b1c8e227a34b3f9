namespace Roamly.ContentBuilder.Synth;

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
    public static double Saturate(double x)
    {
        // A fraction in place of the hyperbolic tangent: much faster, and nobody hears the seventh digit.
        double y = Math.Clamp(x * 0.9, -4.9, 4.9),
            s = y * y;
        return y * (135135 + s * (17325 + s * (378 + s))) / (135135 + s * (62370 + s * (3150 + s * 28))) / 0.9;
    }
}
