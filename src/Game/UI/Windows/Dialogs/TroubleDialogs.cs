using DayTime = Roamly.Illustration.DayTime;

namespace Code.UI.Windows;

/// <summary>What players hear when something does not work: what it is, why, and what they can do.</summary>
static class TroubleDialogs
{
    static readonly Place Frame = (100, 600, 880, 750);

    public static readonly Template NoInternet =
            new("windows/no_internet", root => Ask(root, Art.Icons.NoWifi, "ui_no_internet")),
        NoStorage = new("windows/no_storage", root => Ask(root, Art.Icons.Download, "ui_no_storage")),
        NoAds = new("windows/no_clip", root => Ask(root, Art.Icons.Video, "ui_no_clip")),
        SomethingWrong = new("windows/something_wrong", root => Ask(root, Art.Emoji.Sorry, "ui_trouble")),
        // Without these two nothing goes on, so there is only one answer.
        ContentDataLoadFailed = new("windows/no_places", root => Insist(root, Art.Icons.Map, "ui_no_places")),
        SceneLoadFailed = new("windows/scene_failed", BuildSceneLoadFailed);

    /// <summary>"Try again" is the accepting button. The reason has the title's id with "_why" behind it.</summary>
    public static void Ask(SceneObject root, Art.Drawing icon, string title, string leave = "ui_later")
    {
        Answer(root, Build(root, icon, title), leave, "ui_try_again", 1164);
    }

    /// <summary>What happens by itself or by the denying button is said first, and Escape accepts.</summary>
    public static void Question(SceneObject root, Art.Drawing icon, string title, string why, string deny, string accept) =>
        Answer(root, Build(root, icon, title, why), deny, accept, 1164, escapeAccepts: true);

    /// <summary>Two buttons beside each other, from this height on: the accepting one on the right.</summary>
    public static void Answer(SceneObject root, PopUp popUp, string deny, string accept, float top, bool escapeAccepts = false)
    {
        var sheet = popUp.Window.Object;
        Bind(
            root,
            popUp,
            dialog =>
            {
                dialog.Close = sheet.Button(Art.Button.Quiet, (150, top, 372, 134), deny, 50);
                dialog.Accept = sheet.Button(new Art.Button(), (558, top, 372, 134), accept, 50);
                (escapeAccepts ? dialog.Accept : dialog.Close).Object.Add<ButtonKey>(press => press.Keys = [Key.Escape]);
            }
        );
    }

    public static void Insist(SceneObject root, Art.Drawing icon, string title, string answer = "ui_try_again")
    {
        var popUp = Build(root, icon, title);
        Bind(
            root,
            popUp,
            dialog => dialog.Accept = popUp.Window.Object.Button(new Art.Button(), (290, 1164, 500, 134), answer, 50)
        );
    }

    /// <summary>There may be no scene to lie on, so it brings the quay along.</summary>
    static void BuildSceneLoadFailed(SceneObject root)
    {
        Insist(root, Art.Emoji.Sorry, "ui_scene_failed");
        root.Scenery(static vista => [.. Art.Backdrop.At(DayTime.Evening, vista), .. Art.Backdrop.TownAt(DayTime.Evening, vista)])
            .Transform.MoveToBack();
    }

    static PopUp Build(SceneObject root, Art.Drawing icon, string title, string? why = null)
    {
        var popUp = root.PopUp(Frame, title, Art.Palette.Sky, Art.Palette.Coral, close: false);
        var sheet = popUp.Window.Object;
        sheet.Image(icon, 540, 820, 180);
        sheet.Label(why ?? title + "_why", Place.Around(540, 1030, 770, 200), 45, Art.Role.SemiBold, paragraph: true);
        return popUp;
    }

    static void Bind(SceneObject root, PopUp popUp, Action<DialogFacade> addAnswers)
    {
        var dialog = root.Add<DialogFacade>(dialog => dialog.PopUp = popUp);
        addAnswers(dialog);
        root.Add<TemplateContext>(context => context.Installers = [new DialogInstaller(dialog)]);
    }
}
