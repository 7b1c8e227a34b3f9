namespace Roamly.Illustration;

/// <summary>
/// People whom one remembers: no crowd has many of them. Each takes the place of somebody whom chance has put there, with a face of
/// its own, and nobody else moves.
/// </summary>
static partial class Characters
{
    internal static SKPoint P(float x, float y) => new(x, y);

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

    /// <summary>
    /// They are built otherwise than those for whose hands the hiding places were made: a thing would hover, or cover a face. Who has room
    /// for something offers it.
    /// </summary>
    internal static void Play(Pen pen, Dice dice, Role role, bool toLeft = false) => pen.Occupied(() => Cast.Draw(pen, dice, role, toLeft));

    /// <summary>A child has fallen on its bottom, and has not decided yet whether that was funny.</summary>
    public static void Fallen(Pen pen)
    {
        pen.Flat(Ellipse(4, 3, 40, 9), "#c3d0f0");
        Play(pen, new Dice(5), new(new(P(-15, 25), P(-12, 24)) { Hip = 9, NearFoot = P(29, -1), FarFoot = P(32, -9), Lean = -12, Nod = 8, Mood = Mood.Amazed })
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
        Play(pen, new Dice(8), new(new(P(-18, 10), P(18, 10)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Glancing })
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
        Play(pen, new Dice(3), new(new(P(8, 17), P(-8, 20)) { Turned = Turned.Front, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Glancing })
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
        Play(pen, new Dice(11), new(new(P(-4, 22), P(20, 12)) { Turned = Turned.Side, Hip = 39, Lean = 44, Nod = -30, NearFoot = P(-7, 0), FarFoot = P(7, 0), Mood = Mood.Happy })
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
        Play(pen, new Dice(21), new(new(P(-18, 20), P(18, 20)) { Turned = Turned.Front, NearFoot = P(-12, 0), FarFoot = P(12, 0), Mood = Mood.Happy })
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
            Play(pen, new Dice(31), new(new(P(24, 12), P(26, 8)) { Turned = Turned.Side, Hip = 44, Lean = 52, Nod = -22, NearFoot = P(-8, 0), FarFoot = P(6, 0), Mood = Mood.Happy })
            {
                Size = 1.2f,
                Coat = Hex("#2f8f9a"),
                Plain = true,
            })
        );
        pen.Moved(40, 2, () =>
            Play(pen, new Dice(34), new(new(P(-9, 22), P(9, 22)) { Mood = Mood.Laughing, Nod = -12 })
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
            Play(pen, new Dice(42), new(new(P(-20, -14), P(21, -12)) { Arms = 1.2f, Turned = Turned.Side, Hip = 33, Lean = -42, Nod = 20, NearFoot = P(33, -24), FarFoot = P(26, -6), Mood = Mood.Amazed })
            {
                Coat = Hex("#e8743f"),
                Woman = false,
                Plain = true,
            })
        );
        pen.Line("M44 -44 q8 6 8 16 M38 -8 q8 2 12 -3", "#8fa4d8", 2.4f);
    }

    /// <summary>He said that he would only wait a minute.</summary>
    public static void SnowedIn(Pen pen)
    {
        var coat = Hex("#3f6fb8");
        Play(pen, new Dice(51), new(new(P(-8, 20), P(8, 20)) { Turned = Turned.Front, NearFoot = P(-7, 0), FarFoot = P(7, 0), Mood = Mood.Glancing })
        {
            Coat = coat,
            Woman = false,
            Plain = true,
            Before = (_, look) =>
            {
                pen.Shape("M-13 -74 Q-27 -70 -28 -48 L-27 -20 Q0 -12 27 -20 L28 -48 Q27 -70 13 -74 Q0 -69 -13 -74 Z", coat, 2.2f, 6);
                pen.Line("M0 -66 V-17 M-20 -36 H-8 M8 -36 H20", pen.Darker(coat), 1.9f);
                pen.Shape("M-16 -79 Q0 -72 16 -79 L17 -69 Q0 -60 -17 -69 Z", "#e8743f", 1.9f, 3);
                pen.Shape("M-18 -97 Q-20 -108 0 -108 Q20 -108 18 -97 Q0 -102 -18 -97 Z", "#e8743f", 2, 2);
                // As high as he has waited long.
                pen.Shape("M-27 -99 Q-34 -112 -21 -119 Q-18 -134 -3 -131 Q9 -139 17 -126 Q31 -122 28 -109 Q32 -101 25 -98 Q14 -104 4 -100 Q-12 -105 -27 -99 Z", SKColors.White, 2.1f, 5);
                pen.Shape("M-22 -100 L-19 -88 L-16 -101 Z M18 -101 L21 -91 L24 -99 Z", "#c8e6fa", 1.4f, 0);
                foreach (int side in new[] { -1, 1 })
                    pen.Shape($"M{side * 13} -70 Q{side * 17} -82 {side * 25} -78 Q{side * 34} -73 {side * 31} -61 Q{side * 22} -66 {side * 13} -70 Z", SKColors.White, 1.9f, 2);
                pen.Shape("M-45 4 Q-45 -9 -30 -12 Q-26 -27 -11 -25 Q2 -33 14 -25 Q28 -26 31 -13 Q46 -10 47 4 Q0 13 -45 4 Z", SKColors.White, 2.1f, 6);
                pen.Shape("M-3 -83 L0 -74 L3 -83 Z", "#c8e6fa", 1.3f, 0);
            },
        });
    }

    /// <summary>There is a lady in it. The bear was glad to lend it.</summary>
    public static void GreatFur(Pen pen)
    {
        var fur = Hex("#a8704a");
        Play(pen, new Dice(57), new(new(P(-6, 18), P(6, 18)) { Turned = Turned.Front, NearFoot = P(-13, 0), FarFoot = P(13, 0), Mood = Mood.Happy })
        {
            Coat = fur,
            Woman = true,
            Plain = true,
            Before = (_, look) =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Shape($"M{side * 6} -16 H{side * 20} V-4 Q{side * 30} -3 {side * 29} 4 H{side * 6} Z", "#8a3a4a", 2, 2);
                // Tufts along the hem, and two sleeves: a smooth coat would be a potato.
                pen.Shape(
                    "M-15 -78 Q-32 -77 -38 -60 L-51 -22 L-45 -24 L-44 -14 L-36 -19 L-31 -9 L-23 -16 L-16 -7 L-8 -14 L0 -6 L8 -14 L16 -7 "
                        + "L23 -16 L31 -9 L36 -19 L44 -14 L45 -24 L51 -22 L38 -60 Q32 -77 15 -78 Q0 -70 -15 -78 Z",
                    fur,
                    2.3f,
                    8
                );
                pen.Line("M0 -34 V-15 M-30 -28 l3 6 M-15 -24 l3 6 M30 -28 l-3 6 M15 -24 l-3 6", pen.Darker(fur), 2.2f);
                foreach (int side in new[] { -1, 1 })
                {
                    using var sleeve = Trace($"M{side * 29} -66 Q{side * 41} -50 {side * 33} -42 L{side * 17} -42");
                    pen.Bar(sleeve, fur, 17);
                }
                pen.Shape("M-17 -52 Q0 -57 17 -52 Q22 -42 17 -31 Q0 -26 -17 -31 Q-22 -42 -17 -52 Z", "#f4ead8", 2, 4);
                pen.Shape("M-19 -80 Q0 -70 19 -80 Q25 -70 15 -65 Q0 -59 -15 -65 Q-25 -70 -19 -80 Z", "#f4ead8", 2, 3);
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Oval(side * 15, -119, 7, 7, fur, 2, 1.5f);
                    pen.Flat(Ellipse(side * 15, -118, 3.4f, 3.4f), "#e8b08a");
                }
                pen.Shape("M-20 -95 Q-27 -104 -19 -111 Q-17 -122 -6 -120 Q2 -126 9 -120 Q20 -120 20 -110 Q27 -103 20 -95 Q0 -102 -20 -95 Z", fur, 2.1f, 5);
            },
        });
    }
}
