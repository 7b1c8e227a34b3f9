namespace Code.Challenges;

/// <summary>Up to three kinds lie in one row, more in several, and the window is as high as they need.</summary>
static class IntroWindow
{
    const int Columns = 3,
        MostRows = 3;

    const float Row = 290;

    static readonly Template[] ByKinds =
    [
        .. Enumerable
            .Range(1, Columns * MostRows)
            .Select(kinds => new Template($"windows/challenge_intro_{kinds}", root => Build(root, kinds))),
    ];

    public static IEnumerable<Template> All => ByKinds;

    public static Template For(int kinds) => ByKinds[Math.Clamp(kinds, 1, ByKinds.Length) - 1];

    static void Build(SceneObject root, int kinds)
    {
        int columns = kinds == 4 ? 2 : Columns,
            rows = (kinds + columns - 1) / columns;
        float top = 674 - rows * Row / 2,
            under = top + 140 + rows * Row;
        var popUp = root.PopUp(
            (70, top, 940, 528 + rows * Row),
            Path.Localization.ChallengeFind,
            Art.Palette.Plum,
            Art.Palette.Coral
        );
        popUp.IsWaiting = true;
        var sheet = popUp.Window.Object;
        var view = root.Add<IntroPopupView>(view =>
        {
            view.PopUp = popUp;
            view.Places = [.. Enumerable.Range(0, kinds).Select(Card)];
            (view.Time, view.Description) = TimeWindows.Limit(sheet, under + 76);
            view.Confirm = sheet.Button(Art.Button.Main, (190, under + 170, 700, 164), "ui_start", 80);
        });
        root.Add<TemplateContext>(context => context.Installers = [new IntroPopupInstaller(view)]);

        Place Card(int i)
        {
            int inRow = Math.Min(columns, kinds - i / columns * columns);
            float x = 540 + (i % columns - (inRow - 1) / 2f) * 276;
            return Place.Around(x, top + 264 + i / columns * Row, 248, 240);
        }
    }

    sealed class IntroPopupInstaller(IntroPopupView view) : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfaces<IntroPopup>().AsSingle().WithArguments(view);
    }
}
