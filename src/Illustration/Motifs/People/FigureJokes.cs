namespace Roamly.Illustration;

/// <summary>What nobody would wear here: for those who look for differences.</summary>
sealed partial class Figure
{
    void Dressed()
    {
        if (pen.Twists == null || Sitting)
            return;
        if (!Away && pen.Otherwise("Somebody wears a rubber duck", 0, -44, person: true))
            RubberDuck();
        if (!Away && pen.Otherwise("Somebody wears a barrel", 0, -44, person: true))
            Barrel();
        if (!Away && pose.Lean == 0 && pen.Otherwise("Somebody wears a fishbowl", 0, -88, person: true))
            Fishbowl();
        if (Away && pen.Otherwise("Somebody has butterfly wings", 0, -62, person: true))
            Wings();
        if (Away && pen.Otherwise("Somebody is a superhero", 0, -52, person: true))
            Cape();
        if (Away && pen.Otherwise("Somebody is a snail", 0, -50, person: true))
            SnailShell();
        if (Away && pen.Otherwise("Somebody flies with a rocket", 0, -50, person: true))
            Rocket();
        if (pen.Otherwise("Somebody is a ghost", 0, -60, person: true))
            Ghost();
        if (!Away && pen.Otherwise("Somebody wears a tutu", 0, -40, person: true))
            Tutu();
        if (!Away && pose.Lean == 0 && pen.Otherwise("Somebody has a beard down to the knees", 0, -60, person: true))
            Beard();
        if (!Away && pose.Lean == 0 && pen.Otherwise("Somebody is a lamp", 0, -96, person: true))
            Lampshade();
        if (!Away && pen.Otherwise("Somebody is a pizza", 0, -50, person: true))
            Pizza();
    }

    void RubberDuck()
    {
        const string yellow = "#ffd23a";
        pen.Shape("M-26 -52 Q-33 -30 -2 -29 Q31 -30 26 -52 Q14 -42 0 -42 Q-14 -42 -26 -52 Z", yellow, 2, 4);
        pen.Shape("M-24 -50 Q-36 -52 -37 -62 Q-27 -62 -21 -54 Z", yellow, 1.8f, 2);
        pen.Oval(27, -59, 10.5f, 10, yellow, 2, 3);
        pen.Shape("M35 -62 L47 -57 L35 -53 Z", "#f08a2e", 1.7f, 0);
        pen.Flat(Ellipse(30, -62, 2, 2.5f), pen.Theme.Ink);
    }

    void Barrel()
    {
        pen.Line("M-14 -56 L-9 -74 M14 -56 L9 -74", "#6a4638", 4.5f);
        pen.Shape("M-19 -59 Q0 -53 19 -59 Q28 -40 19 -20 Q0 -13 -19 -20 Q-28 -40 -19 -59 Z", "#d08a4a", 2, 5);
        pen.Line("M-8 -56 Q-12 -38 -8 -17 M7 -56 Q11 -38 7 -17", "#8a5430", 1.8f);
        pen.Line("M-22 -50 Q0 -43 22 -50 M-22 -29 Q0 -22 22 -29", "#5f6a80", 4);
    }

    void Cape()
    {
        pen.Shape(
            "M-11 -74 Q0 -69 11 -74 Q19 -46 33 -15 Q20 -20 10 -11 Q0 -18 -10 -11 Q-20 -20 -33 -15 Q-19 -46 -11 -74 Z",
            "#e8343f",
            2,
            5
        );
        pen.Shape("M0 -58 L5 -46 L18 -45 L8 -36 L11 -24 L0 -31 L-11 -24 L-8 -36 L-18 -45 L-5 -46 Z", "#ffd83a", 1.8f, 0);
    }

    void Fishbowl()
    {
        pen.Oval(0, -90, 25, 25, Hex("#8fd8f2").Fade(.72f), 2, 0);
        pen.Shape("M-10 -92 L-20 -99 L-18 -85 Z", "#ff7a2a", 1.8f, 0);
        pen.Oval(1, -92, 12, 8, "#ff8f3a", 1.8f, 2);
        pen.Flat(Ellipse(7, -94, 1.8f, 2), pen.Theme.Ink);
        pen.Line("M-14 -107 Q-4 -113 6 -110", "#ffffff", 3);
        pen.Shape("M-15 -70 Q0 -63 15 -70 L14 -64 Q0 -57 -14 -64 Z", "#d8eef6", 1.8f, 0);
    }

    /// <summary>Only the shoes are seen below the sheet.</summary>
    void Ghost()
    {
        pen.Shape(
            "M-23 -88 Q-24 -118 0 -118 Q24 -118 23 -88 L32 -12 Q25 -21 18 -11 Q11 -20 4 -10 Q-4 -20 -11 -10 Q-18 -20 -25 -11 Q-29 -18 -32 -12 Z",
            "#f6f4fb",
            2.1f,
            5
        );
        foreach (float x in new[] { -4f, 11 })
            pen.Flat(Ellipse(x, -93, 4.2f, 6), pen.Theme.Ink);
        pen.Flat(Ellipse(4, -78, 4, 5.4f), pen.Theme.Ink);
    }

    void Tutu()
    {
        pen.Shape("M-34 -33 Q-22 -50 0 -49 Q22 -50 34 -33 Q27 -25 20 -31 Q12 -22 4 -30 Q-4 -22 -12 -30 Q-20 -23 -34 -33 Z", "#ff9fc8", 2, 4);
        pen.Line("M-18 -44 L-26 -33 M-7 -46 L-9 -33 M7 -46 L9 -33 M18 -44 L26 -33", "#fff0f8", 2);
    }

    void Beard()
    {
        pen.Shape("M-10 -86 Q0 -79 14 -86 Q20 -56 5 -24 Q-3 -18 -7 -28 Q-18 -58 -10 -86 Z", "#f4f1ee", 2, 4);
        pen.Line("M-2 -74 Q-4 -52 0 -34 M7 -74 Q8 -56 4 -38", "#c9c4cc", 2);
    }

    void Lampshade()
    {
        pen.Shape("M-13 -118 H13 L27 -82 Q0 -72 -27 -82 Z", "#ffcf4a", 2.1f, 5);
        pen.Line("M-8 -116 L-16 -80 M8 -116 L16 -80 M0 -116 V-77", "#f08a2e", 2.4f);
        pen.Line("M-25 -84 Q0 -74 25 -84", "#e5484a", 3.6f);
    }

    void Pizza()
    {
        pen.Shape("M-31 -76 Q0 -90 31 -76 L2 -14 Q0 -10 -2 -14 Z", "#ffd45e", 2.1f, 4);
        pen.Shape("M-33 -75 Q0 -92 33 -75 Q31 -66 25 -68 Q0 -79 -25 -68 Q-31 -66 -33 -75 Z", "#c9803e", 2, 3);
        foreach (var (x, y) in new[] { (-9f, -58f), (10f, -55f), (0f, -37f) })
            pen.Oval(x, y, 6, 5.6f, "#d8434a", 1.7f, 1);
    }

    void SnailShell()
    {
        pen.Oval(0, -50, 26, 25, "#e8934a", 2.1f, 5);
        pen.Stroke(Trace("M18 -40 Q4 -26 -11 -38 Q-22 -54 -6 -65 Q11 -70 13 -54 Q11 -42 0 -45 Q-7 -50 -1 -55"), Hex("#8a4a2c"), 3.6f);
    }

    void Rocket()
    {
        foreach (float x in new[] { -10f, 10 })
        {
            pen.Shape($"M{x - 6} -32 Q{x} -2 {x + 6} -32 Z", "#ff9a2e", 1.8f, 0);
            pen.Shape($"M{x - 8} -34 V-66 Q{x} -84 {x + 8} -66 V-34 Z", "#dfe6f2", 2, 3);
            pen.Shape($"M{x - 7} -66 Q{x} -84 {x + 7} -66 Z", "#e8343f", 1.7f, 0);
        }
        pen.Rect(-12, -58, 24, 8, "#5f6a80", 2, 1.7f, 1);
    }

    void Wings()
    {
        foreach (float side in new[] { -1f, 1f })
            pen.Moved(0, -62, 1, 0, side < 0, () =>
            {
                pen.Shape("M2 2 Q36 2 33 20 Q20 30 1 8 Z", "#f0457f", 2, 3);
                pen.Shape("M1 4 Q10 -32 38 -34 Q50 -8 2 8 Z", "#ff9a3c", 2, 4);
                pen.Flat(Ellipse(32, -19, 5.5f, 5.5f), Hex("#fff2d8"));
                pen.Flat(Ellipse(20, 14, 4, 4), Hex("#fff2d8"));
            });
        pen.Limb("#6a4638", 5, Point(0, -70), Point(0, -48));
    }
}
