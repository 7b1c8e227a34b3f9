using Code.Installer;

namespace Code.UI.Windows;

static class SettingsWindow
{
    public static readonly Template Template = new("windows/settings", Build);

    static void Build(SceneObject root)
    {
        var popUp = root.PopUp((90, 470, 900, 1010), "ui_settings", Art.Palette.Coral, Art.Palette.Sea);
        var sheet = popUp.Window.Object;
        var view = root.Add<SettingUI>(view =>
        {
            view.PopUp = popUp;
            view.Sound = Switch(sheet, 676, Art.Icons.Sound, "ui_sounds");
            view.Music = Switch(sheet, 822, Art.Icons.Music, "ui_music");
            view.Vibro = Switch(sheet, 968, Art.Gestures.Click, "ui_touch_sounds");
            view.Support = sheet.Button(Art.Button.Quiet, (140, 1108, 800, 130), "ui_support", 44, Art.Icons.Support, 68);
            view.PrivacyPolicy = sheet.Button(Art.Button.Quiet, (140, 1262, 800, 130), "ui_privacy", 44, Art.Icons.Shield, 68);
        });
        sheet.Image(new Art.Seam(), 540, 1076);
        var version = sheet.Label(Words.Plain(""), 540, 1436, 30, Art.Role.Regular, Art.Palette.InkSoft);
        sheet.Add<VersionText>(text => text.Label = version);
        root.Add<TemplateContext>(context => context.Installers = [new SettingInstaller(view)]);
    }

    static Toggle Switch(SceneObject sheet, float middle, Art.Icon icon, string name)
    {
        sheet.Image(new Art.Inset(), (140, middle - 62, 800, 124));
        sheet.Image(icon, 212, middle, 82);
        sheet.Label(name, 290, middle - 2, 50, Art.Role.Bold, align: TextAlign.Left, room: 420);
        return sheet.Toggle(824, middle);
    }
}
