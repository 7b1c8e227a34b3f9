namespace Roamly.ContentBuilder.Synth;

/// <summary>The gentlest low-pass: 6 dB an octave.</summary>
struct OnePole(double hz)
{
    readonly double _k = Share(hz);
    double _y;

    public double Next(double x) => _y += _k * (x - _y);

    /// <summary>How far it goes towards each sample.</summary>
    public static double Share(double hz) => 1 - Math.Exp(-2 * Math.PI * hz / Rate.Hz);
}
