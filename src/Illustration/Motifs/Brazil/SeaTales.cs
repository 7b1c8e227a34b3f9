namespace Roamly.Illustration;

/// <summary>What is told about the bay. Most of it is true.</summary>
static class SeaTales
{
    internal static readonly Pose Fleeing = Poses.HandsUp,
        Lazy = new(Point(-14, 12), Point(18, 8)) { Turned = Turned.Half, Lean = -8 };

    internal static void Wader(Tableau sea, float aside, float below, Role role, bool left, float depth = 56)
    {
        int seed = sea.Dice.Seed();
        sea.Stand(aside, below, 1.5f, 62, 0, pen => Afloat.Wader(pen, new Dice(seed), role, left, depth)).IsPerson = true;
    }

    /// <summary>The fin is made of cardboard. Nobody waits to find out.</summary>
    public static void CardboardFin(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(210, 110);
        int child = dice.Seed();
        sea.Stand(-70, 14, 1.9f, 60, 0, pen =>
        {
            pen.Shape("M-24 -34 Q-16 -86 26 -102 Q12 -66 22 -34 Z", "#8f9ab4", 2.4f, 7);
            pen.Line("M-12 -58 h12 M-8 -50 l12 8 M8 -78 l-10 4", "#e8d9b4", 5);
            Afloat.Wader(pen, new Dice(child), Swimmer(Lazy) with { Size = .8f }, toLeft: false, depth: 48);
            pen.Line("M-66 -6 q10 -8 20 0 M-84 6 q12 -8 24 0", SKColors.White.Fade(.85f), 3);
        });
        foreach (var (aside, below, size) in new[] { (50f, -46f, 1f), (84f, 18f, .78f), (128f, -18f, 1f), (150f, 44f, 1f) })
        {
            Wader(sea, aside, below, Swimmer(Fleeing) with { Size = size }, left: false, depth: 50);
            sea.Stand(aside - 30, below + 4, .5f, 24, 0, pen =>
                pen.Line("M-10 -4 l-8 -14 M0 -6 l-2 -18 M8 -4 l8 -12", SKColors.White, 3.4f)
            );
        }
        sea.Stage.Offer(sea.At(-10, 66).X, sea.At(-10, 66).Y, 0, Surface.Water);
    }

    /// <summary>The letter asks whoever finds it for a corkscrew.</summary>
    public static void Bottle(Stage stage, float across, float down, Dice dice) =>
        new Tableau(stage, across, down, dice).Stand(0, 0, 1.4f, 60, 0, pen =>
        {
            const string glass = "#6cc08a";
            pen.Flat(Ellipse(6, 5, 38, 10), Hex("#14607f").Fade(.3f));
            pen.Moved(0, 4, 1, 14, false, () =>
            {
                pen.OfferAmong(new(0, -66), .6f);
                pen.Shape("M-21 0 V-36 Q-20 -48 -9 -54 V-74 H9 V-54 Q20 -48 21 -36 V0 Q0 10 -21 0 Z", glass, 2.3f, 6);
                pen.Rect(-11, -75, 22, 7, pen.Lighter(Hex(glass), .4f), 2, 1.9f, 0);
                pen.Shape("M-11 -36 Q0 -42 11 -36 V-6 Q0 -11 -11 -6 Z", "#fff6dc", 1.8f, 3);
                pen.Line("M-6 -29 q6 -3 12 0 M-6 -22 q6 -3 12 0 M-6 -15 q6 -3 8 -1", "#a8805c", 1.9f);
                pen.Line("M-15 -32 V-10", SKColors.White.Fade(.8f), 3);
            });
            Afloat.Ripples(pen, 34);
        });

    internal static Role Swimmer(Pose pose) => BeachLife.Bather(pose);

    /// <summary>Room for the whole family, and for a nap behind the neck.</summary>
    public static void Flamingo(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(170, 90);
        int seed = dice.Seed();
        var pink = Hex("#ff8fb0");
        sea.Stand(0, 0, 3.4f, 140, 0, pen =>
        {
            pen.Flat(Ellipse(10, 10, 126, 30), Hex("#14607f").Fade(.3f));
            pen.Shape("M-112 -14 L-152 -66 L-122 -62 L-134 -88 L-82 -36 Z", pink, 2.4f, 5);
            pen.Oval(0, -16, 118, 38, pink, 2.6f, 12);
            pen.Oval(-6, -26, 84, 21, pen.Darker(pink, .8f), 2.2f, 0);
            for (int i = 0; i < 4; i++)
                pen.Moved(-58 + i * 34, -6 + i % 2 * 5, 1, i == 0 ? -24 : 0, i > 2, () =>
                    People.Draw(pen, new Dice(seed + i), i == 1 ? Act.SitRead : Act.SitEat, i == 2 ? .7f : .92f)
                );
            pen.Offer(Holder.Top, -40, -3, .62f);
            pen.Shape("M-100 -22 Q0 16 100 -22 Q122 -12 116 4 Q60 32 0 30 Q-70 30 -112 2 Q-118 -12 -100 -22 Z", pink, 2.6f, 9);
            pen.Limb(pink, 26, Point(96, -20), Point(142, -72), Point(74, -118), Point(104, -168));
            pen.Oval(110, -176, 24, 21, pink, 2.5f, 5);
            pen.Shape("M126 -186 Q150 -182 150 -164 Q148 -150 138 -148 Q142 -164 124 -166 Z", "#fff6e6", 2.1f, 0);
            pen.Shape("M138 -148 Q148 -152 150 -164 Q136 -160 138 -148 Z", "#3a3648", 1.6f, 0);
            pen.Rect(98, -186, 22, 11, "#3a3648", 4, 1.8f, 0);
            pen.Rect(120, -186, 12, 11, "#3a3648", 4, 1.8f, 0);
            pen.Line("M-126 10 Q0 52 128 8", SKColors.White.Fade(.85f), 5);
        }).IsPerson = true;
        stage.Offer(sea.At(150, 44).X, sea.At(150, 44).Y, 0, Surface.Water);
    }

    /// <summary>Eight arms, eight glasses, and never a spilled drop.</summary>
    public static void Waiter(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(190, 110);
        var skin = Hex("#f0688a");
        sea.Stand(0, 0, 2.6f, 120, 0, pen =>
        {
            var drinks = Hues("#b49af0 #7ce0c0 #ff8fc0 #8ad0ff #f0688a #c9f0f8");
            for (int i = 0; i < 6; i++)
            {
                int side = i % 2 == 0 ? -1 : 1;
                float wide = 46 + i / 2 * 26,
                    high = 66 + (i / 2 == 1 ? 34 : i / 2 * 8);
                pen.Limb(skin, 10, Point(side * 16, -16), Point(side * wide, 4), Point(side * (wide + 6), -high));
                float x = side * (wide + 6),
                    y = -high - 4;
                // On a stem, and without a straw: nobody should take it for a lemonade.
                pen.Line($"M{x} {y - 14} V{y - 3} M{x - 6} {y - 3} h12", "#fffaf0", 2.4f);
                pen.Shape($"M{x - 11} {y - 25} H{x + 11} Q{x + 9} {y - 13} {x} {y - 12} Q{x - 9} {y - 13} {x - 11} {y - 25} Z", drinks[i], 1.8f, 2);
            }
            pen.Shape("M-34 4 Q-44 -44 -34 -74 Q-22 -104 2 -104 Q28 -102 36 -74 Q44 -40 34 4 Q0 14 -34 4 Z", skin, 2.5f, 11);
            pen.Oval(-12, -62, 9, 10.4f, "#fffaf0", 1.9f, 0);
            pen.Oval(14, -62, 9, 10.4f, "#fffaf0", 1.9f, 0);
            pen.Flat(Ellipse(-10, -60, 3.6f, 4.6f), pen.Theme.Ink);
            pen.Flat(Ellipse(16, -60, 3.6f, 4.6f), pen.Theme.Ink);
            pen.Line("M-8 -42 Q2 -34 12 -42", pen.Theme.Ink, 2.6f);
            pen.Shape("M0 -24 L-17 -34 V-14 Z M0 -24 L17 -34 V-14 Z", "#3a3648", 1.8f, 0);
            pen.Oval(0, -24, 4, 4.4f, "#3a3648", 1.2f, 0);
            pen.OfferTop(new(2, -99), .62f);
            Afloat.Ripples(pen, 58);
        });
        foreach (var (aside, below) in new[] { (-138f, 20f), (-80f, 62f), (30f, 70f), (126f, 40f), (146f, -28f) })
            Wader(sea, aside, below, Swimmer(Lazy), left: aside > 0, depth: 54);
        stage.Offer(sea.At(-150, -34).X, sea.At(-150, -34).Y, 0, Surface.Water);
    }

    /// <summary>The bar at the end of a tow line, and the two cords that hold it.</summary>
    static void Handle(Pen pen, Grip grip)
    {
        var (x, y) = ((grip.Near.X + grip.Far.X) / 2 + 3, (grip.Near.Y + grip.Far.Y) / 2);
        pen.Line($"M{x} {y - 12} L{x + 17} {y + 3} L{x} {y + 12}", "#fff2d8", 2.4f);
        pen.Rod($"M{x} {y - 13} V{y + 13}", "#e8304a", 4.4f);
    }

    /// <summary>He wanted to water-ski. The turtle wants to get there, too.</summary>
    public static void SlowSki(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(200, 70);
        int seed = dice.Seed();
        sea.Stand(96, 0, 1.6f, 150, 0, pen =>
        {
            pen.Flat(Trace("M4 0 Q34 0 48 16 Q58 28 44 29 Q22 24 4 8 Z"), Hex("#4f9a78").Fade(.5f));
            pen.Shape("M-56 -4 Q-72 6 -84 0 Q-78 -14 -54 -16 Z", "#7fb86a", 2, 3);
            pen.Shape("M-58 0 Q-54 -44 -6 -48 Q44 -44 50 -2 Q0 16 -58 0 Z", "#4f9a78", 2.5f, 10);
            pen.Line("M-34 -36 L-18 -12 L-40 2 M-18 -12 H14 L32 -34 M14 -12 L30 4", "#2f6f5c", 3);
            pen.Limb("#7fb86a", 14, Point(44, -10), Point(62, -20));
            pen.Oval(70, -26, 15, 13, "#7fb86a", 2.1f, 3);
            pen.Flat(Ellipse(74, -30, 2.3f, 2.8f), pen.Theme.Ink);
            pen.Line("M74 -19 q6 0 9 -4", pen.Theme.Ink, 2);
            // Twice around the shell, with a knot.
            pen.Line("M-44 -30 Q-30 -12 -30 6 M-39 -35 Q-24 -16 -23 7", "#fff2d8", 3.4f);
            pen.Line("M-42 -32 Q-92 -30 -177 -61", "#fff2d8", 2.8f);
            pen.Line("M-42 -32 l-11 9 M-42 -32 l-4 13", "#fff2d8", 2.8f);
            pen.Oval(-42, -32, 5, 5, "#fff2d8", 1.8f, 1);
            pen.OfferTop(new(0, -44), .66f);
            // It swims towards what hangs in front of its nose, and has not come any nearer yet.
            pen.Rod("M14 -44 Q40 -104 112 -102", "#b5804e", 3);
            pen.Line("M112 -102 V-48", pen.Theme.Ink, 1.9f);
            pen.OfferHanging(new(112, -24), .58f);
            Afloat.Ripples(pen, 74);
        });
        var towed = new Pose(Point(18, 9), Point(24, 6)) { Lean = -12, Holds = Handle };
        sea.Stand(-96, 6, 2, 74, 0, pen =>
        {
            pen.Rod("M-48 4 H34 Q48 4 54 -8", "#ff7a3c", 4);
            Cast.Draw(pen, new Dice(seed), BeachLife.Bather(towed));
            pen.Line("M-56 10 q14 -6 28 0 t28 0 t28 0", SKColors.White.Fade(.9f), 3.4f);
        }).IsPerson = true;
        stage.Offer(sea.At(10, 42).X, sea.At(10, 42).Y, 0, Surface.Water);
    }

    /// <summary>It came up exactly where the best ice cream of the bay is sold, and now it has to queue.</summary>
    public static void Submarine(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(220, 100);
        int captain = dice.Seed(),
            seller = dice.Seed();
        sea.Stand(-86, 0, 2.9f, 130, 0, pen =>
        {
            var hull = Hex("#e8743a");
            pen.Shape("M-96 6 Q-90 -34 -30 -38 H44 Q84 -34 96 4 Q0 24 -96 6 Z", hull, 2.6f, 10);
            pen.OfferTop(new(-53, -31), .55f);
            pen.Moved(2, -44, .9f, 0, false, () => People.Draw(pen, new Dice(captain), Act.Wave, .92f, coat: Hex("#2f4a8f")));
            pen.Shape("M-30 -34 L-24 -82 H28 L36 -34 Q4 -26 -30 -34 Z", pen.Lighter(hull, .2f), 2.4f, 6);
            pen.Rod("M-16 -82 V-128 H-4", "#5a6a8a", 5);
            foreach (float x in new[] { -58f, 0f, 58f })
                pen.Oval(x, -14 - (x == 0 ? 42 : 0), 10, 10, "#bfe8f0", 3, 0);
            Afloat.Ripples(pen, 108);
        }).IsPerson = true;
        sea.Stand(96, 12, 3, 110, 0, pen =>
        {
            pen.Moved(-26, -8, () => People.Draw(pen, new Dice(seller), Act.Tray, .95f, toLeft: true, coat: SKColors.White));
            pen.Offer(Holder.Top, 62, -20, .62f);
            pen.Shape("M-78 -30 H70 Q82 -30 88 -36 L72 4 Q0 20 -66 4 Z", "#3fb8b0", 2.5f, 8);
            pen.Line("M-70 -16 H76", "#fffaf0", 4);
            pen.Shape("M18 -34 L38 -34 L28 -4 Z", "#d9a05c", 2, 2);
            pen.Shape("M10 -38 Q6 -66 28 -66 Q50 -66 46 -38 Q28 -30 10 -38 Z", "#ff9ac0", 2.1f, 4);
            pen.Oval(28, -72, 11, 10, "#fff6e6", 2, 3);
            pen.Oval(30, -85, 4.6f, 4.6f, "#e8343f", 1.6f, 1);
            Afloat.Ripples(pen, 84);
        }).IsPerson = true;
        Wader(sea, 10, 44, Swimmer(Lazy), left: false, depth: 54);
        Wader(sea, -30, 66, Swimmer(Lazy) with { Size = .78f }, left: false, depth: 52);
        stage.Offer(sea.At(180, 40).X, sea.At(180, 40).Y, 0, Surface.Water);
    }
}
