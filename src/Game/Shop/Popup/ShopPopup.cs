using Code.Logic;
using Code.Shop.Business;

namespace Code.Shop;

/// <summary>Leads the small shop: it closes when something was bought, or when the player has seen enough.</summary>
public sealed class ShopPopup(
    ShopPopupFacade facade,
    IOfferHandler handler,
    ShopAnalytics analytics,
    ShopPopupContext context,
    ILevel level
) : IInitializable
{
    CanvasGroup Hits => facade.PopUp.Window.Object.Get<CanvasGroup>()!;

    public void Initialize()
    {
        facade.PopUp.Window.Close!.Clicked += () => facade.PopUp.Close();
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
            facade.Refuse();
    }
}
