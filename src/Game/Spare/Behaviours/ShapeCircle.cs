namespace Code.Utility;

/// <summary>Carries a part of the interface round a small circle while it shows.</summary>
public sealed class ShapeCircle : Component
{
    /// <summary>Degrees of one step; the steps follow each other for ever.</summary>
    const float Step = -1;

    /// <summary>Seconds of one step.</summary>
    public float Duration;

    public float Radius;

    Vector2 _place;
    Tween? _tween;

    protected override void OnCreated() => _place = Rect.AnchoredPosition;

    protected override void OnEnabled() => Shake();

    protected override void OnDisabled() => _tween?.Kill();

    /// <summary>Starts at the bottom of the circle, always from the place that the template gave it.</summary>
    void Shake()
    {
        Rect.AnchoredPosition = _place - new Vector2(0, Radius * .5f);
        var centre = Rect.AnchoredPosition + new Vector2(0, Radius);
        _tween = Rect.CircleBy(centre, Step, Duration).With(Ease.Linear).Repeat(Loop.Incremental);
    }
}
