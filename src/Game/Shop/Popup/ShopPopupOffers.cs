namespace Code.Shop;

/// <summary>Puts on sale what was asked for: once for a clip, and once for coins if there are any in the game.</summary>
public sealed class ShopPopupOffers(
    ShopPopupFacade facade,
    ShopPopupContext context,
    CoinsRemoteData coins,
    Offer.Factory factory,
    OfferDescriptor[] offers
) : IInitializable
{
    public void Initialize()
    {
        foreach (var offer in Choose())
            factory.Create(offer, facade.Offers);
    }

    IEnumerable<OfferDescriptor> Choose()
    {
        var wanted = offers.Where(IsWanted).ToArray();
        // An offer with both prices can be had for either, so each card keeps only its own.
        return wanted
            .Where(offer => !string.IsNullOrEmpty(offer.RewardedPlacement))
            .Take(1)
            .Select(offer => offer with { CoinPriceID = null })
            .Concat(
                wanted
                    .Where(offer => coins.IsEnable && !string.IsNullOrEmpty(offer.CoinPriceID))
                    .Take(1)
                    .Select(offer => offer with { RewardedPlacement = null })
            );
    }

    bool IsWanted(OfferDescriptor offer) =>
        offer.Type == context.OfferType
        && (
            offer.Type != OfferType.Item
            || offer.Items.Aggregate(OfferItemType.None, (all, item) => all | item.Type) == context.ItemType
        );
}
