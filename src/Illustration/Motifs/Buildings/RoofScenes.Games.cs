namespace Roamly.Illustration;

/// <summary>Games and feats for which the street is too narrow.</summary>
static partial class RoofScenes
{
    static readonly SKColor Iron = Hex("#5f667e");

    /// <summary>Somebody whose costume or things belong to the scene.</summary>
    static void Player(Stage stage, float x, float y, float z, Dice dice, Role role, bool toLeft = false, float height = 2) =>
        Cast.Add(stage, x, y, z, dice, role, toLeft, halfWidth: 90, height);

    static void Trampoline(Stage stage, float x, float y, float z, Dice dice)
    {
        int child = dice.Seed();
        Person(stage, x + .72f, y - .8f, z, dice, Act.LookUp, true);
        stage
            .Stand(x, y + .05f, z, .55f, 3.4f, halfWidth: 60, shadow: 0, pen =>
            {
                pen.Line("M-46 -16 V4 M46 -16 V4 M-22 -2 V16 M24 -2 V16", Iron, 4.5f);
                pen.Oval(0, -18, 54, 34, "#f2b53e", 2.2f, 5);
                pen.Oval(0, -19, 41, 25, "#4a4766", 1.8f, 0);
                pen.Flat(Ellipse(0, -17, 17, 8), "#2f2c48");
                pen.Moved(2, -88, () => People.Draw(pen, new Dice(child), Act.Cheer, .74f));
                pen.Line("M-22 -66 V-44 M22 -70 V-48 M0 -62 V-46", SKColors.White.Fade(.85f), 2.6f);
            })
            .IsPerson = true;
        Person(stage, x + .9f, y + .2f, z, dice, Act.Cheer, true, .72f);
        stage.Offer(x - .8f, y + .3f, z, Surface.Roof);
    }

    /// <summary>Two children, two pillows, and soon no feathers in them.</summary>
    static void Pillows(Stage stage, float x, float y, float z, Dice dice)
    {
        Rug(stage, x, y, z, 1.7f, 1.2f, dice.Pick(stage.Theme.Cloth));
        for (int i = 0; i < 2; i++)
        {
            var cover = i == 0 ? stage.Theme.Cream : dice.Pick(stage.Theme.Cloth);
            var role = new Role(
                new Pose(Point(-6, -8), Point(19, -22))
                {
                    Turned = Turned.Side,
                    NearFoot = Point(-14, 0),
                    FarFoot = Point(10, 0),
                    Lean = i == 0 ? 8 : -10,
                }
            )
            {
                Size = .76f,
                Before = (pen, _) => pen.Moved(26, -106, 1, i == 0 ? -24 : 12, false, () =>
                    {
                        pen.Shape("M-24 -13 Q0 -19 25 -14 Q21 0 26 14 Q0 18 -25 13 Q-20 0 -24 -13 Z", cover, 2, 4);
                        pen.Line("M-15 -7 Q-8 -4 -2 -8", pen.Darker(cover), 1.8f);
                    }),
            };
            Player(stage, x - .5f + i, y + .1f - i * .2f, z, dice, role, toLeft: i == 1);
        }
        int seed = dice.Seed();
        stage.Stand(x, y + .1f, z, .05f, 2.6f, halfWidth: 70, shadow: 0, pen =>
        {
            var grain = new Dice(seed);
            for (int i = 0; i < 16; i++)
                pen.Moved(grain.Between(-60, 60), grain.Between(-140, -4), 1, grain.Between(0, 180), false, () =>
                    pen.Shape("M-7 0 Q0 -5 8 0 Q0 4 -7 0 Z", SKColors.White, 1.2f, 0)
                );
        });
        stage.Offer(x - .95f, y + .35f, z, Surface.Roof);
    }

    static void TableTennis(Stage stage, float x, float y, float z, Dice dice)
    {
        Role Bat(string rubber, float high) =>
            new(
                new Pose(Point(-12, 16), Point(22, high))
                {
                    Turned = Turned.Side,
                    NearFoot = Point(-13, 0),
                    FarFoot = Point(10, 0),
                    Lean = 9,
                }
            )
            {
                Before = (pen, _) => pen.Oval(38, -74 + high, 8, 9.5f, rubber, 1.8f, 2),
            };
        Player(stage, x - .98f, y, z, dice, Bat("#d9434a", 4));
        stage.Add(x - .62f, y - .42f, z, x + .62f, y + .42f, z + .75f, margin: 10, pen =>
        {
            foreach (var (dx, dy) in new[] { (-.5f, .34f), (.5f, .34f), (.5f, -.34f) })
                pen.Limb(Iron, 4, pen.At(x + dx, y + dy, z), pen.At(x + dx, y + dy, z + .55f));
            pen.Box(x - .62f, y - .42f, z + .55f, x + .62f, y + .42f, z + .61f, "#2f7f86", 2, Hex("#3f9fa4"));
            pen.OnFloor(x - .62f, y - .42f, z + .61f, () => pen.Line("M2 25 H73 M4 4 H71 V47 H4 Z", SKColors.White, 2));
            pen.Fill(
                Polygon(
                    pen.At(x, y - .46f, z + .61f),
                    pen.At(x, y + .46f, z + .61f),
                    pen.At(x, y + .46f, z + .76f),
                    pen.At(x, y - .46f, z + .76f)
                ),
                "#f4f6ff",
                1.5f,
                0
            );
            var ball = pen.At(x + .25f, y, z + 1.25f);
            pen.Oval(ball.X, ball.Y, 4, 4, SKColors.White, 1.5f, 0);
            pen.OfferTop(pen.At(x - .3f, y + .12f, z + .61f), .6f);
        });
        Player(stage, x + 1, y, z, dice, Bat("#3f7fc8", -10), toLeft: true);
        stage.Offer(x - .3f, y - .8f, z, Surface.Roof);
    }

    /// <summary>He has built wings. She has brought a mattress.</summary>
    static void Wings(Stage stage, float x, float y, float z, Dice dice)
    {
        var cloth = dice.Pick(stage.Theme.Awnings);
        stage.Stand(x - .35f, y - .3f, z, .3f, .6f, halfWidth: 40, shadow: 0, pen =>
            pen.Rect(-27, -30, 54, 34, "#c08a52", 2, 2, 6)
        );
        // One shadow for the crate and whoever stands on it.
        stage.Solids[^1].ShadowBeneath = pen => Shading.Beneath(pen, x - .35f, y - .3f, z, .42f, 2.4f);
        var flyer = new Role(
            new Pose(Point(-27, -6), Point(27, -6))
            {
                Turned = Turned.Front,
                NearFoot = Point(-6, 0),
                FarFoot = Point(7, -12),
                Lean = 5,
            }
        )
        {
            Behind = (pen, _) =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Moved(0, -70, 1, side * 4, side < 0, () =>
                    {
                        pen.Shape(
                            "M2 0 Q34 -34 82 -22 Q80 -6 66 -4 Q64 10 50 9 Q46 22 32 18 Q24 28 10 18 Z",
                            pen.Theme.Cream,
                            2,
                            5
                        );
                        pen.Line("M4 4 Q36 -20 80 -20 M30 -10 L34 16 M50 -15 L52 7", cloth, 3);
                    });
            },
            Before = (pen, _) =>
            {
                pen.Line("M-15 -98 Q0 -103 15 -98", "#5a3a34", 3);
                foreach (int side in new[] { -1, 1 })
                    pen.Oval(side * 6, -100, 5.4f, 5, "#8fd0dc", 1.8f, 0);
            },
        };
        Player(stage, x - .3f, y - .2f, z + .46f, dice, flyer);
        stage.Solids[^1].ShadowBeneath = null;
        OnFloor(stage, x + .1f, y + .55f, z, 1.3f, .8f, pen =>
        {
            pen.Fill(Rounded(0, 0, 78, 48, 7), "#f4f0fa", 2, 0);
            pen.Line("M14 2 V46 M28 2 V46 M42 2 V46 M56 2 V46 M68 2 V46", cloth, 4);
        });
        Person(stage, x + .95f, y + .25f, z, dice, Act.Point, true);
        stage.Offer(x - .95f, y + .2f, z, Surface.Roof);
    }

    /// <summary>The cat does not see what is so hard about it.</summary>
    static void Tightrope(Stage stage, float x, float y, float z, Dice dice)
    {
        const float high = .75f;
        stage.Add(x - .95f, y - .05f, z, x + .95f, y + .05f, z + high, margin: 12, pen =>
        {
            SKPoint from = pen.At(x - .9f, y, z + high),
                to = pen.At(x + .9f, y, z + high);
            foreach (var (post, top) in new[] { (pen.At(x - .9f, y, z), from), (pen.At(x + .9f, y, z), to) })
                pen.Limb("#d9434a", 5, post, top);
            var middle = pen.At(x, y, z + high - .12f);
            pen.Stroke(OpenLine(from, middle, to), pen.Theme.Ink, 5.4f, exact: true);
            pen.Stroke(OpenLine(from, middle, to), "#f2e2b8", 2.8f, exact: true);
        });
        var walker = new Role(
            new Pose(Point(-18, 12), Point(19, 12))
            {
                Turned = Turned.Front,
                NearFoot = Point(-7, -3),
                FarFoot = Point(8, 1),
                Lean = -6,
            }
        )
        {
            Before = (pen, _) => pen.Rod("M-72 -48 Q0 -62 78 -64", "#f2b53e", 3.4f),
        };
        Player(stage, x - .05f, y + .07f, z + high - .1f, dice, walker);
        // Their shadows lie far below, on the roof.
        stage.Solids[^1].ShadowBeneath = pen => Shading.Beneath(pen, x - .05f, y + .07f, z, .24f, 2);
        Animals.Cat(stage, x + .62f, y + .07f, z + high - .05f, dice);
        stage.Solids[^1].ShadowBeneath = pen => Shading.Beneath(pen, x + .62f, y + .07f, z, .15f, .6f);
        Person(stage, x + .05f, y + .9f, z, dice, Act.LookUp, false, .72f);
        stage.Offer(x + .2f, y - .55f, z, Surface.Roof);
    }

    /// <summary>He trains every day. His little girl does not need to.</summary>
    static void Strongest(Stage stage, float x, float y, float z, Dice dice)
    {
        static Role Lifter(float size, float weight, bool woman) =>
            new(
                Poses.HandsUp with
                {
                    NearFoot = Point(-9, 0),
                    FarFoot = Point(9, 0),
                    Holds = (pen, grip) =>
                    {
                        float bar = (grip.Near.Y + grip.Far.Y) / 2;
                        pen.Rod($"M-44 {bar} H46", Iron, 3.6f);
                        foreach (int side in new[] { -1, 1 })
                            pen.Oval(side * 45, bar, weight * .55f, weight, "#454a66", 2.1f, 4);
                    },
                }
            )
            {
                Size = size,
                Woman = woman,
            };
        Player(stage, x - .8f, y + .05f, z, dice, Lifter(1.08f, 15, false), height: 2.6f);
        Player(stage, x + .65f, y - .25f, z, dice, Lifter(.74f, 27, true), height: 2.2f);
        stage.Offer(x + .1f, y - .6f, z, Surface.Roof);
    }
}
