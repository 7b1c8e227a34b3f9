namespace Roamly.Illustration;

/// <summary>What animals, trees and stones put on when somebody looks for differences. The origin is where it is worn.</summary>
static class Finery
{
    /// <summary>Puts it on, but only in the other version.</summary>
    public static void Ask(Pen pen, string what, float x, float y, Action<Pen> finery, float size = 1, float turn = 0)
    {
        bool isHat = finery == PartyHat || finery == StrawHat || finery == Crown;
        if (pen.Otherwise(what, x, y, isHat ? ChangeKind.Hat : ChangeKind.Swapped))
            pen.Moved(x, y, size, turn, false, () => finery(pen));
    }

    public static void PartyHat(Pen pen)
    {
        pen.Shape("M-12 3 L1 -30 L13 3 Q0 8 -12 3 Z", "#f0457f", 2, 3);
        pen.Line("M-8 -5 Q1 0 10 -5 M-4 -14 Q1 -11 6 -14", "#ffe04a", 3.4f);
        pen.Oval(1, -31, 5, 5, "#ffe04a", 1.6f, 1);
    }

    public static void StrawHat(Pen pen)
    {
        pen.Shape("M-12 -2 Q-12 -19 0 -19 Q12 -19 12 -2 Z", "#f2d595", 1.9f, 3);
        pen.Shape("M-24 0 Q0 -9 24 0 Q12 7 0 6 Q-12 7 -24 0 Z", "#f2d595", 1.9f, 2);
        pen.Line("M-11 -4 Q0 0 11 -4", "#e5484a", 3.6f);
    }

    public static void Crown(Pen pen) =>
        pen.Shape("M-13 4 L-16 -15 L-7 -6 L0 -19 L7 -6 L16 -15 L13 4 Q0 8 -13 4 Z", "#ffcf3a", 2, 3);

    public static void Scarf(Pen pen)
    {
        pen.Shape("M6 4 L17 3 L22 38 L10 40 Z", "#e5484a", 2, 3);
        pen.Shape("M-21 -7 Q0 6 21 -7 L22 5 Q0 18 -22 5 Z", "#e5484a", 2, 3);
        pen.Line("M-11 0 V10 M1 3 V13 M12 1 V10 M13 20 L20 19 M15 30 L21 29", "#fff2d8", 3);
    }

    /// <summary>For thin necks, trunks and poles: wound tightly, with long ends.</summary>
    public static void ThinScarf(Pen pen)
    {
        pen.Shape("M-7 4 L2 6 L-2 36 L-12 34 Z", "#e5484a", 2, 3);
        pen.Shape("M0 5 L9 3 L16 44 L6 46 Z", "#e5484a", 2, 3);
        pen.Shape("M-11 -10 Q0 -5 11 -10 Q14 -3 12 5 Q0 11 -12 5 Q-14 -3 -11 -10 Z", "#e5484a", 2, 3);
        pen.Line("M-5 -7 V7 M4 -7 V8 M-10 24 L-1 26 M4 20 L12 18 M6 34 L14 33", "#fff2d8", 3);
    }

    /// <summary>A face, for whatever has none.</summary>
    public static void Smile(Pen pen)
    {
        foreach (float x in new[] { -14f, 14 })
        {
            pen.Oval(x, -6, 8, 9.5f, SKColors.White, 2, 0);
            pen.Flat(Ellipse(x + 2, -5, 3.6f, 4.6f), pen.Theme.Ink);
        }
        pen.Shape("M-19 10 Q0 17 19 10 Q15 29 0 29 Q-15 29 -19 10 Z", "#b8404c", 2, 0);
    }

    /// <summary>Whoever hides in the green.</summary>
    public static void Eyes(Pen pen)
    {
        pen.Flat(Ellipse(0, 0, 27, 13), Hex("#2f3a34"));
        foreach (float x in new[] { -10f, 10 })
        {
            pen.Oval(x, 0, 8, 8.6f, SKColors.White, 1.8f, 0);
            pen.Flat(Ellipse(x + 2, 1, 3.6f, 4.4f), pen.Theme.Ink);
        }
    }

    public static void Cactus(Pen pen)
    {
        pen.Shape("M-25 -34 Q-26 -44 -19 -44 Q-13 -44 -14 -34 V-27 H-8 V-20 H-17 Q-25 -21 -25 -30 Z", "#4fa060", 2, 2);
        pen.Shape("M25 -42 Q26 -52 19 -52 Q13 -52 14 -42 V-34 H8 V-26 H17 Q25 -27 25 -36 Z", "#4fa060", 2, 2);
        pen.Shape("M-11 0 V-58 Q-10 -72 0 -72 Q10 -72 11 -58 V0 Z", "#5cb06c", 2, 4);
        pen.Line("M-4 -60 V-6 M4 -60 V-6", "#3d8650", 2);
        pen.Oval(0, -73, 7, 6, "#ff6fa8", 1.8f, 1);
    }

    public static void Popcorn(Pen pen)
    {
        for (int i = 0; i < 14; i++)
            pen.Oval(i % 5 * 8 - 16 + i / 5 * 3, -i / 5 * 10 - 4 - i % 2 * 4, 7.4f, 6.8f, i % 3 == 0 ? "#ffe08a" : "#fff8e4", 1.7f, 1.6f);
    }

    public static void Bubbles(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (0f, 0f, 9f), (-13, -19, 11), (10, -24, 8), (-2, -42, 13), (19, -48, 9), (6, -70, 11) })
        {
            pen.Oval(x, y, size, size, "#c4ecfa", 1.9f, 1.5f);
            pen.Flat(Ellipse(x - size * .3f, y - size * .35f, size * .24f, size * .24f), SKColors.White);
        }
    }

    /// <summary>For all those that get lost.</summary>
    public static void Socks(Pen pen)
    {
        var wool = Hues("#f0457f #3f8fd0 #ffd23a #5cb06c");
        for (int i = 0; i < 5; i++)
            pen.Moved(i % 3 * 34 - 36 + i / 3 * 18, i / 3 * 34 - 30, 1, i % 2 * 16 - 8, i % 2 == 0, () =>
            {
                pen.Shape("M-6 -12 H7 V6 Q20 6 20 14 Q18 20 8 20 H-3 Q-7 18 -6 10 Z", wool[i % 4], 2, 3);
                pen.Line("M-6 -6 H7 M-6 0 H7", SKColors.White, 2.6f);
            });
    }

    /// <summary>What every tree should bear.</summary>
    public static void Doughnuts(Pen pen)
    {
        var icing = Hues("#ff7fae #7a4a34 #fff2d8");
        for (int i = 0; i < 7; i++)
        {
            float x = (i % 3 - 1) * 31 + i / 3 * 9,
                y = i / 3 * 29 - 27 + i % 2 * 7;
            pen.Oval(x, y, 13, 12, "#e0a050", 2, 2);
            pen.Oval(x, y - 1, 10, 8.6f, icing[i % 3], 0, 0);
            pen.Oval(x, y, 3.8f, 3.4f, "#8a5a34", 1.6f, 0);
        }
    }

    /// <summary>As large as the head of a lamp.</summary>
    public static void IceCream(Pen pen)
    {
        pen.Shape("M-20 -2 L0 48 L20 -2 Z", "#e8a95a", 2, 4);
        pen.Line("M-12 4 L5 30 M-2 2 L9 20 M12 4 L-5 30 M2 2 L-9 20", "#b87a38", 1.6f);
        pen.Oval(-11, -8, 14, 13, "#ff8fb4", 2, 3);
        pen.Oval(11, -8, 14, 13, "#fff3d0", 2, 3);
        pen.Oval(0, -23, 14, 13, "#8a5a3c", 2, 3);
    }

    /// <summary>A rubber duck, for whatever holds water.</summary>
    public static void Duck(Pen pen)
    {
        pen.Shape("M-20 -8 Q-24 -18 -16 -16 Q-4 -14 4 -16 Q20 -14 17 -3 Q10 6 -4 5 Q-17 4 -20 -8 Z", "#ffd23a", 2, 4);
        pen.Oval(8, -22, 10, 9.4f, "#ffd23a", 2, 2);
        pen.Shape("M16 -24 L27 -20 L16 -17 Z", "#f08a2e", 1.6f, 0);
        pen.Flat(Ellipse(11, -24, 1.9f, 2.3f), pen.Theme.Ink);
    }
}
