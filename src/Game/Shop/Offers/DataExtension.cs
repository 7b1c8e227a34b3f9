namespace Code.Shop;

public static class DataExtension
{
    const int Hints = 15;

    /// <summary>Offers from the configuration. What holds nothing, or has no price, cannot be sold.</summary>
    public static OfferDescriptor[] GetOffers(this IRemoteConfig config, string key) =>
        [
            .. (config.Get<OfferDescriptor[]>(key) ?? []).Where(static offer =>
                offer.Items is { Length: > 0 } && offer.GetOfferFlow() != OfferRequestFlow.Unknown
            ),
        ];

    /// <summary>The same things as the shop names them. What it does not sell is left out.</summary>
    public static OfferItemType ToOffer(this HintType hints) =>
        (OfferItemType)((int)hints & Hints) | (hints.HasFlag(HintType.Coin) ? OfferItemType.HintCoins : 0);

    /// <summary>The same things as the player's stock names them.</summary>
    public static HintType ToHint(this OfferItemType items) =>
        (HintType)((int)items & Hints) | (items.HasFlag(OfferItemType.HintCoins) ? HintType.Coin : 0);

    /// <summary>How an offer is paid for. A clip goes before coins.</summary>
    public static OfferRequestFlow GetOfferFlow(this OfferDescriptor offer) =>
        !string.IsNullOrEmpty(offer.RewardedPlacement) ? OfferRequestFlow.Rewarded
        : !string.IsNullOrEmpty(offer.CoinPriceID) ? OfferRequestFlow.Coins
        : OfferRequestFlow.Unknown;
}
