namespace Roamly.Illustration;

/// <summary>Stories of single places: the harbour, the square with the tower, and the white island.</summary>
static partial class RoofScenes
{
    /// <summary>He steers his house safely through the night.</summary>
    static void Helm(Stage stage, float x, float y, float z, Dice dice)
    {
        var stripe = dice.Pick(Hues("#d9584c #3f7fb0"));
        stage.Stand(x - .45f, y - .5f, z, .1f, 3.2f, halfWidth: 74, shadow: 0, pen =>
        {
            pen.Rod("M0 2 V-176", "#a8734a", 5);
            pen.Line("M-46 -160 H50", "#7a5440", 4);
            pen.Shape("M-44 -158 H48 Q60 -112 50 -66 Q2 -52 -46 -66 Q-36 -112 -44 -158 Z", "#fffaf0", 2.2f, 8);
            pen.Line("M-38 -134 H54 M-37 -110 H56 M-40 -86 H54", stripe, 6);
        });
        Person(stage, x + .05f, y + .05f, z, dice, Act.Push, false);
        stage.Stand(x + .42f, y + .08f, z, .14f, 1.2f, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Rod("M0 2 V-42", "#8a5f42", 8);
            for (int i = 0; i < 4; i++)
                pen.Moved(0, -46, 1, i * 45, false, () => pen.Rod("M-31 0 H31", "#c08a52", 4));
            pen.Stroke(Ellipse(0, -46, 21, 21), pen.Theme.Ink, 9, exact: true);
            pen.Stroke(Ellipse(0, -46, 21, 21), "#d9a24e", 5.4f, exact: true);
            pen.Oval(0, -46, 6, 6, "#f2c14a", 1.8f, 2);
        });
        Goods.Crate(stage, x - .1f, y + .75f, z, dice, .5f);
        Person(stage, x - .1f, y + .78f, z + .4f, dice, Act.Point, false, .7f);
    }

    /// <summary>The ship is in the bottle. So is the cat, and nobody knows how.</summary>
    static void BottledCat(Stage stage, float x, float y, float z, Dice dice)
    {
        var fur = dice.Pick(Hues("#f0a04e #6a6478"));
        Person(stage, x - .7f, y + .4f, z, dice, Act.Cheer, false);
        stage.Stand(x + .3f, y - .1f, z, .5f, 1.3f, halfWidth: 84, shadow: 0, pen =>
        {
            pen.Rod("M-44 4 L-34 -14 M-24 4 L-34 -14 M16 4 L26 -14 M36 4 L26 -14", "#a8734a", 5);
            var bottle = Trace("M-62 -36 Q-64 -66 -38 -68 H22 Q36 -66 42 -50 H68 V-28 H42 Q36 -12 22 -10 H-38 Q-62 -10 -62 -36 Z");
            pen.Fill(bottle, "#cfeae6", 2.4f, 0);
            pen.Inside(bottle, () => pen.Flat(Trace("M-64 -22 q12 -6 24 0 t24 0 t24 0 t24 0 V0 H-64 Z"), "#6fc0cc"));
            pen.Shape("M-56 -30 H-20 L-26 -19 H-49 Z", "#b8434a", 1.8f, 2);
            pen.Line("M-38 -30 V-58", "#7a5440", 2.6f);
            pen.Shape("M-35 -56 Q-18 -46 -35 -36 Z M-41 -54 Q-54 -44 -41 -36 Z", "#fffaf0", 1.6f, 0);
            pen.Shape("M-8 -16 Q-14 -46 12 -48 Q34 -46 32 -16 Q12 -10 -8 -16 Z", fur, 2, 4);
            pen.Shape("M-4 -40 L-2 -60 L8 -52 H16 L26 -60 L28 -40 Q12 -26 -4 -40 Z", fur, 2, 3);
            pen.Oval(5, -44, 3, 3.6f, "#fff2b0", 1.2f, 0);
            pen.Oval(19, -44, 3, 3.6f, "#fff2b0", 1.2f, 0);
            pen.Line("M8 -37 q4 -4 8 0", pen.Theme.Ink, 1.8f);
            pen.Line("M-48 -58 Q-20 -63 14 -61", SKColors.White.Fade(.9f), 4);
            pen.Rect(64, -48, 12, 18, "#c98d55", 3, 1.9f, 2);
        });
        Person(stage, x + .55f, y + .75f, z, dice, Act.Crouch, false, .74f);
    }

    /// <summary>The bread of yesterday is just right for a duel.</summary>
    static void Fencers(Stage stage, float x, float y, float z, Dice dice)
    {
        var fencer = new Role(
            new Pose(Point(-20, -12), Point(23, -2))
            {
                Turned = Turned.Side,
                NearFoot = Point(-16, 0),
                FarFoot = Point(15, 0),
                Lean = 8,
            }
        )
        {
            Before = (pen, _) => pen.Moved(32, -74, 1, -18, false, () =>
                {
                    pen.Shape("M-8 -5 Q20 -11 48 -5 Q55 0 48 5 Q20 10 -8 6 Q-13 0 -8 -5 Z", "#e0a04e", 2, 4);
                    pen.Line("M2 -5 l7 8 M15 -6 l7 9 M28 -6 l7 8", "#fbe6b8", 2.6f);
                }),
        };
        Player(stage, x - .55f, y + .42f, z, dice, fencer);
        Player(stage, x + .62f, y - .55f, z, dice, fencer, toLeft: true);
        OnFloor(stage, x, y + .2f, z, .8f, .5f, pen =>
        {
            for (int i = 0; i < 9; i++)
                pen.Oval(5 + i * 5, 6 + i * 11 % 20, 2.6f, 2.2f, "#e0a04e", 1.2f, 0);
        });
        for (int i = 0; i < 3; i++)
            Animals.Pigeon(stage, x + .1f + i * .32f, y + .8f - i * .1f, z, dice);
    }

    /// <summary>The pancake has come down again, only not on the board.</summary>
    static void Pancake(Stage stage, float x, float y, float z, Dice dice)
    {
        var cook = new Role(new Pose(Point(-14, 10), Point(24, 14)) { Turned = Turned.Side, Nod = -8 })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Chef]),
            Before = (pen, _) =>
            {
                pen.Rod("M25 -56 L46 -58", "#b5854e", 4);
                pen.Shape("M42 -59 L58 -62 H86 L83 -55 H56 Z", "#e6c48e", 2, 1);
                pen.Oval(62, -112, 23, 9, "#f2cd86", 2.1f, 3);
                pen.Flat(Ellipse(56, -114, 7, 2.6f), "#d39a50");
                pen.Flat(Ellipse(70, -111, 5, 2), "#d39a50");
                pen.Line("M52 -92 V-78 M62 -96 V-78 M72 -92 V-78", SKColors.White, 2.4f);
            },
        };
        var guest = new Role(new Pose(Point(-20, 12), Point(20, 12)) { Turned = Turned.Front })
        {
            Before = (pen, _) =>
            {
                pen.Shape(
                    "M-40 -74 Q-40 -104 0 -110 Q40 -104 40 -74 Q38 -62 30 -74 Q24 -90 0 -90 Q-24 -90 -30 -74 Q-38 -62 -40 -74 Z",
                    "#f2cd86",
                    2.2f,
                    4
                );
                foreach (var (dx, dy, size) in new[] { (-22f, -94f, 5f), (-2f, -101f, 7f), (20f, -96f, 5f), (34f, -80f, 3f) })
                    pen.Flat(Ellipse(dx, dy, size, size * .55f), "#d39a50");
            },
        };
        Player(stage, x - .9f, y - .25f, z, dice, cook, height: 2.4f);
        Player(stage, x + .75f, y - .55f, z, dice, guest, height: 2.2f);
        OnFloor(stage, x, y + .15f, z, 1.2f, .8f, pen =>
        {
            foreach (var (dx, dy) in new[] { (18f, 16f), (50f, 32f) })
                pen.Oval(dx, dy, 14, 13, "#f2cd86", 2, 2);
        });
        stage.Stand(x - .6f, y + .55f, z, .2f, .5f, halfWidth: 30, shadow: 0, pen =>
        {
            pen.Oval(0, -24, 22, 8, "#fbe9b8", 2, 0);
            pen.OfferTop(new(0, -14), .56f);
            pen.Shape("M-22 -24 Q-20 2 0 2 Q20 2 22 -24 Q0 -10 -22 -24 Z", "#6f9fc4", 2, 5);
        });
        Animals.Dog(stage, x + .1f, y + .75f, z, dice);
        Shrubs.Pot(stage, x + .8f, y + .7f, z, dice);
    }

    /// <summary>She and her dog go to the same hairdresser.</summary>
    static void SamePoodle(Stage stage, float x, float y, float z, Dice dice)
    {
        SKColor curls = dice.Pick(Hues("#f6b6c8 #c4b0e8 #fffaf0")),
            bow = Hex("#d9434a");
        var lady = new Role(new Pose(Point(-12, 20), Point(14, 18)) { Turned = Turned.Front })
        {
            Woman = true,
            Before = (pen, _) =>
            {
                pen.Fill(Blob(new Dice(4), 0, -116, 27, 21, 10), curls, 2.1f, 6);
                pen.Shape("M0 -104 L-13 -111 V-97 Z M0 -104 L13 -111 V-97 Z", bow, 1.7f, 0);
            },
        };
        Player(stage, x - .5f, y + .3f, z, dice, lady, height: 2.4f);
        stage.Stand(x + .3f, y - .2f, z, .25f, 1.5f, halfWidth: 52, shadow: .2f, pen =>
        {
            pen.Rod("M-18 -30 L-18 -8 M-6 -28 V-6 M12 -28 V-6 M22 -30 V-8 M-26 -38 L-36 -52", "#f2ddd8", 4);
            foreach (float foot in new[] { -18f, -6f, 12f, 22f })
                pen.Oval(foot, -5, 7, 6, curls, 1.7f, 2);
            pen.Fill(Blob(new Dice(6), -37, -58, 9, 9, 7), curls, 1.8f, 2);
            pen.Fill(Blob(new Dice(2), 2, -38, 27, 17, 10), curls, 2.1f, 5);
            pen.Shape("M16 -48 Q16 -72 28 -72 Q38 -72 38 -64 L50 -60 Q50 -53 38 -53 Q28 -48 16 -48 Z", "#f2ddd8", 1.9f, 3);
            pen.Fill(Blob(new Dice(4), 26, -82, 19, 15, 9), curls, 2.1f, 5);
            pen.Fill(Blob(new Dice(5), 16, -60, 8, 13, 7), curls, 1.8f, 3);
            pen.Shape("M26 -70 L16 -76 V-65 Z M26 -70 L36 -76 V-65 Z", bow, 1.6f, 0);
            pen.Flat(Ellipse(36, -63, 1.7f, 2), pen.Theme.Ink);
            pen.Flat(Ellipse(49, -58, 2.6f, 2.2f), pen.Theme.Ink);
        });
        Person(stage, x + .85f, y + .1f, z, dice, Act.Hammer, true);
    }

    /// <summary>One of them peels onions, and all of them cry.</summary>
    static void Onions(Stage stage, float x, float y, float z, Dice dice)
    {
        static void Tears(Pen pen, Look look)
        {
            foreach (var (dx, dy) in new[] { (14f, -80f), (20f, -68f), (-2f, -78f), (25f, -54f) })
                pen.Shape($"M{dx} {dy - 9} Q{dx + 6} {dy} {dx} {dy + 3} Q{dx - 6} {dy} {dx} {dy - 9} Z", "#6fc4ea", 1.4f, 0);
        }
        Role Crying(float near, float size) => new(new Pose(Point(8, near), Point(17, 12)) { Nod = 8 }) { Size = size, Before = Tears };
        Player(stage, x - .62f, y + .2f, z, dice, Crying(14, 1));
        stage.Stand(x, y + .1f, z, .3f, 1, halfWidth: 42, shadow: 0, pen =>
        {
            pen.Line("M-27 2 V-32 M27 2 V-32", "#7a5a48", 5);
            pen.Rect(-36, -40, 72, 9, "#c08a52", 2, 2, 3);
            foreach (var (dx, dy) in new[] { (-22f, -47f), (-6f, -47f), (10f, -47f), (-14f, -59f), (2f, -59f) })
            {
                pen.Oval(dx, dy, 8.4f, 7.6f, "#e0a86a", 1.8f, 3);
                pen.Line($"M{dx} {dy - 7} v-7 M{dx - 3} {dy - 4} q-2 5 0 9", "#a86a3a", 1.7f);
            }
        });
        Player(stage, x + .72f, y - .2f, z, dice, Crying(4, 1), toLeft: true);
        Player(stage, x + .3f, y + .8f, z, dice, Crying(0, .72f), toLeft: true);
    }

    /// <summary>The hedge looks more like the cat than the cat does.</summary>
    static void CatHedge(Stage stage, float x, float y, float z, Dice dice)
    {
        var leaf = dice.Pick(stage.Theme.Leaves);
        var gardener = new Role(new Pose(Point(19, -8), Point(25, -14)) { Nod = -4 })
        {
            Before = (pen, _) => pen.Line("M30 -82 L56 -96 M30 -88 L58 -82", "#8fa0b4", 4.4f),
        };
        Player(stage, x - .85f, y + .25f, z, dice, gardener);
        stage.Stand(x - .05f, y + .1f, z, .3f, 2, halfWidth: 48, shadow: .24f, pen =>
        {
            pen.Shape("M-23 -26 H23 L17 3 H-17 Z", "#c8694a", 2.1f, 5);
            pen.Limb(leaf, 8, Point(20, -36), Point(37, -48), Point(32, -66));
            pen.Fill(Blob(new Dice(5), 0, -50, 25, 27, 12), leaf, 2.1f, 7);
            pen.Shape("M-21 -88 L-22 -116 L-8 -106 H8 L22 -116 L21 -88 Z", leaf, 2.1f, 3);
            pen.Fill(Blob(new Dice(7), 0, -90, 22, 18, 11), leaf, 2.1f, 6);
            pen.Line("M-11 -92 q4 5 8 0 M3 -92 q4 5 8 0 M-4 -82 q4 4 8 0", pen.Darker(leaf, 1.8f), 2.6f);
            pen.Line("M-10 -58 q5 -6 10 0 M2 -44 q5 -6 10 0 M-14 -40 q5 -6 10 0", pen.Darker(leaf), 2);
        });
        OnFloor(stage, x - .2f, y + .65f, z, 1, .5f, pen =>
        {
            for (int i = 0; i < 11; i++)
                pen.Oval(5 + i * 5, 5 + i * 13 % 22, 3.4f, 2.2f, leaf, 1.2f, 0);
        });
        Animals.Cat(stage, x + .45f, y + .7f, z, dice);
    }

    /// <summary>The net is mended. Now somebody has to let him out.</summary>
    static void NetMender(Stage stage, float x, float y, float z, Dice dice)
    {
        var caught = new Role(new Pose(Point(-22, -14), Point(22, 4)) { Turned = Turned.Front, Lean = 4 })
        {
            Before = (pen, _) =>
            {
                var net = Trace("M-30 -72 Q0 -112 32 -72 L48 -6 Q0 10 -50 -4 Z");
                pen.Inside(net, () =>
                {
                    for (int i = -9; i < 10; i++)
                        pen.Line($"M{i * 12 - 50} 10 l100 -120 M{i * 12 + 50} 10 l-100 -120", "#c9a25a", 1.8f);
                });
                pen.Stroke(net, "#a87a3a", 3.4f, exact: true);
                foreach (var (dx, dy) in new[] { (-49f, -4f), (-25f, 2f), (0f, 3f), (24f, 1f), (47f, -6f) })
                    pen.Oval(dx, dy, 6, 5, "#e2574f", 1.7f, 2);
            },
        };
        Player(stage, x - .2f, y, z, dice, caught, height: 2.2f);
        Person(stage, x + .75f, y - .3f, z, dice, Act.Point, true);
        Animals.Cat(stage, x + .3f, y + .7f, z, dice);
    }
}
