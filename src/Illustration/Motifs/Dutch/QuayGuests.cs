namespace Roamly.Illustration;

/// <summary>Small scenes on quays and meadows. Each lacks one thing, and it is always there.</summary>
static class QuayGuests
{
    /// <summary>The wool could not be any fresher.</summary>
    public static void Knitting(Tableau meadow)
    {
        const string wool = "#f4e6c8";
        meadow.Stand(0, 0, 1.3f, 60, .24f, pen =>
        {
            pen.OfferAmong(new(0, 4), .72f);
            foreach (var (x, y, ball) in new[] { (-34f, -9f, "#d8434a"), (-21f, -10f, "#2f8f9c"), (-28f, -16f, "#f2c14a") })
                pen.Oval(x, y, 8.5f, 8, ball, 1.8f, 2);
            pen.Shape("M-45 -9 Q-28 -2 -11 -9 L-15 8 Q-28 13 -41 8 Z", "#c99460", 2.1f, 4);
            pen.Line("M10 -24 Q22 -4 40 -12 T64 -38", pen.InkFor(wool), 4.4f);
            pen.Line("M10 -24 Q22 -4 40 -12 T64 -38", wool, 2.4f);
        });
        var knits = new Role(new Pose(Point(18, 20), Point(21, 16)) { Hip = 20, Lean = 11, NearFoot = Point(19, 1), FarFoot = Point(16, -2), Nod = 8, Mood = Mood.Happy })
        {
            Woman = true,
            Behind = (pen, _) => pen.Rect(-15, -20, 26, 22, "#a8734a", 2, 2, 3),
            Before = (pen, _) =>
            {
                pen.Line("M16 -50 L34 -36 M34 -51 L18 -35", "#8a5a40", 2.6f);
                pen.Shape("M17 -42 H33 L34 -6 Q36 6 48 6 H62 V18 H42 Q20 18 19 -4 Z", wool, 2, 3);
                for (int i = 0; i < 4; i++)
                    pen.Line($"M{18 + i * .4f} {-36 + i * 9} h{15 - i * .2f}", i % 2 == 0 ? "#d8434a" : "#2f8f9c", 3);
            },
        };
        var at = meadow.At(88, 2);
        Cast.Add(meadow.Stage, at.X, at.Y, 0, meadow.Dice, knits, toLeft: true, halfWidth: 80);
    }

    /// <summary>She has saved for weeks, and cannot find the slot.</summary>
    public static void Savings(Tableau green)
    {
        green.Stand(0, 0, 1.5f, 40, .24f, pen =>
        {
            pen.Line("M-18 -24 L-22 2 M18 -24 L22 2 M0 -22 V6", "#8a5a40", 5);
            pen.Oval(0, -26, 27, 10, "#c99460", 2.1f, 3);
            pen.OfferAmong(new(0, -23), .66f);
            foreach (var (x, y) in new[] { (-18f, -22f), (-9f, -20f), (-14f, -26f), (-12f, -31f) })
                pen.Oval(x, y, 7.5f, 4.4f, "#f2c14a", 1.7f, 1);
        });
        var saves = new Role(new Pose(Point(-9, 22), Point(27, -8)) { Turned = Turned.Side, Mood = Mood.Amazed })
        {
            Size = .74f,
            Woman = true,
            Before = (pen, _) =>
            {
                pen.Oval(33, -78, 11, 11, "#f2c14a", 2.2f, 3);
                pen.Oval(33, -78, 6, 6, "#ffe08a", 1.5f, 0);
            },
        };
        var at = green.At(58, 4);
        Cast.Add(green.Stage, at.X, at.Y, 0, green.Dice, saves, toLeft: true, halfWidth: 60);
    }

    /// <summary>He asks, and she thinks about the sugar.</summary>
    public static void Proposal(Tableau quay)
    {
        var kneels = new Role(new Pose(Point(20, 4), Point(25, -2)) { Turned = Turned.Side, Hip = 25, NearFoot = Point(-17, 0), FarFoot = Point(15, 0), Mood = Mood.InLove })
        {
            Woman = false,
            Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]),
            Before = (pen, _) => pen.Offer(Holder.Hands, 33, -44, .62f, isSpare: true),
        };
        var at = quay.At(0, 0);
        Cast.Add(quay.Stage, at.X, at.Y, 0, quay.Dice, kneels, halfWidth: 74);
        quay.Person(74, 0, Act.Watch, left: true);
    }

    /// <summary>He was going to work below the street. The lid has got lighter, and smells of butter.</summary>
    public static void Manhole(Tableau street)
    {
        int workman = street.Dice.Seed();
        street.Stand(0, 0, 1.6f, 64, 0, pen =>
        {
            pen.Oval(0, -2, 37, 18, "#8f8a96", 2.3f, 0);
            pen.Oval(0, -2, 30, 13.5f, "#3a3444", 2, 0);
            pen.Inside(Trace("M-60 -160 H60 V-2 H30 Q26 11 0 11.5 Q-26 11 -30 -2 H-60 Z"), () =>
                pen.Occupied(() => pen.Moved(0, 50, () => People.Draw(pen, new Dice(workman), Act.Lift, 1, coat: Hex("#f0803c"))))
            );
            pen.Offer(Holder.Hands, 0, -66, .7f, isSpare: true);
        });
        street.Stand(56, 16, .5f, 34, 0, pen =>
        {
            pen.Oval(0, -5, 30, 14, "#8f8a96", 2.2f, 3);
            pen.Line("M-18 -7 H18 M-12 -12 H12 M-12 -1 H12", "#6a6474", 2.2f);
        });
    }

    /// <summary>The baker was nearer than the smith.</summary>
    public static void SpareWheel(Tableau meadow) =>
        meadow.Stand(0, 0, 1.2f, 60, .24f, pen =>
        {
            const string tubes = "M-34 -21 L-8 -22 L18 -56 L-18 -54 L-8 -22 M-18 -54 L-34 -21 M18 -56 L33 -20";
            pen.Stroke(Ellipse(-34, -21, 20, 20), pen.Theme.Ink, 5, exact: true);
            pen.Line("M-48 -35 l28 28 M-20 -35 l-28 28", Hex("#b8b8c4"), 1.3f);
            pen.OfferAmong(new(35, 1), .66f);
            pen.Line(tubes, pen.Theme.Ink, 7);
            pen.Line(tubes, "#3a8f9c", 4.2f);
            pen.Line("M-18 -54 L-20 -64 M18 -56 L15 -72 Q26 -77 32 -69", pen.Theme.Ink, 4);
            pen.Line("M-28 -65 H-12", "#6a4434", 7);
            pen.Line("M-8 -20 L-1 2", pen.Theme.Ink, 3.6f);
        });

    /// <summary>It was sold as large enough for everybody.</summary>
    public static void Stork(Tableau meadow) =>
        meadow.Stand(0, 0, 2, 60, .24f, pen =>
        {
            pen.Line("M-8 -40 L-6 2 h8 M6 -40 L10 2 h8", "#e2603c", 3.6f);
            pen.Shape("M-44 -52 Q-20 -74 12 -66 Q26 -58 18 -44 Q0 -32 -22 -42 Z", SKColors.White, 2.2f, 5);
            pen.Shape("M-52 -48 Q-30 -60 -6 -54 Q-14 -40 -34 -42 Z", "#3a3648", 2, 2);
            pen.Limb("#ffffff", 8, Point(12, -58), Point(26, -74), Point(22, -96));
            pen.Oval(23, -100, 9, 8, SKColors.White, 2, 2);
            pen.Shape("M30 -103 L58 -96 L30 -95 Z", "#e2603c", 1.7f, 0);
            pen.Flat(Ellipse(25, -102, 1.8f, 2.2f), pen.Theme.Ink);
            pen.Offer(Holder.Head, 24, -82, .62f, isSpare: true);
        });
}
