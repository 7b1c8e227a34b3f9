namespace Roamly.Illustration;

/// <summary>The balloons of an early morning: most are still up, one has found an elephant.</summary>
public static class Balloons
{
    /// <summary>A balloon far away, in the shape that its owner likes best.</summary>
    public static void Far(Pen pen, float x, float y, float size, int shape) => pen.Moved(x, y, size, 0, shape % 2 == 1, () =>
        {
            pen.Line("M-9 -12 L-22 -56 M9 -12 L22 -56 M-3 -12 L-6 -52 M3 -12 L6 -52", pen.Theme.Ink, 1.8f);
            foreach (var (dx, colour) in new[] { (-5f, "#e2485a"), (5f, "#2f8fb0") })
            {
                pen.Oval(dx, -13, 4.4f, 5, colour, 1.4f, 0);
                pen.Oval(dx, -20, 4, 4, "#8a5436", 1.3f, 0);
            }
            pen.Shape("M-12 -13 H12 L9 5 H-9 Z", "#c08a52", 2, 3);
            pen.Line("M-11 -6 H11 M-4 -13 V5 M4 -13 V5", "#8a5a34", 1.4f);
            if (shape == 0)
                ElephantHead(pen);
            else if (shape == 1)
                Fish(pen);
            else if (shape == 2)
                Pineapple(pen);
            else if (shape == 7)
                pen.Moved(0, 9, () => PandaHead(pen));
            else
                Striped(pen, shape);
        });

    /// <summary>Whoever flies with an elephant needs one: its trunk drips.</summary>
    public static void Umbrella(Pen pen, float x, float y, float size) => pen.Moved(x, y, size, 0, false, () =>
        {
            pen.Line("M1 -12 V-30", "#6a4a3c", 2);
            pen.Shape("M-19 -26 Q-16 -42 1 -42 Q18 -42 21 -26 Q16 -30 11 -26 Q6 -30 1 -26 Q-4 -30 -9 -26 Q-14 -30 -19 -26 Z", "#f6c63e", 1.8f, 2);
            foreach (var (dx, dy) in new[] { (15f, -49f), (24f, -40f), (27f, -24f), (-20f, -18f), (25f, -6f) })
                pen.Shape($"M{dx} {dy} q-4 6 0 8 q4 -2 0 -8 Z", "#8fdcf0", 1.1f, 0);
        });

    /// <summary>In one balloon somebody fishes. The other balloon is a fish, and has bitten.</summary>
    public static void BigCatch(Pen pen, SKPoint angler, SKPoint fish)
    {
        const float size = .84f;
        // It looks at whoever pulls it.
        pen.Moved(fish.X, fish.Y, 1, 0, true, () => Far(pen, 0, 0, size, 1));
        SKPoint mouth = new(fish.X + 79 * size, fish.Y - 98 * size),
            tip = new(angler.X - 74, angler.Y - 44);
        pen.Line($"M{tip.X} {tip.Y} Q{tip.X - 50} {tip.Y + 44} {mouth.X} {mouth.Y}", pen.Theme.Ink, 1.7f);
        pen.Line($"M{mouth.X + 3} {mouth.Y - 3} q-3 10 -10 5", "#6a6478", 2.4f);
        pen.Line($"M{angler.X - 5} {angler.Y - 13} Q{angler.X - 42} {angler.Y - 22} {tip.X} {tip.Y}", "#8a5636", 3);
        pen.Line($"M{angler.X - 6} {angler.Y - 17} l-8 2", "#8a5436", 3.4f);
    }

    /// <summary>A small plane with a long banner, which says that all is well.</summary>
    public static void Banner(Pen pen, float x, float y) => pen.Moved(x, y, () =>
        {
            pen.Line("M-38 2 L-66 4", pen.Theme.Ink, 2);
            pen.Shape(
                "M-66 -15 Q-100 -27 -134 -13 T-202 -13 T-262 -17 L-250 2 L-264 21 Q-236 9 -202 25 T-134 25 T-66 23 Z",
                "#fffaf0",
                2.2f,
                0
            );
            for (int i = 0; i < 5; i++)
                pen.Moved(-86 - i * 36, 2 + i % 2 * 5, () =>
                    pen.Shape(
                        "M0 11 Q-14 0 -9 -7 Q-3 -11 0 -4 Q3 -11 9 -7 Q14 0 0 11 Z",
                        i % 2 == 0 ? "#e2413f" : "#2f8fb0",
                        1.6f,
                        0
                    )
                );
            pen.Shape("M-42 -18 L-30 -2 L-38 6 Q-14 15 26 11 Q40 6 36 -2 Q14 -10 -22 -7 L-32 -19 Z", "#f6c63e", 2.2f, 4);
            pen.Shape("M-8 4 H20 L12 11 H-14 Z M-10 -26 H20 L16 -20 H-13 Z", "#e2553f", 2, 0);
            pen.Line("M-5 -20 V-7 M12 -20 V-7 M39 -13 V16", pen.Theme.Ink, 2.4f);
            pen.Oval(2, -12, 5, 5, "#8a5436", 1.5f, 0);
            pen.Shape("M-3 -13 q5 -8 10 0 Z", "#6a4a3c", 1.3f, 0);
        });

    /// <summary>Somebody who jumped off the mountain on purpose.</summary>
    public static void Glider(Pen pen, float x, float y, string colour) => pen.Moved(x, y, () =>
        {
            pen.Line("M-36 0 L-7 40 M36 0 L7 40 M-14 -9 L-7 40 M14 -9 L7 40", pen.Theme.Ink, 1.5f);
            pen.Shape("M-42 6 Q-30 -24 0 -24 Q30 -24 42 6 Q24 -8 0 -9 Q-24 -8 -42 6 Z", colour, 2.1f, 4);
            pen.Shape("M-16 -22 Q-8 -25 -3 -24 L-3 -9 L-12 -8 Z M16 -22 Q8 -25 3 -24 L3 -9 L12 -8 Z", "#fffaf0", 0, 0);
            // Sits in the harness as in an armchair: hands at the lines, legs stretched out.
            pen.Limb("#453e50", 4.6f, Point(1, 62), Point(10, 62), Point(17, 67));
            pen.Limb("#2f8f9a", 3.6f, Point(-4, 50), Point(-9, 46), Point(-7, 39));
            pen.Shape("M-7 50 Q0 46 6 50 L7 64 Q0 68 -7 64 Z", "#2f8f9a", 1.6f, 2);
            pen.Limb("#2f8f9a", 3.6f, Point(4, 51), Point(9, 47), Point(7, 39));
            pen.Oval(0, 42, 5.4f, 5.4f, "#8a5436", 1.5f, 0);
            pen.Shape("M-6 41 Q-6 35 0 35 Q6 35 6 41 Z", "#fff2da", 1.4f, 0);
        });

    static void PandaHead(Pen pen)
    {
        var dark = Hex("#4a4658");
        pen.Oval(-42, -168, 19, 19, dark, 2.3f, 4);
        pen.Oval(42, -168, 19, 19, dark, 2.3f, 4);
        pen.Oval(0, -122, 62, 60, "#fffaf0", 2.4f, 9);
        pen.Moved(-23, -130, 1, 24, false, () => pen.Oval(0, 0, 13, 18, dark, 0, 0));
        pen.Moved(23, -130, 1, -24, false, () => pen.Oval(0, 0, 13, 18, dark, 0, 0));
        pen.Shape("M-9 -110 H9 L0 -100 Z", dark, 1.8f, 0);
        pen.Line("M0 -100 V-93 M-12 -90 Q0 -82 12 -90", pen.Theme.Ink, 2.6f);
        foreach (float eye in new[] { -21f, 21f })
            pen.Flat(Ellipse(eye, -132, 4.6f, 6), "#fffaf0");
    }

    static void ElephantHead(Pen pen)
    {
        var hide = Hex("#a9b4d8");
        pen.Shape("M-34 -84 Q-86 -86 -92 -130 Q-92 -172 -60 -172 Q-34 -168 -30 -134 Z", hide, 2.3f, 7);
        pen.Shape("M34 -84 Q86 -86 92 -130 Q92 -172 60 -172 Q34 -168 30 -134 Z", hide, 2.3f, 7);
        pen.Shape("M-62 -112 Q-74 -126 -66 -150 M62 -112 Q74 -126 66 -150", "#f7b6c0", 2, 0);
        pen.Shape("M-24 -54 Q-52 -92 -48 -136 Q-44 -182 0 -184 Q44 -182 48 -136 Q52 -92 24 -54 Q0 -48 -24 -54 Z", hide, 2.4f, 9);
        pen.Shape("M-12 -122 Q-14 -90 -10 -66 Q-4 -50 12 -58 Q20 -66 12 -74 Q6 -74 10 -122 Z", pen.Lighter(hide), 2.2f, 3);
        pen.Line("M-10 -106 h18 M-10 -94 h17 M-9 -82 h14", pen.Darker(hide), 2);
        pen.Shape("M-24 -96 Q-34 -80 -26 -72 Q-20 -82 -16 -92 Z M24 -96 Q34 -80 26 -72 Q20 -82 16 -92 Z", "#fffaf0", 1.8f, 0);
        foreach (float eye in new[] { -22f, 22f })
        {
            pen.Oval(eye, -130, 8, 9, "#fffaf0", 1.8f, 0);
            pen.Flat(Ellipse(eye, -128, 4, 5), pen.Theme.Ink);
        }
    }

    static void Fish(Pen pen)
    {
        var skin = Hex("#ff9a4a");
        pen.Shape("M-62 -108 L-106 -146 Q-98 -108 -106 -72 Z", "#f6c63e", 2.2f, 5);
        pen.Shape("M-10 -160 Q6 -190 40 -186 L28 -154 Z", "#f6c63e", 2.2f, 4);
        var body = Trace("M-70 -108 Q-40 -168 20 -164 Q76 -154 84 -110 Q70 -62 22 -54 H-12 Q-50 -66 -70 -108 Z");
        pen.Fill(body, skin, 2.4f, 0);
        pen.Inside(body, () =>
        {
            pen.Line("M-34 -170 Q-22 -108 -34 -40 M18 -170 Q32 -108 18 -40", "#fffaf0", 17);
            pen.Line(
                "M-45 -170 Q-33 -108 -45 -40 M-23 -170 Q-11 -108 -23 -40 M7 -170 Q21 -108 7 -40 M29 -170 Q43 -108 29 -40",
                "#8a3a34",
                2.4f
            );
        });
        pen.Outline(body, skin, 2.4f);
        pen.Oval(56, -122, 9, 10, "#fffaf0", 2, 0);
        pen.Flat(Ellipse(59, -121, 4.4f, 5), pen.Theme.Ink);
        pen.Line("M82 -100 Q70 -90 60 -96", pen.Theme.Ink, 3);
    }

    static void Pineapple(Pen pen)
    {
        foreach (var (tip, top) in new[] { (-40f, -206f), (40f, -206f), (-20f, -222f), (20f, -222f), (0f, -232f) })
            pen.Shape($"M-13 -160 Q{tip * .9f - 8} -190 {tip} {top} Q{tip * .6f + 12} -186 13 -160 Z", "#5fa04a", 2, 3);
        var fruit = Trace("M-22 -54 Q-56 -88 -50 -130 Q-40 -170 0 -170 Q40 -170 50 -130 Q56 -88 22 -54 Q0 -48 -22 -54 Z");
        pen.Fill(fruit, "#f6c03e", 2.4f, 9);
        pen.Inside(fruit, () =>
        {
            for (int i = -6; i < 8; i++)
                pen.Line($"M{i * 20} -180 l90 140 M{i * 20} -180 l-90 140", "#c8803a", 2.4f);
        });
        pen.Outline(fruit, "#f6c03e", 2.4f);
    }

    static void Striped(Pen pen, int shape)
    {
        var (first, second) = shape switch
        {
            3 => (Hex("#7a4fb0"), Hex("#ffd97a")),
            4 => (Hex("#e2413f"), Hex("#fff2da")),
            5 => (Hex("#3f9a62"), Hex("#f6ead2")),
            _ => (Hex("#ef7f3f"), Hex("#5fc0b4")),
        };
        var envelope = Trace("M-18 -54 Q-62 -92 -58 -134 Q-52 -182 0 -184 Q52 -182 58 -134 Q62 -92 18 -54 Q0 -48 -18 -54 Z");
        pen.Fill(envelope, first, 2.4f, 0);
        pen.Inside(envelope, () =>
        {
            if (shape % 2 == 0)
                for (int i = 0; i < 5; i++)
                    pen.Line(
                        $"M-70 {-62 - i * 28} l14 -13 l14 13 l14 -13 l14 13 l14 -13 l14 13 l14 -13 l14 13 l14 -13 l14 13",
                        second,
                        8
                    );
            else
                pen.Shape(
                    "M0 -186 Q-40 -176 -38 -134 Q-38 -92 -12 -50 H-4 Q-20 -90 -19 -136 Q-18 -176 0 -186 Z "
                        + "M0 -186 Q40 -176 38 -134 Q38 -92 12 -50 H4 Q20 -90 19 -136 Q18 -176 0 -186 Z",
                    second,
                    1.7f,
                    0
                );
            pen.Flat(Trace("M24 -190 Q60 -130 18 -50 H80 V-190 Z"), pen.Theme.ShadowColour.Fade(.2f));
        });
        pen.Outline(envelope, first, 2.4f);
    }

    /// <summary>A balloon has come down, and somebody large walks below its cloth.</summary>
    public static void Landing(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 3.2f, y - 2.6f, x + 3.4f, y + 2.8f);
        stage.CastBox(x - 2.2f, y - 1, x + 1.6f, y + 1.2f, .7f);
        var cloth = stage.Stand(x - .2f, y, 0, .9f, 4, halfWidth: 330, shadow: 0, Cloth);
        cloth.Widen(20, 10, 20, 50);
        Basket(stage, x + 2.9f, y - 1.3f, dice);
        foreach (
            var (dx, dy, act, left, size) in new[]
            {
                (3.6f, -.4f, Act.LookUp, true, 1f),
                (2.3f, .9f, Act.Pull, false, 1),
                (2.8f, 1.3f, Act.Pull, false, 1),
                (1.1f, 2.2f, Act.Point, true, .74f),
                (.6f, 2.5f, Act.Cheer, true, 1),
                (-1.3f, 3.5f, Act.Phone, false, 1),
            }
        )
        {
            var helper = People.Add(stage, x + dx, y + dy, 0, dice, act, size, toLeft: left);
            // He stands beside the basket: nobody hides who is in it.
            if (act == Act.LookUp)
                helper.Shift(80, -12);
            // She films beside the roof of the lodge, and does not stand on its tip.
            if (act == Act.Phone)
                helper.Shift(-84, -14);
        }
        Breakfast(stage, x + 4.2f, y + .9f, dice);
        stage.Offer(x + 3.7f, y - 1.4f, 0);
        stage.Offer(x - 2.6f, y + 1.6f, 0);
    }

    static void Cloth(Pen pen)
    {
        var hide = Hex("#a08a92");
        // What has four legs below the cloth, and a trunk at its end?
        foreach (float leg in new[] { -112f, -62f, 14f, 60f })
        {
            pen.Shape($"M{leg - 17} -70 L{leg - 15} 10 Q{leg} 18 {leg + 15} 10 L{leg + 17} -70 Z", hide, 2.4f, 7);
            for (int toe = -1; toe < 2; toe++)
                pen.Oval(leg + toe * 9, 8, 4, 3.4f, "#ecd9cc", 1.3f, 0);
        }
        pen.Line("M-142 -120 Q-166 -100 -160 -62 l-4 14", pen.InkFor(hide), 5.4f);
        pen.Bar(Trace("M82 -96 C130 -92 118 -30 150 -26 Q170 -28 166 -50"), hide, 18);
        pen.Shape("M70 -88 Q92 -62 118 -68 Q104 -50 70 -68 Z", "#fdf3dc", 2, 2);
        var sheet = Trace(
            "M-300 26 Q-318 -6 -262 -18 Q-206 -24 -176 -52 Q-160 -150 -92 -190 Q-44 -214 14 -204 Q84 -196 104 -132 "
                + "Q118 -88 132 -72 Q104 -58 76 -66 Q40 -40 12 -58 Q-14 -32 -46 -42 Q-84 -24 -118 -40 Q-146 -16 -132 18 "
                + "Q-152 52 -214 54 Q-280 58 -300 26 Z"
        );
        pen.Fill(sheet, "#e2413f", 0, 0);
        pen.Inside(sheet, () =>
        {
            pen.Shape(
                "M-330 10 Q-190 -40 -150 -70 Q-130 -180 -60 -230 L-20 -230 Q-80 -150 -84 -70 Q-120 10 -250 80 H-330 Z",
                "#ffd97a",
                2,
                0
            );
            pen.Shape("M24 -230 Q6 -130 -6 -20 H44 Q56 -120 70 -230 Z", "#ffd97a", 2, 0);
            pen.Shape("M-330 70 Q-190 40 -130 -20 L-100 20 L-190 90 Z", "#2f8fb0", 2, 0);
            pen.Shape("M104 -230 Q82 -130 84 -30 H160 V-230 Z", "#2f8fb0", 2, 0);
            pen.Flat(Trace("M46 -230 Q120 -120 60 -20 H180 V-230 Z"), pen.Theme.ShadowColour.Fade(.2f));
            pen.Line(
                "M-250 4 q40 -6 66 -24 M-232 34 q50 -6 80 -34 M-104 -110 q-8 30 -4 56 M-40 -120 q-10 36 -4 66 M34 -130 q4 30 0 58",
                Hex("#7a2a3a").Fade(.55f),
                3
            );
            pen.Line("M-118 -142 q18 -36 52 -44", SKColors.White.Fade(.6f), 8);
        });
        pen.Stroke(sheet, pen.InkFor("#e2413f"), 2.8f);
        // The ears can be guessed.
        pen.Line("M44 -176 Q2 -182 0 -140 Q2 -104 32 -98", Hex("#7a2a3a").Fade(.6f), 3.4f);
        pen.OfferTop(new(-20, -200), .85f);
    }

    static void Basket(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        stage
            .Stand(x, y, 0, .4f, 1.6f, halfWidth: 90, shadow: .5f, pen =>
            {
                // It lies on its side, still tied to the cloth.
                pen.Flat(Ellipse(26, 3, 70, 15), pen.Theme.ShadowColour.Fade(.45f));
                pen.Line("M-32 -54 Q-84 -112 -152 -199 M-42 -40 Q-96 -78 -138 -161 M-42 -12 Q-98 -44 -126 -143", pen.Theme.Ink, 1.8f);
                pen.Line("M-34 -46 Q-92 -30 -154 -1 M-36 -4 Q-90 20 -144 35", pen.Theme.Ink, 2.4f);
                pen.Oval(-30, -26, 16, 30, "#6a4634", 2.3f, 0);
                // He looks out to see who is pulling.
                pen.Inside(Ellipse(-30, -26, 15, 29), () =>
                    pen.Moved(-30, 42, .9f, 0, true, () => People.Draw(pen, new Dice(seed), Act.Watch, 1))
                );
                pen.Offer(Holder.Basket, -30, 0);
                pen.Shape("M-30 -56 H34 Q50 -52 50 -26 Q50 0 34 4 H-30 Q-14 -4 -14 -26 Q-14 -50 -30 -56 Z", "#c08a52", 2.4f, 7);
                pen.Line("M-18 -42 H46 M-14 -26 H50 M-18 -10 H46 M2 -55 V3 M18 -55 V3 M34 -55 V3", "#8a5a34", 2);
                pen.OfferTop(new(18, -51), .6f);
            })
            .Widen(90, 110, 10, 20);
    }

    /// <summary>Breakfast after the flight is served at nine, whatever happens.</summary>
    static void Breakfast(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .34f, 1.1f, halfWidth: 62, shadow: .4f, pen =>
        {
            pen.Shape("M-46 -44 L-50 0 Q-34 6 -24 0 Q-8 8 4 2 Q22 8 34 0 Q44 4 50 -2 L46 -44 Z", "#fffaf0", 2.2f, 8);
            pen.Oval(0, -44, 47, 17, "#fffdf6", 2.2f, 0);
            pen.Shape("M-26 -48 V-66 Q-25 -72 -25 -80 H-18 Q-18 -72 -17 -66 V-48 Z", "#3f8a5a", 1.9f, 2);
            pen.Oval(6, -46, 12, 4.6f, "#a9dbe4", 1.6f, 0);
            pen.Shape("M-2 -48 q8 -12 16 0 Z", "#e0a050", 1.6f, 1);
            pen.Shape("M24 -60 h9 l-3 9 v7 h-3 v-7 Z M-8 -62 h8 l-3 8 v7 h-3 v-7 Z", "#f6e08a", 1.5f, 0);
        });
        People.Add(stage, x + .75f, y - .5f, 0, dice, Act.Tray, 1.02f, toLeft: true, coat: Hex("#fffaf0"));
        People.OnStool(stage, x - .5f, y + .45f, 0, dice, Act.SitEat);
    }
}
