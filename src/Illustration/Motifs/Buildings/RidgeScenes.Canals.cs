namespace Roamly.Illustration;

/// <summary>What the people of the canals do on their steep roofs in spring. Each scene stands where somebody has put it.</summary>
static partial class RidgeScenes
{
    /// <summary>The chimney of this house, and where it is along the ridge.</summary>
    static (Solid Stack, float Along)? ChimneyOf(Stage stage, RoofSlope roof) =>
        stage.Solids.Find(solid => solid.Motif is nameof(Stack) or "Chimney" && solid.Host?.Slope == roof) is { } stack
            ? (stack, roof.AlongX ? stack.X - roof.X0 : stack.Y - roof.Y0)
            : null;

    /// <summary>Over the chimney, one after the other. He has lost count at the next one.</summary>
    public static void CountingCows(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        if (ChimneyOf(stage, roof) is not { } chimney)
            return;
        var black = Hex("#2f2f3a");
        Thing(stage, roof, chimney.Along + .95f, .03f, .9f, 46, pen => pen.OfferAmong(new(0, 2), .62f));
        Thing(stage, roof, chimney.Along, .02f, 3, 70, pen =>
        {
            pen.Line("M-44 -80 Q-38 -106 -26 -118 M-56 -88 Q-52 -104 -44 -116", SKColors.White.Fade(.9f), 2.8f);
            pen.Flat(Ellipse(40, -85, 24, 7), pen.Theme.ShadowColour.Fade(.3f));
            pen.Moved(4, -112, .66f, -12, false, () => TulipFields.DrawCow(pen, black, grazing: false));
        });
        Thing(stage, roof, chimney.Along - 1, .03f, .9f, 46, pen =>
            pen.Moved(0, 0, .66f, 0, false, () => TulipFields.DrawCow(pen, black, grazing: false, 1)), shadow: .2f);
        Thing(stage, roof, along, down, 1.2f, 46, pen =>
        {
            pen.Shape("M-27 -4 Q-32 -20 -14 -21 H15 Q32 -19 27 -3 Q20 6 0 5 Q-20 6 -27 -4 Z", "#fffaf0", 2, 4);
            pen.Limb("#7fb2d8", 8, Point(13, -6), Point(25, -12), Point(27, -29));
            pen.Line("M25 -32 l-3 -11 M29 -33 l2 -11", "#f0bd93", 3.6f);
            pen.Oval(27, -32, 4.6f, 4.6f, "#f0bd93", 1.6f, 0);
            pen.Oval(0, -25, 14, 13, "#f0bd93", 2, 3);
            pen.Line("M-8 -24 h6 M4 -24 h6 M-2 -17 q3 2 6 0", pen.Theme.Ink, 2);
            pen.Shape("M-14 -28 Q-13 -43 2 -42 Q15 -41 14 -29 Q0 -35 -14 -28 Z", "#d8434a", 2, 3);
            pen.Limb("#d8434a", 8, Point(-6, -39), Point(-20, -44), Point(-27, -28));
            pen.Oval(-27, -25, 4.6f, 4.6f, SKColors.White, 1.6f, 0);
        });
    }

    /// <summary>The chimney smoked. She has put it out.</summary>
    public static void FireBrigade(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        if (ChimneyOf(stage, roof) is not { } chimney)
            return;
        var (x, y, z) = roof.At(along, down);
        SKPoint foot = stage.At(x, y, z),
            pot = stage.At(chimney.Stack.X, chimney.Stack.Y, chimney.Stack.Z1) - foot;
        var spraying = new Pose(Point(18, 10), Point(25, 4)) { Turned = Turned.Side, Lean = -7, Mood = Mood.Cross };
        var role = new Role(spraying)
        {
            Dress = new([Garment.Dress], [Garment.Shirt], [Hat.Kerchief]),
            Coat = Hex("#c86a9a"),
            Woman = true,
            Before = (pen, _) =>
            {
                float far = MathF.Abs(pot.X);
                foreach (float apart in new[] { -5f, 0, 5 })
                    pen.Line($"M43 -76 Q{far * .74f} {-124 + apart} {far + apart} {pot.Y - 2}", Hex("#d6f4fa"), 3.4f);
                pen.Rod("M20 -66 L40 -75", "#f2b53e", 5);
                pen.Rod("M20 -66 Q4 -50 -4 -26 Q-16 0 -40 8", "#3a3646", 3);
            },
        };
        Player(stage, roof, along, down, dice, role, toLeft: pot.X < 0, height: 2.4f).Widen(60, 10, 60, 10);
        stage.On(chimney.Stack, () =>
            stage.Stand(chimney.Stack.X, chimney.Stack.Y, chimney.Stack.Z1, .2f, 1.4f, 50, 0, pen =>
            {
                var steam = new[] { (-4f, 9f, 9f), (-13f, 22f, 11f), (3f, 25f, 12f), (-20f, 38f, 12f), (-5f, 42f, 14f), (-30f, 60f, 8f) };
                foreach (var (aside, up, wide) in steam)
                    pen.Oval(aside, -up, wide, wide, "#efeaf4", 2, 0);
                foreach (var (aside, up, wide) in steam)
                    pen.Flat(Ellipse(aside, -up, wide - .6f, wide - .6f), SKColors.White);
                pen.Line("M10 -8 l9 -11 M16 -2 l13 -6 M2 -12 l1 -13", Hex("#d6f4fa"), 3);
            })
        );
        // The hose comes from a crate beside her.
        Thing(stage, roof, along - .5f, down + .2f, 1, 46, pen =>
        {
            pen.Shape("M-22 -12 L0 -22 L24 -10 L2 1 Z", "#e2b070", 2, 0);
            pen.Shape("M-22 -12 L2 1 V18 L-22 3 Z", "#c98f4e", 2, 0);
            pen.Shape("M24 -10 L2 1 V18 L24 12 Z", "#a8703c", 2, 0);
            pen.OfferTop(new(1, -6), .6f);
        });
    }

    /// <summary>Breakfast is ready when it jumps.</summary>
    public static void Toaster(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        if (ChimneyOf(stage, roof) is not { } chimney)
            return;
        var stack = chimney.Stack;
        stage.On(stack, () =>
            stage.Stand(stack.X, stack.Y, stack.Z1, .2f, 2.4f, 60, 0, pen =>
            {
                pen.Oval(0, -16, 27, 10, "#4a4a5e", 2, 0);
                pen.OfferAmong(new(0, -4), .62f);
                pen.Shape("M-27 -16 Q0 2 27 -16 L25 2 Q0 17 -25 2 Z", "#d4dcea", 2.1f, 6);
                pen.Rod("M26 -6 H33", "#d8434a", 5);
                pen.Line("M-22 -62 v-14 M20 -64 v-14", SKColors.White.Fade(.9f), 3);
                pen.Moved(2, -104, 1, -14, false, () =>
                {
                    pen.Shape("M-17 18 V-6 Q-24 -20 -10 -22 H10 Q24 -20 17 -6 V18 Z", "#c98f4e", 2.1f, 3);
                    pen.Shape("M-12 13 V-7 Q-16 -16 -8 -17 H8 Q16 -16 12 -7 V13 Z", "#f4d290", 0, 0);
                });
            })
        );
        var waiting = new Pose(Point(20, 8), Point(26, -6)) { Turned = Turned.Side, Nod = -12, Mood = Mood.Happy };
        var role = new Role(waiting)
        {
            Dress = new([Garment.Robe], [Garment.Robe], [Hat.None]),
            Coat = Hex("#5f8fc8"),
            Before = (pen, _) =>
            {
                pen.Oval(32, -66, 19, 6, "#fffaf0", 2, 2);
                pen.Line("M28 -82 l7 -22", "#d4dcea", 4.4f);
            },
        };
        Player(stage, roof, along, down, dice, role, toLeft: !roof.AlongX, height: 2.2f);
    }

    /// <summary>The highest mountain of the country, by its most difficult side.</summary>
    public static void Expedition(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        const float size = .78f;
        var coats = Hues("#d8434a #f2b53e #3f84b8");
        var climbing = new Pose(Point(17, -14), Point(24, -2))
        {
            Turned = Turned.Side,
            Arms = 1.15f,
            Lean = 12,
            NearFoot = Point(11, -13),
            FarFoot = Point(-7, 0),
            Hip = 40,
        };
        SKPoint Belt(int number)
        {
            var (x, y, z) = roof.At(along + number * .2f, down + number * .31f);
            return stage.At(x, y, z) + new SKSize(0, -40 * size);
        }
        for (int i = 0; i < 3; i++)
        {
            int number = i;
            var role = new Role(climbing with { Mood = number == 2 ? Mood.Amazed : Mood.Proud })
            {
                Size = size,
                Coat = coats[i],
                Plain = true,
                Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.Beanie]),
                Behind = (pen, _) =>
                {
                    pen.Rect(-22, -76, 22, 33, "#8a6a48", 6, 2, 4);
                    pen.Rect(-24, -84, 26, 10, "#5f9a6a", 5, 1.9f, 2);
                },
                Before = (pen, _) =>
                {
                    pen.Rod("M23 -82 L33 -106", "#a8734a", 3);
                    pen.Line("M25 -107 Q36 -112 45 -101", "#7f88a4", 4);
                },
            };
            Player(stage, roof, along + i * .2f, down + i * .31f, dice, role, toLeft: !roof.AlongX, height: 2);
            if (i == 0)
                continue;
            SKPoint to = Belt(i - 1) - Belt(i);
            Thing(stage, roof, along + i * .2f, down + i * .31f + .01f, 3, 90, pen =>
                pen.Line($"M0 {-40 * size} q{to.X * .5f + 34} {to.Y * .4f} {to.X} {to.Y}", "#fffaf0", 2.6f)
            );
        }
        Thing(stage, roof, along + .36f, .03f, 1.9f, 60, pen =>
        {
            foreach (var (aside, up, wide) in new[] { (-18f, -9f, 13f), (4f, 0f, 17f) })
                pen.Oval(aside, -up, wide, 11, "#b9b4c4", 2, 4);
            pen.OfferAmong(new(4, -8), .6f);
            pen.Rod("M-23 14 V-84", "#a8734a", 3);
            pen.Shape("M-25 -84 L-63 -72 L-25 -58 Z", "#f28a2e", 2, 3);
        });
    }

    /// <summary>The roof had a hole. She has mended socks all her life.</summary>
    public static void Mending(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        const float wide = .62f,
            high = .2f;
        Flat(stage, roof, along - wide, along + wide, (pen, at) =>
        {
            var patch = Polygon(
                at(along - wide, down - high),
                at(along + wide, down - high),
                at(along + wide, down + high),
                at(along - wide, down + high)
            );
            pen.Fill(patch, "#4f9ac0", 2.2f, 0);
            for (int i = 1; i < 5; i++)
            {
                float share = i * .4f - 1;
                pen.Stroke(OpenLine(at(along + share * wide, down - high), at(along + share * wide, down + high)), "#fff6e6", 4);
                pen.Stroke(OpenLine(at(along - wide, down + share * high), at(along + wide, down + share * high)), "#d8434a", 3);
            }
            for (int i = 0; i < 9; i++)
            for (int side = -1; side < 2; side += 2)
            {
                float share = i * .24f - .96f;
                pen.Stroke(OpenLine(at(along + share * wide, down + side * high * .82f), at(along + share * wide, down + side * high * 1.2f)), pen.Theme.Ink, 2.6f);
                pen.Stroke(OpenLine(at(along + side * wide * .9f, down + share * high), at(along + side * wide * 1.1f, down + share * high)), pen.Theme.Ink, 2.6f);
            }
        });
        var sewing = new Pose(Point(14, 14), Point(25, -20)) { Turned = Turned.Side, Arms = 1.2f, Nod = 6, Mood = Mood.Proud };
        var role = new Role(sewing)
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]),
            Coat = Hex("#8a5a9a"),
            Woman = true,
            Before = (pen, _) =>
            {
                pen.Line("M12 -104 Q26 -124 44 -98 Q66 -66 38 -30", pen.Theme.Ink, 2.4f);
                pen.Rod("M10 -106 L52 -86", "#d4dcea", 3.4f);
                pen.Oval(14, -104, 3, 1.8f, pen.Theme.Ink, 0, 0);
            },
        };
        Player(stage, roof, along + wide + .62f, down + .12f, dice, role, toLeft: roof.AlongX, height: 2.4f);
        Thing(stage, roof, along + wide + 1.2f, down + .16f, 1, 40, pen =>
        {
            pen.Shape("M-25 -15 Q-31 -46 -8 -43 Q6 -54 19 -42 Q32 -36 25 -15 Z", "#fff6e6", 2, 3);
            pen.Line("M-19 -22 Q-8 -44 14 -42 M-12 -18 Q0 -40 25 -32 M-22 -34 Q-4 -30 8 -48", "#d8cfe0", 2.2f);
            pen.OfferAmong(new(0, -14), .62f);
            pen.Shape("M-24 -17 Q0 -5 24 -17 L19 3 Q0 12 -19 3 Z", "#c98f4e", 2, 5);
            pen.Line("M-21 -7 Q0 4 21 -7", "#8a5a3c", 2);
        });
    }

    /// <summary>There are too few of them at night. He helps.</summary>
    public static void StarPainter(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        var paint = Hex("#ffe27a");
        Flat(stage, roof, along - .3f, along + 1.6f, (pen, at) =>
        {
            foreach (var (aside, below, size) in new[] { (.5f, -.2f, .2f), (1.05f, .12f, .26f), (.35f, .2f, .15f), (1.45f, -.22f, .16f), (.95f, -.34f, .12f) })
            {
                SKPoint Tip(int i)
                {
                    float angle = i * Turn.Full / 10,
                        reach = i % 2 == 0 ? size : size * .45f;
                    return at(along + aside + Turn.Sin(angle) * reach, down + below - Turn.Cos(angle) * reach * .44f);
                }
                pen.Flat(Polygon([.. Enumerable.Range(0, 10).Select(Tip)]), paint);
            }
        });
        var painter = new Role(new Pose(Point(-4, 24), Point(26, -4)) { Turned = Turned.Side, Mood = Mood.Proud })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Paper]),
            Before = (pen, _) =>
            {
                pen.Rod("M24 -76 L42 -82", "#a8734a", 3);
                pen.Shape("M40 -87 L52 -90 L53 -81 L42 -77 Z", paint, 1.7f, 0);
                pen.Line("M-13 -48 Q-4 -60 5 -48", "#7f88a4", 2.2f);
                pen.Shape("M-14 -48 H6 L4 -30 H-12 Z", "#a9b3c6", 1.9f, 2);
                pen.Line("M-13 -47 H5", paint, 4);
            },
        };
        Player(stage, roof, along - .35f, down + .08f, dice, painter, toLeft: !roof.AlongX);
    }

    /// <summary>The seventh hole is the hardest. It is also somebody's fireplace.</summary>
    public static void Golf(Stage stage, RoofSlope roof, float along, float down, Dice dice)
    {
        if (ChimneyOf(stage, roof) is not { } chimney)
            return;
        var stack = chimney.Stack;
        stage.On(stack, () =>
            stage.Stand(stack.X, stack.Y, stack.Z1, .2f, 2, 90, 0, pen =>
            {
                pen.Oval(0, 1, 13, 6, "#3a3646", 1.8f, 0);
                pen.Rod("M0 1 V-74", "#fffaf0", 2.6f);
                pen.Shape("M2 -74 L34 -63 L2 -51 Z", "#d8434a", 2, 3);
                pen.Line("M74 -66 Q56 -84 40 -86", SKColors.White.Fade(.9f), 2.6f);
                pen.Oval(30, -86, 6, 6, SKColors.White, 1.8f, 2);
            })
        );
        var swung = new Pose(Point(-14, -18), Point(-12, -22)) { Turned = Turned.Half, Arms = 1.3f, Lean = -4, Mood = Mood.Happy, NearFoot = Point(-9, 0), FarFoot = Point(10, 0) };
        var golfer = new Role(swung)
        {
            Dress = new([Garment.Vest], [Garment.Vest], [Hat.Cap]),
            Behind = (pen, _) =>
            {
                pen.Rod("M-14 -94 L-44 -128", "#a9b3c6", 2.6f);
                pen.Shape("M-42 -124 L-48 -132 L-56 -124 L-48 -118 Z", "#7f88a4", 1.8f, 0);
            },
        };
        Player(stage, roof, along, down, dice, golfer, toLeft: !roof.AlongX, height: 2.4f);
    }
}
