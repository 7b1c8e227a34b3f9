namespace Roamly.Engine;

/// <summary>
/// A component that wants to know when the pointer is pressed on its object's collider, and released over it again. The interface
/// doesn't hold these back: whoever minds asks <see cref="Input.IsCovered"/>.
/// </summary>
public interface IPressTarget
{
    void OnPointerPressed();

    void OnPointerReleased();
}
