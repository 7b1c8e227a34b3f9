namespace Roamly.Engine;

/// <summary>One thing that a clip moves.</summary>
abstract class Track
{
    public abstract float Length { get; }

    /// <summary>Forgets what it has shown, since others may have moved the target meanwhile.</summary>
    public abstract void Start();

    public abstract void Show(float time);
}

/// <summary>Sets a value by keys.</summary>
/// <param name="mix">The value between two keys; without it the value jumps at each key.</param>
sealed class Track<T>(Key<T>[] keys, Action<T> set, Func<T, T, float, T>? mix) : Track
{
    int _resting = -1;

    public override float Length => keys[^1].Time;

    public override void Start() => _resting = -1;

    public override void Show(float time)
    {
        int next = 0;
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        bool moves = mix != null && next > 0 && next < keys.Length;
        if (moves)
            set(Between(keys[next - 1], keys[next], time));
        else if (_resting != next)
            set(keys[Math.Max(next - 1, 0)].Value);
        _resting = moves ? -1 : next;
    }

    T Between(Key<T> from, Key<T> to, float time)
    {
        float share = (time - from.Time) / (to.Time - from.Time);
        return mix!(from.Value, to.Value, (to.Ease ?? Ease.Soft).At(share));
    }
}
