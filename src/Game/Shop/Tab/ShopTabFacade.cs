namespace Code.Shop;

/// <summary>The shop at home. A list that is longer than the screen scrolls.</summary>
public sealed class ShopTabFacade : Component
{
    public RectTransform Content = null!;
}
