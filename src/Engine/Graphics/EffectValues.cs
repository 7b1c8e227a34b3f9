using System.Runtime.CompilerServices;

namespace Roamly.Engine;

/// <summary>A number for each <see cref="Effect"/>; those that are not given are no numbers.</summary>
[InlineArray(Effect.Count)]
struct EffectValues
{
    float _first;

    public static EffectValues None
    {
        get
        {
            var values = new EffectValues();
            ((Span<float>)values).Fill(float.NaN);
            return values;
        }
    }

    public static EffectValues AtRest
    {
        get
        {
            var values = new EffectValues();
            for (int i = 0; i < Effect.Count; i++)
                values[i] = Effect.AtRest(i);
            return values;
        }
    }

    /// <summary>These values where the others give none.</summary>
    public readonly EffectValues Under(in EffectValues others)
    {
        var result = this;
        for (int i = 0; i < Effect.Count; i++)
            if (!float.IsNaN(others[i]))
                result[i] = others[i];
        return result;
    }

    public readonly bool Same(in EffectValues others) => ((ReadOnlySpan<float>)this).SequenceEqual(others);
}
