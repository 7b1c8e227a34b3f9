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
