namespace Code;

/// <summary>Breathes between the size of its object and another, for ever.</summary>
public sealed class Scaler : Component
{
    public Vector3 EndScale = Vector3.One;
    public float Duration = 1;
    public Ease Ease = Ease.Linear;

    Tween? _tween;

    protected override void OnFirstFrame() => _tween = Transform.ScaleTo(EndScale, Duration).With(Ease).Repeat(Loop.YoYo);

    protected override void OnDestroyed() => _tween?.Kill();
}
