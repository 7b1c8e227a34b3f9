namespace Roamly.Illustration;

/// <summary>A feast is what happens beside the programme.</summary>
static class FeastStories
{
    /// <summary>Three rounds against the Blue Thunder. She only came to bring him his lunch.</summary>
    public static void GrandmotherWins(Stage stage, float x, float y, Dice dice)
    {
        const float half = 1.35f;
        stage.Plot.Mark(x - half - .6f, y - half - .8f, x + half + 1, y + half + 1.1f);
        int granny = dice.Seed(),
            thunder = dice.Seed(),
            other = dice.Seed();
        stage.CastBox(x - half, y - half, x + half, y + half, .5f);
        var ring = stage.Add(x - half, y - half, 0, x + half, y + half, 2.2f, margin: 30, pen =>
        {
            pen.Box(x - half, y - half, 0, x + half, y + half, .5f, "#3f6fb8", 2.4f, Hex("#fff2dc"));
            SKPoint Corner(int i, float z) =>
                pen.At(x + (i is 1 or 2 ? half : -half) * .94f, y + (i > 1 ? half : -half) * .94f, z);
            void Ropes(int from, int to)
            {
                foreach (float z in new[] { .95f, 1.3f })
                    pen.Stroke(OpenLine(Corner(from, z), Corner(to, z)), Hex("#d9434a"), 3.6f, exact: true);
            }
            Ropes(0, 1);
            Ropes(0, 3);
            pen.Limb("#f2c14a", 7, Corner(0, .5f), Corner(0, 1.45f));
            var flat = new Role(
                new Pose(Point(-24, -10), Point(24, -12))
                {
                    Turned = Turned.Front,
                    NearFoot = Point(-9, 0),
                    FarFoot = Point(9, 0),
                }
            )
            {
                Bathing = true,
                Woman = false,
                Size = .96f,
                Before = (p, _) => Mask(p, Hex("#3f74c8"), Hex("#f2c14a")),
            };
            var lady = new Role(
                new Pose(Point(-16, -38), Point(18, -38))
                {
                    Arms = 1.75f,
                    Turned = Turned.Front,
                    NearFoot = Point(-10, 0),
                    FarFoot = Point(10, 0),
                }
            )
            {
                Woman = true,
                Dress = pen.Theme.Wardrobe with { Hair = Hues("#d8d2d0") },
                Size = .92f,
                Before = (p, _) =>
                {
                    p.Oval(0, -118, 10, 9, "#d8d2d0", 1.9f, 2);
                    p.Shape("M-22 -66 Q0 -52 22 -66 L26 -44 Q0 -34 -26 -44 Z", "#c76aa0", 2, 3);
                },
            };
            SKPoint at = pen.At(x - .1f, y - .1f, .5f),
                next = pen.At(x + .75f, y - .75f, .5f);
            // She throws the shadow of two.
            var shade = pen.Darker(Hex("#fff2dc"));
            pen.Line($"M{at.X} {at.Y - 2} l62 20 M{next.X} {next.Y - 2} l34 11", shade, 17);
            pen.Moved(at.X + 74, at.Y + 22, 1, 18, false, () => pen.Flat(Ellipse(0, 0, 40, 14), shade));
            pen.Moved(at.X, at.Y, () => Cast.Draw(pen, new Dice(granny), lady));
            var inCostume = flat with
            {
                Before = (p, _) =>
                {
                    p.Shape("M-11 -71 Q0 -64 11 -71 L10 -38 Q0 -32 -10 -38 Z", "#3f74c8", 2, 4);
                    p.Line("M-9 -46 Q0 -42 9 -46", "#f2c14a", 5);
                    Mask(p, Hex("#3f74c8"), Hex("#f2c14a"));
                },
            };
            pen.Moved(at.X + 54, at.Y - 112, 1, -90, false, () => Cast.Draw(pen, new Dice(thunder), inCostume));
            pen.Moved(next.X, next.Y, () =>
                Cast.Draw(
                    pen,
                    new Dice(other),
                    flat with
                    {
                        Size = .9f,
                        Before = (p, _) => Mask(p, Hex("#e5483a"), SKColors.White),
                    },
                    true
                )
            );
            pen.OfferTop(pen.At(x - .85f, y + .6f, .5f), .6f);
            foreach (int i in new[] { 1, 3 })
                pen.Limb("#f2c14a", 7, Corner(i, .5f), Corner(i, 1.45f));
            Ropes(1, 2);
            Ropes(3, 2);
            pen.Limb("#f2c14a", 7, Corner(2, .5f), Corner(2, 1.45f));
        });
        ring.Widen(0, 90, 0, 0);
        stage.Lamp(x, y, 2, 420, "#ffe0a0", .15f, ring);
        foreach (
            var (dx, dy, act, size) in new[]
            {
                (-1.2f, 1.7f, Act.Cheer, 1f),
                (-.4f, 1.8f, Act.Watch, .74f),
                (.5f, 1.75f, Act.Cheer, 1),
                (1.7f, .9f, Act.Cheer, 1),
                (1.75f, .1f, Act.LookUp, .74f),
            }
        )
            People.Add(stage, x + dx, y + dy, 0, dice, act, size, away: true, toLeft: dx > 1);
        stage.Offer(x + half + .3f, y - half + .3f, 0);
    }

    static void Mask(Pen pen, SKColor cloth, SKColor trim)
    {
        pen.Oval(0, -90, 18, 19, cloth, 2.1f, 4);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Oval(side * 7, -92, 5, 5, trim, 1.6f, 0);
            pen.Flat(Ellipse(side * 7, -92, 2, 2.6f), pen.Theme.Ink);
        }
        pen.Oval(0, -81, 5.4f, 3.4f, trim, 1.5f, 0);
        pen.Line("M0 -108 V-100", trim, 3.4f);
    }

    /// <summary>"Not hot at all", his grandfather had said.</summary>
    public static void HotPepper(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - .8f, x + 3, y + .8f);
        var brave = new Role(
            new Pose(Point(-20, 4), Point(18, 12))
            {
                Turned = Turned.Side,
                Lean = -6,
                NearFoot = Point(-10, 0),
                FarFoot = Point(9, 0),
            }
        )
        {
            Woman = false,
            Before = (pen, _) =>
            {
                // It begins right at the lips.
                pen.Moved(-9, -3, () =>
                {
                    pen.Shape(
                        "M14 -83 Q36 -96 54 -94 Q56 -108 70 -118 Q70 -104 82 -101 Q94 -110 98 -128 Q106 -112 102 -100 Q114 -98 126 -106"
                            + " Q122 -82 102 -78 Q108 -70 118 -68 Q96 -58 82 -68 Q70 -60 56 -68 Q36 -70 14 -79 Z",
                        "#f0562e",
                        2.1f,
                        0
                    );
                    pen.Shape("M20 -82 Q42 -92 62 -88 Q66 -100 72 -92 Q88 -100 104 -92 Q96 -76 80 -74 Q52 -70 20 -80 Z", "#ff9a2e", 0, 0);
                    pen.Shape("M26 -82 Q48 -88 66 -83 Q78 -88 86 -84 Q76 -74 62 -76 Q44 -74 26 -80 Z", "#ffe06a", 0, 0);
                });
                pen.Line("M-22 -114 q-4 -8 2 -14 M0 -120 q-4 -8 2 -14", SKColors.White.Fade(.85f), 3.4f);
                pen.Shape("M16 -62 Q30 -66 34 -52 Q26 -56 16 -56 Z", "#e5483a", 1.8f, 1);
                pen.Line("M16 -60 l-6 -3", "#4f8a42", 3);
            },
        };
        Cast.Add(stage, x, y, 0, dice, brave, halfWidth: 128);
        stage.Lamp(x + .9f, y - .5f, 1.3f, 210, "#ff9a4a", .5f);
        var fireman = new Role(
            new Pose(Point(22, -4), Point(26, -8))
            {
                Turned = Turned.Side,
                Lean = 10,
                NearFoot = Point(-17, -7),
                FarFoot = Point(12, 0),
            }
        )
        {
            Before = (pen, _) =>
            {
                pen.Shape("M18 -92 L46 -84 L36 -58 L16 -66 Z", "#8fa6b8", 2, 3);
                pen.Shape("M46 -86 Q78 -92 92 -70 Q70 -72 44 -76 Z", "#8fd6ea", 1.9f, 0);
                pen.Oval(98, -62, 4, 5, "#8fd6ea", 1.4f, 0);
                pen.Oval(84, -58, 3, 4, "#8fd6ea", 1.4f, 0);
            },
        };
        Cast.Add(stage, x + 2.8f, y + .1f, 0, dice, fireman, toLeft: true, halfWidth: 108);
        People.Add(stage, x - .7f, y + .5f, 0, dice, Act.Cheer, .74f, toLeft: false);
        People.Add(stage, x - .8f, y - .4f, 0, dice, Act.Eat, 1, toLeft: false);
    }

    /// <summary>Sunday is his day off. He checks whether they keep the pace.</summary>
    public static void DonkeysSunday(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - .8f, x + 2.7f, y + .8f);
        People.Add(stage, x + 1.6f, y - .25f, 0, dice, Act.Push, 1, toLeft: false);
        People.Add(stage, x + 2.1f, y + .15f, 0, dice, Act.Push, 1, toLeft: false);
        stage
            .Stand(x, y, 0, .5f, 2.4f, halfWidth: 140, shadow: .5f, pen =>
            {
                pen.Line("M44 -30 L132 6 M44 -26 L104 -2", "#8a5a3c", 4);
                pen.Moved(-6, -46, () =>
                {
                    Tone coat = Hex("#8f8a94");
                    pen.Limb(coat, 5, Point(-20, -4), Point(-34, -6), Point(-36, 10));
                    pen.Shape("M-26 6 Q-30 -40 -6 -52 Q16 -50 20 -26 L22 6 Z", coat, 2.2f, 7);
                    pen.Limb(coat, 8, Point(12, -6), Point(34, -14), Point(42, 4));
                    pen.Limb(coat, 13, Point(2, -44), Point(10, -66));
                    pen.Shape("M-2 -76 Q-14 -104 -6 -108 Q6 -100 6 -80 Z M12 -80 Q8 -106 18 -108 Q24 -98 20 -76 Z", coat, 2, 2);
                    pen.Shape("M-4 -82 Q8 -92 22 -82 L42 -62 Q42 -50 30 -51 Q8 -54 0 -62 Z", coat, 2.1f, 4);
                    pen.Oval(36, -57, 7, 6, "#d9d2cc", 1.7f, 0);
                    pen.Line("M12 -76 q4 -4 8 0", pen.Theme.Ink, 2);
                    pen.Oval(4, -88, 30, 8, "#f2d595", 2, 2);
                    pen.Shape("M-10 -90 Q-6 -106 6 -106 Q18 -105 18 -90 Z", "#f2d595", 2, 3);
                    pen.Limb(coat, 7, Point(-8, -34), Point(10, -24), Point(24, -34));
                    // From a coconut: glasses with a straw are hidden.
                    pen.Oval(26, -39, 10, 9, "#7f5238", 1.9f, 2);
                    pen.Oval(26, -45, 6.6f, 2.8f, "#fffaf0", 1.4f, 0);
                    pen.Line("M26 -46 L32 -60", "#58a050", 2.4f);
                });
                pen.Offer(Holder.Bag, 30, -30);
                pen.Shape("M-58 -50 H46 L40 -16 H-50 Z", "#c0643f", 2.3f, 6);
                pen.Line("M-56 -40 H44 M-53 -28 H42", "#f2b53e", 3.4f);
                foreach (float wheel in new[] { -32f, 24f })
                {
                    pen.Oval(wheel, -13, 17, 17, "#8a5a3c", 2.3f, 0);
                    pen.Oval(wheel, -13, 10, 10, "#e8c89a", 1.7f, 0);
                    pen.Line($"M{wheel} -27 v28 M{wheel - 14} -13 h28", "#8a5a3c", 2.6f);
                }
            })
            .Widen(0, 20, 0, 0);
    }

    /// <summary>The ball has an opinion of its own.</summary>
    public static void ArmadilloBall(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.8f, y - 1, x + 1.8f, y + 1);
        foreach (
            var (dx, dy, act, left) in new[]
            {
                (-1.4f, .3f, Act.Cheer, false),
                (-.7f, -.7f, Act.Skate, false),
                (1.3f, -.4f, Act.Crouch, true),
                (.9f, .8f, Act.Bend, true),
            }
        )
            People.Add(stage, x + dx, y + dy, 0, dice, act, .74f, toLeft: left);
        stage.Stand(x, y, 0, .18f, .9f, halfWidth: 44, shadow: .2f, pen =>
        {
            Tone shell = Hex("#b08a78");
            pen.Limb(shell, 4, Point(-20, -8), Point(-36, -4));
            pen.Limb("#d9b09a", 5, Point(-4, -6), Point(-6, 0));
            pen.Limb("#d9b09a", 5, Point(10, -6), Point(10, 0));
            pen.Shape("M-24 -4 Q-24 -34 2 -36 Q22 -34 22 -6 Q0 4 -24 -4 Z", shell, 2.1f, 5);
            pen.Line("M-14 -30 Q-8 -16 -12 -3 M-4 -35 Q4 -18 0 -1 M8 -34 Q16 -18 12 -3", "#7f5c4e", 2.4f);
            pen.Shape("M18 -34 Q14 -50 20 -50 Q26 -46 26 -36 Z", "#d9b09a", 1.8f, 1);
            pen.Shape("M14 -32 Q24 -42 34 -30 L46 -20 Q46 -14 40 -15 L20 -16 Z", "#d9b09a", 2, 3);
            pen.Line("M26 -33 l7 3", pen.Theme.Ink, 2.2f);
            pen.Flat(Ellipse(29, -27, 1.9f, 2.4f), pen.Theme.Ink);
            pen.Limb("#d9b09a", 4, Point(14, -16), Point(26, -8), Point(34, -14));
            pen.Line("M38 -44 l6 -8 M46 -38 l10 -5 M48 -28 h10", "#e5483a", 2.6f);
        });
    }

    /// <summary>She has not answered yet. That is a good sign.</summary>
    public static void Serenade(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - .8f, x + 1.3f, y + .9f);
        stage.Stand(x + .7f, y - .1f, 0, .25f, 2.5f, halfWidth: 60, shadow: .28f, pen =>
        {
            Tone green = Hex("#4f9a52");
            pen.Limb(green, 15, Point(0, -54), Point(34, -50), Point(34, -84));
            pen.Limb(green, 14, Point(0, -40), Point(-32, -38), Point(-32, -66));
            pen.Limb(green, 27, Point(0, -10), Point(0, -112));
            pen.Line("M-6 -108 V-6 M6 -108 V-6", pen.Darker(green, 1.1f), 2);
            pen.Shape("M-18 -66 Q0 -50 18 -66 L26 -34 Q0 -24 -26 -34 Z", "#ee3f7f", 2.1f, 4);
            for (int i = 0; i < 6; i++)
                pen.Line($"M{-22 + i * 9} {-31 + (i is 0 or 5 ? -2 : 2)} v9", "#ffcf3a", 3);
            pen.Line("M-8 -96 q3 -4 6 0 M3 -96 q3 -4 6 0", pen.Theme.Ink, 2);
            pen.Line("M-4 -86 Q1 -81 6 -86", "#d9434a", 2.6f);
            foreach (var (px, py) in new[] { (-11f, -122f), (0f, -127f), (11f, -122f) })
                pen.Oval(px, py, 7.4f, 7, "#ff7fa8", 1.8f, 2);
        });
        // Not everybody is won by music.
        void Gift(Pen pen, Grip grip)
        {
            Carried.Accordion(pen, grip);
            pen.OfferHanging(new(3, 34), .58f);
        }
        Cast.Add(
            stage,
            x - .6f,
            y + .2f,
            0,
            dice,
            Folklore.Charro(Hex("#3a3f6a"), Hex("#e8c98a"), Point(-4, 14), Point(17, 12), Gift),
            halfWidth: 80
        );
        stage.Overhead(pen =>
        {
            var above = pen.At(x, y, 2.1f);
            pen.Moved(above.X, above.Y, 1.2f, 0, false, () =>
                pen.Shape("M0 0 Q-10 -7 -8 -13 Q-3 -17 0 -11 Q4 -17 8 -12 Q10 -6 0 0 Z", "#e8344a", 1.5f, 0)
            );
            Festivities.Note(pen, new(above.X - 34, above.Y - 6));
        });
    }

    /// <summary>One hat for the whole family was cheaper.</summary>
    public static void FamilyHat(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.5f, y - 1.4f, x + 1.5f, y + 1.5f);
        var family = Enumerable.Range(0, 4).Select(_ => dice.Seed()).ToArray();
        stage.CastRound(x, y, 1.25f, .5f);
        var hat = stage.Stand(x, y, 0, .9f, 3.2f, halfWidth: 140, shadow: 0, pen =>
        {
            // It stands on a pole like a parasol, high enough for all of them.
            pen.Limb("#a8683c", 8, Point(0, -6), Point(0, -124));
            for (int i = 0; i < 4; i++)
                pen.Moved(-62 + i * 41, 8 - i % 2 * 12, () =>
                {
                    pen.Moved(0, 0, i > 1 ? .74f : .98f, 0, i > 1, () => pen.Rect(-16, -22, 28, 24, "#c98a4e", 3, 2, 4));
                    People.Draw(pen, new Dice(family[i]), i == 1 ? Act.SitEat : Act.Sit, i > 1 ? .74f : .98f, toLeft: i > 1);
                });
            pen.Moved(0, -42, () =>
            {
                pen.Shape(
                    "M-132 -84 Q-138 -106 -112 -100 Q0 -72 112 -100 Q138 -106 132 -84 Q104 -46 0 -44 Q-104 -46 -132 -84 Z",
                    "#f2cf7a",
                    2.5f,
                    9
                );
                pen.Line("M-122 -84 Q-96 -56 0 -54 Q96 -56 122 -84", "#e5483a", 6);
                pen.Shape("M-52 -78 Q-44 -160 -8 -172 Q30 -170 50 -80 Q0 -62 -52 -78 Z", "#f2cf7a", 2.4f, 11);
                pen.Line("M-50 -88 Q0 -72 49 -90", "#28a89c", 9);
                pen.Offer(Holder.Head, -82, -88);
                pen.Offer(Holder.Head, 84, -88);
                for (int i = 0; i < 7; i++)
                    pen.Oval(-102 + i * 34, -62 + MathF.Abs(i - 3) * -6 + 6, 4.6f, 4.6f, "#fff6e4", 1.5f, 0);
                pen.OfferTop(new(-4, -164), .6f);
            });
        });
        hat.Widen(0, 50, 0, 0);
        hat.IsPerson = true;
        stage.Offer(x - .2f, y - 1.5f, 0);
    }

    /// <summary>They come every year, and always bring their own cups.</summary>
    public static void OldFriends(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.3f, y - .9f, x + 1.3f, y + 1);
        void Bones(float dx, float dy, bool left, bool lady) =>
            stage.Stand(x + dx, y + dy, 0, .2f, 1.8f, halfWidth: 52, shadow: .24f, pen => pen.Moved(0, 0, 1, 0, left, () =>
                {
                    var bone = Hex("#fffaf0");
                    pen.Rect(-16, -24, 28, 26, "#8a5a3c", 2, 2, 3);
                    foreach (var (knee, foot) in new[] { (28f, 32f), (15f, 11f) })
                    {
                        pen.Limb(bone, 5, Point(-2, -28), Point(knee, -30), Point(foot, -2));
                        pen.Shape($"M{foot - 4} -4 h14 v6 h-14 Z", lady ? Hex("#e5483a") : Hex("#3a3444"), 1.7f, 0);
                    }
                    if (lady)
                        pen.Shape("M-16 -30 Q-14 -56 0 -58 Q14 -56 14 -38 L26 -26 L22 -12 H-16 Z", "#7a55c8", 2.1f, 5);
                    else
                    {
                        pen.Line("M0 -28 V-62", bone, 5);
                        for (int i = 0; i < 4; i++)
                            pen.Line($"M-11 {-58 + i * 7} Q0 {-53 + i * 7} 11 {-58 + i * 7}", bone, 3.4f);
                        pen.Shape("M-2 -62 L9 -58 L20 -63 L18 -53 L9 -57 L0 -52 Z", "#e5483a", 1.7f, 0);
                    }
                    pen.Limb(bone, 4.4f, Point(6, -52), Point(22, -42), Point(28, -52));
                    pen.Shape("M24 -64 H38 Q38 -52 31 -52 Q24 -52 24 -64 Z", "#28a89c", 1.8f, 1);
                    pen.Oval(2, -58, 5.4f, 3.6f, bone, 1.6f, 1);
                    pen.Oval(2, -64, 5, 3.6f, bone, 1.6f, 1);
                    pen.Canvas.Translate(0, -5);
                    pen.Oval(4, -80, 16, 16, bone, 2.1f, 3);
                    pen.Rect(-3, -72, 16, 11, bone, 3, 1.9f, 0);
                    pen.Line("M2 -67 v5 M6 -67 v5 M10 -67 v5", pen.Theme.Ink, 1.5f);
                    foreach (float eye in new[] { -2f, 11f })
                    {
                        pen.Oval(eye, -82, 5, 5.4f, lady ? Hex("#f0457f") : Hex("#3f84d0"), 1.5f, 0);
                        pen.Oval(eye, -82, 2.6f, 3, pen.Theme.Ink, 0, 0);
                    }
                    if (lady)
                        foreach (var (px, py) in new[] { (-10f, -94f), (3f, -99f), (15f, -95f) })
                            pen.Oval(px, py, 8, 7, "#ff9a1f", 1.8f, 2);
                    else
                        pen.Moved(4, -93, .72f, 0, false, () => Folklore.Sombrero(pen, 0, "#4a4058", "#f2c14a"));
                }));
        Bones(-.8f, .3f, false, lady: true);
        Bones(.8f, -.3f, true, lady: false);
        stage.Stand(x, y + .15f, 0, .2f, .9f, halfWidth: 36, shadow: .24f, pen =>
        {
            pen.Line("M0 0 V-32 M-12 2 L0 -6 L12 2", "#6a4a5a", 4);
            pen.Oval(0, -36, 31, 14, "#f0457f", 2, 3);
            pen.Oval(0, -38, 25, 10, "#fff2dc", 0, 0);
            pen.Offer(Holder.Tray, 0, -34);
            foreach (var (px, py) in new[] { (-8f, -44f), (1f, -48f), (9f, -43f) })
                pen.Oval(px, py, 7, 6.4f, "#ff9a1f", 1.7f, 2);
        });
        stage.Lamp(x, y, .8f, 190, "#ffc070", .4f);
        People.Add(stage, x + .1f, y + .95f, 0, dice, Act.Wave, .74f, away: true);
    }

    /// <summary>Only the tips, please.</summary>
    public static void AgaveBarber(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1, x + 1.4f, y + 1);
        Gardens.Agave(stage, x, y, dice, 1.5f);
        stage.Stand(x + .15f, y + .2f, 0, .2f, .9f, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Offer(Holder.Head, 0, -48);
            pen.Shape("M-34 -26 Q0 -12 34 -26 L40 2 Q0 16 -40 2 Z", "#fffaf4", 2.1f, 5);
            pen.Line("M-28 -22 L-32 4 M-10 -17 V10 M10 -17 V10 M28 -22 L32 4", "#e5483a", 4);
        });
        People.Add(stage, x + 1, y - .2f, 0, dice, Act.Paint, 1, toLeft: true, coat: Hex("#fffaf4"));
        stage.Stand(x - .95f, y + .4f, 0, .16f, 1.3f, halfWidth: 30, shadow: .18f, pen =>
        {
            pen.Line("M0 -30 L-12 2 M0 -30 L12 3 M0 -30 V0", "#8a5a3c", 3.6f);
            pen.Oval(0, -54, 18, 22, "#d9a24e", 2.1f, 0);
            pen.Oval(0, -54, 13, 17, "#cfeaf2", 1.6f, 0);
            pen.Line("M-6 -58 L4 -66", SKColors.White, 3);
        });
    }
}
