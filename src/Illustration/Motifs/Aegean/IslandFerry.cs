namespace Roamly.Illustration;

/// <summary>The ferry leaves when everybody is on board. That depends on the donkey.</summary>
static class IslandFerry
{
    const float Length = 8.2f,
        Half = 1.2f;

    /// <summary>Moored with its stern to a quay along x, the ramp down and the whole quay waiting.</summary>
    public static void Moor(Stage stage, float x, float quay, Dice dice)
    {
        float y = quay + .8f + Length / 2;
        var hull = new Vessel(x, y, Length, 3.2f, Facing.LowerLeft, 1.1f);
        stage.Plot.Mark(x - 1.9f, quay, x + 2.2f, y + Length / 2 + .5f);
        stage.Ground(pen => Ramp(pen, x, quay));
        int seed = dice.Seed();
        var ship = stage.Add(x - 1.6f, quay + .8f, Vessel.Water, x + 1.6f, y + Length / 2, 4.4f, margin: 40, pen =>
            Draw(pen, hull, new Dice(seed), x, y)
        );
        ship.Widen(40, 120, 60, 30);
        for (float along = -1.4f; along < 2; along += 1.1f)
            stage.Lamp(x + 1.4f, y + along, .8f, 190, "#ffc56a", .35f, ship);
        stage.On(ship, () =>
        {
            stage.Offer(x + .5f, y + 2.5f, hull.Deck - .05f, Surface.Boat, ship);
            stage.Offer(x - .5f, y + 3, hull.Deck - .05f, Surface.Boat, ship);
        });
        StubbornDonkey(stage, x, quay - .55f, dice);
        Queue(stage, x + 1.15f, quay - .75f, dice);
    }

    static void Ramp(Pen pen, float x, float quay)
    {
        pen.Fill(
            Polygon(
                pen.At(x - .85f, quay - .3f, .03f),
                pen.At(x + .85f, quay - .3f, .03f),
                pen.At(x + .85f, quay + 1.2f, .06f),
                pen.At(x - .85f, quay + 1.2f, .06f)
            ),
            "#8f9ab0",
            2.2f,
            0
        );
        for (float at = -.1f; at < 1; at += .22f)
            pen.Stroke(
                OpenLine(pen.At(x - .8f, quay + at, .04f), pen.At(x + .8f, quay + at, .04f)),
                "#f2c14a",
                3.4f,
                exact: true
            );
    }

    static void Draw(Pen pen, Vessel hull, Dice dice, float x, float y)
    {
        hull.Draw(pen, Hex("#2f78c4"), BlueDomes.White);
        float deck = hull.Deck - .1f,
            from = y - 1.7f,
            to = y + 1.9f,
            top = deck + 1.3f;
        foreach (
            var (dx, dy, act) in new[]
            {
                (-.7f, -3.1f, Act.Point),
                (.1f, -2.7f, Act.Wave),
                (.85f, -2.9f, Act.Watch),
            }
        )
            People.DrawAt(pen, x + dx, y + dy, deck, dice.Fork(), act, .95f, toLeft: false);
        // Nobody stands right behind the cabin: a head would lie on the upper deck. All others stay who they are.
        dice.Fork();
        pen.Box(x - Half, from, deck, x + Half, to, top, BlueDomes.White, 2.3f);
        pen.OnLeftWall(x - Half, to, top, () => Cabins(pen, 2 * Half * 60));
        pen.OnRightWall(x + Half, to, top, () => Cabins(pen, (to - from) * 60));
        pen.Box(x - Half - .22f, from - .2f, top, x + Half + .22f, to + .25f, top + .13f, "#f4b63e", 2, Hex("#e2bd8c"));
        float up = top + .13f;
        Rail(pen, x - Half - .15f, from - .1f, x - Half - .15f, to + .15f, up);
        Passengers(pen, dice, x - .8f, from + .95f, to - 1, up);
        Funnel(pen, pen.At(x - .1f, from + .8f, up));
        Bridge(pen, x, to - 1.15f, up);
        Passengers(pen, dice, x + .95f, from + .1f, to - .2f, up);
        Rail(pen, x + Half + .15f, from - .1f, x + Half + .15f, to + .15f, up);
        Rail(pen, x - Half - .15f, to + .15f, x + Half + .15f, to + .15f, up);
        foreach (float along in new[] { -1, .2f, 1.4f })
            Ring(pen, pen.At(x + Half + .17f, y + along, up + .2f));
        Hatch(pen, x - .32f, y + 2.45f, deck + .03f);
        hull.Sailor(pen, dice, Length * .275f, .12f, Act.Wave, true);
    }

    /// <summary>Doors that stand open, and windows with a ledge.</summary>
    static void Cabins(Pen pen, float width)
    {
        int count = (int)(width / 42);
        for (int i = 0; i < count; i++)
        {
            float at = width / count * (i + .5f);
            if (i % 3 == 1)
            {
                pen.Shape($"M{at - 14} 77 V30 Q{at} 12 {at + 14} 30 V77 Z", pen.Theme.Night ? "#ffcf7a" : "#4a5a80", 2, 0);
                pen.Rect(at + 14, 24, 9, 53, "#2f78c4", 1, 1.8f, 2);
                continue;
            }
            pen.Rect(at - 13, 20, 26, 26, pen.Theme.Night ? "#ffcf7a" : "#6fb0d0", 9, 2, 0);
            pen.Rect(at - 15, 45, 30, 6, "#f4b63e", 1, 1.6f, 0);
        }
    }

    static void Passengers(Pen pen, Dice dice, float x, float from, float to, float z)
    {
        for (float y = from; y < to; y += dice.Between(.5f, .85f))
            People.DrawAt(
                pen,
                x,
                y,
                z,
                dice.Fork(),
                dice.Pick(Act.Wave, Act.Point, Act.Watch, Act.Eat, Act.Talk, Act.Phone, Act.Lean),
                dice.Chance(.2f) ? .72f : .95f,
                toLeft: dice.Chance(.4f)
            );
    }

    static void Funnel(Pen pen, SKPoint foot) => pen.Moved(foot.X, foot.Y, () =>
        {
            pen.Shape("M-24 0 L-19 -98 H19 L24 0 Q0 12 -24 0 Z", BlueDomes.White, 2.4f, 10);
            pen.Shape("M-21.6 -48 L-20.3 -72 Q0 -64 20.3 -72 L21.6 -48 Q0 -39 -21.6 -48 Z", "#2f78c4", 2, 5);
            pen.Oval(0, -98, 19, 8, "#3f3a4c", 2, 0);
            for (int i = 0; i < 8; i++)
                pen.Mist(i * 12, -110 - i * 14, 15 + i * 6, 12 + i * 5, SKColors.White.Fade(.6f - i * .06f));
        });

    static void Bridge(Pen pen, float x, float y, float z)
    {
        pen.Box(x - .75f, y, z, x + .6f, y + .9f, z + 1.05f, BlueDomes.White, 2.2f);
        string glass = pen.Theme.Night ? "#ffcf7a" : "#6fb0d0";
        pen.OnLeftWall(x - .75f, y + .9f, z + 1.05f, () => pen.Rect(7, 10, 67, 24, glass, 3, 2, 0));
        pen.OnRightWall(x + .6f, y + .9f, z + 1.05f, () => pen.Rect(8, 10, 38, 24, glass, 3, 2, 0));
        pen.Box(x - .9f, y - .12f, z + 1.05f, x + .75f, y + 1.05f, z + 1.17f, "#2f78c4", 2);
        pen.OfferTop(pen.At(x + .1f, y + .65f, z + 1.17f), .8f);
    }

    static void Rail(Pen pen, float x0, float y0, float x1, float y1, float z)
    {
        const int posts = 7;
        SKPoint on(float share, float high) => pen.At(x0 + (x1 - x0) * share, y0 + (y1 - y0) * share, z + high);
        for (int i = 0; i <= posts; i++)
        {
            var post = OpenLine(on((float)i / posts, 0), on((float)i / posts, .45f));
            pen.Stroke(post, pen.Theme.Ink, 6, exact: true);
            pen.Stroke(post, "#fffaf0", 3.2f, exact: true);
        }
        foreach (float high in new[] { .24f, .45f })
        {
            pen.Stroke(OpenLine(on(0, high), on(1, high)), pen.Theme.Ink, 5, exact: true);
            pen.Stroke(OpenLine(on(0, high), on(1, high)), "#fffaf0", 3, exact: true);
        }
    }

    static void Ring(Pen pen, SKPoint at)
    {
        pen.Stroke(Ellipse(at.X, at.Y, 8, 10), pen.Theme.Ink, 7.4f, exact: true);
        pen.Stroke(Ellipse(at.X, at.Y, 8, 10), "#fffaf0", 4.6f, exact: true);
        pen.Line(
            $"M{at.X - 8} {at.Y - 3} v6 M{at.X + 8} {at.Y - 3} v6 M{at.X - 2} {at.Y - 10} h4 M{at.X - 2} {at.Y + 10} h4",
            "#e2574f",
            4.6f
        );
    }

    /// <summary>The hold is shut, and the ropes lie ready on its lid.</summary>
    static void Hatch(Pen pen, float x, float y, float z)
    {
        pen.Box(x - .45f, y - .3f, z, x + .3f, y + .3f, z + .14f, BlueDomes.White, 2, Hex("#d9a866"));
        var coil = pen.At(x - .08f, y, z + .14f);
        for (int i = 0; i < 4; i++)
            pen.Stroke(Ellipse(coil.X, coil.Y - i * 5, 19, 10), pen.Theme.Ink, 7.6f, exact: true);
        for (int i = 0; i < 4; i++)
        {
            pen.Stroke(Ellipse(coil.X, coil.Y - i * 5, 19, 10), pen.Theme.Ink, 6.4f, exact: true);
            pen.Stroke(Ellipse(coil.X, coil.Y - i * 5, 19, 10), "#f0cf8a", 4, exact: true);
        }
    }

    /// <summary>Everybody pulls, pushes and promises. It sits.</summary>
    static void StubbornDonkey(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1, y - 1.1f, x + 1, y + .6f);
        People.Add(stage, x + .02f, y - .72f, 0, dice, Act.Push, 1, toLeft: true);
        stage.Stand(x, y, 0, .3f, 1.8f, halfWidth: 74, shadow: .45f, Donkey);
        People.Add(stage, x + .12f, y + 1.3f, 0, dice, Act.Pull, 1, toLeft: false);
        People.Add(stage, x - .72f, y + .62f, 0, dice, Act.Flowers, .74f, toLeft: false);
    }

    static void Donkey(Pen pen)
    {
        var coat = Hex("#a89a94");
        // The rope runs to the hands of whoever pulls in front.
        pen.Line("M-26 -74 Q-46 -48 -55 -15 Q-60 4 -50 9", pen.Theme.Ink, 4.6f);
        pen.Line("M-26 -74 Q-46 -48 -55 -15 Q-60 4 -50 9", "#f2dca8", 2.4f);
        var shade = pen.Darker(coat, .7f);
        void Hoof(float x, float y) => pen.Oval(x, y, 6, 4, "#5a4a4c", 1.7f, 0);
        pen.Line("M40 -6 Q54 -8 56 4", pen.Darker(coat, 1.2f), 4.4f);
        pen.Limb(shade, 7, Point(-2, -36), Point(-20, -4));
        Hoof(-22, -1);
        pen.Shape("M-15 -40 L-18 -82 L4 -92 L20 -40 Q4 -24 -15 -40 Z", coat, 2.2f, 4);
        pen.Shape("M-16 -42 Q-2 -58 14 -50 Q42 -34 46 -6 Q44 6 24 5 Q4 2 -4 -16 Q-15 -26 -16 -42 Z", coat, 2.2f, 6);
        pen.Line("M6 -90 L20 -48", "#5a4a4c", 5);
        pen.Limb(coat, 8, Point(-4, -34), Point(-9, 2));
        Hoof(-11, 5);
        pen.Limb(coat, 8, Point(26, 0), Point(8, 3));
        Hoof(5, 6);
        pen.Oval(27, -12, 16, 15, coat, 2, 4);
        // The ears lie back, and the mouth is shut.
        pen.Shape("M-4 -88 L20 -100 L14 -88 L2 -80 Z", coat, 2, 3);
        pen.Shape("M4 -92 Q-4 -102 -16 -96 L-38 -84 Q-44 -72 -34 -68 L-14 -68 Q4 -72 4 -92 Z", coat, 2.2f, 4);
        pen.Shape("M-32 -86 L-39 -82 Q-44 -72 -34 -68 L-26 -69 Q-24 -80 -32 -86 Z", "#d8c8be", 1.7f, 0);
        pen.Line("M-40 -72 Q-35 -77 -28 -73", pen.Theme.Ink, 1.8f);
        pen.Flat(Ellipse(-37, -80, 1.4f, 1.9f), pen.Theme.Ink);
        pen.Line("M-18 -90 L-8 -87", pen.Theme.Ink, 2.6f);
        pen.Flat(Ellipse(-13, -84, 2.2f, 2.6f), pen.Theme.Ink);
        pen.Line("M-21 -93 L-20 -69", "#e2574f", 3.4f);
    }

    /// <summary>They have brought everything, except patience.</summary>
    static void Queue(Stage stage, float x, float y, Dice dice)
    {
        Action<float, float>[] waiting =
        [
            (px, py) => People.Add(stage, px, py, 0, dice, Act.Phone, 1, toLeft: true),
            (px, py) =>
                Cast.Add(
                    stage,
                    px,
                    py,
                    0,
                    dice,
                    new Role(Loaded) { Behind = Flamingo },
                    toLeft: true,
                    halfWidth: 70,
                    height: 2.6f
                ),
            (px, py) => People.Add(stage, px, py, 0, dice, Act.Point, 1, toLeft: true),
            (px, py) => People.Add(stage, px, py, 0, dice, Act.Bags, .74f, toLeft: true),
            (px, py) => Cast.Add(stage, px, py, 0, dice, new Role(Loaded) { Woman = true, Before = Hens }, toLeft: true),
            (px, py) => Animals.Goat(stage, px, py, 0, dice),
            (px, py) => People.Add(stage, px, py, 0, dice, Act.Box, 1, toLeft: true),
            (px, py) => People.Add(stage, px, py, 0, dice, Act.Bags, 1, toLeft: true),
            (px, py) => People.OnStool(stage, px, py, 0, dice, Act.SitEat, .74f, toLeft: true),
        ];
        for (int i = 0; i < waiting.Length; i++)
        {
            float px = x + i * .52f,
                py = y + i % 2 * .16f;
            stage.Plot.Mark(px - .3f, py - .3f, px + .3f, py + .3f);
            waiting[i](px, py);
        }
    }

    static readonly Pose Loaded = new(new(12, 14), new(16, 10)) { Lean = 7 };

    /// <summary>To swim with, and already blown up. It looks back at all who wait.</summary>
    static void Flamingo(Pen pen, Look look)
    {
        var pink = Hex("#f58ab0");
        pen.Oval(-24, -52, 21, 19, pink, 2.2f, 7);
        pen.Limb(pink, 11, Point(-26, -62), Point(-19, -84), Point(-31, -100), Point(-28, -118));
        pen.Oval(-31, -122, 12, 10.5f, pink, 2.1f, 4);
        pen.Shape("M-40 -129 Q-55 -127 -55 -110 Q-48 -113 -41 -116 Z", "#fff4ea", 1.9f, 0);
        pen.Shape("M-53 -121 Q-56 -116 -55 -110 Q-50 -112 -46 -114 Z", "#3a3448", 1.2f, 0);
        pen.Flat(Ellipse(-34, -124, 2.6f, 3), pen.Theme.Ink);
        pen.Line("M-34 -62 q8 -7 16 -3", "#ffd0e0", 3);
    }

    /// <summary>A basket with two passengers who travel at half price.</summary>
    static void Hens(Pen pen, Look look)
    {
        foreach (float x in new[] { 9f, 25f })
        {
            pen.Shape($"M{x - 8} -56 Q{x - 9} -70 {x} -72 Q{x + 9} -70 {x + 8} -56 Z", x < 10 ? "#fffaf0" : "#c9784a", 1.8f, 2);
            pen.Shape($"M{x - 3} -71 q1 -6 4 -3 q4 -2 3 4 Z", "#e0443f", 1.3f, 0);
            pen.Shape($"M{x + 7} -66 l7 2 l-7 3 Z", "#f2b13a", 1.3f, 0);
            pen.Flat(Ellipse(x + 3, -66, 1.5f, 1.8f), pen.Theme.Ink);
        }
        pen.Shape("M-5 -58 H39 L34 -36 H1 Z", "#c9935a", 2, 4);
        pen.Line("M-2 -51 H37 M0 -44 H35", "#8a5a34", 1.7f);
    }
}
