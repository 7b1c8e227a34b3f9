namespace Roamly.Illustration;

/// <summary>
/// What the village does on its roofs, since there is no other flat ground. Hands out the scenes so that none comes a second
/// time before all others had their turn; what then comes instead is a story that nobody has heard yet.
/// </summary>
public sealed partial class IslandRoofs
{
    delegate void Scene(Stage stage, float x, float y, float z, Dice dice);

    static readonly Scene[] All =
    [
        JealousCat,
        WoollyQueue,
        OnlyTrousers,
        FilmForCats,
        Painters,
        Octopuses,
        Rehearsal,
        FalseMoon,
        Captain,
        Scarecrow,
    ];

    /// <summary>Told when all others have been.</summary>
    static readonly Scene[] Encores = [PlateTower, WoodenHorse, WashingDay];

    /// <summary>For those whose hat or hair is part of the story.</summary>
    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None] };

    readonly int[] used = new int[All.Length];
    readonly SKPoint[] last = new SKPoint[All.Length];
    int given,
        encores;

    /// <summary>A scene around this point of a floor of about two by two.</summary>
    public void Next(Stage stage, float x, float y, float z, Dice dice)
    {
        var at = stage.At(x, y, z);
        bool seen = at is { X: > 60 and < Stage.Width - 60, Y: > 60 and < Stage.Height - 60 };
        // Every third roof does what people do on roofs everywhere.
        if (!seen || ++given % 3 == 0 || used.Min() == 2)
        {
            RoofScenes.Any(stage, x, y, z, dice);
            return;
        }
        // The second time it is as far away from the first as possible.
        int scene = Enumerable
            .Range(0, All.Length)
            .OrderBy(i => used[i])
            .ThenByDescending(i => used[i] == 0 ? 0 : SKPoint.Distance(last[i], at))
            .First();
        bool isOld = used[scene]++ > 0 && encores < Encores.Length;
        last[scene] = at;
        var story = isOld ? Encores[encores++] : All[scene];
        stage.Told.Add(story.Method.Name);
        if (isOld)
            stage.Instead(() => All[scene](stage, x, y, z, dice), own => story(stage, x, y, z, own));
        else
            story(stage, x, y, z, dice);
    }

    static void Person(Stage stage, float x, float y, float z, Dice dice, Act act, bool toLeft, float size = 1) =>
        People.Add(stage, x, y, z, dice, act, size, toLeft: toLeft);

    /// <summary>Two posts and a rope along x; what hangs on it is drawn from its left end, in pixels.</summary>
    static void Rope(Stage stage, float x0, float x1, float y, float z, float high, Action<Pen> hang) =>
        stage.Add(x0, y - .04f, z, x1, y + .04f, z + high, margin: 24, pen =>
        {
            SKPoint from = pen.At(x0, y, z + high),
                to = pen.At(x1, y, z + high);
            pen.Limb("#a87a50", 4, pen.At(x0, y, z), from);
            pen.Limb("#a87a50", 4, pen.At(x1, y, z), to);
            pen.Stroke(OpenLine(from, to), pen.Theme.Ink, 1.9f, exact: true);
            pen.OnLeftWall(x0, y, z + high, () => hang(pen));
        });

    /// <summary>Two in the sun, or asleep under the stars, with a puppy, and somebody who had them all to himself until yesterday.</summary>
    static void JealousCat(Stage stage, float x, float y, float z, Dice dice)
    {
        Washing.Sunshade(stage, x - .85f, y - .75f, z, dice, .8f);
        Sunbather(stage, x - .45f, y, z, dice);
        Sunbather(stage, x + .35f, y, z, dice);
        stage.Stand(x + .35f, y + .02f, z + .12f, .1f, .4f, halfWidth: 24, shadow: 0, pen =>
        {
            pen.Shape("M-16 0 Q-18 -13 -2 -13 Q12 -13 13 -2 Q0 4 -16 0 Z", "#e2b070", 1.7f, 3);
            pen.Oval(11, -13, 8, 7.4f, "#e2b070", 1.7f, 2);
            pen.Shape("M5 -19 Q0 -17 3 -7 Q8 -6 9 -16 Z", "#a8744a", 1.3f, 0);
            pen.Line("M11 -13 q2 2 4 0", pen.Theme.Ink, 1.5f);
            pen.Flat(Ellipse(18, -12, 2, 1.7f), pen.Theme.Ink);
        });
        stage.Stand(x + .98f, y - .5f, z, .16f, .9f, halfWidth: 32, shadow: .15f, GrumpyCat);
        stage.Offer(x - .95f, y - .2f, z, Surface.Roof);
    }

    static void Sunbather(Stage stage, float x, float y, float z, Dice dice)
    {
        var towel = dice.Pick(stage.Theme.Cloth);
        int who = dice.Seed();
        stage.Add(x - .32f, y - .82f, z, x + .32f, y + .82f, z + .1f, margin: 10, pen => pen.OnFloor(x - .32f, y - .82f, z, () =>
            {
                var look = new Dice(who);
                SKColor skin = look.Pick(pen.Theme.Wardrobe.Skin),
                    suit = look.Pick(Hues("#e2574f #2f78c4 #f4b63e #3f9a8a")),
                    hair = look.Pick(Hues("#4a3028 #c98a3a #2f2a33 #8a4a2a"));
                pen.Fill(Rounded(0, 0, 38, 98, 3), towel, 2, 0);
                pen.Line("M1 7 H37 M1 91 H37", pen.Theme.Cream, 4);
                pen.Limb(skin, 8, Point(14, 58), Point(12, 86), Point(5, 91));
                pen.Limb(skin, 8, Point(24, 58), Point(27, 86), Point(34, 90));
                pen.Limb(skin, 6, Point(10, 34), Point(1, 24), Point(11, 13));
                pen.Limb(skin, 6, Point(28, 34), Point(36, 46), Point(29, 57));
                pen.Shape("M9 32 Q19 27 29 32 L28 60 Q19 65 10 60 Z", suit, 1.9f, 4);
                pen.Oval(19, 16, 11, 11.5f, hair, 1.8f, 0);
                pen.Oval(19, 19, 9.4f, 9.4f, skin, 1.6f, 0);
                if (pen.Theme.Night)
                {
                    pen.Line("M12 19 q2.6 2 5 0 M21 19 q2.6 2 5 0 M17 24 q2 1.4 4 0", "#33304a", 1.6f);
                    pen.Fill(Rounded(4, 33, 30, 58, 4), pen.Lighter(towel, .5f), 2, 4);
                    pen.Line("M5 41 H33", towel, 4);
                    return;
                }
                pen.Oval(14.6f, 18, 4.2f, 3.6f, "#33304a", 0, 0);
                pen.Oval(23.4f, 18, 4.2f, 3.6f, "#33304a", 0, 0);
                pen.Line("M14 18 H24 M16 24 q3 2 6 0", "#33304a", 1.6f);
            }));
    }

    /// <summary>Arms crossed, and not looking at all.</summary>
    static void GrumpyCat(Pen pen)
    {
        const string coat = "#4a4552";
        pen.Limb(coat, 5, Point(10, -4), Point(26, -6), Point(20, -20), Point(28, -28));
        pen.Shape("M-14 0 Q-17 -24 -5 -30 H6 Q17 -22 14 0 Q0 5 -14 0 Z", coat, 1.9f, 4);
        pen.Limb(coat, 5, Point(-12, -20), Point(8, -13));
        pen.Limb(coat, 5, Point(12, -20), Point(-8, -13));
        pen.Shape("M-12 -27 Q-18 -36 -14 -56 L-6 -46 H6 L14 -56 Q18 -36 12 -27 Q0 -19 -12 -27 Z", coat, 1.9f, 3);
        pen.Oval(-6, -36, 3.4f, 3, "#f0d858", 0, 0);
        pen.Oval(6, -36, 3.4f, 3, "#f0d858", 0, 0);
        pen.Line("M-11 -42 L-2 -38 M11 -42 L2 -38", "#26222e", 2.6f);
        pen.Line("M-3 -28 q3 -2.4 6 0", "#b9b2bd", 1.5f);
    }

    /// <summary>A haircut with a view. The next customer has waited since spring.</summary>
    static void WoollyQueue(Stage stage, float x, float y, float z, Dice dice)
    {
        var floor = stage.Theme.Cloth[dice.Whole(0, 3)];
        stage.Add(x - .85f, y - .6f, z, x + .55f, y + .6f, z + .02f, margin: 8, pen => pen.OnFloor(x - .85f, y - .6f, z, () =>
            {
                pen.Fill(Rounded(0, 0, 84, 72, 2), pen.Theme.Cream, 1.9f, 0);
                for (int i = 0; i < 42; i++)
                    if ((i % 7 + i / 7) % 2 == 0)
                        pen.Flat(Rounded(i % 7 * 12, i / 7 * 12, 12, 12, 0), floor.Fade(.55f));
                foreach (var (dx, dy) in new[] { (30f, 58f), (52f, 62f), (66f, 44f), (20f, 40f), (44f, 50f) })
                    pen.Fill(Blob(new Dice((int)dx), dx + 5, dy, 8, 6, 6), "#fff8ea", 1.9f, 2);
            }));
        Cast.Add(stage, x - .42f, y - .22f, z, dice, new Role(Cutting) { Coat = SKColors.White, Dress = Bareheaded }).Shift(-22, 17);
        var seated = new Role(Seated)
        {
            Dress = Bareheaded,
            Behind = (pen, _) => pen.Rect(-15, -24, 30, 24, "#c9404a", 3, 2, 5),
            Before = (pen, _) =>
            {
                pen.Shape("M-11 -52 Q0 -46 11 -52 Q24 -34 27 -9 Q2 -1 -20 -10 Q-20 -36 -11 -52 Z", SKColors.White, 2, 6);
                pen.Line("M-4 -44 Q-8 -28 -9 -11 M8 -44 Q14 -28 15 -10", "#c4cce0", 1.8f);
            },
        };
        Cast.Add(stage, x + .05f, y + .1f, z, dice, seated);
        stage.Stand(x + .85f, y - .05f, z, .26f, 1.25f, halfWidth: 44, shadow: .3f, WoollyCustomer);
        stage.Offer(x - .95f, y - .4f, z, Surface.Roof);
    }

    static readonly Pose Cutting = new(new(17, -3), new(25, -7)) { Nod = 8, Holds = Scissors },
        Seated =
            new(new(8, 20), new(10, 20))
            {
                Hip = 25,
                NearFoot = new(16, 0),
                FarFoot = new(20, -2),
            };

    static void Scissors(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        pen.Line($"M{x - 3} {y - 3} l17 8 M{x - 3} {y + 4} l17 -7", "#8fa0b4", 3);
    }

    /// <summary>A sheep on a chair: more hair than anybody on this island.</summary>
    static void WoollyCustomer(Pen pen)
    {
        pen.Line("M-17 0 V-22 M17 0 V-22", "#2a66a8", 5);
        pen.Rect(-21, -26, 42, 8, "#f0cf8a", 2, 1.9f, 2);
        pen.Line("M-8 -22 V-5 M6 -22 V-5", "#5a4a52", 6);
        pen.Fill(Blob(new Dice(3), 0, -44, 31, 25, 11), "#fff8ea", 2.2f, 7);
        pen.Line("M-16 -44 q5 -7 10 0 M2 -34 q5 -7 10 0 M-8 -30 q4 -6 9 0 M10 -50 q5 -6 9 1", "#cfc6c0", 2.2f);
        // Whatever is to make curls is wound into the fleece.
        pen.OfferAmong(new(11, -28), .56f);
        pen.Fill(Blob(new Dice(5), 22, -30, 11, 8, 8), "#fff8ea", 1.8f, 3);
        pen.Shape("M-28 -66 Q-34 -58 -24 -55 L-12 -58 Z", "#6a5860", 1.7f, 0);
        pen.Shape("M-15 -71 Q-16 -50 -5 -46 Q6 -50 6 -70 Z", "#6a5860", 1.9f, 2);
        pen.Fill(Blob(new Dice(8), -4, -72, 17, 12, 8), "#fff8ea", 2, 4);
        pen.Flat(Ellipse(-9, -58, 2, 2.4f), SKColors.White);
        pen.Flat(Ellipse(0, -58, 2, 2.4f), SKColors.White);
        pen.Line("M-8 -50 q3 2 6 0", "#fff8ea", 1.5f);
    }

    /// <summary>He has only these trousers, and the goat has half of them.</summary>
    static void OnlyTrousers(Stage stage, float x, float y, float z, Dice dice)
    {
        var cloth = dice.Pick(Hues("#2f78c4 #c8604a #4f8a6a"));
        Rope(stage, x - 1, x + .95f, y - .55f, z, 1.5f, pen =>
        {
            pen.Shape("M8 0 H34 L46 12 L39 21 L33 16 V46 H9 V16 L3 21 L-4 12 Z", "#fffaf0", 1.9f, 4);
            pen.Line("M9 24 H33 M9 34 H33", "#2f78c4", 3);
            pen.Shape("M58 0 H84 L86 34 L81 30 L77 37 L73 29 L71 20 L69 56 H57 Z", cloth, 1.9f, 5);
            pen.Shape("M94 0 h8 v20 l7 5 l-3 6 h-12 Z", "#e2574f", 1.7f, 2);
        });
        var barrel = new Role(new Pose(Point(-17, 10), Point(17, 10)) { Turned = Turned.Front, Nod = -4 })
        {
            Woman = false,
            Bathing = true,
            Dress = BathingMen,
            Before = (pen, _) =>
            {
                pen.Line("M-12 -58 L-8 -74 M12 -58 L8 -74", "#7a5440", 3.4f);
                pen.Shape("M-20 -60 Q-27 -40 -19 -18 Q0 -11 19 -18 Q27 -40 20 -60 Q0 -53 -20 -60 Z", "#c08a52", 2.2f, 7);
                pen.Line("M-23 -50 Q0 -42 23 -50 M-22 -29 Q0 -21 22 -29", "#6f7a92", 4);
            },
        };
        Cast.Add(stage, x - .3f, y + .35f, z, dice, barrel);
        stage.Stand(x + .72f, y - .1f, z, .24f, 1.1f, halfWidth: 44, shadow: .25f, pen => ThievingGoat(pen, cloth));
        stage.Offer(x - .6f, y - .85f, z, Surface.Roof);
    }

    static void ThievingGoat(Pen pen, SKColor cloth)
    {
        IslandHill.Goat(pen, Hex("#f6efe2"));
        pen.Shape("M-28 -42 L-40 -46 L-42 -32 L-38 -18 L-32 -24 L-27 -16 L-24 -36 Z", cloth, 1.8f, 3);
    }
}
