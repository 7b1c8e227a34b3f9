namespace Code.Input;

/// <summary>
/// The drags of one pointer. Over the interface a drag ends; back on the picture, the same press starts another one at once.
/// </summary>
public sealed class MoveInputAction : GestureAction, IMoveInputAction
{
    readonly ValidatedInputAction<Vector2> _baseAction;
    readonly float _deadzoneCm;
    Vector2 _initialPosition;
    bool _isInDeadzone = true,
        _isInitialized;

    public MoveInputAction(ValidatedInputAction<Vector2> baseAction, float deadzoneCm)
    {
        _baseAction = baseAction;
        _deadzoneCm = deadzoneCm;
        _baseAction.OnStarted += OnBaseActionStarted;
        _baseAction.OnPerformed += OnBaseActionPerformed;
        _baseAction.OnCanceled += OnBaseActionCanceled;
    }

    public event Action<MoveCallbackContext>? OnStarted;
    public event Action<MoveCallbackContext>? OnPerformed;
    public event Action<MoveCallbackContext>? OnCanceled;

    public Vector2 Delta { get; private set; }
    public Vector2 AccumulatedDelta { get; private set; }

    public override void Dispose()
    {
        _baseAction.OnStarted -= OnBaseActionStarted;
        _baseAction.OnPerformed -= OnBaseActionPerformed;
        _baseAction.OnCanceled -= OnBaseActionCanceled;
        base.Dispose();
    }

    protected override void BeginFrame()
    {
        base.BeginFrame();
        AccumulatedDelta = Vector2.Zero;
    }

    void OnBaseActionStarted(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (_isInitialized)
            throw new InvalidOperationException("Pan input action is already initialized.");
        _initialPosition = context.Value;
        _isInitialized = true;
        _isInDeadzone = _deadzoneCm > 0;
        if (!_isInDeadzone && context.IsValid)
            Start(context.Value);
    }

    void OnBaseActionPerformed(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (!_isInitialized)
            throw new InvalidOperationException("Pan input action is not initialized.");
        if (_isInDeadzone)
        {
            Position = context.Value;
            if (InputUtils.PixelsToCentimiters(context.Value - _initialPosition).Length() <= _deadzoneCm)
                return;
            _isInDeadzone = false;
        }
        Follow(context.Value, context.IsValid);
    }

    void OnBaseActionCanceled(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (!_isInitialized)
            throw new InvalidOperationException("Cannot cancel a pan input action that is not initialized.");
        if (IsInProgress)
            Cancel(Position!.Value);
        _isInitialized = false;
    }

    void Follow(Vector2 position, bool isValid)
    {
        if (IsInProgress && isValid)
            Perform(position);
        else if (IsInProgress)
            Cancel(position);
        else if (isValid)
            Start(position);
        else
            (Position, Delta) = (position, Vector2.Zero);
    }

    void Start(Vector2 position)
    {
        IsInProgress = true;
        Position = position;
        Delta = Vector2.Zero;
        OnStarted?.Invoke(new(this, position, Delta));
    }

    void Perform(Vector2 position)
    {
        Step(position);
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, position, Delta));
    }

    void Cancel(Vector2 position)
    {
        Step(position);
        OnCanceled?.Invoke(new(this, position, Delta));
        IsInProgress = false;
        Delta = Vector2.Zero;
    }

    void Step(Vector2 position)
    {
        Delta = position - Position!.Value;
        AccumulatedDelta += Delta;
        Position = position;
    }
}
