namespace Roamly.Illustration;

/// <summary>What makes open snow look lived in: drifts, tracks, and small plain things that nobody tells a story about.</summary>
static class OpenSnow
{
    static readonly SKColor Dent = Hex("#a3b4e2"),
        Shade = Hex("#c9d6f4");

    enum Track
    {
        Hare,
        Boots,
        Bird,
        Fox,
    }

    /// <summary>Each track goes on in both directions until something stands in its way. All of this is only painted.</summary>
    public static void Spread(Stage stage, Dice dice, int tracks, int drifts, Func<float, float, bool> isOpen)
    {
        bool IsFree(SKPoint at, float reach)
        {
            var ground = Chart.Ground(at.X, at.Y);
            return stage.Plot.Free(ground.X - reach, ground.Y - reach, ground.X + reach, ground.Y + reach)
                && isOpen(ground.X, ground.Y);
        }
        SKPoint Somewhere() => new(dice.Between(0, Stage.Width), dice.Between(640, Stage.Height));

        var heaps = new List<(SKPoint At, float Wide, int Seed)>();
        for (int i = 0; i < drifts * 12 && heaps.Count < drifts; i++)
        {
            var at = Somewhere();
            float wide = dice.Between(70, 150);
            int seed = dice.Seed();
            if (
                IsFree(at, .7f)
                && IsFree(at + new SKSize(wide * .8f, 0), .2f)
                && IsFree(at - new SKSize(wide * .8f, 0), .2f)
                && !heaps.Exists(other => SKPoint.Distance(other.At, at) < 190)
            )
                heaps.Add((at, wide, seed));
        }

        var ways = new List<(Track Kind, SKPoint[] Steps)>();
        for (int i = 0; i < tracks * 12 && ways.Count < tracks; i++)
        {
            var start = Somewhere();
            float heading = dice.Between(0, Turn.Full),
                bend = dice.Between(-.07f, .07f);
            var kind = (Track)(ways.Count % 4);
            var steps = new List<SKPoint>();
            foreach (int way in new[] { -1, 1 })
            {
                var at = start;
                for (int step = 0; step < 18 && IsFree(at, .16f); step++)
                {
                    steps.Insert(way < 0 ? 0 : steps.Count, at);
                    float angle = heading + way * bend * step;
                    at += new SKSize(Turn.Cos(angle) * 30 * way, Turn.Sin(angle) * 20 * way);
                }
            }
            if (steps.Count > 9 && !ways.Exists(other => other.Steps.Any(there => SKPoint.Distance(there, start) < 150)))
                ways.Add((kind, [.. steps]));
        }

        stage.Ground(pen =>
        {
            foreach (var (at, wide, seed) in heaps)
                if (pen.Sees(at, 200))
                    pen.Moved(at.X, at.Y, 1, 0, seed % 2 == 0, () => Drift(pen, wide));
            foreach (var (kind, steps) in ways)
                for (int i = 1; i < steps.Length; i++)
                    if (pen.Sees(steps[i], 30))
                        Print(pen, kind, steps[i], steps[i] - steps[i - 1], i);
        });
    }

    static void Drift(Pen pen, float wide)
    {
        float high = wide * .2f;
        pen.Flat(
            Trace(
                $"M{-wide} {high * .4f} Q{-wide * .5f} {-high} {wide * .1f} {-high * .8f} Q{wide * .6f} {-high * .6f} {wide} {high * .5f} "
                    + $"Q{wide * .5f} {high * 1.5f} 0 {high * 1.3f} Q{-wide * .6f} {high * 1.2f} {-wide} {high * .4f} Z"
            ),
            Shade.Fade(.8f)
        );
        pen.Flat(
            Trace(
                $"M{-wide} {high * .4f} Q{-wide * .5f} {-high} {wide * .1f} {-high * .8f} Q{wide * .6f} {-high * .6f} {wide} {high * .5f} "
                    + $"Q{wide * .5f} {high * .1f} {wide * .1f} {high * .5f} Q{-wide * .4f} {high * .9f} {-wide} {high * .4f} Z"
            ),
            pen.Theme.SnowColour
        );
        pen.Line($"M{-wide * .7f} {high * .62f} Q{-wide * .3f} {high * .9f} {wide * .1f} {high * .5f} Q{wide * .4f} {high * .16f} {wide * .7f} {high * .3f}", Dent, 2.2f);
    }

    static void Print(Pen pen, Track kind, SKPoint at, SKPoint step, int number)
    {
        float turn = MathF.Atan2(step.Y / .655f, step.X) * 180 / MathF.PI;
        // On the ground, everything is flatter than it is wide.
        pen.Moved(at.X, at.Y, () =>
        {
            pen.Canvas.Scale(1, .655f);
            pen.Canvas.RotateDegrees(turn);
            switch (kind)
            {
                case Track.Hare when number % 2 == 0:
                    pen.Flat(Ellipse(9, -6, 7, 3.2f), Dent);
                    pen.Flat(Ellipse(9, 6, 7, 3.2f), Dent);
                    pen.Flat(Ellipse(-8, 0, 3.4f, 3), Dent);
                    pen.Flat(Ellipse(-18, 2, 3.4f, 3), Dent);
                    break;
                case Track.Boots:
                    float side = number % 2 == 0 ? 8 : -8;
                    pen.Flat(Ellipse(3, side, 8, 5), Dent);
                    pen.Flat(Ellipse(-8, side, 4, 4), Dent);
                    break;
                case Track.Bird:
                    pen.Line("M-6 0 H8 M0 0 L7 -7 M0 0 L7 7", Dent, 2.6f);
                    break;
                case Track.Fox:
                    pen.Flat(Ellipse(0, number % 2 == 0 ? 3 : -3, 5, 4.4f), Dent);
                    break;
            }
        });
    }

    /// <summary>Wind and birds on a roof, a log that holds the snow, and a place where it has slipped off.</summary>
    public static void OnRoof(Pen pen, float width, float length, SKColor tiles, int seed)
    {
        var dice = new Dice(seed);
        for (float y = length * .3f; y < length - 30; y += dice.Between(58, 84))
        {
            float reach = dice.Between(60, Math.Min(130, width * .3f)),
                x = dice.Between(reach + 10, Math.Max(reach + 12, width - reach - 10));
            pen.Flat(
                Trace($"M{x - reach} {y} Q{x - reach * .2f} {y + 20} {x + reach} {y + 3} Q{x} {y + 3} {x - reach} {y} Z"),
                Hex("#b9c8ee").Fade(.55f)
            );
        }
        if (width < 150 || length < 110)
            return;
        float from = dice.Between(.08f, .5f) * width,
            to = Math.Min(from + dice.Between(70, 120), width - 16),
            high = dice.Between(44, 66);
        var bare = Trace(
            $"M{from} -8 L{from + 5} {high * .5f} Q{from + 12} {high} {from + 30} {high * .86f} T{(from + to) / 2 + 8} {high * .9f} "
                + $"Q{to - 12} {high * .96f} {to - 8} {high * .5f} L{to} -8 Z"
        );
        pen.Flat(bare, tiles);
        pen.Inside(bare, () =>
        {
            for (int row = 0; row < high / 13; row++)
            for (float x = from - row % 2 * 6.5f; x < to; x += 13)
                pen.Line($"M{x} {row * 13 + 4} q6.5 -8 13 0", pen.Darker(tiles, 1.5f), 1.8f);
        });
        pen.Stroke(bare, Hex("#8f9cc8"), 2.4f);
        float along = dice.Between(.2f, .6f) * width;
        for (int i = 0; i < 9; i++)
        {
            float x = along + i * 15,
                y = length * .62f + i * 7 * (seed % 2 == 0 ? 1 : -1);
            if (x < width - 16 && y < length - 16)
                pen.Line($"M{x - 4} {y} h8 m-4 0 l4 -3.5 m-4 3.5 l4 3.5", Hex("#a3b2de"), 1.7f);
        }
    }

    /// <summary>The deer come down as soon as the toboggans are gone, and lately even before.</summary>
    public static void HayRack(Stage stage, float across, float down, Dice dice)
    {
        var clearing = new Tableau(stage, across, down, dice);
        int seed = dice.Seed();
        clearing.Ground(pen =>
        {
            var straw = new Dice(seed);
            for (int i = 0; i < 16; i++)
                pen.Line($"M{straw.Between(-80, 80)} {straw.Between(-6, 40)} l9 -3", Hex("#d9b050"), 2.6f);
        });
        clearing.Stand(0, 0, 1.9f, 62, .4f, pen =>
        {
            pen.Rod("M-40 2 V-66 M40 2 V-66", "#8a6248", 6);
            pen.Shape("M-42 -62 Q-20 -72 0 -66 Q24 -74 42 -62 L22 -22 Q0 -14 -22 -22 Z", "#ecc85c", 2.1f, 5);
            pen.OfferAmong(new(0, -30), .62f);
            pen.Line("M-30 -58 L-12 -24 M-10 -62 L0 -22 M12 -62 L10 -22 M32 -58 L18 -26", "#a8744a", 3.4f);
            pen.Line("M-26 -50 l8 10 M20 -54 l-5 12 M-2 -54 l5 10", "#c99a30", 2.2f);
            pen.Shape("M-58 -64 L0 -96 L58 -64 Z", "#8a5636", 2.1f, 3);
            pen.Shape("M-62 -66 Q-30 -92 0 -106 Q30 -92 62 -66 Q50 -60 40 -68 L0 -90 L-40 -68 Q-50 -60 -62 -66 Z", pen.Theme.SnowColour, 2.1f, 3);
        });
        foreach (var (aside, below, left) in new[] { (-72f, 12f, false), (76f, 4f, true) })
        {
            var at = clearing.At(aside, below);
            Animals.Deer(stage, at.X, at.Y, 0, dice, left);
        }
    }

    /// <summary>The dog has been waiting for half an hour for the other one to throw the stick back.</summary>
    public static void SnowDog(Stage stage, float across, float down, Dice dice)
    {
        var meadow = new Tableau(stage, across, down, dice);
        meadow.Stand(0, 0, 1.4f, 50, .35f, pen =>
        {
            pen.OfferAmong(new(-27, -3), .62f);
            pen.Oval(-24, -10, 10, 7, pen.Theme.SnowColour, 2, 2);
            pen.Shape("M-24 0 Q-34 -40 -8 -56 H14 Q24 -30 20 0 Q0 10 -24 0 Z", pen.Theme.SnowColour, 2.2f, 7);
            pen.Line("M6 -4 V-26 M-8 -4 Q-10 -16 -2 -22", Dent, 2.2f);
            pen.Oval(4, -66, 19, 17, pen.Theme.SnowColour, 2.2f, 5);
            pen.Oval(21, -60, 11, 8, pen.Theme.SnowColour, 2, 2);
            pen.Oval(30, -64, 4, 3.6f, pen.Theme.Ink, 0, 0);
            pen.Flat(Ellipse(11, -71, 2.3f, 2.8f), pen.Theme.Ink);
            pen.Shape("M-6 -80 Q-24 -76 -20 -52 Q-8 -50 -2 -70 Z", "#8a6248", 2, 2);
            pen.Shape("M-12 -52 Q4 -44 20 -50 L19 -42 Q4 -36 -13 -44 Z", "#d9434a", 1.8f, 0);
        });
        meadow.Person(-58, 22, Act.Cheer, size: .74f);
        meadow.Person(-112, 2, Act.Phone);
        var dog = meadow.At(82, 14);
        const int looksLeft = 3;
        Animals.Dog(stage, dog.X, dog.Y, 0, new Dice(looksLeft));
        meadow.Ground(pen => pen.Rod("M32 20 L56 14", "#8a6248", 4));
    }

    public static void Stump(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .25f, .6f, halfWidth: 34, shadow: .25f, pen =>
        {
            pen.Shape("M-19 -22 L-22 -4 L-30 2 Q0 12 29 2 L21 -4 L18 -22 Z", "#8a6248", 2.1f, 5);
            pen.Oval(0, -23, 19, 8, "#e0bc8c", 1.9f, 0);
            pen.Stroke(Ellipse(0, -23, 10, 4), Hex("#b58a5c"), 1.7f);
            // An axe is in its block with the blade, and its handle in the air.
            pen.Moved(12, -20, 1, -90, false, () => pen.OfferHanging(default));
            pen.Oval(11, -21, 9, 4.5f, pen.Theme.SnowColour, 1.7f, 1);
            pen.Shape("M-20 -24 Q-20 -36 -5 -35 Q10 -36 8 -26 Q0 -18 -20 -24 Z", pen.Theme.SnowColour, 1.9f, 3);
        });

    /// <summary>Somebody has shovelled for a while, and then it began to snow again.</summary>
    public static void Shovel(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .3f, 1.2f, halfWidth: 48, shadow: .3f, pen =>
        {
            pen.OfferAmong(new(-18, -4), .62f);
            pen.Rod("M10 -14 L22 -70", "#b5763f", 4);
            pen.Line("M15 -73 L30 -69", "#b5763f", 5);
            pen.Shape("M-2 -32 L22 -27 L16 0 L-8 -4 Z", "#d9434a", 2, 3);
            pen.Shape("M-42 4 Q-34 -18 -14 -20 Q2 -22 14 -10 Q34 -12 40 4 Q0 16 -42 4 Z", pen.Theme.SnowColour, 2.1f, 6);
        });

    public static void BirdTable(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .2f, 1.9f, halfWidth: 42, shadow: .2f, pen =>
        {
            pen.Rod("M0 2 V-52", "#8a6248", 5);
            pen.Rect(-26, -56, 52, 7, "#b5763f", 1, 2, 2);
            pen.Line("M-22 -56 V-98 M22 -56 V-98", "#8a6248", 4);
            pen.OfferAmong(new(1, -54), .5f);
            foreach (var (at, breast) in new[] { (-17f, "#e8743f"), (17f, "#f2c14a") })
            {
                pen.Oval(at, -63, 6.5f, 6, "#6a6f8c", 1.6f, 0);
                pen.Oval(at + 1, -61, 4, 4, breast, 0, 0);
                pen.Flat(Ellipse(at + 2, -66, 1.2f, 1.4f), pen.Theme.Ink);
            }
            pen.Shape("M-34 -94 L0 -116 L34 -94 Z", "#8a5636", 2, 3);
            pen.Shape("M-37 -95 L0 -123 L37 -95 Q30 -92 24 -98 L0 -112 L-24 -98 Q-30 -92 -37 -95 Z", pen.Theme.SnowColour, 2, 2);
        });

    /// <summary>A piece of fence, as high as the snow has left it.</summary>
    public static void Fence(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .4f, .8f, halfWidth: 84, shadow: 0, pen =>
        {
            pen.Flat(Trace("M-76 2 Q0 60 84 44 L92 52 Q0 74 -70 10 Z"), Shade.Fade(.7f));
            pen.OfferAmong(new(2, 14), .66f);
            pen.Rod("M-74 -22 L72 20 M-74 -8 L72 34", "#a8744a", 4.4f);
            for (int i = 0; i < 4; i++)
            {
                float at = -66 + i * 44,
                    down = -17 + i * 12.7f;
                pen.Rod($"M{at} {down + 18} V{down - 16}", "#8a6248", 7);
                pen.Oval(at, down - 19, 7.5f, 5, pen.Theme.SnowColour, 1.7f, 0);
            }
            // The next piece is still to be put up.
            pen.Rod("M-56 30 L14 50 M-46 24 L24 44 M-58 21 L12 41", "#a8744a", 4.4f);
        }).Widen(0, 0, 0, 60);
}
