namespace Code.Input;

/// <summary>The presses of all pointers, each passed on at once.</summary>
public sealed class PressCompositeInputAction : GestureAction, IPressInputAction
{
    readonly IReadOnlyList<IPressInputAction> _actions;

    public PressCompositeInputAction(IReadOnlyList<IPressInputAction> actions)
    {
        _actions = actions;
        foreach (var action in _actions)
            action.OnPerformed += OnActionPerformed;
    }

    public event Action<PressCallbackContext>? OnPerformed;

    public override void Dispose()
    {
        foreach (var action in _actions)
        {
            action.OnPerformed -= OnActionPerformed;
            (action as IDisposable)?.Dispose();
        }
        base.Dispose();
    }

    void OnActionPerformed(PressCallbackContext context)
    {
        Position = context.Position;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, context.Position));
    }
}
