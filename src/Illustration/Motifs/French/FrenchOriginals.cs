using static Roamly.Illustration.Characters;

namespace Roamly.Illustration;

/// <summary>Whom only this city has: each in the middle of something, beside somebody who has to live with it.</summary>
static class FrenchOriginals
{
    static readonly SKColor Linen = Hex("#fffaf0");

    /// <summary>The first floor has ordered coffee, and he does not like stairs. The balcony is so far to the right, and so high.</summary>
    public static void LongWaiter(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .25f, 5.4f, halfWidth: 96, shadow: .26f, pen =>
        {
            const float longer = 122;
            pen.OfferAmong(new(30, 11), .8f);
            // She stands behind the railing of her balcony, and can hardly wait.
            static float Floor(float across) => -255 - (across - 49.8f) * View.Down / View.Across;
            using (var balcony = Polygon(Point(20, Floor(20) - 1), Point(110, Floor(110) - 1), Point(110, -400), Point(20, -400)))
                pen.Inside(balcony, () =>
                    pen.Moved(62, -258, .66f, 0, true, () =>
                        Play(pen, new Dice(5), new(new(P(25, 4), P(22, 12)) { Turned = Turned.Half, Lean = 10, Nod = 6, Mood = Mood.Laughing })
                        {
                            Coat = Hex("#e2a63c"),
                            Woman = true,
                            Plain = true,
                            Dress = Bareheaded(pen),
                        })
                    )
                );
            for (float bar = 49.8f; bar < 80; bar += 7.73f)
                pen.Line($"M{bar} {Floor(bar) - 27} v27 m0 -4 q3.9 -11.8 7.7 -5", pen.Theme.Ink, 1.6f);
            pen.Line($"M46 {Floor(46) - 27.4f} L84 {Floor(84) - 27.4f}", pen.Theme.Ink, 3);
            pen.Moved(0, -longer, () =>
                Play(pen, new Dice(12), new(new(P(-15, 14), P(12, -23)) { Arms = 1.1f, Turned = Turned.Half, NearFoot = P(-4, 0), FarFoot = P(4, 0), Nod = -14, Mood = Mood.Proud })
                {
                    Coat = Linen,
                    Woman = false,
                    Plain = true,
                    Dress = WorkClothes.Waiter with { Hair = [Hex("#3a2c30")] },
                    Before = (_, look) =>
                    {
                        foreach (int side in new[] { -1, 1 })
                            pen.Oval(side * 8 + 2, longer - 3, 9, 5, "#33303f", 1.8f, 1.5f);
                        pen.Shape($"M-11 -44 H11 L14 {longer - 5} H3 L1 {longer - 24} L-2 {longer - 5} H-13 Z", "#3a3a4a", 2, 4);
                        pen.Shape($"M-13 -47 Q0 -43 13 -47 L19 {longer - 22} Q0 {longer - 15} -19 {longer - 22} Z", Linen, 2.1f, 6);
                        pen.Line($"M-5 -30 Q-8 20 -7 {longer - 30} M6 -24 Q9 20 10 {longer - 34}", "#d9cdbd", 1.8f);
                        pen.Shape("M-12 -71 L-2 -46 H-12 Z M12 -71 L2 -46 H12 Z", "#3a3a4a", 1.8f, 1);
                        using var arm = Trace("M8 -70 Q24 -102 14 -136");
                        pen.Bar(arm, Linen, 9);
                        pen.Oval(14, -140, 5.4f, 5.2f, look.Skin, 1.7f, 1);
                        pen.Shape("M0 -71 L-9 -76 L-9 -66 Z M0 -71 L9 -76 L9 -66 Z", "#33303f", 1.4f, 0);
                    },
                })
            );
            pen.Oval(13, -268, 25, 6.5f, "#c9d1de", 2, 2);
            pen.Rect(-7, -281, 11, 12, SKColors.White, 2, 1.6f, 2);
            pen.Rect(20, -285, 8, 17, "#d8404a", 2, 1.6f, 2);
            pen.Moved(2, -124, 1, 8, false, () => pen.OfferHanging(default, .58f));
            pen.Shape("M-10 -138 H12 L13 -114 Q1 -109 -11 -114 Z", Linen, 1.9f, 2);
        }).IsPerson = true;

    /// <summary>The pot with the onion soup has only just come up from the cellar, and the cook is exactly as wide as its hatch.</summary>
    public static void StuckCook(Stage stage, float x, float y, Dice dice)
    {
        SKPoint hatch = new(-8, -26),
            pot = new(122, 6);
        float right = pot.X / View.Across,
            near = (pot.Y - 4) / View.Down;
        stage.CastRound(x + (near + right) / 2, y + (near - right) / 2, .58f, .75f);
        stage.Stand(x, y, 0, .5f, 3, halfWidth: 180, shadow: 0, pen =>
        {
            pen.Moved(hatch.X, hatch.Y, () => CellarHatch(pen));
            // She pulls as hard as she laughs.
            pen.Moved(-111, -29, () =>
                Play(pen, new Dice(31), new(new(P(22, 12), P(24, 14)) { Turned = Turned.Side, Lean = -22, Nod = 10, Hip = 39, NearFoot = P(9, 0), FarFoot = P(19, 0), Mood = Mood.Laughing })
                {
                    Coat = Linen,
                    Woman = true,
                    Plain = true,
                    Dress = WorkClothes.Waiter,
                })
            );
            pen.Moved(hatch.X, hatch.Y + 10, () =>
                Play(pen, new Dice(33), new(new(P(-6, 18), P(6, 18)) { Turned = Turned.Front, NearFoot = P(-4, 0), FarFoot = P(4, 0), Mood = Mood.Amazed })
                {
                    Coat = Linen,
                    Woman = false,
                    Plain = true,
                    Dress = WorkClothes.Baker,
                    Before = (_, look) =>
                    {
                        using (var far = Trace("M-26 -68 Q-54 -84 -79 -75"))
                            pen.Bar(far, pen.Darker(Linen, .6f), 11);
                        pen.Shape("M-13 -75 Q-46 -72 -58 -42 Q-66 -18 -56 -4 Q-36 27 0 27 Q36 27 56 -4 Q66 -18 58 -42 Q46 -72 13 -75 Q0 -68 -13 -75 Z", Linen, 2.4f, 9);
                        foreach (int side in new[] { -1, 1 })
                        foreach (float up in new[] { 54f, 34, 14 })
                            pen.Oval(side * 13, -up, 3, 3, "#c8404a", 1.3f, 0);
                        pen.Shape("M-17 -78 Q0 -69 17 -78 L19 -70 Q0 -58 -19 -70 Z M-2 -66 L-9 -52 L1 -56 L9 -50 L6 -66 Z", "#d8434a", 1.9f, 2);
                        Moustache(pen, look.HairColour, .8f);
                        using var held = Trace("M-40 -60 Q-62 -66 -77 -67");
                        pen.Bar(held, Linen, 12);
                        pen.Oval(-81, -69, 6.6f, 6.4f, look.Skin, 1.7f, 1);
                        // With the other hand he pushes.
                        using var pushing = Trace("M45 -56 Q76 -50 77 -20");
                        pen.Bar(pushing, Linen, 12);
                        pen.Oval(77, -13, 7, 6, look.Skin, 1.7f, 1);
                    },
                })
            );
            pen.Moved(pot.X, pot.Y, () => SoupPot(pen));
        }).IsPerson = true;
    }

    /// <summary>A square hole in the pavement with a kerb of stone. One leaf of its door lies on the ground, the other one stands open.</summary>
    static void CellarHatch(Pen pen)
    {
        Tone paint = Hex("#4f7fa8");
        SKColor iron = Hex("#33303f");
        pen.Shape("M-90 2 L-2 59 L-34 80 L-122 23 Z", paint, 2.2f, 2);
        pen.Line("M-68 16 L-100 37 M-46 30 L-78 51 M-24 45 L-56 66", pen.Darker(paint), 1.8f);
        pen.Shape("M0 -59 L90 -1 L102 -54 L12 -112 Z", paint, 2.2f, 2);
        pen.Line("M22 -45 L34 -98 M45 -30 L57 -83 M67 -16 L79 -69", pen.Darker(paint), 1.8f);
        pen.Line("M5 -70 L93 -12 M11 -98 L98 -41", "#86aecb", 5);
        pen.Shape("M-92 0 L0 -60 L92 0 L0 60 Z", pen.Theme.Stone, 2.2f, 3);
        using var hole = Trace("M-80 0 L0 -52 L80 0 L0 52 Z");
        pen.Fill(hole, "#3a2f40", 2, 0);
        pen.Inside(hole, () => pen.Flat(Trace("M-80 0 L0 -52 L80 0 V14 L0 -38 L-80 14 Z"), Hex("#8d7f86")));
        pen.Stroke(Ellipse(-62, 44, 7, 4.6f), iron, 2.6f);
        pen.Stroke(Ellipse(52, -64, 5, 7), iron, 2.6f);
    }

    static void SoupPot(Pen pen)
    {
        Tone copper = Hex("#d98248");
        pen.Line("M-20 -74 q-7 -9 0 -17 t0 -16 M2 -78 q-7 -9 0 -17 t0 -16 M24 -74 q-7 -9 0 -17 t0 -16", Linen.Fade(.85f), 4);
        foreach (int side in new[] { -34, 0, 34 })
            pen.Oval(side, side == 0 ? 5 : 0, 6, 5, "#8a4a30", 1.8f, 0);
        pen.Oval(0, -52, 52, 15, copper, 2.3f, 0);
        pen.Flat(Ellipse(0, -51, 45, 11), Hex("#e8b45a"));
        foreach (var (dx, dy) in new[] { (-25f, -52f), (-4f, -47f), (19f, -53f) })
            pen.Fill(Ellipse(dx, dy, 9, 3.6f), Hex("#fff2cc"), 1.5f, 0);
        pen.OfferAmong(new(-12, -32), .66f);
        pen.Shape("M-52 -52 Q-53 -12 -44 -6 Q0 8 44 -6 Q53 -12 52 -52 Q38 -36 0 -36 Q-38 -36 -52 -52 Z", copper, 2.4f, 9);
        pen.Line("M-48 -32 Q0 -13 48 -32", "#f2b98a", 3);
        pen.Rod("M-51 -38 q-12 1 -9 13 q3 5 10 3 M51 -38 q12 1 9 13 q-3 5 -10 3", "#8a4a30", 4);
    }

    /// <summary>She sells the bread that her husband bakes, and shows everybody the best loaf of the day.</summary>
    public static void BakersWife(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .2f, 2.3f, halfWidth: 60, shadow: .22f, pen =>
            Play(pen, new Dice(81), new(new(P(16, 12), P(14, -24)) { Arms = 1.15f, Turned = Turned.Half, NearFoot = P(-4, 0), FarFoot = P(5, 0), Nod = -6, Mood = Mood.Laughing })
            {
                Coat = Hex("#f2a8ae"),
                Woman = true,
                Plain = true,
                Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]) { Hair = [Hex("#8a4a30")] },
                Before = (_, look) =>
                {
                    pen.Limb("#e0a052", 10, Point(18, -96), Point(36, -142));
                    pen.Line("M20 -115 l9 2 M24 -125 l9 2 M28 -135 l9 2", "#a86a34", 2.2f);
                    pen.Oval(15, -99, 5.6f, 5.4f, look.Skin, 1.7f, 1);
                },
            })
        ).IsPerson = true;

    /// <summary>Only at the children's table there was a place left, and he needs no more for a poem.</summary>
    public static void FoldedPoet(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .4f, 2, halfWidth: 120, shadow: .4f, pen =>
        {
            Tone coat = Hex("#4a5a9a"),
                trousers = Hex("#6a4a58");
            pen.Shape("M-47 -34 Q-60 -20 -57 -4 L-46 -8 L-38 -2 Q-36 -18 -24 -28 Z", coat, 2.1f, 3);
            pen.OfferAmong(new(-50, 5), .56f);
            pen.Line("M-44 2 L-40 -22 M-22 2 L-26 -22", "#8a5a3c", 4);
            pen.Oval(-33, -23, 17, 6, "#d8434a", 2, 2);
            using (var far = Trace("M-28 -30 L14 -70 L22 -4"))
                pen.Bar(far, pen.Darker(Hex("#6a4a58")), 10);
            pen.Oval(28, -3, 10, 5, "#3f3444", 1.8f, 1);
            // Behind his back there is more room than on the table.
            pen.OfferHanging(new(-12, -106), .66f);
            // Without a chest below it, and the tails of a coat, his back would be an arch.
            pen.Shape("M-30 -28 Q-40 -84 -6 -92 Q16 -92 30 -72 L18 -50 L-4 -26 Z", "#f2e0bc", 2, 3);
            using (var back = Trace("M-34 -32 Q-52 -98 -10 -104 Q16 -106 30 -84"))
                pen.Bar(back, Hex("#4a5a9a"), 27);
            pen.Line("M-52 -51 Q-39 -56 -26 -52", pen.Darker(coat, 1.8f), 5);
            pen.Oval(-39, -54, 3.2f, 3.2f, "#f2c14a", 1.3f, 0);
            pen.Line("M62 -3 V-22 M52 2 L62 -4 L72 2", "#4a4052", 3.6f);
            pen.Oval(62, -25, 23, 9, Linen, 2, 2);
            pen.Shape("M48 -29 L66 -33 L76 -26 L58 -21 Z", SKColors.White, 1.5f, 0);
            pen.Line("M54 -28 L66 -30 M57 -25 L69 -28", "#8a86a8", 1.4f);
            pen.Moved(46, -66, 1.06f, 34, false, () =>
            {
                using var head = Rounded(-34, -44, 68, 59.5f, 0);
                pen.Inside(head, () =>
                    pen.Moved(0, Cast.HeadHigh, () =>
                        Play(pen, new Dice(44), new(new(P(-6, 18), P(6, 18)) { Turned = Turned.Side, Mood = Mood.Happy })
                        {
                            Coat = Hex("#4a5a9a"),
                            Woman = false,
                            Plain = true,
                            Dress = Bareheaded(pen) with { Hair = [Hex("#3a2c30")] },
                        })
                    )
                );
            });
            pen.Shape("M16 -96 Q30 -96 40 -80 L32 -68 Q24 -80 10 -84 Z", "#e8584a", 1.9f, 3);
            pen.Shape("M12 -90 L22 -84 L12 -46 L0 -50 Z", "#e8584a", 1.9f, 3);
            using (var near = Trace("M-28 -30 L2 -74 L6 -4"))
                pen.Bar(near, Hex("#6a4a58"), 11);
            pen.Oval(12, -2, 11, 5.4f, "#3f3444", 1.8f, 1);
            using (var arm = Trace("M16 -84 L24 -42 L46 -36"))
                pen.Bar(arm, Hex("#4a5a9a"), 9.5f);
            pen.Shape("M50 -34 Q52 -54 66 -62 Q66 -46 54 -32 Z", Linen, 1.5f, 1);
            pen.Oval(49, -35, 5.4f, 5.2f, "#f0bd93", 1.7f, 1);
            pen.Moved(104, 4, 1, 0, true, () =>
            {
                pen.Line("M-8 0 L-6 -12 M8 0 L6 -12", "#8a5a3c", 3.4f);
                pen.Oval(0, -12, 12, 4.4f, "#3f8fa8", 1.8f, 1);
                Play(pen, new Dice(47), new(new(P(13, 22), P(16, 16)) { Hip = 23, NearFoot = P(17, 1), FarFoot = P(20, -2), Mood = Mood.Laughing })
                {
                    Size = .6f,
                    Coat = Hex("#f2b53e"),
                    Plain = true,
                    Dress = Bareheaded(pen),
                });
            });
        }).IsPerson = true;

    /// <summary>She had asked for a little more volume. The last curl takes longest, because of the way up.</summary>
    public static void HairTower(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .35f, 4.6f, halfWidth: 110, shadow: .3f, pen =>
        {
            Tone hair = Hex("#b99ad6");
            Play(pen, new Dice(63), new(new(P(-16, 14), P(16, 14)) { Turned = Turned.Front, NearFoot = P(-6, 0), FarFoot = P(6, 0), Mood = Mood.Proud })
            {
                Coat = Hex("#d8508a"),
                Woman = true,
                Plain = true,
                Dress = Bareheaded(pen) with { Women = [Garment.Dress], Hair = [Hex("#b99ad6")] },
            });
            pen.Shape(
                "M-17 -92 Q-31 -96 -29 -110 Q-39 -118 -32 -131 Q-40 -142 -31 -153 Q-37 -165 -27 -175 Q-31 -187 -21 -195 Q-24 -208 -14 -214 Q-14 -232 0 -232 "
                    + "Q14 -232 14 -214 Q24 -208 21 -195 Q31 -187 27 -175 Q37 -165 31 -153 Q40 -142 32 -131 Q39 -118 29 -110 Q31 -96 17 -92 Q0 -106 -17 -92 Z",
                hair,
                2.3f,
                8
            );
            pen.Line(
                "M-28 -110 Q0 -98 28 -110 M-31 -131 Q0 -118 31 -131 M-30 -153 Q0 -140 30 -153 M-26 -175 Q0 -163 26 -175 M-20 -195 Q0 -185 20 -195 M-13 -214 Q0 -206 13 -214",
                pen.Darker(hair),
                2
            );
            pen.OfferHanging(new(0, -145), .7f);
            pen.Shape("M-36 -142 Q-38 -158 -30 -161 Q0 -147 30 -161 Q38 -158 36 -142 Q38 -134 31 -131 Q0 -118 -31 -131 Q-38 -134 -36 -142 Z", hair, 2.1f, 6);
            foreach (var (dx, dy, size) in new[] { (-18f, -120f, 7f), (14f, -142f, 8f), (-21f, -147f, 6f), (9f, -204f, 6f) })
            {
                pen.Oval(dx, dy, size, size, "#ffe9f0", 1.6f, 2);
                pen.Oval(dx, dy, size * .36f, size * .36f, "#f2b53e", 1, 0);
            }
            pen.OfferAmong(new(83, 17), .8f);
            pen.Rod("M74 4 L30 -206 M98 4 L54 -210", "#c08a52", 4);
            for (int step = 1; step < 14; step++)
                pen.Line($"M{74 - step * 3.15f} {4 - step * 15} h24", "#8a5a34", 4);
            pen.Moved(66, -134, 1, 0, true, () =>
                Play(pen, new Dice(66), new(new(P(24, 4), P(25, -24)) { Arms = 1.25f, Turned = Turned.Side, NearFoot = P(8, -14), FarFoot = P(6, 0), Lean = 4, Nod = -8, Hip = 42, Mood = Mood.Happy })
                {
                    Coat = Hex("#3f8fa8"),
                    Woman = false,
                    Plain = true,
                    Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]),
                    Before = (_, _) =>
                    {
                        pen.Oval(36, -99, 7, 7, "#ffe9f0", 1.6f, 2);
                        pen.Oval(36, -99, 2.6f, 2.6f, "#f2b53e", 1, 0);
                    },
                })
            );
        }).IsPerson = true;

    /// <summary>She only wanted to look at the map. Now half a café has moved into her shade, and brings her coffee so that she stays.</summary>
    public static void ShadyHat(Stage stage, float x, float y, Dice dice)
    {
        const float size = 1.36f;
        stage.Stand(x, y, 0, .3f, 3, halfWidth: 180, shadow: 0, pen =>
        {
            SKColor dress = Cloth(pen, 1),
                felt = pen.Lighter(dress, .42f),
                ribbon = Cloth(pen, 3);
            Lady(pen, new(P(8, 14), P(16, 12)) { Turned = Turned.Half, Nod = 5, NearFoot = P(-5, 0), FarFoot = P(5, 0), Mood = Mood.Wondering, Holds = Carried.Map }, dress, size);
            // Gentlemen who sit beneath it have put theirs on top.
            pen.OfferAmong(new(96, -138), .7f);
            pen.Moved(0, -102 * size, size, 3, true, () => WideHat(pen, felt, ribbon, 1.75f));
            pen.OfferHanging(new(32, -152), .6f);
        }).IsPerson = true;
        stage.CastRound(x + .1f, y + .5f, 2.15f, .1f);
    }

    /// <summary>He would serve her on his knees, if only she stood still.</summary>
    public static void KneelingWaiter(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .2f, 1.7f, halfWidth: 50, shadow: .2f, pen =>
            Play(pen, new Dice(72), new(new(P(19, 4), P(24, -6)) { Turned = Turned.Side, Hip = 27, NearFoot = P(-17, 0), FarFoot = P(14, 0), Lean = 8, Nod = -18, Mood = Mood.Happy })
            {
                Coat = Linen,
                Woman = false,
                Plain = true,
                Dress = WorkClothes.Waiter,
                Before = (_, _) =>
                {
                    pen.Oval(34, -60, 17, 5, "#c9d1de", 2, 2);
                    pen.Rect(28, -73, 11, 11, SKColors.White, 2, 1.6f, 2);
                },
            })
        ).IsPerson = true;
}
