using static Roamly.Illustration.Characters;

namespace Roamly.Illustration;

/// <summary>Whom one meets at the oasis, and nowhere else.</summary>
static class DesertOriginals
{
    static readonly SKColor Gold = Hex("#ffe0a0");

    /// <summary>One pulls, one is lifted, one has come along: others in the same drawing, each with a place and a size of its own.</summary>
    static void Beside(Pen pen, float x, float y, int seed, Role role, bool toLeft = false) =>
        pen.Moved(x, y, () => Play(pen, new Dice(seed), role with { Plain = true }, toLeft));

    /// <summary>His best carpet is the only one that fits him. It is not for sale, but somebody counts the knots already.</summary>
    public static void CarpetDealer(Pen pen)
    {
        SKColor wool = Hex("#c23a48"),
            teal = Hex("#2f8a94");
        const float longer = 12;
        pen.Moved(0, -longer, () =>
            Play(pen, new Dice(203), new(new(P(-10, 20), P(10, 20)) { Turned = Turned.Front, NearFoot = P(-20, 0), FarFoot = P(20, 0), Mood = Mood.Proud })
            {
                Coat = wool,
                Woman = false,
                Plain = true,
                Size = 1.08f,
                Dress = Bareheaded(pen) with { Trousers = [Hex("#5a4a8a")], Hair = [Hex("#4a3230")] },
                Before = (_, look) =>
                {
                    foreach (int side in new[] { -1, 1 })
                    {
                        pen.Oval(side * 22, longer - 5, 9, 5.4f, look.Shoes, 1.8f, 1.5f);
                        pen.Shape($"M{side * 22 - 12} -22 h24 l-3 {longer + 15} h-18 Z", "#5a4a8a", 2, 3);
                    }
                    for (int i = 0; i < 15; i++)
                        pen.Line($"M{-52 + i * 7.43f} {-15 + MathF.Sin(i * .224f) * 6} v9", Gold, 2.8f);
                    using var carpet = Trace("M-14 -78 Q-38 -79 -52 -68 Q-84 -38 -58 -15 Q0 1 58 -15 Q84 -38 52 -68 Q38 -79 14 -78 Q0 -66 -14 -78 Z");
                    pen.Fill(carpet, wool, 0, 9);
                    pen.Inside(carpet, () =>
                    {
                        pen.Line("M-45 -64 Q-74 -38 -51 -22 Q0 -8 51 -22 Q74 -38 45 -64 Q30 -73 14 -69 Q0 -58 -14 -69 Q-30 -73 -45 -64 Z", Gold, 3.6f);
                        pen.Shape("M0 -58 Q19 -51 33 -38 Q19 -22 0 -16 Q-19 -22 -33 -38 Q-19 -51 0 -58 Z", teal, 1.9f, 0);
                        pen.Shape("M0 -49 Q11 -45 19 -38 Q11 -29 0 -25 Q-11 -29 -19 -38 Q-11 -45 0 -49 Z", Gold, 1.7f, 0);
                        pen.Shape("M0 -44 L8 -38 L0 -31 L-8 -38 Z", wool, 1.4f, 0);
                    });
                    pen.Outline(carpet, wool, 2.4f);
                    // There was enough of it for sleeves.
                    Arms(pen, look, wool, "M49 -66 Q86 -56 78 -42 Q72 -34 50 -36", 14, P(44, -36));
                    pen.Line("M-53 -43 V-29 M53 -43 V-29", Gold, 3.6f);
                    Moustache(pen, Hex("#4a3230"), .86f);
                    pen.Shape("M-11 -101 L-8.5 -121 Q0 -124 8.5 -121 L11 -101 Q0 -97 -11 -101 Z", "#8a3a8a", 2, 3);
                    pen.Line("M1 -121 Q14 -121 14 -110", "#ffd34f", 2.4f);
                },
            })
        );
        // She has turned up a corner, and looks at it from behind.
        Beside(pen, 112, 8, 207, new(new(P(20, 8), P(23, 2)) { Turned = Turned.Side, Hip = 38, Lean = 42, Nod = -22, NearFoot = P(-10, 0), FarFoot = P(6, 0), Mood = Mood.Amazed })
        {
            Coat = Hex("#2f8f6a"),
            Woman = true,
            Size = .94f,
            Dress = Grey(pen),
            Before = (_, look) =>
            {
                pen.Line("M70 -28 l-2 9 M61 -27 l-3 9 M52 -30 l-4 8 M44 -36 l-5 7", Gold, 2.8f);
                pen.Shape("M79 -30 Q58 -40 45 -64 Q33 -55 38 -42 Q57 -24 79 -30 Z", "#ec9f8c", 2.1f, 3);
                pen.Line("M46 -52 l-4 4 M51 -45 l-6 6 M58 -39 l-6 6 M66 -34 l-5 4", "#b8434f", 2);
                pen.Oval(41, -41, 4.6f, 4.4f, look.Skin, 1.6f, 1);
            },
        }, toLeft: true);
        pen.Offer(Holder.Head, 0, -142, isSpare: true);
    }

    /// <summary>
    /// He has heard every story of the desert, and tells them so well that his shadow joins in: see <see cref="CamelShadow"/>.
    /// </summary>
    public static void Storyteller(Pen pen)
    {
        var skin = Hex("#b8794e");
        Play(pen, new Dice(211), new(new(P(-24, 12), P(24, 6)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Shouting, IsMoved = true })
        {
            Coat = Hex("#3f6fb0"),
            Woman = false,
            Plain = true,
            Dress = Grey(pen) with { Men = [Garment.Robe] },
            Before = (_, look) =>
            {
                skin = look.Skin;
                pen.Shape("M-13 -81 Q-15 -64 0 -58 Q15 -64 13 -81 Q8 -74 0 -74 Q-8 -74 -13 -81 Z", "#f4efe6", 1.7f, 2);
                foreach (bool left in new[] { false, true })
                    pen.Moved(left ? -1.8f : 1.8f, -12.6f, .86f, 0, left, () =>
                    {
                        pen.Shape("M12 -97 Q18 -130 46 -132 Q76 -128 73 -98 Q69 -72 48 -63 Q37 -60 34 -70 Q29 -81 13 -83 Z", skin, 2.3f, 5);
                        pen.Shape("M23 -97 Q28 -120 46 -121 Q63 -117 61 -98 Q58 -80 46 -73 Q42 -90 23 -97 Z", pen.Darker(skin, .8f), 1.7f, 0);
                    });
            },
        });
        // What goes in at one ear.
        pen.OfferAmong(new(-42, -78), .62f);
        pen.Moved(-1.8f, -12.6f, .86f, 0, false, () =>
            pen.Shape("M-71 -88 Q-66 -70 -48 -63 Q-37 -60 -34 -70 Q-40 -76 -47 -74 Q-58 -78 -62 -90 Z", skin, 2, 3)
        );
        // And there is a new one.
        Beside(pen, -64, 8, 217, new(new(P(12, -6), P(16, -8)) { Turned = Turned.Side, Nod = -18, NearFoot = P(-5, -2), FarFoot = P(5, -2), Mood = Mood.Happy })
        {
            Coat = Hex("#d8508a"),
            Size = .62f,
        });
    }

    /// <summary>What lies behind the storyteller, where others have only a shadow. It begins at his feet.</summary>
    public static SKPath CamelShadow()
    {
        using var camel = Caravan.Outline();
        // It lies on the ground: low, and slanting as the sun does.
        camel.Transform(new SKMatrix(1.22f, -.06f, 66, .14f, .76f, 54, 0, 0, 1));
        using SKPath start = Trace("M-8 -3 Q2 -7 10 -2 L40 6 L34 30 L14 18 Q-10 6 -8 -3 Z"),
            // The light that comes through is its face: nobody else's shadow laughs.
            face = Trace("M144 -29 a6.5 6.5 0 1 0 13 0 a6.5 6.5 0 1 0 -13 0 Z M160 -25 Q169 -18 179 -24 Q170 -14 160 -25 Z"),
            pupil = Ellipse(152.5f, -29, 2.6f, 3),
            light = face.Op(pupil, SKPathOp.Difference),
            shape = camel.Op(start, SKPathOp.Union);
        return shape.Op(light, SKPathOp.Difference);
    }

    /// <summary>Somebody feeds a shadow.</summary>
    public static void FeedsShadow(Pen pen) =>
        Play(pen, new Dice(223), new(new(P(20, 8), P(25, 4)) { Turned = Turned.Side, Lean = 12, NearFoot = P(-8, 0), FarFoot = P(7, 0), Mood = Mood.Happy })
        {
            Coat = Hex("#f2b53e"),
            Plain = true,
            Size = .7f,
            Before = (_, _) => pen.Line("M34 -64 Q44 -72 52 -70 M34 -64 Q46 -66 53 -62 M34 -64 Q44 -60 50 -55", "#5f9a4a", 3.4f),
        }, toLeft: true);

    /// <summary>He bends down lower than ever, and wonders why it gets lighter all the same.</summary>
    public static void WaterSeller(Pen pen)
    {
        var clay = Hex("#c8704a");
        Play(pen, new Dice(231), new(new(P(12, 26), P(20, 20)) { Turned = Turned.Side, Hip = 36, Lean = 64, Nod = -42, NearFoot = P(-12, 0), FarFoot = P(12, 0), Mood = Mood.Wondering })
        {
            Coat = Hex("#2f8f9a"),
            Woman = false,
            Plain = true,
            Size = 1.05f,
            Dress = Grey(pen),
        });
        pen.Moved(0, 0, 1.05f, 0, false, () =>
        {
            pen.Moved(-4, -48, 1, -5, false, () =>
            {
                pen.Oval(0, -122, 25, 8, pen.Darker(clay, 1.8f), 2, 0);
                pen.OfferAmong(new(0, -104), .74f);
                pen.Shape(
                    "M-26 -122 Q0 -110 26 -122 Q27 -112 20 -104 Q22 -96 38 -84 Q60 -62 52 -32 Q44 -4 20 2 H-20 Q-44 -4 -52 -32 Q-60 -62 -38 -84 Q-22 -96 -20 -104 Q-27 -112 -26 -122 Z",
                    clay,
                    2.4f,
                    10
                );
                pen.Line("M-50 -66 Q0 -46 50 -66 M-54 -50 Q0 -30 54 -50", "#ffe6b0", 3.6f);
                pen.Line("M-47 -56 q8 12 16 4 q8 10 16 3 q8 9 15 2 q8 8 15 -2 q8 6 15 -4 q8 4 15 -5", "#2f8f9a", 3.4f);
            });
            // One strap goes over the jar, and cups hang from it.
            pen.Line("M-46 -66 Q-30 -40 4 -44 Q22 -46 27 -54", "#8a4a34", 4.6f);
            foreach (var (x, y) in new[] { (-30f, -46f), (-14f, -40f), (2f, -39f) })
                pen.Shape($"M{x - 6} {y} h12 l-2 9 q-4 3 -8 0 Z", "#f2c14a", 1.7f, 1);
        });
        // On tiptoe, with the longest reed of the oasis.
        Beside(pen, -84, 8, 237, new(new(P(12, 2), P(16, -2)) { Turned = Turned.Side, Nod = -14, NearFoot = P(-4, -3), FarFoot = P(5, -3), Mood = Mood.Happy })
        {
            Coat = Hex("#f2b53e"),
            Size = .66f,
        });
        pen.Rod("M-72 -56 Q-60 -62 -58 -100 Q-54 -194 -34 -194 Q-22 -194 -18 -166", "#e6d27a", 3.2f);
    }

    /// <summary>The camel has eaten the rope. It likes the new one, too.</summary>
    public static void BeardForRope(Pen pen, SKPoint halter)
    {
        var leads = new Pose(P(-4, 20), P(6, 20)) { Turned = Turned.Half, Lean = -6, NearFoot = P(-8, 0), FarFoot = P(8, 0), Mood = Mood.Happy };
        Bearded(pen, leads, Hex("#3f9a72"), _ =>
        {
            var (x, y) = (halter.X, halter.Y);
            // It hangs down a little, as a rope does, and ends in a loop around the halter.
            pen.Shape(
                $"M-22 -86 Q-26 -62 -12 -50 Q4 -38 24 -46 Q46 -58 {x + 5} {y + 4} L{x - 3} {y - 2} Q40 -78 24 -68 Q14 -66 11 -84 Q4 -76 -5 -77 Q-13 -77 -17 -86 Z",
                SKColors.White,
                2.1f,
                4
            );
            pen.Line($"M-17 -74 Q-14 -58 4 -52 Q20 -50 34 -62 M-9 -70 Q-4 -58 12 -58 Q26 -60 38 -73 M2 -71 Q6 -64 16 -63", "#b9bccb", 1.9f);
            foreach (float share in new[] { .3f, .45f, .6f, .75f, .9f })
                pen.Line($"M{38 + (x - 38) * share - 3} {-70 + (y + 70) * share - 1} q5 0 6 5", "#a9adc0", 1.8f);
            Whiskers(pen, -3, 4);
        });
        // She has brought a real one.
        Beside(pen, 62, 38, 241, new(new(P(20, 6), P(23, 0)) { Turned = Turned.Half, Nod = -10, Mood = Mood.Laughing })
        {
            Coat = Hex("#d8508a"),
            Woman = true,
            Size = .7f,
            Before = (_, _) =>
            {
                pen.Line("M32 -46 Q38 -34 31 -26", pen.InkFor("#c89a5a"), 6.4f);
                pen.Line("M32 -46 Q38 -34 31 -26", "#e8bf7c", 3.4f);
                foreach (float x in new[] { 24f, 40, 32 })
                {
                    pen.Stroke(Ellipse(x, -62, 9, 19), pen.InkFor("#c89a5a"), 6.4f);
                    pen.Stroke(Ellipse(x, -62, 9, 19), "#e8bf7c", 3.4f);
                }
                pen.Rect(19, -66, 26, 7, "#c8854a", 2, 1.8f, 0);
            },
        }, toLeft: true);
        pen.OfferAmong(new(-7, -102), .6f);
    }

    /// <summary>There is no other shade for miles. He lets it by the hour, and must not sit down.</summary>
    public static void ShadeToLet(Pen pen)
    {
        const float longer = 74;
        var robe = Hex("#fff2d8");
        pen.Moved(0, -longer, () =>
            Play(pen, new Dice(251), new(new(P(-15, 24), P(22, 8)) { Turned = Turned.Front, Mood = Mood.Proud })
            {
                Coat = robe,
                Woman = false,
                Plain = true,
                Dress = Bareheaded(pen) with { Men = [Garment.Robe] },
                Before = (_, look) =>
                {
                    foreach (int side in new[] { -1, 1 })
                        pen.Oval(side * 7, longer - 3, 7.4f, 5, look.Shoes, 1.8f, 1.5f);
                    using var cloth = Trace($"M-12 -52 H12 L17 {longer - 7} Q0 {longer - 1} -17 {longer - 7} Z");
                    pen.Fill(cloth, robe, 0, 5);
                    pen.Inside(cloth, () => pen.Line($"M-6 -60 L-8 {longer} M0 -60 V{longer} M6 -60 L8 {longer}", "#d8743f", 2.6f));
                    pen.Outline(cloth, robe, 2.1f);
                    pen.Line("M-12 -46 Q0 -41 12 -46", "#b8434f", 4.6f);
                    pen.Shape("M-32 -97 Q0 -110 32 -97 Q16 -90 0 -91 Q-16 -90 -32 -97 Z", "#e8c070", 2, 3);
                    pen.Shape("M-13 -99 Q-12 -116 0 -117 Q12 -116 13 -99 Q0 -94 -13 -99 Z", "#e8c070", 2, 3);
                    pen.Line("M-13 -101 Q0 -96 13 -101", "#b8434f", 3.4f);
                },
            })
        );
    }

    /// <summary>Who has paid sits in the shade, and keeps the legs in.</summary>
    public static Action<Pen> Tenant(int seed, float size, Mood mood, bool sleeps = false) =>
        pen => Play(pen, new Dice(seed), new(new(P(12, 22), P(17, 18)) { Hip = 9, NearFoot = P(25, 0), FarFoot = P(29, -4), Lean = sleeps ? -12 : 0, Nod = sleeps ? 14 : 0, Mood = mood })
        {
            Size = size,
        });
}
