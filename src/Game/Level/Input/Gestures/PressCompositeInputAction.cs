namespace Code.Input;

/// <summary>The presses of all pointers, each passed on at once.</summary>
public sealed class PressCompositeInputAction : IPressInputAction, IDisposable
{
    readonly IReadOnlyList<IPressInputAction> _actions;

    public PressCompositeInputAction(IReadOnlyList<IPressInputAction> actions)
    {
        _actions = actions;
        App.Current.Input.BeforeUpdate += OnBeforeInputUpdate;
        foreach (var action in _actions)
            action.OnPerformed += OnActionPerformed;
    }

    public event Action<PressCallbackContext>? OnPerformed;

    public Vector2? Position { get; private set; }
    public bool WasPerformedBetweenUpdates { get; private set; }

    public void Dispose()
    {
        foreach (var action in _actions)
        {
            action.OnPerformed -= OnActionPerformed;
            (action as IDisposable)?.Dispose();
        }
        App.Current.Input.BeforeUpdate -= OnBeforeInputUpdate;
    }

    void OnBeforeInputUpdate()
    {
        Position = null;
        WasPerformedBetweenUpdates = false;
    }

    void OnActionPerformed(PressCallbackContext context)
    {
        Position = context.Position;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, context.Position));
    }
}
