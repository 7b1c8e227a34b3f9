namespace Code.Input;

/// <summary>The drag of one pointer at a time: the first that starts leads until its drag ends.</summary>
public sealed class MoveCompositeInputAction : GestureAction, IMoveInputAction
{
    readonly IReadOnlyList<IMoveInputAction> _actions;
    IMoveInputAction? _activeAction;

    public MoveCompositeInputAction(IReadOnlyList<IMoveInputAction> actions)
    {
        _actions = actions;
        foreach (var action in _actions)
        {
            action.OnStarted += OnActionStarted;
            action.OnPerformed += OnActionPerformed;
            action.OnCanceled += OnActionCanceled;
        }
    }

    public event Action<MoveCallbackContext>? OnStarted;
    public event Action<MoveCallbackContext>? OnPerformed;
    public event Action<MoveCallbackContext>? OnCanceled;

    public Vector2 Delta { get; private set; }
    public Vector2 AccumulatedDelta { get; private set; }

    public override void Dispose()
    {
        foreach (var action in _actions)
        {
            action.OnStarted -= OnActionStarted;
            action.OnPerformed -= OnActionPerformed;
            action.OnCanceled -= OnActionCanceled;
            (action as IDisposable)?.Dispose();
        }
        base.Dispose();
    }

    protected override void BeginFrame()
    {
        base.BeginFrame();
        AccumulatedDelta = Vector2.Zero;
    }

    void OnActionStarted(MoveCallbackContext context)
    {
        if (_activeAction != null)
            return;
        _activeAction = context.Action;
        Position = context.Position;
        IsInProgress = true;
        Delta = Vector2.Zero;
        OnStarted?.Invoke(new(this, context.Position, Delta));
    }

    void OnActionPerformed(MoveCallbackContext context)
    {
        // A pointer that has waited for its turn takes over with its next step.
        if (_activeAction == null)
            OnActionStarted(context);
        else if (_activeAction == context.Action)
        {
            Follow(context);
            WasPerformedBetweenUpdates = true;
            OnPerformed?.Invoke(new(this, context.Position, Delta));
        }
    }

    void OnActionCanceled(MoveCallbackContext context)
    {
        if (_activeAction != context.Action)
            return;
        Follow(context);
        OnCanceled?.Invoke(new(this, context.Position, Delta));
        IsInProgress = false;
        _activeAction = null;
        Delta = Vector2.Zero;
    }

    void Follow(in MoveCallbackContext context)
    {
        Position = context.Position;
        Delta = context.Delta;
        AccumulatedDelta += Delta;
    }
}
