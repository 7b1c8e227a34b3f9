namespace Roamly.Illustration;

/// <summary>A shop that sells ice in the dunes. Whoever is thirsty enough can see it.</summary>
static class Mirage
{
    static readonly SKColor Ice = Hex("#c4ecf2"),
        Cool = Hex("#8fd0da");

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var shop = new Tableau(stage, across, down, dice).Take(310, 130);
        Shimmer(shop);
        Kiosk(shop);
        IceHeap(shop, 118, 34);
        Carrier(shop, -128, 70, left: true);
        shop.Person(-62, 84, Act.Point, away: true);
        foreach (var (aside, below, act) in new[] { (-6f, 100f, Act.Watch), (48, 116, Act.LookUp), (104, 98, Act.Talk) })
            shop.Person(aside, below, act, left: true, size: act == Act.LookUp ? .72f : 1);
        Crawler(shop, -226, 62);
        Bather(shop, 214, 46);
        shop.Offer(164, 0);
        shop.Offer(-110, 20);
        shop.Offer(0, 62);
    }

    static void Shimmer(Tableau shop) =>
        shop.Ground(pen =>
        {
            pen.Flat(Smooth(new Dice(5), 6, 22, 218, 76, 14, .1f), Hex("#35b4c0").Fade(.42f));
            pen.Flat(Smooth(new Dice(6), 6, 22, 170, 52, 14, .1f), Hex("#7fe0e4").Fade(.5f));
            for (int i = 0; i < 8; i++)
                pen.Line($"M{-180 + i * 42} {24 + i % 3 * 20} q12 -8 24 0 t24 0", SKColors.White.Fade(.75f), 3.4f);
        });

    static void Kiosk(Tableau shop)
    {
        var at = shop.At(0, -22);
        float x = at.X - 1,
            y = at.Y - .6f;
        int seller = shop.Dice.Seed();
        var solid = shop.Stage.Add(x, y, 0, x + 2, y + 1.2f, 3.1f, margin: 20, pen =>
        {
            pen.Box(x, y, 0, x + 2, y + 1.2f, 2.1f, Cool);
            pen.OnLeftWall(x, y + 1.2f, 2.1f, () => Window(pen, seller));
            pen.OnRightWall(x + 2, y + 1.2f, 2.1f, () => Door(pen));
            pen.Box(x + .1f, y + 1.2f, .92f, x + 1.9f, y + 1.5f, 1, "#fff8ea");
            foreach (var (along, size) in new[] { (.3f, .22f), (.56f, .2f), (1.5f, .24f) })
                pen.Box(x + along, y + 1.24f, 1, x + along + size, y + 1.24f + size, 1 + size, Ice, 1.6f, SKColors.White);
            pen.OfferAmong(pen.At(x + 1.12f, y + 1.4f, 1), .64f);
            pen.Box(x - .16f, y - .16f, 2.1f, x + 2.16f, y + 1.4f, 2.28f, "#5fa8c4", 2.2f, Hex("#f6fdff"));
            Snow(pen, x, y);
        });
        solid.Widen(10, 30, 10, 20);
        shop.Stage.Lamp(x + 1, y + 1.5f, 1.4f, 210, "#bfeaff", .35f, solid);
        shop.Stage.CastBox(x, y, x + 2, y + 1.2f, 2.2f);
    }

    static void Window(Pen pen, int seller)
    {
        var opening = Rounded(12, 18, 96, 50, 3);
        pen.Fill(opening, "#3a5a78", 2, 0);
        pen.Inside(opening, () =>
        {
            pen.Rect(14, 34, 26, 4, "#c8dce4", 0, 0, 0);
            pen.Rect(18, 24, 8, 10, Ice, 1, 1.4f, 0);
            pen.Rect(28, 26, 8, 8, Ice, 1, 1.4f, 0);
            pen.Moved(66, 118, .92f, 0, false, () => People.Draw(pen, new Dice(seller), Act.Wave, 1, coat: Hex("#d0444c")));
        });
        pen.Outline(opening, Cool, 2.2f);
        for (int i = 0; i < 6; i++)
            pen.Shape($"M{i * 20} 128 l10 -36 l10 36 Z", i % 2 == 0 ? "#fff8ea" : "#5fa8c4", 0, 0);
    }

    static void Door(Pen pen)
    {
        pen.Rect(18, 34, 36, 92, "#3a5a78", 3, 2, 0);
        pen.Rect(18, 34, 12, 92, "#fff8ea", 2, 2, 0);
        pen.Line("M36 10 v18 M28 14 l16 10 M44 14 l-16 10", SKColors.White, 3);
    }

    static void Snow(Pen pen, float x, float y)
    {
        SKPoint left = pen.At(x - .16f, y + 1.4f, 2.24f),
            near = pen.At(x + 2.16f, y + 1.4f, 2.24f),
            right = pen.At(x + 2.16f, y - .16f, 2.24f);
        for (int i = 0; i < 13; i++)
        {
            var top = i < 8 ? Between(left, near, i / 8f + .04f) : Between(near, right, (i - 8) / 5f + .08f);
            pen.Shape($"M{top.X - 6} {top.Y} h12 l-6 {16 + i * 7 % 14} Z", Ice, 1.5f, 2);
        }
        var middle = pen.At(x + 1, y + .6f, 2.3f);
        pen.Moved(middle.X, middle.Y, () =>
        {
            pen.Shape(
                "M-84 2 Q-70 -24 -44 -22 Q-30 -48 0 -44 Q34 -48 46 -20 Q74 -22 84 4 Q30 30 0 28 Q-50 26 -84 2 Z",
                "#fbffff",
                2,
                9
            );
            pen.Line("M0 -46 V-104", "#5fa8c4", 5);
            pen.Line("M0 -138 V-92 M-20 -127 L20 -103 M20 -127 L-20 -103", "#3f86a8", 12);
            pen.Line("M0 -138 V-92 M-20 -127 L20 -103 M20 -127 L-20 -103", SKColors.White, 7);
            pen.OfferTop(new(-50, 0), .8f);
            pen.Shape("M-80 9 Q-72 -5 -58 -2 Q-40 -4 -28 9 Q-54 20 -80 9 Z", "#fbffff", 1.8f, 3);
        });
    }

    static void Block(Pen pen, float x, float y, float size)
    {
        pen.Rect(x - size / 2, y - size, size, size, Ice, 3, 2, 5);
        pen.Line($"M{x - size * .28f} {y - size * .35f} l{size * .34f} {-size * .42f}", SKColors.White, 3);
    }

    static void IceHeap(Tableau shop, float aside, float below) => shop.Stand(aside, below, 1.4f, 60, .5f, pen =>
        {
            pen.Line("M-52 2 H50 q8 0 8 -9", "#a8734a", 5);
            foreach (var (x, y) in new[] { (-30f, -2f), (0f, -2f), (30f, -2f), (-16f, -31f), (15f, -31f), (0f, -60f) })
            {
                if (x == 15)
                    pen.OfferAmong(new(37, -30), .56f);
                Block(pen, x, y, 29);
            }
            pen.OfferTop(new(0, -86), .55f);
        });

    /// <summary>Bought a block, and hurries: half of it runs down his back already.</summary>
    static void Carrier(Tableau shop, float aside, float below, bool left)
    {
        int seed = shop.Dice.Seed();
        shop.Stand(aside, below, 2.6f, 50, .22f, pen =>
        {
            People.Draw(pen, new Dice(seed), Act.Walk, 1, toLeft: left);
            pen.Moved(0, -103, () => Block(pen, 0, 0, 34));
            foreach (var (x, y) in new[] { (17f, -94f), (21, -74), (17, -52) })
                pen.Shape($"M{x} {y} q7 9 5 13 a5 5 0 0 1 -10 0 q-2 -4 5 -13 Z", Ice, 1.6f, 0);
            pen.Limb("#b87a50", 5, Point(-10, -68), Point(-24, -84), Point(-15, -106));
        }).IsPerson = true;
    }

    static void Crawler(Tableau shop, float aside, float below)
    {
        int seed = shop.Dice.Seed();
        shop.Ground(pen =>
        {
            for (int i = 0; i < 6; i++)
                pen.Line(
                    $"M{aside - 50 - i * 26} {below - 4 - i * 7} l-14 -4 M{aside - 46 - i * 26} {below + 10 - i * 7} l-14 -4",
                    "#b98a5a",
                    4
                );
        });
        var crawler = shop.Stand(aside, below, 1, 74, 0, pen =>
        {
            pen.Moved(-24, 0, () => People.Draw(pen, new Dice(seed), Crawling));
        });
        crawler.IsPerson = true;
        // He is long and low, and so is his shadow.
        crawler.Shadow = pen =>
        {
            for (int part = -48; part <= 16; part += 8)
            {
                var at = shop.At(aside + part, below - 2);
                Shading.Round(pen, at.X, at.Y, .1f, .3f);
            }
        };
    }

    /// <summary>On hands and knees, and one hand is there already.</summary>
    static readonly Pose Crawling = new(new(30, 2), new(16, -26))
    {
        Turned = Turned.Side,
        Hip = 20,
        Lean = 78,
        Nod = -70,
        NearFoot = new(-32, 0),
        FarFoot = new(-24, -2),
        Mood = Mood.Amazed,
    };

    /// <summary>Both hands together, high above the ice: whatever is cold, they hold it tight.</summary>
    static readonly Pose Treat = Poses.HandsUp with
    {
        Near = new(-10, -42),
        Far = new(10, -42),
        Act = Act.Cheer,
        Mood = Mood.Happy,
    };

    /// <summary>Somebody has found a better use for the goods.</summary>
    static void Bather(Tableau shop, float aside, float below)
    {
        int seed = shop.Dice.Seed();
        shop.Stand(aside, below, 1.7f, 66, .5f, pen =>
        {
            pen.Oval(0, -34, 50, 17, "#8a5a3c", 2, 0);
            pen.Moved(-4, 2, () => People.Draw(pen, new Dice(seed), Treat, .95f));
            Block(pen, -28, -26, 20);
            Block(pen, 26, -25, 22);
            pen.Shape("M-50 -34 Q0 -8 50 -34 L42 2 Q0 16 -42 2 Z", "#b97c48", 2.3f, 8);
            pen.Line("M-47 -20 Q0 4 47 -20", "#6f6a80", 4);
        }).IsPerson = true;
    }
}
