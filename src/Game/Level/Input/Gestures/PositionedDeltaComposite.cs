namespace Code.Input;

/// <summary>A turn of the wheel that knows where it was made. Moving the mouse alone is none.</summary>
public sealed class PositionedDeltaComposite(BindingComposite.Parts parts) : BindingComposite<PositionedDelta>
{
    readonly BindingPart _delta = parts("Delta"),
        _position = parts("Position");

    /// <summary>Makes it known to the maps that are read from now on.</summary>
    public static void Init() =>
        BindingComposite.Register(nameof(PositionedDelta), static parts => new PositionedDeltaComposite(parts));

    public override PositionedDelta ReadValue() => new(_delta.Number, _position.Point);

    public override float EvaluateMagnitude() => MathF.Abs(_delta.Number);
}
