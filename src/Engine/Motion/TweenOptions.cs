namespace Roamly.Engine;

/// <summary>What can be said of a tween when it is made; its ease is <see cref="Ease.OutQuad"/> if nothing is said.</summary>
public static class TweenOptions
{
    /// <summary>Waits before it begins.</summary>
    public static T Delay<T>(this T tween, float seconds)
        where T : Tween
    {
        tween.DelaySeconds = seconds;
        return tween;
    }

    public static Tween<T> With<T>(this Tween<T> tween, Ease ease)
    {
        tween.Ease = ease;
        return tween;
    }

    /// <summary>Runs several times, or until it is ended.</summary>
    public static T Repeat<T>(this T tween, Loop loop, int times = Tween.Endless)
        where T : Tween
    {
        if (tween is Sequence && loop != Loop.Restart)
            throw new NotSupportedException("A sequence can only start again.");
        (tween.Loop, tween.Times) = (loop, times);
        return tween;
    }

    /// <summary>Files it under somebody, see <see cref="Tween.KillAll"/>. With a component it ends at the latest.</summary>
    public static T Of<T>(this T tween, object owner)
        where T : Tween
    {
        tween.Owner = owner;
        return tween;
    }

    /// <summary>What happens when it has come to its end; not when it is killed.</summary>
    public static T Then<T>(this T tween, Action completed)
        where T : Tween
    {
        tween.Completed += completed;
        return tween;
    }
}
