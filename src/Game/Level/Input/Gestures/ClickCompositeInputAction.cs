namespace Code.Input;

/// <summary>The taps of all pointers, each passed on at once.</summary>
public sealed class ClickCompositeInputAction : IClickInputAction, IDisposable
{
    readonly IReadOnlyList<IClickInputAction> _actions;

    public ClickCompositeInputAction(IReadOnlyList<IClickInputAction> actions)
    {
        _actions = actions;
        App.Current.Input.BeforeUpdate += OnBeforeInputUpdate;
        foreach (var action in _actions)
            action.OnPerformed += OnActionPerformed;
    }

    public event Action<ClickCallbackContext>? OnPerformed;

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

    void OnActionPerformed(ClickCallbackContext context)
    {
        Position = context.Position;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, context.Position));
    }
}
