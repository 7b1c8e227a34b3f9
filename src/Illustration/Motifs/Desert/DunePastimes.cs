namespace Roamly.Illustration;

/// <summary>Small undertakings in the dunes, each with a great deal of sand around it.</summary>
static class DunePastimes
{
    /// <summary>He has begun to sweep the desert, and there is a floor below it.</summary>
    public static void Sweeper(Stage stage, float across, float down, Dice dice, SKColor sand)
    {
        var room = new Tableau(stage, across, down, dice);
        var corner = room.At(0, -76);
        stage.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            pen.OnFloor(corner.X, corner.Y, 0, () =>
            {
                var swept = Smooth(new Dice(17), 60, 60, 64, 60, 11, .08f);
                pen.Flat(swept, Hex("#fbeed2"));
                pen.Inside(swept, () =>
                {
                    for (int i = 0; i < 16; i++)
                    {
                        float x = 12 + i % 4 * 32,
                            y = 12 + i / 4 * 32;
                        foreach (float turn in new[] { 0f, 45 })
                            pen.Moved(x, y, 1, turn, false, () => pen.Flat(Rounded(-10, -10, 20, 20, 0), Hex("#2f8a9c")));
                        pen.Flat(Ellipse(x, y, 6, 6), Hex("#ffc95a"));
                        pen.Flat(Polygon(new(x + 16, y + 10), new(x + 22, y + 16), new(x + 16, y + 22), new(x + 10, y + 16)), Hex("#d0444c"));
                    }
                });
                pen.Stroke(swept, pen.InkFor(sand), 2.2f, exact: true);
            });
        });
        foreach (var (aside, below, size) in new[] { (112f, -12f, .9f), (84f, 44f, .7f) })
            room.Stand(aside, below, .8f, 46, .24f, pen =>
                pen.Moved(0, 0, size, 0, false, () =>
                {
                    pen.OfferAmong(new(-27, -4), .74f);
                    pen.Shape("M-42 3 Q-20 -14 -4 -34 Q4 -39 12 -30 Q26 -8 42 3 Q0 15 -42 3 Z", sand, 2.1f, 9);
                    pen.Line("M-16 -4 q8 -4 14 0 M4 -14 q6 -3 10 1", pen.Darker(sand, .9f), 2);
                })
            );
        room.Person(34, 16, Act.Sweep, left: false);
        room.Person(-142, 18, Act.Point, left: false, size: .76f);
    }

    /// <summary>The best leaves are always at the top. He has counted his goats on the ground, and there were too few.</summary>
    public static void GoatTree(Stage stage, float across, float down, Dice dice)
    {
        var shade = new Tableau(stage, across, down, dice).Take(110, 50);
        shade.Stand(0, 0, 3.4f, 112, .5f, pen =>
        {
            Tone bark = Hex("#9a6f50");
            pen.Shape("M-13 4 Q-8 -30 -10 -52 L-58 -92 L-50 -100 L-4 -70 L6 -112 L16 -110 L12 -68 L52 -96 L60 -87 L13 -48 Q10 -26 17 4 Q2 9 -13 4 Z", bark, 2.2f, 6);
            pen.Line("M-2 -12 Q0 -30 -2 -46 M6 -8 Q5 -20 7 -34", "#6a4636", 1.8f);
            void Leaves(float x, float y, float wide, float high, int seed) =>
                pen.Fill(Blob(new Dice(seed), x, y, wide, high, 9), pen.Theme.Leaves[seed % 3], 2.2f, 6);
            void Goat(float x, float y, string coat, bool left, bool grazing = false) =>
                pen.Moved(x, y, 1, 0, left, () => Animals.DrawGoat(pen, Hex(coat), grazing));
            Leaves(4, -122, 46, 25, 3);
            Goat(6, -138, "#f6efe2", left: false);
            Leaves(2, -127, 30, 14, 4);
            Leaves(-60, -100, 44, 22, 6);
            Leaves(62, -98, 42, 22, 7);
            Goat(-62, -111, "#5d4a48", left: true);
            Goat(64, -108, "#a8805c", left: false, grazing: true);
            Leaves(-62, -100, 32, 13, 9);
            Leaves(64, -97, 31, 13, 10);
            pen.OfferAmong(new(2, -84), .56f);
        });
        shade.Person(60, 26, Act.LookUp, left: true);
        shade.Offer(-40, -24);
    }

    /// <summary>She was told not to let go. The point is the basket of the balloon.</summary>
    public static void BalloonOnAString(Stage stage, float across, float down, SKPoint basket, Dice dice)
    {
        int seed = dice.Seed();
        var place = new Tableau(stage, across, down, dice);
        float x = basket.X - across,
            y = basket.Y - down;
        place.Stand(0, 0, 3.8f, 46, .22f, pen =>
        {
            People.Draw(pen, new Dice(seed), Act.Wave, .74f);
            pen.Rod($"M19 -72 Q{x + 12} {y * .62f} {x} {y}", "#f2dcae", 2.2f);
        });
    }
}
