using System.Numerics;

namespace Roamly.Engine;

/// <summary>What a pointer has done.</summary>
public enum PointerChange
{
    Moved,
    Pressed,
    Released,

    /// <summary>
    /// It is up, but not because the player let go: the window lost the focus, or the system took the finger away.
    /// </summary>
    Cancelled,

    /// <summary>The wheel turned while the pointer was here.</summary>
    Scrolled,
}

/// <summary>One step in the life of a pointer, whether it is the mouse, a pen or a finger.</summary>
/// <param name="Pointer">0 is the mouse or the pen; fingers count from 1.</param>
/// <param name="Point">Where it is now, in units of the canvas.</param>
/// <param name="Steps">Notches of the wheel; touchpads send small shares of one.</param>
public readonly record struct PointerEvent(int Pointer, PointerChange Change, Vector2 Point, Vector2 Steps = default);
