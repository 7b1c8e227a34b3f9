namespace Code.Input;

/// <summary>The moment a pointer goes down on the picture.</summary>
public interface IPressInputAction
{
    event Action<PressCallbackContext>? OnPerformed;

    /// <summary>Where the press of this frame was made.</summary>
    Vector2? Position { get; }

    /// <summary>Whether there was one in this frame.</summary>
    bool WasPerformedBetweenUpdates { get; }
}

public readonly record struct PressCallbackContext(IPressInputAction Action, Vector2 Position);
