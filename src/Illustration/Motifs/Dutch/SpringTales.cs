namespace Roamly.Illustration;

/// <summary>What happens on the water and between the tulips when nothing is frozen. All points are those of the picture.</summary>
static class SpringTales
{
    static Solid Afloat(Stage stage, float across, float down, float height, float halfWidth, Action<Pen> draw)
    {
        var at = Chart.Ground(across, down + Vessel.Water * View.Up);
        return stage.Stand(at.X, at.Y, Vessel.Water, .4f, height, halfWidth, shadow: 0, draw);
    }

    /// <summary>A room with a view of everything, and no rent.</summary>
    public static void LivingRoom(Stage stage, float across, float down)
    {
        Afloat(stage, across, down, 2.6f, 120, pen =>
        {
            pen.Line("M-100 2 Q0 30 104 2", SKColors.White.Fade(.85f), 4);
            foreach (float barrel in new[] { -66f, -22f, 22f, 66f })
                pen.Oval(barrel, -4, 22, 12, "#3f8fa8", 2, 4);
            pen.Shape("M-98 -16 L-66 -34 H98 L72 -12 H-96 Z", "#c39464", 2.2f, 5);
            pen.Shape("M-52 -19 L-38 -28 H58 L46 -18 Z", "#d8434a", 1.8f, 0);
            pen.Rod("M72 -26 V-112", "#6a5a62", 3);
            pen.Shape("M56 -104 L64 -128 H82 L90 -104 Z", "#f6d36a", 2, 4);
            pen.Rect(-46, -78, 86, 46, "#3f8a74", 10, 2.2f, 6);
            pen.Rect(-50, -50, 94, 22, "#4f9f88", 6, 2.1f, 5);
            pen.Offer(Holder.Top, 27, -42, .6f);
            pen.Moved(-8, -20, () => People.Draw(pen, new Dice(5), Act.SitRead, .96f));
            pen.Rect(-60, -60, 16, 34, "#3f8a74", 6, 2.1f, 4);
            pen.Rect(38, -60, 16, 34, "#3f8a74", 6, 2.1f, 4);
            pen.OfferAmong(new(44, -20), .66f);
            pen.Moved(-78, -22, 1, 0, true, () =>
            {
                pen.Rect(-12, -22, 22, 20, "#b5763f", 2, 2, 3);
                pen.Shape("M-8 -22 Q-10 -34 0 -36 Q10 -34 8 -22 Z", "#fffaf0", 1.9f, 2);
                pen.Line("M8 -30 q8 0 5 7", "#fffaf0", 3);
            });
        }).IsPerson = true;
    }

    /// <summary>Three have practised. The fourth has read "synchronised snoring".</summary>
    public static void WaterBallet(Stage stage, float across, float down)
    {
        for (int i = 0; i < 4; i++)
        {
            int number = i;
            var skin = Hues("#f0bd93 #b87548 #f7d2b0 #d99a6c")[i];
            Afloat(stage, across + i * 54, down + i * 34, 1.5f, 46, pen =>
            {
                if (number == 3)
                {
                    // On the back, hands behind the head.
                    pen.Shape("M-34 0 Q-20 -10 0 -9 H30 Q38 -8 38 -2 Q20 6 -34 4 Z", "#d8434a", 1.9f, 3);
                    pen.Oval(-34, -6, 11, 10, skin, 1.9f, 2);
                    pen.Shape("M-45 -7 Q-47 -19 -34 -18 Q-24 -17 -25 -9 Q-35 -14 -45 -7 Z", "#f6c03e", 1.8f, 2);
                    pen.Line("M-39 -5 q2 2 4 0 M-32 -5 q2 2 4 0", pen.Theme.Ink, 1.7f);
                    pen.Line("M-14 -28 h8 l-8 9 h8 M0 -42 h9 l-9 10 h9", SKColors.White, 2.4f);
                }
                else
                {
                    // One leg straight up, the other bent to its knee.
                    pen.Bar(Trace("M8 0 L25 -27 L5 -37"), skin, 8.5f);
                    pen.Shape("M8 -41 Q-2 -44 -6 -38 Q-2 -33 8 -34 Z", skin, 1.7f, 1);
                    pen.Bar(Trace("M-5 2 V-54"), skin, 9);
                    pen.Shape("M-10 -52 Q-11 -64 0 -73 Q8 -76 9 -70 Q2 -64 0 -52 Z", skin, 1.8f, 1);
                    pen.Line("M-10 -49 H0", "#f6c03e", 4);
                    pen.Oval(2, -1, 15, 10, "#d8434a", 2, 3);
                }
                Illustration.Afloat.Ripples(pen, 30);
            }).IsPerson = true;
        }
    }

    /// <summary>It runs on sunflower seeds. The faster it runs, the better one can read.</summary>
    public static void HamsterBoat(Stage stage, float across, float down)
    {
        Afloat(stage, across, down, 2.4f, 130, pen =>
        {
            pen.Line("M-118 2 Q0 28 112 0", SKColors.White.Fade(.85f), 4);
            for (int i = 0; i < 4; i++)
                pen.Moved(-98, -16, 1, i * 45 + 10, false, () => pen.Rect(-24, -4, 48, 8, "#c8604a", 1, 1.8f, 0));
            pen.Stroke(Ellipse(-98, -16, 18, 18), pen.Theme.Ink, 3.4f, exact: true);
            pen.Shape("M-92 -26 H92 L114 -36 L94 2 Q0 13 -82 3 Z", "#3f8f7a", 2.3f, 8);
            pen.Line("M-89 -18 H98", "#fff6e6", 4);
            pen.Rod("M88 -28 V-92", "#6a5a62", 3.4f);
            pen.Line("M-12 -32 Q40 -24 86 -46", pen.Theme.Ink, 2);
            pen.OfferAmong(new(88, -92));
            pen.Shape("M78 -101 H98 L93 -88 H83 Z", "#a9b3c6", 1.9f, 2);
            pen.Moved(26, -25, () => People.Draw(pen, new Dice(12), Act.SitRead, .94f));
            pen.Rect(12, -42, 24, 17, "#d8a05a", 2, 2, 2);
            pen.Stroke(Ellipse(-40, -64, 35, 35), pen.Theme.Ink, 4.6f, exact: true);
            for (int i = 0; i < 12; i++)
                pen.Moved(-42, -64, 1, i * 30, false, () => pen.Line("M-3 -35 h7", "#c9ced8", 3));
            pen.Offer(Holder.Basket, -42, -31, .6f, isSpare: true);
            pen.Stroke(Ellipse(-44, -64, 35, 35), "#e8edf6", 3.4f, exact: true);
            pen.Rod("M-66 -27 L-79 -64 M-20 -27 L-9 -64", "#b5763f", 3.4f);
        }).IsPerson = true;
    }

    /// <summary>One ring is from the shop, the other one from the bakery.</summary>
    public static void Bathers(Stage stage, float across, float down)
    {
        Afloat(stage, across - 84, down + 22, 1.5f, 50, pen => Illustration.Afloat.Paddler(pen, new Dice(6), toLeft: false)).IsPerson = true;
        Afloat(stage, across, down, 1.5f, 50, pen =>
        {
            Illustration.Afloat.Ripples(pen, 40);
            pen.OfferAmong(new(0, 22), .7f);
            pen.Moved(0, -3, () => Illustration.Afloat.Bather(pen, new Dice(9), toLeft: true));
        }).IsPerson = true;
    }

    /// <summary>There is no wind today, so he has brought some.</summary>
    public static void OwnWind(Stage stage, float across, float down)
    {
        Afloat(stage, across, down, 2.6f, 90, pen =>
        {
            pen.Line("M-66 2 Q0 22 68 0", SKColors.White.Fade(.85f), 4);
            pen.Rod("M28 -16 V-128", "#a8734a", 4.4f);
            pen.Shape("M31 -124 Q76 -88 66 -34 Q48 -26 31 -30 Z", "#fffaf0", 2.2f, 6);
            pen.Line("M34 -92 Q56 -86 68 -78 M32 -62 Q54 -56 69 -56", "#d8434a", 4);
            pen.Moved(-38, -8, () => People.Draw(pen, new Dice(14), new Pose(new(25, 6), new(27, 4)) { Hip = 23, Turned = Turned.Side, NearFoot = new(17, 1), FarFoot = new(20, -2), Mood = Mood.Proud }));
            pen.Offer(Holder.Hands, -3, -42, .6f, isSpare: true);
            pen.Oval(-7, -52, 4.3f, 4.3f, "#f0bd93", 1.5f, 1);
            pen.Shape("M-62 -20 H60 L74 -28 L58 2 Q0 12 -50 3 Z", "#d8744a", 2.3f, 7);
            pen.Line("M-59 -13 H62", "#fff6e6", 3.4f);
        }).IsPerson = true;
    }

    /// <summary>He has always wondered what this chain was for.</summary>
    public static void Plug(Stage stage, SKPoint quay, SKPoint water, Dice dice)
    {
        Afloat(stage, water.X, water.Y, .9f, 70, pen =>
        {
            foreach (var (wide, high) in new[] { (60f, 25f), (46f, 18f) })
                pen.Line($"M{-wide} 2 A{wide} {high} 0 0 1 {wide * .7f} {-high * .7f} M{wide} 4 A{wide} {high} 0 0 1 {-wide * .5f} {high * .86f}", SKColors.White.Fade(.85f), 3.4f);
            pen.Flat(Ellipse(0, 0, 36, 15), Hex("#a8dcd8"));
            pen.OfferAmong(new(0, 12), .7f);
            pen.Flat(Trace("M-42 5 Q-30 13 0 14 Q30 13 42 5 Q32 25 0 26 Q-32 25 -42 5 Z"), Hex("#5aa6ab"));
            pen.Line("M-36 7 Q-22 14 0 14 Q22 14 36 7", SKColors.White.Fade(.85f), 2.6f);
        });
        var at = Chart.Ground(quay.X, quay.Y);
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(new(Point(18, 2), Point(22, -4)) { Mood = Mood.Amazed, Lean = -5 })
        {
            Before = (pen, _) =>
            {
                for (int i = 0; i < 7; i++)
                    pen.Oval(23 + i * 1.1f, -74 + i * 5, 2.6f, 2.6f, "#e4e8f2", 1.3f, 0);
                pen.Shape("M20 -33 H42 L39 -19 Q31 -15 23 -19 Z", "#e8ecf4", 2, 3);
                pen.Rect(14, -40, 34, 8, "#d8434a", 4, 2, 2);
                pen.Line("M24 -12 v7 M32 -9 v9 M39 -12 v6", "#bfe6f0", 2.6f);
            },
        });
    }

    /// <summary>In this town, swans live on houseboats, too.</summary>
    public static void SwansHome(Stage stage, float across, float down, Dice dice)
    {
        Afloat(stage, across, down, 1.4f, 90, pen =>
        {
            pen.Line("M-40 2 Q0 17 42 1", SKColors.White.Fade(.85f), 3.4f);
            pen.Shape("M-36 -6 L-22 -17 H36 L26 -4 H-34 Z", "#c39464", 2.1f, 4);
            pen.Line("M34 -11 Q48 -3 58 -12", "#f2e2c0", 2.6f);
            pen.OfferAmong(new(2, -9), .66f);
            CanalLife.Bucket(pen, new Dice(4), Point(-15, -5), Hex("#e8434c"));
        });
        var swan = Chart.Ground(across + 84, down + 2 + Vessel.Water * View.Up);
        Animals.Swan(stage, swan.X, swan.Y, Vessel.Water, dice);
    }

    /// <summary>The packet said "one spoon", not "one sack".</summary>
    public static void GiantTulip(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(40, 24);
        field.Stand(0, 0, 5.1f, 80, .3f, pen =>
        {
            Tone green = Hex("#5f9a4a"),
                red = GardenLife.LeavesHaveTurned(pen.Theme) ? Hex("#c8624a") : Hex("#e8434c");
            pen.Limb(green, 15, Point(0, 2), Point(-8, -110), Point(4, -212));
            pen.Shape("M-4 0 Q-60 -50 -52 -136 Q-18 -84 2 -6 Z", green, 2.2f, 7);
            pen.Shape("M4 0 Q50 -40 60 -112 Q18 -72 0 -8 Z", "#6fab56", 2.2f, 7);
            pen.Shape("M-46 -250 Q-50 -300 -34 -312 L-16 -284 L4 -316 L24 -284 L42 -310 Q56 -296 52 -248 Q46 -206 4 -204 Q-38 -206 -46 -250 Z", red, 2.5f, 12);
            pen.Line("M-16 -284 Q-22 -240 -10 -212 M24 -284 Q30 -240 18 -212", pen.Darker(red), 3);
            pen.Shine("M-32 -288 Q-36 -262 -30 -244");
        });
        int seed = dice.Seed();
        var reaching = new Pose(Point(15, 6), Point(25, -9)) { Turned = Turned.Side, Nod = -12, Mood = Mood.Amazed };
        field.Stand(27, 18, 3.5f, 46, .25f, pen =>
        {
            for (int i = 0; i < 4; i++)
                pen.Moved(i % 2 * 6 - 3, -i * 17, 1.75f, 0, false, () => CheeseMarket.Wheel(pen, default, Hex("#f4c23c")));
            pen.Moved(0, -71, 1, 0, true, () => People.Draw(pen, new Dice(seed), reaching));
        });
        field.Person(-78, 14, Act.LookUp);
        field.Person(-112, 30, Act.Point, size: .74f);
    }

    /// <summary>He has hit every hole twice. They play the same game with him.</summary>
    public static void Moles(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice);
        foreach (var (aside, below, shows) in new[] { (-86f, -26f, true), (62f, -24f, false), (-40f, 34f, true), (92f, 30f, true) })
            field.Stand(aside, below, .95f, 40, .24f, pen =>
            {
                Tone earth = Hex("#8a5f44");
                pen.Oval(0, -4, 30, 13, earth, 2.1f, 4);
                if (shows)
                {
                    pen.Shape("M-14 -4 Q-17 -38 0 -42 Q17 -38 14 -4 Z", "#5a5468", 2.1f, 5);
                    pen.Oval(2, -24, 6, 4.6f, "#f4a6b4", 1.6f, 1);
                    pen.Line("M-7 -31 q2.4 -3 4.8 0 M5 -31 q2.4 -3 4.8 0", "#fffaf0", 1.9f);
                    foreach (int side in new[] { -1, 1 })
                        pen.Oval(side * 15, -12, 5.4f, 5, "#f4a6b4", 1.6f, 1);
                }
                else
                    pen.Offer(Holder.Top, 0, 4, .62f);
                pen.Shape("M-30 -3 Q-16 -10 0 -4 Q16 -10 30 -3 Q24 12 0 12 Q-24 12 -30 -3 Z", earth, 1.9f, 4);
            });
        var swinging = new Pose(Point(-7, -47), Point(11, -34))
        {
            Turned = Turned.Front,
            Arms = 1.75f,
            Mood = Mood.Cross,
            NearFoot = Point(-10, 0),
            FarFoot = Point(10, 0),
        };
        var at = field.At(14, -2);
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(swinging)
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Straw]),
            Behind = (pen, _) =>
            {
                pen.Rod("M20 -101 L-46 -150", "#b5803a", 4.4f);
                pen.Moved(-49, -152, 1, 37, false, () =>
                {
                    pen.Shape("M4 -9 L-28 -22 Q-34 0 -28 22 L4 9 Z", "#e8c06a", 2.1f, 4);
                    pen.Line("M-24 -11 L-4 -5 M-26 0 H-4 M-24 11 L-4 5", "#b5803a", 1.8f);
                    pen.Rect(2, -10, 9, 20, "#d9744a", 2, 1.9f, 1);
                });
            },
        }, toLeft: false, height: 3.4f);
    }
}
