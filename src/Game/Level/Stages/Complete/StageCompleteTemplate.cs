using SkiaSharp;

namespace Code.UI.StageComplete;

/// <summary>A small sheet with a stamp and coins. The purse hangs above it.</summary>
static class StageCompleteTemplate
{
    /// <summary>Seconds until everything was seen.</summary>
    const float Seen = 1.2f;

    static readonly SKColor Green = SKColor.Parse("#3f8f4a");

    public static readonly Template Template = new("windows/stage_complete", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((150, 630, 780, 780), "ui_well_done", Art.Palette.Sun, Art.Palette.Sea, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(new Art.Rays { Strength = .8f }, 540, 890, 400);
        Stamp(sheet, popUp.Window.Title);
        var view = root.Add<StageCompleteFacade>(view =>
        {
            view.PopUp = popUp;
            view.ButtonDescriptionContainer = sheet.Label("ui_take_breath", 540, 1122, 56, room: 640).Object;
            view.Continue = sheet.Button(new Art.Button(), (220, 1234, 640, 130), "ui_search_on", 60);
        });
        Reward(sheet, view);
        // In front of everything, since the coins fly as parts of it.
        Purse(root, view);
        var watch = new Clip().Call(Seen, view.CoinCollect);
        root.Add<ClipPlayer>(player => (player.Clip, player.PlaysAtOnce) = (watch, true));
        root.Add<TemplateContext>(context => context.Installers = [new StageCompleteInstaller(view)]);
    }

    static void Stamp(SceneObject sheet, Label title)
    {
        var look = new Art.Stamp();
        var place = Place.Around(540, 890, 268, 268);
        var stamp = sheet.Image(look, place);
        stamp.Object.Add<StageStamp>(words =>
            (words.Title, words.Count) = (title, stamp.Object.Label(Words.Plain(""), look.Inside(place), 38, colour: Green))
        );
        stamp.Transform.LocalAngle = 8;
    }

    static void Reward(SceneObject sheet, StageCompleteFacade view)
    {
        var panel = sheet.Image(Art.Panel.Row with { Corner = 46 }, (350, 1062, 380, 124)).Object;
        view.WidgetCoinContainer = panel;
        view.WidgetCoin = panel.Image(Art.Icons.Coin, 452, 1122, 92);
        view.AddCoin = panel.Label(Words.Plain(""), 592, 1122, 72, room: 180);
        panel.IsActive = false;
    }

    static void Purse(SceneObject root, StageCompleteFacade view)
    {
        Place place = Place.Around(540, 444, 330, 84);
        var pill = root.Image(new Art.Stock(null), place).Object;
        view.HeaderCoinContainer = pill;
        view.TotalCoin = pill.Label(Words.Plain("0"), new Art.Stock(null).Inside(place), 44);
        view.HeaderCoin = pill.Image(Art.Icons.Coin, Art.Stock.IconAt(place));
        pill.IsActive = false;
    }
}
