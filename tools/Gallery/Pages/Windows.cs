using SkiaSharp;

namespace Roamly.Gallery.Showing;

/// <summary>Windows come up over everything else, and what lies behind is dusky and soft.</summary>
static class Windows
{
    public static void Build(SceneObject page)
    {
        page.Button(Art.Button.Main, (240, 330, 600, 168), "Settings", 76).Clicked += () => Open(page, Settings);
        page.Button(new Art.Button(), (240, 540, 600, 150), "No internet", 64).Clicked += () => Open(page, Dialog);
        Dialog(page);
    }

    static void Open(SceneObject page, Func<SceneObject, WindowLook> build)
    {
        var layer = page.Transform.Parent!.Parent!.Object.Layer("Window");
        var dusk = layer.Dusk().Object;
        dusk.Add<CanvasGroup>().FadeTo(1, .2f).From(0);
        var window = build(layer);
        window.Open();
        foreach (var button in window.Object.GetAllBelow<Button>())
            if (button is not Toggle)
                button.Clicked += () =>
                {
                    dusk.Get<CanvasGroup>()!.FadeTo(0, .16f);
                    window.Leave().Then(layer.Destroy);
                };
    }

    static WindowLook Settings(SceneObject on)
    {
        var window = on.Window((90, 470, 900, 1010), "Settings", Art.Palette.Coral, Art.Palette.Sea);
        var sheet = window.Object;
        (Art.Icon Icon, string Name, bool On)[] rows =
        [
            (Art.Icons.Sound, "Sounds", true),
            (Art.Icons.Music, "Music", true),
            (Art.Icons.Vibration, "Vibration", false),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            float middle = 676 + i * 146;
            sheet.Image(new Art.Inset(), (140, middle - 62, 800, 124));
            sheet.Image(rows[i].Icon, 212, middle, 82);
            sheet.Label(rows[i].Name, 290, middle - 2, 50, Art.Role.Bold, align: TextAlign.Left, room: 420);
            sheet.Toggle(824, middle, rows[i].On);
        }
        sheet.Image(new Art.Seam(), 540, 1076);
        sheet.Button(Art.Button.Quiet, (140, 1108, 388, 130), "Support", 44, Art.Icons.Support, 68);
        sheet.Button(Art.Button.Quiet, (552, 1108, 388, 130), "Consent", 44, Art.Icons.Paper, 68);
        sheet.Button(Art.Button.Quiet, (140, 1262, 800, 130), "Privacy policy", 44, Art.Icons.Shield, 68);
        sheet.Label("Version 1.0", 540, 1436, 30, Art.Role.Regular, Art.Palette.InkSoft);
        return window;
    }

    static WindowLook Dialog(SceneObject on)
    {
        var window = on.Window((100, 800, 880, 750), "No internet", Art.Palette.Sky, Art.Palette.Coral, close: false);
        var sheet = window.Object;
        sheet.Image(Art.Icons.NoWifi, 540, 1020, 180);
        sheet.Label(
            "The postman cannot reach us. Check your connection and try again.",
            Place.Around(540, 1230, 770, 200),
            45,
            Art.Role.SemiBold,
            paragraph: true
        );
        sheet.Button(Art.Button.Quiet, (150, 1364, 372, 134), "Later", 50);
        sheet.Button(new Art.Button(), (558, 1364, 372, 134), "Try again", 50);
        return window;
    }
}
