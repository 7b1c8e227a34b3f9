namespace Roamly.Illustration;

/// <summary>Whoever gets to the top may keep the dinner. The pole has been soaped since sunrise.</summary>
static class SausagePole
{
    const float Top = 513,
        Climbed = 280;

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var fair = new Tableau(stage, across, down, dice).Take(60, 34);
        int climber = dice.Seed();
        fair.Stand(0, 0, 8.2f, 86, .16f, pen =>
        {
            pen.Rod($"M0 2 V{-Top}", "#e8c48a", 9);
            for (float y = -86; y > -Top; y -= 62)
                pen.Line($"M-4 {y} L5 {y - 16}", "#d8434a", 5);
            // Somebody has tried it the other way.
            pen.Shape("M6 -39 L-3 -28 L6 -19 Z", "#fff2d0", 1.6f, 0);
            pen.Oval(0, -Top, 62, 17, "#8a5636", 2.2f, 0);
            pen.Oval(0, -Top - 1, 52, 12, "#cfe0f4", 1.8f, 0);
            // Somebody has been up there already. The first thread is free again.
            pen.Line($"M-55 {-Top + 6} v14 q0 7 6 6", "#6a5a62", 2);
            pen.OfferHanging(new(-55, -Top + 58), .62f);
            foreach (var (x, y, what) in new[] { (-34f, 13f, 1), (4f, 16f, 0), (34f, 12f, 2), (57f, 3f, 1) })
                pen.Moved(x, -Top + y, () => Prize(pen, what));
            pen.OfferTop(new(-30, -Top + 2), .6f);
            pen.Shape($"M0 {-Top - 4} V{-Top - 48} L34 {-Top - 36} L4 {-Top - 24}", "#f2b53e", 2, 3);
            pen.Moved(-15, -Climbed, () => People.Draw(pen, new Dice(climber), Act.Climb, 1, coat: Hex("#f2bc3c")));
        })
        .IsPerson = true;
        fair.Stand(-32, 24, .6f, 26, .18f, pen =>
        {
            pen.Shape("M-17 -24 H17 L13 2 Q0 7 -13 2 Z", "#3f8fd0", 2, 4);
            pen.Oval(0, -24, 17, 6, "#fffdf6", 1.8f, 0);
            foreach (var (x, y) in new[] { (-9f, -29f), (0f, -33f), (9f, -28f) })
                pen.Oval(x, y, 7, 6, "#fffdf6", 1.5f, 1);
        });
    }

    static void Prize(Pen pen, int what)
    {
        pen.Line("M0 0 V14", "#6a5a62", 2);
        if (what == 0)
            for (int i = 0; i < 3; i++)
                pen.Limb("#b5503a", 7, Point(-3 + i % 2 * 6, 17 + i * 14), Point(3 - i % 2 * 6, 27 + i * 14));
        else if (what == 1)
        {
            pen.Shape("M-4 12 Q-22 30 -10 46 Q4 56 14 42 Q20 26 5 12 Z", "#e08a7a", 2, 5);
            pen.Shape("M-3 12 L-5 2 L5 2 L4 12 Z", "#fff6e6", 1.6f, 0);
        }
        else
        {
            pen.Shape("M-12 14 H3 L4 38 L18 42 Q20 50 12 52 H-10 Z", "#d8434a", 2, 4);
            pen.Line("M-11 20 H3", "#fff6e6", 4);
        }
    }
}
