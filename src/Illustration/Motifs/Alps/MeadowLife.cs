namespace Roamly.Illustration;

/// <summary>What people do on the meadows as soon as the snow is gone.</summary>
static class MeadowLife
{
    /// <summary>Two strong men in a ring of sawdust. The winner gets the bull, who has not been asked.</summary>
    public static void Wrestlers(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 2.5f, 2.1f))
            return;
        stage.Ground(pen =>
        {
            var at = pen.At(x, y);
            pen.Fill(Ellipse(at.X, at.Y, 150, 98), "#d9b07a", 2.4f, 0);
            pen.Flat(Ellipse(at.X, at.Y - 3, 138, 88), "#edcb94");
            for (int i = 0; i < 40; i++)
            {
                var grain = Dice.ForCell(44, i, 1);
                float angle = grain.Between(0, Turn.Full),
                    reach = grain.Between(.1f, .95f);
                pen.Line($"M{at.X + Turn.Cos(angle) * 130 * reach} {at.Y + Turn.Sin(angle) * 82 * reach} l7 -2", "#c99a60", 2.4f);
            }
        });
        int seed = dice.Seed();
        stage
            .Stand(x, y, 0, .5f, 1.9f, halfWidth: 80, shadow: .5f, pen =>
            {
                pen.Moved(-25, 0, () => Cast.Draw(pen, new Dice(seed), Wrestler("#6f9fd0")));
                pen.Moved(25, 2, () => Cast.Draw(pen, new Dice(seed + 7), Wrestler("#f4ead8"), toLeft: true));
            })
            .IsPerson = true;
        People.Add(stage, x + .2f, y - 1.3f, 0, dice, Act.Point, 1, coat: Hex("#3a4a7a"));
        for (int i = 0; i < 11; i++)
        {
            float angle = -.5f + i * .36f,
                dx = Turn.Cos(angle) * 2.15f,
                dy = Turn.Sin(angle) * 2.15f;
            People.Add(
                stage,
                x + dx,
                y + dy,
                0,
                dice,
                dice.Pick(Act.Cheer, Act.Watch, Act.Eat, Act.Point, Act.Watch),
                dice.Chance(.25f) ? .72f : 0,
                away: dx + dy > .6f,
                toLeft: dx - dy > 0
            );
        }
        Cattle.Cow(stage, x - 2.5f, y - 1, dice, flowers: true);
    }

    static Role Wrestler(string shirt) =>
        new(
            new Pose(Point(20, 19), Point(23, 23))
            {
                Turned = Turned.Side,
                NearFoot = Point(-24, 0),
                FarFoot = Point(5, 0),
                Lean = 34,
                Hip = 36,
            }
        )
        {
            Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.None]) { Trousers = Hues("#a8865a #8a6a4a") },
            Woman = false,
            Coat = Hex(shirt),
            Size = 1.1f,
        };
}
