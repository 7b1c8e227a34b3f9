namespace Roamly.Illustration;

/// <summary>
/// What people do on flat roofs when nobody in the street is looking. Each scene needs a floor of about two by two, and
/// leaves a hiding place behind its largest thing.
/// </summary>
static partial class RoofScenes
{
    static readonly Scene[] InSnow =

        [
            Stargazers,
            Pigeons,
            Band,
            Painter,
            Hens,
            Grill,
            Barber,
            Bathtub,
            GoatChess,
            Sculptor,
            Cinema,
            Scarf,
            Tightrope,
            Strongest,
        ],
        All =

        [
            .. InSnow,
            TeaParty,
            PaddlingPool,
            Sunbathers,
            Dinner,
            Gymnastics,
            BedSheets,
            Vegetables,
            Sleeper,
            Trampoline,
            Pillows,
            TableTennis,
            Wings,
            Beehives,
        ];

    /// <summary>One scene around this point of a floor, if it is in the picture and there is one that is not worn out.</summary>
    public static void Any(Stage stage, float x, float y, float z, Dice dice)
    {
        var at = stage.At(x, y, z);
        if (at.X is < -60 or > Stage.Width + 60 || at.Y is < -20 or > Stage.Height + 100)
            return;
        var scene = Playbill.Next(stage, stage.Theme.Snow ? InSnow : All, dice);
        if (scene == null)
        {
            Shrubs.Pot(stage, x, y, z, dice, 1.2f);
            return;
        }
        var story = Choose(stage, scene, at);
        stage.Told.Add(story.Method.Name);
        if (story == scene)
            scene(stage, x, y, z, dice);
        else
            stage.Instead(() => scene(stage, x, y, z, dice), own => story(stage, x, y, z, own));
    }

    /// <summary>As many scenes as a floor has room for, in its middle.</summary>
    public static void Fill(Stage stage, Area floor, float z, Dice dice)
    {
        const float room = 2.1f;
        float width = floor.X1 - floor.X0,
            depth = floor.Y1 - floor.Y0;
        int columns = Math.Clamp((int)(width / room), 1, 2),
            rows = Math.Clamp((int)(depth / room), 1, 2);
        for (int column = 0; column < columns; column++)
        for (int row = 0; row < rows; row++)
            if (column + row == 0 || dice.Chance(.7f))
                Any(stage, floor.X0 + width * (column + .5f) / columns, floor.Y0 + depth * (row + .5f) / rows, z, dice);
    }

    static void OnFloor(Stage stage, float x, float y, float z, float width, float depth, Action<Pen> paint) =>
        stage.Add(x - width / 2, y - depth / 2, z, x + width / 2, y + depth / 2, z + .02f, margin: 8, pen =>
            pen.OnFloor(x - width / 2, y - depth / 2, z, () => paint(pen))
        );

    internal static void Rug(Stage stage, float x, float y, float z, float width, float depth, SKColor colour) =>
        OnFloor(stage, x, y, z, width, depth, pen =>
        {
            float wide = width * Pen.Grid,
                deep = depth * Pen.Grid;
            // A pale rug needs a strong pattern, or nobody takes it for one.
            var pattern = colour.Green > 210 ? pen.Theme.Awnings[0] : pen.Theme.Cream;
            pen.Fill(Rounded(0, 0, wide, deep, 3), colour, 2, 0);
            pen.Stroke(Rounded(7, 7, wide - 14, deep - 14, 2), pattern, 3, exact: true);
            pen.Oval(wide / 2, deep / 2, wide * .2f, deep * .2f, pattern, 0, 0);
        });

    static void Person(Stage stage, float x, float y, float z, Dice dice, Act act, bool toLeft, float size = 0) =>
        People.Add(stage, x, y, z, dice, act, size, toLeft: toLeft);

    static void TeaParty(Stage stage, float x, float y, float z, Dice dice)
    {
        Rug(stage, x, y, z, 1.9f, 1.7f, dice.Pick(stage.Theme.Cloth));
        Person(stage, x - .6f, y - .35f, z, dice, Act.Lounge, false);
        Person(stage, x + .5f, y - .6f, z, dice, Act.Lounge, true);
        stage.Stand(x, y, z, .25f, .5f, halfWidth: 30, shadow: 0, pen =>
        {
            pen.Flat(Ellipse(5, 6, 26, 13), pen.Theme.ShadowColour.Fade(.3f));
            pen.Line("M-19 0 V9 M19 0 V9 M0 4 V14", "#8a5a34", 4);
            pen.Oval(0, -7, 26, 15, "#d9a24e", 2, 4);
            pen.Oval(-11, -10, 5, 4, "#fff6e6", 1.4f, 0);
            pen.Oval(13, -8, 5, 4, "#fff6e6", 1.4f, 0);
            pen.Shape("M-7 -12 Q-10 -27 1 -28 Q12 -27 9 -12 Z M9 -22 L17 -27", "#d9705a", 1.7f, 3);
        });
        // Nobody sits between us and the tea.
        Person(stage, x, y + .72f, z, dice, Act.Lounge, false);
        stage.Offer(x - .75f, y + .45f, z, Surface.Roof);
    }

    static void Stargazers(Stage stage, float x, float y, float z, Dice dice)
    {
        Person(stage, x - .5f, y + .1f, z, dice, Act.Lean, false);
        Person(stage, x + .6f, y + .45f, z, dice, Act.LookUp, true, .72f);
        stage.Stand(x + .05f, y + .2f, z, .2f, 1.6f, halfWidth: 48, shadow: 0, pen =>
        {
            pen.Line("M0 -44 L-15 0 M0 -44 L14 1 M0 -44 V-2", "#a8734a", 4);
            pen.Limb("#e6edf2", 15, Point(-14, -42), Point(22, -74));
            pen.Limb("#3f6f9a", 18, Point(22, -74), Point(32, -83));
        });
        stage.Offer(x - .1f, y - .35f, z, Surface.Roof);
    }

    static void Pigeons(Stage stage, float x, float y, float z, Dice dice)
    {
        var paint = dice.Pick(stage.Theme.Shutters);
        stage.Add(x - .7f, y - .8f, z, x + .5f, y - .2f, z + 1.25f, margin: 14, pen =>
        {
            pen.Box(x - .7f, y - .8f, z, x + .5f, y - .2f, z + 1.1f, paint, 2, pen.Theme.Cream);
            pen.OnLeftWall(x - .7f, y - .2f, z + 1.1f, () =>
            {
                for (int i = 0; i < 6; i++)
                {
                    pen.Oval(13 + i % 3 * 23, 17 + i / 3 * 27, 8, 9, "#4a3a48", 1.6f, 0);
                    pen.Line($"M{4 + i % 3 * 23} {28 + i / 3 * 27} h18", pen.Theme.Cream, 3);
                }
            });
            pen.OfferTop(pen.At(x - .05f, y - .4f, z + 1.1f), .75f);
        });
        for (int i = 0; i < 5; i++)
            Animals.Pigeon(stage, x - .6f + i * .33f, y + .15f + i % 2 * .4f, z, dice);
        People.Add(stage, x + .75f, y + .1f, z, dice, Act.Basket, toLeft: true).Shift(20);
        stage.Offer(x - .95f, y - .45f, z, Surface.Roof);
    }

    static void PaddlingPool(Stage stage, float x, float y, float z, Dice dice)
    {
        int child = dice.Seed();
        var rubber = dice.Pick(Hues("#f2866a #5aa8d0 #8fc46a"));
        stage.Add(x - .75f, y - .75f, z, x + .75f, y + .75f, z + .4f, margin: 40, pen =>
        {
            pen.Drum(x, y, z, z + .3f, .78f, .8f, rubber, 2.2f, Hex("#ffd98a"));
            var water = pen.At(x, y, z + .3f);
            pen.Oval(water.X, water.Y, 54, 35, "#6fd0dc", 1.8f, 4);
            pen.Line($"M{water.X - 34} {water.Y + 9} q8 -6 16 0 t16 0 M{water.X + 4} {water.Y - 14} q7 -5 14 0", "#f2fdff", 2.4f);
            pen.Moved(water.X - 4, water.Y + 25, () => People.Draw(pen, new Dice(child), Act.Sit, .68f, feet: Feet.Bare));
            var deep = Trace($"M{water.X - 34} {water.Y + 6} q12 6 30 5 t30 -5 V{water.Y + 40} h-60 Z");
            pen.Inside(Ellipse(water.X, water.Y, 52, 33), () => pen.Flat(deep, "#6fd0dc"));
            pen.Line($"M{water.X - 22} {water.Y + 9} q18 6 36 0", "#f2fdff", 2.4f);
        });
        Person(stage, x + .85f, y - .55f, z, dice, Act.Watch, true);
        stage.Offer(x - .55f, y - .95f, z, Surface.Roof);
    }

    static void Sunbathers(Stage stage, float x, float y, float z, Dice dice)
    {
        for (int i = 0; i < 2; i++)
        {
            var towel = dice.Pick(stage.Theme.Cloth);
            OnFloor(stage, x - .45f + i * .95f, y + .1f, z, .6f, 1.35f, pen =>
            {
                pen.Fill(Rounded(0, 0, 36, 81, 5), towel, 2, 0);
                pen.Line("M2 12 H34 M2 20 H34 M2 61 H34 M2 69 H34", pen.Theme.Cream, 3);
            });
            People.Add(stage, x - .45f + i * .95f, y + .25f, z, dice, Act.Lounge, toLeft: i == 1, feet: Feet.Bare);
        }
        // Among the cafés it would be the only umbrella in sight, and umbrellas are searched for.
        Washing.Sunshade(stage, x + .05f, y - .5f, z, dice, .8f, unused: stage.Place == "cafes");
        stage.Offer(x - .95f, y - .4f, z, Surface.Roof);
    }

    static void Band(Stage stage, float x, float y, float z, Dice dice)
    {
        Person(stage, x - .6f, y - .1f, z, dice, Act.Music, false);
        Person(stage, x + .1f, y - .5f, z, dice, Act.Flute, false);
        Person(stage, x + .7f, y + .3f, z, dice, Act.Dance, true);
        stage.Stand(x, y, z, .05f, 3, halfWidth: 60, shadow: 0, pen =>
        {
            Festivities.Note(pen, new(-38, -128));
            Festivities.Note(pen, new(4, -150));
            Festivities.Note(pen, new(34, -124));
        });
        stage.Offer(x - .25f, y - .6f, z, Surface.Roof);
    }

    static void Painter(Stage stage, float x, float y, float z, Dice dice)
    {
        Stories.Easel(stage, x - .35f, y + .25f, z, dice);
        Person(stage, x + .35f, y - .1f, z, dice, Act.Point, true);
        stage.Offer(x - .7f, y - .1f, z, Surface.Roof);
    }

    static void Hens(Stage stage, float x, float y, float z, Dice dice)
    {
        for (int i = 0; i < 5; i++)
        {
            bool left = dice.Chance(.5f);
            string feathers = dice.Pick("#fffaf0", "#c9784a", "#fffaf0", "#6a4a44");
            float px = x - .7f + i * .36f,
                py = y + dice.Between(-.1f, .65f);
            stage.Stand(px, py, z, .12f, .45f, halfWidth: 20, shadow: 0, pen =>
                pen.Moved(0, 0, scale: 1, turn: 0, mirrored: left, () =>
                {
                    pen.Line("M-3 0 V-7 M3 0 V-7", "#e0973a", 2);
                    pen.Shape(
                        "M-15 -22 Q-9 -15 0 -17 Q3 -29 9 -28 Q15 -26 12 -17 Q11 -5 -1 -5 Q-13 -6 -15 -22 Z",
                        feathers,
                        1.7f,
                        3
                    );
                    pen.Shape("M6 -28 Q7 -34 10 -30 Q14 -32 13 -26 Z", "#e0443f", 1.2f, 0);
                    pen.Shape("M14 -23 L20 -21 L14 -19 Z", "#f2b13a", 1.2f, 0);
                })
            );
        }
        Person(stage, x + .2f, y - .45f, z, dice, Act.Throw, false);
        stage.Stand(x - .6f, y - .45f, z, .35f, 1, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Rect(-30, -34, 60, 36, "#c98d55", 2, 2, 4);
            // Of straw: birdhouses have red roofs.
            pen.Shape("M-38 -32 L0 -62 L38 -32 Z", "#e8c26a", 2, 5);
            pen.Line("M-24 -35 L-6 -53 M-8 -35 L-1 -55 M8 -35 L3 -55 M24 -35 L8 -51", "#b58a3e", 1.8f);
            pen.Shape("M-9 2 V-16 Q0 -27 9 -16 V2 Z", "#4a3540", 1.7f, 0);
        });
        stage.Offer(x - .98f, y - .62f, z, Surface.Roof);
    }

    static void Dinner(Stage stage, float x, float y, float z, Dice dice)
    {
        People.OnStool(stage, x - .48f, y + .1f, z, dice, Act.SitEat);
        People.OnStool(stage, x + .5f, y - .1f, z, dice, Act.SitEat, toLeft: true);
        var cloth = dice.Pick(stage.Theme.Cloth);
        stage.Stand(x, y + .05f, z, .25f, .95f, halfWidth: 36, shadow: 0, pen =>
        {
            pen.Line("M0 0 V-36 M-12 2 L0 -6 L12 2", "#6a5a5c", 3.4f);
            pen.Shape("M-29 -42 Q-30 -24 -25 -20 L0 -14 L25 -20 Q30 -24 29 -42 Z", cloth, 2, 5);
            pen.Oval(0, -42, 29, 14, pen.Lighter(cloth, .5f), 2, 0);
            // The light floats in a glass: a candle would be taken for one to find.
            pen.Shape("M-7 -55 H7 Q9 -43 0 -43 Q-9 -43 -7 -55 Z", "#e2607a", 1.7f, 1);
            pen.Oval(0, -51, 3, 3.4f, "#ffd98a", 0, 0);
            pen.Oval(-15, -43, 7, 4, "#fff6e6", 1.2f, 0);
            pen.Oval(15, -43, 7, 4, "#fff6e6", 1.2f, 0);
        });
        stage.Lamp(x, y, z + 1, 170, "#ffc873", .3f);
        Shrubs.Pot(stage, x - .75f, y + .7f, z, dice);
        stage.Offer(x - .95f, y + .45f, z, Surface.Roof);
    }

    static void Gymnastics(Stage stage, float x, float y, float z, Dice dice)
    {
        var act = dice.Pick(Act.Cheer, Act.Bend);
        for (int i = 0; i < 4; i++)
        {
            float px = x - .5f + i % 2 * .95f,
                py = y - .55f + i / 2 * .95f;
            var mat = Hues("#7cc4b8 #f2a65a #b48ac8 #f08a94")[i];
            OnFloor(stage, px, py, z, .7f, .7f, pen => pen.Fill(Rounded(0, 0, 42, 42, 5), mat, 1.9f, 0));
            Person(stage, px, py, z, dice, act, toLeft: false);
        }
        stage.Offer(x - .95f, y, z, Surface.Roof);
    }

    static void BedSheets(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        Person(stage, x - .15f, y - .45f, z, dice, Act.Crouch, false, .7f);
        stage.Add(x - 1, y - .04f, z, x + 1, y + .04f, z + 1.45f, margin: 14, pen =>
        {
            var grain = new Dice(seed);
            SKPoint from = pen.At(x - 1, y, z + 1.4f),
                to = pen.At(x + 1, y, z + 1.4f);
            pen.Limb("#a87a50", 4, pen.At(x - 1, y, z), from);
            pen.Limb("#a87a50", 4, pen.At(x + 1, y, z), to);
            pen.Stroke(OpenLine(from, to), pen.Theme.Ink, 1.8f);
            for (int i = 0; i < 2; i++)
            {
                var cloth = i == 0 ? pen.Theme.Cream : pen.Lighter(grain.Pick(pen.Theme.Cloth), .45f);
                pen.OnLeftWall(x - .85f + i * .95f, y, z + 1.4f, () =>
                {
                    pen.Shape("M0 0 H45 Q48 34 44 64 Q22 70 -1 63 Q3 30 0 0 Z", cloth, 1.9f, 5);
                    pen.Line("M12 4 Q15 34 11 58 M31 4 Q34 30 30 60", pen.Darker(cloth, .5f), 2);
                });
            }
        });
        Person(stage, x + .5f, y + .55f, z, dice, Act.Walk, true, .72f);
        stage.Offer(x - .7f, y - .35f, z, Surface.Roof);
    }

    static void Vegetables(Stage stage, float x, float y, float z, Dice dice)
    {
        for (int row = 0; row < 2; row++)
        {
            float at = y - .55f + row * .85f;
            int seed = dice.Seed();
            var ripe = Hex(row == 0 ? "#e8503f" : "#f2b13a");
            stage.Add(x - .9f, at - .2f, z, x + .6f, at + .2f, z + .7f, margin: 10, pen =>
            {
                var grain = new Dice(seed);
                pen.Box(x - .9f, at - .2f, z, x + .6f, at + .2f, z + .28f, "#b9825a", 2, Hex("#7a5440"));
                for (int i = 0; i < 6; i++)
                {
                    var plant = pen.At(x - .76f + i * .245f, at, z + .28f);
                    pen.Oval(plant.X, plant.Y - 11, 10, 12, grain.Pick(pen.Theme.Leaves), 1.8f, 3);
                }
                for (int i = 0; i < 9; i++)
                {
                    var fruit = pen.At(x - .76f + i * .155f, at, z + .28f);
                    pen.Oval(fruit.X, fruit.Y - grain.Between(7, 20), 4, 4, ripe, 1.2f, 0);
                }
                if (at < y)
                    pen.OfferAmong(pen.At(x + .08f, at + .08f, z + .28f), .56f);
            });
        }
        Person(stage, x + .85f, y + .2f, z, dice, Act.Bend, true);
        stage.Offer(x - .5f, y - .98f, z, Surface.Roof);
    }

    static void Sleeper(Stage stage, float x, float y, float z, Dice dice)
    {
        var blanket = dice.Pick(stage.Theme.Cloth);
        int who = dice.Seed();
        // On the next roof the goat was faster.
        bool isGoat = stage.Told.Count(told => told == nameof(Sleeper)) > 1;
        stage.Add(x - .45f, y - .8f, z, x + .4f, y + .8f, z + .4f, margin: 14, pen =>
        {
            pen.Box(x - .45f, y - .8f, z, x + .4f, y + .8f, z + .22f, "#e8d4b4", 2, pen.Theme.Cream);
            pen.OnFloor(x - .45f, y - .8f, z + .24f, () =>
            {
                var look = new Dice(who);
                pen.Rect(6, 6, 39, 21, "#fffaf0", 8, 1.8f, 0);
                if (isGoat)
                    SleepingGoat(pen);
                else
                {
                    pen.Oval(25, 23, 11, 12, look.Pick("#f0bd93", "#b9805a", "#7d5138"), 1.8f, 0);
                    pen.Shape(
                        "M13 20 Q14 8 25 9 Q37 8 38 20 Q30 14 25 16 Q19 14 13 20 Z",
                        look.Pick("#4a3028", "#c98a3a", "#2f2a33"),
                        1.6f,
                        0
                    );
                    pen.Line("M19 24 q2 2 4 0 M28 24 q2 2 4 0", pen.Theme.Ink, 1.6f);
                }
                pen.Shape("M3 35 Q25 27 48 35 L49 94 Q26 99 2 94 Z", blanket, 2, 5);
                pen.Line("M5 52 H47 M5 70 H47", pen.Lighter(blanket, .45f), 4);
            });
            pen.OfferTop(pen.At(x, y + .6f, z + .24f));
        });
        Animals.Cat(stage, x + .75f, y + .4f, z, dice);
        stage.Offer(x + .1f, y - 1.05f, z, Surface.Roof);
    }

    /// <summary>Its head on a pillow, seen from above.</summary>
    static void SleepingGoat(Pen pen)
    {
        pen.Rod("M20 13 Q16 4 7 5 M30 13 Q34 4 43 5", "#8a5a3c", 4);
        pen.Shape("M16 15 Q5 13 3 20 Q9 25 17 20 Z M34 15 Q45 13 47 20 Q41 25 33 20 Z", "#d8ccc4", 1.6f, 0);
        pen.Shape("M15 14 Q25 6 35 14 Q35 26 31 33 Q25 38 19 33 Q15 26 15 14 Z", "#fffdf6", 1.8f, 0);
        pen.Flat(Ellipse(25, 30, 4, 3), "#e8a898");
        pen.Line("M17 20 q2 2 4 0 M29 20 q2 2 4 0", pen.Theme.Ink, 1.6f);
    }
}
