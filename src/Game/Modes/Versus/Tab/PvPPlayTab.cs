namespace Code.Core.PvP;

/// <summary>The tab: a framed field with the player on one side, and somebody still unknown on the other.</summary>
static class PvPPlayTab
{
    const float Badge = 252;

    static readonly Place Card = (60, 352, 960, 864);

    public static readonly Template Template = new("windows/versus", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        root.Across(new Art.WashingLine(), static vista => Art.WashingLine.Across(vista));
        var card = root.Image(Art.Panel.Card, Card).Object;
        var frame = new Art.PhotoFrame { Mat = Art.Palette.Sun };
        var photo = Card.Inset(26, 26);
        card.Image(new Art.DuelField(), frame.Inside(photo));
        card.Image(frame, photo);
        foreach (int side in (int[])[-1, 1])
            root.Image(new Art.Peg(), 540 + side * 340, 358).TakesHits = false;

        card.Label("ui_who_is_faster", Place.Around(304, 560, 330, 180), 60, Art.Role.OutlineMedium, paragraph: true);
        card.Stranger(Place.Around(756, 560, Badge, Badge));
        card.StrangersPlate(756, 722, 44);
        var icon = Player(card);
        card.Sign(540, 780, 164);
        Record(card, Place.Around(744, 1020, 380, 176));

        var play = root.Button(Art.Button.Main, (220, 1268, 640, 176), "ui_find_rival", 78);
        play.Object.Image(Art.Icons.Video, 852, 1284, 84).Object.Add<PvPAdsRewardIcon>();
        var playAI = root.Button(Art.Button.Quiet, (270, 1490, 540, 136), "ui_play_computer", 42);
        playAI.Object.Get<ButtonLook>()!.Content!.Object.Image(new Art.RobotFace(), 0, 0, 92).Transform.MoveToBack();
        root.Across(new Art.Awning { Colour = Art.Palette.Sky, Slant = 0 }, static vista => Art.Awning.Over(vista));
        root.Add<TemplateContext>(context => context.Installers = [new PvPMetaTabInstaller(play, playAI, icon)]);
    }

    static ProfileIconFacade Player(SceneObject card)
    {
        var icon = ProfileIconFacade.Build(card, Place.Around(304, 944, Badge, Badge));
        card.PlayerPlate(304, 1106, 44);
        return icon;
    }

    static void Record(SceneObject card, Place place)
    {
        var sheet = card.Image(Art.Panel.Row with { Face = Art.Palette.Paper }, place).Object;
        float left = place.MidX - place.Width * .24f,
            right = place.MidX + place.Width * .24f;
        sheet.Add<PlayerWinView>(view => view.Count = Count(left, Art.Palette.Coral, "ui_won"));
        sheet.Add<PlayerLoseView>(view => view.Count = Count(right, Art.Palette.InkSoft, "ui_lost"));

        Label Count(float x, Colour colour, string word)
        {
            sheet.Label(word, x, place.Top + 130, 36, Art.Role.SemiBold, Art.Palette.InkSoft, room: 164);
            return sheet.Label(Words.Plain(""), x, place.Top + 68, 76, colour: colour, room: 160);
        }
    }
}
