namespace Code.Core.PvP;

/// <summary>
/// The rival who watches the player: it goes along at the player's pace, catches up, tries to win or waits. Its states say
/// themselves when it is time for another one.
/// </summary>
public sealed class BotStateMachine(Container container) : IBotStateMachine, IBotStateMachineTracker, IInitializable, IDisposable
{
    IBotState? _currentState;

    public event Action<Type>? Select;

    public void Initialize() => SetState<BotDefaultState>();

    public void Dispose() => _currentState?.Exit();

    public void SetState<T>()
        where T : class, IBotState
    {
        if (_currentState is T)
            return;
        _currentState?.Exit();
        // The states ask for this machine, so it can't ask for them before it is made.
        _currentState = container.Resolve<T>();
        _currentState.Enter();
        Select?.Invoke(typeof(T));
    }
}
