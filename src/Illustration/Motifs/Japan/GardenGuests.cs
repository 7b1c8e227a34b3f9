namespace Roamly.Illustration;

/// <summary>Small scenes on lawns and water. Each lacks one thing, and it is always there.</summary>
static class GardenGuests
{
    /// <summary>He has been looking for it all morning.</summary>
    public static void Catcher(Tableau lawn)
    {
        var creeping = new Role(
            new Pose(Point(20, 12), Point(26, 4))
            {
                Turned = Turned.Side,
                Lean = 16,
                Hip = 39,
                NearFoot = Point(-16, 0),
                FarFoot = Point(14, 0),
                Holds = (pen, grip) =>
                {
                    pen.Rod($"M{grip.Near.X - 10} {grip.Near.Y + 12} L{grip.Far.X + 26} {grip.Far.Y - 24}", "#b98a5a", 4);
                    float x = grip.Far.X + 36,
                        y = grip.Far.Y - 32;
                    pen.Shape($"M{x - 16} {y - 4} Q{x - 2} {y + 34} {x + 22} {y + 30} Q{x + 20} {y + 10} {x + 15} {y + 2} Z", SKColors.White.Fade(.8f), 1.8f, 0);
                    pen.Oval(x, y, 17, 8, SKColors.White.Fade(.5f), 2.6f, 0);
                },
            }
        )
        {
            Dress = new([Garment.Shorts], [Garment.Shorts], [Hat.Straw]),
            Woman = false,
            Behind = (pen, _) => pen.OfferAmong(new(6, -89), .66f),
        };
        var at = lawn.At(0, 0);
        Cast.Add(lawn.Stage, at.X, at.Y, 0, lawn.Dice, creeping, toLeft: true, halfWidth: 110, height: 2.6f);
    }

    /// <summary>She has had it done for the feast. It slowly gets out of shape.</summary>
    public static void Hairdo(Tableau way)
    {
        var elegant = new Role(new Pose(Point(-13, 26), Point(20, -14)) { Mood = Mood.Proud })
        {
            Dress = new([Garment.Robe], [Garment.Robe], [Hat.None]),
            Woman = true,
            Plain = true,
            Coat = Hex("#7a6ab8"),
            Before = (pen, look) =>
            {
                // Pinned up with it.
                pen.OfferAmong(new(-4, -101), .6f);
                pen.Shape("M-17 -97 Q-14 -109 -3 -108 Q10 -108 14 -98 Q2 -104 -17 -97 Z", look.HairColour, 1.7f, 2);
                pen.Line("M-22 -110 L14 -99", "#f2c14a", 3);
            },
        };
        var at = way.At(0, 0);
        Cast.Add(way.Stage, at.X, at.Y, 0, way.Dice, elegant, halfWidth: 50, height: 2.6f);
        way.Person(60, 14, Act.Watch, left: true);
    }

    /// <summary>The others have been up since six.</summary>
    public static void LastDuckling(Tableau pond) =>
        pond.Stand(0, 0, 1, 44, 0, pen =>
        {
            pen.Line("M-34 -4 Q-40 6 -20 10 M34 -4 Q40 6 20 10", SKColors.White.Fade(.85f), 2.6f);
            pen.Oval(1, -13, 16, 14, "#ffd84a", 2, 3);
            pen.Shape("M-8 -17 Q-10 -33 -3 -38 Q8 -35 9 -17 Z", "#ffd84a", 2, 2);
            pen.Oval(-3, -41, 11, 10.5f, "#ffd84a", 2, 2);
            pen.Shape("M-12 -43 L-22 -38 L-12 -36 Z", "#f0903a", 1.6f, 0);
            pen.Line("M-8 -43 h5", pen.Theme.Ink, 2);
            pen.OfferAmong(new(0, 6), .6f);
        });
}
