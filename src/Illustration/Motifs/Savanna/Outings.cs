namespace Roamly.Illustration;

/// <summary>Small scenes between the village and the wild.</summary>
public static class Outings
{
    /// <summary>A giraffe with a sore throat. It is a long treatment.</summary>
    public static void GiraffeDoctor(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - .8f, y - .8f, x + 2, y + 1.2f, false);
        BigGame.Giraffe(stage, x, y, dice, toLeft: false);
        stage.Stand(x + .04f, y + .04f, 0, .42f, 5.6f, halfWidth: 90, shadow: 0, pen =>
        {
            for (int i = 0; i < 10; i++)
            {
                float at = i / 9f,
                    px = 34 + at * 16,
                    py = -196 - at * 84;
                pen.Moved(px + 5, py, 1, -12, false, () =>
                    pen.Rect(-22 + at * 6, -5, 44 - at * 12, 10.5f, "#fffaf0", 5, 1.7f, 1)
                );
            }
            // A bandage, with a plaster on it: a scarf would be one to find.
            pen.Moved(48, -236, 1, -12, false, () =>
            {
                pen.Rect(-13, -13, 26, 26, "#f6cfa4", 5, 1.9f, 2);
                pen.Line("M-7 0 H7 M0 -7 V7", "#e2413f", 5);
            });
        });
        int seed = dice.Seed();
        stage
            .Stand(x + 1.5f, y - .7f, 0, .3f, 6, halfWidth: 60, shadow: .3f, pen =>
            {
                // Two legs behind let it stand without a wall.
                pen.Rod("M4 -226 L34 -14 M20 -226 L58 -8", "#a8743f", 3.4f);
                pen.Line("M23 -96 L43 -94", "#8a5a34", 3);
                pen.Rod("M-12 2 L-3 -232 M16 4 L20 -230", "#c08a52", 4);
                for (float step = 14; step < 224; step += 17)
                    pen.Line($"M{-11 + step * .04f} {-step} L{16 + step * .02f} {-step + 2}", "#8a5a34", 4);
                pen.Moved(8, -166, () => People.Draw(pen, new Dice(seed), Act.Point, 1, toLeft: true, coat: Hex("#fffaf0")));
                pen.Line("M-20 -244 L-40 -252", "#8a8ea8", 4);
                pen.Oval(-43, -253, 7, 5, "#e2485a", 1.7f, 0);
            })
            .IsPerson = true;
        // They stand clear of its hooves.
        const float clear = 40;
        Syrup(stage, x + 1.1f, y + .75f).Shift(0, clear);
        People.Add(stage, x + 1.65f, y + .55f, 0, dice, Act.LookUp, 1, toLeft: true, coat: Hex("#fffaf0")).Shift(14, clear);
        People.Add(stage, x + .6f, y + 1.3f, 0, dice, Act.Cheer, .72f, away: true).Shift(0, clear);
        stage.Offer(x + 2.1f, y - .2f, 0);
    }

    static Solid Syrup(Stage stage, float x, float y) => stage.Stand(x, y, 0, .22f, 1.5f, halfWidth: 34, shadow: .24f, pen =>
        {
            pen.OfferAmong(new(-31, 3), .62f);
            pen.Shape("M-20 0 V-46 Q-18 -56 -8 -60 V-70 H8 V-60 Q18 -56 20 -46 V0 Q0 8 -20 0 Z", "#c8734a", 2.3f, 6);
            pen.Rect(-11, -80, 22, 12, "#fffaf0", 3, 2, 2);
            pen.Rect(-19, -42, 38, 28, "#fff6e2", 0, 1.8f, 0);
            pen.Shape("M0 -18 Q-17 -28 -11 -36 Q-4 -41 0 -33 Q4 -41 11 -36 Q17 -28 0 -18 Z", "#e2413f", 1.6f, 0);
        });

    /// <summary>The great race: the fast one sleeps, and the slow ones are cheered on.</summary>
    public static void TortoiseRace(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 2.4f, y - 1.5f, x + 2.4f, y + 1.5f);
        stage.Ground(pen => pen.OnFloor(x - 2.2f, y - .9f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 264, 108, 8), "#d98a58", 2, 0);
                pen.Line("M4 36 H260 M4 72 H260", "#fff2dc", 4);
                for (int i = 0; i < 12; i++)
                    pen.Flat(Rounded(232 + i % 2 * 9, i / 2 * 18 + i % 2 * 9, 9, 9, 0), "#4a4452");
                pen.Line("M30 2 V106", "#fff2dc", 4);
            }));
        string[] shells = ["#e2413f", "#3f9ac4", "#f6c63e"];
        for (int i = 0; i < 3; i++)
            Tortoise(stage, x - .9f + new[] { .9f, .1f, 1.5f }[i], y - .6f + i * .6f, shells[i]);
        stage.Stand(x - 2.1f, y + 1.15f, 0, .3f, .8f, halfWidth: 70, shadow: .4f, pen => pen.Moved(0, 0, 1.1f, 0, false, () =>
            {
                var coat = Hex("#f0c06c");
                pen.Bar(Trace("M-38 -8 Q-60 -12 -62 2"), coat, 4);
                pen.Shape("M-42 0 Q-44 -20 -18 -22 Q14 -24 26 -10 L28 2 Q-8 6 -42 0 Z", coat, 2.1f, 4);
                foreach (
                    var (dx, dy) in new[]
                    {
                        (-30f, -10f),
                        (-20f, -16f),
                        (-14f, -6f),
                        (-4f, -15f),
                        (4f, -7f),
                        (13f, -13f),
                        (-24f, -3f),
                    }
                )
                    pen.Oval(dx, dy, 2.6f, 2.2f, "#6a4434", 0, 0);
                // It sleeps with its chin on its paws.
                pen.Line("M-38 -3 Q-36 -17 -25 -16 Q-15 -14 -17 -2", pen.InkFor(coat), 2);
                pen.Oval(-13, 0, 9, 4.6f, coat, 2, 0);
                pen.Rod("M14 0 H45 M20 3 H51", coat, 6);
                pen.Line("M48 1.5 v3 M52 1.5 v3", pen.InkFor(coat), 1.4f);
                pen.Oval(30, -9, 13, 10.5f, coat, 2, 2);
                pen.Oval(24, -19, 4, 4, coat, 1.5f, 0);
                pen.Oval(36, -19, 4, 4, coat, 1.5f, 0);
                pen.Line("M24 -9 q4 4 7 0 M35 -9 q3 4 6 0", pen.Theme.Ink, 2);
                pen.Line("M48 -26 h9 l-9 9 h9 M60 -42 h12 l-12 12 h12", pen.Theme.Ink, 2.4f);
            }));
        for (int i = 0; i < 7; i++)
        {
            var act = dice.Pick(Act.Cheer, Act.Wave, Act.Talk, Act.Point);
            // In the thick of it, somebody films the finish.
            People.Add(
                stage,
                x - 1.4f + i * .55f,
                y - 1.2f - i % 2 * .16f,
                0,
                dice,
                i == 4 ? Act.Phone : act,
                i % 3 == 1 ? 1 : .74f
            );
        }
        People.Add(stage, x + 2.35f, y + .5f, 0, dice, Act.Flowers, 1, toLeft: true);
        stage.Offer(x + .4f, y + 1.35f, 0);
    }

    static void Tortoise(Stage stage, float x, float y, string shell) =>
        stage.Stand(x, y, 0, .22f, .75f, halfWidth: 44, shadow: .26f, pen =>
        {
            var skin = Hex("#a8b06a");
            foreach (float leg in new[] { -17f, 15f })
                pen.Limb(skin, 8, Point(leg, -10), Point(leg + 2, -2));
            pen.Limb(skin, 8, Point(20, -12), Point(32, -22));
            pen.Oval(35, -25, 8, 7, skin, 1.9f, 1);
            pen.Flat(Ellipse(38, -27, 1.7f, 2), pen.Theme.Ink);
            var dome = Trace("M-29 -8 Q-26 -40 0 -40 Q26 -40 28 -8 Q0 -2 -29 -8 Z");
            pen.Fill(dome, pen.Repainted("A tortoise has another shell", Hex(shell), 0, -24), 2.2f, 5);
            Finery.Ask(pen, "A tortoise wears a party hat", 34, -31, Finery.PartyHat, .7f);
            pen.Inside(dome, () =>
                pen.Line(
                    "M-30 -20 L-14 -28 L-6 -14 L8 -14 L15 -28 L30 -20 M-14 -28 L-6 -42 M15 -28 L8 -42 M-6 -14 L-8 0 M8 -14 L10 0",
                    pen.Lighter(shell, .6f),
                    2.4f
                )
            );
            pen.OfferTop(new(-2, -37), .55f);
        });

    /// <summary>One bicycle, and the shop that it carries.</summary>
    public static void LoadedBicycle(Stage stage, float x, float y, Dice dice, int load)
    {
        stage.Plot.Mark(x - .7f, y - .5f, x + .9f, y + .5f);
        int seed = dice.Seed();
        stage
            .Stand(x, y, 0, .35f, 4, halfWidth: 100, shadow: .4f, pen =>
            {
                // The goods have a cart of their own, which hangs on the saddle.
                pen.Rod("M-20 -40 L10 -40", "#2f8fb0", 3);
                pen.Line("M-66 -20 a19 19 0 1 0 38 0 a19 19 0 1 0 -38 0", "#453e50", 4.4f);
                pen.Line("M-47 -38 V-2 M-65 -20 H-29 M-59 -32 l24 24 M-35 -32 l-24 24", "#b5aeb8", 1.4f);
                pen.Rod("M-80 -41 H-14 M-47 -20 L-62 -41 M-47 -20 L-32 -41", "#2f8fb0", 3);
                // Some wheels know where they want to go.
                pen.OfferHanging(new(-47, -1), .6f);
                if (load == 0)
                    Baskets(pen);
                else
                    Hens(pen);
                pen.Moved(25, 0, () => Bicycles.Ride(pen, new Dice(seed)));
            })
            .IsPerson = true;
        stage.Offer(x - .6f, y - .6f, 0);
    }

    static void Baskets(Pen pen)
    {
        for (int i = 0; i < 6; i++)
        {
            float y = -44 - i * 26,
                lean = i * i * .8f,
                half = 34 - i * 2.5f;
            string colour = new[] { "#e8b04a", "#c8734a", "#f0dcb0" }[i % 3];
            pen.Shape(
                $"M{-40 - half - lean} {y - 26} H{-40 + half - lean} L{-45 + half - lean} {y} H{-35 - half - lean} Z",
                colour,
                2,
                5
            );
            float step = (half - 5) / 3;
            pen.Line(
                $"M{-35 - half - lean} {y - 17} l{step} 8 l{step} -8 l{step} 8 l{step} -8 l{step} 8 l{step} -8",
                "#8a4a3a",
                2.4f
            );
        }
        pen.OfferTop(new(-60, -193), .55f);
    }

    static void Hens(Pen pen)
    {
        for (int i = 0; i < 3; i++)
        {
            float y = -42 - i * 38;
            pen.Rect(-78, y - 34, 62, 34, "#6a4a3c", 2, 2, 0);
            foreach (float hen in new[] { -62f, -36f })
            {
                pen.Oval(hen, y - 11, 11, 9, i % 2 == 0 ? "#fffaf0" : "#f2dcc0", 1.6f, 2);
                pen.Oval(hen + 8, y - 23, 5.4f, 5.4f, i % 2 == 0 ? "#fffaf0" : "#f2dcc0", 1.5f, 0);
                pen.Shape($"M{hen + 5} {y - 28} q4 -5 7 0 Z", "#e2413f", 1, 0);
                pen.Shape($"M{hen + 12} {y - 24} l6 2 l-6 2 Z", "#f6a63e", 1, 0);
            }
            pen.Line(
                $"M-78 {y - 34} h62 v34 h-62 Z M-66 {y - 34} v34 M-53 {y - 34} v34 M-40 {y - 34} v34 M-28 {y - 34} v34",
                "#c48a5a",
                3
            );
        }
        pen.OfferTop(new(-47, -151), .62f);
    }

    /// <summary>The bus is late, as everybody with two or four legs can tell you.</summary>
    public static void BusStop(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - .2f, y - .2f, x + 3.3f, y + 2.1f);
        int seed = dice.Seed();
        stage.CastBox(x, y, x + 2.8f, y + 1.1f, 1.9f);
        var shelter = stage.Add(x, y, 0, x + 2.8f, y + 1.2f, 2.7f, margin: 40, pen =>
        {
            var grain = new Dice(seed);
            pen.Box(x, y, 0, x + 2.8f, y + .12f, 2.1f, "#2f8f9a", 2.3f);
            pen.OnLeftWall(x, y + .13f, 2.1f, () =>
            {
                pen.Rect(14, 26, 48, 42, pen.Theme.Night ? "#ffc56a" : "#bfe4ea", 2, 2.1f, 0);
                pen.Rect(104, 26, 48, 42, pen.Theme.Night ? "#ffc56a" : "#bfe4ea", 2, 2.1f, 0);
                pen.Line("M38 26 V68 M128 26 V68", "#fff6e2", 3.4f);
            });
            pen.Box(x + .1f, y + .25f, .4f, x + 2.7f, y + .65f, .5f, "#c48a5a", 2);
            for (int i = 0; i < 4; i++)
                if (i == 2)
                    pen.OfferTop(pen.At(x + 1.68f, y + .52f, .5f), .62f);
                else
                    People.DrawAt(
                        pen,
                        x + .35f + i * .66f,
                        y + .6f,
                        .03f,
                        grain.Fork(),
                        new[] { Act.SitRead, Act.SitEat, Act.Sit, Act.Sit }[i],
                        i == 3 ? .8f : 1
                    );
            foreach (var (px, py) in new[] { (.06f, 1.12f), (2.74f, 1.12f) })
                pen.Limb("#8a5636", 5, pen.At(x + px, y + py), pen.At(x + px, y + py, 2.15f));
            pen.Box(x - .15f, y - .1f, 2.1f, x + 2.95f, y + 1.3f, 2.24f, "#e2553f", 2.3f, Hex("#f0a08a"));
            for (int i = 1; i < 8; i++)
                pen.Stroke(
                    OpenLine(pen.At(x - .15f + i * .39f, y - .1f, 2.24f), pen.At(x - .15f + i * .39f, y + 1.3f, 2.24f)),
                    pen.Darker("#f0a08a", .8f),
                    2,
                    exact: true
                );
            pen.OfferTop(pen.At(x + .9f, y + .75f, 2.24f), .8f);
        });
        stage.On(shelter, () => stage.Offer(x + 2.1f, y + .6f, 2.24f, Surface.Roof));
        Herds.Zebra(stage, x + .5f, y + 1.75f, dice, false, .85f);
        People.Add(stage, x + 1.6f, y + 1.7f, 0, dice, Act.Phone, 1, toLeft: false);
        People.Add(stage, x + 2.2f, y + 1.75f, 0, dice, Act.OnHead, 1, toLeft: false);
        stage.Stand(x + 3.15f, y + 1.6f, 0, .12f, 2.9f, halfWidth: 34, shadow: .14f, pen =>
        {
            // High enough for whoever waits behind it.
            pen.Rod("M0 2 V-152", "#8a5636", 5);
            pen.Moved(0, -40, () =>
            {
                pen.Oval(0, -122, 22, 22, "#f6c63e", 2.3f, 0);
                pen.Rect(-13, -132, 26, 17, "#7a4fb0", 3, 1.7f, 0);
                pen.Rect(-10, -129, 20, 6, "#fff6e2", 1, 0, 0);
                pen.Oval(-7, -114, 3.6f, 3.6f, "#453e50", 0, 0);
                pen.Oval(7, -114, 3.6f, 3.6f, "#453e50", 0, 0);
            });
        });
        stage.Offer(x + 1.2f, y + 1.35f, 0);
    }

    /// <summary>The hairdresser of the village. A lion has booked the whole afternoon.</summary>
    public static void Hairdresser(Stage stage, float x, float y, Dice dice)
    {
        float x1 = x + 2.3f,
            y1 = y + 1.9f;
        stage.Plot.Mark(x - .2f, y - .2f, x1 + .6f, y1 + 1.6f);
        stage.CastBox(x, y, x1, y1, 2.2f);
        var hut = stage.Add(x, y, 0, x1, y1, 3.2f, margin: 46, pen =>
        {
            pen.Box(x, y, 0, x1, y1, 2.1f, "#f0a0b4", 2.5f);
            pen.OnLeftWall(x, y1, 2.1f, () =>
            {
                pen.Flat(Rounded(0, 100, 138, 26, 0), "#7a4fb0");
                pen.Rect(14, 36, 42, 90, "#5a3a40", 2, 2.2f, 0);
                for (int i = 0; i < 6; i++)
                    pen.Line(
                        $"M{17 + i * 7} 38 q3 {20 + i % 2 * 9} 0 {46 + i % 3 * 6}",
                        new[] { "#f6c63e", "#2f8f9a", "#fffaf0" }[i % 3],
                        4
                    );
                pen.Rect(74, 38, 50, 46, pen.Theme.Night ? "#ffc56a" : "#6a5a60", 2, 2, 0);
                pen.Offer(Rounded(74, 38, 50, 46, 2), isSpare: true);
                pen.Stroke(Rounded(74, 38, 50, 46, 2), "#fffaf0", 5, exact: true);
                pen.Rect(58, 38, 14, 46, "#2f8f9a", 1, 1.9f, 0);
            });
            pen.OnRightWall(x1, y1, 2.1f, () =>
            {
                pen.Line("M42 78 L74 26 M72 78 L40 26", "#fffaf0", 7);
                pen.Stroke(Ellipse(36, 87, 10, 10), "#7a4fb0", 6, exact: true);
                pen.Stroke(Ellipse(78, 87, 10, 10), "#7a4fb0", 6, exact: true);
            });
            pen.Box(x - .2f, y - .2f, 2.1f, x1 + .2f, y1 + .25f, 2.26f, "#2f8f9a", 2.3f, Hex("#8fc8c4"));
            pen.OfferTop(pen.At(x + .5f, y + 1.5f, 2.26f), .75f);
        });
        stage.On(hut, () =>
        {
            Comb(stage, x + .7f, y + .7f, 2.26f);
            stage.Offer(x + 1.6f, y + 1.1f, 2.26f, Surface.Roof);
        });
        stage.Lamp(x + .6f, y1 + .3f, 1, 200, "#ffc56a", .3f, hut);
        Customer(stage, x + .75f, y1 + 1.5f);
        People.Add(stage, x + 1.35f, y1 + 1.3f, 0, dice, Act.Paint, 1, toLeft: true, coat: Hex("#fffaf0"));
        People.OnStool(stage, x + 2.3f, y1 + .55f, 0, dice, Act.SitRead, toLeft: true);
        People.Add(stage, x + 2.75f, y1 + .3f, 0, dice, Act.Watch, .74f, toLeft: true);
        stage.Offer(x1 + .4f, y + 1, 0);
    }

    /// <summary>A sign for everybody who cannot read, and can be seen from every giraffe.</summary>
    static void Comb(Stage stage, float x, float y, float z) => stage.Stand(x, y, z, .4f, 1.3f, halfWidth: 66, shadow: 0, pen =>
        {
            pen.Flat(Ellipse(10, -2, 58, 8), pen.Theme.ShadowColour.Fade(.28f));
            // It hangs between two posts.
            foreach (float post in new[] { -66f, 58f })
                pen.Rect(post, -82, 8, 84, "#a8643c", 2, 2, 2);
            for (int i = 0; i < 10; i++)
                pen.Rect(-50 + i * 10.4f, -50, 6, 36, "#f58fb0", 2, 1.8f, 1.5f);
            pen.Rect(-58, -76, 116, 28, "#f58fb0", 9, 2.3f, 5);
            foreach (float dot in new[] { -36f, 0f, 36f })
                pen.Oval(dot, -63, 6, 6, "#fffaf0", 1.5f, 0);
        });

    static void Customer(Stage stage, float x, float y) => stage.Stand(x, y, 0, .3f, 2.1f, halfWidth: 60, shadow: .34f, pen =>
        {
            SKColor fur = Hex("#e8b266"),
                mane = Hex("#b5703c");
            pen.Rect(-24, -40, 48, 12, "#e2485a", 4, 2.2f, 3);
            pen.Line("M0 -28 V-4 M-16 0 H16", "#8a8294", 6);
            pen.Bar(Trace("M-20 -34 Q-44 -30 -44 -10"), fur, 4);
            pen.Oval(-44, -6, 5, 7, mane, 1.5f, 0);
            pen.Limb(fur, 11, Point(-11, -34), Point(-10, -14));
            pen.Limb(fur, 11, Point(14, -34), Point(17, -14));
            pen.Shape("M-24 -28 Q-30 -66 0 -74 Q28 -66 26 -28 Q0 -18 -24 -28 Z", "#fffdf6", 2.2f, 7);
            // He would like to see himself.
            pen.OfferAmong(new(-46, -54), .56f);
            pen.Limb(fur, 9, Point(-20, -44), Point(-33, -58));
            pen.Shape("M8 -22 Q26 -20 26 -6 H10 Z M-16 -22 Q-2 -20 -2 -6 H-18 Z", fur, 2, 2);
            pen.Fill(Blob(new Dice(61), 0, -92, 32, 31, 12), mane, 2.3f, 7);
            foreach (
                var (px, py) in new[]
                {
                    (-26f, -106f),
                    (-14f, -120f),
                    (4f, -124f),
                    (21f, -114f),
                }
            )
                pen.Rect(px - 7, py - 5, 15, 10, "#f58fb0", 5, 1.7f, 1);
            pen.Oval(1, -88, 19, 18, fur, 2.1f, 3);
            pen.Oval(3, -80, 11, 8, "#fbe9cc", 1.5f, 0);
            pen.Shape("M-1 -87 H8 L3 -81 Z", "#6a4038", 1.2f, 0);
            pen.Line("M-10 -93 q4 4 8 0 M7 -93 q4 4 8 0 M-2 -76 q5 4 10 0", pen.Theme.Ink, 2.3f);
        });
}
