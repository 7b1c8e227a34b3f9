namespace Roamly.Illustration;

/// <summary>Findable items: under way, on the lawn and up the wall.</summary>
public static class JourneyItems
{
    [Item(Scale = 1.18f, Rests = true)]
    static void HotAirBalloon(Pen pen)
    {
        pen.Line("M-16 12 L-8 28 M16 12 L8 28", pen.Theme.Ink, 2.8f);
        var hull = Trace("M0 -50 Q38 -48 36 -16 Q32 4 14 16 H-14 Q-32 4 -36 -16 Q-38 -48 0 -50 Z");
        pen.Fill(hull, "#ff7a3c", Bold, 0);
        pen.Inside(hull, () =>
        {
            pen.Shape("M0 -52 Q-30 -30 -14 18 H14 Q30 -30 0 -52 Z", "#fff2cc", 0, 0);
            pen.Shape("M0 -52 Q-12 -30 -5 18 H5 Q12 -30 0 -52 Z", "#2fb0b8", 0, 0);
            pen.Flat(Trace("M14 -52 Q36 -10 10 18 H44 V-52 Z"), Hex("#3a3a80").Fade(.2f));
        });
        pen.Outline(hull, "#ff7a3c", Bold);
        pen.Rect(-11, 27, 22, 17, "#c8823f", 3, Bold, 4);
        pen.Line("M-9 33 H9", "#7a4a2a", 2.4f);
        pen.Shine("M-28 -20 Q-26 -34 -16 -40");
    }

    [Item(Scale = 1.08f, Rests = true)]
    static void Signpost(Pen pen)
    {
        pen.Rect(-5, -48, 10, 92, "#a8683a", 3, Bold, 3);
        pen.Shape("M-30 -42 H32 L46 -31 L32 -20 H-30 Z", "#3fa86a", Bold, 4);
        pen.Shape("M30 -13 H-30 L-46 -2 L-30 9 H30 Z", "#f2b83a", Bold, 4);
        pen.Line("M-20 -31 H22", "#eafff0", 4.4f);
        pen.Line("M-24 -2 H18", "#7a4a1e", 4.4f);
        pen.Shape("M-22 44 Q-18 32 -8 38 Q0 28 8 38 Q18 32 24 44 Z", "#6abf50", 2.8f, 2);
    }

    [Item(Scale = 1.18f, Rests = true)]
    static void CamperVan(Pen pen)
    {
        pen.Rect(-32, -44, 50, 12, "#f2a03c", 4, Bold, 3);
        pen.Line("M-22 -32 V-28 M8 -32 V-28", pen.Theme.Ink, 4);
        pen.Shape("M-48 32 V-14 Q-48 -28 -36 -28 H26 Q38 -28 42 -10 L49 6 V32 Z", "#fffaf0", Bold, 5);
        pen.Shape("M-47 6 H48 V32 H-47 Z", "#35b8b0", 2.6f, 5);
        foreach (float x in new[] { -40f, -17f })
            pen.Rect(x, -19, 18, 17, "#8fd8f0", 3, 2.8f, 3);
        pen.Shape("M8 -19 H26 Q32 -16 36 -2 H8 Z", "#8fd8f0", 2.8f, 3);
        pen.Oval(44, 15, 4, 5, "#ffe04a", 2.2f, 0);
        foreach (float x in new[] { -26f, 26f })
        {
            pen.Oval(x, 33, 11, 11, "#3a3a52", Bold, 0);
            pen.Oval(x, 33, 4.6f, 4.6f, "#e8ecf4", 0, 0);
        }
    }

    [Item(Scale = 1.15f, Falls = true)]
    static void Aeroplane(Pen pen)
    {
        pen.Moved(0, 2, 1, -14, false, () =>
        {
            pen.Shape("M-44 -4 L-52 -32 H-38 L-24 -8 Z", "#f2503f", Bold, 3);
            pen.Shape("M-50 -6 Q-20 -22 20 -20 Q44 -18 44 0 Q42 18 16 18 Q-24 16 -50 -6 Z", "#f2503f", Bold, 7);
            pen.Shape("M-4 -19 Q4 -36 20 -19 Z", "#a5e4f2", Bold, 3);
            pen.Shape("M-12 2 H16 L2 34 H-18 Z", "#fff2d4", Bold, 4);
            pen.Oval(45, 0, 5, 6, "#ffcf3a", 2.8f, 0);
            pen.Shape("M46 -4 Q40 -26 47 -30 Q53 -24 48 -4 Z M46 4 Q40 26 47 30 Q53 24 48 4 Z", "#c88a4a", 2.6f, 0);
            pen.Line("M20 -4 H32", "#fff2d4", 5);
        });
    }

    [Item(Scale = 1.12f, Falls = true, Slants = true)]
    static void Racket(Pen pen)
    {
        pen.Moved(0, 0, 1, 34, false, () =>
        {
            pen.Line("M-8 8 L0 24 L8 8", pen.InkFor("#3f9ae0"), 9);
            pen.Line("M-8 8 L0 24 L8 8", "#4fa8f0", 4.4f);
            pen.Line(
                "M-14 -40 V0 M-5 -46 V10 M5 -46 V10 M14 -40 V0 M-20 -32 H20 M-22 -22 H22 M-22 -12 H22 M-18 -2 H18",
                "#b8a890",
                2.2f
            );
            var frame = Ellipse(0, -18, 23, 29);
            pen.Stroke(frame, pen.InkFor("#3f9ae0"), 11, exact: true);
            pen.Stroke(frame, "#4fa8f0", 5.4f, exact: true);
            pen.Rect(-5, 20, 10, 34, "#3a3a58", 4, Bold, 3);
        });
        pen.Oval(30, 30, 13, 13, "#d4ee3a", Bold, 4);
        pen.Line("M20 26 Q30 28 32 41", "#ffffff", 3);
    }

    [Item(Scale = 1.15f, Rests = true)]
    static void Ladder(Pen pen)
    {
        pen.Line("M14 -44 L40 42 M2 -44 L24 36", pen.InkFor("#d99040"), 8);
        pen.Line("M14 -44 L40 42 M2 -44 L24 36", "#c07a34", 4);
        pen.Line("M-22 -24 H8 M-26 -6 H6 M-30 12 H4 M-34 30 H2", pen.InkFor("#f5b85a"), 10);
        pen.Line("M-22 -24 H8 M-26 -6 H6 M-30 12 H4 M-34 30 H2", "#f5b85a", 5.4f);
        pen.Line("M-18 -44 L-38 42 M10 -44 L4 42", pen.InkFor("#f5b85a"), 11);
        pen.Line("M-18 -44 L-38 42 M10 -44 L4 42", "#f5b85a", 6);
        pen.Rect(-24, -50, 44, 11, "#e2503f", 3, Bold, 3);
    }

    [Item(Scale = 1.08f, Lies = true, Slants = true)]
    static void Pliers(Pen pen)
    {
        pen.Moved(0, 0, 1, 28, false, () =>
        {
            foreach (bool left in new[] { false, true })
                pen.Moved(0, 0, 1, 0, left, () =>
                {
                    string grip = "M-5 -8 Q20 8 17 46";
                    pen.Line(grip, pen.InkFor("#ffb52e"), 15);
                    pen.Line(grip, "#ffb52e", 8.6f);
                    pen.Shape("M1 -48 Q16 -40 15 -20 Q14 -8 4 -2 L-8 -8 Q2 -16 1 -26 Z", "#a8b4cc", Bold, 4);
                });
            pen.Oval(0, -9, 6, 6, "#5f6a88", 2.8f, 0);
        });
    }
}
