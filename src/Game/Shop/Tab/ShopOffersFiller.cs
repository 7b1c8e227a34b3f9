using System.Globalization;
using Code.Core.Coins;

namespace Code.Shop;

/// <summary>Fills the shop: single things in rows of four, and packs over the whole width, in the order of the configuration.</summary>
public sealed class ShopOffersFiller(ShopTabFacade facade, OfferFactory factory, ICoinsHandler coins, OfferDescriptor[] offers)
    : IInitializable
{
    const int InRow = 4;

    const float Gap = 15;

    public void Initialize()
    {
        float y = 0;
        int inRow = 0;
        float rowHeight = 0;
        foreach (var offer in offers)
        {
            bool isSingle = offer.Type == OfferType.Item;
            if (inRow == InRow || !isSingle && inRow > 0)
                (y, inRow) = (y + rowHeight + Gap, 0);
            var card = factory.Create(offer, facade.Content, TemplateOf(offer.Type));
            Sheet.Lay(card.Rect, (inRow * (card.Rect.Width + Gap), y, card.Rect.Width, card.Rect.Height));
            rowHeight = card.Rect.Height;
            if (isSingle)
                inRow++;
            else
            {
                ShowDiscount(card, offer);
                y += rowHeight + Gap;
            }
        }
        if (inRow > 0)
            y += rowHeight + Gap;
        facade.Content.Height = y;
    }

    static Template TemplateOf(OfferType type) =>
        type switch
        {
            OfferType.Item => OfferFacade.Single,
            OfferType.BundleSmall or OfferType.BundleMedium => OfferFacade.Pack,
            OfferType.BundleLarge or OfferType.BundleExtraLarge => OfferFacade.LargePack,
            _ => OfferFacade.FreePack,
        };

    /// <summary>Compared with the same things, bought one by one.</summary>
    void ShowDiscount(OfferFacade card, OfferDescriptor offer)
    {
        int single = offer.Items.Sum(item => item.Count * PriceOf(item.Type)),
            price = coins.GetPrice(offer.CoinPriceID ?? ""),
            less = single > 0 && price > 0 ? (int)MathF.Round(100f * (single - price) / single) : 0;
        card.Discount!.Transform.Parent!.Object.IsActive = less > 0;
        card.Discount.Text = string.Format(CultureInfo.InvariantCulture, "-{0} %", less);
    }

    int PriceOf(OfferItemType type) =>
        offers
            .Where(offer => offer.Type == OfferType.Item && offer.Items[0].Type == type && !string.IsNullOrEmpty(offer.CoinPriceID))
            .Select(offer => coins.GetPrice(offer.CoinPriceID!) / Math.Max(1, offer.Items[0].Count))
            .FirstOrDefault();
}
