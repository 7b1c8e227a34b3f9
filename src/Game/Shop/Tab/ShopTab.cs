/*
 * Describes the shop's tab for the navigation bar and builds its screen: a list of offers under an
 * awning. Build makes the list and the navigation target first, because the installer it sets last
 * passes them on to the filler and to the reports.
 */
namespace Code.Shop;

/// <summary>The tab where coins and clips buy hints.</summary>
static class ShopTab
{
    const float Top = 290,
        Bottom = 1700;

    public static readonly Template Template = new("windows/shop", Build);

    public static NavigationTab Tab =>
        new(
            Path.UI.Tabs.Shop,
            Window.ShopTab,
            Art.Icons.Shop,
            Art.Panel.Tile(Art.Palette.Apricot),
            "tab_shop",
            Path.RemoteConfig.Keys.ShopNavOpen
        )
        {
            Place = 1,
        };

    /// <summary>A list that is longer than the screen scrolls.</summary>
    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        // The group is 1700 - 290 = 1410 high, and the list gets the group's full width of 1008.
        var offers = OfferList.Build(root.Group("Offers", (36, Top, 1008, Bottom - Top)), 1008);
        root.Across(new Art.Awning { Colour = Art.Palette.Apricot, Slant = 0 }, static vista => Art.Awning.Over(vista));
        var target = root.Add<NavigationTarget>();
        root.Add<TemplateContext>(context => context.Installers = [new ShopInstaller(offers, target)]);
    }
}
