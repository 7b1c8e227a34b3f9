namespace Roamly.Illustration;

/// <summary>A landing that went nearly to plan.</summary>
static class TangledGlider
{
    /// <summary>The wing is in the fir, its pilot below it, and somebody has begun to eat the rope.</summary>
    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var place = new Tableau(stage, across, down, dice).Take(160, 95);
        var tree = place.At(0, 0);
        Firs.Fir(stage, tree.X, tree.Y, 0, dice, 1.15f);
        int pilot = dice.Seed();
        place
            .Stand(0, 8, 4.6f, 130, 0, pen =>
            {
                var wing = Trace(
                    "M-96 -168 Q-74 -236 -8 -252 Q58 -250 86 -176 Q70 -190 52 -160 "
                        + "Q28 -196 2 -168 Q-30 -196 -52 -158 Q-72 -186 -96 -168 Z"
                );
                pen.Fill(wing, "#ef5a8a", 2.4f, 0);
                pen.Inside(wing, () =>
                {
                    for (int i = -2; i < 3; i++)
                        pen.Shape($"M{i * 36 - 8} -260 h16 l{i * 6} 110 h-16 Z", "#fff2c8", 0, 0);
                });
                pen.Outline(wing, "#ef5a8a", 2.4f);
                pen.Line(
                    "M-52 -158 L50 -104 M2 -168 L50 -104 M52 -160 L50 -104 M86 -176 L50 -104",
                    pen.Theme.Ink.Fade(.7f),
                    1.8f
                );
                pen.Moved(50, -44, 1, 14, false, () => People.Draw(pen, new Dice(pilot), Act.Sit, .92f));
            })
            .IsPerson = true;
        place.Person(104, 26, Act.LookUp, left: true);
        place.Person(-96, 24, Act.Phone, size: .76f);
        place.Offer(60, -20);
    }
}
