namespace Code.UI.Element;

/// <summary>Tells the bar what happens in the level.</summary>
public interface IScrollBarEditor
{
    /// <summary>An item has landed in its cell, or so many of its kind at once.</summary>
    void RefreshBar(IPickableItem item, int count = 1);

    /// <summary>Lets the cells appear one after the other.</summary>
    void ShowAnimation();
}
