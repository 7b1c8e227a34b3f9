namespace Roamly.Illustration;

/// <summary>Findable items: concert, theatre and circus.</summary>
public static class StageItems
{
    [Item(Scale = 1.18f, Falls = true)]
    static void Violin(Pen pen)
    {
        pen.Moved(0, 0, 1, -30, false, () =>
        {
            pen.Rect(-4, -50, 8, 40, "#3b2430", 2, Bold, 0);
            pen.Oval(0, -51, 6.5f, 6.5f, "#7a2e22", 2.8f, 0);
            pen.Shape(
                "M0 -20 Q20 -22 18 -4 Q10 4 12 12 Q26 20 22 36 Q14 48 0 46 Q-14 48"
                    + " -22 36 Q-26 20 -12 12 Q-10 4 -18 -4 Q-20 -22 0 -20 Z",
                "#b8402a",
                Bold,
                7
            );
            pen.Rect(-4, -20, 8, 26, "#3b2430", 1, 0, 0);
            pen.Line("M-10 12 q-4 7 1 13 M10 12 q4 7 -1 13", "#5a1f1c", 3);
            pen.Shape("M-4 28 H4 L6 42 H-6 Z", "#3b2430", 0, 0);
            pen.Line("M-1.6 -46 V30 M1.6 -46 V30", "#fff0cf", 1.2f);
        });
        pen.Line("M44 -40 L14 46", pen.Theme.Ink, 6);
        pen.Line("M44 -40 L14 46", "#f0d8a0", 2.6f);
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void Piano(Pen pen)
    {
        pen.Line("M-36 24 V43 M36 24 V43 M6 18 V38", pen.Theme.Ink, 8);
        pen.Shape("M-34 -6 Q-30 -48 8 -46 Q14 -28 44 -20 L40 -2 Z", "#35406e", Bold, 6);
        pen.Shape("M-44 -4 H44 V14 H-44 Z", "#46548c", Bold, 4);
        pen.Rect(-44, 10, 88, 17, "#fffaf0", 3, Bold, 0);
        pen.Line("M-30 12 V25 M-18 12 V25 M-6 12 V25 M6 12 V25 M18 12 V25 M30 12 V25", "#b9adb8", 2);
        pen.Line("M-30 12 V18 M-18 12 V18 M6 12 V18 M18 12 V18 M30 12 V18", "#2d2430", 5);
    }

    [Item(Scale = 1.1f, Rests = true)]
    static void Accordion(Pen pen)
    {
        pen.Shape(
            "M-22 -24 L-12 -30 L-4 -23 L4 -30 L12 -23 L22 -28 L22 30 L12 26 L4 33 L-4 26 L-12 33 L-22 28 Z",
            "#fff0d4",
            Bold,
            0
        );
        pen.Line("M-12 -28 V31 M-4 -22 V25 M4 -28 V31 M12 -22 V25", "#d8484e", 3.4f);
        pen.Moved(-32, 2, 1, -8, false, () =>
        {
            pen.Rect(-14, -32, 26, 64, "#d8303c", 6, Bold, 5);
            pen.Line("M-6 -20 v.1 M4 -20 v.1 M-6 -8 v.1 M4 -8 v.1 M-6 4 v.1 M4 4 v.1 M-6 16 v.1 M4 16 v.1", "#fff6e2", 6);
        });
        pen.Moved(32, 2, 1, 8, false, () =>
        {
            pen.Rect(-12, -32, 26, 64, "#d8303c", 6, Bold, 5);
            pen.Rect(-2, -26, 13, 52, "#fffaf0", 2, 2, 0);
            pen.Line("M5 -18 H10 M5 -8 H10 M5 6 H10 M5 16 H10", "#2d2430", 4.4f);
        });
    }

    [Item(Scale = 1.15f, Falls = true)]
    static void Saxophone(Pen pen)
    {
        string pipe = "M-30 -42 Q-14 -50 -10 -36 L0 16 Q6 40 22 30 Q32 22 28 -2";
        pen.Line(pipe, pen.InkFor("#f5b52e"), 19);
        pen.Line(pipe, "#f5b52e", 12);
        pen.Line("M-32 -41 L-42 -36", pen.Theme.Ink, 9);
        pen.Shape("M18 2 L10 -16 Q28 -26 48 -16 L37 4 Z", "#f7c644", Bold, 5);
        pen.Oval(29, -17, 19, 6, "#b8741e", 2.8f, 0);
        pen.Line("M-7 -22 v.1 M-4 -8 v.1 M-1 6 v.1 M6 22 v.1", "#fff6d8", 7);
        pen.Shine("M24 12 V20", 3.4f);
    }

    [Item(Scale = 1.05f, Falls = true)]
    static void Tambourine(Pen pen)
    {
        pen.Oval(0, 2, 42, 40, "#c2703a", Bold, 5);
        pen.Oval(0, -1, 33, 31, "#fff2d4", 2.8f, 6);
        for (int i = 0; i < 6; i++)
            pen.Moved(0, 2, 1, i * 60 + 30, false, () =>
            {
                pen.Oval(0, -38, 9, 5.4f, "#ffd34a", 2.6f, 0);
                pen.Oval(0, -38, 2, 2, "#a8641e", 0, 0);
            });
        pen.Shape("M0 -18 l5 12 13 1 -10 8 4 13 -12 -7 -12 7 4 -13 -10 -8 13 -1 Z", "#2f9fb8", 0, 0);
    }

    [Item(Scale = 1.08f, Falls = true, Slants = true)]
    static void Microphone(Pen pen)
    {
        pen.Moved(0, 2, 1, 38, false, () =>
        {
            pen.Line("M0 46 Q2 58 -14 54", "#3a3450", 5);
            pen.Shape("M-11 -6 H11 L7 46 H-7 Z", "#3f4468", Bold, 4);
            pen.Rect(-14, -12, 28, 10, "#ffcf3a", 3, 2.8f, 3);
            var grid = Ellipse(0, -29, 20, 21);
            pen.Fill(grid, "#cdd6e6", Bold, 6);
            pen.Inside(grid, () =>
                pen.Line("M-24 -42 L24 -22 M-24 -30 L24 -10 M-24 -16 L24 -38 M-24 -28 L20 -50", "#8592b0", 2.4f)
            );
            pen.Rect(-3.4f, 8, 6.8f, 11, "#f0504c", 3, 1.6f, 0);
        });
    }

    [Item(Scale = 1.05f, Falls = true)]
    static void BalletShoes(Pen pen)
    {
        string ribbons =
            "M-24 -12 Q-22 -32 2 -38 M-8 -16 L2 -38 L14 -16 M28 -12 Q24 -32 2 -38 M2 -38"
            + " Q-22 -58 -22 -42 Q-20 -32 2 -38 Q24 -58 26 -42 Q24 -32 2 -38";
        pen.Line(ribbons, pen.InkFor("#ff9ec0"), 7.6f);
        pen.Line(ribbons, "#ffd0e0", 3.8f);
        foreach (float x in new[] { -16f, 20f })
            pen.Moved(x, 4, 1, x < 0 ? 12 : -8, false, () =>
            {
                pen.Shape("M-15 -14 Q-14 -26 0 -26 Q14 -26 15 -14 Q18 16 8 38 Q0 44 -8 38 Q-18 16 -15 -14 Z", "#ff9ec0", Bold, 6);
                pen.Shape("M-8 -14 Q-8 -19 0 -19 Q8 -19 8 -14 Q8 8 0 12 Q-8 8 -8 -14 Z", "#c85a88", 2.2f, 0);
            });
    }

    [Item(Rests = true)]
    static void Radio(Pen pen)
    {
        pen.Line("M22 -22 L40 -48", pen.Theme.Ink, 4.4f);
        pen.Oval(40, -48, 4, 4, "#f2503c", 2, 0);
        pen.Rect(-46, -22, 92, 60, "#f58a3c", 12, Bold, 7);
        pen.Line("M-32 40 V43 M32 40 V43", pen.Theme.Ink, 9);
        pen.Oval(-20, 8, 19, 19, "#fff2d8", 2.8f, 0);
        pen.Line("M-31 2 H-9 M-34 9 H-6 M-31 16 H-9", "#8a5a4a", 3.4f);
        pen.Rect(7, -12, 30, 14, "#fff2d8", 3, 2.4f, 0);
        pen.Line("M25 -10 V0", "#e2353f", 3.4f);
        pen.Oval(13, 18, 7, 7, "#3f8f9a", 2.6f, 2);
        pen.Oval(32, 18, 7, 7, "#3f8f9a", 2.6f, 2);
    }

    [Item(Scale = 1.02f, Falls = true)]
    static void Clapperboard(Pen pen)
    {
        pen.Rect(-42, -12, 84, 54, "#3a4468", 4, Bold, 6);
        pen.Line("M-30 14 H30 M-30 28 H2", "#fff6e2", 4.4f);
        pen.Shape("M16 22 L32 29 L16 36 Z", "#ffcf3a", 1.8f, 0);
        foreach (float turn in new[] { 0f, -17f })
            pen.Moved(-40, -11, 1, turn, false, () =>
            {
                pen.Rect(-2, -13, 84, 14, "#fffaf0", 2, Bold, 0);
                for (int x = 4; x < 76; x += 22)
                    pen.Shape($"M{x} -12 H{x + 11} L{x + 5} 0 H{x - 6} Z", "#2d2f48", 0, 0);
            });
        pen.Oval(-39, -12, 3.4f, 3.4f, "#ffcf3a", 2, 0);
    }

    [Item(Scale = 1.05f, Falls = true, Slants = true)]
    static void MagicWand(Pen pen)
    {
        pen.Line("M-38 40 L16 -14", pen.Theme.Ink, 14);
        pen.Line("M-38 40 L16 -14", "#5a3f9a", 8);
        pen.Line("M-38 40 L-32 34", "#fff6e2", 8);
        pen.Moved(20, -18, 1, 12, false, () =>
            pen.Shape("M0 -30 l8 19 21 2 -16 14 5 21 -18 -11 -18 11 5 -21 -16 -14 21 -2 Z", "#ffd93b", Bold, 6)
        );
        pen.Line("M-24 -26 v12 M-30 -20 h12 M40 20 v12 M34 26 h12", "#ff7ab0", 4.4f);
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void Spotlight(Pen pen)
    {
        pen.Line("M12 4 V30 M12 26 L-6 43 M12 26 L30 43", pen.Theme.Ink, 6.4f);
        pen.Moved(10, -12, 1, -24, false, () =>
        {
            pen.Shape("M-24 -17 L-58 -32 V32 L-24 17 Z", Hex("#fff09a").Fade(.85f), 0, 0);
            pen.Shape("M-22 -20 H16 Q30 -18 30 0 Q30 18 16 20 H-22 Z", "#3f4a78", Bold, 6);
            pen.Line("M6 -14 V14 M15 -12 V12", "#28305a", 3.4f);
            pen.Oval(-22, 0, 9, 21, "#fff4a8", Bold, 0);
        });
        pen.Oval(14, -6, 5, 5, "#f2503c", 2.4f, 0);
    }

    [Item(Falls = true)]
    static void Panpipes(Pen pen)
    {
        for (int i = 0; i < 6; i++)
        {
            float x = -42 + i * 14;
            pen.Rect(x, -32, 14, 74 - i * 10, i % 2 == 0 ? "#e8c05a" : "#d9a844", 5, Bold, 4);
            pen.Oval(x + 7, -31, 5, 3, "#5a3a30", 0, 0);
        }
        pen.Shape("M-46 -16 H46 V-4 H-46 Z", "#2fa07a", 2.8f, 3);
        pen.Line("M-38 -10 l7 -3 l7 6 l7 -6 l7 6 l7 -6 l7 6 l7 -6 l7 6 l7 -6 l7 3", "#fff0cc", 2.6f);
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Bongos(Pen pen)
    {
        foreach (var (x, wide) in new[] { (-23f, 24f), (25f, 20f) })
        {
            pen.Shape($"M{x - wide} -14 L{x - wide + 5} 38 Q{x} 48 {x + wide - 5} 38 L{x + wide} -14 Z", "#8a4fc0", Bold, 7);
            pen.Line($"M{x - wide + 3} 20 Q{x} 30 {x + wide - 3} 20", "#ffcf3a", 4.4f);
            pen.Oval(x, -14, wide, 10, "#fff2d8", Bold, 0);
            pen.Line($"M{x - wide + 1} -4 Q{x} 8 {x + wide - 1} -4", "#e4e8f2", 4);
        }
        pen.Rect(-5, 0, 12, 13, "#3a3450", 2, 2.4f, 0);
    }
}
