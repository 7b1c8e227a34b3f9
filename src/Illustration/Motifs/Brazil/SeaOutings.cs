namespace Roamly.Illustration;

/// <summary>Where everybody is at sea who found no free place on the sand.</summary>
static class SeaOutings
{
    static readonly Pose Astride = new(Point(14, 18), Point(18, 14))
    {
        Act = Act.Sit,
        Hip = 20,
        NearFoot = Point(13, 12),
        FarFoot = Point(16, 6),
    };

    static readonly Wardrobe Bareheaded = new([Garment.Shorts], [Garment.Shorts], [Hat.None])
    {
        Skin = Hues("#f7d2b0 #e7ab7d #b87548 #8a5436"),
    };

    static void Shade(Pen pen, float wide) => pen.Flat(Ellipse(8, 7, wide, wide * .22f), Hex("#14607f").Fade(.3f));

    static void Bob(Tableau sea, float aside, float below, float height, float halfWidth, bool left, Action<Pen> draw) =>
        sea.Stand(aside, below, height, halfWidth, 0, pen => pen.Moved(0, 0, 1, 0, left, () => draw(pen))).IsPerson = true;

    /// <summary>It is Saturday, all air mattresses are out, and somebody must see to it that they get home again.</summary>
    public static void RushHour(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(270, 80);
        int seed = dice.Seed();
        Role driver = BeachLife.Bather(Astride);
        var stop = new Pose(Point(-40, 3), Point(40, 3)) { Turned = Turned.Front, Mood = Mood.Cross };
        sea.Stand(0, -8, 3, 70, 0, pen =>
        {
            Shade(pen, 44);
            pen.Shape("M-34 -20 V4 Q0 20 34 4 V-20 Z", "#fffaf0", 2.3f, 7);
            pen.Shape("M-34 -12 Q0 4 34 -12 V-4 Q0 12 -34 -4 Z", "#f04a3a", 0, 0);
            pen.Oval(0, -20, 34, 10, "#fffaf0", 2.2f, 0);
            pen.Moved(0, -15, () => Cast.Draw(pen, new Dice(seed), new(stop)
                {
                    Coat = Hex("#2f4a8f"),
                    Plain = true,
                    Dress = Bareheaded,
                    Size = .9f,
                    Before = (_, _) =>
                    {
                        foreach (float glove in new[] { -35f, 35f })
                            pen.Oval(glove, -71, 6, 5.6f, "#ffffff", 1.8f, 1);
                        pen.Shape("M-18 -97 Q-20 -117 0 -118 Q20 -117 18 -97 Q0 -91 -18 -97 Z", "#fffaf0", 2, 4);
                        pen.Shape("M-17 -98 Q0 -91 18 -98 L22 -92 Q2 -84 -16 -92 Z", "#2a3658", 1.8f, 0);
                        pen.Oval(0, -107, 4, 4, "#ffc72e", 1.4f, 0);
                        pen.Line("M-8 -46 H8", "#fffaf0", 4);
                    },
                }));
            Afloat.Ripples(pen, 46);
        }).IsPerson = true;
        Bob(sea, -112, 6, 1.9f, 90, false, pen =>
        {
            Shade(pen, 76);
            pen.Shape("M-70 -2 L-102 -18 L-68 -24 Z", "#58b058", 2.2f, 3);
            pen.Moved(-16, -16, () => Cast.Draw(pen, new Dice(seed + 1), driver));
            pen.Shape("M-74 -6 Q-70 -26 -40 -24 H20 Q30 -40 44 -34 Q52 -28 84 -20 Q92 -14 84 -6 H40 Q20 10 -30 8 Q-70 8 -74 -6 Z", "#6cc45e", 2.5f, 8);
            pen.Shape("M46 -8 l5 6 l5 -6 l5 6 l5 -6 l5 6 l5 -6 Z", "#fffaf0", 1.4f, 0);
            pen.Oval(40, -34, 7, 7.4f, "#fffaf0", 1.8f, 0);
            pen.Flat(Ellipse(42, -33, 2.6f, 3.2f), pen.Theme.Ink);
            for (int i = 0; i < 5; i++)
                pen.Shape($"M{-62 + i * 15} -8 l6 -9 l6 9 Z", "#3f8f4a", 1.4f, 0);
            Afloat.Ripples(pen, 84);
        });
        Bob(sea, -222, 22, 1.9f, 84, false, pen =>
        {
            Lilo(pen, "#ff7a3c", "#fffaf0");
            pen.Moved(-6, -10, () => Cast.Draw(pen, new Dice(seed + 2), driver));
            pen.Rod("M24 -20 Q26 -46 40 -46 Q54 -46 56 -20", "#a8703c", 3);
            pen.Offer(Holder.Top, 40, -12, .62f);
            pen.Shape("M20 -22 H60 L54 -2 H26 Z", "#e0a860", 2, 4);
            pen.Line("M23 -12 H57 M30 -19 L32 -4 M40 -19 V-4 M50 -19 L48 -4", "#a8703c", 1.8f);
            pen.Shape("M30 -24 H50 L47 -11 L40 -15 L33 -11 Z", "#fffaf0", 1.7f, 0);
        });
        Bob(sea, 118, 4, 1.9f, 96, true, pen =>
        {
            Shade(pen, 80);
            for (int i = 0; i < 2; i++)
                pen.Moved(-34 + i * 38, -12, () => Cast.Draw(pen, new Dice(seed + 5 + i), driver with { Size = i == 0 ? 1 : .78f }));
            pen.Shape("M-82 -26 Q-60 -8 0 -10 Q52 -10 82 -38 L90 -34 Q78 10 0 12 Q-70 12 -90 -20 Z", "#ffd23f", 2.5f, 8);
            pen.Shape("M82 -38 L92 -46 L97 -40 L90 -34 Z", "#8a5a34", 1.8f, 0);
            pen.Line("M-70 -12 Q0 8 76 -20", "#e0a62a", 2.6f);
            Afloat.Ripples(pen, 84);
        });
        Bob(sea, 226, 24, 1.9f, 84, true, pen =>
        {
            Lilo(pen, "#8a5ae0", "#ffc72e");
            pen.Moved(-8, -10, () => Cast.Draw(pen, new Dice(seed + 9), driver));
            pen.OfferTop(new(44, -14), .58f);
        });
        Bob(sea, 40, 50, 1.5f, 60, false, pen =>
        {
            Shade(pen, 44);
            pen.Moved(-10, -10, () => Cast.Draw(pen, new Dice(seed + 12), driver with { Size = .76f }));
            pen.Shape("M-46 -8 Q-48 -24 -34 -22 Q0 -12 22 -22 Q14 -52 34 -54 Q54 -54 52 -36 Q50 -26 44 -20 Q52 8 4 10 Q-40 10 -46 -8 Z", "#ffdf5a", 2.4f, 7);
            pen.Shape("M50 -42 Q66 -42 66 -36 Q60 -30 50 -33 Z", "#ff8a3c", 1.8f, 0);
            pen.Flat(Ellipse(42, -43, 2.4f, 3), pen.Theme.Ink);
            Afloat.Ripples(pen, 54);
        });
        sea.Stage.Offer(sea.At(-60, 62).X, sea.At(-60, 62).Y, 0, Surface.Water);
    }

    static void Lilo(Pen pen, Tone colour, Tone stripe)
    {
        Shade(pen, 72);
        var body = Trace("M-72 -4 Q-76 -17 -60 -19 H56 Q74 -18 72 -4 Q70 9 54 9 H-56 Q-70 9 -72 -4 Z");
        pen.Fill(body, colour, 0, 6);
        pen.Inside(body, () => pen.Line("M-44 -24 V14 M-14 -24 V14 M16 -24 V14 M46 -24 V14", stripe, 9));
        pen.Outline(body, colour, 2.4f);
        Afloat.Ripples(pen, 78);
    }

    /// <summary>On one leg, eyes closed. The teacher has practised all her life; one pupil has just begun.</summary>
    public static void Yoga(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(160, 110);
        int seed = dice.Seed();
        var tree = new Pose(Point(-5, -43), Point(5, -43))
        {
            Turned = Turned.Front,
            Arms = 1.8f,
            Mood = Mood.Calm,
            NearFoot = Point(-4, 0),
            FarFoot = Point(2, -19),
        };
        sea.Stand(-104, -28, 2.4f, 80, 0, pen =>
        {
            Plank(pen, "#22b8ac");
            Tone white = Hex("#fffaf6");
            pen.Line("M0 -36 V-4 M0 -4 l9 3", "#e8a03c", 3.6f);
            pen.Line("M3 -38 L14 -26 L3 -19", "#e8a03c", 3.4f);
            pen.Shape("M-34 -36 Q-26 -62 2 -62 Q22 -60 22 -46 Q14 -30 -6 -33 Q-20 -30 -34 -36 Z", white, 2.3f, 6);
            pen.Line("M-22 -42 Q-4 -36 10 -46", pen.Darker(white), 2.2f);
            pen.Limb(white, 8, Point(14, -52), Point(30, -70), Point(10, -88), Point(20, -104));
            pen.Oval(22, -108, 10, 8.6f, white, 2.1f, 2);
            pen.Shape("M30 -112 L58 -106 L30 -103 Z", "#f2a83c", 1.9f, 0);
            pen.Line("M20 -109 q4 3 7 0", pen.Theme.Ink, 2);
            pen.Line("M14 -114 Q2 -118 -6 -110", white, 3);
        });
        foreach (var (aside, below, number) in new[] { (12f, -44f, 0), (66f, 6f, 1), (-34f, 26f, 2) })
            sea.Stand(aside, below, 2.7f, 80, 0, pen =>
            {
                Plank(pen, Hues("#ff4f93 #ffc72e #8a5ae0")[number]);
                pen.Moved(0, -3, () => Cast.Draw(pen, new Dice(seed + number), BeachLife.Bather(tree) with { Dress = Bareheaded }));
            }).IsPerson = true;
        sea.Stand(60, 66, 1.2f, 80, 0, pen =>
        {
            pen.Moved(-34, 4, 1, 16, false, () => Plank(pen, Hex("#ff7a3c")));
            pen.OfferTop(new(-38, 8), .7f);
            foreach (float foot in new[] { 30f, 46f })
            {
                pen.Limb("#d99a6c", 8, Point(foot, 2), Point(foot + (foot - 38) * .5f, -26));
                pen.Oval(foot + (foot - 38) * .5f + 3, -31, 8, 5.4f, "#d99a6c", 1.8f, 2);
            }
            pen.Shape("M14 6 Q18 -12 26 -2 Q32 -14 38 -3 Q46 -14 50 -2 Q60 -10 62 6 Q38 18 14 6 Z", "#e4f7fc", 1.9f, 0);
        }).IsPerson = true;
    }

    static void Plank(Pen pen, Tone colour)
    {
        Shade(pen, 64);
        pen.Shape("M-62 -1 Q-36 -10 20 -9 Q54 -7 64 -1 Q52 8 18 9 Q-38 10 -62 -1 Z", colour, 2.2f, 4);
        pen.Line("M-68 7 Q0 20 70 5", SKColors.White.Fade(.85f), 3.6f);
    }

    /// <summary>The greengrocer rows to his customers. They have brought no money: where should they keep it?</summary>
    public static void Grocer(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(170, 90);
        int seed = dice.Seed();
        sea.Stand(0, 0, 3.2f, 150, 0, pen =>
        {
            Shade(pen, 128);
            pen.Moved(-84, -14, () => People.Draw(pen, new Dice(seed), Act.Sit, .98f, coat: Hex("#fffaf0")));
            Heap(pen, -26, "#8ad04a", 9);
            Heap(pen, 18, "#ffa02e", 8);
            pen.Offer(Holder.Top, 18, -34, .66f);
            Crate(pen, -26);
            Crate(pen, 18);
            Heap(pen, 62, "#e8434c", 7.4f);
            pen.Offer(Holder.Top, 62, -34, .66f);
            Crate(pen, 62);
            pen.Shape("M-138 -34 Q-120 -16 -90 -16 H92 Q118 -18 134 -38 Q130 8 84 10 H-86 Q-130 8 -138 -34 Z", "#2f9aa8", 2.6f, 10);
            pen.Line("M-124 -14 Q-100 -4 0 -4 Q100 -4 122 -16", "#ffc72e", 4.4f);
            pen.Rod("M-112 -12 V-130", "#a8734a", 4.4f);
            pen.Shape("M-176 -120 Q-160 -158 -112 -162 Q-64 -158 -48 -120 Q-64 -128 -80 -119 Q-96 -128 -112 -119 Q-128 -128 -144 -119 Q-160 -128 -176 -120 Z", "#ff4f93", 2.5f, 9);
            pen.Shape("M-144 -119 Q-138 -152 -112 -162 Q-86 -152 -80 -119 Q-96 -128 -112 -119 Q-128 -128 -144 -119 Z", "#fffaf0", 1.9f, 0);
            Afloat.Ripples(pen, 130);
        }).IsPerson = true;
        foreach (var (aside, below, size) in new[] { (60f, 52f, 1f), (118f, 40f, .78f), (-6f, 58f, 1f) })
            SeaTales.Wader(sea, aside, below, BeachLife.Bather(new(Point(-12, 14), Point(22, -14))) with { Size = size }, left: aside > 90, depth: 54);
    }

    static void Heap(Pen pen, float x, Tone fruit, float size)
    {
        for (int row = 0; row < 3; row++)
        for (int i = 0; i < 3 - row; i++)
            pen.Oval(x + (i - (2 - row) / 2f) * size * 1.5f, -42 - row * size * 1.2f, size, size, fruit, 1.7f, 2);
    }

    static void Crate(Pen pen, float x)
    {
        pen.Shape($"M{x - 20} -40 H{x + 20} V-12 H{x - 20} Z", "#d9a05c", 2.1f, 4);
        pen.Line($"M{x - 19} -31 H{x + 19} M{x - 19} -22 H{x + 19}", "#a8703c", 1.8f);
    }

    /// <summary>She asked for the largest kite of all. Her father had not thought of the wind.</summary>
    public static void Birthday(Stage stage, float across, float down, Dice dice)
    {
        var sea = new Tableau(stage, across, down, dice).Take(130, 90);
        int seed = dice.Seed();
        sea.Stand(0, 0, 4.2f, 140, 0, pen =>
        {
            Shade(pen, 108);
            pen.Shape("M-104 -22 L-70 -46 H92 L104 -22 Z", "#dcae74", 2.4f, 0);
            pen.Line("M-92 -30 H100 M-80 -38 H96", "#a8703c", 2);
            pen.Shape("M-104 -22 H104 V-6 Q0 6 -104 -6 Z", "#b98650", 2.4f, 6);
            // The guests sit behind the table.
            for (int i = 0; i < 3; i++)
                pen.Moved(-64 + i * 38, -44, () => Cast.Draw(pen, new Dice(seed + i), Guest(Hues("#ff4f93 #22b8ac #ffc72e")[i]), toLeft: i == 2));
            pen.Shape("M-80 -56 H24 L30 -28 Q22 -20 12 -28 Q2 -20 -8 -28 Q-18 -20 -28 -28 Q-38 -20 -48 -28 Q-58 -20 -68 -28 Q-78 -20 -86 -28 Z", "#fffaf0", 2.2f, 4);
            pen.Line("M-82 -42 H27", "#ff8fc0", 5);
            // Chocolates, and not a cake.
            pen.Oval(-26, -57, 19, 4.4f, "#8fd4e8", 1.8f, 0);
            for (int row = 0; row < 3; row++)
            for (int i = 0; i < 3 - row; i++)
                pen.Oval(-26 + (i - (2 - row) / 2f) * 10, -62 - row * 7, 5.4f, 5, "#8a5238", 1.5f, 1);
            pen.Offer(Holder.Top, 43, -24, .64f);
            // The smallest one has the kite, and her father has her foot.
            pen.Moved(66, -34, () => Cast.Draw(pen, new Dice(seed + 7), BeachLife.Bather(Poses.HandsUp with { Near = Point(-5, -42), Far = Point(10, -42) }) with { Dress = Bareheaded }));
            pen.Moved(69, -143, () => Cast.Draw(pen, new Dice(seed + 8), new(new Pose(Point(4, -42), Point(8, -42)) { Arms = 1.7f, Turned = Turned.Front, Mood = Mood.Laughing, NearFoot = Point(-7, 0), FarFoot = Point(6, -4) }) { Size = .66f, Coat = Hex("#ffc72e"), Woman = true, Dress = Bareheaded }));
            Kite(pen, new(73, -219));
            Afloat.Ripples(pen, 108);
        }).IsPerson = true;
    }

    static Role Guest(SKColor flowers) =>
        new(Poses.For(Act.Sit, new Dice(0), away: false))
        {
            Dress = Bareheaded,
            Size = .76f,
            Before = (pen, _) =>
            {
                for (int i = -2; i < 3; i++)
                    pen.Oval(1 + i * 6.4f, -93 + i * i * 1.3f, 4.6f, 4.4f, i % 2 == 0 ? flowers : Hex("#fffaf0"), 1.4f, 1);
            },
        };

    static void Kite(Pen pen, SKPoint hand) => pen.Moved(hand.X, hand.Y, 1, 12, false, () =>
        {
            pen.Line("M0 0 V-24", pen.Theme.Ink, 1.7f);
            pen.Line("M0 -20 Q22 -10 34 -22 Q46 -34 60 -24", "#ff7a3c", 3);
            pen.Shape("M0 -100 L34 -64 L0 -20 L-34 -64 Z", "#8a5ae0", 2.2f, 5);
            pen.Shape("M0 -100 L34 -64 L0 -64 Z M0 -20 L-34 -64 L0 -64 Z", "#ffc72e", 1.8f, 0);
            pen.Line("M0 -98 V-22 M-32 -64 H32", "#fffaf0", 2.2f);
        });
}
