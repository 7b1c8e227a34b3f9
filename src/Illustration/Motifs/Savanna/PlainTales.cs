namespace Roamly.Illustration;

/// <summary>Small stories on open ground, between the herds.</summary>
static class PlainTales
{
    /// <summary>Nobody is faster, and here that is exactly the trouble: the sign shows a tortoise.</summary>
    public static void SpeedTrap(Tableau plain)
    {
        plain.Ground(pen =>
        {
            // He has braked with all four feet.
            pen.Line("M-250 -26 Q-150 -30 -52 -2 M-246 -14 Q-150 -18 -58 8", Hex("#a8643c").Fade(.6f), 5);
        });
        plain.Stand(-62, -14, 1, 60, 0, pen =>
        {
            // The dust rises behind him, and rolls on.
            pen.Flat(Trace("M-62 2 Q-72 -12 -56 -18 Q-54 -34 -36 -30 Q-26 -48 -6 -38 Q14 -44 18 -24 Q34 -18 26 2 Z"), Hex("#fff0cc").Fade(.62f));
            pen.Line("M-54 -18 q-2 -16 16 -14 q10 4 4 11 q-7 3 -7 -4 M-30 -36 q8 -16 26 -6 q8 10 -2 15 q-8 0 -6 -7", "#b98850", 2.2f);
            // Whoever stood there a moment ago.
            pen.OfferAmong(new(-22, 0), .6f);
            pen.Flat(Trace("M-78 6 Q-80 -8 -62 -7 Q-50 -20 -36 -10 Q-22 -19 -12 -8 Q4 -17 14 -7 Q32 -8 30 6 Q-20 12 -78 6 Z"), Hex("#fff0cc").Fade(.85f));
            pen.Line("M-96 2 h20 q14 -2 10 -10 q-7 -6 -10 1 M-58 5 h30 q14 -3 9 -11 q-8 -5 -10 2 M-16 6 h22 q12 -4 6 -11 q-8 -3 -8 4", "#b98850", 2.2f);
        });
        plain.Stand(66, -34, 2.2f, 36, .2f, Limit);
        plain.Stand(0, 0, 1.7f, 54, .34f, Cheetah);
        var ranger = new Role(
            new Pose(Point(13, 9), Point(19, 1))
            {
                Nod = 6,
                Mood = Mood.Cross,
                Holds = (pen, grip) =>
                {
                    pen.Rect(grip.Near.X - 2, grip.Near.Y - 13, 17, 14, "#fffaf0", 1, 1.7f, 0);
                    pen.Line($"M{grip.Near.X + 2} {grip.Near.Y - 9} h9 M{grip.Near.X + 2} {grip.Near.Y - 5} h6", "#8a8294", 1.5f);
                    pen.Line($"M{grip.Far.X - 2} {grip.Far.Y + 2} l-5 -9", "#e2413f", 2.6f);
                },
            }
        )
        {
            Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.SunHat]) { Trousers = [Hex("#8a6a4a")] },
            Coat = Hex("#5f9a5a"),
        };
        var at = plain.At(70, 22);
        Cast.Add(plain.Stage, at.X, at.Y, 0, plain.Dice, ranger, toLeft: true);
    }

    static void Limit(Pen pen)
    {
        pen.Rod("M0 2 V-112", "#8a8294", 5);
        pen.Oval(0, -114, 27, 27, "#e2413f", 2.2f, 0);
        pen.Oval(0, -114, 19, 19, "#fffaf0", 0, 0);
        pen.Oval(12, -111, 4.4f, 4, "#6f9a4a", 1.4f, 0);
        pen.Line("M-7 -106 v4 M5 -106 v4", "#6f9a4a", 4);
        pen.Shape("M-12 -106 Q-11 -122 -1 -122 Q9 -122 10 -106 Z", "#4f7a3a", 1.6f, 2);
    }

    /// <summary>He sits, and looks at nobody.</summary>
    static void Cheetah(Pen pen)
    {
        Tone fur = Hex("#f0c264");
        var spot = Hex("#5a3a2a");
        pen.Limb(fur, 6, Point(-24, -8), Point(-48, -4), Point(-58, -22), Point(-50, -38));
        pen.Line("M-50.6 -14.4 l3.2 -2.4 M-54.6 -23.4 l4.4 -.7 M-54.3 -32 l4.2 .9", spot, 3);
        var body = Trace("M-32 0 Q-42 -34 -14 -52 Q0 -68 18 -62 Q26 -40 16 0 Q-8 7 -32 0 Z");
        pen.Fill(body, fur, 0, 6);
        pen.Inside(body, () =>
        {
            for (int i = 0; i < 15; i++)
                pen.Flat(Ellipse(-30 + i % 4 * 13 + i / 4 % 2 * 6, -52 + i / 4 * 14, 2.7f, 2.3f), spot);
            pen.Flat(Ellipse(18, -38, 9, 20), Hex("#fff0cc"));
        });
        pen.Outline(body, fur, 2.2f);
        pen.Limb(fur, 7, Point(6, -36), Point(9, -2));
        pen.Limb(fur, 7, Point(18, -38), Point(22, 0));
        pen.Oval(-16, 1, 15, 5, fur, 1.9f, 0);
        pen.Oval(-1, -89, 5, 5.4f, fur, 1.9f, 0);
        pen.Oval(18, -92, 5, 5.4f, fur, 1.9f, 0);
        pen.Oval(9, -77, 17, 15, fur, 2.2f, 3);
        foreach (var (px, py) in new[] { (-2f, -82f), (4f, -88f), (12f, -89f), (-3f, -74f) })
            pen.Flat(Ellipse(px, py, 1.9f, 1.7f), spot);
        pen.Oval(15, -70, 8, 6.4f, "#fff0cc", 1.5f, 0);
        foreach (float eye in new[] { 4f, 17f })
        {
            pen.Oval(eye, -79, 4, 4.2f, SKColors.White, 1.3f, 0);
            pen.Flat(Ellipse(eye - 1.6f, -77.6f, 1.8f, 2.2f), pen.Theme.Ink);
        }
        pen.Line("M8 -75 Q9 -70 8 -65 M20 -75 Q22 -70 20 -66", spot, 2);
        pen.Oval(16, -73, 2.8f, 2, spot, 0, 0);
        pen.Line("M11 -66 Q15 -69 19 -66", pen.Theme.Ink, 1.7f);
    }

    /// <summary>He has had one already. It did not last.</summary>
    public static void BalloonSeller(Tableau plain)
    {
        var colours = Hues("#e2413f #f6c63e #2f8fb0 #7a4fb0 #3f9a62 #ef7f3f #f58fb0");
        var shielding = new Role(
            new Pose(Point(-17, -30), Point(-14, -34))
            {
                Turned = Turned.Half,
                Arms = 1.6f,
                Lean = -9,
                NearFoot = Point(-12, 0),
                FarFoot = Point(9, 0),
                Mood = Mood.Amazed,
                Holds = (pen, grip) =>
                {
                    SKPoint[] places = [new(-34, -66), new(8, -70), new(-56, -92), new(-14, -98), new(28, -100), new(-36, -126), new(6, -130)];
                    foreach (var place in places)
                        pen.Line($"M{grip.Near.X} {grip.Near.Y} Q{grip.Near.X + place.X * .2f} {grip.Near.Y + place.Y * .5f} {grip.Near.X + place.X} {grip.Near.Y + place.Y + 18}", "#fff4e0", 1.6f);
                    for (int i = places.Length - 1; i >= 0; i--)
                    {
                        if (i == 1)
                        {
                            // One more string, for what hangs there.
                            pen.Line($"M{grip.Near.X} {grip.Near.Y} q25 -26 28 -54 q0 -12 -10 -12", "#fff4e0", 1.6f);
                            pen.OfferAmong(new(grip.Near.X + 27, grip.Near.Y - 52), .62f);
                        }
                        Balloon(pen, grip.Near.X + places[i].X, grip.Near.Y + places[i].Y, colours[i]);
                    }
                },
            }
        )
        {
            Coat = Hex("#fff2da"),
        };
        var seller = plain.At(58, 4);
        Cast.Add(plain.Stage, seller.X, seller.Y, 0, plain.Dice, shielding, toLeft: false, halfWidth: 110, height: 4.4f).Widen(20, 40, 20, 0);
        plain.Stand(-40, 12, 1.1f, 56, .3f, PricklyPear);
    }

    static void Balloon(Pen pen, float x, float y, SKColor colour)
    {
        pen.Shape($"M{x - 4} {y + 23} L{x} {y + 17} L{x + 4} {y + 23} Z", colour, 1.5f, 0);
        pen.Oval(x, y, 16.5f, 19, colour, 2, 4);
        pen.Line($"M{x - 8} {y - 6} q2 -7 8 -8", SKColors.White.Fade(.85f), 2.6f);
    }

    static void PricklyPear(Pen pen)
    {
        foreach (var (x, y, wide, high) in new[] { (-21f, -43f, 14f, 17f), (19f, -47f, 14f, 18f), (0f, -19f, 20f, 22f) })
        {
            pen.Oval(x, y, wide, high, "#6f9a52", 2.1f, 5);
            for (int i = 0; i < 9; i++)
            {
                float across = x + (i % 3 - 1) * wide * .56f,
                    down = y + (i / 3 - 1) * high * .56f;
                pen.Line($"M{across - 3} {down - 3} l3 4 l3 -4", "#fff0d8", 1.7f);
            }
        }
        foreach (var (x, y) in new[] { (12f, -66f), (24f, -66f), (33f, -56f) })
            pen.Oval(x, y, 4.4f, 5.4f, "#ee8a94", 1.5f, 1);
        // What is left of the first balloon.
        pen.Line("M-38 -58 Q-56 -40 -48 -8", "#fff4e0", 1.8f);
        pen.Shape("M-34 -58 Q-24 -76 -4 -75 Q12 -70 16 -48 L9 -55 L8 -40 L0 -51 L-5 -37 L-11 -51 Q-24 -50 -34 -58 Z", "#e2413f", 1.8f, 3);
        pen.Shape("M-33 -59 L-42 -63 L-40 -52 Z", "#e2413f", 1.6f, 0);
    }

    /// <summary>He has taken the engine apart and put it together again. One part is left, and he has not told the pilot.</summary>
    public static void Mechanic(Tableau runway)
    {
        var puzzled = new Role(
            new Pose(Point(25, -5), Point(9, 24))
            {
                Arms = 1.3f,
                Mood = Mood.Amazed,
                Offers = (pen, grip) => pen.OfferAmong(new(grip.Near.X - 2, grip.Near.Y + 17), .6f),
            }
        )
        {
            Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.Cap]) { Trousers = [Hex("#e8963c")] },
            Coat = Hex("#f2a53e"),
            Plain = true,
        };
        var at = runway.At(0, 0);
        Cast.Add(runway.Stage, at.X, at.Y, 0, runway.Dice, puzzled, toLeft: true);
        runway.Stand(-54, 12, .6f, 30, .2f, pen =>
        {
            pen.Line("M-16 -24 Q0 -42 16 -24", "#5a4a48", 4);
            pen.Rect(-25, -25, 50, 26, "#e2413f", 3, 2.1f, 4);
            pen.Line("M-25 -15 H25", "#8a2f34", 2.4f);
            pen.Rect(-5, -19, 10, 8, "#f6c63e", 1, 1.6f, 0);
        });
        runway.Stand(-92, 0, .3f, 16, .1f, pen =>
        {
            // What is left over.
            pen.Oval(0, -7, 11, 9, "#c8c4d0", 2, 2);
            pen.Oval(0, -7, 4, 3.4f, "#5a4a58", 1.5f, 0);
        });
    }
}
