namespace Roamly.Illustration;

/// <summary>Who goes up there when the town sleeps, and what gets stuck there.</summary>
static partial class RidgeScenes
{
    static readonly Pose Tiptoe = new(Point(16, 2), Point(22, -6))
    {
        Turned = Turned.Side,
        NearFoot = Point(-15, -9),
        FarFoot = Point(12, 0),
        Lean = 9,
    };

    /// <summary>Both believe that nobody has seen them.</summary>
    static void Burglar(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        bool left = !roof.AlongX;
        var thief = new Role(Tiptoe)
        {
            Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.None]) { Trousers = Hues("#3a3646") },
            Coat = Hex("#3a3646"),
            Woman = false,
            Behind = (pen, _) =>
            {
                // His loot does not fit into the sack: it stands out of it.
                pen.Oval(-42, -66, 27, 8, "#6a4c38", 2, 0);
                pen.OfferHanging(new(-43, -52), .76f);
                pen.Shape("M-69 -66 Q-42 -50 -15 -66 Q-8 -40 -18 -28 Q-42 -16 -64 -28 Q-78 -44 -69 -66 Z", "#c9a070", 2.2f, 6);
                pen.Line("M-60 -46 q9 6 18 0 M-46 -33 q9 5 20 -1", "#8a6848", 2.2f);
            },
            Before = (pen, look) =>
            {
                // The sack hangs over his shoulder by a rope, and he holds its end.
                pen.Rod("M-17 -65 Q2 -64 26 -77", "#e0c08a", 3.4f);
                pen.Oval(26, -78, 4.3f, 4.3f, look.Skin, 1.5f, 1);
                pen.Shape("M-15 -94 Q-16 -114 1 -114 Q17 -114 16 -94 Z", "#3a3646", 2, 3);
                pen.Shape("M-2 -94 H17 V-87 H-2 Z", "#3a3646", 0, 0);
                pen.Line("M5 -91 v2 M12 -91 v2", SKColors.White, 2.6f);
            },
        };
        var blue = Hex("#3f5fa8");
        var guard = new Role(Tiptoe)
        {
            Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]) { Trousers = [blue] },
            Coat = blue,
            Before = (pen, _) =>
            {
                pen.Shape("M-16 -96 Q-18 -124 1 -126 Q18 -124 17 -96 Z", blue, 2, 4);
                pen.Shape("M-16 -98 Q4 -92 24 -97 L22 -92 Q0 -88 -16 -94 Z", "#2f3a5e", 1.8f, 0);
                pen.Oval(4, -110, 4.4f, 5, "#f2c14a", 1.5f, 0);
            },
        };
        Player(stage, roof, middle + .7f, .04f, dice, thief, left);
        Player(stage, roof, middle - .55f, .04f, dice, guard, left, height: 2.3f);
        Lights(stage, roof);
    }

    /// <summary>The cat knows the way; it has gone ahead every night.</summary>
    static void Sleepwalker(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        bool left = !roof.AlongX;
        var gown = new Role(
            new Pose(Point(29, -3), Point(31, -7))
            {
                Turned = Turned.Side,
                NearFoot = Point(-10, 0),
                FarFoot = Point(11, 0),
            }
        )
        {
            Dress = new([Garment.Robe], [Garment.Robe], [Hat.None]),
            Coat = Hex("#eef2fb"),
            Before = (pen, _) =>
            {
                pen.Limb("#8fb8e0", 11, Point(-6, -106), Point(-30, -118), Point(-41, -102));
                pen.Shape("M-17 -94 Q-16 -114 1 -113 Q17 -112 16 -95 Q0 -100 -17 -94 Z", "#8fb8e0", 2, 3);
                pen.Oval(-42, -97, 5.5f, 5.5f, SKColors.White, 1.7f, 0);
                pen.Moved(30, -128, () => pen.Line("M0 0 h8 l-8 10 h8 M14 -14 h6 l-6 8 h6", SKColors.White.Fade(.9f), 2.8f));
                // Something to hold before him, behind his hand.
                pen.Moved(35, -56, 1, 14, false, () => pen.OfferHanging(default, .6f));
                pen.Limb("#eef2fb", 9, Point(14, -69), Point(25, -73));
                pen.Oval(29, -74, 6.5f, 6.5f, "#f0c8a0", 1.7f, 0);
            },
        };
        Player(stage, roof, middle - .3f, .03f, dice, gown, left, height: 2.5f);
        var (x, y, z) = roof.At(middle + .75f, .03f);
        Animals.Cat(stage, x, y, z, dice);
        Lights(stage, roof);
    }

    /// <summary>The real one has come to complain.</summary>
    static void Weathercock(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        void Cock(Pen pen, SKColor body, SKColor tail, SKColor comb)
        {
            pen.Shape("M-4 -14 Q-24 -16 -28 -40 Q-16 -32 -10 -34 Q-16 -46 -6 -48 Q2 -34 4 -24 Z", tail, 2, 3);
            pen.Shape("M-16 -26 Q-8 -16 2 -22 Q8 -42 6 -50 Q14 -56 20 -48 Q22 -12 4 -8 Q-14 -8 -16 -26 Z", body, 2, 4);
            pen.Shape("M6 -50 Q4 -60 10 -58 Q12 -64 16 -58 Q22 -60 20 -49 Z", comb, 1.7f, 0);
            pen.Shape("M20 -48 L30 -44 L20 -41 Z", "#f2b13a", 1.6f, 0);
            pen.Oval(18, -37, 3, 5, comb, 1.4f, 0);
            pen.Flat(Ellipse(14, -47, 1.7f, 2.1f), pen.Theme.Ink);
        }
        Thing(stage, roof, middle + .35f, 0, 2.2f, 56, pen =>
        {
            pen.Line("M0 4 V-66 M-26 -40 H26 M-18 -32 L16 -48", "#8a6a2e", 4);
            pen.Moved(-2, -58, 1.05f, 0, true, () => Cock(pen, Hex("#e8b53e"), Hex("#e8b53e"), Hex("#e8b53e")));
        });
        Thing(stage, roof, middle - .45f, .02f, 1.3f, 50, pen =>
        {
            pen.Line("M-2 -8 V1 M5 -8 V1", "#f2a03a", 2.6f);
            Cock(pen, Hex("#fff6e6"), Hex("#3f7f8a"), Hex("#e2424a"));
            pen.Line("M34 -56 l9 -6 M36 -46 h10 M34 -36 l9 5", "#e2424a", 2.6f);
        });
        Person(stage, roof, middle + .1f, .3f, dice, Act.LookUp, true, .74f);
        Lights(stage, roof);
    }

    /// <summary>Last year it was a wider chimney, or a thinner visitor.</summary>
    static void StuckInChimney(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        OnStack(stage, roof, middle, 1.2f, pen =>
        {
            pen.Limb("#d9434a", 15, Point(-9, 4), Point(-12, -20), Point(-24, -36));
            pen.Limb("#d9434a", 15, Point(9, 4), Point(12, -24), Point(22, -44));
            pen.Line("M-28 -32 l10 8 M14 -40 l12 6", SKColors.White, 8);
            pen.Shape("M-34 -34 Q-40 -54 -28 -56 L-16 -44 Q-20 -34 -30 -32 Z", "#3f3648", 2, 2);
            pen.Shape("M14 -42 Q16 -62 28 -60 Q38 -56 36 -46 L26 -38 Z", "#3f3648", 2, 2);
        });
        Person(stage, roof, middle - .75f, .06f, dice, Act.Pull, !roof.AlongX, .76f);
        Person(stage, roof, middle - 1.15f, .1f, dice, Act.Pull, !roof.AlongX, .7f);
        Thing(stage, roof, middle + .7f, .1f, .9f, 46, pen =>
        {
            pen.Shape("M-26 0 Q-36 -34 -12 -46 L-14 -56 H12 L10 -46 Q34 -34 26 0 Q0 8 -26 0 Z", "#b5744a", 2.2f, 6);
            pen.Line("M-13 -46 Q0 -42 11 -46", "#f2c14a", 3.6f);
        });
        Lights(stage, roof);
    }

    /// <summary>Each icicle has its note. It must not thaw before the finale.</summary>
    static void Icicles(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var (x0, y0, z) = roof.At(middle - .95f, .5f);
        var (x1, y1, _) = roof.At(middle + .85f, .5f);
        stage.Add(Math.Min(x0, x1), Math.Min(y0, y1), z, Math.Max(x0, x1), Math.Max(y0, y1) + .02f, z + 1.5f, margin: 24, pen =>
        {
            SKPoint from = pen.At(x0, y0, z + 1.35f),
                to = pen.At(x1, y1, z + 1.35f);
            pen.Limb("#a87a50", 4.5f, pen.At(x0, y0, z), from);
            pen.Limb("#a87a50", 4.5f, pen.At(x1, y1, z), to);
            pen.Limb("#a87a50", 4, from, to);
            for (int i = 0; i < 8; i++)
            {
                var at = Between(from, to, .1f + i * .115f);
                float length = 58 - i * 5;
                pen.Shape($"M{at.X - 5} {at.Y + 2} H{at.X + 5} L{at.X + 1} {at.Y + length} Z", "#d4f0fb", 1.9f, 3);
                if (i == 3)
                    pen.OfferTop(new(at.X + 2, at.Y + 54), .6f);
            }
        });
        var striking = Poses.For(Act.Hammer, new Dice(0), away: false) with
        {
            Holds = (pen, grip) =>
            {
                pen.Rod($"M{grip.Near.X - 2} {grip.Near.Y + 4} l14 -24", "#a8734a", 2.6f);
                pen.Oval(grip.Near.X + 13, grip.Near.Y - 22, 5, 5, "#fff2d8", 1.7f, 1);
            },
        };
        Player(stage, roof, middle - .1f, .3f, dice, new Role(striking), toLeft: false);
        Person(stage, roof, middle + .95f, .22f, dice, Act.Dance, true, .74f);
        Thing(stage, roof, middle, .3f, 2.6f, 60, pen =>
        {
            Festivities.Note(pen, new(-30, -132));
            Festivities.Note(pen, new(20, -142));
        });
        Lights(stage, roof);
    }

    /// <summary>Two judges, one jump, and a street to land in.</summary>
    static void SkiJump(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Flat(stage, roof, middle - .4f, middle + .4f, (pen, at) =>
        {
            foreach (float rut in new[] { -.1f, .1f })
                pen.Stroke(OpenLine(at(middle + rut, .03f), at(middle + rut, .8f)), Hex("#94a6da"), 3.6f, exact: true);
            // The bank of snow at its end throws everybody up.
            SKPoint[] foot = [at(middle - .35f, .97f), at(middle + .35f, .97f)],
                back = [at(middle - .35f, .7f), at(middle + .35f, .7f)],
                edge = [.. foot.Select(end => end - new SKPoint(0, 30))];
            int near = foot[0].Y > foot[1].Y ? 0 : 1;
            pen.Fill(Polygon(edge[0], edge[1], foot[1], foot[0]), "#a9bce8", 2, 0);
            pen.Fill(Polygon(back[near], edge[near], foot[near]), "#c6d4f4", 2, 0);
            pen.Fill(Polygon(back[0], back[1], edge[1], edge[0]), "#f6f9ff", 2, 0);
        });
        var jumper = new Role(
            new Pose(Point(-18, 12), Point(-20, 16))
            {
                Turned = Turned.Side,
                Lean = 52,
                NearFoot = Point(-8, 0),
                FarFoot = Point(-2, 0),
            }
        )
        {
            Size = .95f,
            Before = (pen, _) =>
                pen.Moved(-4, 2, 1, -22, false, () =>
                    pen.Shape("M-40 -3 H44 Q56 -5 60 -14 L64 -11 Q58 5 46 4 H-40 Z", "#e8574f", 2, 0)
                ),
        };
        int seed = dice.Seed();
        Thing(stage, roof, middle, .92f, 3, 120, pen =>
            pen.Moved(roof.AlongX ? -26 : 26, -44, () => Cast.Draw(pen, new Dice(seed), jumper, roof.AlongX))
        ).IsPerson = true;
        for (int i = 0; i < 2; i++)
        {
            int who = dice.Seed();
            bool isStrict = i == 1;
            // An eight and a nought: they can be read in a mirrored picture, too.
            string mark = isStrict
                ? "M0 -21 Q-9 -21 -9 -11 Q-9 -1 0 -1 Q9 -1 9 -11 Q9 -21 0 -21 Z"
                : "M0 -12 Q-7 -13 -7 -17 Q-6 -21 0 -21 Q6 -21 7 -17 Q7 -13 0 -12 Q-9 -11 -9 -6 Q-8 -1 0 -1 Q8 -1 9 -6 Q9 -11 0 -12 Z";
            Thing(stage, roof, middle + .75f + i * .62f, .12f + i * .1f, 2.8f, 50, pen =>
            {
                pen.Rod("M0 -60 V-124", "#a8734a", 3);
                People.Draw(pen, new Dice(who), Act.Cheer, 1);
                pen.Rect(-19, -150, 38, 30, "#fffdf6", 3, 2.1f, 2);
                pen.Moved(0, -124, () => pen.Line(mark, "#d9434a", 3.4f));
                if (isStrict)
                    pen.OfferHanging(new(0, -116), .54f);
            }, shadow: .26f).IsPerson = true;
        }
        Lights(stage, roof);
    }
}
