namespace Roamly.Illustration;

/// <summary>What only snow or only sun brings onto the roofs.</summary>
static partial class RidgeScenes
{
    /// <summary>It is a cold night, so somebody has put the house to bed. Its chimney, if it has one, wears a nightcap.</summary>
    public static void HouseInBed(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        // Its roof windows would look through the quilt.
        stage.Solids.Find(house => house.Slope == roof)!.HasStory = true;
        const int rows = 4;
        const float fold = .26f,
            hem = .95f,
            side = .3f;
        int columns = (int)((roof.Length - side * 2) / .62f);
        var patches = Hues("#c9625e #e6b56c #6f9c92 #d8a2a6 #efe0c4 #7f86b8");
        Flat(stage, roof, 0, roof.Length, (pen, at) =>
        {
            float wide = (roof.Length - side * 2) / columns,
                deep = (hem - fold) / rows;
            SKPath Part(float column, float row, float acrossTo, float downTo) =>
                Polygon(
                    at(side + column * wide, fold + row * deep),
                    at(side + acrossTo * wide, fold + row * deep),
                    at(side + acrossTo * wide, fold + downTo * deep),
                    at(side + column * wide, fold + downTo * deep)
                );
            var quilt = Part(0, 0, columns, rows);
            pen.Fill(quilt, patches[4], 2.4f, 0);
            for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                var patch = patches[(row * 2 + column) % patches.Length];
                var shape = Part(column, row, column + 1, row + 1);
                pen.Flat(shape, patch);
                pen.Stroke(shape, pen.Darker(patch), 1.7f, exact: true);
            }
            pen.Stroke(quilt, pen.Theme.Ink, 2.4f);
            pen.Fill(Part(-.08f, -.55f, columns + .08f, .2f), pen.Theme.Cream, 2.2f, 3);
        });
        Lights(stage, roof);
        bool IsUpHere(Solid solid) =>
            solid.X > roof.X0 && solid.X < roof.X1 && solid.Y > roof.Y0 && solid.Y < roof.Y1 && solid.Z1 > roof.Top + roof.Rise;
        if (stage.Solids.Find(solid => solid.Motif is nameof(RoofLife.Chimney) or nameof(Stack) && IsUpHere(solid)) is not { } chimney)
            return;
        // Whoever sat beside it would look out of the cap.
        stage.Solids.RemoveAll(solid => solid.Motif is nameof(Animals.Cat) or nameof(Animals.Pigeon) && IsUpHere(solid));
        stage.Stand(chimney.X, chimney.Y, chimney.Z1, .2f, 1.2f, halfWidth: 80, shadow: 0, pen =>
        {
            pen.Shape("M-34 4 Q-28 -52 6 -60 Q48 -62 62 -12 L50 -8 Q42 -34 32 -22 Q35 -8 34 4 Q0 20 -34 4 Z", "#c9625e", 2.2f, 5);
            pen.Line("M-29 -18 Q2 -4 31 -16 M-17 -42 Q8 -28 36 -42", pen.Theme.Cream, 6);
            pen.Shape("M-40 -2 Q0 20 40 -2 L39 11 Q0 34 -39 11 Z", pen.Theme.Cream, 2.1f, 3);
            pen.Oval(57, -3, 10, 10, pen.Theme.Cream, 2, 3);
        });
    }

    /// <summary>Two cats on a walk for two. From above one sees what they walked.</summary>
    public static void CatsInLove(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        const int steps = 30;
        Flat(stage, roof, along - 1.2f, along + 1.2f, (pen, at) =>
        {
            var middle = at(along, down);
            for (int i = 0; i < steps; i++)
            {
                float turn = (i + .5f) * Turn.Full / steps,
                    sine = Turn.Sin(turn),
                    x = middle.X + sine * sine * sine * 92,
                    y = middle.Y - 18 - (13 * Turn.Cos(turn) - 5 * Turn.Cos(turn * 2) - 2 * Turn.Cos(turn * 3) - Turn.Cos(turn * 4)) * 5;
                var print = Hex("#6f82c4");
                pen.Flat(Ellipse(x, y, 5, 3.8f), print);
                foreach (float toe in new[] { -5f, 0f, 5f })
                    pen.Flat(Ellipse(x + toe, y - (toe == 0 ? 7 : 5.4f), 1.9f, 1.9f), print);
            }
        });
        Thing(stage, roof, along, down, 1, 50, pen =>
        {
            pen.Flat(Ellipse(4, 1, 36, 8), pen.Theme.ShadowColour.Fade(.3f));
            pen.Moved(-13, 0, 1, 5, false, () => SingingCat(pen, Hex("#8d8794"), sings: false));
            pen.Moved(14, 1, .94f, -5, true, () => SingingCat(pen, Hex("#d98a4a"), sings: false));
        });
        Lantern(stage, roof, along + (roof.AlongX ? .75f : -.75f), down);
    }

    /// <summary>Noughts and crosses, as large as the roof. One of the two has just seen how it ends.</summary>
    public static void Noughts(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        const string board = "x ooxo  x";
        const float wide = .66f,
            high = .17f;
        var trodden = Hex("#7f93d2");
        Flat(stage, roof, along - 1.2f, along + 1.2f, (pen, at) =>
        {
            SKPoint Spot(float column, float row) => at(along + (column - 1.5f) * wide, down + (row - 1.5f) * high);
            void Tread(params SKPoint[] way) => pen.Stroke(OpenLine(way), trodden, 6, exact: true);
            for (int i = 1; i <= 2; i++)
            {
                Tread(Spot(i, 0), Spot(i, 3));
                Tread(Spot(0, i), Spot(3, i));
            }
            for (int i = 0; i < board.Length; i++)
            {
                float x = i % 3 + .5f,
                    y = i / 3 + .5f;
                if (board[i] == 'x')
                {
                    Tread(Spot(x - .28f, y - .28f), Spot(x + .28f, y + .28f));
                    Tread(Spot(x - .28f, y + .28f), Spot(x + .28f, y - .28f));
                }
                else if (board[i] == 'o')
                    Tread(
                        [
                            .. Enumerable
                                .Range(0, 17)
                                .Select(step => Spot(x + .3f * Turn.Cos(step * Turn.Full / 16), y + .3f * Turn.Sin(step * Turn.Full / 16))),
                        ]
                    );
            }
        });
        Person(stage, roof, along - 1.42f, down, dice, Act.Cheer, toLeft: !roof.AlongX, .8f);
        Person(stage, roof, along + 1.42f, down, dice, Act.LookUp, toLeft: roof.AlongX, .8f);
    }

    /// <summary>The longest run of the town. Nobody has told the parents.</summary>
    static void Sledge(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Flat(stage, roof, middle - .5f, middle + .5f, (pen, at) =>
        {
            foreach (float rut in new[] { -.13f, .13f })
                pen.Stroke(OpenLine(at(middle + rut, .05f), at(middle + rut, .98f)), Hex("#94a6da"), 3.4f, exact: true);
            for (int i = 0; i < 7; i++)
            {
                var step = at(middle + .75f + i % 2 * .12f, .9f - i * .12f);
                pen.Flat(Ellipse(step.X, step.Y, 5, 3.4f), Hex("#94a6da"));
            }
        });
        int driver = dice.Seed(),
            guest = dice.Seed();
        var wood = dice.Pick(Hues("#d9434a #3f8f6a #e8a83a"));
        var sledge = Thing(stage, roof, middle, .55f, 1.9f, 70, pen => pen.Moved(0, 0, 1, 0, roof.AlongX, () =>
            {
                pen.Canvas.RotateDegrees(roof.AlongX ? 40 : 46);
                WinterThings.Riders(pen, wood, driver, guest);
            }));
        sledge.IsPerson = true;
        Shade(sledge, roof, middle + (roof.AlongX ? .3f : -.3f), .6f, .3f, .22f);
        Person(stage, roof, middle + .85f, .12f, dice, Act.Cheer, true, .74f);
        Lights(stage, roof);
    }

    /// <summary>From roof to roof, across a street that knows nothing of it.</summary>
    public static void SnowballFight(
        Stage stage,
        (Solid House, RoofSlope Roof) far,
        (Solid House, RoofSlope Roof) near,
        Dice dice
    )
    {
        foreach (var (house, roof) in new[] { far, near })
            stage.On(house, () => Fort(stage, roof, house == near.House, dice));
        stage.Overhead(pen =>
        {
            for (int i = 0; i < 7; i++)
            {
                float share = .12f + i * .13f,
                    aside = i % 3 * .7f - .7f;
                SKPoint from = pen.At(near.Roof, near.Roof.Length / 2 + aside, 0),
                    to = pen.At(far.Roof, far.Roof.Length / 2 + aside * .6f, .5f),
                    ball = Between(from, to, share);
                ball.Y -= 74 + 150 * share * (1 - share) * 2;
                float behind = i % 2 == 0 ? -1 : 1;
                pen.Line($"M{ball.X} {ball.Y} l{behind * 26} {-behind * 15}", SKColors.White.Fade(.6f), 5);
                pen.Oval(ball.X, ball.Y, 9.5f, 9.5f, SKColors.White, 2, 2);
            }
        });
    }

    /// <summary>A wall of snow, three who throw, and one who makes the ammunition.</summary>
    static void Fort(Stage stage, RoofSlope roof, bool away, Dice dice)
    {
        float middle = roof.Length / 2,
            wall = away ? -.02f : .62f,
            feet = away ? .12f : .48f;
        for (int i = 0; i < 4; i++)
        {
            var (x, y, z) = roof.At(middle - 1.1f + i * .72f, feet);
            var act = i == 2 ? Act.Crouch : dice.Pick(Act.Throw, Act.Throw, Act.Cheer);
            People.Add(stage, x, y, z, dice, act, dice.Between(.7f, .8f), away, toLeft: !away);
        }
        for (int i = 0; i < 3; i++)
        {
            bool end = i == 2;
            Thing(stage, roof, middle - .95f + i * .92f, wall, .6f, 50, pen =>
            {
                // The wall goes down to the right as the gutter does, and on it lies what will be thrown.
                var front = Mix(pen.Theme.SnowColour, Hex("#94a6da"), .55f);
                pen.Flat(Trace("M-27 -30 L27 5 V30 L-27 -5 Z"), front);
                pen.Flat(Trace("M-27 -30 L-19 -36 L35 -1 L27 5 Z"), SKColors.White);
                pen.Line("M-27 -5 L27 30 M-27 -30 L27 5 M-19 -36 L35 -1", pen.InkFor(front), 2);
                pen.Line("M-27 -17 L27 18 M-14 -21 V-9 M12 -4 V8 M-2 0 V11", pen.Darker(front, .8f), 1.8f);
                if (end)
                    pen.Shape("M27 5 L35 -1 V24 L27 30 Z", pen.Darker(front), 2, 0);
                foreach (var (dx, dy) in new[] { (-12f, -35f), (5f, -24f), (-4f, -43f) })
                    pen.Oval(dx, dy, 8.5f, 8, SKColors.White, 1.9f, 3);
            });
        }
        Lights(stage, roof);
    }

    static void Shovellers(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var tiles = dice.Pick(stage.Theme.Roofs);
        Flat(stage, roof, middle - .9f, middle + .6f, (pen, at) =>
        {
            var patch = Polygon(
                at(middle - .85f, .3f),
                at(middle - .3f, .22f),
                at(middle + .5f, .3f),
                at(middle + .55f, .97f),
                at(middle - .9f, .97f)
            );
            pen.Fill(patch, tiles, 2, 0);
            pen.Inside(patch, () =>
            {
                for (float row = .3f; row < 1; row += .12f)
                for (float x = middle - 1; x < middle + .7f; x += .22f)
                {
                    SKPoint from = at(x, row),
                        to = at(x + .22f, row);
                    pen.Line(
                        $"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 9} {to.X} {to.Y}",
                        pen.Darker(tiles, 1.5f),
                        1.9f
                    );
                }
            });
            pen.Stroke(OpenLine(at(middle - .85f, .3f), at(middle - .3f, .22f), at(middle + .5f, .3f)), pen.Theme.SnowColour, 7);
        });
        Person(stage, roof, middle - .35f, .62f, dice, Act.Sweep, roof.AlongX);
        var (x, y, z) = roof.At(middle + .8f, .5f);
        GiveShovel(People.Add(stage, x, y, z, dice, Act.Push, 1, toLeft: roof.AlongX), roof.AlongX);
        Lights(stage, roof);
    }

    static void GiveShovel(Solid person, bool toLeft)
    {
        var (draw, foot) = (person.Draw, person.Foot!.Value);
        person.Widen(40, 0, 40, 10);
        person.Draw = pen =>
        {
            draw(pen);
            pen.Moved(foot.X, foot.Y, 1, 0, toLeft, () =>
            {
                pen.Rod("M18 -52 L50 -8", "#b07a4a", 3.4f);
                pen.Shape("M40 -16 L58 -22 L70 0 L48 6 Z", "#4f8fc0", 2, 3);
                pen.Shape("M50 2 Q48 -22 66 -24 Q86 -26 88 -8 Q92 8 70 9 Q54 10 50 2 Z", pen.Theme.SnowColour, 2, 5);
            });
        };
    }

    /// <summary>He only wanted to warm his back. Now he has to lean on it.</summary>
    static void Snowman(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .3f);
        var scarf = dice.Pick(stage.Theme.Awnings);
        Thing(stage, roof, middle - .08f, .14f, 2, 60, pen =>
        {
            pen.Flat(Ellipse(2, 1, 42, 13), Hex("#bfe0f4"));
            pen.Moved(0, 0, 1, 9, false, () =>
            {
                pen.Oval(0, -20, 29, 23, pen.Theme.SnowColour, 2.2f, 8);
                pen.Oval(1, -54, 21, 19, pen.Theme.SnowColour, 2.2f, 6);
                pen.Oval(2, -82, 16, 15, pen.Theme.SnowColour, 2.2f, 5);
                pen.Shape("M-16 -72 Q2 -62 20 -72 L19 -64 Q2 -54 -16 -64 Z", scarf, 1.9f, 2);
                pen.Shape("M-10 -66 L-18 -42 L-8 -40 L-2 -62 Z", scarf, 1.9f, 2);
                pen.Line("M-7 -85 q2.4 -3 4.8 0 M5 -85 q2.4 -3 4.8 0", pen.Theme.Ink, 2);
                pen.OfferHanging(new(0, -73), .62f);
                pen.Shape("M-1 -81 L-20 -76 L-1 -76 Z", "#f28a2e", 1.6f, 0);
                pen.Line("M-19 -56 L-36 -44", "#6a4636", 3.4f);
                pen.Rect(-47, -54, 13, 13, scarf, 2, 1.8f, 2);
                pen.Line("M-43 -58 q-4 -5 0 -10 M-37 -58 q-4 -5 0 -10", SKColors.White.Fade(.8f), 2);
                pen.Shape("M-13 -94 Q-14 -112 3 -112 Q18 -112 18 -94 Z", "#5a5068", 1.9f, 3);
                pen.OfferTop(new(-1, -72), .5f);
            });
        });
        Person(stage, roof, middle - .75f, .3f, dice, Act.Point, !roof.AlongX, .72f);
        Lights(stage, roof);
    }

    /// <summary>One blanket, two cups, and all the lights of the town.</summary>
    static void Cocoa(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        int one = dice.Seed(),
            other = dice.Seed();
        var blanket = dice.Pick(Hues("#d9434a #3f8f6a #e8a83a #8a5ab0"));
        Thing(stage, roof, middle, .1f, 1.9f, 64, pen =>
        {
            pen.Line("M-50 -14 V12 M50 -14 V12", "#7a5038", 6);
            pen.Rect(-57, -22, 114, 9, "#a8703f", 2, 2, 2);
            pen.Moved(-17, 2, () => People.Draw(pen, new Dice(one), Act.Sit, 1));
            pen.Moved(18, 3, () => People.Draw(pen, new Dice(other), Act.Sit, .96f, toLeft: true));
            // Round both backs and over the knees.
            pen.Line("M-41 0 v8 M-33 2 v8 M-25 3 v8 M-17 3 v8 M-9 3 v8 M-1 1 v8 M7 2 v8 M15 3 v8 M23 3 v8 M31 3 v8 M39 1 v8", pen.Lighter(blanket, .5f), 3);
            var plaid = Trace(
                "M-43 0 Q-46 -30 -38 -44 Q-30 -55 -17 -53 Q-6 -50 0 -41 Q6 -50 18 -53 Q31 -55 39 -44 Q47 -30 45 0 Q22 6 1 1 Q-20 6 -43 0 Z"
            );
            pen.Fill(plaid, blanket, 2.2f, 8);
            pen.Inside(plaid, () =>
            {
                pen.Line("M-46 -8 Q-20 -2 1 -7 Q22 -2 47 -8 M-46 -25 Q-20 -19 1 -24 Q22 -19 47 -25", pen.Lighter(blanket, .5f), 4);
                pen.Line("M-32 -56 Q-36 -26 -33 8 M-12 -30 Q-13 -12 -12 8 M12 -30 Q13 -12 12 8 M32 -56 Q37 -26 34 8", pen.Lighter(blanket, .5f), 4);
            });
            pen.Stroke(plaid, pen.Theme.Ink, 2.2f);
            foreach (float boot in new[] { -25f, -9f, 12f, 28f })
                pen.Shape($"M{boot - 6} 17 V5 H{boot + 5} V10 Q{boot + 11} 12 {boot + 10} 18 Z", "#5a4a48", 1.9f, 2);
            foreach (float cup in new[] { -16f, 17f })
            {
                pen.Rect(cup - 6, -42, 12, 12, "#fffaf0", 2, 1.8f, 2);
                pen.Line($"M{cup - 2} -46 q-4 -6 0 -11 M{cup + 3} -46 q-4 -6 0 -11", SKColors.White.Fade(.85f), 2);
                foreach (int side in new[] { -1, 1 })
                    pen.Oval(cup + side * 7, -34, 4.6f, 5, pen.Lighter(blanket, .35f), 1.7f, 1);
            }
        }).IsPerson = true;
        Animals.Cat(stage, roof.At(middle + .9f, .03f).X, roof.At(middle + .9f, .03f).Y, roof.At(middle + .9f, .03f).Z, dice);
        Lantern(stage, roof, middle - .75f, .12f);
    }

    /// <summary>One works. One has put his hat over his face.</summary>
    static void Tilers(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Flat(stage, roof, middle - .6f, middle + .9f, (pen, at) =>
        {
            var hole = Polygon(at(middle - .5f, .25f), at(middle + .6f, .25f), at(middle + .6f, .72f), at(middle - .5f, .72f));
            pen.Fill(hole, "#5a4248", 2.2f, 0);
            for (float row = .32f; row < .72f; row += .12f)
                pen.Limb("#d9a86a", 4, at(middle - .5f, row), at(middle + .6f, row));
        });
        Ladder(stage, roof, middle - .85f, .95f);
        Person(stage, roof, middle - .1f, .78f, dice, Act.Hammer, roof.AlongX);
        Thing(stage, roof, middle + .95f, .55f, .6f, 30, pen =>
        {
            for (int i = 0; i < 4; i++)
                pen.Shape($"M-20 {-i * 7} l20 -8 l20 8 l-20 8 Z", i % 2 == 0 ? "#d9694a" : "#e8825e", 1.8f, 0);
            pen.OfferTop(new(0, -18), .55f);
        });
        int sleeper = dice.Seed();
        Thing(stage, roof, middle + .2f, .06f, 1.6f, 50, pen =>
        {
            People.Draw(pen, new Dice(sleeper), Act.Sit, 1);
            pen.Oval(4, -68, 19, 11, "#f2d595", 1.9f, 2);
            pen.Oval(5, -72, 10, 7, "#f2d595", 1.8f, 3);
            pen.Line("M26 -92 h9 l-9 10 h9 M40 -106 h7 l-7 8 h7", SKColors.White, 2.4f);
        }).IsPerson = true;
    }

    static void KiteRescue(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .7f, free: false);
        Ladder(stage, roof, middle + .1f, .95f);
        SKColor first = dice.Pick(stage.Theme.Awnings),
            second = dice.Pick(stage.Theme.Awnings);
        Thing(stage, roof, middle + .7f, .2f, 2.6f, 70, pen => pen.Moved(0, -92, 1, 24, false, () =>
            {
                pen.Shape("M0 -42 L26 -6 L0 38 L-26 -6 Z", first, 2.2f, 0);
                pen.Shape("M0 -42 L26 -6 H-26 Z", second, 1.8f, 0);
                pen.Line("M0 38 Q-14 54 2 66 Q16 78 0 92", pen.Theme.Ink, 1.9f);
                foreach (float bow in new[] { 54f, 76f })
                    pen.Shape($"M-10 {bow - 5} L0 {bow} L10 {bow - 5} V{bow + 5} L0 {bow} L-10 {bow + 5} Z", first, 1.5f, 0);
            }));
        Person(stage, roof, middle + .12f, .22f, dice, Act.Cheer, false, .76f);
        InHatch(stage, roof, middle + .1f, .95f, dice);
    }

    /// <summary>A break on the ridge. The gull had been waiting for it.</summary>
    static void GullThief(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        for (int i = 0; i < 2; i++)
            Person(stage, roof, middle - .6f + i * .85f, .05f, dice, i == 0 ? Act.SitEat : Act.Sit, i == 1);
        Thing(stage, roof, middle - .15f, .1f, .5f, 30, pen =>
        {
            // An open box with bread and an apple.
            pen.Shape("M-17 -13 L-12 -31 H20 L17 -13 Z", "#b8343e", 2, 2);
            pen.Shape("M-12 -12 V-19 Q-4 -26 4 -19 V-12 Z", "#f2cf8a", 1.7f, 1);
            pen.Oval(9, -16, 5.5f, 5.5f, "#8fc052", 1.6f, 1);
            pen.Rect(-17, -13, 34, 14, "#e2565a", 3, 2, 3);
            pen.Line("M-5 -7 H5", "#fff1cf", 3);
        });
        // High enough that nobody seems to wear the bread.
        Thing(stage, roof, middle + .5f, .1f, 3.3f, 80, pen => pen.Moved(20, -158, 1, -8, false, () =>
            {
                pen.Shape("M4 -4 Q12 -30 32 -32 Q48 -32 58 -16 Q42 -20 32 -14 Q22 -8 14 2 Z", "#9aa6ba", 2, 3);
                pen.Shape("M44 -29 Q53 -26 58 -16 Q50 -19 42 -18 Z", "#3a3646", 1.6f, 0);
                pen.Shape("M-40 2 L-22 0 L-22 8 L-38 10 Z", "#fbfbff", 1.9f, 0);
                pen.Shape("M-28 4 Q-8 -10 12 -6 Q28 -8 28 2 Q14 13 -4 11 Z", "#fbfbff", 1.9f, 3);
                pen.Shape("M8 0 Q-4 -28 -28 -32 Q-54 -34 -72 -12 Q-52 -18 -36 -12 Q-18 -4 -10 6 Z", "#9aa6ba", 2, 3);
                pen.Shape("M-52 -27 Q-64 -22 -72 -12 Q-60 -16 -48 -16 Z", "#3a3646", 1.6f, 0);
                pen.Shape("M27 -2 L39 2 L27 5 Z", "#f5a52e", 1.5f, 0);
                pen.Flat(Ellipse(21, -1, 1.8f, 2), pen.Theme.Ink);
                pen.Shape("M30 4 Q46 -2 58 6 Q56 14 44 14 Q32 14 30 4 Z", "#e0a050", 1.9f, 2);
                pen.Line("M33 9 Q44 13 56 9", "#6aa84a", 2.6f);
            }));
        Animals.Gull(stage, roof.At(middle + 1, .03f).X, roof.At(middle + 1, .03f).Y, roof.At(middle + 1, .03f).Z, dice);
    }
}
