namespace Code.Shop;

/// <summary>
/// Leads the small shop: it closes when something was bought, or when the player has seen enough. Who wants more, or has too few
/// coins, sees what can be had for a clip.
/// </summary>
public sealed class ShopPopup(
    ShopPopupFacade facade,
    ShopPopupMoreOffersFiller more,
    ITransitionsController transitions,
    IOfferHandler handler,
    ShopAnalytics analytics,
    ShopPopupContext context,
    ILevel level
) : IInitializable
{
    bool _isExpanded;

    CanvasGroup Hits => facade.PopUp.Window.Object.Get<CanvasGroup>()!;

    public void Initialize()
    {
        facade.PopUp.Window.Close!.Clicked += () => facade.PopUp.Close();
        facade.MoreButton.Clicked += Expand;
        more.OnShowAll += () => transitions.PlayAsync(Path.UI.Transitions.ShowMore).Forget();
        handler.OnRequest += _ => Hits.TakesHits = false;
        handler.OnRequestResult += OnRequestResult;
        analytics.Open(context.Placement, level.GetID());
    }

    void OnRequestResult(OfferDescriptor offer, OfferRequestResult result)
    {
        Hits.TakesHits = true;
        if (result.Status == OfferRequestResultStatus.Successful)
            facade.PopUp.Close();
        else if (result.Status == OfferRequestResultStatus.NotEnoughCoins)
            Expand();
    }

    void Expand()
    {
        if (_isExpanded || !more.Fill())
            return;
        _isExpanded = true;
        facade.TellAboutAll();
        analytics.Open(Path.Analytic.Value.ShopPlacement.MaximizedFromMinimizedStore, level.GetID());
        ExpandAsync().Forget();
    }

    async Task ExpandAsync()
    {
        Hits.TakesHits = false;
        await transitions.PlayAsync(Path.UI.Transitions.Expand);
        Hits.TakesHits = true;
    }
}
