/*
 * Creates a card for each configured offer, then lays out the list once all of them are in it.
 * Where a card has a discount label, the offer's coin price is set against the sum of its items at
 * their single prices.
 */
using System.Globalization;

namespace Code.Shop;

/// <summary>Fills the shop with all that the configuration offers, in its order.</summary>
public sealed class ShopOffersFiller(OfferList list, Offer.Factory factory, ICoinsHandler coins, OfferDescriptor[] offers)
    : IInitializable
{
    public void Initialize()
    {
        foreach (var offer in offers)
        {
            var card = factory.Create(offer, list.Transform).Facade;
            if (card.Discount != null)
                ShowDiscount(card.Discount, offer);
        }
        list.Lay();
    }

    /// <summary>Compared with the same things, bought one by one.</summary>
    void ShowDiscount(Label discount, OfferDescriptor offer)
    {
        // With 10 pieces at 50 coins each and a price of 400, single is 500 and less is 100 * (500
        // - 400) / 500 = 20. If either sum is 0 there is nothing to compare, and less stays 0.
        int single = offer.Items.Sum(item => item.Count * PriceOf(item.Type)),
            price = coins.GetPrice(offer.CoinPriceID ?? ""),
            less = single > 0 && price > 0 ? (int)MathF.Round(100f * (single - price) / single) : 0;
        // The label's parent is switched as well, so the whole badge goes when nothing is saved.
        discount.Transform.Parent!.Object.IsActive = less > 0;
        discount.Text = string.Format(CultureInfo.InvariantCulture, "-{0} %", less);
    }

    /// <summary>
    /// Coins for one piece, from the first priced single offer of that type, or 0 if there is none.
    /// The division drops the remainder: 100 coins for 3 pieces give 33.
    /// </summary>
    int PriceOf(OfferItemType type) =>
        offers
            .Where(offer =>
                offer.Type == OfferType.Item && offer.Items[0].Type == type && !string.IsNullOrEmpty(offer.CoinPriceID)
            )
            .Select(offer => coins.GetPrice(offer.CoinPriceID!) / Math.Max(1, offer.Items[0].Count))
            .FirstOrDefault();
}
