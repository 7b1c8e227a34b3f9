namespace Roamly.Illustration;

/// <summary>Animals that do not like to be touched. All look to the right; the dice choose their colour.</summary>
static class Critters
{
    public static void Crab(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone shell = dice.Pick(Hues("#e5543f #ee7f3e #d94a5c"));
        stage.Stand(x, y, z, .16f, .6f, halfWidth: 40, shadow: .18f, pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                for (int leg = 0; leg < 3; leg++)
                    pen.Limb(
                        shell,
                        3,
                        Point(side * 12, -9),
                        Point(side * (22 + leg * 3), -14 + leg * 4),
                        Point(side * (24 + leg * 3), -1)
                    );
                pen.Limb(shell, 4, Point(side * 13, -14), Point(side * 26, -18), Point(side * 25, -28));
                pen.Shape(
                    $"M{side * 20} -28 Q{side * 18} -42 {side * 29} -42 L{side * 27} -34 "
                        + $"L{side * 36} -38 Q{side * 36} -26 {side * 26} -25 Z",
                    shell,
                    1.9f,
                    2
                );
                pen.Line($"M{side * 5} -18 V-27", shell, 2.6f);
                pen.Oval(side * 5, -29, 4, 4.4f, SKColors.White, 1.6f, 0);
                pen.Flat(Ellipse(side * 5 + 1, -29, 1.8f, 2.2f), pen.Theme.Ink);
            }
            pen.Shape("M-20 -9 Q-18 -22 0 -22 Q18 -22 20 -9 Q10 -1 0 -1 Q-10 -1 -20 -9 Z", shell, 2.1f, 5);
            pen.Line("M-5 -9 Q0 -5 5 -9", pen.Theme.Ink, 1.9f);
        });
    }

    public static void Fox(Stage stage, float x, float y, float z, Dice dice) => Fox(stage, x, y, z, Hex("#dd7a3a"), ears: 1);

    /// <summary>A small fox of the desert: mostly ears.</summary>
    public static void Fennec(Stage stage, float x, float y, float z, Dice dice) =>
        Fox(stage, x, y, z, Hex("#e8b878"), ears: 1.75f);

    static void Fox(Stage stage, float x, float y, float z, Tone fur, float ears) =>
        stage.Stand(x, y, z, .24f, 1, halfWidth: 58, shadow: .26f, pen =>
        {
            pen.Shape("M-18 -22 Q-38 -18 -52 -32 Q-48 -44 -34 -40 Q-22 -36 -14 -28 Z", fur, 2, 4);
            pen.Shape("M-52 -32 Q-54 -42 -42 -42 Q-46 -34 -43 -28 Z", "#fffaf2", 1.7f, 0);
            foreach (var (hip, foot) in new[] { (-15f, -24f), (-9f, -5f), (10f, 20f), (14f, 7f) })
                pen.Limb(fur, 4.6f, Point(hip, -17), Point((hip + foot) / 2 + 2, -9), Point(foot, -2));
            pen.Shape("M-20 -22 Q-18 -32 0 -30 Q16 -33 19 -22 Q14 -12 0 -14 Q-18 -11 -20 -22 Z", fur, 2.1f, 4);
            pen.Moved(20, -38, ears, 0, false, () =>
            {
                pen.Shape("M-9 0 L-11 -18 L0 -8 Z", fur, 2 / ears, 2);
                pen.Shape("M3 -7 L10 -20 L12 -2 Z", fur, 2 / ears, 1);
                pen.Flat(Trace("M-8 -4 L-9 -13 L-3 -7 Z"), "#5a4048");
            });
            pen.Shape("M8 -38 Q10 -50 22 -49 Q32 -48 34 -38 L46 -29 Q40 -23 26 -26 Q10 -26 8 -38 Z", fur, 2.1f, 3);
            pen.Shape("M18 -27 Q28 -34 46 -29 Q38 -22 26 -25 Z", "#fffaf2", 1.6f, 0);
            pen.Oval(45, -30, 3, 2.6f, pen.Theme.Ink, 0, 0);
            pen.Flat(Ellipse(27, -38, 2, 2.6f), pen.Theme.Ink);
        });

    public static void Lizard(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone skin = dice.Pick(Hues("#a0603e #a8704c #8a6a5a"));
        stage.Stand(x, y, z, .24f, .5f, halfWidth: 66, shadow: .22f, pen =>
        {
            pen.Limb(skin, 6, Point(-18, -9), Point(-36, -2), Point(-44, -18), Point(-62, -10));
            foreach (var (hip, knee, foot) in new[] { (-14f, -22f, -16f), (12f, 22f, 18f), (-10f, -2f, -6f), (16f, 4f, 8f) })
                pen.Limb(skin, 4.4f, Point(hip, -9), Point(knee, -12), Point(foot, -1));
            pen.Shape("M-24 -9 Q-16 -20 4 -18 Q18 -19 24 -12 Q14 -4 0 -5 Q-16 -3 -24 -9 Z", skin, 2, 4);
            for (int i = 0; i < 6; i++)
                pen.Shape($"M{-16 + i * 6} -17 l3 -6 l3 6 Z", pen.Darker(skin, .6f), 1.3f, 0);
            pen.Shape("M16 -14 Q20 -28 32 -26 L44 -19 Q46 -12 36 -10 Q22 -8 16 -14 Z", skin, 2, 3);
            pen.Line("M28 -13 Q38 -12 44 -17", pen.Theme.Ink, 1.7f);
            pen.Oval(30, -23, 4, 4, "#f6e6a0", 1.6f, 0);
            pen.Flat(Ellipse(31, -23, 1.7f, 2.4f), pen.Theme.Ink);
        });
    }

    public static void Squirrel(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone fur = dice.Pick(Hues("#c8693a #8a6a5a #b5713f"));
        stage.Stand(x, y, z, .16f, .9f, halfWidth: 40, shadow: .17f, pen =>
        {
            pen.Shape("M-8 -3 Q-40 -6 -34 -36 Q-28 -56 -12 -48 Q-2 -42 -10 -36 Q-20 -40 -18 -26 Q-16 -14 -2 -12 Z", fur, 2.1f, 5);
            pen.Shape("M-12 -2 Q-14 -24 2 -28 Q14 -24 13 -8 L16 0 Q0 4 -12 -2 Z", fur, 2, 4);
            pen.Oval(6, -12, 6, 9, "#fff2e0", 0, 0);
            pen.Shape("M4 -42 L4 -54 L11 -46 Z", fur, 1.8f, 1);
            pen.Shape("M0 -34 Q2 -47 14 -46 Q24 -43 27 -34 Q22 -27 12 -27 Q2 -27 0 -34 Z", fur, 2, 3);
            pen.Flat(Ellipse(15, -38, 2.1f, 2.7f), pen.Theme.Ink);
            pen.Oval(26, -35, 2.4f, 2, pen.Theme.Ink, 0, 0);
            pen.Limb(fur, 3.6f, Point(8, -22), Point(16, -17), Point(20, -21));
            pen.Oval(22, -23, 4.6f, 5, "#a86a3a", 1.7f, 1);
            pen.Line("M18 -26 h8", "#6a4630", 2.6f);
        });
    }

    public static void Hen(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone feathers = dice.Pick(Hues("#fffaf0 #c9784a #6a4a44"));
        stage.Stand(x, y, z, .16f, .8f, halfWidth: 38, shadow: .17f, pen =>
        {
            pen.Line("M-4 -12 L-13 -3 M5 -12 L14 -1 M-17 -4 h7 M10 0 h8", "#e0973a", 2.8f);
            pen.Shape("M-16 -26 Q-32 -30 -30 -46 Q-22 -40 -18 -42 Q-20 -50 -12 -50 Q-8 -40 -6 -32 Z", feathers, 2, 3);
            pen.Shape("M-20 -24 Q-12 -34 4 -30 Q8 -48 17 -49 Q27 -47 23 -34 Q22 -10 2 -9 Q-16 -9 -20 -24 Z", feathers, 2.1f, 5);
            pen.Shape("M12 -48 Q12 -58 17 -54 Q21 -60 24 -53 Q29 -54 25 -46 Z", "#e0443f", 1.7f, 0);
            pen.Shape("M25 -43 L36 -39 L25 -35 Z", "#f2b13a", 1.6f, 0);
            pen.Oval(23, -33, 3, 5, "#e0443f", 1.4f, 0);
            pen.Flat(Ellipse(19, -42, 1.9f, 2.4f), pen.Theme.Ink);
            pen.Shape("M-10 -24 Q0 -32 8 -22 Q2 -12 -6 -16 Z", pen.Darker(feathers, .4f), 1.7f, 0);
        });
    }

    /// <summary>A small dog in full flight.</summary>
    public static void Terrier(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone fur = dice.Pick(Hues("#f4ead8 #c98a50 #8a8890"));
        stage.Stand(x, y, z, .22f, .9f, halfWidth: 48, shadow: .24f, pen => DrawTerrier(pen, fur));
    }

    public static void DrawTerrier(Pen pen, Tone fur)
    {
        pen.Limb(fur, 4.6f, Point(-18, -24), Point(-28, -32), Point(-26, -42));
        foreach (var (hip, foot) in new[] { (-14f, -25f), (-9f, -14f), (11f, 23f), (14f, 13f) })
            pen.Limb(fur, 5, Point(hip, -16), Point(foot, -3));
        pen.Shape("M-20 -22 Q-18 -32 0 -30 Q16 -32 18 -22 Q14 -12 0 -13 Q-18 -11 -20 -22 Z", fur, 2.1f, 4);
        pen.Shape("M10 -36 Q10 -50 22 -50 Q32 -49 33 -40 L42 -36 Q42 -29 34 -28 Q14 -25 10 -36 Z", fur, 2.1f, 3);
        pen.Shape("M12 -46 Q2 -48 2 -38 Q8 -34 15 -40 Z", pen.Darker(fur, 1.2f), 1.8f, 0);
        pen.Oval(41, -36, 3, 2.7f, pen.Theme.Ink, 0, 0);
        pen.Flat(Ellipse(25, -41, 2, 2.6f), pen.Theme.Ink);
        pen.Shape("M30 -29 Q36 -18 31 -17 Q27 -18 27 -28 Z", "#f08a94", 1.6f, 0);
        pen.Line("M11 -28 Q16 -24 22 -26", "#e2424a", 4);
    }

    /// <summary>A hare in the middle of a leap.</summary>
    public static void Hare(Stage stage, float x, float y, float z, Dice dice)
    {
        Tone fur = dice.Pick(Hues("#f4efe8 #cda482 #b0a6a4"));
        stage.Stand(x, y, z, .2f, .9f, halfWidth: 44, shadow: .2f, pen =>
        {
            pen.Limb(fur, 6, Point(-14, -16), Point(-24, -8), Point(-33, -2));
            pen.Limb(fur, 4.6f, Point(10, -18), Point(22, -12), Point(31, -12));
            pen.Oval(-24, -22, 5.4f, 5.4f, SKColors.White, 1.7f, 0);
            pen.Shape("M-22 -18 Q-18 -36 2 -32 Q17 -32 17 -22 Q10 -11 -4 -12 Q-18 -9 -22 -18 Z", fur, 2.1f, 5);
            pen.Shape("M10 -42 Q-12 -58 -18 -52 Q-14 -42 8 -36 Z", fur, 1.9f, 2);
            pen.Shape("M14 -43 Q0 -64 -6 -61 Q-6 -50 10 -38 Z", fur, 1.9f, 1);
            pen.Oval(17, -35, 11, 10, fur, 2.1f, 3);
            pen.Flat(Ellipse(20, -37, 2, 2.6f), pen.Theme.Ink);
            pen.Oval(28, -33, 2.4f, 2, "#e8808a", 0, 0);
        });
    }
}
