namespace Code.UI.Element;

/// <summary>The cell of one kind of item in the bar.</summary>
public interface IItemUI
{
    /// <summary>An item is on its way to it.</summary>
    bool IsTarget { set; }

    /// <summary>One of two is chosen.</summary>
    bool IsChosen { set; }

    void UpdateText(int total, int hidden);

    void SetupCompleteState();

    void CreateCompleteFX();

    /// <summary>Shows the kind; found items fly there.</summary>
    Image GetItemImage();

    RectTransform GetTransform();

    /// <summary>The content of the cell, which moves inside it.</summary>
    RectTransform GetRoot();

    CanvasGroup GetCanvasGroup();
}
