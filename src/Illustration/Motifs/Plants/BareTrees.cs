namespace Roamly.Illustration;

/// <summary>What is left of a broad tree when there is snow: its branches, and a little of the sky's load on them.</summary>
static class BareTrees
{
    /// <summary>One in five is an evergreen and keeps its crown. No dice are thrown, so that the seasons differ in nothing else.</summary>
    public static bool Sleeps(Theme theme, int seed) => theme.Snow && seed % 5 != 0;

    /// <summary>
    /// A crown of branches on a trunk that ends at this height. At scale one it is 132 pixels wide and 102 high.
    /// </summary>
    public static void Draw(Pen pen, int seed, SvgText trunk, float fork, float scale, Tone bark)
    {
        bool mirrored = seed % 2 == 0;
        var ink = pen.InkFor(bark);
        SvgText boughs = "M0 8 Q-3 -26 1 -52 M-2 6 Q-14 -24 -34 -40 M2 6 Q16 -22 36 -36",
            branches =
                "M1 -50 Q6 -72 2 -94 M0 -32 Q-10 -54 -18 -80 M1 -38 Q16 -56 23 -82 M-32 -38 Q-46 -48 -52 -70 "
                + "M-20 -28 Q-42 -32 -62 -28 M34 -34 Q48 -46 53 -68 M22 -24 Q44 -24 63 -31",
            twigs =
                "M-13 -66 Q-24 -74 -34 -90 M-48 -57 Q-58 -60 -67 -59 M-34 -40 Q-33 -56 -38 -73 M-44 -31 Q-54 -24 -64 -17 "
                + "M18 -68 Q30 -76 38 -89 M50 -56 Q58 -55 67 -58 M36 -36 Q40 -54 36 -70 M46 -27 Q56 -20 66 -16 M3 -70 Q12 -82 13 -99 "
                + "M3 -74 Q-6 -88 -7 -101";
        void Crown(Action draw) => pen.Moved(0, fork, scale, 0, mirrored, draw);
        Crown(() =>
        {
            pen.Line(twigs, ink, 3);
            pen.Line(branches, ink, 7.4f);
            pen.Line(boughs, ink, 12);
            pen.Line(branches, bark, 4);
        });
        pen.Shape(trunk, bark, 2.2f, 6);
        Crown(() =>
        {
            pen.Line(boughs, bark, 8);
            if (seed % 7 == 0)
                Nest(pen);
            SvgText snow =
                "M-9 -18 Q-19 -32 -34 -45 M-29 -35 Q-44 -37 -60 -33 M-40 -49 Q-48 -56 -51 -66 M10 -16 Q20 -30 36 -41 M30 -29 Q44 -29 61 -36 "
                + "M41 -46 Q49 -54 52 -64 M-8 -54 Q-14 -66 -18 -77 M12 -56 Q19 -66 22 -78 M3 -68 Q5 -80 2 -92";
            pen.Line(snow, pen.InkFor(pen.Theme.SnowColour).Fade(.55f), 7);
            pen.Line(snow, pen.Theme.SnowColour, 5);
        });
    }

    /// <summary>To let until spring.</summary>
    static void Nest(Pen pen)
    {
        pen.Shape("M-15 -58 Q0 -50 15 -58 Q13 -40 0 -40 Q-13 -40 -15 -58 Z", "#a87a4c", 2, 3);
        pen.Line("M-10 -50 l8 5 M0 -50 l7 4 M-4 -44 l10 -3 M-18 -59 l8 4 M18 -60 l-8 5", "#6a4636", 1.6f);
        pen.Oval(0, -59, 14, 5, pen.Theme.SnowColour, 1.6f, 0);
    }
}
