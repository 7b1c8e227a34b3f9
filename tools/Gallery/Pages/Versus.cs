namespace Roamly.Gallery.Showing;

/// <summary>Two players side by side.</summary>
static class Versus
{
    public static void Build(SceneObject page)
    {
        page.Across(new Art.DuelField(), static vista => vista.Band(300, 1680));
        Player(page, 300, 620, 0, "Mira", Art.Palette.Sun);
        Player(page, 780, 1200, 1, "Noor", Art.Palette.Sky);
        var sign = page.Image(new Art.DuelSign(), 540, 930).Object;
        sign.Label("VS", 540, 925, 104, Art.Role.OutlineBig, room: 208);
        sign.Transform.ScaleTo(1.12f, .7f).With(Ease.Soft).Repeat(Loop.YoYo);
        for (int i = 0; i < 8; i++)
            page.Avatar(
                Place.Around(120 + i * 120, 1580, 104, 104),
                new(i + 2),
                new((Art.Rim)i) { Colour = Art.Palette.Tabs[i % 5] }
            );
    }

    static void Player(SceneObject page, float x, float y, int face, string name, SkiaSharp.SKColor colour)
    {
        page.Avatar(Place.Around(x, y, 340, 340), new(face), new(Art.Rim.Scallops) { Colour = colour });
        page.Image(Art.Panel.Row with { Corner = 34, Drop = 9 }, Place.Around(x, y + 220, 280, 84))
            .Object.Label(Words.Plain(name), x, y + 218, 50, room: 240);
        page.Image(new Art.DuelPin(colour), x, y - 210);
    }
}
