using System.Numerics;

namespace Roamly.Engine;

/// <summary>What one pointer, the mouse or a finger, does to the interface. The same object comes with each of its events.</summary>
public sealed class PointerData(int id)
{
    /// <summary>0 is the mouse or the first finger.</summary>
    public int Id => id;

    /// <summary>Where it is, in units of the screen.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>How far it has moved since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Where it was pressed.</summary>
    public Vector2 PressedAt { get; internal set; }

    /// <summary>Whether it has been moved so far while pressed that it means a drag, not a click.</summary>
    public bool IsDragging { get; internal set; }

    /// <summary>What it was pressed on, if that takes presses.</summary>
    public SceneObject? Pressed { get; internal set; }
}

/// <summary>
/// The events of pointers. They go to the foremost graphic that takes hits, and from there up to the first object that has a
/// component with the handler; all its components with it are called.
/// </summary>
public interface IPointerEnter
{
    void OnPointerEnter(PointerData pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerData pointer);
}

public interface IPointerDown
{
    void OnPointerDown(PointerData pointer);
}

/// <summary>Goes to what was pressed, wherever the pointer is now; before the click.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerData pointer);
}

/// <summary>Released on what was pressed, without a drag.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerData pointer);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerData pointer);
}

public interface IDrag
{
    void OnDrag(PointerData pointer);
}

public interface IEndDrag
{
    void OnEndDrag(PointerData pointer);
}

/// <summary>Pressed by a key.</summary>
public interface ISubmit
{
    void OnSubmit();
}
