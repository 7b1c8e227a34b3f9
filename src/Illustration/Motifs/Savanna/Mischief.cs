namespace Roamly.Illustration;

/// <summary>Animals that take part in the holidays of others.</summary>
public static class Mischief
{
    enum Has
    {
        Nothing,
        Sandwich,
        Cup,
        Hat,
        Sketch,
    }

    /// <summary>The picnic has guests; its owners eat nothing today.</summary>
    public static void StolenPicnic(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.9f, y - 1.6f, x + 1.9f, y + 1.6f);
        stage.Ground(pen => pen.OnFloor(x - 1.4f, y - 1.1f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 168, 132, 2), "#fff6e6", 2.2f, 0);
                for (int i = 0; i < 6; i++)
                    pen.Line($"M{14 + i * 28} 2 V130 M2 {11 + i * 22} H166", Hex("#e2413f").Fade(.55f), 11);
                foreach (var (px, py) in new[] { (48f, 42f), (116f, 88f), (60f, 100f) })
                {
                    pen.Oval(px, py, 13, 13, "#fffdf6", 2, 0);
                    pen.Oval(px, py, 6, 6, "#f2b04a", 1.4f, 0);
                }
            }));
        Baboon(stage, x - .9f, y - .7f, Has.Hat, false, 1.05f);
        Baboon(stage, x + .5f, y - .9f, Has.Cup, true, 1);
        Hamper(stage, x - .1f, y - .15f);
        Baboon(stage, x - .8f, y + .7f, Has.Sandwich, false, .9f);
        Baboon(stage, x + .95f, y + .5f, Has.Nothing, true, .66f);
        Thief(stage, x + .3f, y + 2.1f);
        foreach (
            var (dx, dy, act, size) in new[]
            {
                (2.2f, -.9f, Act.Cheer, 1f),
                (2.5f, -.35f, Act.Point, 1),
                (2.1f, -1.5f, Act.Phone, .74f),
            }
        )
            People.Add(stage, x + dx, y + dy, 0, dice, act, size, toLeft: true);
        stage.Offer(x + .35f, y + .9f, 0);
        stage.Offer(x - 1.5f, y - .1f, 0);
    }

    static void Hamper(Stage stage, float x, float y) => stage.Stand(x, y, 0, .25f, .9f, halfWidth: 40, shadow: .2f, pen =>
        {
            pen.Shape("M-24 -26 L-34 -48 L12 -52 L22 -26 Z", "#d9a05c", 2.1f, 3);
            pen.Oval(-8, -28, 7, 7, "#e2504a", 1.6f, 1);
            pen.Oval(5, -29, 7, 7, "#8fb83f", 1.6f, 1);
            pen.Shape("M10 -26 Q14 -44 22 -46 Q20 -34 18 -26 Z", "#f6d03e", 1.6f, 1);
            pen.Offer(Holder.Basket, -2, -16, isSpare: true);
            pen.Shape("M-26 -27 H24 L20 2 H-22 Z", "#c48a4a", 2.2f, 5);
            pen.Line("M-25 -18 H23 M-24 -8 H21 M-12 -26 V1 M0 -26 V1 M12 -26 V1", "#8a5a34", 1.8f);
        });

    static void Baboon(Stage stage, float x, float y, Has thing, bool left, float size) =>
        stage.Stand(x, y, 0, .22f, 1.5f * size, halfWidth: 54 * size, shadow: .26f * size, pen =>
            pen.Moved(0, 0, 1.15f * size, 0, left, () => Sitting(pen, thing))
        );

    static void Sitting(Pen pen, Has thing)
    {
        var coat = Hex("#a08a5c");
        pen.Bar(Trace("M-16 -8 Q-34 -14 -32 -34 Q-30 -44 -38 -50"), coat, 4);
        pen.Oval(-13, -3, 9, 6, "#ee8a94", 1.8f, 0);
        pen.Shape("M-18 0 Q-24 -34 -6 -46 Q12 -48 15 -28 L12 0 Q-4 5 -18 0 Z", coat, 2.1f, 5);
        pen.Limb(coat, 7, Point(2, -6), Point(18, -18), Point(22, -1));
        pen.Line("M19 0 h10", "#5a4444", 4.6f);
        Face(pen, coat);
        if (thing == Has.Hat)
        {
            pen.Oval(4, -67, 26, 7, "#fbe3a0", 2, 0);
            pen.Shape("M-9 -68 Q-7 -84 5 -84 Q17 -83 18 -68 Z", "#fbe3a0", 2, 3);
            pen.Line("M-9 -70 H18", "#e2485a", 4.4f);
        }
        if (thing == Has.Sketch)
        {
            Sketch(pen, coat);
            return;
        }
        pen.Limb(coat, 5.4f, Point(4, -34), Point(16, -20), Point(28, -34));
        Hold(pen, thing);
    }

    /// <summary>The long face of a baboon, looking to the right.</summary>
    static void Face(Pen pen, SKColor coat)
    {
        pen.Fill(Blob(new Dice(7), 0, -54, 17, 15, 9), pen.Lighter(coat, .2f), 2, 4);
        pen.Shape("M0 -62 Q10 -66 15 -57 L32 -48 Q35 -40 26 -39 Q10 -38 3 -45 Z", "#6a5054", 1.9f, 2);
        pen.Flat(Ellipse(11, -56, 3.2f, 3.4f), "#ffe9b0");
        pen.Flat(Ellipse(12, -56, 1.6f, 2), pen.Theme.Ink);
        pen.Line("M5 -62 Q11 -64 16 -59", pen.Theme.Ink, 2.6f);
        pen.Flat(Ellipse(31, -46, 2, 1.6f), pen.Theme.Ink);
    }

    static void Hold(Pen pen, Has thing)
    {
        if (thing == Has.Sandwich)
        {
            pen.Shape("M20 -34 L42 -42 L40 -26 Z", "#f6dca0", 1.8f, 0);
            pen.Line("M22 -32 L40 -33", "#7fb04a", 3);
        }
        else if (thing == Has.Cup)
        {
            pen.Shape("M24 -46 H40 Q40 -33 32 -32 Q24 -33 24 -46 Z M40 -43 q8 2 -1 8", "#fffdf6", 1.8f, 2);
            pen.Line("M29 -50 q-4 -6 0 -10 M36 -50 q-4 -6 0 -10", SKColors.White.Fade(.85f), 2.4f);
        }
    }

    /// <summary>The painter, as she sees him.</summary>
    static void Sketch(Pen pen, SKColor coat)
    {
        pen.Shape("M25 -40 L53 -44 L57 -8 L29 -4 Z", "#fffaf0", 2, 2);
        pen.Oval(40, -32, 4.6f, 4.8f, "#c98f74", 1.4f, 0);
        pen.Line("M41 -25 L42 -15 L38 -9 M42 -15 L47 -10 M36 -19 L47 -22", "#7a4fb0", 2.4f);
        pen.Limb(coat, 5.4f, Point(4, -33), Point(12, -18), Point(27, -14));
        pen.Oval(28, -14, 4.6f, 4, "#6a5054", 1.7f, 0);
    }

    /// <summary>The fastest of them left with the bananas.</summary>
    static void Thief(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .22f, 1.4f, halfWidth: 68, shadow: .3f, pen => pen.Moved(0, 0, 1.1f, 0, true, () =>
            {
                var coat = Hex("#a08a5c");
                pen.Bar(Trace("M-24 -34 Q-44 -44 -40 -62 Q-38 -70 -46 -74"), coat, 4);
                foreach (var (hip, foot) in new[] { (-12f, -10f), (10f, 10f), (-18f, -36f), (16f, 33f) })
                    pen.Limb(coat, 6, Point(hip, -24), Point((hip + foot) / 2, -10), Point(foot, -2));
                pen.Oval(-26, -30, 7, 7, "#ee8a94", 1.8f, 0);
                pen.Shape("M-28 -30 Q-20 -46 2 -42 Q22 -42 22 -28 Q10 -16 -8 -18 Q-24 -18 -28 -30 Z", coat, 2.1f, 5);
                // Somebody could come along.
                pen.OfferAmong(new(-8, -37), .5f);
                pen.Moved(16, 14, () => Face(pen, coat));
                pen.Shape("M28 -30 Q40 -16 56 -28 Q44 -2 28 -14 Z M30 -26 Q46 -22 56 -38 Q54 -12 34 -14 Z", "#f6d03e", 1.8f, 2);
            }));

    /// <summary>Everybody looks for the lion, and only the lion knows where it is.</summary>
    public static void LionOnRoof(Stage stage, float x, float y, Dice dice)
    {
        SafariCars.Jeep(
            stage,
            x,
            y,
            dice,
            "#f0dcb0",
            extra: pen =>
            {
                SKColor cloth = Hex("#5f8a8a");
                foreach (var (px, py) in new[] { (.08f, 1.46f), (2.42f, 1.46f), (2.42f, .05f) })
                    pen.Limb("#6f6672", 3.4f, pen.At(x + px, y + py, 1.5f), pen.At(x + px, y + py, 2.86f));
                pen.Box(x - .08f, y - .05f, 2.84f, x + 2.55f, y + 1.58f, 2.96f, cloth, 2.3f, pen.Lighter(cloth, .3f));
                var top = pen.At(x + 1.2f, y + .95f, 2.98f);
                pen.Flat(Ellipse(top.X + 4, top.Y + 1, 66, 13), pen.Theme.ShadowColour.Fade(.3f));
                pen.Moved(top.X, top.Y, 1.15f, 0, true, () => Cats.DrawLion(pen, male: true));
                pen.Shape($"M{top.X + 40} {top.Y} q10 20 4 34 q-8 6 -12 -2 q2 -16 -6 -30 Z", "#e8b266", 2, 3);
            },
            height: 4.5f,
            roof: true
        );
        stage.Ground(pen =>
        {
            for (int i = 0; i < 13; i++)
            {
                var at = pen.At(x - .4f - i * .1f, y - .6f - i * .42f + i % 2 * .22f);
                pen.Flat(Ellipse(at.X, at.Y, 6, 4.4f), Hex("#a8683c"));
                for (int toe = -1; toe < 2; toe++)
                    pen.Flat(Ellipse(at.X + toe * 5, at.Y - 6, 2.2f, 2), Hex("#a8683c"));
            }
        });
        foreach (
            var (dx, dy, act, size) in new[]
            {
                (1.2f, 2.5f, Act.Phone, 1f),
                (1.9f, 2.6f, Act.Point, .74f),
                (2.7f, 2.4f, Act.Read, 1),
            }
        )
            People.Add(stage, x + dx, y + dy, 0, dice, act, size, toLeft: dx < 2);
    }

    static readonly SKColor Mud = Hex("#74402f");

    /// <summary>Four push, one steers, and one would be strong enough but was not asked.</summary>
    public static void StuckJeep(Stage stage, float x, float y, Dice dice)
    {
        stage.Ground(pen =>
        {
            var at = pen.At(x + 1.5f, y + 1);
            pen.Fill(Smooth(new Dice(41), at.X + 6, at.Y + 10, 202, 104, 12, .1f), "#8a4a38", 2.3f, 0);
            pen.Flat(Smooth(new Dice(42), at.X - 2, at.Y + 8, 170, 78, 12, .1f), Mud);
            pen.Line($"M{at.X - 120} {at.Y + 8} q30 12 60 4 M{at.X + 30} {at.Y + 44} q30 8 56 -4", Hex("#d99a7a"), 3.4f);
        });
        SafariCars.Jeep(stage, x, y, dice, "#5f9ab0", guests: false, extra: pen =>
        {
            pen.OnLeftWall(x, y + 1.53f, 1.52f, () =>
            {
                foreach (
                    var (px, py, size) in new[] { (60f, 40f, 5f), (84f, 56f, 7f), (24f, 34f, 4f), (120f, 60f, 5f), (8f, 52f, 6f) }
                )
                    pen.Oval(px, py, size, size * .8f, "#8a4a38", 0, 0);
            });
            // The wheels have sunk in: only their upper half is left.
            foreach (float along in new[] { .5f, 3 })
            {
                var wheel = pen.At(x + along, y + 1.6f, .22f);
                pen.Flat(Smooth(new Dice(43), wheel.X, wheel.Y + 7, 40, 18, 10, .08f), Mud);
                pen.Line($"M{wheel.X - 31} {wheel.Y - 1} q8 -8 16 -7 M{wheel.X - 12} {wheel.Y + 17} q18 6 36 -4", "#b5765a", 3);
            }
        });
        for (int i = 0; i < 4; i++)
            People.Add(stage, x - .42f - i % 2 * .1f, y + .05f + i * .48f, 0, dice, Act.Push, i == 3 ? .78f : 1, toLeft: false);
        People.Add(stage, x + 4.5f, y + .9f, 0, dice, Act.Wave, 1, toLeft: true);
    }

    /// <summary>An elephant with a bag of popcorn: this is better than television.</summary>
    public static void Spectator(Stage stage, float x, float y, Dice dice, bool toLeft)
    {
        BigGame.Elephant(stage, x, y, dice, Trunk.Hanging, .95f, toLeft);
        float side = toLeft ? -1 : 1;
        stage.Stand(x + side * 1.5f, y - side * .75f, 0, .16f, .8f, halfWidth: 30, shadow: .18f, pen =>
        {
            for (int i = 0; i < 7; i++)
                pen.Oval(-13 + i * 4.4f, -32 - i % 3 * 4, 5.4f, 5, "#fff2c0", 1.4f, 1);
            pen.Shape("M-18 -30 H18 L13 2 H-13 Z", "#fffaf0", 2, 0);
            pen.Shape("M-11 -30 h7 l-1 32 h-5 Z M4 -30 h7 l-3 32 h-4 Z", "#e2413f", 0, 0);
            pen.Line("M-18 -30 H18 L13 2 H-13 Z", pen.InkFor("#e2413f"), 2);
        });
    }

    /// <summary>The only car wash for a day's drive. It is paid in bananas.</summary>
    public static void CarWash(Stage stage, float x, float y, Dice dice)
    {
        stage.Ground(pen =>
        {
            var at = pen.At(x + 1.6f, y + 1.2f);
            pen.Fill(Smooth(new Dice(51), at.X, at.Y, 200, 92, 12, .1f), "#a9d3dc", 2, 0);
            pen.Flat(Smooth(new Dice(52), at.X, at.Y, 150, 60, 12, .1f), "#c8e8ee");
        });
        SafariCars.Jeep(stage, x, y, dice, "#e8a03a", guests: false, extra: pen =>
        {
            var foam = new Dice(53);
            for (int i = 0; i < 34; i++)
            {
                var at = pen.At(x + foam.Between(0, 3.5f), y + 1.54f, foam.Between(.5f, 1.5f));
                float size = foam.Between(5, 12);
                pen.Oval(at.X, at.Y, size, size, "#f4fcff", 1.5f, 2);
            }
        });
        BigGame.Elephant(stage, x + 1.4f, y - 1.9f, dice, Trunk.Reaching, .66f, toLeft: true);
        stage.Overhead(pen => Shower(pen, pen.At(x + 1.4f, y - 1.9f)));
        People.Add(stage, x + .8f, y + 2.1f, 0, dice, Act.Paint, 1, away: true, toLeft: false);
        People.Add(stage, x + 2.3f, y + 2.2f, 0, dice, Act.Sweep, 1, away: true, toLeft: false);
        People.Add(stage, x - .3f, y + 2.3f, 0, dice, Act.Cheer, .74f, toLeft: true);
        stage.Stand(x + 1.6f, y + 2.5f, 0, .16f, .6f, halfWidth: 26, shadow: .16f, pen =>
        {
            pen.Shape("M-16 -26 H16 L12 2 H-12 Z", "#3f9ac4", 2, 4);
            for (int i = 0; i < 5; i++)
                pen.Oval(-12 + i * 6, -28 - i % 2 * 4, 6, 5, "#f4fcff", 1.4f, 1);
        });
    }

    static void Shower(Pen pen, SKPoint foot)
    {
        float x = foot.X - 110,
            y = foot.Y - 160;
        for (int i = 0; i < 11; i++)
            pen.Line(
                $"M{x} {y} Q{x - 50 + i * 10} {y - 20} {x - 84 + i * 14} {y + 128 + i * 9 + i % 3 * 9}",
                Hex("#d8f6fa").Fade(.9f),
                3.4f
            );
    }

    /// <summary>Who paints whom? Nobody looks behind himself.</summary>
    public static void Portraits(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.9f, y - .7f, x + 1.9f, y + .7f);
        Model(stage, x + 1.75f, y);
        stage.Stand(x + .95f, y, 0, .2f, 1.4f, halfWidth: 60, shadow: .2f, pen =>
        {
            pen.Line("M0 -58 L-16 2 M0 -58 L17 4 M0 -58 V2", "#4a4452", 4);
            pen.Rect(-18, -94, 42, 42, "#fffaf0", 2, 2.1f, 3);
            pen.Moved(4, -56, .68f, 0, true, () => Mongoose(pen));
            pen.Rod("M-23 -50 H28", "#a8743f", 3);
        });
        People.Add(stage, x + .42f, y + .05f, 0, dice, Act.Push, 1, toLeft: false, coat: Hex("#d9c08a"));
        Baboon(stage, x - .7f, y + .1f, Has.Sketch, false, 1.1f);
        People.Add(stage, x - 1.75f, y + .1f, 0, dice, Act.Phone, .74f, toLeft: false);
        stage.Offer(x + .3f, y + .8f, 0);
    }

    /// <summary>A mongoose that was born for this.</summary>
    static void Model(Stage stage, float x, float y) => stage.Stand(x, y, 0, .2f, 1.5f, halfWidth: 40, shadow: .24f, pen =>
        {
            pen.Shape("M-26 2 Q-26 -18 -8 -22 Q16 -24 26 -8 L28 4 Q0 12 -26 2 Z", "#c98f74", 2.2f, 6);
            pen.Moved(0, -20, 1.25f, 0, true, () => Mongoose(pen));
        });

    static void Mongoose(Pen pen)
    {
        var coat = Hex("#b5845c");
        pen.Bar(Trace("M-5 -3 Q-22 0 -20 -16"), coat, 4);
        pen.Shape("M-8 0 Q-11 -26 -3 -32 Q8 -32 9 -20 L8 0 Z", coat, 1.8f, 3);
        pen.Limb(coat, 3.4f, Point(6, -24), Point(17, -18), Point(8, -11));
        pen.Limb(coat, 3.4f, Point(-5, -26), Point(-16, -34), Point(-6, -43));
        pen.Shape("M-5 -32 Q-4 -45 4 -44 L16 -37 Q14 -31 6 -31 Z", coat, 1.8f, 1);
        pen.Flat(Ellipse(6, -39, 1.6f, 1.9f), pen.Theme.Ink);
        pen.Shape("M-2 -44 Q2 -55 10 -45 Z", "#e2485a", 1.6f, 0);
    }
}
