namespace Roamly.Illustration;

/// <summary>Findable items: what hangs in a wardrobe or lies in its drawers.</summary>
public static class WardrobeItems
{
    [Item(Scale = 1.05f, Falls = true)]
    static void StripedShirt(Pen pen)
    {
        var shirt = Trace("M-17 -36 Q0 -22 17 -36 L48 -18 L37 6 L26 1 V41 H-26 V1 L-37 6 L-48 -18 Z");
        pen.Fill(shirt, "#fffdf8", Bold, 7);
        pen.Inside(shirt, () => pen.Line("M-50 -12 H50 M-50 0 H50 M-26 12 H26 M-26 24 H26 M-26 36 H26", "#3f6fc8", 5));
        pen.Outline(shirt, "#3f6fc8", Bold);
        pen.Line("M-17 -36 Q0 -20 17 -36", "#e2424a", 5);
    }

    [Item(Scale = 1.05f, Falls = true)]
    static void Scarf(Pen pen)
    {
        foreach (var (x, turn, length) in new[] { (8f, -14f, 50f), (-6f, 12f, 58f) })
            pen.Moved(x, -14, 1, turn, false, () =>
            {
                pen.Line($"M-8 {length} v5 M0 {length} v5 M8 {length} v5", pen.InkFor("#f2a02e"), 5);
                pen.Rect(-12, 0, 24, length, "#f2a02e", 2, Bold, 4);
                pen.Shape(
                    $"M-10.5 {length - 24} H10.5 V{length - 16} H-10.5 Z M-10.5 {length - 11} H10.5 V{length - 4} H-10.5 Z",
                    "#8a3fa0",
                    0,
                    0
                );
            });
        pen.Shape("M-36 -26 Q-34 -44 0 -44 Q34 -44 36 -26 Q34 -4 0 -4 Q-34 -4 -36 -26 Z", "#f2a02e", Bold, 6);
        pen.Oval(0, -32, 22, 8, "#7a4a20", 2.8f, 0);
        pen.Line("M-25 -20 L-19 -9 M25 -20 L19 -9", "#8a3fa0", 7);
    }

    [Item(Scale = 1.05f, Falls = true)]
    static void Sock(Pen pen)
    {
        var sock = Trace("M-24 -36 H10 V4 Q14 12 32 18 Q46 26 38 38 Q26 46 4 38 L-14 26 Q-24 18 -24 4 Z");
        pen.Fill(sock, "#5fc8a0", Bold, 7);
        pen.Inside(sock, () =>
        {
            pen.Line("M-30 -20 H20 M-30 -6 H20 M-30 8 L16 6", "#fff6dc", 6);
            pen.Oval(42, 34, 17, 17, "#ff7a4a", 0, 0);
            pen.Oval(-24, 26, 14, 14, "#ff7a4a", 0, 0);
        });
        pen.Outline(sock, "#5fc8a0", Bold);
        pen.Rect(-28, -46, 42, 14, "#ff7a4a", 5, Bold, 3);
    }

    [Item(Scale = 1.12f, Falls = true)]
    static void Dress(Pen pen)
    {
        pen.Shape(
            "M-18 -44 H-11 Q-9 -28 0 -28 Q9 -28 11 -44 H18 Q16 -26 22 -18 L15 -4 H-15 L-22 -18 Q-16 -26 -18 -44 Z",
            "#e8405c",
            Bold,
            5
        );
        pen.Shape("M-15 0 H15 L44 36 Q34 46 22 40 Q11 48 0 41 Q-11 48 -22 40 Q-34 46 -44 36 Z", "#e8405c", Bold, 8);
        pen.Line("M-12 14 v.1 M4 12 v.1 M-22 27 v.1 M-5 28 v.1 M12 26 v.1 M27 31 v.1 M-8 -16 v.1 M7 -17 v.1", "#fff2dc", 7);
        pen.Rect(-17, -6, 34, 8, "#ffcf3a", 2, 2.8f, 0);
    }

    [Item(Scale = 1.05f, Rests = true)]
    static void Sneaker(Pen pen)
    {
        pen.Shape("M-44 -20 Q-36 -10 -22 -16 L-6 -28 Q4 -10 20 -2 Q46 2 47 28 H-45 Q-48 0 -44 -20 Z", "#ff7a3c", Bold, 7);
        pen.Shape("M28 2 Q46 6 47 28 H24 Q20 14 28 2 Z", "#fffaf0", 2.8f, 0);
        pen.Rect(-48, 24, 97, 14, "#fffaf0", 6, Bold, 4);
        pen.Line("M-8 -19 L0 -8 M-1 -20 L-8 -8 M7 -9 L12 4 M13 -7 L4 2", "#fffaf0", 4);
        pen.Shape("M-46 2 Q-34 4 -32 24 H-45 Z", "#3a4a8c", 2.6f, 0);
    }

    [Item(Scale = .92f, Falls = true)]
    static void Ring(Pen pen)
    {
        var band = Ellipse(0, 16, 24, 24);
        pen.Stroke(band, pen.InkFor("#f7c437"), 15, exact: true);
        pen.Stroke(band, "#f7c437", 8.6f, exact: true);
        pen.Shape("M-16 -44 H16 L27 -30 L0 -4 L-27 -30 Z", "#3fd08a", Bold, 0);
        pen.Shape("M-16 -44 L-9 -30 L0 -4 L-27 -30 Z", "#8af0bc", 0, 0);
        pen.Line("M-26 -30 H26 M-9 -30 L0 -6 L9 -30 L0 -43 L-9 -30", "#1a8a5a", 2.4f);
        pen.Shine("M-19 8 Q-18 0 -10 -4", 3.4f);
    }

    [Item(Falls = true)]
    static void BowTie(Pen pen)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 4, 1, 0, left, () =>
            {
                pen.Shape("M2 -8 Q24 -34 44 -28 Q52 0 44 28 Q24 34 2 8 Z", "#2f9a6a", Bold, 6);
                pen.Line("M20 -10 v.1 M36 -14 v.1 M22 12 v.1 M36 8 v.1", "#ffe27a", 7);
            });
        pen.Rect(-11, -8, 22, 24, "#46b884", 7, Bold, 4);
    }

    [Item(Scale = 1.1f, Rests = true)]
    static void StrawHat(Pen pen)
    {
        pen.Oval(0, 22, 49, 20, "#f5cf7a", Bold, 5);
        pen.Line("M-38 24 Q0 42 38 24", "#c8963e", 2.6f);
        pen.Shape("M-26 20 Q-28 -24 0 -24 Q28 -24 26 20 Q0 30 -26 20 Z", "#f5cf7a", Bold, 7);
        pen.Shape("M-26.5 6 Q0 17 26.5 6 L26 20 Q0 31 -26 20 Z", "#2fa0a8", 2.4f, 3);
        for (int i = 0; i < 5; i++)
            pen.Oval(18 + Turn.Sin(i * 1.257f) * 7, 13 - Turn.Cos(i * 1.257f) * 7, 5, 5, "#ff7a9c", 1.6f, 0);
        pen.Oval(18, 13, 4, 4, "#ffe04a", 0, 0);
        pen.Shine("M-16 -4 Q-14 -14 -6 -16");
    }

    [Item(Rests = true)]
    static void WoollyHat(Pen pen)
    {
        pen.Oval(0, -36, 13, 12, "#fff6ea", Bold, 4);
        var hat = Trace("M-34 22 Q-36 -28 0 -28 Q36 -28 34 22 Z");
        pen.Fill(hat, "#9acb3c", Bold, 8);
        pen.Inside(hat, () => pen.Line("M-40 4 l10 -11 l10 11 l10 -11 l10 11 l10 -11 l10 11 l10 -11 l10 11", "#fff8e6", 5));
        pen.Outline(hat, "#9acb3c", Bold);
        pen.Rect(-40, 18, 80, 22, "#b4e05a", 9, Bold, 4);
        pen.Line("M-26 23 V35 M-13 23 V35 M0 23 V35 M13 23 V35 M26 23 V35", "#5f8f22", 3);
    }

    [Item(Scale = 1.12f, Falls = true)]
    static void Dungarees(Pen pen)
    {
        pen.Line("M-12 -20 L-18 -46 M12 -20 L18 -46", pen.InkFor("#4a80c8"), 11);
        pen.Line("M-12 -20 L-18 -46 M12 -20 L18 -46", "#5f98e0", 6);
        pen.Shape("M-16 -24 H16 V-2 H28 L32 44 H5 L0 16 L-5 44 H-32 L-28 -2 H-16 Z", "#4a80c8", Bold, 7);
        pen.Rect(-9, -16, 18, 14, "#5f98e0", 3, 2.4f, 0);
        pen.Line("M-26 2 H26", "#2f5a9a", 2.8f);
        pen.Oval(-12, -20, 4, 4, "#ffcf3a", 2, 0);
        pen.Oval(12, -20, 4, 4, "#ffcf3a", 2, 0);
        pen.Rect(-26, 22, 14, 13, "#f0605c", 2, 2.4f, 0);
        pen.Line("M-29 39 H-7 M7 39 H29", "#a8ccf4", 4);
    }

    [Item(Scale = .85f, Falls = true)]
    static void Button(Pen pen)
    {
        pen.Oval(0, 2, 42, 42, "#5fc4ec", Bold, 7);
        pen.Stroke(Ellipse(-1, 1, 31, 31), "#2f86b4", 3.4f, exact: true);
        foreach (var (x, y) in new[] { (-9f, -8f), (9f, -8f), (-9f, 10f), (9f, 10f) })
            pen.Oval(x, y, 5, 5, "#2a4468", 1.6f, 0);
        pen.Line("M-9 -8 L9 10 M9 -8 L-9 10", "#fff2dc", 3.6f);
    }

    [Item(Scale = .98f, Lies = true, Slants = true)]
    static void Comb(Pen pen)
    {
        pen.Moved(0, 2, 1, -24, false, () =>
        {
            for (int x = -42; x <= 36; x += 8)
                pen.Rect(x, -6, 5.4f, 30, "#2fc0b0", 2, 2.4f, 0);
            pen.Shape("M-48 -4 Q-48 -24 -30 -24 H30 Q48 -24 48 -4 V2 H-48 Z", "#3fd4c2", Bold, 5);
            pen.Line("M-30 -13 H20", "#d8fff6", 4);
        });
    }

    [Item(Scale = 1.02f, Rests = true)]
    static void Perfume(Pen pen)
    {
        pen.Line("M4 -22 Q24 -34 34 -20", pen.Theme.Ink, 5);
        pen.Oval(38, -8, 11, 14, "#f0608c", Bold, 4);
        pen.Line("M38 6 V18 M34 6 L32 16 M42 6 L44 16", "#f2c14a", 3);
        pen.Shape("M-10 -14 H6 V-4 Q30 4 28 26 Q26 44 10 44 H-14 Q-30 44 -32 26 Q-34 4 -10 -4 Z", "#d8c0fa", Bold, 7);
        pen.Shape("M-28 20 Q-2 12 24 20 Q26 40 10 40 H-14 Q-28 40 -28 20 Z", "#b07af0", 0, 0);
        pen.Rect(-12, -28, 20, 16, "#f7c84a", 3, Bold, 3);
        pen.Shine("M-20 12 Q-18 4 -10 2");
    }

    /// <summary>Slippers with ears.</summary>
    [Item(Scale = 1.05f, Lies = true)]
    static void Slippers(Pen pen)
    {
        foreach (bool left in new[] { true, false })
            pen.Moved(left ? -22 : 22, left ? 0 : 4, 1, left ? -6 : 8, false, () =>
            {
                pen.Shape("M-18 6 Q-18 -40 0 -40 Q18 -40 18 6 Q18 42 0 42 Q-18 42 -18 6 Z", "#f7d2dc", Bold, 4);
                pen.Oval(0, -20, 11, 15, "#e08aa4", 2, 0);
                pen.Shape("M-20 10 Q-20 -6 0 -6 Q20 -6 20 10 Q20 43 0 43 Q-20 43 -20 10 Z", "#a8a4c4", Bold, 6);
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Oval(side * 9, -10, 6, 14, "#a8a4c4", 2.8f, 0);
                    pen.Oval(side * 9, -9, 2.6f, 8.5f, "#ffb4c8", 0, 0);
                }
                pen.Eyes(0, 17, 8, 2.8f);
                pen.Muzzle(0, 25, "#ff86a4");
            });
    }
}
