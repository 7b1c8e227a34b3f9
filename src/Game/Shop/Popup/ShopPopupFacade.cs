using Code.Services.Localization;

namespace Code.Shop;

/// <summary>The small shop that opens over a level when a hint has run out.</summary>
public sealed class ShopPopupFacade : Component
{
    const float BlushTime = .25f;

    public PopUp PopUp = null!;
    public Label Description = null!;

    /// <summary>How many coins the player has; hidden where there are none in the game.</summary>
    public Image CoinsCounter = null!;

    public Transform Offers = null!;

    /// <summary>Shows on the player's coins that they are too few.</summary>
    public void Refuse()
    {
        Tween.CompleteAll(CoinsCounter);
        CoinsCounter.ColourTo(Art.Palette.Rose, BlushTime).Repeat(Loop.YoYo, 2);
        CoinsCounter.Transform.Shake(BlushTime * 2, 14, 14).Of(CoinsCounter);
    }

    void Construct(ShopPopupContext context, ILocalization texts)
    {
        string name = Goods.NameOf(context.ItemType ?? OfferItemType.None);
        texts.Write(PopUp.Window.Title, texts.GetLocalizedString(name) ?? "");
        texts.Write(Description, texts.GetLocalizedString(name + "_does") ?? "");
    }
}
