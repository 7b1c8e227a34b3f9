namespace Roamly.Illustration;

/// <summary>How an elephant is seen: a herd is no row of stamps.</summary>
public enum Stance
{
    FromAside,
    FromTheFront,
    FromBehind,
    Sitting,
}

/// <summary>Elephants that do not stand sideways. Their feet are at the origin.</summary>
static class ElephantViews
{
    /// <summary>Ears spread: it has noticed somebody with a camera.</summary>
    public static void Front(Pen pen, SKColor hide)
    {
        SKColor dark = pen.Darker(hide, .75f),
            ear = pen.Darker(hide, .35f);
        pen.Limb(dark, 30, Point(-30, -80), Point(-30, -16));
        pen.Limb(dark, 30, Point(30, -80), Point(30, -16));
        pen.Shape("M-66 -92 Q-72 -172 0 -180 Q72 -172 66 -92 Q56 -56 0 -54 Q-56 -56 -66 -92 Z", hide, 2.6f, 12);
        foreach (float leg in new[] { -42f, 42f })
            Leg(pen, hide, leg);
        foreach (bool left in new[] { true, false })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                pen.Shape("M30 -164 Q60 -204 104 -186 Q126 -162 108 -120 Q88 -84 56 -92 Q36 -98 32 -124 Z", ear, 2.5f, 9);
                pen.Shape("M50 -158 Q74 -182 96 -168 Q106 -150 92 -124 Q78 -104 60 -108 Z", Mix(ear, Hex("#e8a8a0"), .35f), 0, 0);
            });
        pen.Shape("M-42 -154 Q-40 -198 0 -200 Q40 -198 42 -154 Q40 -120 24 -102 Q0 -92 -24 -102 Q-40 -120 -42 -154 Z", hide, 2.5f, 8);
        foreach (bool left in new[] { true, false })
            pen.Moved(0, 0, 1, 0, left, () => pen.Shape("M14 -114 Q20 -84 42 -74 Q46 -92 30 -112 Z", "#fdf3dc", 2, 2));
        pen.Bar(Trace("M0 -132 C-4 -96 8 -64 -2 -36 q-8 16 -24 6"), hide, 22);
        pen.Line("M-11 -112 q10 5 20 0 M-9 -96 q10 5 20 0 M-6 -80 q9 4 18 0", dark, 2.2f);
        foreach (float eye in new[] { -23f, 23f })
            pen.Flat(Ellipse(eye, -148, 3.6f, 4.4f), pen.Theme.Ink);
        Finery.Ask(pen, "An elephant wears a party hat", 0, -196, Finery.PartyHat, 1.7f, 0);
        pen.Offer(Holder.Back, 0, -192, .8f);
    }

    /// <summary>It has turned away, and holds up something that smells good.</summary>
    public static void Behind(Pen pen, SKColor hide)
    {
        SKColor dark = pen.Darker(hide, .75f),
            ear = pen.Darker(hide, .35f);
        pen.Bar(Trace("M26 -170 C34 -214 62 -204 58 -238 q-2 -12 -14 -10"), hide, 17);
        foreach (bool left in new[] { true, false })
            pen.Moved(0, 0, 1, 0, left, () => pen.Shape("M40 -166 Q72 -196 98 -170 Q108 -138 84 -114 Q64 -104 52 -118 Z", ear, 2.5f, 8));
        pen.Oval(0, -172, 40, 26, hide, 2.5f, 6);
        pen.Limb(dark, 28, Point(-22, -76), Point(-20, -16));
        pen.Limb(dark, 28, Point(22, -76), Point(20, -16));
        foreach (float leg in new[] { -40f, 40f })
            Leg(pen, hide, leg);
        pen.Shape("M-68 -98 Q-76 -172 0 -180 Q76 -172 68 -98 Q62 -62 28 -60 Q8 -60 0 -76 Q-8 -60 -28 -60 Q-62 -62 -68 -98 Z", hide, 2.6f, 12);
        pen.Offer(Holder.Back, 0, -188, .8f);
        pen.Line("M-44 -150 q16 10 30 4 M-58 -112 q10 10 22 8 M30 -128 q12 8 24 2", dark, 2.2f);
        pen.Rod("M0 -148 Q-10 -112 4 -78", hide, 5);
        pen.Shape("M0 -80 Q-6 -58 4 -50 Q14 -60 9 -80 Z", pen.Theme.Ink, 1.6f, 0);
    }

    /// <summary>Its feet ache. The head is that of all others.</summary>
    public static void Sitting(Pen pen, SKColor hide, Action head)
    {
        var dark = pen.Darker(hide, .75f);
        pen.Line("M-72 -16 Q-96 -2 -112 -12 l-10 6", pen.InkFor(hide), 5);
        pen.Limb(dark, 25, Point(20, -100), Point(34, -12));
        pen.Shape("M-78 -34 Q-88 -92 -46 -134 Q-10 -170 40 -158 Q70 -142 62 -94 Q50 -46 26 -10 Q-20 4 -56 -2 Q-74 -10 -78 -34 Z", hide, 2.6f, 14);
        pen.OfferTop(new(-48, -126), .58f);
        pen.Shape("M34 -104 L44 -2 Q59 6 74 -2 L70 -108 Q52 -120 34 -104 Z", hide, 0, 7);
        pen.Line("M34 -96 L44 -2 Q59 6 74 -2 L70 -100", pen.InkFor(hide), 2.4f);
        pen.Shape("M-50 -16 Q-50 -62 -10 -60 Q22 -54 20 -26 L34 -24 Q46 -14 40 0 Q10 8 -30 4 Q-48 0 -50 -16 Z", hide, 2.5f, 8);
        foreach (float toe in new[] { 50f, 59, 68 })
            pen.Oval(toe, -4, 4, 3.4f, "#ecd9cc", 1.3f, 0);
        foreach (float toe in new[] { -18f, -9, 0 })
            pen.Oval(41, toe, 3.4f, 4, "#ecd9cc", 1.3f, 0);
        pen.Moved(-14, 8, 1, -6, false, head);
    }

    static void Leg(Pen pen, SKColor hide, float leg)
    {
        pen.Shape($"M{leg - 20} -92 L{leg - 18} -2 Q{leg} 6 {leg + 18} -2 L{leg + 20} -92 Z", hide, 2.4f, 7);
        for (int toe = -1; toe < 2; toe++)
            pen.Oval(leg + toe * 10, -4, 4.4f, 3.6f, "#ecd9cc", 1.3f, 0);
    }
}
