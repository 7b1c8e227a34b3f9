namespace Roamly.Illustration;

/// <summary>
/// On an island everybody knows them, and nobody else is built like them. They come last, with dice of their own; all points are those of
/// the picture.
/// </summary>
static class IslandOriginals
{
    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None] },
        Grey = Bareheaded with { Hair = Hues("#f0ece8 #dcd8d8") };

    static SKPoint P(float x, float y) => new(x, y);

    /// <summary>
    /// She only wanted to fetch bread. The door has been there for two hundred years, her biscuits only for sixty, and grandfather has
    /// brought the olive oil.
    /// </summary>
    public static void Grandmother(Stage stage, SKPoint door)
    {
        const float threshold = .5f;
        var ground = Chart.Ground(door.X, door.Y);
        var house = stage
            .Solids.Where(solid => solid is { Eaves: not null, Z0: < .1f } && solid.Y1 < ground.Y + threshold && solid.X0 < ground.X && ground.X < solid.X1)
            .MaxBy(solid => solid.Y1);
        house?.Continue(pen => pen.OnLeftWall(ground.X - (ground.Y - house.Y1), house.Y1, 0, Doorway(pen)));
        Place(stage, P(door.X - 3, door.Y + 4), 130, 2.1f, pen =>
        {
            var dress = Hex("#6a5fb0");
            var laughs = new Pose(P(-6, 18), P(6, 18)) { Turned = Turned.Front, NearFoot = P(-13, 2), FarFoot = P(13, 2), Mood = Mood.Laughing };
            // There is still a gap beside her.
            pen.OfferAmong(P(27, -74), .56f);
            Draw(pen, 14, new(laughs)
            {
                Woman = true,
                Plain = true,
                Coat = dress,
                Dress = Grey,
                Size = .96f,
                Before = (_, look) =>
                {
                    // Below such a skirt, only the tips of her shoes can be seen.
                    pen.Flat(Ellipse(9, 9, 52, 10), pen.Theme.ShadowColour.Fade(.34f));
                    foreach (float shoe in new[] { -16f, 15f })
                        pen.Oval(shoe, 6, 10, 6, "#6a4a42", 1.9f, 2);
                    pen.Shape("M-13 -75 Q-42 -72 -49 -42 Q-52 -14 -42 -6 Q0 5 42 -6 Q52 -14 49 -42 Q42 -72 13 -75 Q0 -68 -13 -75 Z", dress, 2.3f, 9);
                    pen.Shape("M-25 -45 Q0 -37 25 -45 Q33 -24 28 -6 Q0 1 -28 -6 Q-33 -24 -25 -45 Z", "#fffaf0", 2, 4);
                    pen.Line("M-48 -44 Q0 -32 48 -44", "#fffaf0", 4.4f);
                    foreach (var (x, y) in new[] { (-33f, -58f), (-17f, -57f), (17f, -57f), (-39f, -24f), (40f, -24f), (0f, -54f) })
                        pen.Flat(Ellipse(x, y, 2.6f, 2.4f), "#fffaf0");
                    pen.Oval(0, -112, 9, 8, "#f0ece8", 1.9f, 2);
                    // The biscuits are safe.
                    for (int i = 0; i < 5; i++)
                        pen.Oval(-67 + i * 6.4f, -107 - i % 2 * 5, 5.4f, 4.6f, "#e0a050", 1.5f, 1);
                    pen.Shape("M-76 -104 H-32 Q-40 -95 -54 -95 Q-68 -95 -76 -104 Z", "#fffdf8", 1.9f, 2);
                    foreach (var (path, x, y) in new[] { ("M-31 -62 Q-50 -62 -54 -86", -54f, -91f), ("M31 -62 Q50 -60 70 -48", 74f, -46f) })
                    {
                        using var arm = Trace(path);
                        pen.Bar(arm, dress, 12);
                        pen.Oval(x, y, 6.4f, 6, look.Skin, 1.7f, 1);
                    }
                },
            });
        });
        var pulls = Poses.For(Act.Pull, new Dice(0), away: false) with { Mood = Mood.Cross };
        Player(stage, P(door.X + 100, door.Y + 24), new Role(pulls) { Woman = false, Dress = Bareheaded, Coat = Hex("#f4b63e") }, true, 5);
        var oils = new Pose(P(-7, 22), P(23, -4)) { Turned = Turned.Side, Mood = Mood.InLove, Holds = Oil };
        Player(stage, P(door.X - 78, door.Y + 46), new Role(oils) { Woman = false, Dress = Grey, Coat = Hex("#4fb0b8"), Size = .94f }, false, 8);
    }

    /// <summary>Cold pressed.</summary>
    static void Oil(Pen pen, Grip grip) =>
        pen.Moved(grip.Far.X + 3, grip.Far.Y, 1, 60, false, () =>
        {
            pen.Shape("M-6 8 V-8 Q-6 -13 -2.4 -15 V-23 H2.4 V-15 Q6 -13 6 -8 V8 Z", "#8fae3a", 1.8f, 2);
            pen.Line("M0 -26 v-9", "#d9b83a", 3);
        });

    /// <summary>The donkey had been hired for the steps. It has seen them, and now somebody else has been hired.</summary>
    public static void DonkeyPorter(Stage stage, SKPoint at)
    {
        var coat = Hex("#a89a94");
        var climbs = new Pose(P(-4, 18), P(4, 18)) { Turned = Turned.Front, NearFoot = P(-9, 4), FarFoot = P(9, -9), Mood = Mood.Cross };
        Place(stage, at, 110, 3, pen =>
        {
            Characters.Strongman(
                pen,
                Hex("#3f9a8a"),
                climbs,
                arm: "M36 -62 Q54 -48 56 -60 L50 -76",
                hand: P(49, -78),
                behind: _ =>
                {
                    pen.Line("M-58 -92 Q-72 -86 -70 -70", pen.Darker(coat, 1.2f), 4.4f);
                    pen.Shape("M-62 -90 Q-62 -110 -34 -110 H38 Q62 -110 62 -92 Q62 -74 36 -74 H-36 Q-60 -72 -62 -90 Z", coat, 2.3f, 7);
                    pen.Shape("M34 -106 L48 -134 L66 -128 L60 -90 Z", coat, 2.2f, 3);
                    pen.Shape("M47 -134 L37 -158 L54 -143 L63 -160 L63 -139 L84 -124 Q85 -111 73 -113 L52 -120 Z", coat, 2.2f, 3);
                    pen.Shape("M74 -128 L85 -123 Q85 -111 74 -113 Z", "#f4ece2", 1.6f, 0);
                    pen.Line("M56 -131 q4 3 8 1 M73 -117 q5 1 8 -3", pen.Theme.Ink, 1.9f);
                },
                holds: _ =>
                {
                    foreach (var (hip, hoof) in new[] { (-52f, -47f), (-41f, -38f), (40f, 38f), (51f, 47f) })
                    {
                        pen.Limb(coat, 7, P(hip, -88), P(hoof, -58));
                        pen.Oval(hoof, -55, 5, 4.4f, "#5a4a52", 1.6f, 0);
                    }
                }
            );
            pen.OfferAmong(P(-36, -118), .6f);
        });
        var lures = new Pose(P(-7, 22), P(22, -12)) { Turned = Turned.Side, Mood = Mood.Laughing, NearFoot = P(-9, 3), FarFoot = P(9, -4), Holds = Carrot };
        Player(stage, P(at.X + 130, at.Y - 88), new Role(lures) { Size = .82f, Woman = true, Dress = Bareheaded, Coat = Hex("#f4b63e") }, true, 9);
    }

    /// <summary>It has never worked with the donkey.</summary>
    static void Carrot(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        pen.Rod($"M{x - 8} {y + 8} L{x + 34} {y - 26}", "#a8734a", 3);
        pen.Line($"M{x + 34} {y - 26} v16", pen.Theme.Ink, 1.6f);
        pen.Line($"M{x + 34} {y - 8} l-6 -9 M{x + 34} {y - 8} v-11 M{x + 34} {y - 8} l6 -8", "#5fa84a", 3);
        pen.Shape($"M{x + 28} {y - 9} H{x + 40} L{x + 35} {y + 15} Z", "#f08a3c", 1.8f, 2);
    }

    /// <summary>Three hours, both arms and the whole back. The cat has put on its napkin long ago.</summary>
    public static void NetHauler(Stage stage, SKPoint at)
    {
        var net = Hex("#2f7f92");
        // The net hangs over boards that are nearer than his feet.
        var boards = stage.Solids.Where(solid => solid.Motif == "Deck").MaxBy(solid => solid.Y);
        if (boards == null)
            return;
        stage.On(boards, () => Place(stage, at, 150, 2, pen =>
        {
            pen.Flat(Ellipse(-74, 2, 46, 12), pen.Theme.ShadowColour.Fade(.3f));
            using var bag = Trace("M-112 0 Q-126 -46 -92 -64 Q-74 -72 -56 -64 Q-22 -46 -36 0 Q-74 12 -112 0 Z");
            pen.Fill(bag, Hex("#e4f4f4").Fade(.7f), 0, 0);
            pen.OfferAmong(P(-72, -18), .56f);
            pen.Inside(bag, () =>
            {
                for (int i = -9; i < 10; i++)
                    pen.Line($"M{-74 + i * 14} -74 l48 88 M{-74 + i * 14} -74 l-48 88", net, 1.7f);
            });
            pen.Stroke(bag, pen.Darker(net), 2.6f);
            pen.Shape("M-84 -12 L-97 -20 L-95 -3 Z", "#f08a5a", 1.7f, 0);
            pen.Oval(-73, -12, 13, 7, "#f4b63e", 1.9f, 2);
            pen.Oval(-66, -14, 2.8f, 3, SKColors.White, 1.1f, 0);
            pen.Flat(Ellipse(-65.4f, -14, 1.4f, 1.6f), pen.Theme.Ink);
            var hauls = new Pose(P(20, -8), P(25, -2)) { Turned = Turned.Side, Arms = 1.1f, Hip = 43, Lean = 98, Nod = -84, NearFoot = P(-16, 0), FarFoot = P(13, 0), Mood = Mood.Cross };
            pen.Moved(8, 0, () => Draw(pen, 17, new(hauls) { Woman = false, Plain = true, Coat = Hex("#e2574f"), Dress = Grey, Size = 1.26f }));
            pen.Rod("M-74 -68 Q-10 -94 34 -68 Q52 -54 50 -26", "#f2dca8", 3.4f);
            // Lunch is late.
            pen.Moved(-52, 36, 1, 0, true, () =>
            {
                Animals.Cat(pen, Hex("#f0a04a"));
                pen.Shape("M5 -9 Q13 -4 22 -9 L14 3 Z", "#fffdf8", 1.5f, 0);
            });
        }));
    }

    /// <summary>The whole harvest of the island, in one step. The other foot is for next year.</summary>
    public static void GrapeTreader(Stage stage, SKPoint at) =>
        Place(stage, at, 110, 2.4f, pen =>
        {
            SKColor wood = Hex("#b5854e"),
                juice = Hex("#8a4a9a");
            var steps = new Pose(P(-26, -2), P(26, -4)) { Turned = Turned.Front, Hip = 46, Lean = -4, NearFoot = P(-9, -6), FarFoot = P(21, -22), Mood = Mood.Laughing };
            pen.Shape("M-58 -24 Q-64 4 -50 8 Q-12 20 26 8 Q40 4 34 -24 Z", wood, 2.2f, 6);
            pen.Oval(-12, -24, 46, 13, "#8a5a3a", 2.1f, 0);
            foreach (var (x, y) in new[] { (-44f, -24f), (-31f, -30f), (-16f, -33f), (0f, -32f), (14f, -29f), (24f, -23f), (-38f, -17f), (14f, -17f) })
                pen.Oval(x, y, 7, 6.4f, juice, 1.6f, 1);
            pen.Moved(-4, -12, () => Draw(pen, 23, new(steps)
            {
                Woman = false,
                Plain = true,
                Coat = Hex("#5fb0c8"),
                Dress = Bareheaded with { Men = [Garment.Shorts] },
                Before = (_, look) =>
                {
                    pen.Moved(44, -42, 1, 12, false, () =>
                    {
                        pen.Shape("M-17 30 Q-27 8 -25 -16 Q-23 -32 0 -32 Q25 -32 26 -14 Q27 8 16 30 Q0 42 -17 30 Z", look.Skin, 2.3f, 6);
                        foreach (var (x, y, size) in new[] { (-20f, -36f, 9.4f), (-4f, -42f, 7.6f), (9f, -40f, 6.8f), (20f, -34f, 6f), (28f, -25f, 5.4f) })
                            pen.Oval(x, y, size, size * 1.08f, look.Skin, 2, 2);
                        pen.Flat(Ellipse(-1, -16, 17, 10), juice.Fade(.55f));
                        pen.Flat(Ellipse(0, 22, 11, 8), juice.Fade(.55f));
                        pen.Line("M-9 0 q9 5 18 0 M-7 8 q7 4 14 0", pen.Darker(look.Skin), 1.8f);
                    });
                },
            }));
            pen.Shape("M-58 -24 Q-12 0 34 -24 L30 4 Q-12 20 -54 4 Z", wood, 2.1f, 5);
            pen.Line("M-56 -8 Q-12 12 32 -8", "#6f7a92", 3.4f);
            pen.Line("M-66 -42 q-6 -7 -3 -14 M-52 -50 q-2 -8 2 -13 M38 -20 q9 -3 12 3", juice, 3.2f);
            pen.OfferAmong(P(-34, -18), .6f);
        });

    /// <summary>Everybody on the quay obeys him, as soon as they have found him.</summary>
    public static void SmallCaptain(Stage stage, SKPoint at)
    {
        Place(stage, at, 70, 2.1f, pen =>
        {
            pen.Shape("M-22 -46 Q-29 -22 -21 0 Q0 9 21 0 Q29 -22 22 -46 Q0 -38 -22 -46 Z", "#b5854e", 2.1f, 5);
            pen.Oval(0, -46, 22, 7, "#d0a06a", 1.9f, 0);
            pen.Line("M-26 -33 Q0 -25 26 -33 M-26 -13 Q0 -5 26 -13", "#6f7a92", 3);
            var commands = new Pose(P(-8, 18), P(8, 18)) { Turned = Turned.Front, NearFoot = P(-7, 0), FarFoot = P(7, 0), Mood = Mood.Proud };
            pen.Moved(0, -45, () => Draw(pen, 31, new(commands)
            {
                Woman = false,
                Plain = true,
                Size = .62f,
                Coat = Hex("#39508f"),
                Dress = Grey,
                Before = (_, _) =>
                {
                    foreach (float y in new[] { -60f, -48, -36 })
                        pen.Oval(0, y, 3.4f, 3.4f, "#f4c84a", 0, 0);
                    pen.Shape("M0 -84 Q-10 -88 -20 -80 Q-32 -70 -42 -82 Q-38 -62 -20 -66 Q-7 -68 0 -76 Q7 -68 20 -66 Q38 -62 42 -82 Q32 -70 20 -80 Q10 -88 0 -84 Z", "#fffdf8", 2.4f, 2);
                    pen.Moved(0, -8, () =>
                    {
                        pen.Shape("M-42 -102 Q-64 -128 -42 -140 Q0 -160 42 -140 Q64 -128 42 -102 Q0 -116 -42 -102 Z", "#fffdf8", 3, 8);
                        pen.Shape("M-40 -97 Q0 -112 40 -97 L42 -109 Q0 -126 -42 -109 Z", "#39508f", 2.7f, 0);
                        pen.Shape("M-34 -97 Q0 -110 34 -97 Q24 -90 0 -93 Q-24 -90 -34 -97 Z", "#2f3a5a", 2.4f, 0);
                        pen.Oval(0, -126, 9, 9, "#f4c84a", 2.4f, 2);
                    });
                },
            }));
            pen.OfferAmong(P(0, -142), .6f);
        });
        var listens = new Pose(P(-4, 14), P(16, -14)) { Turned = Turned.Side, Lean = 34, Nod = -16, Hip = 41, NearFoot = P(-8, 0), FarFoot = P(8, 0), Mood = Mood.Wondering };
        Player(stage, P(at.X + 82, at.Y + 2), new Role(listens) { Size = 1.12f, Woman = false, Dress = Bareheaded, Coat = Hex("#f0ae3a") }, true, 13);
    }

    /// <summary>Wide open, with cracks: something has to give.</summary>
    static Action Doorway(Pen pen) => () =>
    {
        pen.Fill(Rounded(-42, -118, 76, 118, 16), "#3f8fd0", 2.2f, 0);
        pen.Fill(Rounded(-36, -112, 64, 112, 12), "#6a4a58", 2, 0);
        pen.Line("M-43 -84 l-11 -7 l3 -9 l-12 -8 M35 -98 l9 -6 l-1 -9 l9 -8 M-43 -106 l-8 -8", "#7a86ac", 2.4f);
    };

    static void Place(Stage stage, SKPoint at, float halfWidth, float high, Action<Pen> draw)
    {
        const float face = 60;
        // Whoever passes looks.
        stage.Happenings.Add(P(at.X, at.Y - face));
        var ground = Chart.Ground(at.X, at.Y);
        stage.Stand(ground.X, ground.Y, 0, .2f, high, halfWidth, shadow: .3f, draw).IsPerson = true;
    }

    /// <summary>They are built otherwise than those for whose hands the hiding places were made: who has room for something offers it.</summary>
    static void Draw(Pen pen, int who, Role role) => pen.Occupied(() => Cast.Draw(pen, new Dice(who), role));

    static void Player(Stage stage, SKPoint at, Role role, bool toLeft, int who) =>
        IslandRepairs.Worker(stage, at, 0, role, toLeft, who, null);
}
