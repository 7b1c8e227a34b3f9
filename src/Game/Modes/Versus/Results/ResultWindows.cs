namespace Code.Core.PvP;

/// <summary>The end of a match: whoever was faster wears the crown, and below stands what both have found.</summary>
static class ResultWindows
{
    /// <summary>The crown needs room below them.</summary>
    const float WordsTop = 205;

    const float ScoresTop = 1112;

    /// <summary>Coins that lie around the prize.</summary>
    static readonly (float X, float Y, float Size)[] Spilt = [(246, 1290, 50), (838, 1272, 56), (800, 1424, 44), (284, 1432, 46)];

    public static readonly Template Won = new("windows/match_won", BuildWon),
        Lost = new("windows/match_lost", BuildLost);

    static void BuildWon(SceneObject root)
    {
        bool paysCoins = CoinsRemoteData.Read().IsEnable;
        var opening = new Clip();
        var view = root.Add<WinUIFacade>();
        view.FireworksRoot = EndWindow.Begin(root, opening, "ui_you_won", WordsTop).Fireworks;
        var result = Result(root, opening, isWin: true);
        view.Complete = EndWindow.End(root, opening, paysCoins ? "ui_collect" : "ui_continue");
        EndWindow.SetOff(view, opening);
        var coins = root.Add<WinWithCoinFacade>();
        EndWindow.Reward(root, coins, opening, (300, 1256, 480, 150));
        if (paysCoins)
            foreach (var (x, y, size) in Spilt)
            {
                float at = 1.4f + x / 4000;
                opening.Scale(root.Image(Art.Icons.Coin, x, y, size).Transform, (at, 0f), (at + .25f, 1f, Ease.Back));
            }
        EndWindow.Header(root, coins, opening);
        root.Add<TemplateContext>(context =>
            context.Installers = [
                new WinData(),
                new CoinAnimationData(),
                new WinWithCoinInstaller(view, coins, Path.Coin.Incomes.PvPWinDefault),
                result,
                new LateInitializeInstaller(),
            ]
        );
    }

    static void BuildLost(SceneObject root)
    {
        var opening = new Clip();
        EndWindow.Begin(root, opening, "ui_good_race", WordsTop, rays: .2f);
        var result = Result(root, opening, isWin: false);
        var words = root.Label(Words.Plain(""), Place.Around(540, 1300, 860, 140), 50, Art.Role.OutlineMedium, paragraph: true);
        words.Object.Add<OpponentProfileName>(name =>
            (name.Label, name.Sentence) = (words, ("ui_rival_was_faster", "ui_computer_was_faster"))
        );
        opening.Fade(words.Object.Add<CanvasGroup>(), (1, 0), (1.3f, 1));
        var leave = EndWindow.End(root, opening, "ui_go_home", Art.Icons.Home);
        root.Add<TemplateContext>(context =>
            context.Installers = [new WinData(), result, new PvPLoseInstaller(leave), new LateInitializeInstaller()]
        );
    }

    static PvPWinInstaller Result(SceneObject root, Clip opening, bool isWin)
    {
        var winner = Winner(root, opening, isWin);
        var panel = root.Image(
            Art.Panel.Row with
            {
                Face = Art.Palette.Paper,
                Corner = 50,
                Drop = 14,
                Tone = 9,
            },
            Place.Around(540, ScoresTop, 700, 170)
        ).Object;
        MatchPanel.Face(panel, Place.Around(278, ScoresTop, 124, 124), PvPUserIcon.Type.Player);
        MatchPanel.Face(panel, Place.Around(802, ScoresTop, 124, 124), PvPUserIcon.Type.Bot);
        panel.Sign(540, ScoresTop - 4, 92);
        var own = Score(panel, 420, isWin ? MatchPanel.Own : Art.Palette.InkSoft);
        var other = Score(panel, 660, isWin ? Art.Palette.InkSoft : MatchPanel.Other);
        opening.Scale(panel.Transform, (1, 0f), (1.3f, 1f, Ease.Back));
        return new(
            winner,
            own.Object.Add<PvPPlayerScoreFacade>(view => view.Score = own),
            other.Object.Add<BotGameFacade>(view => view.Count = other),
            isWin
        );
    }

    static Label Score(SceneObject panel, float x, Colour colour) =>
        panel.Label(Words.Plain(""), x, ScoresTop - 2, 88, colour: colour, room: 130);

    /// <summary>The crown comes down on a face that has grown into a wreath.</summary>
    static PvPGameIconFacade Winner(SceneObject root, Clip opening, bool isWin)
    {
        var place = Place.Around(540, 720, 400, 400);
        var wreath = root.Image(new Art.ProfileFrame(Art.Rim.Laurel), place).Object;
        var badge = PvPGameIconFacade.Build(wreath, place.Inset(34, 34));
        var crown = root.Image(Art.Icons.Crown, 540, 500, 210);
        crown.Object.Add<PvPFrontCrown>(shine => shine.Image = crown);
        crown.Transform.LocalAngle = 6;
        var (flag, name) = root.Plate(540, 950, Words.Plain(""), 56);
        badge.Flag = flag;
        if (isWin)
            name.Object.Add<PlayerProfileName>(view => view.Label = name);
        else
            name.Object.Add<OpponentProfileName>(view => view.Label = name);
        Vector2 home = crown.Rect.AnchoredPosition;
        opening
            .Scale(wreath.Transform, (.45f, 0f), (.85f, 1f, Ease.Back))
            .Scale(name.Transform.Parent!, (.75f, 0f), (1, 1f, Ease.Back))
            .Fade(crown.Object.Add<CanvasGroup>(), (.85f, 0), (.95f, 1))
            .Move(crown.Rect, (.85f, home + new Vector2(0, 160)), (1.15f, home, Ease.In));
        return badge;
    }
}
