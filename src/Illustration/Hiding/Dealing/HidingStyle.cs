namespace Roamly.Illustration;

/// <summary>How an item is hidden.</summary>
public enum Way
{
    Open,

    /// <summary>Behind something that leaves the better part of it free.</summary>
    Covered,

    /// <summary>Before things of its own colours.</summary>
    Matched,

    /// <summary>Held, worn, or in a window.</summary>
    Held,
}

/// <summary>
/// What a level does to hide its items. For small children most things stand in the open; in the last places nothing does.
/// </summary>
readonly record struct HidingStyle(float Difficulty)
{
    /// <summary>One way for each item of a kind. The first is the easiest, so that everybody gets started.</summary>
    static readonly Way[] First = [Way.Open, Way.Open, Way.Covered, Way.Held, Way.Open],
        Middle = [Way.Open, Way.Covered, Way.Held, Way.Matched, Way.Covered],
        Last = [Way.Held, Way.Covered, Way.Matched, Way.Held, Way.Matched];

    /// <summary>The same for how hard they are to find.</summary>
    static readonly float[] Steps = [-.16f, -.07f, 0, .07f, .14f];

    public Way WayOf(int round)
    {
        var ways =
            Difficulty < .25f ? First
            : Difficulty < .5f ? Middle
            : Last;
        return ways[round % ways.Length];
    }

    /// <summary>How hard the items of a level should be on average, as <see cref="HiddenItem.Difficulty"/> measures it.</summary>
    public float Mean => .62f + .32f * Difficulty;

    public float WantedOf(int round) => Mean + Steps[round % Steps.Length];

    /// <summary>How far an item may lean, in degrees.</summary>
    public float Lean =>
        Difficulty < .25f ? 10
        : Difficulty < .5f ? 20
        : 35;

    /// <summary>How many of those that could also lie on their side.</summary>
    public float OnSide => Difficulty < .5f ? 0 : .25f;

    /// <summary>The journey is that hard from its fourth place on.</summary>
    const float Grown = .3f;

    /// <summary>
    /// The share of things that may be there for no reason: see <see cref="HiddenItem.IsIdle"/>. Beginners need them to get started.
    /// </summary>
    public float Idle => Difficulty < Grown ? 1 : .1f;

    /// <summary>
    /// The light rim tells a beginner what can be found. It is gone in the first place already: who looks for rims no longer
    /// looks for things.
    /// </summary>
    public float Rim => Math.Clamp(.5f - 5 * Difficulty, 0, 1);

    /// <summary>What stands around is never as large as people, or it looks like a sticker. What is held is small in any case.</summary>
    public float SizeAt(HidingSpot spot) => spot.Holder != Holder.None ? 1 : Size;

    float Size => MathF.Max(.86f - .5f * Difficulty, .72f);
}
