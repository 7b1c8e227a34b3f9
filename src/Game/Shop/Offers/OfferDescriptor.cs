namespace Code.Shop;

/// <summary>Something that the shop sells, as the configuration describes it.</summary>
public record struct OfferDescriptor()
{
    /// <summary>Names the clip that pays for it, if one does.</summary>
    public string? RewardedPlacement;

    /// <summary>Names its price in coins, if it is paid with coins.</summary>
    public string? CoinPriceID;

    public OfferType Type;
    public OfferItemDescriptor[] Items = [];

    /// <summary>Shown only to those who ask for all offers.</summary>
    public bool IsHide;
}

/// <summary>So many things of a kind.</summary>
public record struct OfferItemDescriptor(OfferItemType Type, int Count);
