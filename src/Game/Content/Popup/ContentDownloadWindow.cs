namespace Code.Services.RemoteLoaderService;

static class ContentDownloadWindow
{
    public static readonly Template Template = new("windows/download", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((90, 490, 900, 940), "ui_on_the_way", Art.Palette.Sky, Art.Palette.Coral);
        var sheet = popUp.Window.Object;
        var card = sheet.Image(Art.Panel.Card with { Corner = 24, Line = 6, Tone = 8, Drop = 12 }, (300, 632, 480, 340)).Object;
        card.Transform.LocalAngle = 3;
        // For levels without a photo, and until it is there.
        card.Image(Art.Icons.Map, 540, 802, 230);
        var photo = PlacePhoto.Build(card, Art.PhotoFrame.Plain with { Corner = 10 }, (320, 652, 440, 300));
        sheet.Image(new Art.Badge { Colour = Art.Palette.Leaf, Sign = Art.Signs.Fetch }, 766, 940, 96);
        var buttons = sheet.Group("Buttons", (150, 1258, 780, 124));
        buttons.Add<LineLayout>(line => line.Spacing = 36);
        root.Add<ContentDownloadPopup>(view =>
        {
            (view.PopUp, view.Photo) = (popUp, photo);
            view.Name = sheet.Label(Words.Plain(""), 540, 1040, 58, room: 800);
            view.Bar = sheet.Bar((160, 1092, 760, 70), 0, Words.Plain("0"), 42, Art.Palette.Sky);
            view.State = sheet.Label(Words.Plain(""), 540, 1200, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 760);
            view.Cancel = buttons.Button(Art.Button.Quiet, (150, 1258, 372, 124), "ui_cancel", 50);
            view.Retry = buttons.Button(new Art.Button(), (558, 1258, 372, 124), "ui_try_again", 50);
            view.Continue = buttons.Button(new Art.Button(), (300, 1258, 480, 124), "ui_play", 56);
        });
    }
}
