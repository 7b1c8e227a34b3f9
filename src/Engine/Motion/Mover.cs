namespace Roamly.Engine;

/// <summary>A component that moves things by itself while it is live, together with the tweens.</summary>
public abstract class Mover : Component
{
    internal int MoveSlot { get; set; } = -1;

    protected internal override void OnEnabled() => App.Current.Motion.Add(this);

    protected internal override void OnDisabled() => App.Current.Motion.Remove(this);

    internal abstract void Move(float seconds);
}
