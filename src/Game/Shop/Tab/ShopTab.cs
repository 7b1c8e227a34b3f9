using Code.Data;
using Code.UI.Element;
using Code.UI.Windows;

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

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        var view = root.Group("Offers", (36, Top, 1008, Bottom - Top));
        view.Add<Blocker>();
        var list = new SceneObject("Content", view.Transform);
        Sheet.AsPart(list, 1008, 0);
        var content = list.Rect;
        content.Pivot = content.AnchorMin = content.AnchorMax = new(.5f, 1);
        view.Add<ScrollRect>(scroll => (scroll.Content, scroll.IsHorizontal, scroll.IsVertical) = (content, false, true));
        view.Add<RectMask>();
        root.Across(new Art.Awning { Colour = Art.Palette.Apricot, Slant = 0 }, static vista => Art.Awning.Over(vista));
        var tab = root.Add<ShopTabFacade>(tab => tab.Content = content);
        var target = root.Add<NavigationTarget>();
        root.Add<TemplateContext>(context => context.Installers = [new ShopInstaller(tab, target)]);
    }
}
