using Code.Core.Coins;
using Code.Services.Localization;

namespace Code.Shop;

/// <summary>Lays offers out as cards that sell them.</summary>
public sealed class OfferFactory(Container container, ICoinsHandler coins, ILocalization texts)
{
    /// <param name="template">How the card looks; that of the small shop, if nothing is said.</param>
    public OfferFacade Create(OfferDescriptor offer, Transform parent, Template? template = null)
    {
        var card = (template ?? OfferFacade.Template).Create(parent).Get<OfferFacade>()!;
        card.Show(offer, coins.GetPrice(offer.CoinPriceID ?? ""));
        container.InjectTree(card.Object);
        if (card.Name != null)
            texts.Write(card.Name, texts.GetLocalizedString(Goods.NameOf(offer)) ?? "");
        container.Create<Offer>(offer, card).Initialize();
        return card;
    }
}
