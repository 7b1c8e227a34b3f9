namespace Roamly.Illustration;

/// <summary>Findable items: birthdays, winter and all other days with a cake.</summary>
public static class FeastItems
{
    [Item(Scale = 1.05f, Rests = true)]
    static void PartyHat(Pen pen)
    {
        var hat = Trace("M0 -40 L34 36 Q0 50 -34 36 Z");
        pen.Fill(hat, "#3fb4e8", Bold, 0);
        pen.Inside(hat, () =>
        {
            pen.Line("M-40 -10 L20 -30 M-40 14 L34 -12 M-44 38 L44 8 M-20 54 L48 30", "#ffe04a", 8);
            pen.Flat(Trace("M0 -44 L14 48 H44 V-44 Z"), Hex("#3a3a80").Fade(.22f));
        });
        pen.Outline(hat, "#3fb4e8", Bold);
        pen.Line("M-30 36 q5 8 10 3 q5 7 10 2 q5 7 10 1 q5 6 10 0 q5 5 10 -1 q6 3 10 -4", pen.InkFor("#ff6f9c"), 10);
        pen.Line("M-30 36 q5 8 10 3 q5 7 10 2 q5 7 10 1 q5 6 10 0 q5 5 10 -1 q6 3 10 -4", "#ff8fb4", 5.4f);
        pen.Oval(0, -41, 10, 9.5f, "#ff8fb4", Bold, 3);
    }

    [Item(Scale = 1.12f, Falls = true, Slants = true)]
    static void Firework(Pen pen)
    {
        pen.Moved(-8, 4, 1, 28, false, () =>
        {
            pen.Line("M0 20 V56", pen.Theme.Ink, 7);
            pen.Line("M0 20 V56", "#e0b070", 3.4f);
            var body = Trace("M-11 -22 H11 V26 H-11 Z");
            pen.Fill(body, "#8a4fd8", Bold, 0);
            pen.Inside(body, () => pen.Line("M-16 -8 L16 -22 M-16 10 L16 -4 M-16 28 L16 14", "#ffe04a", 6));
            pen.Outline(body, "#8a4fd8", Bold);
            pen.Shape("M0 -46 L17 -20 H-17 Z", "#f0508c", Bold, 4);
        });
        pen.Line(
            "M34 -46 V-36 M34 -18 V-8 M15 -27 H24 M44 -27 H53 M22 -39 L27 -34 M46 -39 L41 -34 M46 -15 L41 -20",
            "#f2a02e",
            4.6f
        );
        pen.Line("M-38 -30 v9 M-42.5 -25.5 h9 M40 26 v9 M35.5 30.5 h9", "#ff5f8c", 4);
    }

    [Item(Scale = 1.15f, Rests = true)]
    static void FirTree(Pen pen)
    {
        pen.Rect(-8, 30, 16, 14, "#8a5636", 2, Bold, 3);
        pen.Shape("M0 -12 L40 32 Q0 44 -40 32 Z", "#2f9a5a", Bold, 6);
        pen.Shape("M0 -28 L31 12 Q0 22 -31 12 Z", "#38a866", Bold, 6);
        pen.Shape("M0 -44 L21 -10 Q0 -2 -21 -10 Z", "#44b874", Bold, 5);
        pen.Shape("M0 -56 l4 8 9 1 -7 6 2 9 -8 -5 -8 5 2 -9 -7 -6 9 -1 Z", "#ffd93b", 2.4f, 0);
        foreach (
            var (x, y, colour) in new[]
            {
                (-8f, -14f, "#f0503f"),
                (10f, 4f, "#ffcf3a"),
                (-15f, 9f, "#4ab4f0"),
                (20f, 28f, "#f0503f"),
                (-4f, 26f, "#ff8fc0"),
                (-25f, 29f, "#ffcf3a"),
            }
        )
            pen.Oval(x, y, 5, 5, colour, 2, 0);
    }

    [Item(Scale = .95f)]
    static void Bauble(Pen pen)
    {
        pen.Stroke(Ellipse(0, -42, 6, 7), pen.Theme.Ink, 3.6f, exact: true);
        var ball = Ellipse(0, 8, 36, 36);
        pen.Fill(ball, "#8a4fd8", Bold, 8);
        pen.Inside(ball, () =>
        {
            pen.Line("M-40 -4 Q0 8 40 -4 M-40 20 Q0 32 40 20", "#ffd86a", 4);
            pen.Line("M-27 9 v.1 M-14 12 v.1 M0 13 v.1 M14 12 v.1 M27 9 v.1", "#fff6ea", 8);
        });
        pen.Rect(-10, -36, 20, 12, "#f7c437", 3, Bold, 3);
        pen.Shine("M-24 -6 Q-19 -17 -10 -20");
    }

    [Item(Scale = .95f)]
    static void EasterEgg(Pen pen)
    {
        var egg = Trace("M0 -46 Q24 -44 33 4 Q38 42 0 44 Q-38 42 -33 4 Q-24 -44 0 -46 Z");
        pen.Fill(egg, "#8fdcf0", Bold, 8);
        pen.Inside(egg, () =>
        {
            pen.Shape("M-40 -18 Q0 -8 40 -18 V-6 Q0 4 -40 -6 Z", "#ffe06a", 0, 0);
            pen.Line("M-40 10 l10 -9 l10 10 l10 -9 l10 9 l10 -9 l10 9 l10 -10 l10 9", "#fff8ee", 5);
            pen.Shape("M-40 18 Q0 28 40 18 V30 Q0 40 -40 30 Z", "#ff8fb8", 0, 0);
            pen.Line("M-14 -28 v.1 M0 -32 v.1 M14 -28 v.1", "#ff8fb8", 7);
        });
        pen.Outline(egg, "#8fdcf0", Bold);
        pen.Shine("M-20 -14 Q-17 -28 -9 -34");
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void Pinata(Pen pen)
    {
        var donkey = Trace(
            "M-26 -20 L-34 -48 L-22 -44 L-18 -26 Q-6 -24 -4 -6 H30 Q40 -4 40 8"
                + " V43 H26 V24 H0 V43 H-14 V10 L-20 4 L-40 6 Q-48 0 -44 -8 Z"
        );
        pen.Fill(donkey, "#ff5f9c", Bold, 0);
        pen.Inside(donkey, () =>
        {
            string[] colours = ["#ffd23c", "#ff5f9c", "#3fc4d8", "#ff8a3c", "#8ad04a", "#a06af0", "#ffd23c", "#ff5f9c"];
            for (int i = 0; i < colours.Length; i++)
            {
                float y = 36 - i * 12;
                pen.Shape(
                    $"M-54 {y - 12} H54 V{y} l-6 5 l-6 -5 l-6 5 l-6 -5 l-6 5 l-6 -5 l-6 5 l-6 -5"
                        + " l-6 5 l-6 -5 l-6 5 l-6 -5 l-6 5 l-6 -5 l-6 5 l-6 -5 l-6 5 l-6 -5 Z",
                    colours[i],
                    1.4f,
                    0
                );
            }
        });
        pen.Outline(donkey, "#c83f7c", Bold);
        pen.Line("M40 2 Q52 6 48 20", pen.Theme.Ink, 6);
        pen.Eye(-26, -10, 3.8f);
        pen.Line("M8 -8 Q4 -34 14 -52", "#8a7a6a", 3);
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Candlestick(Pen pen)
    {
        pen.Shape("M0 -52 Q13 -36 8 -27 Q0 -20 -8 -27 Q-12 -36 0 -52 Z", "#ffab2e", 2.8f, 0);
        pen.Shape("M0 -40 Q6 -32 3 -27 Q0 -25 -3 -27 Q-6 -32 0 -40 Z", "#fff2a8", 0, 0);
        pen.Rect(-9, -20, 18, 36, "#fff4e4", 3, Bold, 4);
        pen.Shape("M-9 -18 H9 V-8 Q5 0 2 -8 Q-2 -14 -5 -6 Q-8 -2 -9 -8 Z", "#ffffff", 2, 0);
        pen.Line("M0 -21 V-26", pen.Theme.Ink, 3);
        pen.Stroke(Ellipse(35, 26, 9, 9), pen.InkFor("#3f9a8a"), 11, exact: true);
        pen.Stroke(Ellipse(35, 26, 9, 9), "#4fb4a2", 5, exact: true);
        pen.Shape("M-14 12 H14 L11 26 H-11 Z", "#4fb4a2", Bold, 3);
        pen.Shape("M-40 24 H32 Q28 44 12 44 H-20 Q-36 44 -40 24 Z", "#4fb4a2", Bold, 6);
        pen.Shine("M-30 30 Q-28 36 -22 38", 3.4f);
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void Snowman(Pen pen)
    {
        pen.Line("M-24 6 L-44 -10 M-38 -6 L-46 0 M24 6 L44 -10 M38 -6 L46 0", "#6b4028", 4.4f);
        pen.Oval(0, 20, 28, 24, "#fdfdff", Bold, 8);
        pen.Oval(0, -16, 20, 19, "#fdfdff", Bold, 6);
        pen.Rect(-14, -48, 28, 20, "#4a5a98", 2, Bold, 4);
        pen.Rect(-22, -32, 44, 7, "#4a5a98", 3, Bold, 2);
        pen.Oval(-7, -17, 2.8f, 3.4f, "#2d2430", 0, 0);
        pen.Oval(7, -17, 2.8f, 3.4f, "#2d2430", 0, 0);
        pen.Shape("M-2 -14 L18 -9 L-1 -7 Z", "#f58a2e", 2.2f, 0);
        pen.Shape("M10 0 L20 20 L10 24 L4 2 Z", "#e2424a", 2.6f, 2);
        pen.Shape("M-20 -4 Q0 8 20 -4 V4 Q0 15 -20 4 Z", "#f0564e", 2.8f, 2);
        pen.Line("M-4 20 v.1 M-4 31 v.1", "#2d2430", 6);
    }

    [Item(Scale = 1.08f, Falls = true, Slants = true)]
    static void PartyHorn(Pen pen)
    {
        pen.Moved(0, 4, 1, -20, false, () =>
        {
            var tube = Trace(
                "M-14 -9 H18 Q46 -12 46 -32 Q44 -46 30 -44 Q18 -40 24 -30 Q30 -26 34 -32 L36"
                    + " -26 Q28 -16 18 -24 Q10 -40 26 -52 Q52 -54 56 -30 Q54 8 18 9 H-14 Z"
            );
            pen.Fill(tube, "#ff5f8c", Bold, 0);
            pen.Inside(tube, () =>
                pen.Line(
                    "M-4 -14 V14 M9 -14 V14 M22 -14 L26 14 M34 -18 L46 8 M40 -28 L62 -18 M40 -38 L58 -48 M28 -38 L26 -58",
                    "#ffe04a",
                    6
                )
            );
            pen.Outline(tube, "#ff5f8c", Bold);
            pen.Shape("M-50 -6 H-36 L-12 -12 V12 L-36 6 H-50 Z", "#3fb4d8", Bold, 4);
        });
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Lemonade(Pen pen)
    {
        pen.Line("M4 -20 L16 -52 H30", pen.InkFor("#f0508c"), 8);
        pen.Line("M4 -20 L16 -52 H30", "#ff6fa4", 4);
        pen.Shape("M-28 -26 H24 L18 40 Q18 44 12 44 H-16 Q-22 44 -22 40 Z", "#e4f8fa", Bold, 6);
        pen.Shape("M-25.5 -10 H21.5 L16 37 Q16 41 11 41 H-15 Q-20 41 -20 37 Z", "#ffe45a", 0, 0);
        pen.Rect(-16, -4, 14, 13, "#fffbd8", 2, 1.8f, 0);
        pen.Rect(0, 10, 13, 12, "#fffbd8", 2, 1.8f, 0);
        pen.Oval(-26, -26, 15, 15, "#f7b52e", Bold, 0);
        pen.Oval(-26, -26, 11, 11, "#fff0a0", 0, 0);
        pen.Line("M-26 -35 V-17 M-35 -26 H-17 M-32 -32 L-20 -20 M-20 -32 L-32 -20", "#f2a82e", 2.4f);
    }

    [Item(Scale = 1.02f, Falls = true)]
    static void Wreath(Pen pen)
    {
        for (int i = 0; i < 16; i++)
            pen.Moved(0, -2, 1, i * 22.5f, false, () =>
                pen.Shape("M-12 -28 Q-6 -48 10 -46 Q16 -34 6 -22 Z", i % 2 == 0 ? "#3a9a58" : "#56b46a", 2.6f, 0)
            );
        foreach (var (x, y) in new[] { (-31f, -10f), (-15f, -32f), (16f, -32f), (32f, -8f), (-27f, 16f), (27f, 18f) })
            pen.Oval(x, y, 5, 5, "#ffcf3a", 2, 0);
        pen.Shape("M-4 30 L-14 50 L-2 45 L4 34 Z M4 30 L16 50 L4 46 L-2 34 Z", "#d8303f", 2.6f, 0);
        pen.Shape("M0 30 Q-24 10 -26 26 Q-26 44 0 32 Q26 44 26 26 Q24 10 0 30 Z", "#f04450", Bold, 3);
        pen.Oval(0, 30, 6, 6, "#f04450", 2.6f, 0);
    }
}
