namespace Roamly.Illustration;

/// <summary>Nobody else on this beach is built like them, and each is busy. They come last, with dice of their own.</summary>
static class BeachOriginals
{
    static readonly SKColor Gold = Hex("#ffc72e"),
        Pink = Hex("#ff4f93"),
        Teal = Hex("#22b8ac");

    static SKPoint P(float x, float y) => new(x, y);

    static Wardrobe Bareheaded(Pen pen) => pen.Theme.Wardrobe with { Hats = [Hat.None] };

    /// <summary>Whoever plays a part here has no hands free for what is hidden.</summary>
    static void Play(Pen pen, int seed, Role role, bool toLeft = false) => pen.Occupied(() => Cast.Draw(pen, new Dice(seed), role, toLeft));

    static void Stick(Pen pen, SKPoint hand, float x, float y)
    {
        pen.Rod($"M{hand.X} {hand.Y} l{x} {y}", "#e8c08a", 3);
        pen.Oval(hand.X + x, hand.Y + y, 4.6f, 4.6f, "#fffaf0", 1.6f, 1);
    }

    /// <summary>His drum goes once around his belly. So there is room for all the children of the street.</summary>
    public static void RoundDrummer(Tableau road) =>
        road.Stand(0, 0, 3, 150, 1, pen =>
        {
            const float rim = -66;
            void Child(int seed, float x, float y, float size, SKColor shirt, bool toLeft, Turned turned = Turned.Side) =>
                pen.Moved(x, y, () =>
                    Play(pen, seed, new(new(P(15, -6), P(20, -16)) { Turned = turned, Arms = 1.2f, Lean = 5, NearFoot = P(-9, 0), FarFoot = P(8, 0), Mood = Mood.Laughing, Holds = (_, grip) =>
                            {
                                Stick(pen, grip.Near, 19, 5);
                                Stick(pen, grip.Far, 18, -9);
                            } })
                    {
                        Size = size,
                        Coat = shirt,
                        Plain = true,
                        Dress = Bareheaded(pen),
                    }, toLeft)
                );
            Child(4, -78, -30, .88f, Pink, false);
            Child(9, 80, -30, .86f, Hex("#8a5ae0"), true);
            foreach (int side in new[] { -1, 1 })
                pen.Oval(side * 17, -3, 13, 8, "#6a4630", 2, 2);
            using var shell = Trace($"M-92 {rim} V{rim + 32} A92 27 0 0 0 92 {rim + 32} V{rim} Z");
            pen.Fill(shell, Teal, 0, 0);
            pen.Inside(shell, () =>
            {
                for (int i = -5; i < 6; i++)
                    pen.Line($"M{i * 19 - 9.5f} {rim + 24 - i * i * .7f} l9.5 26 l9.5 -26", Gold, 4);
            });
            pen.Outline(shell, Teal, 2.4f);
            pen.Stroke(Trace($"M-92 {rim + 32} A92 27 0 0 0 92 {rim + 32}"), Hex("#fffaf0"), 6);
            pen.Fill(Ellipse(0, rim, 92, 27), "#fff6e2", 2.4f, 0);
            pen.Stroke(Ellipse(0, rim, 89, 25), Gold, 4.4f);
            pen.Fill(Ellipse(0, rim, 53, 15), pen.Darker(Teal), 2.2f, 0);
            // Behind him there is still room on the skin.
            pen.OfferAmong(P(47, rim - 2), .56f);
            using var above = Trace($"M-140 -240 H140 V{rim} H51 A51 13 0 0 1 -51 {rim} H-140 Z");
            pen.Inside(above, () => pen.Moved(0, 4, () =>
                Play(pen, 31, new(new(P(-20, -34), P(20, -36)) { Turned = Turned.Front, Arms = 1.5f, Mood = Mood.Laughing, Holds = (_, grip) =>
                        {
                            Stick(pen, grip.Near, -13, -20);
                            Stick(pen, grip.Far, 13, -20);
                        } })
                {
                    Size = 1.3f,
                    Woman = false,
                    Plain = true,
                    Coat = Pink,
                    Dress = Bareheaded(pen) with { Skin = Hues("#8a5436"), Men = [Garment.Shirt] },
                    Before = (_, _) =>
                    {
                        pen.Shape("M-13 -74 Q-36 -70 -39 -48 Q-38 -26 0 -24 Q38 -26 39 -48 Q36 -70 13 -74 Q0 -68 -13 -74 Z", Pink, 2.1f, 6);
                        pen.Line("M-16 -72 Q-25 -58 -24 -40 M16 -72 Q25 -58 24 -40", "#fffaf0", 5);
                        pen.Shape("M-19 -98 Q-18 -116 0 -116 Q18 -116 19 -98 Q0 -104 -19 -98 Z", Gold, 1.9f, 3);
                        pen.Shape("M-27 -96 Q0 -108 27 -96 Q24 -90 0 -98 Q-24 -90 -27 -96 Z", Gold, 1.9f, 1);
                    },
                })
            ));
            Child(14, -104, 20, .8f, Gold, false);
            Child(22, 120, 6, .74f, Hex("#ff7a3c"), true);
        }).IsPerson = true;

    /// <summary>She is so long that she needs three towels, and cream by the bucket. The tide has reached her toes, and not yet her knees.</summary>
    public static void LongBather(Tableau shore)
    {
        const float along = -14,
            longer = 232;
        shore.Stand(0, 0, 2.4f, 230, 0, pen =>
        {
            // With his hands, he would not get to her feet before the evening.
            pen.Moved(2, -34, () =>
                Play(pen, 6, new(new(P(12, 18), P(20, 13)) { Turned = Turned.Side, Lean = 9, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Happy })
                {
                    Woman = false,
                    Bathing = true,
                    Dress = Bareheaded(pen) with { Men = [Garment.Shorts], Trousers = [Teal], Hats = [Hat.Straw], Skin = Hues("#b87548") },
                }, toLeft: true)
            );
            pen.Moved(40, -38, () =>
            {
                pen.Line("M-15 -24 Q0 -50 15 -24", "#8a93a8", 2.2f);
                pen.Oval(0, -24, 15, 5.4f, "#fffdf8", 1.8f, 0);
                // What stands in the cream looks like one more mop.
                pen.OfferAmong(P(1, -6), .56f);
                pen.Shape("M-15 -24 Q0 -16 15 -24 L12 3 Q0 7 -12 3 Z", Gold, 2, 3);
            });
            pen.Moved(166, -42, 1, along, false, () =>
            {
                foreach (var (x, cloth, stripe) in new[] { (-104f, Hex("#ff7a3c"), Hex("#fffaf0")), (-212f, Teal, Gold), (-318f, Hex("#8a5ae0"), Hex("#ffb0d0")) })
                {
                    using var towel = Trace($"M{x} -26 L{x + 104} -24 L{x + 96} 27 L{x - 8} 25 Z");
                    pen.Fill(towel, cloth, 0, 0);
                    pen.Inside(towel, () =>
                    {
                        for (int i = 0; i < 4; i++)
                            pen.Line($"M{x + 14 + i * 26} -30 l-9 60", stripe, 8);
                    });
                    pen.Outline(towel, cloth, 2.1f);
                }
                // The tide has got as far as this.
                pen.Moved(-340, 2, 1, -along, false, () =>
                {
                    pen.Shape("M-30 6 Q-30 -14 -12 -16 Q0 -25 14 -17 Q30 -17 30 -3 Q36 10 22 16 Q6 24 -10 18 Q-28 19 -30 6 Z", "#fffdf8", 1.8f, 3);
                    pen.Line("M-20 12 q7 -6 13 0 M2 14 q7 -6 13 0", "#9adbe0", 2.6f);
                });
                // Beside her it is clear what happens without the cream.
                pen.OfferAmong(P(4, 6), .56f);
                pen.Moved(-104, 0, 1, 90, false, () =>
                    Play(pen, 12, new(new(P(-19, -17), P(19, -17)) { Turned = Turned.Front, Arms = 1.15f, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Sleepy })
                    {
                        Woman = true,
                        Plain = true,
                        Coat = Hex("#d99a6c"),
                        Dress = Bareheaded(pen) with { Women = [Garment.Shorts], Hair = Hues("#5a3428"), Skin = Hues("#d99a6c") },
                        Before = (_, look) =>
                        {
                            foreach (int side in new[] { -1, 1 })
                            {
                                pen.Limb(look.Skin, 12.5f, P(side * 6.6f, -22), P(side * 7.6f, longer * .5f), P(side * 7, longer - 6));
                                pen.Oval(side * 8.4f, longer, 7.4f, 9, look.Skin, 1.9f, 2);
                                for (int toe = 0; toe < 4; toe++)
                                    pen.Oval(side * (4 + toe * 3.6f), longer + 9 - toe * 1.4f, 2.6f - toe * .2f, 2.8f, look.Skin, 1.2f, 0);
                            }
                            pen.Shape("M-11 -73 Q-8 -62 0 -61 Q8 -62 11 -73 L13 -60 Q9 -46 13 -30 Q14 -18 8 -11 Q0 -6 -8 -11 Q-14 -18 -13 -30 Q-9 -46 -13 -60 Z", Pink, 2.1f, 4);
                            foreach (var (x, y) in new[] { (-5f, -50f), (5f, -42f), (-5f, -32f), (5f, -22f) })
                                pen.Flat(Ellipse(x, y, 2.4f, 2.4f), "#fffaf0");
                            // So far he has got.
                            pen.Line($"M-7 2 V{longer * .36f} M-3 {longer * .1f} V{longer * .3f}", "#fffdf8", 5);
                        },
                    })
                );
            });
            pen.Rod("M-18 -88 L-46 -22", "#a8734a", 3.6f);
            pen.Moved(-48, -22, 1, 12, false, () =>
            {
                pen.Shape("M-6 -4 H6 Q14 6 17 19 Q11 16 8 21 Q3 17 0 22 Q-4 17 -9 21 Q-11 16 -17 18 Q-14 6 -6 -4 Z", "#fffdf8", 1.9f, 3);
                pen.Line("M-5 2 L-8 15 M0 3 V16 M5 2 L9 15", "#c8ccdc", 1.7f);
            });
        }).IsPerson = true;
    }

    /// <summary>He has bent over backwards to save the ball, and has stayed like that: it has not touched the sand. Somebody needed a goal.</summary>
    public static void LivingGoal(Tableau sand)
    {
        SKColor shirt = Hex("#ffd23a"),
            shorts = Hex("#3f74d8"),
            skin = Hex("#9a6040");
        sand.Stand(0, 0, 2.6f, 130, .8f, pen => pen.Moved(0, 0, .9f, 0, false, () =>
        {
            void Leg(float x, float y, Tone colour)
            {
                pen.Limb(colour, 14, P(34, -98), P(74 + x, -66 + y), P(66 + x, -4 + y));
                pen.Shape($"M{58 + x} {-5 + y} Q{68 + x} {-11 + y} {74 + x} {-4 + y} Q{88 + x} {-2 + y} {86 + x} {5 + y} H{58 + x} Z", skin, 1.9f, 2);
            }
            void Arm(float x, float y, Tone colour)
            {
                pen.Limb(colour, 12, P(-42, -92), P(-80 + x, -58 + y), P(-72 + x, -4 + y));
                pen.Oval(-74 + x, y, 10, 6, skin, 1.9f, 2);
            }
            Leg(18, -16, pen.Darker(skin, .5f));
            Arm(-20, -16, pen.Darker(skin, .5f));
            // The keeper does not have to bend.
            pen.Moved(20, -6, () =>
                Play(pen, 3, new(new(P(-22, 4), P(22, 2)) { Turned = Turned.Front, NearFoot = P(-11, 0), FarFoot = P(11, 0), Hip = 40, Mood = Mood.Glancing })
                {
                    Size = .66f,
                    Coat = Hex("#8ad04a"),
                    Plain = true,
                    Dress = Bareheaded(pen),
                })
            );
            Leg(0, 0, skin);
            // A keeper wants something to hold.
            pen.OfferAmong(P(37, -40), .62f);
            // Head down, he sees everything the wrong way round.
            pen.Moved(-34, -68, 1, 188, false, () =>
                pen.Inside(Ellipse(0, 0, 27, 23), () => pen.Moved(0, 93, () =>
                    Play(pen, 17, new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, Mood = Mood.Laughing })
                    {
                        Woman = false,
                        Plain = true,
                        Coat = skin,
                        Dress = Bareheaded(pen) with { Skin = [skin], Hair = Hues("#2f2430") },
                    })
                ))
            );
            pen.Limb(shorts, 21, P(30, -99), P(64, -72));
            pen.Shape("M-58 -88 Q-52 -112 -16 -121 Q22 -124 44 -108 Q50 -96 40 -84 Q10 -98 -14 -94 Q-34 -88 -44 -76 Q-56 -78 -58 -88 Z", shirt, 2.3f, 7);
            pen.Shape("M22 -117 Q40 -114 50 -100 Q48 -84 38 -81 Q24 -90 16 -92 Z", shorts, 2.2f, 4);
            Arm(0, 0, skin);
            pen.Limb(shirt, 17, P(-44, -94), P(-62, -78));
            pen.Moved(-28, 3, () =>
            {
                pen.Oval(-10, -136, 14, 14, "#fffdf8", 2.1f, 4);
                pen.Shape("M-10 -142 l6 4 l-2 7 h-8 l-2 -7 Z", "#3a3448", 0, 0);
                pen.Line("M-16 -138 l-5 -2 M-4 -138 l5 -2 M-10 -142 v-5 M-14 -131 l-3 4 M-6 -131 l3 4", "#3a3448", 1.8f);
            });
        })).IsPerson = true;
        var kicks = new Pose(P(-22, 0), P(20, -8)) { Turned = Turned.Side, Lean = -9, NearFoot = P(-4, 0), FarFoot = P(28, -18), Mood = Mood.Laughing };
        var at = sand.At(140, -2);
        Cast.Add(sand.Stage, at.X, at.Y, 0, sand.Dice, new(kicks) { Size = .74f, Coat = Pink, Plain = true }, toLeft: true).Continue(pen =>
        {
            var foot = pen.At(at.X, at.Y);
            pen.Oval(foot.X - 38, foot.Y - 8, 9, 9, "#fffdf8", 1.9f, 2);
            pen.Line($"M{foot.X - 38} {foot.Y - 13} l4 3 l-1 5 h-5 l-2 -5 Z", "#3a3448", 2);
        });
    }

    /// <summary>She dances so fast that the shoemaker has brought five pairs.</summary>
    public static void FastFeet(Tableau road)
    {
        SKColor dress = Hex("#8a5ae0");
        road.Stand(0, 0, 2.8f, 96, .5f, pen =>
        {
            // Whoever can count her feet wins.
            pen.OfferAmong(P(60, 2), .6f);
            Play(pen, 27, new(new(P(-27, -14), P(27, -18)) { Turned = Turned.Front, Arms = 1.2f, Hip = 50, NearFoot = P(-4, -4), FarFoot = P(5, -3), Mood = Mood.Laughing })
            {
                Woman = true,
                Plain = true,
                Coat = dress,
                Size = 1.14f,
                Dress = Bareheaded(pen) with { Women = [Garment.Shorts], Skin = Hues("#9a6040") },
                Behind = (_, look) =>
                {
                    foreach (float degrees in new[] { 82f, 62, 42, 22 })
                        foreach (int side in new[] { -1, 1 })
                        {
                            float angle = degrees * Turn.Full / 360,
                                x = side * Turn.Sin(angle),
                                y = Turn.Cos(angle);
                            SKPoint hip = P(side * 4, -50),
                                ankle = P(hip.X + x * 48, hip.Y + y * 45);
                            pen.Limb(look.Skin, 8.6f, hip, P(hip.X + x * 26 - y * side * 5, hip.Y + y * 24 - 4), ankle);
                            pen.Moved(ankle.X, ankle.Y, 1, side * -degrees * .7f, side < 0, () => pen.Shape("M-5 -2 Q2 -4 5 0 Q13 1 11 6 H-5 Z", Gold, 1.8f, 1.5f));
                        }
                },
                Before = (_, _) =>
                {
                    foreach (float x in new[] { -6f, 7 })
                        pen.Oval(x, -5, 6.4f, 5, Gold, 1.8f, 1.5f);
                    for (int i = -4; i < 5; i++)
                        pen.Shape($"M{i * 3.4f - 4} -52 Q{i * 7 - 6} -40 {i * 8.4f} {-29 - i * i * .8f} Q{i * 7 + 6} -40 {i * 3.4f + 4} -52 Z", i % 2 == 0 ? Gold : Pink, 1.7f, 1);
                    pen.Shape("M-13 -98 Q0 -108 13 -98 L10 -92 Q0 -98 -10 -92 Z", Gold, 1.7f, 0);
                    foreach (int i in new[] { -1, 0, 1 })
                        pen.Shape($"M{i * 6 - 4} -103 Q{i * 12 - 4} -122 {i * 15} -130 Q{i * 14 + 4} -114 {i * 6 + 4} -103 Z", i == 0 ? Gold : Pink, 1.7f, 1);
                },
            });
        }).IsPerson = true;
        road.Stand(-62, 44, 1.8f, 70, .3f, pen =>
        {
            Play(pen, 8, new(Poses.For(Act.Crouch, new Dice(0), away: false) with { Nod = -16, Mood = Mood.Amazed })
            {
                Woman = false,
                Plain = true,
                Coat = Hex("#fffaf0"),
                Dress = Bareheaded(pen) with { Hair = Hues("#f0ece8") },
            });
            // Three pairs, and one more look at her feet.
            pen.Rod("M18 27 V-38 M61 27 V-38", "#a8703c", 4);
            for (int i = 0; i < 6; i++)
            {
                int shelf = i / 2;
                float up = 22 - shelf * 21;
                if (i % 2 == 0)
                    pen.Rect(15, up, 49, 4, "#d9a05c", 1, 1.7f, 0);
                pen.Moved(29.5f + i % 2 * 21, up, .84f, 0, false, () =>
                {
                    pen.Shape("M-11 -1 V-13 Q-7 -10 -3 -13 Q0 -7 7 -6 Q13 -5 12 -1 Z", shelf == 0 ? Teal : shelf == 1 ? Pink : Gold, 1.8f, 1);
                    pen.Line("M-10 -1 H11", "#fffaf0", 2.4f);
                });
            }
        }).IsPerson = true;
    }

    /// <summary>The hammock was made for two palms. He has slept through all of it, and dries the washing.</summary>
    public static void HammockPalm(Tableau lawn)
    {
        SKPoint sapling = P(136, 42);
        lawn.Stand(sapling.X, sapling.Y - 1, 2, 60, .3f, pen =>
        {
            pen.Shape("M-7 2 Q-2 -40 2 -82 H11 Q8 -40 7 2 Z", "#b08458", 2.1f, 4);
            pen.Line("M-5 -12 q6 4 12 0 M-3 -26 q6 4 11 0 M-2 -66 q6 4 11 0", "#7d5a3c", 1.8f);
            foreach (var (x, y) in new[] { (-22f, -70f), (52f, -76f), (-30f, -100f), (44f, -100f), (6f, -116f) })
                pen.Shape($"M6 -84 Q{x * .5f} {y - 20} {x} {y} Q{x * .5f + 3} {y - 2} 6 -84 Z", "#4fa552", 2, 2);
        });
        lawn.Stand(0, 0, 3, 190, .24f, pen =>
        {
            var asleep = new Pose(P(-44, -6), P(12, 24)) { Arms = 1.7f };
            Characters.Treelike(pen, asleep, Hex("#6fb04a"), Hex("#b08458"), adorn: (_, longer) =>
            {
                for (float y = -8; y < longer - 8; y += 11)
                    pen.Line($"M-10 {y} q5 4 9 0 M2 {y} q5 4 9 0", "#7d5a3c", 1.8f);
                // What has been in the sea is to dry.
                pen.Shape("M-42 -73 h16 l1 26 q-9 4 -18 0 Z", Pink, 1.9f, 2);
                pen.Line("M-42 -64 h16 M-43 -56 h17", "#fffaf0", 3);
                pen.Shape("M-23 -70 h10 l1 14 h-5 l-1 -6 l-2 6 h-5 Z", Teal, 1.7f, 1);
            });
            SKPoint from = P(10, -92),
                to = P(sapling.X, sapling.Y - 50);
            pen.Flat(Ellipse(82, 34, 46, 11), pen.Theme.ShadowColour.Fade(.28f));
            pen.Line($"M{from.X - 23} {from.Y + 2} q12 8 24 0 M{to.X - 5} {to.Y + 2} q8 6 15 0", "#f2dca8", 4);
            pen.Line($"M{from.X} {from.Y} L36 -62 M{from.X} {from.Y} L30 -52 M{to.X} {to.Y} L126 -22 M{to.X} {to.Y} L122 -14", "#f2dca8", 2.4f);
            pen.Shape("M30 -66 Q74 -34 128 -24 L124 -10 Q70 -14 28 -50 Z", pen.Darker(Gold), 2, 0);
            pen.Moved(122, -18, 1, -70, false, () =>
                Play(pen, 19, new(new(P(-12, 14), P(12, 14)) { Turned = Turned.Front, Mood = Mood.Sleepy, NearFoot = P(-4, 0), FarFoot = P(4, 0) })
                {
                    Size = .88f,
                    Woman = true,
                    Plain = true,
                    Coat = Pink,
                    Dress = Bareheaded(pen) with { Hats = [Hat.SunHat] },
                })
            );
            using var cloth = Trace("M28 -56 Q40 -14 74 4 Q104 12 126 -16 Q90 -20 66 -30 Q44 -40 28 -56 Z");
            pen.Fill(cloth, Gold, 0, 6);
            pen.Inside(cloth, () => pen.Line("M22 -46 Q60 -12 130 -8 M20 -32 Q56 0 120 4", Pink, 5));
            pen.Outline(cloth, Gold, 2.2f);
        }).IsPerson = true;
    }
}
