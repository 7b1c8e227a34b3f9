namespace Roamly.Illustration;

/// <summary>What people do up to their bellies in warm water.</summary>
static class IslandSea
{
    /// <summary>Somebody who stands or swims in the sea, unless it is night; of the rest one sees nothing.</summary>
    static void Wader(Stage stage, float x, float y, Dice dice, Role role, bool toLeft, float depth = 44)
    {
        int seed = dice.Seed();
        void Wade() =>
            stage
                .Stand(x, y, Vessel.Water, .2f, 1.5f, halfWidth: 62, shadow: 0, pen =>
                    Afloat.Wader(pen, new Dice(seed), role, toLeft, depth)
                )
                .IsPerson = true;
        if (stage.Theme.Night)
            stage.Instead(Wade, _ => { });
        else
            Wade();
    }

    static readonly Wardrobe Swimwear = new([Garment.Dress], [Garment.Shorts], [Hat.None]);
    static readonly Pose Reaching = Poses.HandsUp,
        Throwing = new(new(-14, 10), new(20, -22)) { Lean = 6, Nod = -6 },
        Seated = new(new(10, 14), new(16, 6)) { Nod = 3 },
        Serving = new(new(-8, 20), new(24, -25)) { Arms = 1.35f, Holds = Carried.Tray };

    /// <summary>Water polo with two buoys for a goal and a keeper who would rather sleep.</summary>
    public static void Polo(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.9f, 1.7f))
            return;
        for (int i = 0; i < 6; i++)
        {
            float angle = i * Turn.Full / 6 + .3f;
            var role = new Role(i % 2 == 0 ? Reaching : Throwing)
            {
                Bathing = true,
                Dress = Swimwear,
                Size = i == 4 ? .78f : 1,
                Before = Cap(i % 2),
            };
            Wader(
                stage,
                x + Turn.Cos(angle) * 1.45f,
                y + Turn.Sin(angle) * 1.3f,
                dice,
                role,
                Turn.Cos(angle) > Turn.Sin(angle),
                58
            );
        }
        stage.Stand(x, y, 0, .12f, .5f, halfWidth: 16, shadow: 0, pen =>
        {
            pen.Oval(0, -11, 11, 11, "#ffd75a", 2, 3);
            pen.Line("M-10 -12 Q0 -5 10 -12 M-3 -21 Q-8 -10 -2 -1", "#e2574f", 2.4f);
        });
    }

    static Action<Pen, Look> Cap(int team) =>
        (pen, _) =>
            pen.Shape("M-17 -88 Q-18 -108 0 -108 Q18 -108 17 -90 Q0 -97 -17 -88 Z", team == 0 ? "#2f78c4" : "#fffaf0", 1.9f, 3);

    /// <summary>A small wave around something square.</summary>
    static void Lapping(Pen pen, float x, float y, float half, float strength)
    {
        SKPoint left = pen.At(x - half, y + half, Vessel.Water),
            near = pen.At(x + half, y + half, Vessel.Water),
            right = pen.At(x + half, y - half, Vessel.Water);
        pen.Line($"M{left.X} {left.Y} Q{near.X} {2 * near.Y - left.Y} {right.X} {right.Y}", SKColors.White.Fade(strength), 4);
    }

    /// <summary>The best tables of the taverna. Whoever drops a fork meets it again tomorrow.</summary>
    public static void Taverna(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.2f, 1.1f))
            return;
        foreach (var (dx, dy, left) in new[] { (-.72f, 0f, false), (.1f, -.7f, true), (.75f, .05f, true) })
            Wader(stage, x + dx, y + dy, dice, new Role(Seated) { Bathing = true, Dress = Swimwear }, left, 56);
        var table = stage.Add(x - .38f, y - .38f, Vessel.Water, x + .38f, y + .38f, -.3f, margin: 16, pen =>
        {
            Lapping(pen, x, y, .38f, .95f);
            Lapping(pen, x, y, .56f, .5f);
            pen.Box(x - .3f, y - .3f, Vessel.Water, x + .3f, y + .3f, -.7f, "#8a6a50", 1.6f);
            pen.Box(x - .4f, y - .4f, -.75f, x + .4f, y + .4f, -.55f, "#fffdf8", 2);
            pen.OnFloor(x - .4f, y - .4f, -.55f, () =>
            {
                for (int i = 0; i < 4; i++)
                {
                    pen.Flat(Rounded(i * 12 + 2, 0, 6, 48, 0), Hex("#2f78c4").Fade(.6f));
                    pen.Flat(Rounded(0, i * 12 + 2, 48, 6, 0), Hex("#2f78c4").Fade(.6f));
                }
            });
            var dish = pen.At(x, y, -.54f);
            pen.Oval(dish.X, dish.Y, 20, 10, "#fffdf8", 1.9f, 0);
            pen.Shape($"M{dish.X - 13} {dish.Y} q10 -9 19 -2 l8 -4 v10 l-8 -3 q-10 7 -19 -1 Z", "#e2884a", 1.6f, 1.5f);
            pen.Rect(dish.X + 20, dish.Y - 20, 7, 17, "#a83a4a", 2, 1.5f, 1.5f);
        });
        if (stage.Theme.Night)
        {
            // The gulls have booked from ten o'clock.
            stage.Dice.Aside(() => stage.On(table, () => Animals.Gull(stage, x - .2f, y + .15f, -.55f, new Dice(2))));
            stage.Lamp(x, y, -.4f, 200, "#ffc070", .45f);
        }
        Wader(stage, x - .1f, y + .95f, dice, new Role(Serving) { Woman = false, Coat = SKColors.White }, false, 38);
    }
}
