using System.Collections.Concurrent;

namespace Roamly.Engine;

/// <summary>
/// Makes one value out of several controls. Kinds of them are registered by name before a map that uses them is read.
/// </summary>
public abstract class BindingComposite
{
    /// <summary>Gives the part of this name; a missing one is an error.</summary>
    public delegate BindingPart Parts(string name);

    static readonly ConcurrentDictionary<string, Func<Parts, BindingComposite>> Kinds = new()
    {
        [nameof(OneModifier)] = static parts => new OneModifier(parts),
    };

    public static void Register(string name, Func<Parts, BindingComposite> create) => Kinds[name] = create;

    /// <summary>How strongly it is moved out of its rest; an action runs while this is not 0.</summary>
    public abstract float EvaluateMagnitude();

    /// <summary>Reads the controls anew and says whether the value is another one than before.</summary>
    internal abstract bool Refresh();

    internal static BindingComposite Create(string name, Parts parts) =>
        Kinds.TryGetValue(name, out var create) ? create(parts) : throw new FormatException($"No binding is called '{name}'.");
}

/// <inheritdoc />
public abstract class BindingComposite<T> : BindingComposite
    where T : struct, IEquatable<T>
{
    internal T Value { get; private set; }

    public abstract T ReadValue();

    internal override bool Refresh()
    {
        var now = ReadValue();
        if (now.Equals(Value))
            return false;
        Value = now;
        return true;
    }
}
