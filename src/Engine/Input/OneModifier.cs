using System.Numerics;

namespace Roamly.Engine;

/// <summary>A position that counts only while a button is held.</summary>
sealed class OneModifier(BindingComposite.Parts parts) : BindingComposite<Vector2>
{
    readonly BindingPart _modifier = parts("modifier"),
        _binding = parts("binding");

    public override float EvaluateMagnitude() => MathF.Abs(_modifier.Number);

    public override Vector2 ReadValue() => _binding.Point;
}
