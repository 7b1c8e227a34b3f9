namespace Roamly.Engine;

/// <summary>How a movement spreads over its time: the share of the way for each share of the time.</summary>
public sealed class Ease(Func<float, float> way)
{
    /// <summary>How far the back eases swing past their end.</summary>
    const float Overshoot = 1.4f;

    public static readonly Ease Linear = new(static t => t),
        InQuad = new(static t => t * t),
        OutQuad = new(static t => 1 - (1 - t) * (1 - t)),
        OutSine = new(static t => MathF.Sin(t * MathF.PI / 2)),
        OutQuart = new(static t => 1 - MathF.Pow(1 - t, 4));

    /// <summary>Cubic, slow at the start: things that leave.</summary>
    public static readonly Ease In = new(static t => t * t * t);

    /// <summary>Cubic, slow at the end: things that arrive.</summary>
    public static readonly Ease Out = new(static t => 1 - MathF.Pow(1 - t, 3));

    /// <summary>Cubic, slow at both ends.</summary>
    public static readonly Ease InOut = new(static t => t < .5f ? 4 * t * t * t : 1 - MathF.Pow(2 - 2 * t, 3) / 2);

    /// <summary>Goes a little too far and comes back: things that pop up.</summary>
    public static readonly Ease Back = new(static t => 1 - SwingIn(1 - t));

    /// <summary>Draws back a little before it goes.</summary>
    public static readonly Ease InBack = new(SwingIn);

    /// <summary>A sine, slow at both ends: things that fly, rock and breathe.</summary>
    public static readonly Ease Soft = new(static t => (1 - MathF.Cos(t * MathF.PI)) / 2);

    /// <summary>In so many jumps, like a film of paper cut-outs: between them nothing has to be drawn.</summary>
    public static Ease Steps(int count) => new(t => MathF.Round(t * count) / count);

    public float At(float share) => way(share);

    static float SwingIn(float t) => t * t * (t + Overshoot * (t - 1));
}
