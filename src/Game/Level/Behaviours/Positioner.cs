namespace Code.Logic;

/// <summary>Goes to and fro for ever.</summary>
public sealed class Positioner : Component
{
    public Vector3 EndPosition = Vector3.One;
    public float Duration = 1;
    public Ease Ease = Ease.Linear;

    protected override void OnFirstFrame() => Transform.MoveLocalTo(EndPosition, Duration).With(Ease).Repeat(Loop.YoYo);
}
