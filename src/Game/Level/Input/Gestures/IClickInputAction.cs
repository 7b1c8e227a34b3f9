namespace Code.Input;

/// <summary>A tap: a pointer that went down on the picture and came up in the same place, however long it took.</summary>
public interface IClickInputAction
{
    event Action<ClickCallbackContext>? OnPerformed;

    /// <summary>Where the click of this frame was made.</summary>
    Vector2? Position { get; }

    /// <summary>Whether there was one in this frame.</summary>
    bool WasPerformedBetweenUpdates { get; }
}

public readonly record struct ClickCallbackContext(IClickInputAction Action, Vector2 Position);
