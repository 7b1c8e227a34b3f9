namespace Roamly.Illustration.Interface;

/// <summary>What is on for a season, and what makes things larger.</summary>
public static partial class Icons
{
    public static readonly Icon FirTree = new(
        (pen, ink) =>
        {
            pen.Rect(-8, 28, 16, 17, Palette.Wood, 3, ink - 1, 3);
            pen.Shape("M0 -14 L40 30 Q20 37 0 33 Q-20 37 -40 30 Z", Palette.Leaf, ink, 6);
            pen.Shape("M0 -36 L29 4 Q14 11 0 8 Q-14 11 -29 4 Z", pen.Lighter(Palette.Leaf, .14f), ink, 5);
            foreach (var (x, y, colour) in new[] { (-15f, 22f, Palette.Red), (12f, 18f, Palette.Gold), (-4f, -5f, Palette.Red) })
                pen.Disc(x, y, 5.5f, colour, 2.4f, 0);
            pen.Star(0, -35, 11, Palette.Gold, ink * .8f);
        }
    );

    public static readonly Icon Album = new(
        (pen, ink) =>
        {
            pen.Rect(-34, -40, 72, 82, Palette.Rose, 8, ink, 7);
            pen.Rect(-40, -40, 18, 82, Palette.Coral, 7, ink, 4);
            pen.Rect(-12, -24, 42, 46, Palette.PaperLight, 4, ink - 1.5f, 3);
            pen.Shape("M9 14 Q-18 -4 -5 -14 Q4 -19 9 -9 Q14 -19 23 -14 Q36 -4 9 14 Z", Palette.Red, ink - 1.5f, 3);
        }
    );

    public static readonly Icon Football = new(
        (pen, ink) =>
        {
            var ball = Ellipse(0, 0, 41, 41);
            pen.Disc(0, 0, 41, Palette.PaperLight, 0, 7);
            pen.Inside(ball, () =>
            {
                for (int i = 0; i < 5; i++)
                    pen.Moved(0, 0, scale: 1, turn: i * 72, mirrored: false, () =>
                    {
                        pen.Line("M0 -16 V-30", Palette.Ink, ink * .8f);
                        pen.Shape("M-14 -34 L0 -27 L14 -34 L10 -50 H-10 Z", Palette.Ink, 0, 0);
                    });
                pen.Shape("M0 -17 L16 -5 L10 14 H-10 L-16 -5 Z", Palette.Ink, 0, 0);
            });
            pen.Edge(ball, Palette.PaperLight, ink + 1);
        }
    );

    public static readonly Icon Pumpkin = new(
        (pen, ink) =>
        {
            pen.Shape("M-5 -22 Q-8 -38 4 -45 L15 -39 Q7 -34 8 -22 Z", Palette.Leaf, ink, 3);
            pen.Shape("M0 -24 Q46 -34 45 6 Q44 42 0 39 Q-44 42 -45 6 Q-46 -34 0 -24 Z", Palette.Apricot, ink + 1, 7);
            pen.Line("M-20 -22 Q-31 6 -20 34 M20 -22 Q31 6 20 34", pen.Darker(Palette.Apricot), 4);
            pen.Shape("M-25 2 L-15 -13 L-6 2 Z M25 2 L15 -13 L6 2 Z", Palette.Ink, 0, 0);
            pen.Shape("M-26 12 Q0 22 26 12 Q20 32 0 32 Q-20 32 -26 12 Z", Palette.Ink, 0, 0);
            pen.Shape("M-6 16 H5 V23 H-6 Z", Palette.Gold, 0, 0);
        }
    );

    public static readonly Icon Knight = new(
        (pen, ink) =>
        {
            var helmet = Trace("M-33 -4 Q-33 -34 0 -34 Q33 -34 33 -4 V28 Q30 38 0 44 Q-30 38 -33 28 Z");
            pen.Shape("M-2 -28 Q-8 -50 14 -50 Q44 -48 46 -18 Q30 -34 6 -28 Z", Palette.Red, ink, 3);
            pen.Fill(helmet, Palette.Mist, 0, 7);
            pen.Inside(helmet, () =>
            {
                pen.Shape("M-6 -40 H6 V50 H-6 Z", Palette.Gold, 0, 0);
                pen.Shape("M-27 -8 Q0 -16 27 -8 V6 Q0 -2 -27 6 Z", Palette.Ink, 0, 0);
            });
            pen.Edge(helmet, Palette.Mist, ink + 1);
        }
    );

    public static readonly Icon Saucer = new(
        (pen, ink) =>
        {
            pen.Shape("M-23 2 Q-24 -36 0 -36 Q24 -36 23 2 Z", Palette.Glass, ink, 4);
            pen.Shape("M-46 12 Q-40 -6 0 -5 Q40 -6 46 12 Q38 32 0 32 Q-38 32 -46 12 Z", Palette.Plum, ink + 1, 6);
            foreach (float x in new[] { -26f, 0f, 26f })
                pen.Disc(x, 13, 6.5f, Palette.Gold, 2.6f, 0);
        }
    );

    /// <summary>A small thing becomes a large one.</summary>
    public static readonly Icon Bigger = new(
        (pen, ink) =>
        {
            pen.Star(-27, 25, 15, Palette.Rose, ink * .9f);
            pen.Star(13, -9, 33, Palette.Gold, ink);
        }
    );
}
