namespace Code.Core;

/// <summary>
/// The curtain that hides the change of scenes. It goes round: out of view, closing, closed, opening, and out of view again.
/// </summary>
public sealed class LoaderCurtainAnimator : Component, IAnimationStateReader
{
    const string Show = "show",
        Hide = "hide";

    static readonly Dictionary<int, AnimatorState> States = new()
    {
        [StateMachine.Hash(Show)] = AnimatorState.Show,
        [StateMachine.Hash("idle")] = AnimatorState.Idle,
        [StateMachine.Hash(Hide)] = AnimatorState.Hide,
        [StateMachine.Hash("wait")] = AnimatorState.Wait,
    };

    public enum AnimatorState
    {
        /// <summary>Nothing was reported yet.</summary>
        Unknown,

        /// <summary>Out of view.</summary>
        Wait,

        /// <summary>Closed over the whole screen.</summary>
        Idle,

        /// <summary>Closing.</summary>
        Show,

        /// <summary>Opening.</summary>
        Hide,
    }

    public event Action<AnimatorState>? StateEntered,
        StateExited;

    public StateMachine Animator = null!;
    public AnimatorState State { get; private set; }

    /// <summary>Closes it.</summary>
    public void PlayShow() => Animator.SetTrigger(Show);

    /// <summary>Opens it.</summary>
    public void PlayHide() => Animator.SetTrigger(Hide);

    public void ResetAllTriggers()
    {
        Animator.ResetTrigger(Show);
        Animator.ResetTrigger(Hide);
    }

    void IAnimationStateReader.EnteredState(int state)
    {
        State = States.GetValueOrDefault(state);
        // What the scene behind it has drawn ahead is in the way of the next one, and the curtain itself in that of who plays.
        if (State is AnimatorState.Show or AnimatorState.Wait)
            App.Current.Renderer.Tidy();
        StateEntered?.Invoke(State);
    }

    void IAnimationStateReader.ExitedState(int state) => StateExited?.Invoke(States.GetValueOrDefault(state));
}
