namespace Code.Shop;

/// <summary>The shop at home. A list that is longer than the screen scrolls.</summary>
public sealed class ShopTabFacade : Component
{
    public RectTransform Content = null!;

    /// <summary>Raised when the player comes to the shop.</summary>
    public event Action? Opened;

    protected override void OnEnabled() => Opened?.Invoke();
}
