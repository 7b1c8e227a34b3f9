namespace Code.UI.Scroll;

/// <summary>The parts of a scroll.</summary>
public sealed class PooledScrollFacade : Component
{
    /// <summary>In which the plane moves.</summary>
    public RectTransform Scroll = null!;

    /// <summary>Carries the elements.</summary>
    public RectTransform Plane = null!;

    /// <summary>As large as what must be filled with elements.</summary>
    public RectTransform ViewArea = null!;

    public PooledScrollInputFacade Input = null!;

    /// <summary>Lays the elements out on the plane.</summary>
    public GridLayout Grid = null!;

    public Direction Direction;

    /// <summary>
    /// How far the first element lies before the place where it can rest: with some room here, those that rest in the middle have
    /// a neighbour on each side.
    /// </summary>
    public float Lead;

    /// <summary>
    /// The template of an element: an object with a <see cref="PooledElement"/> and its <see cref="IElement"/>.
    /// </summary>
    public ContentReference Element = null!;
}
