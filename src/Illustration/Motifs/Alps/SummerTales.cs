namespace Roamly.Illustration;

/// <summary>What happens on the meadows between hay and the first snow.</summary>
static class SummerTales
{
    /// <summary>Nine hours of walking, one brook, and somebody who likes socks.</summary>
    public static void FootBath(Stage stage, float across, float down, Dice dice)
    {
        var bank = new Tableau(stage, across, down, dice).Take(190, 90);
        for (int i = 0; i < 4; i++)
            bank.Person(92 - i * 9, -66 + i * 50, Act.Lounge, size: i == 2 ? .74f : 1, feet: Feet.Bare);
        for (int i = 0; i < 3; i++)
        {
            var leather = Hues("#a8683f #6a7a9a #c9504a")[i];
            bank.Stand(12 - i * 14, -50 + i * 44, .5f, 26, .16f, pen => Boots(pen, leather));
        }
        var at = bank.At(-80, 14);
        Animals.Goat(stage, at.X, at.Y, 0, dice);
        bank.Stand(-54, 16, .4f, 20, 0, pen => pen.Shape("M-6 -34 L4 -36 L6 -16 Q14 -12 16 -6 Q8 0 -2 -6 Z", "#e0484f", 1.8f, 2));
        bank.Offer(-30, -70);
        bank.Offer(10, 92);
    }

    static void Boots(Pen pen, SKColor leather)
    {
        foreach (float aside in new[] { 7f, -7f })
        {
            pen.Shape($"M{aside - 7} -24 H{aside + 4} V-10 Q{aside + 14} -8 {aside + 14} 0 H{aside - 7} Z", leather, 1.9f, 3);
            pen.Line($"M{aside - 5} -24 H{aside + 3} M{aside} -16 h5 M{aside + 1} -11 h5", "#fff2d8", 2.2f);
        }
    }

    /// <summary>Three rake. The fourth is in the third heap.</summary>
    public static void Haymaking(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(250, 120);
        field.Ground(pen =>
        {
            for (int i = 0; i < 5; i++)
                pen.Line($"M{-210 + i * 34} {-54 + i * 30} q110 -26 230 10", Hex("#e6cf74").Fade(.8f), 12);
        });
        foreach (
            var (aside, below, size, sleeper) in new[]
            {
                (-120f, -40f, 1f, false),
                (40f, -66f, .86f, false),
                (60f, 44f, 1.12f, true),
            }
        )
        {
            int boots = dice.Seed();
            field.Stand(aside, below, 1.4f, 74, .5f, pen => pen.Moved(0, 0, size, 0, false, () => Heap(pen, sleeper, boots)));
        }
        field.Person(-40, 20, Act.Sweep);
        field.Person(-168, 36, Act.Sweep, left: true);
        field.Person(150, -34, Act.Pull, left: true);
        field.Person(178, 60, Act.Eat, left: true, size: .74f);
        field.Offer(-74, -72);
        field.Offer(112, 8);
        field.Offer(0, -104);
    }

    static void Heap(Pen pen, bool sleeper, int boots)
    {
        var hay = Hex("#ecd070");
        if (sleeper)
            pen.Line("M16 -78 h9 l-9 10 h9 M26 -98 h12 l-12 12 h12", pen.Theme.Ink, 2.6f);
        pen.Shape("M-58 0 Q-60 -34 -30 -62 Q-8 -84 8 -66 Q46 -50 56 -4 Q0 16 -58 0 Z", hay, 2.3f, 12);
        for (int i = 0; i < 16; i++)
        {
            var grain = Dice.ForCell(18, i, boots % 9);
            pen.Line(
                $"M{grain.Between(-38, 34)} {grain.Between(-50, -6)} q{grain.Between(-10, 10)} -8 {grain.Between(-16, 16)} -3",
                i % 3 == 0 ? "#fff0b0" : "#c9a648",
                2.2f
            );
        }
        if (!sleeper)
        {
            pen.OfferTop(new(-8, -68), .7f);
            return;
        }
        foreach (var (x, turn) in new[] { (-24f, -18f), (-2f, 8f) })
            pen.Moved(x, 4, 1, turn, false, () =>
            {
                pen.Limb("#5a6a9a", 8, Point(0, -14), Point(0, -4));
                pen.Oval(0, -2, 8, 11, "#7a4a34", 2, 2);
                pen.Line("M-4 -4 H4 M-4 1 H4", "#c99a6a", 2);
            });
    }

    /// <summary>They have practised all spring. The eagle is not invited.</summary>
    public static void MarmotChoir(Stage stage, float across, float down, Dice dice)
    {
        var stand = new Tableau(stage, across, down, dice).Take(180, 100);
        for (int row = 0; row < 2; row++)
        for (int i = 0; i < 4 - row; i++)
        {
            float size = .86f + (i + row) % 3 * .1f;
            stand.Stand(-84 + i * 46 + row * 24, -34 + row * 34, .95f, 30, .16f, pen =>
                pen.Moved(0, 0, size, 0, i > 1, () => StationTales.Whistler(pen))
            );
        }
        stand.Stand(-2, 62, 1.3f, 46, .24f, pen =>
        {
            pen.Shape("M-30 4 L-26 -16 L-8 -24 L18 -22 L30 -4 Q0 12 -30 4 Z", "#a39bb0", 2.2f, 8);
            pen.Moved(0, -20, .95f, 0, false, () =>
            {
                pen.Shape("M-12 0 Q-17 -26 -7 -38 H8 Q17 -26 12 0 Q0 4 -12 0 Z", "#3a3648", 2, 4);
                pen.Oval(0, -44, 12.5f, 11.5f, "#b08558", 2, 3);
                pen.Oval(-9, -53, 3.8f, 3.8f, "#b08558", 1.6f, 0);
                pen.Oval(9, -53, 3.8f, 3.8f, "#b08558", 1.6f, 0);
                pen.Limb("#3a3648", 5, Point(-9, -30), Point(-20, -44));
                pen.Limb("#3a3648", 5, Point(10, -30), Point(22, -42));
                pen.Line("M22 -42 L36 -58", "#fffdf6", 2.6f);
            });
        });
        stand.Stand(0, -10, 2.6f, 100, 0, pen =>
        {
            Festivities.Note(pen, new(-64, -104));
            Festivities.Note(pen, new(2, -126));
            Festivities.Note(pen, new(58, -98));
        });
        stand.Person(148, 20, Act.Watch, left: true);
        stand.Person(166, 52, Act.Phone, left: true, size: .74f);
        stand.Offer(100, -46);
    }

    /// <summary>Two hundred years of peaks on canvas. This painter has found a better model.</summary>
    public static void Portrait(Stage stage, float across, float down, Dice dice)
    {
        var meadow = new Tableau(stage, across, down, dice).Take(190, 80);
        meadow.Person(-112, 6, Act.Paint);
        meadow.Stand(-62, 14, 1.7f, 44, .24f, pen =>
        {
            pen.Line("M-4 -96 L-18 2 M4 -96 L20 4 M0 -60 L30 -8", "#a8734a", 4);
            pen.Shape("M-28 -92 L22 -98 L28 -46 L-22 -40 Z", "#fffdf6", 2.1f, 0);
            pen.Flat(Trace("M-24 -62 L24 -66 L27 -48 L-21 -42 Z"), "#a6c671");
            pen.Moved(-7, -64, .54f, -5, false, () => Cattle.Head(pen, Hex("#a8714a"), flowers: true));
            pen.Line("M-24 -38 L30 -44", "#8a5636", 4.4f);
        });
        var cow = meadow.At(60, 0);
        Cattle.Cow(stage, cow.X, cow.Y, dice, toLeft: true, flowers: true);
        meadow.Stand(112, 40, .9f, 40, .2f, pen =>
        {
            pen.Rect(-14, -26, 28, 28, "#b5763f", 2, 2, 3);
            pen.Oval(0, -30, 17, 8, "#fff6e6", 1.8f, 0);
            foreach (var (x, y, colour) in new[] { (-8f, -32f, "#e0484f"), (2f, -34f, "#f2b53e"), (9f, -29f, "#3f8fd0") })
                pen.Flat(Ellipse(x, y, 3.4f, 2.6f), Hex(colour));
        });
        meadow.Person(150, 16, Act.Eat, left: true, size: .74f);
        meadow.Offer(0, -46);
        meadow.Offer(-150, -30);
    }
}
