namespace Code.Input;

/// <summary>The presses of one pointer.</summary>
public sealed class PressInputAction : GestureAction, IPressInputAction
{
    readonly ValidatedInputAction<Vector2> _baseAction;

    public PressInputAction(ValidatedInputAction<Vector2> baseAction)
    {
        _baseAction = baseAction;
        _baseAction.OnStarted += OnBaseActionStarted;
    }

    public event Action<PressCallbackContext>? OnPerformed;

    public override void Dispose()
    {
        _baseAction.OnStarted -= OnBaseActionStarted;
        base.Dispose();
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
