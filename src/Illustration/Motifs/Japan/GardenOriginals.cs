namespace Roamly.Illustration;

/// <summary>People of the blossom garden whom nobody forgets, each busy, and somebody beside them who cannot believe it.</summary>
static class GardenOriginals
{
    static Wardrobe Dressed(Garment garment) => new([garment], [garment], [Hat.None]) { Skin = Hues("#f7d2b0 #f3c9a4"), Hair = Hues("#2c2430") };

    /// <summary>He prunes the crown from the ground. The one who has brought the ladder does not know where to put it.</summary>
    public static void LongArms(Tableau lawn)
    {
        var blue = Hex("#3f6fb0");
        var pruning = new Role(
            new Pose(Point(14, 8), Point(20, 5))
            {
                Turned = Turned.Side,
                Nod = -22,
                NearFoot = Point(-10, 0),
                FarFoot = Point(11, 0),
                Mood = Mood.Happy,
            }
        )
        {
            Woman = false,
            Plain = true,
            Coat = blue,
            Dress = Dressed(Garment.Shirt) with { Hats = [Hat.Straw] },
            Before = (pen, look) =>
            {
                SKPoint shears = Point(102, -296),
                    branch = Point(48, -262);
                // Something has been caught in the crown, before his arms.
                pen.OfferAmong(new(78, -236), .62f);
                pen.Limb(pen.Darker(blue, .35f), 8.4f, Point(6, -69), Point(74, -62), Point(58, -190), shears);
                pen.Moved(shears.X, shears.Y, 1.1f, -30, false, () =>
                {
                    pen.Line("M0 3 L34 -9 M0 -4 L35 6", "#eef2f8", 5.4f);
                    pen.Line("M-17 10 L4 0 M-17 -9 L4 0", "#d9434a", 5.4f);
                });
                pen.Oval(shears.X, shears.Y, 5, 5, look.Skin, 1.6f, 1);
                pen.Limb(blue, 8.4f, Point(1, -68), Point(58, -48), Point(22, -160), branch);
                // The other hand keeps the branch still.
                pen.Limb("#7a4a40", 4.6f, branch + Point(-3, 18), branch + Point(7, -20));
                foreach (var (x, y) in new[] { (4f, -22f), (14f, -14f), (-3f, -11f) })
                    pen.Oval(branch.X + x, branch.Y + y, 7.4f, 6.8f, "#f7a6c0", 1.7f, 2);
                pen.Oval(branch.X, branch.Y, 5, 5, look.Skin, 1.6f, 1);
            },
        };
        var at = lawn.At(0, 0);
        Cast.Add(lawn.Stage, at.X, at.Y, 0, lawn.Dice, pruning, halfWidth: 150, height: 5.6f);
        var carrying = new Role(
            new Pose(Point(-4, 18), Point(15, 13))
            {
                Turned = Turned.Half,
                Nod = -20,
                NearFoot = Point(-8, 0),
                FarFoot = Point(7, 0),
                Mood = Mood.Amazed,
                IsMoved = true,
                Holds = (pen, grip) => pen.Moved(grip.Far.X + 4, 72, 1, 5, false, () =>
                    {
                        pen.Rod("M-10 0 V-168 M10 0 V-168", "#c98f52", 4.4f);
                        for (int y = 14; y < 168; y += 22)
                            pen.Line($"M-10 {-y} H10", "#a8734a", 4);
                    }),
            }
        )
        {
            Woman = true,
            Plain = true,
            Coat = Hex("#e8743f"),
            Dress = Dressed(Garment.Shirt),
        };
        at = lawn.At(-78, 52);
        Cast.Add(lawn.Stage, at.X, at.Y, 0, lawn.Dice, carrying, halfWidth: 60, height: 3.2f);
    }

    /// <summary>The evening gets cool. She wears twelve robes, and here comes the thirteenth.</summary>
    public static void TwelveRobes(Tableau way)
    {
        var layers = Hues("#fff0d8 #f2a0b8 #d8434a #f0905a #f4c04a #fbf2c4 #93c265 #2f9a8a #4f8fc0 #3f5a8a #8a6ac0 #c8508a");
        var wearing = new Role(
            new Pose(Point(-4, 18), Point(4, 18))
            {
                Turned = Turned.Front,
                NearFoot = Point(-6, 0),
                FarFoot = Point(6, 0),
                Mood = Mood.Happy,
                Act = Act.Bend,
            }
        )
        {
            Woman = true,
            Plain = true,
            Coat = layers[^1],
            Dress = Dressed(Garment.Robe),
            Before = (pen, _) =>
            {
                // There is room for a guest below the hems.
                pen.OfferAmong(new(92, 8), .62f);
                for (int i = 0; i < layers.Length; i++)
                {
                    // Each is a little shorter than the one below it.
                    float wide = 92 - i * 2.7f,
                        hem = 8 - i * 4.3f;
                    pen.Shape(
                        $"M-14 -75 Q-34 -72 {-wide * .62f} -36 Q{-wide * .86f} {hem - 22} {-wide} {hem - 5} Q{-wide * .5f} {hem + 8} 0 {hem + 8} "
                            + $"Q{wide * .5f} {hem + 8} {wide} {hem - 5} Q{wide * .86f} {hem - 22} {wide * .62f} -36 Q34 -72 14 -75 Q0 -68 -14 -75 Z",
                        layers[i],
                        i == 0 ? 2.4f : 1.5f,
                        i == layers.Length - 1 ? 7 : 0
                    );
                }
                foreach (var (x, y) in new[] { (-44f, -42f), (-14f, -38f), (40f, -46f), (16f, -44f), (-30f, -58f), (30f, -62f) })
                    Blossom(pen, x, y);
                // The sleeves meet, and show once more what is below.
                for (int i = 0; i < 5; i++)
                    foreach (int side in new[] { -1, 1 })
                        pen.Shape(
                            $"M{side * 20} -66 Q{side * 40} -62 {side * (40 - i * 2)} -40 Q{side * 34} {-16 - i * 3.4f} {side * (7 + i * 1.5f)} {-18 - i * 3.4f} L{side * 3} -46 Z",
                            layers[(i * 3 + 11) % 12],
                            1.6f,
                            i == 4 ? 4 : 0
                        );
                for (int i = 0; i < 5; i++)
                    pen.Line($"M{-15 + i * 1.6f} -76 L0 {-52 - i * 4.4f} L{15 - i * 1.6f} -76", layers[(i * 2 + 1) % 12], 3.4f);
                // Hair that has been growing as long as the robes were sewn.
                foreach (int side in new[] { -1, 1 })
                    pen.Shape($"M{side * 11} -94 Q{side * 21} -88 {side * 20} -66 Q{side * 24} -40 {side * 19} -22 Q{side * 12} -30 {side * 14} -60 Q{side * 15} -80 {side * 11} -94 Z", "#2c2430", 1.8f, 2);
                pen.Shape("M-11 -107 Q0 -122 11 -107 L8 -103 Q0 -108 -8 -103 Z", "#f2c14a", 1.7f, 1);
                pen.Oval(0, -112, 3.4f, 3.4f, "#e2473f", 1.3f, 0);
            },
        };
        var at = way.At(0, 0);
        Cast.Add(way.Stage, at.X, at.Y, 0, way.Dice, wearing, halfWidth: 100, height: 2.1f);
        var bringing = new Role(
            new Pose(Point(20, 10), Point(24, 7))
            {
                Turned = Turned.Side,
                Lean = 7,
                NearFoot = Point(-16, -3),
                FarFoot = Point(13, 0),
                Mood = Mood.Wondering,
                Holds = (pen, grip) =>
                {
                    // He holds it up by its shoulders, so that she can see the pattern.
                    var cloth = Hex("#ffd84a");
                    pen.Moved(grip.Far.X + 15, grip.Far.Y - 2, 1, -5, false, () =>
                    {
                        pen.Shape("M-24 -7 H24 V13 H13 L15 47 Q0 51 -15 47 L-13 13 H-24 Z", cloth, 2.1f, 4);
                        pen.Line("M-7 -6 L0 9 L7 -6 M0 9 V46", "#e2574f", 3.4f);
                        foreach (var (x, y) in new[] { (-8f, 22f), (8f, 32f), (-17f, 3f), (17f, 3f), (-7f, 38f) })
                            pen.Oval(x, y, 2.8f, 2.8f, "#fffaf0", 0, 0);
                    });
                },
            }
        )
        {
            Woman = false,
            Plain = true,
            Coat = Hex("#4a7a8a"),
            Dress = Dressed(Garment.Robe),
        };
        at = way.At(-160, 2);
        Cast.Add(way.Stage, at.X, at.Y, 0, way.Dice, bringing);
        // He counts them, and has got as far as seven.
        way.Person(-92, 34, Act.Crouch, size: .74f);
    }

    static void Blossom(Pen pen, float x, float y)
    {
        for (float turn = 0; turn < 6; turn += Turn.Full / 5)
            pen.Oval(x + Turn.Cos(turn - 1.57f) * 4.6f, y + Turn.Sin(turn - 1.57f) * 4.6f, 3.6f, 3.6f, "#ffe3ec", 0, 0);
        pen.Oval(x, y, 2.2f, 2.2f, "#f2b53e", 0, 0);
    }

    static readonly Pose Searching = Poses.AllFours with { Mood = Mood.Wondering, Act = Act.Bend };

    /// <summary>They have been looking for their master since noon. He is as large as a teapot, and has told them to look closer.</summary>
    public static void TinyMaster(Tableau lawn)
    {
        Role Pupil(Pose pose) =>
            new(pose)
            {
                Plain = true,
                Coat = Hex("#fffaf0"),
                Dress = Dressed(Garment.Shirt) with { Trousers = Hues("#f4ecdc") },
                Before = pose.Lean > 50 ? null : static (pen, _) => pen.Line("M-11 -45 Q0 -42 11 -45 M3 -44 L6 -33 M4 -44 L-1 -34", "#3a3444", 4),
            };
        var carrier = lawn.At(0, 0);
        Cast.Add(lawn.Stage, carrier.X, carrier.Y, 0, lawn.Dice, Pupil(Searching), halfWidth: 80).Continue(pen =>
        {
            var foot = lawn.Stage.At(carrier.X, carrier.Y);
            pen.Moved(foot.X + 6, foot.Y - 43, () => Master(pen));
        });
        var other = lawn.At(132, 34);
        Cast.Add(lawn.Stage, other.X, other.Y, 0, lawn.Dice, Pupil(Searching), toLeft: true, halfWidth: 80);
        var calling = new Pose(Point(9, -10), Point(17, -12))
        {
            Turned = Turned.Half,
            NearFoot = Point(-7, 0),
            FarFoot = Point(7, 0),
            Mood = Mood.Shouting,
            IsMoved = true,
        };
        var third = lawn.At(-90, 30);
        Cast.Add(lawn.Stage, third.X, third.Y, 0, lawn.Dice, Pupil(calling), toLeft: true);
    }

    /// <summary>On one leg, as every morning.</summary>
    static void Master(Pen pen)
    {
        Tone robe = Hex("#e2473f"),
            skin = Hex("#f3c9a4");
        pen.Limb("#5a4a58", 4.4f, Point(0, -12), Point(0, -1));
        pen.Limb("#5a4a58", 4.4f, Point(2, -13), Point(12, -14), Point(9, -6));
        pen.Limb(robe, 6, Point(-5, -26), Point(-14, -30), Point(-20, -40));
        pen.Limb(robe, 6, Point(5, -26), Point(15, -28), Point(21, -38));
        pen.Oval(-21, -42, 3.2f, 3.2f, skin, 1.4f, 0);
        pen.Oval(22, -40, 3.2f, 3.2f, skin, 1.4f, 0);
        pen.Shape("M-9 -30 Q0 -34 9 -30 L11 -10 Q0 -5 -11 -10 Z", robe, 2, 3);
        pen.Shape("M-11 -42 Q-12 -56 0 -56 Q12 -56 11 -42 Q10 -31 0 -31 Q-10 -31 -11 -42 Z", skin, 2, 2);
        pen.Shape("M-10 -38 Q-5 -42 0 -39 Q5 -42 10 -38 Q11 -22 3 -10 Q0 -6 -3 -10 Q-11 -22 -10 -38 Z", "#fffdf8", 1.8f, 2);
        pen.Shape("M-2 -48 Q-8 -53 -17 -47 Q-12 -44 -3 -45 Z M2 -48 Q8 -53 17 -47 Q12 -44 3 -45 Z", "#fffdf8", 1.5f, 0);
        pen.Line("M-7 -43 h4 M3 -43 h4", pen.Theme.Ink, 1.8f);
        pen.Oval(0, -58, 4.4f, 3.8f, "#fffdf8", 1.5f, 0);
    }

    /// <summary>She never queues before she has seen what there is. Her grandmother has been knitting the scarf for a year.</summary>
    public static void LongNeck(Tableau lawn)
    {
        const float high = 176,
            aside = 34;
        Tone wool = Hex("#e2473f");
        SKPoint from = Point(0, -74),
            to = Point(aside, -66 - high),
            low = Point(-40, -74 - high * .45f),
            up = Point(aside - 6, -74 - high * .62f);
        SKPoint On(float share)
        {
            float rest = 1 - share;
            return new(
                rest * rest * rest * from.X + 3 * rest * rest * share * low.X + 3 * rest * share * share * up.X + share * share * share * to.X,
                rest * rest * rest * from.Y + 3 * rest * rest * share * low.Y + 3 * rest * share * share * up.Y + share * share * share * to.Y
            );
        }

        var looking = new Role(
            new Pose(Point(-9, 26), Point(14, 16))
            {
                Turned = Turned.Half,
                Stretch = Point(aside, -high),
                Nod = 8,
                NearFoot = Point(-6, 0),
                FarFoot = Point(6, 0),
                Mood = Mood.Amazed,
                Act = Act.Bend,
            }
        )
        {
            Woman = true,
            Plain = true,
            Coat = Hex("#7a6ab8"),
            Dress = Dressed(Garment.Robe),
            Behind = static (pen, _) => pen.OfferAmong(new(27, 0), .62f),
            Before = (pen, _) =>
            {
                pen.Limb(wool, 14, from, low, up, to);
                for (float share = .03f; share < 1; share += .075f)
                {
                    SKPoint at = On(share),
                        way = On(share + .01f) - at;
                    float length = way.Length;
                    SKPoint across = new(-way.Y / length * 6.4f, way.X / length * 6.4f);
                    pen.Stroke(OpenLine(at - across, at + across), "#fff2d8", 5, exact: true);
                }
                pen.Shape("M-15 -78 Q0 -70 15 -78 L16 -68 Q0 -60 -16 -68 Z", wool, 2, 3);
                pen.Shape("M6 -68 L18 -70 L20 -40 L9 -38 Z", wool, 1.9f, 3);
                pen.Line("M8 -50 L19 -52 M8 -60 L18 -62", "#fff2d8", 3.4f);
            },
        };
        var foot = lawn.At(0, 0);
        Cast.Add(lawn.Stage, foot.X, foot.Y, 0, lawn.Dice, looking, halfWidth: 80, height: 5);
        lawn.Person(-62, 16, Act.LookUp, size: .72f);
    }

    /// <summary>People take him for a tree, and what one wishes for is tied to trees.</summary>
    public static void WishTree(Tableau way)
    {
        void Wish(Pen pen, float x, float y, float lean) =>
            pen.Moved(x, y, 1, lean, false, () =>
            {
                pen.Shape("M-4.5 0 H4.5 L5 25 H-5 Z", "#fffdf4", 1.6f, 1);
                pen.Line("M-1.6 6 h3 M-1.6 11 h3 M-1.6 16 h3", "#8a7a92", 1.5f);
                pen.Oval(0, 0, 4, 3, "#e2473f", 1.3f, 0);
            });
        var asleep = new Pose(Point(-44, -5), Point(44, -9)) { Arms = 1.7f };
        way.Stand(0, 0, 3, 100, .24f, pen =>
        {
            // Whoever rests below a tree leans things against it.
            pen.OfferAmong(new(21, 2), .62f);
            Characters.Treelike(pen, asleep, Hex("#93a35a"), Hex("#8a5a48"), adorn: (look, longer) =>
            {
                // Gardeners wrap trees in straw before the frost, and have thought of him as well.
                pen.Shape($"M-15 -16 H15 L14 {longer - 18} H-14 Z", "#e2bf7a", 2, 5);
                for (int x = -9; x < 13; x += 6)
                    pen.Line($"M{x} -13 V{longer - 21}", "#b98f4c", 1.4f);
                pen.Line($"M-15 -6 H15 M-14 {longer - 27} H14", "#8a5a34", 3.4f);
                foreach (var (x, y, lean) in new[] { (-40f, -72f, 6f), (-29f, -71f, -5f), (-18f, -67f, 4f), (20f, -68f, -4f), (31f, -73f, 5f), (42f, -77f, -6f) })
                    Wish(pen, x, y, lean);
                foreach (var (x, y) in new[] { (-14f, -117f), (12f, -119f), (-46f, -84f), (48f, -88f) })
                    Blossom(pen, x, y);
            });
        }).IsPerson = true;
        var tying = new Role(
            new Pose(Point(14, -34), Point(19, -38))
            {
                Turned = Turned.Side,
                Arms = 1.5f,
                Nod = -16,
                NearFoot = Point(-5, -3),
                FarFoot = Point(5, -3),
                Mood = Mood.Happy,
                Holds = (pen, grip) => Wish(pen, grip.Far.X + 2, grip.Far.Y - 4, 8),
            }
        )
        {
            Plain = true,
            Size = .9f,
            Coat = Hex("#f4c04a"),
            Woman = true,
            Dress = Dressed(Garment.Robe),
        };
        var at = way.At(-76, 14);
        Cast.Add(way.Stage, at.X, at.Y, 0, way.Dice, tying);
    }
}
