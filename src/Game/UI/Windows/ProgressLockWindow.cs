namespace Code.UI.Windows;

/// <summary>Tells players who want to travel ahead which place comes first.</summary>
static class ProgressLockWindow
{
    public static readonly Template Template = new("windows/locked", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((90, 530, 900, 860), "ui_not_yet", Art.Palette.Sea, Art.Palette.Coral);
        var sheet = popUp.Window.Object;
        var card = sheet.Image(Art.Panel.Card with { Corner = 24, Line = 6, Tone = 8, Drop = 12 }, (300, 672, 480, 340)).Object;
        card.Transform.LocalAngle = 3;
        var next = sheet.Add<NextPlace>();
        next.Photo = PlacePhoto.Build(card, Art.PhotoFrame.Plain with { Corner = 10 }, (320, 692, 440, 300));
        card.Image(Art.Icons.Magnifier, 766, 980, 130);
        next.Advice = sheet.Label(Words.Plain(""), Place.Around(540, 1110, 780, 130), 45, Art.Role.SemiBold, paragraph: true);
        var dialog = root.Add<DialogFacade>(dialog =>
        {
            (dialog.PopUp, dialog.Close) = (popUp, popUp.Window.Close);
            dialog.Accept = sheet.Button(new Art.Button(), (300, 1206, 480, 134), "ui_ok", 56);
        });
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }
}
