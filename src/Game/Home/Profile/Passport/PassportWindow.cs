namespace Code.UI.Passport;

/// <summary>Face, name and travels of the player, and below them what there is to choose.</summary>
static class PassportWindow
{
    const int LongestName = 14;

    public static readonly Template Template = new("windows/passport", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((50, 360, 980, 1290), "ui_my_passport", Art.Palette.Sea, Art.Palette.Plum);
        var sheet = popUp.Window.Object;
        var icon = ProfileIconFacade.Build(sheet, (100, 486, 250, 250));
        sheet.Image(
            new Art.Inset { Face = Roamly.Illustration.Tint.Mix(Art.Palette.Sand, Art.Palette.Kraft, .35f), Corner = 39 },
            (90, 776, 900, 108)
        );
        var view = root.Add<ProfileWindowFacade>(view =>
        {
            view.PopUp = popUp;
            view.ChangeName = sheet.Field((390, 492, 590, 100), "", hint: "ui_name_needed");
            view.ChangeName.MostLetters = LongestName;
            view.LevelCount = Line(sheet, 640, 40, Art.Role.SemiBold);
            view.Since = Line(sheet, 700, 36, Art.Role.Regular);
            view.PictureGroup = Tab(sheet, (98, 784, 434, 90), "ui_pictures", first: 1000);
            view.FrameGroup = Tab(sheet, (548, 784, 434, 90), "ui_frames", first: 1072);
            view.Claim = sheet.Button(new Art.Button(), (280, 1484, 520, 130), "ui_done", 60);
        });
        popUp.Window.Close!.Clicked += () => popUp.Close();
        root.Add<TemplateContext>(context => context.Installers = [new ProfileInstaller(view, icon)]);
    }

    static Label Line(SceneObject sheet, float y, float letters, Art.Role role) =>
        sheet.Label(Words.Plain(""), 394, y, letters, role, Art.Palette.InkSoft, room: 580, align: TextAlign.Left);

    /// <param name="first">How high the first row of its choices stands.</param>
    static ProfileGroupFacade Tab(SceneObject sheet, Place place, string name, float first)
    {
        var button = sheet.Button(place);
        return button.Object.Add<ProfileGroupFacade>(tab =>
        {
            tab.Button = button;
            tab.Tile = button
                .Object.Image(Art.Panel.Tile(Art.Palette.Plum) with { Corner = 30, Drop = 6, Shine = false }, place)
                .Object;
            tab.Name = button.Object.Label(name, place.MidX, 828, 45, Art.Role.Bold, room: 400);
            tab.Root = sheet.Group("Choices", Place.Around(540, first, 0, 0));
        });
    }
}
