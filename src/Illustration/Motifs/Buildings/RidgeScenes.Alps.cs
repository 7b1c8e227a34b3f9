namespace Roamly.Illustration;

/// <summary>What the people of the mountains do on their wide roofs. Each stands where somebody has put it.</summary>
static partial class RidgeScenes
{
    /// <summary>
    /// Plays a scene, with dice of its own, on the roof that is seen at the first of these points of the picture where nothing is told yet:
    /// each moment has its stories on other roofs, and some have none there.
    /// </summary>
    public static void Put(Stage stage, Action<Stage, RoofSlope, float, float, Dice> scene, params (float Across, float Down)[] points)
    {
        foreach (var (across, down) in points)
        {
            if (HouseAt(stage, across, down) is not { HasStory: false } house)
                continue;
            Play(stage, scene, house, across, down);
            return;
        }
    }

    /// <summary>The same below a story that is told on the ridge, where a wide slope would stay empty.</summary>
    public static void PutBelow(Stage stage, Action<Stage, RoofSlope, float, float, Dice> scene, float across, float down)
    {
        if (HouseAt(stage, across, down) is { } house)
            Play(stage, scene, house, across, down);
    }

    static Solid? HouseAt(Stage stage, float across, float down) =>
        stage.Solids.Where(solid => solid.Slope is { } slope && IsOn(slope, new(across, down))).MaxBy(solid => solid.X + solid.Y);

    static void Play(Stage stage, Action<Stage, RoofSlope, float, float, Dice> scene, Solid house, float across, float down)
    {
        var roof = house.Slope!.Value;
        var (along, below) = roof.Under(new(across, down));
        stage.On(house, () => scene(stage, roof, along, below, new Dice((int)across)));
    }

    static bool IsOn(RoofSlope roof, SKPoint seen)
    {
        var (along, down) = roof.Under(seen);
        return along > -.5f && along < roof.Length + .5f && down > -.05f && down < roof.Edge;
    }

    static readonly Wardrobe Herdsmen = new([Garment.Vest], [Garment.Vest], [Hat.None]) { Trousers = Hues("#5a4a58") };

    static Role Caller(Pose pose, Action<Pen> before) =>
        new(pose)
        {
            Dress = Herdsmen,
            Coat = Hex("#d8434a"),
            Woman = false,
            Before = (pen, _) =>
            {
                pen.Moved(3, -96, 1, pose.Nod + pose.Lean, false, () =>
                {
                    pen.Shape("M-13 -3 Q-13 -22 0 -24 Q14 -22 14 -3 Z", "#3f7a4e", 1.9f, 3);
                    pen.Shape("M-21 -3 Q0 -10 22 -4 Q14 3 0 1 Q-14 3 -21 -3 Z", "#3f7a4e", 1.9f, 2);
                    pen.Shape("M-9 -8 Q-22 -22 -17 -36 Q-5 -26 -5 -9 Z", "#fff6e6", 1.7f, 2);
                });
                before(pen);
            },
        };

    /// <summary>He is proud of the echo of this valley.</summary>
    public static void Yodeller(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        var calling = new Pose(Point(13, -9), Point(18, -7))
        {
            Turned = Turned.Side,
            Nod = -14,
            Lean = -7,
            NearFoot = Point(-9, 0),
            FarFoot = Point(9, 0),
            Mood = Mood.Happy,
        };
        Player(stage, roof, along, down, dice, Caller(calling, pen => Call(pen, 30, -92)), toLeft: true, height: 2.6f);
    }

    /// <summary>And this is the echo. It is paid by the hour.</summary>
    public static void Echo(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        var answering = new Pose(Point(16, -3), Point(25, -9)) { Turned = Turned.Side, Nod = -6, Mood = Mood.Sleepy };
        void Funnel(Pen pen)
        {
            pen.Shape("M14 -80 L60 -112 Q74 -92 66 -66 L15 -74 Z", "#f2bc3c", 2.1f, 5);
            pen.Oval(64, -89, 7, 23, "#b5803a", 1.9f, 0);
            Call(pen, 78, -92);
        }
        Player(stage, roof, along, down, dice, Caller(answering, Funnel), toLeft: false, height: 2.6f);
    }

    static void Call(Pen pen, float x, float y)
    {
        var air = Hex("#5f7fc0");
        pen.Line($"M{x} {y - 9} q7 9 0 18 M{x + 10} {y - 16} q13 16 0 32 M{x + 20} {y - 23} q19 23 0 46", air, 3);
    }

    /// <summary>A tub with a view. Who gets out first must fetch the towels.</summary>
    public static void HotTub(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        int one = dice.Seed(),
            other = dice.Seed();
        var wood = Hex("#b5763f");
        var tub = Thing(stage, roof, along, down, 2.1f, 90, pen =>
        {
            pen.Line("M-46 -8 V20 M2 0 V34 M44 -8 V8", pen.InkFor(wood), 11);
            pen.Line("M-46 -8 V20 M2 0 V34 M44 -8 V8", wood, 7);
            pen.Oval(0, -46, 62, 22, wood, 2.3f, 0);
            pen.Oval(0, -44, 55, 18, "#7cc8dc", 1.8f, 0);
            var bathers = new Wardrobe([Garment.Shirt], [Garment.Shirt], [pen.Theme.Snow ? Hat.Beanie : Hat.Straw]);
            var lounging = new Pose(Point(-24, 3), Point(22, 2)) { Turned = Turned.Front, Mood = Mood.Happy };
            pen.Inside(Rounded(-62, -170, 124, 160, 0), () =>
            {
            pen.Moved(-25, 12, () => Cast.Draw(pen, new Dice(one), new Role(lounging) { Bathing = true, Woman = false, Dress = bathers, Size = .86f }));
            pen.Moved(25, 14, () => Cast.Draw(pen, new Dice(other), new Role(lounging) { Bathing = true, Woman = false, Dress = bathers, Size = .84f }, toLeft: true));
            });
            pen.Offer(Holder.Basket, 0, -24, .62f);
            pen.Shape("M-62 -46 Q-50 -24 0 -23 Q50 -24 62 -46 L53 4 Q0 26 -53 4 Z", wood, 2.3f, 9);
            pen.Line("M-59 -30 Q0 -4 59 -30 M-55 -8 Q0 17 55 -8", "#6a5a62", 3.6f);
            pen.Line("M-34 -27 L-30 10 M-12 -23 L-11 15 M12 -23 L11 15 M34 -27 L30 10", pen.Darker(wood, 1.2f), 1.8f);
            pen.Mist(-8, -112, 34, 15, SKColors.White.Fade(.55f));
            pen.Mist(20, -134, 26, 13, SKColors.White.Fade(.4f));
        });
        tub.IsPerson = true;
        Shade(tub, roof, along + .42f, down + .01f, 1.05f, .2f);
        var stool = Thing(stage, roof, along + 1.35f, down + .08f, .8f, 34, pen =>
        {
            pen.Line("M-15 -18 V2 M15 -18 V6 M3 -16 V10", pen.InkFor(wood), 8);
            pen.Line("M-15 -18 V2 M15 -18 V6 M3 -16 V10", wood, 4.4f);
            pen.Oval(0, -19, 23, 9, wood, 2, 2);
            foreach (var (up, cloth) in new[] { (-22f, "#fff6e6"), (-31f, "#cfe4f0"), (-40f, "#fff6e6") })
                pen.Rect(-17, up - 9, 34, 10, cloth, 4, 1.9f, 2);
        });
        Shade(stool, roof, along + 1.52f, down + .08f, .42f, .08f);
    }

    /// <summary>The bed of a sleepwalker: still warm.</summary>
    public static void EmptyBed(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        var bed = Thing(stage, roof, along, down, 1.3f, 96, pen =>
        {
            const float half = .85f,
                side = .44f,
                deck = .42f,
                soft = .66f;
            SKColor wood = Hex("#a8683f"),
                quilt = Hex("#3f8fa8");
            static SKPoint Off(float x, float y, float z) => View.Project(default, x, y, z);
            void Plate(Tone colour, params SKPoint[] corners) => pen.Fill(Polygon(corners), colour, 2, 0);
            // It stands level: the legs are as long as the slope wants them.
            foreach (var (x, y) in new[] { (half, -side), (-half, side), (half, side) })
                pen.Limb(wood, 6, Off(x, y, deck), Off(x, y, -y * .8f));
            Plate(wood, Off(-half, -side, deck), Off(-half, side, deck), Off(-half, side, 1.25f), Off(-half, -side, 1.25f));
            Plate("#fffaf0", Off(-half, side, deck), Off(half, side, deck), Off(half, side, soft), Off(-half, side, soft));
            Plate("#fffaf0", Off(-half, -side, soft), Off(half, -side, soft), Off(half, side, soft), Off(-half, side, soft));
            var pillow = Off(-.55f, 0, soft + .08f);
            pen.Fill(Smooth(new Dice(3), pillow.X, pillow.Y, 25, 17, 8, .08f), "#cfe0f4", 2, 3);
            Plate(pen.Darker(quilt), Off(-.1f, side, soft), Off(half, side, soft), Off(half, side, .3f), Off(.02f, side, .34f));
            Plate(quilt, Off(-.1f, -side, soft), Off(half, -side, soft), Off(half, side, soft), Off(-.1f, side, soft));
            foreach (float x in new[] { .2f, .5f })
                pen.Stroke(OpenLine(Off(x, -side, soft), Off(x, side, soft), Off(x, side, .32f)), "#fbe6c2", 3);
            pen.Stroke(OpenLine(Off(-.1f, 0, soft), Off(half, 0, soft)), "#fbe6c2", 3);
            // Somebody has thrown it back.
            Plate("#fbe6c2", Off(-.1f, side, soft), Off(.34f, side, soft), Off(-.1f, -.1f, soft));
            Plate(wood, Off(half, -side, .3f), Off(half, side, .3f), Off(half, side, .9f), Off(half, -side, .9f));
            pen.OfferTop(new(-2, -36), .6f);
        });
        Shade(bed, roof, along + .2f, down, 1.25f, .24f, corners: 4);
        Thing(stage, roof, along - .5f, down + .3f, .3f, 24, pen =>
        {
            // Of the same cloth as the quilt.
            foreach (var (x, y) in new[] { (-9f, 0f), (10f, 7f) })
            {
                pen.Oval(x, y - 1, 13, 4.6f, "#fbe6c2", 1.7f, 0);
                pen.Shape($"M{x - 3} {y + 3} Q{x - 5} {y - 7} {x + 4} {y - 9} Q{x + 14} {y - 7} {x + 14} {y} Q{x + 8} {y + 5} {x - 3} {y + 3} Z", "#3f8fa8", 1.8f, 2);
            }
        });
    }

    /// <summary>For housework, with the knot above the forehead. The origin is the middle of the head.</summary>
    static void Kerchief(Pen pen)
    {
        var cloth = Hex("#3fa884");
        pen.Shape("M8 -15 L5 -27 L13 -20 L21 -25 L16 -13 Z", cloth, 1.8f, 2);
        pen.Shape("M-13 9 Q-21 4 -18 -8 Q-14 -20 0 -20 Q17 -20 17 -7 Q2 -12 -6 0 Q-6 8 -13 9 Z", cloth, 1.9f, 3);
        foreach (var (x, y) in new[] { (-12f, -3f), (-8f, -13f), (2f, -15f), (11f, -12f), (-12f, 5f) })
            pen.Flat(Ellipse(x, y, 1.9f, 1.9f), SKColors.White);
    }

    /// <summary>On Saturdays the roof is done. She has got as far as the third row.</summary>
    public static void Vacuum(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        float left = along - 1.3f,
            right = along + .5f;
        // Below the snow they are those of the house; in summer they are at least cleaner.
        var tiles = Hex(stage.Theme.Snow ? "#8d7a78" : "#b79f96");
        Flat(stage, roof, left, right, (pen, at) =>
        {
            var clean = Polygon(
                at(left, down - .14f),
                at(right - .5f, down - .14f),
                at(right - .5f, down + .03f),
                at(right, down + .03f),
                at(right, down + .2f),
                at(left, down + .2f)
            );
            pen.Flat(clean, tiles);
            pen.Inside(clean, () =>
            {
                for (float row = down - .14f; row < down + .2f; row += .085f)
                for (float x = left; x < right; x += .22f)
                {
                    SKPoint from = at(x, row),
                        to = at(x + .22f, row);
                    pen.Line(
                        $"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 9} {to.X} {to.Y}",
                        pen.Darker(tiles, 1.4f),
                        1.9f
                    );
                }
            });
            pen.Stroke(clean, stage.Theme.Snow ? Hex("#8f9cc8") : pen.Darker(tiles), 2.4f);
        });
        var cleaner = new Role(new Pose(Point(15, 14), Point(21, 20)) { Turned = Turned.Side, Lean = 9, NearFoot = Point(-12, 0), FarFoot = Point(9, 0) })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]),
            Woman = true,
            Before = (pen, _) =>
            {
                pen.Moved(8, -92, 1, 9, false, () => Kerchief(pen));
                pen.Rod("M16 -50 L50 4", "#c9ced8", 3.4f);
                // Not all that it has caught fits in.
                pen.Moved(56, 8, 1, 28, false, () => pen.OfferHanging(new(0, 4), .58f));
                pen.Shape("M40 4 L62 -2 L68 8 L44 14 Z", "#4a4658", 1.9f, 2);
                // It stands farther up than she does, so that it is on the roof on every side.
                pen.Rod("M15 -52 Q-4 -98 -30 -78 Q-44 -66 -52 -54", "#6a6478", 4);
                pen.Shape("M-84 -44 Q-84 -66 -64 -66 H-50 Q-38 -64 -38 -44 Z", "#3f8fd0", 2.1f, 5);
                pen.Oval(-74, -40, 7, 7, "#4a4658", 1.8f, 0);
                pen.Oval(-47, -40, 7, 7, "#4a4658", 1.8f, 0);
                pen.Line("M-70 -58 H-54", "#fff6e6", 3);
                pen.OfferTop(new(-60, -65), .58f);
            },
        };
        Player(stage, roof, along, down + .1f, dice, cleaner, toLeft: false, height: 2);
    }
}
