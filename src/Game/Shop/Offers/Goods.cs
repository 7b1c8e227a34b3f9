namespace Code.Shop;

/// <summary>What the things that the shop sells look like, and how they are called.</summary>
static class Goods
{
    /// <summary>From so many on, they come in a crate.</summary>
    const int Crate = 10;

    /// <summary>The text that names them. With "_does" behind it, it says what they are good for.</summary>
    public static string NameOf(OfferItemType type) =>
        type switch
        {
            OfferItemType.HintMagnifier => "ui_magnifier",
            OfferItemType.HintMagnet => "ui_magnet",
            OfferItemType.HintCompass => "ui_compass",
            OfferItemType.HintTimer => "ui_timer",
            _ => "ui_coins",
        };

    /// <summary>The text that names a whole offer.</summary>
    public static string NameOf(OfferDescriptor offer) =>
        offer.Type switch
        {
            OfferType.Item => NameOf(offer.Items[0].Type),
            OfferType.BundleSmall or OfferType.BundleMedium => "ui_explorers_bag",
            OfferType.BundleLarge or OfferType.BundleExtraLarge => "ui_captains_chest",
            _ => "ui_free_coins",
        };

    public static Art.Supply PictureOf(OfferItemType type, int count) =>
        new(
            IconOf(type),
            count == 1 ? Art.Amount.One
                : count < Crate ? Art.Amount.Some
                : Art.Amount.Many
        );

    public static Art.Icon IconOf(OfferItemType type) =>
        type switch
        {
            OfferItemType.HintMagnifier => Art.Icons.Magnifier,
            OfferItemType.HintMagnet => Art.Icons.Magnet,
            OfferItemType.HintCompass => Art.Icons.Compass,
            OfferItemType.HintTimer => Art.Icons.Timer,
            _ => Art.Icons.Coin,
        };
}
