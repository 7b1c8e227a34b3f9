namespace Code.Shop;

/// <summary>What kind of card shows an offer. The configuration names them by their numbers.</summary>
public enum OfferType
{
    Item = 0,
    BundleSmall = 1,
    BundleMedium = 2,
    BundleLarge = 3,
    BundleExtraLarge = 4,
    CoinFree = 7,
    CoinXS = 8,
    CoinS = 9,
    CoinM = 10,
    CoinL = 11,
    CoinXL = 12,
    CoinXXL = 13,
}
