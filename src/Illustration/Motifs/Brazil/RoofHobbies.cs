namespace Roamly.Illustration;

/// <summary>Small things that the people of the hill do beside a water tank or a clothes line. Each needs half a roof.</summary>
static class RoofHobbies
{
    const string Wood = "#b5804e";

    static readonly HashSet<string> Quiet = ["Cat", "Dish", "Pot", "Tank", "Line"];

    /// <summary>The hill is so large that each comes twice. What would be recognised at once ends in another way there.</summary>
    static readonly Action<Stage, float, float, float, Dice>[] All =
    [
        Hatch,
        Garage,
        Boards,
        WetDog,
        DrumDiver,
        Gardener,
        CatCage,
        NextStorey,
        Mechanic,
        Tent,
        Lemonade,
        Reader,
        Periscope,
        BootAngler,
        BittenBoards,
        Capybara,
        Drummer,
        Gardener,
        OpenCage,
        NextStorey,
        Mechanic,
        Rocket,
        Melons,
        Reader,
    ];

    /// <summary>Fills up the roofs on which little happens, at the corner that is free. Every second cat keeps its roof: the eye needs some rest.</summary>
    public static void Spread(Stage stage, Dice dice)
    {
        var markers = stage.Offers.Select(offer => offer.Marker).ToHashSet();
        var things = stage.Solids.Where(solid => !markers.Contains(solid)).ToLookup(solid => solid.Host);
        var roofs = stage.Solids.FindAll(solid => solid.Motif == "House" && things[solid].All(thing => Quiet.Contains(thing.Motif)));
        int cats = 0,
            next = 0;
        foreach (var roof in roofs)
        {
            var at = stage.At(roof.X, roof.Y, roof.Z1);
            if (at is not { X: > -40 and < Stage.Width, Y: > 60 and < Stage.Height })
                continue;
            if (things[roof].Any(thing => thing.Motif == nameof(Animals.Cat)) && cats++ % 2 == 0)
                continue;
            const float aside = .42f;
            float Room((float X, float Y) corner) =>
                things[roof].Select(thing => MathF.Abs(thing.X - roof.X - corner.X) + MathF.Abs(thing.Y - roof.Y - corner.Y)).DefaultIfEmpty(9).Min();
            // Before a tank, a head would seem to wear it.
            var corners = things[roof].Any(thing => thing.Motif == nameof(HouseHill.Tank))
                ? new[] { (aside, -aside) }
                : [(aside, aside), (aside, -aside), (-aside, aside), (-aside, -aside)];
            var (x, y) = corners.MaxBy(Room);
            stage.On(roof, () => All[next++ % All.Length](stage, roof.X + x, roof.Y + y, roof.Z1, dice));
        }
    }

    /// <summary>The kitchen is below, the guests are above, and there are no stairs.</summary>
    static void Hatch(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        OpenHatch(stage, x, y, z, pen => pen.Moved(0, 46, () => pen.Occupied(() => People.Draw(pen, new Dice(seed), Act.Tray, 1))));
    }

    /// <summary>He wants to know what is going on, but not to be seen at it.</summary>
    static void Periscope(Stage stage, float x, float y, float z, Dice dice)
    {
        dice.Seed();
        OpenHatch(stage, x, y, z, pen =>
        {
            pen.Shape("M-9 30 V-64 Q-9 -80 8 -80 H22 V-56 H10 V30 Z", "#f2b632", 2.2f, 6);
            pen.Oval(22, -68, 6, 13, "#fff6e0", 2, 0);
            pen.Oval(23, -68, 3.6f, 9, "#5fb8dc", 1.6f, 0);
            pen.Line("M-8 -34 H9 M-8 -28 H9", "#c9842a", 2);
        });
    }

    static void OpenHatch(Stage stage, float x, float y, float z, Action<Pen> rises) =>
        stage.Stand(x, y, z, .3f, 1.8f, halfWidth: 70, shadow: 0, pen =>
        {
            pen.Shape("M-40 0 L-52 -42 L-14 -62 L0 -20 Z", Wood, 2.1f, 4);
            pen.Line("M-27 -7 L-39 -49 M-14 -13 L-27 -55", "#8a5a34", 1.7f);
            pen.Shape("M-40 0 L0 -20 L40 0 L0 20 Z", "#4a3444", 2.2f, 0);
            pen.Inside(Trace("M-80 -190 H80 V0 H40 L0 20 L-40 0 H-80 Z"), () => rises(pen));
            pen.Line("M-40 0 L0 20 L40 0", "#e8cba0", 5);
        });

    /// <summary>It washes again. Only the question what the other parts are for is still open.</summary>
    static void Mechanic(Stage stage, float x, float y, float z, Dice dice)
    {
        dice.Seed();
        stage.Stand(x + .2f, y - .2f, z, .25f, 1, halfWidth: 60, shadow: .3f, pen =>
        {
            pen.Rect(-20, -52, 40, 54, "#fffaf2", 4, 2.2f, 5);
            pen.Line("M-18 -39 H18", "#b9bccb", 2);
            pen.Line("M-13 -45.5 h12", "#5ab0c8", 3.4f);
            pen.Oval(12, -45.5f, 3.4f, 3.4f, "#ff7a3c", 1.3f, 0);
            pen.Oval(0, -19, 14, 14, "#b9bccb", 2, 0);
            pen.Oval(0, -19, 9.4f, 9.4f, "#5ab0c8", 1.8f, 0);
            pen.Line("M-6 -17 q3 -4 6 0 t6 0", "#e4f7fc", 2.2f);
            pen.Line("M-12 13 l4 -5 l2 7 l4 -5 l2 7 l4 -5", "#6a6474", 2.2f);
            pen.Oval(14, 9, 4.6f, 3.2f, "#8a8ea8", 1.7f, 0);
        });
        People.Add(stage, x - .15f, y + .4f, z, dice, Act.Crouch, 1, toLeft: false);
    }

    /// <summary>He has been lying below it since Tuesday. She knows that it only has to be wound up.</summary>
    static void Garage(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x, y, z, .25f, 1, halfWidth: 60, shadow: .2f, pen =>
        {
            pen.Rect(26, -18, 26, 16, "#e0403f", 3, 2, 4);
            pen.Line("M32 -18 q7 -10 14 0", pen.Theme.Ink, 2.6f);
            foreach (float brick in new[] { -26f, 12f })
                pen.Rect(brick, -12, 14, 12, "#c8643c", 2, 1.8f, 2);
            pen.OfferAmong(new(0, -11), .56f);
            foreach (float foot in new[] { -5f, 7f })
            {
                pen.Limb("#3a6fc0", 8, Point(foot * .6f, -7), Point(foot, 10));
                pen.Oval(foot, 14, 5, 6.4f, "#5a3a34", 1.8f, 1);
            }
        });
        People.Add(stage, x - .5f, y + .35f, z, dice, Act.Crouch, 1, toLeft: false);
    }

    /// <summary>It is an hour's walk to the beach, and worth it.</summary>
    static void Boards(Stage stage, float x, float y, float z, Dice dice) => Rack(stage, x, y, z, dice, SeaLife.Board);

    /// <summary>It was a very small shark, they say.</summary>
    static void BittenBoards(Stage stage, float x, float y, float z, Dice dice) =>
        Rack(stage, x, y, z, dice, (pen, _, colour, _) =>
        {
            // The marks of the teeth would be lost under a lively hand.
            using var left = Trace(
                "M-62 0 Q-30 -13 4 -12 Q4 -5 10 -6 Q11 2 18 -1 Q23 4 27 -1 Q34 1 34 -6 Q39 -5 39 -9 Q58 -6 66 0 Q56 8 20 11 Q-30 13 -62 0 Z"
            );
            pen.Flat(left, colour);
            pen.Line("M-56 3 H60", "#fffaf0", 3);
            pen.Stroke(left, pen.InkFor(colour), 2.1f, exact: true);
        });

    static void Rack(Stage stage, float x, float y, float z, Dice dice, Action<Pen, float, SKColor, float> middle)
    {
        var colours = stage.Theme.Awnings;
        int first = dice.Whole(0, colours.Length);
        stage.Stand(x, y, z, .3f, 2.2f, halfWidth: 70, shadow: .3f, pen =>
        {
            for (int i = 0; i < 3; i++)
            {
                Action<Pen, float, SKColor, float> board = i == 1 ? middle : SeaLife.Board;
                pen.Moved(-28 + i * 26, -52 + i * 5, .86f, -84 + i * 4, false, () => board(pen, 0, colours[(first + i * 2) % colours.Length], 0));
            }
            pen.Line("M-44 4 V-46 M42 16 V-34", "#8a5a34", 5);
            pen.Rod("M-50 -38 L50 -24", Wood, 5);
        });
    }

    /// <summary>The door is open day and night. The view is better up here.</summary>
    static void OpenCage(Stage stage, float x, float y, float z, Dice dice) => Cage(stage, x, y, z, dice, _ => { });

    /// <summary>As it was empty, somebody else has moved in. Now nobody can leave first.</summary>
    static void CatCage(Stage stage, float x, float y, float z, Dice dice) =>
        Cage(stage, x, y, z, dice, pen => pen.Moved(0, -26, () => Animals.Cat(pen, Hex("#fbf3e6"))));

    static void Cage(Stage stage, float x, float y, float z, Dice dice, Action<Pen> tenant)
    {
        var cage = stage.Stand(x, y, z, .25f, 1.4f, halfWidth: 44, shadow: .3f, pen =>
        {
            pen.Oval(0, 2, 17, 7, "#8a5238", 2, 3);
            pen.Rod("M0 0 V-24", "#8a5238", 5);
            pen.Oval(0, -28, 27, 9, "#e0a23c", 2, 3);
            pen.OfferAmong(new(0, -28), .6f);
            tenant(pen);
            pen.Line("M-26 -30 V-62 Q-24 -88 0 -90 Q24 -88 26 -62 V-30 M-13 -24 V-84 M0 -22 V-90 M13 -24 V-84 M-26 -58 Q0 -48 26 -58", "#b87a24", 2.4f);
            pen.Shape("M26 -32 L46 -40 V-66 L26 -58 Z", "#f6d98a", 1.9f, 0);
        });
        stage.On(cage, () => Wildlife.Toucan(stage, x + .02f, y + .02f, z + 1.42f, dice));
    }

    /// <summary>He has been told that the sea is rising. So far it has brought a boot.</summary>
    static void BootAngler(Stage stage, float x, float y, float z, Dice dice)
    {
        var angler = People.Add(stage, x, y, z, dice, Act.Fish, 1, toLeft: false);
        if (angler.Foot is { } foot)
        {
            angler.Widen(0, 0, 60, 60);
            angler.Follow(pen => pen.Moved(foot.X + 69, foot.Y, () => Boot(pen)));
        }
        stage.Stand(x - .35f, y + .3f, z, .14f, .5f, halfWidth: 24, shadow: .16f, pen =>
        {
            pen.Line("M-13 -18 Q0 -42 13 -18", pen.Theme.Ink, 2);
            pen.Oval(0, -18, 14, 5, "#8fd4e8", 1.9f, 0);
            pen.OfferAmong(new(0, -10), .6f);
            pen.Shape("M-14 -18 Q0 -10 14 -18 L11 2 Q0 7 -11 2 Z", "#4f8fec", 2, 4);
        });
    }

    /// <summary>Hangs by its loop at the end of a line.</summary>
    static void Boot(Pen pen)
    {
        pen.Stroke(Ellipse(-6, 26, 3.4f, 4.6f), "#8a4a2c", 2, exact: true);
        pen.Shape("M-7 29 H9 V45 Q24 46 25 56 H-7 Z", "#e8924a", 2.1f, 4);
        pen.Rod("M-7 57 H25", "#fff2d8", 2);
        pen.Line("M-3 34 H5", "#fff2d8", 2.4f);
        pen.Line("M-2 65 v7 M10 64 v9 M20 65 v5", "#8fd4e8", 2.6f);
    }

    /// <summary>A house is finished when the family is.</summary>
    static void NextStorey(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Add(x - .5f, y - .3f, z, x + .5f, y - .1f, z + .62f, margin: 14, pen =>
        {
            pen.Box(x - .5f, y - .3f, z, x + .5f, y - .1f, z + .62f, "#d9744a", 2, Hex("#e8a07a"));
            pen.OnLeftWall(x - .5f, y - .1f, z + .62f, () =>
            {
                for (int row = 0; row < 4; row++)
                    pen.Line($"M0 {row * 9.5f} H60 M{8 + row % 2 * 8} {row * 9.5f} v9.5 m16 -9.5 v9.5 m16 -9.5 v9.5", "#f2d2b4", 1.7f);
            });
            foreach (float rod in new[] { -.42f, .42f })
            {
                var foot = pen.At(x + rod, y - .2f, z + .62f);
                pen.Line($"M{foot.X - 3} {foot.Y} v-32 M{foot.X + 4} {foot.Y} v-26", "#7a5a54", 2.6f);
            }
            pen.OfferAmong(pen.At(x, y - .2f, z + .62f), .6f);
        });
        People.Add(stage, x + .05f, y + .4f, z, dice, Act.Hammer, toLeft: false);
    }

    /// <summary>Whoever wants to know how it ends must not look at the street.</summary>
    static void Reader(Stage stage, float x, float y, float z, Dice dice)
    {
        RoofScenes.Rug(stage, x, y, z, 1.1f, .8f, dice.Pick(stage.Theme.Awnings));
        Cast.Add(stage, x, y + .1f, z, dice, BeachLife.Bather(BeachLife.Reading), toLeft: true);
    }

    /// <summary>The smallest has got the largest drum. It is the rule of the house.</summary>
    static void Drummer(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        stage.Stand(x, y, z, .3f, 1.5f, halfWidth: 60, shadow: .4f, pen =>
        {
            pen.Moved(0, -10, () => pen.Occupied(() => People.Draw(pen, new Dice(seed), Poses.HandsUp with { Mood = Mood.Laughing }, .7f)));
            // The stand of a cymbal, if there is one.
            pen.Rod("M45 -30 V0 M45 -10 L36 6 M45 -10 L56 4", "#c9cfe0", 2.4f);
            pen.OfferAmong(new(45, -31), .6f);
            pen.Shape("M-34 -44 V-6 Q0 12 34 -6 V-44 Z", "#22b8ac", 2.2f, 7);
            pen.Line("M-34 -38 L-22 -2 L-10 -32 L2 4 L14 -32 L25 -2 L34 -38", "#ffc72e", 2.6f);
            pen.Oval(0, -44, 34, 11, "#fff2dc", 2.2f, 0);
        });
    }

    /// <summary>She wanted to know where the sound comes from.</summary>
    static void DrumDiver(Stage stage, float x, float y, float z, Dice dice)
    {
        var skin = new Dice(dice.Seed()).Pick(stage.Theme.Wardrobe.Skin);
        stage.Stand(x, y, z, .3f, 1.5f, halfWidth: 60, shadow: .4f, pen =>
        {
            pen.OfferAmong(new(33, -30), .6f);
            pen.Shape("M-34 -44 V-6 Q0 12 34 -6 V-44 Z", "#ff7a3c", 2.2f, 7);
            pen.Line("M-34 -38 L-22 -2 L-10 -32 L2 4 L14 -32 L25 -2 L34 -38", "#fff2dc", 2.6f);
            pen.Oval(0, -44, 34, 11, "#fff2dc", 2.2f, 0);
            pen.Shape("M-20 -45 L-12 -50 L-4 -48 L6 -52 L13 -48 L21 -45 L12 -39 L4 -41 L-6 -37 L-11 -41 Z", "#6a4a5c", 1.8f, 0);
            pen.Inside(Trace("M-40 -120 H40 V-45 L12 -39 L4 -41 L-6 -37 L-11 -41 L-40 -45 Z"), () =>
            {
                foreach (var (hip, knee, foot) in new[] { (-6f, -12f, -23f), (7f, 20f, 13f) })
                {
                    pen.Limb(skin, 9, Point(hip, -34), Point(knee, -62), Point(foot, -80));
                    pen.Limb("#fff2dc", 10, Point((knee + foot) / 2, -71), Point(foot, -80));
                    pen.Shape($"M{foot - 7} -80 Q{foot - 8} -90 {foot} -90 L{foot + 13} -93 Q{foot + 17} -84 {foot + 7} -80 Z", "#e23b5a", 1.9f, 2);
                }
            });
        });
    }

    /// <summary>Bath day. The tub is dry, everything else is not.</summary>
    static void WetDog(Stage stage, float x, float y, float z, Dice dice) =>
        Tub(stage, x, y, z, dice, pen => pen.Moved(-2, -14, 1.15f, 0, false, () => RoofScenes.SittingDog(pen, Hex("#b5764a"), 1.8f)));

    /// <summary>It came for a bath, and has not been in a hurry ever since.</summary>
    static void Capybara(Stage stage, float x, float y, float z, Dice dice) =>
        Tub(stage, x, y, z, dice, pen =>
        {
            const string fur = "#b07a48";
            pen.Shape("M-19 -14 Q-21 -42 -9 -51 Q3 -58 12 -53 L24 -50 Q30 -46 28 -36 Q25 -30 12 -31 Q8 -23 10 -14 Z", fur, 2.1f, 5);
            pen.Oval(-8, -52, 4.2f, 5, "#8a5a34", 1.8f, 0);
            pen.Line("M3 -45 q4 -4 8 0 M18 -36 q5 2 9 -1", pen.Theme.Ink, 2);
            pen.Flat(Ellipse(25, -44, 2.4f, 2), pen.Theme.Ink);
            pen.Oval(4, -63, 8.4f, 8, "#ff9a2e", 1.9f, 3);
            pen.Line("M4 -71 q4 -5 9 -3", "#4f9a54", 2.6f);
        });

    static void Tub(Stage stage, float x, float y, float z, Dice dice, Action<Pen> guest)
    {
        stage.Stand(x + .15f, y - .1f, z, .25f, 1, halfWidth: 62, shadow: .3f, pen =>
        {
            pen.Oval(0, -20, 34, 12, "#bfe8f4", 2, 0);
            guest(pen);
            pen.Flat(Blob(new Dice(4), -12, -24, 15, 8, 9), SKColors.White);
            pen.Flat(Blob(new Dice(6), 14, -22, 14, 7, 9), SKColors.White);
            pen.Shape("M-34 -20 Q0 0 34 -20 L28 2 Q0 13 -28 2 Z", "#ff7a3c", 2.1f, 5);
            pen.Line("M-34 -48 l-10 -6 M-30 -62 l-8 -10 M38 -50 l10 -5 M34 -64 l8 -9 M2 -74 v-11", "#8fd4e8", 3.4f);
        });
        People.Add(stage, x - .3f, y + .35f, z, dice, Act.Cheer, .72f, toLeft: false);
    }

    /// <summary>Everything grows in old tyres, and the carnation believes that it is a palm.</summary>
    static void Gardener(Stage stage, float x, float y, float z, Dice dice)
    {
        var paint = stage.Theme.Awnings;
        foreach (var (aside, near, colour) in new[] { (-.35f, -.3f, 1), (.2f, -.35f, 3) })
            stage.Stand(x + aside, y + near, z, .2f, 1, halfWidth: 36, shadow: .24f, pen =>
            {
                pen.Oval(0, -8, 27, 13, paint[colour], 2.2f, 6);
                pen.Oval(0, -13, 17, 7, "#7a5440", 1.8f, 0);
                pen.Line("M-8 -14 Q-12 -30 -16 -40 M0 -14 V-52 M8 -14 Q12 -28 15 -36", "#4f9a54", 3);
                foreach (var (px, py) in new[] { (-16f, -42f), (0f, -54f), (15f, -38f) })
                {
                    // Petals: a red ball with white in it would be a mushroom.
                    for (int i = 0; i < 6; i++)
                        pen.Oval(px + Turn.Cos(i * Turn.Full / 6) * 6.4f, py + Turn.Sin(i * Turn.Full / 6) * 6, 4.6f, 4.4f, colour == 3 ? "#e23b3b" : paint[colour + 1], 1.5f, 0);
                    pen.Oval(px, py, 4, 3.8f, "#ffd84a", 1.3f, 0);
                }
                pen.OfferAmong(new(2, -7), .6f);
                pen.Shape("M-27 -9 Q-20 -3 0 -3 Q20 -3 27 -9 Q26 5 0 5 Q-26 5 -27 -9 Z", paint[colour], 0, 3);
            });
        People.Add(stage, x + .1f, y + .35f, z, dice, Act.Bend, 1, toLeft: false);
    }

    /// <summary>Camping, with the kitchen near by.</summary>
    static void Tent(Stage stage, float x, float y, float z, Dice dice)
    {
        var cloth = dice.Pick(stage.Theme.Awnings);
        var skin = dice.Pick(stage.Theme.Wardrobe.Skin);
        stage.Stand(x, y, z, .3f, 1.3f, halfWidth: 66, shadow: .4f, pen =>
        {
            pen.Shape("M-6 -64 L34 -74 L60 -8 L34 6 Z", pen.Darker(cloth), 2.1f, 0);
            pen.OfferAmong(new(-38, -4), .62f);
            pen.Shape("M-44 2 L-6 -64 L34 6 Q-4 14 -44 2 Z", cloth, 2.2f, 6);
            pen.Shape("M-20 5 L-6 -40 L14 8 Q-2 12 -20 5 Z", "#4a3444", 1.9f, 0);
            pen.Line("M-30 -4 L-8 -48 M22 -2 L-4 -48", pen.Theme.Cream, 2.6f);
            foreach (float foot in new[] { -9f, 5f })
            {
                pen.Limb(skin, 6, Point(foot, 2), Point(foot - 2, 12));
                pen.Oval(foot - 2, 12, 5.4f, 6.4f, skin, 1.7f, 1);
            }
        });
    }

    /// <summary>It used to be the box of a fridge. The captain asks everybody to step back.</summary>
    static void Rocket(Stage stage, float x, float y, float z, Dice dice)
    {
        var paint = dice.Pick(stage.Theme.Awnings);
        int captain = (int)(uint)dice.Pick(stage.Theme.Wardrobe.Skin);
        stage.Stand(x, y, z, .3f, 1.6f, halfWidth: 60, shadow: .4f, pen =>
        {
            const string board = "#d9a566";
            pen.OfferAmong(new(-43, 4), .62f);
            pen.Shape("M-20 -34 L-42 -8 V10 L-20 0 Z", paint, 2.1f, 4);
            pen.Shape("M20 -34 L42 -8 V10 L20 0 Z", paint, 2.1f, 4);
            pen.Shape("M-24 4 V-66 H24 V4 Q0 14 -24 4 Z", board, 2.3f, 7);
            pen.Shape("M-27 -64 Q-18 -96 0 -108 Q18 -96 27 -64 Q0 -56 -27 -64 Z", paint, 2.2f, 6);
            using var window = Ellipse(0, -36, 15, 15);
            pen.Flat(window, Hex("#4a3a5c"));
            pen.Inside(window, () => pen.Moved(-2, 28, () => pen.Occupied(() => People.Draw(pen, new Dice(captain), Poses.HandsUp with { Mood = Mood.Proud }, .7f))));
            pen.Stroke(window, Hex("#fff6e0"), 4.4f);
            pen.Line("M-20 -8 h13 M8 -2 h12", "#f2dcae", 4);
        });
    }

    /// <summary>Fifth floor, no lift. The first customer is expected on Sunday.</summary>
    static void Lemonade(Stage stage, float x, float y, float z, Dice dice) =>
        Stall(stage, x, y, z, dice, "#ff4f93", pen =>
        {
            pen.Oval(0, -16, 11, 9, "#ffd83a", 1.9f, 3);
            pen.Line("M0 -24 q4 -6 9 -4", "#4f9a54", 2.4f);
        }, pen => pen.Shape("M-19 -42 V-58 H-5 V-42 Z M-5 -54 q8 4 0 9", "#5ab0c8", 1.8f, 2));

    /// <summary>The competition, one roof nearer to the street.</summary>
    static void Melons(Stage stage, float x, float y, float z, Dice dice) =>
        Stall(stage, x, y, z, dice, "#2fae74", pen =>
        {
            pen.Shape("M-19 -24 H19 Q14 -4 0 -4 Q-14 -4 -19 -24 Z", "#3f9a54", 1.9f, 0);
            pen.Flat(Trace("M-14 -23 H14 Q10 -9 0 -9 Q-10 -9 -14 -23 Z"), "#f4475a");
            pen.Line("M-6 -19 v2 M0 -15 v2 M6 -19 v2", pen.Theme.Ink, 2.2f);
        }, pen =>
        {
            foreach (float at in new[] { -28f, 16f })
            {
                pen.Shape($"M{at - 9} -42 L{at} -60 L{at + 9} -42 Z", "#f4475a", 1.8f, 2);
                pen.Line($"M{at - 8} -43 H{at + 8}", "#3f9a54", 3.4f);
            }
        });

    static void Stall(Stage stage, float x, float y, float z, Dice dice, string awning, Action<Pen> sign, Action<Pen> goods)
    {
        int seed = dice.Seed();
        stage.Stand(x, y, z, .3f, 1.5f, halfWidth: 62, shadow: .34f, pen =>
        {
            pen.Line("M-40 -2 V-92 M40 -2 V-92", Wood, 4.4f);
            pen.Moved(0, -4, () => pen.Occupied(() => People.Draw(pen, new Dice(seed), Act.Wave, .72f)));
            pen.Shape("M-44 -36 H44 L40 4 H-40 Z", "#fff2dc", 2.1f, 5);
            sign(pen);
            pen.Rect(-48, -42, 96, 8, Wood, 2, 2, 2);
            pen.OfferAmong(new(-22, -40), .6f);
            goods(pen);
            pen.Shape("M-48 -100 H48 L52 -84 Q40 -74 30 -84 Q18 -74 8 -84 Q-2 -74 -12 -84 Q-22 -74 -32 -84 Q-42 -74 -52 -84 Z", awning, 2.1f, 4);
        });
    }
}
