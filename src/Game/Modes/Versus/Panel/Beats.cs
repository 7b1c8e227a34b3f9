namespace Code.Core.PvP;

/// <summary>How parts of the panel show that something has changed.</summary>
static class Beats
{
    /// <summary>Lets it swell once. One that still moves begins anew.</summary>
    public static void Beat(this Transform thing, float size, float seconds)
    {
        Tween.KillAll(thing);
        thing.ScaleTo(size, seconds / 2).From(Vector3.One).With(Ease.Out).Repeat(Loop.YoYo, 2);
    }
}
