using Code.Core.Coins;
using Code.Installer;
using SkiaSharp;

namespace Code.UI.Windows;

/// <summary>
/// The window of a won level: big words, a photo of the place with a stamp, fireworks, and coins if there are any in the game.
/// </summary>
static class WinWindow
{
    const float RayTurnTime = 60;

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
        Reward(root, coins, opening);
        // In front of everything, since the coins fly as parts of it.
        Header(root, coins, opening);
        root.Add<TemplateContext>(context =>
            context.Installers = [new WinData(), new CoinAnimationData(), new WinWithCoinInstaller(view, coins)]
        );
    }

    static WinUIFacade Build(SceneObject root, Clip opening, string leave)
    {
        Sheet.AsScreen(root);
        var view = root.Add<WinUIFacade>();
        var night = root.Dusk(.8f).Object.Add<CanvasGroup>();
        var sky = root.Layer("Sky");
        Rays(sky);
        view.FireworksRoot = root.Layer("Fireworks").Rect;
        root.Group("Words", (90, 306, 900, 180))
            .Add<Cheer>(words => (words.TextId, words.Place, words.Delay) = ("ui_well_done", (90, 306, 900, 180), .15f));
        Photo(root, opening).Night = night.Object.Get<Frost>()!;
        view.Complete = root.Button(Art.Button.Main, (240, 1530, 600, 168), leave, letters: 78);
        opening
            .Fade(night, (0, 0), (.4f, 1, Ease.Out))
            .Fade(sky.Add<CanvasGroup>(), (.1f, 0), (.5f, 1, Ease.Out))
            .Scale(view.Complete.Transform, (1.45f, 0f), (1.75f, 1f, Ease.Back))
            .Call(.2f, view.StartFireworkTrigger)
            .Call(.45f, view.PlaySoundTrigger)
            .Call(1.3f, view.PostFireworkTrigger);
        root.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (opening, true));
        return view;
    }

    static void Rays(SceneObject sky)
    {
        var wheel = sky.Group("Wheel", Place.Around(540, 800, 0, 0));
        wheel.Across(
            new Art.Rays { Count = 16, Colour = Art.Rays.Night },
            static vista => Place.Around(540, 800, vista.Wide ? 3500 : 2100, vista.Wide ? 3500 : 2100)
        );
        wheel.Transform.SpinTo(360, RayTurnTime).With(Ease.Linear).Repeat(Loop.Restart);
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

    static void Header(SceneObject root, WinWithCoinFacade coins, Clip opening)
    {
        Place place = Place.Around(540, 72, 330, 84);
        var pill = root.Image(new Art.Stock(null), place);
        coins.HeaderCoinsRoot = pill.Object;
        coins.HeaderCoinCountText = pill.Object.Label(Words.Plain("0"), new Art.Stock(null).Inside(place), 44);
        coins.HeaderCoinsImage = pill.Object.Image(Art.Icons.Coin, Art.Stock.IconAt(place));
        Vector2 home = pill.Rect.AnchoredPosition;
        opening.Move(pill.Rect, (1.1f, home + new Vector2(0, 200)), (1.4f, home, Ease.Back));
        pill.Object.IsActive = false;
    }

    static void Reward(SceneObject root, WinWithCoinFacade coins, Clip opening)
    {
        var look = Art.Panel.Row with { Face = Art.Palette.Paper, Corner = 50, Drop = 14, Tone = 9 };
        var panel = root.Image(look, (270, 1270, 540, 170));
        coins.WidgetCoinsRoot = panel.Object;
        coins.WidgetCoinsImage = panel.Object.Image(Art.Icons.Coin, 430, 1352, 124);
        coins.WidgetCoinCountText = panel.Object.Label(Words.Plain(""), 594, 1352, 100, room: 260);
        opening.Scale(panel.Transform, (1.25f, 0f), (1.55f, 1f, Ease.Back));
        panel.Object.IsActive = false;
    }
}
