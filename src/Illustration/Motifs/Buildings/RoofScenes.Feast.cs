namespace Roamly.Illustration;

/// <summary>What those do on the roofs of the fiesta who have had enough of the crowd.</summary>
static partial class RoofScenes
{
    static readonly Pose Aghast = new(new(-16, -19), new(17, -20)) { Turned = Turned.Front, Mood = Mood.Amazed };

    /// <summary>He needed three days for it. The cat needs one paw.</summary>
    static void Dominoes(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Add(x - 1, y - 1, z, x + 1, y + 1, z + .3f, margin: 24, pen =>
        {
            const int stones = 46;
            var row =
                from i in Enumerable.Range(0, stones)
                let share = 1 - i / (float)stones
                let angle = 5.1f - MathF.Sqrt(1 - share * .92f) * 15.4f
                let reach = .2f + .82f * share
                select Point(x + Turn.Cos(angle) * reach, y + Turn.Sin(angle) * reach);
            foreach (var (number, place) in row.Index().OrderBy(stone => stone.Item.X + stone.Item.Y))
            {
                var at = pen.At(place.X, place.Y, z);
                pen.Rect(at.X - 5, at.Y - 19, 10, 20, number % 9 == 4 ? "#f2b53e" : "#fffdf4", 2, 1.6f, 2);
                pen.Line($"M{at.X - 4} {at.Y - 9} h8", pen.Theme.Ink, 1.3f);
                pen.Flat(Ellipse(at.X + number % 3 - 1, at.Y - 14, 1.7f, 1.7f), pen.Theme.Ink);
                pen.Flat(Ellipse(at.X + 1 - number % 2 * 2, at.Y - 4, 1.7f, 1.7f), pen.Theme.Ink);
            }
            pen.OfferTop(pen.At(x + .96f, y + .84f, z), .56f);
        });
        stage.Stand(x + 1.15f, y - .35f, z, .16f, .8f, halfWidth: 40, shadow: .15f, pen =>
        {
            const string coat = "#e8933f";
            pen.Limb(coat, 4.5f, Point(16, -5), Point(32, -2), Point(30, -18));
            pen.Shape("M20 0 Q22 -15 4 -15 Q-12 -16 -14 -4 L-16 0 Q2 3 20 0 Z", coat, 1.9f, 3);
            pen.Line("M4 -14 v6 M10 -13 v5", "#b5642a", 2.4f);
            pen.Limb(coat, 5, Point(-9, -9), Point(-24, -14));
            pen.Shape("M-6 -12 L-5 -29 L-11 -23 H-17 L-23 -29 L-22 -12 Q-14 -4 -6 -12 Z", coat, 1.9f, 2);
            pen.Flat(Ellipse(-11, -17, 1.7f, 2.2f), pen.Theme.Ink);
            pen.Flat(Ellipse(-18, -17, 1.7f, 2.2f), pen.Theme.Ink);
        });
        Player(stage, x - .75f, y + .95f, z, dice, new Role(Aghast));
    }

    /// <summary>The other musicians did not come. Nobody has noticed.</summary>
    static void OneManBand(Stage stage, float x, float y, float z, Dice dice)
    {
        var hoop = dice.Pick(Hues("#3f84d0 #22a89c #7a55c8"));
        var all = new Role(new Pose(Point(-3, 17), Point(24, 5)) { Turned = Turned.Front, Mood = Mood.Proud, NearFoot = Point(-8, 0), FarFoot = Point(9, -8) })
        {
            Woman = false,
            Behind = (pen, _) =>
            {
                // A gong in a hoop. Drums are hidden elsewhere.
                pen.Oval(-20, -56, 36, 36, hoop, 2.3f, 5);
                pen.Oval(-20, -56, 30, 30, "#d99a3a", 1.8f, 3);
                pen.Oval(-20, -56, 17, 17, "#f0bf55", 1.6f, 2);
                pen.Line("M-4 -70 Q-24 -112 -46 -92", "#5a6078", 3.4f);
                pen.Rod("M-46 -92 L-38 -76", "#a8734a", 3.4f);
                pen.Oval(-35, -72, 6, 6, "#e5483a", 1.7f, 1);
                // Instead of the stick.
                pen.Moved(-32, -58, 1, 156, false, () => pen.OfferHanging(default, .62f));
                pen.OfferTop(new(30, -44), .6f);
                pen.Line("M4 -62 Q26 -66 36 -108", "#5a6078", 3.4f);
                pen.Shape("M28 -112 Q40 -120 54 -112 L52 -100 Q40 -106 30 -100 Z", "#f4c23e", 1.9f, 2);
            },
            Before = (pen, _) =>
            {
                pen.Moved(2, -50, 1, -24, false, () =>
                {
                    pen.Rod("M8 0 H40", "#6b4028", 3.4f);
                    pen.Shape("M-20 0 Q-20 -13 -8 -11 Q0 -7 6 -9 Q14 -8 14 0 Q14 8 6 9 Q0 7 -8 11 Q-20 13 -20 0 Z", "#e29a45", 2, 3);
                    pen.Oval(0, 0, 3.6f, 3.6f, "#5a3424", 1, 0);
                });
                // On a rod that his hat carries.
                pen.Rod("M-1 -100 V-128", "#5a6078", 3.6f);
                pen.Oval(-1, -109, 19, 5, "#f4c23e", 1.8f, 1);
                pen.Rod("M-1 -110 V-128", "#5a6078", 3.6f);
                pen.Oval(-1, -120, 19, 5, "#f4c23e", 1.8f, 1);
                pen.Oval(-1, -126, 4, 4, "#e5483a", 1.5f, 0);
            },
        };
        Player(stage, x - .1f, y, z, dice, all, height: 2.4f);
        Notes(stage, x + .55f, y - .55f, z);
        Person(stage, x + .95f, y + .35f, z, dice, Act.Dance, true, .74f);
        Person(stage, x - .6f, y + .95f, z, dice, Act.Dance, false, .74f);
    }

    /// <summary>The floor is as good as new. He will be down in two hours.</summary>
    static void PaintedCorner(Stage stage, float x, float y, float z, Dice dice)
    {
        var paint = dice.Pick(Hues("#f2788c #f2b53e #5fb0c8"));
        OnFloor(stage, x, y, z, 2.9f, 2.6f, pen =>
        {
            pen.Shape("M0 0 H174 V156 H0 V96 Q22 102 34 92 Q58 96 66 76 Q84 62 70 44 Q74 20 56 12 Q52 2 44 0 Z", paint, 2, 0);
            pen.Line("M96 18 H160 M86 40 H150 M92 66 H164 M78 92 H158 M48 112 H140 M16 134 H156", pen.Lighter(paint, .35f), 5);
        });
        var painter = new Role(new Pose(Point(-14, 2), Point(18, 24)) { Nod = 8, Mood = Mood.Amazed })
        {
            Coat = Hex("#fffaf0"),
            Before = (pen, _) =>
            {
                pen.Rod("M20 -46 L30 -6", "#a8734a", 3.4f);
                pen.Shape("M20 -8 L42 -4 L40 6 L18 2 Z", paint, 2, 2);
            },
        };
        Player(stage, x - 1, y - .85f, z, dice, painter);
        stage.Stand(x - 1.15f, y - .3f, z, .12f, .4f, halfWidth: 24, shadow: .12f, pen =>
        {
            pen.Line("M-11 -18 Q0 -36 11 -18", "#6a7084", 2.4f);
            pen.Shape("M-13 -18 L-10 2 Q0 6 10 2 L13 -18 Z", "#b8c2d2", 1.9f, 3);
            pen.Oval(0, -18, 13, 5, paint, 1.8f, 0);
        });
    }

    /// <summary>It had never been hugged. He has put on a mattress for it.</summary>
    static void CactusHug(Stage stage, float x, float y, float z, Dice dice)
    {
        var stripes = dice.Pick(Hues("#e2574f #3f84d0 #7a55c8"));
        stage.Stand(x + .3f, y - .25f, z, .25f, 2, halfWidth: 48, shadow: .25f, pen =>
        {
            const string green = "#5f9a5c";
            pen.Limb(green, 12, Point(0, -48), Point(28, -50), Point(28, -80));
            pen.Limb(green, 24, Point(0, -20), Point(0, -104));
            pen.Line("M-6 -26 V-102 M6 -26 V-102", pen.Darker(Hex(green)), 1.8f);
            pen.Line("M-8 -92 q3 -5 7 0 M3 -92 q3 -5 7 0 M-5 -82 q6 6 11 0", pen.Theme.Ink, 2.2f);
            pen.Oval(0, -117, 8, 7, "#f0457f", 1.7f, 2);
            pen.Shape("M-22 -26 H22 L16 4 Q0 9 -16 4 Z", "#d0714a", 2.1f, 4);
            pen.Shape("M20 -124 Q10 -131 12 -137 Q17 -141 20 -135 Q24 -141 28 -136 Q30 -130 20 -124 Z", "#e8344a", 1.5f, 0);
        });
        var brave = new Role(new Pose(Point(24, 2), Point(27, 8)) { Turned = Turned.Side, Lean = 8, Mood = Mood.Happy })
        {
            // Seen from the side, it is thin, and lies between the two of them.
            Behind = (pen, _) => pen.Moved(17, -42, 1, 5, false, () =>
            {
                pen.Rect(-10, -31, 21, 62, "#fffaf0", 7, 2.2f, 3);
                pen.Line("M-8 -20 H9 M-8 -8 H9 M-8 4 H9 M-8 16 H9", stripes, 4);
            }),
            Before = (pen, _) => pen.Line("M-11 -44 Q2 -38 26 -42 M-11 -30 Q2 -25 25 -27", "#8a5a3a", 2.8f),
        };
        Player(stage, x - .17f, y + .06f, z, dice, brave);
        Person(stage, x + .95f, y + .55f, z, dice, Act.Cheer, true, .74f);
    }

    /// <summary>She found them the house. It is only fair.</summary>
    static void CatQueen(Stage stage, float x, float y, float z, Dice dice)
    {
        var cushion = dice.Pick(Hues("#7a3f9a #c8304a #2f6f9a"));
        stage.Stand(x, y, z, .3f, 1, halfWidth: 50, shadow: .3f, pen =>
        {
            pen.Rect(-30, -18, 60, 20, "#d9a24e", 3, 2.1f, 4);
            pen.Shape("M-40 -20 Q-44 -36 -32 -34 H32 Q44 -36 40 -20 Q0 -12 -40 -20 Z", cushion, 2.1f, 4);
            pen.Flat(Ellipse(-40, -22, 4, 4), "#ffcf4a");
            pen.Flat(Ellipse(40, -22, 4, 4), "#ffcf4a");
            const string coat = "#fffaf2";
            pen.Limb(coat, 5, Point(-22, -36), Point(-40, -30), Point(-42, -42));
            pen.Shape("M-28 -32 Q-30 -56 -4 -55 Q18 -56 20 -40 L24 -32 Q-2 -27 -28 -32 Z", coat, 2, 4);
            pen.Shape("M6 -50 L5 -68 L12 -62 H21 L28 -68 L27 -50 Q17 -40 6 -50 Z", coat, 2, 2);
            pen.Line("M10 -55 q3 3 5 0 M19 -55 q3 3 5 0 M14 -49 q3 3 6 0", pen.Theme.Ink, 1.8f);
            // Her crown is of marigolds: those of gold are hidden.
            foreach (var (px, py) in new[] { (7f, -66f), (12f, -70f), (17f, -72f), (22f, -70f), (27f, -66f) })
                pen.Oval(px, py, 5, 4.6f, px is 12 or 22 ? "#f0457f" : "#ff9a1f", 1.5f, 1);
        });
        var fan = new Role(new Pose(Point(10, 10), Point(18, -4)) { Turned = Turned.Half, Nod = 5 })
        {
            Before = (pen, _) =>
            {
                pen.Rod("M12 -50 L30 -92", "#a8734a", 3.4f);
                pen.Shape("M28 -88 Q10 -112 24 -138 Q34 -146 46 -136 Q58 -112 32 -88 Z", "#6fb04e", 2.1f, 4);
                pen.Line("M30 -90 L36 -134 M31 -100 L20 -112 M33 -100 L48 -110 M33 -114 L24 -128 M34 -114 L47 -126", "#3f7a3a", 2);
            },
        };
        Player(stage, x - .75f, y + .15f, z, dice, fan, height: 2.6f);
        Person(stage, x + .8f, y - .3f, z, dice, Act.Tray, true);
    }

    /// <summary>He is too shy to ask her. The broom has said yes.</summary>
    static void BroomDance(Stage stage, float x, float y, float z, Dice dice)
    {
        var cloth = dice.Pick(Hues("#28a89c #ffb52e #3f8fe0"));
        var shy = new Role(new Pose(Point(18, 6), Point(24, -14)) { Turned = Turned.Side, Lean = -5, Mood = Mood.InLove, NearFoot = Point(-10, 0), FarFoot = Point(12, -8) })
        {
            Woman = false,
            Before = (pen, _) =>
            {
                pen.Rod("M34 -92 L42 -6", "#b5854e", 4);
                pen.Shape("M26 -88 L22 -116 Q32 -124 42 -118 L42 -90 Z", "#e8c060", 2, 3);
                pen.Line("M28 -92 L26 -114 M34 -92 L33 -117 M39 -92 L39 -116", "#b5853a", 1.8f);
                pen.Line("M26 -92 L42 -94", "#e5483a", 4);
                pen.Oval(41, -110, 6, 6, "#ff5f8f", 1.6f, 2);
                pen.Flat(Ellipse(41, -110, 2, 2), "#ffe06a");
                pen.Shape("M34 -62 L43 -63 Q62 -40 66 -14 Q42 0 16 -10 Q24 -40 34 -62 Z", cloth, 2.1f, 5);
                pen.Line("M22 -20 Q42 -10 63 -22 M26 -32 Q42 -24 58 -34", "#fff6dc", 3.4f);
            },
        };
        Player(stage, x - .25f, y + .1f, z, dice, shy);
        Notes(stage, x - .5f, y - .1f, z);
        Shrubs.Pot(stage, x + .85f, y - .6f, z, dice);
    }

    /// <summary>Whatever falls down belongs to the dog. So far, nothing has fallen down.</summary>
    static void FlyingTortillas(Stage stage, float x, float y, float z, Dice dice)
    {
        var cook = new Role(new Pose(Point(-14, 10), Point(26, -10)) { Turned = Turned.Half, Mood = Mood.Laughing })
        {
            Before = (pen, _) =>
            {
                pen.OfferHanging(new(96, -84), .62f);
                foreach (var (px, py) in new[] { (44f, -92f), (70f, -112f), (98f, -110f) })
                {
                    pen.Oval(px, py, 13, 6, "#f6dc9a", 1.9f, 2);
                    pen.Flat(Ellipse(px - 3, py, 3, 1.6f), "#d9a052");
                    pen.Line($"M{px - 22} {py + 6} l-8 4", SKColors.White, 2.4f);
                }
            },
        };
        Cast.Add(stage, x - .3f, y + .3f, z, dice, cook, halfWidth: 130, height: 2.2f);
        stage.Stand(x + .85f, y - .4f, z, .2f, 1.8f, halfWidth: 44, shadow: .2f, pen => pen.Moved(0, -34, 1, 38, true, () =>
        {
            const string coat = "#c98a50";
            pen.Limb(coat, 5, Point(-20, -24), Point(-32, -26), Point(-34, -38));
            pen.Rod("M-15 -14 L-22 2 M-8 -14 L-14 4 M8 -14 L18 -4 M14 -16 L24 -8", coat, 5);
            pen.Shape("M-22 -24 Q-20 -34 0 -31 Q16 -34 18 -22 Q18 -11 0 -11 Q-22 -10 -22 -24 Z", coat, 2, 4);
            pen.Oval(20, -38, 12, 11, coat, 2, 3);
            pen.Shape("M26 -33 Q38 -33 41 -24 Q32 -20 23 -29 Z", pen.Lighter(Hex(coat), .3f), 1.8f, 0);
            pen.Shape("M29 -35 Q42 -35 47 -27 Q40 -25 29 -31 Z", "#f07a8c", 1.5f, 0);
            pen.Shape("M25 -46 Q44 -50 46 -41 Q45 -35 27 -34 Z", pen.Lighter(Hex(coat), .3f), 1.8f, 0);
            pen.Oval(45, -43, 4, 3.6f, pen.Theme.Ink, 0, 0);
            pen.Flat(Ellipse(24, -42, 2, 2.4f), pen.Theme.Ink);
            pen.Shape("M12 -47 Q4 -46 6 -32 Q12 -28 16 -40 Z", pen.Darker(Hex(coat), 1.3f), 1.8f, 0);
        }));
    }

    /// <summary>The goalkeeper holds everything. They have no ball left.</summary>
    static void PricklyKeeper(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x + .05f, y - .55f, z, .3f, 1.9f, halfWidth: 76, shadow: .25f, pen =>
        {
            const string green = "#5f9a5c";
            pen.Line("M-62 -2 V-84 H62 V-2", "#a08a92", 2);
            for (int i = 1; i < 8; i++)
                pen.Line($"M{-62 + i * 15.5f} -84 V-2 M-62 {-2 - i * 10.4f} H62", SKColors.White.Fade(.75f), 1.4f);
            pen.Rod("M-62 0 V-86 H62 V0", "#fffaf0", 4.6f);
            pen.Limb(green, 12, Point(0, -30), Point(-32, -32), Point(-33, -62));
            pen.Limb(green, 12, Point(0, -38), Point(32, -40), Point(33, -68));
            pen.Limb(green, 23, Point(0, -14), Point(0, -80));
            pen.Line("M-6 -18 V-80 M6 -18 V-80", pen.Darker(Hex(green)), 1.7f);
            pen.Flat(Ellipse(-5, -72, 2.2f, 2.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(6, -72, 2.2f, 2.8f), pen.Theme.Ink);
            pen.Line("M-5 -63 q6 5 11 0", pen.Theme.Ink, 2.2f);
            pen.Shape("M-20 -20 H20 L15 4 Q0 8 -15 4 Z", "#d0714a", 2.1f, 4);
            foreach (var (px, py, colour) in new[] { (-36f, -70f, "#fffdf6"), (36f, -76f, "#f2b53e"), (15f, -44f, "#e2574f") })
            {
                pen.Oval(px, py, 10, 10, colour, 1.9f, 2);
                pen.Line($"M{px - 5} {py - 5} q5 4 10 0 M{px} {py - 1} v7", pen.Theme.Ink, 1.6f);
            }
        });
        Person(stage, x - .75f, y + .25f, z, dice, Act.Cheer, false, .74f);
        Person(stage, x - .05f, y + .75f, z, dice, Act.Talk, false, .74f);
    }

    /// <summary>With a snake he was too afraid.</summary>
    static void HoseCharmer(Stage stage, float x, float y, float z, Dice dice)
    {
        var flute = new Role(new Pose(Point(13, -4), Point(20, 0)) { Turned = Turned.Half, Hip = 23, NearFoot = Point(18, 1), FarFoot = Point(14, -2) })
        {
            Before = (pen, _) =>
            {
                pen.Rod("M12 -58 L34 -44", "#a8643a", 4.4f);
                pen.Oval(35, -43, 5, 6, "#e0a04e", 1.7f, 1);
            },
        };
        OnFloor(stage, x - .5f, y + .1f, z, .8f, .8f, pen =>
        {
            pen.Fill(Rounded(0, 0, 48, 48, 4), "#c8304a", 2, 0);
            pen.Stroke(Rounded(6, 6, 36, 36, 3), Hex("#ffd98a"), 3, exact: true);
        });
        Player(stage, x - .5f, y + .1f, z, dice, flute);
        stage.Stand(x + .45f, y - .2f, z, .25f, 2, halfWidth: 56, shadow: .24f, pen =>
        {
            const string hose = "#4fa85a";
            pen.Oval(0, -28, 21, 8, "#6a4630", 1.9f, 0);
            pen.Limb(hose, 9, Point(2, -24), Point(-12, -52), Point(10, -72), Point(-8, -96), Point(-2, -108));
            pen.Moved(-11, -99, 1, -58, false, () =>
            {
                pen.Shape("M-6 4 L-9 -12 H9 L6 4 Z", "#f2b53e", 1.9f, 2);
                pen.Line("M-5 -17 q-3 -9 -9 -13 M0 -18 v-14 M5 -17 q3 -9 9 -13", "#8fd6ea", 3);
            });
            pen.Shape("M-22 -28 Q0 -18 22 -28 Q28 -10 17 3 Q0 8 -17 3 Q-28 -10 -22 -28 Z", "#d9a24e", 2.1f, 5);
            pen.Line("M-24 -17 Q0 -7 24 -17 M-22 -7 Q0 3 22 -7", "#a8743a", 2);
        });
        Person(stage, x + .3f, y + .85f, z, dice, Act.Cheer, true, .74f);
    }

    /// <summary>He juggles with what there is. Nobody sits in the first row.</summary>
    static void CactusJuggler(Stage stage, float x, float y, float z, Dice dice)
    {
        var juggler = new Role(new Pose(Point(-23, -2), Point(23, -6)) { Turned = Turned.Front, Mood = Mood.Proud, Nod = -6 })
        {
            Before = (pen, _) =>
            {
                foreach (var (px, py, turn) in new[] { (-36f, -84f, -24f), (-27f, -124f, 16f), (4f, -146f, -12f), (33f, -122f, 28f), (38f, -82f, -8f) })
                    pen.Moved(px, py, 1, turn, false, () =>
                    {
                        pen.Oval(0, -9, 8, 10, "#5f9a5c", 1.8f, 2);
                        pen.Line("M-3 -16 V-3 M3 -16 V-3", "#c4dc8a", 1.5f);
                        pen.Oval(0, -19, 4, 3.4f, "#f0457f", 1.4f, 0);
                        pen.Shape("M-9 -3 H9 L6 10 H-6 Z", "#d0714a", 1.8f, 2);
                    });
            },
        };
        Player(stage, x, y - .2f, z, dice, juggler, height: 2.9f);
        for (int i = 0; i < 4; i++)
            Shrubs.Pot(stage, x - .85f + i * .3f, y + .65f + i * .06f, z, dice, .8f);
        Person(stage, x - .95f, y - .45f, z, dice, Act.LookUp, false, .74f);
        Person(stage, x + .9f, y - .5f, z, dice, Act.Cheer, true, .74f);
    }
}
