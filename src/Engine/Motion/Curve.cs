namespace Roamly.Engine;

/// <summary>
/// A smooth line through keys, such as an authored ease or a speed over time. Before its first key and after its last it stays at
/// their values.
/// </summary>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <summary>At this weight a tangent steers exactly a third of the way to the next key, as in a plain cubic.</summary>
    const float PlainWeight = 1 / 3f;

    /// <summary>The straight line from (0, 0) to (1, 1).</summary>
    public static readonly Curve Straight = new(new Key(0, 0, 1, 1), new Key(1, 1, 1, 1));

    /// <summary>A point of the line, how steeply it comes in and goes out, and how far each of these reaches.</summary>
    public readonly record struct Key(
        float Time,
        float Value,
        float In = 0,
        float Out = 0,
        float InWeight = PlainWeight,
        float OutWeight = PlainWeight
    );

    readonly Key[] _keys = [.. keys.OrderBy(static key => key.Time)];

    public static implicit operator Ease(Curve curve) =>
        curve.Length > 0 ? new(curve.Stretched(1 / curve.Length).At) : Ease.Linear;

    public IReadOnlyList<Key> Keys => _keys;

    /// <summary>The time of its last key.</summary>
    public float Length => _keys.Length > 0 ? _keys[^1].Time : 0;

    public float At(float time)
    {
        if (_keys.Length == 0)
            return 0;
        int next = 0;
        while (next < _keys.Length && _keys[next].Time <= time)
            next++;
        if (next == 0 || next == _keys.Length)
            return _keys[Math.Max(next - 1, 0)].Value;
        return Between(_keys[next - 1], _keys[next], time);
    }

    /// <summary>The same line, so many times as long.</summary>
    public Curve Stretched(float times) =>
        new([.. _keys.Select(key => key with { Time = key.Time * times, In = key.In / times, Out = key.Out / times })]);

    static float Between(Key a, Key b, float time)
    {
        float length = b.Time - a.Time,
            share = (time - a.Time) / length;
        if (a.OutWeight != PlainWeight || b.InWeight != PlainWeight)
            share = Solve(a.OutWeight, 1 - b.InWeight, share);
        return Bezier(a.Value, a.Value + a.Out * a.OutWeight * length, b.Value - b.In * b.InWeight * length, b.Value, share);
    }

    /// <summary>Where on the line the time has got to this share.</summary>
    static float Solve(float first, float second, float share)
    {
        float low = 0,
            high = 1;
        for (int i = 0; i < 20; i++)
        {
            float middle = (low + high) / 2;
            if (Bezier(0, first, second, 1, middle) < share)
                low = middle;
            else
                high = middle;
        }
        return low;
    }

    static float Bezier(float a, float b, float c, float d, float t)
    {
        float u = 1 - t;
        return u * u * u * a + 3 * u * u * t * b + 3 * u * t * t * c + t * t * t * d;
    }
}
