namespace Code.Input;

/// <summary>The wheel and all pinches, one at a time: the first that starts leads until it ends.</summary>
public sealed class ZoomCompositeInputAction : GestureAction, IZoomInputAction
{
    readonly IReadOnlyList<IZoomInputAction> _actions;
    IZoomInputAction? _activeAction;

    public ZoomCompositeInputAction(IReadOnlyList<IZoomInputAction> actions)
    {
        _actions = actions;
        foreach (var action in _actions)
        {
            action.OnStarted += OnActionStarted;
            action.OnPerformed += OnActionPerformed;
            action.OnCanceled += OnActionCanceled;
        }
    }

    public event Action<ZoomCallbackContext>? OnStarted;
    public event Action<ZoomCallbackContext>? OnPerformed;
    public event Action<ZoomCallbackContext>? OnCanceled;

    public float Delta { get; private set; }
    public float AccumulatedDelta { get; private set; }

    public override void Dispose()
    {
        foreach (var action in _actions)
        {
            action.OnStarted -= OnActionStarted;
            action.OnPerformed -= OnActionPerformed;
            action.OnCanceled -= OnActionCanceled;
            action.Dispose();
        }
        base.Dispose();
    }

    protected override void BeginFrame()
    {
        base.BeginFrame();
        AccumulatedDelta = 0;
    }

    void OnActionStarted(ZoomCallbackContext context)
    {
        if (_activeAction != null)
            return;
        _activeAction = context.Action;
        Position = context.Position;
        Delta = 0;
        IsInProgress = true;
        OnStarted?.Invoke(new(this, context.Position, Delta));
    }

    void OnActionPerformed(ZoomCallbackContext context)
    {
        // A pinch that has waited for its turn takes over with its next step.
        if (_activeAction == null)
            OnActionStarted(context);
        else if (_activeAction == context.Action)
        {
            Follow(context);
            WasPerformedBetweenUpdates = true;
            OnPerformed?.Invoke(context with { Action = this });
        }
    }

    void OnActionCanceled(ZoomCallbackContext context)
    {
        if (_activeAction != context.Action)
            return;
        Follow(context);
        OnCanceled?.Invoke(new(this, context.Position, Delta));
        Delta = 0;
        IsInProgress = false;
        _activeAction = null;
    }

    void Follow(in ZoomCallbackContext context)
    {
        Position = context.Position;
        Delta = context.Delta;
        AccumulatedDelta += Delta;
    }
}
