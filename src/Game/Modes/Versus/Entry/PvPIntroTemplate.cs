using Code.Tutorial;

namespace Code.Core.PvP;

static class PvPIntroTemplate
{
    public static readonly Template Template = new("windows/versus_intro", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((70, 400, 940, 1200), "tab_pvp", Art.Palette.Sky, Art.Palette.Coral);
        popUp.PressBeside(popUp.Window.Close!);
        var sheet = popUp.Window.Object;
        Place photo = (120, 546, 840, 390);
        var frame = new Art.PhotoFrame { Mat = Art.Palette.Sun };
        sheet.Image(new Art.DuelField(), frame.Inside(photo));
        sheet.Image(frame, photo);
        sheet.Avatar(Place.Around(300, 762, 226, 226), new(0), new(Art.Rim.Scallops));
        sheet.Avatar(Place.Around(780, 720, 226, 226), new(1), new(Art.Rim.Scallops) { Colour = Art.Palette.Coral });
        sheet.Sign(540, 741, 150);
        sheet.Label("ui_race_rival", 540, 1006, 66, room: 780);
        sheet.Label(
            "ui_race_rival_why",
            Place.Around(540, 1106, 780, 120),
            42,
            Art.Role.SemiBold,
            Art.Palette.InkSoft,
            paragraph: true
        );
        ShowTab(sheet, (120, 1194, 840, 164));
        root.Add<PvPIntroWindow>(window =>
        {
            window.PopUp = popUp;
            window.Agree = sheet.Button(new Art.Button(), (240, 1400, 600, 144), "ui_find_rival", 60);
        });
    }

    /// <summary>The tab as it looks in the bar, so that the player finds the way back.</summary>
    static void ShowTab(SceneObject sheet, Place row)
    {
        var line = sheet.Image(new Art.Inset(), row).Object;
        var tile = line.Image(Art.Panel.Tile(Art.Palette.Sky), Place.Around(row.Left + 100, row.MidY, 172, 200)).Object;
        tile.Image(Art.Icons.Versus, row.Left + 100, row.MidY - 24, 124);
        tile.Label("tab_pvp", row.Left + 100, row.MidY + 68, 36, Art.Role.OutlineMedium, room: 150);
        (tile.Transform.LocalScale, tile.Transform.LocalAngle) = (new(.8f), 5);
        Place words = (row.Left + 206, row.Top + 12, 600, 140);
        line.Label("ui_look_for_tab", words, 38, Art.Role.Bold, align: TextAlign.Left, paragraph: true);
    }
}
