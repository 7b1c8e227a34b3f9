namespace Roamly.Illustration;

/// <summary>What happens around cows, birds and babies in spring. All points are those of the picture.</summary>
static class FarmTales
{
    /// <summary>"You feel very sleepy." The neighbour only wanted to listen.</summary>
    public static void Hypnotist(Stage stage, float across, float down, SKPoint sleeper, Dice dice)
    {
        var meadow = new Tableau(stage, across, down, dice);
        var at = meadow.At(0, 0);
        var commanding = new Pose(Point(-9, 13), Point(27, -22)) { Arms = 1.2f, Turned = Turned.Side, Mood = Mood.Proud };
        Cast.Add(stage, at.X, at.Y, 0, dice, new Role(commanding)
        {
            Dress = new([Garment.Coat], [Garment.Coat], [Hat.Fez]),
            Coat = Hex("#5a3f7a"),
            Woman = false,
            Before = (pen, _) =>
            {
                pen.Line("M26 -92 L33 -72", "#fffaf0", 2);
                pen.Offer(Holder.Hands, 34, -42, .62f, isSpare: true);
            },
        }, toLeft: true);
        meadow.Stand(sleeper.X - across, sleeper.Y - down, 2, 50, 0, pen =>
            pen.Line("M0 -56 h9 l-9 10 h9 M16 -76 h12 l-12 13 h12", SKColors.White, 3)
        );
    }

    /// <summary>With this smile he frightens nobody.</summary>
    public static void Scarecrow(Stage stage, float across, float down, Dice dice)
    {
        var field = new Tableau(stage, across, down, dice);
        field.Stand(0, 0, 3, 80, .3f, pen =>
        {
            Tone sack = Hex("#ecd3a0");
            pen.Rod("M0 2 V-100 M-56 -84 H56", "#8a5a34", 6);
            foreach (int side in new[] { -1, 1 })
                pen.Line($"M{side * 50} -84 l{side * 13} -7 M{side * 50} -84 l{side * 15} 1 M{side * 50} -83 l{side * 12} 9", "#f2c85a", 3.4f);
            pen.Shape("M-50 -94 H50 V-75 L25 -72 L29 -24 L14 -30 L0 -23 L-15 -30 L-29 -24 L-25 -72 L-50 -75 Z", "#3f6fa8", 2.3f, 7);
            pen.Rect(4, -52, 16, 15, "#d8604a", 1, 1.7f, 0);
            pen.Line("M0 -92 V-26", "#2f4f7a", 2);
            pen.Oval(0, -128, 38, 35, sack, 2.3f, 7);
            pen.Oval(-14, -141, 4.6f, 5.4f, "#3a3648", 0, 0);
            pen.Oval(14, -141, 4.6f, 5.4f, "#3a3648", 0, 0);
            pen.OfferAmong(new(0, -102), .56f);
            pen.Shape("M-52 -150 Q0 -166 52 -150 Q28 -162 25 -182 Q0 -192 -25 -182 Q-28 -162 -52 -150 Z", "#e8b54a", 2.2f, 5);
            pen.Line("M-26 -165 Q0 -174 26 -165", "#d8434a", 5);
        });
        foreach (float perch in new[] { -44f, 42f })
        {
            var at = field.At(perch, 0);
            Animals.Pigeon(stage, at.X, at.Y, 1.5f, dice);
        }
    }

    /// <summary>He began with the vase, and could not stop.</summary>
    public static void DelftCow(Stage stage, float across, float down, Dice dice)
    {
        var yard = new Tableau(stage, across, down, dice);
        var blue = Hex("#3f6fc8");
        yard.Stand(0, 0, 1.4f, 62, .42f, pen =>
        {
            pen.Occupied(() => TulipFields.DrawCow(pen, blue, grazing: false));
            foreach (var (x, y) in new[] { (-2f, -49f), (24f, -47f), (-30f, -34f) })
            {
                for (int i = 0; i < 5; i++)
                    pen.Flat(Ellipse(x + Turn.Sin(i * 1.257f) * 4.2f, y - Turn.Cos(i * 1.257f) * 4.2f, 2.6f, 2.6f), blue);
                pen.Flat(Ellipse(x, y, 1.9f, 1.9f), Hex("#ffd23c"));
            }
        });
        yard.Person(84, -20, Act.Paint, left: true);
        yard.Stand(-62, 36, .6f, 32, .16f, pen =>
        {
            pen.Line("M-12 -16 L-15 1 M12 -16 L15 1 M0 -14 V4", "#8a5a40", 4);
            pen.Oval(0, -18, 19, 8, "#c99460", 2, 2);
            pen.OfferAmong(new(-2, -17), .6f);
            // His brushes stand before it.
            pen.Line("M11 -22 L7 -38 M14 -22 L15 -41 M17 -22 L22 -36", "#a8734a", 2.4f);
            pen.Rect(7, -25, 14, 14, "#c3cad8", 2, 1.8f, 2);
        });
    }

    /// <summary>The mill has had a little one. It can turn already.</summary>
    public static void YoungMill(Stage stage, float across, float down, Dice dice)
    {
        var lawn = new Tableau(stage, across, down, dice);
        lawn.Stand(0, 0, 2.2f, 50, .34f, pen =>
        {
            pen.Shape("M-24 0 L-19 -32 H19 L24 0 Q0 10 -24 0 Z", "#b8604a", 2.2f, 7);
            pen.Shape("M-6 4 V-13 Q0 -21 6 -13 V4 Z", "#2f6b4c", 1.8f, 0);
            pen.Shape("M-15 -34 L-11 -84 H11 L15 -34 Z", "#5f7a6c", 2.1f, 7);
            pen.Rect(-27, -38, 54, 8, "#d2a878", 2, 2, 2);
            pen.Shape("M-16 -82 Q-15 -106 2 -106 Q18 -104 17 -82 Q0 -74 -16 -82 Z", "#4f6a5c", 2.1f, 5);
            // Everybody shall see that it is a girl.
            pen.Shape("M-2 -108 L-15 -117 V-101 Z M4 -108 L17 -117 V-101 Z", "#f48fb4", 1.8f, 2);
            pen.Oval(1, -108, 4, 4, "#f48fb4", 1.7f, 0);
            pen.Limb("#7a5440", 6, Point(0, -88), Point(-8, -86));
            pen.OfferAmong(new(-6, -48), .72f);
        });
        lawn.Stand(-38, 14, .7f, 14, .1f, pen =>
        {
            pen.Rect(-8, -27, 16, 27, "#fffdf6", 4, 1.9f, 3);
            pen.Line("M-5 -18 h5 M-5 -12 h5 M-5 -6 h5", "#8fb8d8", 1.8f);
            pen.Rect(-8, -33, 16, 7, "#f48fb4", 2, 1.8f, 0);
            pen.Oval(0, -37, 4, 5, "#e8b48a", 1.6f, 0);
        });
        lawn.Person(-76, 0, Act.Flowers);
        lawn.Person(62, 8, Act.Phone, left: true);
    }

    /// <summary>New neighbours. The cat has been looking forward to them since morning.</summary>
    public static void MovingBirds(Stage stage, float across, float down, Dice dice)
    {
        var green = new Tableau(stage, across, down, dice);
        green.Stand(0, 0, 2.6f, 50, .2f, pen =>
        {
            pen.Rod("M0 2 V-84", "#a8734a", 7);
            pen.Rect(-23, -90, 46, 7, "#c99460", 2, 2, 2);
            pen.Shape("M32 4 L11 -87 L26 -90 L47 1 Z", "#e0b878", 2, 2);
            pen.Line("M36 -10 L20 -80 M39 -30 L28 -78", "#b5854e", 1.8f);
            pen.OfferAmong(new(-3, -88), .62f);
            pen.Rect(-21, -96, 36, 9, "#d8744a", 1, 1.8f, 2);
            for (int i = 0; i < 6; i++)
                pen.Oval(-18 + i * 6, -98 - i % 2 * 2, 3.6f, 3.6f, i % 2 == 0 ? "#f6c83a" : "#f48fb4", 1.3f, 0);
        });
        green.Stand(84, 22, 1, 50, .24f, pen =>
        {
            pen.Shape("M-26 -20 V-44 Q-16 -52 -6 -44 V-32 H10 V-20 Z", "#d8434a", 2, 4);
            pen.Rod("M18 -20 V-48", "#8a5a34", 2.6f);
            pen.Shape("M8 -46 L13 -60 H23 L28 -46 Z", "#f6d36a", 1.9f, 2);
            pen.Shape("M-32 -20 H32 L28 -7 H-28 Z", "#b5763f", 2, 3);
            pen.Line("M32 -14 L58 -8", "#8a5a34", 3);
            pen.Oval(-8, -6, 9, 9, "#7a5440", 2, 0);
            pen.Oval(-8, -6, 3, 3, "#f2dcae", 1.4f, 0);
        });
        foreach (var (aside, below) in new[] { (114f, 36f), (132f, 52f), (40f, 30f) })
        {
            var bird = green.At(aside, below);
            Animals.Pigeon(stage, bird.X, bird.Y, 0, dice);
        }
        var cat = green.At(-62, 26);
        Animals.Cat(stage, cat.X, cat.Y, 0, dice);
    }

    /// <summary>"It has its father's nose", say the aunts.</summary>
    public static void Pram(Stage stage, float across, float down, Dice dice)
    {
        var quay = new Tableau(stage, across, down, dice);
        quay.Stand(0, 0, 1.5f, 60, .34f, pen =>
        {
            pen.Rod("M-30 -42 Q-46 -46 -52 -56", "#6a5a62", 3.4f);
            pen.Shape("M-34 -42 Q-30 -56 0 -56 Q30 -56 36 -42 Z", "#2f5f78", 2, 0);
            pen.Shape("M-26 -42 Q-26 -57 -10 -56 Q2 -55 2 -42 Z", "#fffaf0", 1.8f, 2);
            pen.OfferAmong(new(11, -34), .66f);
            pen.Shape("M-36 -44 Q-38 -84 -4 -82 Q-16 -66 -14 -44 Z", "#3f8fa8", 2.2f, 5);
            pen.Line("M-27 -46 Q-28 -70 -6 -81", pen.Darker(Hex("#3f8fa8")), 2);
            pen.Shape("M-37 -45 H38 Q37 -19 16 -18 H-16 Q-37 -20 -37 -45 Z", "#3f8fa8", 2.2f, 6);
            pen.Line("M-34 -38 H35", "#fffaf0", 3);
            foreach (float wheel in new[] { -20f, 20f })
            {
                pen.Stroke(Ellipse(wheel, -9, 10, 10), pen.Theme.Ink, 3.4f, exact: true);
                pen.Line($"M{wheel - 8} -9 h16 M{wheel} -17 v16", "#c9ced8", 1.6f);
            }
        });
        quay.Person(-70, -12, Act.Push);
        quay.Person(64, -18, Act.Talk, left: true);
    }

    /// <summary>It had just found such fine mud.</summary>
    public static void PigletBath(Stage stage, float across, float down, Dice dice)
    {
        var yard = new Tableau(stage, across, down, dice);
        yard.Stand(0, 0, 1.4f, 60, .36f, pen =>
        {
            Tone wood = Hex("#b5804e");
            pen.Oval(0, -29, 36, 12, "#7a5440", 2.1f, 0);
            pen.Oval(0, -27, 32, 9, "#8fc8d8", 0, 0);
            pen.OfferAmong(new(2, -16), .66f);
            foreach (var (x, y, size) in new[] { (-25f, -28f, 9f), (-13f, -23f, 8f), (1f, -21f, 8f), (15f, -23f, 9f), (26f, -28f, 8f) })
                pen.Oval(x, y, size, size * .8f, SKColors.White, 1.6f, 2);
            pen.Shape("M-37 -29 Q-20 -17 0 -17 Q20 -17 37 -29 L31 -2 Q0 12 -31 -2 Z", wood, 2.3f, 7);
            pen.Line("M-34 -17 Q0 -3 34 -17", "#6a7590", 3.4f);
            foreach (var (x, y) in new[] { (-31f, -50f), (-20f, -62f), (-40f, -62f) })
                pen.Stroke(Ellipse(x, y, 5, 5), SKColors.White, 2);
        });
        yard.Person(52, 6, Act.Sweep, left: true);
    }
}
