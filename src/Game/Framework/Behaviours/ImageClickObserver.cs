namespace Code.Utility;

/// <summary>Tells taps on a picture of the interface from the beginning of a swipe.</summary>
public sealed class ImageClickObserver : Component, IPointerDown, IPointerUp
{
    Vector2 _startPosition;

    public event Action? Click;

    void IPointerDown.OnPointerDown(PointerData pointer) => _startPosition = pointer.Position;

    void IPointerUp.OnPointerUp(PointerData pointer)
    {
        var way = Vector2.Abs(pointer.Position - _startPosition);
        if (way.X < Constant.ClickTolerance && way.Y < Constant.ClickTolerance && !pointer.IsDragging)
            Click?.Invoke();
    }
}
