namespace Roamly.Engine;

/// <summary>How far an action is.</summary>
public enum ActionPhase
{
    Disabled,
    Waiting,
    Started,
    Performed,
    Canceled,
}

/// <summary>A report of an action.</summary>
/// <param name="IsInterrupted">Whether it was canceled from outside, not by the player letting go.</param>
public readonly record struct ActionReport(InputAction Action, ActionPhase Phase, bool IsInterrupted = false)
{
    /// <summary>The value that the action has now.</summary>
    public T ReadValue<T>()
        where T : struct, IEquatable<T> => Action.ReadValue<T>();
}

/// <summary>
/// Something that the player can do, whichever device it takes. Every run of it is reported in this order: started, performed
/// with each change of its value, canceled.
/// </summary>
public sealed class InputAction
{
    readonly BindingComposite _binding;

    internal InputAction(string name, BindingComposite binding)
    {
        Name = name;
        _binding = binding;
    }

    public event Action<ActionReport>? Started;
    public event Action<ActionReport>? Performed;
    public event Action<ActionReport>? Canceled;

    public string Name { get; }
    public ActionPhase Phase { get; private set; }

    bool IsRunning => Phase is ActionPhase.Started or ActionPhase.Performed;

    public T ReadValue<T>()
        where T : struct, IEquatable<T> => ((BindingComposite<T>)_binding).Value;

    /// <summary>A button that is held already starts the action at once.</summary>
    internal void Enable()
    {
        Phase = ActionPhase.Waiting;
        _binding.Refresh();
        Refresh(isInterrupted: false);
    }

    internal void Disable()
    {
        if (IsRunning)
            Cancel(isInterrupted: true);
        Phase = ActionPhase.Disabled;
    }

    /// <summary>Follows its controls after one of them has changed.</summary>
    internal void Refresh(bool isInterrupted)
    {
        bool isChanged = _binding.Refresh();
        if (_binding.EvaluateMagnitude() == 0)
        {
            if (IsRunning)
                Cancel(isInterrupted);
            return;
        }
        if (!IsRunning)
            Enter(ActionPhase.Started, Started);
        if (isChanged && IsRunning)
            Enter(ActionPhase.Performed, Performed);
    }

    void Cancel(bool isInterrupted)
    {
        Phase = ActionPhase.Canceled;
        Raise(Canceled, new(this, Phase, isInterrupted));
        if (Phase == ActionPhase.Canceled)
            Phase = ActionPhase.Waiting;
    }

    void Enter(ActionPhase phase, Action<ActionReport>? handlers)
    {
        Phase = phase;
        Raise(handlers, new(this, phase));
    }

    /// <summary>One listener's error is reported and keeps no other from hearing.</summary>
    static void Raise(Action<ActionReport>? handlers, ActionReport report)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
            try
            {
                handler(report);
            }
            catch (Exception error)
            {
                Log.Unhandled(error);
            }
    }
}
