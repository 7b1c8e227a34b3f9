namespace Code.Daily.UI;

/// <summary>The windows over a daily picture.</summary>
static class DailyWindows
{
    /// <summary>So few are missing that it was close.</summary>
    const int Few = 3;

    static readonly Template IntroTemplate = new("windows/daily_intro", BuildIntro),
        TimeOut = new("windows/daily_time_out", static root => BuildTimeOut(root, own: false)),
        TimeOutWithTimers = new("windows/daily_time_out_timers", static root => BuildTimeOut(root, own: true));

    public static readonly IWindowReference Intro = Reference(IntroTemplate);

    public static readonly TimeLimit.Settings Settings = new(
        Reference(TimeOut),
        Reference(TimeOutWithTimers),
        Reference(TimeWindows.Added)
    );

    public static IReadOnlyList<Template> All => [IntroTemplate, TimeOut, TimeOutWithTimers];

    static AddressablesWindowReference Reference(Template template) => new(new(template.Key));

    static void BuildIntro(SceneObject root)
    {
        var popUp = root.PopUp((90, 430, 900, 1080), "ui_daily_picture", Art.Palette.Sea, Art.Palette.Coral, close: false);
        popUp.IsWaiting = true;
        var sheet = popUp.Window.Object;
        sheet.Image(new Art.Rays { Strength = .9f, Count = 12 }, 540, 874, 540);
        var facade = root.Add<DailyIntroPopupFacade>(facade =>
        {
            facade.PopUp = popUp;
            facade.Description = sheet.Label(Words.Plain(""), 540, 602, 64, room: 780);
            facade.Item = sheet.Group("Item", Place.Around(540, 866, 310, 310)).Add<Image>();
            facade.Item.Fit = ImageFit.Inside;
            facade.ItemCount = sheet.Amount(684, 984, Words.Plain(""), 96);
            facade.Time = TimeWindows.Limit(sheet, 1174).Words;
            facade.StartButton = sheet.Button(Art.Button.Main, (190, 1282, 700, 164), "ui_start", 80);
        });
        root.Add<TemplateContext>(context => context.Installers = [new Introduction(facade)]);
    }

    static void BuildTimeOut(SceneObject root, bool own)
    {
        var sheet = TimeWindows.TimeOut(root, Art.Palette.Sea, own, Few).Object;
        int all = Path.Daily.ItemCount;
        sheet.Add<FoundMarks>(marks =>
            marks.Marks = [
                .. Enumerable.Range(0, all).Select(i => sheet.Image(FoundMarks.Open, 540 + (i - (all - 1) / 2f) * 76, 1112, 60)),
            ]
        );
    }

    sealed class Introduction(DailyIntroPopupFacade facade) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<IntroPopup>().AsSingle().WithArguments(facade);
    }

    /// <summary>A mark for each thing of the level: the found ones first.</summary>
    sealed class FoundMarks : Component
    {
        public static readonly Art.Marker Open = new(Art.Mark.Open),
            Found = new(Art.Mark.Found);

        public Image[] Marks = [];

        void Construct(ILevel level)
        {
            int found = level.GetAllItem().Count - level.GetHiddenItems().Count;
            foreach (var mark in Marks.Take(found))
                mark.Art = new Drawn(Found);
        }
    }
}
