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
        if (Away && pen.Otherwise("Somebody has butterfly wings", 0, -62, person: true))
            Wings();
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
