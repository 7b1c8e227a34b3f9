namespace Roamly.Gallery;

static class Pages
{
    public static readonly Template[] All = [new("settings", Settings, rectangle: true)];

    static void Settings(SceneObject root)
    {
        root.Add<Canvas>();
        Sheet.AsScreen(root);
        var window = root.Window((90, 470, 900, 1010), "Settings", Art.Palette.Coral, Art.Palette.Sea).Object;
        (Art.Icon Icon, string Name, bool On)[] rows =
        [
            (Art.Icons.Sound, "Sounds", true),
            (Art.Icons.Music, "Music", true),
            (Art.Icons.Vibration, "Vibration", false),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            float middle = 676 + i * 146;
            window.Image(new Art.Inset(), (140, middle - 62, 800, 124));
            window.Image(rows[i].Icon, 212, middle, 82);
            window.Label(rows[i].Name, 290, middle - 2, 50, Art.Role.Bold, align: TextAlign.Left, room: 420);
            window.Toggle(824, middle, rows[i].On);
        }
        window.Image(new Art.Seam(), 540, 1076);
        window.Button(Art.Button.Quiet, (140, 1108, 388, 130), "Support", 44, Art.Icons.Support, 68);
        window.Button(Art.Button.Quiet, (552, 1108, 388, 130), "Consent", 44, Art.Icons.Paper, 68);
        window.Button(Art.Button.Quiet, (140, 1262, 800, 130), "Privacy policy", 44, Art.Icons.Shield, 68);
        window.Label("Version 1.0", 540, 1436, 30, Art.Role.Regular, Art.Palette.InkSoft);
        root.Bar((160, 1600, 760, 70), .5f, "30/60");
        root.Stock(Art.Icons.Coin, (375, 154, 330, 84), Words.Plain("1,240"), plus: true);
    }
}
