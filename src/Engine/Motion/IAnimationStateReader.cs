namespace Roamly.Engine;

/// <summary>A component that is told how the <see cref="StateMachine"/> of its object goes from state to state.</summary>
public interface IAnimationStateReader
{
    /// <param name="state">The <see cref="StateMachine.Hash"/> of the state's name.</param>
    void EnteredState(int state);

    /// <param name="state">The <see cref="StateMachine.Hash"/> of the state's name.</param>
    void ExitedState(int state);
}
