namespace Roamly.Engine;

/// <summary>
/// Values handed over for one building. Each goes to the first place whose type it fits, equal types in the given order; a null
/// says that an optional place stays empty.
/// </summary>
sealed class Arguments(object?[] values)
{
    readonly bool[] _taken = new bool[values.Length];

    public static Arguments? Of(object?[] values) => values.Length == 0 ? null : new(values);

    public bool TryTake(Type type, out object? value)
    {
        int at = Array.FindIndex(values, type.IsInstanceOfType);
        while (at >= 0 && _taken[at])
            at = Array.FindIndex(values, at + 1, type.IsInstanceOfType);
        value = at < 0 ? null : values[at];
        if (at >= 0)
            _taken[at] = true;
        return at >= 0;
    }

    /// <summary>An argument that nobody wants is a mistake of the caller.</summary>
    public void CheckTaken(Type by)
    {
        for (int i = 0; i < values.Length; i++)
            if (!_taken[i] && values[i] is { } left)
                throw new CompositionException($"{by.Spell()} has no use for an argument of type {left.GetType().Spell()}.");
    }
}
