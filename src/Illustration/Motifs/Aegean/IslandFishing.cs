namespace Roamly.Illustration;

/// <summary>Stories that will be told larger in the taverna.</summary>
static class IslandFishing
{
    /// <summary>Five pull. It pulls back. On a quay along y that looks to the lower right.</summary>
    public static void TheBigOne(Stage stage, float quay, float y, Dice dice)
    {
        stage.Plot.Mark(quay - 3.4f, y - .4f, quay, y + .5f);
        stage.Plot.Mark(quay, y - 1.1f, quay + 3.6f, y + 1.3f);
        for (int i = 0; i < 5; i++)
            People.Add(stage, quay - .35f - i * .6f, y + i % 2 * .06f, 0, dice, Act.Pull, i == 4 ? .74f : 1, toLeft: false);
        Animals.Cat(stage, quay - 3.25f, y + .1f, 0, dice);
        stage.Stand(quay + 2, y, Vessel.Water, .7f, 2.4f, halfWidth: 130, shadow: 0, Monster);
        stage.Add(quay - .1f, y + .1f, -.5f, quay + 1.3f, y + .14f, 1, margin: 60, pen =>
        {
            SKPoint hand = pen.At(quay - .05f, y, 1),
                lip = pen.At(quay + 1.02f, y, -1.3f);
            pen.Stroke(OpenLine(hand, lip), pen.Theme.Ink, 4.4f, exact: true);
            pen.Stroke(OpenLine(hand, lip), "#f2dca8", 2.2f, exact: true);
        });
    }

    /// <summary>A head like a rowing boat, and in the best of moods.</summary>
    static void Monster(Pen pen)
    {
        var skin = Hex("#4f9a9a");
        pen.Stroke(Ellipse(6, 2, 92, 26), SKColors.White.Fade(.85f), 5, exact: true);
        pen.Shape("M36 8 Q66 4 74 -26 Q76 -46 58 -66 Q82 -66 92 -48 Q102 -66 124 -64 Q114 -46 104 -34 Q100 8 62 16 Z", skin, 2.3f, 6);
        pen.Shape("M-52 6 Q-66 -30 -40 -52 Q-8 -82 32 -58 Q60 -38 58 6 Q0 22 -52 6 Z", skin, 2.6f, 12);
        pen.Shape("M-10 -67 Q8 -96 38 -88 Q28 -74 34 -56 Z", "#f08a5a", 2.2f, 4);
        pen.Shape("M-57 -14 Q-30 2 -8 -16 Q-14 8 -36 8 Q-54 6 -57 -14 Z", "#f2c9c0", 2, 0);
        pen.Line("M-60 -16 Q-32 0 -4 -20", pen.InkFor(skin), 3.4f);
        pen.Oval(-30, -38, 10, 11, SKColors.White, 2, 0);
        pen.Oval(-4, -42, 9, 10, SKColors.White, 2, 0);
        pen.Flat(Ellipse(-34, -37, 4.4f, 5.4f), pen.Theme.Ink);
        pen.Flat(Ellipse(-8, -41, 4, 5), pen.Theme.Ink);
        pen.Line("M24 -28 Q34 -14 24 0 M36 -26 Q44 -14 36 -2", pen.Darker(skin, 1.4f), 3);
        foreach (
            var (x, y, r) in new[]
            {
                (-74f, -8f, 5f),
                (-66f, -26f, 3.6f),
                (68f, -12f, 5f),
                (-48f, 14f, 6f),
                (30f, 16f, 6f),
                (60f, 12f, 5f),
            }
        )
            pen.Oval(x, y, r, r * .9f, SKColors.White, 1.2f, 0);
    }

    /// <summary>Three with the best rods of the island, and a boy with a stick.</summary>
    public static void Contest(Stage stage, float quay, float y, Dice dice)
    {
        stage.Plot.Mark(quay - 1.4f, y - .3f, quay, y + 2.7f);
        for (int i = 0; i < 3; i++)
        {
            int who = 0;
            dice.Aside(() => who = dice.Seed());
            var angler = People.Add(stage, quay - .35f, y + i * .75f, 0, dice, Act.Fish, 1, toLeft: false);
            if (angler.Foot is { } foot)
                angler.Draw = pen => pen.Moved(foot.X, foot.Y, () => People.Draw(pen, new Dice(who), Patient));
            LongLine(angler);
            Bucket(stage, quay - .85f, y + i * .75f + .1f);
        }
        Cast.Add(stage, quay - .45f, y + 2.3f, 0, dice, new Role(Poses.HandsUp) { Size = .74f, Before = Catch }, halfWidth: 70);
        Animals.Cat(stage, quay - 1.15f, y + .4f, 0, dice);
    }

    /// <summary>They stand close together, and hold their rods so low that none is before a neighbour's face.</summary>
    static readonly Pose Patient = Poses.For(Act.Fish, new(0), away: false) with { Holds = LowRod };

    static void LowRod(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        pen.Line($"M{x - 10} {y + 3} Q{x + 20} {y - 9} {x + 47} {y + 2}", "#7a5030", 3);
        pen.Line($"M{x + 47} {y + 2} Q{x + 52} {y + 40} {x + 50} {y + 84}", SKColors.White.Fade(.8f), 1.2f);
    }

    /// <summary>From up here it takes more than the usual length, and a float that can be seen.</summary>
    static void LongLine(Solid angler)
    {
        if (angler.Foot is not { } foot)
            return;
        angler.Widen(0, 0, 60, 60);
        angler.Follow(pen => pen.Moved(foot.X + 69, foot.Y, () =>
            {
                pen.Line("M-1 24 V56", SKColors.White.Fade(.8f), 1.2f);
                pen.Stroke(Ellipse(0, 60, 11, 4), SKColors.White.Fade(.9f), 2.4f, exact: true);
                pen.Oval(0, 57, 4.2f, 4.6f, "#e8554a", 1.5f, 0);
            }));
    }

    static void Catch(Pen pen, Look look)
    {
        pen.Shape(
            "M-58 -114 Q-36 -136 4 -132 Q36 -130 50 -116 L66 -130 Q62 -114 66 -100 L50 -112 Q34 -98 2 -98 Q-36 -96 -58 -114 Z",
            "#6fa8d0",
            2.3f,
            6
        );
        pen.Shape("M-8 -131 Q6 -148 22 -130 Z", "#3f78b0", 1.9f, 0);
        pen.Oval(-36, -118, 5, 5, SKColors.White, 1.6f, 0);
        pen.Flat(Ellipse(-37, -118, 2, 2.4f), pen.Theme.Ink);
        pen.Line("M-20 -126 Q-13 -115 -20 -104 M2 -118 q6 5 0 10 M18 -120 q6 5 0 10", "#3f78b0", 2.2f);
    }

    /// <summary>With a catch of one finger's length.</summary>
    static void Bucket(Stage stage, float x, float y) => stage.Stand(x, y, 0, .12f, .5f, halfWidth: 20, shadow: .14f, pen =>
        {
            pen.Shape("M-3 -14 Q-7 -24 0 -27 L-4 -33 h9 L2 -27 Q6 -22 3 -14 Z", "#6fa8d0", 1.4f, 0);
            pen.Shape("M-12 -17 L-9 1 Q0 5 9 1 L12 -17 Q0 -12 -12 -17 Z", "#c9935a", 1.9f, 3);
            pen.Line("M-11 -10 Q0 -5 11 -10", "#6f7a92", 2.4f);
        });

    /// <summary>Two boats close their ring of corks. The fish have seen it coming.</summary>
    public static void Ring(Stage stage, float x, float y, Dice dice)
    {
        stage.Ground(pen =>
        {
            var middle = pen.At(x, y, Vessel.Water);
            pen.Flat(Ellipse(middle.X, middle.Y, 150, 78), Hex("#1f86c2").Fade(.35f));
            for (int i = 0; i < 34; i++)
            {
                float angle = i * Turn.Full / 34;
                pen.Oval(
                    middle.X + Turn.Cos(angle) * 150,
                    middle.Y + Turn.Sin(angle) * 78,
                    5.4f,
                    4.6f,
                    i % 2 == 0 ? "#f5a63c" : "#fffaf0",
                    1.6f,
                    0
                );
            }
        });
        Boats.Rowing(stage, x - 1.75f, y + 1.75f, Facing.LowerRight, dice);
        Boats.Rowing(stage, x + 1.75f, y - 1.75f, Facing.LowerLeft, dice);
        for (int i = 0; i < 4; i++)
        {
            // Side by side in the picture.
            float along = (i - 1.5f) * .52f,
                near = i % 2 * .5f - .3f,
                px = x + along + near,
                py = y - along + near;
            bool left = i % 2 == 0;
            var silver = Hex(i % 3 == 0 ? "#f4b63e" : "#8fb6d8");
            stage.Stand(px, py, Vessel.Water, .15f, 1.1f, halfWidth: 36, shadow: 0, pen => pen.Moved(0, 0, 1, 0, left, () =>
                {
                    // Half out of the water, and with the face of somebody who has seen the net.
                    pen.Shape("M-13 -24 Q-28 -26 -29 -38 Q-16 -42 -6 -34 Z", "#f08a5a", 1.7f, 0);
                    pen.Shape("M-20 4 Q-22 -34 10 -47 Q27 -53 31 -44 Q33 -36 26 -31 Q8 -22 8 4 Z", silver, 2.1f, 4);
                    pen.Line("M12 -45 Q6 -36 13 -27", pen.Darker(silver, 1.4f), 2);
                    pen.Oval(20, -42, 4.2f, 4.4f, SKColors.White, 1.4f, 0);
                    pen.Flat(Ellipse(21, -42, 2, 2.2f), pen.Theme.Ink);
                    pen.Shape(
                        "M-34 4 Q-32 -9 -23 -3 Q-18 -14 -10 -3 Q-4 -10 2 -3 Q9 -14 14 -3 Q22 -8 24 4 Q-4 14 -34 4 Z",
                        "#e4f7fc",
                        1.7f,
                        0
                    );
                }));
        }
        stage.Plot.Mark(x - 2, y - 2, x + 2, y + 2);
    }

    /// <summary>He has waited for a ship for years. The harbour is a hundred steps away.</summary>
    public static void Castaway(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, .8f, .6f))
            return;
        stage.Plot.Mark(x - .7f, y - 1.5f, x + 1, y);
        var shirt = new Role(Poses.HandsUp)
        {
            Woman = false,
            Bathing = true,
            Before = (pen, _) =>
            {
                pen.Shape("M-13 -78 Q0 -82 13 -78 Q12 -52 0 -44 Q-12 -52 -13 -78 Z", "#d8d2d0", 1.9f, 4);
                pen.Rod("M17 -108 L27 -146", "#a8734a", 3);
                pen.Shape("M27 -146 Q44 -152 62 -142 L56 -132 L63 -122 Q42 -128 23 -124 Z", "#fffaf0", 1.9f, 3);
            },
        };
        Cast.Add(stage, x, y, 0, dice, shirt, halfWidth: 72, height: 2.5f);
        stage.Stand(x + .65f, y - .45f, 0, .2f, 1, halfWidth: 34, shadow: .25f, pen =>
        {
            pen.Line("M-16 2 L14 -6 M-14 -6 L16 2", "#8a5a3c", 6);
            pen.Shape("M-11 -3 Q-15 -20 -2 -34 Q0 -22 8 -26 Q16 -12 9 -3 Q0 2 -11 -3 Z", "#f08a3c", 1.9f, 0);
            pen.Shape("M-4 -3 Q-6 -12 1 -19 Q8 -10 4 -3 Z", "#ffd75a", 0, 0);
        });
        stage.Lamp(x + .65f, y - .45f, .3f, 230, "#ff9a4a", .6f);
    }

    /// <summary>Only father's head and his toes are left, and a castle grows on his belly.</summary>
    public static void BuriedFather(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.1f, .8f))
            return;
        stage.Stand(x, y, 0, .4f, .9f, halfWidth: 80, shadow: .4f, pen =>
        {
            pen.Shape("M52 2 Q50 -14 55 -15 Q60 -14 60 2 Z M62 2 Q61 -13 66 -14 Q71 -13 70 2 Z", "#d99a6c", 1.9f, 2);
            pen.Oval(-40, -16, 14, 14, "#d99a6c", 2, 3);
            pen.Shape("M-54 -16 Q-56 -32 -40 -32 Q-25 -32 -26 -18 Q-36 -25 -54 -16 Z", "#4a3028", 1.8f, 0);
            pen.Line("M-47 -15 q3 -3 5 0 M-38 -15 q3 -3 5 0 M-44 -9 q4 3 9 0", pen.Theme.Ink, 1.7f);
            // Up to the chin.
            pen.Shape("M-68 8 Q-62 -3 -48 -4 Q-32 -3 -27 -13 Q-16 -29 6 -30 Q46 -26 60 4 Q6 20 -68 8 Z", "#e2bd7c", 2.2f, 7);
            // Stuck into the slope, with sand heaped up before it.
            pen.OfferAmong(new(34, -9), .6f);
            pen.Shape("M6 -7 Q12 -17 24 -14 Q36 -20 46 -12 Q56 -10 57 0 Q30 8 6 -7 Z", "#e2bd7c", 1.8f, 3);
            pen.Shape("M-8 -26 v-20 h5 v5 h5 v-5 h5 v5 h5 v-5 h5 v20 Z", "#d9b06c", 1.9f, 3);
            pen.Line("M4 -41 V-60", "#8a5a34", 2.4f);
            pen.Shape("M5 -60 l14 5 l-14 5 Z", "#2f78c4", 1.5f, 0);
        });
        var act = stage.Theme.Night ? Act.Lounge : Act.Crouch;
        People.Add(stage, x + .72f, y + .55f, 0, dice, act, .72f, toLeft: true, feet: Feet.Bare);
        People.Add(stage, x + .1f, y - .62f, 0, dice, Act.Basket, .7f, toLeft: false, feet: Feet.Bare);
        People.Add(stage, x + .95f, y - .3f, 0, dice, act, .72f, toLeft: true, feet: Feet.Bare);
    }
}
