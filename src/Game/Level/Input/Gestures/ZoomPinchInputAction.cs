namespace Code.Input;

/// <summary>Zooming with two pointers: each step is how much further apart they are, in centimetres.</summary>
public sealed class ZoomPinchInputAction : GestureAction, IZoomInputAction
{
    readonly ValidatedInputAction<Vector2>[] _baseActions;
    readonly PointerState[] _states = [new(), new()];
    readonly float _deadzoneCm;
    float _distance;
    bool _isInDeadzone = true;

    /// <param name="deadzoneCm">Fingers closer together than this are no pinch yet.</param>
    public ZoomPinchInputAction(
        ValidatedInputAction<Vector2> firstBaseAction,
        ValidatedInputAction<Vector2> secondBaseAction,
        float deadzoneCm
    )
    {
        _baseActions = [firstBaseAction, secondBaseAction];
        _deadzoneCm = deadzoneCm;
        foreach (var action in _baseActions)
        {
            action.OnStarted += OnBaseActionStarted;
            action.OnPerformed += OnBaseActionPerformed;
            action.OnCanceled += OnBaseActionCanceled;
        }
    }

    public event Action<ZoomCallbackContext>? OnStarted;
    public event Action<ZoomCallbackContext>? OnPerformed;
    public event Action<ZoomCallbackContext>? OnCanceled;

    public float Delta { get; private set; }
    public float AccumulatedDelta { get; private set; }

    bool AreTracked => _states[0].IsTracked && _states[1].IsTracked;
    bool AreValid => _states[0].IsValid && _states[1].IsValid;
    Vector2 Middle => (_states[0].Position + _states[1].Position) / 2;
    float Distance => Vector2.Distance(_states[0].Position, _states[1].Position);

    public override void Dispose()
    {
        foreach (var action in _baseActions)
        {
            action.OnStarted -= OnBaseActionStarted;
            action.OnPerformed -= OnBaseActionPerformed;
            action.OnCanceled -= OnBaseActionCanceled;
        }
        base.Dispose();
    }

    protected override void BeginFrame()
    {
        base.BeginFrame();
        AccumulatedDelta = 0;
    }

    void OnBaseActionStarted(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        var state = GetPointerState(context.Action);
        if (state.IsTracked)
            throw new InvalidOperationException("Cannot start pointer tracking because it is already tracked.");
        state.Follow(context.Value, context.IsValid);
        if (!AreTracked)
            return;
        _isInDeadzone = _deadzoneCm > 0;
        if (!_isInDeadzone && AreValid)
            Start();
    }

    void OnBaseActionPerformed(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        var state = GetPointerState(context.Action);
        if (!state.IsTracked)
            throw new InvalidOperationException("Cannot perform pointer tracking because it is not tracked.");
        state.Follow(context.Value, context.IsValid);
        if (!AreTracked)
            return;
        if (_isInDeadzone && InputUtils.PixelsToCentimiters(Distance) <= _deadzoneCm)
            return;
        _isInDeadzone = false;
        if (AreValid && IsInProgress)
            Perform();
        else if (AreValid)
            Start();
        else if (IsInProgress)
            Cancel();
    }

    void OnBaseActionCanceled(ValidatedInputAction<Vector2>.CallbackContext context)
    {
        if (IsInProgress)
            Cancel();
        _isInDeadzone = false;
        var state = GetPointerState(context.Action);
        if (!state.IsTracked)
            throw new InvalidOperationException("Cannot cancel pointer tracking because it is not tracked.");
        state.Forget();
    }

    PointerState GetPointerState(ValidatedInputAction<Vector2> action) => _states[action == _baseActions[0] ? 0 : 1];

    void Start()
    {
        IsInProgress = true;
        Position = Middle;
        Delta = 0;
        _distance = Distance;
        OnStarted?.Invoke(new(this, Middle, Delta));
    }

    void Perform()
    {
        var fingers = new Pinch(_distance > 0 ? Distance / _distance : 1, Middle - Position!.Value);
        Step();
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, Middle, Delta, fingers));
    }

    void Cancel()
    {
        Step();
        OnCanceled?.Invoke(new(this, Middle, Delta));
        IsInProgress = false;
    }

    void Step()
    {
        Delta = InputUtils.PixelsToCentimiters(Distance - _distance);
        AccumulatedDelta += Delta;
        Position = Middle;
        _distance = Distance;
    }

    sealed class PointerState
    {
        public Vector2 Position { get; private set; }
        public bool IsValid { get; private set; }
        public bool IsTracked { get; private set; }

        public void Follow(Vector2 position, bool isValid) => (Position, IsValid, IsTracked) = (position, isValid, true);

        public void Forget() => (Position, IsValid, IsTracked) = (default, false, false);
    }
}
