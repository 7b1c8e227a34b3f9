namespace Roamly.Illustration;

/// <summary>A party in armour on its way to a tournament. It changes here, and has eleven minutes.</summary>
static class KnightParty
{
    static readonly SKColor Steel = Hex("#bcc6d6");
    static readonly Wardrobe Armour = new([Garment.Vest], [Garment.Vest], [Hat.Hood]) { Trousers = [Hex("#9aa6ba")], Gloves = false };

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var party = new Tableau(stage, across, down, dice).Take(150, 70);
        Lance(party, 14, -30);
        Knight(party, -118, 22, Act.Read, "#3f8a5a", left: true);
        Knight(party, -24, 24, Act.Watch, "#e0a23c", left: false);
        Knight(party, 82, 16, Act.Cheer, "#c9404a", left: false);
        Rusty(party, 44, 84);
        party.Offer(-70, 60);
    }

    static void Knight(Tableau party, float aside, float below, Act act, string colour, bool left)
    {
        var pose = Poses.For(act, new Dice(1), away: false);
        if (act == Act.Watch)
            pose = pose with { Act = Act.Stroll };
        var at = party.At(aside, below);
        Cast.Add(party.Stage, at.X, at.Y, 0, party.Dice, Role(pose, colour), left);
    }

    static Role Role(Pose pose, string colour) =>
        new(pose with { Offers = (pen, _) => Surcoat(pen, Hex(colour), pose.Hip < 30) })
        {
            Dress = Armour,
            Coat = Steel,
            Woman = false,
            Before = (pen, _) =>
            {
                Mail(pen, pose);
                if (pose.Act != Act.Stroll)
                    return;
                // He has his hands full, whatever it is.
                pen.Offer(Holder.Hands, 15, -33, .6f);
                pen.Oval(8, -46, 4.4f, 4.4f, "#d4dcea", 1.6f, 1);
            },
        };

    /// <summary>In the colour of his house; the arms come before it.</summary>
    static void Surcoat(Pen pen, SKColor colour, bool sits)
    {
        float hem = sits ? 34 : 50;
        pen.Shape($"M-9 -3 Q0 3 10 -3 L11 26 L14 {hem} Q1 {hem + 6} -12 {hem} L-10 26 Z", colour, 1.9f, 4);
        pen.Line("M-10 25 Q1 29 11 25", "#6a4a34", 3.4f);
        pen.Shape("M1 6 L7 13 L1 21 L-5 13 Z", "#fff6e6", 1.4f, 0);
    }

    /// <summary>Rings on the hood, and knees that shine.</summary>
    static void Mail(Pen pen, Pose pose)
    {
        float head = pose.Hip + 47;
        for (int i = 0; i < 5; i++)
            pen.Line($"M{-11 + i * 5.4f} {-head - 16 + MathF.Abs(i - 2) * 2.4f} q2.6 3.4 5 0", "#6a7694", 1.6f);
        if (pose.Hip < 30)
            return;
        foreach (float knee in new[] { -6f, 6f })
            pen.Oval(knee, -19, 4.8f, 4.8f, "#e4eaf4", 1.6f, 1);
    }

    /// <summary>It does not fit through any door of the train. At least all can hang their things on it.</summary>
    static void Lance(Tableau party, float aside, float below)
    {
        int one = party.Dice.Seed(),
            other = party.Dice.Seed();
        var walking = Poses.For(Act.Walk, new Dice(1), away: false);
        var stand = party.Stand(aside, below, 2.2f, 220, .3f, pen =>
        {
            foreach (var (x, seed, colour) in new[] { (-112f, one, "#3f6fb8"), (104f, other, "#8a5ab0") })
                pen.Moved(x, 0, () => Cast.Draw(pen, new Dice(seed), Role(walking with { Far = Point(13, -4) }, colour), toLeft: true));
            pen.Rod("M-146 -69 L222 -64", "#c9404a", 5.5f);
            for (int i = 0; i < 11; i++)
                pen.Line($"M{-130 + i * 34} -69 l9 2", "#fff6e6", 6);
            pen.Shape("M-170 -70 L-144 -77 V-61 Z", "#c9d2e2", 2, 2);
            Hung(pen, -66, 26, () =>
            {
                pen.Shape("M-16 0 H16 L18 20 H3 L0 10 L-3 20 H-18 Z", "#fff6e6", 1.9f, 3);
                pen.Flat(Ellipse(-8, 9, 3, 3), Hex("#e0484f"));
                pen.Flat(Ellipse(9, 10, 3, 3), Hex("#e0484f"));
                pen.Flat(Ellipse(0, 4, 3, 3), Hex("#e0484f"));
            });
            Hung(pen, -26, 12, () =>
            {
                for (int i = 0; i < 3; i++)
                    pen.Limb("#b5503a", 6.5f, Point(-3 + i % 2 * 6, 2 + i * 13), Point(3 - i % 2 * 6, 12 + i * 13));
            });
            Hung(pen, 16, 16, () =>
            {
                pen.Offer(Holder.Basket, 0, 18, .62f);
                pen.Shape("M-20 4 Q0 10 20 4 L15 27 Q0 33 -15 27 Z", "#c99a5e", 2, 4);
                pen.Line("M-18 13 Q0 19 18 13", "#8a5f38", 1.8f);
                pen.Line("M-19 5 L0 -14 L19 5", "#8a5f38", 2.2f);
            });
            Hung(pen, 58, 12, () =>
            {
                pen.Oval(0, 14, 14, 14, "#5a5668", 2, 3);
                pen.Rod("M0 0 V-10", "#5a5668", 3);
            });
        });
        stand.IsPerson = true;
    }

    static void Hung(Pen pen, float x, float rope, Action draw)
    {
        pen.Line($"M{x} -66 v{rope}", "#6a5a62", 2);
        pen.Moved(x, -66 + rope, draw);
    }

    /// <summary>It rained on the way. His squire has brought the oil.</summary>
    static void Rusty(Tableau party, float aside, float below)
    {
        int knight = party.Dice.Seed(),
            squire = party.Dice.Seed();
        party
            .Stand(aside, below, 1.7f, 90, .4f, pen => pen.Moved(0, 0, 1, 0, mirrored: true, () =>
            {
                pen.Shape("M-23 2 Q-28 -14 -17 -23 Q-2 -28 12 -23 Q22 -12 17 2 Q-2 6 -23 2 Z", "#a39bb0", 2.1f, 6);
                var sitting = new Pose(Point(12, 20), Point(15, 18)) { Hip = 27, NearFoot = Point(25, -13), FarFoot = Point(15, 0), Mood = Mood.Cross };
                Cast.Draw(pen, new Dice(knight), Role(sitting, "#2f8f9a"));
                pen.Moved(58, 6, () =>
                    Cast.Draw(pen, new Dice(squire), new Role(new Pose(Point(14, 12), Point(20, 8)) { Turned = Turned.Side, Hip = 20, Lean = 12, NearFoot = Point(-4, 0), FarFoot = Point(9, 0) })
                    {
                        Size = .76f,
                        Dress = new([Garment.Tunic], [Garment.Tunic], [Hat.Beret]),
                        Coat = Hex("#3f8a5a"),
                    }, toLeft: true)
                );
                pen.Shape("M36 -24 L50 -26 L51 -12 L38 -11 Z", "#f2bc3c", 1.8f, 2);
                pen.Line("M37 -22 L25 -29", "#b5803a", 2.6f);
                pen.Oval(21, -24, 2.2f, 3.2f, "#4a4658", 0, 0);
            }))
            .IsPerson = true;
    }
}
