namespace Roamly.Illustration;

/// <summary>The dry fields around the island village.</summary>
public sealed partial class IslandVillage
{
    /// <summary>Stubble, red earth, pale chalk and what is still green. They fade into each other.</summary>
    static readonly (int Seed, float Across, float Down, float Wide, float High, string Tint)[] Fields =
    [
        (61, 210, 120, 380, 130, "#d9ac6c"),
        (62, 150, 420, 300, 90, "#f6e8c2"),
        (63, 640, 640, 330, 120, "#c3bd78"),
        (64, 120, 860, 280, 150, "#dda578"),
        (65, 1120, 190, 300, 110, "#d9ac6c"),
        (66, 1010, 640, 260, 100, "#f6e8c2"),
        (67, 110, 1330, 260, 170, "#c3bd78"),
        (68, 2900, 60, 330, 90, "#dda578"),
        (69, 3300, 190, 330, 100, "#f6e8c2"),
        (70, 3680, 110, 330, 110, "#c3bd78"),
        (71, 3520, 430, 330, 110, "#d9ac6c"),
        (72, 3960, 560, 260, 170, "#dda578"),
        (73, 3940, 250, 260, 80, "#d9ac6c"),
    ];

    /// <summary>Goats know the way, and so does whoever looks for them.</summary>
    static readonly Trail[] GoatPaths =
    [
        new((-60, 330), (120, 370), (270, 420), (420, 600), (640, 650), (860, 590), (1020, 470), (1240, 330)),
        new((-60, 720), (160, 690), (330, 660), (470, 640)),
        new((2860, -40), (3060, 150), (3330, 230), (3560, 350), (3760, 480), (3900, 620), (4140, 700)),
        new((3480, 310), (3680, 250), (3880, 230), (4140, 120)),
    ];

    /// <summary>Grass stands in sweeps, from -1 where there is none to 1 where it is close.</summary>
    static float Growth(SKPoint at) =>
        Turn.Sin(at.X * .0083f + 1.6f * Turn.Sin(at.Y * .0097f)) * Turn.Cos(at.Y * .0151f + 1.3f * Turn.Sin(at.X * .0061f));

    static void DryFields(Pen pen)
    {
        foreach (var (seed, across, down, wide, high, tint) in Fields)
            for (int rim = 3; rim >= 0; rim--)
                pen.Flat(
                    Smooth(new Dice(seed), across, down, wide * .8f + rim * 26, high * .8f + rim * 15, 16, .13f),
                    Mix(Earth, Hex(tint), .8f).Fade(.3f)
                );
        foreach (var path in GoatPaths)
        {
            pen.Flat(path.Band(.46f, .05f), Hex("#f8ebc8").Fade(.5f));
            pen.Flat(path.Band(.24f, .05f), Hex("#dcb283").Fade(.45f));
        }
        Paving.Scatter(pen, -30, -30, 60, 60, 22000, 31, 30, (dice, at) =>
        {
            if (Growth(at) < dice.Between(.2f, .7f))
                return;
            float high = dice.Between(6, 13);
            pen.Line(
                $"M{at.X - 8} {at.Y - high * .6f} l4 {high * .6f} l2 {-high} l3 {high} l5 {-high * .8f}",
                (dice.Chance(.6f) ? Hex("#b99a58") : Hex("#fbf0cc")).Fade(.7f),
                1.7f
            );
        });
        Paving.Scatter(pen, -30, -30, 60, 60, 2600, 32, 20, (dice, at) =>
        {
            if (Growth(at) > -.35f)
                return;
            float wide = dice.Between(2.4f, 6);
            pen.Flat(Ellipse(at.X + 1.6f, at.Y + 1.4f, wide + .8f, wide * .6f), Hex("#a98a68").Fade(.75f));
            pen.Flat(Ellipse(at.X, at.Y, wide, wide * .6f), dice.Chance(.5f) ? "#efe4d2" : "#d6c8b8");
        });
    }
}
