namespace Roamly.Illustration;

/// <summary>Findable items: what each place of the journey is known for.</summary>
public static class SouvenirItems
{
    [Item(Scale = 1.02f, Rests = true)]
    static void MokaPot(Pen pen)
    {
        pen.Rod("M20 -20 H36 Q44 -20 42 -10 L37 10", "#4a3a4e", 7);
        pen.Shape("M-18 -30 L-44 -26 L-18 -4 Z", "#c3cde0", Bold, 2);
        pen.Shape("M-25 -30 H23 L16 6 H-18 Z", "#dbe2ef", Bold, 7);
        pen.Shape("M-18 8 H16 L28 40 Q28 44 24 44 H-26 Q-30 44 -30 40 Z", "#dbe2ef", Bold, 7);
        pen.Line("M-9 -26 L-7 3 M8 -26 L6 3 M-8 13 L-12 41 M6 13 L11 41", "#97a4bf", 2.8f);
        pen.Rect(-22, 2, 42, 9, "#a9b5cc", 3, 2.8f, 3);
        pen.Shape("M-26 -29 Q-1 -46 24 -29 Z", "#c3cde0", Bold, 3);
        pen.Oval(-1, -42, 6, 5.5f, "#e8503f", 2.8f, 2);
        pen.Shine("M-17 -22 L-15 -8");
    }

    [Item(Rests = true)]
    static void SnowGlobe(Pen pen)
    {
        var glass = Ellipse(0, -8, 37, 37);
        pen.Fill(glass, "#9edcf2", Bold, 6);
        pen.Inside(glass, () =>
        {
            pen.Oval(0, 32, 50, 24, "#ffffff", 0, 0);
            pen.Shape("M-12 -34 L2 -14 H-5 L7 2 H-2 L10 16 H-34 L-22 2 H-31 L-19 -14 H-26 Z", "#2f9a62", 2.6f, 5);
            pen.Rect(10, 0, 17, 15, "#e2503f", 1, 2.4f, 4);
            pen.Shape("M6 2 L18 -11 L31 2 Z", "#ffffff", 2.4f, 2);
            pen.Line("M13 -26 v.1 M26 -16 v.1 M-30 -14 v.1 M2 -36 v.1 M-27 6 v.1 M21 -30 v.1", SKColors.White, 5);
        });
        pen.Outline(glass, "#9edcf2", Bold);
        pen.Shape("M-26 22 Q0 32 26 22 L34 38 Q34 44 28 44 H-28 Q-34 44 -34 38 Z", "#8a5ad0", Bold, 5);
        pen.Line("M-24 34 Q0 41 24 34", "#f7cf5a", 4);
        pen.Shine("M-29 -14 Q-26 -28 -14 -34");
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void MagicLamp(Pen pen)
    {
        pen.Line("M-44 -12 Q-54 -24 -42 -30 Q-28 -36 -38 -48", pen.InkFor("#b58af0"), 10);
        pen.Line("M-44 -12 Q-54 -24 -42 -30 Q-28 -36 -38 -48", "#c9a4fa", 5.6f);
        pen.Rod("M24 4 Q48 -18 48 4 Q48 22 24 22", "#e0a02c", 5);
        pen.Shape("M-10 26 H14 L22 44 H-18 Z", "#e0a02c", Bold, 4);
        pen.Shape(
            "M-50 -10 Q-44 -14 -38 -8 Q-28 4 -12 2 H26 Q40 12 24 26 Q6 34 -10 31 Q-32 26 -40 6 Q-43 -2 -50 -4 Z",
            "#f7c437",
            Bold,
            7
        );
        pen.Shape("M-12 3 Q4 -20 22 3 Q4 9 -12 3 Z", "#f7c437", Bold, 4);
        pen.Oval(5, -14, 5, 5.5f, "#e8484e", 2.6f, 2);
        pen.Line("M-22 13 Q2 22 27 13", "#b8741e", 2.8f);
        pen.Oval(4, 18, 5.5f, 5.5f, "#2fb4b0", 2.2f, 0);
        pen.Shine("M-28 9 L-18 9");
    }

    [Item(Scale = 1.08f, Falls = true)]
    static void Fan(Pen pen)
    {
        for (int i = -3; i <= 3; i++)
            pen.Moved(0, 38, 1, i * 20, false, () => pen.Rect(-3, -44, 6, 48, "#e8bc7a", 2, 2.4f, 2));
        pen.Shape(
            "M-53 4 L-47 -10 L-43 -23 L-31 -30 L-20 -41 L-7 -41 L0 -46 L7 -41 L20"
                + " -41 L31 -30 L43 -23 L47 -10 L53 4 L20 24 Q0 6 -20 24 Z",
            "#3f5fc0",
            Bold,
            0
        );
        pen.Line("M-15 20 L-43 -20 M-8 16 L-20 -38 M0 14 V-43 M8 16 L20 -38 M15 20 L43 -20", "#2b4494", 2.4f);
        foreach (var (x, y, size) in new[] { (-24f, -8f, 1f), (9f, -22f, 1.15f), (30f, 0f, .85f) })
            pen.Moved(x, y, size, 0, false, () =>
            {
                for (int i = 0; i < 5; i++)
                    pen.Oval(Turn.Sin(i * 1.257f) * 6, -Turn.Cos(i * 1.257f) * 6, 4.6f, 4.6f, "#ffc4d8", 0, 0);
                pen.Oval(0, 0, 3, 3, "#e8487c", 0, 0);
            });
        pen.Oval(0, 38, 5, 5, "#e2424a", 2.6f, 0);
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Beret(Pen pen)
    {
        pen.Moved(0, 6, 1, -9, false, () =>
        {
            pen.Line("M-2 -28 L1 -37", pen.Theme.Ink, 9);
            pen.Line("M-2 -28 L1 -37", "#e03c48", 4.4f);
            pen.Shape("M-36 12 Q-6 22 34 16 L32 31 Q-4 40 -34 26 Z", "#8e2440", Bold, 4);
            pen.Shape(
                "M-38 17 Q-50 -4 -30 -18 Q-12 -30 10 -28 Q42 -26 52 -2 Q58 20 42 25 Q30 27 30 17 Q-4 25 -38 17 Z",
                "#e03c48",
                Bold,
                8
            );
            pen.Line("M0 -24 Q-18 -14 -26 4 M4 -24 Q26 -14 34 6", "#b42a42", 2.8f);
            pen.Line("M-28 22 Q-4 31 26 26", "#c8506a", 2.8f);
        });
    }

    [Item(Scale = 1.12f, Falls = true, Slants = true)]
    static void Maraca(Pen pen)
    {
        pen.Moved(0, 0, 1, 34, false, () =>
        {
            pen.Rect(-6, 8, 12, 44, "#d9924a", 5, Bold, 4);
            var head = Ellipse(0, -18, 26, 31);
            pen.Fill(head, "#f7503c", Bold, 7);
            pen.Inside(head, () =>
            {
                pen.Shape("M-30 -34 H30 V-24 H-30 Z", "#ffd23c", 0, 0);
                pen.Shape("M-30 -24 H30 V-6 H-30 Z", "#1fa89a", 0, 0);
                pen.Line("M-30 -9 L-22 -20 L-14 -9 L-6 -20 L2 -9 L10 -20 L18 -9 L26 -20 L32 -12", "#fff6dc", 4);
                pen.Shape("M-30 -6 H30 V3 H-30 Z", "#ffd23c", 0, 0);
            });
            pen.Outline(head, "#f7503c", Bold);
            pen.Rect(-9, 8, 18, 8, "#fff0d0", 3, 2.8f, 2);
            pen.Shine("M-14 -38 Q-9 -43 -3 -43");
        });
    }

    [Item(Scale = 1.12f, Falls = true)]
    static void CuckooClock(Pen pen)
    {
        pen.Line("M-10 22 V36 M11 22 V30", pen.Theme.Ink, 2.6f);
        pen.Oval(-10, 38, 5, 8, "#6b7f3a", 2.6f, 2);
        pen.Oval(11, 33, 5, 8, "#6b7f3a", 2.6f, 2);
        pen.Shape("M0 -42 L31 -14 V24 H-31 V-14 Z", "#b8703f", Bold, 7);
        pen.Shape("M0 -53 L46 -13 L37 -3 L0 -36 L-37 -3 L-46 -13 Z", "#6d3d2c", Bold, 3);
        pen.Oval(0, 9, 13.5f, 13.5f, "#fff4dc", 2.8f, 0);
        pen.Line("M0 9 V0 M0 9 L6 12", "#3b2430", 3.4f);
        pen.Shape("M-10 -7 V-18 Q0 -29 10 -18 V-7 Z", "#3b2430", 2.4f, 0);
        pen.Oval(0, -15, 8.5f, 8, "#ffd23c", 2.6f, 3);
        pen.Shape("M6 -18 L19 -13 L6 -9 Z", "#f0603c", 2.2f, 0);
        pen.Oval(2, -17, 1.9f, 2.3f, "#2d2430", 0, 0);
        foreach (int side in new[] { -1, 1 })
            pen.Shape($"M{side * 22} 22 Q{side * 22} 6 {side * 34} 4 Q{side * 40} 16 {side * 22} 22 Z", "#5fa84a", 2.6f, 2);
    }

    [Item(Scale = 1.22f, Falls = true)]
    static void Sitar(Pen pen)
    {
        pen.Moved(-2, 1, .93f, 12, false, () =>
        {
            pen.Oval(-9, -36, 11, 10, "#f2a23c", 2.8f, 4);
            pen.Line("M-10 -51 H10 M-10 -43 H10 M-10 -22 H-4 M-10 -13 H-4", pen.Theme.Ink, 6);
            pen.Line("M-10 -51 H10 M-10 -43 H10 M-10 -22 H-4 M-10 -13 H-4", "#fff0d0", 2.6f);
            pen.Rect(-6.5f, -58, 13, 74, "#8e2448", 3, Bold, 3);
            for (int y = -34; y < 10; y += 8)
                pen.Line($"M-5 {y} H5", "#f7cf5a", 2.4f);
            pen.Shape("M0 6 Q16 8 23 26 Q26 50 0 51 Q-26 50 -23 26 Q-16 8 0 6 Z", "#c8305c", Bold, 7);
            pen.Shape("M0 13 Q11 15 16 28 Q17 42 0 43 Q-17 42 -16 28 Q-11 15 0 13 Z", "#f7b04a", 2.2f, 0);
            pen.Rect(-9, 31, 18, 4.6f, "#fff6e2", 1, 1.6f, 0);
            pen.Line("M-2.4 -50 V32 M2.4 -50 V32", "#fff6e2", 1.4f);
        });
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Lyre(Pen pen)
    {
        pen.Line("M-12 -24 V22 M-4 -24 V24 M4 -24 V24 M12 -24 V22", "#7a5a6a", 2.6f);
        pen.Shape("M-22 20 Q0 28 22 20 L14 36 H22 V44 H-22 V36 H-14 Z", "#e9a628", Bold, 5);
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                string arm = "M10 29 Q42 24 34 -4 Q24 -26 32 -38 Q42 -48 47 -38 Q48 -30 40 -31";
                pen.Line(arm, pen.InkFor("#f7c437"), 14);
                pen.Line(arm, "#f7c437", 7.6f);
            });
        pen.Rect(-30, -29, 60, 9, "#fff0c4", 4, 2.8f, 3);
        pen.Oval(0, 31, 5, 5, "#3fa0d8", 2.2f, 0);
        pen.Shine("M-35 8 Q-33 16 -28 20", 3.4f);
    }

    /// <summary>A lion for the carnival: its empty eyes tell that nobody is behind it.</summary>
    [Item(Scale = 1.1f, Falls = true)]
    static void Mask(Pen pen)
    {
        pen.Line("M-34 -4 Q-52 4 -46 18 T-50 36 M34 -4 Q52 4 46 18 T50 36", pen.InkFor("#2fb0a0"), 8);
        pen.Line("M-34 -4 Q-52 4 -46 18 T-50 36 M34 -4 Q52 4 46 18 T50 36", "#3fc8b4", 4.4f);
        for (int i = 0; i < 12; i++)
            pen.Moved(0, -3, 1, i * 30 + 15, false, () => pen.Oval(0, -32, 11, 13, i % 2 == 0 ? "#e8702c" : "#c8502a", 2.8f, 0));
        pen.Oval(-23, -29, 9, 9, "#ffc84a", 2.8f, 0);
        pen.Oval(23, -29, 9, 9, "#ffc84a", 2.8f, 0);
        pen.Oval(0, -2, 32, 31, "#ffc84a", Bold, 6);
        pen.Oval(0, 14, 17, 12, "#fff2d4", 0, 0);
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () => pen.Shape("M6 -5 Q12 -18 25 -11 Q22 2 11 1 Q6 0 6 -5 Z", "#3b2430", 2.4f, 0));
        pen.Shape("M-8 5 H8 Q5 13 0 14 Q-5 13 -8 5 Z", "#8e3a34", 2, 0);
        pen.Line("M0 13 V18 Q-5 24 -10 19 M0 18 Q5 24 10 19", "#8e3a34", 3);
    }

    [Item(Rests = true)]
    static void Vase(Pen pen)
    {
        var body = Trace("M-15 -40 Q-8 -26 -14 -18 Q-36 -4 -32 16 Q-28 34 -16 44 H16 Q28 34 32 16 Q36 -4 14 -18 Q8 -26 15 -40 Z");
        pen.Fill(body, "#fdfbff", Bold, 8);
        pen.Inside(body, () =>
        {
            pen.Line("M-40 -13 H40 M-40 34 H40", "#2f5fc8", 4);
            pen.Line("M-20 28 Q-14 12 0 10 Q14 12 20 28", "#2f5fc8", 3.4f);
            pen.Shape("M-26 10 Q-16 8 -15 18 Q-25 20 -26 10 Z M26 10 Q16 8 15 18 Q25 20 26 10 Z", "#5f8fe8", 0, 0);
        });
        for (int i = 0; i < 6; i++)
            pen.Oval(Turn.Sin(i * 1.047f) * 8, 8 - Turn.Cos(i * 1.047f) * 8, 5, 5, "#2f5fc8", 0, 0);
        pen.Oval(0, 8, 4.6f, 4.6f, "#ffd23c", 0, 0);
        pen.Oval(0, -40, 16, 5, "#2f4a8c", Bold, 0);
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Coconut(Pen pen)
    {
        // Cut open and turned to us: what is white tells it from those on the palms.
        pen.Oval(17, 20, 25, 24, "#8a5636", Bold, 7);
        pen.Line("M34 8 l5 -4 M38 22 l6 1 M32 34 l5 4", "#c08a5a", 3);
        pen.Oval(-8, -8, 36, 37, "#8a5636", Bold, 6);
        pen.Line("M-36 14 l-5 4 M-22 26 l-3 6", "#c08a5a", 3);
        pen.Oval(-7, -10, 29, 30, "#fffdf6", 2.4f, 0);
        pen.Oval(-6, -8, 17, 18, "#cfe3ec", 2, 0);
        pen.Line("M-16 -14 q4 -8 12 -8", "#ffffff", 3.4f);
    }
}
