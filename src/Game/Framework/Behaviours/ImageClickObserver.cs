namespace Code.Utility;

/// <summary>Tells taps on a picture of the interface from the beginning of a swipe.</summary>
public sealed class ImageClickObserver : Component, IPointerDown, IPointerUp
{
    /// <summary>How far the pointer may travel along either axis.</summary>
    const float Tolerance = 25;

    Vector2 _startPosition;

    public event Action? Click;

    void IPointerDown.OnPointerDown(PointerData pointer) => _startPosition = pointer.Position;

    void IPointerUp.OnPointerUp(PointerData pointer)
    {
        var way = Vector2.Abs(pointer.Position - _startPosition);
        if (way.X < Tolerance && way.Y < Tolerance && !pointer.IsDragging)
            Click?.Invoke();
    }
}
