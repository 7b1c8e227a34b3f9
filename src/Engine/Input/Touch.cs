using System.Numerics;

namespace Roamly.Engine;

/// <summary>What a touch does in the running frame.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

/// <summary>A finger on the picture, or the mouse with its button held, in one frame.</summary>
/// <param name="Finger">Stays the same from the press to the release.</param>
/// <param name="Position">In units of the canvas.</param>
/// <param name="Delta">How far it went since the last frame.</param>
/// <param name="Start">Where it was pressed.</param>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, Vector2 Start, TouchPhase Phase)
{
    /// <summary>Stands for a touch that isn't there.</summary>
    public static readonly Touch None = new(-1, default, default, default, TouchPhase.Cancelled);

    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Cancelled;
}
