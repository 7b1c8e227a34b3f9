namespace Code.Core.PvP;

/// <summary>Lets the rival play in another way.</summary>
public interface IBotStateMachine
{
    void SetState<T>()
        where T : class, IBotState;
}

/// <summary>Lets others see how it plays.</summary>
public interface IBotStateMachineTracker
{
    /// <summary>Comes with the class of the state that it has just entered.</summary>
    event Action<Type>? Select;
}
