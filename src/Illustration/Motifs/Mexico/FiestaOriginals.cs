namespace Roamly.Illustration;

/// <summary>Those whom everybody in this town knows by their first name, and no other town has.</summary>
static class FiestaOriginals
{
    const string Gold = "#f2c14a",
        Brass = "#f0b93e";

    static SKPoint P(float x, float y) => new(x, y);

    static Wardrobe Bareheaded(Pen pen) => pen.Theme.Wardrobe with { Hats = [Hat.None], WomensHats = null, BabiesOnBacks = false };

    /// <summary>Nothing is hidden in their hands: these are full.</summary>
    static void Play(Pen pen, int seed, Role role, bool toLeft = false) =>
        pen.Occupied(() => Cast.Draw(pen, new Dice(seed), role with { Plain = true }, toLeft));

    static Solid Stand(Tableau place, float aside, float below, float height, float halfWidth, float shadow, Action<Pen> draw)
    {
        var solid = place.Stand(aside, below, height, halfWidth, shadow, draw);
        solid.IsPerson = true;
        return solid;
    }

    /// <summary>The smallest general has the widest moustache. Two children see to it that nobody steps on it.</summary>
    public static void General(Tableau street)
    {
        foreach (int side in new[] { -1, 1 })
            Stand(street, side * 152, 20, 1.5f, 40, .17f, pen =>
                Play(pen, side < 0 ? 203 : 208, new(Poses.HandsUp with { NearFoot = P(-9, 0), FarFoot = P(9, -2), Mood = side < 0 ? Mood.Proud : Mood.Laughing })
                {
                    Size = .7f,
                    Coat = side < 0 ? Hex("#f07a3e") : Hex("#28a89c"),
                    Dress = Bareheaded(pen),
                }, toLeft: side > 0)
            );
        Stand(street, 0, 8, 2.4f, 215, .2f, pen =>
        {
            var coat = Hex("#3f5cae");
            Play(pen, 211, new(new(P(-19, 21), P(18, -25)) { Arms = 1.3f, Turned = Turned.Front, NearFoot = P(-7, 0), FarFoot = P(7, 0), Mood = Mood.Proud })
            {
                Size = .78f,
                Coat = coat,
                Woman = false,
                Dress = Bareheaded(pen) with { Men = [Garment.Shirt], Trousers = [Hex("#fff2dc")], Hair = [Hex("#3a2a2e")] },
                Before = (_, _) =>
                {
                    pen.Shape("M-14 -66 L14 -40 L12 -33 L-17 -59 Z", "#e5483a", 1.8f, 0);
                    foreach (var (x, y) in new[] { (7f, -60f), (12f, -53f), (4f, -52f) })
                        pen.Oval(x, y, 4, 4, Gold, 1.6f, 0);
                    foreach (int side in new[] { -1, 1 })
                    {
                        pen.Oval(side * 17, -70, 9, 5, Gold, 1.9f, 1);
                        pen.Line($"M{side * 12} -66 v6 M{side * 17} -65 v6 M{side * 22} -66 v6", Gold, 2.6f);
                    }
                    // As tall as he would like to be.
                    pen.Shape("M-18 -107 L-23 -146 Q0 -157 23 -146 L18 -107 Q0 -101 -18 -107 Z", coat, 2.4f, 6);
                    pen.Line("M-22 -144 Q0 -154 22 -144", Gold, 5);
                    pen.Oval(0, -125, 8, 8, Gold, 1.9f, 1);
                    pen.Oval(0, -161, 9, 12, "#e5483a", 2.1f, 3);
                    pen.Shape("M-20 -108 Q0 -101 20 -108 Q18 -102 0 -101 Q-18 -102 -20 -108 Z", "#3a2a3a", 1.9f, 0);
                },
            });
            foreach (bool left in new[] { false, true })
                pen.Moved(0, -60, 1, 0, left, () =>
                {
                    pen.Shape(
                        "M-1 -3 Q16 -11 46 -8 Q90 2 126 -12 Q158 -24 168 -42 Q174 -56 162 -58 Q153 -58 155 -49 Q147 -50 147 -59 Q152 -72 167 -70 "
                            + "Q187 -65 183 -42 Q175 -16 139 0 Q94 18 46 10 Q16 10 -1 4 Z",
                        "#4a3034",
                        2.2f,
                        4
                    );
                    pen.Line("M14 -4 Q40 -4 62 1 Q96 8 130 -5 M30 4 Q70 13 108 7", "#7a5654", 2);
                });
        });
    }

    /// <summary>The portrait of the general. The third canvas is not the last one.</summary>
    public static void Portrait(Tableau street)
    {
        const float apart = 80;
        for (int i = -1; i < 2; i++)
        {
            int part = i;
            street.Stand(i * apart, 0, 1.9f, 46, .2f, pen =>
            {
                // Two points beside each corner keep it sharp: round canvases on legs would be chairs.
                const string board = "M-36 -104 H36 h1 v1 V-40 v1 h-1 H-36 h-1 v-1 V-103 v-1 Z";
                pen.Rod("M-3 -124 L-31 4 M3 -124 L31 4 M0 -124 L7 -8", "#a8734a", 4);
                if (part == -1)
                    pen.OfferAmong(new(-20, -91), .58f);
                pen.Shape(board, "#fffaf0", 2.3f, 0);
                using var canvas = Trace(board);
                pen.Inside(canvas, () => pen.Moved(-part * apart, -60, () =>
                    {
                        using var sky = Rounded(-apart - 34, -41, apart * 2 + 36, 58, 0);
                        pen.Flat(sky, "#9fd4d8");
                        pen.Oval(0, -6, 17, 18, "#d99a6c", 1.9f, 2);
                        pen.Shape("M-17 -17 L-20 -42 H20 L17 -17 Z", "#3f5cae", 1.9f, 3);
                        pen.Shape("M-18 22 Q0 6 18 22 Z", "#3f5cae", 1.9f, 2);
                        foreach (float eye in new[] { -6f, 6f })
                            pen.Flat(Ellipse(eye, -10, 2, 2.6f), pen.Theme.Ink);
                        // On the right it is still growing.
                        pen.Shape("M0 -4 Q-30 -12 -60 0 Q-92 4 -98 -16 Q-106 12 -70 13 Q-30 12 0 5 Z", "#4a3034", 1.9f, 2);
                        pen.Shape("M0 -4 Q30 -12 58 0 L70 2 L69 12 Q30 12 0 5 Z", "#4a3034", 1.9f, 2);
                    }));
                pen.Line(board, pen.InkFor("#f6e2b4"), 2.3f);
                pen.Rect(-34, -40, 68, 6, "#a8734a", 1, 1.9f, 1);
            });
        }
        street.Person(apart + 62, 6, Act.Paint, left: true);
    }

    /// <summary>There is somebody in it. He has been practising the low note since noon.</summary>
    public static void Tuba(Tableau street)
    {
        Stand(street, 0, 0, 3.2f, 120, .3f, pen =>
        {
            Play(pen, 221, new(new(P(-10, 18), P(10, 18)) { Turned = Turned.Front, NearFoot = P(-13, 0), FarFoot = P(13, 0) })
            {
                Coat = Hex("#a8383f"),
                Woman = false,
                Dress = Bareheaded(pen) with { Men = [Garment.Shirt], Trousers = [Hex("#3f4a6b")] },
            });
            // The coil goes around him twice, and the bell begins where his head should be.
            pen.Oval(0, -64, 50, 46, Brass, 2.5f, 9);
            using (var coil = Ellipse(0, -64, 37, 33))
                pen.Bar(coil, pen.Lighter(Brass, .25f), 11);
            using (var inner = Ellipse(0, -64, 18, 15))
                pen.Bar(inner, Brass, 9);
            using (var pipe = Trace("M-40 -84 Q-62 -118 -34 -138 Q-12 -148 6 -134"))
                pen.Bar(pipe, Brass, 17);
            pen.Moved(71, -154, 1, -32, false, () =>
            {
                pen.Oval(0, 0, 17, 43, pen.Lighter(Brass, .4f), 2.5f, 0);
                pen.Oval(1, 0, 12, 35, "#a8682e", 1.8f, 0);
                pen.Oval(3, 0, 6, 20, "#6a3f34", 0, 0);
            });
            pen.OfferAmong(new(70, -124), .6f);
            // The near side of the bell hides the foot of whatever is stuck in it.
            pen.Shape("M-16 -146 Q20 -152 48 -190 C30 -176 73 -108 94 -118 Q40 -122 2 -108 Q-16 -122 -16 -146 Z", Brass, 2.4f, 8);
            for (int i = 0; i < 3; i++)
            {
                pen.Rod($"M{-11 + i * 11} -82 v-9", "#fff2d0", 3.4f);
                pen.Oval(-11 + i * 11, -93, 4.6f, 3, "#fffaf0", 1.5f, 0);
            }
            // All that is left of him: ten fingers and two boots.
            foreach (int side in new[] { -1, 1 })
            for (int i = 0; i < 4; i++)
                pen.Oval(side * (45 - i % 2), -74 + i * 7, 6, 4, "#c98a5c", 1.6f, 0);
            pen.Offer(Holder.Head, -38, -148, isSpare: true);
        });
        // Whoever stands in front of it holds on to his hat, if there is time.
        Stand(street, 172, 4, 2.1f, 110, .22f, pen =>
        {
            pen.Line("M-84 -142 q18 -8 34 2 M-88 -120 q20 -6 40 4 M-84 -98 q14 -6 26 2", SKColors.White.Fade(.9f), 3.6f);
            Play(pen, 232, new(new(P(-20, -12), P(24, -16)) { Arms = 1.2f, Turned = Turned.Side, Lean = 24, Hip = 41, NearFoot = P(-20, -2), FarFoot = P(4, -10), Mood = Mood.Amazed })
            {
                Coat = Hex("#f2b53e"),
                Woman = false,
                Dress = Bareheaded(pen),
            });
            pen.Moved(78, -124, 1, 34, false, () => Folklore.Sombrero(pen, 0, "#f2d595", "#e5483a"));
        });
        street.Stage.Overhead(pen =>
        {
            var at = street.At(0, 0);
            var bell = pen.At(at.X, at.Y);
            Festivities.Note(pen, new(bell.X + 8, bell.Y - 208));
            Festivities.Note(pen, new(bell.X - 28, bell.Y - 186));
        });
    }

    /// <summary>Forty years at the oven have baked her arms. Somebody has noticed how soft the dough is.</summary>
    public static void Baker(Tableau street)
    {
        const string skin = "#c98a5c",
            dress = "#e0457f";
        Stand(street, -30, -16, 2.4f, 70, 0, pen => pen.Moved(0, -18, () =>
            Play(pen, 243, new(new(P(-26, 18), P(26, 18)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Happy })
            {
                Size = 1.12f,
                Coat = Hex(dress),
                Woman = true,
                Dress = Bareheaded(pen) with { Women = [Garment.Dress], Skin = [Hex(skin)], Hair = [Hex("#4a3030")] },
                Before = (_, _) =>
                {
                    pen.Shape("M-14 -75 Q-38 -76 -38 -62 Q-26 -50 -23 -30 L-28 0 H28 L23 -30 Q26 -50 38 -62 Q38 -76 14 -75 Q0 -67 -14 -75 Z", dress, 2.2f, 6);
                    pen.Shape("M-14 -60 H14 L20 0 H-20 Z", "#fffaf0", 2, 4);
                    pen.Line("M-12 -60 L-17 -73 M12 -60 L17 -73", "#fffaf0", 4.4f);
                    pen.Shape("M-18 -100 L-19 -108 Q-32 -112 -25 -122 Q-14 -133 0 -127 Q14 -133 25 -122 Q32 -112 19 -108 L18 -100 Q0 -107 -18 -100 Z", "#fffdf6", 2, 4);
                    pen.Line("M-18 -107 Q0 -113 18 -107", "#d8ccc4", 2);
                },
            })
        ));
        for (int i = -2; i < 3; i++)
        {
            var below = street.At(i * 50, 12);
            street.Stage.CastRound(below.X, below.Y, .42f, .7f);
        }
        Stand(street, 0, 14, 1.6f, 160, 0, pen =>
        {
            const string wood = "#b5713f",
                dough = "#fbe9c4",
                crust = "#dd9444";
            foreach (float leg in new[] { -106f, 106f })
                pen.Rect(leg - 7, -26, 14, 32, wood, 2, 2.2f, 3);
            pen.Shape("M-116 -60 H116 L130 -34 H-130 Z", "#d9985c", 2.3f, 0);
            pen.Shape("M-130 -34 H130 V-21 H-130 Z", wood, 2.3f, 3);
            foreach (var (x, y, wide) in new[] { (-104f, -40f, 22f) })
                pen.Flat(Ellipse(x, y, wide, 4.6f), "#fffaf0");
            // Three rolls are done.
            foreach (var (x, y) in new[] { (-113f, -49f), (-98f, -57f), (-96f, -44f) })
            {
                pen.Oval(x, y, 11, 8.4f, crust, 2, 3);
                pen.Line($"M{x - 5} {y - 3} q5 -3 10 0", "#fbe3b0", 3);
            }
            // What she has put into it so far.
            pen.OfferAmong(new(-29, -79), .54f);
            pen.Shape(
                "M-80 -42 Q-92 -58 -80 -66 Q-76 -80 -58 -78 Q-30 -88 -4 -78 Q16 -82 24 -68 Q40 -78 66 -78 Q106 -84 116 -64 Q128 -46 114 -38 Q98 -30 78 -36 "
                    + "Q50 -30 34 -36 Q30 -18 22 -12 Q12 -10 10 -34 Q-24 -28 -50 -35 Q-68 -30 -80 -42 Z",
                dough,
                2.4f,
                8
            );
            // She leans on it with all her weight.
            foreach (int side in new[] { -1, 1 })
                pen.Moved(-30, 0, 1, 0, side < 0, () =>
                {
                    pen.Oval(43, -61, 14, 11, skin, 2.1f, 2);
                    pen.Line("M36 -60 v6 M43 -59 v7 M50 -60 v6", pen.Darker(Hex(skin), 1.4f), 1.9f);
                    pen.Moved(47, -94, 1, 3, false, () =>
                    {
                        pen.Shape("M-13 -27 Q0 -34 13 -27 Q26 -2 12 25 Q0 31 -12 25 Q-22 -2 -13 -27 Z", crust, 2.4f, 7);
                        pen.Line("M-13 -12 Q1 -18 14 -10 M-14 1 Q2 -5 17 3 M-12 14 Q2 8 13 16", "#fbe3b0", 5);
                    });
                    pen.Oval(42, -119, 17, 12, dress, 2.1f, 3);
                    // The dough gives way, and closes over her fingers.
                    pen.Shape("M25 -58 Q30 -50 43 -50 Q56 -50 61 -58 Q65 -44 43 -43 Q21 -44 25 -58 Z", dough, 1.9f, 2);
                });
            foreach (var (x, y, size) in new[] { (-110f, -82f, 9f), (-102f, -96f, 6f), (-120f, -100f, 4f), (44f, -94f, 6f), (54f, -104f, 4f) })
                pen.Flat(Ellipse(x, y, size, size * .8f), SKColors.White.Fade(.85f));
            // The youngest has found the softest bed in town.
            pen.Moved(88, -74, 1, 0, false, () =>
            {
                pen.Oval(2, -4, 26, 12, pen.Lighter(dough, .6f), 2, 2);
                pen.Oval(2, -14, 14, 13, "#d99a6c", 2, 2);
                pen.Shape("M-12 -15 Q-14 -30 2 -30 Q18 -30 16 -14 Q8 -22 -12 -15 Z", "#3a2a2a", 1.9f, 0);
                pen.Line("M-6 -12 q3 3 6 0 M5 -12 q3 3 6 0", pen.Theme.Ink, 1.8f);
                pen.Oval(3, -6, 2.4f, 2, "#8a4a40", 0, 0);
                pen.Shape("M-34 26 Q-38 2 -16 0 Q2 -6 22 0 Q36 6 32 26 Q0 36 -34 26 Z", dough, 2.1f, 5);
                pen.Line("M-20 10 Q2 4 22 12", pen.Darker(Hex(dough)), 2.2f);
            });
        }).Widen(0, 60, 0, 0);
    }

    /// <summary>From its neck through all hands: now one sees what they pull at.</summary>
    public static void HaulingRope(Stage stage, SKPoint farthest, params SKPoint[] through)
    {
        var last = stage.Solids.Find(solid => solid is { IsPerson: true, Foot: { } foot } && SKPoint.Distance(foot, farthest) < 3);
        last?.Follow(pen =>
        {
            using var rope = OpenLine(through);
            pen.Stroke(rope, pen.InkFor("#c98a4e"), 9, exact: true);
            pen.Stroke(rope, Hex("#f0d090"), 5.4f, exact: true);
        });
        last?.Widen(120, 20, 60, 0);
    }

    /// <summary>She wears all that she has to sell. He wants the one at the bottom.</summary>
    public static void HatSeller(Tableau street)
    {
        Stand(street, 0, 0, 4.2f, 80, .3f, pen =>
        {
            var dress = Hex("#7a4fc0");
            Play(pen, 254, new(new(P(-20, 2), P(20, 2)) { Turned = Turned.Front, NearFoot = P(-8, 0), FarFoot = P(8, 0), Mood = Mood.Glancing })
            {
                Size = .8f,
                Coat = dress,
                Woman = true,
                Dress = Bareheaded(pen) with { Women = [Garment.Dress] },
                Before = (_, _) =>
                {
                    pen.Shape("M-13 -75 Q-38 -70 -36 -44 Q-46 -22 -40 -10 Q0 2 40 -10 Q46 -22 36 -44 Q38 -70 13 -75 Q0 -68 -13 -75 Z", dress, 2.4f, 8);
                    pen.Line("M-41 -18 Q0 -5 41 -18", "#ffcf3a", 5);
                    pen.Shape("M-16 -52 Q0 -46 16 -52 L20 -14 Q0 -8 -20 -14 Z", "#fffaf0", 2, 4);
                },
            });
            var felt = Hues("#f2d595 #e5483a #28a89c #ffb52e #f0457f #3f84d0 #fff2dc #7cb84a #f2d595");
            float aside = 0;
            for (int i = 0; i < felt.Length; i++)
            {
                aside = Turn.Sin(i * .62f) * 8 + i * 1.2f;
                int number = i;
                pen.Moved(aside, -83 - i * 19, 1 - i * .014f, Turn.Sin(i * 1.7f) * 3, false, () =>
                {
                    float crown = number == felt.Length - 1 ? -44 : -30;
                    pen.Shape($"M-23 -4 Q-21 {crown} 0 {crown - 2} Q21 {crown} 23 -4 Z", felt[number], 2.1f, 5);
                    pen.Line("M-22 -8 Q0 -2 22 -8", number % 2 == 0 ? "#e5483a" : "#fff2c8", 4);
                    // On the highest brim there is a view.
                    if (number == felt.Length - 1)
                        pen.OfferAmong(new(33, 12), .66f);
                    pen.Shape("M-54 -11 Q-36 -3 0 -2 Q36 -3 54 -11 Q55 5 0 7 Q-55 5 -54 -11 Z", felt[number], 2.2f, 3);
                });
            }
            pen.Offer(Holder.Head, aside, -272, isSpare: true);
        });
        Stand(street, 62, 10, 1.6f, 50, .17f, pen =>
            Play(pen, 263, new(new(P(14, -30), P(19, -34)) { Arms = 1.6f, Turned = Turned.Side, Lean = -9, NearFoot = P(8, 0), FarFoot = P(17, 0), Hip = 41, Mood = Mood.Cheeky })
            {
                Size = .72f,
                Coat = Hex("#3f84d0"),
                Woman = false,
                Dress = Bareheaded(pen) with { Men = [Garment.Shorts], Hair = [Hex("#4a3030")] },
            }, toLeft: true)
        );
    }

    /// <summary>The pole for the ribbon dance has not come. His beard was long enough.</summary>
    public static void RibbonBeard(Tableau street)
    {
        var ribbons = Hues("#f0457f #ffb52e #28a89c #7a55c8");
        SKPoint[] feet = [P(-104, 10), P(-58, -34), P(62, -34), P(106, 12)];
        for (int i = 0; i < feet.Length; i++)
        {
            var colour = ribbons[i];
            int number = i;
            bool left = feet[i].X > 0;
            Stand(street, feet[i].X, feet[i].Y, 1.9f, 60, .22f, pen =>
                Play(pen, 271 + number * 3, new(new(P(-18, 10), P(24, -4)) { Turned = Turned.Side, Lean = -5, NearFoot = P(-15, -9), FarFoot = P(9, 0), Mood = number % 2 == 0 ? Mood.Laughing : Mood.Happy })
                {
                    Size = .86f,
                    Coat = colour,
                    Woman = true,
                    Dress = Bareheaded(pen) with { Women = [Garment.Skirt], Hair = [Hex("#3a2a2a")] },
                    Before = (_, _) =>
                    {
                        foreach (var (x, y) in new[] { (-9f, -105f), (0f, -109f), (9f, -105f) })
                            pen.Oval(x, y, 5, 4.6f, colour, 1.5f, 1);
                    },
                }, left)
            );
        }
        Stand(street, 0, 6, 2.6f, 140, .26f, pen =>
        {
            pen.Rect(-27, -22, 54, 25, "#c98a4e", 3, 2.2f, 4);
            pen.Line("M-25 -10 H25", "#8a5a34", 2);
            var pose = new Pose(P(-21, 6), P(21, 6)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Amazed };
            pen.Moved(0, -21, () => Characters.Bearded(pen, pose, Hex("#3f84d0"), static _ => { }));
            var beard = SKColors.White;
            for (int i = 0; i < feet.Length; i++)
            {
                // From his chin to the hand that pulls.
                bool left = feet[i].X < 0;
                var hand = P(feet[i].X + (left ? 22 : -22), feet[i].Y - 66);
                Braid(pen, P((left ? -1 : 1) * (i is 0 or 3 ? 9 : 14), -70), hand, beard, ribbons[i], sag: i is 0 or 3 ? 26 : 12);
            }
            pen.Shape("M-15 -110 Q-24 -88 -22 -66 Q-12 -54 0 -60 Q12 -54 22 -66 Q24 -88 15 -110 Q8 -101 0 -101 Q-8 -101 -15 -110 Z", beard, 2.2f, 5);
            pen.Line("M-10 -92 Q-14 -78 -12 -66 M0 -90 V-66 M10 -92 Q14 -78 12 -66", "#b9bccb", 1.9f);
            Characters.Whiskers(pen, 0, -21);
            pen.Offer(Holder.Head, 0, -128, isSpare: true);
        });
    }

    /// <summary>White hair and a ribbon, over and under.</summary>
    static void Braid(Pen pen, SKPoint from, SKPoint to, SKColor hair, SKColor ribbon, float sag)
    {
        SKPoint At(float along) =>
            P(from.X + (to.X - from.X) * along, from.Y + (to.Y - from.Y) * along + 4 * sag * along * (1 - along));
        const int knots = 9;
        using var rope = OpenLine([.. Enumerable.Range(0, knots + 1).Select(i => At(i / (float)knots))]);
        pen.Bar(rope, hair, 13);
        for (int i = 1; i < knots; i++)
        {
            SKPoint a = At((i - .4f) / knots),
                b = At((i + .4f) / knots);
            pen.Line($"M{a.X} {a.Y - 6} L{b.X} {b.Y + 6}", ribbon, 3.6f);
        }
        pen.Oval(to.X, to.Y, 5, 5, ribbon, 1.7f, 1);
    }
}
