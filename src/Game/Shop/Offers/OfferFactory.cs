using Code.Core.Coins;

namespace Code.Shop;

/// <summary>Lays offers out as cards that sell them.</summary>
public sealed class OfferFactory(Container container, ICoinsHandler coins)
{
    public void Create(OfferDescriptor offer, Transform parent)
    {
        var card = OfferFacade.Template.Create(parent).Get<OfferFacade>()!;
        card.Show(offer, coins.GetPrice(offer.CoinPriceID ?? ""));
        container.InjectTree(card.Object);
        container.Create<Offer>(offer, card).Initialize();
    }
}
