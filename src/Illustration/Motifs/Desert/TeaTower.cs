namespace Roamly.Illustration;

/// <summary>The higher one pours, the finer the foam: here somebody takes that seriously.</summary>
static class TeaTower
{
    const float Height = 4.7f,
        Radius = .86f;

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var yard = new Tableau(stage, across, down, dice).Take(190, 100);
        Tower(yard);
        Glass(yard, -112, 42);
        yard.Person(-186, 26, Act.LookUp);
        yard.Person(-48, 78, Act.Cheer, left: true, size: .72f);
        Leaf(yard, -146, 80);
        yard.Person(66, 62, Act.Talk, left: true);
        yard.Offer(84, 10);
        yard.Offer(-60, 10);
        yard.Offer(24, 66);
    }

    static void Tower(Tableau yard)
    {
        var at = yard.At(0, 0);
        int pourer = yard.Dice.Seed(),
            guest = yard.Dice.Seed();
        yard.Stage.CastRound(at.X, at.Y, Radius, Height);
        var solid = yard.Stage.Add(
            at.X - Radius,
            at.Y - Radius,
            0,
            at.X + Radius,
            at.Y + Radius,
            Height + 2.2f,
            margin: 30,
            pen =>
            {
                var clay = Hex("#dc9a68");
                pen.Drum(at.X, at.Y, 0, Height, Radius, Radius * .76f, clay, 2.4f, Hex("#f0c492"));
                var foot = pen.At(at.X, at.Y);
                pen.Moved(foot.X, foot.Y, () => Openings(pen, clay, guest));
                var top = pen.At(at.X, at.Y, Height);
                pen.Moved(top.X, top.Y, () => Terrace(pen, clay, pourer));
            }
        );
        solid.Widen(60, 20, 10, 10);
        yard.Stage.Lamp(at.X, at.Y + .8f, .6f, 170, "#ffb45a", .3f, solid);
    }

    static void Openings(Pen pen, SKColor clay, int guest)
    {
        var dark = pen.Theme.Night ? Hex("#ffb45a") : Hex("#5a3a4a");
        pen.Shape("M-22 42 V-14 Q-20 -40 0 -42 Q20 -40 22 -14 V42 Q0 47 -22 42 Z", dark, 2.2f, 0);
        pen.Shape("M22 42 V-14 Q18 -28 12 -34 L8 -8 V46 Z", "#2f8a94", 2, 3);
        foreach (var (x, y) in new[] { (-30f, -102f), (14f, -150f), (-24f, -184f) })
        {
            pen.Shape($"M{x - 13} {y} v-24 q2 -14 13 -15 q11 1 13 15 v24 Z", dark, 2, 0);
            if (x > 0)
                pen.Inside(Rounded(x - 12, y - 38, 24, 38, 8), () =>
                    pen.Moved(x, y + 56, .76f, 0, false, () => People.Draw(pen, new Dice(guest), Act.LookUp, 1, toLeft: true))
                );
            pen.Rect(x - 19, y - 1, 38, 7, pen.Lighter(clay), 2, 1.9f, 2);
        }
        for (int i = 0; i < 5; i++)
            pen.Limb(
                "#a8734a",
                5,
                Point(-50 + i * 24, -240 + MathF.Abs(i - 2) * -4),
                Point(-54 + i * 25, -232 + MathF.Abs(i - 2) * -4)
            );
        pen.Line("M30 -72 h16 m-12 10 h14 M-52 -50 h14 m-8 9 h12 M24 -196 h14", pen.Darker(clay), 2.6f);
    }

    /// <summary>A round parapet: its back first, then the one with the jug, then its front.</summary>
    static void Terrace(Pen pen, SKColor clay, int pourer)
    {
        for (int i = 0; i < 5; i++)
            Tooth(pen, clay, 3.5f + i * .58f);
        pen.Moved(-24, 16, () => People.Draw(pen, new Dice(pourer), Pouring, toLeft: true));
        for (int i = 0; i < 6; i++)
            Tooth(pen, clay, .1f + i * .59f);
    }

    static void Tooth(Pen pen, SKColor clay, float angle)
    {
        float x = Turn.Cos(angle) * 52,
            y = Turn.Sin(angle) * 34;
        pen.Rect(x - 10, y - 16, 20, 22, x > 20 ? pen.Darker(clay, .7f) : clay, 3, 2, 3);
    }

    /// <summary>One hand below its belly, the other one below its foot.</summary>
    static readonly Pose Pouring = new(new(32, 9), new(10, -19))
    {
        Arms = 1.2f,
        Nod = 8,
        Holds = (pen, _) => Jug(pen),
    };

    static void Jug(Pen pen) => pen.Moved(36, -14, 1, 100, false, () =>
        {
            pen.Rod("M-17 2 Q-30 -12 -7 -19", "#b0603c", 4.4f);
            pen.Shape("M-10 -27 H10 L7 -14 Q23 -4 21 12 Q16 27 0 27 Q-16 27 -21 12 Q-23 -4 -7 -14 Z", "#d27a4c", 2.2f, 6);
            pen.Line("M-20 3 Q0 9 20 3 M-20 11 Q0 17 20 11", "#fbe6c2", 2.8f);
        });

    /// <summary>A tall glass, held as high as the arm reaches.</summary>
    static readonly Pose Catching = new(new(-7, 24), new(24, -25))
    {
        Arms = 1.35f,
        NearFoot = new(-10, -2),
        FarFoot = new(10, 0),
        Mood = Mood.Happy,
        Holds = (pen, grip) =>
            pen.Moved(grip.Far.X, grip.Far.Y, () =>
            {
                pen.Shape("M-9 -25 H9 L7 5 H-7 Z", "#fff4e0", 1.9f, 0);
                pen.Shape("M-7 -15 H7 L6 3 H-6 Z", "#e08a30", 0, 0);
                pen.Line("M-13 -27 l-7 -6 M13 -27 l7 -6", "#d9812a", 2.4f);
            }),
    };

    /// <summary>The whole long stream belongs to whoever holds the glass.</summary>
    static void Glass(Tableau yard, float aside, float below)
    {
        int waiter = yard.Dice.Seed();
        var stream = yard.Stand(aside, below, 6.4f, 60, .22f, pen =>
        {
            People.Draw(pen, new Dice(waiter), Catching);
            Tea(pen);
        });
        stream.IsPerson = true;
    }

    /// <summary>It leaves the jug in one piece, begins to sway, and arrives in drops.</summary>
    static void Tea(Pen pen)
    {
        const float lip = -398,
            torn = -196;
        SKPoint At(float y) => new(27 + (y - lip) / 300 * 4.4f * Turn.Sin((y - lip) / 17), y);
        using var stream = OpenLine([.. Enumerable.Range(0, 41).Select(i => At(lip + (torn - lip) * i / 40))]);
        pen.Stroke(stream, "#b9611f", 5, exact: true);
        pen.Stroke(stream, "#f0a03c", 2.6f, exact: true);
        // Each drop is smaller than the one before, and farther from it.
        for (float y = torn + 7, size = 1; y < -112; y += 20 - 7 * size, size *= .88f)
        {
            pen.Flat(Ellipse(At(y).X, y, 2.9f * size, 5.6f * size), Hex("#b9611f"));
            pen.Flat(Ellipse(At(y).X, y, 1.7f * size, 4.2f * size), Hex("#f0a03c"));
        }
    }

    static readonly Pose BelowLeaf = new(new(-10, 24), new(19, -3))
    {
        Nod = -6,
        Mood = Mood.Happy,
        HoldsBehind = (pen, grip) => pen.Line($"M{grip.Far.X} {grip.Far.Y + 9} L17 -42", "#4f8a3c", 4),
    };

    /// <summary>It never rains here, and tea is no reason to buy an umbrella.</summary>
    static void Leaf(Tableau yard, float aside, float below)
    {
        int seed = yard.Dice.Seed();
        yard.Stand(aside, below, 2.6f, 60, .24f, pen =>
        {
            People.Draw(pen, new Dice(seed), BelowLeaf);
            pen.Shape(
                "M17 -112 L8 -100 L2 -110 L-10 -98 L-14 -109 L-28 -100 Q-26 -132 14 -134 Q54 -132 58 -100 L46 -109 L41 -98 L30 -110 L25 -100 Z",
                pen.Repainted("A leaf has another colour", Hex("#5fa84a"), 14, -120),
                2.2f,
                5
            );
            pen.Line("M17 -113 V-130 M17 -126 L-4 -115 M17 -126 L37 -115", "#3f7a34", 2.2f);
        }).IsPerson = true;
    }
}
