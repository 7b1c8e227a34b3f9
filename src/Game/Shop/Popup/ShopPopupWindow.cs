using Code.Core;
using Code.Installer;
using Code.UI.Element;

namespace Code.Shop;

static class ShopPopupWindow
{
    public static readonly Template Template = new("windows/level_shop", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((60, 1000, 960, 800), Words.Plain(" "), Art.Palette.Apricot, Art.Palette.Sea);
        var sheet = popUp.Window.Object;
        var view = root.Add<ShopPopupFacade>(view =>
        {
            view.PopUp = popUp;
            view.Description = sheet.Label(Words.Plain(""), 540, 1146, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 860);
            var offers = sheet.Group("Offers", (110, 1200, 860, 400));
            offers.Add<LineLayout>(line => line.Spacing = 28);
            view.Offers = offers.Transform;
            Place pill = Place.Around(540, 1698, 330, 84);
            view.CoinsCounter = sheet.Image(new Art.Stock(Art.Icons.Coin), pill);
            var amount = view.CoinsCounter.Object.Label(Words.Plain("0"), new Art.Stock(null).Inside(pill), 44);
            amount.Object.Add<StockCounter>(counter => (counter.Type, counter.Amount) = (HintType.Coin, amount));
        });
        root.Add<TemplateContext>(context => context.Installers = [new ShopPopupInstaller(view)]);
    }
}
