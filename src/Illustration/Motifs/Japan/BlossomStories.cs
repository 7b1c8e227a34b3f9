namespace Roamly.Illustration;

/// <summary>Small events between the temple and the train.</summary>
static class BlossomStories
{
    /// <summary>One champion, seven children, and a plank that does not care who is stronger.</summary>
    public static void Seesaw(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - 2, x + 2.3f, y + 1.2f);
        stage.Plot.Mark(x - 2.2f, y, x + 1.4f, y + 3);
        var children = Enumerable.Range(0, 7).Select(_ => dice.Seed()).ToArray();
        int champion = dice.Seed();
        var wrestler = new Role(
            new Pose(Point(10, 16), Point(18, 16))
            {
                Hip = 22,
                NearFoot = Point(20, 2),
                FarFoot = Point(24, -2),
            }
        )
        {
            Woman = false,
            Bathing = true,
            Before = (pen, look) =>
            {
                pen.Oval(2, -28, 30, 22, look.Skin, 2.3f, 6);
                pen.Shape("M-25 -18 Q2 -2 31 -18 L30 -8 Q2 6 -24 -8 Z", "#4f5f9a", 2, 3);
                pen.Oval(7, -24, 2.2f, 2.2f, pen.Darker(look.Skin, 1.4f), 0, 0);
                pen.Limb(look.Skin, 10, Point(-14, -42), Point(-22, -26), Point(0, -20));
                pen.Oval(-2, -88, 7, 5.5f, "#2a2430", 1.8f, 0);
            },
        };
        stage
            .Stand(x, y, 0, .7f, 3, halfWidth: 170, shadow: .5f, pen =>
            {
                pen.Shape("M-20 4 L0 -40 L20 4 Z", "#a8683f", 2.2f, 5);
                pen.OfferAmong(new(1, -44), .6f);
                for (int i = 0; i < 7; i++)
                    pen.Moved(30 + i * 17, -50 - i * 5.4f - (i % 2 == 0 ? 0 : 4), () =>
                        People.Draw(pen, new Dice(children[i]), i == 6 ? Act.Cheer : Act.Sit, .62f, toLeft: true)
                    );
                pen.Rod("M-150 2 L150 -86", "#d9a05c", 8);
                pen.Moved(-112, -8, () => Cast.Draw(pen, new Dice(champion), wrestler));
            })
            .Widen(10, 40, 10, 6);
        People.Add(stage, x + 1.2f, y + .9f, 0, dice, Act.Phone, 1, away: true);
        stage.Offer(x - .3f, y - .5f, 0);
    }

    /// <summary>Whoever catches the noodles may eat them. The cat stands at the end.</summary>
    public static void FlowingNoodles(Stage stage, float x, float y, Dice dice)
    {
        const float length = 3.6f;
        stage.Plot.Mark(x - 1, y - .5f, x + 1.2f, y + length + 1.2f);
        People.Add(stage, x - .5f, y - .25f, 0, dice, Act.Basket, 1, toLeft: true);
        for (int i = 0; i < 4; i++)
            People.Add(
                stage,
                x - .55f,
                y + .55f + i * .75f,
                0,
                dice,
                dice.Pick(Act.Eat, Act.Point, Act.Talk),
                i == 2 ? .76f : 1,
                toLeft: false
            );
        stage
            .Add(x - .1f, y, 0, x + .1f, y + length, 1.5f, margin: 20, pen =>
            {
                SKPoint from = pen.At(x, y, 1.35f),
                    to = pen.At(x, y + length, .62f);
                foreach (float share in new[] { .03f, .5f, .94f })
                {
                    var top = Between(from, to, share);
                    var foot = pen.At(x, y + length * share);
                    pen.Limb("#8aa04a", 4, foot + new SKPoint(-9, 0), top);
                    pen.Limb("#8aa04a", 4, foot + new SKPoint(9, 4), top);
                }
                pen.Limb("#a8bf5a", 17, from, to);
                pen.Stroke(OpenLine(from, to), "#bfe6ec", 8, exact: true);
                for (int i = 0; i < 5; i++)
                {
                    var at = Between(from, to, .12f + i * .18f);
                    pen.Line(
                        $"M{at.X + 8} {at.Y - 7} q-6 1 -7 6 t-8 5 M{at.X + 10} {at.Y - 3} q-6 1 -7 6 t-8 5",
                        "#fffaf0",
                        2.6f
                    );
                }
                pen.OfferAmong(Between(from, to, .64f) + new SKPoint(0, -2), .56f);
            })
            .Widen(10, 0, 10, 10);
        stage.Stand(x + .1f, y + length + .5f, 0, .2f, 1, halfWidth: 44, shadow: .22f, pen =>
        {
            pen.Moved(44, 2, 1.15f, 0, false, () =>
            {
                Tone fur = Hex("#e8a04e");
                pen.Limb(fur, 5, Point(10, -4), Point(24, -6), Point(24, -20));
                pen.Shape("M-13 0 Q-16 -24 0 -30 Q15 -24 14 0 Q0 5 -13 0 Z", fur, 2, 4);
                pen.Shape("M-12 -34 L-13 -52 L-5 -46 H5 L13 -52 L13 -34 Q0 -24 -12 -34 Z", fur, 2, 3);
                pen.Line("M-8 -39 q3 -4 5 0 M3 -39 q3 -4 5 0", pen.Theme.Ink, 1.8f);
                // One paw is on the bowl.
                pen.Limb(fur, 5, Point(-8, -18), Point(-22, -20), Point(-33, -14));
            });
            pen.Offer(Holder.Tray, -14, -6);
            // What comes out of the pipe falls right into it.
            pen.Line("M12 -54 Q-8 -38 -14 -14 M15 -50 Q-2 -35 -8 -14 M10 -58 Q-15 -40 -20 -14", "#fffaf0", 2.6f);
            pen.Shape("M-32 -16 H4 Q2 4 -14 4 Q-30 4 -32 -16 Z", "#c8434a", 2, 4);
        }).Widen(0, 0, 30, 0);
    }

    /// <summary>The master needs one breath. The cat needed four steps.</summary>
    public static void GreatBrush(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.9f, y - 1.5f, x + 1.9f, y + 1.6f);
        stage.Ground(pen => pen.OnFloor(x - 1.6f, y - 1.1f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 192, 132, 2), "#fffdf4", 2.4f, 0);
                pen.Line("M128 92 Q96 122 62 102 Q32 78 52 46 Q76 16 112 30 Q142 46 138 72", "#3a3444", 15);
                pen.Line("M138 70 Q138 80 134 86 M126 96 l8 -6", "#3a3444", 6);
                foreach (
                    var (px, py) in new[]
                    {
                        (16f, 118f),
                        (32f, 102f),
                        (24f, 84f),
                        (42f, 72f),
                        (118f, 62f),
                        (134f, 50f),
                        (142f, 68f),
                        (160f, 54f),
                    }
                )
                {
                    pen.Flat(Ellipse(px, py, 4, 4), Hex("#3a3444"));
                    for (int toe = -1; toe < 2; toe++)
                        pen.Flat(Ellipse(px + 5, py + toe * 4, 1.8f, 1.8f), Hex("#3a3444"));
                }
            }));
        var master = new Role(
            new Pose(Point(21, 19), Point(25, 5))
            {
                Turned = Turned.Side,
                Lean = 13,
                NearFoot = Point(-10, 0),
                FarFoot = Point(9, 0),
                Holds = (pen, grip) => pen.Moved(grip.Near.X, grip.Near.Y, 1, 1, false, () =>
                    {
                        pen.Shape("M-10 38 H13 Q14 56 3 74 Q-10 56 -10 38 Z", "#3a3444", 2.1f, 3);
                        pen.Rod("M1 -44 L1 40", "#c08a52", 7);
                    }),
            }
        )
        {
            Woman = false,
        };
        Cast.Add(stage, x + .55f, y + .2f, 0, dice, master, halfWidth: 80)
            .Follow(pen => pen.OfferAmong(pen.At(x - 1.2f, y - .4f)));
        stage.Stand(x + 1.45f, y - 1.15f, 0, .16f, .7f, halfWidth: 40, shadow: .16f, pen =>
        {
            Tone fur = Hex("#f1ece4");
            pen.Limb(fur, 4.5f, Point(-14, -8), Point(-28, -14), Point(-26, -28));
            foreach (float leg in new[] { -10f, -4f, 8f, 13f })
            {
                pen.Limb(fur, 4.6f, Point(leg, -10), Point(leg, -3));
                pen.Oval(leg + 1, -2, 4, 3, "#3a3444", 0, 0);
            }
            pen.Shape("M-18 -10 Q-18 -22 0 -20 Q16 -22 17 -12 Q12 -6 0 -8 Q-14 -5 -18 -10 Z", fur, 1.9f, 3);
            pen.Shape("M9 -20 L9 -35 L15 -30 H21 L27 -35 L26 -20 Q18 -12 9 -20 Z", fur, 1.9f, 2);
            pen.Line("M13 -24 q2 -3 4 0 M20 -24 q2 -3 4 0", pen.Theme.Ink, 1.6f);
        });
        foreach (var (dx, dy) in new[] { (-1.9f, .5f), (-1.5f, 1.4f), (-.6f, 1.6f) })
            People.Add(
                stage,
                x + dx,
                y + dy,
                0,
                dice,
                dice.Pick(Act.Watch, Act.Stand),
                dy > 1.5f ? .74f : 1,
                away: dy > 1,
                toLeft: false
            );
    }

    /// <summary>They bow until one of them gets a cracker; he bows because he is polite. It may take all day.</summary>
    public static void BowingDeer(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 2, y - .8f, x + 1.6f, y + .8f);
        for (int i = 0; i < 3; i++)
            stage.Stand(x - .5f - i * .75f, y - .2f + i % 2 * .4f, 0, .3f, 1.4f, halfWidth: 66, shadow: .34f, pen =>
            {
                // In winter there are deer to find. Then goats have come instead, and bow as well.
                bool isGoat = pen.Theme.Snow;
                Tone coat = Hex(isGoat ? "#a9a4b2" : "#c08650");
                foreach (float leg in new[] { -20f, -13f, 8f, 15f })
                    pen.Limb(coat, 4.6f, Point(leg, -28), Point(leg, -3));
                pen.Shape("M-28 -40 Q-22 -52 0 -48 Q18 -52 20 -38 Q16 -24 0 -25 Q-26 -22 -28 -40 Z", coat, 2, 5);
                if (!isGoat)
                    foreach (var (sx, sy) in new[] { (-16f, -43f), (-6f, -40f), (4f, -43f), (-12f, -35f) })
                        pen.Oval(sx, sy, 2.2f, 1.8f, "#fff4e0", 0, 0);
                pen.Shape("M8 -48 Q30 -58 42 -40 L38 -24 Q26 -34 14 -30 Z", coat, 2, 3);
                if (isGoat)
                {
                    pen.Rod("M39 -34 Q34 -48 22 -50 M47 -34 Q46 -50 34 -56", "#e8d8b0", 3.6f);
                    pen.Shape("M41 -6 H49 L44 6 Z", "#f4f0f6", 1.6f, 0);
                }
                else
                    pen.Line("M39 -39 Q35 -52 41 -62 M37 -51 l-9 -6 M47 -38 Q52 -50 60 -55 M52 -47 l1 -11", "#7a5236", 3.2f);
                pen.Shape("M36 -36 Q22 -42 16 -32 Q24 -25 36 -29 Z M50 -35 Q60 -44 69 -37 Q64 -27 51 -28 Z", coat, 1.8f, 1);
                pen.Shape("M33 -32 Q42 -42 52 -32 Q55 -19 51 -7 Q45 -1 39 -7 Q33 -18 33 -32 Z", coat, 2, 2);
                pen.Oval(45, -7, 4, 3, pen.Theme.Ink, 0, 0);
                pen.Line("M36 -23 q3 3 5 -1 M46 -24 q3 3 5 -1", pen.Theme.Ink, 1.8f);
                pen.Oval(-28, -40, 4.4f, 4.4f, "#fff4e4", 1.5f, 0);
                pen.OfferTop(new(-6, -44), .56f);
                pen.OfferAmong(new(-52, 3));
            }).Shift(i == 1 ? -48 : i * 15, i * -3);
        People.Add(stage, x + .75f, y, 0, dice, Act.Bend, 1, toLeft: true).Shift(49);
        People.Add(stage, x + 1.4f, y - .35f, 0, dice, Act.Phone, 1, toLeft: true).Shift(60);
        stage.Offer(x - 1, y - .8f, 0);
    }

    /// <summary>Both feet on the rungs, and the shears in the leaves.</summary>
    static readonly Pose Trimming = new(new(15, 8), new(25, -4))
    {
        Turned = Turned.Side,
        NearFoot = new(4, -14),
        FarFoot = new(4, 0),
        Lean = 4,
        Holds = (pen, grip) =>
        {
            pen.Line($"M{grip.Far.X - 2} {grip.Far.Y + 4} L{grip.Far.X + 26} {grip.Far.Y - 13} M{grip.Far.X} {grip.Far.Y - 6} L{grip.Far.X + 28} {grip.Far.Y - 1}", "#c4ccd8", 4.4f);
            pen.Oval(grip.Far.X + 7, grip.Far.Y - 3, 3, 3, "#d9434a", 1.4f, 0);
        },
    };

    /// <summary>It should have stayed small. Grandfather still uses the small ladder.</summary>
    public static void GreatBonsai(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.7f, y - 1.5f, x + 1.7f, y + 1.5f);
        stage.CastRound(x, y, 1.1f, 1.6f);
        int gardener = dice.Seed(),
            moss = dice.Seed();
        stage
            .Stand(x, y, 0, .9f, 4.2f, halfWidth: 170, shadow: 0, pen =>
            {
                pen.Shape("M-104 -34 H104 L88 12 Q0 30 -88 12 Z", "#5a7f9a", 2.5f, 13);
                pen.Shape("M-112 -50 H112 V-32 Q0 -14 -112 -32 Z", "#6f96b0", 2.3f, 5);
                pen.Oval(0, -50, 104, 15, pen.Theme.Snow ? pen.Theme.SnowColour : Hex("#8a9a4a"), 1.9f, 3);
                pen.Offer(Holder.Basket, -64, -44);
                pen.Offer(Holder.Basket, 58, -44);
                pen.Shape(
                    "M-28 -50 Q-6 -92 -40 -124 Q-60 -150 -20 -178 L-8 -170 Q-34 -144 -14 -124 Q22 -92 26 -50 Z",
                    "#8a5a40",
                    2.4f,
                    8
                );
                pen.Limb("#8a5a40", 12, Point(-10, -112), Point(40, -122), Point(78, -128));
                pen.Limb("#8a5a40", 11, Point(-34, -132), Point(-70, -130), Point(-92, -142));
                var grain = new Dice(moss);
                foreach (
                    var (px, py, wide) in new[] { (-100f, -150f, 44f), (86f, -138f, 50f), (-14f, -196f, 62f), (38f, -172f, 34f) }
                )
                {
                    pen.Fill(Blob(grain, px, py, wide, 20, 9), "#4f8a52", 2.3f, 7);
                    if (pen.Theme.Snow)
                        pen.Fill(Blob(grain, px, py - 5, wide * .92f, 14, 8), pen.Theme.SnowColour, 1.7f, 0);
                }
                pen.OfferTop(new(-14, -206));
                pen.OfferTop(new(-100, -158), .6f);
                // The ladder is a little too short.
                pen.OfferAmong(new(115, 24), .58f);
                pen.Rod("M104 6 L92 -108 M126 6 L112 -110", "#c08a52", 3.6f);
                for (int i = 0; i < 8; i++)
                    pen.Line($"M{103 - i * 1.5f} {-8 - i * 13} h21", "#8a5a34", 3.4f);
                pen.Moved(114, -46, () => People.Draw(pen, new Dice(gardener), Trimming, toLeft: true));
            })
            .Widen(0, 20, 0, 20);
        People.Add(stage, x - 1.1f, y + 1.5f, 0, dice, Act.LookUp, .74f, toLeft: false);
        stage.Offer(x + .3f, y - 1.6f, 0);
    }

    /// <summary>Wednesday is his day off.</summary>
    public static void BuffaloBath(Stage stage, float x, float y)
    {
        stage.Stand(x, y, 0, .6f, 1.6f, halfWidth: 110, shadow: 0, pen =>
        {
            Tone hide = Hex("#6f6a7a");
            pen.Shape("M-84 4 Q-84 -38 -40 -44 Q10 -50 34 -32 Q40 -10 36 4 Q-20 16 -84 4 Z", hide, 2.3f, 9);
            pen.Offer(Holder.Back, -12, -42);
            pen.Shape("M14 -40 Q30 -62 50 -62 L58 -22 Q40 -2 16 2 Z", hide, 2.3f, 6);
            pen.Shape("M40 -58 Q12 -66 14 -92 Q26 -76 46 -72 Z M74 -60 Q102 -64 104 -90 Q92 -76 70 -74 Z", "#d9cdb8", 2, 3);
            pen.Shape("M34 -70 Q56 -82 78 -70 Q84 -44 76 -26 Q58 -14 42 -26 Q30 -44 34 -70 Z", hide, 2.3f, 5);
            pen.Oval(59, -28, 17, 12, pen.Lighter(hide, .3f), 2, 2);
            pen.Line("M54 -30 v3 M64 -30 v3 M50 -20 Q59 -15 68 -21", pen.Theme.Ink, 2.2f);
            // A slice of cucumber on each eye.
            foreach (var (sliceX, sliceY) in new[] { (47f, -51f), (69f, -51f) })
            {
                pen.Oval(sliceX, sliceY, 8, 8, "#4f8f4a", 1.8f, 0);
                pen.Oval(sliceX, sliceY, 5.8f, 5.8f, "#dcebb4", 0, 0);
                for (float turn = 0; turn < 6; turn += 1.257f)
                    pen.Flat(Ellipse(sliceX + Turn.Cos(turn) * 3, sliceY + Turn.Sin(turn) * 3, .9f, .9f), Hex("#8fb060"));
            }
            pen.Shape("M36 -72 Q58 -92 78 -72 Q70 -64 58 -66 Q46 -64 36 -72 Z", "#fffaf2", 2, 3);
            pen.Moved(-42, -46, () =>
            {
                pen.Line("M-3 -5 V0 M3 -5 V0", "#e0705a", 1.8f);
                pen.Shape("M-14 -8 Q-6 -20 4 -18 Q8 -26 14 -20 L20 -17 L14 -15 Q10 -4 0 -4 Q-8 -4 -14 -8 Z", "#fffdf8", 1.7f, 2);
                pen.Flat(Ellipse(11, -19, 1.4f, 1.5f), pen.Theme.Ink);
            });
            pen.Line("M-96 6 Q-40 22 20 12 T92 0", SKColors.White.Fade(.8f), 3);
        });
    }
}
