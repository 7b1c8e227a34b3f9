namespace Code.Shop;

/// <summary>Fills the list into which the small shop grows: with all that can be had for a clip and helps in this level.</summary>
/// <param name="timer">Only levels with a clock have one.</param>
public sealed class ShopPopupMoreOffersFiller(
    ShopPopupFacade facade,
    Offer.Factory factory,
    ShopRemoteData shop,
    OfferDescriptor[] offers,
    ITimerHint? timer
)
{
    readonly List<Offer> _hidden = [];

    /// <summary>Raised when the offers have been added that were hidden at first.</summary>
    public event Action? OnShowAll;

    OfferList List => facade.AllOffers;

    SceneObject Last => facade.FullOfferButton.Transform.Parent!.Object;

    /// <returns>Whether there is anything.</returns>
    public bool Fill()
    {
        foreach (var descriptor in offers.Where(IsWanted))
        {
            var offer = factory.Create(descriptor, List.Transform);
            if (!descriptor.IsHide)
                continue;
            offer.Hide();
            _hidden.Add(offer);
        }
        Last.Transform.MoveToFront();
        Last.IsActive = shop is { EnableMoreOfferInShopPopup: true, EnableFullOfferButtonInShopPopup: true } && _hidden.Count > 0;
        facade.FullOfferButton.Clicked += ShowAll;
        List.Lay();
        return List.Rect.Height > 0;
    }

    bool IsWanted(OfferDescriptor offer) =>
        offer.GetOfferFlow() == OfferRequestFlow.Rewarded
        && (timer != null || Array.Exists(offer.Items, static item => item.Type != OfferItemType.HintTimer));

    void ShowAll()
    {
        Last.IsActive = false;
        foreach (var offer in _hidden)
            offer.Show();
        List.Lay();
        OnShowAll?.Invoke();
    }
}
