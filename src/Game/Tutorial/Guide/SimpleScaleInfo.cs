namespace Code.Tutorial;

/// <summary>Lets something pop up when it appears.</summary>
public sealed class SimpleScaleInfo : Component
{
    Tween? _tween;

    public float Duration,
        Delay;

    public Ease Ease = Ease.Back;

    protected override void OnCreated() => _tween = Transform.ScaleTo(1, Duration).From(Vector3.Zero).With(Ease).Delay(Delay);

    protected override void OnDestroyed() => _tween?.Complete();
}
