namespace Roamly.Illustration;

/// <summary>Animals of the valley that have plans of their own.</summary>
static class AnimalTales
{
    static readonly Role Angler = new(
        new Pose(new(15, 9), new(21, 6))
        {
            Hip = 25,
            NearFoot = new(18, 1),
            FarFoot = new(23, -2),
            Nod = 5,
            Holds = (pen, grip) =>
            {
                pen.Rod($"M{grip.Near.X - 6} {grip.Near.Y + 5} Q{grip.Far.X + 18} {grip.Far.Y - 18} {grip.Far.X + 36} {grip.Far.Y - 24}", "#7a5030", 3);
                pen.Line($"M{grip.Far.X + 36} {grip.Far.Y - 24} V56", SKColors.White, 1.8f);
            },
        }
    )
    {
        Woman = false,
        Coat = Hex("#f2a03a"),
        Plain = true,
    };

    /// <summary>He has a bite every minute, and his bucket does not fill.</summary>
    public static void Otters(Stage stage, float across, float down, Dice dice)
    {
        var at = Chart.Ground(across, down - View.Up);
        int seed = dice.Seed();
        var floe = stage.Stand(at.X, at.Y, Vessel.Water, .7f, 2.4f, halfWidth: 176, shadow: 0, pen =>
        {
            pen.Line("M-138 18 Q0 66 138 16", SKColors.White.Fade(.85f), 4);
            pen.Moved(0, 12, () => pen.Fill(Smooth(new Dice(9), 0, 0, 126, 40, 11, .07f), "#9cc0e2", 2.3f, 0));
            pen.Fill(Smooth(new Dice(9), 0, 0, 126, 40, 11, .07f), "#f6faff", 2.3f, 0);
            pen.Flat(Ellipse(50, 6, 62, 11), Hex("#b9c8ec"));
            pen.Oval(94, 4, 17, 7, "#2f7fa8", 2, 0);
            pen.OfferAmong(new(74, 22), .56f);
            pen.Moved(36, 4, () =>
            {
                pen.Line("M-12 -22 L-17 2 M10 -22 L15 3", "#6a4636", 4);
                pen.Rect(-17, -27, 34, 7, "#3f8fd0", 3, 1.9f, 2);
                // Dark boots would be lost below dark trousers.
                var blue = pen.Theme.Wardrobe with { Trousers = Hues("#5f86b8") };
                Cast.Draw(pen, new Dice(seed), Angler with { Dress = blue });
            });
            pen.Moved(-8, 8, () =>
            {
                foreach (var (x, turn) in new[] { (-8f, 76f), (2f, 92f), (10f, 108f) })
                    pen.Moved(x, -30, .8f, turn, false, () => Eel(pen));
                pen.OfferAmong(new(4, -15), .62f);
                pen.Line("M-17 -26 Q0 -52 17 -26", "#6f7a92", 2.6f);
                pen.Shape("M-18 -27 L-14 0 Q0 6 14 0 L18 -27 Q0 -20 -18 -27 Z", "#c9703c", 2.1f, 5);
                pen.Line("M-17 -18 Q0 -11 17 -18", "#f2d9a8", 3);
            });
            // One hands out, one takes it over, and the third is at table already.
            pen.Moved(-52, 10, () => Otter(pen, () => pen.Moved(30, -34, .8f, -62, false, () => Eel(pen))));
            pen.Moved(-122, 26, 1, 0, false, () =>
            {
                pen.OfferAmong(new(-25, -3), .72f);
                void Swimmer(string seen) =>
                    pen.Inside(Trace(seen), () => Otter(pen, () => pen.Moved(30, -42, .9f, 12, false, () => Eel(pen))));
                Swimmer("M-60 -120 H60 V-16 H22 Q0 -4 -22 -16 H-60 Z");
                // What it wears around its belly has a far side.
                pen.OfferHanging(new(0, 8), 1.15f);
                Swimmer("M-60 -120 H60 V-36 H13 Q12 -17 0 -17 Q-13 -17 -14 -36 H-60 Z");
                pen.Line("M-24 -16 Q0 -2 24 -16 M-34 -11 Q0 11 32 -11", SKColors.White.Fade(.9f), 2.6f);
            });
            pen.OfferTop(new(64, 24), .6f);
        });
        floe.IsPerson = true;
        stage.Happenings.Add(stage.At(at.X, at.Y));
    }

    static void Eel(Pen pen)
    {
        pen.Shape("M-25 -1 Q-23 -7 -14 -5 Q-6 -2 2 -6 Q13 -10 28 1 Q14 -3 5 1 Q-6 6 -15 3 Q-23 4 -25 -1 Z", "#6fa3b8", 1.8f, 2);
        pen.Flat(Ellipse(-20, -2, 1.6f, 1.8f), pen.Theme.Ink);
    }

    /// <summary>Upright, looking to the right, with what it holds before its chest.</summary>
    static void Otter(Pen pen, Action holds)
    {
        var coat = Hex("#8a5c42");
        pen.Shape("M-8 -8 Q-26 -2 -40 6 Q-28 10 -4 2 Z", coat, 2, 2);
        pen.Shape("M-14 0 Q-20 -26 -10 -46 Q2 -52 11 -44 Q18 -22 13 0 Q0 5 -14 0 Z", coat, 2.1f, 5);
        pen.Shape("M0 -40 Q12 -40 12 -20 Q12 -4 4 -2 Q-5 -20 0 -40 Z", "#e9cfae", 0, 0);
        foreach (float ear in new[] { -9f, 7f })
            pen.Oval(ear, -68, 4, 4, coat, 1.8f, 0);
        pen.Oval(1, -58, 15, 13, coat, 2.1f, 4);
        pen.Oval(9, -53, 9, 7, "#f2dfc4", 1.5f, 0);
        pen.Flat(Ellipse(13, -57, 3.2f, 2.4f), pen.Theme.Ink);
        pen.Flat(Ellipse(3, -62, 2, 2.5f), pen.Theme.Ink);
        pen.Line("M8 -50 q4 3 7 -1 M4 -53 l-11 1 M4 -50 l-10 4", pen.Theme.Ink, 1.3f);
        holds();
        pen.Limb(coat, 6, Point(4, -38), Point(14, -32), Point(26, -36));
        foreach (float foot in new[] { -6f, 8f })
            pen.Oval(foot, 1, 8, 4, coat, 1.7f, 0);
    }

    static readonly Role InFront = new(
            new Pose(new(-15, 21), new(-11, 20))
            {
                Turned = Turned.Side,
                NearFoot = new(-12, -2),
                FarFoot = new(13, 0),
                Lean = 5,
            }
        )
        {
            Coat = Hex("#d8434a"),
            Plain = true,
        },
        Behind = new(
            new Pose(new(16, 19), new(20, 18))
            {
                Turned = Turned.Side,
                NearFoot = new(13, 0),
                FarFoot = new(-12, -2),
                Lean = 3,
            }
        )
        {
            Coat = Hex("#d8434a"),
            Plain = true,
        };

    /// <summary>Year after year it has fetched others out of the snow. Today it has sprained a paw.</summary>
    public static void RescuedRescuer(Stage stage, float across, float down, Dice dice)
    {
        var way = new Tableau(stage, across, down, dice);
        int seed = dice.Seed();
        way.Ground(pen =>
        {
            for (int i = 0; i < 7; i++)
                pen.Flat(Ellipse(-150 - i * 19, -22 - i * 7 + i % 2 * 9, 6, 3.4f), Hex("#a3b4e2"));
        });
        var patient = way.Stand(0, 0, 2.2f, 150, .5f, pen =>
        {
            pen.Moved(-94, -14, () => Cast.Draw(pen, new Dice(seed), Behind));
            pen.Line("M-84 -66 L92 -42", "#8a5a3c", 5);
            pen.Shape("M-64 -60 L64 -42 L62 -30 Q0 -26 -64 -46 Z", "#f0e2c4", 2, 4);
            // A pillow, a blanket, and a face that could get used to this.
            pen.Oval(-46, -64, 22, 12, SKColors.White, 2, 4);
            pen.Limb("#b5703c", 7, Point(44, -54), Point(60, -62), Point(64, -76));
            pen.Shape("M-34 -52 Q-32 -84 0 -82 Q40 -78 54 -46 Q20 -36 -34 -52 Z", "#b5703c", 2.2f, 5);
            pen.Shape("M-14 -51 Q-16 -86 8 -85 Q46 -80 60 -42 Q20 -34 -14 -51 Z", "#4a8ec8", 2.2f, 6);
            pen.Line("M0 -84 Q-4 -60 4 -46 M20 -82 Q20 -58 26 -42 M-14 -66 Q20 -64 52 -58", "#fff6e6", 3.4f);
            pen.OfferAmong(new(34, -72), .62f);
            pen.Limb("#fff6ea", 10, Point(-8, -72), Point(-4, -98));
            pen.Rect(-13, -108, 19, 17, SKColors.White, 6, 1.9f, 3);
            pen.Line("M-12 -103 L5 -99 M-12 -97 L5 -94", "#b9c4e0", 2);
            pen.Moved(-42, -72, 1.1f, 0, true, () =>
            {
                pen.Oval(0, 0, 19, 17, "#b5703c", 2.2f, 4);
                pen.Shape("M-4 -16 Q6 -17 6 -3 Q20 0 18 8 Q8 17 -4 11 Q-8 -4 -4 -16 Z", "#fff6ea", 1.7f, 0);
                pen.Flat(Ellipse(17, 2, 4, 3.4f), pen.Theme.Ink);
                pen.Line("M1 -4 q4 4 8 0", pen.Theme.Ink, 2);
                pen.Line("M8 11 q4 3 7 -1", pen.Theme.Ink, 1.6f);
                pen.Shape("M-10 -14 Q-23 -10 -18 13 Q-9 14 -7 -1 Z", "#6a4030", 1.9f, 0);
            });
            pen.Rect(-43, -58, 25, 16, "#8a5636", 6, 2, 3);
            pen.Line("M-37 -58 v16 M-24 -58 v16", "#f2c14a", 2.8f);
            pen.Rod("M-90 -56 L84 -31", "#b5763f", 4);
            pen.Moved(96, 14, () => Cast.Draw(pen, new Dice(seed + 3), InFront));
        });
        patient.IsPerson = true;
    }
}
