namespace Roamly.Illustration;

/// <summary>The great mountain beyond the border: a long way up, a short one down, and snow on the equator.</summary>
static class GreatMountain
{
    /// <summary>The bends of the path, from the foot to the flag.</summary>
    static readonly SKPoint[] Way =
    [
        new(1270, 334),
        new(1478, 284),
        new(1372, 250),
        new(1556, 214),
        new(1462, 190),
        new(1622, 160),
        new(1568, 140),
        new(1694, 92),
        new(1706, 68),
    ];

    /// <summary>Who is on the way: behind which bend, how far, and what he does there.</summary>
    static readonly (int Bend, float Share, Hiker Does)[] Party =
    [
        (0, .46f, Hiker.Walks),
        (0, .8f, Hiker.Serves),
        (1, .85f, Hiker.Waves),
        (2, .35f, Hiker.Walks),
        (2, .75f, Hiker.Rests),
        (3, .85f, Hiker.Points),
        (4, .5f, Hiker.Walks),
        (4, .9f, Hiker.Waves),
        (5, .9f, Hiker.Walks),
        (6, .42f, Hiker.Rests),
    ];

    enum Hiker
    {
        Walks,
        Waves,
        Points,
        Rests,

        /// <summary>Brings up the tea.</summary>
        Serves,
    }

    public static void Draw(Pen pen, bool sunset)
    {
        SKColor rock = Hex(sunset ? "#9a6a9c" : "#a6b4d4"),
            shade = Hex(sunset ? "#7f5590" : "#94a2c8"),
            snow = Hex(sunset ? "#ffe2d2" : "#fdfaff"),
            cool = Hex(sunset ? "#dba6b4" : "#cfd8ef");
        var slope = Trace("M700 340 Q1130 250 1420 150 Q1560 84 1660 66 L1830 58 Q1960 70 2080 138 Q2360 250 2860 340 Z");
        pen.Fill(slope, rock, 2.6f, 0);
        pen.Inside(slope, () =>
        {
            pen.Flat(Trace("M1830 50 L1872 130 L1846 176 L1924 226 L1900 270 L1990 310 L1984 350 H2900 L2080 120 Z"), shade);
            // Each rib of the mountain is lit from the left.
            foreach (var (x, y, reach, side) in Ribs)
            {
                float low = y + reach,
                    foot = x + side * reach;
                pen.Flat(
                    Trace(
                        $"M{x} {y} L{x + side * reach * .3f - 9} {y + reach * .34f} L{x + side * reach * .36f + 8} {y + reach * .5f} "
                            + $"L{foot - 16} {low} L{foot + 42} {low} L{x + side * reach * .5f + 40} {y + reach * .56f} "
                            + $"L{x + side * reach * .34f + 26} {y + reach * .3f} Z"
                    ),
                    x < 1850 ? Mix(rock, shade, .62f) : pen.Darker(shade, .3f)
                );
                pen.Line(
                    $"M{x} {y} L{x + side * reach * .3f - 9} {y + reach * .34f} L{x + side * reach * .36f + 8} {y + reach * .5f} "
                        + $"L{foot - 16} {low}",
                    pen.Lighter(x < 1850 ? rock : shade, .2f),
                    2.4f
                );
            }
            pen.Fill(
                Trace(
                    "M1380 160 L1470 134 L1500 150 L1528 128 L1552 176 L1590 126 L1622 142 L1650 186 L1690 130 L1716 150 L1752 206 "
                        + "L1784 140 L1812 126 L1852 188 L1880 134 L1912 118 L1944 170 L1972 132 L2010 152 L2044 118 L1960 40 H1560 Z"
                ),
                snow,
                2,
                0
            );
            pen.Flat(
                Trace(
                    "M1836 50 L1866 96 L1850 122 L1852 184 L1878 132 L1911 116 L1944 166 L1971 130 L2010 149 L2042 118 L1960 40 Z "
                        + "M1552 173 L1588 128 L1570 104 Z M1650 183 L1687 131 L1668 98 Z M1752 202 L1782 141 L1768 88 Z"
                ),
                cool
            );
            Forest(pen);
            for (int i = 1; i < Way.Length; i++)
                pen.Line($"M{Way[i - 1].X} {Way[i - 1].Y} L{Way[i].X} {Way[i].Y}", pen.Darker(rock, .5f), 8.6f - i * .5f);
            for (int i = 1; i < Way.Length; i++)
                pen.Line($"M{Way[i - 1].X} {Way[i - 1].Y} L{Way[i].X} {Way[i].Y}", "#ecdccb", 5.6f - i * .3f);
        });
        var dice = new Dice(41);
        foreach (var (x, y, wide) in new[] { (1130f, 268f, 120f), (2140f, 222f, 150f), (1850f, 262f, 100f) })
            pen.Flat(Blob(dice, x, y, wide, 11, 9), Hex(sunset ? "#ffc8a8" : "#ffffff").Fade(.5f));
        Camp(pen);
        foreach (var ((bend, share, does), i) in Party.Select((hiker, i) => (hiker, i)).Reverse())
        {
            var (from, to) = (Way[bend], Way[bend + 1]);
            Draw(pen, from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share, i, does, to.X < from.X);
        }
        Elephant(pen, 1676, 100);
        Top(pen);
    }

    /// <summary>Where the ribs leave the snow, how far down they reach, and how far aside.</summary>
    static readonly (float X, float Y, float Reach, float Side)[] Ribs =
    [
        (1300, 196, 160, -.7f),
        (1420, 160, 190, -.55f),
        (1552, 172, 180, -.3f),
        (1650, 182, 170, -.05f),
        (1752, 200, 150, .2f),
        (1944, 166, 180, .5f),
        (2040, 136, 210, .7f),
        (2190, 190, 160, .9f),
        (2360, 262, 90, 1),
    ];

    static void Forest(Pen pen)
    {
        var dice = new Dice(77);
        var trees = Enumerable
            .Range(0, 330)
            .Select(_ => (X: dice.Between(860, 2760), Y: 342 - dice.Roll() * dice.Roll() * 84, Hue: dice.Whole(0, 3)))
            .OrderBy(tree => tree.Y);
        foreach (var (x, y, hue) in trees)
        {
            var leaf = Hues("#6f8f8a #7d9a8c #62827f")[hue];
            pen.Shape($"M{x - 8} {y} L{x - 3} {y - 10} H{x - 6} L{x} {y - 24} L{x + 6} {y - 10} H{x + 3} L{x + 8} {y} Z", leaf, 1.3f, 2);
        }
    }

    /// <summary>Two tents and a hut with tea for those who have come half way.</summary>
    static void Camp(Pen pen)
    {
        foreach (var (x, y, colour) in new[] { (1592f, 221f, "#f6b63a"), (1634f, 233f, "#e2553f") })
        {
            pen.Shape($"M{x - 19} {y} L{x - 2} {y - 23} L{x + 20} {y} Z", colour, 1.8f, 4);
            pen.Shape($"M{x - 8} {y} L{x - 2} {y - 17} L{x + 4} {y} Z", "#5a4a62", 0, 0);
        }
        pen.Moved(1342, 252, () =>
        {
            // Of stone, with a door at its side, it is no kennel.
            pen.Rect(12, -42, 7, 14, "#a8a0b4", 1, 1.6f, 0);
            pen.Rect(-26, -20, 52, 20, "#d4cede", 1, 1.8f, 4);
            pen.Shape("M-32 -18 L-22 -34 H22 L32 -18 Z", "#7a7a98", 1.8f, 4);
            pen.Rect(-20, -13, 8, 13, "#5a4038", 1, 1.3f, 0);
            pen.Line("M-5 -10 h6 M6 -10 h6 M17 -10 h5", "#fff0b8", 5);
        });
    }

    /// <summary>One of the herd has heard of snow, and wants to see it.</summary>
    static void Elephant(Pen pen, float x, float y) => pen.Moved(x, y, 1, -12, false, () =>
        {
            var hide = Hex("#a3929c");
            foreach (float leg in new[] { -9f, -3, 5, 11 })
                pen.Limb(leg is -3 or 11 ? pen.Darker(hide) : hide, 6, Point(leg, -12), Point(leg, -1));
            pen.Shape("M-15 -13 Q-17 -29 0 -30 Q15 -30 15 -14 Q0 -7 -15 -13 Z", hide, 1.7f, 3);
            pen.Rect(-9, -40, 14, 12, "#2f8f9a", 4, 1.6f, 2);
            pen.Limb(hide, 4.4f, Point(26, -24), Point(33, -25), Point(34, -34));
            pen.Oval(19, -27, 10, 10, hide, 1.7f, 2);
            pen.Shape("M16 -34 Q5 -34 6 -24 Q10 -16 17 -22 Z", pen.Darker(hide, .3f), 1.5f, 0);
            pen.Flat(Ellipse(24, -28, 1.2f, 1.5f), pen.Theme.Ink);
            pen.Shape("M10 -34 Q12 -44 20 -43 Q27 -42 28 -34 Q19 -38 10 -34 Z", "#e2413f", 1.5f, 0);
            pen.Oval(20, -45, 3, 3, "#fff2da", 1.2f, 0);
        });

    /// <summary>Whoever is up has his photo taken, or has brought skis.</summary>
    static void Top(Pen pen)
    {
        pen.Rod("M1724 64 V18", "#fff6e2", 2.6f);
        pen.Shape("M1723 18 Q1706 26 1684 22 L1694 32 L1682 41 Q1706 44 1723 38 Z", "#e2413f", 1.8f, 3);
        Draw(pen, 1742, 64, 3, Hiker.Waves, true);
        Draw(pen, 1762, 64, 5, Hiker.Waves, false);
        Draw(pen, 1800, 62, 8, Hiker.Points, true);
        pen.Line("M1826 68 q52 6 24 19 t26 17 t50 22", "#9fb4d8", 3);
        pen.Moved(1934, 132, 1, 18, false, () =>
        {
            pen.Line("M-17 1 H17 q5 0 7 -4", "#e2413f", 3);
            Draw(pen, 0, 0, 4, Hiker.Points, false);
        });
    }

    /// <summary>Somebody far away, but with a hat, a rucksack and a plan.</summary>
    static void Draw(Pen pen, float x, float y, int who, Hiker does, bool toLeft) => pen.Moved(x, y, .86f, 0, toLeft, () =>
        {
            SKColor coat = Hues("#e2413f #2f8f9a #f6b63a #7a4fb0 #4f9a5a #e8709a #3f78c0")[who % 7],
                hat = Hues("#fff2da #3f78c0 #e2413f #f6c63e #4f9a5a")[who * 3 % 5],
                skin = Hues("#8a5436 #6f422e #a86a44 #e0a87c")[who % 4],
                legs = Hex("#453e50");
            bool rests = does == Hiker.Rests;
            if (rests)
            {
                pen.Oval(-1, -3, 9, 6, "#a9a4b4", 1.5f, 2);
                pen.Limb(legs, 4, Point(0, -9), Point(8, -9), Point(10, 0));
            }
            else
            {
                pen.Limb(legs, 4, Point(-1, -13), Point(-3, -6), Point(-7, 0));
                pen.Limb(legs, 4, Point(1, -13), Point(5, -7), Point(5, 0));
            }
            float up = rests ? -5 : 0;
            pen.Moved(0, -up - (rests ? 2 : 0), () =>
            {
                if (does != Hiker.Serves)
                    pen.Rect(-12, -28, 9, 14, pen.Darker(hat, .5f), 4, 1.5f, 2);
                pen.Shape("M-5 -26 Q1 -30 6 -26 L6 -11 Q0 -8 -5 -11 Z", coat, 1.6f, 2);
                pen.Oval(1, -33, 6, 6, skin, 1.5f, 1);
                pen.Flat(Ellipse(4, -32.5f, 1, 1.4f), pen.Theme.Ink);
                if (who % 2 == 0)
                    pen.Shape("M-9 -35 Q1 -38 11 -35 L6 -37 Q5 -43 0 -43 Q-5 -42 -5 -37 Z", hat, 1.4f, 0);
                else
                {
                    pen.Shape("M-5 -35 Q-5 -42 1 -42 Q7 -42 7 -35 Q1 -37 -5 -35 Z", hat, 1.4f, 0);
                    pen.Oval(1, -43, 2.4f, 2.4f, hat, 1.2f, 0);
                }
                var hand = does switch
                {
                    Hiker.Waves => Point(12, -38),
                    Hiker.Points => Point(15, -27),
                    Hiker.Serves => Point(12, -24),
                    Hiker.Rests => Point(8, -27),
                    _ => Point(11, -18),
                };
                if (does == Hiker.Walks)
                    pen.Line("M11 -22 L14 0", "#8a5a34", 1.8f);
                if (does == Hiker.Serves)
                {
                    pen.Line("M4 -26 H21", "#eef2f6", 2.6f);
                    pen.Shape("M7 -27 V-33 H13 V-27 Z M15 -27 V-31 H19 V-27 Z", "#fffaf0", 1.2f, 0);
                }
                pen.Limb(coat, 3.6f, Point(1, -23), Point((hand.X + 5) / 2, MathF.Max(hand.Y, -23) + 4), hand);
                pen.Flat(Ellipse(hand.X, hand.Y, 2, 2), skin);
            });
        });
}
