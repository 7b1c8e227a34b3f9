using static Roamly.Illustration.Characters;

namespace Roamly.Illustration;

/// <summary>Whom one meets only between the lions and the lodge: each in the middle of something, beside somebody who has to live with it.</summary>
static class SavannaOriginals
{
    static readonly SKColor Khaki = Hex("#b99a5e"),
        RangerGreen = Hex("#5f9a5a");

    /// <summary>For the rarest bird of the country he has brought a lens for which he needs three people. Only the bird has seen the bird.</summary>
    public static void LongLens(Stage stage, float x, float y, Dice dice)
    {
        const float size = .88f;
        Notice(stage, x - 1.4f, y + 1.4f);
        stage.Stand(x, y, 0, .2f, 3.6f, halfWidth: 330, shadow: .2f, pen =>
            pen.Moved(0, 0, size, 0, false, () =>
            {
                foreach (float aside in new[] { -106f, -196f, -287f })
                    pen.Flat(Ellipse(aside + 16, 2, 34, 8), pen.Theme.ShadowColour.Fade(.26f));
                pen.Moved(-24, -94, 1, 10.5f, false, () => Lens(pen));
                var carries = Poses.HandsUp with { NearFoot = P(-8, 0), FarFoot = P(8, 0) };
                foreach (
                    var (aside, who, high, coat, mood) in new[]
                    {
                        (-106f, 4, .8f, "#f6b63a", Mood.Laughing),
                        (-196f, 9, .95f, "#e2553f", Mood.Glancing),
                        (-287f, 15, 1.1f, "#2f8fb0", Mood.Happy),
                    }
                )
                    pen.Moved(aside, 0, () =>
                        Play(pen, new Dice(who), new(carries with { Mood = mood })
                        {
                            Size = high,
                            Coat = Hex(coat),
                            Plain = true,
                            Dress = Bareheaded(pen) with { Women = [Garment.Shirt], Men = [Garment.Shirt] },
                        })
                    );
                Play(pen, new Dice(21), new(new(P(15, -12), P(25, -16)) { Turned = Turned.Side, NearFoot = P(-12, 0), FarFoot = P(9, 0), Lean = 5, Mood = Mood.Amazed })
                {
                    Coat = Khaki,
                    Woman = false,
                    Plain = true,
                    Dress = new([Garment.Vest], [Garment.Vest], [Hat.SunHat]) { Skin = [Hex("#e0a87c")], Trousers = [Hex("#7a6a4a")] },
                }, toLeft: true);
            })
        ).IsPerson = true;
    }

    /// <summary>It points to the left. The origin is the middle of its rear end.</summary>
    static void Lens(Pen pen)
    {
        Tone dark = Hex("#54506a"),
            light = Hex("#fffaf0");
        pen.Rect(-8, -17, 27, 31, Hex("#54506a"), 4, 2.1f, 3);
        pen.Rect(0, -23, 12, 8, Hex("#54506a"), 2, 1.9f, 0);
        float from = -8;
        foreach (var (length, high, colour) in new[] { (50f, 10f, dark), (70f, 13f, light), (70f, 16f, dark), (76f, 19f, light) })
        {
            pen.Shape($"M{from} {-high} h{-length} v{high * 2} h{length} Z", colour, 2.2f, 5);
            pen.Line($"M{from - length + 9} {1 - high} v{high * 2 - 2}", "#f0483a", 5);
            from -= length;
        }
        // What he photographs goes on behind it.
        pen.OfferAmong(new(-196, -14), .62f);
        pen.Shape($"M{from} -20 L{from - 30} -27 V27 L{from} 20 Z", dark, 2.2f, 5);
        pen.Oval(from - 30, 0, 8, 27, "#9fdbe6", 2.2f, 2);
        pen.Line($"M{from - 33} -15 q-3 8 -2 16", SKColors.White, 2.6f);
        pen.Moved(from - 14, -25, 1.15f, -9, true, () => Roller(pen));
    }

    /// <summary>A roller with all its colours. It looks down, into the glass.</summary>
    static void Roller(Pen pen)
    {
        pen.Line("M-3 -5 v6 M3 -5 v6", "#8a5a34", 2);
        pen.Shape("M-10 -14 L-40 -2 L-36 -10 L-12 -22 Z", "#2f6fc0", 1.8f, 0);
        pen.Shape("M-14 -16 Q-10 -32 6 -32 Q16 -26 14 -14 Q8 -3 -4 -4 Q-12 -6 -14 -16 Z", "#5fd0d0", 1.9f, 3);
        pen.Shape("M4 -28 Q16 -28 15 -14 Q11 -6 5 -6 Q9 -18 4 -28 Z", "#c88ad8", 1.5f, 0);
        pen.Shape("M-14 -17 Q-6 -24 3 -17 Q-3 -7 -14 -9 Z", "#2f6fc0", 1.6f, 1);
        pen.Oval(12, -35, 10, 9, "#5fd0d0", 1.9f, 2);
        pen.Shape("M20 -37 L32 -29 L19 -30 Z", "#4a4052", 1.4f, 0);
        pen.Flat(Ellipse(15, -36, 2, 2.4f), pen.Theme.Ink);
    }

    /// <summary>Her legs are so fast that they are a wheel. The cheetah had only wanted to keep up until the bus stop.</summary>
    public static void WheelRunner(Stage stage, float x, float y, Dice dice)
    {
        Notice(stage, x, y);
        stage.Stand(x, y, 0, .2f, 2.8f, halfWidth: 130, shadow: .34f, pen =>
        {
            var dust = Hex("#fff0cc");
            pen.Flat(Trace("M-122 4 Q-126 -12 -108 -13 Q-102 -30 -84 -22 Q-72 -40 -54 -26 Q-36 -30 -32 -12 Q-20 -6 -26 4 Z"), dust.Fade(.85f));
            pen.Line("M-110 -2 h24 q14 -3 9 -12 q-7 -6 -11 2 M-72 2 h26 q13 -4 8 -12 q-8 -5 -10 3", "#b98850", 2.2f);
            pen.Line("M-88 -112 h36 M-104 -94 h40 M-90 -76 h30", dust, 3.4f);
            SKColor top = Hex("#f6c63e"),
                shorts = Hex("#e2413f");
            var runs = new Pose(P(21, 9), P(-17, 8)) { Turned = Turned.Side, Lean = 15, NearFoot = P(-4, 0), FarFoot = P(4, 0), Mood = Mood.Happy };
            SKColor skin = default;
            pen.Inside(Trace("M-70 -190 H90 V-72 H-70 Z"), () =>
                pen.Moved(0, -32, () =>
                    Play(pen, new Dice(35), new(runs)
                    {
                        Coat = top,
                        Woman = true,
                        Plain = true,
                        Size = 1.08f,
                        Dress = Bareheaded(pen) with { Women = [Garment.Shorts], Trousers = [shorts] },
                        Before = (_, look) => skin = look.Skin,
                    })
                )
            );
            // So many legs, one after the other.
            pen.Flat(Ellipse(0, -41, 42, 42), dust.Fade(.6f));
            for (int i = 0; i < 9; i++)
                pen.Moved(0, -41, 1, i * 40 + 8, false, () =>
                {
                    pen.Limb(skin, 8, P(0, 0), P(4, 17), P(0, 32));
                    pen.Shape("M-5 30 H6 Q17 33 16 40 H-6 Z", i % 2 == 0 ? "#2f8fb0" : "#ef7f3f", 1.7f, 1);
                });
            pen.Shape("M-13 -84 Q0 -88 12 -83 Q19 -70 12 -60 Q0 -55 -12 -61 Q-18 -72 -13 -84 Z", shorts, 2, 4);
            pen.Line("M37 -76 Q50 -62 52 -44 M-37 -8 Q-50 -20 -52 -38", dust, 3.4f);
        }).IsPerson = true;
    }

    /// <summary>The fastest animal in the world, until a moment ago.</summary>
    public static void BeatenCheetah(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .3f, 1.9f, halfWidth: 96, shadow: .3f, pen =>
        {
            Tone fur = Hex("#f0c264");
            var spot = Hex("#5a3a2a");
            // The tail holds up what one holds up then.
            pen.Rod("M-50 -10 Q-74 -12 -72 -44 L-70 -58", fur, 5);
            pen.Rod("M-71 -50 L-66 -92", "#8a5a34", 3);
            pen.Shape("M-67 -91 Q-54 -98 -42 -90 T-20 -90 L-24 -66 Q-36 -62 -46 -67 T-69 -66 Z", "#fffdf8", 2, 2);
            foreach (var (hip, knee, paw) in new[] { (-36f, -44f, -35f), (18f, 12f, 24f) })
                pen.Limb(pen.Darker(Hex("#f0c264")), 8, P(hip, -22), P(knee, -40), P(paw, -48));
            var body = Trace("M-54 -12 Q-52 -32 -24 -32 Q8 -36 34 -28 Q42 -14 32 -2 Q-14 5 -44 0 Q-54 -4 -54 -12 Z");
            pen.Fill(body, fur, 0, 6);
            pen.Inside(body, () =>
            {
                pen.Flat(Ellipse(-8, -32, 40, 10), Hex("#fff0cc"));
                for (int i = 0; i < 14; i++)
                    pen.Flat(Ellipse(-48 + i % 7 * 13 + i / 7 * 6, -15 + i / 7 * 9, 2.7f, 2.3f), spot);
            });
            pen.Outline(body, fur, 2.2f);
            foreach (var (hip, knee, paw) in new[] { (-24f, -24f, -14f), (28f, 32f, 42f) })
                pen.Limb(fur, 8, P(hip, -20), P(knee, -42), P(paw, -44));
            // Its head hangs back onto the road, and its tongue beside it.
            pen.Moved(51, -15, 1, 158, false, () =>
            {
                pen.Oval(-11, -14, 5, 5.4f, fur, 1.9f, 0);
                pen.Oval(10, -15, 5, 5.4f, fur, 1.9f, 0);
                pen.Oval(0, 0, 17, 15, fur, 2.2f, 3);
                foreach (var (px, py) in new[] { (-10f, -6f), (-4f, -11f), (5f, -11f) })
                    pen.Flat(Ellipse(px, py, 1.9f, 1.7f), spot);
                pen.Oval(0, 7, 9, 6.4f, "#fff0cc", 1.5f, 0);
                pen.Shape("M-4 10 Q-14 18 -21 11 Q-26 2 -20 -2 Q-15 0 -14 5 Q-10 8 -5 5 Z", "#f08a8a", 1.7f, 1);
                pen.Oval(0, 4, 2.8f, 2, spot, 0, 0);
                foreach (float eye in new[] { -7f, 7f })
                {
                    pen.Oval(eye, -3, 4.2f, 4.4f, SKColors.White, 1.3f, 0);
                    pen.Flat(Ellipse(eye - 1.8f, -2.6f, 1.8f, 2.2f), pen.Theme.Ink);
                }
            });
        });

    /// <summary>They play hide-and-seek. She only needs a reed for it, and the lion needs the whole afternoon.</summary>
    public static void ThinRanger(Stage stage, float x, float y, Dice dice)
    {
        Notice(stage, x, y);
        stage.Stand(x, y, 0, .2f, 3.8f, halfWidth: 130, shadow: .2f, pen =>
        {
            SKColor skin = Hex("#7a482f"),
                reed = Hex("#8f9e48");
            pen.Line("M-9 1 Q-18 -60 -30 -84 M8 1 Q18 -46 34 -66", pen.Darker(reed), 4);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Limb("#8a6a4a", 6, P(side * 3, -56), P(side * 3.4f, -4));
                pen.Oval(side * 6, -2, 7, 4, "#5a4038", 1.7f, 1);
            }
            pen.Shape("M-7 -122 Q0 -126 7 -122 L8 -54 Q0 -50 -8 -54 Z", RangerGreen, 2, 3);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Limb(RangerGreen, 5, P(side * 7, -118), P(side * 10, -88), P(side * 9, -66));
                pen.Oval(side * 9, -62, 3.6f, 4, skin, 1.6f, 0);
            }
            // Of her, only the head is as large as that of others.
            pen.Moved(-4, -122 + 74, () =>
                pen.Inside(Trace("M-46 -150 H46 V-74 H-46 Z"), () =>
                    Play(pen, new Dice(3), new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, Mood = Mood.Amazed })
                    {
                        Coat = RangerGreen,
                        Woman = true,
                        Plain = true,
                        Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.SunHat]) { Skin = [skin], Hair = [Hex("#2a2028")] },
                    })
                )
            );
            // It bends, and leaves her both eyes to look with.
            pen.Rod("M0 4 Q3 -74 14 -126 Q18 -156 7 -186", reed, 3.6f);
            pen.Moved(7, -186, 1, -16, false, () =>
            {
                pen.Shape("M-5.5 2 Q-6 -26 0 -28 Q6 -26 5.5 2 Q0 6 -5.5 2 Z", "#8a4a30", 2, 2);
                pen.Line("M0 -28 v-12", reed, 2.6f);
            });
            pen.Shape("M-1 2 Q-5 -70 -22 -116 Q-12 -66 -9 2 Z M1 2 Q6 -50 24 -92 Q14 -44 9 2 Z", reed, 1.8f, 0);
            // Behind the lion somebody else may play, too.
            pen.OfferAmong(new(112, -2), .62f);
            pen.Moved(74, 3, () => Seeker(pen));
        }).IsPerson = true;
    }

    /// <summary>The bottle is for the smallest one, and it knows that it must sit down for it.</summary>
    public static void BottleTime(Stage stage, float x, float y, Dice dice)
    {
        BigGame.Elephant(stage, x + .9f, y - .9f, dice, Trunk.Reaching, .46f, toLeft: true, stance: Stance.Sitting);
        stage.Stand(x, y, 0, .2f, 2.2f, halfWidth: 60, shadow: .24f, pen =>
            Play(pen, new Dice(12), new(new(P(20, -22), P(14, 16)) { NearFoot = P(-8, 0), FarFoot = P(9, 0), Nod = -6, Mood = Mood.Laughing })
            {
                Coat = RangerGreen,
                Woman = false,
                Plain = true,
                Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.Cap]) { Skin = [Hex("#7a482f")], Hair = [Hex("#2a2028")] },
                Before = (_, _) => pen.Moved(24, -98, () => Bottle(pen, 68)),
            })
        ).IsPerson = true;
    }

    /// <summary>Milk for a calf. Its teat points up, if it isn't turned.</summary>
    public static void Bottle(Pen pen, float turn) =>
        pen.Moved(0, 0, 1, turn, false, () =>
        {
            pen.Oval(0, -15, 4, 5, "#e8a06a", 1.6f, 0);
            pen.Rect(-6.5f, -12, 13, 25, "#fffdf6", 3, 1.9f, 2);
            pen.Line("M-4 1 H4 M-4 6 H4", "#8fb0c0", 1.6f);
        });

    /// <summary>A lion that leans on the very reed, and looks into the distance.</summary>
    static void Seeker(Pen pen)
    {
        Tone fur = Hex("#e8b266"),
            mane = Hex("#b5703c");
        pen.Rod("M18 -22 Q50 -8 54 -34 Q56 -48 48 -54", fur, 4.6f);
        pen.Oval(47, -58, 6, 8, mane, 1.6f, 0);
        foreach (float leg in new[] { -11f, 13f })
        {
            pen.Limb(fur, 13, P(leg, -34), P(leg, -6));
            pen.Oval(leg + 5, -2, 12, 5.6f, fur, 2, 1);
        }
        pen.Shape("M-19 -92 Q0 -100 19 -92 Q32 -54 24 -26 Q0 -14 -24 -26 Q-32 -54 -19 -92 Z", fur, 2.3f, 8);
        pen.Flat(Ellipse(3, -52, 14, 24), Hex("#fbe0b0"));
        pen.Limb(fur, 10, P(-19, -84), P(-46, -82), P(-69, -96));
        pen.Oval(-72, -98, 7.4f, 7, fur, 1.9f, 1);
        pen.Fill(Blob(new Dice(5), 2, -112, 33, 32, 11), mane, 2.3f, 7);
        pen.Oval(-13, -131, 7, 7, fur, 1.9f, 0);
        pen.Oval(20, -131, 7, 7, fur, 1.9f, 0);
        pen.Oval(5, -112, 21, 19, fur, 2.1f, 3);
        pen.Oval(11, -104, 12, 8.6f, "#fbe9cc", 1.5f, 0);
        pen.Shape("M8 -111 H18 L13 -105 Z", "#6a4038", 1.2f, 0);
        pen.Line("M8 -100 Q13 -96 18 -100", pen.Theme.Ink, 1.8f);
        foreach (float eye in new[] { 2f, 17f })
        {
            pen.Oval(eye, -117, 4.2f, 4.4f, SKColors.White, 1.3f, 0);
            pen.Flat(Ellipse(eye + 2, -117, 1.9f, 2.3f), pen.Theme.Ink);
        }
        pen.Limb(fur, 10, P(19, -84), P(48, -96), P(26, -125));
        pen.Shape("M6 -126 Q22 -136 35 -127 Q36 -120 28 -119 Q16 -122 6 -121 Z", fur, 1.9f, 1);
    }

    /// <summary>The kitchen of the camp is on its way to the village. In the uppermost pot, the soup is still hot.</summary>
    public static void PotTower(Stage stage, float x, float y, Dice dice)
    {
        Notice(stage, x, y);
        stage.Stand(x, y, 0, .25f, 5, halfWidth: 100, shadow: .34f, pen =>
        {
            SKColor apron = Hex("#fffaf0"),
                coat = Hex("#2f8f9a");
            Play(pen, new Dice(46), new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(10, -4), Mood = Mood.Happy })
            {
                Coat = coat,
                Woman = false,
                Plain = true,
                Dress = Bareheaded(pen) with { Men = [Garment.Apron] },
                Before = (_, look) =>
                {
                    pen.Shape("M-10 -70 H10 L18 -52 L20 -24 Q0 -17 -20 -24 L-18 -52 Z", apron, 2, 5);
                    pen.Line("M-9 -42 H9", pen.Darker(apron), 2);
                    foreach (bool left in new[] { true, false })
                        pen.Moved(0, 0, 1, 0, left, () =>
                        {
                            using var arm = Trace("M11 -68 Q26 -62 48 -74");
                            pen.Bar(arm, coat, 9);
                            pen.Oval(52, -76, 5.6f, 5.4f, look.Skin, 1.7f, 1);
                            // Pans are light. It is their number.
                            foreach (var (aside, below, size, colour) in new[] { (54f, -40f, 1f, "#5a5468"), (33f, -42f, .72f, "#d98248") })
                                pen.Moved(aside, below, size, 0, false, () =>
                                {
                                    pen.Rod("M0 -30 V-10", "#8a5a34", 4);
                                    pen.Oval(0, 2, 15, 16, colour, 2, 2);
                                    pen.Oval(0, 2, 9.6f, 10.4f, pen.Lighter(Hex(colour), .3f), 0, 0);
                                });
                        });
                },
            });
            // The lowest one is his hat.
            pen.Shape("M-25 -99 L-22 -126 Q0 -132 22 -126 L25 -99 Q0 -91 -25 -99 Z", "#d98248", 2.2f, 5);
            pen.Line("M-25 -101 Q0 -93 25 -101", "#f2b98a", 3);
            float up = -126;
            foreach (
                var (aside, wide, high, turn, colour) in new[]
                {
                    (3f, 34f, 27f, 3f, "#4f86c0"),
                    (-4f, 27f, 20f, -5f, "#e2553f"),
                    (4f, 30f, 24f, 4f, "#8a8fa4"),
                    (-2f, 21f, 19f, -4f, "#3f9a62"),
                }
            )
            {
                pen.Moved(aside, up, 1, turn, false, () => Pot(pen, wide, high, Hex(colour)));
                up -= high + 2;
            }
            // Soup of what is in season.
            pen.OfferAmong(new(2, up - 20), .66f);
            pen.Moved(-2, up, 1, -2, false, () =>
            {
                pen.Line("M-10 -26 q-6 -7 0 -14 t0 -14 M8 -28 q-6 -7 0 -14 t0 -14", apron.Fade(.85f), 3.6f);
                Pot(pen, 25, 22, Hex("#f6b63a"));
            });
        }).IsPerson = true;
    }

    /// <summary>The origin is the middle of its floor.</summary>
    static void Pot(Pen pen, float wide, float high, SKColor colour)
    {
        pen.Rod($"M{-wide} {-high * .66f} q-9 1 -7 9 q2 3 7 2 M{wide} {-high * .66f} q9 1 7 9 q-2 3 -7 2", pen.Darker(colour), 3);
        pen.Shape($"M{-wide} {-high} L{-wide + 4} -2 Q0 5 {wide - 4} -2 L{wide} {-high} Q0 {-high + 6} {-wide} {-high} Z", colour, 2.1f, 4);
        pen.Oval(0, -high, wide, 4.6f, pen.Lighter(colour, .3f), 1.9f, 0);
        pen.Line($"M{-wide + 6} {-high * .5f} q2 {high * .2f} 3 {high * .3f}", SKColors.White.Fade(.7f), 3);
    }

    /// <summary>She feels some petals on her hand, and looks for the wind. The giraffe has already got to the dessert.</summary>
    public static void GrazedHat(Stage stage, float x, float y, Dice dice)
    {
        const float size = 1.2f;
        Notice(stage, x, y);
        stage.Stand(x, y, 0, .3f, 3.7f, halfWidth: 290, shadow: .3f, pen =>
        {
            SKColor dress = Hex("#e8508a"),
                felt = Hex("#f8dfa0"),
                ribbon = Hex("#2f8f9a");
            pen.Flat(Ellipse(232, 2, 100, 17), pen.Theme.ShadowColour.Fade(.26f));
            Lady(pen, new(P(-8, 22), P(25, 2)) { Turned = Turned.Half, Nod = -5, NearFoot = P(-6, 0), FarFoot = P(6, 0), Mood = Mood.Wondering }, dress, size);
            pen.Moved(0, -102 * size, size, 4, true, () => WideHat(pen, felt, ribbon, 1.2f));
            pen.Moved(204, 0, 1, 0, true, () => Grazer(pen));
            foreach (var (px, py, turn) in new[] { (-45f, -84f, 20f), (-56f, -62f, -30f), (-39f, -57f, 60f), (-52f, 2f, 10f), (-28f, 8f, -14f) })
                pen.Moved(px, py, 1, turn, false, () => pen.Oval(0, 0, 5, 3, pen.Theme.Flowers[0], 1.4f, 0));
            pen.Moved(-88, 10, () =>
                Play(pen, new Dice(31), new(new(P(-8, 20), P(22, -14)) { Arms = 1.2f, Nod = -14, NearFoot = P(-6, 0), FarFoot = P(6, 0), Mood = Mood.Laughing })
                {
                    Coat = Hex("#f6b63a"),
                    Plain = true,
                    Size = .66f,
                    Dress = Bareheaded(pen) with { Women = [Garment.Dress], Men = [Garment.Shirt] },
                })
            );
            // There is room for dinner music.
            pen.OfferAmong(new(-82, -10), .58f);
        }).IsPerson = true;
    }

    /// <summary>A giraffe that has found a meadow in the air. It looks to the right.</summary>
    static void Grazer(Pen pen)
    {
        SKColor hide = Hex("#f4d28c"),
            dark = pen.Darker(hide, .8f);
        foreach (var (hip, foot, far) in new[] { (-24f, -19f, true), (20f, 22f, true), (-34f, -38f, false), (28f, 33f, false) })
        {
            pen.Limb(far ? dark : hide, 9.5f, P(hip, -128), P((hip + foot) / 2 + (far ? 2 : -2), -66), P(foot, -6));
            pen.Rect(foot - 6, -7, 12, 8, "#6a4a3c", 2, 1.6f, 0);
        }
        pen.Limb(hide, 4, P(-40, -154), P(-58, -132), P(-52, -98));
        pen.Shape("M-55 -100 Q-62 -84 -54 -74 Q-45 -84 -49 -100 Z", "#5a3a30", 1.6f, 0);
        // A neck in one line with the back would be a bench.
        BigGame.Coat(pen, new Dice(9), Trace("M6 -166 Q38 -209 90 -209 Q134 -207 149 -184 L132 -164 Q114 -184 88 -184 Q62 -182 46 -142 Z"), hide);
        BigGame.Coat(pen, new Dice(10), Trace("M-46 -146 Q-44 -172 -8 -176 Q28 -190 44 -166 Q46 -134 12 -122 Q-34 -114 -46 -146 Z"), hide);
        pen.Moved(140, -170, 1, 22, false, () =>
        {
            BigGame.GiraffeHead(pen, hide);
            pen.Line("M37 12 q8 8 6 18", "#5fa04a", 2.6f);
            pen.Oval(44, 32, 8, 8, pen.Theme.Flowers[0], 1.7f, 2);
            pen.Oval(44, 32, 3, 3, "#fff2b0", 1, 0);
        });
    }

    /// <summary>Whoever passes looks.</summary>
    static void Notice(Stage stage, float x, float y) => stage.Happenings.Add(stage.At(x, y, 1));
}
