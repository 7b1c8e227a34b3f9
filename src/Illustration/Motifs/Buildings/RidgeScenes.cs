namespace Roamly.Illustration;

/// <summary>The slope of a pitched roof that the viewer sees. Along its ridge, and down from it: 0 is the ridge, 1 the wall.</summary>
readonly record struct RoofSlope(float X0, float Y0, float X1, float Y1, float Top, float Rise, bool AlongX)
{
    /// <summary>Where its edge is: beyond the wall, if the roof is wider than the house.</summary>
    public float Edge { get; init; } = 1;

    public float Length => AlongX ? X1 - X0 : Y1 - Y0;

    float Half => (AlongX ? Y1 - Y0 : X1 - X0) / 2;

    /// <summary>How high the roof is there, on either side of its ridge.</summary>
    public float Height(float x, float y) =>
        Top + Rise * (1 - MathF.Abs(AlongX ? y - (Y0 + Y1) / 2 : x - (X0 + X1) / 2) / Half);

    /// <summary>Where the near side of a roof along x is that high: there, a smaller one runs into it.</summary>
    public SKPoint Meets(Pen pen, float x, float z) => pen.At(x, (Y0 + Y1) / 2 + Half * MathF.Max(0, 1 - (z - Top) / Rise), z);

    /// <summary>How far along the ridge, and down from it, the roof is that is seen at a point of the picture.</summary>
    public (float Along, float Down) Under(SKPoint seen)
    {
        float aside = (seen.X - Stage.Origin.X) / View.Across,
            middle = AlongX ? Y0 + Y1 : X0 + X1,
            below = (seen.Y + (Top + Rise) * View.Up) / View.Down,
            down = (below + (AlongX ? -aside : aside) - middle) / (2 * Half + Rise * View.Up / View.Down),
            across = middle / 2 + Half * down;
        return (AlongX ? across + aside - X0 : across - aside - Y0, down);
    }

    public (float X, float Y, float Z) At(float along, float down)
    {
        float half = Half * down,
            z = Top + Rise * (1 - down);
        return AlongX ? (X0 + along, (Y0 + Y1) / 2 + half, z) : ((X0 + X1) / 2 + half, Y0 + along, z);
    }
}

/// <summary>What happens on pitched roofs. Each scene needs a slope about three long.</summary>
static partial class RidgeScenes
{
    static readonly Scene[] Anytime =
        [Sweep, CatChoir, SausageThief, LongJohns, Postman, Anglers, Burglar, Sleepwalker, Weathercock],
        InSnow = [.. Anytime, Sledge, Shovellers, Snowman, Cocoa, StuckInChimney, Icicles, SkiJump],
        InSun = [.. Anytime, Tilers, KiteRescue, GullThief];

    /// <summary>One scene around the middle of the slope. False if there is none left, or nobody would see it.</summary>
    public static bool Any(Stage stage, RoofSlope roof, Dice dice)
    {
        float middle = roof.Length / 2;
        var (x, y, z) = roof.At(middle, .5f);
        var seen = stage.At(x, y, z + roof.Rise / 2);
        if (seen.X is < 20 or > Stage.Width - 20 || seen.Y is < 110 or > Stage.Height - 20)
            return false;
        var scene = Playbill.Next(stage, stage.Theme.Snow ? InSnow : InSun, dice);
        if (scene == null)
            return false;
        var story = Choose(stage, scene);
        if (story == scene)
            scene(stage, roof, middle, dice);
        else
            stage.Instead(() => scene(stage, roof, middle, dice), own => story(stage, roof, middle, own));
        var (ridgeX, ridgeY, ridge) = roof.At(middle + .3f, 0);
        stage.Offer(ridgeX, ridgeY, ridge, Surface.Roof);
        return true;
    }

    static void Person(Stage stage, RoofSlope roof, float along, float down, Dice dice, Act act, bool toLeft, float size = 1)
    {
        var (x, y, z) = roof.At(along, down);
        People.Add(stage, x, y, z, dice, act, size, toLeft: toLeft);
    }

    static Solid Player(Stage stage, RoofSlope roof, float along, float down, Dice dice, Role role, bool toLeft, float height = 2)
    {
        var (x, y, z) = roof.At(along, down);
        return Cast.Add(stage, x, y, z, dice, role, toLeft, halfWidth: 110, height);
    }

    static Solid Thing(Stage stage, RoofSlope roof, float along, float down, float height, float halfWidth, Action<Pen> draw, float shadow = 0)
    {
        var (x, y, z) = roof.At(along, down);
        return stage.Stand(x, y, z, .12f, height, halfWidth, shadow, draw);
    }

    /// <summary>Its shadow lies on the slope: an oval around a point of it, or the four corners of a piece of furniture.</summary>
    static void Shade(Solid thing, RoofSlope roof, float along, float down, float wide, float deep, int corners = 24) =>
        thing.ShadowBeneath = pen =>
            Shading.Beneath(
                pen,
                Polygon([
                    .. Enumerable
                        .Range(0, corners)
                        .Select(i => (i + .5f) * Turn.Full / corners)
                        .Select(angle => pen.At(roof, along + Turn.Cos(angle) * wide, down + Turn.Sin(angle) * deep)),
                ])
            );

    /// <summary>Something flat that lies on the slope, drawn from points along and down it.</summary>
    static void Flat(Stage stage, RoofSlope roof, float from, float to, Action<Pen, Func<float, float, SKPoint>> draw)
    {
        var (x0, y0, _) = roof.At(from, .05f);
        var (x1, y1, _) = roof.At(to, .95f);
        stage
            .Add(x0, y0, roof.Top - .1f, x1, y1, roof.Top, margin: 30, pen =>
                draw(pen, (along, down) => pen.At(roof, along, down))
            )
            .Widen(0, roof.Rise * View.Up, 0, 0);
    }

    static SKPoint At(this Pen pen, RoofSlope roof, float along, float down)
    {
        var (x, y, z) = roof.At(along, down);
        return pen.At(x, y, z + .03f);
    }

    /// <summary>Roofers' ladders hang from the ridge by two hooks. Below, they end in the skylight by which somebody came out.</summary>
    static void Ladder(Stage stage, RoofSlope roof, float along, float to) =>
        Flat(stage, roof, along - .2f, along + .2f, (pen, at) =>
        {
            float below = to - .12f,
                above = below - .2f,
                foot = below - .08f;
            var hatch = Polygon(at(along - .27f, above), at(along + .27f, above), at(along + .27f, below), at(along - .27f, below));
            pen.Flat(hatch, "#3a3450");
            pen.Stroke(hatch, pen.Theme.Cream, 4.4f, exact: true);
            foreach (float side in new[] { -.17f, .17f })
                pen.Limb("#c08a52", 4, at(along + side, -.02f), at(along + side, foot));
            for (float step = .06f; step < foot; step += .11f)
                pen.Limb("#d9a86a", 3, at(along - .17f, step), at(along + .17f, step));
        });

    /// <summary>Somebody who looks out of the skylight below such a ladder. What is below the frame is still in the attic.</summary>
    static void InHatch(Stage stage, RoofSlope roof, float along, float to, Dice dice, float size = 1)
    {
        float below = to - .12f;
        var (x, y, z) = roof.At(along, below - .04f);
        var person = People.Add(stage, x, y, z, dice, Act.Climb, size, toLeft: false);
        person.ShadowBeneath = null;
        var whole = person.Draw;
        person.Draw = pen =>
        {
            float toRight = pen.At(roof, 1, below).X > pen.At(roof, 0, below).X ? .27f : -.27f;
            SKPoint left = pen.At(roof, along - toRight, below),
                right = pen.At(roof, along + toRight, below);
            var outside = Polygon(left, right, Point(right.X + 60, right.Y - 200), Point(left.X - 60, left.Y - 200));
            pen.Inside(outside, () => pen.Moved(0, 46 * size, () => whole(pen)));
        };
    }

    /// <summary>Small lamps along the whole ridge, for whoever has something to do up there at night.</summary>
    static void Lights(Stage stage, RoofSlope roof)
    {
        const float end = .2f,
            apart = .42f,
            down = .035f;
        if (!stage.Theme.Night)
            return;
        int count = (int)((roof.Length - end * 2) / apart);
        float first = (roof.Length - count * apart) / 2;
        Flat(stage, roof, first, roof.Length - first, (pen, at) =>
        {
            for (int i = 0; i < count; i++)
            {
                SKPoint from = at(first + i * apart, down),
                    to = at(first + (i + 1) * apart, down),
                    lamp = Between(from, to, .5f);
                pen.Stroke(Trace($"M{from.X} {from.Y} Q{lamp.X} {lamp.Y + 9} {to.X} {to.Y}"), pen.Theme.Ink, 1.7f);
                pen.Oval(lamp.X, lamp.Y + 6, 4.4f, 5.2f, i % 2 == 0 ? "#ffe79a" : "#ffc46a", 1.4f, 0);
            }
            // Both ends are tied to a peg.
            foreach (float peg in new[] { first, first + count * apart })
            {
                var tied = at(peg, down);
                pen.Limb("#8a6a52", 3.6f, Point(tied.X, tied.Y + 8), Point(tied.X, tied.Y - 7));
                pen.Oval(tied.X, tied.Y, 4, 2.6f, pen.Theme.Ink, 0, 0);
            }
        });
        for (int i = 0; i < count; i++)
        {
            var (x, y, z) = roof.At(first + (i + .5f) * apart, down);
            stage.Lamp(x, y, z, i % 3 == 1 ? 190 : 34, "#ffc070", i % 3 == 1 ? .3f : .6f);
        }
    }

    /// <summary>It hangs from a crook, so that it stays upright on the slope.</summary>
    static void Lantern(Stage stage, RoofSlope roof, float along, float down)
    {
        if (!stage.Theme.Night)
            return;
        Thing(stage, roof, along, down, 1, 34, pen =>
        {
            pen.Flat(Ellipse(-8, 1, 13, 5), pen.Theme.ShadowColour.Fade(.35f));
            pen.Rod("M-12 2 V-48 Q-12 -58 -3 -58 Q5 -58 5 -50", "#6a5a62", 3);
            pen.Line("M0 -40 L5 -49 L10 -40", pen.Theme.Ink, 2);
            pen.Rect(-2, -40, 14, 19, "#ffdc7a", 3, 2, 0);
            pen.Line("M-3 -40 H13 M-3 -21 H13", "#4a4a5e", 3.4f);
            pen.Oval(-12, 1, 9, 5, pen.Theme.Snow ? pen.Theme.SnowColour : Hex("#8a6a52"), 1.8f, 2);
        });
        var (x, y, z) = roof.At(along, down);
        stage.Lamp(x, y, z + .45f, 210, "#ffc070", .5f);
    }

    static readonly Wardrobe Black = new([Garment.Coat], [Garment.Shirt], [Hat.None]) { Trousers = Hues("#3a3646") };

    static void Sweep(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Ladder(stage, roof, middle + .1f, .92f);
        Stack(stage, roof, middle + .75f);
        var sweep = new Role(new Pose(Point(6, 10), Point(20, -20)) { Turned = Turned.Half, Lean = 5 })
        {
            Dress = Black,
            Coat = Hex("#4a4558"),
            Woman = false,
            Before = (pen, _) =>
            {
                pen.Shape("M-12 -103 L-13 -128 H15 L13 -103 Z", "#3a3646", 2, 3);
                pen.Shape("M-20 -104 Q0 -96 22 -104 Q14 -110 0 -109 Q-14 -110 -20 -104 Z", "#3a3646", 2, 0);
                pen.Line("M-11 -109 Q0 -105 13 -109", "#d9434a", 3.4f);
                pen.Rod("M14 -74 Q30 -118 40 -150", "#a8734a", 2.6f);
                for (int i = 0; i < 12; i++)
                    pen.Line($"M42 -156 l{Turn.Cos(i * .5236f) * 17} {Turn.Sin(i * .5236f) * 17}", "#3a3646", 2.4f);
                pen.Oval(42, -156, 5, 5, "#6a6478", 1.5f, 0);
            },
        };
        Player(stage, roof, middle + .1f, .12f, dice, sweep, toLeft: false, height: 2.9f);
        InHatch(stage, roof, middle + .1f, .92f, dice, .72f);
        Lights(stage, roof);
    }

    /// <summary>A chimney on the ridge, for scenes that need one.</summary>
    static void Stack(Stage stage, RoofSlope roof, float along, bool free = true)
    {
        var (x, y, ridge) = roof.At(along, 0);
        float head = ridge + .7f;
        bool snow = stage.Theme.Snow;
        stage.Add(x - .3f, y - .3f, ridge - .3f, x + .3f, y + .3f, head + .12f, margin: 14, pen =>
        {
            Masonry(pen, roof, x - .24f, y - .24f, x + .24f, y + .24f, head, "#a85a48");
            pen.Box(x - .3f, y - .3f, head, x + .3f, y + .3f, head + .12f, snow ? pen.Theme.SnowColour : Hex("#d9b49a"));
            if (free)
                pen.OfferTop(pen.At(x + .12f, y + .12f, head + .12f), .64f);
        });
    }

    /// <summary>An upright box whose walls end where they meet the roof.</summary>
    internal static void Masonry(Pen pen, RoofSlope roof, float x0, float y0, float x1, float y1, float top, Tone colour, SKColor? lid = null)
    {
        // What is beyond a steep ridge is hidden by it.
        const float sight = 1.2f;
        float ridge = roof.Top + roof.Rise;
        SKPoint Foot(float x, float y)
        {
            float beyond = roof.AlongX ? (roof.Y0 + roof.Y1) / 2 - y : (roof.X0 + roof.X1) / 2 - x;
            return pen.At(x, y, beyond > 0 ? MathF.Max(roof.Height(x, y), ridge - beyond * sight) : roof.Height(x, y));
        }
        float ridgeX = roof.AlongX ? x1 : Math.Clamp((roof.X0 + roof.X1) / 2, x0, x1),
            ridgeY = roof.AlongX ? Math.Clamp((roof.Y0 + roof.Y1) / 2, y0, y1) : y1;
        SKPoint near = Foot(x1, y1);
        var left = Polygon(Foot(x0, y1), Foot(ridgeX, y1), near, pen.At(x1, y1, top), pen.At(x0, y1, top));
        var right = Polygon(near, Foot(x1, ridgeY), Foot(x1, y0), pen.At(x1, y0, top), pen.At(x1, y1, top));
        var above = Polygon(pen.At(x0, y0, top), pen.At(x1, y0, top), pen.At(x1, y1, top), pen.At(x0, y1, top));
        pen.Flat(left, colour);
        pen.Flat(right, pen.Darker(colour));
        pen.Flat(above, lid ?? pen.Lighter(colour, .35f));
        foreach (var side in new[] { left, right, above })
            pen.Stroke(side, pen.InkFor(colour), 2, exact: true);
    }

    /// <summary>A chimney, and on it something that has no business there.</summary>
    static void OnStack(Stage stage, RoofSlope roof, float along, float height, Action<Pen> draw)
    {
        Stack(stage, roof, along, free: false);
        var (x, y, ridge) = roof.At(along, 0);
        stage.Stand(x, y, ridge + .82f, .2f, height, halfWidth: 60, shadow: 0, draw);
    }

    static void SingingCat(Pen pen, SKColor fur, bool sings)
    {
        pen.Limb(fur, 4.4f, Point(-9, -3), Point(-20, -6), Point(-19, -19));
        pen.Shape("M-12 0 Q-15 -20 -2 -28 Q10 -24 11 0 Q0 4 -12 0 Z", fur, 1.9f, 4);
        pen.Shape("M-11 -31 L-11 -50 L-4 -44 H4 L11 -50 L12 -31 Q0 -20 -11 -31 Z", fur, 1.9f, 3);
        foreach (int side in new[] { -1, 1 })
            if (sings)
                pen.Line($"M{side * 5 - 2.4f} -37 q2.4 -3.4 4.8 0", pen.Theme.Ink, 1.6f);
            else
                pen.Flat(Ellipse(side * 5, -37, 1.8f, 2.3f), Hex("#e8d25a"));
        if (sings)
            pen.Oval(.4f, -30.5f, 3, 3.6f, "#b8434a", 1.3f, 0);
        pen.Line("M-12 -33 l-7 -1 M12 -33 l7 -1", pen.Lighter(fur, .6f), 1.2f);
    }

    /// <summary>Four voices, one conductor, and the first slipper is on its way.</summary>
    static void CatChoir(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var furs = Hues("#5a5468 #f1ece4 #d98a4a #8d8794 #6a4a44");
        int first = dice.Whole(0, 5);
        for (int i = 0; i < 4; i++)
        {
            var fur = furs[(first + i) % 5];
            Thing(stage, roof, middle - .8f + i * .44f, .02f, 1, 26, pen =>
                pen.Moved(0, 0, i == 3 ? .78f : 1, 0, false, () => SingingCat(pen, fur, true))
            );
        }
        Thing(stage, roof, middle + .1f, .42f, 1, 40, pen => pen.Moved(0, 0, 1, 0, true, () =>
            {
                SingingCat(pen, furs[(first + 4) % 5], false);
                pen.Limb(furs[(first + 4) % 5], 4.4f, Point(8, -20), Point(17, -24), Point(20, -34));
                pen.Line("M18 -32 L32 -52", pen.Theme.Cream, 2.6f);
            }));
        Thing(stage, roof, middle, .2f, 2.8f, 90, pen =>
        {
            Festivities.Note(pen, new(-54, -112));
            Festivities.Note(pen, new(-12, -128));
            Festivities.Note(pen, new(34, -96));
            pen.Moved(54, -70, 1, -28, false, () =>
            {
                pen.Shape("M-15 5 Q-17 -6 -4 -8 Q12 -4 16 2 Q16 7 8 7 H-10 Z", "#d9434a", 1.9f, 2);
                pen.Oval(-7, -3, 6, 3.4f, "#ffe3bf", 1.3f, 0);
            });
            pen.Line("M72 -66 q9 4 14 11 M66 -57 q7 4 10 10", SKColors.White.Fade(.8f), 2.2f);
        });
        stage.Dice.Aside(() => Woken(stage, roof, middle + (roof.AlongX ? 1.05f : -1.05f), .32f));
        Lights(stage, roof);
    }

    /// <summary>A neighbour in the roof window, who has one slipper left.</summary>
    static void Woken(Stage stage, RoofSlope roof, float along, float down)
    {
        const float half = .26f,
            deep = .13f;
        Flat(stage, roof, along - half, along + half, (pen, at) =>
        {
            var frame = Polygon(
                at(along - half, down - deep),
                at(along + half, down - deep),
                at(along + half, down + deep),
                at(along - half, down + deep)
            );
            pen.Fill(frame, "#4a3a48", 2, 0);
            pen.Stroke(frame, pen.Theme.Cream, 4.4f, exact: true);
        });
        Thing(stage, roof, along, down + deep * .5f, 1.3f, 44, pen => pen.Moved(0, 0, 1, 0, mirrored: true, () =>
            {
                pen.Shape("M-15 1 Q-17 -22 0 -24 Q17 -22 15 1 Q0 6 -15 1 Z", "#f6ead0", 2, 4);
                pen.Limb("#f6ead0", 8, Point(9, -18), Point(22, -26), Point(27, -40));
                pen.Oval(28, -44, 4.6f, 4.6f, "#f0bd93", 1.7f, 0);
                pen.Limb("#f6ead0", 8, Point(-10, -16), Point(-20, -6));
                pen.Oval(1, -35, 15, 14, "#f0bd93", 2, 3);
                pen.Limb("#5f8fc8", 9, Point(-8, -50), Point(-24, -58), Point(-32, -44));
                pen.Shape("M-14 -38 Q-14 -54 2 -54 Q17 -52 16 -40 Q2 -46 -14 -38 Z", "#5f8fc8", 2, 3);
                pen.Oval(-33, -40, 4.6f, 4.6f, SKColors.White, 1.6f, 0);
                pen.Line("M1 -40 l6 3 M14 -41 l-4 3", pen.Theme.Ink, 2);
                pen.Flat(Ellipse(5, -34, 1.9f, 2.2f), pen.Theme.Ink);
                pen.Flat(Ellipse(12, -34, 1.9f, 2.2f), pen.Theme.Ink);
                pen.Oval(9, -27, 3.4f, 2.8f, "#8a3a3a", 1.3f, 0);
            }));
    }

    /// <summary>The cat has the sausages, the cook has the ladle.</summary>
    static void SausageThief(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        int side = roof.AlongX ? 1 : -1;
        Thing(stage, roof, middle + .75f, .03f, .9f, 130, pen => pen.Moved(0, 0, 1, 0, side < 0, () =>
                {
                    for (int i = 0; i < 4; i++)
                    {
                        float x = -34 - i * 20,
                            y = -20 - i * 13 + i % 2 * 6;
                        pen.Limb("#b5503a", 7, Point(x, y), Point(x - 13, y - 4));
                    }
                    pen.Limb("#5a5468", 4.5f, Point(-14, -20), Point(-26, -30), Point(-24, -42));
                    foreach (var (hip, foot) in new[] { (-12f, -24f), (-8f, -14f), (12f, 25f), (9f, 17f) })
                        pen.Limb("#5a5468", 4.4f, Point(hip, -14), Point(foot, -2));
                    pen.Shape("M-18 -14 Q-16 -26 0 -23 Q14 -26 17 -17 Q14 -9 0 -10 Q-16 -7 -18 -14 Z", "#5a5468", 1.9f, 3);
                    pen.Shape("M10 -22 L11 -37 L17 -31 H23 L29 -36 L28 -21 Q19 -13 10 -22 Z", "#5a5468", 1.9f, 2);
                    pen.Flat(Ellipse(17, -25, 1.7f, 2.2f), Hex("#e8d25a"));
                    pen.Flat(Ellipse(24, -25, 1.7f, 2.2f), Hex("#e8d25a"));
                    pen.Limb("#b5503a", 6, Point(22, -17), Point(34, -13));
                }))
            .Widen(0, 30, 0, 0);
        var cook = new Role(
            new Pose(Point(24, 2), Point(-8, -22))
            {
                Turned = Turned.Side,
                NearFoot = Point(-17, -8),
                FarFoot = Point(14, 0),
                Lean = 15,
            }
        )
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Chef]),
            Behind = (pen, _) =>
            {
                pen.Rod("M8 -92 L-4 -122", "#9aa2b8", 3);
                pen.Oval(-6, -126, 9, 6, "#9aa2b8", 1.9f, 2);
            },
        };
        Player(stage, roof, middle - .95f, .05f, dice, cook, toLeft: side < 0, height: 2.4f);
        Lights(stage, roof);
    }

    /// <summary>Long underwear dries between two poles; in the frost it stands by itself.</summary>
    static void LongJohns(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var colours = Hues("#e2574f #fff6e6 #8fb8d8 #f2b53e");
        int first = dice.Whole(0, 4);
        var (x0, y0, z) = roof.At(middle - .95f, .03f);
        var (x1, y1, _) = roof.At(middle + .95f, .03f);
        stage.Add(x0, y0, z, x1, y1 + .02f, z + 1.7f, margin: 20, pen =>
        {
            SKPoint from = pen.At(x0, y0, z + 1.6f),
                to = pen.At(x1, y1, z + 1.6f);
            pen.Limb("#a87a50", 4.5f, pen.At(x0, y0, z - .1f), from);
            pen.Limb("#a87a50", 4.5f, pen.At(x1, y1, z - .1f), to);
            pen.Stroke(OpenLine(from, to), pen.Theme.Ink, 2);
            for (int i = 0; i < 3; i++)
            {
                var at = Between(from, to, .2f + i * .3f);
                var cloth = colours[(first + i) % 4];
                pen.Moved(at.X, at.Y, .92f + i % 2 * .1f, 0, false, () =>
                {
                    pen.Canvas.Skew(0, roof.AlongX ? .5f : -.5f);
                    pen.Shape("M-14 0 H14 L15 28 L19 62 H8 L1 32 L-6 62 H-17 L-14 28 Z", cloth, 2, 5);
                    pen.Line("M0 4 V22 M-16 56 H-7 M9 56 H18", pen.Darker(cloth), 1.9f);
                    foreach (float button in new[] { 7f, 14f })
                        pen.Oval(3, button, 1.7f, 1.7f, pen.Theme.Ink, 0, 0);
                });
            }
        });
        Person(stage, roof, middle + .2f, .4f, dice, Act.Basket, true);
        Lights(stage, roof);
    }

    /// <summary>Nobody opened, so the parcel takes the other way in.</summary>
    static void Postman(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Ladder(stage, roof, middle - .5f, .95f);
        Stack(stage, roof, middle + .65f);
        var blue = Hex("#3f5fa8");
        var postman = new Role(new Pose(Point(14, -3), Point(25, -9)) { Lean = 6 })
        {
            Dress = Black with { Trousers = [blue] },
            Coat = blue,
            Woman = false,
            Before = (pen, _) =>
            {
                pen.Shape("M-16 -95 Q-16 -112 0 -112 Q16 -112 17 -95 Z", blue, 1.9f, 3);
                pen.Shape("M4 -97 Q20 -99 29 -92 Q16 -90 5 -93 Z", "#2f3a5e", 1.8f, 0);
                pen.Line("M-15 -97 Q0 -93 16 -97", "#f2c14a", 3);
                pen.Line("M10 -72 Q0 -56 -14 -48", "#7a4a34", 3.4f);
                pen.Rect(-29, -52, 25, 21, "#a8683f", 3, 2, 3);
                pen.Line("M-29 -44 H-4", "#6a4030", 2);
                pen.Rect(-24, -60, 13, 10, "#fffaf0", 1, 1.5f, 0);
                pen.Rect(24, -98, 29, 22, "#d9a860", 2, 2, 4);
                pen.Line("M38 -98 V-76 M24 -87 H53", "#d9434a", 3);
            },
        };
        Player(stage, roof, middle + .05f, .1f, dice, postman, toLeft: !roof.AlongX);
        Lights(stage, roof);
    }

    /// <summary>One has caught a hat. The street has not noticed yet.</summary>
    static void Anglers(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        for (int i = 0; i < 2; i++)
        {
            string hat = dice.Pick("#f2d595", "#e2574f", "#4a9ab8");
            bool caught = i == 1;
            var angler = new Role(
                new Pose(Point(12, 14), Point(18, 10))
                {
                    // Their legs hang over the gutter.
                    Hip = 9,
                    NearFoot = Point(17, 25),
                    FarFoot = Point(22, 22),
                }
            )
            {
                Size = caught ? .78f : 1,
                // A board along the gutter.
                Behind = (pen, _) => pen.Shape("M42 -34 L-38 18 L-38 28 L42 -24 Z", "#e2b070", 2, 2),
                Before = (pen, _) =>
                {
                    pen.Rod("M10 -25 Q34 -51 62 -63", "#7a5030", 2.8f);
                    pen.Line($"M62 -63 Q66 -9 64 {(caught ? 95 : 34)}", SKColors.White.Fade(.9f), 1.5f);
                    if (!caught)
                    {
                        pen.Oval(64, 22, 5, 6.5f, "#fffaf0", 1.6f, 0);
                        pen.Flat(Trace("M59.6 21 Q59 15.6 64 15.6 Q69 15.6 68.4 21 Z"), "#e2343f");
                        pen.Line("M64 32 V42 Q64 49 58 48 Q54 46 56 42", "#5a6078", 2.8f);
                        pen.OfferHanging(new(62, 74), .56f);
                        return;
                    }
                    pen.Shape("M52 109 Q51 95 64 95 Q77 95 76 109 Z", hat, 1.9f, 3);
                    pen.Shape("M42 111 Q64 101 87 111 Q76 118 64 117 Q52 118 42 111 Z", hat, 1.9f, 2);
                },
            };
            Player(stage, roof, middle - .5f + i * .95f, roof.Edge - .03f, dice, angler, toLeft: roof.AlongX, height: 1.8f)
                .Widen(0, 0, 0, 120);
        }
        var (x, y, z) = roof.At(middle - .9f, .3f);
        Animals.Cat(stage, x, y, z, dice);
        Lights(stage, roof);
    }
}
