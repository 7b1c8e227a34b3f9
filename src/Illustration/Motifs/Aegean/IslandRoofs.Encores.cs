namespace Roamly.Illustration;

/// <summary>For the roofs on which the others would only say it again.</summary>
public sealed partial class IslandRoofs
{
    readonly List<(Solid House, Area Floor, float Z)> empty = [];

    /// <summary>Here the dice have left a roof to the sun.</summary>
    internal void Leave(Solid house, Area floor, float z) => empty.Add((house, floor, z));

    /// <summary>Plays something on the longest roof that was left empty. Comes last, with dice of its own.</summary>
    public void Fill(Stage stage)
    {
        const float length = 2.3f,
            depth = 1.2f;
        var free = empty
            .Where(roof => roof.Floor.X1 - roof.Floor.X0 > length && roof.Floor.Y1 - roof.Floor.Y0 > depth)
            .Where(roof => IsSeen(stage.At(Middle(roof.Floor).X, Middle(roof.Floor).Y, roof.Z)))
            .OrderByDescending(roof => roof.Floor.X1 - roof.Floor.X0);
        foreach (var (house, floor, z) in free.Take(1))
            stage.On(house, () => Bowling(stage, Middle(floor).X, Middle(floor).Y, z, new(61)));
    }

    static SKPoint Middle(Area floor) => new((floor.X0 + floor.X1) / 2, (floor.Y0 + floor.Y1) / 2);

    static bool IsSeen(SKPoint at) => at is { X: > 100 and < Stage.Width - 100, Y: > 130 and < Stage.Height - 60 };

    /// <summary>He wants to go only once. The cat lies where it always lies.</summary>
    static void PlateTower(Stage stage, float x, float y, float z, Dice dice)
    {
        Cast.Add(stage, x - .35f, y - .1f, z, dice, new Role(Carrying) { Before = Plates, Dress = Bareheaded }, halfWidth: 70, height: 3.2f);
        Animals.Cat(stage, x + .12f, y + .3f, z, dice);
        Person(stage, x + .9f, y - .55f, z, dice, Act.Cheer, true, .74f);
        Person(stage, x - .8f, y + .2f, z, dice, Act.Point, false);
    }

    static readonly Pose Carrying = new(new(27, 13), new(39, 11))
    {
        Arms = 1.4f,
        Turned = Turned.Side,
        Lean = -7,
        Nod = -12,
        NearFoot = new(-12, -3),
        FarFoot = new(12, 0),
        Mood = Mood.Proud,
    };

    static void Plates(Pen pen, Look look)
    {
        for (int i = 0; i < 19; i++)
        {
            float aside = 30 + Turn.Sin(i * .42f) * 3.4f + i * i * .035f;
            pen.Oval(aside, -66 - i * 5.4f, 17, 5.2f, i % 3 == 1 ? "#8fc0e8" : "#fffdf8", 1.7f, 2);
        }
        pen.Oval(43, -167, 7, 2.2f, "#cfd8e4", 0, 0);
    }

    /// <summary>A present for the fishmonger. He has rolled it in himself, and wonders why it purrs.</summary>
    static void WoodenHorse(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x - .1f, y - .1f, z, .4f, 2.7f, halfWidth: 112, shadow: .6f, Horse);
        stage.Stand(x + .72f, y + .62f, z, .2f, .6f, halfWidth: 40, shadow: .2f, FishBoard);
        Animals.Cat(stage, x + .15f, y + .9f, z, dice);
        Person(stage, x - .85f, y + .55f, z, dice, Act.Talk, false);
    }

    static void Horse(Pen pen)
    {
        const string wood = "#d29a5c",
            dark = "#a8734a";
        foreach (float wheel in new[] { -36f, 50f })
            pen.Oval(wheel, -16, 10, 11, pen.Darker(dark), 2, 0);
        pen.Shape("M-66 -14 L-50 -28 H72 L58 -14 Z", "#e8bd84", 2, 0);
        pen.Rect(-66, -14, 124, 8, dark, 1, 2, 0);
        foreach (float wheel in new[] { -48f, 40f })
        {
            pen.Oval(wheel, -8, 11, 12, dark, 2.1f, 3);
            pen.Oval(wheel, -8, 3.4f, 3.8f, "#f2c14a", 1.4f, 0);
        }
        pen.Limb("#8a5a3c", 6, Point(-46, -92), Point(-68, -88), Point(-64, -56));
        foreach (var (hip, foot, far) in new[] { (-26f, -24f, true), (34f, 36f, true), (-38f, -40f, false), (24f, 22f, false) })
            pen.Limb(far ? pen.Darker(wood) : Hex(wood), 11, Point(hip, -60), Point(foot, -22));
        pen.Shape("M14 -86 L36 -138 Q42 -152 56 -148 L84 -126 Q88 -114 76 -112 L58 -116 L50 -70 Z", wood, 2.3f, 6);
        pen.Shape("M42 -146 L40 -162 L52 -148 Z", wood, 1.8f, 0);
        pen.Shape("M34 -142 L22 -140 L28 -128 L15 -124 L22 -112 L9 -106 L17 -94 L6 -86 L18 -82 Z", "#8a5a3c", 1.9f, 0);
        pen.Shape("M-54 -62 Q-60 -102 -34 -104 H32 Q54 -102 48 -62 Q0 -48 -54 -62 Z", wood, 2.4f, 9);
        pen.Line("M-54 -90 H50 M-56 -76 H50 M53 -126 L74 -120 M40 -98 L54 -94", dark, 2);
        pen.Oval(59, -136, 3.4f, 3.8f, SKColors.White, 1.4f, 0);
        pen.Flat(Ellipse(60, -136, 1.7f, 2), pen.Theme.Ink);
        // The hatch hangs open, and nobody inside can wait any longer.
        pen.Rect(-38, -97, 58, 30, "#4a3540", 2, 2, 0);
        pen.Inside(Rounded(-38, -97, 58, 30, 2), () =>
        {
            foreach (var (cat, coat) in new[] { (-25f, "#e8954a"), (-8f, "#4a4552"), (9f, "#f1ece4") })
                Stowaway(pen, cat, -66, Hex(coat));
        });
        pen.Shape("M-38 -67 H20 L24 -50 H-34 Z", "#e8bd84", 1.9f, 0);
        pen.Line("M-24 -66 l3 15 M-6 -66 l2 15 M10 -66 l3 15", dark, 1.5f);
        pen.OfferAmong(new(-36, 9), .56f);
    }

    static void Stowaway(Pen pen, float x, float y, SKColor coat)
    {
        pen.Shape(
            $"M{x - 8} {y - 9} L{x - 8} {y - 24} L{x - 3} {y - 19} H{x + 3} L{x + 8} {y - 24} L{x + 8} {y - 9} Q{x} {y - 1} {x - 8} {y - 9} Z",
            coat,
            1.6f,
            2
        );
        var eyes = coat.Green > 120 ? pen.Theme.Ink : Hex("#f0d858");
        pen.Flat(Ellipse(x - 3.3f, y - 12, 1.6f, 2), eyes);
        pen.Flat(Ellipse(x + 3.3f, y - 12, 1.6f, 2), eyes);
    }

    static void FishBoard(Pen pen)
    {
        pen.Shape("M-34 -6 L-24 -18 H34 L24 -6 Z", "#e8bd84", 1.9f, 0);
        pen.Rect(-34, -6, 58, 6, "#a8734a", 1, 1.8f, 0);
        foreach (var (x, y, scales) in new[] { (-12f, -15f, "#8fb4d8"), (8f, -13f, "#f0a070"), (-4f, -21f, "#a8c0cc") })
        {
            pen.Shape($"M{x - 10} {y} L{x - 19} {y - 7} L{x - 17} {y + 6} Z", scales, 1.5f, 0);
            pen.Oval(x, y, 13, 6, scales, 1.7f, 2);
            pen.Flat(Ellipse(x + 8, y - 1, 1.5f, 1.7f), pen.Theme.Ink);
        }
    }

    /// <summary>The wind wanted only the sheet. She does not let go, and neither does he.</summary>
    static void WashingDay(Stage stage, float x, float y, float z, Dice dice)
    {
        int he = dice.Seed(),
            she = dice.Seed();
        var cloth = dice.Pick(Hues("#8fc0e8 #f2a0a8 #f4c86a"));
        stage.Stand(x - .55f, y + .3f, z, .4f, 3.6f, halfWidth: 190, shadow: .3f, pen =>
        {
            // Bunched in her fists, and the wind has the rest.
            pen.Shape("M98 -150 Q110 -150 124 -160 Q142 -172 164 -164 Q186 -157 208 -169 Q200 -146 209 -120 Q186 -107 162 -117 Q138 -127 120 -130 Q108 -131 102 -126 Q106 -138 98 -150 Z", cloth, 2.3f, 7);
            pen.Line("M116 -146 Q142 -158 164 -151 Q184 -145 200 -153 M116 -138 Q142 -143 164 -134 Q184 -127 201 -135", "#fffdf8", 4.4f);
            pen.Moved(20, -86, 1, 58, false, () => Cast.Draw(pen, new Dice(she), new Role(Flying) { Woman = true, Dress = Bareheaded }));
            Cast.Draw(pen, new Dice(he), new Role(Holding) { Woman = false });
            pen.Oval(24, -82, 4.6f, 4.6f, "#e0a880", 1.5f, 1);
        });
        stage.Stand(x + .8f, y + .5f, z, .22f, .8f, halfWidth: 36, shadow: .25f, pen =>
        {
            pen.Oval(0, -22, 24, 9, "#fffdf8", 1.9f, 0);
            pen.Fill(Blob(new Dice(5), 0, -28, 19, 9, 8), cloth, 1.8f, 3);
            pen.Shape("M-26 -22 Q0 -11 26 -22 L20 0 Q0 7 -20 0 Z", "#d9a866", 2, 4);
            pen.Line("M-24 -14 Q0 -4 24 -14 M-22 -7 Q0 2 22 -7", "#a8734a", 1.8f);
        });
        Animals.Cat(stage, x + .3f, y + .95f, z, dice);
    }

    static readonly Pose Flying = new(new(-3, -34), new(7, -36))
    {
        Arms = 1.35f,
        NearFoot = new(-2, 0),
        FarFoot = new(4, -3),
        Mood = Mood.Amazed,
    };

    /// <summary>The melon is on its way. One of the bottles was taken, and the cat has offered to stand in.</summary>
    static void Bowling(Stage stage, float x, float y, float z, Dice dice)
    {
        Cast.Add(stage, x - 1, y, z, dice, new Role(Rolling) { Size = .78f });
        Cast.Add(stage, x - .35f, y - .5f, z, dice, new Role(NextMelon) { Size = .74f, Before = (pen, _) => pen.Moved(19, -55, () => Melon(pen)) });
        stage.Stand(x + .05f, y, z, .14f, .5f, halfWidth: 44, shadow: .16f, pen =>
        {
            pen.Line("M-40 -24 h16 M-44 -14 h20 M-38 -4 h14", "#9ab4d8", 2.6f);
            pen.Moved(0, -11, () => Melon(pen));
        });
        foreach (var (dx, dy) in new[] { (.62f, 0f), (.92f, -.17f), (.92f, .17f), (1.22f, -.34f), (1.22f, .34f) })
            stage.Stand(x + dx, y + dy, z, .07f, .6f, halfWidth: 12, shadow: .08f, pen =>
            {
                pen.Shape("M-6 0 Q-8 -17 -3 -24 V-35 H3 V-24 Q8 -17 6 0 Q0 3 -6 0 Z", "#fffdf8", 1.8f, 3);
                pen.Line("M-6 -8 Q0 -5 6 -8 M-6 -14 Q0 -11 6 -14", "#2f78c4", 2.6f);
            });
        stage.Stand(x + 1.22f, y, z, .09f, .9f, halfWidth: 30, shadow: .12f, pen =>
        {
            pen.Moved(0, 0, .8f, 0, false, () => ProudCat(pen));
            pen.OfferAmong(new(20, 12), .56f);
        });
    }

    static readonly Pose Rolling =
            new(new(-20, -2), new(24, 20))
            {
                Turned = Turned.Side,
                Lean = 20,
                Hip = 37,
                NearFoot = new(-21, -10),
                FarFoot = new(11, 0),
            },
        NextMelon = new(new(11, 20), new(22, 18)) { Nod = -3 };

    static void Melon(Pen pen)
    {
        pen.Oval(0, 0, 14, 12, "#5f9a4c", 2, 3);
        pen.Line("M-9 -7 Q-6 0 -9 8 M-1 -11 Q3 0 -1 11 M8 -8 Q11 0 8 8", "#3f6f3a", 2.6f);
    }
}
