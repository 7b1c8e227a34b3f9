namespace Code.Utility;

/// <summary>Advances a state machine by the same step in every frame, however long the frame took.</summary>
public sealed class AnimatorTargetFramerateUpdater : Component
{
    StateMachine _animator = null!;

    protected override void OnEnabled()
    {
        _animator = Object.Get<StateMachine>()!;
        _animator.IsAutomatic = false;
    }

    protected override void OnUpdate()
    {
        _animator.IsAutomatic = false;
        _animator.Advance(1f / App.Current.Clock.Rate);
    }
}
