namespace Roamly.Illustration;

/// <summary>What happens in a bay while the town looks at its stalls.</summary>
static class BayStories
{
    static Solid Afloat(
        Stage stage,
        float x,
        float y,
        float reach,
        float height,
        float halfWidth,
        Action<Pen> draw,
        float reachY = 0
    )
    {
        stage.Plot.Mark(x - reach, y - (reachY > 0 ? reachY : reach), x + reach, y + (reachY > 0 ? reachY : reach));
        return stage.Stand(x, y, Vessel.Water, reach * .6f, height, halfWidth, shadow: 0, draw);
    }

    static void Foam(Pen pen, float radius, float y = 4) =>
        pen.Line($"M{-radius} {y} Q{-radius * .5f} {y + 13} 0 {y + 9} T{radius} {y}", SKColors.White.Fade(.85f), 3.2f);

    /// <summary>An island for one, within calling distance of the fish market.</summary>
    public static void Castaway(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        stage.Ground(pen =>
        {
            var at = pen.At(x, y, Vessel.Water);
            pen.Flat(Smooth(new Dice(61), at.X, at.Y + 5, 132, 66, 12, .08f), Hex("#a6ebe4").Fade(.65f));
        });
        Afloat(stage, x, y, 1.3f, 4.4f, 120, pen =>
        {
            pen.Fill(Smooth(new Dice(62), 0, 4, 96, 42, 12, .06f), "#c7a985", 2.3f, 0);
            pen.Fill(Smooth(new Dice(62), 0, -4, 92, 38, 12, .06f), pen.Theme.Snow ? pen.Theme.SnowColour : Hex("#f4dfb2"), 2, 0);
            pen.Line("M-84 30 Q-30 56 40 46", SKColors.White.Fade(.85f), 3.4f);
            pen.Shape("M-44 -8 Q-30 -80 -10 -150 L-1 -148 Q-20 -78 -28 -6 Z", "#b08458", 2.2f, 5);
            for (int i = 0; i < 9; i++)
                pen.Line($"M{-39 + i * 3.3f} {-24 - i * 14} q7 5 12 1", "#7d5a3c", 1.8f);
            foreach (
                var (tipX, tipY, lift) in new[]
                {
                    (-72f, -138f, 34f),
                    (58f, -136f, 34f),
                    (-52f, -182f, 20f),
                    (46f, -180f, 22f),
                    (-30f, -110f, 18f),
                    (26f, -112f, 18f),
                }
            )
                pen.Shape(
                    $"M-5 -152 Q{tipX / 2 - 2} {tipY / 2 - 76 - lift} {tipX} {tipY} "
                        + $"Q{tipX / 2 - 2} {tipY / 2 - 52 - lift} -5 -148 Z",
                    pen.Theme.Leaves[0],
                    2,
                    5
                );
            pen.Offer(Holder.Head, -3, -152);
            pen.Oval(-9, -146, 6, 6, "#9a6238", 1.7f, 1);
            pen.Oval(3, -144, 6, 6, "#9a6238", 1.7f, 1);
            var hermit = new Role(
                new Pose(Point(12, 18), Point(20, -22))
                {
                    Hip = 20,
                    NearFoot = Point(20, 6),
                    FarFoot = Point(25, 2),
                }
            )
            {
                Woman = false,
                Bathing = !stage.Theme.Snow,
                Before = (p, look) =>
                {
                    p.Shape("M-4 -62 Q12 -52 22 -62 Q22 -34 10 -22 Q-2 -34 -4 -62 Z", look.HairColour, 1.9f, 3);
                    p.Rod("M20 -58 L34 -122", "#a8734a", 2.8f);
                    p.Shape("M34 -122 L66 -116 L58 -104 L68 -94 L30 -98 Z", "#f7f1e3", 1.9f, 3);
                },
            };
            // All that gold, and no shop far and wide.
            pen.Rect(12, -13, 32, 23, "#a8683f", 2, 2, 4);
            pen.Shape("M10 -12 Q10 -21 18 -21 H38 Q46 -21 46 -12 Z", "#c07f4a", 2, 2);
            pen.Line("M18 -20 V9 M38 -20 V9", "#f2c14a", 3);
            pen.OfferTop(new(-22, 18), .66f);
            // He writes a lot, and half hides behind it whatever the sea has brought.
            foreach (var (along, down, turn) in new[] { (-45f, 20f, -14f), (-7f, 25f, 10f) })
                pen.Moved(along, down, 1, turn, false, () =>
                {
                    pen.Shape("M-7 0 V-17 Q-7 -22 -3 -24 V-32 H3 V-24 Q7 -22 7 -17 V0 Q0 3 -7 0 Z", "#7fc4a0", 1.8f, 2);
                    pen.Rect(-3.4f, -17, 6.8f, 13, "#fff8e4", 1, 1.2f, 0);
                    pen.Rect(-3, -36, 6, 6, "#b98a5a", 1, 1.5f, 0);
                });
            pen.Moved(28, 8, () => Cast.Draw(pen, new Dice(seed), hermit));
        });
    }

    /// <summary>Rowing would have been the quiet way.</summary>
    public static void Whale(Stage stage, float x, float y, Dice dice)
    {
        int rower = dice.Seed(),
            guest = dice.Seed();
        Afloat(stage, x, y, 1.5f, 5, 140, pen =>
        {
            Tone skin = Hex("#4f7fa8");
            pen.Shape("M86 -10 Q108 -26 104 -58 Q88 -58 84 -48 Q74 -62 60 -56 Q64 -32 80 -10 Z", skin, 2.2f, 4);
            pen.Line(
                "M0 -70 Q-4 -120 0 -160 M-12 -70 Q-24 -120 -34 -150 M12 -70 Q24 -120 36 -150 M-5 -70 V-158 M6 -70 V-158",
                Hex("#d8f4fa"),
                6
            );
            pen.Line("M-34 -152 q-16 12 -14 38 M36 -152 q16 12 14 38", Hex("#d8f4fa"), 5);
            pen.Moved(0, -158, 1, -5, false, () =>
            {
                pen.Moved(-20, -6, () => People.Draw(pen, new Dice(rower), Act.Cheer, .94f));
                pen.Moved(24, -4, () => People.Draw(pen, new Dice(guest), Act.Sit, .94f, toLeft: true));
                pen.Shape("M-62 -22 Q0 -6 62 -24 Q54 8 30 10 H-34 Q-54 6 -62 -22 Z", "#d8503f", 2.2f, 7);
                pen.Line("M-60 -20 Q0 -4 60 -22", pen.Theme.Cream, 4.4f);
            });
            pen.Shape("M-92 6 Q-100 -52 -44 -72 Q0 -86 44 -66 Q84 -46 96 6 Z", skin, 2.4f, 9);
            pen.Shape("M-92 6 Q-90 -20 -70 -24 Q-30 -10 20 -16 L30 6 Z", "#e8f2f4", 1.9f, 0);
            pen.Line("M-78 -28 Q-50 -12 -26 -18", pen.Theme.Ink, 2.6f);
            pen.Offer(Holder.Back, 46, -66);
            pen.Oval(-44, -38, 4, 5, pen.Theme.Ink, 0, 0);
            pen.Oval(-45, -40, 1.5f, 1.5f, SKColors.White, 0, 0);
            pen.OfferHanging(new(-44, -12), .8f);
            Foam(pen, 112);
        });
    }

    /// <summary>Eight arms are four pairs of oars.</summary>
    public static void OctopusCrew(Stage stage, float x, float y, Dice dice) =>
        Boats.Crewed(stage, x, y, 3, 1.2f, Facing.LowerLeft, dice, (pen, hull) =>
        {
            Tone skin = Hex("#ea7f8f");
            var seat = hull.Point(pen, 0, 0, hull.Deck);
            void Oars(int side)
            {
                for (int i = 0; i < 4; i++)
                {
                    float along = -.9f + i * .55f;
                    SKPoint root = seat + new SKPoint(19 - i * 13, -11),
                        rail = hull.Point(pen, along, side * .5f, hull.Deck + .15f),
                        blade = hull.Point(pen, along - .3f, side * 1.35f, Vessel.Water + .02f);
                    pen.Limb("#d9a566", 3.6f, rail, blade);
                    pen.Oval(blade.X, blade.Y, 8, 4.5f, "#e8c088", 1.8f, 0);
                    pen.Limb(skin, 7, root, Between(root, rail, .5f) + new SKPoint(0, -13), rail);
                    // No line where an arm grows out of the body.
                    if (side != hull.FarSide)
                        pen.Flat(Ellipse(root.X, root.Y - 1, 5.2f, 5.4f), skin);
                }
            }
            Oars(hull.FarSide);
            pen.Moved(seat.X, seat.Y, () =>
            {
                pen.Shape("M-26 0 Q-22 -18 -27 -40 Q-30 -74 0 -76 Q30 -74 27 -40 Q22 -18 26 0 Q0 8 -26 0 Z", skin, 2.2f, 6);
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Oval(side * 9 - 3, -40, 7, 8, SKColors.White, 1.8f, 0);
                    pen.Oval(side * 9 - 5, -39, 3, 3.6f, pen.Theme.Ink, 0, 0);
                }
                pen.Line("M-10 -24 Q-3 -18 5 -24", pen.Theme.Ink, 2.4f);
                pen.Shape("M-22 -70 Q-24 -88 0 -88 Q24 -88 22 -70 Q0 -64 -22 -70 Z", "#f7f1e3", 2, 3);
                pen.Shape("M-24 -68 Q0 -58 22 -68 L24 -62 Q0 -52 -30 -60 Z", "#2f4a78", 1.9f, 0);
                pen.OfferTop(new(0, -85), .56f);
            });
            Oars(-hull.FarSide);
        });

    /// <summary>The tub has a shower curtain, and the shower curtain has wind.</summary>
    public static void BathtubSailor(Stage stage, float x, float y, Dice dice)
    {
        int sailor = dice.Seed();
        Afloat(stage, x, y, .9f, 3, 84, pen =>
        {
            pen.Limb("#c9ccd8", 4.4f, Point(6, -20), Point(4, -158));
            pen.Shape("M6 -152 Q56 -140 58 -92 Q52 -60 6 -46 Q26 -98 6 -152 Z", "#bfe6ec", 2.1f, 6);
            foreach (var (px, py) in new[] { (30f, -122f), (42f, -96f), (28f, -74f), (38f, -112f) })
                pen.Oval(px, py, 4.4f, 4.4f, "#f0708a", 0, 0);
            pen.Moved(-24, -14, () => People.Draw(pen, new Dice(sailor), Act.LookUp, .96f));
            pen.Offer(Holder.Basket, 32, -14);
            pen.Shape("M-62 -38 Q0 -28 62 -38 Q60 2 34 8 H-34 Q-60 2 -62 -38 Z", "#fdfbf6", 2.3f, 8);
            pen.Line("M-64 -38 Q0 -26 64 -38", "#e8dfd0", 6);
            foreach (
                var (px, py, size) in new[]
                {
                    (-48f, -42f, 8f),
                    (-34f, -45f, 10f),
                    (-8f, -40f, 8f),
                    (8f, -43f, 9f),
                    (26f, -42f, 7f),
                }
            )
                pen.Oval(px, py, size, size * .8f, "#f4fcff", 1.5f, 1);
            pen.Limb("#c9ccd8", 4, Point(54, -40), Point(58, -56), Point(48, -56));
            Foam(pen, 74, 8);
        });
    }

    /// <summary>Whoever looks below the fin is no longer afraid. In winter it is the seals who have not looked.</summary>
    public static void DuckShark(Stage stage, float x, float y, Dice dice)
    {
        Afloat(stage, x, y, .6f, 1.4f, 50, pen =>
        {
            pen.Shape("M-24 -6 Q-28 -22 -12 -20 Q6 -26 18 -10 Q16 2 0 2 Q-18 4 -24 -6 Z", "#f6cf4a", 2, 4);
            pen.Shape("M-16 -16 Q-8 -58 22 -68 Q12 -44 16 -16 Z", "#7f8ea4", 2.1f, 5);
            pen.Line("M-16 -14 Q0 -8 14 -12 M-2 -10 V1", "#e2504a", 2.8f);
            pen.Oval(22, -22, 10, 9.5f, "#f6cf4a", 2, 2);
            pen.Shape("M30 -22 L42 -18 L30 -15 Z", "#f08a2e", 1.6f, 0);
            pen.Oval(25, -24, 1.8f, 2.2f, pen.Theme.Ink, 0, 0);
            Foam(pen, 34);
        });
        foreach (var (dx, dy) in new[] { (1.5f, -.7f), (1.9f, .2f), (2.2f, 1.1f) })
        {
            int seed = dice.Seed();
            Afloat(stage, x + dx, y + dy, .4f, 1.2f, 44, pen =>
            {
                if (pen.Theme.Snow)
                {
                    Roamly.Illustration.Afloat.SealHead(pen);
                    Foam(pen, 30, 0);
                    return;
                }
                var look = new Dice(seed);
                pen.Inside(Rounded(-50, -90, 100, 91, 0), () => pen.Moved(0, 44, () => People.Draw(pen, look, Act.Cheer, .8f)));
                Roamly.Illustration.Afloat.Ripples(pen, 32);
            });
        }
    }

    /// <summary>Other people need a motor boat.</summary>
    public static void SwanSkier(Stage stage, float x, float y, Dice dice)
    {
        var skier = new Role(
            new Pose(Point(24, 4), Point(26, 0))
            {
                Turned = Turned.Side,
                Lean = -14,
                NearFoot = Point(14, -4),
                FarFoot = Point(20, -4),
                Hip = 38,
            }
        )
        {
            Bathing = !stage.Theme.Snow,
            Behind = (pen, _) => pen.Shape("M-14 0 H40 Q52 -2 54 -12 Q44 -6 36 -7 H-14 Z", "#e8554a", 2, 0),
        };
        int seed = dice.Seed();
        Afloat(stage, x, y, .9f, 2.2f, 210, pen =>
        {
            pen.Line("M-100 -69 Q-20 -58 62 -52 M-100 -69 Q0 -42 116 -18 M-100 -69 Q-20 -34 82 10", "#8a5a3c", 2);
            pen.Moved(-118, 4, () => Cast.Draw(pen, new Dice(seed), skier));
            pen.Line("M-150 8 q20 10 50 4 t60 2 M-158 -2 q-16 6 -30 2", SKColors.White.Fade(.9f), 3.6f);
            foreach (var (px, py) in new[] { (88f, -40f), (144f, -8f), (100f, 20f) })
                pen.Moved(px, py, .9f, 0, false, () =>
                {
                    pen.Shape("M-32 -8 Q-36 -26 -18 -20 Q0 -28 18 -12 Q20 2 0 2 Q-26 4 -32 -8 Z", "#fdfcff", 2, 5);
                    pen.Limb("#fdfcff", 7, Point(14, -8), Point(32, -26), Point(38, -34), Point(46, -34));
                    pen.Shape("M48 -38 L60 -32 L48 -30 Z", "#f08a2e", 1.6f, 0);
                    pen.Oval(46, -36, 1.6f, 1.8f, pen.Theme.Ink, 0, 0);
                    pen.Line("M8 -18 Q14 -10 12 0", "#e2504a", 3.4f);
                    pen.Line("M-38 3 Q-18 9 0 5 T34 4", SKColors.White.Fade(.8f), 2.4f);
                });
        });
        stage.Plot.Mark(x - 2.2f, y - 2.2f, x + 2.2f, y + 2.2f);
    }

    /// <summary>The gull thinks that somebody put up a perch.</summary>
    public static void Periscope(Stage stage, float x, float y, Dice dice)
    {
        Afloat(stage, x, y, .6f, 2.4f, 64, pen =>
        {
            pen.Flat(Ellipse(0, 12, 62, 19), Hex("#2f6f86").Fade(.55f));
            pen.Limb("#e0a63c", 9, Point(0, 2), Point(0, -66));
            pen.Shape("M-6 -64 Q-6 -80 8 -80 H24 V-62 H6 Z", "#e0a63c", 2.1f, 3);
            pen.Oval(25, -71, 5, 9.5f, "#9fe0ec", 2, 0);
            pen.Oval(25, -71, 2, 4, pen.Theme.Ink, 0, 0);
            pen.Moved(4, -80, () =>
            {
                pen.Line("M-2 -6 V0 M3 -6 V0", "#f0a030", 2);
                pen.Shape(
                    "M-18 -12 Q-8 -24 4 -20 Q4 -30 11 -30 Q18 -29 16 -20 Q14 -6 0 -6 Q-10 -6 -18 -12 Z",
                    "#fbfbff",
                    1.7f,
                    3
                );
                pen.Shape("M-20 -13 Q-8 -22 4 -16 Q-4 -9 -20 -13 Z", "#9aa6ba", 1.4f, 0);
                pen.Shape("M16 -26 L24 -20 L15 -20 Z", "#f5a52e", 1.4f, 0);
                pen.Oval(12.5f, -25, 1.4f, 1.6f, pen.Theme.Ink, 0, 0);
            });
            Foam(pen, 26);
        });
    }
}
