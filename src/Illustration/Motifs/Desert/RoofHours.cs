namespace Roamly.Illustration;

/// <summary>What people of the oasis keep for the cool hours, each on a roof where nobody else is.</summary>
static class RoofHours
{
    const string Iron = "#5f667e",
        Wood = "#b07c4c";

    /// <summary>One must not rub it: then it wants to know how the book ends.</summary>
    public static void ReadingLight(Tableau roof)
    {
        int reader = roof.Dice.Seed();
        roof.Stand(0, 0, 1.9f, 60, .34f, pen =>
        {
            const string velvet = "#8a4a7a";
            pen.Line("M-24 -8 L-27 5 M28 -8 L31 5", Wood, 5);
            pen.Shape("M-40 -76 Q-28 -92 -10 -80 L-4 -34 H34 V-6 H-32 Z", velvet, 2.3f, 6);
            pen.Moved(-2, -10, () => People.Draw(pen, new Dice(reader), Act.SitRead, 1));
            pen.Shape("M-32 -36 Q-30 -45 -18 -44 H8 Q18 -43 17 -32 L14 -6 H-30 Z", velvet, 2.2f, 5);
        }).IsPerson = true;
        roof.Stand(-50, -12, 1.2f, 34, .24f, pen =>
        {
            pen.Line("M-14 -30 L-18 3 M14 -30 L18 3 M-16 -12 H16", Wood, 5);
            pen.Rect(-21, -37, 42, 8, Wood, 3, 2, 2);
            pen.OfferAmong(new(0, -34), .62f);
        });
    }

    /// <summary>The water is as deep as a hand, and nobody was ever watched so well.</summary>
    public static void Lifeguard(Tableau roof)
    {
        int guard = roof.Dice.Seed();
        roof.Stand(78, -33, 3, 52, .34f, pen =>
        {
            pen.Line("M-20 4 L-13 -62 M22 4 L15 -62 M-18 -14 H20 M-16 -34 H18", "#fff4e0", 5);
            pen.Shape("M-22 -66 H24 V-56 H-22 Z", "#d0444c", 2, 2);
            pen.Moved(6, -50, () => People.Draw(pen, new Dice(guard), Act.Sit, 1, toLeft: true, coat: Hex("#d0444c")));
        }).IsPerson = true;
        roof.Stand(0, 0, 1.3f, 74, .6f, pen =>
        {
            pen.Canvas.Scale(.9f, .9f);
            pen.Oval(0, -20, 66, 26, "#f0ae3a", 2.2f, 0);
            pen.Oval(0, -19, 54, 18, "#6fc8d0", 1.8f, 0);
            pen.Line("M-34 -26 q8 -5 16 0 t16 0 M10 -14 q8 -5 16 0", SKColors.White.Fade(.8f), 2.4f);
            pen.OfferAmong(new(2, 11), .82f);
            pen.Shape("M-66 -20 Q-54 6 0 7 Q54 6 66 -20 Q68 -2 58 6 Q36 22 0 22 Q-36 22 -58 6 Q-68 -2 -66 -20 Z", "#f0ae3a", 2.2f, 5);
            pen.Line("M-44 4 L-40 15 M-16 9 V20 M16 9 V20 M44 4 L40 15", "#fff4e0", 6);
        });
    }

    /// <summary>For one coin one sees the desert. It is behind her, too, and free.</summary>
    public static void PayGlass(Tableau roof)
    {
        int viewer = roof.Dice.Seed();
        roof.Stand(0, 0, 2, 56, .3f, pen =>
        {
            pen.Shape("M-20 4 Q-12 -6 -6 -8 H6 Q12 -6 20 4 Q0 10 -20 4 Z", Iron, 2, 3);
            pen.Rect(-5, -36, 10, 30, Iron, 1, 2, 3);
            pen.Rect(-11, -34, 22, 19, "#d0444c", 4, 2, 4);
            pen.Oval(0, -24.5f, 5, 5, "#ffc95a", 1.6f, 0);
            pen.Rect(-14, -40, 28, 6, Iron, 2, 1.8f, 2);
            pen.OfferAmong(new(0, -39), .6f);
            pen.Rect(14, -4, 42, 30, Wood, 2, 2.1f, 6);
            pen.Line("M16 11 H54", "#7a5030", 2);
            pen.Moved(30, -2, () => People.Draw(pen, new Dice(viewer), Act.Point, .74f, toLeft: true));
        }).IsPerson = true;
    }

    /// <summary>The guard has slept since noon, and up here one fishes for other things.</summary>
    public static void TreasureAngler(Tableau roof)
    {
        int guard = roof.Dice.Seed();
        var angler = new Role(new Pose(Point(14, 12), Point(21, 7)) { Turned = Turned.Side, Mood = Mood.Glancing })
        {
            Coat = Hex("#4a4658"),
            Plain = true,
            Before = (pen, _) =>
            {
                pen.Rod("M10 -54 Q28 -108 60 -124", "#7a5030", 3);
                pen.Line("M60 -124 V-50 q0 8 -7 6", "#fff4e0", 2);
            },
        };
        var at = roof.At(60, -46);
        Cast.Add(roof.Stage, at.X, at.Y, roof.Floor, roof.Dice, angler, toLeft: true, halfWidth: 90, height: 2.4f);
        roof.Stand(0, 0, 1.6f, 40, .3f, pen =>
        {
            pen.Shape("M-22 4 V-30 H22 V4 Q0 12 -22 4 Z", "#fbf0dc", 2.2f, 6);
            pen.Rect(-27, -38, 54, 9, "#eda832", 2, 2, 3);
            pen.Shape("M-25 -40 Q-20 -54 0 -52 Q20 -54 25 -40 Z", "#a8303c", 2, 0);
            pen.OfferAmong(new(0, -43), .6f);
            pen.Shape("M-27 -50 Q-16 -42 0 -43 Q16 -42 27 -50 Q30 -38 22 -36 Q0 -32 -22 -36 Q-30 -38 -27 -50 Z", "#d0444c", 2, 4);
        });
        roof.Stage.Dice.Aside(() => Lookout(roof, -47, -160));
        roof.Stand(-66, 2, 1.9f, 52, .3f, pen =>
        {
            pen.Line("M-28 2 L-22 -92", "#7a5030", 4);
            pen.Shape("M-28 -90 L-21 -112 L-16 -89 Z", "#c8d0dc", 1.9f, 2);
            pen.Moved(-4, 0, () => Cast.Draw(pen, new Dice(guard), Sleeping));
            foreach (var (x, y, size) in new[] { (20f, -70f, 6f), (32f, -86f, 8f), (47f, -105f, 10f) })
                pen.Line($"M{x} {y} h{size} l{-size} {size} h{size}", pen.Theme.Ink, 2.2f);
        }).IsPerson = true;
    }

    /// <summary>A post with a small roof, for what keeps an eye on everything.</summary>
    static void Lookout(Tableau roof, float aside, float below) => roof.Stand(aside, below, 1.8f, 40, .2f, pen =>
        {
            pen.Line("M0 3 V-92", Iron, 5);
            pen.Rect(-19, -49, 38, 6, Iron, 2, 2, 2);
            pen.OfferAmong(new(0, -48), .6f);
            pen.Shape("M-33 -77 L0 -102 L33 -77 Z", "#2b8f9c", 2.1f, 4);
        });

    static readonly Role Sleeping = new(Poses.For(Act.Lounge, new Dice(1), away: false) with { Mood = Mood.Sleepy, Nod = 16 })
    {
        Coat = Hex("#d0444c"),
        Plain = true,
    };
}
