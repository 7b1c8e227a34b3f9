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
