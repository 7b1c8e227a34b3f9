namespace Roamly.Engine;

/// <summary>
/// A value of a <see cref="Clip"/> at a time, and the ease of the way to it: <see cref="Ease.Soft"/> if none is named. Written
/// as <c>(.3f, 1)</c> or <c>(.3f, 1, Ease.Back)</c>.
/// </summary>
public readonly record struct Key<T>(float Time, T Value, Ease? Ease = null)
{
    public static implicit operator Key<T>((float Time, T Value) key) => new(key.Time, key.Value);

    public static implicit operator Key<T>((float Time, T Value, Ease Ease) key) => new(key.Time, key.Value, key.Ease);
}
