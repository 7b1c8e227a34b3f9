namespace Code;

/// <summary>Rocks between the way its object is turned and another, for ever.</summary>
public sealed class Rotater : Component
{
    /// <summary>In degrees around each axis.</summary>
    public Vector3 EndPosition;

    public float Duration = 1;
    public Ease Ease = Ease.Soft;

    Tween? _tween;

    protected override void OnFirstFrame() => _tween = Transform.TurnTo(EndPosition, Duration).With(Ease).Repeat(Loop.YoYo);

    protected override void OnDestroyed() => _tween?.Kill();
}
