namespace Roamly.Illustration;

/// <summary>Findable items: what falls from the sky, and what one should have at home when it does.</summary>
public static class SpaceItems
{
    [Item(Scale = 1.16f, Rests = true)]
    static void Saucer(Pen pen)
    {
        pen.Rod("M-24 18 L-32 41 M24 18 L32 41", "#8f98ac", 4.5f);
        pen.Line("M-38 43 H-26 M26 43 H38", pen.Theme.Ink, 5);
        var dome = Trace("M-23 2 Q-24 -38 0 -38 Q24 -38 23 2 Z");
        pen.Fill(dome, "#a8e6f0", Bold, 4);
        pen.Oval(0, -10, 12, 13, "#8fd45e", 2.4f, 2);
        pen.Eyes(0, -12, 5, 2.8f);
        pen.Shine("M-15 -14 Q-14 -26 -7 -30");
        pen.Shape("M-49 8 Q-42 -8 0 -7 Q42 -8 49 8 Q40 27 0 27 Q-40 27 -49 8 Z", "#a883dc", Bold, 7);
        foreach (float x in new[] { -32f, -11f, 11f, 32f })
            pen.Oval(x, 9 - MathF.Abs(x) * .07f, 5, 5, "#ffd94f", 2.2f, 0);
    }

    [Item(Rests = true)]
    static void Alien(Pen pen)
    {
        pen.Rod("M-13 -30 Q-15 -44 -24 -47 M13 -30 Q15 -44 24 -47", "#6cb84c", 3.4f);
        pen.Oval(-25, -48, 5, 5, "#f7c437", 2.4f, 0);
        pen.Oval(25, -48, 5, 5, "#f7c437", 2.4f, 0);
        pen.Rod("M-14 22 Q-30 24 -32 10 M14 22 Q26 30 30 36", "#7fc957", 6);
        pen.Shape("M-15 12 H15 L20 38 Q20 44 13 44 H4 L0 37 L-4 44 H-13 Q-20 44 -20 38 Z", "#e86fa0", Bold, 5);
        pen.Shape("M0 -37 Q36 -37 35 -10 Q30 17 0 19 Q-30 17 -35 -10 Q-36 -37 0 -37 Z", "#8fd45e", Bold, 7);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Oval(side * 14, -11, 8.5f, 11, "#2d2430", 0, 0);
            pen.Oval(side * 14 - 3, -16, 3, 3.6f, SKColors.White, 0, 0);
        }
        pen.Line("M-7 8 Q0 13 7 8", "#2d2430", 2.6f);
    }

    [Item(Rests = true)]
    static void TinCan(Pen pen)
    {
        pen.Shape("M-26 -26 Q-34 -50 -6 -50 Q20 -50 24 -28 Z", "#dbe2ef", Bold, 3);
        pen.Line("M-6 -41 Q3 -43 8 -36", "#97a4bf", 3);
        pen.Shape("M-29 -25 V34 Q-28 44 0 44 Q28 44 29 34 V-25 Z", "#c3cde0", Bold, 7);
        pen.Shape("M-29 -11 Q0 -1 29 -11 V26 Q0 36 -29 26 Z", "#e8503f", 2.8f, 4);
        pen.Oval(0, -25, 29, 9, "#a9b5cc", Bold, 0);
        pen.Shape("M-20 -24 Q-10 -32 0 -29 Q12 -33 20 -24 Q0 -17 -20 -24 Z", "#d9813a", 2.2f, 0);
        pen.Oval(0, 12, 14, 12, "#fff3df", 2.2f, 0);
        pen.Shape("M-8 12 Q-9 5 -2 6 Q2 10 6 7 Q11 9 8 14 Q2 20 -4 18 Q-8 17 -8 12 Z", "#d9813a", 1.8f, 0);
        pen.Shine("M-22 -2 V18");
    }

    [Item(Scale = 1.05f)]
    static void Comet(Pen pen)
    {
        pen.Shape("M-26 -10 L14 -46 L12 -28 L46 -48 L34 -18 L50 -16 L14 30 Z", "#f4822c", Bold, 5);
        pen.Shape("M-12 -8 L12 -28 L14 -14 L30 -28 L24 -6 L34 -4 L12 20 Z", "#ffd94f", 0, 0);
        pen.Shape("M-14 -16 Q6 -18 14 0 Q20 20 6 34 Q-10 46 -28 38 Q-46 28 -44 8 Q-40 -12 -14 -16 Z", "#9a86a8", Bold, 7);
        pen.Oval(-24, 6, 8, 7, "#6f5c80", 0, 0);
        pen.Oval(-4, 22, 6.5f, 6, "#6f5c80", 0, 0);
        pen.Oval(-1, -1, 4.5f, 4, "#6f5c80", 0, 0);
        pen.Oval(-24, 27, 4, 3.6f, "#6f5c80", 0, 0);
    }
}
