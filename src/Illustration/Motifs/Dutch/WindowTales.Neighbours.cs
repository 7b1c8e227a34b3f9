namespace Roamly.Illustration;

/// <summary>What people in one window do with those in the next one.</summary>
static partial class WindowTales
{
    static void InWindow(Pen pen, int seed, Pose pose, bool toLeft, float aside = 0) =>
        pen.Moved(aside, 25, .72f, 0, toLeft, () => People.Draw(pen, new Dice(seed), pose));

    /// <summary>He bakes them, she turns them.</summary>
    public static void FryingPans(Stage stage, SKPoint one, SKPoint other)
    {
        if (Find(stage, one.X, one.Y) is not { } here || Find(stage, other.X, other.Y) is not { } there)
            return;
        var pose = new Pose(new(-6, 25), new(22, 4)) { Mood = Mood.Laughing, Nod = -8 };
        here.Paint(stage, 30, 110, pen =>
        {
            Open(pen, here, () => InWindow(pen, 41, pose, toLeft: false, aside: -4));
            pen.Moved(12, -26, .62f, -14, false, () => Pan(pen, null));
            pen.Line("M30 -46 Q32 -62 41 -70", SKColors.White.Fade(.9f), 2.6f);
            pen.Oval(52, -76, 14, 6, "#fffaf0", 2, 2);
            pen.Oval(53, -79, 6, 3.6f, "#f2b53e", 1.6f, 0);
        });
        there.Paint(stage, 40, 90, pen =>
        {
            Open(pen, there, () => InWindow(pen, 44, pose, toLeft: true, aside: 4));
            pen.Moved(-11, -22, 1, 0, true, () => Pan(pen, () => pen.OfferAmong(new(26, 5), .56f)));
        });
    }

    static void Pan(Pen pen, Action? inside)
    {
        pen.Rod("M-9 4 L8 0", "#5a4a52", 4);
        pen.Oval(26, -2, 21, 6, "#6a6a80", 2, 0);
        inside?.Invoke();
        pen.Shape("M5 -2 Q26 9 47 -2 Q44 9 36 10 H16 Q8 9 5 -2 Z", "#4a4a5e", 1.9f, 3);
    }

    /// <summary>She waters her flowers every morning. He has bought a cap, a brush and a duck.</summary>
    public static void Shower(Stage stage, SKPoint above, SKPoint below)
    {
        if (Find(stage, above.X, above.Y) is not { } balcony || Find(stage, below.X, below.Y) is not { } bath)
            return;
        bath.Paint(stage, 40, 90, pen =>
        {
            Open(pen, bath, () =>
                pen.Moved(0, 26, .72f, 0, false, () =>
                    Cast.Draw(pen, new Dice(7), new Role(new(new(-16, -22), new(14, 14)) { Arms = 1.3f, Nod = -8, Mood = Mood.Happy }) { Bathing = true, Woman = false, Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.None]) })
                )
            );
            pen.Shape("M-10 -45 Q-12 -62 3 -62 Q17 -61 15 -45 Q2 -50 -10 -45 Z", "#f48fb4", 2, 3);
            foreach (var (x, y, size) in new[] { (-14f, -3f, 6f), (-4f, -6f, 7f), (7f, -4f, 6f), (16f, -2f, 5f), (-8f, 2f, 5f), (12f, -14f, 4f), (2f, 3f, 5f) })
                pen.Oval(x, y, size, size, SKColors.White, 1.4f, 1);
        });
        balcony.Paint(stage, 70, 80, pen =>
        {
            Open(pen, balcony, () => InWindow(pen, 23, new(new(4, 22), new(20, 8)) { Lean = 8, Nod = 10, Mood = Mood.Happy }, toLeft: false, aside: -5));
            foreach (var (x, end) in new[] { (24f, 42f), (28f, 50f), (32f, 44f), (36f, 52f) })
                pen.Line($"M{x} -16 Q{x - 4} 4 {x - 18} {end}", Hex("#d6f4fa"), 2.4f);
            pen.Rod("M16 -22 L30 -24", "#a83a42", 3);
            pen.Oval(31, -23, 4, 6, "#d8504a", 1.7f, 0);
            pen.Rect(3, -31, 17, 16, "#d8504a", 3, 1.9f, 3);
        });
    }

    /// <summary>It only wants to know how this sounds. He has known that cat for years.</summary>
    public static void CatAndNet(Stage stage, SKPoint cat, SKPoint net)
    {
        if (Find(stage, cat.X, cat.Y) is not { } sill || Find(stage, net.X, net.Y) is not { } neighbour)
            return;
        neighbour.Paint(stage, 50, 90, pen =>
        {
            Open(pen, neighbour, () => InWindow(pen, 52, new(new(12, 12), new(22, 12)) { Lean = 8, Mood = Mood.Amazed }, toLeft: true, aside: 3));
            pen.Rod("M-8 -16 L-24 6", "#a8734a", 3);
            pen.Shape("M-55 8 Q-52 38 -37 37 Q-25 34 -23 8 Z", Hex("#fffaf0").Fade(.85f), 1.7f, 2);
            pen.Stroke(Ellipse(-39, 8, 17, 5), "#d8434a", 3.2f, exact: true);
        });
        sill.Paint(stage, 30, 90, pen =>
        {
            var fur = Hex("#6a6478");
            Open(pen, sill, () => { });
            pen.Rect(-26, -3, 66, 7, "#b5763f", 1, 1.9f, 2);
            pen.OfferAmong(new(27, -2), .56f);
            pen.Limb(fur, 5, Point(-14, -6), Point(-26, 6), Point(-20, 22));
            pen.Shape("M-18 -3 Q-20 -26 -6 -31 Q6 -26 6 -3 Z", fur, 2, 4);
            pen.Limb(fur, 5.4f, Point(2, -18), Point(12, -24), Point(21, -18));
            pen.Shape("M-16 -32 L-16 -51 L-9 -45 H-1 L7 -50 L7 -32 Q-4 -21 -16 -32 Z", fur, 2, 3);
            pen.Flat(Ellipse(-7, -37, 2, 2.6f), Hex("#f2d85a"));
            pen.Flat(Ellipse(2, -37, 2, 2.6f), Hex("#f2d85a"));
        });
    }

    /// <summary>The lease said: one small animal. It was small then.</summary>
    public static void Giraffe(Stage stage, SKPoint window)
    {
        if (Find(stage, window.X, window.Y) is not { } pane)
            return;
        pane.Paint(stage, 30, 130, pen =>
        {
            Open(pen, pane, () => { });
            SKColor hide = Hex("#f4d28c");
            BigGame.Coat(pen, new Dice(4), Trace("M-12 3 Q2 -28 -32 -30 L-28 -52 Q28 -62 13 3 Z"), hide);
            pen.Moved(-35, -39, .84f, -34, true, () => BigGame.GiraffeHead(pen, hide));
        });
    }

    /// <summary>They wanted a flat with a bath. Now the bath moves out, and he is not finished.</summary>
    public static void MovingBath(Stage stage, SKPoint tub, SKPoint beam)
    {
        if (Find(stage, tub.X, tub.Y, snaps: false) is not { } wall)
            return;
        SKPoint up = beam - tub;
        wall.Paint(stage, 40, -up.Y, pen => pen.Flat(Ellipse(20, -10, 54, 20), pen.Theme.Ink.Fade(.2f)), pen => pen.Moved(tub.X, tub.Y, () =>
            {
                pen.Line($"M{up.X} {up.Y} L0 -124 L-48 -30 M0 -124 L48 -30", pen.Theme.Ink, 5);
                pen.Line($"M{up.X} {up.Y} L0 -124 L-48 -30 M0 -124 L48 -30", "#f2e2c0", 2.6f);
                pen.Oval(0, -32, 50, 13, "#8fd0e0", 2, 0);
                pen.Inside(Rounded(-60, -160, 120, 136, 0), () => pen.Moved(-14, 22, () =>
                    Cast.Draw(pen, new Dice(12), new Role(new(new(-14, 6), new(24, -22)) { Arms = 1.3f, Mood = Mood.Amazed }) { Bathing = true, Woman = false, Dress = new([Garment.Shirt], [Garment.Shirt], [Hat.None]) })
                ));
                pen.OfferAmong(new(27, -25), .58f);
                foreach (var (x, y, size) in new[] { (-40f, -33f, 9f), (-28f, -29f, 10f), (-10f, -27f, 9f), (8f, -26f, 9f), (26f, -27f, 8f), (40f, -32f, 8f), (-34f, -42f, 7f) })
                    pen.Oval(x, y, size, size * .85f, SKColors.White, 1.5f, 2);
                pen.Shape("M-54 -34 Q-30 -18 0 -18 Q30 -18 54 -34 Q52 4 30 6 H-30 Q-52 4 -54 -34 Z", "#fffaf0", 2.3f, 8);
                pen.Line("M-30 8 l-6 9 M30 8 l6 9", "#f2b53e", 6);
            }));
    }

    /// <summary>First tidy up your room, then you may go out. All windows of the house are hers.</summary>
    public static void Escape(Stage stage, SKPoint room, SKPoint mother)
    {
        if (Find(stage, room.X, room.Y) is not { } above || Find(stage, mother.X, mother.Y) is not { } below)
            return;
        below.Paint(stage, 30, 90, pen =>
            Open(pen, below, () => InWindow(pen, 61, new(new(6, 12), new(14, 14)) { Nod = -14, Mood = Mood.Cross }, toLeft: false, aside: -3))
        );
        above.Paint(stage, 130, 80, pen =>
        {
            Open(pen, above, () =>
            {
                pen.Rod("M-14 0 V-34 M14 0 V-34 M-14 -26 H14", "#f2b53e", 4);
                pen.Oval(-14, -36, 4, 4, "#f2b53e", 1.6f, 0);
                pen.Oval(14, -36, 4, 4, "#f2b53e", 1.6f, 0);
            });
        }, pen =>
        {
            var (x, y, z) = above.Above(0, 0);
            var sill = stage.At(x, y, z);
            pen.Moved(sill.X, sill.Y, () =>
            {
                string[] sheets = ["#fffaf0", "#7fb2d8", "#fffaf0", "#f4a6b4", "#fffaf0"];
                // The first one is tied to the bed and lies over the sill.
                (float X, float Y, float Turn)[] knots = [(-4, -28, -9), (1, 1, 2), (0, 29, -2), (1, 57, 2), (0, 85, -3)];
                for (int i = 0; i < sheets.Length; i++)
                    pen.Moved(knots[i].X, knots[i].Y, 1, knots[i].Turn, false, () =>
                    {
                        pen.Shape("M-2 0 Q-8 13 -3 29 H3 Q8 15 2 0 Z", sheets[i], 1.8f, 3);
                        pen.Line("M0 7 Q-3 14 0 21", pen.Darker(Hex(sheets[i]), .7f), 1.4f);
                    });
                for (int i = 0; i < sheets.Length; i++)
                    pen.Moved(knots[i].X, knots[i].Y, () =>
                    {
                        pen.Shape("M-2 -1 L-10 5 L-4 9 Z M2 -1 L9 2 L7 8 Z", sheets[i], 1.6f, 0);
                        pen.Oval(0, 0, 5.4f, 4.6f, sheets[i], 1.8f, 2);
                    });
                pen.Moved(-14, 76, () => People.Draw(pen, new Dice(33), Act.Climb, .72f, coat: Hex("#e8743a")));
            });
        });
    }
}
