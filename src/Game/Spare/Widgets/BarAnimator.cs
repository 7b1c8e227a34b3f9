namespace Code.UI.Element;

/// <summary>Lets a bar come in from the height of another point.</summary>
public sealed class BarAnimator : Component
{
    public Transform StartPosition = null!;

    protected override void OnFirstFrame()
    {
        float rest = Transform.Position.Y;
        Transform
            .MoveYTo(rest, UIAnimationData.BarAnimationData.Duration)
            .From(StartPosition.Position.Y)
            .With(UIAnimationData.BarAnimationData.Ease);
    }
}
