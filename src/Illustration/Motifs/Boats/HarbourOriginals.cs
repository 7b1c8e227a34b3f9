namespace Roamly.Illustration;

/// <summary>People whom one meets in this harbour, and nowhere else. All are placed by points of the picture.</summary>
static class HarbourOriginals
{
    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None], WomensHats = null, BabiesOnBacks = false },
        Grey = Bareheaded with { Hair = Hues("#f0ece8 #dcd8d8") };
    static readonly SKColor Tails = Hex("#3d4a86");

    static SKPoint P(float x, float y) => new(x, y);

    /// <summary>Others wait for the wind. He takes a breath, and the whole boat sets off.</summary>
    public static void Tenor(Stage stage, SKPoint at)
    {
        SKColor hull = Hex("#e2574f");
        Place(stage, at, 170, 4, Vessel.Water, pen =>
        {
            pen.Flat(Ellipse(4, 12, 130, 22), Hex("#1f5a78").Fade(.35f));
            pen.Rod("M24 -24 V-250", "#a8734a", 6);
            using (var sail = Trace("M26 -244 Q92 -236 134 -196 Q164 -150 132 -108 Q82 -94 26 -104 Q38 -176 26 -244 Z"))
            {
                pen.Fill(sail, Hex("#fffaf0"), 2.4f, 9);
                pen.Inside(sail, () => pen.Line("M20 -238 Q96 -226 146 -180", "#f4b63e", 13));
                pen.Outline(sail, Hex("#fffaf0"), 2.4f);
            }
            // Whoever steers has heard the song before.
            var covers = new Pose(P(-17, -18), P(17, -18)) { Turned = Turned.Front, Arms = 1.1f, Hip = 20, NearFoot = P(-6, 6), FarFoot = P(6, 6), Mood = Mood.Laughing };
            pen.Moved(84, -14, () => Draw(pen, 17, new(covers) { Woman = false, Plain = true, Size = .82f, Dress = Bareheaded, Coat = Hex("#4fb0b8") }));
            pen.OfferAmong(P(8, -36), .6f);
            var sings = new Pose(P(-8, 20), P(8, 20)) { Nod = -20, NearFoot = P(-10, 0), FarFoot = P(10, 0), Mood = Mood.Laughing, Stretch = P(2, -3) };
            pen.Moved(-62, -42, () => Draw(pen, 12, new(sings) { Woman = false, Plain = true, Size = 1.2f, Coat = Tails, Dress = Grey, Before = Chest }));
            pen.Shape("M-122 -44 Q0 -18 128 -50 Q116 2 84 14 H-84 Q-112 6 -122 -44 Z", hull, 2.4f, 9);
            pen.Line("M-120 -42 Q0 -16 126 -48", "#fff6e6", 6);
            pen.Line("M-118 10 Q-60 24 0 17 T118 10 M-132 2 q-18 6 -36 0 M-134 14 q-12 5 -24 1", SKColors.White.Fade(.9f), 3.4f);
            foreach (var (x, y, size) in new[] { (-22f, -172f, .8f), (2f, -194f, 1f), (54f, -190f, 1.3f), (92f, -160f, 1.5f), (58f, -126f, 1.2f), (116f, -124f, 1.1f) })
                Note(pen, x, y, size);
        });
    }

    /// <summary>A chest like a barrel in a dinner jacket, one hand on the heart, the other one towards the gallery.</summary>
    static void Chest(Pen pen, Look look)
    {
        void Arm(string path, SKPoint hand)
        {
            using var sleeve = Trace(path);
            pen.Bar(sleeve, Tails, 13);
            pen.Oval(hand.X, hand.Y, 7, 6.4f, look.Skin, 1.8f, 1);
        }

        Arm("M36 -60 Q54 -60 54 -82", P(55, -94));
        using (var jacket = Trace("M-12 -73 Q-40 -76 -44 -54 Q-44 -30 -26 -12 H28 Q48 -30 48 -54 Q44 -76 16 -73 Q2 -68 -12 -73 Z"))
        {
            pen.Fill(jacket, Tails, 0, 7);
            pen.Inside(jacket, () =>
            {
                pen.Shape("M-12 -80 H20 Q36 -50 20 -22 H-8 Q-26 -50 -12 -80 Z", "#fffdf8", 2, 0);
                pen.Shape("M-30 -24 H40 V-8 H-30 Z", "#e2574f", 1.8f, 2);
            });
            pen.Outline(jacket, Tails, 2.3f);
        }
        foreach (float y in new[] { -56f, -32f })
            pen.Oval(5, y, 2.2f, 2.2f, "#f4c84a", 1.2f, 0);
        pen.Shape("M4 -69 L-9 -76 V-62 Z M4 -69 L17 -76 V-62 Z", "#e2574f", 1.8f, 1);
        pen.Moved(6.4f, -81, 1, -20, false, () =>
        {
            pen.Shape("M-6 -5 Q0 -7 6 -5 Q8 8 0 9 Q-8 8 -6 -5 Z", "#7a2430", 1.6f, 0);
            pen.Flat(Ellipse(0, 5, 4, 2.6f), Hex("#ee7f86"));
            pen.Line("M-4 -4 Q0 -5 4 -4", SKColors.White, 2);
        });
        Arm("M-38 -60 Q-58 -38 -30 -38 L8 -44", P(16, -46));
    }

    /// <summary>Whoever jumped before is still on the way down.</summary>
    public static void HeadFirst(Pen pen)
    {
        pen.Line("M-44 2 Q-30 -8 0 -8 T44 2 Q30 13 0 13 T-44 2 Z", SKColors.White.Fade(.85f), 3.2f);
        foreach (bool left in new[] { true, false })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                pen.Limb("#e8a77c", 8, P(5, 4), P(8, -16), P(12, -31));
                pen.Shape("M7 -32 Q8 -39 16 -38 L27 -41 Q30 -36 25 -33 L14 -29 Q8 -28 7 -32 Z", "#e8a77c", 1.9f, 2);
                pen.Shape("M4 5 Q18 -4 25 -22 Q32 -6 24 6 Q14 11 4 5 Z", "#e4f7fc", 1.9f, 0);
                foreach (var (x, y, size) in new[] { (33f, -23f, 3.4f), (38f, -9f, 2.6f) })
                    pen.Oval(x, y, size, size * 1.2f, "#e4f7fc", 1.5f, 0);
            });
    }

    static void Note(Pen pen, float x, float y, float size) =>
        pen.Moved(x, y, size, 8, false, () =>
        {
            pen.Line("M5 0 V-22 Q14 -18 14 -9", pen.Theme.Ink, 3.2f);
            pen.Oval(0, 0, 6, 4.6f, pen.Theme.Ink, 0, 0);
        });

    /// <summary>The seller is as thin as his wafers. When there is wind, he serves with one hand only.</summary>
    public static void Wafer(Stage stage, SKPoint at)
    {
        SKColor stripes = Hex("#e2574f"),
            mint = Hex("#8fd8c0");
        Place(stage, at, 210, 3.6f, 0, pen =>
        {
            pen.Rod("M-8 -46 V-206", "#fff6e6", 5);
            pen.Shape("M-66 -176 Q-58 -216 -8 -218 Q42 -216 50 -176 Q30 -184 12 -176 Q-8 -184 -28 -176 Q-46 -184 -66 -176 Z", "#fffaf0", 2.3f, 6);
            pen.Shape("M-28 -176 Q-26 -208 -8 -218 Q10 -208 12 -176 Q-8 -184 -28 -176 Z", stripes, 2, 4);
            // He flies from the pole like a flag.
            SKColor skin = default;
            using var body = Trace("M46 -128 Q66 -142 88 -128 T132 -128");
            using var near = Trace("M130 -126 Q152 -138 172 -124 L188 -120");
            using var far = Trace("M130 -130 Q150 -150 170 -142 L186 -142");
            foreach (var (leg, x, y) in new[] { (far, 190f, -145f), (near, 192f, -123f) })
            {
                pen.Bar(leg, "#4f86c4", 6);
                pen.Oval(x, y, 4.6f, 8, "#7a4a34", 1.8f, 1);
            }
            pen.Bar(body, "#fffaf0", 12);
            using (var measure = new SKPathMeasure(body))
                for (float along = 6; along < measure.Length; along += 12)
                    if (measure.GetPositionAndTangent(along, out var stripe, out var ahead))
                        pen.Line($"M{stripe.X + ahead.Y * 5} {stripe.Y - ahead.X * 5} L{stripe.X - ahead.Y * 5} {stripe.Y + ahead.X * 5}", stripes, 5);
            pen.Moved(26, -44, () => pen.Inside(Rounded(-40, -118, 80, 41, 0), () =>
                Draw(pen, 29, new(new(P(-4, 18), P(4, 18)) { Turned = Turned.Front, Mood = Mood.Happy })
                {
                    Woman = false,
                    Plain = true,
                    Coat = Hex("#fffaf0"),
                    Dress = Bareheaded,
                    Before = (_, look) => skin = look.Skin,
                })
            ));
            using var holds = Trace("M50 -124 Q26 -104 -6 -116");
            pen.Bar(holds, skin, 5);
            pen.Oval(-8, -116, 5.6f, 5.6f, skin, 1.7f, 1);
            using var serves = Trace("M58 -126 Q72 -112 66 -98");
            pen.Bar(serves, skin, 5);
            pen.Moved(67, -92, () =>
            {
                pen.Shape("M-6 -2 H6 L0 18 Z", "#e8b05c", 1.7f, 1);
                pen.Oval(0, -6, 7.4f, 7, "#f49ab0", 1.7f, 2);
            });
            pen.Oval(66, -90, 4.8f, 4.8f, skin, 1.6f, 1);
            // His cart.
            pen.OfferAmong(P(-28, -50), .6f);
            foreach (var (x, colour) in new[] { (2f, "#f49ab0"), (20f, "#fff2b0") })
                pen.Oval(x, -53, 10, 9, colour, 1.9f, 3);
            pen.Shape("M-50 -52 H36 L32 -12 H-46 Z", mint, 2.3f, 7);
            pen.Line("M-52 -51 H38", "#fffaf0", 7);
            pen.Shape("M-14 -36 H2 L-6 -16 Z", "#e8b05c", 1.8f, 1);
            pen.Oval(-6, -38, 9, 7, "#f49ab0", 1.8f, 2);
            foreach (float x in new[] { -32f, 18 })
            {
                pen.Oval(x, -8, 11, 11, "#fffaf0", 2.2f, 2);
                pen.Oval(x, -8, 3.4f, 3.4f, stripes, 0, 0);
            }
        });
        var reaches = new Pose(P(-6, 22), P(16, -34)) { Arms = 1.5f, Nod = -16, NearFoot = P(-4, 0), FarFoot = P(5, 0), Mood = Mood.Laughing };
        Player(stage, P(at.X + 50, at.Y + 10), new(reaches) { Size = .72f, Woman = true, Dress = Bareheaded, Coat = Hex("#f4b63e") }, false, 9);
    }

    /// <summary>She has asked for a small vase, for one flower. He has taken too deep a breath.</summary>
    public static void GlassBlower(Stage stage, SKPoint at)
    {
        var apron = Hex("#8a5a3c");
        Place(stage, at, 190, 2.4f, 0, pen =>
        {
            pen.Flat(Ellipse(126, 4, 44, 10), pen.Theme.ShadowColour.Fade(.25f));
            var blows = new Pose(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-8, 0), FarFoot = P(8, 0), Mood = Mood.Cross };
            Draw(pen, 33, new(blows)
            {
                Woman = false,
                Plain = true,
                Coat = Hex("#4f86c4"),
                Dress = Bareheaded,
                Size = 1.06f,
                Before = (_, look) =>
                {
                    pen.Shape("M-10 -66 H10 L14 -14 Q0 -8 -14 -14 Z", apron, 2, 4);
                    // Two cheeks, each as large as a head.
                    foreach (int side in new[] { -1, 1 })
                    {
                        pen.Oval(side * 25, -74, 21, 18, look.Skin, 2.2f, 5);
                        pen.Flat(Ellipse(side * 29, -73, 10, 8), Hex("#f0705a").Fade(.5f));
                    }
                    pen.Flat(Ellipse(0, -75, 9, 8), look.Skin);
                    pen.Rod("M2 -73 L86 -50", "#8f96ac", 5);
                    pen.Oval(1, -73, 4.6f, 4.2f, "#b8504a", 1.6f, 0);
                    foreach (var (path, x, y) in new[] { ("M-20 -56 Q-8 -38 24 -58", 27f, -64f), ("M19 -54 Q34 -40 50 -54", 53f, -57f) })
                    {
                        using var arm = Trace(path);
                        pen.Bar(arm, "#4f86c4", 9);
                        pen.Oval(x, y, 5.8f, 5.6f, look.Skin, 1.7f, 1);
                    }
                },
            });
            pen.OfferAmong(P(132, -24), .66f);
            using var glass = Trace("M88 -54 Q94 -56 98 -66 Q112 -96 142 -92 Q178 -84 178 -48 Q174 -8 136 -6 Q104 -8 96 -38 Q94 -48 88 -48 Z");
            pen.Flat(glass, Hex("#bff0ee").Fade(.5f));
            pen.Inside(glass, () => pen.Stroke(glass, Hex("#4fc0c4").Fade(.6f), 16));
            pen.Stroke(glass, Hex("#2f8f9a"), 2.6f);
            pen.Line("M112 -66 Q120 -82 138 -82", SKColors.White, 6);
            pen.Line("M162 -28 Q156 -18 144 -16", SKColors.White, 4);
        });
        var waits = new Pose(P(-5, 22), P(16, 6)) { Turned = Turned.Half, Mood = Mood.Amazed, Holds = Daisy };
        Player(stage, P(at.X + 214, at.Y + 12), new(waits) { Woman = true, Dress = Bareheaded, Coat = Hex("#f4b63e") }, true, 8);
    }

    static void Daisy(Pen pen, Grip grip) =>
        pen.Moved(grip.Far.X, grip.Far.Y, () =>
        {
            pen.Line("M0 8 L3 -22", "#5fa84a", 3);
            for (int i = 0; i < 6; i++)
                pen.Moved(3, -27, 1, i * 60, false, () => pen.Oval(0, -6, 3.6f, 5, "#fffdf8", 1.4f, 0));
            pen.Oval(3, -27, 4, 4, "#f4c84a", 1.4f, 0);
        });

    /// <summary>Forty years at sea have bent the keeper's legs. The island had no goal anyway.</summary>
    public static void BowLegs(Stage stage, SKPoint at)
    {
        SKColor trousers = Hex("#5a6a9a"),
            jersey = Hex("#f4b63e");
        Place(stage, at, 90, 2.9f, 0, pen =>
        {
            using var gap = Trace("M0 -76 Q-44 -70 -46 -40 Q-44 -12 -18 -7 H18 Q44 -12 46 -40 Q44 -70 0 -76 Z");
            pen.Inside(gap, () =>
            {
                for (int i = -8; i < 9; i++)
                    pen.Line($"M{i * 12 - 40} -80 l80 80 M{i * 12 + 40} -80 l-80 80", Hex("#fffdf8").Fade(.85f), 1.8f);
            });
            pen.OfferAmong(P(-4, -12), .56f);
            pen.Moved(9, -16, () => Ball(pen));
            foreach (bool left in new[] { false, true })
                pen.Moved(0, 0, 1, 0, left, () =>
                {
                    using var leg = Trace("M9 -80 Q58 -76 54 -40 Q50 -12 22 -6");
                    pen.Bar(leg, trousers, 14);
                    pen.Oval(19, -3, 11, 6, "#5a4038", 2, 2);
                });
            var cheers = Poses.HandsUp with { Mood = Mood.Laughing };
            pen.Moved(0, -42, () => pen.Inside(Rounded(-70, -190, 140, 154, 0), () =>
                Draw(pen, 41, new(cheers) { Woman = false, Plain = true, Coat = jersey, Dress = Grey, Size = 1.02f })
            ));
            pen.Shape("M-17 -86 Q0 -80 17 -86 L16 -72 Q0 -64 -16 -72 Z", trousers, 2, 2);
        });
        var kicks = new Pose(P(-20, 2), P(20, 4)) { Turned = Turned.Side, Lean = -12, NearFoot = P(-4, 0), FarFoot = P(24, -16), Mood = Mood.Laughing };
        Player(stage, P(at.X + 92, at.Y + 38), new(kicks) { Size = .74f, Woman = false, Dress = Bareheaded, Coat = Hex("#e2574f") }, true, 3);
    }

    static void Ball(Pen pen)
    {
        pen.Oval(0, 0, 12, 12, "#fffdf8", 2, 2);
        pen.Shape("M0 -5 L5 -1 L3 5 H-3 L-5 -1 Z", "#4a4658", 0, 0);
        pen.Line("M0 -5 V-11 M5 -1 L11 -3 M3 5 L7 10 M-3 5 L-7 10 M-5 -1 L-11 -3", "#4a4658", 1.6f);
    }

    /// <summary>The boat was to be painted. Nobody has told the angler, and he wonders why they no longer bite.</summary>
    public static void BoatLifter(Stage stage, SKPoint at)
    {
        var lifts = new Pose(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-9, 0), FarFoot = P(9, 0), Mood = Mood.Cross };
        Place(stage, at, 180, 4.2f, 0, pen =>
        {
            pen.Flat(Ellipse(-6, 3, 62, 13), Hex("#4f9ab8").Fade(.4f));
            pen.Line("M-100 -118 v12 M-64 -104 v16 M70 -104 v12 M96 -118 v18 M-82 -66 v10 M84 -60 v12", "#7fd0e4", 3.4f);
            pen.OfferAmong(P(50, -162), .6f);
            Characters.Strongman(
                pen,
                Hex("#3f78c0"),
                lifts,
                arm: "M36 -62 Q62 -66 60 -86 L52 -112",
                hand: P(52, -116),
                holds: _ => Boat(pen)
            );
        });
        var comes = new Pose(P(-15, 24), P(24, -12)) { Turned = Turned.Half, Nod = -12, Mood = Mood.Amazed, Holds = Brush };
        Player(stage, P(at.X + 106, at.Y + 28), new(comes) { Woman = true, Dress = Bareheaded, Coat = Hex("#f4b63e") }, true, 14);
    }

    /// <summary>It still drips.</summary>
    static void Brush(Pen pen, Grip grip) =>
        pen.Moved(grip.Far.X, grip.Far.Y, 1, 24, false, () =>
        {
            pen.Line("M0 10 V-10", "#d9a566", 5);
            pen.Shape("M-8 -9 H8 L7 -25 H-7 Z", "#3f9a8a", 1.8f, 2);
            pen.Line("M-8 -10 H8", "#c9ccd8", 4);
        });

    static void Boat(Pen pen)
    {
        var fishes = new Pose(P(15, 12), P(21, 8)) { Turned = Turned.Side, Hip = 20, NearFoot = P(20, 8), FarFoot = P(24, 4), Mood = Mood.Sleepy, Holds = Rod };
        pen.Moved(-14, -140, () => Draw(pen, 7, new(fishes) { Woman = false, Plain = true, Dress = Grey, Coat = Hex("#f4b63e"), Size = .9f }, toLeft: true));
        pen.Shape("M-104 -162 Q0 -138 104 -166 Q94 -128 62 -116 H-62 Q-94 -126 -104 -162 Z", "#3f9a8a", 2.4f, 8);
        pen.Line("M-102 -160 Q0 -136 102 -164", "#fff6e6", 6);
        pen.Line("M-70 -124 Q0 -114 70 -124", "#7a3a40", 5);
    }

    static void Rod(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        pen.Rod($"M{x - 10} {y + 6} L{x + 92} {y - 44}", "#a8734a", 3);
        pen.Line($"M{x + 92} {y - 44} V{y + 70}", SKColors.White, 1.8f);
        // It has been dry for a while.
        pen.Oval(x + 92, y + 74, 6, 7, "#fffdf8", 1.7f, 0);
        pen.Flat(Ellipse(x + 92, y + 71, 5, 4), Hex("#e2574f"));
    }

    static void Place(Stage stage, SKPoint at, float halfWidth, float high, float floor, Action<Pen> draw)
    {
        const float face = 60;
        // Whoever passes looks.
        stage.Happenings.Add(P(at.X, at.Y - face));
        var ground = Chart.Ground(at.X, at.Y + floor * View.Up);
        stage.Stand(ground.X, ground.Y, floor, .2f, high, halfWidth, shadow: floor < 0 ? 0 : .3f, draw).IsPerson = true;
    }

    /// <summary>They are built otherwise than those for whose hands the hiding places were made: who has room for something offers it.</summary>
    static void Draw(Pen pen, int who, Role role, bool toLeft = false) => pen.Occupied(() => Cast.Draw(pen, new Dice(who), role, toLeft));

    static void Player(Stage stage, SKPoint at, Role role, bool toLeft, int who) =>
        IslandRepairs.Worker(stage, at, 0, role, toLeft, who, null);
}
