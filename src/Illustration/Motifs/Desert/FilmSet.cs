namespace Roamly.Illustration;

/// <summary>A forgotten king, freshly painted on plywood, and the crew that makes him famous.</summary>
static class FilmSet
{
    static readonly SKColor Iron = Hex("#4f4a5c"),
        Timber = Hex("#c08f58");

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var set = new Tableau(stage, across, down, dice).Take(450, 200);
        Floor(set);
        King(set);
        Light(set, -205, 22, 1);
        Light(set, 206, -24, -1);
        Mummy(set, -330, 66);
        set.Person(-268, 78, Act.Paint, left: true);
        Director(set, -176, 152);
        Prompter(set, 24, 112);
        Camera(set, 232, 132);
        // Beside the rails, not between them.
        set.Person(286, 128, Act.Watch, left: true).Shift(48, 44);
        set.Person(346, 92, Act.Push, left: true).Shift(-58, 12);
        Microphone(set, 158, 62);
        set.Person(-98, 84, Act.Sweep);
        var ladder = set.At(78, 34);
        People.OnLadder(stage, ladder.X, ladder.Y, dice, 1.9f);
        Costumes(set, -404, 4);
        foreach (var (aside, below) in new[] { (-150f, 40f), (180f, 10f), (-380f, 40f), (300f, 60f) })
            set.Offer(aside, below);
    }

    static void Floor(Tableau set) =>
        set.Ground(pen =>
        {
            pen.Fill(Smooth(new Dice(3), 0, 10, 205, 98, 12, .08f), pen.Darker("#e2bd84", .35f), 2, 0);
            pen.Fill(Smooth(new Dice(4), 0, 4, 170, 74, 12, .08f), pen.Darker("#d9ae74", .6f), 0, 0);
            // Sleepers as near as on a railway, and longer than the track is wide: else it is a ladder.
            for (int i = 0; i < 18; i++)
                pen.Line($"M{164 + i * 12.7f} {150.5f - i * 8.3f} l36 28", "#9a6a44", 5);
            pen.Line("M168 160 L392 13 M186 174 L410 27", Iron, 4);
        });

    /// <summary>From the front he is made of stone; struts and a stage door tell the truth.</summary>
    static void King(Tableau set)
    {
        int hand = set.Dice.Seed();
        var middle = set.At(0, 0);
        set.Stage.CastRound(middle.X, middle.Y, .9f, 2);
        set.Stage.Stand(middle.X, middle.Y, 0, .7f, 4.2f, halfWidth: 240, shadow: 0, pen =>
        {
            pen.Canvas.Scale(1.25f, 1.25f);
            foreach (var (top, foot) in new[] { (-150f, 160f), (-92f, 148f) })
                pen.Limb(Timber, 7, Point(70, top), Point(foot, 2));
            pen.Shape("M143 7 q-3 -14 12 -13 h10 q13 2 8 13 Z", "#9a8a6a", 2, 4);
            Hood(pen);
            Face(pen);
            StageDoor(pen, hand);
            pen.OfferTop(new(0, -191));
        });
    }

    static void Hood(Pen pen)
    {
        var stone = pen.Darker("#d9bd92", .35f);
        pen.Shape("M-104 8 L-84 -150 Q-60 -196 0 -198 Q60 -196 84 -150 L104 8 Q0 36 -104 8 Z", stone, 2.8f, 16);
        for (int i = 0; i < 6; i++)
            pen.Line(
                $"M{-96 + i * 3} {-10 - i * 26} L{-54 + i * 2} {-14 - i * 26} M{96 - i * 3} {-10 - i * 26} L{54 - i * 2} "
                    + $"{-14 - i * 26}",
                "#3f8f9a",
                7
            );
        pen.Shape("M-8 -150 Q-10 -182 0 -192 Q10 -182 8 -150 Z", "#eda832", 2.2f, 3);
    }

    static void Face(Pen pen)
    {
        var stone = Hex("#d9bd92");
        pen.Shape("M-54 14 V-128 Q0 -152 54 -128 V14 Q0 28 -54 14 Z", stone, 2.6f, 12);
        pen.Line("M-40 -98 Q-26 -108 -12 -98 M12 -98 Q26 -108 40 -98", pen.InkFor(stone), 4.4f);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Shape($"M{side * 26 - 15} -82 q15 -12 30 0 q-15 10 -30 0 Z", "#fbeccb", 2, 0);
            pen.Oval(side * 26, -82, 5, 5.4f, "#5a4450", 0, 0);
        }
        pen.Shape("M-6 -84 L-13 -46 Q0 -38 13 -46 L6 -84 Z", pen.Lighter(stone), 2, 4);
        pen.Line("M-20 -24 Q0 -14 20 -24", pen.InkFor(stone), 4);
    }

    static void StageDoor(Pen pen, int hand)
    {
        var door = Trace("M-95 6 L-90 -66 H-58 V13 Q-78 11 -95 6 Z");
        pen.Fill(door, "#5a3a4a", 2, 0);
        pen.Inside(door, () => pen.Moved(-72, 22, .78f, 0, false, () => People.Draw(pen, new Dice(hand), Act.Eat, 1)));
        pen.Outline(door, Timber, 2.4f);
        pen.Shape("M-95 6 L-90 -66 L-116 -58 L-120 16 Z", Timber, 2, 4);
        pen.Line("M-101 8 L-97 -62 M-112 12 L-108 -59", pen.Darker(Timber), 1.8f);
    }

    static void Light(Tableau set, float aside, float below, int facing)
    {
        set.Stand(aside, below, 3.4f, 60, .2f, pen =>
        {
            pen.Canvas.Scale(facing, 1);
            pen.Line("M0 -60 L-20 3 M0 -60 L20 3 M0 -150 V2", Iron, 4.4f);
            pen.Moved(0, -168, 1, 14, false, () =>
            {
                pen.Rect(-26, -18, 34, 36, Iron, 5, 2.2f, 5);
                pen.Shape("M8 -16 L26 -25 V25 L8 16 Z", "#6f6a80", 2, 0);
                pen.Oval(25, 0, 6, 23, "#ffeeb0", 2, 0);
                pen.OfferTop(new(-9, -15), .55f);
            });
        });
        var lamp = set.At(aside, below);
        set.Stage.Lamp(lamp.X, lamp.Y, 2.7f, 210, "#ffe2a0", .4f);
    }

    static void Chair(Pen pen, SKColor cloth)
    {
        pen.Rod("M-19 1 L17 -26 M17 1 L-19 -26 M-19 -62 V-22", "#8a5a3c", 3.4f);
        pen.Rect(-23, -29, 42, 7, cloth, 2, 1.8f, 2);
        pen.Rect(-24, -64, 9, 24, cloth, 2, 1.8f, 2);
    }

    /// <summary>Wrapped for the next scene, and only the tea still finds a way in.</summary>
    static void Mummy(Tableau set, float aside, float below)
    {
        int seed = set.Dice.Seed();
        var linen = Hex("#f6ead0");
        var wrapped = new Wardrobe([Garment.Tunic], [Garment.Tunic], [Hat.None]) { Hair = [linen], Skin = [linen], Trousers = [linen] };
        var role = new Role(Poses.For(Act.SitEat, new Dice(seed), away: false))
        {
            Dress = wrapped,
            Coat = linen,
            Woman = false,
            Plain = true,
        };
        set.Stand(aside, below, 1.8f, 54, .25f, pen =>
        {
            Chair(pen, Hex("#2b8f9c"));
            pen.Moved(0, -4, () => Cast.Draw(pen, new Dice(seed), role));
            pen.Shape("M-13 -57 Q0 -62 13 -56 L14 -22 Q0 -17 -13 -22 Z", linen, 2, 4);
            pen.Limb(linen, 8, Point(-6, -50), Point(4, -28), Point(14, -30));
            pen.Shape("M-15 -72 Q-17 -93 1 -93 Q18 -93 17 -73 Q16 -58 1 -57 Q-14 -58 -15 -72 Z", linen, 2, 4);
            pen.Line("M-14 -82 Q2 -90 15 -80 M-13 -64 Q2 -58 15 -66 M-12 -44 Q2 -36 13 -46 M-12 -30 Q0 -24 13 -32", "#c4a87c", 2);
            pen.Shape("M-8 -79 H16 V-70 H-8 Z", "#5a4450", 1.2f, 0);
            pen.Oval(1, -74.5f, 2.6f, 3, SKColors.White, 0, 0);
            pen.Oval(10, -74.5f, 2.6f, 3, SKColors.White, 0, 0);
            pen.Line("M-13 -60 q-14 8 -11 24 q3 8 -4 14", linen, 4);
        }).IsPerson = true;
    }

    static void Director(Tableau set, float aside, float below)
    {
        int seed = set.Dice.Seed();
        set.Stand(aside, below, 1.8f, 70, .25f, pen =>
        {
            Chair(pen, Hex("#d0444c"));
            pen.Moved(0, -4, () => People.Draw(pen, new Dice(seed), Act.SitEat, 1, coat: Hex("#7a4fa0")));
            pen.Shape("M16 -66 L46 -84 Q54 -70 49 -54 L17 -58 Z", "#f4f0e6", 2, 3);
            pen.Oval(48, -69, 5, 15, "#d0444c", 2, 0);
        }).IsPerson = true;
    }

    /// <summary>He has had three thousand years to learn his line.</summary>
    static void Prompter(Tableau set, float aside, float below)
    {
        int seed = set.Dice.Seed();
        set.Stand(aside, below, 1.9f, 56, .22f, pen =>
        {
            People.Draw(pen, new Dice(seed), Act.Point, 1);
            pen.Rect(19, -112, 36, 46, "#fff4e0", 2, 2, 0);
            pen.Line("M25 -102 h23 M25 -93 h17 M25 -84 h23 M25 -75 h10", Iron, 2.6f);
        }).IsPerson = true;
    }

    static void Camera(Tableau set, float aside, float below) => set.Stand(aside, below, 2.1f, 62, .3f, pen =>
        {
            // A wheel on each end of both rails, and the board lies along them.
            foreach (var (x, y) in new[] { (15f, -24f), (33f, -10f), (-35f, 8f), (-17f, 22f) })
                pen.Oval(x, y - 3, 5, 6.4f, Iron, 2, 2);
            pen.Shape("M-38 1 L16 -34 L38 -18 V-12 L-16 23 L-38 6 Z", pen.Darker(Timber), 2, 0);
            pen.Shape("M-38 1 L16 -34 L38 -18 L-16 17 Z", Timber, 1.8f, 0);
            pen.Line("M0 -66 L-22 2 M0 -66 L20 -18 M0 -66 L-9 10", Iron, 4.4f);
            // Before the lens there is a board for whatever else it shall look through.
            pen.OfferAmong(new(-50, -61), .7f);
            pen.Rect(-74, -65, 80, 7, Timber, 2, 2, 2);
            pen.Rect(-18, -96, 42, 30, "#d0444c", 4, 2.2f, 4);
            pen.Shape("M-18 -92 L-42 -98 V-66 L-18 -72 Z", Iron, 2, 0);
            pen.Oval(-8, -108, 14, 14, Iron, 2, 3);
            pen.Oval(19, -108, 14, 14, Iron, 2, 3);
            pen.Oval(-8, -108, 4, 4, "#b5b0c4", 0, 0);
            pen.Oval(19, -108, 4, 4, "#b5b0c4", 0, 0);
        });

    static void Microphone(Tableau set, float aside, float below)
    {
        int seed = set.Dice.Seed();
        set.Stand(aside, below, 2.8f, 130, .22f, pen =>
        {
            People.Draw(pen, new Dice(seed), Act.Cheer, 1, toLeft: true);
            pen.Rod("M38 -111 L-84 -136", Iron, 3.4f);
            pen.Shape("M-116 -146 Q-102 -158 -84 -146 Q-78 -128 -94 -124 Q-118 -126 -116 -146 Z", "#b5a89a", 2, 4);
        }).IsPerson = true;
    }

    /// <summary>A rail of costumes: between them there is room for more than a hanger.</summary>
    static void Costumes(Tableau set, float aside, float below)
    {
        int seed = set.Dice.Seed();
        set.Stand(aside, below, 1.9f, 66, .3f, pen =>
        {
            var grain = new Dice(seed);
            pen.Line("M-54 2 V-106 H54 V2 M-64 2 H-44 M44 2 H64", Iron, 4.4f);
            for (int i = 0; i < 5; i++)
            {
                if (i == 3)
                    pen.OfferAmong(new(-1, -26), .56f);
                pen.Shape(
                    $"M{-40 + i * 20} -104 l-11 12 l-2 {62 + i % 2 * 8} h26 l-2 {-62 - i % 2 * 8} Z",
                    grain.Pick(pen.Theme.Cloth),
                    1.9f,
                    4
                );
            }
        });
    }
}
