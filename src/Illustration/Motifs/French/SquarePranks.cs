namespace Roamly.Illustration;

/// <summary>Small stories between the great ones of the square. Each has room for one thing more that takes part in it.</summary>
static class SquarePranks
{
    static readonly Role Mayor = new(new(Point(28, 18), Point(-16, 27)) { Turned = Turned.Half, Mood = Mood.Proud })
    {
        Woman = false,
        Coat = Hex("#3a3f5e"),
        Plain = true,
        Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]) { Hair = [Hex("#f4f2f6")] },
        Before = (pen, look) =>
        {
            foreach (var (dx, colour) in new[] { (-4f, "#3a6ea0"), (0f, "#fffaf2"), (4f, "#d8434a") })
                pen.Line($"M{dx - 9} -68 L{dx + 8} -40", colour, 4);
            Cuts(pen, look, new(17, -58), 160);
        },
    };

    static readonly Role Barber = new(new(Point(31, 8), Point(-14, 26)) { Turned = Turned.Half, Mood = Mood.Calm })
    {
        Woman = false,
        Coat = Hex("#c2569a"),
        Plain = true,
        Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]),
        Before = static (pen, look) => Cuts(pen, look, new(19, -67), 84),
    };

    static readonly Role Gardener = new(new(Point(31, 8), Point(-14, 26)) { Turned = Turned.Half, Mood = Mood.Happy })
    {
        Woman = true,
        Coat = Hex("#4f8fc0"),
        Plain = true,
        Dress = new([Garment.Apron], [Garment.Apron], [Hat.Straw]),
        Before = static (pen, look) => Cuts(pen, look, new(19, -67), 84),
    };

    static readonly Role Child = new(new(Point(20, 18), Point(18, 22)) { Turned = Turned.Half, Nod = -10, Mood = Mood.Happy })
    {
        Size = .8f,
        Coat = Hex("#f2b53e"),
        Plain = true,
        Before = static (pen, look) =>
        {
            pen.OfferHanging(new(24, -42), .75f);
            pen.Oval(16, -54, 6, 6, look.Skin, 1.8f, 1);
        },
    };

    /// <summary>Room for a tool in this hand that points there, in degrees from above.</summary>
    static void Cuts(Pen pen, Look look, SKPoint hand, float turn)
    {
        // What is held turns round its middle, which is so far from the hand and above its foot.
        const float middle = 23;
        float angle = turn * Turn.Full / 360;
        var foot = hand + new SKSize(Turn.Sin(angle) * middle, (1 - Turn.Cos(angle)) * middle);
        pen.Moved(foot.X, foot.Y, 1, turn, false, () => pen.Offer(Holder.Hands, 0, 0, .62f, isSpare: true));
        pen.Oval(hand.X, hand.Y, 5.8f, 5.6f, look.Skin, 1.8f, 1);
    }

    /// <summary>The tower is open, as soon as the mayor has got through the ribbon.</summary>
    public static void Opening(Stage stage, float x, float y, Dice dice)
    {
        int mayor = dice.Seed();
        stage
            .Stand(x, y, 0, .3f, 2.1f, halfWidth: 90, shadow: .3f, pen =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Limb("#f2c14a", 5, Point(side * 68, 0), Point(side * 68, -44));
                    pen.Oval(side * 68, -47, 6, 6, "#f2c14a", 1.9f, 1);
                }
                pen.Shape("M-68 -42 Q0 -22 68 -42 V-32 Q0 -12 -68 -32 Z", "#e2474f", 2, 2);
                pen.Moved(-26, 6, () => Cast.Draw(pen, new Dice(mayor), Mayor));
            })
            .IsPerson = true;
    }

    /// <summary>The dog has asked for a little off the top.</summary>
    public static void PoodleBarber(Stage stage, float x, float y, Dice dice)
    {
        int barber = dice.Seed();
        stage
            .Stand(x, y, 0, .3f, 2.1f, halfWidth: 80, shadow: .3f, pen =>
            {
                var curls = Hex("#fffaf0");
                void Curl(float px, float py, float size) => pen.Fill(Blob(new Dice((int)(px + 90)), px, py, size, size, 7), curls, 1.9f, 3);
                pen.Line("M16 2 L20 -20 M46 2 L42 -20", "#8a5a3c", 4.4f);
                pen.Oval(31, -22, 25, 8, "#d8434a", 2, 3);
                pen.Moved(28, -22, () =>
                {
                    foreach (float leg in new[] { -13f, -7f, 8f, 14f })
                    {
                        pen.Limb("#f2b0a8", 3.4f, Point(leg, -16), Point(leg, -2));
                        pen.Oval(leg, -4, 5, 4.4f, curls, 1.7f, 1);
                    }
                    pen.Shape("M-17 -22 Q0 -30 18 -22 Q18 -12 0 -12 Q-17 -12 -17 -22 Z", "#f2b0a8", 1.9f, 3);
                    pen.Limb(curls, 5, Point(14, -28), Point(19, -44));
                    pen.Shape("M16 -50 L37 -44 Q38 -39 33 -39 L16 -41 Z", curls, 1.8f, 1);
                    pen.Oval(36, -43, 2.4f, 2.2f, pen.Theme.Ink, 0, 0);
                });
                Curl(44, -78, 11);
                pen.Flat(Ellipse(53, -69, 1.7f, 2.1f), pen.Theme.Ink);
                Curl(24, -54, 14);
                Curl(-6, 8, 5);
                Curl(8, 12, 6);
                Curl(52, 9, 6);
                pen.Moved(-34, 0, () => Cast.Draw(pen, new Dice(barber), Barber));
            })
            .IsPerson = true;
    }

    /// <summary>From a hedge to a landmark, and one wrong cut back again.</summary>
    public static void HedgeTower(Stage stage, float x, float y, Dice dice)
    {
        int gardener = dice.Seed();
        stage
            .Stand(x, y, 0, .3f, 2.4f, halfWidth: 80, shadow: .3f, pen =>
            {
                Tone leaves = Hex("#4f8f4a");
                pen.Moved(34, 2, () =>
                {
                    pen.Shape("M-34 4 Q-18 -30 -12 -52 H12 Q18 -30 34 4 H18 Q12 -17 0 -18 Q-12 -17 -18 4 Z", leaves, 2.3f, 6);
                    pen.Shape("M-9 -56 Q-5 -90 -3 -122 H3 Q5 -90 9 -56 Z", leaves, 2.2f, 4);
                    pen.Shape("M-17 -50 H17 V-59 H-17 Z", leaves, 2.2f, 3);
                    pen.Line("M-20 -14 q5 -5 9 0 M-10 -34 q5 -5 9 0 M4 -40 q5 -5 8 0 M14 -16 q5 -5 9 0 M-3 -74 q4 -4 7 0", pen.Lighter(leaves), 2);
                });
                foreach (var (dx, dy) in new[] { (0f, 8f), (12f, 12f), (24f, 7f), (52f, 12f) })
                    pen.Oval(dx, dy, 4, 2.8f, leaves, 1.4f, 0);
                pen.Moved(-34, 0, () => Cast.Draw(pen, new Dice(gardener), Gardener));
            })
            .IsPerson = true;
    }

    /// <summary>Without a weight, the balloons would have taken him along long ago.</summary>
    public static void Ballast(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .1f, 2, halfWidth: 44, shadow: .16f, pen =>
        {
            pen.Line("M2 -98 Q-6 -80 2 -58", "#a8703f", 3);
            pen.Offer(Holder.Tray, 2, -4, .7f, isSpare: true);
            pen.Oval(2, -57, 4.4f, 4.4f, "#a8703f", 1.7f, 0);
        });

    /// <summary>Behind the flowers of a vase, so high above its foot: what is upside down there may pass for two of them.</summary>
    public static void OddFlower(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .05f, 2, halfWidth: 44, shadow: 0, pen =>
            pen.Moved(4, -68, 1, 172, false, () => pen.Offer(Holder.Hands, 0, 0, .62f, isSpare: true))
        );

    /// <summary>The fourth in the race has left the house at home.</summary>
    public static void Slug(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .14f, .7f, halfWidth: 40, shadow: .14f, pen =>
        {
            pen.Line("M24 -12 L30 -29 M28 -12 L39 -26", "#d9b890", 2.8f);
            pen.Oval(30, -30, 2.6f, 2.8f, pen.Theme.Ink, 0, 0);
            pen.Oval(39, -27, 2.6f, 2.8f, pen.Theme.Ink, 0, 0);
            pen.Offer(Holder.Tray, -4, -1, .66f, isSpare: true);
            pen.Shape("M-36 2 Q-14 -9 14 -9 Q24 -19 33 -12 Q37 1 23 3 Z", "#d9b890", 2, 2);
        });

    /// <summary>Wings are for those who have no wheels.</summary>
    public static void RollingPigeon(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .16f, 1.2f, halfWidth: 44, shadow: .2f, pen =>
        {
            Tone feathers = Hex("#8f97ad");
            pen.OfferAmong(new(0, 0), .66f);
            pen.Moved(0, -17, 1.15f, 0, false, () =>
            {
                pen.Line("M-4 -8 L-6 0 h5 M4 -8 L6 0 h5", "#e0705a", 2.2f);
                pen.Shape("M-2 -14 Q-14 -34 -28 -34 Q-26 -18 -10 -10 Z", pen.Darker(Hex("#8f97ad")), 1.7f, 2);
                pen.Shape("M-26 -6 L-10 -17 Q0 -23 9 -20 Q16 -17 13 -10 Q7 -4 -4 -5 Z", feathers, 1.8f, 2);
                pen.Limb(Hex("#6f7890"), 6, Point(9, -16), Point(14, -27));
                pen.Oval(15, -29, 6, 6, "#6f7890", 1.7f, 0);
                pen.Line("M21 -29 l5 2", "#e8a050", 2.6f);
                pen.Flat(Ellipse(17, -30, 1.3f, 1.6f), SKColors.White);
                pen.Shape("M2 -14 Q-2 -38 -14 -46 Q-20 -28 -8 -12 Z", feathers, 1.8f, 2);
            });
        });

    /// <summary>The tour was sold out, so somebody goes on his own.</summary>
    public static void Tub(Stage stage, float x, float y) =>
        stage.Stand(x, y, Vessel.Water, .2f, 1, halfWidth: 60, shadow: 0, pen =>
        {
            pen.Line("M-46 4 Q0 20 46 4 M-34 13 Q0 24 36 12", SKColors.White.Fade(.8f), 2.6f);
            pen.Oval(0, -20, 36, 11, "#8a5a3c", 2.1f, 0);
            pen.OfferAmong(new(0, 0), .78f);
            pen.Shape("M-36 -20 Q-34 2 -28 6 Q0 16 28 6 Q34 2 36 -20 Q0 0 -36 -20 Z", "#c9925e", 2.2f, 5);
            pen.Line("M-17 -9 L-14 8 M0 -7 V11 M17 -9 L14 8", "#8a5a3c", 1.9f);
        });

    /// <summary>It may fly as far as it likes, as long as it comes home for supper.</summary>
    public static void LongestLead(Stage stage, float x, float y, Dice dice)
    {
        int child = dice.Seed();
        stage
            .Stand(x, y, 0, .2f, 4, halfWidth: 70, shadow: .2f, pen =>
            {
                pen.Line("M14 -44 Q40 -106 -14 -134 Q-34 -146 -30 -164", "#d8407f", 2);
                Cast.Draw(pen, new Dice(child), Child);
                pen.Oval(-30, -190, 21, 25, "#f2b53e", 2.1f, 5);
                pen.Line("M-39 -199 q2 -6 7 -8", SKColors.White.Fade(.8f), 3);
            })
            .IsPerson = true;
    }
}
