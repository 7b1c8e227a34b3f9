namespace Roamly.Illustration;

/// <summary>What only happens in the garden when the sun is low.</summary>
static class EveningTales
{
    /// <summary>Each carries a wish over the pond. The ducks have given them right of way.</summary>
    public static void FloatingLantern(Tableau pond, bool isRed)
    {
        Tone paper = Hex(isRed ? "#ff9a5c" : "#ffe9a8");
        pond.Stand(0, 0, .9f, 44, 0, pen =>
        {
            pen.Mist(0, 12, 54, 23, Hex("#ffd27c").Fade(.85f));
            pen.Line("M-26 9 Q-30 16 -14 18 M26 9 Q30 16 12 18", SKColors.White.Fade(.7f), 2.2f);
            pen.Shape("M-22 0 L0 -10 L22 0 L0 11 Z", "#b57f46", 1.9f, 0);
            pen.Shape("M-22 0 L0 11 L22 0 V4 L0 15 L-22 4 Z", "#8a5a34", 1.7f, 0);
            pen.Shape("M-14 -2 V-28 L0 -21 V5 Z", paper, 1.8f, 0);
            pen.Shape("M14 -2 V-28 L0 -21 V5 Z", pen.Darker(paper, .5f), 1.8f, 0);
            pen.Shape("M-14 -28 L0 -35 L14 -28 L0 -21 Z", "#fffbe2", 1.8f, 0);
            pen.Mist(0, -17, 17, 17, Hex("#fff6c8").Fade(.7f));
        });
        var at = pond.At(0, 0);
        pond.Stage.Lamp(at.X, at.Y, .3f, 150, "#ffb45c", .5f);
    }

    /// <summary>The children have been looking for fireflies for an hour. Grandfather has fallen asleep under all of them.</summary>
    public static void Fireflies(Tableau lawn)
    {
        SKPoint at = lawn.At(0, 0),
            foot = lawn.Stage.At(at.X, at.Y);
        var grandfather = People.OnStool(lawn.Stage, at.X, at.Y, 0, new Dice(4), Act.Sit, coat: Hex("#5a6a9a"));
        // What he has brought stands behind the stool.
        grandfather.Follow(pen => pen.OfferAmong(foot + new SKPoint(-24, 2), .6f));
        grandfather.Continue(pen =>
            pen.Moved(foot.X, foot.Y, () =>
            {
                foreach (var (x, y) in new[] { (-14f, -86f), (-4f, -93f), (8f, -88f), (-22f, -72f), (17f, -97f), (-26f, -98f), (4f, -112f), (28f, -80f), (-10f, -58f), (34f, -108f), (-38f, -84f) })
                    Firefly(pen, x, y);
            })
        );
        lawn.Stage.Lamp(at.X, at.Y, 1.4f, 170, "#e8ff8a", .5f);
        var searching = new Pose(Point(-8, 22), Point(15, -25)) { Arms = 1.15f, NearFoot = Point(-9, -2), FarFoot = Point(8, 0), Mood = Mood.Wondering };
        at = lawn.At(74, -14);
        Cast.Add(lawn.Stage, at.X, at.Y, 0, new Dice(8), new(searching) { Size = .74f, Coat = Hex("#f0905a") });
    }

    static void Firefly(Pen pen, float x, float y)
    {
        pen.Mist(x, y, 13, 13, Hex("#e6ff7a").Fade(.85f));
        pen.Flat(Ellipse(x, y, 2.6f, 2.6f), Hex("#fdffd8"));
    }

    /// <summary>Nobody has planted these bushes, and yesterday they stood farther from the house.</summary>
    public static void WalkingBushes(Tableau lawn)
    {
        foreach (var (aside, below, high) in new[] { (-76f, -26f, 0f), (0f, 10f, 10f), (74f, 46f, 4f) })
            lawn.Stand(aside, below, 1.4f, 48, .34f, pen =>
            {
                var grain = new Dice((int)aside + 100);
                foreach (int side in new[] { -1, 1 })
                    pen.Limb("#3f4262", 6, Point(side * 9, -14), Point(side * (high > 8 ? 15 : 9), -2));
                pen.Oval(-6, 1, 8, 4.4f, "#3f4262", 1.6f, 0);
                pen.Oval(14, 1, 8, 4.4f, "#3f4262", 1.6f, 0);
                pen.Fill(Blob(grain, 0, -38, 36, 29, 10), "#7fb45a", 2.2f, 8);
                pen.Line("M-22 -52 q4 -5 8 0 M6 -58 q4 -5 8 0 M-12 -20 q4 -4 8 0 M14 -22 q4 -4 8 0 M20 -44 q3 -4 6 0", pen.Darker("#7fb45a"), 1.8f);
                pen.Shape("M-19 -42 Q0 -50 19 -42 Q20 -31 0 -30 Q-20 -31 -19 -42 Z", "#3f4262", 1.8f, 0);
                pen.Shape("M-13 -41 Q0 -46 13 -41 Q13 -34 0 -34 Q-13 -34 -13 -41 Z", "#f3c9a4", 1.2f, 0);
                foreach (float eye in new[] { -6f, 6f })
                    pen.Flat(Ellipse(eye + 2, -38, 2, 2.4f), pen.Theme.Ink);
            });
    }
}
