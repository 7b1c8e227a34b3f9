namespace Roamly.Illustration;

/// <summary>People whom only this town has. Their cheese, their dykes and their canals have made them what they are.</summary>
static class CanalOriginals
{
    static readonly Wardrobe Grey = new([Garment.Dress], [Garment.Shirt], [Hat.None]) { Hair = Hues("#f0ece8 #dcd8d8") };

    /// <summary>
    /// She sees over the load from her cushions, and the street is not long enough for her boat. The first point is on the deck, the other one
    /// is the rudder.
    /// </summary>
    public static void Skipper(Pen pen, SKPoint deck, SKPoint rudder) =>
        pen.Moved(deck.X, deck.Y, () =>
        {
            pen.OfferAmong(new(-38, 0), .68f);
            float top = 0;
            foreach (var (aside, wide, high, colour) in new[]
            {
                (0f, 31f, 15f, "#2f6fa8"),
                (3f, 27f, 14f, "#f2bc3c"),
                (-3f, 28f, 15f, "#d8434a"),
                (2f, 25f, 13f, "#fff2d8"),
                (-2f, 26f, 14f, "#3f8a74"),
                (1f, 23f, 13f, "#c86a9a"),
            })
            {
                pen.Shape(
                    $"M{aside - wide} {top - high} Q{aside} {top - high - 5} {aside + wide} {top - high} Q{aside + wide - 5} {top - high / 2} {aside + wide} {top} Q{aside} {top + 4} {aside - wide} {top} Q{aside - wide + 5} {top - high / 2} {aside - wide} {top - high} Z",
                    colour,
                    2,
                    4
                );
                top -= high;
            }
            pen.Rod($"M{rudder.X - deck.X} {rudder.Y - deck.Y} L{rudder.X - deck.X} {rudder.Y - deck.Y - 40} Q30 {top - 16} 13 {top - 17}", "#a8734a", 4);
            pen.Moved(0, top + 2, () =>
                pen.Occupied(() =>
                    Cast.Draw(pen, new Dice(61), new(new(Point(-19, 19), Point(16, 2)) { Hip = 10, NearFoot = Point(27, 3), FarFoot = Point(30, -2), Nod = -6, Mood = Mood.Shouting })
                    {
                        Size = .62f,
                        Coat = Hex("#2f4a7a"),
                        Woman = true,
                        Plain = true,
                        Dress = Grey with { Hats = [Hat.Captain], WomensHats = [Hat.Captain] },
                    }, toLeft: true)
                )
            );
        });

    /// <summary>Her orders reach him on Thursdays.</summary>
    public static void Lookout(Pen pen) =>
        Cast.Draw(pen, new Dice(64), new(new(Point(-6, 24), Point(18, -17)) { Arms = 1.1f, Lean = 7, Nod = -4, Mood = Mood.Wondering })
        {
            Size = 1.08f,
            Coat = Hex("#2f4a7a"),
            Woman = false,
            Plain = true,
            Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.Beanie]),
        });

    /// <summary>The inspector knocks at every cheese. This one says "Come in".</summary>
    public static void LargestCheese(Pen pen)
    {
        var rind = Hex("#f4c23c");
        pen.Moved(-18, 0, () =>
        {
            pen.Flat(Ellipse(2, 2, 60, 14), pen.Theme.ShadowColour.Fade(.25f));
            pen.Occupied(() =>
                Cast.Draw(pen, new Dice(71), new(new(Point(-9, 20), Point(9, 20)) { Turned = Turned.Front, Hip = 24, NearFoot = Point(-17, 2), FarFoot = Point(17, 2), Nod = 9, Mood = Mood.Sleepy })
                {
                    Size = 1.1f,
                    Coat = rind,
                    Woman = false,
                    Plain = true,
                    Dress = WorkClothes.Porter,
                    Before = (_, look) =>
                    {
                        foreach (int side in new[] { -1, 1 })
                            pen.Oval(side * 25, 3, 11, 7, "#e3ad62", 2, 2);
                        pen.Oval(0, -29, 53, 33, rind, 2.4f, 9);
                        pen.Line("M-42 -38 Q-36 -49 -22 -54", pen.Lighter(rind, .7f), 5);
                        pen.Line("M-12 -58 Q0 -51 12 -58", "#d8434a", 5);
                        foreach (int side in new[] { -1, 1 })
                        {
                            using var arm = Trace($"M{side * 37} -47 Q{side * 47} -33 {side * 30} -28 L{side * 11} -26");
                            pen.Bar(arm, "#fffaf0", 10);
                            pen.Oval(side * 7, -26, 5.4f, 5.2f, look.Skin, 1.7f, 1);
                        }
                    },
                })
            );
        });
        // On his belly, where he holds it in his sleep.
        pen.Offer(Holder.Hands, -18, -28, isSpare: true);
        pen.Moved(70, 4, () =>
            Cast.Draw(pen, new Dice(74), new(new(Point(26, 10), Point(17, -15)) { Turned = Turned.Side, Hip = 40, Lean = 28, Nod = -8, NearFoot = Point(-10, 0), FarFoot = Point(8, 0), Mood = Mood.Amazed })
            {
                Coat = Hex("#fffaf0"),
                Woman = true,
                Plain = true,
                Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]),
            }, toLeft: true)
        );
        pen.Line("M17 -44 l-9 -1 M18 -51 l-8 -6", pen.Theme.Ink, 2.4f);
    }

    /// <summary>He measures the canals on foot, and his trousers stay dry. The origin is the surface of the water.</summary>
    public static void DykeWarden(Pen pen)
    {
        const float longer = 112;
        SKColor trousers = Hex("#d9603a"),
            boots = Hex("#f2bc3c");
        Duckling(pen, 30, -18);
        Duckling(pen, 13, -10);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Shape($"M{side * 35 - 11} -36 H{side * 35 + 11} L{side * 36 + 12} 0 Q{side * 36} 6 {side * 36 - 12} 0 Z", boots, 2.1f, 4);
            pen.Line($"M{side * 36 - 24} 2 Q{side * 36} 12 {side * 36 + 24} 2", SKColors.White.Fade(.9f), 3.2f);
        }
        pen.Moved(0, -longer, () =>
            pen.Occupied(() =>
                Cast.Draw(pen, new Dice(83), new(new(Point(-13, 26), Point(27, 3)) { Turned = Turned.Front, NearFoot = Point(-5, 0), FarFoot = Point(5, 0), Nod = 6, Mood = Mood.Proud })
                {
                    Coat = Hex("#2f5f7a"),
                    Woman = false,
                    Plain = true,
                    Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.Boater]),
                    Before = (_, look) =>
                    {
                        using var legs = Trace($"M-13 -47 H13 Q17 10 46 {longer - 34} L27 {longer - 31} Q6 20 0 -18 Q-6 20 -27 {longer - 31} L-46 {longer - 34} Q-17 10 -13 -47 Z");
                        pen.Fill(legs, trousers, 2.2f, 5);
                        pen.Line($"M-7 -40 Q-11 14 -36 {longer - 34} M7 -40 Q11 14 36 {longer - 34}", pen.Theme.Cream, 3);
                        pen.Shape("M-13 -50 H13 V-43 H-13 Z", "#5a4038", 1.7f, 0);
                        // His measure.
                        pen.Rod($"M27 -104 L60 {longer + 8}", "#fffaf0", 5);
                        for (int i = 0; i < 9; i++)
                            pen.Line($"M{28 + i * 3.5f} {-98 + i * 24} l1.7 11", "#d8434a", 5);
                        pen.Oval(33, -65, 5.2f, 5.2f, look.Skin, 1.7f, 1);
                    },
                })
            )
        );
        Duckling(pen, -5, -1);
        Duckling(pen, -23, 9);
        pen.Moved(-56, 20, 1, 0, true, () =>
        {
            pen.Line("M-30 4 Q-4 13 30 3", SKColors.White.Fade(.85f), 2.8f);
            pen.Shape("M-22 -6 Q-26 -18 -14 -14 Q2 -20 14 -8 Q14 3 -2 3 Q-18 3 -22 -6 Z", "#a98262", 1.9f, 4);
            pen.Shape("M-12 -9 Q0 -15 9 -6 Q-2 0 -12 -9 Z", "#8a6a50", 1.4f, 0);
            pen.Oval(15, -17, 8, 7.4f, "#b08a68", 1.8f, 2);
            pen.Shape("M21 -18 l10 3 l-10 3 Z", "#f2a83c", 1.4f, 0);
            pen.Flat(Ellipse(17, -19, 1.5f, 1.7f), pen.Theme.Ink);
        });
    }

    /// <summary>It swims to the left.</summary>
    static void Duckling(Pen pen, float x, float y) => pen.Moved(x, y, 1, 0, true, () =>
    {
        pen.Line("M-10 4 q9 5 20 0", SKColors.White.Fade(.8f), 2);
        pen.Oval(0, -2, 8, 5.6f, "#f6d25a", 1.6f, 1.5f);
        pen.Oval(6, -10, 5.2f, 5, "#f6d25a", 1.5f, 1);
        pen.Line("M11 -10 h4", "#f08a2e", 2.6f);
        pen.Flat(Ellipse(7.4f, -11, 1.1f, 1.3f), pen.Theme.Ink);
    });

    /// <summary>The wind has got beneath her Sunday bonnet. Her granddaughter holds her down.</summary>
    public static void FlyingBonnet(Pen pen)
    {
        const float up = 50;
        SKColor dress = Hex("#2f5f8a"),
            lace = Hex("#fffdf6");
        // Between the wings, behind the cap.
        pen.OfferAmong(new(-13, -164), .68f);
        pen.Moved(-4, -up, 1, -5, false, () =>
            pen.Occupied(() =>
                Cast.Draw(pen, new Dice(91), new(new(Point(-19, 12), Point(19, 12)) { Turned = Turned.Front, NearFoot = Point(-9, 1), FarFoot = Point(8, -5), Mood = Mood.Laughing })
                {
                    Coat = dress,
                    Woman = true,
                    Plain = true,
                    Dress = Grey,
                    Behind = (_, _) =>
                    {
                        foreach (bool left in new[] { false, true })
                            pen.Moved(0, -18, .84f, 0, left, () =>
                            {
                                pen.Shape("M4 -112 Q34 -128 62 -122 Q84 -118 94 -136 Q98 -106 74 -94 Q44 -84 12 -88 Z", lace, 2.2f, 5);
                                pen.Line("M18 -104 Q48 -114 82 -112 M16 -96 Q46 -100 72 -100", "#b9c4d8", 2);
                            });
                    },
                    Before = (_, look) =>
                    {
                        pen.Shape("M-14 -44 Q0 -40 14 -44 L24 -12 Q0 -4 -24 -12 Z", "#fff6e6", 2, 3);
                        pen.Line("M-21 -19 Q0 -12 21 -19", "#d8434a", 3.4f);
                        pen.Shape("M-19 -92 Q-24 -121 0 -127 Q24 -121 19 -92 Q14 -106 0 -107 Q-14 -106 -19 -92 Z", lace, 2.1f, 4);
                        pen.Line("M-14 -104 Q0 -116 14 -104", "#b9c4d8", 2);
                    },
                })
            )
        );
        pen.Moved(30, 8, () =>
            Cast.Draw(pen, new Dice(94), new(new(Point(-11, -42), Point(9, -43)) { Arms = 1.75f, Turned = Turned.Front, Hip = 40, NearFoot = Point(-9, 0), FarFoot = Point(9, 0), Mood = Mood.Shouting })
            {
                Size = .68f,
                Coat = Hex("#d8434a"),
                Woman = true,
                Plain = true,
            })
        );
    }

    /// <summary>The youngest steers. The others have agreed not to look.</summary>
    public static void SistersOnWheels(Pen pen)
    {
        const string tubes = "M-92 -17 L-84 -36 H84 L92 -17 M-92 -17 L-58 -19 H56 L84 -36 M-70 -36 L-58 -19 L-32 -36 L-18 -19 L4 -36 L18 -19 L38 -36 L50 -19";
        var paint = Hex("#2f8f7a");
        pen.OfferAmong(new(-104, -32), .62f);
        pen.Flat(Ellipse(14, 2, 112, 9), pen.Theme.ShadowColour.Fade(.3f));
        foreach (float x in new[] { -92f, 92f })
        {
            pen.Stroke(Ellipse(x, -17, 16, 16), pen.Theme.Ink, 4.4f, exact: true);
            pen.Line($"M{x - 11} -28 l22 22 M{x + 11} -28 l-22 22", Hex("#b8b8c4").Fade(.9f), 1.1f);
        }
        void Frame()
        {
            pen.Line(tubes, pen.InkFor(paint), 6.6f);
            pen.Line(tubes, paint, 3.8f);
        }
        Frame();
        pen.Line("M-114 -35 H-86 M84 -36 L78 -58 Q70 -62 66 -60", pen.Theme.Ink, 3.4f);
        foreach (var (x, size, last) in new[] { (-72f, 1.06f, false), (-30f, .9f, false), (6f, .74f, false), (40f, .62f, true) })
        {
            pen.Line($"M{x} -36 V-44", pen.Theme.Ink, 4);
            pen.Shape($"M{x - 13} -47 H{x + 9} Q{x + 6} -41 {x - 4} -41 Q{x - 13} -41 {x - 13} -47 Z", "#8a5a3a", 1.7f, 0);
            if (!last)
                pen.Line($"M{x + 20 * size} -36 L{x + 25 * size} {-38 - 22 * size} h6", pen.Theme.Ink, 3);
            pen.Moved(x, -48 + 20 * size, () => pen.Occupied(() =>
                Characters.Sister(pen, size, new(Point(25, 12), Point(27, 10))
                {
                    Turned = Turned.Side,
                    Hip = 20,
                    Lean = 8,
                    NearFoot = Point(16, 11),
                    FarFoot = Point(2, 17),
                    Mood = last ? Mood.Proud : Mood.Happy,
                }, Garment.Dress, _ => { }, bow: new(5, -84))
            ));
        }
        pen.Offer(Holder.Basket, 98, -40);
        pen.Shape("M84 -52 H112 L108 -33 H88 Z", "#c9965a", 1.9f, 2);
        pen.Line("M87 -45 H109 M88 -39 H108", "#a8743e", 1.6f);
    }
}
