namespace Roamly.Illustration;

/// <summary>What happens where the feast ends and the fields begin.</summary>
static class FieldTales
{
    /// <summary>The star has burst at last, and the ants were faster than the children.</summary>
    public static void CandyAnts(Stage stage, float across, float down, Dice dice)
    {
        var sand = new Tableau(stage, across, down, dice);
        var sweets = Hues("#f0457f #28a8a0 #ffb52e #7a55c8 #f07a3e #3f84d0");
        sand.Stand(-122, -8, 1.4f, 74, .4f, pen => Star(pen, sweets));
        sand.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            for (int i = 0; i < 7; i++)
            {
                float along = i / 6f;
                var sweet = i == 4 ? (SKColor?)null : sweets[i % sweets.Length];
                pen.Moved(-62 + along * 216, 14 + Turn.Sin(along * 6) * 18 + along * 10, 1.35f, 0, false, () => Ant(pen, sweet));
            }
        });
        sand.Stand(204, 30, .8f, 50, .24f, pen =>
        {
            pen.Shape("M-40 3 Q-26 -10 -14 -30 Q0 -37 14 -30 Q28 -8 40 3 Q0 15 -40 3 Z", "#d99a62", 2.1f, 8);
            pen.Oval(0, -30, 12, 5, "#6a3f3a", 1.8f, 0);
            pen.Line("M-20 -4 l3 -5 M-4 4 l2 -5 M14 -2 l3 -4", "#a8694a", 2);
            Sweet(pen, 2, -36, sweets[0], 1.1f);
        });
        sand.Person(-192, 6, Act.Hammer, left: false, size: .76f);
        sand.Person(52, -26, Act.Bend, left: true, size: .74f);
    }

    /// <summary>Five of its seven points are left, and a hole.</summary>
    static void Star(Pen pen, SKColor[] colours)
    {
        foreach (var (turn, colour) in new[] { (-118f, 1), (-64f, 2), (-10f, 3), (46f, 4), (112f, 5) })
            pen.Moved(0, -32, 1, turn, false, () =>
            {
                pen.Shape("M-12 -22 L0 -58 L12 -22 Z", colours[colour], 2, 4);
                pen.Line("M-9 -33 H9 M-6 -43 H6", SKColors.White.Fade(.8f), 3);
                pen.Line("M0 -58 l-5 -9 M0 -58 v-11 M0 -58 l5 -9", colours[colour], 2.2f);
            });
        pen.Oval(0, -32, 29, 28, colours[0], 2.2f, 7);
        pen.Line("M-26 -42 Q0 -34 26 -42 M-20 -52 Q0 -46 20 -52", SKColors.White.Fade(.8f), 3.6f);
        pen.Shape("M-12 -30 L-3 -36 L4 -29 L13 -35 L25 -24 L20 -10 L6 -5 L-8 -12 Z", "#6a2f4c", 1.9f, 0);
        Sweet(pen, 10, -14, colours[2], 1);
        Sweet(pen, 28, -1, colours[1], 1);
        Sweet(pen, 2, 2, colours[4], 1);
    }

    static void Sweet(Pen pen, float x, float y, SKColor colour, float size) => pen.Moved(x, y, size, -12, false, () =>
        {
            pen.Shape("M-6 0 L-13 -5 V5 Z M6 0 L13 -5 V5 Z", colour, 1.4f, 0);
            pen.Oval(0, 0, 7, 5.4f, colour, 1.6f, 1);
        });

    static void Ant(Pen pen, SKColor? load)
    {
        pen.Line("M-6 0 l-3 5 M-1 0 l-1 5 M4 0 l3 5 M8 -4 l4 -4", "#4a2a30", 1.4f);
        pen.Flat(Ellipse(-6, -2, 4.4f, 3.2f), "#5a2f34");
        pen.Flat(Ellipse(0, -2, 2.8f, 2.4f), "#5a2f34");
        pen.Flat(Ellipse(6, -3, 3.3f, 2.9f), "#5a2f34");
        if (load is { } colour)
            Sweet(pen, -1, -10, colour, .8f);
    }
}
