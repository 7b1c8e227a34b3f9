namespace Roamly.Illustration;

/// <summary>
/// The ferry comes twice a week. Until then, whoever lacks something takes whatever is at hand. Comes last, with dice of its own; all
/// points are those of the picture.
/// </summary>
static class IslandMakeshifts
{
    /// <summary>How large a thing is that has to do what another one usually does.</summary>
    const float Thing = .6f;

    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None] };

    /// <summary>Three lanes, and in one of them somebody who carries a house.</summary>
    public static void OctopusRace(Stage stage, SKPoint at)
    {
        Place(stage, at, 0, 110, .8f, pen =>
        {
            for (int line = 0; line < 4; line++)
                pen.Line($"M{-44 - line * 19} {-46 + line * 12} l140 91", SKColors.White, 3);
            pen.Rod("M102 16 v-36 M36 59 v-36", "#8a5a3c", 3.4f);
            Octopus(pen, -36, -29, "#d8708a");
            pen.OfferAmong(new(-6, 15), Thing);
            // Side by side, and there are many sides.
            Octopus(pen, 7, 20, "#9a7fc8");
            pen.Shape("M102 -20 L36 23 V13 L102 -30 Z", "#d8434a", 1.8f, 0);
        });
        var cheering = new Pose(new(-16, -20), new(16, -22)) { Turned = Turned.Front, Mood = Mood.Laughing };
        var worried = new Pose(new(7, 4), new(12, 3)) { Nod = 12, Mood = Mood.Amazed };
        Player(stage, new(at.X - 62, at.Y + 66), 0, new Role(cheering) { Size = .76f, Dress = Bareheaded, Coat = Hex("#f4b63e") }, true, 4);
        Player(stage, new(at.X - 88, at.Y + 22), 0, new Role(worried) { Size = .76f, Dress = Bareheaded, Coat = Hex("#4fb0b8") }, false, 9);
    }

    static void Octopus(Pen pen, float x, float y, Tone skin) =>
        pen.Moved(x, y, 1, 16, false, () =>
        {
            foreach (var (hip, tip) in new[] { (-7f, -19f), (-3f, -9f), (3f, 4f), (7f, 17f) })
                pen.Limb(skin, 3.6f, Point(hip, -6), Point(tip, 0));
            pen.Shape("M-9 -4 Q-16 -24 0 -25 Q16 -24 9 -4 Q0 0 -9 -4 Z", skin, 1.8f, 3);
            foreach (float eye in new[] { 1f, 8f })
            {
                pen.Oval(eye, -13, 3.2f, 3.6f, "#fffaf0", 1.2f, 0);
                pen.Flat(Ellipse(eye + 1, -13, 1.4f, 1.7f), pen.Theme.Ink);
            }
        });

    /// <summary>There were two bats on the island. One of them fries fish today.</summary>
    public static void Tennis(Stage stage, SKPoint at)
    {
        Place(stage, at, 0, 90, 1.2f, pen =>
        {
            pen.Inside(Polygon(new(46, -30), new(46, -72), new(-46, -12), new(-46, 30)), () =>
            {
                for (int i = -2; i < 12; i++)
                    pen.Line($"M{46 - i * 9} {-78 + i * 6} v56 M46 {-72 + i * 9} l-92 60", "#fffaf0", 1.7f);
            });
            pen.Rod("M46 -28 v-48 M-46 32 v-48", "#8a5a3c", 4);
            pen.Line("M46 -72 L-46 -12", SKColors.White, 4);
            pen.Line("M34 -112 l-15 -5 M32 -104 l-16 -2", "#9a8a72", 2.4f);
            pen.Oval(43, -106, 6, 6, "#d8e04a", 1.7f, 2);
        });
        var serves = new Pose(new(-14, 15), new(26, -10)) { Mood = Mood.Proud, NearFoot = new(-14, 0), FarFoot = new(10, -2) };
        Player(stage, new(at.X - 84, at.Y - 34), 0, new Role(serves) { Woman = true, Dress = Bareheaded, Coat = SKColors.White }, false, 3, new(33, -62));
        var returns = serves with { Mood = Mood.Amazed, Holds = FryingPan };
        Player(stage, new(at.X + 84, at.Y + 48), 0, new Role(returns) { Woman = false, Dress = Bareheaded, Coat = Hex("#2f78c4") }, true, 8);
    }

    static void FryingPan(Pen pen, Grip grip) =>
        pen.Moved(grip.Far.X, grip.Far.Y, 1, 24, false, () =>
        {
            pen.Rod("M0 3 V-16", "#4a4658", 4.4f);
            pen.Oval(0, -29, 13, 14, "#5a5a6e", 2, 3);
            pen.Oval(0, -29, 8.5f, 9.5f, "#7c7c92", 0, 0);
        });

    /// <summary>The dough has to be thin by noon, and her rolling pin has gone to sea with her husband.</summary>
    public static void Baker(Stage stage, SKPoint at) =>
        Above(stage, at, z =>
        {
            var kneads = new Pose(new(18, 27), new(27, 22))
            {
                Turned = Turned.Side,
                Lean = 12,
                Nod = 5,
                Mood = Mood.Happy,
            };
            Table(stage, at, z, .5f, .36f, "#e8bd84", pen =>
            {
                pen.Fill(Blob(new Dice(5), 0, 0, 33, 14, 11), "#fff2d4", 1.9f, 2);
                pen.OfferAmong(new(6, 9), Thing);
                    pen.Shape("M9 -2 Q11 14 24 14 Q37 14 39 -2 Z", "#4fb0b8", 1.9f, 3);
                    pen.Oval(24, -2, 15, 4.6f, "#fffaf0", 1.7f, 0);
            });
            Player(
                stage,
                new(at.X - 46, at.Y + 2),
                z,
                new Role(kneads)
                {
                    Woman = true,
                    Coat = Hex("#e2574f"),
                    Dress = Bareheaded,
                },
                false,
                6
            );
        });

    /// <summary>Their grandfather has drawn the map. He has also buried what they find.</summary>
    public static void Pirates(Stage stage, SKPoint at)
    {
        SKColor sand = Hex("#e2bd7c"),
            dug = Hex("#f0d8a4");
        Place(stage, at, 0, 90, 1, pen =>
        {
            pen.Flat(Ellipse(0, 2, 60, 24), dug);
            pen.Shape("M-62 -19 Q-50 -42 -33 -48 Q-18 -46 -2 -22 Q-26 -13 -62 -19 Z", sand, 2, 6);
            pen.Oval(0, 0, 46, 14, "#8a6238", 1.8f, 0);
            pen.Flat(Ellipse(0, 4, 41, 9), "#a87f4e");
            pen.OfferAmong(new(0, 17), Thing);
            // The ground before the hole hides what stands on its floor.
            pen.Shape("M-46 0 A46 14 0 0 0 46 0 L60 2 A60 24 0 0 1 -60 2 Z", dug, 0, 0);
            pen.Line("M-46 0 A46 14 0 0 0 46 0", pen.Theme.Ink, 1.8f);
            pen.Shape("M62 8 Q70 -14 82 -13 Q94 -8 100 8 Q80 15 62 8 Z", sand, 2, 6);
            pen.Rod("M80 -10 L90 -50 M82 -52 L98 -48", "#a8734a", 4);
        });
        var reads = new Pose(new(9, 14), new(21, 12)) { Nod = 6, Holds = Carried.Map };
        var cheers = new Pose(new(-17, -22), new(17, -24)) { Turned = Turned.Front, Mood = Mood.Laughing };
        Role Pirate(Pose pose, string coat) =>
            new(pose)
            {
                Size = .74f,
                Dress = Bareheaded,
                Coat = Hex(coat),
                Before = PirateHat,
            };
        Player(stage, new(at.X - 72, at.Y + 4), 0, Pirate(reads, "#e2574f"), false, 12);
        Player(stage, new(at.X + 22, at.Y - 32), 0, Pirate(cheers, "#fffaf0"), false, 15);
    }

    static void PirateHat(Pen pen, Look look)
    {
        pen.Shape("M-25 -97 Q-22 -106 -12 -112 Q0 -124 12 -112 Q22 -106 25 -97 Q0 -106 -25 -97 Z", "#3f3a4c", 2, 2);
        pen.Oval(0, -109, 3.6f, 3.4f, "#fffaf0", 0, 0);
        pen.Line("M-5 -104 L5 -102 M5 -104 L-5 -102", "#fffaf0", 1.6f);
    }

    /// <summary>She has counted them twice.</summary>
    public static void Ducklings(Stage stage, SKPoint at) =>
        Place(stage, at, Vessel.Water, 130, .8f, pen =>
        {
            pen.Line("M-34 4 Q-2 13 34 4 M44 -2 q9 4 18 0 M-130 6 q20 6 40 0 M-66 6 q18 6 38 0", SKColors.White.Fade(.85f), 3);
            pen.Shape("M-27 0 Q-37 -14 -31 -22 Q-14 -13 4 -16 Q4 -36 17 -37 Q29 -36 28 -24 Q24 -14 24 -7 Q21 5 0 5 Q-20 6 -27 0 Z", "#fffdf8", 2.1f, 5);
            pen.Shape("M27 -29 L41 -25 L27 -21 Z", "#f0953c", 1.6f, 0);
            pen.Flat(Ellipse(20, -29, 1.8f, 2.3f), pen.Theme.Ink);
            pen.Line("M-16 -7 Q-4 1 8 -8", "#b9c2d8", 2.2f);
            pen.OfferAmong(new(-73, 4), .56f);
            Duckling(pen, -46);
            Duckling(pen, -99);
        });

    static void Duckling(Pen pen, float x) =>
        pen.Moved(x, 2, () =>
        {
            pen.Shape("M-13 0 Q-17 -7 -14 -11 Q-6 -7 1 -8 Q0 -18 7 -19 Q14 -18 13 -11 L12 -4 Q10 3 0 3 Q-10 3 -13 0 Z", "#b9a99a", 1.8f, 3);
            pen.Shape("M13 -15 L20 -12 L13 -10 Z", "#f0953c", 1.3f, 0);
            pen.Flat(Ellipse(9, -14, 1.3f, 1.6f), pen.Theme.Ink);
        });

    /// <summary>The waiter has always been able to do it with oranges.</summary>
    public static void Juggler(Stage stage, SKPoint at) =>
        Above(stage, at, z =>
        {
            Place(stage, at, z, 80, 3, pen =>
            {
                pen.Line("M-36 -100 Q-30 -150 2 -158 Q32 -150 38 -104", Hex("#8fa6cc").Fade(.7f), 2.4f);
                pen.OfferAmong(new(0, -122), Thing);
                foreach (var (x, y) in new[] { (-35f, -104f), (37f, -112f), (-12f, -127f), (15f, -143f) })
                    pen.Oval(x, y, 7.6f, 7.4f, "#f5a63c", 1.8f, 2);
            });
            var juggles = new Pose(new(-27, 3), new(27, 1)) { Turned = Turned.Front, Mood = Mood.Amazed };
            Player(stage, at, z, new Role(juggles) { Woman = false, Plain = true, Coat = SKColors.White, Dress = Bareheaded, Before = BowTie }, false, 5);
        });

    static void BowTie(Pen pen, Look look) => pen.Shape("M0 -64 L-8 -69 V-59 Z M0 -64 L8 -69 V-59 Z", "#d8434a", 1.5f, 0);

    /// <summary>Tea for the neighbours. The pot stands outside, and waters the geraniums.</summary>
    public static void Tea(Stage stage, SKPoint at) =>
        Above(stage, at, z =>
        {
            Table(stage, at, z, .4f, .4f, "#8fc0e8", pen =>
            {
                foreach (var (x, y) in new[] { (-19f, 0f), (3f, -8f), (5f, 9f) })
                {
                    pen.Oval(x, y, 9, 4.4f, "#fffdf8", 1.5f, 0);
                    pen.Rect(x - 5, y - 9, 10, 9, "#fffdf8", 2, 1.6f, 2);
                    pen.Oval(x, y - 9, 5, 2, "#c98a4a", 1.2f, 0);
                }
            });
            var pours = new Pose(new(10, 17), new(24, 4)) { Nod = 7, Mood = Mood.Happy };
            Player(stage, new(at.X + 52, at.Y + 2), z, new Role(pours) { Woman = true, Coat = Hex("#c85a9a"), Dress = Bareheaded }, true, 14, new(33, -46));
            var waits = new Pose(new(12, 14), new(17, 9)) { Mood = Mood.Amazed };
            Player(stage, new(at.X - 46, at.Y - 14), z, new Role(waits) { Woman = false, Coat = Hex("#f4b63e") }, false, 17);
        });

    /// <summary>The finest moustache of the island. It has won every year since it was born.</summary>
    public static void Moustaches(Stage stage, SKPoint at) =>
        Above(stage, at, z =>
        {
            var proud = new Pose(new(11, 15), new(-9, 16)) { Turned = Turned.Front, Mood = Mood.Cross };
            Role Rival(string coat) =>
                new(proud)
                {
                    Woman = false,
                    Plain = true,
                    Size = .92f,
                    Coat = Hex(coat),
                    Dress = Bareheaded,
                    Before = Moustache,
                };
            Player(stage, new(at.X - 46, at.Y - 24), z, Rival("#4fb0b8"), false, 21);
            Player(stage, new(at.X + 50, at.Y + 2), z, Rival("#e2574f"), false, 26);
            Place(stage, at, z, 60, 1.6f, pen =>
            {
                pen.Shape("M-25 -34 L0 -48 L25 -34 L0 -20 Z", "#fff2c8", 2, 0);
                pen.Shape("M-25 -34 L0 -20 V6 L-25 -8 Z", "#f4c84a", 2, 0);
                pen.Shape("M25 -34 L0 -20 V6 L25 -8 Z", "#d9a53a", 2, 0);
                pen.OfferAmong(new(8, -28), .56f);
                pen.Moved(-10, -32, () =>
                {
                    const string coat = "#8d8794";
                    pen.Limb(coat, 4.6f, Point(-8, -3), Point(-20, -2), Point(-22, -14));
                    pen.Shape("M-11 0 Q-12 -18 -5 -26 H5 Q12 -18 11 0 Q0 4 -11 0 Z", coat, 1.8f, 3);
                    pen.Shape("M-11 -28 L-12 -45 L-5 -39 H5 L12 -45 L11 -28 Q0 -18 -11 -28 Z", coat, 1.8f, 3);
                    pen.Line("M-7 -33 q2 2 4 0 M3 -33 q2 2 4 0", pen.Theme.Ink, 1.7f);
                    pen.Line("M-4 -27 Q-16 -32 -24 -25 M-4 -25 Q-14 -25 -22 -17 M4 -27 Q16 -32 24 -25 M4 -25 Q14 -25 22 -17", "#fffdf8", 2.2f);
                });
            });
        });

    static void Moustache(Pen pen, Look look) =>
        pen.Shape("M0 -80 Q-8 -86 -16 -78 Q-22 -74 -27 -84 Q-26 -68 -13 -70 Q-4 -71 0 -76 Q4 -71 13 -70 Q26 -68 27 -84 Q22 -74 16 -78 Q8 -86 0 -80 Z", "#5a3f38", 1.7f, 0);

    /// <summary>Yesterday the wheel of his barrow rolled into the harbour.</summary>
    public static void Barrow(Stage stage, SKPoint at)
    {
        var pushes = new Pose(new(20, 20), new(25, 18)) { Turned = Turned.Side, Lean = 9, Mood = Mood.Proud, NearFoot = new(-16, -4), FarFoot = new(8, 0) };
        Player(stage, new(at.X - 56, at.Y - 6), 0, new Role(pushes) { Woman = false, Coat = Hex("#e2574f") }, false, 7);
        Place(stage, at, 0, 76, 1, pen =>
        {
            pen.Line("M-10 -16 L-14 0", "#6f5a4a", 4.4f);
            pen.Flat(Ellipse(42, 4, 19, 5), pen.Theme.ShadowColour.Fade(.34f));
            pen.OfferAmong(new(40, 5), .6f);
            // The fork and its axle, with or without a wheel.
            pen.Line("M22 -18 L40 -9", "#6f5a4a", 4.4f);
            pen.Oval(40, -9, 3.6f, 3.6f, "#8d97ac", 1.6f, 0);
            for (int i = 0; i < 7; i++)
                pen.Oval(-21 + i * 9, -42 - i % 2 * 6, 8, 7.6f, "#f5a63c", 1.7f, 2);
            pen.Shape("M-30 -40 H54 L42 -23 L20 -13 H-16 Z", "#3f9a8a", 2.1f, 5);
            pen.Rod("M-42 -42 L-20 -30", "#a8734a", 4.4f);
        });
    }

    /// <summary>She stands at the finish of the cheese race, and the cheese is in front.</summary>
    public static void Winner(Stage stage, SKPoint at)
    {
        var presents = new Pose(new(18, 10), new(28, 6)) { Turned = Turned.Side, Mood = Mood.Amazed };
        Player(stage, at, 0, new Role(presents) { Woman = true, Dress = Bareheaded, Coat = Hex("#4fb0b8") }, false, 12, new(34, -46));
    }

    /// <summary>The cake is higher than its baker. With a little water, that can be mended.</summary>
    public static void Growing(Stage stage, SKPoint at)
    {
        var waters = new Pose(new(10, 17), new(24, 8)) { Turned = Turned.Side, Mood = Mood.Happy };
        Player(stage, at, 0, new Role(waters) { Size = .7f, Woman = true, Dress = Bareheaded, Coat = Hex("#f4b63e") }, false, 9, new(29, -30));
        // It helps: the first leaves have come out of his shoe.
        Place(stage, new(at.X + 66, at.Y - 20), 0, 40, .6f, pen =>
        {
            pen.Flat(Ellipse(-3, 0, 20, 6), Hex("#7fd0e0"));
            foreach (float x in new[] { -20f, -16 })
                pen.Line($"M{x} -22 Q{x + 8} -16 {x + 9} -4", "#6fc4e0", 2.2f);
            pen.Line("M-5 -3 Q-8 -14 -3 -24", "#4f9a4a", 3);
            pen.Shape("M-6 -12 Q-17 -13 -19 -24 Q-7 -24 -6 -12 Z", "#7fc25a", 1.6f, 2);
            pen.Shape("M-4 -19 Q-6 -33 5 -38 Q9 -25 -4 -19 Z", "#7fc25a", 1.6f, 2);
        }, shadow: 0);
    }

    /// <summary>One cork of the fishermen's net has gone, and whatever floats may take its place. Afterwards there is a new one.</summary>
    public static void Float(Stage stage, SKPoint at) =>
        Place(stage, at, Vessel.Water, 50, .8f, pen =>
        {
            pen.Oval(0, -5, 7, 6, "#f5a63c", 1.7f, 2);
            pen.OfferAmong(new(0, 5), Thing);
            Foam(pen);
        });

    /// <summary>Larger boats have a smaller one in tow, or at least a raft.</summary>
    public static void Tender(Stage stage, SKPoint at) =>
        Place(stage, at, Vessel.Water, 100, .9f, pen =>
        {
            pen.Line("M78 -52 Q50 -14 16 -17", "#b5854e", 2.6f);
            pen.Shape("M-40 0 L14 -15 L38 -8 L-14 8 Z", "#c98f56", 1.8f, 2);
            pen.Line("M-27 4 L27 -11", "#a8734a", 1.8f);
            pen.OfferAmong(new(0, 5), Thing);
            Foam(pen);
        });

    static void Foam(Pen pen) =>
        pen.Shape("M-30 3 Q-26 -4 -18 0 Q-10 -6 -2 0 Q6 -6 14 0 Q24 -4 30 3 Q0 14 -30 3 Z", "#e4f7fc", 1.7f, 0);

    /// <summary>They bowl with melons. The next ball has holes for the fingers.</summary>
    public static void Bowling(Stage stage, SKPoint at) =>
        Above(stage, at, z => Place(stage, at, z, 60, .8f, pen =>
        {
            pen.Line("M-52 -23 h18 M-58 -14 h22 M-52 -5 h18", "#8fa6cc", 2.4f);
            pen.OfferAmong(default, Thing);
            pen.Oval(14, 1, 12, 11.4f, "#5f9f3e", 1.9f, 3);
            pen.Line("M8 -8 Q4 1 9 10 M16 -10 Q15 1 18 12", "#3f7a30", 2);
        }));

    /// <summary>The new bathroom: a pole, a hook, and whatever holds water.</summary>
    public static void Shower(Stage stage, SKPoint at) =>
        Above(stage, at, z =>
        {
            var washes = new Pose(new(-15, -20), new(15, -20)) { Turned = Turned.Front, Mood = Mood.Laughing };
            Player(stage, new(at.X + 46, at.Y - 14), z, new Role(washes) { Size = .86f, Woman = false, Bathing = true, Dress = Bareheaded }, true, 6);
            Place(stage, new(at.X, at.Y + 5), z, 100, 3, pen =>
            {
                pen.Flat(Ellipse(42, -18, 25, 8), Hex("#a8dcec").Fade(.8f));
                // It hangs behind the head and tips forward, so that it pours.
                pen.Moved(80, -122, 1, -36, false, () => pen.OfferHanging(default, Thing));
                pen.Rod("M-12 2 V-180 M-12 -174 H100", "#8a5a3c", 5);
                pen.Line("M93 -174 Q98 -148 84 -126", pen.Theme.Ink, 6);
                pen.Line("M93 -174 Q98 -148 84 -126", "#f2dca8", 3.4f);
                pen.Line("M56 -142 Q41 -139 39 -110 M56 -138 Q48 -134 47 -112 M58 -134 Q55 -128 55 -113", "#b4e6f6", 3);
                pen.Shape("M-24 -112 H-4 V-72 H-24 Z", "#f4b63e", 1.8f, 3);
                pen.Line("M-23 -82 H-5", SKColors.White, 3);
                foreach (var (x, y) in new[] { (34f, -98f), (68f, -96f), (72f, -78f), (32f, -74f) })
                    pen.Line($"M{x} {y} v9", "#6fc4e0", 2.6f);
            });
        });

    /// <summary>Green olives are cheaper than black ones, and paint is cheaper than waiting.</summary>
    public static void Olives(Stage stage, SKPoint at)
    {
        var paints = Poses.For(Act.Crouch, new Dice(0), away: false) with { Mood = Mood.Glancing, Holds = Carried.Brush };
        Player(stage, new(at.X - 52, at.Y - 4), 0, new Role(paints) { Woman = false, Dress = Bareheaded, Coat = Hex("#4fb0b8") }, false, 17);
        Place(stage, at, 0, 70, .8f, pen =>
        {
            pen.OfferAmong(new(24, -8), Thing);
            for (int i = 0; i < 8; i++)
                pen.Oval(-17 + i * 11, i % 2 * 7 - 8, 7, 6, i < 4 ? "#8a4fc0" : "#9cc456", 1.6f, 2);
            foreach (float x in new[] { 11f, 37 })
                pen.Oval(x, -14, 7, 6, "#9cc456", 1.6f, 2);
        });
    }

    /// <summary>The captain is at lunch. Somebody keeps the course, though sideways.</summary>
    public static void Helm(Stage stage, SKPoint at)
    {
        const float deck = -.42f;
        var boats = stage.Solids.Where(solid => solid.Motif == nameof(IslandHarbour.Caique));
        if (boats.MinBy(boat => SKPoint.Distance(stage.At(boat.X, boat.Y, deck), at)) is not { } boat)
            return;
        stage.On(boat, () => Place(stage, at, deck, 60, 1.2f, pen =>
        {
            pen.Rect(-22, -17, 38, 20, "#e0b070", 2, 1.9f, 3);
            pen.Line("M-21 -7 h36", "#a8734a", 1.6f);
            pen.OfferAmong(new(3, -13), Thing);
            pen.Rod("M23 3 V-28", "#8a5a3c", 5);
            pen.Rod("M23 -47 V-11 M5 -29 H41 M11 -41 L35 -17 M35 -41 L11 -17", "#a8734a", 2.6f);
            pen.Stroke(Ellipse(23, -29, 12, 13), pen.Theme.Ink, 6);
            pen.Stroke(Ellipse(23, -29, 12, 13), Hex("#c98f52"), 3.2f);
            pen.Oval(23, -29, 3.4f, 3.4f, "#f4c84a", 1.4f, 0);
        }));
    }

    /// <summary>There is a hole in the boat. Something heavy would do, until the fish bite.</summary>
    public static void Leak(Stage stage, SKPoint at)
    {
        const float deck = -.42f;
        if (stage.Solids.Find(solid => solid.Motif == nameof(IslandHarbour.Caique) && IsAboard(stage, solid, at)) is not { } boat)
            return;
        stage.On(boat, () => Place(stage, at, deck, 50, .8f, pen =>
        {
            pen.Shape("M-33 2 Q-30 -8 -8 -8 Q20 -11 29 -3 Q34 6 10 8 Q-24 11 -33 2 Z", "#7fd0e0", 1.6f, 0);
            foreach (string jet in new[] { "M-7 -2 Q-20 -60 -36 -6", "M7 -4 Q17 -36 28 -8" })
            {
                pen.Line(jet, pen.Theme.Ink, 6);
                pen.Line(jet, "#c4eef4", 3.4f);
            }
            foreach (var (x, y) in new[] { (-41f, -17f), (-30f, -37f), (24f, -31f), (35f, -15f) })
                pen.Oval(x, y, 2.6f, 3.2f, "#c4eef4", 1.3f, 0);
            pen.OfferAmong(new(0, 2), .56f);
            // Up to the ankles.
            pen.Shape("M-30 2 Q-22 -7 -13 -3 Q-6 -9 2 -4 Q11 -9 17 -3 Q25 -6 30 1 Q26 9 2 9 Q-24 10 -30 2 Z", "#a8e0ea", 1.6f, 0);
        }));
    }

    static bool IsAboard(Stage stage, Solid boat, SKPoint at) => SKPoint.Distance(stage.At(boat.X, boat.Y, boat.Z0), at) < 60;

    /// <summary>The ferry is late, and the postman has hired somebody who is not.</summary>
    public static void AirMail(Stage stage, SKPoint at) =>
        Place(stage, at, 0, 70, 2, pen =>
        {
            pen.OfferAmong(new(41, -48), .56f);
            pen.Shape("M-4 -66 Q-24 -98 -48 -100 Q-34 -76 -18 -58 Z", "#dfe6f2", 2, 3);
            pen.Shape("M-34 -58 L-22 -66 Q4 -78 26 -72 Q40 -76 42 -64 Q36 -54 20 -52 Q-6 -46 -34 -58 Z", SKColors.White, 2.1f, 4);
            pen.Shape("M10 -66 Q6 -100 -14 -114 Q-22 -86 -12 -62 Z", "#f6f8fc", 2, 4);
            pen.Shape("M41 -68 L55 -63 L41 -59 Z", "#f0953c", 1.6f, 0);
            pen.Flat(Ellipse(35, -67, 1.7f, 2.1f), pen.Theme.Ink);
            pen.Shape("M24 -73 Q25 -84 35 -83 Q43 -81 42 -73 L50 -71 Q36 -74 24 -73 Z", "#2f78c4", 1.8f, 2);
            pen.Line("M0 -72 L8 -50", "#8a5a3c", 2.6f);
            pen.Rect(-5, -57, 29, 18, "#5a9fd0", 3, 1.9f, 3);
            pen.Line("M-4 -51 H23", "#fffaf0", 2.4f);
        }, shadow: 0);

    /// <summary>The painter had ordered a goddess.</summary>
    public static void Venus(Stage stage, SKPoint at)
    {
        Place(stage, at, 0, 50, 1.4f, pen =>
        {
            pen.Shape("M-26 -2 Q-20 -13 0 -13 Q20 -13 26 -2 Q0 9 -26 -2 Z", "#c4b4a2", 2, 4);
            const string coat = "#f1ece4";
            pen.Limb(coat, 5, Point(6, -8), Point(40, -6), Point(18, -42), Point(34, -52));
            pen.OfferAmong(new(15, 1), .9f);
            pen.Shape("M-8 -5 Q-12 -26 -5 -42 H5 Q11 -26 8 -5 Q0 -1 -8 -5 Z", coat, 1.9f, 4);
            pen.Shape("M-10 -56 Q-20 -40 -14 -16 Q-7 -14 -6 -24 L-3 -50 Z", "#f0b04a", 1.8f, 3);
            pen.Shape("M-11 -45 L-12 -62 L-5 -56 H5 L12 -62 L11 -45 Q0 -35 -11 -45 Z", coat, 1.8f, 3);
            pen.Shape("M-12 -48 Q-14 -64 0 -64 Q14 -64 14 -46 Q17 -34 12 -28 Q9 -44 6 -56 Q-4 -57 -12 -48 Z", "#f0b04a", 1.8f, 3);
            pen.Shape("M-12 -55 L-14 -73 L-2 -63 Z M2 -63 L14 -73 L12 -55 Z", coat, 1.8f, 0);
            pen.Shape("M-10.5 -60 L-11.5 -68 L-6 -63 Z M6 -63 L11.5 -68 L10.5 -60 Z", "#f2a0a8", 0, 0);
            pen.Line("M-7 -49 q2 2 4 0 M3 -49 q2 2 4 0", pen.Theme.Ink, 1.6f);
            pen.Line("M-3 -42 q1.5 2 3 0 q1.5 2 3 0 M-7 -44 l-8 -1 M-7 -42 l-7 2 M7 -44 l8 -1 M7 -42 l7 2", pen.Theme.Ink, 1.1f);
            pen.Shape("M-2.4 -45.4 H2.4 L0 -42.6 Z", "#e8808c", 0, 0);
            pen.Limb(coat, 4.4f, Point(8, -34), Point(3, -27), Point(-4, -29));
        });
        Place(stage, new(at.X + 64, at.Y + 14), 0, 34, 1.4f, pen =>
        {
            pen.Line("M-12 0 L0 -80 M13 1 L0 -80", "#a8734a", 4);
            pen.Rect(-20, -72, 40, 42, "#fffaf0", 2, 2, 0);
            pen.Shape("M-13 -34 Q-15 -61 0 -61 Q15 -61 13 -34 Z", "#f0b04a", 1.5f, 0);
            pen.Shape("M-11 -54 L-13 -69 L-2 -60 Z M2 -60 L13 -69 L11 -54 Z", "#fffdf8", 1.5f, 0);
            pen.Oval(0, -48, 8, 8, "#fffdf8", 1.4f, 0);
            pen.Line("M-5 -49 q1.5 1.6 3 0 M2 -49 q1.5 1.6 3 0 M-2 -44 q2 1.6 4 0", pen.Theme.Ink, 1.3f);
        });
        var paints = new Pose(new(-7, 22), new(25, 1)) { Turned = Turned.Side, Mood = Mood.InLove, Holds = Carried.Brush };
        Player(stage, new(at.X + 106, at.Y + 20), 0, new Role(paints) { Woman = false, Coat = Hex("#5a7fc4"), Dress = Bareheaded }, true, 19);
    }

    /// <summary>He has been given two wooden spoons and an afternoon.</summary>
    public static void Drummer(Stage stage, SKPoint at)
    {
        var drums = new Pose(new(-24, 1), new(22, 16)) { Turned = Turned.Front, Mood = Mood.Laughing, Holds = Spoons };
        Player(stage, new(at.X, at.Y - 16), 0, new Role(drums) { Size = .8f, Woman = false, Dress = Bareheaded, Coat = Hex("#f4b63e") }, false, 5);
        Place(stage, at, 0, 70, .7f, pen =>
        {
            pen.OfferAmong(new(-1, 4), Thing);
            Pot(pen, -28, 5, "#c9743f");
            Pot(pen, 27, 7, "#8d97ac");
        });
        var suffers = new Pose(new(-18, -19), new(18, -19)) { Turned = Turned.Front, Nod = 6, Mood = Mood.Cross };
        Player(stage, new(at.X - 52, at.Y - 42), 0, new Role(suffers) { Woman = true, Dress = Bareheaded, Coat = Hex("#7a6a9a") }, true, 11);
    }

    static void Spoons(Pen pen, Grip grip)
    {
        foreach (var (hand, x) in new[] { (grip.Near, -7f), (grip.Far, 7f) })
        {
            pen.Rod($"M{hand.X} {hand.Y} l{x} 15", "#c98f52", 3);
            pen.Oval(hand.X + x * 1.2f, hand.Y + 18, 4, 5, "#c98f52", 1.4f, 0);
        }
    }

    static void Pot(Pen pen, float x, float y, Tone metal) =>
        pen.Moved(x, y, () =>
        {
            pen.Shape("M-17 -24 L-20 1 Q0 9 20 1 L17 -24 Z", metal, 2, 5);
            pen.Oval(0, -24, 17, 5.4f, pen.Lighter(metal), 1.9f, 0);
            pen.Line("M-20 -7 l-6 -4 M20 -7 l6 -4", pen.Darker(metal, 1.3f), 4);
        });

    /// <summary>Plays on the roof that is seen there.</summary>
    static void Above(Stage stage, SKPoint at, Action<float> play)
    {
        if (RoofCloths.HouseAt(stage, at.X, at.Y) is { } house)
            stage.On(house, () => play(house.Eaves!.Value + .02f));
    }

    static void Table(Stage stage, SKPoint at, float z, float halfLength, float halfDepth, string cloth, Action<Pen> set)
    {
        const float high = .46f;
        var (x, y) = Ground(at, z);
        stage.Add(x - halfLength, y - halfDepth, z, x + halfLength, y + halfDepth, z + high, margin: 60, pen =>
        {
            pen.Box(x - halfLength, y - halfDepth, z, x + halfLength, y + halfDepth, z + high, Hex(cloth), 2);
            var top = pen.At(x, y, z + high);
            pen.Moved(top.X, top.Y, () => set(pen));
        });
    }

    static void Player(Stage stage, SKPoint at, float z, Role role, bool toLeft, int who, SKPoint? tool = null) =>
        IslandRepairs.Worker(stage, at, z, role, toLeft, who, tool);

    static void Place(Stage stage, SKPoint at, float z, float halfWidth, float high, Action<Pen> draw, float shadow = .2f)
    {
        var (x, y) = Ground(at, z);
        stage.Stand(x, y, z, .12f, high, halfWidth, z < 0 ? 0 : shadow, draw);
    }

    static (float X, float Y) Ground(SKPoint at, float z)
    {
        var ground = Chart.Ground(at.X, at.Y + z * View.Up);
        return (ground.X, ground.Y);
    }
}
