namespace Code.Services.Advertising;

/// <summary>How long it stays quiet, and how the player gets more of it.</summary>
static class QuietTimeWindow
{
    /// <summary>Seconds that each clip gives, if the configuration does not say.</summary>
    public static readonly int[] Steps = [60, 90, 120, 150, 180, 240, 300];

    public static readonly Place Frame = (70, 430, 940, 1140);

    public static readonly Template Template = new("windows/quiet_time", Build);

    /// <summary>What the steps stand on.</summary>
    const float Ground = 1324;

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp(Frame, "ui_quiet_time", Art.Palette.Sea, Art.Palette.Plum);
        var sheet = popUp.Window.Object;
        sheet.Image(Art.Icons.Shield, 540, 656, 180);
        var view = root.Add<StaminaFacade>();
        (view.PopUp, view.Close) = (popUp, popUp.Window.Close!);
        view.Progress = sheet.Bar((160, 808, 650, 76), 1, Words.Plain("0"), 46, Art.Palette.Sea);
        sheet.Image(Art.Icons.Finder, 180, 836, 136);
        view.AboutStamina = Ask(sheet, 892, 846);
        sheet.Image(new Art.Seam(), 540, 944);
        sheet.Label("ui_more_quiet", 130, 1022, 50, align: TextAlign.Left, room: 660);
        view.StaminaLevel = Ask(sheet, 892, 1020);
        view.UpperElements = [.. Steps.Select((seconds, i) => Step(sheet, i, seconds))];
        view.ActiveElement = Marker(sheet);
        Place button = (150, 1376, 780, 146);
        view.LevelUp = sheet.Button(new Art.Button(), button, Words.Plain("0"), 64, Art.Icons.Video, 92);
        view.CountLabel = sheet.Badge(Place.Around(button.Right - 14, button.Top + 8, 72, 72), Words.Plain(""));
        root.Add<TemplateContext>(context => context.Installers = [new StaminaInstaller(view)]);
    }

    static Button Ask(SceneObject sheet, float x, float y)
    {
        var button = sheet.Button(new Art.RoundButton(), x, y, 104);
        button.Object.Get<ButtonLook>()!.Face.Object.Label(Words.Plain("?"), x, y - 4, 60, colour: Art.Palette.InkSoft, room: 80);
        return button;
    }

    /// <summary>Each clip gives more than the last one: the steps rise.</summary>
    static StaminaUpperElement Step(SceneObject sheet, int number, int seconds)
    {
        float x = 540 + (number - 3) * 118,
            height = 92 + number * 18;
        var step = sheet.Image(new Art.Inset { Corner = 24 }, (x - 54, Ground - height, 108, height)).Object;
        var label = step.Label(Words.Plain(""), x, Ground - 46, 36, room: 104);
        return step.Add<StaminaUpperElement>(element => (element.Label, element.Power) = (label, seconds));
    }

    /// <summary>Lies on the step that comes next.</summary>
    static StaminaUpperElement Marker(SceneObject sheet)
    {
        var look = Art.Panel.Tile(Art.Palette.Sea) with { Corner = 24, Drop = 8 };
        var marker = sheet.Image(look, Place.Around(540, Ground - 44, 122, 96)).Object;
        var label = marker.Label(Words.Plain(""), 540, Ground - 46, 36, Art.Role.OutlineMedium, room: 104);
        return marker.Add<StaminaUpperElement>(element => element.Label = label);
    }
}
