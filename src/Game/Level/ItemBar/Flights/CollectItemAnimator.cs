namespace Code.Core;

/// <summary>Knows the states of the cloud around a flying item.</summary>
public sealed class CollectItemAnimator : Component, IAnimationStateReader
{
    static readonly int Start = StateMachine.Hash("start"),
        Idle = StateMachine.Hash("idle"),
        Complete = StateMachine.Hash("complete");

    public StateMachine Animator = null!;

    public event Action<AnimatorState>? StateEntered;

    public event Action<AnimatorState>? StateExited;

    public enum AnimatorState
    {
        Unknown,
        Start,
        Idle,
        Complete,
    }

    public AnimatorState State { get; private set; }

    public void PlayComplete() => Animator.SetTrigger(Complete);

    void IAnimationStateReader.EnteredState(int state)
    {
        State = Named(state);
        StateEntered?.Invoke(State);
    }

    void IAnimationStateReader.ExitedState(int state) => StateExited?.Invoke(Named(state));

    static AnimatorState Named(int state) =>
        state == Start ? AnimatorState.Start
        : state == Idle ? AnimatorState.Idle
        : state == Complete ? AnimatorState.Complete
        : AnimatorState.Unknown;
}
