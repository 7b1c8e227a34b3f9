namespace Code.Services.Advertising;

/// <summary>Comes between two stages: nothing to decide, only a moment for a cup of coffee.</summary>
static class BreathWindow
{
    public static readonly Template Template = new("windows/breath", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((150, 610, 780, 700), "ui_take_breath", Art.Palette.Sea, Art.Palette.Plum, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(Art.Emoji.Cool, 462, 896, 280);
        sheet.Image(new Art.Thing("Cup"), 692, 952, 164);
        var dialog = root.Add<DialogFacade>(dialog =>
            (dialog.PopUp, dialog.Accept) = (popUp, sheet.Button(new Art.Button(), (220, 1118, 640, 138), "ui_search_on", 60))
        );
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }
}
