namespace Roamly.Illustration;

/// <summary>Those who need no coat. They take their colours from the place, and so are at home everywhere.</summary>
static partial class Characters
{
    static SKColor Cloth(Pen pen, int number) => pen.Theme.Cloth[number % pen.Theme.Cloth.Length];

    static Wardrobe Bareheaded(Pen pen) => pen.Theme.Wardrobe with { Hats = [Hat.None], WomensHats = null, BabiesOnBacks = false };

    static Wardrobe Grey(Pen pen) => Bareheaded(pen) with { Hair = Hues("#f0ece8 #dcd8d8") };

    /// <summary>Two bent arms, thicker than those of others, with bare hands.</summary>
    static void Arms(Pen pen, Look look, SKColor sleeve, string path, float width, SKPoint hand)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                using var arm = Trace(path);
                pen.Bar(arm, sleeve, width);
                pen.Oval(hand.X, hand.Y, width * .55f, width * .55f, look.Skin, 1.7f, 1);
            });
    }

    static void Moustache(Pen pen, SKColor hair, float wide) =>
        pen.Moved(0, -82, wide, 0, false, () => pen.Shape("M0 -3 Q-9 -7 -14 1 Q-17 4 -20 -1 Q-19 8 -12 7 Q-5 6 0 1 Q5 6 12 7 Q19 8 20 -1 Q17 4 14 1 Q9 -7 0 -3 Z", hair, 1.6f / wide, 1));

    /// <summary>One of them needs the walk.</summary>
    public static void TinyDog(Pen pen)
    {
        SKColor shirt = Cloth(pen, 0),
            trousers = pen.Darker(Cloth(pen, 2));
        Play(pen, new Dice(21), new(new(P(-6, 20), P(6, 20)) { Turned = Turned.Front, NearFoot = P(-13, 0), FarFoot = P(13, 0), Mood = Mood.Happy })
        {
            Coat = shirt,
            Woman = false,
            Plain = true,
            Size = 1.08f,
            Dress = pen.Theme.Wardrobe with { Trousers = [trousers] },
            Before = (_, look) =>
            {
                pen.Shape("M-13 -75 Q-42 -68 -45 -42 Q-44 -18 0 -16 Q44 -18 45 -42 Q42 -68 13 -75 Q0 -69 -13 -75 Z", shirt, 2.3f, 8);
                pen.Shape("M-45 -40 Q-45 -14 0 -12 Q45 -14 45 -40 Q0 -22 -45 -40 Z", trousers, 2.2f, 6);
                pen.Line("M-19 -72 Q-28 -52 -25 -31 M19 -72 Q28 -52 25 -31", "#fff2d8", 4.4f);
                Arms(pen, look, shirt, "M29 -65 Q50 -57 44 -46 L38 -39", 11, P(37, -37));
                pen.Moved(68, 1, 1.1f, 0, false, () =>
                {
                    pen.Line("M-7 -5 V0 M-3 -5 V0 M4 -5 V0 M8 -5 V0", "#6f7690", 3);
                    pen.Line("M-8 -11 Q-14 -13 -12 -19", "#6f7690", 3.2f);
                    pen.Oval(0, -9, 10, 7, "#a9afbf", 1.7f, 1.5f);
                    pen.Shape("M6 -14 Q6 -21 13 -21 Q18 -20 19 -16 Q25 -16 24 -12 Q21 -9 14 -9 Q7 -9 6 -14 Z", "#a9afbf", 1.7f, 1);
                    pen.Shape("M6 -18 L7 -28 L14 -20 Z", "#6f7690", 1.4f, 0);
                    pen.Flat(Ellipse(15, -16.5f, 1.3f, 1.5f), pen.Theme.Ink);
                    pen.Flat(Ellipse(24, -14.5f, 2, 1.7f), pen.Theme.Ink);
                    pen.Line("M3 -13 Q5 -8 10 -7", "#c8404a", 2.8f);
                });
                pen.Line("M40 -37 Q55 -23 71 -13", "#8a3a3a", 2.2f);
            },
        });
        pen.Offer(Holder.Head, 0, -110, isSpare: true);
    }

    /// <summary>He has trained everything above the belt.</summary>
    public static void Strongman(Pen pen)
    {
        Strongman(pen, Cloth(pen, 0), new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-4, 0), FarFoot = P(4, 0), Mood = Mood.Proud });
        pen.Offer(Holder.Hands, 60, -104, isSpare: true);
    }

    /// <summary>
    /// The same man at work: how he stands, what is behind his head, where his arms reach to, and what he holds. Wherever he comes, he wears
    /// another suit.
    /// </summary>
    public static void Strongman(
        Pen pen,
        SKColor suit,
        Pose pose,
        string arm = "M36 -62 Q56 -50 64 -58 Q68 -66 57 -84",
        SKPoint? hand = null,
        Action<Pen>? behind = null,
        Action<Pen>? holds = null
    ) =>
        Play(pen, new Dice(43), new(pose)
        {
            Coat = suit,
            Woman = false,
            Plain = true,
            Size = 1.1f,
            // Red hair would be a beret.
            Dress = Bareheaded(pen) with { Men = [Garment.Shorts], Hair = [Hex("#4a3230")] },
            Behind = behind == null ? null : (_, _) => behind(pen),
            Before = (_, look) =>
            {
                void Reach() => Arms(pen, look, look.Skin, arm, 15, hand ?? P(55, -88));
                if (holds == null)
                    Reach();
                pen.Shape("M-13 -74 Q-40 -78 -46 -62 Q-44 -44 -18 -28 Q-17 -19 -12 -17 H12 Q17 -19 18 -28 Q44 -44 46 -62 Q40 -78 13 -74 Q0 -69 -13 -74 Z", look.Skin, 2.3f, 6);
                using var top = Trace("M-24 -74 Q-22 -58 0 -56 Q22 -58 24 -74 L31 -74 Q34 -52 39 -47 Q30 -36 18 -28 Q17 -18 13 -15 H-13 Q-17 -18 -18 -28 Q-30 -36 -39 -47 Q-34 -52 -31 -74 Z");
                pen.Fill(top, suit, 0, 5);
                pen.Inside(top, () => pen.Line("M-50 -63 Q0 -46 50 -63 M-50 -50 Q0 -34 50 -50 M-50 -37 Q0 -22 50 -37", "#fff6e6", 5));
                pen.Outline(top, suit, 2);
                pen.Rect(-17, -31, 34, 7, "#5a4038", 2, 1.8f, 0);
                pen.Rect(-5, -33, 10, 11, "#f2c14a", 3, 1.7f, 1);
                Moustache(pen, pen.Darker("#4a3230"), .95f);
                if (holds == null)
                    return;
                holds(pen);
                Reach();
            },
        });

    /// <summary>Beneath it there is room for her sisters, too.</summary>
    public static void GreatHat(Pen pen)
    {
        SKColor dress = Cloth(pen, 4),
            ribbon = Cloth(pen, 0),
            felt = pen.Lighter(dress, .45f);
        Play(pen, new Dice(54), new(new(P(-6, 18), P(6, 18)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Happy })
        {
            Coat = dress,
            Woman = true,
            Plain = true,
            Dress = Bareheaded(pen),
            Before = (_, look) =>
            {
                pen.Shape("M-13 -75 Q-33 -70 -33 -50 Q-30 -42 -32 -38 Q-54 -20 -49 -9 Q0 3 49 -9 Q54 -20 32 -38 Q30 -42 33 -50 Q33 -70 13 -75 Q0 -68 -13 -75 Z", dress, 2.3f, 8);
                pen.Line("M-31 -40 Q0 -30 31 -40", ribbon, 5);
                pen.Line("M-48 -14 Q0 -3 48 -14", "#fff6e6", 4);
                Arms(pen, look, look.Skin, "M28 -64 Q46 -56 37 -46 L17 -45", 9, P(13, -45));
                foreach (float x in new[] { -8f, 0, 8 })
                    pen.Oval(x, -75, 3.4f, 3.4f, "#fff6e6", 1.3f, 0);
                pen.Moved(0, -101, 1, -4, false, () => WideHat(pen, felt, ribbon));
            },
        });
        pen.Offer(Holder.Head, 0, -127, isSpare: true);
    }

    /// <summary>The origin is the middle of its brim. The brim may be so many times as wide, and the flowers stay as they are.</summary>
    static void WideHat(Pen pen, SKColor felt, SKColor ribbon, float wide = 1)
    {
        pen.Shape($"M{-66 * wide} 2 Q{-40 * wide} -13 0 -13 Q{40 * wide} -13 {66 * wide} 2 Q{34 * wide} 9 0 7 Q{-34 * wide} 9 {-66 * wide} 2 Z", felt, 2.3f, 3);
        pen.Shape("M-23 -4 Q-25 -29 0 -29 Q25 -29 23 -4 Q0 3 -23 -4 Z", felt, 2.1f, 4);
        pen.Line("M-23 -7 Q0 0 23 -7", ribbon, 6);
        foreach (var (x, y, size, number) in new[] { (-20f, -9f, 8f, 4), (-7f, -14f, 7f, 1), (-31f, -4f, 6f, 2) })
        {
            pen.Oval(x, y, size, size, pen.Theme.Flowers[number % pen.Theme.Flowers.Length], 1.6f, 2);
            pen.Oval(x, y, size * .36f, size * .36f, "#fff2b0", 1, 0);
        }
    }

    /// <summary>Nobody knows who it is, not even whoever comes towards him.</summary>
    public static void Parcels(Pen pen)
    {
        Play(pen, new Dice(61), new(new(P(-19, 18), P(19, 18)) { Turned = Turned.Front, NearFoot = P(-8, 0), FarFoot = P(9, -3) })
        {
            Coat = Cloth(pen, 2),
            Woman = false,
            Plain = true,
            Dress = Bareheaded(pen),
            Before = (_, look) =>
            {
                float top = -42;
                foreach (var (x, wide, high, turn, number) in new[] { (0f, 62f, 27f, 0f, 1), (-4f, 46f, 22f, -3f, 0), (4f, 54f, 19f, 3f, 4), (-3f, 32f, 21f, -7f, 5), (2f, 20f, 24f, 9f, 0) })
                {
                    pen.Moved(x, top, 1, turn, false, () =>
                    {
                        // Brown cartons with a stamp: with ribbons and a bow they would be gifts.
                        float side = wide / 2 - 4;
                        // The points beside the corners keep them sharp: soft cartons look like loaves.
                        pen.Shape(
                            $"M{-side} {-high} H{side} h4 v4 V-4 v4 h-4 H{-side} h-4 v-4 V{4 - high} v-4 Z",
                            number % 2 == 0 ? "#e8c898" : "#d6ac78",
                            2.1f,
                            5
                        );
                        pen.Line($"M{-wide / 2 + 2} {-high * .5f} H{wide / 2 - 2}", "#f3dcb0", 4);
                        pen.Rect(wide / 2 - 11, -high + 3, 7, 6, Cloth(pen, number), 1, 1.2f, 0);
                    });
                    top -= high;
                }
                foreach (int side in new[] { -1, 1 })
                    pen.Oval(side * 24, -42, 5.2f, 4.8f, look.Skin, 1.7f, 1);
            },
        });
        pen.Offer(Holder.Hands, 2, -143, isSpare: true);
    }

    /// <summary>The birds have never seen a branch that was so well kept.</summary>
    public static void Perch(Pen pen)
    {
        var coat = Cloth(pen, 5);
        Play(pen, new Dice(71), new(new(P(-6, 20), P(6, 20)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Glancing })
        {
            Coat = coat,
            Woman = false,
            Plain = true,
            Size = .96f,
            Dress = Bareheaded(pen),
            Before = (_, look) =>
            {
                pen.Shape("M-13 -75 Q-30 -70 -32 -48 Q-32 -22 0 -20 Q32 -22 32 -48 Q30 -70 13 -75 Q0 -69 -13 -75 Z", coat, 2.2f, 7);
                pen.Line("M0 -70 V-21", pen.Darker(coat), 1.8f);
                Arms(pen, look, coat, "M23 -64 Q40 -56 33 -46 L22 -42", 9, P(20, -42));
                pen.Shape(
                    "M0 -87 Q-16 -94 -28 -82 Q-38 -74 -47 -80 Q-54 -86 -49 -93 Q-63 -88 -57 -76 Q-48 -64 -30 -69 Q-10 -74 0 -81 "
                        + "Q10 -74 30 -69 Q48 -64 57 -76 Q63 -88 49 -93 Q54 -86 47 -80 Q38 -74 28 -82 Q16 -94 0 -87 Z",
                    "#7a4a34",
                    2,
                    3
                );
                foreach (var (x, y, left) in new[] { (-40f, -80f, false), (38f, -79f, true) })
                    pen.Moved(x, y, .9f, 0, left, () =>
                    {
                        pen.Shape("M-6 -7 L-17 -3 L-15 -9 Z", "#3a8fd0", 1.4f, 0);
                        pen.Oval(0, -8, 8, 7, "#5ab0e8", 1.7f, 2);
                        pen.Oval(5, -15, 5.4f, 5.2f, "#5ab0e8", 1.6f, 1);
                        pen.Shape("M10 -17 L16 -14 L10 -12 Z", "#f2a53e", 1.2f, 0);
                        pen.Flat(Ellipse(6.5f, -16, 1.3f, 1.5f), pen.Theme.Ink);
                    });
            },
        });
    }

    /// <summary>
    /// The man with the long beard, wherever he travels. What his beard is good for, and where it ends, is another matter in each country:
    /// draw it, and then his <see cref="Whiskers"/>.
    /// </summary>
    public static void Bearded(Pen pen, Pose pose, SKColor robe, Action<Pen> beard, bool toLeft = false) =>
        Play(pen, new Dice(83), new(pose)
        {
            Coat = robe,
            Woman = false,
            Plain = true,
            Dress = Grey(pen) with { Men = [Garment.Robe] },
            Before = (_, _) => beard(pen),
        }, toLeft);

    public static void Whiskers(Pen pen, float x = 0, float y = 0) =>
        pen.Moved(x, y, () => pen.Shape("M0 -85 Q-9 -89 -14 -81 Q-6 -78 0 -81 Q6 -78 14 -81 Q9 -89 0 -85 Z", SKColors.White, 1.5f, 1));

    /// <summary>The last haircut was before the pigeon was hatched.</summary>
    public static void LongBeard(Pen pen)
    {
        var pose = new Pose(P(-21, 13), P(20, 17)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Happy };
        Bearded(pen, pose, Cloth(pen, 4), _ =>
        {
            pen.Shape(
                "M-14 -88 Q-19 -68 -13 -44 Q-8 -24 -10 -12 Q-8 4 14 5 Q40 8 52 5 Q66 3 62 -4 Q44 -4 28 -9 Q8 -12 11 -34 Q20 -62 14 -88 Q8 -80 0 -80 Q-8 -80 -14 -88 Z",
                SKColors.White,
                2.1f,
                5
            );
            pen.Line("M-8 -68 Q-8 -42 -3 -20 M1 -66 Q3 -36 1 -16 Q8 -2 34 -1 M9 -68 Q11 -50 6 -34", "#b9bccb", 1.9f);
            Whiskers(pen);
            pen.Moved(44, 0, () =>
            {
                pen.Shape("M-22 -8 L-9 -15 Q-2 -20 6 -18 Q14 -16 12 -7 Q7 2 -3 0 Q-11 -1 -22 -8 Z", "#9aa0b6", 1.8f, 2);
                pen.Line("M-13 -8 Q-4 -3 4 -9", "#6f7690", 2);
                pen.Oval(10, -20, 6, 5.8f, "#7f86a0", 1.7f, 1);
                pen.Shape("M15 -21 L21 -18 L15 -17 Z", "#e8a050", 1.2f, 0);
                pen.Line("M9 -21 q2 2 4 0", pen.Theme.Ink, 1.3f);
            });
        });
        pen.Offer(Holder.Head, 0, -105, isSpare: true);
    }

    /// <summary>There was a lot of this cloth.</summary>
    public static void Siblings(Pen pen)
    {
        foreach (var (x, size) in new[] { (-44f, 1.16f), (-12f, .93f), (14f, .73f), (36f, .56f) })
            pen.Moved(x, 0, () =>
                Sister(
                    pen,
                    size,
                    new(P(-11, 26), P(11, 26)) { Turned = Turned.Front, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Happy },
                    Garment.Dress,
                    _ => pen.Line("M-17 -37 Q0 -31 17 -37 M-18 -31 Q0 -25 18 -31", "#fff6e6", 2.6f)
                )
            );
    }

    /// <summary>One of four, of whatever size: the same face, the same cloth and the same white bow, wherever they are and whatever they do.</summary>
    public static void Sister(Pen pen, float size, Pose pose, Garment garment, Action<Look> adorn, bool toLeft = false, SKPoint? bow = null) =>
        Cast.Draw(pen, new Dice(93), new(pose)
        {
            Size = size,
            Coat = Cloth(pen, 0),
            Woman = true,
            Dress = Bareheaded(pen) with { Women = [garment] },
            Before = (_, look) =>
            {
                adorn(look);
                var knot = bow ?? P(0, -106);
                pen.Moved(knot.X, knot.Y, () => pen.Shape("M0 0 L-13 -7 L-12 6 Z M0 0 L13 -7 L12 6 Z", "#fff6e6", 1.7f, 1));
            },
        }, toLeft);

    /// <summary>Who takes whom for a walk?</summary>
    public static void Led(Pen pen)
    {
        pen.Moved(-22, 0, () =>
            Play(pen, new Dice(102), new(new(P(-18, 18), P(27, 6)) { Turned = Turned.Side, Hip = 41, Lean = 34, Nod = -30, NearFoot = P(-22, -3), FarFoot = P(8, 0), Mood = Mood.Amazed })
            {
                Size = 1.18f,
                Coat = Cloth(pen, 2),
                Woman = false,
                Plain = true,
            })
        );
        pen.Moved(35, 3, () =>
            Play(pen, new Dice(104), new(new(P(14, 6), P(-28, -14)) { Arms = 1.4f, Turned = Turned.Side, Lean = 24, Nod = -20, Hip = 40, NearFoot = P(-20, -3), FarFoot = P(14, -4), Mood = Mood.Laughing })
            {
                Size = .6f,
                Coat = Cloth(pen, 1),
                Plain = true,
            })
        );
    }

    /// <summary>Sixty years, and still in step.</summary>
    public static void ArmInArm(Pen pen)
    {
        foreach (bool woman in new[] { true, false })
            pen.Moved(woman ? -25 : 15, woman ? -3 : 2, () =>
                Play(pen, new Dice(woman ? 112 : 115), new(new(woman ? P(20, 14) : P(-8, 20), P(22, 12)) { Turned = Turned.Side, Hip = 38, Lean = 40, Nod = -30, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Happy })
                {
                    Size = woman ? .86f : .98f,
                    Coat = Cloth(pen, woman ? 4 : 2),
                    Woman = woman,
                    Plain = true,
                    Dress = Grey(pen),
                    Before = (_, look) =>
                    {
                        if (woman)
                            return;
                        pen.Rod("M36 -43 Q40 -52 45 -45 L47 2", "#8a5a34", 3.4f);
                        pen.Oval(42, -44, 4.8f, 4.8f, look.Skin, 1.6f, 1);
                    },
                })
            );
    }

    /// <summary>Whoever sleeps on his feet and is that tall is taken for a tree.</summary>
    public static void Treelike(Pen pen) => Treelike(pen, new(P(-11, 27), P(11, 27)), Cloth(pen, 1), pen.Darker(Cloth(pen, 2)));

    /// <summary>
    /// The same man on another journey: with other arms and colours, and with what people have done to him while he slept. For that, the
    /// ground is so far below the origin.
    /// </summary>
    public static void Treelike(Pen pen, Pose arms, SKColor shirt, SKColor trousers, Action<Look, float>? adorn = null)
    {
        const float longer = 44;
        pen.Moved(0, -longer, () =>
            Play(pen, new Dice(122), new(arms with { Turned = Turned.Front, NearFoot = P(-3, 0), FarFoot = P(3, 0), Mood = Mood.Sleepy })
            {
                Coat = shirt,
                Woman = false,
                Plain = true,
                Dress = Bareheaded(pen) with { Men = [Garment.Shirt] },
                Before = (_, look) =>
                {
                    foreach (int side in new[] { -1, 1 })
                        pen.Oval(side * 6, longer - 3, 7, 5, look.Shoes, 1.8f, 1.5f);
                    pen.Shape($"M-12 -46 H12 L11 {longer - 5} H2 L0 -24 L-2 {longer - 5} H-11 Z", trousers, 2, 4);
                    // It only looks out of the nest: a whole bird is one to find.
                    pen.Moved(-3, -115, () =>
                    {
                        pen.Oval(6, -5, 7, 7.5f, "#5ab0e8", 1.7f, 2);
                        pen.Shape("M12 -9 L18 -6 L12 -4 Z", "#f2b53e", 1.2f, 0);
                        pen.Flat(Ellipse(8, -7, 1.3f, 1.5f), pen.Theme.Ink);
                    });
                    pen.Shape("M-17 -106 Q0 -98 17 -106 Q18 -117 14 -118 Q0 -113 -14 -118 Q-18 -117 -17 -106 Z", "#a8743e", 1.9f, 3);
                    pen.Line("M-19 -110 L-8 -107 M-14 -103 L4 -108 M0 -102 L18 -111 M8 -104 L21 -106", "#6a4428", 1.7f);
                    adorn?.Invoke(look, longer);
                },
            })
        );
    }
}
