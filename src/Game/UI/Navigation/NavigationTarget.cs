namespace Code.UI.Element;

/// <summary>The window of a tab. All are there from the beginning, and one of them is to be seen.</summary>
public sealed class NavigationTarget : Component
{
    public event Action<NavigationTarget>? OnOpened,
        OnClosed;

    /// <summary>The tab to which it belongs.</summary>
    public string ID { get; set; } = "";

    public void Open()
    {
        Object.IsActive = true;
        OnOpened?.Invoke(this);
    }

    public void Close()
    {
        if (!Object.IsActive)
            return;
        Object.IsActive = false;
        OnClosed?.Invoke(this);
    }
}
