namespace Roamly.Illustration;

/// <summary>
/// What there is in a boat instead of a sailor on a crate, and instead of a net: seen from the foot of each. Where things are hidden in a
/// boat, its middle stays as it is. Without a bow of its own, it keeps its sailor, in a coat that differs from her skin.
/// </summary>
sealed record Crew(Action<Pen>? Bow, Action<Pen>? Middle = null, SKColor? Coat = null);

/// <summary>No two boats of the island lead the same life.</summary>
static class IslandCrews
{
    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None] };

    /// <summary>In the order in which the boats come to the quays, and then out to sea.</summary>
    public static readonly Crew?[] All =
    [
        new(null, Coat: Hex("#2f78c4")),
        null,
        new(Diver),
        new(FirstGoat, Goats),
        new(Cats),
        null,
        null,
        null,
        new(Grandfather, Furniture),
        null,
        null,
        new(Sleeper),
        new(Bound),
        new(Dancers),
        new(MelonSeller, Melons),
        new(OwnTree),
        new(Ironing),
        null,
    ];

    static SKPoint P(float x, float y) => new(x, y);

    static void Person(Pen pen, float x, float y, int who, Pose pose, string coat, bool woman = false, float size = .95f, bool toLeft = false, Action<Pen, Look>? before = null) =>
        pen.Moved(x, y, () =>
            Cast.Draw(pen, new Dice(who), new(pose) { Woman = woman, Plain = true, Coat = Hex(coat), Dress = Bareheaded, Size = size, Before = before }, toLeft)
        );

    /// <summary>He has lost a coin, and is thorough.</summary>
    static void Diver(Pen pen)
    {
        var stands = new Pose(P(-14, 25), P(14, 25)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0) };
        pen.Line("M12 -92 Q50 -108 48 -54 Q46 -20 66 -8", pen.Theme.Ink, 6.4f);
        pen.Line("M12 -92 Q50 -108 48 -54 Q46 -20 66 -8", "#e2574f", 3.8f);
        Person(pen, 0, 0, 5, stands, "#d9c49a", before: (_, _) =>
        {
            pen.Shape("M-22 -68 Q-22 -77 0 -77 Q22 -77 22 -68 Q22 -58 0 -57 Q-22 -58 -22 -68 Z", "#c9823a", 2, 3);
            pen.Oval(0, -92, 23, 22, "#e0a040", 2.3f, 6);
            pen.Oval(0, -91, 14, 13.4f, "#a86a2c", 1.9f, 0);
            pen.Oval(0, -91, 10, 9.6f, "#a8dcec", 1.6f, 2);
            pen.Line("M-5 -94 q4 -4 8 -3", SKColors.White, 2);
            foreach (int side in new[] { -1, 1 })
                pen.Oval(side * 22, -91, 4, 6, "#a86a2c", 1.7f, 0);
        });
    }

    /// <summary>They are on their way to the summer meadow. The one with the cap knows where it is.</summary>
    static void FirstGoat(Pen pen)
    {
        pen.Moved(2, 0, 1.16f, 0, true, () =>
        {
            Animals.DrawGoat(pen, Hex("#f6efe2"));
            pen.Moved(22, -50, 1, 8, false, () =>
            {
                pen.Shape("M-13 0 Q-17 -12 0 -13 Q17 -12 13 0 Q0 4 -13 0 Z", "#fffdf8", 1.9f, 2);
                pen.Shape("M-12 0 Q0 5 14 0 L21 4 Q4 9 -12 4 Z", "#2f5fa8", 1.7f, 0);
            });
        });
    }

    static void Goats(Pen pen)
    {
        foreach (var (x, y, coat, left) in new[] { (38f, -26f, "#5d4a48", true), (2f, -14f, "#d9c2a0", false), (46f, 2f, "#a8805c", true), (-2f, 9f, "#f6efe2", true) })
            pen.Moved(x, y, .95f, 0, left, () => Animals.DrawGoat(pen, Hex(coat)));
    }

    /// <summary>She has caught the fish. Who has caught whom is not quite clear.</summary>
    static void Cats(Pen pen)
    {
        pen.Rect(-15, -24, 30, 25, "#d0a06a", 2, 1.9f, 4);
        People.Draw(pen, new Dice(29), Act.Sit, .95f, toLeft: true, coat: Hex("#e2574f"));
        foreach (var (x, y, coat, left) in new[] { (104f, -62f, "#4a4552", true), (93f, -24f, "#f1ece4", true), (38f, 3f, "#f0a04a", false) })
            pen.Moved(x, y, .95f, 0, left, () => Animals.Cat(pen, Hex(coat)));
    }

    /// <summary>He is moving to the next island, and does not get up for that.</summary>
    static void Grandfather(Pen pen)
    {
        pen.Shape("M-30 -2 V-36 Q-30 -66 0 -66 Q30 -66 30 -36 V-2 Q0 6 -30 -2 Z", "#c85a9a", 2.2f, 6);
        pen.Moved(-4, -2, () => People.Draw(pen, new Dice(12), Act.SitRead, .95f, coat: Hex("#4fb0b8")));
        foreach (float x in new[] { -34f, 22 })
            pen.Rect(x, -32, 13, 32, "#d97ab0", 6, 2, 3);
    }

    static void Furniture(Pen pen)
    {
        pen.Rod("M26 2 V-104", "#8a5a3c", 3.6f);
        pen.Shape("M12 -98 L18 -124 H34 L41 -98 Q26 -92 12 -98 Z", "#f4c84a", 2, 3);
        pen.Rect(-40, -62, 46, 66, "#b5854e", 3, 2.1f, 5);
        pen.Line("M-17 -60 V2 M-34 -30 h10 M-10 -30 h10", "#7a5638", 2.2f);
        pen.Shape("M-26 -62 V-74 H-10 V-62 Z", "#c8704a", 1.8f, 2);
        pen.Limb("#6fa84a", 9, P(-18, -76), P(-18, -96));
    }

    /// <summary>If a fish bites, his toe will tell him.</summary>
    static void Sleeper(Pen pen)
    {
        var sleeps = new Pose(P(10, 20), P(14, 18)) { Hip = 9, Lean = -34, Nod = 12, NearFoot = P(32, 0), FarFoot = P(35, -12), Mood = Mood.Sleepy, Feet = Feet.Bare };
        pen.Shape("M-30 12 Q-34 -10 -18 -14 Q-4 -12 0 10 Z", "#fffaf0", 1.9f, 4);
        Person(pen, 4, 10, 8, sleeps, "#f4b63e");
        pen.Line("M38 -4 Q62 -48 72 -14 V38", pen.Theme.Ink, 1.7f);
        pen.Line("M2 -62 h9 l-9 10 h9 M14 -80 h12 l-12 13 h12", "#fffdf8", 3);
    }

    /// <summary>He has heard of the sirens, and likes music.</summary>
    static void Bound(Pen pen)
    {
        pen.Rod("M0 2 V-128", "#a8734a", 7);
        var listens = new Pose(P(-5, 22), P(5, 22)) { Turned = Turned.Front, NearFoot = P(-4, 0), FarFoot = P(4, 0), Mood = Mood.InLove };
        Person(pen, 0, 0, 21, listens, "#2f78c4", before: (_, _) =>
        {
            for (int turn = 0; turn < 6; turn++)
            {
                pen.Line($"M-17 {-66 + turn * 8} Q0 {-59 + turn * 8} 17 {-66 + turn * 8}", pen.Theme.Ink, 6.6f);
                pen.Line($"M-17 {-66 + turn * 8} Q0 {-59 + turn * 8} 17 {-66 + turn * 8}", "#f2dca8", 4);
            }
        });
    }

    /// <summary>The sea plays, and nobody steers.</summary>
    static void Dancers(Pen pen)
    {
        var holds = new Pose(P(14, 13), P(17, -25)) { Mood = Mood.Happy, Nod = -4 };
        Person(pen, -16, 0, 3, holds, "#39508f", size: .92f);
        Person(pen, 18, 2, 6, holds with { Lean = 7, NearFoot = P(-15, -10) }, "#e2574f", woman: true, size: .9f, toLeft: true);
    }

    /// <summary>Nobody has bought any yet. He is in there somewhere.</summary>
    static void MelonSeller(Pen pen)
    {
        Person(pen, 4, -2, 11, new Pose(P(-18, -19), P(18, -19)) { Turned = Turned.Front, Mood = Mood.Wondering }, "#fffaf0");
        Heap(pen, 5, 2);
    }

    static void Melons(Pen pen) => Heap(pen, 4, 6);

    static void Heap(Pen pen, int wide, float foot)
    {
        for (int row = 2; row >= 0; row--)
        for (int i = 0; i < wide - row; i++)
            pen.Moved((i - (wide - row - 1) / 2f) * 22, foot - 8 - row * 15, () =>
            {
                pen.Oval(0, 0, 13, 11.4f, i % 3 == 1 ? "#8cb85a" : "#5f9a4c", 1.9f, 3);
                pen.Line("M-8 -6 Q-5 0 -8 7 M0 -10 Q3 0 0 10 M7 -7 Q10 0 7 7", "#3f6f3a", 2.2f);
            });
    }

    /// <summary>At sea there is no shade, unless one has planted some.</summary>
    static void OwnTree(Pen pen)
    {
        pen.Rod("M24 -16 Q18 -58 26 -96", "#8a6248", 7);
        pen.Shape("M-16 -92 Q-24 -116 0 -122 Q8 -144 34 -138 Q62 -138 64 -116 Q78 -100 60 -88 Q24 -76 -16 -92 Z", "#8fae5a", 2.3f, 9);
        foreach (var (x, y) in new[] { (0f, -102f), (20f, -118f), (42f, -100f), (50f, -120f), (24f, -94f) })
            pen.Oval(x, y, 4, 4.6f, "#4f4a6a", 1.3f, 0);
        pen.Shape("M8 -20 H42 L37 2 Q25 7 13 2 Z", "#c8704a", 2, 4);
        pen.Moved(-18, 0, () => People.Draw(pen, new Dice(18), Act.Lounge, .95f, toLeft: true, coat: Hex("#f4b63e"), feet: Feet.Bare));
    }

    /// <summary>Whoever sets sail should look proper.</summary>
    static void Ironing(Pen pen)
    {
        var irons = new Pose(P(17, 14), P(24, 17)) { Turned = Turned.Side, Lean = 8, Mood = Mood.Proud };
        Person(pen, -26, -2, 27, irons, "#c85a9a", woman: true, size: .92f);
        pen.Line("M2 -34 L26 2 M28 -34 L4 2", "#6f7a92", 3.4f);
        pen.Shape("M-12 -40 H44 Q50 -36 44 -33 H-12 Z", "#fffdf8", 1.9f, 2);
        pen.Shape("M14 -40 H46 L52 -6 Q42 0 34 -8 Q26 2 18 -6 Z", "#a8d6e6", 2, 4);
        pen.Shape("M0 -40 Q2 -50 16 -50 L22 -40 Z", "#6f7a92", 1.8f, 2);
        pen.Line("M5 -52 H16", "#e2574f", 4);
    }
}
