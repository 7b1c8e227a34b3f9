namespace Code.Input;

/// <summary>
/// The taps of one pointer. One that has left the small zone around its press is a drag from then on, also when it comes back.
/// </summary>
public sealed class ClickInputAction : GestureAction, IClickInputAction
{
    readonly ValidatedInputAction<Vector2> _baseAction;
    readonly float _activeZoneCm;
    Vector2 _initialPosition,
        _lastPosition;
    bool _isInActiveZone,
        _isInitialized,
        _isValid;

    public ClickInputAction(ValidatedInputAction<Vector2> baseAction, float activeZoneCm)
    {
        _baseAction = baseAction;
        _activeZoneCm = activeZoneCm;
        _baseAction.OnStarted += OnBaseActionStarted;
        _baseAction.OnPerformed += OnBaseActionPerformed;
        _baseAction.OnCanceled += OnBaseActionCanceled;
    }

    public event Action<ClickCallbackContext>? OnPerformed;

    public override void Dispose()
    {
        _baseAction.OnStarted -= OnBaseActionStarted;
        _baseAction.OnPerformed -= OnBaseActionPerformed;
        _baseAction.OnCanceled -= OnBaseActionCanceled;
        base.Dispose();
    }

    void OnBaseActionStarted(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (_isInitialized)
            throw new InvalidOperationException("Cannot initiate a click input action tracking since it is already initialized.");
        _initialPosition = _lastPosition = context.Value;
        _isInActiveZone = _isInitialized = true;
        _isValid = context.IsValid;
    }

    void OnBaseActionPerformed(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (!_isInitialized)
            throw new InvalidOperationException("Cannot check a click input action since it is not initialized.");
        if (!_isInActiveZone)
            return;
        if (InputUtils.PixelsToCentimiters(context.Value - _initialPosition).Length() > _activeZoneCm)
            _isInActiveZone = false;
        else
            _lastPosition = context.Value;
        _isValid = context.IsValid;
    }

    void OnBaseActionCanceled(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (!_isInitialized)
            throw new InvalidOperationException("Cannot cancel a click input action tracking since it is not initialized.");
        _isInitialized = false;
        // A press that another window has ended is no tap.
        if (!_isInActiveZone || !_isValid || context.IsInterrupted)
            return;
        Position = _lastPosition;
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, _lastPosition));
    }
}
