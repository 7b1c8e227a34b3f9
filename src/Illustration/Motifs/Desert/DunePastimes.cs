namespace Roamly.Illustration;

/// <summary>Small undertakings in the dunes, each with a great deal of sand around it.</summary>
static class DunePastimes
{
    /// <summary>He has begun to sweep the desert, and there is a floor below it.</summary>
    public static void Sweeper(Stage stage, float across, float down, Dice dice, SKColor sand)
    {
        var room = new Tableau(stage, across, down, dice);
        var corner = room.At(0, -76);
        stage.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            pen.OnFloor(corner.X, corner.Y, 0, () =>
            {
                var swept = Smooth(new Dice(17), 60, 60, 64, 60, 11, .08f);
                pen.Flat(swept, Hex("#fbeed2"));
                pen.Inside(swept, () =>
                {
                    for (int i = 0; i < 16; i++)
                    {
                        float x = 12 + i % 4 * 32,
                            y = 12 + i / 4 * 32;
                        foreach (float turn in new[] { 0f, 45 })
                            pen.Moved(x, y, 1, turn, false, () => pen.Flat(Rounded(-10, -10, 20, 20, 0), Hex("#2f8a9c")));
                        pen.Flat(Ellipse(x, y, 6, 6), Hex("#ffc95a"));
                        pen.Flat(Polygon(new(x + 16, y + 10), new(x + 22, y + 16), new(x + 16, y + 22), new(x + 10, y + 16)), Hex("#d0444c"));
                    }
                });
                pen.Stroke(swept, pen.InkFor(sand), 2.2f, exact: true);
            });
        });
        foreach (var (aside, below, size) in new[] { (112f, -12f, .9f), (84f, 44f, .7f) })
            room.Stand(aside, below, .8f, 46, .24f, pen =>
                pen.Moved(0, 0, size, 0, false, () =>
                {
                    pen.OfferAmong(new(-27, -4), .74f);
                    pen.Shape("M-42 3 Q-20 -14 -4 -34 Q4 -39 12 -30 Q26 -8 42 3 Q0 15 -42 3 Z", sand, 2.1f, 9);
                    pen.Line("M-16 -4 q8 -4 14 0 M4 -14 q6 -3 10 1", pen.Darker(sand, .9f), 2);
                })
            );
        room.Person(34, 16, Act.Sweep, left: false);
        room.Person(-142, 18, Act.Point, left: false, size: .76f);
    }

    /// <summary>The best leaves are always at the top. He has counted his goats on the ground, and there were too few.</summary>
    public static void GoatTree(Stage stage, float across, float down, Dice dice)
    {
        var shade = new Tableau(stage, across, down, dice).Take(110, 50);
        shade.Stand(0, 0, 3.4f, 112, .5f, pen =>
        {
            Tone bark = Hex("#9a6f50");
            pen.Shape("M-13 4 Q-8 -30 -10 -52 L-58 -92 L-50 -100 L-4 -70 L6 -112 L16 -110 L12 -68 L52 -96 L60 -87 L13 -48 Q10 -26 17 4 Q2 9 -13 4 Z", bark, 2.2f, 6);
            pen.Line("M-2 -12 Q0 -30 -2 -46 M6 -8 Q5 -20 7 -34", "#6a4636", 1.8f);
            void Leaves(float x, float y, float wide, float high, int seed) =>
                pen.Fill(Blob(new Dice(seed), x, y, wide, high, 9), pen.Theme.Leaves[seed % 3], 2.2f, 6);
            void Goat(float x, float y, string coat, bool left, bool grazing = false) =>
                pen.Moved(x, y, 1, 0, left, () => Animals.DrawGoat(pen, Hex(coat), grazing));
            Leaves(4, -122, 46, 25, 3);
            Goat(6, -138, "#f6efe2", left: false);
            Leaves(2, -127, 30, 14, 4);
            Leaves(-60, -100, 44, 22, 6);
            Leaves(62, -98, 42, 22, 7);
            Goat(-62, -111, "#5d4a48", left: true);
            Goat(64, -108, "#a8805c", left: false, grazing: true);
            Leaves(-62, -100, 32, 13, 9);
            Leaves(64, -97, 31, 13, 10);
            pen.OfferAmong(new(2, -84), .56f);
        });
        shade.Person(60, 26, Act.LookUp, left: true);
        shade.Offer(-40, -24);
    }

    /// <summary>She was told not to let go. The point is the basket of the balloon.</summary>
    public static void BalloonOnAString(Stage stage, float across, float down, SKPoint basket, Dice dice)
    {
        int seed = dice.Seed();
        var place = new Tableau(stage, across, down, dice);
        float x = basket.X - across,
            y = basket.Y - down;
        place.Stand(0, 0, 3.8f, 46, .22f, pen =>
        {
            People.Draw(pen, new Dice(seed), Act.Wave, .74f);
            pen.Rod($"M19 -72 Q{x + 12} {y * .62f} {x} {y}", "#f2dcae", 2.2f);
        });
    }

    /// <summary>He has polished this bowl for a week, to save the wood of one evening.</summary>
    public static void SunKettle(Tableau place)
    {
        const string iron = "#5f667e";
        place.Stand(0, 0, 2, 74, .4f, pen =>
        {
            pen.Line("M8 4 L26 -34 L46 2 M26 -34 V-56", iron, 4.4f);
            pen.Moved(28, -66, 1, 14, false, () =>
            {
                pen.Oval(4, 0, 34, 48, "#8f9ab0", 2.3f, 0);
                pen.Oval(-3, 0, 30, 45, "#e6f6fa", 1.8f, 0);
                pen.Inside(Ellipse(-3, 0, 30, 45), () =>
                    pen.Line("M-40 -24 Q0 -14 40 -24 M-40 0 H40 M-40 24 Q0 14 40 24 M-18 -50 Q-10 0 -18 50 M12 -50 Q4 0 12 50", "#9cc8d6", 2)
                );
            });
            pen.Line("M-48 4 L-40 -30 L-30 4 M-40 -30 V-44 M4 -52 L-24 -46", iron, 3.6f);
            pen.Shape("M-62 -46 H-18 L-24 -38 H-56 Z", iron, 1.8f, 2);
            pen.OfferAmong(new(-40, -44), .62f);
        });
        place.Person(-62, 24, Act.Watch);
    }

    /// <summary>Everybody else has said cheese. It chews, and waits for the sun to stand right.</summary>
    public static void Portrait(Tableau place)
    {
        place.Stand(0, 0, 1.5f, 40, .24f, pen =>
        {
            pen.Line("M-20 4 L0 -46 L20 2 M0 -46 V8", "#8a5a3c", 4.2f);
            pen.Rect(-14, -52, 28, 7, "#5f667e", 2, 1.9f, 2);
            pen.OfferAmong(new(0, -51), .62f);
            pen.Shape("M6 -92 Q26 -94 32 -74 L36 -36 Q24 -30 14 -38 Q16 -70 6 -92 Z", "#4a4658", 2, 5);
        });
        place.Person(54, 4, Act.Point, left: true);
    }

    /// <summary>Every day somebody loses this purse, and every day it runs away.</summary>
    public static void PurseOnAString(Tableau street)
    {
        street.Ground(pen => pen.Rod("M14 -4 Q40 2 60 20 T101 50", "#fff4e0", 2.6f));
        street.Person(-38, -10, Act.Bend, size: .9f);
        street.Person(116, 86, Act.Pull, left: true, size: .72f);
        street.Stand(0, 0, .5f, 30, 0, pen => pen.OfferAmong(new(0, 0), .7f));
    }

    /// <summary>It was sold as a piece of the sea, and somebody had not got out in time.</summary>
    public static void SeaJar(Tableau place) => place.Stand(0, 0, 1.3f, 50, .42f, pen =>
        {
            var clay = Hex("#c8704a");
            pen.Oval(0, -52, 34, 10, pen.Darker(clay, 1.8f), 2, 0);
            pen.OfferAmong(new(0, -36), .74f);
            pen.Shape("M-35 -53 Q0 -34 35 -53 Q36 -44 42 -36 Q50 -4 20 4 H-20 Q-50 -4 -42 -36 Q-36 -44 -35 -53 Z", clay, 2.2f, 7);
            pen.Line("M-42 -24 q7 -7 14 0 t14 0 t14 0 t14 0 t14 0 t14 0", "#ffe6b0", 3);
        });

    /// <summary>With a little water, everything grows.</summary>
    public static void Gardener(Tableau bed)
    {
        int gardener = bed.Dice.Seed();
        bed.Stand(0, 0, 1.6f, 34, .24f, pen =>
        {
            pen.Oval(0, -27, 19, 6, "#6a4636", 2, 0);
            pen.OfferAmong(new(0, -19), .7f);
            pen.Shape("M-20 -28 Q0 -17 20 -28 L14 2 Q0 8 -14 2 Z", "#5f8fae", 2.2f, 5);
            pen.Line("M-17 -14 Q0 -6 17 -14", "#fbe6c2", 3);
        });
        var pours = new Role(new Pose(Point(17, 13), Point(24, 9)) { Turned = Turned.Side, Mood = Mood.Happy })
        {
            Coat = Hex("#3f9a72"),
            Plain = true,
            Before = (pen, _) =>
            {
                pen.Line("M36 -58 L52 -74", "#3f8f9a", 5);
                pen.Line("M46 -78 L57 -69", "#3f8f9a", 4);
                pen.Rect(14, -69, 25, 21, "#4fb0b8", 4, 2, 4);
                pen.Line("M17 -60 q-7 -2 -6 6 q1 6 6 4", "#3f8f9a", 3.4f);
                for (int i = 0; i < 4; i++)
                    pen.Line($"M{57 + i * 5} {-70 + i * i * 2} l3 7", "#3f8fc4", 2.6f);
            },
        };
        var at = bed.At(74, 4);
        Cast.Add(bed.Stage, at.X, at.Y, 0, bed.Dice, pours, toLeft: true, halfWidth: 90, height: 2);
    }

    /// <summary>All of them know the way, and each another one.</summary>
    public static void LostParty(Tableau place)
    {
        place.Person(-66, -16, Act.Point, left: true);
        place.Person(-6, -40, Act.LookUp);
        place.Person(72, -12, Act.Point);
        place.Stand(0, 14, .5f, 46, 0, pen =>
        {
            pen.OfferAmong(new(0, 0), .8f);
            foreach (int side in new[] { -1, 1 })
                pen.Oval(side * 24, -1, 7, 5, "#c9a98c", 1.8f, 2);
        });
    }

    /// <summary>He is a careful man. Most charmers have a shorter flute.</summary>
    public static void LongFlute(Tableau place)
    {
        var charmer = new Role(
            new Pose(Point(13, -4), Point(21, 0))
            {
                Hip = 9,
                NearFoot = Point(25, 0),
                FarFoot = Point(31, -4),
                Mood = Mood.Amazed,
            }
        )
        {
            Before = (pen, _) =>
            {
                pen.Line("M104 4 V-24 M104 -24 l-6 -9 M104 -24 l6 -9", "#8a5a3c", 3.6f);
                pen.Rod("M12 -44 L124 -30", "#e0b070", 5);
                pen.Shape("M120 -37 L136 -39 L135 -19 L119 -25 Z", "#eda832", 1.9f, 2);
            },
        };
        var at = place.At(-92, 0);
        Cast.Add(place.Stage, at.X, at.Y, 0, place.Dice, charmer, halfWidth: 150, height: 1.4f);
        place.Stand(82, 6, 1.6f, 36, .3f, pen =>
        {
            pen.Oval(0, -26, 27, 10, "#6a4630", 2, 0);
            pen.OfferAmong(new(0, -16), .7f);
            pen.Shape("M-28 -26 Q0 -12 28 -26 Q33 -8 22 4 Q0 11 -22 4 Q-33 -8 -28 -26 Z", "#d9a24e", 2.2f, 5);
            pen.Line("M-30 -14 Q0 -1 30 -14 M-28 -4 Q0 8 28 -4", "#a8743a", 2);
        });
    }
}
