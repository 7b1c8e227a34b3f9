namespace Code.Utility;

/// <summary>Lets a cloud drift, swell and sway, each at a pace of its own.</summary>
public sealed class CloudAnimation : Component
{
    /// <summary>How far it drifts along each axis at most.</summary>
    public float OffsetPosition = .25f;

    public float FromSize = .9f,
        ToSize = 1.1f,
        FromRotate = -5,
        ToRotate = 5,
        MinDuration = 4,
        MaxDuration = 6;

    Tween? _scale,
        _rotate,
        _position;

    protected override void OnFirstFrame()
    {
        _scale = Transform.ScaleTo(ToSize, RangeDuration()).From(new(FromSize)).Repeat(Loop.YoYo);
        _rotate = Transform.TurnTo(ToRotate, RangeDuration()).From(Angles.Turn(FromRotate)).Repeat(Loop.YoYo);
        _position = Transform.MoveLocalTo(RangePosition(), RangeDuration()).Repeat(Loop.YoYo);
    }

    protected override void OnDestroyed()
    {
        _position?.Kill();
        _rotate?.Kill();
        _scale?.Kill();
    }

    float RangeDuration() => Chance.Range(MinDuration, MaxDuration);

    Vector3 RangePosition() =>
        Transform.LocalPosition
        + new Vector3(Chance.Range(-OffsetPosition, OffsetPosition), Chance.Range(-OffsetPosition, OffsetPosition), 0);
}
