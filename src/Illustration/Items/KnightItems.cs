namespace Roamly.Illustration;

/// <summary>Findable items: what knights take to a tournament, and whom they meet on the way.</summary>
public static class KnightItems
{
    [Item(Rests = true)]
    static void KnightHelmet(Pen pen)
    {
        pen.Shape("M-2 -30 Q-10 -54 14 -55 Q42 -54 46 -22 Q40 -18 36 -24 Q26 -38 8 -30 Z", "#e8484e", Bold, 4);
        var helmet = Trace("M-31 -6 Q-31 -37 0 -37 Q31 -37 31 -6 V28 Q30 37 0 44 Q-30 37 -31 28 Z");
        pen.Fill(helmet, "#c3cde0", Bold, 8);
        pen.Inside(helmet, () =>
        {
            pen.Shape("M-5 -40 H5 V50 H-5 Z M-34 -18 Q0 -27 34 -18 V-11 Q0 -20 -34 -11 Z M-34 4 Q0 -5 34 4 V11 Q0 2 -34 11 Z", "#f7c437", 0, 0);
            pen.Shape("M-27 -9 Q0 -18 27 -9 V2 Q0 -7 -27 2 Z", "#3d3046", 2, 0);
        });
        pen.Outline(helmet, "#c3cde0", Bold);
        pen.Line("M-18 20 v.1 M-11 26 v.1 M-18 31 v.1 M18 20 v.1 M11 26 v.1 M18 31 v.1", "#5d6780", 4.6f);
        pen.Shine("M-23 -12 Q-21 -25 -12 -29");
    }

    [Item(Rests = true)]
    static void Shield(Pen pen)
    {
        var shield = Trace("M-36 -40 Q-18 -34 0 -44 Q18 -34 36 -40 V-4 Q34 28 0 46 Q-34 28 -36 -4 Z");
        pen.Fill(shield, "#3d8fd1", Bold, 6);
        pen.Inside(shield, () =>
            pen.Shape("M0 -50 H50 V0 H0 Z M0 0 V50 H-50 V0 Z", "#fff3df", 0, 0));
        pen.Outline(shield, "#3d8fd1", 6);
        pen.Shape("M0 -24 L7 -8 L24 -6 L11 5 L15 22 L0 13 L-15 22 L-11 5 L-24 -6 L-7 -8 Z", "#f7c437", 3, 4);
        pen.Shine("M-28 -28 V-10");
    }

    [Item(Scale = 1.12f)]
    static void Sword(Pen pen)
    {
        pen.Shape("M47 -47 L43 -25 L-8 24 L-23 9 L26 -42 Z", "#dbe2ef", Bold, 5);
        pen.Line("M34 -34 L-10 10", "#97a4bf", 3);
        pen.Rod("M-18 18 L-34 34", "#8a4f3a", 8);
        pen.Rod("M-34 4 L-4 34", "#f7c437", 8);
        pen.Oval(-38, 38, 7.5f, 7.5f, "#e8484e", Bold, 2);
    }

    [Item(Scale = 1.14f, Rests = true)]
    static void Dragon(Pen pen)
    {
        pen.Shape("M4 4 Q-8 -44 -46 -46 Q-36 -34 -42 -20 Q-31 -22 -30 -8 Q-20 -10 -14 10 Z", "#f39a3c", Bold, 4);
        pen.Shape("M-40 30 L-52 14 L-32 18 Z", "#f39a3c", 2.8f, 0);
        pen.Shape("M12 -38 L4 -53 L22 -44 Z M24 -42 L24 -57 L34 -42 Z", "#fff3df", 2.8f, 0);
        pen.Shape(
            "M-44 22 Q-38 32 -27 24 Q-18 2 6 -4 L5 -24 Q6 -44 27 -44 Q38 -42 40 -32 Q52 -30 50 -20 Q46 -11 29 -12 Q34 10 25 26"
                + " L27 44 H10 V35 H-6 V44 H-22 V36 Q-42 44 -44 22 Z",
            "#d9524f",
            Bold,
            7
        );
        pen.Shape("M17 -6 Q29 0 25 16 Q20 30 8 30 Q3 12 17 -6 Z", "#ffe0a0", 0, 0);
        pen.Line("M11 12 H25 M9 21 H21", "#e0a860", 2.4f);
        pen.Eye(26, -31);
        pen.Line("M44 -24 v.1", "#5a2c34", 3.6f);
        pen.Line("M34 -18 Q41 -16 46 -19", "#5a2c34", 2.4f);
    }
}
