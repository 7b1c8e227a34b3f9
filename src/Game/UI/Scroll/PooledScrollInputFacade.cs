namespace Code.UI.Scroll;

/// <summary>Tells what pointers do to a scroll.</summary>
public sealed class PooledScrollInputFacade : Component, IDrag, IWheel
{
    public event Action<PointerData>? BeginDrag,
        Drag,
        EndDrag,
        Wheel;

    void IDrag.OnBeginDrag(PointerData pointer) => BeginDrag?.Invoke(pointer);

    void IDrag.OnDrag(PointerData pointer) => Drag?.Invoke(pointer);

    void IDrag.OnEndDrag(PointerData pointer) => EndDrag?.Invoke(pointer);

    void IWheel.OnWheel(PointerData pointer) => Wheel?.Invoke(pointer);
}
