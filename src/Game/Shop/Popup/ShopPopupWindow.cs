/*
 * Builds the small shop's window as a tree of scene objects and hands its parts to the components
 * that drive it. Build adds the facade first, because Wanted and All fill in its fields, and only
 * then the transitions, which read the offer list that All has stored there. Both layers lie on
 * one masked paper, so that growing can slide one out while the other slides in.
 */
namespace Code.Shop;

static class ShopPopupWindow
{
    public static readonly Template Template = new("windows/level_shop", Build);

    /// <summary>
    /// Left, top, width and height, so the lower edge lies at 1000 + 800 = 1800. The transitions
    /// get the same value and keep that edge in place while the window grows.
    /// </summary>
    static readonly Place Frame = (60, 1000, 960, 800);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp(Frame, Words.Plain(" "), Art.Palette.Apricot, Art.Palette.Sea);
        // What comes and goes when the shop grows is only seen between the awning and the window's lower edge.
        var paper = popUp.Window.Object.Layer("Paper");
        paper.Rect.Stretch(8, 24, 8, 108);
        paper.Add<RectMask>();
        var view = root.Add<ShopPopupFacade>(view => (view.PopUp, view.SlimHeight) = (popUp, 660));
        var basic = Wanted(paper, view);
        var all = All(paper, view);
        root.Add<ShopPopupTweenTransitions>(moves =>
        {
            (moves.Frame, moves.PopupRoot) = (Frame, popUp.Window.Rect);
            (moves.BasicContentRoot, moves.AllOffersRoot, moves.AllOffers) = (basic.Rect, all.Rect, view.AllOffers);
        });
        root.Add<TemplateContext>(context => context.Installers = [new ShopPopupInstaller(view)]);
    }

    /// <summary>What was asked for, how many coins there are for it, and the way to more.</summary>
    static SceneObject Wanted(SceneObject paper, ShopPopupFacade view)
    {
        var wanted = paper.Layer("Wanted");
        view.Description = wanted.Label(Words.Plain(""), 540, 1146, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 860);
        var offers = wanted.Group("Offers", (110, 1200, 860, 400));
        offers.Add<LineLayout>(line => line.Spacing = 28);
        // ShopPopupOffers creates its cards under this transform, at most two: one for a clip and
        // one for coins.
        view.Offers = offers.Transform;
        var foot = wanted.Group("Foot", (110, 1630, 860, 130));
        foot.Add<LineLayout>(line => line.Spacing = 40);
        Place pill = Place.Around(540, 1695, 330, 84);
        view.CoinsCounter = foot.Image(new Art.Stock(Art.Icons.Coin), pill);
        var amount = view.CoinsCounter.Object.Label(Words.Plain("0"), new Art.Stock(null).Inside(pill), 44);
        amount.Object.Add<StockCounter>(counter => (counter.Type, counter.Amount) = (HintType.Coin, amount));
        view.MoreButton = foot.Button(Art.Button.Quiet, Place.Around(540, 1695, 444, 118), "ui_more_offers", 48);
        return wanted;
    }

    /// <summary>Waits above the window until the shop grows.</summary>
    static SceneObject All(SceneObject paper, ShopPopupFacade view)
    {
        var all = paper.Layer("All");
        all.Label("ui_clip_each", 540, 1146, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 860);
        var list = all.Layer("List");
        // These insets and the paper's add up to the Rim of the transitions, 24 + 108 + 40 + 92 =
        // 264, and leave 960 - 16 - 64 = 880 for the list's width, so they have to change
        // together.
        list.Rect.Stretch(32, 40, 32, 92);
        view.AllOffers = OfferList.Build(list, 880);
        var last = new SceneObject("More", view.AllOffers.Transform) { IsActive = false };
        Sheet.AsPart(last, 880, 140);
        view.FullOfferButton = last.Button(Art.Button.Quiet, Place.Around(440, 68, 444, 118), "ui_more_offers", 48);
        all.IsActive = false;
        return all;
    }
}
