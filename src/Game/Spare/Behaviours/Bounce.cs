namespace Code.Logic;

/// <summary>Grows and shrinks for ever.</summary>
public sealed class Bounce : Component
{
    /// <summary>How many times larger it gets.</summary>
    public float Scale = 1;

    public float Duration = 1;

    protected override void OnCreated() => Transform.ScaleTo(Transform.LocalScale * Scale, Duration).Repeat(Loop.YoYo);
}
