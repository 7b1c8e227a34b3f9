namespace Roamly.Illustration;

/// <summary>What goes on in the quiet streets of a harbour town, above the crowd.</summary>
static class TownTales
{
    /// <summary>He has stood up there for two hundred years. Nobody can say anything against a sandwich.</summary>
    public static void AdmiralAtLunch(Stage stage, float across, float down, Dice dice)
    {
        var square = new Tableau(stage, across, down, dice).Take(116, 62);
        SKColor stone = Hex("#b9bfca"),
            pale = Hex("#cdd2da");
        square.Stand(-44, -8, 1.5f, 50, .4f, pen =>
        {
            pen.Rect(-41, -12, 82, 16, "#d8cfc4", 2, 2.2f, 5);
            pen.Rect(-31, -66, 62, 56, "#e4dccf", 2, 2.2f, 9);
            pen.Rect(-38, -76, 76, 12, "#efe8dc", 2, 2.1f, 3);
            pen.Rect(-17, -48, 34, 20, "#d9a83e", 2, 1.8f, 3);
            pen.Line("M-11 -41 H11 M-11 -35 H6", "#8a6424", 2);
            // Where he has stood, the stone has stayed clean.
            pen.Flat(Ellipse(-9, -71, 8, 3.4f), Hex("#a89c90"));
            pen.Flat(Ellipse(9, -70, 8, 3.4f), Hex("#a89c90"));
            pen.OfferAmong(new(4, -68), .66f);
        });
        var admiral = new Role(
            new Pose(Point(15, 12), Point(20, -8))
            {
                Hip = 21,
                NearFoot = Point(20, 2),
                FarFoot = Point(26, -1),
                Mood = Mood.Happy,
            }
        )
        {
            Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]) { Trousers = [pale], Skin = [pale], Hair = [stone] },
            Coat = stone,
            Woman = false,
            Plain = true,
            Size = 1.12f,
            Behind = (pen, _) =>
            {
                pen.Rod("M-42 -16 V6 M36 -16 V6", "#7a5a48", 4);
                pen.Rect(-52, -24, 100, 9, "#b9824e", 2, 2, 3);
                pen.Shape("M-42 -24 L-43 -44 l4 3 l4 -3 l4 3 l4 -3 l4 3 L-24 -24 Z", "#e8d3a8", 1.9f, 2);
            },
            Before = (pen, _) =>
            {
                pen.Shape("M-33 -68 Q-22 -98 2 -101 Q26 -98 37 -68 Q20 -78 2 -78 Q-16 -78 -33 -68 Z", stone, 2, 4);
                pen.Line("M-23 -80 Q2 -95 27 -80", pale, 3);
                pen.Oval(2, -86, 5, 5, pale, 1.7f, 0);
                pen.Oval(-11, -51, 6.5f, 4.4f, pale, 1.7f, 2);
                pen.Shape("M14 -66 L34 -70 L31 -54 L17 -55 Z", "#f0c98a", 1.9f, 2);
                pen.Line("M16 -61 L32 -63", "#6fae52", 3.4f);
            },
        };
        var seat = square.At(42, 14);
        Cast.Add(stage, seat.X, seat.Y, 0, dice, admiral, halfWidth: 76);
        foreach (var (aside, below) in new[] { (84f, 32f), (8f, 36f), (66f, 46f) })
        {
            var crumb = square.At(aside, below);
            Animals.Pigeon(stage, crumb.X, crumb.Y, 0, dice);
        }
        square.Person(-126, 20, Act.LookUp, left: false, size: .76f);
    }

    /// <summary>It took the postman three pairs of trousers to find out how to bring letters to a house with a dog.</summary>
    public static void PostmanOnStilts(Stage stage, float across, float down, Dice dice)
    {
        const float high = 118;
        var street = new Tableau(stage, across, down, dice).Take(70, 36);
        var blue = Hex("#3f5fa8");
        var postman = new Role(
            new Pose(Point(13, 14), Point(28, 2))
            {
                NearFoot = Point(-6, 0),
                FarFoot = Point(8, -2),
                Mood = Mood.Happy,
            }
        )
        {
            Dress = new([Garment.Coat], [Garment.Shirt], [Hat.None]) { Trousers = [blue] },
            Coat = blue,
            Woman = false,
            Plain = true,
            Before = (pen, _) =>
            {
                pen.Shape("M-16 -95 Q-16 -112 0 -112 Q16 -112 17 -95 Z", blue, 1.9f, 3);
                pen.Shape("M5 -97 Q17 -99 25 -94 Q15 -92 6 -94 Z", "#2f3a5e", 1.6f, 0);
                pen.Line("M10 -72 Q0 -56 -14 -48", "#7a4a34", 3.4f);
                pen.Rect(-29, -52, 25, 21, "#a8683f", 3, 2, 3);
                pen.Rect(-24, -60, 13, 10, "#fffaf0", 1, 1.5f, 0);
                pen.Rect(27, -80, 24, 16, "#fffaf0", 1, 1.9f, 2);
                pen.Line("M27 -80 L39 -71 L51 -80", "#d9434a", 2);
                pen.OfferHanging(new(38, -47), .72f);
            },
        };
        int seed = dice.Seed();
        street.Stand(0, 0, 4, 70, .2f, pen =>
        {
            foreach (var (foot, top) in new[] { (-16f, -7f), (14f, 9f) })
            {
                pen.Limb("#c98f4e", 5.4f, Point(foot, 0), Point(top, -high - 22));
                pen.Line($"M{top - 8} {-high + 2} h16", "#8a5a34", 5);
            }
            pen.Moved(0, -high, () => Cast.Draw(pen, new Dice(seed), postman));
        }).IsPerson = true;
        street.Stand(-14, 28, 1, 60, .24f, pen =>
        {
            Critters.DrawTerrier(pen, Hex("#f4ead8"));
            pen.Line("M40 -54 l7 -9 M47 -47 l11 -5 M50 -37 l12 1", pen.Theme.Ink, 2.4f);
        });
    }
}
