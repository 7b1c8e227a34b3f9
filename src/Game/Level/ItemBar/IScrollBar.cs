namespace Code.UI.Element;

/// <summary>The bar with what is left to find.</summary>
public interface IScrollBar
{
    /// <summary>The cells by kind.</summary>
    IReadOnlyDictionary<string, IItemUI> Items { get; }

    /// <summary>Its children are the cells in the order in which they show.</summary>
    RectTransform GetTransform();

    /// <summary>The bar as a whole. What flies to a cell hangs here, so that it is not cut off.</summary>
    RectTransform GetPlaneTransform();

    /// <summary>Scrolls until a cell can be seen. Returns how far.</summary>
    float MoveRoot(Transform cell, float duration);
}
