namespace Roamly.Illustration;

/// <summary>What happens between the tea hedges, apart from picking.</summary>
static class TeaHarvest
{
    static readonly Action<Stage, float, float, Dice>[] Scenes =
    [
        Race,
        Asleep,
        Scarecrow,
        TeaBreak,
        Scales,
        HideAndSeek,
        Topiary,
    ];

    public static void Scene(Stage stage, float x, float y, Dice dice) =>
        Playbill.Next(stage, Scenes, dice)?.Invoke(stage, x, y, dice);

    public static void Basket(Pen pen, bool full, bool isSpare = false)
    {
        if (full)
        {
            pen.Oval(0, -22, 19, 11, pen.Theme.Leaves[0], 1.8f, 3);
            pen.Offer(Holder.Basket, 0, -17, .6f, isSpare);
        }
        pen.Shape("M-20 -20 Q0 -9 20 -20 L15 0 Q0 6 -15 0 Z", "#d9a860", 2, 4);
        pen.Line("M-18 -11 Q0 -2 18 -11", "#a8743e", 1.7f);
    }

    static void Basket(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .2f, .6f, halfWidth: 26, shadow: .2f, pen => Basket(pen, true));

    /// <summary>Full baskets on their backs, and leaves all over the way.</summary>
    static void Race(Stage stage, float x, float y, Dice dice)
    {
        for (int i = 0; i < 3; i++)
        {
            var runner = new Role(
                new Pose(Point(18, 8), Point(-16, 14))
                {
                    Turned = Turned.Side,
                    NearFoot = Point(-21, -12),
                    FarFoot = Point(15, 0),
                    Lean = 14,
                }
            )
            {
                Size = i == 2 ? .76f : 1,
                Behind = (pen, _) => pen.Moved(-13, -48, 1, 12, false, () => Basket(pen, true)),
            };
            Cast.Add(stage, x + i * 1.15f, y, 0, dice, runner, height: 2.1f);
        }
        int seed = dice.Seed();
        stage.Stand(x - .6f, y, 0, .1f, 1.6f, halfWidth: 70, shadow: 0, pen =>
        {
            var grain = new Dice(seed);
            for (int i = 0; i < 9; i++)
                pen.Oval(grain.Between(-40, 56), grain.Between(-78, -6), 4.8f, 2.8f, "#dcec8a", 1.3f, 0);
        });
    }

    /// <summary>The softest bed of the valley.</summary>
    static void Asleep(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x + .4f, y, 0, .35f, 1.1f, halfWidth: 54, shadow: .4f, pen =>
        {
            pen.Oval(0, -34, 40, 17, pen.Theme.Leaves[0], 2, 4);
            // Arms behind the head, a stomach full of tea, and bare soles.
            pen.Limb("#e2574f", 7, Point(-4, -46), Point(-12, -62), Point(-25, -58));
            pen.Shape("M-14 -38 Q-10 -58 10 -54 Q24 -50 26 -36 Q6 -24 -14 -38 Z", "#e2574f", 2, 4);
            pen.Oval(-22, -48, 13, 13, "#f0bd93", 1.9f, 3);
            pen.Shape("M-36 -48 Q-37 -64 -21 -63 Q-8 -62 -9 -52 Q-20 -57 -36 -48 Z", "#3a2a2a", 1.8f, 2);
            pen.Line("M-27 -47 q2.4 2.6 5 0 M-17 -47 q2.4 2.6 5 0 M-22 -40 q2.4 2 5 0", pen.Theme.Ink, 1.7f);
            pen.Oval(24, -40, 5.4f, 9, "#f0bd93", 1.8f, 2);
            pen.Oval(34, -38, 5.4f, 9, "#f0bd93", 1.8f, 2);
            pen.Shape("M-42 -34 Q0 -14 42 -34 L33 0 Q0 10 -33 0 Z", "#d9a860", 2.2f, 7);
            pen.Line("M-39 -21 Q0 -3 39 -21 M-36 -10 Q0 6 36 -10", "#a8743e", 2);
            pen.Line("M0 -76 h8 l-8 9 h8 M16 -92 h7 l-7 8 h7", SKColors.White, 2.4f);
        });
        People.Add(stage, x + 1.5f, y, 0, dice, Act.Point, 1, toLeft: true).Shift(26, 14);
        People.Add(stage, x - .7f, y, 0, dice, Act.Bend, 1, toLeft: false);
    }

    /// <summary>It was meant to scare the birds.</summary>
    static void Scarecrow(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x + .3f, y, 0, .2f, 2.3f, halfWidth: 66, shadow: .25f, pen =>
        {
            pen.Line("M0 0 V-104 M-50 -74 H50", "#a8734a", 5);
            pen.Shape("M-46 -84 H46 L44 -62 L20 -60 L24 -22 Q0 -14 -24 -22 L-20 -60 L-44 -62 Z", "#4f8fc0", 2.1f, 6);
            pen.Line("M-46 -62 l-6 8 M-44 -62 l0 9 M46 -62 l6 8 M43 -62 l0 9", "#e8b85a", 2.6f);
            pen.Rect(-14, -42, 13, 13, "#f4c04a", 1, 1.6f, 0);
            // The birds might leave something behind its hat.
            pen.OfferAmong(new(22, -106), .62f);
            pen.Oval(0, -98, 15, 15, "#f2dcae", 2, 4);
            pen.Line("M-8 -101 l5 5 m0 -5 l-5 5 M4 -101 l5 5 m0 -5 l-5 5 M-6 -90 Q0 -86 7 -91", pen.Theme.Ink, 1.8f);
            pen.Shape("M-32 -104 L0 -128 L32 -104 Q0 -96 -32 -104 Z", "#e8c98a", 2.1f, 4);
            foreach (
                var (dx, dy, left) in new[] { (-42f, -88f, false), (41f, -88f, true), (2f, -128f, true), (-30f, -2f, false) }
            )
                pen.Moved(dx, dy, 1, 0, left, () => Crow(pen));
        });
        People.Add(stage, x + 1.6f, y, 0, dice, Act.Watch, 1, toLeft: true);
    }

    /// <summary>All black: small brown birds are taken for robins.</summary>
    static void Crow(Pen pen)
    {
        pen.Line("M-2 0 v4 M3 0 v4", "#4f4a5c", 1.6f);
        pen.Shape("M-7 -5 L-21 -2 L-19 -8 L-8 -12 Z", "#3a3648", 1.5f, 0);
        pen.Shape("M-11 -8 Q-9 -18 3 -17 Q13 -16 11 -7 Q8 1 0 1 Q-8 1 -11 -8 Z", "#5f5a70", 1.7f, 2);
        pen.Shape("M-11 -8 Q-9 -18 3 -17 L8 -13 Q4 -4 -9 -5 Z", "#4a465a", 1.5f, 1);
        pen.Oval(8, -17, 7, 6.6f, "#5f5a70", 1.6f, 1);
        pen.Shape("M14 -20 L24 -15 L14 -13 Z", "#f2b53e", 1.2f, 0);
        pen.Oval(10.4f, -18, 1.9f, 2.2f, "#fff4e0", 0, 0);
    }

    static void TeaBreak(Stage stage, float x, float y, Dice dice)
    {
        People.Add(stage, x - .2f, y, 0, dice, Act.Lounge, 1, toLeft: false);
        stage.Stand(x + .6f, y, 0, .25f, 1, halfWidth: 34, shadow: .3f, pen =>
        {
            pen.Rect(-25, -20, 50, 22, "#b0503f", 2, 2, 4);
            pen.Shape("M-12 -22 Q-17 -40 0 -41 Q16 -40 12 -22 Z M12 -34 L21 -40", "#4a5a6a", 1.9f, 3);
            pen.Line("M-6 -42 Q0 -54 7 -42", "#7a5a46", 2.6f);
            pen.Oval(-18, -24, 5, 4.4f, "#fffaf0", 1.5f, 0);
            pen.Oval(19, -24, 5, 4.4f, "#fffaf0", 1.5f, 0);
            pen.Line("M22 -44 q-5 -7 0 -13 q5 -6 0 -12", SKColors.White.Fade(.8f), 2.4f);
        });
        People.Add(stage, x + 1.35f, y, 0, dice, Act.Lounge, 1, toLeft: true);
        Basket(stage, x + 2.2f, y);
    }

    /// <summary>The basket on one side, the picker's little brother on the other.</summary>
    static void Scales(Stage stage, float x, float y, Dice dice)
    {
        int child = dice.Seed();
        stage.Stand(x + .5f, y, 0, .3f, 2.4f, halfWidth: 84, shadow: .3f, pen =>
        {
            pen.Line("M0 2 V-126 M-18 3 L0 -12 L18 3", "#8a5a40", 5.5f);
            pen.Rod("M-56 -108 L56 -124", "#c08a52", 4.4f);
            // The strings run down beside whoever sits in a pan.
            pen.Line("M-76 -104 L-76 -40 M-36 -104 L-36 -40 M35 -120 L35 -58 M77 -120 L77 -58", pen.Theme.Ink, 2);
            pen.Rod("M-79 -105 H-33 M32 -121 H80", "#c08a52", 3.4f);
            pen.Moved(-58, -36, () => People.Draw(pen, new Dice(child), Act.Sit, .62f));
            pen.Shape("M-78 -40 H-34 Q-40 -28 -56 -28 Q-72 -28 -78 -40 Z", "#d9a24e", 1.9f, 2);
            pen.Moved(56, -62, () => Basket(pen, true));
            pen.Shape("M34 -60 H78 Q72 -48 56 -48 Q40 -48 34 -60 Z", "#d9a24e", 1.9f, 2);
        });
        // Beside the upper pan, not below it.
        People.Add(stage, x + 1.9f, y, 0, dice, Act.Point, 1, toLeft: true).Shift(36, 12);
    }

    /// <summary>He was only asked to trim the hedge.</summary>
    static void Topiary(Stage stage, float x, float y, Dice dice)
    {
        int gardener = dice.Seed();
        stage.Stand(x + .5f, y, 0, .45f, 2.2f, halfWidth: 100, shadow: .6f, pen =>
        {
            var green = pen.Darker(pen.Theme.Leaves[0], .35f);
            pen.Limb(green, 13, Point(30, -34), Point(56, -40), Point(70, -74));
            pen.Limb(green, 12, Point(-28, -68), Point(-66, -74), Point(-62, -30), Point(-30, -24));
            pen.Shape("M-40 0 Q-56 -50 -30 -82 Q0 -96 30 -82 Q56 -50 40 0 Q0 14 -40 0 Z", green, 2.4f, 13);
            pen.Shape("M-27 -84 Q0 -106 27 -84 Q0 -74 -27 -84 Z", pen.Lighter(green), 2.1f, 3);
            pen.Oval(0, -102, 8, 8, green, 2, 3);
            var grain = new Dice(gardener);
            for (int i = 0; i < 16; i++)
                pen.Line($"M{grain.Between(-36, 26)} {grain.Between(-76, -8)} q4 -6 8 0", pen.Lighter(green, .45f), 2);
            if (pen.Theme.Snow)
                pen.Shape("M-30 -83 Q0 -108 30 -83 Q16 -78 8 -84 Q-4 -76 -30 -83 Z", pen.Theme.SnowColour, 1.8f, 2);
        });
        var trimmer = new Role(new Pose(Point(16, -2), Point(20, -12)) { Lean = 4 })
        {
            Before = (pen, _) =>
            {
                pen.Line("M18 -78 L40 -100 M22 -88 L46 -92", "#aab4c8", 4);
                pen.Oval(21, -82, 3.4f, 3.4f, "#d9434a", 1.4f, 0);
            },
        };
        Cast.Add(stage, x + 2, y, 0, dice, trimmer, toLeft: true);
    }

    /// <summary>One counts. The others are better hidden than they think.</summary>
    static void HideAndSeek(Stage stage, float x, float y, Dice dice)
    {
        People.Add(stage, x, y, 0, dice, Act.LookUp, .76f, away: true);
        People.Add(stage, x + 1.5f, y, 0, dice, Act.Crouch, .74f, toLeft: false);
        int child = dice.Seed();
        stage
            .Stand(x + 2.5f, y, 0, .2f, 1.3f, halfWidth: 34, shadow: .25f, pen =>
            {
                // A second basket is the seat.
                pen.Moved(-3, -15, .86f, 180, false, () => Basket(pen, false));
                People.Draw(pen, new Dice(child), Act.Sit, .74f);
                pen.Moved(1, -72, 1.08f, 180, false, () => Basket(pen, false));
            })
            .IsPerson = true;
    }
}
