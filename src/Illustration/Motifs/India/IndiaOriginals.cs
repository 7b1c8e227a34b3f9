namespace Roamly.Illustration;

/// <summary>People whom one meets in the city of spices, and nowhere else. All are placed by points of the picture.</summary>
static class IndiaOriginals
{
    static readonly SKColor Henna = Hex("#8c2c1c");

    static SKPoint P(float x, float y) => new(x, y);

    static Wardrobe Bareheaded(Pen pen, Garment garment) =>
        pen.Theme.Wardrobe with
        {
            Women = [garment],
            Men = [garment],
            Hats = [Hat.None],
            WomensHats = null,
            Hair = [Hex("#2c222c")],
        };

    /// <summary>His hands are to be painted for the wedding. The henna has come by the bucket, and the first palm is done.</summary>
    public static void GreatHands(Tableau square)
    {
        SKColor kurta = Hex("#17907f"),
            skin = Hex("#d99a6c");
        square
            .Stand(0, 0, 2.7f, 124, .44f, pen =>
            {
                pen.Occupied(() =>
                    Cast.Draw(pen, new Dice(43), new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-8, 0), FarFoot = P(8, 0), Mood = Mood.Happy })
                    {
                        Coat = kurta,
                        Woman = false,
                        Plain = true,
                        Dress = Bareheaded(pen, Garment.Tunic) with { Skin = [skin] },
                        Before = (_, _) =>
                        {
                            pen.Shape("M-13 -75 Q-29 -72 -30 -52 L-29 -20 Q0 -11 29 -20 L30 -52 Q29 -72 13 -75 Q0 -69 -13 -75 Z", kurta, 2.2f, 7);
                            pen.Line("M0 -70 V-46 M-28 -25 Q0 -16 28 -25", "#f9cf4a", 3);
                        },
                    })
                );
                foreach (bool left in new[] { true, false })
                    pen.Moved(0, 0, 1, 0, left, () =>
                    {
                        using var arm = Trace("M25 -64 Q45 -46 56 -58 L62 -72");
                        pen.Bar(arm, kurta, 13);
                        pen.Moved(64, -76, 1, 8, false, () => Palm(pen, skin, isPainted: !left));
                    });
            })
            .IsPerson = true;
        square.Person(126, 8, Act.Paint, left: true);
        square.Stand(82, 14, .7f, 26, .16f, pen =>
        {
            pen.Shape("M-17 -26 Q-15 2 0 3 Q15 2 17 -26 Z", "#eab840", 2, 4);
            pen.Oval(0, -26, 17, 5.4f, Henna, 1.8f, 0);
        });
        square.Person(-122, 16, Act.Wave, size: .74f);
    }

    /// <summary>An open hand, larger than a head. The origin is its wrist.</summary>
    static void Palm(Pen pen, SKColor skin, bool isPainted)
    {
        foreach (var (x, high, turn) in new[] { (-17f, 33f, -15f), (-6f, 40f, -5f), (6f, 38f, 5f), (17f, 29f, 15f) })
            pen.Moved(x, -32, 1, turn, false, () =>
            {
                pen.Rect(-6.5f, -high, 13, high + 8, skin, 6.5f, 2, 3);
                if (isPainted)
                    pen.Line($"M-4 {-high + 11} H4 M-4 {-high + 16} H4", Henna, 2.6f);
            });
        pen.Moved(-20, -16, 1, -52, false, () => pen.Rect(-7, -27, 14, 34, skin, 7, 2, 3));
        // Whatever he is given to hold disappears in there.
        if (!isPainted)
            pen.OfferHanging(new(1, -25), .56f);
        pen.Shape("M-24 -34 Q-27 -6 -11 2 Q0 6 11 2 Q27 -6 24 -34 Q0 -42 -24 -34 Z", skin, 2, 5);
        pen.Line("M-10 -3 H10", Henna, 3);
        if (!isPainted)
            return;
        pen.Oval(0, -21, 11, 11, skin, 0, 0);
        for (int i = 0; i < 8; i++)
            pen.Moved(0, -21, 1, i * 45, false, () => pen.Flat(Ellipse(0, -11, 2.8f, 3.6f), Henna));
        pen.Flat(Ellipse(0, -21, 4.6f, 4.6f), Henna);
    }

    /// <summary>Her plait is so long that the children skip over it. She has not noticed yet.</summary>
    public static void SkippingPlait(Tableau lane)
    {
        SKColor hair = Hex("#66465a"),
            sari = Hex("#e8327a");
        lane.Stand(0, 0, 3.5f, 190, 0, pen =>
        {
            pen.Occupied(() =>
            {
                pen.Moved(-118, 0, () =>
                    Cast.Draw(pen, new Dice(4), new(Poses.For(Act.Read, new Dice(0), away: false) with { Mood = Mood.Happy })
                    {
                        Size = 1.06f,
                        Coat = sari,
                        Woman = true,
                        Plain = true,
                        Dress = Bareheaded(pen, Garment.Sari),
                    }, toLeft: true)
                );
                pen.Moved(118, 12, () =>
                    Cast.Draw(pen, new Dice(9), new(new(P(16, 4), P(19, -2)) { Turned = Turned.Side, Lean = -9, NearFoot = P(-4, 0), FarFoot = P(12, 0), Mood = Mood.Laughing })
                    {
                        Size = .78f,
                        Coat = Hex("#2f86d0"),
                        Plain = true,
                        Dress = Bareheaded(pen, Garment.Tunic),
                    }, toLeft: true)
                );
                pen.Flat(Ellipse(14, 4, 22, 7), pen.Theme.ShadowColour.Fade(.3f));
                pen.Moved(14, -17, () =>
                    Cast.Draw(pen, new Dice(14), new(Poses.HandsUp with { NearFoot = P(-11, -9), FarFoot = P(11, -6), Mood = Mood.Laughing })
                    {
                        Size = .76f,
                        Coat = Hex("#f59a1e"),
                        Plain = true,
                        Dress = Bareheaded(pen, Garment.Tunic),
                    })
                );
            });
            pen.OfferHanging(new(-30, -139), .56f);
            Plait(pen, "M-103 -98 C-96 -150 -56 -196 12 -192 C80 -188 110 -140 102 -54", hair);
            pen.Line("M58 -204 q22 6 34 20 M-74 -186 q-14 10 -20 24", "#8a6a80", 2.2f);
        }).IsPerson = true;
    }

    /// <summary>Three strands, marigolds between them, and a tassel at the end.</summary>
    static void Plait(Pen pen, string svg, SKColor hair)
    {
        const float step = 10;
        using var way = Trace(svg);
        using var measure = new SKPathMeasure(way);
        pen.Stroke(way, pen.InkFor(hair), 13, exact: true);
        int count = (int)(measure.Length / step);
        for (int i = 0; i <= count; i++)
            if (measure.GetPositionAndTangent(i * step, out var at, out var along))
            {
                float side = i % 2 == 0 ? 1 : -1,
                    turn = MathF.Atan2(along.Y, along.X) * 180 / MathF.PI;
                pen.Moved(at.X, at.Y, 1, turn, false, () =>
                    pen.Moved(0, side * 3.4f, 1, side * -34, false, () => pen.Oval(0, 0, 10, 5.4f, hair, 1.9f, 1.5f))
                );
                if (i % 8 == 4)
                    for (int petal = 0; petal < 3; petal++)
                        pen.Oval(at.X, at.Y, 7 - petal * 2.4f, 7 - petal * 2.4f, petal == 1 ? "#ffd23c" : "#f7901e", 1.2f, 0);
            }
        if (measure.GetPositionAndTangent(measure.Length, out var end, out _))
            pen.Shape($"M{end.X - 5} {end.Y - 4} h10 l5 24 q-10 5 -20 0 Z", "#c8283c", 1.8f, 2);
    }

    /// <summary>The yoga teacher has shown them the knot. How one gets out of it stands on the next page.</summary>
    public static void Knot(Tableau corner)
    {
        SKColor shirt = Hex("#e8503f"),
            trousers = Hex("#f7c52e");
        corner
            .Stand(0, 0, 2, 78, .4f, pen =>
                pen.Occupied(() =>
                {
                    pen.Fill(Ellipse(0, -1, 58, 15), "#2f8f86", 2.1f, 3);
                    Cast.Draw(pen, new Dice(25), new(new(P(-4, 14), P(4, 14)) { Turned = Turned.Front, Hip = 13, NearFoot = P(-3, 0), FarFoot = P(3, 0), Mood = Mood.Glancing })
                    {
                        Size = 1.06f,
                        Coat = shirt,
                        Woman = false,
                        Plain = true,
                        Dress = Bareheaded(pen, Garment.Shirt) with { Trousers = [trousers] },
                        Behind = (_, look) =>
                        {
                            foreach (bool left in new[] { true, false })
                                pen.Moved(0, 0, 1, 0, left, () =>
                                {
                                    using var leg = Trace("M8 -12 C54 -4 66 -38 50 -66 C40 -84 12 -90 -12 -104");
                                    pen.Bar(leg, trousers, 13);
                                    pen.Moved(-18, -108, 1, 30, false, () =>
                                    {
                                        pen.Oval(-4, 0, 11, 6.4f, look.Skin, 1.9f, 2);
                                        foreach (float toe in new[] { -5f, 0, 5 })
                                            pen.Oval(-14, toe, 2.7f, 2.7f, look.Skin, 1.3f, 0);
                                    });
                                });
                        },
                        Before = (_, look) =>
                        {
                            pen.Shape("M-19 -16 Q-29 0 0 3 Q29 0 19 -16 Q0 -24 -19 -16 Z", trousers, 2, 4);
                            foreach (bool left in new[] { true, false })
                                pen.Moved(0, 0, 1, 0, left, () =>
                                {
                                    using var arm = Trace("M-11 -38 Q12 -14 36 -16 Q58 -20 58 -42");
                                    pen.Bar(arm, shirt, 9.5f);
                                    pen.Oval(57, -47, 6, 6, look.Skin, 1.7f, 1);
                                });
                        },
                    });
                })
            )
            .IsPerson = true;
        corner.Person(104, 30, Act.Read, left: true);
    }

    /// <summary>As round as his sweets, and he rolls like them. The tray has never tipped over.</summary>
    public static void RollingSeller(Tableau road)
    {
        SKColor kurta = Hex("#f59a1e"),
            sash = Hex("#c8283c");
        road.Stand(0, 0, 3, 110, .5f, pen =>
        {
            pen.Occupied(() =>
            {
                pen.Moved(0, -50, 1, 48, false, () =>
                {
                    foreach (float x in new[] { -15f, 15 })
                        pen.Oval(x, 50, 8, 9, "#6a4630", 1.9f, 2);
                    using var ball = Ellipse(0, 0, 50, 50);
                    pen.Fill(ball, kurta, 0, 9);
                    pen.Inside(ball, () =>
                    {
                        pen.Line("M-54 8 Q0 34 54 8", sash, 12);
                        pen.Line("M0 -50 V-2", "#fff2d8", 3);
                    });
                    foreach (float y in new[] { -22f, -9, 4 })
                        pen.Oval(0, y, 3.2f, 3.2f, "#fff2d8", 1.4f, 0);
                    pen.Outline(ball, kurta, 2.3f);
                    // Of him, only the head is seen.
                    pen.Inside(Ellipse(0, -58.5f, 25, 19), () => pen.Moved(0, 38, () =>
                        Cast.Draw(pen, new Dice(57), new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, Mood = Mood.Laughing })
                        {
                            Coat = kurta,
                            Woman = false,
                            Plain = true,
                            Dress = Bareheaded(pen, Garment.Tunic),
                        })
                    ));
                });
            });
                using var arm = Trace("M-20 -70 Q-40 -92 -17 -112");
                pen.Bar(arm, kurta, 11);
                pen.Moved(-14, -127, () => Sweets(pen));
                pen.Oval(-14, -118, 8, 7, "#8a5436", 1.8f, 1);
        }).IsPerson = true;
        road.Person(-84, 14, Act.Push, size: .74f);
    }

    /// <summary>A tray of them. The origin is the middle of its floor.</summary>
    static void Sweets(Pen pen)
    {
        void Row(float y, params float[] all)
        {
            foreach (float x in all)
                pen.Oval(x, y, 9.4f, 9.2f, "#f7a83a", 1.8f, 2.5f);
        }
        Row(-24, -13, 5);
        pen.OfferAmong(new(15, -3), .56f);
        Row(-9, -22, -4, 14);
        pen.Shape("M-40 -4 H40 Q36 5 26 5 H-26 Q-36 5 -40 -4 Z", "#eab840", 2, 2);
    }

    /// <summary>One sari for all four. The tailor has begun at the eldest, and does not see its end yet.</summary>
    public static void EndlessSari(Tableau meadow)
    {
        meadow.Stand(0, 0, 2.5f, 170, .4f, pen =>
        {
            SKColor silk = Hex("#f7c52e"),
                border = Hex("#7a3fb0");
            pen.Occupied(() =>
            {
                foreach (var (x, size) in new[] { (-62f, 1.16f), (-20f, .93f), (14f, .73f), (41f, .56f) })
                    pen.Moved(x, 0, () =>
                        Characters.Sister(
                            pen,
                            size,
                            new(P(-4, 24), P(4, 24)) { Turned = Turned.Front, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Happy },
                            Garment.Dress,
                            _ => { }
                        )
                    );
            });
            pen.OfferHanging(new(73, -12), .56f);
            void Silk(string svg, string edges)
            {
                using var cloth = Trace(svg);
                pen.Fill(cloth, silk, 0, 5);
                pen.Inside(cloth, () => pen.Line(edges, border, 5));
                pen.Outline(cloth, silk, 2.1f);
            }
            // Around each of them, and on to whoever measures it.
            Silk(
                "M-86 -59 Q-62 -50 -40 -62 Q-37 -54 -37 -49 Q-20 -40 -2 -50 L0 -38 Q14 -31 28 -40 L30 -30 Q41 -25 54 -31 Q92 -2 140 -62 "
                    + "L144 -40 Q104 8 55 -11 Q41 -4 28 -12 Q14 -6 -1 -16 Q-20 -8 -39 -20 Q-62 -10 -88 -22 Z",
                "M-88 -24 Q-62 -12 -39 -22 Q-20 -10 -1 -18 Q14 -8 28 -14 Q41 -6 55 -13 Q104 6 144 -42"
            );
            pen.Line("M84 -14 v8 M97 -14 v9 M110 -20 l3 9 M122 -30 l5 9", "#fffaf0", 2.4f);
            pen.Line("M-38 -46 Q-34 -34 -38 -26 M1 -36 Q4 -28 0 -22 M29 -30 Q32 -24 28 -18", pen.Darker(silk), 2.2f);
            // Its beginning hangs over her shoulder.
            Silk("M-88 -42 Q-66 -58 -56 -84 L-38 -80 Q-44 -44 -84 -22 Z", "M-84 -24 Q-46 -44 -40 -80");
        }).IsPerson = true;
        meadow.Person(160, 4, Act.Pull, left: true);
        meadow.Stand(206, 14, .8f, 46, .3f, pen =>
        {
            for (int i = 0; i < 4; i++)
                pen.Moved(i % 2 * 5 - 2, -i * 9, () =>
                {
                    pen.Shape("M-36 -9 Q-42 2 -32 3 H32 Q42 2 36 -9 Q0 -14 -36 -9 Z", "#f7c52e", 2, 2);
                    pen.Line("M-32 -1 H32", "#7a3fb0", 3);
                });
        });
    }
}
