namespace Roamly.Illustration;

/// <summary>How the people behind the dykes spend a winter in which nothing grows.</summary>
static class WinterPastimes
{
    /// <summary>A round cheese slides as well as any stone.</summary>
    public static void CheeseCurling(Stage stage, float across, float down, Dice dice)
    {
        var rink = new Tableau(stage, across, down, dice);
        rink.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            pen.Fill(Smooth(new Dice(3), 0, 0, 146, 66, 14, .03f), "#bfe0ea", 2.2f, 0);
            foreach (var (wide, high, colour) in new[] { (44f, 25f, "#e8606a"), (30f, 17f, "#fbfdff"), (15f, 8.6f, "#5f9ac8") })
                pen.Flat(Ellipse(78, -10, wide, high), Hex(colour).Fade(.85f));
            pen.Line("M-96 14 Q-40 10 6 -2 M-112 -8 q30 -8 60 -8 M-20 44 q30 4 60 -4", SKColors.White, 3);
        });
        foreach (var (aside, below) in new[] { (70f, -20f), (100f, -2f), (64f, 12f), (16f, 14f) })
            rink.Stand(aside, below, .5f, 20, .1f, Cheese);
        rink.Person(-112, 22, Act.Crouch, left: false);
        rink.Person(-10, -20, Act.Sweep, left: false);
        rink.Person(-38, 38, Act.Sweep, left: false);
        rink.Person(150, -38, Act.Cheer, left: true, size: .74f);
    }

    static void Cheese(Pen pen)
    {
        pen.Shape("M-16 -9 V-2 Q0 11 16 -2 V-9 Z", "#e8a02e", 2, 3);
        pen.Oval(0, -9, 16, 7.6f, "#ffd25a", 1.9f, 0);
        pen.Rod("M-6 -10 Q0 -21 7 -11", "#d8434a", 2.6f);
    }

    /// <summary>The bear wanted to be woken in March. Until then he is read to.</summary>
    public static void BearInBed(Stage stage, float across, float down, Dice dice)
    {
        var room = new Tableau(stage, across, down, dice);
        room.Stand(0, 0, 1.9f, 112, .7f, pen =>
        {
            var snow = pen.Theme.SnowColour;
            pen.Shape("M-100 4 V-58 Q-84 -84 -66 -58 V2 Q-84 10 -100 4 Z", snow, 2.3f, 6);
            pen.Shape("M-84 -30 Q-60 -44 78 -30 L84 2 Q0 18 -84 4 Z", snow, 2.3f, 7);
            pen.Shape("M-82 -34 Q-78 -54 -50 -50 Q-26 -52 -26 -34 Q-50 -22 -82 -34 Z", "#fffaf0", 2, 4);
            Tone fur = Bears.Grey;
            pen.Oval(-66, -62, 7, 7, fur, 2, 2);
            pen.Oval(-37, -64, 7, 7, fur, 2, 2);
            pen.Oval(-51, -48, 22, 19, fur, 2.2f, 5);
            pen.Oval(-47, -41, 10, 7.4f, "#c9ccd8", 1.8f, 0);
            pen.Oval(-46, -45, 4, 3, pen.Theme.Ink, 0, 0);
            pen.Line("M-65 -51 q4 4 8 0 M-43 -53 q4 4 8 0", pen.Theme.Ink, 2.2f);
            pen.Shape("M-71 -57 Q-54 -94 -18 -74 Q-28 -70 -32 -60 Q-50 -70 -71 -57 Z", "#5f8ac8", 2.1f, 4);
            pen.Oval(-16, -73, 6, 6, "#fffaf0", 1.8f, 1);
            pen.Shape("M-38 -30 Q-20 -58 24 -54 Q62 -52 80 -30 L84 0 Q20 18 -44 6 Z", "#d8504a", 2.3f, 9);
            pen.Line("M-40 -12 Q20 4 82 -14 M-6 -52 Q-6 -20 -10 10 M36 -54 Q42 -20 40 10", "#fbe6c2", 3);
            pen.OfferTop(new(26, -36), .62f);
            pen.Shape("M74 6 V-34 Q90 -54 104 -34 V2 Q90 12 74 6 Z", snow, 2.3f, 6);
        });
        room.Stand(-136, 6, 1.1f, 24, .22f, pen =>
        {
            pen.Rect(-18, -26, 36, 30, pen.Theme.SnowColour, 4, 2.1f, 6);
            pen.Rect(-6, -44, 12, 19, "#f2b53e", 2, 1.9f, 2);
            pen.Shape("M0 -62 Q8 -52 0 -46 Q-8 -52 0 -62 Z", "#f28a2e", 1.7f, 0);
        });
        room.Stand(148, 16, 1.9f, 62, .34f, pen =>
        {
            WinterFields.SnowPerson(pen, .94f, "#3f8a74", glasses: true);
            pen.Shape("M-54 -62 L-30 -56 L-8 -64 V-40 L-30 -32 L-54 -38 Z", "#5a68c0", 2.1f, 3);
            pen.Line("M-30 -55 V-33", pen.Theme.Ink, 2);
        });
    }

    /// <summary>A mill of snow with sails of skis. Two people have been looking for theirs since noon.</summary>
    public static void SnowMill(Stage stage, float across, float down, Dice dice)
    {
        var hill = new Tableau(stage, across, down, dice);
        hill.Stand(0, 0, 2.9f, 82, .5f, pen =>
        {
            var snow = pen.Theme.SnowColour;
            pen.Shape("M-42 4 L-25 -88 H25 L42 4 Q0 18 -42 4 Z", snow, 2.4f, 12);
            pen.Shape("M-31 -84 Q-28 -118 0 -120 Q28 -118 31 -84 Q0 -74 -31 -84 Z", snow, 2.3f, 8);
            pen.Shape("M-11 9 V-18 Q0 -32 11 -18 V9 Z", "#a9b8e2", 2, 0);
            pen.Rect(-8, -62, 14, 14, "#a9b8e2", 5, 1.9f, 0);
            for (int i = 0; i < 4; i++)
            {
                string paint = i % 2 == 0 ? "#e0504a" : "#3f84c8";
                pen.Moved(0, -94, 1, 24 + i * 90, false, () =>
                {
                    pen.Shape("M-6 -8 V-64 Q-6 -78 0 -80 Q6 -78 6 -64 V-8 Z", paint, 2.1f, 3);
                    pen.Rect(-7, -42, 14, 9, "#39435f", 2, 1.6f, 0);
                });
            }
            pen.Oval(0, -94, 8, 8, "#f28a2e", 2, 2);
        });
        hill.Person(-78, 22, Act.Cheer, size: .74f);
        hill.Person(84, 40, Act.LookUp, left: true);
        hill.Person(122, 56, Act.Point, left: true);
    }

    /// <summary>He could not wait for spring, and there was paint left.</summary>
    public static void PaintedTulips(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice);
        var colours = Hues("#e8434c #f6c83a #e0609a #9a5ac0");
        field.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            for (int i = 0; i < 13; i++)
            {
                int row = i % 3,
                    column = i / 3;
                var head = Trace("M-10 -32 L-5 -26 L0 -35 L5 -26 L10 -32 Q15 -10 0 -9 Q-15 -10 -10 -32 Z");
                pen.Moved(-74 + column * 40 - row * 34, -46 + column * 25 + row * 25, () =>
                {
                    pen.Line("M0 -10 V8 M0 4 Q-9 0 -11 -8 M0 4 Q9 0 11 -8", Hex("#5fa45a"), 3.4f);
                    pen.Flat(head, colours[row]);
                    pen.Line("M-4 -22 q-2 6 0 9", SKColors.White.Fade(.7f), 2.4f);
                });
            }
        });
        field.Person(92, 58, Act.Paint, left: true);
        field.Stand(146, 64, .6f, 40, .16f, pen =>
        {
            for (int i = 0; i < 3; i++)
            {
                float aside = -22 + i * 22;
                pen.Shape($"M{aside - 9} -17 H{aside + 9} L{aside + 7} 2 Q{aside} 5 {aside - 7} 2 Z", "#c3cad8", 1.9f, 3);
                pen.Oval(aside, -17, 9, 3.8f, colours[i], 1.7f, 0);
            }
        });
    }
}
