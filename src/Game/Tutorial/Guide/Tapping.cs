namespace Code.Tutorial;

/// <summary>A hand that taps what it points at, again and again. Between two taps nothing moves, so nothing is drawn.</summary>
public sealed class Tapping : Component
{
    const float Lift = 24,
        LiftTime = .26f,
        TapTime = .14f,
        Round = .9f;

    protected override void OnEnabled()
    {
        var at = Rect.AnchoredPosition;
        new Sequence()
            .Append(Rect.MoveAnchoredTo(at + new Vector2(Lift * .4f, -Lift), LiftTime).With(Ease.Soft))
            .Append(Rect.MoveAnchoredTo(at, TapTime).With(Ease.In))
            .Wait(Round - LiftTime - TapTime)
            .Of(this)
            .Repeat(Loop.Restart);
    }

    protected override void OnDisabled() => Tween.CompleteAll(this);
}
