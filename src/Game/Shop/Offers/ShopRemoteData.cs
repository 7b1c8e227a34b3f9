namespace Code.Shop;

/// <summary>How the shop presents itself, as the configuration says.</summary>
public sealed class ShopRemoteData
{
    /// <summary>Names the design of the cards.</summary>
    public string? Design;

    /// <summary>Whether the small shop in a level can grow into the list of all that can be had for a clip ...</summary>
    public bool EnableMoreOfferInShopPopup;

    /// <summary>... and whether that list has a button for the offers that it hides at first.</summary>
    public bool EnableFullOfferButtonInShopPopup;
}
