namespace Code.Core.PvP;

static class GameRequestTemplate
{
    public static readonly Template Template = new("windows/duel", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((90, 440, 900, 1040), "ui_a_duel", Art.Palette.Coral, Art.Palette.Sky);
        var sheet = popUp.Window.Object;
        sheet.Image(new Art.Rays { Strength = .9f, Count = 16 }, 540, 800, 500);
        var opponent = PvPGameIconFacade.Build(sheet, Place.Around(540, 790, 300, 300));
        opponent.Flag = sheet.Group("Flag", Place.Around(654, 910, 104, 80)).Add<Image>();
        opponent.Flag.Fit = ImageFit.Inside;
        var words = sheet.Label(Words.Plain(""), Place.Around(540, 1034, 760, 150), 54, paragraph: true);
        words.Object.Add<OpponentMessageRequest>(view => view.Description = words);
        var wins = sheet.Stock(Art.Icons.Trophy, Place.Around(540, 1172, 330, 90), Words.Plain(""), 44).Amount;
        wins.Object.Add<OpponentProfileWinView>(view => view.Count = wins);
        var facade = root.Add<GameRequestFacade>(facade =>
        {
            facade.PopUp = popUp;
            facade.Agree = sheet.Button(new Art.Button(), (220, 1280, 640, 144), "ui_accept", 64);
        });
        root.Add<TemplateContext>(context => context.Installers = [new PvPGameRequestInstaller(opponent, facade)]);
    }
}
