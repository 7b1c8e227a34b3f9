namespace Code.UI.Windows;

/// <summary>Switches in rows, and below them the pages for the browser.</summary>
static class SettingsWindow
{
    public static readonly Template Template = new("windows/settings", Build);

    /// <summary>From row to row, and from the window's upper edge to the first one and to what follows on the last.</summary>
    const float Pitch = 142,
        First = 206,
        Rest = 382;

    static void Build(SceneObject root)
    {
        bool hasScale = AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.ShowScaleItem),
            hasLanguages = PelloqManager.Instance.Texts.Languages.Count() > 1;
        int rows = 4 + (hasScale ? 1 : 0) + (hasLanguages ? 1 : 0);
        float height = First + rows * Pitch + Rest,
            top = 976 - height / 2,
            row = top + First,
            foot = top + height - Rest;
        var popUp = root.PopUp((90, top, 900, height), "ui_settings", Art.Palette.Coral, Art.Palette.Sea);
        var sheet = popUp.Window.Object;
        var view = root.Add<SettingUI>(view =>
        {
            view.PopUp = popUp;
            view.Sound = Switch(sheet, row, Art.Icons.Sound, "ui_sounds");
            view.Music = Switch(sheet, row += Pitch, Art.Icons.Music, "ui_music");
            view.Vibro = Switch(sheet, row += Pitch, Art.Gestures.Click, "ui_touch_sounds");
            if (hasScale)
                view.BigScale = Switch(sheet, row += Pitch, Art.Icons.Bigger, "ui_bigger_things");
            view.FullScreen = Switch(sheet, row += Pitch, Art.Icons.FullScreen, "ui_full_screen", key: "F11");
            if (hasLanguages)
            {
                Row(sheet, row += Pitch, Art.Icons.Language, "ui_language", 300);
                view.Language = LanguageSelectorFacade.Build(sheet, row);
            }
            view.Support = sheet.Button(Art.Button.Quiet, (140, foot - 10, 800, 130), "ui_support", 44, Art.Icons.Support, 68);
            view.PrivacyPolicy = sheet.Button(
                Art.Button.Quiet,
                (140, foot + 144, 800, 130),
                "ui_privacy",
                44,
                Art.Icons.Shield,
                68
            );
            view.Note = sheet.Label(
                Words.Plain(""),
                (130, foot + 286, 820, 84),
                28,
                Art.Role.Regular,
                Art.Palette.InkSoft,
                paragraph: true
            );
        });
        sheet.Image(new Art.Seam(), 540, foot - 42);
        sheet.Add<VersionText>(text => text.Label = view.Note);
        root.Add<TemplateContext>(context => context.Installers = [new SettingInstaller(view)]);
    }

    /// <param name="key">What does the same on the keyboard.</param>
    static Toggle Switch(SceneObject sheet, float middle, Art.Icon icon, string name, string? key = null)
    {
        Row(sheet, middle, icon, name, key == null ? 420 : 320);
        if (key != null)
        {
            var cap = Art.Panel.Row with { Corner = 14, Line = 4, Tone = 4, Drop = 4 };
            sheet.Image(cap, Place.Around(670, middle - 2, 84, 58)).TakesHits = false;
            sheet.Label(Words.Plain(key), 669, middle - 4, 30, colour: Art.Palette.InkSoft, room: 74);
        }
        return sheet.Toggle(824, middle);
    }

    static void Row(SceneObject sheet, float middle, Art.Icon icon, string name, float room)
    {
        sheet.Image(new Art.Inset(), (140, middle - 62, 800, 124));
        sheet.Image(icon, 212, middle, 82);
        sheet.Label(name, 290, middle - 2, 50, Art.Role.Bold, align: TextAlign.Left, room: room);
    }
}
