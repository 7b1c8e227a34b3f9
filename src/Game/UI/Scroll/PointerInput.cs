/*
 * Ties the four pointer events of the input facade to four methods that a subclass fills in, from
 * Initialize until Dispose.
 */
namespace Code.UI.Scroll;

/// <summary>Hears what pointers do to a scroll.</summary>
public abstract class PointerInput(PooledScrollInputFacade input) : IInitializable, IDisposable
{
    public void Initialize()
    {
        input.BeginDrag += StartMoving;
        input.Drag += Moving;
        input.EndDrag += StopMoving;
        input.Wheel += Turn;
    }

    /// <summary>
    /// Takes off the same four handlers, so that a facade that lives longer no longer calls this
    /// object.
    /// </summary>
    public void Dispose()
    {
        input.BeginDrag -= StartMoving;
        input.Drag -= Moving;
        input.EndDrag -= StopMoving;
        input.Wheel -= Turn;
    }

    protected abstract void StartMoving(PointerData pointer);

    protected abstract void Moving(PointerData pointer);

    protected abstract void StopMoving(PointerData pointer);

    /// <summary>The wheel turns over it.</summary>
    protected abstract void Turn(PointerData pointer);
}
