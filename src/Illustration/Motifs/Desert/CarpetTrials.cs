namespace Roamly.Illustration;

/// <summary>Nobody buys a carpet before it has flown: a stand to jump from, and cushions for those that only lie.</summary>
static class CarpetTrials
{
    const float Deck = 1.75f;

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice).Take(215, 150);
        Stand(field);
        Windsock(field, -188, -58);
        Cushions(field, 112, 84);
        field.Person(176, 62, Act.Cheer, left: true, size: .72f);
        field.Person(30, 112, Act.Point);
        foreach (var (aside, below) in new[] { (-104f, 70f), (-150f, 48f), (-196f, 26f) })
            Customer(field, aside, below);
        field.Offer(-30, 60);
        field.Offer(64, 50);
        field.Offer(-90, -20);
    }

    /// <summary>Under the deck lies the stock, in rolls.</summary>
    static void Stand(Tableau field)
    {
        var at = field.At(0, 0);
        float x = at.X - .9f,
            y = at.Y - .7f;
        int pilot = field.Dice.Seed(),
            seller = field.Dice.Seed();
        var solid = field.Stage.Add(x, y, 0, x + 1.8f, y + 1.4f, Deck + 2, margin: 40, pen =>
        {
            pen.Flat(Paving.Area(pen, x, y, x + 1.8f, y + 1.4f), Hex("#8a5a4a").Fade(.5f));
            Post(pen, x, y);
            Post(pen, x + 1.8f, y);
            Rolls(pen, x, y);
            Post(pen, x, y + 1.4f);
            Post(pen, x + 1.8f, y + 1.4f);
            pen.Box(x - .1f, y - .1f, Deck, x + 1.9f, y + 1.5f, Deck + .14f, "#c98d55", 2.2f, Hex("#e2b27a"));
            Steps(pen, x + .45f, y + 1.5f);
            pen.OfferTop(pen.At(x + 1.5f, y + .3f, Deck + .14f), .62f);
            var back = pen.At(x + .4f, y + 1, Deck + .14f);
            pen.Moved(back.X, back.Y, () => People.Draw(pen, new Dice(seller), Act.Push, 1));
            var edge = pen.At(x + 1.2f, y + 1.2f, Deck + .14f);
            pen.Moved(edge.X, edge.Y, () => Rider(pen, pilot));
        });
        solid.Widen(40, 0, 60, 10);
        field.Stage.CastBox(x, y, x + 1.8f, y + 1.4f, Deck);
    }

    static void Post(Pen pen, float x, float y) => pen.Limb("#a8734a", 7, pen.At(x, y), pen.At(x, y, Deck));

    static void Steps(Pen pen, float x, float y)
    {
        SKPoint foot = pen.At(x, y + .55f),
            top = pen.At(x, y, Deck + .3f);
        for (int side = 0; side < 2; side++)
            pen.Limb("#b97c48", 4, Point(foot.X + side * 20, foot.Y + side * 12), Point(top.X + side * 20, top.Y + side * 12));
        for (int i = 1; i < 8; i++)
        {
            var rung = Between(foot, top, i / 8f);
            pen.Line($"M{rung.X} {rung.Y} l20 12", "#8a5a34", 4);
        }
    }

    static void Rolls(Pen pen, float x, float y)
    {
        for (int row = 0; row < 3; row++)
        for (int i = 0; i < 5 - row; i++)
        {
            var end = pen.At(x + .28f + i * .31f + row * .155f, y + 1.2f, .14f + row * .25f);
            var cloth = pen.Theme.Awnings[(i + row * 2) % pen.Theme.Awnings.Length];
            pen.Limb(cloth, 17, Point(end.X + 40, end.Y - 26), end);
            pen.Oval(end.X, end.Y, 9.5f, 10, pen.Lighter(cloth, .5f), 1.8f, 0);
            pen.Line($"M{end.X - 4} {end.Y + 1} q0 -6 5 -5 q5 2 1 6", pen.InkFor(cloth), 1.6f);
        }
        pen.OfferAmong(pen.At(x + .78f, y + 1.3f), .7f);
    }

    static void Rider(Pen pen, int seed)
    {
        pen.Shape("M-54 -8 Q-20 -18 6 -4 Q34 8 62 -8 L74 12 Q40 30 6 18 Q-18 8 -44 16 Z", "#7a4fa0", 2.3f, 5);
        pen.Line("M-44 -4 Q-18 -10 6 3 Q34 14 60 1", "#ffe6b0", 3.4f);
        for (int i = 0; i < 4; i++)
            pen.Line($"M{64 + i * 3} {-6 + i * 5} l10 -2", "#ffe6b0", 2.4f);
        pen.Moved(0, 6, () => People.Draw(pen, new Dice(seed), Act.Sit, 1));
        // Safety first: a leather cap with goggles.
        pen.Shape("M-15 -66 Q-20 -98 1 -99 Q20 -98 17 -80 Q2 -85 -6 -77 Q-7 -64 -15 -66 Z", "#9a5a3a", 2, 4);
        pen.Line("M-16 -86 Q2 -94 18 -85", "#4a3a3a", 3);
        foreach (float at in new[] { 3f, 14f })
            pen.Oval(at, -89, 5.2f, 4.8f, "#bfe6ec", 1.9f, 0);
    }

    static void Windsock(Tableau field, float aside, float below) => field.Stand(aside, below, 3, 74, .12f, pen =>
        {
            pen.Limb("#f0e6d4", 4, Point(0, 0), Point(0, -168));
            pen.Shape("M2 -168 L62 -150 L58 -132 L2 -138 Z", "#d0444c", 2.1f, 4);
            pen.Shape("M17 -163 L31 -159 L29 -135 L16 -137 Z M45 -155 L54 -152 L51 -132 L43 -134 Z", "#fff4e0", 1.4f, 0);
        });

    /// <summary>The last test flight: two legs and a carpet.</summary>
    static void Cushions(Tableau field, float aside, float below)
    {
        var skin = field.Dice.Pick(Hues("#8a5a3c #b87a50"));
        field.Stand(aside, below, 1.6f, 76, .5f, pen =>
        {
            var cloth = pen.Theme.Awnings;
            Cushion(pen, -34, -26, cloth[1], -12);
            Cushion(pen, 30, -28, cloth[2], 10);
            pen.Limb(Hex("#355f8f"), 9, Point(-6, -30), Point(-16, -56), Point(-12, -72));
            pen.Limb(Hex("#355f8f"), 9, Point(8, -30), Point(20, -54), Point(26, -70));
            pen.Limb(skin, 6, Point(-12, -72), Point(-10, -80));
            pen.Limb(skin, 6, Point(26, -70), Point(30, -77));
            pen.Shape("M-18 -81 L-4 -84 Q-2 -94 -14 -94 Z M24 -78 L37 -82 Q40 -92 27 -91 Z", "#5a3a34", 1.8f, 0);
            pen.Shape("M-42 -34 Q-20 -52 4 -42 Q26 -32 44 -44 L52 -24 Q24 -14 2 -22 Q-18 -30 -34 -14 Z", "#e8743f", 2.2f, 4);
            pen.Line("M-34 -28 Q-16 -40 4 -32 Q26 -22 46 -34", "#ffe6b0", 3);
            Cushion(pen, -46, -6, cloth[3], 6);
            Cushion(pen, 2, -6, cloth[0], -4);
            Cushion(pen, 46, -5, cloth[5], 8);
        });
    }

    static void Cushion(Pen pen, float x, float y, SKColor cloth, float turn) => pen.Moved(x, y, 1, turn, false, () =>
        {
            pen.Shape("M-29 -17 Q0 -10 29 -17 Q22 0 29 14 Q0 9 -29 14 Q-22 0 -29 -17 Z", cloth, 2, 5);
            pen.Oval(0, -1, 6, 4.6f, "#ffe6b0", 1.4f, 0);
        });

    /// <summary>Waits with a carpet over the shoulder.</summary>
    static void Customer(Tableau field, float aside, float below)
    {
        int seed = field.Dice.Seed();
        var cloth = field.Dice.Pick(field.Stage.Theme.Awnings);
        field
            .Stand(aside, below, 2, 66, .22f, pen =>
            {
                People.Draw(pen, new Dice(seed), Act.Watch, 1);
                pen.Limb(cloth, 14, Point(34, -84), Point(-36, -62));
                pen.Oval(34, -84, 7, 8.5f, pen.Lighter(cloth, .5f), 1.8f, 0);
                pen.Line("M-20 -74 l4 13 M12 -84 l4 13", "#ffe6b0", 3);
            })
            .IsPerson = true;
    }
}
