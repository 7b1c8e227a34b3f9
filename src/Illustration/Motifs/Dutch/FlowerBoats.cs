namespace Roamly.Illustration;

/// <summary>The flower market swims: no two boats are alike, and on each of them something happens.</summary>
static class FlowerBoats
{
    /// <summary>All of them lie in one canal, with the bow towards the viewer.</summary>
    const float Middle = 23.1f,
        Usual = 5.2f;

    static readonly SKColor Leaf = Hex("#5f9a4a");

    /// <summary>Other boats instead of those that lie there, from the farthest one to the nearest one.</summary>
    public static void Moor(Stage stage)
    {
        Instead(stage, -2, 60, Sneeze);
        LongBarge(stage, 26.4f, 32.2f);
        Instead(stage, 41.4f, 60, Hammock);
        Instead(stage, 47.4f, 60, Leak);
    }

    static Vessel Hull(float y, float length = Usual) => new(Middle, y, length, 1.9f, Facing.LowerLeft, .62f);

    static Solid? At(Stage stage, float y) =>
        stage.Solids.Find(solid => solid.Z0 == Vessel.Water && MathF.Abs(solid.X - Middle) < .01f && MathF.Abs(solid.Y - y) < .01f);

    /// <summary>Nothing can be put down on its deck any more: there is too much on it already.</summary>
    static void Clear(Stage stage, float y)
    {
        var seat = Hull(y).At(Usual * .4f, 0);
        Remnants.Refuse(stage, (stage.At(seat.X, seat.Y, Hull(y).Deck).X, stage.At(seat.X, seat.Y, Hull(y).Deck).Y));
    }

    static void Instead(Stage stage, float y, float higher, Action<Pen, Vessel> boat)
    {
        if (At(stage, y) is not { } solid)
            return;
        var hull = Hull(y);
        solid.Draw = pen => boat(pen, hull);
        solid.Widen(30, higher, 30, 20);
        Clear(stage, y);
    }

    /// <summary>Buckets in rows across the deck, from one place along the boat to another.</summary>
    static void Flowers(Pen pen, Vessel hull, Dice grain, float first, float last, Func<int, SKColor?> colour, float step = .4f, bool hasRoom = true)
    {
        int rows = (int)((last - first) / step) + 1;
        var buckets =
            from row in Enumerable.Range(0, rows)
            from across in new[] { -.57f, -.19f, .19f, .57f }
            let at = hull.At(first + row * step, across)
            orderby at.X + at.Y
            select (At: at, Row: row);
        int number = 0;
        foreach (var (at, row) in buckets)
        {
            var foot = pen.At(at.X, at.Y, hull.Deck);
            if (++number == 9 && hasRoom)
                pen.OfferAmong(new(foot.X, foot.Y - 18), .68f);
            if (colour(row) is { } petals)
                CanalLife.Bucket(pen, grain, foot, petals);
            else
                Stalks(pen, foot);
        }
    }

    /// <summary>There were flowers on them.</summary>
    static void Stalks(Pen pen, SKPoint at)
    {
        pen.Line($"M{at.X - 5} {at.Y - 13} l-3 -11 M{at.X} {at.Y - 13} l1 -14 M{at.X + 5} {at.Y - 13} l4 -10", pen.InkFor(Leaf), 4);
        pen.Line($"M{at.X - 5} {at.Y - 13} l-3 -11 M{at.X} {at.Y - 13} l1 -14 M{at.X + 5} {at.Y - 13} l4 -10", Leaf, 2.2f);
        pen.Shape($"M{at.X - 9} {at.Y - 14} h18 l-3 14 h-12 Z", "#a9b6c0", 1.7f, 2);
    }

    /// <summary>Strips of cloth between two lines, without a gap, and one outline around them.</summary>
    static void Cloth(Pen pen, Func<float, SKPoint> one, Func<float, SKPoint> other, int strips, SKColor cloth, float shade)
    {
        for (int i = 0; i < strips; i++)
            pen.Flat(
                Polygon(one((float)i / strips), one((i + 1f) / strips), other((i + 1f) / strips), other((float)i / strips)),
                pen.Darker(i % 2 == 0 ? cloth : pen.Theme.Cream, shade)
            );
        for (int i = 1; i < strips; i++)
            pen.Stroke(OpenLine(one((float)i / strips), other((float)i / strips)), pen.InkFor(cloth), 1.3f, exact: true);
        pen.Outline(Polygon(one(0), one(1), other(1), other(0)), cloth, 2.1f);
    }

    /// <summary>He sells flowers, and cannot stand them.</summary>
    static void Sneeze(Pen pen, Vessel hull)
    {
        SKColor paint = Hex("#3f7f6c"),
            cloth = Hex("#f2b53e");
        const float from = -2.1f,
            to = -.15f,
            half = .82f;
        float low = hull.Deck + 2,
            high = hull.Deck + 3.1f;
        hull.Draw(pen, paint, pen.Lighter(paint, .6f));
        var grain = new Dice(31);
        Flowers(pen, hull, grain, -1.75f, -.2f, row => TulipFields.Colours[row / 2 % 2 == 0 ? 4 : 2]);
        foreach (float along in new[] { from + .1f, to - .1f })
        foreach (float across in new[] { -half + .1f, half - .1f })
            pen.Limb("#fff6e6", 4, hull.Point(pen, along, across, hull.Deck), hull.Point(pen, along, across, low));
        var tip = hull.Point(pen, (from + to) / 2, 0, high);
        SKPoint Corner(float along, float across) => hull.Point(pen, along, across, low);
        foreach (var (a, b, shade) in new[]
        {
            (Corner(from, half), Corner(from, -half), 1f),
            (Corner(from, -half), Corner(to, -half), .6f),
            (Corner(to, -half), Corner(to, half), 0f),
            (Corner(to, half), Corner(from, half), .8f),
        })
            Cloth(pen, share => Between(a, b, share), _ => tip, 6, cloth, shade);
        pen.Oval(tip.X, tip.Y - 4, 6, 6, "#d8434a", 1.9f, 2);
        Flowers(pen, hull, grain, .95f, 2, _ => null);
        var foot = hull.Point(pen, .5f, .1f, hull.Deck - .06f);
        pen.Moved(foot.X, foot.Y, () =>
            Cast.Draw(pen, new Dice(17), new(new(Point(13, -13), Point(17, -12)) { Turned = Turned.Side, Hip = 41, Lean = 30, Nod = -8, NearFoot = Point(-13, 0), FarFoot = Point(9, 0), Mood = Mood.Shouting })
            {
                Coat = Hex("#d8434a"),
                Woman = false,
                Plain = true,
                Dress = new([Garment.Apron], [Garment.Apron], [Hat.None]),
                Before = (_, _) => pen.Shape("M38 -78 L54 -84 L58 -70 L52 -58 L40 -62 Z", "#fffaf0", 1.8f, 3),
            }, toLeft: true)
        );
        // All that was in the buckets before him.
        pen.Line($"M{foot.X - 64} {foot.Y - 78} l-34 -2 M{foot.X - 62} {foot.Y - 64} l-46 8 M{foot.X - 60} {foot.Y - 52} l-34 18", SKColors.White.Fade(.9f), 3);
        for (int i = 0; i < 34; i++)
        {
            float far = grain.Between(.05f, 1),
                aside = grain.Between(-1, 1) * (12 + far * 44);
            pen.Moved(foot.X - 70 - far * 122, foot.Y - 66 + far * 40 + aside, 1, grain.Between(0, 180), false, () =>
                pen.Oval(0, 0, 6.4f, 4.2f, TulipFields.Colours[i % 4], 1.5f, 1)
            );
        }
    }

    /// <summary>The stall has closed for lunch. Somebody else has it now.</summary>
    static void Hammock(Pen pen, Vessel hull)
    {
        var paint = Hex("#b8653c");
        hull.Draw(pen, paint, pen.Lighter(paint, .6f));
        var grain = new Dice(32);
        SKPoint Mast(float along, float up) => hull.Point(pen, along, 0, hull.Deck + up);
        pen.Limb("#a8734a", 7, Mast(-2.05f, 0), Mast(-2.05f, 2.7f));
        Flowers(pen, hull, grain, -1.7f, .75f, row => row > 4 ? null : TulipFields.Colours[row < 3 ? 0 : 1]);
        SKPoint stern = Mast(-2.05f, 2),
            bow = Mast(.35f, 2);
        float wide = SKPoint.Distance(stern, bow);
        pen.Moved((stern.X + bow.X) / 2, (stern.Y + bow.Y) / 2, 1, -33, false, () => Sleeper(pen, wide / 2));
        pen.Limb("#a8734a", 7, Mast(.35f, 0), Mast(.35f, 2.7f));
        var feast = hull.Point(pen, 1.62f, .05f, hull.Deck - .06f);
        pen.Moved(feast.X, feast.Y, .98f, 0, false, () =>
        {
            TulipFields.DrawCow(pen, Hex("#8a5a40"), grazing: false, 1);
            pen.Line("M51 -60 q9 -1 13 -9", Leaf, 3);
            pen.Oval(65, -72, 5, 5.4f, TulipFields.Colours[1], 1.6f, 1);
        });
    }

    static void Sleeper(Pen pen, float half)
    {
        var cloth = Hex("#2f6fa8");
        pen.Line($"M{-half} 0 L{16 - half} 15 M{-half} 0 L{18 - half} 4 M{half} 0 L{half - 16} 15 M{half} 0 L{half - 18} 4", "#7a4f34", 3);
        // The far edge, the sleeper, and the near side.
        pen.Shape($"M{14 - half} 6 Q0 24 {half - 14} 6 L{half - 14} 18 Q0 52 {14 - half} 18 Z", pen.Darker(cloth), 2, 0);
        pen.Shape($"M{24 - half} 10 Q-20 4 22 12 L20 36 H-40 Z", "#f4ead6", 2, 4);
        foreach (float x in new[] { 20 - half, 31 - half })
            pen.Shape($"M{x} 18 Q{x - 8} -2 {x + 2} -8 Q{x + 11} -6 {x + 11} 16 Z", "#e3ad62", 1.9f, 2);
        pen.Oval(half - 36, 7, 14, 13, "#f0bd93", 2, 3);
        // The hat lies on his face.
        pen.Moved(half - 38, 3, 1, -8, false, () =>
        {
            pen.Oval(0, 0, 23, 7, "#f2d27a", 2, 2);
            pen.Shape("M-13 -1 Q-14 -17 0 -17 Q14 -17 13 -1 Q0 4 -13 -1 Z", "#f2d27a", 2, 3);
            pen.Line("M-13 -4 Q0 1 13 -4", "#d8434a", 3.6f);
        });
        using var side = Trace($"M{14 - half} 14 Q0 40 {half - 14} 14 Q{half - 30} 50 0 52 Q{30 - half} 50 {14 - half} 14 Z");
        pen.Fill(side, cloth, 0, 0);
        pen.Inside(side, () =>
        {
            for (float x = -half; x < half; x += 22)
                pen.Flat(Rounded(x, -10, 11, 80, 0), pen.Theme.Cream);
        });
        pen.Outline(side, cloth, 2.1f);
        // It hangs straight down, although the hammock is seen aslant.
        pen.Limb("#f0bd93", 7, Point(18, 24), Point(0, 54));
        pen.Oval(-2, 57, 4.6f, 4.6f, "#f0bd93", 1.6f, 1);
    }

    /// <summary>There is a hole in the boat. It saves her the watering.</summary>
    static void Leak(Pen pen, Vessel hull)
    {
        SKColor paint = Hex("#5a4a8a"),
            cloth = Hex("#e8743a"),
            water = Hex("#c4ecf2");
        const float from = -2.2f,
            to = -.25f,
            half = .8f;
        float low = hull.Deck + 1.75f;
        hull.Draw(pen, paint, pen.Lighter(paint, .6f));
        var grain = new Dice(33);
        foreach (float along in new[] { from + .1f, to - .08f })
            pen.Limb("#fff6e6", 4, hull.Point(pen, along, -half, hull.Deck), hull.Point(pen, along, -half, low));
        Flowers(pen, hull, grain, -1.9f, -.9f, _ => TulipFields.Colours[2]);
        foreach (float along in new[] { from + .1f, to - .08f })
            pen.Limb("#fff6e6", 4, hull.Point(pen, along, half, hull.Deck), hull.Point(pen, along, half, low));
        const int bends = 7;
        SKPoint On(float along, int bend) =>
            hull.Point(pen, along, -half * Turn.Cos(Turn.Full / 2 * bend / bends), low + .95f * Turn.Sin(Turn.Full / 2 * bend / bends));
        const int strips = 6;
        for (int bend = 0; bend < bends; bend++)
        for (int i = 0; i < strips; i++)
        {
            float a = from + (to - from) * i / strips,
                b = from + (to - from) * (i + 1) / strips;
            pen.Flat(
                Polygon(On(a, bend), On(b, bend), On(b, bend + 1), On(a, bend + 1)),
                pen.Darker(i % 2 == 0 ? cloth : pen.Theme.Cream, MathF.Max(0, (bend - 2) * .22f))
            );
        }
        const int crest = 2;
        foreach (var (along, first) in new[] { (from, crest), (to, 0) })
            pen.Stroke(OpenLine([.. Enumerable.Range(first, bends + 1 - first).Select(bend => On(along, bend))]), pen.InkFor(cloth), 2.2f);
        pen.Stroke(OpenLine(On(from, crest), On(to, crest)), pen.InkFor(cloth), 2.2f);
        pen.Stroke(OpenLine(On(from, bends), On(to, bends)), pen.InkFor(cloth), 2.2f);
        // Dry under its roof, with the feet in the wet.
        var seat = hull.Point(pen, -.1f, .05f, hull.Deck - .06f);
        pen.Moved(seat.X, seat.Y, () =>
        {
            pen.Rect(-17, -24, 26, 24, "#a8734a", 2, 2, 3);
            People.Draw(pen, new Dice(41), Act.SitRead, 1, toLeft: true, coat: Hex("#f0b23c"));
        });
        var hole = hull.Point(pen, 1.05f, 0, hull.Deck - .05f);
        pen.Flat(Ellipse(hole.X, hole.Y, 46, 22), water.Fade(.8f));
        Flowers(pen, hull, grain, .62f, .7f, _ => TulipFields.Colours[5]);
        pen.Moved(hole.X, hole.Y, () =>
        {
            foreach (var (width, colour) in new[] { (8f, pen.InkFor(water)), (5f, water) })
                pen.Line(
                    "M-3 0 Q-6 -96 -28 -104 Q-52 -106 -58 -50 M3 0 Q6 -96 28 -104 Q50 -106 56 -60 M0 0 Q-3 -112 -6 -116 Q-26 -128 -32 -40 M0 0 Q3 -112 8 -114 Q26 -122 30 -44",
                    colour,
                    width
                );
            pen.Line("M-2 -8 Q-3 -70 -12 -98 M3 -8 Q4 -70 14 -96", SKColors.White, 2);
        });
        Flowers(pen, hull, grain, 1.4f, 2.1f, row => TulipFields.Colours[row == 0 ? 5 : 3]);
        foreach (var (x, y) in new[] { (-62f, -38f), (-50f, -26f), (60f, -46f), (50f, -32f), (-34f, -28f), (32f, -30f), (-70f, -54f), (66f, -62f) })
            pen.Oval(hole.X + x, hole.Y + y, 3, 4.6f, water, 1.3f, 0);
    }

    /// <summary>As long as a street, and steered by the smallest skipper of the town. Two moorings have room for it.</summary>
    static void LongBarge(Stage stage, float stern, float bow)
    {
        const float length = 9.7f;
        if (At(stage, stern) is not { } farther || At(stage, bow) is not { } nearer)
            return;
        var hull = Hull(29.9f, length);
        SKColor paint = Hex("#a83a48");
        SKColor? Stripe(float along, int row) => TulipFields.Colours[(int)(along + 9 + row * .36f) % 6];
        farther.Draw = pen =>
        {
            hull.Draw(pen, paint, pen.Lighter(paint, .6f));
            Flowers(pen, hull, new Dice(34), -3, -.4f, row => Stripe(-3, row), .36f);
            CanalOriginals.Skipper(pen, hull.Point(pen, -4, 0, hull.Deck - .06f), hull.Point(pen, -length * .5f, 0, Vessel.Water + .4f));
        };
        nearer.Draw = pen =>
        {
            Flowers(pen, hull, new Dice(35), -.12f, 1.4f, row => Stripe(-.12f, row), .36f, hasRoom: false);
            var room = hull.Point(pen, 1.6f, -.05f, hull.Deck);
            pen.OfferAmong(new(room.X, room.Y - 14), .68f);
            Flowers(pen, hull, new Dice(36), 1.72f, 2.5f, row => Stripe(1.68f, row), .36f, hasRoom: false);
            var foot = hull.Point(pen, 3.3f, 0, hull.Deck - .06f);
            pen.Moved(foot.X, foot.Y, () => CanalOriginals.Lookout(pen));
        };
        farther.Bounds = SKRect.Union(farther.Bounds, nearer.Bounds);
        farther.Widen(30, 60, 60, 30);
        nearer.Widen(30, 30, 30, 30);
        Clear(stage, stern);
        Clear(stage, bow);
        SmallestShop(stage, 23.9f);
    }

    /// <summary>Whoever begins with one tulip has a boat of the same size.</summary>
    static void SmallestShop(Stage stage, float y) =>
        stage.Dice.Aside(() =>
            stage.Stand(Middle, y, Vessel.Water, .4f, 1.9f, halfWidth: 56, shadow: 0, pen =>
            {
                Afloat.Ripples(pen, 42);
                pen.Oval(0, -21, 31, 11, "#7a4a34", 2, 0);
                pen.Moved(-6, -12, () => People.Draw(pen, new Dice(52), new Pose(Point(17, 10), Point(20, 8)) { Hip = 18, NearFoot = Point(12, 0), FarFoot = Point(10, 0), Mood = Mood.Proud }, .62f, coat: Hex("#3a6ea0")));
                pen.Line("M19 -44 V-62", Leaf, 3);
                pen.Shape("M11 -76 L16 -70 L19 -78 L23 -70 L28 -76 Q30 -60 20 -59 Q10 -60 11 -76 Z", "#e8434c", 1.7f, 1.5f);
                pen.Shape("M12 -46 H27 L24 -32 H15 Z", "#cf6f4c", 1.7f, 2);
                pen.Shape("M-32 -21 Q0 -6 32 -21 L26 4 Q0 12 -26 4 Z", "#c9965a", 2.2f, 5);
                pen.Line("M-30 -11 Q0 3 30 -11 M-27 0 Q0 11 27 0", "#6f7690", 2.8f);
            }).IsPerson = true
        );
}
