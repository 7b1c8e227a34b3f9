using SkiaSharp;

namespace Code.UI.Windows;

/// <summary>
/// The window of a won level: big words, a photo of the place with a stamp, fireworks, and coins if there are any in the game.
/// </summary>
static class WinWindow
{
    static readonly SKColor Green = SKColor.Parse("#3f8f4a");

    public static readonly Template Plain = new(
        "windows/win",
        static root =>
        {
            var view = Build(root, new Clip(), "ui_continue");
            root.Add<TemplateContext>(context => context.Installers = [new WinData(), new WinInstaller(view)]);
        }
    );

    public static readonly Template WithCoins = new("windows/win_with_coins", BuildWithCoins);

    static void BuildWithCoins(SceneObject root)
    {
        var opening = new Clip();
        var view = Build(root, opening, "ui_collect");
        var coins = root.Add<WinWithCoinFacade>();
        EndWindow.Reward(root, coins, opening, (270, 1270, 540, 170));
        // In front of everything, since the coins fly as parts of it.
        EndWindow.Header(root, coins, opening);
        root.Add<TemplateContext>(context =>
            context.Installers = [
                new WinData(),
                new CoinAnimationData(),
                new WinWithCoinInstaller(view, coins, Path.Coin.Incomes.WinDefault),
            ]
        );
    }

    static WinUIFacade Build(SceneObject root, Clip opening, string leave)
    {
        var view = root.Add<WinUIFacade>();
        (var night, view.FireworksRoot) = EndWindow.Begin(root, opening, "ui_well_done");
        Photo(root, opening).Night = night;
        view.Complete = EndWindow.End(root, opening, leave);
        EndWindow.SetOff(view, opening);
        return view;
    }

    /// <summary>The photo sails in, and gets its stamp so firmly that it shakes.</summary>
    static WonPlace Photo(SceneObject root, Clip opening)
    {
        const float tilt = 2.5f;
        var card = root.Image(Art.Panel.Card, (210, 540, 660, 640)).Object;
        var place = card.Add<WonPlace>();
        place.Photo = PlacePhoto.Build(card, Art.PhotoFrame.Plain, (242, 572, 596, 456));
        place.Name = card.Label(Words.Plain(""), 540, 1102, 60, room: 580);
        var look = new Art.Stamp();
        Place at = Place.Around(842, 934, look.Size.Width, look.Size.Height);
        var stamp = place.Stamp = card.Image(look, at);
        place.Count = stamp.Object.Label(Words.Plain(""), look.Inside(at), 34, colour: Green);
        stamp.Transform.LocalAngle = -14;
        Vector2 home = card.Rect.AnchoredPosition;
        opening
            .Fade(card.Add<CanvasGroup>(), (.5f, 0), (.6f, 1))
            .Scale(card.Transform, (.5f, 1.3f), (.9f, 1f, Ease.Out))
            .Turn(card.Transform, (.5f, tilt + 8), (.9f, tilt, Ease.Back))
            .Fade(stamp.Object.Add<CanvasGroup>(), (1, 0), (1.06f, 1))
            .Scale(stamp.Transform, (1, 1.8f), (1.18f, 1f, Ease.In))
            .Move(card.Rect, (1.18f, home), (1.21f, Beside(6)), (1.26f, Beside(-5)), (1.31f, Beside(3)), (1.36f, home));
        return place;

        Vector2 Beside(float x) => home + new Vector2(x, -x / 2);
    }
}
