namespace Code.Difference;

/// <summary>What a player sees who has missed too often.</summary>
static class DifferenceNoLifeWindow
{
    public static readonly Template Template = new("windows/difference_no_lives", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((80, 530, 920, 922), "ui_out_of_lives", Art.Palette.Plum, Art.Palette.Coral, close: false);
        popUp.IsSudden = true;
        var sheet = popUp.Window.Object;
        foreach (int side in (int[])[-1, 1])
            sheet.Image(Art.Icons.HeartBroken, 540 + side * 190, 830, 120).Transform.LocalAngle = -side * 8;
        sheet.Image(Art.Icons.HeartBroken, 540, 810, 170);
        root.Add<DifferenceNoLifeView>(view =>
        {
            view.PopUp = popUp;
            view.Heading = sheet.Label(Words.Plain(""), 540, 964, 64, room: 800);
            view.Left = sheet.Label(Words.Plain(""), 540, 1034, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 800);
            view.MoreLife = sheet.Button(new Art.Button(), (150, 1112, 780, 146), "ui_one_more_life", 60, Art.Icons.Video, 92);
            view.Exit = sheet.Button((230, 1280, 620, 130));
            LeaveDialog.Label(view.Exit, 1320);
        });
    }
}
