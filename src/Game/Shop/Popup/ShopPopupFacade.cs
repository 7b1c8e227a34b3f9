namespace Code.Shop;

/// <summary>The small shop that opens over a level when a hint has run out.</summary>
public sealed class ShopPopupFacade : Component
{
    ILocalization _texts = null!;

    public PopUp PopUp = null!;
    public Label Description = null!;

    /// <summary>How many coins the player has; hidden where there are none in the game.</summary>
    public Image CoinsCounter = null!;

    /// <summary>Lets the shop grow.</summary>
    public Button MoreButton = null!;

    /// <summary>What was asked for.</summary>
    public Transform Offers = null!;

    /// <summary>All that can be had for a clip, once the shop has grown.</summary>
    public OfferList AllOffers = null!;

    /// <summary>Ends that list, and adds what it hides at first.</summary>
    public Button FullOfferButton = null!;

    /// <summary>The window's height if there is nothing below the offers.</summary>
    public float SlimHeight;

    /// <summary>It is no longer about one kind of hint.</summary>
    public void TellAboutAll() => _texts.Write(PopUp.Window.Title, "ui_free_offers");

    void Construct(ShopPopupContext context, ILocalization texts)
    {
        _texts = texts;
        string name = Goods.NameOf(context.ItemType ?? OfferItemType.None);
        texts.Write(PopUp.Window.Title, name);
        texts.Write(Description, name + "_does");
    }
}
