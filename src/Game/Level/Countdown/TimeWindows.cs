using SkiaSharp;

namespace Code.Daily.UI;

/// <summary>The windows of levels against the clock, as far as the modes share them.</summary>
public static class TimeWindows
{
    /// <summary>More time, and the search goes on.</summary>
    public static readonly Template Added = new("windows/time_added", BuildAdded);

    /// <summary>A strip that says how much time there is, with a watch before the words.</summary>
    public static (SceneObject Strip, Label Words) Limit(SceneObject sheet, float y)
    {
        var place = Place.Around(540, y, 700, 104);
        var strip = sheet.Image(new Art.Inset(), place).Object;
        var row = strip.Group("Row", place);
        row.Add<LineLayout>(static line => (line.Spacing, line.Padding) = (24, new(36, 0, 36, 0)));
        row.Image(Art.Icons.Timer, place.MidX, place.MidY, 76);
        return (strip, row.Label(Words.Plain(""), place.MidX, place.MidY, 44, Art.Role.Bold));
    }

    /// <summary>The time is up. The caller hangs in between what is found.</summary>
    /// <param name="own">Whether the player may use timers.</param>
    /// <param name="few">So few things are missing that it is worth saying.</param>
    public static CoreNoLifeProgress TimeOut(SceneObject root, SKColor stripes, bool own, int few)
    {
        var popUp = root.PopUp((80, 490, 920, 1054), "ui_out_of_time", stripes, Art.Palette.Coral, close: false);
        (popUp.OpenClip, popUp.IsSudden) = (new("sounds/life_lost"), true);
        var sheet = popUp.Window.Object;
        sheet.Image(Art.Icons.Timer, 540, 772, 184).Transform.LocalAngle = -8;
        var progress = sheet.Add<CoreNoLifeProgress>(progress =>
        {
            (progress.Question, progress.Few) = ("ui_more_time", few);
            progress.Heading = sheet.Label(Words.Plain(""), 540, 918, 64, room: 800);
            progress.Left = sheet.Label(Words.Plain(""), 540, 986, 40, Art.Role.SemiBold, Art.Palette.InkSoft, room: 800);
        });
        var facade = own ? root.Add<DailyTimerTimeoutPopupFacade>() : root.Add<DailyTimeoutPopupFacade>();
        facade.PopUp = popUp;
        Place box = (150, 1216, 780, 146);
        facade.AddTimeButton = sheet.Button(new Art.Button(), box, Words.Plain("+"), 60, Art.Icons.Video, 92);
        var look = facade.AddTimeButton.Object.Get<ButtonLook>()!;
        facade.TimeLabel = look.Label!;
        if (facade is DailyTimerTimeoutPopupFacade timers)
            AddTimer(timers, look);
        facade.CloseButton = sheet.Button((230, 1376, 620, 130));
        LeaveDialog.Label(facade.CloseButton, 1414);
        root.Add<TemplateContext>(context => context.Installers = [new Offer(facade)]);
        return progress;
    }

    /// <summary>A timer with the number of those that are left takes the place of the film reel.</summary>
    static void AddTimer(DailyTimerTimeoutPopupFacade facade, ButtonLook look)
    {
        var timer = look.Content!.Object.Image(Art.Icons.Timer, 0, 0, 92);
        timer.Transform.MoveToBack();
        facade.Timer = timer.Object;
        facade.AdsImage = look.Icon!.Object;
        Sheet.AsPart(timer.Object, 92, 92);
        facade.HintCountLabel = timer.Object.Badge(Place.Around(68, 76, 52, 52), Words.Plain(""));
    }

    static void BuildAdded(SceneObject root)
    {
        var popUp = root.PopUp((110, 540, 860, 880), "ui_time_added", Art.Palette.Sun, Art.Palette.Sea, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(new Art.Rays { Strength = .9f, Count = 12 }, 540, 860, 410);
        sheet.Image(Art.Icons.Timer, 540, 850, 240);
        var facade = root.Add<DailyTimeAddedPopupFacade>(facade =>
        {
            facade.PopUp = popUp;
            facade.TimeLabel = sheet.Label(Words.Plain(""), 540, 1096, 84, room: 740);
            facade.ContinueButton = sheet.Button(Art.Button.Main, (190, 1200, 700, 160), "ui_keep_looking", 70);
        });
        root.Add<TemplateContext>(context => context.Installers = [new Confirmation(facade)]);
    }

    sealed class Offer(DailyTimeoutPopupFacade facade) : InstallerBase
    {
        public override void InstallBindings()
        {
            if (facade is DailyTimerTimeoutPopupFacade)
                Container.BindInterfaces<TimerTimeoutPopup>().AsSingle().WithArguments(facade);
            else
                Container.BindInterfaces<TimeoutPopup>().AsSingle().WithArguments(facade);
        }
    }

    sealed class Confirmation(DailyTimeAddedPopupFacade facade) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<TimeAddedPopup>().AsSingle().WithArguments(facade);
    }
}
