namespace Roamly.Engine;

/// <summary>A tween of one value.</summary>
public abstract class Tween<T> : Tween
{
    internal Ease Ease { get; set; } = Ease.OutQuad;

    /// <summary>Sets the value at once, even before a delay. Without it, the start is what the tween finds at its turn.</summary>
    public abstract Tween<T> From(T value);
}

/// <summary>Takes a value of a target to its end.</summary>
sealed class ValueTween<TTarget, T> : Tween<T>
    where TTarget : notnull
{
    readonly TTarget _target;
    readonly T _to;
    readonly Func<TTarget, T>? _get;
    readonly Action<TTarget, T> _set;
    readonly Func<T, T, float, T> _mix;
    T? _from;
    bool _isFromGiven;

    /// <param name="get">Can be missing where the start is always given.</param>
    /// <param name="mix">The value at a share of the way, also beyond both ends.</param>
    public ValueTween(
        TTarget target,
        T to,
        float seconds,
        Func<TTarget, T>? get,
        Action<TTarget, T> set,
        Func<T, T, float, T> mix
    )
    {
        (_target, _to, Pass, _get, _set, _mix) = (target, to, seconds, get, set, mix);
        Owner = target;
    }

    internal override double Pass { get; }

    private protected override bool IsTargetGone => IsGone(_target) || IsGone(Owner);

    public override Tween<T> From(T value)
    {
        (_from, _isFromGiven) = (value, true);
        _set(_target, value);
        return this;
    }

    private protected override void Begin()
    {
        if (!_isFromGiven)
            _from = _get!(_target);
    }

    private protected override void Show(int pass, float share)
    {
        if (Loop == Loop.YoYo && pass % 2 == 1)
            share = 1 - share;
        float way = Ease.At(share) + (Loop == Loop.Incremental ? pass : 0);
        _set(_target, _mix(_from!, _to, way));
    }
}
