namespace Roamly.Illustration;

/// <summary>Findable items: cooking, and what comes of it.</summary>
public static class KitchenItems
{
    [Item(Scale = 1.15f, Lies = true, Slants = true)]
    static void FryingPan(Pen pen)
    {
        pen.Line("M20 -16 L48 -40", pen.Theme.Ink, 14);
        pen.Line("M24 -19 L48 -40", "#c8603a", 7.6f);
        pen.Oval(-8, 10, 41, 32, "#4a5070", Bold, 5);
        pen.Oval(-8, 7, 33, 24, "#2f3450", 2, 0);
        pen.Shape("M-34 8 Q-32 -10 -14 -8 Q-2 -16 10 -6 Q24 0 16 14 Q8 28 -6 22 Q-24 28 -34 8 Z", "#fffdf6", 2.4f, 3);
        pen.Oval(-8, 6, 10.5f, 9, "#ffbe2e", 2, 2);
        pen.Shine("M-12 2 q2 -2 5 -2", 3);
    }

    [Item(Scale = 1.18f, Lies = true, Slants = true)]
    static void RollingPin(Pen pen)
    {
        pen.Moved(0, 0, 1, -32, false, () =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                pen.Rect(side * 42 - 11, -5.5f, 22, 11, "#e2503f", 5, Bold, 3);
                pen.Rect(side * 31 - 3, -3.5f, 6, 7, "#8a5a3a", 1, 0, 0);
            }
            pen.Rect(-32, -14, 64, 28, "#ecc084", 7, Bold, 6);
            pen.Line("M-20 -2 H-4 M4 4 H20 M8 -6 H22", "#cf9a58", 2.6f);
        });
    }

    [Item(Scale = 1.18f, Falls = true, Slants = true)]
    static void Whisk(Pen pen)
    {
        pen.Moved(0, 0, 1, 36, false, () =>
        {
            string wires =
                "M0 8 Q-30 -14 -18 -38 Q0 -58 18 -38 Q30 -14 0 8 M0 8 Q-14 -16 -8 -40 Q0 -52 8 -40 Q14 -16 0 8 M0 8 V-46";
            pen.Line(wires, pen.Theme.Ink, 6.4f);
            pen.Line(wires, "#dbe4f2", 3);
            pen.Rect(-7, 4, 14, 48, "#2fb4b0", 6, Bold, 4);
            pen.Rect(-8, 3, 16, 8, "#dbe4f2", 2, 2.6f, 2);
        });
    }

    [Item(Rests = true)]
    static void Cheese(Pen pen)
    {
        pen.Shape("M-46 8 L20 -28 Q44 -18 46 8 Z", "#ffe27a", Bold, 0);
        pen.Rect(-46, 8, 92, 35, "#ffc93a", 2, Bold, 7);
        foreach (var (x, y, size) in new[] { (-28f, 24f, 7f), (-4f, 32f, 5f), (12f, 20f, 8.5f), (34f, 30f, 5.5f) })
            pen.Oval(x, y, size, size, "#d98f1e", 1.8f, 0);
        pen.Oval(14, -10, 8, 4.4f, "#e0a62e", 1.8f, 0);
        pen.Oval(-10, 0, 5, 2.8f, "#e0a62e", 1.6f, 0);
    }

    [Item(Rests = true)]
    static void Toaster(Pen pen)
    {
        foreach (float x in new[] { -27f, 3f })
            pen.Shape($"M{x} -8 V-32 Q{x - 5} -44 {x + 8} -44 H{x + 18} Q{x + 30} -44 {x + 25} -32 V-8 Z", "#e8a858", Bold, 4);
        pen.Rect(-42, -16, 84, 56, "#e8546c", 16, Bold, 8);
        pen.Line("M-28 41 V43 M28 41 V43", pen.Theme.Ink, 8);
        pen.Line("M-28 -8 H28", "#8e2444", 4.4f);
        pen.Rect(40, 0, 12, 9, "#3a3450", 3, 2.8f, 0);
        pen.Oval(-20, 20, 8, 8, "#fff2dc", 2.6f, 0);
        pen.Line("M-20 20 V15", "#3a3450", 3);
        pen.Line("M0 14 H26 M0 24 H26", "#ffb0bc", 3.6f);
    }

    [Item(Scale = 1.05f, Falls = true, Slants = true)]
    static void Aubergine(Pen pen)
    {
        pen.Shape("M22 -24 Q42 -4 24 24 Q4 48 -24 42 Q-48 34 -40 8 Q-32 -10 -8 -14 Q4 -18 12 -30 Z", "#7a3fa8", Bold, 8);
        pen.Shape(
            "M4 -36 Q22 -42 32 -26 Q36 -16 32 -8 Q24 -10 22 -18 Q16 -10 6 -12 Q10 -20 6 -24 Q-2 -20 -6 -22 Q-4 -32 4 -36 Z",
            "#62b04c",
            Bold,
            3
        );
        pen.Line("M20 -34 Q24 -44 34 -46", pen.Theme.Ink, 10);
        pen.Line("M20 -34 Q24 -44 34 -46", "#62b04c", 5);
        pen.Shine("M-30 12 Q-26 0 -14 -4", 4.6f);
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void ChefHat(Pen pen)
    {
        pen.Shape(
            "M-26 14 Q-48 10 -46 -12 Q-42 -32 -22 -28 Q-16 -46 4 -44 Q22 -44 26 -28 Q46 -30 47 -10 Q46 12 26 14 Z",
            "#fffdf8",
            Bold,
            8
        );
        pen.Line("M-12 12 V-8 M2 12 V-14 M15 12 V-8", "#b9b0c8", 2.8f);
        pen.Shape("M-27 10 Q0 18 27 10 V38 Q0 47 -27 38 Z", "#fffdf8", Bold, 6);
        pen.Line("M-24 34 Q0 42 24 34", "#e8503f", 4.4f);
    }

    [Item(Rests = true)]
    static void Burger(Pen pen)
    {
        pen.Shape("M-40 28 H40 Q40 44 28 44 H-28 Q-40 44 -40 28 Z", "#e8a04a", Bold, 5);
        pen.Rect(-43, 14, 86, 15, "#7e4030", 7, Bold, 4);
        pen.Shape("M-42 8 H42 L30 14 L20 24 L8 14 Z", "#ffcf3a", 2.6f, 0);
        pen.Shape(
            "M-46 4 Q-38 -4 -28 2 Q-16 -4 -6 2 Q6 -4 16 2 Q28 -4 46 4 Q40 14 28 9 Q16 15 6 9 Q-6 15 -16 9 Q-30 15 -46 4 Z",
            "#78c850",
            2.8f,
            0
        );
        pen.Shape("M-42 0 Q-40 -40 0 -40 Q40 -40 42 0 Q0 6 -42 0 Z", "#f0ae58", Bold, 8);
        pen.Line("M-20 -18 l4 -3 M-4 -28 l5 1 M10 -16 l4 3 M20 -26 l3 4 M-8 -12 l4 1", "#fff4d4", 4.4f);
    }

    [Item(Scale = 1.08f, Falls = true, Slants = true)]
    static void Chilli(Pen pen)
    {
        pen.Shape("M-12 -28 Q-34 -22 -28 4 Q-18 36 34 42 Q46 42 44 36 Q14 26 8 2 Q8 -22 -12 -28 Z", "#ee3a34", Bold, 7);
        pen.Shape("M6 -10 Q8 -30 -12 -34 Q-34 -32 -32 -12 Q-24 -20 -18 -12 Q-10 -20 -4 -12 Q0 -16 6 -10 Z", "#5fb04f", Bold, 3);
        pen.Line("M-13 -32 Q-12 -46 -26 -48", pen.Theme.Ink, 10);
        pen.Line("M-13 -32 Q-12 -46 -26 -48", "#5fb04f", 5);
        pen.Shine("M-20 -1 Q-17 13 -7 23", 4.4f);
    }

    [Item(Rests = true)]
    static void SaltShaker(Pen pen)
    {
        pen.Shape("M-20 -16 H20 L28 38 Q28 44 22 44 H-22 Q-28 44 -28 38 Z", "#cfeef4", Bold, 7);
        pen.Shape("M-23 10 H23 L26 38 Q26 41 22 41 H-22 Q-26 41 -26 38 Z", "#ffffff", 0, 0);
        pen.Shape("M-22 -14 Q-24 -44 0 -44 Q24 -44 22 -14 Z", "#b8c4da", Bold, 6);
        pen.Line("M-8 -30 v.1 M8 -30 v.1 M0 -35 v.1 M0 -25 v.1", "#3a3450", 5);
        pen.Shape("M-24.5 16 H24.5 L26 30 H-26 Z", "#3f86d0", 0, 0);
        pen.Line("M-19 23 l6 -4 l6 7 l7 -7 l7 7 l7 -7 l6 4", "#ffffff", 3);
    }
}
