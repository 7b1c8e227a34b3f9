namespace Roamly.Illustration;

/// <summary>A zebra crossing through a river, and everybody who waits at it.</summary>
public static class Crossing
{
    /// <summary>Flat white stones, as wide as a herd. Zebras insist on them.</summary>
    public static void Stones(Stage stage, float x, float y, int count)
    {
        stage.Plot.Mark(x - .5f, y - 1, x + count * .56f, y + 1, false);
        stage.Ground(pen =>
        {
            for (int i = 0; i < count; i++)
            {
                float from = x + i * .56f;
                var foam = pen.At(from + .16f, y + .86f);
                pen.Oval(foam.X, foam.Y + 2, 24, 8, SKColors.White.Fade(.7f), 0, 0);
                pen.Box(from, y - .85f, 0, from + .34f, y + .85f, .13f, "#e9dccb", 2, Hex("#fffaf0"));
            }
        });
    }

    /// <summary>Somebody in green who stops the traffic, also the traffic with teeth.</summary>
    public static void Guard(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        stage.Plot.Mark(x - .4f, y - .4f, x + .4f, y + .4f);
        stage
            .Stand(x, y, 0, .25f, 2.9f, halfWidth: 60, shadow: .24f, pen =>
            {
                People.Draw(pen, new Dice(seed), Act.Wave, 1.05f, toLeft: true, coat: Hex("#5f7f4c"));
                pen.Rod("M-27 -97 L-29 -132", "#fff2da", 4);
                pen.Oval(-30, -148, 20, 20, "#fffaf0", 2.3f, 0);
                pen.Oval(-30, -148, 15, 15, "#e2413f", 1.4f, 0);
                pen.Rect(-40, -152, 20, 7, "#fffaf0", 1, 0, 0);
            })
            .IsPerson = true;
    }

    /// <summary>A crocodile that waits for its turn. Its manners are excellent, its bib is clean.</summary>
    public static void Patient(Stage stage, float x, float y, int which)
    {
        stage.Plot.Mark(x - .6f, y - .6f, x + .6f, y + .6f);
        var hide = Hex(which % 2 == 0 ? "#86a05a" : "#74945c");
        var solid = stage.Stand(x, y, 0, .4f, 1.6f, halfWidth: 96, shadow: 0, pen =>
        {
            pen.Line("M-86 6 Q-40 18 4 11 T74 8", SKColors.White.Fade(.85f), 3.4f);
            pen.Shape("M-88 2 Q-60 -16 -20 -18 Q12 -18 22 0 Q-20 12 -88 2 Z", hide, 2.3f, 5);
            for (int i = 0; i < 7; i++)
                pen.Shape($"M{-66 + i * 11} {-10 - MathF.Min(i, 4) * 1.7f} l5 -9 l6 8 Z", pen.Darker(hide, 1.2f), 1.4f, 0);
            // The upper half sits up straight, as it was taught.
            pen.Shape("M-6 4 Q-12 -36 2 -50 L22 -48 Q30 -22 26 4 Q10 12 -6 4 Z", hide, 2.2f, 5);
            pen.Shape("M4 -44 L28 -42 Q34 -22 26 -10 Q10 -10 4 -20 Z", which % 2 == 0 ? "#fffaf0" : "#f7d0c8", 1.9f, 3);
            pen.Line("M9 -36 H28 M9 -27 H30 M9 -18 H28 M14 -42 V-13 M22 -42 V-12", "#e2604e", 1.8f);
            pen.Shape("M-4 -50 Q-6 -68 10 -70 Q18 -68 24 -62 L68 -58 Q74 -52 66 -48 L20 -44 Q0 -42 -4 -50 Z", hide, 2.2f, 4);
            pen.Line("M18 -51 Q40 -49 66 -52", pen.InkFor(hide), 2);
            for (int i = 0; i < 5; i++)
                pen.Shape($"M{30 + i * 7} -52 l3 6 l3 -6 Z", "#fffaf0", 1, 0);
            pen.Oval(8, -71, 7, 6.5f, hide, 1.8f, 0);
            pen.Oval(9, -71, 4, 4, "#ffe28a", 1.2f, 0);
            pen.Flat(Ellipse(10.5f, -71, 1.5f, 3), pen.Theme.Ink);
            Manners(pen, which, hide);
            pen.OfferTop(new(-40, -17), .54f);
        });
        solid.Widen(0, 20, 0, 16);
    }

    /// <summary>A crocodile on holiday.</summary>
    public static void Lounger(Stage stage, float x, float y)
    {
        stage.Plot.Mark(x - .8f, y - .8f, x + .8f, y + .8f);
        stage.Stand(x, y, 0, .5f, 1.5f, halfWidth: 118, shadow: 0, pen =>
        {
            var hide = Hex("#86a05a");
            pen.Line("M-112 10 Q-50 24 0 18 T108 12", SKColors.White.Fade(.85f), 3.6f);
            pen.Rect(-100, -14, 196, 26, "#f58ca0", 13, 2.4f, 6);
            pen.Line("M-60 -13 V11 M-24 -13 V11 M12 -13 V11 M48 -13 V11", "#fff2da", 5);
            pen.Rect(-102, -26, 40, 22, "#f7b6c0", 10, 2.2f, 4);
            pen.Shape("M-60 -12 Q-44 -38 -4 -36 Q30 -34 60 -18 L106 -22 Q70 -4 40 -8 H-50 Z", hide, 2.3f, 5);
            pen.Shape("M-34 -34 Q0 -42 34 -28 L30 -22 Q0 -32 -30 -26 Z", "#f0eac0", 1.6f, 0);
            pen.Limb(hide, 19, Point(-66, -34), Point(-36, -25));
            pen.Shape("M-50 -24 Q-52 -44 -70 -46 L-112 -62 Q-122 -58 -114 -50 L-76 -26 Z", hide, 2.3f, 4);
            pen.Line("M-110 -52 L-74 -36", pen.InkFor(hide), 2);
            pen.Shape("M-84 -56 L-56 -46 L-60 -36 Q-70 -36 -72 -44 Q-82 -44 -84 -56 Z", "#3a3a4a", 1.8f, 0);
            pen.Limb(hide, 6, Point(-30, -28), Point(-20, -48), Point(-6, -50));
            pen.Line("M1 -68 L9 -84", "#e2504a", 3);
            pen.Oval(-2, -58, 14, 12, "#8a5a3c", 2, 3);
            pen.Oval(-2, -66, 9, 3.4f, "#fffaf0", 1.6f, 0);
            pen.Limb(hide, 6, Point(34, -18), Point(46, -38), Point(58, -24));
        });
    }

    public static void Lily(Pen pen, float x, float y, Dice dice)
    {
        float size = dice.Between(13, 21);
        bool blooms = dice.Chance(.4f);
        pen.Shape(
            $"M{x} {y} L{x + size} {y - 4} Q{x + size * .8f} {y + size * .6f} {x} {y + size * .6f} Q{x - size} {y + size * .5f} {x - size} {y} Q{x - size * .8f} {y - size * .6f} {x} {y - size * .6f} Q{x + size * .6f} {y - size * .6f} {x + size * .8f} {y - 8} Z",
            "#6fae62",
            1.9f,
            3
        );
        if (blooms)
            pen.Shape(
                $"M{x - 10} {y - 4} L{x - 9} {y - 14} L{x - 3} {y - 9} L{x} {y - 18} L{x + 4} {y - 9} L{x + 10} {y - 14} L{x + 10} {y - 4} Q{x} {y + 2} {x - 10} {y - 4} Z",
                "#fbd0dc",
                1.6f,
                2
            );
    }

    static void Manners(Pen pen, int which, SKColor hide)
    {
        if (which == 0)
            pen.Rod("M36 -32 V-4 M30 -44 V-34 H42 V-44 M36 -44 V-32", "#fffaf0", 2);
        if (which == 1)
            Paper(pen);
        if (which == 2)
        {
            pen.Rod("M36 -10 V-34", "#fffaf0", 2.4f);
            pen.Oval(36, -40, 5, 7, "#fffaf0", 1.8f, 1);
        }
        if (which == 3)
        {
            pen.Shape("M-6 -72 Q-6 -86 10 -86 Q24 -84 25 -74 L38 -71 Q30 -67 18 -70 Q6 -72 -6 -72 Z", "#d9844a", 1.9f, 2);
            // The paw closes around it.
            pen.OfferAmong(new(51, -8), .74f);
        }
        pen.Limb(hide, 6, Point(6, -26), Point(20, -14), which == 3 ? Point(50, -21) : Point(which == 1 ? 38 : 34, -20));
        if (which == 3)
            pen.Line("M46 -27 q7 -2 8 4 M48 -16 q7 2 9 -4", pen.InkFor(hide), 2);
    }

    static void Paper(Pen pen)
    {
        pen.Shape("M34 -44 L64 -38 V-6 L34 -12 Z", "#fff9ea", 1.9f, 0);
        pen.Line("M39 -36 l19 4 M39 -30 l8 2 M39 -24 l8 2 M39 -18 l19 4", "#8a8ea8", 1.9f);
        pen.Shape("M50 -28 l9 2 v7 l-9 -2 Z", "#e2a070", 1, 0);
    }
}
