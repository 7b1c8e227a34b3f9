using Code.Core;

namespace Code.UI.Element;

/// <summary>Tells the bar what happens in the level.</summary>
public interface IScrollBarEditor
{
    /// <summary>An item has landed in its cell.</summary>
    void RefreshBar(IPickableItem item);

    /// <summary>Lets the cells appear one after the other.</summary>
    void ShowAnimation();
}
