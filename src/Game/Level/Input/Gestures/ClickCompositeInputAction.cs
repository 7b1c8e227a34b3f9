namespace Code.Input;

/// <summary>The taps of all pointers, each passed on at once.</summary>
public sealed class ClickCompositeInputAction : GestureAction, IClickInputAction
{
    readonly IReadOnlyList<IClickInputAction> _actions;

    public ClickCompositeInputAction(IReadOnlyList<IClickInputAction> actions)
    {
        _actions = actions;
        foreach (var action in _actions)
            action.OnPerformed += OnActionPerformed;
    }

    public event Action<ClickCallbackContext>? OnPerformed;

    public override void Dispose()
    {
        foreach (var action in _actions)
        {
            action.OnPerformed -= OnActionPerformed;
            (action as IDisposable)?.Dispose();
        }
        base.Dispose();
    }

    void OnActionPerformed(ClickCallbackContext context)
    {
        Position = context.Position;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, context.Position));
    }
}
