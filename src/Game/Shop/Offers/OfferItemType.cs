namespace Code.Shop;

/// <summary>What the shop sells, combinable. Hints have the same numbers as their kinds.</summary>
[Flags]
public enum OfferItemType
{
    None = 0,
    HintMagnifier = 1,
    HintMagnet = 2,
    HintCompass = 4,
    HintTimer = 8,
    HintCoins = 16,
}
