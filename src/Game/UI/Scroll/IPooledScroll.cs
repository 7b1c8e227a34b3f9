namespace Code.UI.Scroll;

/// <summary>An endless sequence that scrolls.</summary>
public interface IPooledScroll
{
    /// <summary>Raised before the elements follow the plane.</summary>
    event Action? PreUpdate;

    /// <summary>In the order in which they lie on the plane.</summary>
    PooledElement[] GetElements();

    /// <summary>How far to the right of the middle an element lies.</summary>
    float GetOffset(PooledElement element);

    /// <summary>From one element to the next.</summary>
    float GetCellSpace();

    /// <summary>Begins at the line that holds this place of the sequence.</summary>
    void MoveToPage(int page);
}
