namespace Roamly.Illustration;

/// <summary>Small stories on lawns, roofs and water that the crowds have left free.</summary>
static class LawnTales
{
    /// <summary>He has followed the instructions to the last fold. Now somebody has fallen in love with her.</summary>
    public static void PaperCrane(Tableau lawn)
    {
        lawn.Stand(0, 0, 2.6f, 110, .5f, pen =>
        {
            Tone inside = Hex("#fff4ea"),
                outside = Hex("#e2574f");
            // In winter somebody holds it by its tail; in spring a longer one would end at a neck.
            pen.Shape(pen.Theme.Snow ? "M-12 -42 L-104 -104 L-34 -70 Z" : "M-12 -42 L-70 -98 L-34 -80 Z", inside, 2.1f, 4);
            if (!pen.Theme.Snow)
                pen.Moved(-54, -86, 1, -70, false, () => pen.OfferHanging(default, .66f));
            pen.Shape("M8 -58 L58 -146 L-14 -72 Z", pen.Darker(outside), 2.1f, 5);
            pen.Shape("M18 -48 L64 -122 L36 -60 Z", inside, 2.1f, 3);
            pen.Shape("M64 -122 L96 -108 L59 -112 Z", outside, 2, 2);
            pen.Shape("M-42 -46 L0 -76 L42 -48 L24 7 L-10 14 Z", inside, 2.2f, 7);
            pen.Offer(Holder.Basket, 2, -52, .62f);
            var wing = Trace("M-34 -48 L-40 -154 L38 -50 L2 -26 Z");
            pen.Fill(wing, outside, 2.3f, 7);
            pen.Inside(wing, () =>
            {
                for (int i = 0; i < 14; i++)
                    pen.Oval(-32 + i % 4 * 17 + i / 4 % 2 * 8, -122 + i / 4 * 24, 4.4f, 4.4f, i % 3 == 0 ? "#f4c04a" : "#fff4ea", 0, 0);
            });
            pen.Line("M-38 -150 L2 -28 L-10 12", pen.InkFor(outside), 1.7f);
            // Their nest.
            pen.Oval(62, 4, 34, 12, "#8a6440", 2.1f, 0);
            foreach (var (x, y) in new[] { (46f, 0f), (78f, 1f) })
                pen.Oval(x, y, 9, 10, "#fff4ea", 1.9f, 3);
            pen.OfferAmong(new(62, 8));
            pen.Shape("M28 4 Q36 14 62 15 Q88 14 96 4 Q98 26 62 27 Q26 26 28 4 Z", "#c9a05c", 2.1f, 4);
            pen.Line("M34 14 l14 5 M46 22 l18 -3 M60 18 l20 4 M76 20 l14 -8", "#8a6440", 2);
        });
        lawn.Stand(126, 12, 1.9f, 56, .2f, pen => pen.Moved(0, 0, 1, 0, true, () =>
            {
                WaterGarden.Crane(pen, fishing: false);
                pen.Line("M37 -90 q3 9 1 16", "#4f9a4a", 2.2f);
                foreach (var (px, py) in new[] { (33f, -90f), (42f, -91f), (38f, -97f), (38f, -85f) })
                    pen.Oval(px, py, 4.2f, 4, "#f58fb0", 1.3f, 0);
                pen.Oval(38, -91, 2.4f, 2.4f, "#f9cc42", 0, 0);
                pen.Shape("M8 -116 Q-2 -128 -8 -120 Q-10 -112 6 -100 Q20 -110 18 -119 Q13 -127 8 -116 Z", "#f0506a", 1.7f, 0);
            }));
        lawn.Person(-128, 34, Act.Read);
    }

    /// <summary>Out with one disc, and what is above it must not fall. Grandfather has promised to sit still.</summary>
    public static void DarumaTower(Tableau lawn)
    {
        int grandfather = lawn.Dice.Seed();
        // Red and white: in more colours they look like a toy of rings, or like macarons.
        var discs = Hues("#e2574f #fff0d8 #e2574f #fff0d8 #e2574f");
        lawn.Stand(0, 0, 3.4f, 76, .5f, pen =>
        {
            for (int i = 0; i < discs.Length; i++)
                Disc(pen, i == 2 ? 40 : 0, -i * 19, discs[i]);
            pen.Line("M-58 -54 h-20 M-54 -46 h-16", SKColors.White, 2.6f);
            pen.Moved(-2, -76, () => People.Draw(pen, new Dice(grandfather), Act.SitRead, 1));
        });
        var mallet = new Role(
            new Pose(Point(17, 14), Point(24, 8))
            {
                Turned = Turned.Side,
                Lean = 12,
                NearFoot = Point(-14, 0),
                FarFoot = Point(11, 0),
                Holds = (pen, grip) =>
                {
                    pen.Rod($"M{grip.Near.X - 8} {grip.Near.Y + 5} L{grip.Far.X + 26} {grip.Far.Y - 6}", "#c9935a", 3.6f);
                    pen.Rect(grip.Far.X + 20, grip.Far.Y - 20, 15, 28, "#d9a86c", 3, 2.1f, 3);
                },
            }
        )
        {
            Size = .86f,
        };
        var child = lawn.At(-94, 6);
        Cast.Add(lawn.Stage, child.X, child.Y, 0, lawn.Dice, mallet, halfWidth: 80);
        lawn.Stand(104, 26, .5f, 44, .42f, pen =>
        {
            Disc(pen, 0, 0, Hex("#fff0d8"));
            pen.OfferTop(new(0, -24), .7f);
        });
        lawn.Person(116, -22, Act.LookUp, left: true, size: .72f);
    }

    static void Disc(Pen pen, float x, float y, SKColor paint)
    {
        pen.Shape($"M{x - 38} {y - 20} V{y - 5} Q{x} {y + 17} {x + 38} {y - 5} V{y - 20} Z", paint, 2.1f, 6);
        pen.Oval(x, y - 20, 38, 14, pen.Lighter(paint), 2, 0);
    }

    /// <summary>He would show her his tail, but it is folded again. She has seen larger ones.</summary>
    public static void Peacock(Tableau lawn)
    {
        lawn.Stand(0, 0, 1.5f, 74, .3f, pen =>
        {
            Tone blue = Hex("#2f7fc0"),
                train = Hex("#3f9a78");
            pen.Shape("M2 -30 Q40 -30 66 2 Q40 10 8 -8 Z", train, 2.1f, 4);
            foreach (var (x, y) in new[] { (26f, -14f), (40f, -6f), (52f, 0f) })
            {
                pen.Oval(x, y, 4.6f, 3.6f, "#f4c04a", 0, 0);
                pen.Oval(x, y, 2.2f, 2, "#2a4a8a", 0, 0);
            }
            pen.OfferAmong(new(15, -17), .9f);
            Fowl(pen, blue);
            pen.Line("M-22 -66 L-28 -78 M-19 -67 L-19 -81 M-16 -66 L-10 -78", blue, 2.2f);
            foreach (var (x, y) in new[] { (-28f, -79f), (-19f, -82f), (-10f, -79f) })
                pen.Oval(x, y, 3.2f, 3.2f, "#3f9a78", 1.2f, 0);
        });
        lawn.Stand(-84, 14, 1.3f, 44, .24f, pen => pen.Moved(0, 0, .84f, 0, true, () => Fowl(pen, Hex("#b08a6a"))));
    }

    /// <summary>It looks to the left.</summary>
    static void Fowl(Pen pen, Tone plumage)
    {
        pen.Line("M-2 -4 V10 h-6 M8 -4 V10 h-6", "#8a6a4a", 2.8f);
        pen.Shape("M-27 -56 Q-28 -67 -19 -67 Q-9 -66 -10 -54 Q-10 -38 4 -34 Q24 -32 26 -18 Q20 0 2 0 Q-20 -2 -22 -22 Q-20 -40 -24 -50 Z", plumage, 2.1f, 5);
        pen.Shape("M-26 -60 L-37 -55 L-26 -53 Z", "#f2b53e", 1.5f, 0);
        pen.Oval(-20, -59, 3.4f, 3.6f, SKColors.White, 0, 0);
        pen.Flat(Ellipse(-21, -59, 1.7f, 2.1f), pen.Theme.Ink);
        pen.Line("M4 -22 q10 8 18 2", pen.Darker(plumage, 1.2f), 2);
    }

    /// <summary>Her sash is tied at the back, where she cannot see the bow. The child can.</summary>
    public static void Bow(Tableau way)
    {
        var admired = new Role(new Pose(Point(-13, 26), Point(13, 26)) { Turned = Turned.Back })
        {
            Dress = new([Garment.Robe], [Garment.Robe], [Hat.None]),
            Woman = true,
            Plain = true,
            Coat = Hex("#e8743f"),
            Before = (pen, _) =>
            {
                pen.Rect(-12, -59, 24, 15, "#f6d27a", 2, 1.9f, 3);
                pen.OfferAmong(new(0, -33));
            },
        };
        int woman = way.Dice.Seed();
        way.Stand(0, 0, 2, 46, .24f, pen => Cast.Draw(pen, new Dice(woman), admired)).IsPerson = true;
        way.Person(-62, 18, Act.Point, size: .72f);
    }

    /// <summary>He has taught the monkey the rules. That was his first mistake.</summary>
    public static void GoWithMonkey(Tableau lawn)
    {
        lawn.Person(-50, -4, Act.Crouch);
        lawn.Stand(0, 0, .8f, 44, .3f, pen =>
        {
            pen.Line("M-26 -12 V2 M26 -12 V2 M0 -4 V10", "#8a5a34", 6);
            pen.Shape("M-38 -26 L0 -8 L38 -26 V-17 L0 2 L-38 -17 Z", "#b57f46", 2, 0);
            pen.Shape("M-38 -26 L0 -44 L38 -26 L0 -8 Z", "#eccb8a", 2, 0);
            pen.Line("M-25 -20 L13 -38 M-13 -14 L25 -32 M-25 -32 L13 -14 M-13 -38 L25 -20", "#a8743e", 1.3f);
            foreach (var (px, py, white) in new[] { (-13f, -26f, false), (0f, -32f, true), (12f, -26f, false), (0f, -20f, true), (-1f, -26f, true), (13f, -32f, true) })
                pen.Oval(px, py, 4.4f, 3, white ? "#fffdf8" : "#3a3444", 1.3f, 0);
            pen.OfferAmong(new(-1, -14), .56f);
        });
        lawn.Stand(52, -2, 1.2f, 40, .26f, Macaque);
    }

    internal static void Macaque(Pen pen)
    {
        Tone fur = Hex("#a8927c"),
            skin = Hex("#e8887a");
        pen.Shape("M-20 2 Q-26 -34 -4 -44 Q20 -42 23 -10 Q23 4 4 5 Z", fur, 2.1f, 6);
        pen.Limb(fur, 8, Point(-6, -34), Point(-22, -24), Point(-38, -34));
        pen.Oval(-40, -35, 4.4f, 4, skin, 1.5f, 0);
        pen.Oval(-10, 1, 12, 5, fur, 1.9f, 2);
        pen.Oval(-21, 2, 5, 3.6f, skin, 1.4f, 0);
        pen.Shape("M-23 -54 Q-25 -76 -4 -77 Q17 -76 15 -54 Q12 -38 -4 -38 Q-20 -39 -23 -54 Z", fur, 2.1f, 4);
        pen.Oval(14, -57, 5, 6, skin, 1.6f, 0);
        pen.Shape("M-21 -56 Q-21 -67 -13 -66 Q-8 -62 -4 -66 Q6 -67 6 -55 Q3 -42 -8 -42 Q-19 -43 -21 -56 Z", skin, 1.7f, 2);
        pen.Flat(Ellipse(-14, -57, 1.9f, 2.3f), pen.Theme.Ink);
        pen.Flat(Ellipse(-3, -57, 1.9f, 2.3f), pen.Theme.Ink);
        pen.Line("M-14 -48 Q-8 -44 -1 -49", pen.Theme.Ink, 1.8f);
    }

    /// <summary>The way along the street would have been longer, and he has only lost one bowl.</summary>
    public static void NoodleCourier(Stage stage, Solid house, float x, float y, float z, Dice dice)
    {
        var courier = new Role(
            new Pose(Point(-17, 12), Point(27, -23))
            {
                Turned = Turned.Side,
                Arms = 1.45f,
                Lean = 5,
                NearFoot = Point(-22, -10),
                FarFoot = Point(16, 0),
                Holds = (pen, grip) =>
                {
                    for (int i = 0; i < 11; i++)
                    {
                        float at = grip.Far.X + Turn.Sin(i * .42f) * 9,
                            up = grip.Far.Y - 6 - i * 9.4f;
                        // The tower can always grow.
                        if (i == 10)
                            pen.OfferAmong(new(at, up - 6), .6f);
                        pen.Shape($"M{at - 14} {up - 8} H{at + 14} Q{at + 11} {up + 2} {at} {up + 2} Q{at - 11} {up + 2} {at - 14} {up - 8} Z", i % 2 == 0 ? "#c8434a" : "#3f3a4a", 1.8f, 1);
                    }
                },
            }
        )
        {
            Coat = Hex("#fbf2e4"),
            Woman = false,
        };
        Cast.Add(stage, x, y, z, dice, courier, toLeft: true, halfWidth: 70, height: 3.6f);
        stage.Stand(x + 1, y - .2f, z - .1f, .1f, .5f, halfWidth: 30, shadow: 0, pen =>
        {
            pen.Line("M-6 -10 q-12 4 -14 14 M-2 -8 q-8 8 -7 16 M3 -8 q0 10 -5 14", "#fff4d8", 2.6f);
            pen.Moved(4, -6, 1, 128, false, () => pen.Shape("M-14 -8 H14 Q11 3 0 3 Q-11 3 -14 -8 Z", "#c8434a", 1.9f, 2));
        });
    }

    /// <summary>Eleven black things and one red sock went into the tub. The line goes from one ridge to the next.</summary>
    public static void PinkNinja(Stage stage, Solid house, float x, float y, float z, Dice dice)
    {
        var pink = Hex("#f58fb0");
        var ashamed = new Pose(Point(-6, 27), Point(10, 27)) { Nod = 14 };
        Cast.Add(stage, x, y, z, dice, TimberHouses.Ninja(ashamed, pink), toLeft: true);
        SKPoint from = TimberHouses.RidgeBefore(stage, house),
            to = stage.At(house.X, house.Y, house.Z1),
            middle = Between(from, to, .5f),
            foot = Chart.Ground(middle.X, middle.Y + z * View.Up);
        stage.Stand(foot.X, foot.Y, z, .2f, 1.6f, halfWidth: 130, shadow: 0, pen =>
        {
            // A pole on each ridge.
            foreach (var ridge in new[] { from - middle, to - middle })
                pen.Rod($"M{ridge.X} {ridge.Y + 9} V{ridge.Y - 34}", "#a8734a", 4.4f);
            SKPoint start = from - middle - new SKPoint(0, 28),
                end = to - middle - new SKPoint(0, 28);
            SKPoint On(float share) => Between(start, end, share) + new SKPoint(0, 26 * 4 * share * (1 - share));
            var rope = OpenLine([.. Enumerable.Range(0, 13).Select(i => On(i / 12f))]);
            pen.Stroke(rope, pen.Theme.Ink, 5.4f, exact: true);
            pen.Stroke(rope, "#fff0d0", 2.8f, exact: true);
            int count = (int)(SKPoint.Distance(from, to) / 42);
            // None hangs before the pole, where it would be a knot.
            for (int i = 0; i < count - 1; i++)
            {
                var peg = On((i + .6f) / count);
                pen.Moved(peg.X, peg.Y, () =>
                {
                    // The last pegs still hold nothing.
                    if (i == count - 2)
                        pen.OfferAmong(new(0, 24));
                    else if (i == 2)
                        pen.Shape("M-6 0 H6 V20 L15 26 Q16 34 8 34 L-6 27 Z", "#e2413c", 1.9f, 2);
                    else
                        pen.Shape("M-9 0 H9 L21 14 L14 21 L10 16 V42 H-10 V16 L-14 21 L-21 14 Z", i == 1 ? pink : "#33354f", 1.9f, 4);
                    pen.Line("M-5 -3 v7 M5 -3 v7", "#e8c088", 2.6f);
                });
            }
        }).Widen(0, 60, 0, 130);
    }

    /// <summary>One hat is enough for all of them, if it is large enough.</summary>
    public static void OneHat(Tableau field)
    {
        const float wide = 1.5f,
            brim = 1.66f;
        var coats = Hues("#e2574f #7a6ab8 #f4c04a #3f6fb0");
        for (int i = 0; i < coats.Length; i++)
        {
            var at = field.At(-66 + i * 47, -43 + i * 30.8f);
            var picker = new Role(
                new Pose(Point(-13, -38), Point(16, -39))
                {
                    Turned = Turned.Half,
                    Arms = 1.75f,
                    NearFoot = Point(i % 2 == 0 ? -13 : 10, -3),
                    FarFoot = Point(i % 2 == 0 ? 12 : -11, 0),
                    Mood = Mood.Happy,
                }
            )
            {
                Dress = field.Stage.Theme.Snow ? null : new([Garment.Robe], [Garment.Tunic], [Hat.None]),
                Coat = coats[i],
            };
            Cast.Add(field.Stage, at.X, at.Y, 0, field.Dice, picker, height: brim);
        }
        var middle = field.At(0, 0);
        field.Stage.CastRound(middle.X, middle.Y, wide, .3f);
        // It is above all hedges, also those before it.
        field.Stage.Add(middle.X - wide, middle.Y - wide, brim, middle.X + wide, middle.Y + wide, 3.6f, margin: 60, pen =>
        {
            var foot = pen.At(middle.X, middle.Y);
            pen.Moved(foot.X, foot.Y - 4, () =>
            {
                pen.OfferAmong(new(-62, 19), .62f);
                Cone(pen);
            });
        });

        static void Cone(Pen pen)
        {
            Tone straw = Hex("#efcf8c");
            var cone = Trace("M-158 -122 L-9 -226 Q0 -232 9 -226 L158 -122 Q162 -92 84 -70 Q0 -52 -84 -70 Q-162 -92 -158 -122 Z");
            pen.Fill(cone, straw, 0, 14);
            pen.Inside(cone, () =>
            {
                for (int i = 0; i < 19; i++)
                    pen.Line($"M0 -228 L{-180 + i * 20} {-118 + 56 * MathF.Sqrt(1 - MathF.Pow((i - 9) / 9.2f, 2))}", pen.Darker(straw, .6f), 1.6f);
                foreach (float share in new[] { .34f, .62f, .88f })
                    pen.Line($"M{-158 * share} {-228 + 106 * share} Q0 {-228 + 212 * share} {158 * share} {-228 + 106 * share}", pen.Darker(straw, .85f), 2.2f);
            });
            pen.Outline(cone, straw, 2.4f);
        }
    }

    /// <summary>A roof that curves upwards at its end was made for this.</summary>
    public static void RoofSlide(Stage stage, Solid house, float x, float y, float z, Dice dice)
    {
        int riders = dice.Seed();
        var flying = new Pose(Point(-15, -38), Point(17, -39))
        {
            Turned = Turned.Half,
            Arms = 1.7f,
            Hip = 17,
            NearFoot = Point(25, -2),
            FarFoot = Point(28, -5),
            Mood = Mood.Laughing,
        };
        stage.Stand(x, y, z, .1f, 1.7f, halfWidth: 100, shadow: .2f, pen =>
        {
            pen.Line("M-58 -62 L-128 -118 M-76 -50 L-132 -94 M-60 -30 L-104 -64", SKColors.White.Fade(.75f), 3.4f);
            pen.Moved(0, -4, 1, 33, false, () =>
            {
                pen.OfferAmong(new(60, -16), .8f);
                pen.Shape("M-58 -2 Q-60 -12 -46 -12 H44 Q60 -14 66 -28 Q74 -24 70 -10 Q64 2 48 2 H-46 Q-58 4 -58 -2 Z", "#d8434a", 2.2f, 4);
                foreach (var (aside, coat) in new[] { (-34f, "#4f8fc0"), (4f, "#f4c04a") })
                    pen.Moved(aside, -6, () =>
                        Cast.Draw(pen, new Dice(riders + (int)aside), new Role(flying) { Size = .76f, Coat = Hex(coat), Dress = pen.Theme.Snow ? null : new([Garment.Shirt], [Garment.Shirt], [Hat.None]) })
                    );
            });
        }).Widen(40, 40, 0, 0);
    }

    /// <summary>She was only asked to sweep the petals off the roof.</summary>
    public static void PetalHeart(Stage stage, Solid house, float x, float y, float z, Dice dice)
    {
        stage.Stand(x, y, z, .1f, .5f, halfWidth: 80, shadow: 0, pen =>
        {
            SKPoint On(float turn, float size)
            {
                float across = 3.2f * 16 * MathF.Pow(Turn.Sin(turn), 3),
                    up = 2.3f * (13 * Turn.Cos(turn) - 5 * Turn.Cos(2 * turn) - 2 * Turn.Cos(3 * turn) - Turn.Cos(4 * turn));
                return Point(size * across, size * (across * .3f - up) - 30);
            }
            pen.Fill(Polygon([.. Enumerable.Range(0, 40).Select(i => On(i * MathF.Tau / 40, 1))]), "#f7a6c0", 0, 0);
            foreach (var (size, count) in new[] { (.3f, 8), (.64f, 20), (1f, 40) })
                for (int i = 0; i < count; i++)
                {
                    var petal = On((i + .5f) * MathF.Tau / count, size);
                    pen.Oval(petal.X, petal.Y, 6, 4.6f, i % 4 == 1 ? "#fff2f6" : "#fbb4ca", size < 1 ? 0 : 1.4f, 0);
                }
        }).Widen(0, 40, 0, 40);
        var at = Chart.Ground(stage.At(x, y, z).X + 92, stage.At(x, y, z).Y + 22 + z * View.Up);
        People.Add(stage, at.X, at.Y, z, dice, Act.Sweep, toLeft: true);
    }

    /// <summary>They have never believed that these carps are made of cloth.</summary>
    public static void CaughtCarp(Stage stage, Solid house, float x, float y, float z, Dice dice)
    {
        const float pole = 190;
        // Above some roofs, the picture ends too soon.
        if (stage.At(x, y, z).Y < pole + 20)
            return;
        stage.Stand(x, y, z, .1f, 3.6f, halfWidth: 190, shadow: 0, pen =>
        {
            pen.Limb("#b98a5a", 6, default, Point(0, -pole));
            pen.Oval(0, -199, 8, 8, "#f2c14a", 2, 3);
            pen.Moved(4, -160, .92f, 9, false, () => FestivalScenes.Carp(pen, "#e0483f", "#ffb08a"));
            pen.Moved(152, -120, () => Hanging(pen, Hex("#f2a050")));
            pen.Moved(-3, -70, () => Climbing(pen, Hex("#f4efe6")));
        }).Widen(0, 30, 30, 0);
    }

    /// <summary>A cat that holds on with both paws, which are the origin.</summary>
    static void Hanging(Pen pen, SKColor fur)
    {
        pen.Limb(fur, 5, Point(4, 62), Point(20, 76), Point(16, 92));
        pen.Limb(fur, 5.5f, Point(-6, 58), Point(-10, 78));
        pen.Limb(fur, 5.5f, Point(6, 58), Point(9, 76));
        pen.Shape("M-8 24 Q-15 48 -11 64 Q0 72 11 64 Q15 48 8 24 Z", fur, 2, 4);
        pen.Line("M-11 44 q5 3 9 0 M-12 54 q6 3 10 0", pen.Darker(fur, 1), 2.4f);
        pen.Limb(fur, 5, Point(-8, 30), Point(-9, 12), Point(-4, 0));
        pen.Limb(fur, 5, Point(8, 30), Point(9, 12), Point(4, 0));
        Head(pen, 0, 22, fur, amazed: true);
    }

    static void Climbing(Pen pen, SKColor fur)
    {
        pen.Limb(fur, 5, Point(-8, 34), Point(-24, 40), Point(-26, 22));
        pen.Shape("M-14 4 Q-20 26 -12 38 Q0 44 8 34 Q8 14 4 2 Z", fur, 2, 4);
        pen.Limb(fur, 5, Point(-4, 10), Point(6, 0));
        pen.Limb(fur, 5, Point(-6, 34), Point(5, 42));
        Head(pen, -7, -4, fur, amazed: false);
    }

    internal static void Head(Pen pen, float x, float y, SKColor fur, bool amazed)
    {
        pen.Shape($"M{x - 13} {y} L{x - 13} {y - 17} L{x - 5} {y - 11} H{x + 5} L{x + 13} {y - 17} L{x + 13} {y} Q{x + 9} {y + 11} {x} {y + 11} Q{x - 9} {y + 11} {x - 13} {y} Z", fur, 2, 2);
        foreach (float eye in new[] { -5f, 5f })
        {
            if (amazed)
                pen.Oval(x + eye, y - 2, 3.6f, 3.8f, SKColors.White, 1.2f, 0);
            pen.Flat(Ellipse(x + eye, y - 2, 1.7f, 2.2f), pen.Theme.Ink);
        }
        pen.Line($"M{x - 3} {y + 5} q3 3 6 0", pen.Theme.Ink, 1.5f);
    }

    /// <summary>Two who were still holding the kite a moment ago.</summary>
    public static void KiteRunners(Tableau way)
    {
        var running = new Pose(Point(25, 4), Point(22, -27))
        {
            Turned = Turned.Side,
            Arms = 1.2f,
            Lean = 10,
            Nod = -14,
            NearFoot = Point(-19, -11),
            FarFoot = Point(14, 0),
        };
        foreach (var (aside, below, size) in new[] { (0f, 0f, .74f), (-54f, 16f, .84f) })
        {
            var at = way.At(aside, below);
            Cast.Add(way.Stage, at.X, at.Y, 0, way.Dice, new Role(running) { Size = size }, toLeft: true);
        }
    }

    /// <summary>He has caught the largest carp of the pond, and it takes him home.</summary>
    public static void BigCatch(Tableau pond)
    {
        int fisher = pond.Dice.Seed();
        var holding = new Pose(Point(19, 12), Point(24, 4))
        {
            Turned = Turned.Side,
            Hip = 21,
            Lean = -13,
            NearFoot = Point(24, -2),
            FarFoot = Point(27, -4),
            Mood = Mood.Amazed,
        };
        pond.Stand(0, 0, 2.2f, 190, 0, pen =>
        {
            pen.Line("M-92 -6 Q-150 -2 -186 -16 M-84 8 Q-140 22 -180 16 M88 -4 Q112 10 132 8", SKColors.White.Fade(.85f), 3);
            pen.Shape("M-72 -22 Q-40 -37 4 -37 Q52 -36 82 -30 Q46 -8 2 -8 Q-42 -8 -72 -22 Z", "#8a5a3c", 2.1f, 0);
            pen.Offer(Holder.Basket, 44, -18, .62f);
            pen.Moved(-18, -8, () => People.Draw(pen, new Dice(fisher), holding));
            pen.Shape("M-72 -22 Q-42 -8 2 -8 Q46 -8 82 -30 Q76 4 46 12 Q0 20 -40 11 Q-66 4 -72 -22 Z", "#c08a52", 2.3f, 6);
            pen.Line("M-62 -4 Q0 12 72 -12", "#8a5a34", 1.8f);
            pen.Line("M-64 14 Q0 28 66 13", SKColors.White.Fade(.8f), 2.6f);
            pen.Line("M-12 -48 Q34 -104 92 -78", "#7a5030", 3.4f);
        }).Widen(10, 0, 90, 20);
        pond.Stand(208, 18, 1.6f, 124, 0, pen =>
        {
            Tone gold = Hex("#ffae3a");
            pen.Flat(Trace("M-80 14 Q-20 -12 60 4 Q84 16 58 28 Q-20 38 -80 14 Z"), Hex("#1f6a7a").Fade(.3f));
            pen.Shape("M-36 -8 L-96 -30 Q-78 -6 -100 14 L-36 4 Z", gold, 2.2f, 3);
            pen.Shape("M-64 -8 Q-18 -34 34 -25 Q64 -17 64 -6 Q62 10 32 15 Q-18 20 -64 2 Z", gold, 2.4f, 6);
            pen.Shape("M-26 -24 Q-6 -46 18 -42 Q10 -32 16 -25 Q-6 -30 -26 -24 Z", gold, 2, 2);
            pen.Flat(Trace("M-20 -22 Q0 -30 14 -22 Q10 -8 -8 -8 Q-22 -12 -20 -22 Z"), Hex("#e2503a"));
            pen.Flat(Trace("M-48 -8 Q-38 -14 -30 -6 Q-36 2 -48 -2 Z"), Hex("#e2503a"));
            pen.Line("M32 -22 Q24 -6 32 12", pen.Darker(gold, 1.1f), 2);
            pen.Oval(46, -12, 5, 5.4f, SKColors.White, 1.5f, 0);
            pen.Flat(Ellipse(47, -12, 2.3f, 2.8f), pen.Theme.Ink);
            pen.Line("M50 4 Q57 6 62 0 M60 2 q10 6 8 14 M56 5 q4 9 -1 14", pen.Theme.Ink, 1.8f);
            pen.Line("M-66 12 Q-10 30 50 20 M70 -14 Q92 -2 78 14", SKColors.White.Fade(.85f), 3);
            // Over its back, and into its mouth.
            pen.Line("M-116 -96 Q62 -78 63 1", SKColors.White, 1.7f);
        });
    }
}
