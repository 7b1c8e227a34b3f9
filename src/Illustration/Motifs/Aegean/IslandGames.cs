namespace Roamly.Illustration;

/// <summary>What children do between white walls when nobody calls them.</summary>
static class IslandGames
{
    static readonly Pose Hidden = new(new(-9, 6), new(11, 5)) { Turned = Turned.Front },
        Counting =
            new(new(12, -15), new(14, -10))
            {
                Turned = Turned.HalfBack,
                Lean = 9,
                Nod = 8,
            },
        Running =
            new(new(19, 8), new(-14, 12))
            {
                Turned = Turned.Side,
                Lean = 13,
                NearFoot = new(-23, -13),
                FarFoot = new(19, -2),
            },
        Leaping =
            new(new(-6, 30), new(8, 30))
            {
                Turned = Turned.Front,
                NearFoot = new(-27, -17),
                FarFoot = new(27, -17),
                Hip = 40,
            },
        Turning = new(new(14, 8), new(24, 14)) { Lean = -5 },
        Hopping =
            new(new(-16, 14), new(16, 14))
            {
                Turned = Turned.Front,
                NearFoot = new(-6, -9),
                FarFoot = new(7, -5),
                Hip = 48,
            };

    /// <summary>One counts at the lamp. The jars and a barrel with legs hold their breath.</summary>
    public static void HideAndSeek(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.6f, .85f))
            return;
        IslandPlants.Olive(stage, x - 1.2f, y - .3f, 0, dice, .9f);
        Cast.Add(stage, x - 1.25f, y + .15f, 0, dice, new Role(Counting) { Size = .74f }, toLeft: true);
        for (int i = 0; i < 3; i++)
        {
            int seed = dice.Seed();
            bool taken = i != 1;
            var clay = Hues("#c8704a #d99a5a #3f8fb0")[i];
            stage.Stand(x + .1f + i * .5f, y - .55f + i * .16f, 0, .22f, 1.3f, halfWidth: 34, shadow: .28f, pen =>
                Jar(pen, clay, taken ? seed : 0)
            );
        }
        int child = dice.Seed();
        stage
            .Stand(x + .5f, y + .62f, 0, .22f, 1.1f, halfWidth: 34, shadow: .26f, pen =>
            {
                pen.Moved(2, 0, () => Cast.Draw(pen, new Dice(child), new Role(Hidden) { Size = .7f }));
                pen.Shape("M-20 -58 Q-27 -36 -20 -13 Q0 -5 20 -13 Q27 -36 20 -58 Q0 -66 -20 -58 Z", "#b9825a", 2.2f, 7);
                pen.Line("M-23 -47 Q0 -39 23 -47 M-23 -25 Q0 -17 23 -25", "#6f7a92", 4);
                pen.Rect(-9, -40, 18, 8, "#3a2e3c", 4, 1.6f, 0);
                pen.Flat(Ellipse(-4, -36, 2, 2.4f), SKColors.White);
                pen.Flat(Ellipse(4, -36, 2, 2.4f), SKColors.White);
            })
            .IsPerson = true;
        stage.Offer(x + .05f, y - .95f, 0);
    }

    /// <summary>A jar as high as a child, open at the top.</summary>
    static void Jar(Pen pen, SKColor clay, int child)
    {
        if (child != 0)
            pen.Inside(Rounded(-60, -150, 120, 95, 0), () =>
                pen.Moved(0, -12, () => Cast.Draw(pen, new Dice(child), new Role(Hidden) { Size = .74f }))
            );
        else
            pen.Oval(0, -57, 15, 6, "#4a3540", 2, 0);
        pen.Shape(
            "M-15 -57 Q-13 -50 -20 -44 Q-32 -24 -13 0 Q0 5 13 0 Q32 -24 20 -44 Q13 -50 15 -57 Q0 -50 -15 -57 Z",
            clay,
            2.2f,
            7
        );
        pen.Line("M-24 -28 Q0 -19 24 -28 M-22 -35 Q0 -26 22 -35", "#fff2d8", 2.6f);
    }

    /// <summary>Two turn, one hops, and the rope is a rope of the harbour.</summary>
    public static void SkippingRope(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.3f, .6f))
            return;
        Cast.Add(stage, x - 1.05f, y, 0, dice, new Role(Turning) { Size = .76f });
        Cast.Add(stage, x + 1.05f, y, 0, dice, new Role(Turning) { Size = .76f }, toLeft: true);
        Cast.Add(stage, x, y - .02f, 0, dice, new Role(Hopping) { Size = .72f, Woman = true });
        stage.Add(x - .8f, y + .16f, 0, x + .8f, y + .2f, 1, margin: 20, pen =>
        {
            SKPoint from = pen.At(x - 1.05f, y, .76f) + new SKPoint(17, 0),
                to = pen.At(x + 1.05f, y, .76f) - new SKPoint(17, 0),
                low = pen.At(x, y, -.72f);
            var rope = Trace($"M{from.X} {from.Y} Q{low.X} {low.Y} {to.X} {to.Y}");
            pen.Stroke(rope, pen.Theme.Ink, 4.6f, exact: true);
            pen.Stroke(rope, "#f2dca8", 2.4f, exact: true);
        });
        People.Add(stage, x - .3f, y - .5f, 0, dice, Act.Cheer, .7f);
    }

    /// <summary>Over four backs and into the fifth.</summary>
    public static void Leapfrog(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.6f, .45f))
            return;
        var backs = new Solid[4];
        for (int i = 0; i < 4; i++)
            backs[i] = People.Add(stage, x - 1.1f + i * .75f, y, 0, dice, Act.Bend, .76f, toLeft: false);
        backs[0].Shift(-10, -5);
        int seed = dice.Seed();
        var leaper = stage.Stand(x - .3f, y + .12f, .02f, .15f, 2.2f, halfWidth: 50, shadow: .2f, pen =>
            pen.Moved(8, -30, () => Cast.Draw(pen, new Dice(seed), new Role(Leaping) { Size = .74f }))
        );
        leaper.IsPerson = true;
        // His legs are on both sides of the second back: it hides one of them.
        var leap = leaper.Draw;
        leaper.Draw = pen =>
        {
            leap(pen);
            backs[1].Draw(pen);
        };
        People.Add(stage, x + 1.75f, y - .1f, 0, dice, Act.Watch, .74f, toLeft: true).Shift(32, 26);
    }

    /// <summary>A cheese as large as a wheel has left its owner, and everybody runs along.</summary>
    public static void CheeseChase(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.Take(x - 2.9f, y - .7f, x + 2.2f, y + .8f))
            return;
        stage.Ground(pen =>
        {
            SKPoint a = pen.At(x + 3.4f, y - .1f),
                b = pen.At(x - 1.5f, y);
            pen.Stroke(OpenLine(a, b), Hex("#b99a62").Fade(.5f), 9);
        });
        stage.Stand(x - 2.3f, y, 0, .3f, 1, halfWidth: 60, shadow: .4f, pen =>
        {
            pen.Shape("M-16 -52 Q-40 -48 -40 -25 Q-38 -2 -12 0 L4 0 V-52 Z", "#e2a83a", 2.2f, 0);
            pen.Oval(4, -26, 24, 26, "#ffd75a", 2.3f, 4);
            foreach (var (dx, dy, r) in new[] { (-5f, -35f, 4f), (11f, -22f, 5f), (-2f, -15f, 3.4f), (12f, -38f, 3f) })
                pen.Oval(dx, dy, r, r, "#e2a83a", 1.4f, 0);
            pen.Line("M38 -40 h14 M40 -26 h18 M38 -12 h13", SKColors.White.Fade(.85f), 3.4f);
            pen.OfferTop(new(0, -50), .56f);
        });
        for (int i = 0; i < 5; i++)
        {
            float px = x - .75f + i * .62f,
                py = y + (i % 2 == 0 ? .3f : -.35f);
            if (i == 2)
                Animals.Dog(stage, px, py, 0, dice);
            else
                Cast.Add(stage, px, py, 0, dice, new Role(Running) { Size = i == 3 ? .74f : 1 }, toLeft: true);
        }
    }

    /// <summary>Wind costs nothing up here.</summary>
    public static void Kite(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, .4f, .4f))
            return;
        SKColor cloth = dice.Pick(Hues("#e2574f #f4b63e #2f78c4 #c85a9a")),
            other = dice.Pick(Hues("#fffaf0 #4fb0b8 #f2a0a8"));
        const float size = .76f;
        Cast.Add(stage, x, y, 0, dice, new Role(Poses.For(Act.Steer, new(0), away: false)) { Size = size });
        stage.Stand(x + .12f, y - .1f, .9f, .08f, 3.4f, halfWidth: 130, shadow: 0, pen =>
        {
            pen.Line($"M{Poses.Line.X * size - 13} {Poses.Line.Y * size + 57} Q44 -50 84 -140", SKColors.White.Fade(.9f), 1.8f);
            pen.Line("M78 -132 Q52 -118 58 -100 Q64 -84 44 -76", pen.InkFor(cloth), 2.2f);
            foreach (var (dx, dy) in new[] { (57f, -113f), (59f, -96f), (49f, -79f) })
                pen.Shape($"M{dx} {dy} l-8 -5 v10 l16 -10 v10 Z", other, 1.4f, 0);
            pen.Shape("M78 -132 L70 -176 L108 -194 L116 -150 Z", cloth, 2.2f, 0);
            pen.Shape("M78 -132 L70 -176 L116 -150 Z", other, 1.9f, 0);
            pen.Line("M78 -132 L108 -194 M70 -176 L116 -150", "#8a5a3c", 2);
        });
    }
}
