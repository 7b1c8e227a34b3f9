namespace Roamly.Illustration;

/// <summary>What happens at the edge of the valley while everybody looks at the train.</summary>
static class WinterTales
{
    static readonly Role Grandmother = new(
        new Pose(new(16, 14), new(21, 8))
        {
            Hip = 23,
            NearFoot = new(17, 1),
            FarFoot = new(21, -2),
            Nod = 4,
        }
    )
    {
        Woman = true,
        Coat = Hex("#6a58b0"),
        Plain = true,
    };

    /// <summary>She was told to come down with the others. Nobody said that she had to get up for it.</summary>
    public static void SofaRun(Stage stage, float across, float down, Dice dice)
    {
        var slope = new Tableau(stage, across, down, dice).Take(96, 40);
        slope.Ground(pen =>
        {
            foreach (float aside in new[] { 0f, 17 })
                pen.Line($"M{44 + aside * .5f} {-2 + aside} Q80 {-22 + aside} 112 {-40 + aside}", Hex("#a9b9e4"), 5);
        });
        int seed = dice.Seed();
        slope
            .Stand(0, 0, 2.6f, 110, .5f, pen => pen.Moved(0, 0, 1, -9, true, () =>
                {
                    pen.Mist(-82, 0, 30, 14, SKColors.White);
                    pen.Rod("M-76 2 H70 Q90 1 94 -16 M-70 9 H78 Q98 8 102 -9", "#b5763f", 4.4f);
                    pen.Line("M-50 0 V-8 M44 0 V-8", "#6a4636", 6);
                    pen.Rod("M-74 0 V-112", "#6a5a62", 3.4f);
                    pen.Shape("M-98 -104 L-86 -138 H-62 L-50 -104 Q-74 -97 -98 -104 Z", "#f6cf5e", 2.2f, 5);
                    var cloth = Hex("#d8505a");
                    pen.Shape("M-54 -10 V-66 Q-54 -84 -38 -84 H34 Q50 -84 50 -66 V-10 Z", cloth, 2.4f, 7);
                    pen.Line("M-18 -78 V-40 M16 -78 V-40", pen.Darker(cloth, 1.2f), 2);
                    pen.Rect(-54, -34, 104, 28, pen.Lighter(cloth, .25f), 6, 2.2f, 5);
                    pen.Offer(Holder.Tray, 35, -31, .56f);
                    foreach (float arm in new[] { -66f, 42f })
                        pen.Shape($"M{arm} -6 V-44 Q{arm} -54 {arm + 10} -54 Q{arm + 20} -54 {arm + 20} -44 V-6 Z", cloth, 2.3f, 5);
                    pen.Moved(-34, -34, () =>
                    {
                        // The cat has seen steeper ones.
                        pen.Line("M-11 -3 q-12 2 -10 -10", "#e08a3a", 5);
                        pen.Oval(0, -7, 15, 9, "#e08a3a", 2, 3);
                        pen.Shape("M4 -13 L4 -25 L10 -20 L16 -25 L18 -13 Q11 -6 4 -13 Z", "#e08a3a", 1.9f, 0);
                        pen.Line("M8 -15 h3 M13 -15 h2", pen.Theme.Ink, 1.6f);
                    });
                    var white = pen.Theme.Wardrobe with { Hair = Hues("#eeeaf0") };
                    pen.Moved(2, -8, () => Cast.Draw(pen, new Dice(seed), Grandmother with { Dress = white }));
                    // A cup of tea, and it has not spilled.
                    pen.Shape("M20 -66 H36 Q35 -53 28 -53 Q21 -53 20 -66 Z", "#fffdf6", 1.9f, 2);
                    pen.Line("M25 -71 q-4 -6 0 -11 M31 -71 q-4 -6 0 -11", SKColors.White, 2.4f);
                }))
            .IsPerson = true;
    }

    /// <summary>He has read about the south. The lake has no way out, but he is in no hurry.</summary>
    public static void GoingSouth(Stage stage, float across, float down, Dice dice)
    {
        var at = Chart.Ground(across, down - View.Up);
        stage.Stand(at.X, at.Y, Vessel.Water, .6f, 2.6f, halfWidth: 130, shadow: 0, pen =>
        {
            pen.Line("M-118 14 Q0 56 116 12", SKColors.White.Fade(.85f), 4);
            pen.Moved(0, 11, () => pen.Fill(Smooth(new Dice(4), 0, 0, 108, 33, 11, .08f), "#9cc0e2", 2.3f, 0));
            pen.Fill(Smooth(new Dice(4), 0, 0, 108, 33, 11, .08f), "#f6faff", 2.3f, 0);
            pen.Flat(Ellipse(16, 8, 66, 12), Hex("#b9c8ec"));
            pen.Rod("M-58 4 L-50 -124", "#b5763f", 4);
            var shade = Trace("M-116 -96 Q-106 -140 -51 -144 Q6 -138 20 -90 Q-14 -106 -50 -104 Q-86 -106 -116 -96 Z");
            pen.Fill(shade, "#f2b53e", 2.4f, 0);
            pen.Inside(shade, () =>
            {
                pen.Shape("M-92 -90 Q-84 -130 -52 -146 Q-66 -120 -64 -90 Z M-34 -90 Q-36 -122 -50 -146 Q-14 -126 -4 -86 Z", "#fffaf0", 0, 0);
            });
            pen.Stroke(shade, pen.InkFor(Hex("#f2b53e")), 2.4f);
            pen.Rod("M-34 -50 L30 8 M-26 8 L44 -22", "#8a5a3c", 4);
            pen.Shape("M-40 -56 Q-16 -14 44 -28 L48 -18 Q-14 -2 -48 -48 Z", "#3f8fd0", 2, 3);
            pen.Oval(26, -34, 24, 20, SKColors.White, 2.3f, 7);
            pen.Oval(-3, -50, 19, 18, SKColors.White, 2.2f, 6);
            pen.Oval(-22, -74, 16, 15.5f, SKColors.White, 2.2f, 5);
            foreach (var (x, y) in new[] { (2f, -52f), (10f, -44f), (26f, -38f) })
                pen.Flat(Ellipse(x, y, 2.6f, 2.8f), pen.Theme.Ink);
            pen.Shape("M-30 -82 H-19 V-75 Q-24 -70 -29 -75 Z M-17 -82 H-6 V-76 Q-11 -71 -16 -75 Z", "#3a3648", 1.6f, 0);
            pen.Line("M-30 -81 H-6", "#3a3648", 2.6f);
            pen.Shape("M-14 -73 L6 -68 L-14 -67 Z", "#f28a2e", 1.6f, 0);
            pen.Line("M-22 -64 q6 3 11 0", pen.Theme.Ink, 1.8f);
            pen.Line("M10 -54 L30 -66 M30 -66 l7 -4 M30 -66 l6 4", "#6a4636", 3.2f);
            pen.Line("M43 -62 V-72 M36 -61 H50", pen.InkFor(Hex("#8fd8cc")), 2.6f);
            pen.Shape("M29 -90 H57 L43 -70 Z", "#8fd8cc", 1.9f, 3);
            pen.Oval(55, -90, 5.5f, 5.5f, "#f2b53e", 1.6f, 0);
            pen.Moved(76, 4, () =>
            {
                // Whoever is made of snow travels with a cool box.
                pen.Rect(-19, -24, 38, 23, "#3f8fd0", 3, 2.1f, 4);
                pen.Rect(-21, -31, 42, 9, "#fffaf0", 3, 2.1f, 2);
                pen.Line("M-19 -24 L-14 -10 H14 L19 -24", "#fffaf0", 3);
            });
            pen.OfferTop(new(-80, 4), .6f);
        });
        stage.Happenings.Add(stage.At(at.X, at.Y));
    }

    static readonly Role Towed = new(
        new Pose(new(30, 2), new(33, 5))
        {
            Turned = Turned.Side,
            Lean = -20,
            NearFoot = new(14, 0),
            FarFoot = new(20, -2),
            Hip = 37,
            Arms = 1.1f,
        }
    )
    {
        Coat = Hex("#f2bc3c"),
        Behind = (pen, _) => pen.Rod("M-40 -1 H44 Q58 -2 64 -17", "#c9404a", 4),
        Before = (pen, _) =>
        {
            pen.Rod("M-32 5 H52 Q66 4 72 -11", "#e2574f", 4.4f);
            pen.Line("M-40 7 q-26 -4 -40 -26 M-34 10 q-34 6 -62 -12 M-30 13 q-22 12 -52 8", SKColors.White, 5);
        },
    };

    /// <summary>It has lived in the tunnel since long before the railway, and likes to see who passes. The origin is between its feet.</summary>
    public static void Yeti(Pen pen)
    {
        SKColor fur = Hex("#9a98cc"),
            dark = Hex("#3c3552");
        using var body = Trace(
            "M-27 0 L-31 -12 L-27 -14 L-33 -28 L-27 -30 L-30 -44 Q-26 -54 -21 -58 L-26 -64 L-20 -68 Q-18 -86 -4 -87 L0 -94 L5 -87 "
                + "Q18 -84 20 -68 L26 -64 L21 -58 Q26 -54 30 -44 L27 -30 L33 -28 L27 -14 L31 -12 L27 0 Z"
        );
        pen.Wash(body, new(0, -40), fur, new(0, -4), dark);
        pen.Flat(Ellipse(2, -66, 15, 13), pen.Lighter(fur, .8f));
        foreach (float foot in new[] { -13f, 15 })
        {
            pen.Oval(foot, 2, 14, 7, fur, 1.8f, 0);
            pen.Line($"M{foot - 4} 3 v4 M{foot + 4} 3 v4", dark, 1.8f);
        }
        foreach (float eye in new[] { -4f, 9 })
        {
            pen.Flat(Ellipse(eye, -70, 5, 5.6f), SKColors.White);
            pen.Flat(Ellipse(eye + 1.6f, -69, 2.3f, 2.7f), pen.Theme.Ink);
        }
        pen.Shape("M-6 -61 Q3 -58 12 -61 Q10 -53 3 -53 Q-4 -53 -6 -61 Z", pen.Theme.Ink, 0, 0);
        pen.Flat(Trace("M-3 -60 L0 -56 L2 -60 Z M5 -60 L7 -56 L10 -60 Z"), SKColors.White);
        using var arm = Trace("M20 -46 Q28 -36 38 -40");
        pen.Bar(arm, fur, 11);
        pen.Moved(50, -10, 1, 60, false, () => pen.OfferHanging(default, .6f));
        pen.Oval(40, -40, 6.5f, 6, fur, 1.8f, 0);
    }

    /// <summary>Where the slope ended, there was the lake, and on the lake the steamer. The rope leads to its stern.</summary>
    public static void Towline(Stage stage, float across, float down, SKPoint stern, Dice dice)
    {
        var at = Chart.Ground(across, down - View.Up);
        int seed = dice.Seed();
        var skier = stage.Stand(at.X, at.Y, Vessel.Water, .2f, 2, halfWidth: 100, shadow: 0, pen =>
        {
            pen.Flat(Ellipse(6, 14, 56, 9), Hex("#2a6f98").Fade(.5f));
            float x = stern.X - across,
                y = stern.Y - down;
            pen.Line($"M22 -72 Q{(22 + x) / 2} {(y - 72) / 2 + 9} {x} {y}", pen.Theme.Ink, 4);
            pen.Line($"M22 -72 Q{(22 + x) / 2} {(y - 72) / 2 + 9} {x} {y}", "#fff2b0", 2);
            Cast.Draw(pen, new Dice(seed), Towed);
            pen.Rod("M20 -81 L23 -64", "#4a465c", 3.4f);
        });
        skier.IsPerson = true;
        skier.Widen(0, 0, 160, 110);
        stage.Happenings.Add(stage.At(at.X, at.Y));
    }
}
