namespace Roamly.Illustration;

/// <summary>What becomes of somebody on a wave.</summary>
enum Ride
{
    Curl,
    Tunnel,
    Spill,
    Dog,
    Reader,
    Handstand,
    Family,
}

/// <summary>Every wave is another one, and so is whoever rides it.</summary>
static class Surf
{
    static readonly Pose Balancing =
            new(Point(-26, 2), Point(26, -2))
            {
                Turned = Turned.Side,
                Lean = 12,
                NearFoot = Point(-20, 0),
                FarFoot = Point(18, 0),
                Hip = 33,
            },
        Ducking = Balancing with { Hip = 22, Lean = 24, Mood = Mood.Laughing },
        Upended = Poses.HandsUp with { NearFoot = Point(-15, -5), FarFoot = Point(13, 4), Mood = Mood.Laughing },
        Flying = Poses.HandsUp with { NearFoot = Point(-12, 4), FarFoot = Point(10, -8), Mood = Mood.Amazed };

    /// <summary>On a board, or just beside it, in front of a wave.</summary>
    public static void Surfer(Stage stage, float x, float y, Dice dice, Ride ride)
    {
        if (!stage.Plot.TakeAround(x, y, 1, .8f))
            return;
        var colour = dice.Pick(stage.Theme.Awnings);
        int seed = dice.Seed();
        bool left = dice.Chance(.5f);
        var surfer = stage.Stand(x, y, 0, .5f, 2, halfWidth: 140, shadow: 0, pen => pen.Moved(0, 0, 1, 0, left, () =>
            {
                Draw(pen, ride, colour, seed);
                if (pen.Otherwise("A shark follows the surfer", -98, -8))
                {
                    pen.Shape("M-122 12 Q-112 -28 -78 -36 Q-88 -10 -76 12 Z", "#6f7f98", 2.2f, 5);
                    pen.Line("M-134 13 Q-100 4 -64 13", "#ffffff", 4.5f);
                }
            }));
        surfer.IsPerson = true;
        surfer.Widen(30, 50, 30, 0);
        stage.Offer(x + .95f, y - .8f, 0, Surface.Water);
    }

    static void Draw(Pen pen, Ride ride, SKColor colour, int seed)
    {
        void Rider(Pose pose, float x = 2, float y = -4, float size = 1, float turn = 0, int who = 0) =>
            pen.Moved(x, y, 1, turn, false, () => Cast.Draw(pen, new Dice(seed + who), BeachLife.Bather(pose, size: size)));
        switch (ride)
        {
            case Ride.Curl:
                Curl(pen);
                SeaLife.Board(pen, 2, colour, -7);
                Rider(Balancing);
                break;
            case Ride.Tunnel:
                Tunnel(pen);
                pen.Moved(10, 0, 1.2f, 0, false, () => SeaLife.Board(pen, 2, colour, -4));
                pen.OfferAmong(new(68, 1), .56f);
                Rider(Ducking, -8);
                Curtain(pen);
                break;
            case Ride.Spill:
                // The board has stopped. Nobody has told him.
                Breaker(pen);
                pen.OfferAmong(new(-76, -6), .6f);
                Foam(pen, (-96, 0, 12), (-78, 4, 14), (-58, 2, 12));
                pen.Flat(Ellipse(98, 16, 44, 8), Hex("#14607f").Fade(.35f));
                pen.Inside(Rounded(-100, -120, 200, 132, 0), () => pen.Moved(-20, -22, 1, 52, false, () => SeaLife.Board(pen, 0, colour, 0)));
                pen.Line("M-44 -86 Q-22 -118 14 -118 M-34 -70 Q-16 -96 10 -98", SKColors.White.Fade(.9f), 3.4f);
                Rider(Flying, 22, -98, turn: 112);
                Foam(pen, (-24, 2, 11), (-10, 8, 14), (10, 8, 15), (30, 8, 11), (44, 11, 7));
                break;
            case Ride.Dog:
                // It has the better balance, and steers.
                Curl(pen);
                pen.Moved(0, 0, 1.15f, 0, false, () => SeaLife.Board(pen, 2, colour, -5));
                Rider(Balancing, -24, 0, .92f);
                pen.Moved(40, -5, 1.1f, -4, false, () =>
                {
                    RoofScenes.SittingDog(pen, Hex("#e8b878"), 1.9f);
                    pen.Line("M4 -38 H18", pen.Theme.Ink, 2);
                    pen.Shape("M5 -40 H13 Q13 -33 9 -33 Q5 -33 5 -40 Z M15 -40 H22 Q22 -34 18.5 -34 Q15 -34 15 -40 Z", pen.Theme.Ink, 0, 0);
                });
                break;
            case Ride.Reader:
                // The last chapter has carried him away, too.
                Swell(pen);
                SeaLife.Board(pen, -26, colour, -16);
                pen.OfferAmong(new(27, -36), .56f);
                Rider(BeachLife.Sitting with { Near = Point(12, 13), Far = Point(17, 12), Nod = 9, Holds = Carried.Book }, -14, -30, turn: -12);
                break;
            case Ride.Handstand:
                Swell(pen);
                SeaLife.Board(pen, -26, colour, -16);
                Rider(Upended, 4, -146, turn: 174);
                break;
            default:
                // The longest board of the hire shop was cheaper than three.
                Curl(pen);
                pen.Moved(-8, 0, 1.55f, 0, false, () => SeaLife.Board(pen, 2, colour, -3));
                pen.OfferAmong(new(-61, 2), .56f);
                Foam(pen, (-108, 5, 8), (-97, 8, 9), (-86, 11, 6));
                Rider(Balancing, -34, 2);
                Rider(Balancing, 16, 0, .84f, who: 1);
                Rider(Balancing, 57, -3, .66f, who: 2);
                break;
        }
        pen.Line("M-70 12 Q0 26 84 8", "#ffffff", 5);
    }

    static void Foam(Pen pen, params (float X, float Y, float Size)[] bubbles)
    {
        foreach (var (x, y, size) in bubbles)
            pen.Flat(Ellipse(x, y, size, size * .85f), SKColors.White);
    }

    /// <summary>Rises behind the surfer and breaks at its lip.</summary>
    static void Curl(Pen pen)
    {
        var (light, deep) = Cove.Sea(pen.Theme);
        pen.Shape("M-128 10 Q-92 -10 -58 -46 Q-22 -84 30 -78 Q72 -70 70 -40 Q52 -58 30 -44 Q14 -30 26 8 Q-50 22 -128 10 Z", Mix(light, deep, .6f), 0, 0);
        pen.Shape("M-70 8 Q-40 -30 -8 -56 Q16 -66 34 -62 Q8 -52 0 -24 Q-4 -6 6 9 Q-30 16 -70 8 Z", pen.Lighter(light, .1f), 0, 0);
        pen.Line("M-120 6 Q-90 -12 -58 -48 Q-22 -86 30 -80 Q74 -72 71 -40", "#ffffff", 7);
        Foam(pen, (70, -38, 10), (58, -50, 9), (76, -24, 7), (46, -56, 7), (64, -18, 5));
    }

    /// <summary>High enough to close over a head.</summary>
    static void Tunnel(Pen pen)
    {
        var (light, deep) = Cove.Sea(pen.Theme);
        pen.Shape("M-160 12 Q-112 -4 -86 -62 Q-52 -138 24 -134 Q104 -128 108 -52 Q110 -16 96 10 Q-40 26 -160 12 Z", Mix(light, deep, .55f), 0, 0);
        pen.Shape("M-64 12 Q-78 -66 -22 -98 Q40 -124 78 -82 Q100 -46 88 10 Q10 22 -64 12 Z", Mix(light, deep, .95f), 0, 0);
        foreach (string water in new[] { "M-54 0 Q-60 -60 -14 -84 Q30 -102 66 -74", "M-38 4 Q-42 -48 -4 -68 Q30 -82 58 -60", "M-126 6 Q-94 -14 -70 -62 Q-46 -108 2 -118" })
            pen.Line(water, pen.Lighter(light, .25f), 3.4f);
        pen.Line("M-154 10 Q-112 -6 -86 -64 Q-52 -140 24 -136 Q106 -130 109 -54", "#ffffff", 7);
    }

    /// <summary>What falls from the lip of the tunnel, in front of everybody.</summary>
    static void Curtain(Pen pen)
    {
        var (light, _) = Cove.Sea(pen.Theme);
        pen.Shape("M62 -116 Q112 -104 112 -50 Q112 -18 100 8 L76 10 Q94 -60 62 -116 Z", pen.Lighter(light, .35f).Fade(.85f), 0, 0);
        pen.Line("M82 -98 Q104 -56 88 6 M98 -86 Q112 -46 98 4", "#ffffff", 3.4f);
        Foam(pen, (78, 8, 11), (94, 4, 13), (110, 8, 10), (104, -12, 7), (122, 2, 6));
    }

    /// <summary>Long, round and in no hurry.</summary>
    static void Swell(Pen pen)
    {
        var (light, deep) = Cove.Sea(pen.Theme);
        pen.Shape("M-150 12 Q-84 4 -40 -22 Q14 -60 66 -58 Q112 -50 140 10 Q0 28 -150 12 Z", Mix(light, deep, .75f), 0, 0);
        pen.Shape("M-110 11 Q-50 6 -6 -14 Q40 -34 72 -36 Q50 -14 62 14 Q-30 22 -110 11 Z", Mix(light, deep, .25f), 0, 0);
        pen.Line("M-146 12 Q-84 4 -44 -20 M66 -59 Q114 -50 138 8 M84 -40 Q106 -28 114 4 M-40 8 Q0 2 30 -12", "#ffffff", 4.6f);
    }

    /// <summary>It has broken already: white from end to end.</summary>
    static void Breaker(Pen pen)
    {
        var (light, deep) = Cove.Sea(pen.Theme);
        pen.Shape("M-140 12 Q-122 -40 -84 -52 Q-30 -66 20 -34 Q70 -20 112 10 Q0 24 -140 12 Z", Mix(light, deep, .6f), 0, 0);
        Foam(pen, (-118, -6, 13), (-106, -26, 15), (-86, -42, 16), (-64, -50, 14), (-44, -46, 13), (-92, -16, 17), (-68, -26, 18), (-48, -20, 13), (-124, 8, 9), (66, 6, 8), (84, 9, 6));
        pen.Line("M-134 12 Q-20 30 110 10", "#ffffff", 4);
    }
}
