using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// What one pointer, the mouse or a finger, does to the interface. The same object comes with each of its events.
/// </summary>
public sealed class PointerData
{
    internal PointerData(int id) => Id = id;

    /// <summary>0 is the mouse or the pen; fingers count from 1.</summary>
    public int Id { get; }

    /// <summary>Where it is, in units of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Notches that the wheel has turned with this event; up is positive.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>Where it was pressed.</summary>
    public Vector2 PressedAt { get; internal set; }

    /// <summary>Where it was when the drag began, a little away from there.</summary>
    public Vector2 DraggedFrom { get; internal set; }

    /// <summary>Whether it has been moved so far while pressed that something is dragged now.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>What is pressed, until it is released or something around it is dragged.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>What moves with it, once it has been moved far enough.</summary>
    public SceneObject? Dragged { get; internal set; }

    /// <summary>The foremost object on which it was pressed.</summary>
    internal SceneObject? PressedOn { get; set; }

    /// <summary>What it is over, from the foremost object up to its canvas.</summary>
    internal List<SceneObject> Over { get; } = [];
}
