namespace Code.Input;

/// <summary>A pinch with two pointers, or a turn of the wheel.</summary>
public interface IZoomInputAction : IDisposable
{
    event Action<ZoomCallbackContext>? OnStarted;
    event Action<ZoomCallbackContext>? OnPerformed;
    event Action<ZoomCallbackContext>? OnCanceled;

    Vector2? Position { get; }

    /// <summary>The last step: more than 0 zooms in.</summary>
    float Delta { get; }

    /// <summary>All steps of this frame together.</summary>
    float AccumulatedDelta { get; }

    bool WasPerformedBetweenUpdates { get; }
    bool IsInProgress { get; }
}

/// <param name="Position">The point to zoom at: the mouse, or the middle between the fingers.</param>
/// <param name="Fingers">How two fingers hold the picture; none with the wheel.</param>
public readonly record struct ZoomCallbackContext(IZoomInputAction Action, Vector2 Position, float Delta, Pinch? Fingers = null);

/// <summary>What a picture must do to stay under two fingers.</summary>
/// <param name="Growth">How many times further apart they are than before.</param>
/// <param name="Shift">How far their middle has gone.</param>
public readonly record struct Pinch(float Growth, Vector2 Shift);
