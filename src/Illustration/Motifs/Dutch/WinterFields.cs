namespace Roamly.Illustration;

/// <summary>What happens on the tulip fields while the tulips sleep.</summary>
static class WinterFields
{
    /// <summary>It has got the month wrong. The whole country has come to see it.</summary>
    public static void FirstTulip(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(230, 120);
        field.Stand(0, 0, 2.2f, 60, .36f, pen => pen.Moved(0, 0, 1.34f, 0, false, () => UnderGlass(pen)));
        SKPoint Post(int i) => new(Turn.Cos(i * Turn.Full / 8 + .2f) * 92, Turn.Sin(i * Turn.Full / 8 + .2f) * 50);
        for (int i = 0; i < 8; i++)
            field.Stand(Post(i).X, Post(i).Y, .8f, 12, .08f, pen =>
            {
                pen.Rod("M0 0 V-32", "#d9a24a", 4);
                pen.Oval(0, -36, 5.4f, 5.4f, "#f2c14a", 1.7f, 1);
            });
        field.Ground(pen =>
        {
            for (int i = 0; i < 8; i++)
            {
                SKPoint from = Post(i),
                    to = Post(i + 1);
                pen.Line($"M{from.X} {from.Y - 29} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 - 8} {to.X} {to.Y - 29}", "#b4273c", 4);
            }
        });
        field.Person(-62, 12, Act.Stand, size: 1.05f);
        foreach (
            var (aside, below, act, away) in new[]
            {
                (-150f, 20f, Act.Phone, false),
                (-118f, 62f, Act.Point, true),
                (-52f, 84f, Act.Watch, true),
                (86f, 80f, Act.Cheer, true),
                (134f, 40f, Act.Flowers, false),
                (160f, -12f, Act.Watch, false),
            }
        )
            field.Person(aside, below, act, left: aside > 0, size: below is > 70 and < 82 ? .74f : 1, away: away);
        field.Offer(60, -58);
        field.Offer(-100, -44);
    }

    static void UnderGlass(Pen pen)
    {
        pen.Flat(Ellipse(0, -3, 30, 12), Hex("#7a5a48"));
        pen.Line("M0 -4 V-40", "#5f9a4a", 4.4f);
        pen.Shape("M0 -8 Q-20 -20 -17 -38 Q-5 -28 0 -8 Z M0 -10 Q16 -18 18 -32 Q5 -26 0 -10 Z", "#6fae54", 1.7f, 0);
        pen.Shape("M-11 -60 L-5 -54 L0 -63 L5 -54 L11 -60 Q15 -38 0 -37 Q-15 -38 -11 -60 Z", "#e8343f", 2, 3);
        var glass = Trace("M-32 0 V-52 Q-30 -84 0 -86 Q30 -84 32 -52 V0 Q0 13 -32 0 Z");
        pen.Flat(glass, Hex("#cfeaf6").Fade(.42f));
        pen.Stroke(glass, Hex("#6f93b4"), 2.6f, exact: true);
        pen.Line("M-22 -22 V-54 Q-20 -68 -10 -73", SKColors.White.Fade(.9f), 5);
        pen.Oval(0, -91, 6, 6, "#8fb4cc", 2, 1);
    }

    /// <summary>Today's lesson is melting. One of the class is there by mistake.</summary>
    public static void School(Stage stage, float across, float down, Dice dice)
    {
        var room = new Tableau(stage, across, down, dice).Take(190, 110);
        room.Stand(-110, -40, 1.9f, 60, .34f, pen =>
        {
            pen.Limb("#8a5636", 4.4f, Point(22, 0), Point(22, -92));
            pen.Limb("#8a5636", 4.4f, Point(74, 6), Point(74, -88));
            pen.Rect(14, -98, 68, 46, "#3f6a54", 2, 2.2f, 2);
            pen.Oval(34, -78, 8, 8, "#fff2b0", 0, 0);
            pen.Line("M34 -92 v4 M34 -68 v4 M20 -78 h4 M44 -78 h4 M54 -64 q6 -4 12 0 t10 0", "#fffaf0", 2.6f);
            SnowPerson(pen, 1, "#5a68c0", glasses: true);
        });
        string[] scarves = ["#d8434a", "#f0b23c", "#3f8a74", "#e8743a", "#8a5ab0", "#2f6fa8", "#d8434a", "#3f8a74", "#f0b23c"];
        for (int i = 0; i < 9; i++)
        {
            float aside = -20 + i % 3 * 62 + i / 3 * 8,
                below = -24 + i / 3 * 44;
            if (i == 4)
            {
                room.Person(aside, below, Act.Lounge, left: true, size: .7f);
                continue;
            }
            float size = .46f + i % 4 * .04f;
            string scarf = scarves[i];
            room.Stand(aside, below, .95f, 26, .2f, pen => SnowPerson(pen, size, scarf, glasses: false));
        }
        room.Offer(150, -40);
        room.Offer(-60, 52);
    }

    internal static void SnowPerson(Pen pen, float size, string scarf, bool glasses) => pen.Moved(0, 0, size, 0, true, () =>
        {
            pen.Oval(0, -24, 31, 27, pen.Theme.SnowColour, 2.2f, 8);
            pen.Oval(0, -62, 23, 21, pen.Theme.SnowColour, 2.2f, 6);
            pen.Oval(0, -93, 17, 16, pen.Theme.SnowColour, 2.2f, 5);
            pen.Shape("M-18 -82 Q0 -70 18 -82 L18 -73 Q0 -61 -18 -73 Z", scarf, 2, 2);
            pen.Flat(Ellipse(-2, -96, 2.4f, 2.9f), pen.Theme.Ink);
            pen.Flat(Ellipse(9, -96, 2.4f, 2.9f), pen.Theme.Ink);
            pen.Shape("M3 -92 L23 -87 L3 -86 Z", "#f28a2e", 1.7f, 0);
            if (!glasses)
                return;
            pen.Stroke(Ellipse(-3, -96, 7, 7), pen.Theme.Ink, 2, exact: true);
            pen.Stroke(Ellipse(11, -96, 7, 7), pen.Theme.Ink, 2, exact: true);
            pen.Line("M20 -64 L44 -86", "#6a4636", 4);
            pen.Line("M-20 -64 L-40 -48", "#6a4636", 4);
        });

    /// <summary>The likeness is good, only the model has doubts.</summary>
    public static void SnowCow(Stage stage, float across, float down, Dice dice)
    {
        var meadow = new Tableau(stage, across, down, dice).Take(200, 90);
        meadow.Stand(64, 0, 2.2f, 96, .6f, pen => pen.Moved(0, 0, 1.35f, 0, true, () =>
            {
                var snow = pen.Theme.SnowColour;
                pen.Shape("M-46 2 L-38 -30 H34 L44 2 Q0 14 -46 2 Z", snow, 2.2f, 9);
                pen.Shape("M-38 -28 Q-40 -64 0 -60 Q34 -62 36 -30 Q0 -18 -38 -28 Z", snow, 2.2f, 9);
                pen.Shape("M24 -58 Q34 -76 48 -68 L58 -54 Q58 -44 46 -44 Q32 -44 24 -58 Z", snow, 2.1f, 4);
                pen.Line("M34 -70 L31 -80 M44 -70 L49 -79", "#6a4636", 4);
                pen.Flat(Ellipse(42, -62, 2.2f, 2.6f), pen.Theme.Ink);
                pen.Flat(Blob(new Dice(4), -16, -44, 12, 10, 7), Hex("#b9c8ec"));
                pen.Flat(Blob(new Dice(7), 12, -40, 10, 9, 7), Hex("#b9c8ec"));
                pen.OfferTop(new(-8, -57), .55f);
            }));
        var model = meadow.At(-96, 6);
        stage.Plot.Mark(model.X - .6f, model.Y - .6f, model.X + .6f, model.Y + .6f, value: false);
        TulipFields.Cow(stage, model.X, model.Y, dice);
        meadow.Person(132, 30, Act.Hammer, left: true);
        meadow.Person(186, 6, Act.Box, left: true);
        meadow.Person(-20, 70, Act.Watch, size: .74f, away: true);
        meadow.Offer(130, -40);
    }

    /// <summary>It has grown on the way. So has the number of those inside.</summary>
    public static void Snowball(Stage stage, float across, float down, Dice dice)
    {
        var slope = new Tableau(stage, across, down, dice).Take(170, 80);
        slope.Ground(pen => pen.Line("M-30 10 Q-120 -20 -250 -74", Hex("#b4c2ea").Fade(.55f), 40));
        int one = dice.Seed(),
            other = dice.Seed();
        slope.Stand(20, 0, 2.2f, 110, .7f, pen =>
        {
            pen.Moved(-58, -58, .9f, -112, false, () => Legs(pen, one));
            pen.Moved(44, -104, .9f, 34, false, () => Legs(pen, other));
            pen.Oval(0, -60, 70, 66, pen.Theme.SnowColour, 2.6f, 18);
            pen.Line("M-40 -84 q18 -22 44 -24 M-52 -52 q4 -14 10 -20 M10 -26 q26 -4 38 -26", Hex("#a9b8e2"), 3);
            pen.Moved(-14, -42, 1, 12, false, () =>
            {
                pen.Oval(0, 0, 16, 15, "#f0bd93", 2, 2);
                pen.Shape("M-17 -3 Q-18 -21 0 -21 Q18 -21 17 -4 Q0 -10 -17 -3 Z", "#d8434a", 2, 3);
                pen.Oval(0, -24, 5.6f, 5.6f, "#fffaf0", 1.6f, 1);
                pen.Flat(Ellipse(-5, 1, 2, 2.6f), pen.Theme.Ink);
                pen.Flat(Ellipse(6, 1, 2, 2.6f), pen.Theme.Ink);
                pen.Oval(1, 8, 3.4f, 4, "#8a3f3c", 1.2f, 0);
            });
            pen.Line("M84 -84 h16 M90 -58 h20 M82 -30 h14", Hex("#8fa2d6"), 3.4f);
            pen.OfferTop(new(-10, -120), .62f);
        });
        slope.Person(-104, 22, Act.Cheer, size: .76f);
        slope.Person(-150, -8, Act.Cheer, size: .74f);
        slope.Person(146, 40, Act.Throw, left: true);
        slope.Offer(-70, -48);
    }

    static void Legs(Pen pen, int seed)
    {
        var cloth = new Dice(seed).Pick(pen.Theme.Cloth);
        foreach (float aside in new[] { -7f, 8f })
        {
            pen.Limb(cloth, 9, Point(aside, 10), Point(aside * 1.3f, -22));
            pen.Shape($"M{aside * 1.3f - 6} -20 h12 l5 -10 q-8 -6 -17 -1 Z", "#5a4038", 1.9f, 2);
        }
    }

    /// <summary>He left it here yesterday, when everything was flat and green.</summary>
    public static void LostBicycle(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(170, 80);
        for (int i = 0; i < 6; i++)
        {
            var paint = Hues("#2f6fa8 #d8434a #3f8a74 #f0b23c #8a5ab0 #e8743a")[i];
            int what = i;
            field.Stand(-110 + i % 3 * 104 + i / 3 * 40, -34 + i / 3 * 60, 1, 48, .3f, pen => Mound(pen, what, paint));
        }
        field.Person(-40, 30, Act.Sweep);
        field.Person(-170, 20, Act.Point, size: .74f);
        field.Offer(46, -50);
        field.Offer(120, 20);
    }

    /// <summary>A heap of snow, and the one thing that looks out of it.</summary>
    static void Mound(Pen pen, int what, SKColor paint)
    {
        switch (what % 3)
        {
            case 0:
                pen.Rod("M-4 -20 V-44 M-22 -50 Q-4 -40 16 -52", "#6a7088", 3.4f);
                pen.Oval(-24, -50, 5, 4, paint, 1.8f, 1);
                pen.Oval(18, -53, 5, 4, paint, 1.8f, 1);
                break;
            case 1:
                pen.Stroke(Ellipse(0, -28, 21, 21), pen.Theme.Ink, 5, exact: true);
                pen.Line("M0 -49 V-10 M-20 -28 H20 M-14 -42 L14 -14 M14 -42 L-14 -14", "#9aa2b8", 1.7f);
                break;
            default:
                pen.Rod("M0 -18 V-38", "#6a7088", 3.4f);
                pen.Shape("M-16 -43 Q0 -52 18 -42 Q12 -35 0 -36 Q-10 -36 -16 -43 Z", paint, 2, 3);
                break;
        }
        pen.Shape("M-44 2 Q-36 -26 -10 -28 Q20 -30 34 -14 Q42 -6 44 2 Q0 14 -44 2 Z", pen.Theme.SnowColour, 2.2f, 10);
    }

    /// <summary>Whoever wants snowmen next winter has to plant carrots now. The first row is up.</summary>
    public static void Gardener(Stage stage, float across, float down, Dice dice)
    {
        var bed = new Tableau(stage, across, down, dice).Take(190, 90);
        for (int i = 0; i < 10; i++)
        {
            bool isUp = i < 5;
            float aside = -80 + i % 5 * 44 + i / 5 * 18,
                below = -26 + i / 5 * 44;
            // Their bodies are painted on the ground, where they hide nothing that lies between them.
            if (isUp)
                bed.Ground(pen => pen.Moved(aside, below, () =>
                    {
                        pen.Oval(0, -6, 18, 13, pen.Theme.SnowColour, 2, 5);
                        pen.Oval(0, -29, 14, 13, pen.Theme.SnowColour, 0, 4);
                    }));
            bed.Stand(aside, below, isUp ? 1.1f : .7f, 22, .1f, pen =>
            {
                float hat = isUp ? -36 : 2;
                pen.Rect(-9, hat - 22, 18, 20, "#4a4658", 1, 1.9f, 3);
                pen.Rect(-15, hat - 6, 30, 5, "#4a4658", 2, 1.7f, 1);
                pen.Line($"M-8 {hat - 9} H8", "#d8504a", 3);
                pen.Shape("M-15 2 Q-10 -8 0 -6 Q12 -8 15 2 Q0 8 -15 2 Z", pen.Theme.SnowColour, 1.8f, 4);
                if (!isUp)
                    return;
                pen.Flat(Ellipse(-5, -33, 2.4f, 2.8f), pen.Theme.Ink);
                pen.Flat(Ellipse(5, -33, 2.4f, 2.8f), pen.Theme.Ink);
                pen.Stroke(Ellipse(0, -29, 14, 13), pen.InkFor(pen.Theme.SnowColour), 2, exact: true);
            });
        }
        bed.Person(-132, 12, Act.Basket);
        bed.Stand(-108, 16, 1.1f, 40, 0, pen =>
        {
            pen.Line("M24 -34 q8 8 10 20 M28 -36 q12 8 15 22 M20 -34 q4 10 4 20", "#8fc4e4", 2.6f);
            pen.Shape("M-12 -44 H8 V-22 H-12 Z M8 -30 L24 -42 L26 -36 L8 -22 Z", "#3f8a74", 2, 3);
            pen.Line("M-12 -42 Q-24 -34 -12 -24", "#3f8a74", 3.4f);
        });
        bed.Person(148, 26, Act.Point, left: true, size: .74f);
        bed.Offer(110, -44);
    }

    /// <summary>Five angels, and the last one is still getting up.</summary>
    public static void Angels(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(180, 60);
        field.Ground(pen =>
        {
            for (int i = 0; i < 4; i++)
                pen.Moved(-130 + i * 68, -8 + i % 2 * 16, .8f + i % 3 * .1f, 0, false, () =>
                {
                    var hollow = Hex("#b6c4ec");
                    pen.Flat(Trace("M-6 -16 Q-44 -34 -42 -4 Q-28 10 -9 4 Z M6 -16 Q44 -34 42 -4 Q28 10 9 4 Z"), hollow);
                    pen.Flat(Trace("M-9 -14 L-24 36 Q0 44 24 36 L9 -14 Z"), hollow);
                    pen.Flat(Ellipse(0, -26, 10, 9), hollow);
                    pen.Line("M-40 -8 Q-28 10 -10 4 M40 -8 Q28 10 10 4 M-23 36 Q0 44 23 36", SKColors.White, 3);
                });
        });
        field.Person(140, 10, Act.Lounge, left: true, size: .76f);
        field.Person(176, -24, Act.Cheer, left: true, size: .7f);
    }
}
