namespace Roamly.Illustration;

/// <summary>Findable items: school and desk.</summary>
public static class DeskItems
{
    [Item(Lies = true)]
    static void SetSquare(Pen pen)
    {
        pen.Shape("M-40 -42 L46 40 H-40 Z M-20 4 V21 H-2 Z", "#8fe0a0", Bold, 0);
        pen.Line(
            "M-40 -26 h7 M-40 -14 h11 M-40 -2 h7 M-40 10 h11 M-40 22 h7 M-26"
                + " 40 v-7 M-14 40 v-11 M-2 40 v-7 M10 40 v-11 M22 40 v-7",
            "#2a7a58",
            3
        );
        pen.Line("M-32 -26 L28 31", SKColors.White.Fade(.8f), 3.6f);
    }

    [Item(Scale = 1.1f, Rests = true)]
    static void DeskLamp(Pen pen)
    {
        pen.Line("M-16 36 L-30 -4 L2 -36", pen.InkFor("#e8503f"), 10.4f);
        pen.Line("M-16 36 L-30 -4 L2 -36", "#f0705a", 5);
        pen.Oval(-30, -4, 6, 6, "#ffcf3a", 2.8f, 0);
        pen.Shape("M-42 44 Q-40 32 -16 32 Q8 32 10 44 Z", "#e8503f", Bold, 4);
        pen.Moved(16, -28, 1, -22, false, () =>
        {
            pen.Shape("M-20 16 H20 L30 56 L-14 74 Z", Hex("#fff09a").Fade(.85f), 0, 0);
            pen.Oval(0, 17, 12, 8, "#fff6c0", 2.8f, 0);
            pen.Shape("M-10 -16 H10 Q24 0 26 16 H-26 Q-24 0 -10 -16 Z", "#e8503f", Bold, 6);
        });
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Abacus(Pen pen)
    {
        pen.Rect(-44, -42, 88, 85, "#c8823f", 6, Bold, 5);
        pen.Rect(-34, -32, 68, 65, "#fff4dc", 2, 2.8f, 0);
        int row = 0;
        foreach (var (colour, left) in new[] { ("#f0503f", 4), ("#2f9fd8", 2), ("#ffc52e", 3), ("#3fb062", 1) })
        {
            float y = -23 + row++ * 16;
            pen.Line($"M-33 {y} H33", "#8a7a8a", 2.6f);
            for (int i = 0; i < 5; i++)
                pen.Oval(i < left ? -27 + i * 10 : 27 - (4 - i) * 10, y, 5.6f, 6.8f, colour, 2.2f, 0);
        }
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Microscope(Pen pen)
    {
        string arm = "M8 -22 Q44 -8 36 16 Q30 32 8 34";
        pen.Line(arm, pen.InkFor("#4a6ab8"), 17);
        pen.Line(arm, "#5f82d0", 10.4f);
        pen.Rect(-36, 10, 46, 9, "#3a4468", 3, 2.8f, 0);
        pen.Shape("M-36 44 Q-36 30 -20 30 H30 Q42 30 42 44 Z", "#5f82d0", Bold, 5);
        pen.Moved(-4, -16, 1, 18, false, () =>
        {
            pen.Rect(-6, 14, 12, 14, "#b8c4da", 2, 2.8f, 2);
            pen.Rect(-11, -20, 22, 36, "#fffaf2", 4, Bold, 5);
            pen.Rect(-8, -34, 16, 15, "#3a4468", 3, Bold, 2);
            pen.Rect(-11, -2, 22, 7, "#ffcf3a", 1, 2.4f, 0);
        });
        pen.Oval(33, 12, 7, 7, "#ffcf3a", 2.8f, 0);
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Typewriter(Pen pen)
    {
        pen.Rect(-24, -46, 48, 40, "#fffdf6", 2, Bold, 4);
        pen.Line("M-15 -36 H14 M-15 -28 H8 M-15 -20 H12", "#a99aa8", 3);
        pen.Rect(-44, -14, 88, 13, "#3a3a58", 6, Bold, 3);
        pen.Shape("M-34 -4 H34 L46 36 Q46 44 38 44 H-38 Q-46 44 -46 36 Z", "#f59ab0", Bold, 7);
        pen.Line(
            "M-26 10 v.1 M-13 10 v.1 M0 10 v.1 M13 10 v.1 M26 10 v.1 M-31 22 v.1"
                + " M-18 22 v.1 M-6 22 v.1 M6 22 v.1 M18 22 v.1 M31 22 v.1",
            "#5a2f4c",
            9
        );
        pen.Line(
            "M-26 9 v.1 M-13 9 v.1 M0 9 v.1 M13 9 v.1 M26 9 v.1 M-31 21 v.1"
                + " M-18 21 v.1 M-6 21 v.1 M6 21 v.1 M18 21 v.1 M31 21 v.1",
            "#fff6ea",
            6
        );
        pen.Line("M-16 34 H16", "#fff6ea", 5);
    }

    [Item(Rests = true)]
    static void LabFlask(Pen pen)
    {
        pen.Shape("M-10 -38 H10 V-12 L37 34 Q40 44 30 44 H-30 Q-40 44 -37 34 L-10 -12 Z", "#e4f8fa", Bold, 6);
        pen.Shape("M-21 12 Q-8 6 2 12 T22 12 L34 34 Q36 41 29 41 H-29 Q-36 41 -34 34 Z", "#9ade2e", 0, 0);
        pen.Oval(-10, 26, 5, 5, "#e4ffa4", 0, 0);
        pen.Oval(8, 32, 4, 4, "#e4ffa4", 0, 0);
        pen.Oval(10, 20, 3, 3, "#e4ffa4", 0, 0);
        pen.Rect(-14, -44, 28, 9, "#e4f8fa", 4, Bold, 2);
        pen.Oval(20, -26, 6, 6, "#b8ec5a", 2.4f, 0);
        pen.Oval(30, -42, 4, 4, "#b8ec5a", 2, 0);
        pen.Shine("M-14 2 L-22 15");
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Stapler(Pen pen)
    {
        pen.Shape("M-46 44 V36 Q-46 32 -40 32 H42 Q48 32 48 38 V44 Z", "#4a3a78", Bold, 3);
        pen.Rect(22, 8, 18, 26, "#b8c4da", 2, 2.8f, 3);
        pen.Moved(34, 22, 1, 15, false, () =>
        {
            pen.Rect(-78, -6, 74, 8, "#b8c4da", 1, 2.8f, 0);
            pen.Shape("M-82 -8 Q-80 -26 -60 -27 L2 -24 Q12 -22 12 -8 V0 H0 L-2 -6 Z", "#8a5af0", Bold, 6);
        });
        pen.Shine("M-33 -18 L-2 -9");
    }

    [Item(Falls = true)]
    static void Calculator(Pen pen)
    {
        pen.Rect(-30, -46, 60, 90, "#46507a", 8, Bold, 6);
        pen.Rect(-22, -38, 43, 20, "#c8f0b4", 3, 2.8f, 0);
        pen.Line("M-7 -32 v.1 M7 -32 v.1 M-7 -26 Q0 -21 7 -26", "#3a5a48", 3.6f);
        for (int i = 0; i < 12; i++)
        {
            Tone colour =
                i % 3 == 2 ? "#ff8a3c"
                : i == 9 ? "#f0504c"
                : "#fff6e6";
            pen.Rect(-22 + i % 3 * 15.5f, -11 + i / 3 * 13, 12, 9.6f, colour, 2.6f, 1.8f, 0);
        }
    }
}
