using System.Numerics;

namespace Roamly.Engine;

/// <summary>One thing on a device that has a value: a button (1 while held), a position, a wheel.</summary>
public sealed class InputControl
{
    /// <summary>A button or a wheel has its number in x.</summary>
    public Vector2 Value { get; internal set; }
}
