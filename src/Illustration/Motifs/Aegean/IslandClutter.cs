namespace Roamly.Illustration;

/// <summary>
/// Whoever works or plays here has not tidied up yet, and something may be half behind it. Comes last, with dice of its own; all points are
/// those of the picture.
/// </summary>
static class IslandClutter
{
    /// <summary>What the diggers have taken out of the ground so far: earth.</summary>
    public static void Earth(Stage stage, SKPoint at) =>
        Place(stage, at, 40, pen =>
        {
            pen.Shape("M-27 2 Q-22 -10 -10 -13 Q0 -21 10 -13 Q22 -10 28 2 Q0 10 -27 2 Z", "#b98a5c", 2, 5);
            foreach (var (x, y) in new[] { (-12f, -4f), (3f, -9f), (13f, -2f) })
                pen.Flat(Ellipse(x, y, 2.6f, 2), "#8f6642");
            pen.Rod("M10 -9 L21 -26", "#a8734a", 3);
        });

    /// <summary>A basket of sherds. At home it will be a vase again.</summary>
    public static void Sherds(Stage stage, SKPoint at) =>
        Place(stage, at, 36, pen =>
        {
            pen.Shape("M-13 -10 L-10 -22 L0 -18 L1 -10 Z M0 -10 L4 -24 L13 -16 L12 -10 Z", "#d9824f", 1.7f, 2);
            pen.Line("M-8 -15 l6 2 M5 -18 l5 4", "#5a3f38", 1.8f);
            pen.Shape("M-18 -11 H18 L13 3 Q0 7 -13 3 Z", "#d9a866", 1.9f, 3);
            pen.Line("M-15 -5 H15", "#a8734a", 1.6f);
        });

    /// <summary>Boards that were too long, and now are too short.</summary>
    public static void Boards(Stage stage, SKPoint at) =>
        Place(stage, at, 50, pen =>
        {
            for (int i = 0; i < 3; i++)
                pen.Shape($"M{-30 + i * 3} {-i * 6} L{22 + i * 4} {7 - i * 6} v-6 L{-30 + i * 3} {-6 - i * 6} Z", i % 2 == 0 ? "#d9a866" : "#c98f56", 1.7f, 1);
        });

    /// <summary>A jar has fallen over, and somebody has moved in.</summary>
    public static void Home(Stage stage, SKPoint at) =>
        Place(stage, at, 60, pen =>
        {
            pen.OfferAmong(new(-21, 1), .6f);
            pen.Shape("M34 -9 Q36 -25 16 -26 Q4 -26 -2 -20 L-10 -24 Q-15 -12 -10 0 L-2 -3 Q4 4 16 3 Q34 3 34 -9 Z", "#c8704a", 2, 6);
            pen.Line("M18 -25 Q12 -12 18 2 M11 -25 Q5 -12 11 2", "#fff2d8", 2.6f);
        });

    /// <summary>Lemonade for three.</summary>
    public static void Carafe(Stage stage, SKPoint at, float high) =>
        Place(stage, at, 30, pen =>
        {
            pen.Shape("M-7 0 Q-13 -9 -5 -16 V-24 H5 V-16 Q13 -9 7 0 Q0 3 -7 0 Z", "#f7e27a", 1.8f, 3);
            pen.Line("M-5 -24 H5", "#fffdf8", 2.6f);
            foreach (float x in new[] { 15f, -16 })
                pen.Rect(x - 4, -9, 8, 11, "#f7e27a", 2, 1.6f, 2);
        }, high);

    /// <summary>One more skittle, and this one has stood still all the time.</summary>
    public static void Skittle(Stage stage, SKPoint at)
    {
        if (RoofCloths.HouseAt(stage, at.X, at.Y) is not { } house)
            return;
        stage.On(house, () => Place(stage, at, 24, pen =>
        {
            pen.Shape("M-8 0 Q-12 -14 -5 -24 Q-3 -36 0 -38 Q3 -36 5 -24 Q12 -14 8 0 Q0 4 -8 0 Z", "#fffdf8", 1.9f, 3);
            pen.Line("M-9 -9 Q0 -5 9 -9 M-6 -21 Q0 -18 6 -21", "#2f8fd0", 4);
        }, house.Eaves!.Value + .02f));
    }

    static void Place(Stage stage, SKPoint at, float halfWidth, Action<Pen> draw, float z = 0)
    {
        var ground = Chart.Ground(at.X, at.Y + z * View.Up);
        stage.Stand(ground.X, ground.Y, z, .1f, .7f, halfWidth, z > 0 ? 0 : .14f, draw);
    }
}
