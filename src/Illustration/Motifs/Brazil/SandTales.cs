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

    /// <summary>All others have to share theirs with somebody.</summary>
    public static void SmallestParasol(Stage stage, float across, float down, Dice dice)
    {
        var sand = new Tableau(stage, across, down, dice);
        sand.Ground(pen =>
        {
            pen.Shape("M-34 6 L14 -14 L46 2 L-2 22 Z", "#22b8ac", 1.9f, 0);
            pen.Line("M-24 2 L8 18 M-10 -4 L22 12 M4 -10 L36 6", "#fffaf0", 4.4f);
        });
        sand.Stand(0, 0, 1, 60, .2f, pen =>
        {
            pen.OfferAmong(new(-7, -3), .64f);
            Crab(pen, 12, 7, 1.05f);
            pen.Line("M3 -14 H21", pen.Theme.Ink, 2);
            pen.Oval(7.6f, -14, 4.4f, 3.6f, pen.Theme.Ink, 0, 0);
            pen.Oval(16.6f, -14, 4.4f, 3.6f, pen.Theme.Ink, 0, 0);
            // Even with a shell one needs some lotion.
            pen.Rect(38, -8, 12, 15, "#4f8fec", 3, 1.8f, 2);
            pen.Rect(41, -14, 6, 6, "#fffaf0", 1, 1.6f, 0);
        });
    }

    /// <summary>He works one night a year. The tree has come with him.</summary>
    public static void LongHoliday(Stage stage, float across, float down, Dice dice)
    {
        var sand = new Tableau(stage, across, down, dice);
        SKPoint rug = sand.At(62, 24);
        RoofScenes.Rug(stage, rug.X, rug.Y, 0, 1.1f, .7f, Hex("#3fa860"));
        sand.Stand(0, 0, 2.4f, 80, .3f, ChristmasPalm);
        var red = new Wardrobe([Garment.Shorts], [Garment.Shorts], [Hat.None]) { Skin = Hues("#f7d2b0"), Trousers = Hues("#e0303f") };
        sand.Stand(62, 26, 1.5f, 60, .2f, pen =>
            Cast.Draw(pen, new Dice(3), BeachLife.Bather(BeachLife.Sitting with { Mood = Mood.Sleepy }) with { Dress = red, Woman = false, Before = Beard })
        ).IsPerson = true;
    }

    static void ChristmasPalm(Pen pen)
    {
        pen.Shape("M-6 -14 Q-2 -60 -5 -98 H5 Q9 -60 7 -14 Z", "#b08458", 2.1f, 4);
        (float X, float Y)[] tips = [(-50, -62), (50, -62), (-58, -88), (58, -88), (-38, -116), (38, -116)];
        pen.OfferAmong(new(0, -108), .66f);
        foreach (var (x, y) in tips)
            pen.Shape($"M0 -100 Q{x * .5f} {y - 30} {x} {y} Q{x * .45f} {y - 6} 0 -92 Z", "#4f9f50", 2, 3);
        pen.Line("M-7 -30 L8 -40 M-7 -48 L8 -58 M-6 -66 L8 -76", "#ffc72e", 3.4f);
        var baubles = Hues("#e0303f #ffc72e #4f8fec #ff4f93 #e0303f #ffc72e");
        for (int i = 0; i < tips.Length; i++)
            pen.Oval(tips[i].X * .84f, tips[i].Y + 4, 7.4f, 7.4f, baubles[i], 1.9f, 3);
        pen.Shape("M-20 -20 H20 L15 6 Q0 12 -15 6 Z", "#e0303f", 2.2f, 5);
    }

    static void Beard(Pen pen, Look look)
    {
        pen.Shape("M-9 -57 Q-8 -40 6 -38 Q18 -42 17 -56 Q12 -50 5 -53 Q-2 -50 -9 -57 Z", "#ffffff", 1.9f, 2);
        pen.Shape("M-13 -70 Q-12 -92 6 -92 Q-16 -100 -26 -80 Q-22 -72 -13 -70 Z M-13 -70 Q-10 -92 4 -90 Q18 -86 17 -70 Z", "#e0303f", 2, 3);
        pen.Rect(-15, -74, 34, 8, "#ffffff", 4, 1.8f, 0);
        pen.Oval(-25, -78, 5.4f, 5.4f, "#ffffff", 1.7f, 1);
    }

    /// <summary>He had only licked it once.</summary>
    public static void StolenIce(Stage stage, float across, float down, Dice dice)
    {
        var walk = new Tableau(stage, across, down, dice);
        SKPoint at = walk.At(0, 0);
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(Poses.HandsUp with { Mood = Mood.Amazed }) { Coat = Hex("#ffc72e"), Plain = true });
        walk.Stand(0, 1, 3.4f, 110, 0, pen => pen.Moved(68, -136, 1, -10, false, () =>
            {
                pen.Shape("M-4 -4 Q-16 -34 -46 -34 Q-36 -12 -12 4 Z", "#c4cede", 2.1f, 3);
                pen.Shape("M-22 2 L-38 -2 L-36 8 Z", "#ffffff", 1.9f, 0);
                pen.Oval(0, 1, 23, 9.6f, "#ffffff", 2.2f, 4);
                pen.Shape("M-6 -2 Q4 -40 36 -46 Q34 -16 12 2 Z", "#e4eaf4", 2.2f, 4);
                pen.Moved(43, 0, 1, 24, false, () =>
                {
                    pen.Shape("M-7 -1 H7 L0 20 Z", "#e0a050", 1.9f, 2);
                    pen.Oval(0, -6, 9, 8, "#ff8fc0", 1.9f, 2);
                });
                pen.Oval(23, -6, 10, 9, "#ffffff", 2.1f, 2);
                pen.Shape("M31 -9 L46 -2 L31 0 Z", "#ffa02e", 1.8f, 0);
                pen.Flat(Ellipse(26, -8, 1.9f, 2.2f), pen.Theme.Ink);
                pen.Line("M-50 -4 h-16 M-46 8 h-12", SKColors.White, 3);
            }));
    }

    /// <summary>Two hours for a coconut water. The law knows no small cars.</summary>
    public static void ParkingTicket(Stage stage, float across, float down, Dice dice)
    {
        var square = new Tableau(stage, across, down, dice);
        square.Ground(pen => pen.Line("M-44 2 L0 -20 L46 3 M-44 2 L-2 24", "#ffffff", 4.4f));
        square.Stand(-44, -14, 1.6f, 30, .2f, pen =>
        {
            pen.Rod("M0 2 V-74", "#aab4c8", 3);
            pen.Rect(-13, -96, 26, 26, "#3a78d8", 4, 2.1f, 3);
            pen.Line("M-7 -82 H7 M-3 -87 H3 M-5 -78 V-77 M5 -78 V-77", "#ffffff", 4.6f);
        });
        square.Stand(0, 6, .8f, 50, .2f, pen =>
        {
            pen.OfferAmong(new(0, 2), .6f);
            // Nobody drives it away.
            pen.Shape("M7 -11 L20 -13 L25 3 L10 6 Z", "#ffe03a", 2, 2);
            pen.Line("M13 -8 L19 1 M20 -9 L13 2", "#e0303f", 2.4f);
        });
        var blue = new Wardrobe([Garment.Skirt], [Garment.Shorts], [Hat.Cap]) { Trousers = Hues("#2f4a8f") };
        var writing = new Pose(Point(10, 13), Point(15, 12)) { Nod = 9, Holds = Carried.Book, Mood = Mood.Cross };
        var at = square.At(60, 8);
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(writing) { Dress = blue, Coat = Hex("#5a8fe0"), Plain = true }, toLeft: true);
    }

    /// <summary>The whole country wants to know what she thinks of the parade.</summary>
    public static void Interview(Stage stage, float across, float down, Dice dice)
    {
        var square = new Tableau(stage, across, down, dice);
        var asking = new Pose(Point(-8, 24), Point(24, 8)) { Mood = Mood.Happy };
        var at = square.At(-44, -2);
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(asking) { Coat = Hex("#ff4f93"), Plain = true });
        square.Stand(-4, 4, 1.4f, 36, .1f, pen =>
        {
            pen.Rod("M0 4 V-42 M0 0 l-11 6 M0 0 l11 6", "#6a7088", 2.6f);
            pen.OfferAmong(new(0, -41), .56f);
            pen.Rect(-6, -44, 12, 8, "#3a3648", 2, 1.8f, 0);
        });
        square.Stand(38, 0, 1.4f, 50, .2f, pen =>
        {
            pen.Line("M-13 -28 L-17 4 M13 -28 L17 4 M0 -26 V8", "#8a5a34", 4);
            pen.Oval(0, -30, 20, 7, "#e8434c", 2.1f, 3);
            pen.Moved(0, -30, 1.15f, 0, true, () => RoofScenes.SittingDog(pen, Hex("#e8b878"), 1.9f));
        });
        square.Stand(92, 26, 1.5f, 44, .2f, pen =>
        {
            pen.Rod("M0 -54 L-14 6 M0 -54 L14 6 M0 -54 V10", "#6a7088", 2.6f);
            pen.Rect(-17, -78, 34, 23, "#3f4660", 4, 2.2f, 4);
            pen.Shape("M-17 -73 L-28 -77 V-57 L-17 -61 Z", "#6a7088", 2, 0);
            pen.Oval(9, -83, 7, 7, "#6a7088", 1.9f, 2);
            pen.Oval(-5, -84, 8, 8, "#6a7088", 1.9f, 2);
            pen.Oval(9, -67, 3, 3, "#ff3a3a", 0, 0);
        });
        at = square.At(122, 22);
        People.Add(stage, at.X, at.Y, 0, dice, Act.Watch, 1, toLeft: true);
    }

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
