using System.Numerics;

namespace Roamly.Engine;

// The events of pointers. One goes to the foremost graphic that takes hits, and from there up to the first object that has a
// component with the handler; all its components with it are called.

/// <summary>Comes over the object or something below it.</summary>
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

/// <summary>Goes to what was pressed, wherever the pointer is now, and before the click.</summary>
public interface IPointerUp
{
    void OnPointerUp(PointerData pointer);
}

/// <summary>Released on what was pressed, without a drag of something around it.</summary>
public interface IPointerClick
{
    void OnPointerClick(PointerData pointer);
}

/// <summary>Moves with a pointer that was pressed on it.</summary>
public interface IDrag
{
    /// <summary>Whether it takes a drag that begins in this direction; if not, somebody further up may.</summary>
    bool WantsDrag(Vector2 direction) => true;

    void OnBeginDrag(PointerData pointer) { }

    void OnDrag(PointerData pointer);

    void OnEndDrag(PointerData pointer) { }
}

/// <summary>The wheel turns over it.</summary>
public interface IWheel
{
    void OnWheel(PointerData pointer);
}

/// <summary>Pressed by a key.</summary>
public interface ISubmit
{
    void OnSubmit();
}
