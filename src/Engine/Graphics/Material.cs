using System.Numerics;

namespace Roamly.Engine;

/// <summary>How pictures are drawn that share it: the values of the effects, and whether the texture repeats itself.</summary>
public sealed class Material
{
    EffectValues _values = EffectValues.AtRest;

    /// <summary>Fills the rectangle with repetitions of the texture in its natural size, instead of one stretched copy.</summary>
    public bool Repeats { get; init; }

    /// <summary>Moves a repeating texture, in shares of its size.</summary>
    public Vector2 Offset
    {
        get;
        set
        {
            field = value;
            App.Current.World.Changed();
        }
    }

    /// <summary>The value of an <see cref="Effect"/>.</summary>
    public float this[int effect]
    {
        get => _values[effect];
        set
        {
            if (_values[effect] == value)
                return;
            _values[effect] = value;
            App.Current.World.Changed();
        }
    }

    internal ref readonly EffectValues Values => ref _values;

    /// <summary>One of its own for somebody who wants other values than the rest.</summary>
    public Material Copy() => (Material)MemberwiseClone();
}
