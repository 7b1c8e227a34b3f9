namespace Roamly.Gallery.Showing;

/// <summary>Paper, wood and canvas on which everything else lies.</summary>
static class Panels
{
    public static void Build(SceneObject page)
    {
        (string Name, Art.Panel Look, bool IsOn)[] panels =
        [
            ("Window", new(), true),
            ("Card", Art.Panel.Card, true),
            ("Row", Art.Panel.Row, true),
            ("Tile", Art.Panel.Tile(Art.Palette.Plum), true),
            ("Head", Art.Panel.Row with { Head = 78 }, true),
            ("Locked", Art.Panel.Row, false),
        ];
        for (int i = 0; i < panels.Length; i++)
        {
            var (name, look, isOn) = panels[i];
            Place place = (60 + i % 3 * 330, 300 + i / 3 * 230, 300, 200);
            var panel = page.Image(look with { Cut = i }, place);
            panel.State = isOn ? ArtState.Normal : ArtState.Disabled;
            panel.Object.Label(name, look.Inside(place), 46, name == "Tile" ? Art.Role.OutlineMedium : Art.Role.ExtraBold);
        }

        // A row that shares out its room: the middle one takes what the others leave.
        var row = page.Image(new Art.Inset { Line = 4 }, (60, 780, 960, 150)).Object;
        row.Add<LineLayout>(line => (line.Spacing, line.Padding, line.Fills) = (16, Insets.Even(18), true));
        for (int i = 0; i < 3; i++)
        {
            var part = row.Image(Art.Panel.Row with { Corner = 26, Cut = i }, (0, 0, 100, 100)).Object;
            part.Add<LayoutElement>(size =>
                (size.LeastWidth, size.FlexibleWidth, size.FlexibleHeight) = (170, i == 1 ? 1 : 0, 1)
            );
            if (i == 0)
                part.Rect.Object.Add<Breath>();
        }
        page.Label("Rows and columns share out their room", 540, 970, 36, Art.Role.OutlineMedium);

        page.Image(new Art.Seam(), 540, 1020);
        page.Image(new Art.Tooltip(.8f), (60, 1050, 440, 120)).Object.Label("Opens at level 5", 280, 1108, 42, room: 400);
        page.Image(new Art.Tooltip(.2f) { Up = true }, (580, 1060, 440, 120)).Object.Label("Tap here", 800, 1118, 42, room: 400);
        page.Image(new Art.Awning { Colour = Art.Palette.Leaf }, 540, 1280, 900);
        page.Ribbon((260, 1370, 560, 122), "A ribbon", new() { Colour = Art.Palette.Plum });
        page.Across(new Art.Bunting(), static vista => (Place)(-40, 1540, 1160, 64));
        page.Image(new Art.FoldTab(), 180, 1640);
        page.Image(new Art.FoldTab { Sign = Art.Signs.Up }, 350, 1640);
        page.Image(new Art.Peg(), 500, 1640);
        page.Image(new Art.Stamp(), 640, 1610, 150);
        page.Image(new Art.Medal(Art.Mode.Classic), 790, 1620);
        page.Image(new Art.Medal(Art.Mode.Double), 920, 1620).State = ArtState.Disabled;
    }

    /// <summary>Grows and shrinks, and its neighbours make room.</summary>
    sealed class Breath : Component
    {
        protected override void OnCreated()
        {
            var size = Object.Get<LayoutElement>()!;
            Tween.Value(170, 420, 2, width => size.LeastWidth = width).With(Ease.Soft).Repeat(Loop.YoYo).Of(this);
        }
    }
}
