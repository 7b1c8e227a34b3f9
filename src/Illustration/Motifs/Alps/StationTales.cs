namespace Roamly.Illustration;

/// <summary>Why trains are late in the mountains.</summary>
static class StationTales
{
    static readonly SKColor Uniform = Hex("#2f4a8f");

    /// <summary>Somebody lies on the rails, and has all the time in the world. In the snow somebody else stands there.</summary>
    public static void Blocked(Stage stage, float x, float y, Dice dice)
    {
        if (stage.Theme.Snow)
            stage.Stand(x, y, 0, .3f, 2, halfWidth: 44, shadow: .34f, SnowyMaster);
        else
            stage.Stand(x, y, 0, .5f, 1.4f, halfWidth: 84, shadow: .5f, pen =>
                pen.Moved(0, 0, 1, 0, true, () => Cattle.Resting(pen, Hex("#b98458")))
            );
        People.Add(stage, x + .1f, y + 1.25f, 0, dice, Act.Cheer, 1.04f, coat: Uniform);
    }

    /// <summary>A snowman with cap, whistle and signal: he will not let anybody go.</summary>
    static void SnowyMaster(Pen pen)
    {
        pen.Oval(0, -19, 27, 23, pen.Theme.SnowColour, 2.2f, 8);
        pen.Oval(0, -53, 20, 18, pen.Theme.SnowColour, 2.2f, 6);
        pen.Oval(0, -82, 16, 15, pen.Theme.SnowColour, 2.2f, 5);
        pen.Rod("M18 -58 L38 -92", "#8a5636", 3);
        pen.Oval(41, -101, 13, 13, "#fffdf6", 2, 0);
        pen.Oval(41, -101, 9, 9, "#3fa05a", 1.4f, 0);
        pen.Line("M-18 -54 L-36 -38", "#6a4636", 3.4f);
        pen.Shape("M-17 -90 Q-18 -108 0 -110 Q18 -108 17 -90 Z", "#c2303c", 2, 3);
        pen.Shape("M-18 -91 Q0 -97 19 -91 Q24 -86 26 -83 Q4 -89 -18 -86 Z", "#3a3648", 1.8f, 0);
        pen.Line("M-16 -96 Q0 -101 17 -96", "#f2c14a", 3);
        pen.Flat(Ellipse(-5, -82, 2, 2.6f), pen.Theme.Ink);
        pen.Flat(Ellipse(7, -82, 2, 2.6f), pen.Theme.Ink);
        pen.Shape("M2 -78 L22 -74 L2 -73 Z", "#f28a2e", 1.5f, 0);
        foreach (float button in new[] { -60f, -48f, -20f })
            pen.Flat(Ellipse(4, button, 2.6f, 2.8f), Hex("#f2c14a"));
    }

    /// <summary>She knits on the platform, and the other end of the wool has just caught the train.</summary>
    public static void RunawayWool(Stage stage, float x, float y, float rails, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, .7f, .5f))
            return;
        var wool = Hex("#e0303f");
        stage.Ground(pen =>
        {
            var thread = OpenLine([
                .. Enumerable
                    .Range(0, 120)
                    .Select(i =>
                    {
                        float share = i / 119f,
                            loop = Turn.Sin(share * Turn.Full * 5) * .34f * Turn.Sin(share * Turn.Full / 2);
                        return pen.At(
                            x + .3f + share * 4.6f + loop,
                            // It begins where the needles leave it, right at her feet.
                            y + .2f + (rails - y) * share + Turn.Cos(share * Turn.Full * 5) * .22f * MathF.Min(1, share * 14)
                        );
                    }),
            ]);
            pen.Stroke(thread, pen.InkFor(wool), 6.4f, exact: true);
            pen.Stroke(thread, wool, 3.8f, exact: true);
        });
        People.OnStool(stage, x, y, 0, dice, Act.SitWork, coat: Hex("#8a5ab0"));
        stage.Stand(x + .32f, y + .1f, .02f, .1f, 1, halfWidth: 30, shadow: 0, pen =>
        {
            pen.Shape("M-14 -36 L4 -42 Q7 -20 9 -8 Q10 0 8 4 L-5 7 Q-7 -8 -14 -36 Z", wool, 1.9f, 3);
            pen.Line("M-7 -35 Q-1 -14 0 4 M-1 -37 Q4 -16 5 2", pen.Darker(wool), 1.5f);
            pen.Line("M-18 -34 L14 -48 M-14 -46 L12 -34", "#f4e3c0", 2.4f);
        });
        Animals.Cat(stage, x + 1.4f, y + .1f, 0, dice);
        stage.Offer(x - .5f, y - .5f, 0);
    }

    /// <summary>All of it for one weekend. The marmot goes with the hatbox.</summary>
    public static void Luggage(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, .8f, .5f))
            return;
        var bags = Hues("#e58aa8 #3f8f9a #e0b04a #8a5ab0 #d8505a #5a9a58");
        stage.Stand(x + .2f, y, 0, .4f, 3.5f, halfWidth: 64, shadow: .42f, pen =>
        {
            pen.Rod("M-48 -66 L-40 -12 H38", "#6a6478", 4);
            foreach (float wheel in new[] { -24f, 24f })
            {
                pen.Oval(wheel, -6, 10, 10, "#4a4658", 2, 0);
                pen.Oval(wheel, -6, 4, 4, "#c9ced8", 1.2f, 0);
            }
            float top = -15;
            for (int i = 0; i < 6; i++)
            {
                float wide = 68 - i * 5,
                    high = i % 3 == 1 ? 21 : 27,
                    aside = new[] { 0f, 5, -4, 3, -6, 2 }[i];
                if (i is 2 or 4)
                    pen.Offer(Holder.Tray, aside - 2, top + 1);
                if (i == 5)
                {
                    // A pair of skis lies between the bags, and carries what is left over.
                    pen.OfferAmong(new(aside + 32, top + 2), .62f);
                    foreach (float ski in new[] { 0f, 5 })
                        pen.Rod($"M{aside - 40 - ski} {top + ski - 1} H{aside + 50 - ski} q8 0 11 -7", ski > 0 ? "#f2b53e" : "#d99a2e", 3.6f);
                }
                pen.Moved(aside, top, 1, new[] { 0f, 2, -3, 3, -2, 4 }[i], false, () =>
                {
                    pen.Rect(-wide / 2, -high, wide, high, bags[i], 10, 2.1f, 5);
                    pen.Line($"M{-wide / 2 + 9} {-high * .68f} H{wide / 2 - 9} v7", pen.Darker(bags[i], 1.5f), 2.4f);
                });
                top -= high;
            }
            pen.Moved(2, top, () => Marmot(pen));
            if (pen.Theme.Snow)
                pen.Shape("M-14 -4 Q0 -12 18 -3 Q2 2 -14 -4 Z", pen.Theme.SnowColour, 0, 0);
        });
        People.Add(stage, x - .55f, y + .15f, 0, dice, Act.Push, 1, toLeft: false, coat: Uniform);
        stage.Offer(x + .75f, y - .4f, 0);
    }

    /// <summary>The 9.15 has been eaten, and the 9.40 is next.</summary>
    public static void TimetableGoat(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1, .5f))
            return;
        stage.Stand(x, y, 0, .25f, 2.2f, halfWidth: 70, shadow: .3f, pen =>
        {
            pen.Limb("#4f5a78", 6, Point(-34, 2), Point(-34, -118));
            pen.Limb("#4f5a78", 6, Point(34, 2), Point(34, -118));
            pen.Rect(-42, -124, 84, 68, Uniform, 4, 2.2f, 3);
            pen.Shape("M-35 -116 H34 V-84 Q28 -86 27 -79 Q20 -80 20 -72 Q12 -74 11 -66 Q4 -68 2 -63 H-35 Z", "#fffaf0", 1.7f, 0);
            for (int i = 0; i < 5; i++)
                pen.Line($"M-29 {-109 + i * 9} h12 M-12 {-109 + i * 9} h{(i < 3 ? 38 : 18 - i * 3)}", "#8a90a8", 3);
            if (pen.Theme.Snow)
                pen.Shape("M-45 -122 Q-30 -136 0 -133 Q30 -136 45 -122 Q0 -126 -45 -122 Z", pen.Theme.SnowColour, 1.6f, 2);
            pen.OfferTop(new(0, -124), .6f);
        });
        stage.Stand(x + .5f, y - .3f + .45f, 0, .22f, 1.5f, halfWidth: 56, shadow: .26f, pen =>
            pen.Moved(0, 0, 1.05f, 0, true, () =>
            {
                // On its hind legs, with the forelegs on the board.
                const string coat = "#f6efe2";
                foreach (float leg in new[] { -14f, -5f })
                    pen.Limb(coat, 5.4f, Point(leg + 3, -24), Point(leg - 3, -10), Point(leg, -2));
                pen.Line("M-20 -34 l-8 2", coat, 5);
                pen.Shape("M-21 -26 Q-20 -44 -4 -58 Q8 -70 18 -60 Q22 -48 8 -34 Q-4 -16 -16 -16 Z", coat, 2, 5);
                pen.Limb(coat, 5, Point(12, -52), Point(26, -56), Point(32, -50));
                pen.Limb(coat, 7.5f, Point(10, -62), Point(20, -78));
                pen.Line("M14 -86 Q6 -98 -4 -94 M19 -86 Q15 -102 6 -101", "#7a6450", 3.6f);
                pen.Shape("M12 -84 Q20 -92 28 -86 L39 -76 Q36 -69 27 -71 Q14 -71 12 -84 Z", coat, 1.9f, 2);
                pen.Shape("M14 -84 L3 -78 L14 -76 Z", pen.Darker(coat), 1.5f, 0);
                pen.Shape("M34 -77 l16 -6 l-2 11 l8 4 l-17 4 Z", "#fffaf0", 1.6f, 0);
                pen.Line("M29 -71 l0 9", pen.Darker(coat, 1.3f), 3.4f);
                pen.Flat(Ellipse(25, -81, 1.8f, 2.2f), pen.Theme.Ink);
            })
        );
        People.Add(stage, x - .75f, y + .4f, 0, dice, Act.Cheer, 1);
        People.Add(stage, x - .2f, y + .8f, 0, dice, Act.Point, .74f, away: true, toLeft: false);
        stage.Offer(x - .2f, y - .5f, 0);
    }

    /// <summary>A wicker basket with straps, as they carry everything up here.</summary>
    public static void PackBasket(Stage stage, float x, float y, Dice dice)
    {
        var wicker = dice.Pick(Hues("#c99a5e #b5803f #d9b070"));
        var strap = dice.Pick(stage.Theme.Cloth);
        int load = (int)(x * 5 + y * 3) % 3;
        stage.Stand(x, y, 0, .2f, 1.2f, halfWidth: 34, shadow: .24f, pen =>
        {
            pen.Oval(0, -41, 23, 7, pen.Darker(wicker, 1.3f), 2, 0);
            Load(pen, load);
            pen.Offer(Holder.Bag, 0, -32, .62f);
            pen.Shape("M-23 -41 Q0 -34 23 -41 L17 0 Q0 7 -17 0 Z", wicker, 2.2f, 6);
            pen.Line("M-21 -29 Q0 -20 21 -29 M-19 -18 Q0 -8 19 -18 M-17 -7 Q0 2 17 -7", pen.Darker(wicker, 1.3f), 2.2f);
            pen.Line("M-9 -31 Q-13 -12 -7 3 M9 -31 Q13 -12 7 3", strap, 3.6f);
        });
        stage.Plot.Mark(x - .3f, y - .3f, x + .3f, y + .3f);
    }

    /// <summary>Bread, a blanket, or wood for the stove: nobody carries an empty basket up a mountain.</summary>
    static void Load(Pen pen, int what)
    {
        if (what == 0)
            foreach (var (x, tilt) in new[] { (-9f, -5f), (4f, 3f), (13f, 8f) })
            {
                pen.Limb("#d99a4e", 9, Point(x, -38), Point(x + tilt, -62));
                pen.Line($"M{x + tilt * .6f - 3} -53 l6 -3 M{x + tilt * .3f - 3} -46 l6 -3", "#f6dca6", 2);
            }
        else if (what == 1)
        {
            pen.Shape("M-18 -38 V-50 Q-17 -58 -8 -58 H9 Q18 -57 18 -49 V-38 Z", "#d8505a", 2.1f, 4);
            pen.Line("M-10 -57 V-38 M0 -58 V-38 M10 -57 V-38 M-18 -48 H18", "#f6dcc0", 2);
        }
        else
            foreach (var (x, y) in new[] { (-11f, -44f), (10f, -44f), (0f, -50f) })
            {
                pen.Oval(x, y, 9, 8.5f, "#e2bd8c", 2.1f, 0);
                pen.Oval(x, y, 4, 3.6f, "#c99a5e", 1.2f, 0);
            }
    }

    public static void Marmot(Stage stage, float x, float y, float z, Dice dice) =>
        stage.Stand(x, y, z, .15f, 1, halfWidth: 40, shadow: .16f, pen => Marmot(pen));

    /// <summary>On all fours, looking to the right. The origin is between its feet.</summary>
    static void Marmot(Pen pen)
    {
        SKColor fur = Hex("#ab9176"),
            dark = Hex("#75594c");
        pen.Shape("M-18 -16 Q-36 -20 -43 -8 Q-38 2 -18 -4 Z", dark, 1.9f, 3);
        pen.Shape("M-24 0 Q-29 -22 -8 -27 Q12 -29 20 -12 V0 Z", fur, 2, 5);
        foreach (float foot in new[] { -17f, 15f })
            pen.Oval(foot, 0, 7, 3.6f, dark, 1.7f, 0);
        pen.Oval(14, -31, 3.4f, 3.4f, dark, 1.6f, 0);
        pen.Rect(28, -17, 4, 5, "#fffdf6", 1, 1, 0);
        pen.Shape("M8 -20 Q8 -33 20 -33 Q30 -33 36 -23 Q37 -16 28 -14 Q12 -11 8 -20 Z", fur, 2, 3);
        pen.Flat(Ellipse(34.5f, -22.5f, 2.8f, 2.2f), pen.Theme.Ink);
        pen.Flat(Ellipse(23, -25.5f, 1.9f, 2.2f), pen.Theme.Ink);
    }

    /// <summary>A marmot that sits up and whistles. The origin is between its feet.</summary>
    public static void Whistler(Pen pen)
    {
        var fur = Hex("#b08558");
        pen.Shape("M-12 -3 Q-26 -4 -27 -12 Q-18 -16 -10 -11 Z", pen.Darker(fur), 1.8f, 0);
        pen.Shape("M-13 0 Q-18 -26 -8 -38 H8 Q17 -26 12 0 Q0 4 -13 0 Z", fur, 2, 5);
        pen.Flat(Ellipse(1, -15, 8, 12), Hex("#e2c290"));
        pen.Oval(0, -44, 12.5f, 11.5f, fur, 2, 3);
        pen.Oval(-9, -53, 3.8f, 3.8f, fur, 1.6f, 0);
        pen.Oval(9, -53, 3.8f, 3.8f, fur, 1.6f, 0);
        pen.Oval(4, -40, 6.4f, 5, "#e2c290", 1.4f, 0);
        pen.Flat(Ellipse(5, -43, 2.6f, 2), pen.Theme.Ink);
        pen.Flat(Ellipse(-4, -47, 1.8f, 2.2f), pen.Theme.Ink);
        pen.Flat(Ellipse(7, -48, 1.8f, 2.2f), pen.Theme.Ink);
        pen.Oval(5, -36, 2.4f, 2.8f, "#8a3f3c", 1.2f, 0);
        pen.Limb(fur, 4.4f, Point(-9, -28), Point(-5, -20));
        pen.Limb(fur, 4.4f, Point(10, -28), Point(6, -20));
    }
}
