namespace Roamly.Illustration;

/// <summary>Nonsense that happens on a long hot afternoon.</summary>
public static class Capers
{
    /// <summary>A lemonade stand. The customers came straight from a mud bath.</summary>
    public static void Lemonade(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1, x + 2.4f, y + 1.2f);
        People.Add(stage, x - .1f, y - .55f, 0, dice, Act.Wave, .78f, toLeft: false, coat: Hex("#f6d03e"));
        var table = stage.Add(x - .7f, y - .3f, 0, x + .7f, y + .25f, 1, margin: 20, pen =>
        {
            pen.OfferAmong(pen.At(x + .42f, y - .42f, .36f), .62f);
            pen.Box(x - .65f, y - .25f, 0, x + .65f, y + .2f, .72f, "#fff2da", 2.2f);
            pen.OnLeftWall(x - .65f, y + .21f, .72f, () =>
            {
                for (int i = 0; i < 4; i++)
                    pen.Flat(Rounded(i * 20, 0, 10, 43, 0), "#f6c63e");
                pen.Oval(39, 22, 13, 13, "#fbe66a", 2, 3);
                pen.Line("M39 11 V33 M29 16 L49 28 M29 28 L49 16", "#fffaf0", 1.8f);
            });
            pen.Box(x - .72f, y - .3f, .72f, x + .72f, y + .25f, .8f, "#c48a5a", 2);
            var jug = pen.At(x - .3f, y, .8f);
            pen.Moved(jug.X, jug.Y, () =>
            {
                pen.Shape("M-11 0 L-9 -26 H9 L11 0 Z M10 -22 q12 3 1 15", "#5fa8b8", 2, 3);
                pen.OfferAmong(new(29, 6), .5f);
                pen.Rect(18, 2, 8, 12, "#8fc8d0", 1, 1.6f, 0);
                pen.Rect(32, 11, 8, 12, "#8fc8d0", 1, 1.6f, 0);
            });
        });
        table.Widen(0, 20, 0, 0);
        Washing.Sunshade(stage, x - .75f, y - .7f, 0, dice, .95f);
        Herds.Warthogs(stage, x + 1.9f, y + .75f, dice);
        stage.Offer(x - 1, y + .2f, 0);
    }

    /// <summary>An ostrich hides, and somebody small has learned from it.</summary>
    public static void HeadsInSand(Stage stage, float x, float y, Dice dice)
    {
        foreach (var (dx, dy, left) in new[] { (-.5f, .1f, false), (.9f, -.7f, true) })
        {
            float px = x + dx,
                py = y + dy;
            stage.Plot.Mark(px - .5f, py - .5f, px + .5f, py + .5f);
            stage.Stand(px, py, 0, .3f, 2.2f, halfWidth: 74, shadow: .38f, pen => pen.Moved(0, 0, 1, 0, left, () =>
                {
                    SKColor skin = Hex("#f0b49c"),
                        down = Hex(left ? "#9a8478" : "#453e50");
                    pen.Limb(skin, 5.5f, Point(-4, -62), Point(-16, -34), Point(-10, -4));
                    pen.Limb(skin, 5.5f, Point(4, -62), Point(16, -36), Point(6, -1));
                    pen.Line("M-12 -3 h13 M4 0 h13", skin, 5);
                    pen.Shape("M-30 -92 Q-46 -116 -54 -98 Q-64 -90 -50 -82 Q-44 -72 -30 -72 Z", "#fffaf2", 2, 4);
                    pen.Shape("M-34 -82 Q-34 -106 -4 -100 Q26 -94 32 -72 Q22 -52 -4 -56 Q-32 -60 -34 -82 Z", down, 2.3f, 7);
                    pen.Limb(skin, 6.5f, Point(24, -72), Point(56, -78), Point(50, -40), Point(48, 2));
                    pen.Shape("M28 6 Q36 -10 50 -8 Q64 -10 70 6 Q50 14 28 6 Z", "#e8b070", 2, 4);
                    pen.OfferTop(new(-8, -97), .58f);
                }));
        }
        stage
            .Stand(x + .95f, y + .75f, 0, .2f, .9f, halfWidth: 44, shadow: .24f, pen =>
            {
                var skin = Hex("#8a5436");
                // On his knees, with his trousers in the air.
                pen.Limb(skin, 6, Point(-12, -4), Point(-34, -3));
                pen.Oval(-37, -4, 5, 4.4f, "#5a3a30", 1.6f, 0);
                pen.Shape("M-22 -30 Q-10 -42 4 -32 L-2 -2 H-20 Z", "#2f8fb0", 2, 4);
                pen.Shape("M-6 -37 Q14 -34 28 -14 L24 -2 L4 -10 Q-6 -16 -6 -37 Z", "#e2413f", 2, 4);
                pen.Limb(skin, 5, Point(14, -16), Point(4, -9), Point(7, 1));
                pen.Oval(29, -12, 12, 12, "#3c3444", 2, 3);
                pen.Shape("M10 8 Q18 -12 32 -11 Q48 -11 56 8 Q32 16 10 8 Z", "#e8b070", 2, 4);
            })
            .IsPerson = true;
        stage.Offer(x - .1f, y - .7f, 0);
    }

    /// <summary>Where do zebras get their stripes? From a man with a steady hand.</summary>
    public static void StripePainter(Stage stage, float x, float y, Dice dice)
    {
        Herds.Zebra(stage, x, y, dice, toLeft: false, size: 1.05f, stripes: 5);
        var painter = People.Add(stage, x - .5f, y + .85f, 0, dice, Act.Paint, 1, toLeft: false, coat: Hex("#fffaf0"));
        painter.Widen(0, 0, 30, 0);
        painter.Follow(pen =>
        {
            // The sixth stripe is still wet.
            var foot = pen.At(x - .5f, y + .85f);
            pen.Moved(foot.X, foot.Y, () =>
            {
                pen.Line("M47 -88 q-5 11 -2 24", "#3c3444", 6);
                pen.Rod("M20 -66 L36 -82", "#c48a5a", 3.4f);
                pen.Shape("M32 -83 L38 -77 Q46 -81 49 -93 Q38 -92 32 -83 Z", "#3c3444", 1.8f, 0);
            });
        });
        stage.Stand(x + .2f, y + .95f, 0, .16f, .7f, halfWidth: 30, shadow: .16f, pen =>
        {
            pen.Line("M-14 -24 Q0 -46 14 -24", "#8a8294", 2.6f);
            pen.Shape("M-15 -24 H15 L12 2 H-12 Z", "#d9d3dc", 2, 4);
            pen.Oval(0, -24, 15, 5, "#3c3444", 1.8f, 0);
            pen.Shape("M-10 -22 Q-9 -6 -5 -8 Q-3 -14 0 -21 Z", "#3c3444", 0, 0);
        });
        People.Add(stage, x + 1.25f, y + .2f, 0, dice, Act.Watch, .74f, toLeft: true).Shift(-27, 22);
        stage.Offer(x + .75f, y + .95f, 0);
    }

    /// <summary>Five against one. The one is still a child, and not even trying.</summary>
    public static void TugOfWar(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.6f, y - 1.6f, x + 1.6f, y + 1.6f);
        BigGame.Elephant(stage, x + 1.3f, y - 1.3f, dice, Trunk.Pulling, .62f, toLeft: true);
        var team = Enumerable
            .Range(0, 5)
            .Select(i => People.Add(stage, x - .25f - i * .34f, y + .25f + i * .34f, 0, dice, Act.Pull, i == 2 ? .94f : 1, toLeft: false))
            .ToArray();
        team[0].Widen(200, 0, 80, 0);
        team[0].Follow(pen =>
        {
            var middle = pen.At(x, y);
            // The last of the team has the end of the rope around its belly.
            pen.OfferAmong(middle + new SKPoint(-236, -3), .62f);
            pen.Rod(
                $"M{middle.X - 231} {middle.Y - 5} q-5 -10 1 -20 L{middle.X - 190} {middle.Y - 57} L{middle.X + 52} {middle.Y - 58}",
                "#e8cf9a",
                3
            );
            // Wound around the tip of the trunk.
            pen.Rod($"M{middle.X + 45} {middle.Y - 65} l3 14 M{middle.X + 52} {middle.Y - 65} l3 14", "#e8cf9a", 2.6f);
            pen.Shape($"M{middle.X + 14} {middle.Y - 60} l-7 20 l8 -4 l7 5 l0 -21 Z", "#e2413f", 1.8f, 0);
        });
        stage.Offer(x + .5f, y + .5f, 0);
    }

    /// <summary>Three children are not yet enough.</summary>
    public static void Seesaw(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.4f, y - 1.4f, x + 1.4f, y + 1.4f);
        int seed = dice.Seed();
        stage
            .Stand(x, y, 0, .4f, 3.2f, halfWidth: 160, shadow: .5f, pen =>
            {
                pen.Shape("M-26 4 L0 -46 L26 4 Q0 12 -26 4 Z", "#2f8f9a", 2.3f, 6);
                pen.Rod("M-128 -6 L128 -84", "#c48a5a", 10);
                var coats = Hues("#e2413f #f6c63e #7a4fb0");
                for (int i = 0; i < 3; i++)
                    pen.Moved(46 + i * 33, -44 - i * 10, () =>
                        People.Draw(pen, new Dice(seed + i), i == 1 ? Act.SitEat : Act.Sit, .74f, toLeft: true, coat: coats[i])
                    );
            })
            .IsPerson = true;
        // It stands on the low end of the plank.
        BigGame.Elephant(stage, x - .68f, y + .8f, dice, Trunk.Pulling, .46f, toLeft: false, uphill: 17).Shift(0, -24);
        People.Add(stage, x + 1.3f, y - .2f, 0, dice, Act.Cheer, .74f);
        stage.Offer(x + .6f, y + .6f, 0);
    }

    /// <summary>Somebody sleeps, and somebody else has already found the bananas.</summary>
    public static void Hammock(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1.2f, x + 1.2f, y + 1.2f);
        stage.Stand(x, y, 0, .5f, 2.3f, halfWidth: 130, shadow: .6f, pen =>
        {
            foreach (float post in new[] { -104f, 104f })
                pen.Limb("#c99a5c", 8, Point(post, 0), Point(post * 1.04f, -118));
            pen.Line("M-106 -104 L-76 -71 M106 -104 L76 -71", "#7a4a38", 4.2f);
            pen.Line("M-113 -107 h13 M-113 -102 h13 M100 -107 h13 M100 -102 h13", "#7a4a38", 3.4f);
            pen.Shape("M-46 -62 Q-10 -86 34 -66 L70 -62 V-44 H-44 Z", "#2f8fb0", 2, 4);
            pen.Limb("#8a5436", 6, Point(56, -60), Point(76, -74));
            pen.Limb("#8a5436", 6, Point(64, -58), Point(86, -68));
            // There is room for two.
            pen.OfferAmong(new(-14, -38), .58f);
            var cloth = Trace("M-80 -74 Q-60 -22 0 -20 Q60 -22 80 -74 Q50 -46 0 -46 Q-50 -46 -80 -74 Z");
            pen.Fill(cloth, "#e2413f", 2.3f, 0);
            pen.Inside(cloth, () => pen.Line("M-50 -80 V0 M-18 -80 V0 M14 -80 V0 M46 -80 V0", "#ffd97a", 9));
            pen.Outline(cloth, "#e2413f", 2.3f);
            // One arm hangs out, from the shoulder to the fingers.
            pen.Limb("#8a5436", 5, Point(-37, -56), Point(-43, -38), Point(-41, -22));
            pen.Limb("#2f8fb0", 8, Point(-37, -57), Point(-42, -43));
            pen.Oval(-41, -19, 4.6f, 5, "#8a5436", 1.7f, 0);
            pen.Oval(-52, -74, 15, 14, "#8a5436", 2, 2);
            pen.Shape("M-68 -78 Q-64 -92 -50 -90 Q-38 -88 -38 -78 Q-52 -84 -68 -78 Z", "#2a2028", 1.8f, 0);
            pen.Line("M-62 -73 q4 4 8 0 M-49 -73 q4 4 8 0 M-56 -66 q4 3 8 0", pen.Theme.Ink, 2.2f);
            pen.Line("M14 -104 h10 l-10 11 h10 M34 -124 h13 l-13 14 h13", pen.Theme.Ink, 2.6f);
        });
        Cats.Monkey(stage, x + .2f, y + 1, 0, dice);
        stage.Offer(x + .9f, y - .2f, 0);
    }
}
