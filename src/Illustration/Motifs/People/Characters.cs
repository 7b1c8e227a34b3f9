namespace Roamly.Illustration;

/// <summary>
/// People whom one remembers: no crowd has many of them. Each takes the place of somebody whom chance has put there, with a face of
/// its own, and nobody else moves.
/// </summary>
static partial class Characters
{
    static SKPoint P(float x, float y) => new(x, y);

    /// <summary>Feet are points of the picture. Where nobody stands, nobody comes.</summary>
    public static void Replace(Stage stage, params (float X, float Y, Action<Pen> Character)[] all)
    {
        foreach (var (x, y, character) in all)
            Replace(stage, x, y, character);
    }

    public static void Replace(Stage stage, float x, float y, Action<Pen> character, bool toLeft = false)
    {
        foreach (var solid in stage.Solids)
            if (solid is { IsPerson: true, Foot: { } foot } && SKPoint.Distance(foot, new(x, y)) < 4)
            {
                solid.Draw = pen => pen.Moved(foot.X, foot.Y, 1, 0, toLeft, () => character(pen));
                solid.IsPasserby = false;
                solid.Bounds = new(foot.X - 95, foot.Y - 185, foot.X + 95, foot.Y + 20);
            }
    }

    /// <summary>A child has fallen on its bottom, and has not decided yet whether that was funny.</summary>
    public static void Fallen(Pen pen)
    {
        pen.Flat(Ellipse(4, 3, 40, 9), "#c3d0f0");
        Cast.Draw(pen, new Dice(5), new(new(P(-15, 25), P(-12, 24)) { Hip = 9, NearFoot = P(29, -1), FarFoot = P(32, -9), Lean = -12, Nod = 8, Mood = Mood.Amazed })
        {
            Size = .78f,
            Coat = Hex("#f2b53e"),
            Plain = true,
        });
        foreach (var (x, y, size) in new[] { (-24f, -4f, 6f), (-33f, -13f, 3.4f), (-15f, 2f, 7f), (38f, -1f, 5f), (45f, -12f, 3f) })
            pen.Oval(x, y, size, size * .8f, SKColors.White, 1.5f, 1.5f);
    }

    /// <summary>Three pullovers, two jackets: the arms no longer go down.</summary>
    public static void Padded(Pen pen)
    {
        var suit = Hex("#e0484f");
        Cast.Draw(pen, new Dice(8), new(new(P(-18, 10), P(18, 10)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Glancing })
        {
            Size = .76f,
            Coat = suit,
            Plain = true,
            Before = (_, look) =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Oval(side * 46, -58, 7, 7, look.Accent, 1.8f, 2);
                pen.Shape(
                    "M-10 -75 Q-28 -72 -42 -66 Q-48 -58 -41 -50 Q-32 -48 -27 -46 Q-32 -26 -24 -12 Q-12 -5 0 -10 Q12 -5 24 -12 "
                        + "Q32 -26 27 -46 Q32 -48 41 -50 Q48 -58 42 -66 Q28 -72 10 -75 Z",
                    suit,
                    2.2f,
                    7
                );
                pen.Line("M-28 -44 Q0 -37 28 -44 M-28 -28 Q0 -21 28 -28 M-32 -68 Q-28 -58 -31 -49 M32 -68 Q28 -58 31 -49", pen.Darker(suit), 1.8f);
                pen.Shape("M-16 -81 Q0 -74 16 -81 L17 -70 Q0 -60 -17 -70 Z", "#fff2d8", 1.9f, 3);
            },
        });
    }

    /// <summary>All that can be seen of him is that he is cold.</summary>
    public static void Wrapped(Pen pen) =>
        Cast.Draw(pen, new Dice(3), new(new(P(8, 17), P(-8, 20)) { Turned = Turned.Front, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Glancing })
        {
            Coat = Hex("#5a68c0"),
            Plain = true,
            Before = (_, _) =>
            {
                var wool = Hex("#3fa884");
                var fur = Hex("#8a5a40");
                pen.Shape("M5 -70 L17 -71 L20 -36 L8 -34 Z", wool, 1.9f, 3);
                pen.Line("M8 -44 L19 -46 M8 -54 L18 -56", "#fff2d8", 3);
                pen.Shape("M-18 -76 Q0 -66 18 -76 L20 -66 Q0 -52 -20 -66 Z", wool, 2, 4);
                pen.Shape("M-17 -86 Q0 -80 17 -86 L19 -74 Q0 -63 -19 -74 Z", wool, 2, 3);
                pen.Line("M-8 -81 L-9 -71 M5 -81 L6 -70 M-9 -68 L-10 -61 M7 -67 L8 -60", "#fff2d8", 3);
                foreach (int side in new[] { -1, 1 })
                    pen.Shape($"M{side * 13} -98 Q{side * 23} -98 {side * 20} -78 Q{side * 14} -76 {side * 13} -84 Z", fur, 1.9f, 2);
                pen.Shape("M-18 -94 Q-22 -119 0 -119 Q22 -119 18 -94 Q0 -99 -18 -94 Z", fur, 2.1f, 5);
                pen.Shape("M-17 -94 Q-18 -106 0 -107 Q18 -106 17 -94 Q0 -99 -17 -94 Z", "#d9b48a", 1.8f, 2);
                pen.Line("M-29 -66 q-5 5 0 10 t0 10 M29 -66 q5 5 0 10 t0 10", "#8fa4d8", 2.2f);
            },
        });

    /// <summary>Old and bent, but out every day.</summary>
    public static void Bent(Pen pen)
    {
        var coat = Hex("#7a5a8a");
        Cast.Draw(pen, new Dice(11), new(new(P(-4, 22), P(20, 12)) { Turned = Turned.Side, Hip = 39, Lean = 44, Nod = -30, NearFoot = P(-7, 0), FarFoot = P(7, 0), Mood = Mood.Happy })
        {
            Size = .94f,
            Coat = coat,
            Woman = true,
            Plain = true,
            Before = (_, look) =>
            {
                pen.Rod("M36 -43 Q40 -52 45 -45 L47 2", "#8a5a34", 3.4f);
                pen.Oval(42, -44, 4.8f, 4.8f, look.Accent, 1.6f, 1);
            },
        });
    }

    /// <summary>Breakfast was good, and lunch will be too.</summary>
    public static void Stout(Pen pen)
    {
        var coat = Hex("#3f8f5a");
        Cast.Draw(pen, new Dice(21), new(new(P(-18, 20), P(18, 20)) { Turned = Turned.Front, NearFoot = P(-12, 0), FarFoot = P(12, 0), Mood = Mood.Happy })
        {
            Coat = coat,
            Woman = false,
            Plain = true,
            Before = (_, look) =>
            {
                pen.Shape("M-13 -75 Q-40 -68 -41 -42 Q-40 -20 0 -18 Q40 -20 41 -42 Q40 -68 13 -75 Q0 -69 -13 -75 Z", coat, 2.3f, 8);
                pen.Line("M0 -70 V-19", pen.Darker(coat), 1.9f);
                pen.Line("M-40 -38 Q0 -26 40 -38", "#5a4038", 5);
                pen.Rect(-6, -36, 12, 9, "#f2c14a", 1, 1.6f, 0);
                foreach (float y in new[] { -60f, -47 })
                    pen.Oval(6, y, 2.4f, 2.4f, "#f2c14a", 1.2f, 0);
                foreach (int side in new[] { -1, 1 })
                {
                    using var arm = Trace($"M{side * 27} -66 Q{side * 47} -56 {side * 39} -47 L{side * 22} -43");
                    pen.Bar(arm, coat, 9.5f);
                    pen.Oval(side * 20, -43, 5.4f, 5.2f, look.Accent, 1.7f, 1);
                }
                pen.Shape("M-17 -80 Q0 -72 17 -80 L18 -71 Q0 -62 -18 -71 Z", look.Accent, 1.9f, 3);
                pen.Shape("M0 -84 Q-9 -88 -13 -80 Q-6 -78 0 -81 Q6 -78 13 -80 Q9 -88 0 -84 Z", "#f4efe6", 1.5f, 1);
            },
        });
    }

    /// <summary>A long way down, to tie a very small scarf.</summary>
    public static void TallAndSmall(Pen pen)
    {
        pen.Moved(-30, 0, () =>
            Cast.Draw(pen, new Dice(31), new(new(P(24, 12), P(26, 8)) { Turned = Turned.Side, Hip = 44, Lean = 52, Nod = -22, NearFoot = P(-8, 0), FarFoot = P(6, 0), Mood = Mood.Happy })
            {
                Size = 1.2f,
                Coat = Hex("#2f8f9a"),
                Plain = true,
            })
        );
        pen.Moved(40, 2, () =>
            Cast.Draw(pen, new Dice(34), new(new(P(-9, 22), P(9, 22)) { Mood = Mood.Laughing, Nod = -12 })
            {
                Size = .6f,
                Coat = Hex("#f2b53e"),
                Plain = true,
            }, toLeft: true)
        );
    }

    /// <summary>There was ice beneath the snow.</summary>
    public static void Slipping(Pen pen)
    {
        pen.Fill(Ellipse(8, 2, 36, 10), "#bfe0f6", 1.8f, 0);
        pen.Line("M-14 1 L-2 -3 M2 5 L20 -1", SKColors.White, 2.4f);
        pen.Moved(0, -8, () =>
            Cast.Draw(pen, new Dice(42), new(new(P(-20, -14), P(21, -12)) { Arms = 1.2f, Turned = Turned.Side, Hip = 33, Lean = -42, Nod = 20, NearFoot = P(33, -24), FarFoot = P(26, -6), Mood = Mood.Amazed })
            {
                Coat = Hex("#e8743f"),
                Woman = false,
                Plain = true,
            })
        );
        pen.Line("M44 -44 q8 6 8 16 M38 -8 q8 2 12 -3", "#8fa4d8", 2.4f);
    }
}
