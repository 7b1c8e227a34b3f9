/*
 * Pairs the name of each shop window with the template that builds it; All is drawn from Entries,
 * so a window added there appears in both.
 */
namespace Code.Shop;

/// <summary>The windows of the shop.</summary>
public static class ShopTemplates
{
    public static IEnumerable<Template> All => Entries.Select(static window => window.Template);

    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.Shop, ShopPopupWindow.Template),
            new(Window.ShopTab, ShopTab.Template),
            new(Window.OfferInfoPopup, OfferInfoWindow.Template),
        ];
}
