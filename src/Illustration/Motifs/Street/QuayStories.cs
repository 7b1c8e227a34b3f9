namespace Roamly.Illustration;

/// <summary>What the boats brought, and who waits for it.</summary>
static class QuayStories
{
    /// <summary>The catch of the year goes to the market along x; the cats pay their respects.</summary>
    public static void GiantFish(Stage stage, float x, float y, Dice dice)
    {
        const float reach = 2.4f;
        if (!stage.Plot.Take(x - reach - .3f, y - .5f, x + reach + 2.6f, y + 1.7f))
            return;
        // So far before it that their faces are below it.
        const float before = .3f;
        for (int i = 0; i < 5; i++)
            People.Add(stage, x - 1.8f + i * .9f + before, y + before, 0, dice, Act.Cheer, 1);
        stage
            .Add(x - reach, y, 1.5f, x + reach, y + .04f, 2.3f, margin: 60, pen =>
            {
                SKPoint tail = pen.At(x + reach, y, 1.7f),
                    middle = pen.At(x, y, 1.72f);
                pen.Canvas.Save();
                pen.Canvas.Translate(middle.X, middle.Y);
                pen.Canvas.Skew(0, View.Down / View.Across);
                float half = tail.X - middle.X;
                pen.Shape(
                    $"M{half - 22} -6 L{half + 34} -40 Q{half + 20} -8 {half + 36} 24 L{half - 22} 6 Z",
                    "#4f8fb0",
                    2.3f,
                    6
                );
                pen.Shape($"M-20 -24 Q10 -62 56 -46 Q44 -32 54 -20 Z", "#4f8fb0", 2.2f, 4);
                // What it has bitten on, between its jaws.
                pen.Shape($"M{-half + 48} 22 L{-half - 20} 4 L{-half - 12} 44 Z", "#8a3a4a", 2.2f, 0);
                pen.OfferHanging(new(-half - 21, 44), .86f);
                pen.Shape(
                    $"M{-half + 56} 28 Q{-half + 22} 26 {-half - 14} 36 Q{-half - 24} 44 {-half - 10} 50 Q{-half + 26} 50 {-half + 62} 30 Z",
                    "#e6f2f2",
                    2.3f,
                    3
                );
                pen.Shape(
                    $"M{-half - 26} 4 Q{-half + 6} -34 -20 -34 Q{half - 50} -30 {half - 14} -4 "
                        + $"Q{half - 50} 26 -20 30 Q{-half + 4} 30 {-half - 26} 4 Z",
                    "#6fb0cc",
                    2.5f,
                    9
                );
                pen.Shape(
                    $"M{-half - 20} 8 Q-20 14 {half - 30} 2 Q{half - 60} 24 -20 28 Q{-half + 10} 28 {-half - 20} 8 Z",
                    "#e6f2f2",
                    0,
                    0
                );
                pen.Line($"M{-half + 44} -26 Q{-half + 58} 2 {-half + 42} 24", "#3f7898", 3);
                for (int i = 0; i < 13; i++)
                    pen.Line($"M{-half + 74 + i * 14} {-16 + i % 2 * 12} q7 6 0 12", "#4a88a8", 2.2f);
                pen.Oval(-half + 14, -8, 8, 8, "#fffdf4", 2, 0);
                pen.Oval(-half + 12, -8, 3.6f, 4, pen.Theme.Ink, 0, 0);
                pen.OfferTop(new(-72, -27));
                pen.OfferTop(new(74, -20), .6f);
                pen.Canvas.Restore();
            })
            .Widen(20, 30, 30, 30);
        for (int i = 0; i < 4; i++)
            Mourner(stage, x + reach + .55f + i * .52f, y - .05f + i % 2 * .12f, i);
    }

    static readonly Pose OnOneLeg = new(Point(-25, -3), Point(25, -6))
    {
        Turned = Turned.Front,
        NearFoot = Point(-7, -24),
        FarFoot = Point(3, 0),
        Lean = 3,
        Mood = Mood.Happy,
    };

    /// <summary>Morning gymnastics on the quay. The gull on its bollard has been able to do it all its life.</summary>
    public static void OneLegged(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .14f, 1.2f, halfWidth: 50, shadow: 0, pen => pen.Moved(0, -27, 1.25f, 0, false, () =>
            {
                pen.Line("M1 -7 V0 M5 -7 L9 -9 L5 -11", "#f0a030", 2.2f);
                pen.Shape("M-2 -16 Q-16 -36 -35 -33 Q-26 -24 -27 -17 Q-16 -10 -2 -10 Z", "#9aa6ba", 1.7f, 2);
                pen.Shape("M-12 -12 Q-4 -22 4 -20 Q4 -31 11 -31 Q18 -30 16 -21 Q14 -7 2 -7 Q-8 -7 -12 -12 Z", "#fbfbff", 1.7f, 3);
                pen.Shape("M8 -15 Q20 -34 36 -30 Q28 -22 28 -15 Q18 -8 8 -10 Z", "#9aa6ba", 1.7f, 2);
                pen.Shape("M16 -27 L24 -24 L16 -22 Z", "#f5a52e", 1.4f, 0);
                pen.Flat(Ellipse(12.5f, -26, 1.4f, 1.6f), pen.Theme.Ink);
                pen.Line("M4 -20 Q9 -15 15 -19", "#e2424a", 2.6f);
                pen.Oval(10, -14, 3, 2.6f, "#f2c14a", 1.3f, 0);
            }));
        for (int i = 0; i < 3; i++)
            Cast.Add(stage, x + .86f + i * .68f, y - .56f, 0, dice, new(OnOneLeg) { Size = i == 1 ? .74f : 1 }, toLeft: i != 2);
    }

    /// <summary>He has painted all the others black, and then he had some white left.</summary>
    public static void CatBollard(Stage stage, float x, float y, Dice dice)
    {
        var painter = new Role(
            new Pose(Point(12, 20), Point(26, 18))
            {
                Turned = Turned.Side,
                Hip = 17,
                Lean = 10,
                NearFoot = Point(-3, 0),
                FarFoot = Point(9, 0),
            }
        )
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Cap]),
            Before = (pen, _) =>
            {
                pen.Rod("M27 -24 L38 -22", "#c98f4e", 3);
                pen.Shape("M37 -26 L46 -23 L45 -18 L36 -19 Z", SKColors.White, 1.7f, 0);
            },
        };
        Cast.Add(stage, x - .72f, y - .1f, 0, dice, painter, halfWidth: 70);
        stage.Stand(x, y, 0, .14f, .7f, halfWidth: 22, shadow: .14f, pen => pen.Moved(0, 0, 1.2f, 0, false, () =>
            {
                pen.Shape("M-10 -22 L-10 -37 L0 -28 L10 -37 L10 -22 Z", "#55586e", 2, 0);
                pen.Shape("M-9 2 V-20 Q-13 -30 0 -30 Q13 -30 9 -20 V2 Q0 6 -9 2 Z", "#55586e", 2, 4);
                pen.Oval(0, -16, 5, 3.4f, SKColors.White, 0, 0);
                pen.Oval(-4, -22, 2, 2.4f, "#f2dc5a", 0, 0);
                pen.Oval(4, -22, 2, 2.4f, "#f2dc5a", 0, 0);
                pen.Flat(Ellipse(0, -17.5f, 1.6f, 1.2f), Hex("#e8808a"));
                pen.Line("M-5 -16 l-7 -2 M-5 -14 l-7 2 M5 -16 l7 -2 M5 -14 l7 2", SKColors.White, 1.3f);
                pen.Line("M-5 3 v-4 M5 3 v-4", SKColors.White, 4);
                pen.OfferHanging(new(-1, -3), .5f);
            }));
        stage.Stand(x - .2f, y + .28f, 0, .1f, .4f, halfWidth: 18, shadow: .1f, pen =>
        {
            pen.Rect(-8, -14, 16, 15, "#9aa2b8", 2, 1.8f, 2);
            pen.Oval(0, -14, 8, 3, SKColors.White, 1.5f, 0);
        });
        var friend = new Role(new Pose(Point(8, 22), Point(27, 6)) { Lean = 10, Mood = Mood.Happy })
        {
            Size = .7f,
            Before = (pen, _) =>
            {
                pen.Shape("M28 -58 Q34 -72 30 -84 Q20 -76 23 -62 Z", "#7fb4cc", 1.9f, 2);
                pen.Shape("M25 -60 L19 -49 L33 -50 Z", "#7fb4cc", 1.9f, 0);
            },
        };
        Cast.Add(stage, x + .62f, y - .08f, 0, dice, friend, toLeft: true, halfWidth: 60);
    }

    /// <summary>A cat on its hind legs, with a napkin.</summary>
    static void Mourner(Stage stage, float x, float y, int which)
    {
        var fur = Hues("#5a5468 #e0944e #f1ece4 #8d8794")[which % 4];
        stage.Stand(x, y, 0, .12f, 1, halfWidth: 30, shadow: .14f, pen => pen.Moved(0, 0, 1.05f, 0, true, () =>
            {
                pen.Limb(fur, 4, Point(-8, -8), Point(-20, -12), Point(-19, -26));
                pen.Limb(fur, 5, Point(-4, -10), Point(-5, -2));
                pen.Limb(fur, 5, Point(5, -10), Point(8, -2));
                pen.Shape("M-10 -8 Q-11 -30 0 -33 Q11 -30 10 -8 Q0 -3 -10 -8 Z", fur, 1.9f, 3);
                pen.Shape("M-7 -30 L7 -30 L0 -14 Z", SKColors.White, 1.5f, 0);
                pen.Shape("M-10 -34 L-11 -52 L-4 -46 H5 L12 -52 L12 -34 Q1 -25 -10 -34 Z", fur, 1.9f, 3);
                pen.Flat(Ellipse(-2, -40, 1.8f, 2.3f), Hex("#f2dc5a"));
                pen.Flat(Ellipse(6, -40, 1.8f, 2.3f), Hex("#f2dc5a"));
                pen.Limb(fur, 4, Point(8, -24), Point(15, -24), Point(15, -34));
                pen.Line("M15 -34 V-48 M12 -48 V-42 M18 -48 V-42 M12 -42 H18", "#8a90a4", 2);
            }));
    }

    /// <summary>The first of the queue gets the fish that she holds up by its tail.</summary>
    static readonly Role FishSeller = new(new Pose(Point(-6, 24), Point(26, -10)) { Mood = Mood.Happy })
    {
        Dress = new([Garment.Apron], [Garment.Apron], [Hat.Kerchief]),
        Woman = true,
        Behind = (pen, _) =>
        {
            pen.Shape("M-38 -20 H-12 L-16 2 Q-25 6 -34 2 Z", "#7fa8c4", 2, 4);
            pen.Shape("M-33 -20 L-36 -34 L-28 -30 Z M-24 -20 L-22 -37 L-15 -30 Z", "#9fc4d4", 1.7f, 0);
            pen.Oval(-25, -20, 13.5f, 4.4f, "#5f8aa8", 1.8f, 0);
        },
        Before = (pen, _) =>
        {
            pen.Shape("M25 -82 L19 -92 L33 -91 Z", "#8fb8cc", 1.7f, 0);
            pen.Shape("M26 -84 Q36 -70 27 -54 Q17 -68 26 -84 Z", "#9fc4d4", 1.9f, 3);
            pen.Flat(Ellipse(27, -62, 1.6f, 1.8f), pen.Theme.Ink);
        },
    };

    /// <summary>Regular customers know how to queue.</summary>
    public static void PelicanQueue(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.Take(x - .5f, y - .5f, x + 4.3f, y + 1.5f))
            return;
        Cast.Add(stage, x, y, 0, dice, FishSeller).Shift(-25, -9);
        for (int i = 0; i < 4; i++)
        {
            bool small = i == 2;
            stage.Stand(x + .8f + i * .84f, y, 0, .18f, 1.5f, halfWidth: 50, shadow: .22f, pen =>
                pen.Moved(0, 0, small ? .66f : 1, 0, true, () => Pelican(pen, small))
            );
        }
        People.Add(stage, x + 4.1f, y, 0, dice, Act.Watch, 1, toLeft: true);
        stage.Offer(x + 1.5f, y - .6f, 0);
    }

    static void Pelican(Pen pen, bool small)
    {
        pen.Line("M-6 -16 V0 M5 -16 V0 M-8 0 h10 M3 0 h10", "#f0973a", 3.4f);
        pen.Shape("M-30 -26 Q-30 -52 -8 -54 Q16 -54 17 -34 Q14 -14 -6 -13 Q-22 -13 -30 -26 Z", "#fdfbf6", 2.1f, 6);
        pen.Shape("M-32 -28 Q-20 -46 0 -40 Q-6 -22 -32 -28 Z", "#9aa6ba", 1.8f, 2);
        pen.Limb("#fdfbf6", 9, Point(10, -46), Point(22, -62), Point(10, -78));
        pen.Oval(12, -80, 10, 9.5f, "#fdfbf6", 2, 2);
        pen.Shape("M18 -84 L62 -72 Q56 -48 34 -56 Q22 -62 18 -76 Z", "#f5b94a", 2, 4);
        pen.Line("M19 -80 L60 -71", "#d98a2e", 2.6f);
        pen.Flat(Ellipse(14, -82, 1.9f, 2.3f), pen.Theme.Ink);
        if (small)
            return;
        pen.Line("M6 -34 Q16 -44 26 -34", "#8a5a34", 2.4f);
        pen.Offer(Holder.Basket, 12, -19, .56f);
        pen.Shape("M2 -34 H30 L26 -16 H6 Z", "#c98d55", 1.9f, 3);
        pen.Line("M3 -28 H29 M5 -22 H27", "#8a5a34", 1.5f);
    }

    /// <summary>He only wanted to show them a simple knot.</summary>
    public static void Knot(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.Take(x - 1.1f, y - .9f, x + 1.1f, y + 1.3f))
            return;
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .3f, 1.9f, halfWidth: 70, shadow: .34f, pen =>
        {
            pen.Moved(0, 0, () => People.Draw(pen, new Dice(seed), Act.Stand, 1));
            foreach (
                var rope in new[]
                {
                    "M-15 -66 Q0 -55 16 -67",
                    "M-16 -57 Q0 -46 17 -58",
                    "M-16 -48 Q0 -37 17 -49",
                    "M-13 -27 Q0 -17 13 -28",
                    "M-13 -18 Q0 -8 13 -19",
                }
            )
                pen.Rod(rope, "#e0c08a", 4.6f);
            pen.Rod("M13 -19 Q44 14 62 -4 Q52 -18 40 -4 Q50 10 68 6", "#e0c08a", 4.6f);
            pen.Rod("M-13 -27 Q-44 -22 -52 0 Q-34 8 -38 -6", "#e0c08a", 4.6f);
        });
        People.Add(stage, x - .85f, y + .45f, 0, dice, Act.Read, 1, toLeft: false);
        People.Add(stage, x + .8f, y - .5f, 0, dice, Act.Point, 1, toLeft: true);
        People.Add(stage, x + .85f, y + .3f, 0, dice, Act.Cheer, .72f, toLeft: true);
    }
}
