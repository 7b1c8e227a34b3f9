namespace Roamly.Illustration;

/// <summary>Findable items: on the water, under it and at its edge.</summary>
public static class SeaItems
{
    [Item(Scale = 1.05f, Rests = true)]
    static void Octopus(Pen pen)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                string arms = "M18 12 Q30 34 42 22 Q48 14 42 10 M10 16 Q16 40 30 40 M3 18 Q4 38 12 42";
                pen.Line(arms, pen.InkFor("#f2784e"), 16);
                pen.Line(arms, "#f2784e", 9.6f);
            });
        pen.Shape("M0 -46 Q32 -46 30 -12 Q28 4 22 22 H-22 Q-28 4 -30 -12 Q-32 -46 0 -46 Z", "#ff8a5c", Bold, 8);
        pen.Eyes(0, -8, 11, 5);
        pen.Line("M-7 6 Q0 13 7 6", pen.Theme.Ink, 3);
        pen.Oval(-19, 3, 4.4f, 3, "#ffc0a0", 0, 0);
        pen.Oval(19, 3, 4.4f, 3, "#ffc0a0", 0, 0);
        pen.Shine("M-20 -22 Q-18 -33 -8 -37");
    }

    [Item(Scale = 1.15f, Rests = true)]
    static void Whale(Pen pen)
    {
        pen.Line("M-14 -18 V-30 Q-16 -44 -28 -38 M-14 -30 Q-12 -44 0 -38", pen.InkFor("#8fdcf4"), 9);
        pen.Line("M-14 -18 V-30 Q-16 -44 -28 -38 M-14 -30 Q-12 -44 0 -38", "#a8e8fa", 5);
        pen.Shape(
            "M28 14 Q40 4 38 -10 Q22 -12 20 -26 Q34 -32 42 -20 Q46 -32 54 -26 Q56 -10 47 -6 Q48 24 30 36 Z",
            "#3f86d0",
            Bold,
            3
        );
        pen.Shape("M-50 16 Q-48 -18 -12 -18 Q18 -18 30 8 Q38 16 42 6 Q46 40 4 44 H-20 Q-48 44 -50 16 Z", "#4a94dc", Bold, 7);
        pen.Shape("M-49 22 Q-26 28 2 24 Q12 34 4 43 H-20 Q-46 43 -49 22 Z", "#eef8ff", 2.4f, 0);
        pen.Line("M-38 29 V37 M-28 30 V41 M-18 30 V42 M-8 30 V42", "#a9c4dc", 2.4f);
        pen.Shape("M4 22 Q22 24 20 38 Q6 38 4 22 Z", "#3f86d0", 2.8f, 2);
        pen.Eye(-32, 10, 4);
    }

    [Item(Scale = 1.12f, Falls = true)]
    static void Seahorse(Pen pen)
    {
        pen.Shape("M-10 -2 Q-26 -8 -34 -2 L-29 6 L-36 13 L-26 18 L-26 26 L-10 20 Z", "#f27a5c", 2.8f, 3);
        string tail = "M-2 16 Q6 40 -10 42 Q-20 40 -14 32";
        pen.Line(tail, pen.InkFor("#ffb02e"), 16);
        pen.Line(tail, "#ffb02e", 9.4f);
        pen.Shape(
            "M-8 -46 L-2 -38 L6 -46 L9 -36 Q18 -32 18 -24 L38 -22 Q42 -17 38 -13 L18 -12 Q12"
                + " -8 14 0 Q20 20 4 26 Q-14 24 -14 4 Q-14 -10 -12 -18 Q-18 -34 -8 -46 Z",
            "#ffbe3c",
            Bold,
            6
        );
        pen.Line("M4 -2 H12 M2 6 H14 M1 14 H12", "#d9801e", 3.4f);
        pen.Eye(6, -25, 4);
        pen.Oval(17, -16, 2.6f, 2, "#f27a5c", 0, 0);
    }

    [Item(Lies = true)]
    static void Starfish(Pen pen)
    {
        pen.Moved(0, 2, 1, -10, false, () =>
        {
            pen.Shape(
                "M0 -46 Q9 -44 11 -16 Q38 -24 44 -14 Q46 -4 20 8 Q34 32 27 39 Q17 43 0 22 Q-17 43"
                    + " -27 39 Q-34 32 -20 8 Q-46 -4 -44 -14 Q-38 -24 -11 -16 Q-9 -44 0 -46 Z",
                "#f0566c",
                Bold,
                7
            );
            pen.Line(
                "M0 -34 v.1 M0 -24 v.1 M-33 -12 v.1 M-23 -8 v.1 M33 -12 v.1 M23"
                    + " -8 v.1 M-21 30 v.1 M-15 20 v.1 M21 30 v.1 M15 20 v.1",
                "#ffd0c0",
                6
            );
            pen.Eyes(0, -2, 7, 3);
            pen.Line("M-5 7 Q0 12 5 7", pen.Theme.Ink, 2.6f);
        });
    }

    [Item(Scale = 1.15f, Rests = true)]
    static void Lighthouse(Pen pen)
    {
        pen.Shape("M-8 -34 L-48 -46 V-22 Z M8 -34 L48 -46 V-22 Z", Hex("#fff09a").Fade(.85f), 0, 0);
        var tower = Trace("M-13 -22 H13 L21 38 H-21 Z");
        pen.Fill(tower, "#fffaf2", Bold, 0);
        pen.Inside(tower, () =>
        {
            pen.Shape("M-30 -10 H30 V6 H-30 Z M-30 22 H30 V40 H-30 Z", "#e8403f", 0, 0);
            pen.Flat(Trace("M7 -24 L13 40 H30 V-24 Z"), Hex("#6a5a90").Fade(.28f));
        });
        pen.Outline(tower, "#e8403f", Bold);
        pen.Rect(-9, -40, 18, 16, "#ffe27a", 1, Bold, 3);
        pen.Shape("M-14 -38 Q0 -56 14 -38 Z", "#e8403f", Bold, 3);
        pen.Rect(-17, -25, 34, 6, "#4a4a72", 2, 2.6f, 0);
        pen.Shape("M-6 38 V28 Q0 20 6 28 V38 Z", "#4a4a72", 2, 0);
        pen.Shape("M-34 44 Q-34 34 -22 36 Q0 30 22 36 Q36 34 34 44 Z", "#8f98ac", Bold, 3);
    }

    [Item(Falls = true)]
    static void ShipWheel(Pen pen)
    {
        for (int i = 0; i < 8; i++)
            pen.Moved(0, 0, 1, i * 45, false, () =>
            {
                pen.Rect(-3, -40, 6, 36, "#b06a38", 1, 2.6f, 0);
                pen.Oval(0, -42, 5, 8, "#d99450", 2.8f, 2);
            });
        var ring = Ellipse(0, 0, 27, 27);
        pen.Stroke(ring, pen.InkFor("#b8703c"), 17, exact: true);
        pen.Stroke(ring, "#c8803f", 10.4f, exact: true);
        pen.Oval(0, 0, 10, 10, "#f7c437", Bold, 3);
        for (int i = 0; i < 8; i++)
            pen.Oval(Turn.Cos(i * .785f + .39f) * 27, Turn.Sin(i * .785f + .39f) * 27, 2.4f, 2.4f, "#ffe08a", 0, 0);
    }

    [Item(Scale = 1.08f, Falls = true, Slants = true)]
    static void BottlePost(Pen pen)
    {
        pen.Moved(0, 4, 1, 58, false, () =>
        {
            pen.Rect(-7, -56, 14, 14, "#d9985a", 3, Bold, 2);
            pen.Shape(
                "M-9 -44 H9 V-26 Q24 -16 24 0 V38 Q24 46 16 46 H-16 Q-24 46 -24 38 V0 Q-24 -16 -9 -26 Z",
                "#7fd4b0",
                Bold,
                7
            );
            pen.Shape("M-12 -10 L12 -14 V32 L-12 36 Z", "#fff2d0", 2.6f, 3);
            pen.Rect(-14, 6, 28, 7, "#e2424a", 2, 2, 0);
            pen.Line("M-17 -4 V30", SKColors.White.Fade(.75f), 4);
        });
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void TreasureChest(Pen pen)
    {
        pen.Shape("M-42 -8 Q-44 -42 -20 -42 H22 Q46 -42 42 -8 Z", "#7e4528", Bold, 0);
        pen.Shape("M-36 -6 Q-26 -22 -12 -18 Q-2 -30 10 -20 Q26 -24 36 -6 Z", "#ffd23c", 2.8f, 4);
        pen.Oval(-14, -12, 6, 6, "#ffe88a", 2, 0);
        pen.Shape("M8 -24 L18 -24 L22 -16 L13 -6 L4 -16 Z", "#f0508c", 2.2f, 2);
        pen.Rect(-44, -6, 88, 49, "#a8623a", 4, Bold, 7);
        pen.Shape("M-30 -6 H-20 V43 H-30 Z M20 -6 H30 V43 H20 Z", "#f2b632", 2.6f, 0);
        pen.Rect(-10, -8, 20, 22, "#f2b632", 4, Bold, 3);
        pen.Line("M0 0 V6", "#4a2a28", 5);
    }

    [Item(Scale = 1.05f, Falls = true)]
    static void Jellyfish(Pen pen)
    {
        string arms = "M-24 6 Q-32 18 -24 28 T-26 46 M-8 8 Q-14 22 -7 32 T-9 48 M8 8 Q2 22 9 32 T7 48 M24 6 Q18 18 26 28 T24 46";
        pen.Line(arms, pen.InkFor("#c78af0"), 9);
        pen.Line(arms, "#dcaefa", 4.8f);
        pen.Shape("M-38 6 Q-40 -44 0 -44 Q40 -44 38 6 Q30 16 20 7 Q10 17 0 8 Q-10 17 -20 7 Q-30 16 -38 6 Z", "#b576ea", Bold, 8);
        pen.Eyes(0, -10, 11, 4);
        pen.Line("M-5 0 Q0 4 5 0", pen.Theme.Ink, 2.6f);
        pen.Shine("M-26 -18 Q-22 -31 -10 -35");
    }

    [Item(Scale = 1.12f, Rests = true)]
    static void Submarine(Pen pen)
    {
        pen.Line("M4 -22 V-44 H16", pen.Theme.Ink, 10);
        pen.Line("M4 -22 V-44 H15", "#ffcf2e", 5);
        pen.Shape("M40 14 L54 2 V32 Z", "#e8503f", Bold, 2);
        pen.Shape("M-16 -8 L-10 -26 H16 L22 -8 Z", "#f5b824", Bold, 4);
        pen.Shape("M-50 16 Q-48 -12 -18 -12 H18 Q42 -10 46 16 Q42 42 18 42 H-18 Q-48 42 -50 16 Z", "#ffd23c", Bold, 8);
        foreach (float x in new[] { -26f, 0f, 24f })
        {
            pen.Oval(x, 12, 9.5f, 9.5f, "#4a86c8", Bold, 0);
            pen.Oval(x - 1, 11, 6, 6, "#b5ecfa", 0, 0);
        }
        pen.Line("M-38 30 H36", "#d98a1e", 3.4f);
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void Seal(Pen pen)
    {
        pen.Shape("M24 30 Q40 16 52 22 Q46 30 52 40 Q36 46 24 40 Z", "#6f88b0", Bold, 3);
        pen.Shape(
            "M-34 -18 Q-28 -34 -12 -32 Q6 -30 8 -8 Q12 14 36 26 Q40 44 20 44"
                + " H-14 Q-26 40 -24 16 Q-24 2 -26 -6 Q-36 -10 -34 -18 Z",
            "#8aa4cc",
            Bold,
            7
        );
        pen.Shape("M-10 22 Q8 26 2 44 H-24 Q-18 38 -10 22 Z", "#6f88b0", 2.8f, 2);
        pen.Oval(-33, -15, 4, 3.4f, "#2d2430", 0, 0);
        pen.Eye(-18, -20, 3.8f);
        pen.Line("M-25 -10 L-16 -6 M-24 -13 L-14 -12", "#4a5a80", 2);
        pen.Oval(-28, -42, 12, 11, "#f7503c", 2.8f, 3);
        pen.Shape("M-35 -51 Q-28 -44 -34 -33 Q-40 -40 -35 -51 Z M-22 -52 Q-26 -42 -20 -33 Q-14 -42 -22 -52 Z", "#fff6e2", 0, 0);
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void SandCastle(Pen pen)
    {
        pen.Line("M0 -34 V-52", pen.Theme.Ink, 3.4f);
        pen.Shape("M1 -52 L18 -46 L1 -40 Z", "#e83f6c", 2.4f, 0);
        pen.Shape("M-14 -34 h7 v6 h4 v-6 h6 v6 h4 v-6 h7 V14 H-14 Z", "#f2c878", Bold, 5);
        foreach (float x in new[] { -42f, 14f })
            pen.Shape($"M{x} -12 h7 v6 h4 v-6 h6 v6 h4 v-6 h7 V40 H{x} Z", "#f2c878", Bold, 5);
        pen.Rect(-16, 8, 32, 34, "#e8b75f", 0, Bold, 0);
        pen.Shape("M-8 42 V26 Q0 14 8 26 V42 Z", "#8a5a3a", 2.4f, 0);
        pen.Line("M-1 -20 V-12 M-28 6 V14 M28 6 V14", "#8a5a3a", 5);
        pen.Shape("M-50 44 Q-44 34 -30 38 Q0 44 30 38 Q46 34 50 44 Z", "#f2c878", 2.8f, 2);
    }

    [Item(Scale = 1.18f, Falls = true)]
    static void Surfboard(Pen pen)
    {
        pen.Moved(0, 0, 1, 24, false, () =>
        {
            var board = Trace("M0 -54 Q20 -30 20 4 Q20 36 8 50 H-8 Q-20 36 -20 4 Q-20 -30 0 -54 Z");
            pen.Fill(board, "#35c4c8", Bold, 0);
            pen.Inside(board, () =>
            {
                pen.Shape("M-30 10 L30 -12 V6 L-30 28 Z", "#ff7a4a", 0, 0);
                pen.Shape("M-30 28 L30 6 V14 L-30 36 Z", "#fff2cc", 0, 0);
                pen.Line("M0 -54 V52", "#fff2cc", 3);
                pen.Flat(Trace("M12 -54 Q12 10 4 54 H30 V-54 Z"), Hex("#3a3a80").Fade(.25f));
            });
            pen.Outline(board, "#35c4c8", Bold);
        });
    }
}
