namespace Roamly.Illustration;

/// <summary>Roofs with an audience.</summary>
public sealed partial class IslandRoofs
{
    /// <summary>A bed sheet, the smell of sardines, and a film that cats like.</summary>
    static void FilmForCats(Stage stage, float x, float y, float z, Dice dice)
    {
        var screen = stage.Add(x - .9f, y - .78f, z, x + .9f, y - .72f, z + 1.7f, margin: 14, pen =>
        {
            pen.Limb("#a87a50", 5, pen.At(x - .9f, y - .75f, z), pen.At(x - .9f, y - .75f, z + 1.7f));
            pen.Limb("#a87a50", 5, pen.At(x + .9f, y - .75f, z), pen.At(x + .9f, y - .75f, z + 1.7f));
            pen.OnLeftWall(x - .9f, y - .72f, z + 1.65f, () => Film(pen));
        });
        stage.Lamp(x, y - .5f, z + 1, 210, "#fff0c8", .5f, screen);
        for (int i = 0; i < 7; i++)
        {
            var coat = dice.Pick(Hues("#4a4552 #f1ece4 #e8954a #8d8794 #c9a07a"));
            stage.Stand(
                x - .75f + i % 4 * .46f + i / 4 * .2f,
                y - .1f + i / 4 * .5f,
                z,
                .12f,
                .7f,
                halfWidth: 26,
                shadow: .15f,
                pen => Spectator(pen, coat)
            );
        }
        Cast.Add(stage, x - .35f, y + .85f, z, dice, new Role(Winding) { Size = .76f, Before = Projector });
        stage.Offer(x + .95f, y - .35f, z, Surface.Roof);
        stage.Offer(x - .3f, y - 1.05f, z, Surface.Roof);
    }

    static readonly Pose Winding = new(new(13, 16), new(20, 14)) { Nod = 3 };

    static void Projector(Pen pen, Look look)
    {
        pen.Line("M27 0 L32 -44 M42 0 L37 -44", "#8a5a3c", 4);
        pen.Rect(20, -62, 28, 19, "#5a6a8a", 3, 2, 4);
        pen.Oval(27, -71, 8.5f, 8.5f, "#e6edf2", 1.9f, 0);
        pen.Oval(44, -70, 8.5f, 8.5f, "#e6edf2", 1.9f, 0);
        pen.Rect(48, -58, 8, 9, "#f2c14a", 1, 1.7f, 0);
    }

    /// <summary>A cat from behind: two ears, and a tail that beats time.</summary>
    static void Spectator(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 5, Point(8, -3), Point(22, 2), Point(24, -12));
        pen.Shape("M-12 0 Q-13 -20 -5 -26 H5 Q13 -20 12 0 Q0 5 -12 0 Z", coat, 1.8f, 4);
        pen.Shape("M-11 -28 L-12 -45 L-5 -39 H5 L12 -45 L11 -28 Q0 -19 -11 -28 Z", coat, 1.8f, 3);
    }

    static void Film(Pen pen)
    {
        pen.Shape("M0 0 Q54 7 108 0 Q104 40 108 76 Q54 82 0 76 Q4 40 0 0 Z", "#fffdf4", 2, 0);
        pen.Rect(8, 9, 92, 58, "#8fd0e0", 2, 0, 0);
        pen.Shape("M16 38 Q28 16 54 18 Q72 20 80 36 L96 22 Q92 38 96 54 L80 42 Q70 58 52 58 Q28 58 16 38 Z", "#f08a3c", 2, 4);
        pen.Shape("M44 19 Q54 8 66 21 Z", "#e2574f", 1.7f, 0);
        pen.Oval(32, 33, 4.6f, 5, SKColors.White, 1.5f, 0);
        pen.Line("M47 28 Q54 38 47 49 M17 39 q7 3 12 0", "#a8502a", 2.2f);
        pen.Flat(Ellipse(32, 34, 2, 2.4f), pen.Theme.Ink);
    }

    /// <summary>Each paints the next one. The last of them paints the cat, which takes it for granted.</summary>
    static void Painters(Stage stage, float x, float y, float z, Dice dice)
    {
        for (int i = 0; i < 3; i++)
        {
            // One behind the other from left to right in the picture.
            float along = (i - 1) * .62f,
                px = x + along - .16f,
                py = y - along + .16f;
            int subject = i;
            Cast.Add(
                stage,
                px,
                py,
                z,
                dice,
                new Role(Painting)
                {
                    Size = .86f,
                    Coat = Coats[i],
                    Dress = Bareheaded,
                    Before = Beret,
                }
            );
            stage.Stand(px + .27f, py - .2f, z, .1f, 1.3f, halfWidth: 26, shadow: .12f, pen => Canvas(pen, subject));
        }
        stage.Stand(x + 1.02f, y - .8f, z, .12f, .9f, halfWidth: 28, shadow: .16f, pen =>
        {
            pen.Rect(-13, -20, 26, 21, "#e2574f", 3, 1.9f, 4);
            pen.Moved(0, -20, .72f, 0, false, () => ProudCat(pen));
        });
        stage.Offer(x - .5f, y - .45f, z, Surface.Roof);
    }

    static readonly SKColor[] Coats = Hues("#e2574f #f4b63e #4fb0b8");
    static readonly Pose Painting = new(new(6, 16), new(24, -2)) { Turned = Turned.Side, Holds = Carried.Brush };

    static void Beret(Pen pen, Look look) =>
        pen.Shape("M-17 -98 Q-20 -112 0 -113 Q18 -112 16 -100 Q0 -104 -17 -98 Z", pen.Darker(look.Top, .6f), 1.9f, 3);

    static void Canvas(Pen pen, int subject)
    {
        if (subject == 1)
            pen.OfferAmong(new(2, 4), .6f);
        pen.Line("M-11 0 L0 -76 M12 1 L0 -76", "#a8734a", 4);
        pen.Rect(-19, -68, 38, 38, "#fffaf0", 2, 2, 0);
        if (subject == 2)
        {
            pen.Moved(0, -35, .52f, 0, false, () => ProudCat(pen));
            return;
        }
        var coat = Coats[subject + 1];
        pen.Shape("M-10 -32 V-44 Q-5 -50 0 -44 V-32 Z", coat, 1.3f, 0);
        pen.Oval(-5, -52, 5, 5, "#f0bd93", 1.3f, 0);
        pen.Shape("M-11 -54 Q-5 -62 1 -55 Z", pen.Darker(coat), 1.2f, 0);
        pen.Rect(4, -54, 11, 12, pen.Theme.Cream, 0, 1.4f, 0);
        pen.Line("M6 -32 L9 -42 L13 -32 M0 -43 L6 -47", "#8a5a3c", 1.7f);
    }

    static void ProudCat(Pen pen)
    {
        const string coat = "#e8954a";
        pen.Limb(coat, 5, Point(10, -4), Point(26, -2), Point(24, -18));
        pen.Shape("M-13 0 Q-12 -24 -5 -30 H5 Q15 -20 13 0 Q0 4 -13 0 Z", coat, 1.9f, 4);
        pen.Shape("M-12 -36 L-12 -54 L-5 -48 H5 L12 -54 L12 -36 Q0 -26 -12 -36 Z", coat, 1.9f, 3);
        pen.Line("M-8 -40 q3 3 5 0 M3 -40 q3 3 5 0 M-3 -33 q3 2 6 0", pen.Theme.Ink, 1.8f);
    }

    /// <summary>The summer's hit, once more from the beginning. Not everybody can leave.</summary>
    static void Rehearsal(Stage stage, float x, float y, float z, Dice dice)
    {
        Cast.Add(stage, x - .42f, y - .5f, z, dice, new Role(Drumming) { Coat = Hex("#e2574f") });
        stage.Stand(x - .18f, y - .2f, z, .34f, 1, halfWidth: 52, shadow: .35f, Drums);
        Cast.Add(stage, x + .7f, y - .4f, z, dice, new Role(Strumming));
        Cast.Add(stage, x - .75f, y + .45f, z, dice, new Role(Strumming), toLeft: true);
        stage.Stand(x + .35f, y + .55f, z, .2f, 1, halfWidth: 34, shadow: .24f, HowlingDog);
        Cast.Add(stage, x + .95f, y + .35f, z, dice, new Role(Deaf) { Size = .72f, Dress = Bareheaded });
        stage.Stand(x, y - .1f, z + 1.9f, .05f, .9f, halfWidth: 60, shadow: 0, pen =>
        {
            Festivities.Note(pen, new(-34, -8));
            Festivities.Note(pen, new(2, -26));
            Festivities.Note(pen, new(36, -4));
        });
        stage.Offer(x - .95f, y - .15f, z, Surface.Roof);
    }

    static readonly Pose Drumming = new(new(-25, -14), new(24, 12)) { Turned = Turned.Front, Holds = Sticks },
        Strumming =
            new(new(3, 19), new(23, 4))
            {
                Nod = 5,
                Lean = -4,
                Holds = Bouzouki,
            },
        Deaf = new(new(-18, -19), new(18, -19)) { Turned = Turned.Front, Nod = 6 };

    static void Sticks(Pen pen, Grip grip) =>
        pen.Line($"M{grip.Near.X - 2} {grip.Near.Y} l12 -13 M{grip.Far.X + 2} {grip.Far.Y} l-13 10", "#e8c088", 3);

    static void Bouzouki(Pen pen, Grip grip)
    {
        pen.Rod("M6 16 L27 2", "#6b4028", 3);
        pen.Rect(25, -4, 8, 7, "#6b4028", 2, 1.5f, 0);
        pen.Shape("M-20 27 Q-20 10 -3 12 Q11 9 13 17 Q12 36 -4 40 Q-19 40 -20 27 Z", "#d98f42", 1.9f, 3);
        pen.Oval(-3, 28, 4, 4, "#4a3028", 0, 0);
    }

    static void Drums(Pen pen)
    {
        pen.Line("M-36 2 L-34 -56 M36 2 L38 -50", "#8f9ab0", 3);
        pen.Oval(-34, -58, 16, 4.6f, "#f2c14a", 1.8f, 0);
        pen.Oval(38, -52, 15, 4.4f, "#f2c14a", 1.8f, 0);
        pen.Rect(-27, -52, 23, 17, "#2f78c4", 3, 2, 4);
        pen.Oval(-15.5f, -52, 11.5f, 4, "#fffaf0", 1.7f, 0);
        pen.Rect(5, -52, 23, 17, "#2f78c4", 3, 2, 4);
        pen.Oval(16.5f, -52, 11.5f, 4, "#fffaf0", 1.7f, 0);
        pen.Oval(0, -20, 24, 23, "#2f78c4", 2.2f, 0);
        pen.Oval(0, -20, 19, 18, "#fffaf0", 1.8f, 3);
        pen.Shape("M0 -30 l3 7 l8 1 l-6 5 l2 8 l-7 -4 l-7 4 l2 -8 l-6 -5 l8 -1 Z", "#f4b63e", 1.4f, 0);
        pen.OfferAmong(new(-36, -52), .56f);
    }

    static void HowlingDog(Pen pen)
    {
        const string coat = "#c98a50";
        pen.Limb(coat, 5, Point(-14, -4), Point(-26, -4), Point(-28, -14));
        pen.Shape("M-17 0 Q-20 -16 -6 -26 L6 -34 L14 -26 Q12 -10 10 0 Z", coat, 2, 4);
        pen.Line("M5 -2 V-14", pen.Darker(coat, 1.2f), 2);
        pen.Shape(
            "M-3 -32 Q-6 -46 6 -48 L14 -68 Q19 -70 21 -66 L18 -50 L26 -62 Q30 -61 30 -57 L20 -36 Q10 -24 -3 -32 Z",
            coat,
            2,
            3
        );
        pen.Flat(Ellipse(17.5f, -68, 3, 2.6f), pen.Theme.Ink);
        pen.Line("M8 -45 l4 -3", pen.Theme.Ink, 2);
        pen.Shape("M2 -46 Q-10 -42 -12 -30 Q-4 -26 4 -38 Z", pen.Darker(coat, 1.3f), 1.8f, 0);
    }

    /// <summary>He discovers a new moon. It is round, yellow and smells of cheese.</summary>
    static void FalseMoon(Stage stage, float x, float y, float z, Dice dice)
    {
        Cast.Add(stage, x - .56f, y + .36f, z, dice, new Role(Peering) { Woman = false, Coat = Hex("#4a5a9a") });
        stage.Stand(x - .05f, y + .05f, z, .2f, 2, halfWidth: 70, shadow: .2f, pen =>
        {
            pen.Line("M2 -62 L-18 0 M2 -62 L20 1 M2 -62 V4", "#a8734a", 5);
            pen.Limb("#f2c14a", 9, Point(-32, -62), Point(-18, -67));
            pen.Limb("#e6edf2", 15, Point(-16, -68), Point(7, -77));
            pen.Limb("#2f78c4", 20, Point(9, -78), Point(20, -82));
            // Its glass: whatever he sees is straight ahead.
            pen.Moved(27, -85, 1, -21, false, () => pen.Oval(0, 0, 3.6f, 10, "#bfe8f6", 1.8f, 0));
        });
        Goods.Crate(stage, x + .72f, y - .62f, z, dice);
        Cast.Add(
            stage,
            x + .74f,
            y - .6f,
            z + .62f,
            dice,
            new Role(Holding) { Size = .7f, Before = Cheese },
            toLeft: true,
            height: 2.2f
        );
        stage.Offer(x - .15f, y - .7f, z, Surface.Roof);
    }

    static readonly Pose Peering =
            new(new(12, 14), new(22, -2))
            {
                Turned = Turned.Side,
                Lean = 16,
                Hip = 40,
                Nod = -12,
            },
        Holding = new(new(-8, 22), new(23, -6)) { Nod = -4 };

    static void Cheese(Pen pen, Look look)
    {
        pen.Rod("M22 -80 L31 -94", "#a8734a", 3);
        pen.Oval(34, -108, 17, 17, "#ffd75a", 2.2f, 4);
        foreach (var (x, y, r) in new[] { (29f, -113f, 3.6f), (40f, -106f, 4.4f), (31f, -101f, 3f) })
            pen.Oval(x, y, r, r * .9f, "#e2a83a", 0, 0);
    }

    /// <summary>On leave, he does not know what to do with himself.</summary>
    static void Captain(Stage stage, float x, float y, float z, Dice dice)
    {
        int who = dice.Seed();
        var tub = stage.Add(x - .85f, y - .45f, z, x + .7f, y + .45f, z + 1.6f, margin: 30, pen =>
        {
            foreach (float foot in new[] { -.6f, .45f })
                pen.Drum(x + foot, y + .25f, z, z + .2f, .09f, .07f, "#e8b23e", 1.7f);
            pen.Fill(TubShape(pen, x, y, z), "#fffdf8", 2.4f, 9);
            var rim = pen.At(x - .05f, y, z + .66f);
            pen.Moved(rim.X, rim.Y, 1, 33, false, () =>
            {
                pen.Oval(0, 0, 57, 28, "#fffdf8", 2.2f, 0);
                pen.Oval(0, 0, 49, 22, "#7fd0e0", 1.8f, 0);
            });
            var role = new Role(Bathtime)
            {
                Woman = false,
                Bathing = true,
                Dress = BathingMen,
                Before = CaptainsHat,
            };
            pen.Moved(rim.X - 4, rim.Y + 26, () =>
                pen.Inside(Rounded(-80, -150, 160, 117, 0), () => Cast.Draw(pen, new Dice(who), role))
            );
            var foam = new Dice(who);
            for (int i = 0; i < 13; i++)
                pen.Oval(
                    rim.X - 32 + i * 5.4f,
                    rim.Y - 6 + i * 3.2f + foam.Between(-7, 7),
                    foam.Between(7, 12),
                    foam.Between(6, 9),
                    SKColors.White,
                    1.5f,
                    2
                );
        });
        tub.Widen(10, 20, 10, 6);
        stage.Stand(x + .85f, y + .1f, z, .1f, 1.2f, halfWidth: 32, shadow: .15f, Wheel);
        Person(stage, x - .2f, y + .85f, z, dice, Act.Basket, false, .72f);
        stage.Offer(x - .95f, y + .55f, z, Surface.Roof);
        stage.Offer(x + .2f, y - .85f, z, Surface.Roof);
    }

    static SKPath TubShape(Pen pen, float x, float y, float z)
    {
        SKPoint[] ring(float high, float reach) =>
            [
                .. Enumerable
                    .Range(0, 20)
                    .Select(i => i * Turn.Full / 20)
                    .Select(a => pen.At(x - .05f + Turn.Cos(a) * .8f * reach, y + Turn.Sin(a) * .42f * reach, z + high)),
            ];
        return Polygon(Hull([.. ring(.12f, .78f), .. ring(.66f, 1)]));
    }

    static readonly Wardrobe BathingMen = Bareheaded with { Men = [Garment.Shorts] };
    static readonly Pose Bathtime = new(new(18, 12), new(25, -12))
    {
        Hip = 22,
        NearFoot = new(12, 0),
        Holds = Spyglass,
    };

    static void Spyglass(Pen pen, Grip grip)
    {
        pen.Limb("#e8b23e", 7, Point(12, -17), Point(25, -20));
        pen.Limb("#8a5a3c", 9, Point(27, -20), Point(42, -24));
    }

    static void CaptainsHat(Pen pen, Look look)
    {
        pen.Shape("M-15 -76 Q-18 -92 2 -92 Q22 -92 18 -77 Q2 -80 -15 -76 Z", SKColors.White, 2, 3);
        pen.Shape("M-14 -78 Q2 -83 17 -78 L23 -72 Q4 -76 -14 -73 Z", "#33406a", 1.7f, 0);
        pen.Oval(3, -84, 3.6f, 3.6f, "#f2c14a", 1.2f, 0);
    }

    static void Wheel(Pen pen)
    {
        pen.Rod("M0 2 V-34", "#8a5a3c", 6);
        for (int i = 0; i < 8; i++)
        {
            float angle = i * Turn.Full / 8;
            pen.Rod($"M0 -44 L{Turn.Cos(angle) * 23} {-44 + Turn.Sin(angle) * 27}", "#c98f52", 2.6f);
        }
        pen.Stroke(Ellipse(0, -44, 15, 18), pen.InkFor("#a8683a"), 8, exact: true);
        pen.Stroke(Ellipse(0, -44, 15, 18), "#c98f52", 4.4f, exact: true);
        pen.Oval(0, -44, 4.5f, 5, "#f2c14a", 1.6f, 0);
    }

    /// <summary>The gulls like him: he never moves, and his arms are comfortable.</summary>
    static void Scarecrow(Stage stage, float x, float y, float z, Dice dice)
    {
        for (int i = 0; i < 2; i++)
            Tray(stage, x - .9f + i * .95f, y + .1f, z, i == 0 ? Hex("#e8503f") : Hex("#f2a63a"));
        var shirt = dice.Pick(stage.Theme.Cloth);
        stage.Stand(x - .15f, y - .45f, z, .2f, 2.5f, halfWidth: 60, shadow: .2f, pen =>
        {
            pen.Rod("M0 2 V-104", "#a8734a", 5);
            pen.Rod("M-46 -74 H46", "#a8734a", 4);
            pen.Shape("M-36 -82 H36 L38 -66 L18 -64 L20 -26 L12 -32 L4 -24 L-6 -32 L-14 -25 L-18 -64 L-38 -66 Z", shirt, 2, 5);
            pen.Oval(0, -99, 14, 14, "#f0d49a", 2, 3);
            pen.Line("M-8 -103 l5 5 m0 -5 l-5 5 M4 -103 l5 5 m0 -5 l-5 5 M-6 -92 q6 4 12 0", pen.Theme.Ink, 1.7f);
            pen.Shape("M-25 -106 Q0 -116 25 -106 Q12 -110 12 -122 H-12 Q-12 -110 -25 -106 Z", "#e0b860", 2, 3);
            foreach (var (dx, dy, left) in new[] { (-38f, -81f, false), (36f, -81f, true), (2f, -121f, true) })
                pen.Moved(dx, dy, .9f, 0, left, () => Gull(pen));
        });
        Person(stage, x + .95f, y - .35f, z, dice, Act.Cheer, true);
        stage.Offer(x - .95f, y - .5f, z, Surface.Roof);
        stage.Offer(x + .4f, y - .55f, z, Surface.Roof);
    }

    static void Gull(Pen pen)
    {
        pen.Line("M-2 -6 V0 M3 -6 V0", "#f0a030", 2);
        pen.Shape("M-18 -12 Q-8 -24 4 -20 Q4 -30 11 -30 Q18 -29 16 -20 Q14 -6 0 -6 Q-10 -6 -18 -12 Z", "#fbfbff", 1.7f, 3);
        pen.Shape("M-20 -13 Q-8 -22 4 -16 Q-4 -9 -20 -13 Z", "#9aa6ba", 1.4f, 0);
        pen.Shape("M16 -26 L24 -23 L16 -21 Z", "#f5a52e", 1.4f, 0);
        pen.Flat(Ellipse(12.5f, -25, 1.4f, 1.6f), pen.Theme.Ink);
    }

    /// <summary>Halves of fruit on a rack: they need three days, and somebody who watches.</summary>
    static void Tray(Stage stage, float x, float y, float z, SKColor ripe) =>
        stage.Add(x, y, z, x + .85f, y + .75f, z + .2f, margin: 10, pen =>
        {
            pen.Box(x, y, z, x + .85f, y + .75f, z + .14f, "#d9a866", 1.9f);
            pen.OnFloor(x, y, z + .14f, () =>
            {
                pen.Flat(Rounded(3, 3, 45, 39, 2), Hex("#f6e6c4"));
                for (int i = 0; i < 20; i++)
                {
                    pen.Oval(8 + i % 5 * 8.8f, 8 + i / 5 * 9.6f, 3.9f, 4, ripe, 1.2f, 0);
                    pen.Flat(Ellipse(7.6f + i % 5 * 8.8f, 7.4f + i / 5 * 9.6f, 1.6f, 1.7f), pen.Lighter(ripe, .6f));
                }
            });
        });

    /// <summary>They were counted in the morning.</summary>
    static void Octopuses(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        Rope(stage, x - 1, x + .95f, y - .4f, z, 1.55f, pen =>
        {
            var grain = new Dice(seed);
            foreach (float at in new[] { 14f, 38f, 62f, 102f })
                pen.Moved(at, 0, () => IslandHarbour.Octopus(pen, grain));
            pen.OfferAmong(new(82, 24), .6f);
            pen.Line("M75 -4 v12 M89 -4 v12", "#f2c14a", 3);
        });
        Cast.Add(stage, x - .55f, y + .3f, z, dice, new Role(Counting) { Woman = true });
        stage.Stand(x + .85f, y + .55f, z, .2f, 1.1f, halfWidth: 48, shadow: .25f, Deserter);
        Animals.Cat(stage, x + .1f, y + .62f, z, dice);
        stage.Offer(x + .35f, y - .75f, z, Surface.Roof);
    }

    static readonly Pose Counting = new(new(-10, 10), new(20, -16)) { Nod = -8 };

    /// <summary>Tiptoes away with all it has in a bundle.</summary>
    static void Deserter(Pen pen)
    {
        var colour = Hex("#d8708a");
        pen.Rod("M-24 -20 L30 -50", "#a8734a", 3);
        pen.Fill(Blob(new Dice(2), -27, -16, 11, 10, 7), "#5a9fd0", 1.9f, 3);
        pen.Line("M-34 -19 L-22 -10 M-34 -12 L-22 -21", SKColors.White, 1.6f);
        foreach (var (x, lift) in new[] { (-13f, 0f), (-6f, 8f), (2f, 0f), (9f, 7f), (16f, 0f) })
            pen.Bar(Trace($"M{x * .5f} -20 Q{x * 1.2f} {-12 - lift * .4f} {x * 1.3f} {-2 - lift} q4 3 7 -1"), colour, 4);
        pen.Bar(Trace("M8 -26 Q20 -26 20 -43"), colour, 4);
        pen.Shape("M-13 -18 Q-22 -50 0 -52 Q20 -50 13 -18 Q0 -9 -13 -18 Z", colour, 2, 5);
        pen.Oval(1, -27, 4.2f, 4.6f, "#fffaf0", 1.3f, 0);
        pen.Oval(10, -27, 3.8f, 4.4f, "#fffaf0", 1.3f, 0);
        pen.Flat(Ellipse(-.4f, -27, 1.8f, 2.2f), pen.Theme.Ink);
        pen.Flat(Ellipse(8.6f, -27, 1.8f, 2.2f), pen.Theme.Ink);
    }
}
