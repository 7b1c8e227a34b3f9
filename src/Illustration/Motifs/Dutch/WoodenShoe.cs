namespace Roamly.Illustration;

/// <summary>A wooden shoe in which whole families have room. It points to the right; the origin is below its middle.</summary>
static class WoodenShoe
{
    static readonly SKColor Wood = Hex("#e3ad62");

    /// <summary>What is seen of it behind whoever sits in it.</summary>
    public static void Inside(Pen pen)
    {
        pen.Shape("M-82 -44 Q-72 -62 -30 -60 Q10 -60 26 -46 Q0 -24 -40 -26 Q-74 -28 -82 -44 Z", pen.Darker(Wood), 2.3f, 0);
        pen.Flat(Trace("M-76 -44 Q-68 -56 -30 -54 Q6 -54 19 -45 Q0 -26 -40 -28 Q-70 -30 -76 -44 Z"), Hex("#7a4a34"));
    }

    /// <summary>The near side: a heel, a low rim, and a painted toe that turns up.</summary>
    public static void Front(Pen pen)
    {
        var side = Trace(
            "M-82 -44 Q-88 -12 -74 6 H-36 L-30 -3 H0 L8 5 Q62 10 86 -20 Q108 -36 104 -60 Q90 -51 72 -57 Q44 -68 22 -46 Q0 -28 -40 -30 Q-72 -32 -82 -44 Z"
        );
        pen.Fill(side, Wood, 2.5f, 9);
        pen.Inside(side, () =>
        {
            pen.Shape("M30 -80 Q14 -30 44 20 H120 V-90 Z", "#d8434a", 2, 8);
            pen.Line("M24 -70 Q8 -30 36 16", "#fff6e6", 4);
        });
        pen.Outline(side, pen.Darker(Wood, 1.6f), 2.5f);
        pen.Line("M-78 -39 Q-66 -25 -40 -24 Q-4 -22 18 -37", pen.Lighter(Wood, .5f), 3.4f);
        // A tulip, as on every pair that is sold here.
        pen.Line("M60 -8 V-24 M60 -10 Q52 -12 50 -20 M60 -10 Q68 -12 70 -20", "#3f8a5c", 3);
        pen.Shape("M52 -40 L56 -34 L60 -42 L64 -34 L68 -40 Q70 -24 60 -23 Q50 -24 52 -40 Z", "#ffd84a", 1.6f, 0);
    }
}
