using Code.UI.Windows;

namespace Code.Shop;

/// <summary>The windows of the shop.</summary>
public static class ShopTemplates
{
    public static IEnumerable<Template> All => [ShopPopupWindow.Template, OfferInfoWindow.Template, ShopTab.Template];

    /// <summary>Which of them is which window.</summary>
    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.Shop, new(new(ShopPopupWindow.Template.Key))),
            new(Window.ShopTab, new(new(ShopTab.Template.Key))),
            new(Window.OfferInfoPopup, new(new(OfferInfoWindow.Template.Key))),
        ];
}
