namespace Code.Logic;

/// <summary>Crawls to the other end of its path when it is tapped, wobbling all the way.</summary>
public sealed class BugMover : Component
{
    const float Wobble = 5;

    /// <summary>Hears the taps.</summary>
    public ClickObserver ClickObserver = null!;

    /// <summary>The other end of the path.</summary>
    public Vector3 EndPoint;

    public float Duration = 1,
        RotationDuration = .2f;

    Vector3 _startPoint;
    float _angle;
    bool _isAway;
    Sequence? _crawl;

    protected override void OnCreated() => (_startPoint, _angle) = (Transform.LocalPosition, Transform.LocalAngle);

    protected override void OnEnabled() => ClickObserver.Click += Crawl;

    protected override void OnDisabled() => ClickObserver.Click -= Crawl;

    /// <summary>A second tap on the way sends it back from where it is.</summary>
    void Crawl(bool isOverUI)
    {
        _isAway = !_isAway;
        _crawl?.Kill();
        Transform.LocalAngle = _angle + Wobble;
        _crawl = new Sequence()
            .Append(Transform.MoveLocalTo(_isAway ? EndPoint : _startPoint, Duration))
            .Join(Transform.SpinTo(_angle - Wobble, RotationDuration).Repeat(Loop.YoYo))
            .Then(() => Transform.LocalAngle = _angle);
    }
}
