namespace Roamly.Illustration;

/// <summary>One way to sit on somebody's shoulders, and what the other one does meanwhile.</summary>
sealed record PiggybackRide(Pose Child, Pose Carrier)
{
    /// <summary>How far the child bends down. Then its head and arms are before the head of the other one.</summary>
    public float Down { get; init; }

    /// <summary>Does the child look where the two come from?</summary>
    public bool IsTurned { get; init; }

    static readonly Pose Holding = new(new(-12, 19), new(13, 19))
    {
        HoldsLegs = true,
        Arms = .8f,
        NearFoot = new(-12, -3),
        FarFoot = new(11, 0),
    };

    /// <summary>In the order in which they come in a place, so that neighbours differ.</summary>
    static readonly PiggybackRide[] All =
    [
        // Arms in the air.
        new(new(new(-27, -15), new(28, -17)) { Turned = Turned.Front, Arms = 1.25f, Mood = Mood.Laughing }, Holding),
        // Asleep on the other head.
        new(
            new(new(-12, 19), new(15, 17)) { Act = Act.Embrace, Mood = Mood.Sleepy, Nod = 38, Stretch = new(3, 5) },
            Holding with { Mood = Mood.Happy }
        )
        {
            Down = 9,
        },
        // With a flag.
        new(new(new(-5, 14), new(24, -14)) { Mood = Mood.Happy, Holds = Flag }, Holding),
        // Guess who!
        new(
            new(new(0, 28), new(15, 28)) { Act = Act.Embrace, Mood = Mood.Laughing, Nod = 8, Stretch = new(0, 1) },
            Holding with { Arms = 1, Near = new(-12, 19), Far = new(28, 6), Mood = Mood.Laughing }
        )
        {
            Down = 10,
        },
        // There it is!
        new(
            new(new(-5, 14), new(37, -9)) { Arms = 1.25f, Mood = Mood.Amazed },
            Holding with { Arms = 1, Near = new(-12, 19), Far = new(30, -4), Mood = Mood.Glancing }
        ),
        // Waves to somebody behind.
        new(new(new(-5, 14), new(27, -20)) { Arms = 1.25f, Mood = Mood.Happy }, Holding) { IsTurned = true },
        // Hands in hands.
        new(
            new(new(-30, 14), new(31, 14)) { Turned = Turned.Front, Mood = Mood.Happy },
            Holding with { HoldsLegs = false, Arms = 1.2f, Near = new(-23, -27), Far = new(24, -27), Mood = Mood.Happy }
        ),
        // Both are an aeroplane.
        new(
            new(new(-36, 0), new(36, -4)) { Turned = Turned.Front, Arms = 1.2f, Mood = Mood.Shouting, Lean = 5 },
            Holding with { HoldsLegs = false, Arms = 1, Near = new(-36, 6), Far = new(36, 0), Mood = Mood.Laughing }
        ),
        // Soap bubbles.
        new(new(new(-5, 14), new(21, -1)) { Mood = Mood.Amazed, Holds = Bubbles }, Holding with { Arms = 1, Near = new(-17, 29) }),
    ];

    /// <summary>The first ride in a place is left to chance, each further one is another.</summary>
    public static PiggybackRide Next(Stage stage, int chance)
    {
        stage.Rides = stage.Rides is { } last ? last + 1 : chance % All.Length;
        return All[stage.Rides.Value % All.Length];
    }

    /// <summary>A balloon or a windmill would be taken for what is searched.</summary>
    static void Flag(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        var cloth = grip.Dice.Pick(pen.Theme.Awnings);
        pen.Rod($"M{x - 2} {y + 8} L{x + 4} {y - 40}", "#c08a52", 2);
        pen.Shape($"M{x + 4} {y - 41} Q{x + 14} {y - 47} {x + 22} {y - 40} T{x + 37} {y - 34} Q{x + 22} {y - 22} {x + 2} {y - 17} Z", cloth, 2, 3);
        pen.Line($"M{x + 8} {y - 30} Q{x + 16} {y - 34} {x + 25} {y - 31}", pen.Lighter(cloth, .8f), 3.4f);
    }

    static void Bubbles(Pen pen, Grip grip)
    {
        var (x, y) = (grip.Far.X, grip.Far.Y);
        pen.Line($"M{x} {y + 4} V{y - 6} a4 4 0 1 1 .1 0", "#e8504a", 2.2f);
        foreach (var (right, up, size) in new[] { (13f, 14f, 5f), (22f, 27f, 7.4f), (8f, 33f, 4.4f), (19f, 45f, 6f) })
        {
            pen.Oval(x + right, y - up, size, size, Hex("#c4ecf6").Fade(.6f), 1.7f, 0);
            pen.Line($"M{x + right - size * .5f} {y - up - size * .1f} q.2 -{size * .4f} {size * .45f} -{size * .45f}", SKColors.White, 1.8f);
        }
    }

    /// <summary>The child, the other one, and the legs between them. The origin is where the feet are.</summary>
    public void Draw(Pen pen, Look child, Dice dice, Action<Pose> carrier)
    {
        var figure = new Figure(pen, child, Child, dice);
        // Above hat and hair of whoever carries it, or one sees two stacked heads.
        float x = IsTurned ? 1 : -1,
            y = Down - 71;
        pen.Moved(x, y, child.Size, 0, IsTurned, figure.Draw);
        carrier(Carrier with { Holds = (_, _) => Figure.LegsOverShoulders(pen, child) });
        if (Down > 0)
            pen.Moved(x, y, child.Size, 0, IsTurned, figure.DrawBentOver);
    }
}
