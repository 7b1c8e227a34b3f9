namespace Roamly.Illustration;

/// <summary>An airport with one hut, one plane, and very mixed passengers.</summary>
public static class Airport
{
    /// <summary>A counter below, and above it a tower as high as a giraffe allows.</summary>
    public static void Terminal(Stage stage, float x, float y, Dice dice)
    {
        float x1 = x + 3.4f,
            y1 = y + 2.2f;
        stage.Plot.Mark(x - .2f, y - .2f, x1 + .4f, y1 + 1.6f);
        int seed = dice.Seed();
        stage.CastBox(x, y, x1, y1, 2.4f);
        var hut = stage.Add(x, y, 0, x1, y1, 5, margin: 40, pen =>
        {
            var grain = new Dice(seed);
            pen.Box(x, y, 0, x1, y1, 2.1f, "#f6e4c4", 2.5f);
            pen.OnLeftWall(x, y1, 2.1f, () => Entrance(pen));
            Counter(pen, grain, x, y1);
            pen.OnRightWall(x1, y1, 2.1f, () => Window(pen, 34, 30, 62, 46, "#2f8f9a"));
            pen.Box(x - .15f, y - .15f, 2.1f, x1 + .15f, y1 + .15f, 2.28f, "#c8734a", 2.3f, Hex("#e2a58a"));
            Tower(pen, grain, x + .25f, y + .2f);
        });
        stage.Lamp(x + 1.2f, y1 + .4f, 1.1f, 250, "#ffc56a", .4f, hut);
        stage.On(hut, () => stage.Offer(x + 2.7f, y + 1.4f, 2.28f, Surface.Roof));
        Windsock(stage, x + 3.9f, y - .2f);
        foreach (
            var (dx, dy, act, size, left) in new[]
            {
                (.9f, .55f, Act.Bags, 1f, false),
                (1.7f, 1.1f, Act.Read, 1, true),
                (2.1f, .8f, Act.Stand, .7f, true),
                (3.3f, .9f, Act.Phone, 1, true),
            }
        )
            People.Add(stage, x + dx, y1 + dy, 0, dice, act, size, away: dy < .6f, toLeft: left);
        Suitcases(stage, x + 2.7f, y1 + .55f);
        stage.Offer(x - .45f, y1 + .6f, 0);
        stage.Offer(x1 + .5f, y + .8f, 0);
    }

    static void Window(Pen pen, float x, float y, float width, float height, string frame)
    {
        pen.Rect(x, y, width, height, pen.Theme.Night ? "#ffc56a" : "#6a5a60", 2, 2, 0);
        pen.Shape($"M{x} {y} h{width * .3f} q-4 {height * .6f} {-width * .3f} {height} Z", "#f6c63e", 1.6f, 0);
        pen.Offer(Rounded(x, y, width, height, 2), isSpare: true);
        pen.Stroke(Rounded(x, y, width, height, 2), frame, 5, exact: true);
        pen.Rect(x - 5, y + height, width + 10, 6, pen.Lighter(frame), 1, 1.8f, 0);
    }

    static void Entrance(Pen pen)
    {
        pen.Flat(Rounded(0, 94, 204, 32, 0), "#2f8f9a");
        pen.Rect(12, 36, 42, 90, "#5a3a40", 2, 2.2f, 0);
        pen.Shape("M12 36 L-6 44 V132 L12 126 Z", "#e2553f", 2, 0);
    }

    /// <summary>A hatch in the wall, and a shelf for whatever is too heavy to fly.</summary>
    static void Counter(Pen pen, Dice dice, float x, float y)
    {
        SKPoint At(float along, float z) => pen.At(x + along, y, z);
        var hatch = Polygon(At(1.25f, 1.58f), At(3, 1.58f), At(3, .7f), At(1.25f, .7f));
        pen.Flat(hatch, pen.Theme.Night ? "#ffc56a" : "#6a5a60");
        pen.Inside(hatch, () => People.DrawAt(pen, x + 1.95f, y - .25f, -.6f, dice.Fork(), Act.Talk, 1));
        pen.Stroke(hatch, "#e2553f", 5, exact: true);
        pen.Box(x + 1.15f, y, .6f, x + 3.1f, y + .34f, .72f, "#c48a5a", 2);
        var tray = pen.At(x + 1.62f, y + .2f, .72f);
        pen.OfferTop(tray, .56f);
        // What is in the hand luggage goes into a tray.
        pen.Moved(tray.X, tray.Y, () => pen.Shape("M-22 -8 H22 L18 5 H-18 Z", "#9fb4c0", 1.8f, 3));
    }

    static void Tower(Pen pen, Dice dice, float x, float y)
    {
        pen.Box(x, y, 2.28f, x + 1.7f, y + 1.5f, 2.75f, "#f0d2a4", 2.2f);
        var left = Polygon(
            pen.At(x, y + 1.5f, 2.75f),
            pen.At(x + 1.7f, y + 1.5f, 2.75f),
            pen.At(x + 1.7f, y + 1.5f, 3.9f),
            pen.At(x, y + 1.5f, 3.9f)
        );
        pen.Flat(left, pen.Theme.Night ? "#ffcf7a" : "#a9dbe4");
        pen.Inside(left, () => People.DrawAt(pen, x + 1, y + 1.3f, 1.72f, dice.Fork(), Act.LookUp, 1, toLeft: true));
        pen.Outline(left, "#2f8f9a", 2.6f);
        pen.Fill(
            Polygon(
                pen.At(x + 1.7f, y + 1.5f, 2.75f),
                pen.At(x + 1.7f, y, 2.75f),
                pen.At(x + 1.7f, y, 3.9f),
                pen.At(x + 1.7f, y + 1.5f, 3.9f)
            ),
            pen.Theme.Night ? "#ffbf66" : "#7ab0c0",
            2.4f,
            0
        );
        pen.Box(x - .2f, y - .2f, 3.9f, x + 1.9f, y + 1.7f, 4.06f, "#2f8f9a", 2.3f);
        var nest = pen.At(x + .9f, y + .8f, 4.08f);
        pen.Moved(nest.X, nest.Y, () =>
        {
            // The tower has a colleague for the landings.
            pen.Line("M-3 -34 V-6 M4 -34 V-6", "#e2604e", 3);
            pen.Shape("M-22 -40 Q-18 -56 2 -54 Q18 -52 18 -42 Q8 -32 -6 -33 Q-16 -33 -22 -40 Z", "#fffaf0", 2, 3);
            pen.Shape("M-26 -38 Q-14 -48 -2 -44 Q-8 -34 -26 -38 Z", "#4a4452", 1.5f, 0);
            pen.Limb("#fffaf0", 4.4f, Point(14, -48), Point(22, -56), Point(18, -70));
            pen.Oval(19, -74, 6, 5.4f, "#fffaf0", 1.7f, 0);
            pen.Shape("M24 -76 L44 -70 L24 -70 Z", "#e2604e", 1.5f, 0);
            pen.Flat(Ellipse(20, -75, 1.5f, 1.7f), pen.Theme.Ink);
            pen.OfferAmong(new(-15, -8), .72f);
            pen.Rod("M-33 -11 L-8 -5 M33 -12 L10 -4 M-29 3 L-12 -3", "#a8784c", 2.4f);
            pen.Shape("M-27 -9 Q0 -17 27 -9 L19 6 Q0 11 -19 6 Z", "#a8784c", 2, 4);
            pen.Line("M-22 -5 L-4 2 M-12 -10 L10 4 M22 -6 L2 4 M12 -11 L-10 3", "#6a4a34", 2);
        });
    }

    static void Windsock(Stage stage, float x, float y) => stage.Stand(x, y, 0, .12f, 3.4f, halfWidth: 90, shadow: .14f, pen =>
        {
            pen.Rod("M0 2 V-190", "#fffaf0", 5);
            pen.Shape("M2 -190 Q34 -196 76 -178 L74 -164 Q34 -160 2 -164 Z", "#ef7f3f", 2.2f, 0);
            pen.Shape("M20 -193 L36 -191 V-162 L20 -163 Z M52 -187 L64 -183 V-163 L52 -162 Z", "#fffaf0", 0, 0);
            pen.Line("M2 -190 Q34 -196 76 -178 L74 -164 Q34 -160 2 -164 Z", pen.InkFor("#ef7f3f"), 2.2f);
        });

    static void Suitcases(Stage stage, float x, float y) => stage.Stand(x, y, 0, .25f, 1.1f, halfWidth: 40, shadow: .26f, pen =>
        {
            pen.Rect(-28, -28, 54, 30, "#c8734a", 4, 2.2f, 5);
            pen.Line("M-16 -28 V2 M14 -28 V2", "#f0dcb0", 4);
            pen.Rect(-20, -52, 40, 23, "#3f9ac4", 4, 2.1f, 4);
            pen.Line("M-6 -53 q6 -9 12 0", pen.Theme.Ink, 3);
            pen.Shape("M-12 -53 Q-14 -66 -2 -66 Q8 -66 8 -53 Z", "#f6c63e", 1.8f, 3);
        });

    /// <summary>Cleared for take-off, one after the other, whether they can fly or not.</summary>
    internal static void Runway(Stage stage, Trail way, Dice dice)
    {
        foreach (var (share, aside) in new[] { (.5f, -.3f), (.6f, .25f), (.7f, -.25f), (.8f, .3f) })
        {
            var at = way.Ground(share, aside);
            Runner(stage, at.X, at.Y, share > .65f);
        }
        var end = way.Ground(.9f, .2f);
        int seed = dice.Seed();
        stage
            .Stand(end.X, end.Y, 0, .22f, 2.7f, halfWidth: 56, shadow: .24f, pen =>
            {
                foreach (float side in new[] { -1f, 1 })
                {
                    pen.Rod($"M{side * 18} -112 L{side * 24} -136", "#4a4452", 3);
                    pen.Oval(side * 26, -146, 11, 13, "#ef7f3f", 2, 2);
                }
                People.Draw(pen, new Dice(seed), Act.Cheer, 1, coat: Hex("#f6e03e"));
            })
            .IsPerson = true;
    }

    static void Runner(Stage stage, float x, float y, bool spreads)
    {
        stage.Plot.Mark(x - .5f, y - .5f, x + .5f, y + .5f);
        stage.Stand(x, y, 0, .3f, 2.5f, halfWidth: 74, shadow: .38f, pen =>
        {
            SKColor skin = Hex("#f0b49c"),
                down = Hex("#453e50");
            pen.Limb(skin, 5.5f, Point(-4, -60), Point(-26, -44), Point(-38, -22));
            pen.Limb(skin, 5.5f, Point(6, -60), Point(28, -40), Point(20, -4));
            pen.Line("M20 -3 h13 M-38 -22 l-4 -10", skin, 5);
            pen.Shape("M-30 -84 Q-52 -98 -54 -80 Q-62 -70 -48 -64 Q-42 -56 -30 -64 Z", "#fffaf2", 2, 4);
            pen.Limb(skin, 6.5f, Point(24, -78), Point(44, -92), Point(40, -118), Point(52, -132));
            pen.Shape("M-34 -74 Q-36 -100 -4 -98 Q28 -98 32 -76 Q22 -54 -4 -56 Q-30 -54 -34 -74 Z", down, 2.3f, 7);
            if (spreads)
                pen.Shape(
                    "M-10 -86 Q-30 -126 -60 -134 Q-58 -118 -50 -112 Q-58 -112 -56 -102 Q-44 -80 6 -74 Z",
                    "#fffaf2",
                    2.1f,
                    5
                );
            else
                pen.Shape("M-18 -84 Q4 -94 16 -80 Q4 -66 -22 -70 Z", "#6a6074", 1.8f, 3);
            pen.Oval(53, -136, 9, 7.5f, skin, 1.9f, 1);
            pen.Shape("M60 -139 L76 -134 L60 -131 Z", "#e89a4a", 1.6f, 0);
            pen.Rect(48, -143, 14, 8, "#bfe4ea", 4, 1.7f, 0);
            pen.Line("M48 -140 L43 -140", "#8a5636", 2.6f);
            if (!spreads)
                pen.OfferTop(new(-6, -95), .58f);
        });
    }
}
