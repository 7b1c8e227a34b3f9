namespace Code.Input;

/// <summary>What all gestures share: where they are, and whether they went on in this frame.</summary>
public abstract class GestureAction : IDisposable
{
    protected GestureAction() => App.Current.Input.BeforeUpdate += BeginFrame;

    public Vector2? Position { get; protected set; }
    public bool WasPerformedBetweenUpdates { get; protected set; }
    public bool IsInProgress { get; protected set; }

    public virtual void Dispose() => App.Current.Input.BeforeUpdate -= BeginFrame;

    protected virtual void BeginFrame()
    {
        WasPerformedBetweenUpdates = false;
        if (!IsInProgress)
            Position = null;
    }
}
