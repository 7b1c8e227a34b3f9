namespace Roamly.Illustration;

/// <summary>What happens on sand and pavement while everybody looks at the parade.</summary>
static class SandTales
{
    /// <summary>He sleeps. His towel has found new owners, and they have eighty legs.</summary>
    public static void Kidnapped(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.5f, 1))
            return;
        int sleeper = dice.Seed();
        stage
            .Stand(x, y, 0, .6f, 1.2f, halfWidth: 108, shadow: .7f, pen =>
            {
                for (int i = 0; i < 5; i++)
                    Crab(pen, -74 + i * 36, -4 - i % 2 * 9, .8f);
                pen.Shape("M-92 -26 Q-40 -18 10 -24 T92 -28 L86 -12 Q30 -6 -20 -8 T-96 -10 Z", "#3f8fe8", 2.2f, 4);
                pen.Line("M-84 -22 L-88 -12 M-74 -20 L-78 -10 M74 -26 L70 -12 M64 -25 L60 -11", "#fffaf0", 5);
                pen.Moved(-52, -22, 1, 90, false, () =>
                    Cast.Draw(
                        pen,
                        new Dice(sleeper),
                        BeachLife.Bather(new Pose(Point(-9, 22), Point(11, 20)) { Turned = Turned.Front })
                    )
                );
                pen.Line("M30 -64 h9 l-9 9 h9 M40 -84 h12 l-12 12 h12", pen.Theme.Ink, 2.6f);
                for (int i = 0; i < 5; i++)
                    Crab(pen, -62 + i * 34, 6 + i % 2 * 5, .9f);
            })
            .IsPerson = true;
        stage.Ground(pen =>
        {
            var from = pen.At(x, y);
            for (int i = 0; i < 26; i++)
                pen.Flat(Ellipse(from.X - 110 - i * 9, from.Y - i * 5 + i % 2 * 18 - 8, 3, 2), Hex("#c9a566"));
        });
        People.Add(stage, x - 1, y - .9f, 0, dice, Act.Phone, 1, toLeft: false);
        stage.Offer(x - 1.2f, y - .5f, 0);
    }

    public static void Crab(Stage stage, float x, float y, float z, Dice dice) =>
        stage.Stand(x, y, z, .16f, .6f, halfWidth: 32, shadow: .16f, pen => Crab(pen, 0, -2, 1.1f));

    static void Crab(Pen pen, float x, float y, float size) => pen.Moved(x, y, size, 0, false, () =>
        {
            pen.Line("M-12 -4 l-9 6 M-10 -1 l-5 7 M12 -4 l9 6 M10 -1 l5 7", "#c8402e", 2.8f);
            pen.Line("M-12 -8 L-18 -18 M12 -8 L18 -18", "#e8583e", 3.6f);
            pen.Oval(-18, -20, 5, 4.4f, "#e8583e", 1.6f, 1);
            pen.Oval(18, -20, 5, 4.4f, "#e8583e", 1.6f, 1);
            pen.Oval(0, -6, 14, 9, "#e8583e", 2, 3);
            pen.Line("M-4 -14 V-20 M4 -14 V-20", "#c8402e", 2);
            pen.Flat(Ellipse(-4, -21, 2.4f, 2.6f), pen.Theme.Ink);
            pen.Flat(Ellipse(4, -21, 2.4f, 2.6f), pen.Theme.Ink);
        });

    /// <summary>Six dogs, one palm, and somebody who is paid by the hour.</summary>
    public static void DogWalker(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.6f, 1.4f))
            return;
        Trees.Palm(stage, x, y, 0, dice);
        // Tied to the palm, nobody steps aside.
        People.Add(stage, x + .16f, y + .18f, 0, dice, Act.Cheer, 1).IsPasserby = false;
        var leads = Hues("#ff4f93 #ffc72e #22b8ac #ff7a3c #4f8fec #8a5ae0 #d8343f");
        var dogs = Enumerable.Range(0, 7).Select(i => (Turn: i * Turn.Full / 7 + .4f, Far: 1.15f + i % 2 * .25f)).ToArray();
        var collars = new List<SKPoint>();
        foreach (var (turn, far) in dogs)
        {
            float aside = Turn.Cos(turn),
                ahead = Turn.Sin(turn);
            // Those before him pull away, or their heads would hide where the lead ends.
            int? looks = aside + ahead > .6f ? MathF.Sign(aside - ahead) : null;
            var collar = Animals.DogOnLead(stage, x + aside * far, y + ahead * far, 0, dice, looks);
            // He would hide the one right behind him, and its lead would grow out of his hair: the beach leaves it out.
            if (MathF.Abs(collar.X - stage.At(x, y).X) > 40 || collar.Y > stage.At(x, y).Y - 40)
                collars.Add(collar);
        }
        stage.Add(x + .2f, y + .2f, .3f, x + .3f, y + .3f, 1.2f, margin: 130, pen =>
        {
            SKPoint trunk = pen.At(x, y, .8f);
            for (int i = 0; i < 5; i++)
                pen.Line($"M{trunk.X - 19} {trunk.Y - 12 + i * 8} q20 13 40 0", leads[i], 3.4f);
            for (int i = 0; i < collars.Count; i++)
            {
                // They come from his side, and reach the collar from below, so that none crosses a face.
                var dog = collars[i];
                float side = Math.Clamp((dog.X - trunk.X) / 3, -19, 19),
                    sag = dog.Y > trunk.Y + 30 ? dog.Y - 24 : MathF.Max(trunk.Y, dog.Y) + 12;
                pen.Line(
                    $"M{trunk.X + side} {trunk.Y + i * 4 - 8} Q{(trunk.X + dog.X * 2) / 3} {sag} {dog.X} {dog.Y}",
                    leads[i],
                    2.8f
                );
            }
        });
        stage.Offer(x - .6f, y - .7f, 0);
    }
}
