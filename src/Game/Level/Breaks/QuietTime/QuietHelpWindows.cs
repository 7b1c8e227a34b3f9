using DayTime = Roamly.Illustration.DayTime;

namespace Code.Services.Advertising;

/// <summary>
/// What quiet time is, and how to get more. Both lie exactly on the sheet that they explain, as if that were turned over.
/// </summary>
static class QuietHelpWindows
{
    public static readonly Template Breaks = new("windows/quiet_time_breaks", BuildBreaks),
        Steps = new("windows/quiet_time_steps", BuildSteps);

    static void BuildBreaks(SceneObject root)
    {
        var sheet = Build(root, "ui_quiet_about");
        Place frame = (190, 590, 700, 470);
        var scene = sheet.Group("Scene", frame);
        scene.Add<RectMask>();
        scene.Scenery(_ => Art.Backdrop.At(DayTime.Noon, Art.Vista.Upright));
        scene.Image(new Art.Rays { Strength = .7f }, frame.MidX, 840, 1000);
        scene.Image(Art.Icons.Finder, frame.MidX, 862, 320);
        scene.Image(new Art.Counter { Bare = true }, (frame.Left, 984, frame.Width, 208));
        scene.Image(new Art.Awning { Slant = 0 }, (frame.Left - 10, 560, frame.Width + 20, 110));
        sheet.Image(Art.PhotoFrame.Plain with { Corner = 24 }, frame);
    }

    static void BuildSteps(SceneObject root)
    {
        var sheet = Build(root, "ui_quiet_steps");
        for (int i = 0; i < 3; i++)
        {
            float x = 300 + i * 240,
                height = 130 + i * 90;
            sheet.Image(new Art.Inset { Corner = 34 }, (x - 110, 1050 - height, 220, height));
            sheet.Image(Art.Icons.Video, x, 1050 - height - 62, 150);
            sheet.Label(Words.Plain($"+{QuietTimeWindow.Steps[i]}"), x, 988, 60, room: 190);
        }
    }

    static SceneObject Build(SceneObject root, string words)
    {
        var popUp = root.PopUp(QuietTimeWindow.Frame, "ui_quiet_time", Art.Palette.Sea, Art.Palette.Plum);
        var sheet = popUp.Window.Object;
        sheet.Label(words, Place.Around(540, 1204, 780, 220), 48, Art.Role.SemiBold, paragraph: true);
        var dialog = root.Add<DialogFacade>(dialog =>
        {
            (dialog.PopUp, dialog.Close) = (popUp, popUp.Window.Close);
            dialog.Accept = sheet.Button(new Art.Button(), (290, 1376, 500, 146), "ui_ok", 60);
        });
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
        return sheet;
    }
}
