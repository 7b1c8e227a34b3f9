namespace Roamly.Illustration;

/// <summary>Findable items: who lives behind the house, and what a pet needs.</summary>
public static class MeadowItems
{
    [Item(Scale = 1.05f, Rests = true)]
    static void Squirrel(Pen pen)
    {
        pen.Shape("M6 42 Q50 46 47 4 Q46 -34 20 -38 Q2 -36 8 -20 Q24 -22 22 0 Q20 18 4 26 Z", "#8e3a22", Bold, 7);
        pen.Shape("M-26 44 Q-36 18 -18 4 H4 Q22 18 12 44 Z", "#b4502c", Bold, 5);
        pen.Oval(-9, 28, 11, 14, "#ffe6c4", 0, 0);
        pen.Shape("M-28 -24 L-30 -46 L-14 -32 Z M8 -24 L8 -46 L-6 -32 Z", "#8e3a22", Bold, 0);
        pen.Oval(-11, -14, 22, 18, "#b4502c", Bold, 5);
        pen.Oval(-11, -6, 10, 7.5f, "#ffe6c4", 0, 0);
        pen.Eyes(-11, -17, 10, 3.8f);
        pen.Muzzle(-11, -9, "#4a2a30");
        pen.Oval(-10, 22, 7, 8, "#e8b058", 2.4f, 2);
        pen.Shape("M-19 19 Q-10 8 -1 19 Z", "#7e5030", 2.4f, 0);
        pen.Line("M-24 16 L-17 22 M4 16 L-3 22", pen.InkFor("#b4502c"), 9);
        pen.Line("M-24 16 L-17 22 M4 16 L-3 22", "#b4502c", 5);
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Fox(Pen pen)
    {
        pen.Shape("M8 42 Q22 36 26 16 Q30 -2 46 -4 Q56 24 38 38 Q28 46 8 44 Z", "#f07a2c", Bold, 4);
        pen.Shape("M46 -4 Q54 6 50 20 Q42 18 36 8 Q38 -3 46 -4 Z", "#fff8ee", 2.4f, 0);
        pen.Shape("M-24 44 Q-28 12 -10 0 H6 Q22 12 20 44 Z", "#f07a2c", Bold, 5);
        pen.Shape("M-2 4 Q12 12 8 32 L-2 42 L-12 32 Q-16 12 -2 4 Z", "#fff8ee", 0, 0);
        pen.Shape("M-34 -20 L-32 -50 L-12 -34 Z M30 -20 L28 -50 L8 -34 Z", "#f07a2c", Bold, 2);
        pen.Shape("M-28 -30 L-28 -42 L-19 -34 Z M24 -30 L24 -42 L15 -34 Z", "#5a3038", 0, 0);
        pen.Shape("M-42 -10 Q-32 -36 -2 -36 Q28 -36 38 -10 Q20 6 -2 12 Q-24 6 -42 -10 Z", "#f68a3a", Bold, 5);
        pen.Shape("M-39 -9 Q-22 -18 -10 -6 L-2 11 Q-24 5 -39 -9 Z M35 -9 Q18 -18 6 -6 L-2 11 Q20 5 35 -9 Z", "#fff8ee", 0, 0);
        pen.Eyes(-2, -15, 13, 4);
        pen.Oval(-2, 7, 5.4f, 4.4f, "#2d2430", 0, 0);
        pen.Line("M-14 34 V43 M10 34 V43", "#5a3038", 6);
    }

    [Item(Rests = true)]
    static void Robin(Pen pen)
    {
        pen.Line("M-6 34 V43 H-14 M8 34 V43 H0", "#5a3a38", 4);
        pen.Shape("M18 4 L50 8 L46 20 L20 24 Z", "#7a5c4a", Bold, 3);
        pen.Shape("M-36 -10 Q-34 -40 -8 -40 Q14 -40 20 -18 Q36 -2 30 16 Q20 38 -4 38 Q-34 36 -36 -10 Z", "#96745a", Bold, 7);
        pen.Shape("M-36 -12 Q-34 -30 -18 -26 Q-2 -20 0 0 Q4 22 -8 30 Q-34 30 -36 -12 Z", "#f2603a", 0, 0);
        pen.Shape("M-8 30 Q6 26 10 36 Q0 39 -12 37 Z", "#fff0dc", 0, 0);
        pen.Shape("M4 -4 Q32 0 32 16 Q18 26 6 18 Q0 8 4 -4 Z", "#7a5c4a", 2.8f, 3);
        pen.Shape("M-34 -22 L-49 -15 L-35 -10 Z", "#f2b83a", 2.4f, 0);
        pen.Eye(-18, -23, 4.2f);
    }

    [Item(Scale = .95f, Rests = true)]
    static void Spider(Pen pen)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 4, 1, 0, left, () =>
                pen.Line("M18 -12 Q34 -32 44 -18 M22 -2 Q40 -16 50 2 M22 8 Q40 2 46 22 M16 16 Q32 18 32 38", pen.Theme.Ink, 5.4f)
            );
        pen.Oval(0, 6, 29, 28, "#5b4a86", Bold, 8);
        pen.Oval(-10, -1, 8.5f, 9.5f, SKColors.White, 2.2f, 0);
        pen.Oval(10, -1, 8.5f, 9.5f, SKColors.White, 2.2f, 0);
        pen.Oval(-8, 1, 4, 4.8f, "#2d2430", 0, 0);
        pen.Oval(8, 1, 4, 4.8f, "#2d2430", 0, 0);
        pen.Line("M-9 17 Q0 25 9 17", "#f7d2e4", 3);
    }

    [Item(Scale = 1.15f, Flies = true)]
    static void Dragonfly(Pen pen)
    {
        pen.Moved(0, 0, 1, 38, false, () =>
        {
            foreach (bool left in new[] { false, true })
                pen.Moved(0, 0, 1, 0, left, () =>
                {
                    pen.Shape("M3 -18 Q26 -40 50 -30 Q54 -18 34 -13 Q16 -10 3 -14 Z", "#c8f2ee", 2.8f, 3);
                    pen.Shape("M3 -10 Q28 -12 46 4 Q46 14 30 10 Q12 6 3 -6 Z", "#aee6e4", 2.8f, 3);
                });
            pen.Line("M0 -12 V46", pen.InkFor("#1fa88c"), 13);
            pen.Line("M0 -12 V46", "#27bc9c", 7.4f);
            pen.Line("M-3 8 H3 M-3 18 H3 M-3 28 H3 M-3 38 H3", "#0f6a64", 3);
            pen.Oval(0, -12, 8, 12, "#27bc9c", 2.8f, 3);
            pen.Oval(-6, -28, 7, 7.5f, "#f0603c", 2.8f, 2);
            pen.Oval(6, -28, 7, 7.5f, "#f0603c", 2.8f, 2);
        });
    }

    [Item(Rests = true)]
    static void Mole(Pen pen)
    {
        pen.Shape("M-26 30 Q-32 -36 0 -38 Q32 -36 26 30 Z", "#5f6484", Bold, 8);
        pen.Eyes(0, -14, 10, 3);
        pen.Oval(0, -2, 14, 9, "#8388a8", 0, 0);
        pen.Oval(0, -7, 7, 5.4f, "#ff86a4", 2.4f, 2);
        pen.Line("M-6 3 Q0 7 6 3", pen.Theme.Ink, 2.4f);
        pen.Shape("M-50 44 Q-42 16 -24 20 Q-12 12 0 20 Q14 12 26 20 Q44 18 50 44 Z", "#9a6238", Bold, 6);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Oval(side * 22, 17, 10, 8, "#ffa0b4", 2.8f, 2);
            pen.Line($"M{side * 18} 20 V25 M{side * 23} 21 V26 M{side * 28} 19 V24", "#fff4ec", 3);
        }
        pen.Line("M-28 34 v.1 M-6 32 v.1 M14 37 v.1 M34 33 v.1", "#6b4028", 6);
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void Swan(Pen pen)
    {
        pen.Shape(
            "M-30 16 Q-42 -4 -30 -22 Q-24 -32 -30 -36 Q-40 -36 -40 -26 L-45 -26 Q-48 -48 -28 -48 Q-8 -44 -16 -20 Q-22 -4 -8 4 Z",
            "#ffffff",
            Bold,
            3
        );
        pen.Shape("M-36 12 Q-30 -2 -8 6 Q10 -16 50 -14 Q52 26 22 38 Q-34 46 -36 12 Z", "#ffffff", Bold, 8);
        pen.Line("M2 12 Q18 -2 40 -4 M6 22 Q24 14 42 8", "#b9b4d0", 3.4f);
        pen.Shape("M-42 -38 Q-52 -32 -55 -20 Q-44 -20 -36 -28 Z", "#f58a2e", 2.8f, 2);
        pen.Line("M-41 -36 L-37 -29", "#2d2430", 4);
        pen.Oval(-29, -38, 2.6f, 3, "#2d2430", 0, 0);
    }

    [Item(Rests = true)]
    static void WormApple(Pen pen)
    {
        pen.Line("M-2 -20 Q-2 -34 -10 -42", "#6b4028", 5);
        pen.Shape(
            "M-2 -18 Q-16 -28 -30 -20 Q-48 -4 -38 22 Q-26 46 -2 42 Q22 46 34 22 Q44 -4 26 -20 Q12 -28 -2 -18 Z",
            "#8fd03c",
            Bold,
            8
        );
        pen.Shape("M-4 -28 Q-24 -26 -34 -40 Q-16 -48 -4 -28 Z", "#3f9a52", 2.8f, 2);
        pen.Oval(16, 8, 11, 10, "#4f7a1e", 2.4f, 0);
        string worm = "M14 8 Q32 4 32 -14 Q32 -28 40 -32";
        pen.Line(worm, pen.InkFor("#ff8fa8"), 19);
        pen.Line(worm, "#ff9fb4", 12.4f);
        pen.Line("M27 -1 l7 5 M26 -12 l11 1", "#e0607c", 2.6f);
        pen.Eye(38, -34, 3);
        pen.Eye(45, -32, 2.6f);
    }

    [Item(Rests = true)]
    static void Beehive(Pen pen)
    {
        foreach (var (y, wide) in new[] { (34f, 38f), (19f, 41f), (4f, 38f), (-11f, 32f), (-26f, 22f) })
            pen.Rect(-wide, y - 9, wide * 2, 18, "#f2b848", 9, Bold, 5);
        pen.Oval(0, -38, 9, 6.5f, "#f2b848", Bold, 2);
        pen.Shape("M-12 43 V28 Q0 12 12 28 V43 Z", "#5a3430", 2.6f, 0);
        pen.Oval(28, -28, 10, 7.5f, "#ffd93b", 2.6f, 0);
        pen.Line("M26 -33 V-23 M32 -32 V-24", "#3b2430", 3);
        pen.Oval(25, -39, 5, 6.5f, "#e4f6ff", 2, 0);
        pen.Oval(33, -38, 4.4f, 6, "#e4f6ff", 2, 0);
    }

    [Item(Lies = true, Slants = true)]
    static void Bone(Pen pen)
    {
        pen.Moved(0, 2, 1, -34, false, () =>
        {
            pen.Shape(
                "M-26 -9 Q-24 -26 -38 -24 Q-50 -20 -46 -8 Q-54 0 -46 8 Q-50 22 -38 24 Q-24 26 -26 9"
                    + " H26 Q24 26 38 24 Q50 22 46 8 Q54 0 46 -8 Q50 -20 38 -24 Q24 -26 26 -9 Z",
                "#fff2da",
                Bold,
                6
            );
            pen.Line("M-14 -2 H10", "#d9c4a4", 3.4f);
        });
    }

    [Item(Scale = 1.1f, Rests = true)]
    static void Kennel(Pen pen)
    {
        pen.Shape("M-32 -12 L0 -38 L32 -12 V44 H-32 Z", "#f2a04a", Bold, 7);
        pen.Line("M-30 4 H30 M-30 18 H30 M-30 32 H30", "#c8742a", 2.4f);
        pen.Shape("M-18 44 V16 Q0 -8 18 16 V44 Z", "#4a2a34", Bold, 0);
        pen.Shape("M0 -50 L46 -14 L38 -4 L0 -33 L-38 -4 L-46 -14 Z", "#3f9a5c", Bold, 4);
        pen.Shape(
            "M-8 -12 q-5 -3 -3 -6 q3 -2 5 1 h12 q2 -3 5 -1 q2 3 -3 6 q5 3 3 6 q-3 2 -5 -1 h-12 q-2 3 -5 1 q-2 -3 3 -6 Z",
            "#fff6e2",
            1.8f,
            0
        );
    }

    [Item(Rests = true)]
    static void WoolBall(Pen pen)
    {
        foreach (var (line, top) in new[] { ("M-34 -42 L20 30", (-34f, -42f)), ("M32 -44 L-16 30", (32f, -44f)) })
        {
            pen.Line(line, pen.Theme.Ink, 7.4f);
            pen.Line(line, "#f0c04a", 3.6f);
            pen.Oval(top.Item1, top.Item2, 5, 5, "#3fb4b0", 2.4f, 0);
        }
        pen.Line("M20 38 Q38 48 50 36", pen.InkFor("#ec4a54"), 7);
        pen.Line("M20 38 Q38 48 50 36", "#f05a60", 3.6f);
        var ball = Ellipse(0, 12, 33, 32);
        pen.Fill(ball, "#f05a60", Bold, 8);
        pen.Inside(ball, () =>
            pen.Line(
                "M-34 4 Q-8 -22 22 -14 M-34 16 Q-6 -12 30 -4 M-30 28 Q-4 0 34 6 M-14"
                    + " 44 Q-18 22 6 12 M0 46 Q-4 30 18 20 M14 44 Q12 34 30 26",
                "#b02c40",
                3.4f
            )
        );
    }

    [Item(Scale = 1.15f, Flies = true)]
    static void Bat(Pen pen)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                pen.Shape("M8 -6 Q18 -30 36 -32 Q54 -14 53 16 Q44 6 36 16 Q28 8 22 22 Q14 14 8 20 Z", "#8a5f7e", Bold, 5);
                pen.Line("M34 -26 L36 12 M28 -20 L22 16", "#643f5c", 2.6f);
                pen.Shape("M4 -24 L18 -42 L20 -16 Z", "#a8789a", Bold, 0);
            });
        pen.Shape("M0 -28 Q22 -28 20 -4 Q18 28 0 34 Q-18 28 -20 -4 Q-22 -28 0 -28 Z", "#a8789a", Bold, 7);
        pen.Eyes(0, -9, 8, 3.8f);
        pen.Line("M-8 3 Q0 10 8 3", pen.Theme.Ink, 2.6f);
        pen.Shape("M-6 5 L-2 6 L-4 12 Z M6 5 L2 6 L4 12 Z", "#ffffff", 1.4f, 0);
    }

    /// <summary>It has just been to the flower bed.</summary>
    [Item(Scale = 1.15f, Rests = true)]
    static void Deer(Pen pen)
    {
        string antlers = "M-10 -28 Q-16 -40 -28 -44 M-14 -36 L-12 -50 M10 -28 Q16 -40 28 -44 M14 -36 L12 -50";
        pen.Line(antlers, pen.InkFor("#8a5a3a"), 9);
        pen.Line(antlers, "#b08050", 4.6f);
        pen.Shape("M-22 44 Q-30 14 -12 2 H12 Q30 14 22 44 Z", "#cf9050", Bold, 7);
        pen.Shape("M0 8 Q12 16 9 42 H-9 Q-12 16 0 8 Z", "#fff0d4", 0, 0);
        pen.Line("M-17 20 v.1 M-18 32 v.1 M17 20 v.1 M18 32 v.1", "#fff0d4", 6);
        pen.Shape("M-14 -18 Q-36 -30 -42 -18 Q-34 -6 -14 -8 Z M14 -18 Q36 -30 42 -18 Q34 -6 14 -8 Z", "#cf9050", Bold, 3);
        pen.Shape("M0 -32 Q20 -32 19 -12 Q14 14 0 15 Q-14 14 -19 -12 Q-20 -32 0 -32 Z", "#dda062", Bold, 5);
        pen.Oval(0, 5, 9.5f, 8, "#fff0d4", 0, 0);
        pen.Eyes(0, -12, 10, 4);
        pen.Oval(0, 2, 5, 4, "#4a2a30", 0, 0);
        pen.Line("M-12 12 L18 9", "#3f9a52", 4);
        pen.Oval(22, 8, 9, 8.5f, "#f03f6c", 2.8f, 2);
        pen.Line("M18 8 Q22 2 26 7 Q25 12 21 10", "#a81f48", 2.2f);
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void Mallard(Pen pen)
    {
        pen.Line("M-6 34 V43 H-16 M10 34 V43 H0", "#f58a2e", 4.6f);
        pen.Shape("M-26 8 Q-22 -6 -4 0 Q18 2 50 -12 Q54 38 8 38 Q-28 36 -26 8 Z", "#a98a70", Bold, 7);
        pen.Shape("M-26 8 Q-22 -4 -10 0 Q4 14 -8 34 Q-28 30 -26 8 Z", "#7a4a3a", 0, 0);
        pen.Shape("M2 10 Q24 14 42 2 Q40 26 16 28 Q4 26 2 10 Z", "#c8b09a", 2.8f, 3);
        pen.Shape("M22 26 Q36 20 40 8 L42 4 Q42 20 30 27 Z", "#4a7ae0", 1.6f, 0);
        pen.Shape("M-40 -22 L-54 -14 Q-50 -8 -38 -10 Z", "#ffc52e", 2.8f, 2);
        pen.Shape("M-28 6 Q-28 -2 -34 -6 Q-46 -22 -34 -36 Q-18 -46 -8 -32 Q0 -16 -8 4 Z", "#1f9a62", Bold, 6);
        pen.Line("M-28 2 Q-18 8 -8 2", "#ffffff", 5);
        pen.Eye(-25, -24, 3.6f);
        pen.Shine("M-16 -32 Q-12 -28 -11 -22", 3.4f);
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void Grasshopper(Pen pen)
    {
        pen.Line("M-34 -10 Q-40 -34 -22 -44 M-28 -12 Q-26 -34 -8 -40", pen.Theme.Ink, 3);
        pen.Line("M-20 24 L-26 43 M-4 26 L-8 43", pen.Theme.Ink, 5);
        pen.Shape("M-26 4 Q-10 -8 14 0 Q40 8 52 24 Q20 36 -22 26 Z", "#b8dc3c", Bold, 5);
        pen.Shape("M-18 0 Q12 -14 50 16 Q18 18 -14 12 Z", "#78b82c", 2.8f, 3);
        pen.Shape("M-30 -18 Q-14 -18 -14 4 Q-14 26 -28 26 Q-46 22 -46 4 Q-46 -14 -30 -18 Z", "#c8ea4c", Bold, 5);
        string leg = "M4 22 L26 -26 L40 42";
        pen.Line(leg, pen.InkFor("#8ccc34"), 12);
        pen.Line(leg, "#9cd83c", 6.4f);
        pen.Eye(-34, -2, 5);
        pen.Line("M-42 14 Q-36 19 -29 15", pen.Theme.Ink, 2.6f);
    }
}
