namespace Code.Core.PvP;

/// <summary>What a player is asked during a match. Escape never leaves it.</summary>
static class MatchDialogs
{
    public static readonly Template Return = new("windows/leave_match", BuildReturn),
        NoInternet = new("windows/match_no_internet", BuildNoInternet);

    static void BuildReturn(SceneObject root)
    {
        var popUp = root.PopUp((100, 600, 880, 760), "ui_leave_match", Art.Palette.Sky, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        MatchPanel.Face(sheet, Place.Around(350, 826, 180, 180), PvPUserIcon.Type.Player);
        MatchPanel.Face(sheet, Place.Around(730, 826, 180, 180), PvPUserIcon.Type.Bot);
        sheet.Sign(540, 826, 112);
        var why = sheet.Label(Words.Plain(""), Place.Around(540, 1030, 770, 200), 45, Art.Role.SemiBold, paragraph: true);
        why.Object.Add<OpponentProfileName>(view =>
            (view.Label, view.Sentence) = (why, ("ui_leave_match_why", "ui_leave_computer_why"))
        );
        Ask(root, popUp, 1174, "ui_leave", "ui_play_on");
    }

    static void BuildNoInternet(SceneObject root)
    {
        var popUp = root.PopUp((100, 560, 880, 860), "ui_no_internet", Art.Palette.Sky, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(Art.Icons.NoWifi, 540, 770, 170);
        sheet.Label("ui_no_rival_why", Place.Around(540, 960, 770, 200), 45, Art.Role.SemiBold, paragraph: true);
        Place row = (150, 1070, 780, 124);
        var line = sheet.Image(new Art.Inset(), row).Object;
        var frame = new Art.ProfileFrame(Art.Rim.Lamps) { Colour = Art.Palette.Steel };
        var robot = Place.Around(row.Left + 74, row.MidY, 96, 96);
        line.Image(new Art.RobotFace(), frame.Inside(robot));
        line.Image(frame, robot);
        line.Label("ui_computer_plays", row.Left + 146, row.MidY - 2, 40, Art.Role.Bold, align: TextAlign.Left, room: 600);
        Ask(root, popUp, 1236, "ui_go_home", "ui_try_again");
    }

    static void Ask(SceneObject root, PopUp popUp, float top, string leave, string stay)
    {
        var dialog = root.Add<DialogFacade>(dialog =>
        {
            dialog.PopUp = popUp;
            dialog.Close = popUp.Window.Object.Button(Art.Button.Quiet, (150, top, 372, 134), leave, 50);
            dialog.Accept = popUp.Window.Object.Button(new Art.Button(), (558, top, 372, 134), stay, 50);
        });
        dialog.Accept!.Object.Add<ButtonKey>(static press => press.Keys = [Key.Escape]);
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }
}
