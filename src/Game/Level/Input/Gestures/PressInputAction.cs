namespace Code.Input;

/// <summary>The presses of one pointer.</summary>
public sealed class PressInputAction : IPressInputAction, IDisposable
{
    readonly ValidatedInputAction<Vector2> _baseAction;

    public PressInputAction(ValidatedInputAction<Vector2> baseAction)
    {
        _baseAction = baseAction;
        App.Current.Input.BeforeUpdate += OnBeforeInputUpdate;
        _baseAction.OnStarted += OnBaseActionStarted;
    }

    public event Action<PressCallbackContext>? OnPerformed;

    public Vector2? Position { get; private set; }
    public bool WasPerformedBetweenUpdates { get; private set; }

    public void Dispose()
    {
        _baseAction.OnStarted -= OnBaseActionStarted;
        App.Current.Input.BeforeUpdate -= OnBeforeInputUpdate;
    }

    void OnBeforeInputUpdate()
    {
        Position = null;
        WasPerformedBetweenUpdates = false;
    }

    void OnBaseActionStarted(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (!context.IsValid)
            return;
        Position = context.Value;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, context.Value));
    }
}
