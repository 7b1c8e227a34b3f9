namespace Code.Input;

/// <summary>
/// A drag with one pointer. It begins when the pointer has left the small zone in which a press is still a tap.
/// </summary>
public interface IMoveInputAction
{
    event Action<MoveCallbackContext>? OnStarted;
    event Action<MoveCallbackContext>? OnPerformed;
    event Action<MoveCallbackContext>? OnCanceled;

    Vector2? Position { get; }

    /// <summary>The last step.</summary>
    Vector2 Delta { get; }

    /// <summary>All steps of this frame together.</summary>
    Vector2 AccumulatedDelta { get; }

    bool WasPerformedBetweenUpdates { get; }
    bool IsInProgress { get; }
}

public readonly record struct MoveCallbackContext(IMoveInputAction Action, Vector2 Position, Vector2 Delta);
