namespace Code.Input;

/// <summary>Zooming with the wheel.</summary>
public sealed class ZoomMouseInputAction : GestureAction, IZoomInputAction
{
    readonly ValidatedInputAction<PositionedDelta> _baseAction;

    /// <summary>How much of this frame's turn has become steps.</summary>
    float _prevBaseDeltaValue;

    public ZoomMouseInputAction(ValidatedInputAction<PositionedDelta> baseAction)
    {
        _baseAction = baseAction;
        _baseAction.OnStarted += OnBaseActionStarted;
        _baseAction.OnPerformed += OnBaseActionPerformed;
        _baseAction.OnCanceled += OnBaseActionCanceled;
    }

    public event Action<ZoomCallbackContext>? OnStarted;
    public event Action<ZoomCallbackContext>? OnPerformed;
    public event Action<ZoomCallbackContext>? OnCanceled;

    public float Delta { get; private set; }
    public float AccumulatedDelta { get; private set; }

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
        AccumulatedDelta = 0;
        _prevBaseDeltaValue = 0;
    }

    void OnBaseActionStarted(ValidatedInputAction<PositionedDelta>.CallbackContext context)
    {
        if (context.IsValid)
            Start(context.Value.Position);
    }

    void OnBaseActionPerformed(ValidatedInputAction<PositionedDelta>.CallbackContext context)
    {
        var (delta, position) = context.Value;
        if (IsInProgress && context.IsValid)
            Perform(delta, position);
        else if (IsInProgress)
            Cancel(delta, position);
        else if (context.IsValid)
            Start(position);
        else
            _prevBaseDeltaValue = delta;
    }

    void OnBaseActionCanceled(ValidatedInputAction<PositionedDelta>.CallbackContext context)
    {
        if (IsInProgress)
            Cancel(_prevBaseDeltaValue, Position!.Value);
    }

    void Start(Vector2 position)
    {
        Position = position;
        Delta = 0;
        IsInProgress = true;
        OnStarted?.Invoke(new(this, position, Delta));
    }

    void Perform(float baseDelta, Vector2 position)
    {
        Step(baseDelta, position);
        WasPerformedBetweenUpdates = true;
        OnPerformed?.Invoke(new(this, position, Delta));
    }

    void Cancel(float baseDelta, Vector2 position)
    {
        Step(baseDelta, position);
        OnCanceled?.Invoke(new(this, position, Delta));
        IsInProgress = false;
    }

    void Step(float baseDelta, Vector2 position)
    {
        Delta = baseDelta - _prevBaseDeltaValue;
        _prevBaseDeltaValue = baseDelta;
        AccumulatedDelta += Delta;
        Position = position;
    }
}
