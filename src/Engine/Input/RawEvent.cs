using System.Numerics;

namespace Roamly.Engine;

/// <summary>What a device has done.</summary>
public enum RawKind
{
    MouseMoved,
    MousePressed,
    MouseReleased,
    Wheel,
    FingerPressed,
    FingerMoved,
    FingerReleased,

    /// <summary>The system has taken the finger for something else.</summary>
    FingerLost,
    KeyPressed,
    KeyReleased,
    Text,

    /// <summary>Other programs get the keys and clicks now: whatever is held counts as let go.</summary>
    FocusLost,
}

/// <summary>One report of a device. Which members mean something depends on its kind.</summary>
/// <param name="Kind">What happened.</param>
/// <param name="Point">Where, in units of the canvas. Points outside it are reported too.</param>
/// <param name="Number">The mouse button, the left one being 0, the right one 1 and the middle one 2, or the finger.</param>
/// <param name="Steps">How far the wheel turned: 1 is one notch up; touchpads send small shares of it.</param>
/// <param name="Key">The key.</param>
/// <param name="IsRepeated">Whether the key is held so long that it repeats itself.</param>
/// <param name="Text">The letters that were written.</param>
public readonly record struct RawEvent(
    RawKind Kind,
    Vector2 Point = default,
    long Number = 0,
    Vector2 Steps = default,
    Key Key = Key.Other,
    bool IsRepeated = false,
    string? Text = null
);
