namespace Roamly.Illustration;

/// <summary>What becomes of those who are hit for a whole day.</summary>
static class PinataTales
{
    static readonly SKColor[] Tissue = Hues("#f0457f #ffb52e #28b0a4 #7a55c8 #ee5a3a");

    /// <summary>Today it is their turn: a man hangs on the rope, and a paper donkey has the stick.</summary>
    public static void Revenge(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.4f, y - 1.2f, x + 1.4f, y + 1.2f);
        int victim = dice.Seed();
        stage.CastRound(x, y, .5f, 1);
        stage
            .Stand(x, y, 0, .5f, 4, halfWidth: 190, shadow: 0, pen =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Limb("#b5713f", 7, Point(side * 112, 2), Point(side * 112, -214));
                    pen.Oval(side * 112, -219, 7, 7, "#f0457f", 1.7f, 1);
                }
                pen.Line("M-112 -210 L46 -198 L112 -210 M46 -198 V-188 L22 -173 M46 -188 L70 -173", pen.Theme.Ink, 2.6f);
                pen.Oval(46, -189, 3.4f, 3.4f, "#f2dcae", 1.6f, 0);
                pen.Moved(46, -66, 1, -6, false, () => People.Draw(pen, new Dice(victim), Act.Cheer, 1, toLeft: true));
                pen.Limb("#8a5a3c", 5, Point(14, -172), Point(76, -172));
                pen.Moved(-52, 0, () => Donkey(pen, 0, strikes: true));
            })
            .IsPerson = true;
        foreach (var (right, near, first) in new[] { (1.2f, .2f, 2), (-.1f, .7f, 3) })
            stage.Stand(x + right + near, y - right + near, 0, .2f, 1.4f, halfWidth: 60, shadow: .2f, pen =>
                pen.Moved(0, 0, .68f, 0, right > 0, () => Donkey(pen, first, strikes: false))
            );
        // What has fallen out of him, and who else looks on.
        foreach (var (right, near) in new[] { (.4f, .13f), (1.45f, .08f), (-.4f, .55f) })
            stage.Offer(x + right + near, y - right + near, 0);
    }

    /// <summary>A donkey of paper fringes on its hind legs.</summary>
    static void Donkey(Pen pen, int first, bool strikes)
    {
        SKColor Fringe(int row) => Tissue[(first + row) % Tissue.Length];
        pen.Rect(-17, -34, 13, 36, Fringe(1), 2, 2, 2);
        pen.Rect(5, -34, 13, 36, Fringe(1), 2, 2, 2);
        if (strikes)
            pen.Rod("M30 -82 L66 -128", "#c98a56", 5);
        var body = Rounded(-22, -92, 44, 62, 6);
        pen.Fill(body, Fringe(0), 0, 0);
        pen.Inside(body, () =>
        {
            for (int row = 0; row < 5; row++)
            {
                pen.Flat(Rounded(-24, -94 + row * 13, 48, 13, 0), Fringe(row));
                pen.Line($"M-22 {-82 + row * 13} l4 -4 l4 4 l4 -4 l4 4 l4 -4 l4 4 l4 -4 l4 4 l4 -4 l4 4 l4 -4", SKColors.White.Fade(.7f), 1.8f);
            }
        });
        pen.Outline(body, Fringe(0), 2.2f);
        pen.Limb(Fringe(2), 10, Point(-16, -78), strikes ? Point(10, -66) : Point(-34, -104));
        pen.Limb(Fringe(2), 10, Point(16, -78), strikes ? Point(32, -84) : Point(36, -104));
        pen.Shape("M-14 -120 L-20 -152 L-4 -126 Z M4 -126 L10 -154 L18 -122 Z", Fringe(3), 2, 2);
        pen.Shape("M-20 -92 V-120 Q-18 -130 -6 -130 H14 Q22 -128 24 -118 L42 -108 Q46 -94 36 -90 Z", Fringe(4), 2.2f, 4);
        pen.Line("M-19 -100 H40", SKColors.White.Fade(.7f), 2);
        pen.Oval(37, -102, 2.4f, 2.8f, pen.Theme.Ink, 0, 0);
        if (strikes)
        {
            pen.Shape("M-21 -122 L25 -120 L28 -110 L-21 -111 Z", "#ffffff", 1.8f, 1);
            pen.Shape("M-20 -117 L-36 -122 L-33 -112 Z M-20 -115 L-34 -106 L-26 -102 Z", "#ffffff", 1.6f, 0);
        }
        else
        {
            pen.Oval(8, -116, 6, 6.5f, "#ffffff", 1.6f, 0);
            pen.Oval(10, -115, 2.6f, 3, pen.Theme.Ink, 0, 0);
            pen.Line("M26 -95 Q32 -91 38 -95", pen.Theme.Ink, 2);
        }
    }
}
