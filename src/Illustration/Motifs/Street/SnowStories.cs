namespace Roamly.Illustration;

/// <summary>What the snow around a town has to tell.</summary>
static class SnowStories
{
    static readonly SKColor Rut = Hex("#94a6da");

    static readonly Role Skier = new(
        new Pose(Point(20, 10), Point(26, 4))
        {
            Turned = Turned.Side,
            Lean = 12,
            NearFoot = Point(-5, 0),
            FarFoot = Point(8, 0),
            Hip = 38,
        }
    )
    {
        Behind = (pen, _) => pen.Line("M35 -66 L-6 4 M41 -72 L6 2", "#5a5668", 2.6f),
        Before = (pen, _) =>
        {
            pen.Shape("M-42 0 H40 Q50 -2 54 -10 L58 -8 Q52 6 42 6 H-42 Z", "#e8a83a", 1.9f, 0);
            pen.OfferTop(new(14, -78), .66f);
        },
    };

    /// <summary>One ski left of the tree, the other right of it. Nobody has an explanation.</summary>
    public static void ImpossibleTracks(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 3, y - .9f, x + 3.4f, y + .9f);
        stage.Ground(pen =>
        {
            foreach (int side in new[] { -1, 1 })
            {
                SKPoint At(float along, float aside) => pen.At(x + along, y + aside * side);
                using var builder = new SKPathBuilder();
                builder.MoveTo(At(-3, .13f));
                builder.LineTo(At(-1.1f, .13f));
                builder.CubicTo(At(-.5f, .13f), At(-.6f, .72f), At(0, .72f));
                builder.CubicTo(At(.6f, .72f), At(.5f, .13f), At(1.1f, .13f));
                builder.LineTo(At(2.7f, .13f));
                pen.Stroke(builder.Detach(), Rut, 4.4f, exact: true);
            }
        });
        Firs.Fir(stage, x, y, 0, dice, .92f);
        Cast.Add(stage, x + 2.7f, y, 0, dice, Skier, halfWidth: 70);
        People.Add(stage, x + .9f, y - 1.4f, 0, dice, Act.LookUp, 1, toLeft: true);
        People.Add(stage, x + .3f, y + 1.5f, 0, dice, Act.Point, .72f, away: true, toLeft: true);
    }

    /// <summary>It began as a very small snowball.</summary>
    public static void Avalanche(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 2.6f, y - 1, x + 1.6f, y + 1);
        stage.Ground(pen =>
            pen.Flat(
                Polygon(pen.At(x - 3.4f, y - .05f), pen.At(x, y - .6f), pen.At(x, y + .6f), pen.At(x - 3.4f, y + .05f)),
                Rut.Fade(.55f)
            )
        );
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .6f, 2.3f, halfWidth: 96, shadow: .7f, pen =>
        {
            var look = new Dice(seed);
            foreach (var (px, py, tx, ty) in new[] { (40f, -96f, 68f, -118f), (54f, -74f, 84f, -84f), (-52f, -40f, -80f, -30f) })
            {
                pen.Limb(look.Pick("#3f8fd0", "#d9434a", "#4fa86a"), 9, Point(px, py), Point(tx, ty));
                pen.Limb("#4a3a44", 11, Point(tx, ty), Point(tx + (tx > 0 ? 9 : -9), ty + 5));
            }
            pen.Moved(-4, -118, .9f, -14, false, () =>
            {
                pen.Oval(0, 0, 13, 13, "#f0bd93", 2, 2);
                pen.Shape("M-15 -3 Q-14 -19 0 -19 Q14 -19 15 -3 Q0 3 -15 -3 Z", "#e2574f", 2, 3);
                pen.Oval(0, -21, 5, 5, SKColors.White, 1.6f, 0);
                pen.Line("M-6 2 l4 3 l-4 3 M7 2 l-4 3 l4 3", pen.Theme.Ink, 1.8f);
            });
            pen.OfferAmong(new(-47, -84), .74f);
            pen.Fill(Smooth(new Dice(5), 0, -56, 66, 62, 14, .05f), pen.Theme.SnowColour, 2.5f, 16);
            pen.Line("M-36 -76 Q-28 -96 -8 -102 M-44 -50 q2 -8 4 -12 M14 -24 q18 -2 26 -18", Rut, 3);
            pen.Moved(20, -46, 1, 24, false, () =>
            {
                pen.Limb("#8a5a3c", 5, Point(-4, 0), Point(26, -10));
                pen.Limb("#8a5a3c", 5, Point(0, 10), Point(28, 2));
            });
        });
        foreach (var (dx, dy, act, size) in new[] { (-1.7f, .1f, Act.Cheer, .72f), (-2.4f, -.5f, Act.Push, .76f) })
            People.Add(stage, x + dx, y + dy, 0, dice, act, size, toLeft: false);
    }

    /// <summary>Three angels in the snow, and one of them has a tail.</summary>
    public static void Angels(Stage stage, float x, float y, Dice dice)
    {
        var middle = stage.At(x, y);
        var meadow = new Tableau(stage, middle.X, middle.Y, dice);
        stage.Happenings.Add(middle);
        meadow.Ground(pen =>
        {
            void Print(float aside, float below, float size, float turn, bool dog)
            {
                var snow = pen.Theme.SnowColour;
                pen.Moved(aside, below, size, turn, false, () =>
                {
                    pen.Flat(Ellipse(0, 0, 52, 37), Mix(snow, SKColors.White, .6f));
                    pen.Flat(Ellipse(0, -25, 10, 8), Rut);
                    pen.Flat(Trace("M-7 -17 Q-30 -32 -44 -16 Q-46 2 -8 0 Z M7 -17 Q30 -32 44 -16 Q46 2 8 0 Z"), Rut);
                    pen.Flat(Trace("M-9 -17 H9 L25 27 Q0 36 -25 27 Z"), Rut);
                    if (!dog)
                        return;
                    pen.Flat(Trace("M-9 -27 L-17 -40 L-3 -33 Z M9 -27 L17 -40 L3 -33 Z"), Rut);
                    pen.Stroke(Trace("M20 26 Q44 30 42 12"), Rut, 7);
                });
            }
            Print(24, 12, 1, -8, dog: false);
            Print(108, 40, .74f, 10, dog: false);
            Print(180, 16, .66f, -6, dog: true);
        });
        // Where the first one had a face.
        var face = meadow.At(20, -2);
        meadow.Person(44, -34, Act.Point, size: 1).Follow(pen => pen.OfferAmong(pen.At(face.X, face.Y), .72f));
        meadow.Person(-32, 34, Act.Watch, size: 1);
        meadow.Person(66, 84, Act.Cheer, size: .72f);
        var dog = meadow.At(216, -22);
        Animals.Dog(stage, dog.X, dog.Y, 0, dice);
    }

    /// <summary>Three sizes, rolled this morning. Whoever takes ten gets a wall.</summary>
    public static void BallStall(Stage stage, float x, float y, Dice dice)
    {
        var middle = stage.At(x, y);
        var stall = new Tableau(stage, middle.X, middle.Y, dice);
        stage.Happenings.Add(middle);
        stall.Person(60, 39, Act.Talk, size: .8f);
        stall.Stand(62, 44, 1.4f, 62, .4f, pen =>
        {
            var snow = pen.Theme.SnowColour;
            pen.Shape("M-48 6 L-44 -27 Q0 -33 44 -27 L48 6 Q0 18 -48 6 Z", snow, 2.1f, 8);
            pen.Line("M-46 -8 Q0 0 46 -8 M-20 -28 L-22 -5 M12 -29 L13 -3", Rut, 2.2f);
            foreach (var (dx, dy, size) in new[] { (-34f, -33f, 9f), (-17f, -35f, 9f), (-25.5f, -48f, 9f), (6f, -34f, 7f), (33f, -36f, 13f) })
                pen.Oval(dx, dy, size, size * .95f, snow, 1.9f, 3);
            pen.OfferTop(new(8, -39), .54f);
        });
        stall.Person(134, 52, Act.Basket, left: true);
        stall.Person(166, 24, Act.Point, left: true, size: .74f);
    }

    /// <summary>He waits for the first bite. So does somebody else.</summary>
    public static void IceHole(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.3f, y - 1.2f, x + 1.3f, y + 1.2f);
        stage.Ground(pen =>
        {
            var hole = pen.At(x + .76f, y - .14f);
            pen.Fill(Ellipse(hole.X, hole.Y, 36, 22), "#e9f3fc", 2, 0);
            pen.Fill(Ellipse(hole.X + 1, hole.Y + 2, 28, 16), "#2f6f94", 2, 0);
        });
        var angler = new Role(
            new Pose(Point(12, 14), Point(18, 10))
            {
                Hip = 24,
                NearFoot = Point(18, 1),
                FarFoot = Point(22, -2),
            }
        )
        {
            Behind = (pen, _) => pen.Rect(-17, -20, 28, 21, "#c08a52", 2, 2, 3),
            Before = (pen, _) =>
            {
                pen.Rod("M10 -40 Q30 -62 54 -66", "#7a5030", 2.8f);
                pen.Line("M54 -66 L56 22", pen.Theme.Ink, 1.4f);
            },
        };
        Cast.Add(stage, x, y, 0, dice, angler, halfWidth: 74).Widen(0, 0, 0, 20);
        stage.Stand(x - .55f, y + .12f, 0, .14f, .7f, halfWidth: 26, shadow: .15f, pen =>
        {
            pen.Shape("M-6 -24 q-6 -14 2 -20 q8 6 4 20 Z M6 -24 q2 -12 10 -14 q2 10 -4 16 Z", "#7fb4cc", 1.7f, 2);
            pen.Shape("M-16 -26 H16 L12 2 H-12 Z", "#d9584c", 2, 4);
        });
        stage.Stand(x - 1.2f, y + .2f, 0, .3f, 1.2f, halfWidth: 52, shadow: .32f, pen =>
        {
            Afloat.Seal(pen);
            pen.Shape("M22 -42 Q34 -50 44 -42 L52 -48 L50 -34 L44 -38 Q34 -34 22 -42 Z", "#7fc0d8", 1.8f, 2);
            pen.Shape("M-10 -30 Q4 -22 20 -30 L19 -23 Q4 -14 -11 -23 Z", "#e8574f", 1.9f, 2);
            pen.OfferTop(new(12, -46), .54f);
            pen.OfferAmong(new(12, -46), .62f);
        });
    }

    /// <summary>Everybody smiles, and one more than were counted.</summary>
    public static void FamilyPortrait(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.6f, y - 1.4f, x + 1.6f, y + 2);
        stage.Stand(x - .35f, y - .55f, 0, .35f, 2.9f, halfWidth: 74, shadow: .5f, pen =>
        {
            Tone fur = Hex("#b4c6ee");
            pen.Limb(fur, 22, Point(-30, -112), Point(-58, -96), Point(-50, -62));
            pen.Limb(fur, 22, Point(30, -112), Point(60, -116), Point(62, -150));
            pen.Fill(Blob(new Dice(8), 0, -72, 46, 74, 18), fur, 2.4f, 12);
            pen.Fill(Blob(new Dice(9), 0, -140, 33, 31, 13), fur, 2.3f, 7);
            pen.Oval(2, -137, 21, 19, "#9fb4d6", 1.9f, 3);
            pen.Flat(Ellipse(-5, -142, 3, 3.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(10, -142, 3, 3.8f), pen.Theme.Ink);
            pen.Shape("M-9 -133 Q3 -118 15 -133 Q3 -129 -9 -133 Z", SKColors.White, 1.8f, 0);
            pen.OfferTop(new(0, -166), .62f);
            pen.Offer(Holder.Hands, 62, -152);
            pen.Line("M54 -164 l4 12 M64 -166 l0 13 M73 -162 l-4 11", fur, 7);
        });
        foreach (
            var (dx, dy, size, act) in new[]
            {
                (-.75f, .25f, 1f, Act.Stand),
                (-.1f, -.02f, 1, Act.Wave),
                (.5f, -.5f, 1, Act.Stand),
                (.05f, .3f, .7f, Act.Cheer),
            }
        )
            People.Add(stage, x + dx, y + dy, 0, dice, act, size, toLeft: true);
        stage.Stand(x - .1f, y + 1.5f, 0, .2f, 1.4f, halfWidth: 40, shadow: .22f, pen =>
        {
            pen.Line("M6 -98 L-15 2 M6 -98 L24 3 M6 -98 V-6", "#a8734a", 4);
            pen.Rect(-18, -88, 46, 52, "#fffaf0", 2, 2.1f, 2);
            // So far there are the largest of them, and two hats.
            pen.Shape("M-6 -40 Q-10 -64 6 -80 Q22 -64 18 -40 Z", "#b4c6ee", 1.7f, 2);
            pen.Line("M2 -66 v.1 M10 -66 v.1 M2 -59 q4 3 8 0", pen.Theme.Ink, 2);
            pen.Oval(-9, -46, 5, 5, "#e8834a", 1.5f, 0);
            pen.Oval(20, -46, 5, 5, "#e89ab0", 1.5f, 0);
        });
        People.Add(stage, x + .42f, y + 1.42f, 0, dice, Act.Talk, 1, away: true, toLeft: false).Shift(-70);
    }

    /// <summary>Behind the great market there is a small one. It sells one thing only.</summary>
    public static void MouseMarket(Stage stage, float x, float y, Dice dice)
    {
        var middle = stage.At(x, y);
        if (stage.Solids.Exists(other => other.Foot is { } foot && MathF.Abs(foot.X - middle.X) < 68 && MathF.Abs(foot.Y - middle.Y) < 34))
            return;
        var stall = stage.Stand(x, y, 0, .4f, 1.1f, halfWidth: 92, shadow: 0, pen =>
        {
            pen.Flat(Ellipse(6, 3, 62, 13), pen.Theme.ShadowColour.Fade(.25f));
            pen.Line("M-26 2 V-50 M26 2 V-50", "#7a5240", 4.4f);
            Mouse(pen, 0, -8, Hex("#d9584c"), false);
            pen.Rect(-31, -18, 62, 21, "#b5804e", 1, 2, 3);
            pen.Line("M-16 -15 V1 M0 -15 V1 M16 -15 V1", "#8a5a3c", 1.5f);
            foreach (float at in new[] { -19f, 19f })
                Cheese(pen, at, -18);
            pen.Shape("M-38 -44 L-26 -64 H26 L38 -44 Z", "#fff4dc", 2.1f, 0);
            for (int i = 0; i < 3; i++)
                pen.Flat(Trace($"M{-34 + i * 25} -45 L{-24 + i * 18} -63 h9 L{-21 + i * 25} -45 Z"), "#d9584c");
            pen.Shape("M-38 -44 q6 9 12.6 0 q6 9 12.7 0 q6 9 12.7 0 q6 9 12.7 0 q6 9 12.7 0 q6 9 12.6 0 Z", "#fff4dc", 1.7f, 0);
            pen.Shape("M-29 -59 Q-28 -70 0 -69 Q28 -70 29 -59 Q14 -64 0 -59 Q-14 -64 -29 -59 Z", pen.Theme.SnowColour, 1.8f, 2);
            Mouse(pen, -47, 3, Hex("#4f8fc0"), false);
            Mouse(pen, 51, 5, Hex("#3f9a6a"), true);
            Cheese(pen, 41, -6);
            pen.Moved(72, 8, .74f, 0, false, () => Mouse(pen, 0, 0, Hex("#f2b53e"), true));
        });
        stage.Lamp(x + .2f, y + .2f, .5f, 130, "#ffc070", .35f, stall);
    }

    static void Cheese(Pen pen, float x, float y)
    {
        pen.Shape($"M{x - 9} {y} v-7 l13 -6 l6 6 v7 Z", "#f6cf4e", 1.7f, 1.5f);
        pen.Flat(Ellipse(x - 3, y - 3, 1.8f, 1.6f), "#cf9a2e");
        pen.Flat(Ellipse(x + 4, y - 4, 1.5f, 1.4f), "#cf9a2e");
    }

    public static void Mouse(Pen pen, float x, float y, SKColor scarf, bool toLeft) =>
        pen.Moved(x, y, 1, 0, toLeft, () =>
        {
            Tone fur = Hex("#a9a2b6");
            pen.Line("M-7 -3 Q-18 -2 -19 -12", "#c98f98", 2.4f);
            pen.Oval(0, -9, 9, 10, fur, 1.9f, 3);
            foreach (float ear in new[] { -7f, 6f })
            {
                pen.Oval(ear, -33, 6, 6, fur, 1.8f, 1);
                pen.Flat(Ellipse(ear + .5f, -32.5f, 3.2f, 3.2f), "#eab4ba");
            }
            pen.Oval(1, -24, 10, 8.5f, fur, 1.9f, 2);
            pen.Flat(Ellipse(-1, -26, 1.5f, 1.9f), pen.Theme.Ink);
            pen.Flat(Ellipse(6, -26, 1.5f, 1.9f), pen.Theme.Ink);
            pen.Oval(11, -23, 2.3f, 2, "#e0707c", 1, 0);
            pen.Shape("M-8 -17 Q1 -11 10 -17 L10 -12 Q1 -6 -8 -12 Z", scarf, 1.6f, 1);
        });

    /// <summary>They sing very well, and it is the middle of his winter.</summary>
    public static void SleepyBear(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.4f, y - 1.4f, x + 2.8f, y + 2.8f);
        stage.Stand(x, y, 0, .9f, 2.1f, halfWidth: 124, shadow: .9f, pen =>
        {
            pen.Shape("M-112 6 Q-108 -60 -60 -88 Q-20 -120 34 -96 Q96 -76 110 4 Q0 26 -112 6 Z", pen.Theme.SnowColour, 2.5f, 18);
            pen.Shape("M-46 12 Q-52 -72 0 -78 Q50 -72 46 12 Q0 20 -46 12 Z", "#4a4058", 2.3f, 0);
            pen.Line("M-84 -40 Q-76 -62 -58 -70 M70 -64 q14 12 18 28", Rut, 3);
            pen.OfferTop(new(76, -69), .62f);
        });
        stage.Stand(x + .3f, y + .3f, 0, .25f, 2.2f, halfWidth: 60, shadow: .26f, pen =>
        {
            Bears.Stand(pen, Bears.Grey, Point(-34, -56), Point(13, -80), () =>
            {
                pen.Shape("M-33 -18 Q-37 -56 -18 -72 Q0 -80 18 -72 Q37 -56 33 -18 Q0 -6 -33 -18 Z", "#8fb8e0", 2.2f, 6);
                pen.Line("M-34 -34 Q0 -22 34 -34 M-33 -52 Q0 -40 33 -52 M-24 -67 Q0 -58 24 -67", "#fff6e6", 4);
            });
            pen.Shape("M-21 -103 Q-8 -138 30 -126 L34 -98 Q14 -116 20 -100 Q0 -94 -21 -103 Z", "#d9584c", 2.1f, 4);
            // Right before his eyes.
            pen.OfferHanging(new(5, -81), .66f);
            pen.Oval(35, -96, 6, 6, "#fff6e6", 1.8f, 1);
            pen.Line("M-34 -60 V-74", "#fff6e6", 6);
            pen.Shape("M-38 -76 Q-38 -86 -33 -92 Q-28 -84 -30 -76 Z", "#ffc24a", 1.7f, 0);
        });
        stage.Lamp(x + .1f, y + .4f, 1.4f, 250, "#ffc070", .5f);
        foreach (var (dx, dy, size) in new[] { (1.5f, 1.1f, 1f), (1.1f, 1.5f, .74f), (1.7f, .5f, 1) })
            People.Add(stage, x + dx, y + dy, 0, dice, Act.Read, size, toLeft: true);
        stage.Overhead(pen =>
        {
            var above = pen.At(x + 1.4f, y + 1, 2.1f);
            Festivities.Note(pen, new(above.X - 14, above.Y));
            Festivities.Note(pen, new(above.X + 22, above.Y - 16));
        });
    }

    /// <summary>The dog has pulled long enough.</summary>
    public static void DogsTurn(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - .7f, x + 3.2f, y + .7f);
        // Everybody has a rope of their own. It runs below the face into the hands, and its end hangs down.
        string[] ropes = ["Q80 2 112 -19", "Q64 6 82 0", "Q105 38 157 30", "Q80 58 128 49"];
        for (int i = 0; i < 4; i++)
        {
            string rope = ropes[i];
            var puller = People.Add(stage, x + 1.2f + i / 2 * .9f, y - .25f + i % 2 * .5f, 0, dice, Act.Push, i > 1 ? .74f : 1, toLeft: false);
            var draw = puller.Draw;
            puller.Widen(130, 0, 20, 20);
            puller.Draw = pen =>
            {
                draw(pen);
                var sled = pen.At(x, y);
                pen.Moved(sled.X, sled.Y, () => pen.Line($"M40 -3 {rope} q5 3 4 11", "#6a4028", 2.6f));
            };
        }
        stage.Stand(x, y, 0, .4f, 1.5f, halfWidth: 170, shadow: .4f, pen =>
        {
            const float downhill = 20;
            pen.Flat(Polygon(Point(-40, -8), Point(56, 26), Point(84, 24), Point(-8, -16)), pen.Theme.ShadowColour.Fade(.3f));
            pen.Moved(0, 0, 1, downhill, false, () =>
            {
                pen.Rod("M-72 0 H40 Q56 -2 54 -20", "#c08a52", 4.4f);
                pen.Line("M-54 -2 V-15 M-12 -2 V-15 M24 -2 V-15", "#8a5a3c", 4);
                pen.Rect(-72, -22, 114, 9, "#4f8fc0", 3, 2.1f, 2);
            });
            pen.Offer(Holder.Back, -41, -30);
            pen.Moved(6, -18, 1.25f, 10, false, () =>
            {
                Tone fur = Hex("#f0e6d6");
                pen.Limb(fur, 5, Point(-16, -8), Point(-28, -12), Point(-26, -24));
                pen.Shape("M-18 0 Q-20 -30 -2 -36 Q14 -34 13 0 Q-2 4 -18 0 Z", fur, 2, 4);
                pen.Limb(fur, 5, Point(8, -20), Point(10, -2));
                pen.Shape("M-9 -44 L-14 -72 L4 -50 Z M5 -50 L15 -72 L19 -44 Z", "#6f7488", 1.8f, 2);
                pen.Oval(4, -44, 13, 12, fur, 2, 3);
                pen.Oval(16, -41, 7, 5.5f, pen.Lighter(fur, .4f), 1.8f, 0);
                pen.Oval(21, -43, 2.8f, 2.4f, pen.Theme.Ink, 0, 0);
                pen.Shape("M-8 -50 Q4 -58 17 -51 L16 -43 Q4 -48 -8 -42 Z", "#6f7488", 0, 0);
                pen.Line("M4 -47 q3 -3 5 0 M10 -47 q2 -3 4 0", pen.Theme.Ink, 1.8f);
                pen.Limb("#e2574f", 7, Point(-7, -27), Point(-13, -20), Point(-14, -9));
                pen.Shape("M-10 -33 Q2 -26 14 -33 L14 -26 Q2 -18 -11 -26 Z", "#e2574f", 1.9f, 2);
            });
        });
    }

    /// <summary>At last a waiter who understands them: everything comes with ice.</summary>
    public static void SnowmenAtTable(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.3f, y - 1.2f, x + 1.4f, y + 1.2f);
        void Guest(float dx, float dy, bool lady)
        {
            stage.Stand(x + dx, y + dy, 0, .3f, 1.6f, halfWidth: 48, shadow: .32f, pen => pen.Moved(0, 0, 1, 0, dx > 0, () =>
                {
                    pen.Oval(0, -22, 29, 25, pen.Theme.SnowColour, 2.2f, 8);
                    pen.Oval(2, -58, 21, 19, pen.Theme.SnowColour, 2.2f, 6);
                    pen.Line("M12 -30 L36 -44 l6 -2", "#6a4636", 3.6f);
                    pen.Flat(Ellipse(2, -62, 2.2f, 2.8f), pen.Theme.Ink);
                    pen.Flat(Ellipse(13, -62, 2.2f, 2.8f), pen.Theme.Ink);
                    pen.Shape("M8 -58 L28 -53 L8 -52 Z", "#f28a2e", 1.6f, 0);
                    pen.Line("M2 -48 Q8 -44 14 -48", pen.Theme.Ink, 2);
                    if (lady)
                    {
                        pen.Oval(0, -75, 26, 7, "#f2b6c8", 2, 1);
                        pen.Shape("M-14 -76 Q-12 -92 1 -92 Q14 -91 14 -76 Z", "#f2b6c8", 2, 3);
                        pen.Oval(9, -79, 5, 5, "#e8574f", 1.6f, 1);
                    }
                    else
                    {
                        pen.Shape("M-4 -41 L8 -37 L20 -42 L19 -31 L8 -36 L-3 -30 Z", "#4f8fc0", 1.9f, 1);
                        pen.OfferTop(new(2, -75), .55f);
                    }
                }));
        }
        Guest(-.75f, .2f, lady: true);
        Guest(.75f, -.2f, lady: false);
        stage.Stand(x, y + .1f, 0, .2f, .9f, halfWidth: 34, shadow: .24f, pen =>
        {
            pen.Line("M0 0 V-32 M-12 2 L0 -6 L12 2", "#5a5668", 4);
            pen.Oval(0, -36, 29, 13, "#fffaf2", 2, 3);
            pen.Offer(Holder.Tray, 0, -36);
            foreach (var (px, py) in new[] { (-12f, -42f), (10f, -40f) })
            {
                pen.Rect(px - 5, py - 9, 10, 11, "#9fdcf0", 1, 1.7f, 1);
                pen.Rect(px - 4, py - 14, 6, 6, "#eafaff", 1, 1.4f, 0);
            }
        });
        var waiter = People.Add(stage, x + .2f, y - 1, 0, dice, Act.Tray, 1, toLeft: true, coat: Hex("#3f4a6a"));
        waiter.Widen(4, 0, 4, 0);
    }
}
