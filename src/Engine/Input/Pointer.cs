using System.Numerics;

namespace Roamly.Engine;

/// <summary>Where a pointer is and whether it is held down.</summary>
public sealed class Pointer
{
    public const int Mouse = 0;

    internal Pointer(int id, InputControl press, InputControl position)
    {
        Id = id;
        PressControl = press;
        PositionControl = position;
    }

    /// <summary>0 is the mouse or the pen; fingers count from 1.</summary>
    public int Id { get; }

    public Vector2 Point { get; internal set; }

    /// <summary>Fingers exist only while they are.</summary>
    public bool IsDown { get; internal set; }

    /// <summary>Which finger of the system it follows.</summary>
    internal long Finger { get; set; }

    internal InputControl PressControl { get; }
    internal InputControl PositionControl { get; }
}
