namespace Code.Daily.UI;

/// <summary>The daily tab: a month on the quay, with a picture for every day.</summary>
static class CalendarTab
{
    const int Weeks = 6;

    public static readonly Template Template = new("windows/calendar", Build);

    static void Build(SceneObject root)
    {
        Sheet.AsScreen(root);
        root.Across(new Art.Awning { Slant = 0, Colour = Art.Palette.Sea }, static vista => Art.Awning.Over(vista));
        var facade = root.Add<CalendarFacade>();
        BuildSheet(root.Layer("Calendar"), facade);
        var play = root.Layer("Play");
        facade.PlayPlace = play.Rect;
        facade.Play = play.Button(Art.Button.Main, (240, 1446, 600, 176), "ui_play", 88, Art.Icons.Play, 92);
        root.Add<TemplateContext>(context => context.Installers = [new CalendarInstaller(facade)]);
    }

    static void BuildSheet(SceneObject on, CalendarFacade facade)
    {
        Place box = (50, 352, 980, 1010);
        facade.Sheet = on.Rect;
        var sheet = on.Image(new Art.CalendarSheet(), box).Object;
        facade.Label = sheet.Label(Words.Plain(""), Art.CalendarSheet.TitleAt(box), 64, Art.Role.OutlineWithShift);
        facade.Previous = Arrow(Art.Signs.Left, box.Left + 86, Key.Left);
        facade.Next = Arrow(Art.Signs.Right, box.Right - 86, Key.Right);
        facade.DayLabels =
        [
            .. Enumerable
                .Range(0, CellFacade.DaysInWeek)
                .Select(i => sheet.Label(Words.Plain(""), box.Left + 35 + 130 * (i + .5f), box.Top + 216, 40, room: 120)),
        ];
        facade.Cells = [.. Enumerable.Range(0, Weeks * CellFacade.DaysInWeek).Select(_ => CellFacade.Build(sheet))];

        Button Arrow(Art.Sign sign, float x, Key key)
        {
            var button = sheet.Button(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = sign }, x, box.Top + 100, 92);
            button.Object.Add<ButtonKey>(press => press.Keys = [key]);
            return button;
        }
    }

    sealed class CalendarInstaller(CalendarFacade facade) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<Calendar>().AsSingle().WithArguments(facade);
    }
}
