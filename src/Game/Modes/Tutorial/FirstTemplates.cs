namespace Code.Tutorial;

/// <summary>What the guide shows in the first picture.</summary>
static class FirstTemplates
{
    static readonly Template Hearts = new("windows/hearts", BuildHearts),
        Time = new("windows/time", BuildTime),
        Ready = new("windows/ready", BuildReady);

    public static IReadOnlyList<WindowsLibrary.Entry> Windows =>
        [new(Window.LifeDescribe, Hearts), new(Window.TimeDescribe, Time), new(Window.TutorialFocusComplete, Ready)];

    static void BuildHearts(SceneObject root) =>
        root.Add<LifeDescribeFacade>(facade =>
        {
            Place window = (120, 450, 840, 1040);
            var popUp = root.PopUp(window, "ui_hearts", Art.Palette.Coral, Art.Palette.Sea, close: false);
            var sheet = popUp.Window.Object;
            facade.Count = sheet.Stock(Art.Icons.Heart, Place.Around(540, 654, 300, 116), Words.Plain(""), 72).Amount;
            facade.Photo = Photo(sheet, 350, 912);
            sheet.Image(new Art.Marker(Art.Mark.Missed), 468, 1010, 132);
            sheet.Image(Art.Signs.Right with { Bare = true, Colour = Art.Palette.InkSoft }, 580, 912, 100);
            sheet.Image(Art.Icons.HeartBroken, 736, 912, 190);
            facade.Close = sheet.Ending(window, "ui_hearts_why", "ui_on_we_go");
            popUp.LeadsOn(facade.Close);
        });

    static Image Photo(SceneObject sheet, float x, float y)
    {
        var paper = Art.Panel.Card with { Corner = 22, Line = 6, Tone = 7, Drop = 12, Cut = (int)x };
        var card = sheet.Image(paper, x, y, 300).Object;
        var photo = card.Photo(Art.PhotoFrame.Plain with { Corner = 10 }, Place.Around(x, y - 10, 264, 264));
        card.Transform.LocalAngle = 4;
        return photo.Picture;
    }

    static void BuildTime(SceneObject root) =>
        root.Add<TimeDescribeFacade>(facade =>
        {
            Place window = (120, 500, 840, 940);
            var popUp = root.PopUp(window, "ui_time", Art.Palette.Sun, Art.Palette.Sea, close: false);
            var sheet = popUp.Window.Object;
            sheet.Image(Art.Icons.Timer, 540, 760, 240);
            facade.Count = sheet.Label(Words.Plain(""), 540, 950, 104, room: 500);
            facade.Close = sheet.Ending(window, "ui_time_why", "ui_on_we_go");
            popUp.LeadsOn(facade.Close);
        });

    static void BuildReady(SceneObject root) =>
        root.Add<Popup>(popup =>
        {
            Place window = (120, 590, 840, 720);
            var popUp = root.PopUp(window, "ui_bravo", Art.Palette.Sun, Art.Palette.Coral, close: false);
            var sheet = popUp.Window.Object;
            Art.Icon[] learned = [Art.Icons.Eye, Art.Icons.Paper, Art.Icons.Heart, Art.Icons.Magnifier];
            for (int i = 0; i < learned.Length; i++)
                Learned(sheet, learned[i], 540 + (i - 1.5f) * 180);
            sheet.Label("ui_can_do_all", 540, 1018, 56, room: 720);
            Place button = Place.Around(540, window.Bottom - 114, 560, 140);
            popup.Close = sheet.Button(new Art.Button(), button, "ui_find_the_rest", 60);
            popUp.LeadsOn(popup.Close);
        });

    static void Learned(SceneObject sheet, Art.Icon what, float x)
    {
        sheet.Image(new Art.Cell { Complete = true }, x, 822, 156);
        sheet.Image(what, x, 812, 104);
        sheet.Image(Art.Badge.Done, x, 896, 58);
    }
}
