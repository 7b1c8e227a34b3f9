namespace Roamly.Illustration;

/// <summary>Bears that stand and sit like people. The origin is between their feet, and they look to the right.</summary>
static class Bears
{
    /// <summary>None is brown: players search the teddy.</summary>
    public static readonly SKColor Grey = Hex("#7f8298"),
        White = Hex("#f2f4fb");

    /// <summary>A bear on two legs. Hands are given from its feet; what it wears comes between body and arms.</summary>
    public static void Stand(Pen pen, SKColor fur, SKPoint near, SKPoint far, Action? wears = null)
    {
        pen.Limb(fur, 11, Point(8, -58), Between(Point(8, -58), far, .5f) + new SKPoint(0, 6), far);
        foreach (float foot in new[] { -13f, 13f })
            pen.Oval(foot, -5, 13, 8, fur, 2, 3);
        pen.Shape("M-30 -8 Q-38 -56 -18 -74 Q0 -82 18 -74 Q38 -56 30 -8 Q0 4 -30 -8 Z", fur, 2.3f, 7);
        pen.Oval(3, -32, 18, 21, pen.Lighter(fur, .35f), 0, 0);
        wears?.Invoke();
        Head(pen, fur, -92);
        pen.Limb(fur, 12, Point(-16, -60), Between(Point(-16, -60), near, .5f) + new SKPoint(-4, 8), near);
    }

    public static void Head(Pen pen, SKColor fur, float y) => pen.Moved(0, y, () =>
        {
            foreach (float ear in new[] { -15f, 15f })
            {
                pen.Oval(ear, -15, 8, 8, fur, 2, 2);
                pen.Oval(ear, -14, 4, 4, pen.Lighter(fur, .4f), 0, 0);
            }
            pen.Oval(0, 0, 22, 19, fur, 2.2f, 5);
            pen.Oval(6, 6, 11, 8.5f, pen.Lighter(fur, .45f), 1.8f, 1);
            pen.Oval(8, 2, 4.6f, 3.4f, pen.Theme.Ink, 0, 0);
            pen.Line("M8 5 V9 M3 10 Q8 13 13 10", pen.Theme.Ink, 1.8f);
            pen.Flat(Ellipse(-4, -4, 2.3f, 2.9f), pen.Theme.Ink);
            pen.Flat(Ellipse(13, -4, 2.1f, 2.8f), pen.Theme.Ink);
        });

    /// <summary>A bear that sits on the ground.</summary>
    public static void Sit(Pen pen, SKColor fur, SKPoint near, Action? wears = null)
    {
        pen.Shape("M-30 0 Q-36 -42 -16 -58 Q0 -64 16 -58 Q34 -42 28 0 Q0 8 -30 0 Z", fur, 2.3f, 7);
        pen.Oval(4, -22, 17, 18, pen.Lighter(fur, .35f), 0, 0);
        wears?.Invoke();
        pen.Moved(0, 18, () => Head(pen, fur, -92));
        pen.Limb(fur, 12, Point(-14, -44), Between(Point(-14, -44), near, .5f) + new SKPoint(-2, 9), near);
        foreach (float foot in new[] { 6f, 28f })
        {
            pen.Oval(foot, -2, 11, 10, fur, 2, 3);
            pen.Oval(foot + 2, -2, 5, 5, pen.Lighter(fur, .45f), 0, 0);
        }
    }
}
