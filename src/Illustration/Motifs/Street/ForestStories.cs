namespace Roamly.Illustration;

/// <summary>Where a town ends, others are at home.</summary>
static class ForestStories
{
    /// <summary>The antlers were free, and the sun is out.</summary>
    public static void DeerLaundry(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - .7f, x + 1.3f, y + .7f);
        var cloth = Hues("#e2574f #fff6e6 #4f8fc0 #f2b53e");
        stage.Stand(x, y, 0, .4f, 2.4f, halfWidth: 106, shadow: .42f, pen => pen.Moved(0, 0, 1.25f, 0, false, () =>
            {
                Animals.DrawDeer(pen);
                // Each hangs over a branch that looks out on both sides: a towel with stripes, and spotted pants.
                pen.Line("M17 -92 Q6 -103 -31 -104 L-37 -115 M28 -91 Q40 -104 77 -105 L83 -116", "#6a4a38", 4.2f);
                pen.Shape("M-25 -107 Q-14 -109 -4 -105 L-2 -62 L-25 -58 Z", cloth[1], 1.9f, 3);
                pen.Line("M-24 -95 L-4 -97 M-24 -82 L-3 -85 M-24 -69 L-3 -73", cloth[2], 4.4f);
                pen.Shape("M45 -105 Q57 -110 70 -108 L75 -83 L62 -81 L58 -91 L53 -80 L40 -82 Z", cloth[1], 1.9f, 3);
                foreach (var (px, py) in new[] { (49f, -99f), (58f, -102f), (67f, -101f), (47f, -88f), (68f, -89f) })
                    pen.Flat(Ellipse(px, py, 2.5f, 2.5f), cloth[0]);
            }));
        People.Add(stage, x + 1.1f, y - .1f, 0, dice, Act.LookUp, 1, toLeft: true);
        stage.Stand(x + .75f, y + .55f, 0, .18f, .6f, halfWidth: 34, shadow: .2f, pen =>
        {
            for (int i = 0; i < 4; i++)
                pen.Oval(-14 + i * 9, -24 - i % 2 * 4, 9, 7, cloth[i], 1.7f, 2);
            pen.Offer(Holder.Basket, 0, -8);
            pen.Shape("M-26 -22 H26 L21 2 H-21 Z", "#c98d55", 2, 4);
            pen.Line("M-25 -14 H25 M-23 -6 H23", "#8a5a34", 1.8f);
        });
    }

    /// <summary>They could not wait for the snow, and the reindeer are on holiday.</summary>
    public static void HareSled(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - .8f, x + 2.6f, y + .8f);
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .35f, 1.5f, halfWidth: 170, shadow: .35f, pen =>
        {
            // Each hare has a rein of its own, and an opinion of its own.
            foreach (var (dx, dy) in new[] { (75f, 26f), (104f, 64f), (134f, 40f), (158f, 82f) })
                pen.Line($"M40 -8 Q{dx * .7f} {dy * .3f} {dx} {dy - 14}", "#8a5a3c", 2.2f);
            pen.Moved(0, 0, 1, 14, false, () => WinterThings.Riders(pen, Hex("#d9434a"), seed, seed + 1));
        })
            .IsPerson = true;
        Hare(75, 26, jumps: false);
        Hare(134, 40, jumps: true);
        Hare(104, 64, jumps: true);
        Hare(158, 82, jumps: false);
        People.Add(stage, x - .9f, y + .55f, 0, dice, Act.Cheer, .74f, toLeft: false);

        void Hare(float aside, float below, bool jumps)
        {
            float right = aside / View.Across / 2,
                near = below / View.Down / 2;
            if (jumps)
                Critters.Hare(stage, x + near + right, y + near - right, 0, dice);
            else
                Animals.Rabbit(stage, x + near + right, y + near - right, 0, dice);
        }
    }

    /// <summary>This time the people watch from behind the trees.</summary>
    public static void BearPicnic(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.5f, y - 1.3f, x + 1.5f, y + 1.4f);
        stage.Ground(pen => pen.OnFloor(x - 1.1f, y - .9f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 132, 108, 2), "#fff6e6", 2.2f, 0);
                for (int i = 0; i < 5; i++)
                    pen.Line($"M{13 + i * 26} 2 V106 M2 {11 + i * 21} H130", Hex("#4f8fc0").Fade(.5f), 11);
            }));
        void Bear(float dx, float dy, float size, bool left, Action<Pen>? wears) =>
            stage.Stand(x + dx, y + dy, 0, .3f, 1.7f * size, halfWidth: 54, shadow: .34f * size, pen =>
                pen.Moved(0, 0, size, 0, left, () => Bears.Sit(pen, Bears.Grey, Point(20, -34), () => wears?.Invoke(pen)))
            );
        Bear(-.8f, -.4f, 1.15f, false, pen => pen.Shape("M-8 -54 L6 -48 L20 -55 L19 -43 L6 -48 L-7 -42 Z", "#3f9a8a", 1.9f, 1));
        Bear(.6f, -.8f, 1.02f, true, pen => pen.Shape("M-26 -14 Q0 -2 27 -14 L28 -40 Q0 -30 -26 -40 Z", "#f2b6c8", 2, 3));
        stage.Stand(x - .05f, y + .05f, 0, .25f, .7f, halfWidth: 46, shadow: 0, pen =>
        {
            pen.Shape("M-34 -22 Q-34 -40 -20 -40 Q-6 -40 -6 -22 Q-8 2 -20 2 Q-32 2 -34 -22 Z", "#f2b53e", 2, 4);
            pen.Line("M-32 -30 H-8", "#fff6e6", 5);
            pen.Offer(Holder.Tray, 30, 0);
            pen.Oval(18, -6, 20, 9, "#fffdf6", 2, 2);
            foreach (var (px, py) in new[] { (10f, -12f), (19f, -14f), (27f, -11f) })
                pen.Oval(px, py, 6, 5, "#7a4a9a", 1.6f, 1);
        });
        Bear(.75f, .45f, .62f, true, null);
        Bear(-.5f, .85f, .58f, false, null);
        foreach (var (dx, dy) in new[] { (2.5f, -.9f), (-2.3f, .9f) })
        {
            People.Add(stage, x + dx + .05f, y + dy - .3f, 0, dice, Act.Watch, 1, toLeft: dx > 0);
            stage.Plot.Mark(x + dx - .4f, y + dy - .4f, x + dx + .4f, y + dy + .4f);
            Shrubs.Bush(stage, x + dx, y + dy, 0, dice, 1.15f);
        }
    }

    /// <summary>The swan is in love, and nobody has the heart to tell it.</summary>
    public static void PedalSwan(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.4f, y - 1.4f, x + 1.4f, y + 1.4f);
        int one = dice.Seed(),
            other = dice.Seed();
        stage.Stand(x, y, 0, .7f, 2.3f, halfWidth: 100, shadow: 0, pen =>
        {
            pen.Limb(SKColors.White, 15, Point(52, -26), Point(86, -66), Point(44, -88), Point(62, -112));
            pen.Oval(64, -114, 14, 12, SKColors.White, 2.1f, 3);
            pen.Shape("M76 -118 L98 -106 L76 -102 Z", "#f08a2e", 2, 2);
            pen.Flat(Ellipse(67, -116, 2.6f, 3), pen.Theme.Ink);
            pen.Moved(-26, -20, () => People.Draw(pen, new Dice(one), Act.Sit, .96f));
            pen.Moved(12, -18, () => People.Draw(pen, new Dice(other), Act.SitEat, .96f));
            pen.Shape(
                "M-84 -34 Q-70 -60 -58 -38 Q-20 -22 40 -38 Q70 -40 66 -8 Q60 8 20 10 H-50 Q-86 4 -84 -34 Z",
                "#fdfcff",
                2.4f,
                9
            );
            pen.Shape("M-50 -20 Q-20 -8 20 -18 Q14 2 -14 0 Q-40 -2 -50 -20 Z", "#dfe6f6", 1.9f, 2);
            pen.Stroke(Trace("M-96 8 Q-40 22 0 16 T84 10"), SKColors.White.Fade(.8f), 3.2f);
        });
        stage.Stand(x + 1.35f, y - .5f, 0, .3f, 1.2f, halfWidth: 50, shadow: 0, pen => pen.Moved(0, 0, 1, 0, true, () =>
            {
                pen.Shape("M-32 -8 Q-36 -26 -18 -20 Q0 -28 18 -12 Q20 2 0 2 Q-26 4 -32 -8 Z", "#fdfcff", 2, 5);
                pen.Limb("#fdfcff", 7, Point(14, -8), Point(30, -30), Point(14, -38), Point(22, -46));
                pen.Line("M32 -44 Q40 -50 46 -62", "#4f9a4a", 2.4f);
                pen.Shape("M22 -49 L34 -44 L22 -41 Z", "#f08a2e", 1.6f, 0);
                pen.Oval(47, -65, 6, 6, "#e2424a", 1.7f, 1);
                pen.Flat(Ellipse(21, -46, 1.5f, 1.6f), pen.Theme.Ink);
                pen.Shape("M-4 -66 Q-14 -78 -4 -80 Q2 -80 3 -74 Q6 -80 12 -78 Q20 -74 4 -60 Z", "#f0708a", 1.7f, 0);
                pen.Stroke(Trace("M-38 3 Q-18 9 0 5 T34 4"), SKColors.White.Fade(.7f), 2.4f);
            }));
    }

    /// <summary>He is very patient. The bear is not.</summary>
    public static void AnglerAndBear(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.6f, y - .8f, x + .9f, y + .8f);
        People.Add(stage, x, y, 0, dice, Act.Fish, 1, toLeft: false);
        stage.Stand(x - .5f, y + .2f, 0, .14f, .7f, halfWidth: 26, shadow: .15f, pen =>
        {
            pen.Shape("M-6 -24 q-6 -14 2 -20 q8 6 4 20 Z", "#7fb4cc", 1.7f, 2);
            pen.Shape("M-16 -26 H16 L12 2 H-12 Z", "#4f8fc0", 2, 4);
        });
        stage.Stand(x - 1.15f, y + .2f, 0, .3f, 1.7f, halfWidth: 66, shadow: .34f, pen =>
        {
            Bears.Sit(pen, Bears.Grey, Point(26, -62));
            pen.Shape("M22 -66 Q36 -78 50 -70 L60 -78 L58 -60 L50 -66 Q36 -58 22 -66 Z", "#7fc0d8", 1.9f, 2);
        });
    }

    /// <summary>Somebody has kept him since February.</summary>
    public static void LastSnowman(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1, x + 1.2f, y + 1.3f);
        stage.Ground(pen =>
        {
            var at = pen.At(x, y);
            pen.Fill(Smooth(new Dice(71), at.X, at.Y + 6, 74, 34, 11, .12f), "#a9d8e6", 1.8f, 0);
        });
        Washing.Sunshade(stage, x - .3f, y - .35f, 0, dice, 1.05f);
        stage.Stand(x, y, 0, .3f, 1.3f, halfWidth: 54, shadow: 0, pen =>
        {
            pen.Shape("M-36 4 Q-36 -36 -4 -38 Q30 -36 34 4 Q0 16 -36 4 Z", "#f4f8ff", 2.2f, 8);
            pen.Oval(2, -50, 19, 17, "#f4f8ff", 2.2f, 5);
            pen.Line("M-24 -20 L-44 -8 M28 -22 L44 -34", "#6a4636", 3.6f);
            pen.Flat(Ellipse(-3, -53, 2.2f, 2.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(10, -53, 2.2f, 2.8f), pen.Theme.Ink);
            pen.Shape("M4 -49 Q14 -48 18 -36 Q8 -42 3 -44 Z", "#f28a2e", 1.6f, 0);
            pen.Shape("M-18 -60 Q-16 -78 2 -78 Q20 -77 20 -60 Q0 -54 -18 -60 Z", "#8fc8e0", 2, 3);
            pen.Oval(2, -80, 5, 4, "#d94f5c", 1.6f, 0);
        });
        People.Add(stage, x + 1.35f, y - .35f, 0, dice, Act.Basket, .74f, toLeft: true);
        stage.Stand(x - .8f, y + .7f, 0, .2f, .9f, halfWidth: 32, shadow: .2f, pen =>
        {
            pen.Line("M0 0 V-20 M-12 2 H12", "#5a5668", 4);
            pen.Oval(0, -36, 19, 19, "#eef4f8", 2.1f, 0);
            pen.Shape(
                "M0 -36 Q-4 -52 8 -50 Q10 -42 0 -36 Q14 -32 8 -22 Q-2 -24 0 -36 Q-16 -32 -14 -42 Q-8 -46 0 -36 Z",
                "#4f8fc0",
                1.5f,
                0
            );
        });
    }

    /// <summary>The tent was put up for two.</summary>
    public static void FullTent(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.1f, y - 1, x + 2, y + 1.5f);
        stage.Stand(x, y, 0, .6f, 1.7f, halfWidth: 104, shadow: .7f, pen =>
        {
            pen.Shape("M-82 4 L-20 -92 L64 -66 L86 -8 L-8 12 Z", "#e8a03a", 2.4f, 9);
            pen.Shape("M-82 4 L-20 -92 L-8 12 Z", "#f6c25a", 2.2f, 4);
            pen.Shape("M-52 4 Q-34 -52 -20 -62 Q-12 -30 -14 10 Z", "#4a3a48", 1.9f, 0);
            pen.Line("M-82 4 L-100 14 M86 -8 L102 0", pen.Theme.Ink, 2);
            pen.Offer(Holder.Bag, -30, 10);
            foreach (var (px, py) in new[] { (-52f, 6f), (-20f, 12f) })
            {
                pen.Oval(px, py - 12, 16, 20, Bears.Grey, 2.2f, 4);
                pen.Oval(px, py - 9, 8, 8, pen.Lighter(Bears.Grey, .45f), 0, 0);
                foreach (float toe in new[] { -8f, 0, 8 })
                    pen.Oval(px + toe, py - 22, 3.2f, 3.4f, pen.Lighter(Bears.Grey, .45f), 0, 0);
            }
            pen.Line("M30 -112 h10 l-10 12 h10 M48 -130 h8 l-8 10 h8", SKColors.White, 3);
        });
        foreach (var (dx, dy, act) in new[] { (1.2f, .9f, Act.Stand), (1.7f, .4f, Act.Watch) })
            People.Add(stage, x + dx, y + dy, 0, dice, act, 1, toLeft: true, coat: Hex("#9fc4e6"));
    }
}
