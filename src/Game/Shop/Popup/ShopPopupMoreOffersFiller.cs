namespace Code.Shop;

/// <summary>Fills the list into which the small shop grows: with all that can be had for a clip.</summary>
public sealed class ShopPopupMoreOffersFiller(OfferList list, Offer.Factory factory, ShopRemoteData shop, OfferDescriptor[] offers)
{
    readonly List<Offer> _hidden = [];

    /// <summary>Raised when the offers have been added that were hidden at first.</summary>
    public event Action? OnShowAll;

    /// <returns>Whether there is anything.</returns>
    public bool Fill()
    {
        foreach (var descriptor in offers.Where(static offer => offer.GetOfferFlow() == OfferRequestFlow.Rewarded))
        {
            var offer = factory.Create(descriptor, list.Transform);
            if (!descriptor.IsHide)
                continue;
            offer.Hide();
            _hidden.Add(offer);
        }
        if (shop is { EnableMoreOfferInShopPopup: true, EnableFullOfferButtonInShopPopup: true } && _hidden.Count > 0)
            AddMoreButton();
        list.Lay();
        return list.Rect.Height > 0;
    }

    void AddMoreButton()
    {
        var last = new SceneObject("More", list.Transform);
        Sheet.AsPart(last, list.Rect.Width, 140);
        var more = last.Button(Art.Button.Quiet, Place.Around(last.Rect.Width / 2, 68, 444, 118), "ui_more_offers", 48);
        more.Clicked += () =>
        {
            last.IsActive = false;
            foreach (var offer in _hidden)
                offer.Show();
            list.Lay();
            OnShowAll?.Invoke();
        };
    }
}
