/*
 * Reads a control's current value, multiplied by a factor that is parsed once from the processor
 * text.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Roamly.Engine;

/// <summary>One control as an action reads it: with the factor that the map gives it.</summary>
public sealed partial class BindingPart
{
    readonly InputControl _control;
    readonly float _scale = 1;

    internal BindingPart(InputControl control, string processors)
    {
        _control = control;
        if (processors == "")
            return;
        // With "Scale(factor=0.5)" a position of (40, 20) reads as (20, 10); without processors
        // the factor stays 1.
        var scale = Scale().Match(processors);
        if (!scale.Success)
            throw new FormatException($"'{processors}' is no processor of inputs.");
        // The invariant culture keeps the dot a decimal point whatever the system's language.
        _scale = float.Parse(scale.Groups[1].ValueSpan, CultureInfo.InvariantCulture);
    }

    public Vector2 Point => _control.Value * _scale;
    public float Number => _control.Value.X * _scale;

    [GeneratedRegex(@"^Scale\(factor=([-.\d]+)\)$")]
    private static partial Regex Scale();
}
