namespace Roamly.Engine;

/// <summary>Everything that moves by itself, between the updates of a frame and its late updates.</summary>
public sealed class Motion(Clock clock)
{
    public Tweens Tweens { get; } = new();

    internal void Update() => Tweens.Update(clock.Delta);
}
