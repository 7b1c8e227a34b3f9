namespace Roamly.Illustration;

/// <summary>What floats over a place and looks the same from both sides.</summary>
static class Airborne
{
    /// <summary>A balloon with two guests. At night its flame shines through.</summary>
    public static void Balloon(Stage stage, float x, float y, float z, Dice dice)
    {
        var (first, second) = (dice.Pick(Hues("#d9434a #2f8f9a #e8a03a")), Hex("#fff2dc"));
        int one = dice.Seed(),
            other = dice.Seed();
        stage.Stand(x, y, z, .5f, 4.2f, halfWidth: 96, shadow: 0, pen =>
        {
            pen.Line("M-30 -106 L-19 -24 M30 -106 L19 -24 M-11 -102 L-8 -24 M11 -102 L8 -24", pen.Theme.Ink, 2);
            pen.Moved(-9, 5, () => People.Draw(pen, new Dice(one), Act.Wave, .56f, toLeft: true));
            pen.Moved(10, 5, () => People.Draw(pen, new Dice(other), Act.LookUp, .56f));
            pen.Shape("M-27 -28 H27 L22 10 H-22 Z", "#c98d55", 2.2f, 4);
            pen.Line("M-26 -17 H26 M-24 -4 H24", "#8a5a34", 1.9f);
            pen.Shape(
                "M0 -100 Q-30 -100 -52 -124 Q-84 -160 -74 -200 Q-58 -246 0 -248 "
                    + "Q58 -246 74 -200 Q84 -160 52 -124 Q30 -100 0 -100 Z",
                first,
                2.5f,
                10
            );
            pen.Shape("M-14 -100 Q-52 -130 -46 -196 Q-38 -240 -8 -248 Q-24 -220 -22 -180 Q-20 -130 -14 -100 Z", second, 1.9f, 0);
            pen.Shape("M14 -100 Q52 -130 46 -196 Q38 -240 8 -248 Q24 -220 22 -180 Q20 -130 14 -100 Z", second, 1.9f, 0);
            pen.Line("M-52 -124 Q0 -108 52 -124", pen.InkFor(first), 2);
        });
    }

    /// <summary>A carpet that has no time to land.</summary>
    public static void Carpet(Stage stage, float x, float y, float z, Dice dice)
    {
        int rider = dice.Seed();
        var carpet = stage.Stand(x, y, z, .5f, 1.7f, halfWidth: 84, shadow: 0, pen =>
        {
            for (int i = 0; i < 6; i++)
                pen.Line($"M{-66 + i * 6} {-16 + i * 5} l-8 4 M{32 + i * 6} {-34 + i * 5} l9 -3", "#f2c14a", 2.4f);
            pen.Shape("M-68 -16 Q-32 -28 -6 -22 Q16 -16 32 -36 L68 -6 Q46 12 16 6 Q-12 -2 -34 14 Z", "#b8434f", 2.3f, 5);
            pen.Line("M-54 -14 Q-28 -21 -5 -15 Q18 -9 34 -25 L54 -7 Q42 2 18 -2 Q-12 -9 -33 4 Z", "#f2c14a", 3);
            pen.Moved(-6, 0, () => People.Draw(pen, new Dice(rider), Act.Lounge, .84f));
        });
        carpet.Shadow = pen => Shading.Round(pen, x, y, .6f, .2f);
        carpet.Widen(0, 0, 0, z * View.Up + 16);
    }

    /// <summary>A kite that got away, with its string and the reel.</summary>
    public static void Kite(Stage stage, float x, float y, float z, Dice dice)
    {
        var colour = dice.Pick(Hues("#e2574f #4f8fc0 #7a6ab8"));
        stage.Stand(x, y, z, .3f, 2.4f, halfWidth: 50, shadow: 0, pen =>
        {
            pen.Line("M0 -92 Q-30 -44 -34 -20 T-38 4", pen.Theme.Ink, 1.7f);
            pen.Rod("M-46 1 L-30 5", "#c08a52", 3.4f);
            pen.Rect(-43, -2, 10, 9, "#e8604a", 2, 1.6f, 1);
            pen.Line("M0 -50 Q14 -34 0 -20 T0 8", pen.Theme.Ink, 2);
            foreach (float bow in new[] { -34f, -16f, 2f })
                pen.Shape($"M-11 {bow - 6} L0 {bow} L11 {bow - 6} V{bow + 6} L0 {bow} L-11 {bow + 6} Z", "#f4c04a", 1.7f, 0);
            pen.Shape("M0 -134 L38 -94 L0 -48 L-38 -94 Z", colour, 2.3f, 6);
            pen.Shape("M0 -134 L38 -94 H0 Z M0 -48 L-38 -94 H0 Z", "#fff2dc", 1.8f, 0);
            pen.Flat(Ellipse(-11, -98, 3, 3.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(11, -98, 3, 3.8f), pen.Theme.Ink);
            pen.Line("M-10 -84 Q0 -74 10 -84", pen.Theme.Ink, 2.6f);
        });
    }

    static void Toy(Pen pen, float heldX, float heldY, float left, float top, SKColor colour)
    {
        pen.Line($"M{heldX} {heldY} Q{heldX + left * .2f} {heldY - 26} {left} {top + 20}", pen.Theme.Ink, 1.6f);
        pen.Shape($"M{left - 4} {top + 24} L{left} {top + 17} L{left + 4} {top + 24} Z", colour, 1.5f, 0);
        pen.Oval(left, top, 16, 19, colour, 2, 4);
        pen.Line($"M{left - 8} {top - 4} q1 -7 7 -9", SKColors.White.Fade(.7f), 2.6f);
    }

    /// <summary>A snowman has bought all the balloons of the market. Now he can see the sea.</summary>
    public static void Snowman(Stage stage, float x, float y, float z, Dice dice)
    {
        var scarf = dice.Pick(Hues("#e2574f #3f9a7a"));
        stage.Stand(x, y, z, .3f, 3.6f, halfWidth: 60, shadow: 0, pen =>
        {
            const float fistX = 31,
                fistY = -80;
            foreach (
                var (left, top, colour) in new[]
                {
                    (2f, -168f, "#f2b53e"),
                    (46f, -166f, "#5aa86a"),
                    (-14f, -146f, "#f0553f"),
                    (25f, -186f, "#c768a8"),
                    (22f, -150f, "#3f9fd0"),
                }
            )
                Toy(pen, fistX, fistY, left, top, Hex(colour));
            var snow = pen.Theme.SnowColour;
            pen.Rod("M16 -52 L31 -82", "#7a5240", 2.6f);
            pen.Oval(0, -20, 25, 22, snow, 2.2f, 7);
            pen.Oval(0, -53, 18, 17, snow, 2.2f, 5);
            pen.Rod("M-15 -56 L-36 -66 M-30 -63 L-36 -56", "#7a5240", 2.6f);
            pen.Oval(0, -79, 14, 13, snow, 2.2f, 4);
            pen.Shape("M-15 -69 Q0 -59 15 -69 L15 -62 Q0 -52 -15 -62 Z M-10 -62 L-18 -42 L-9 -40 L-3 -60 Z", scarf, 1.9f, 2);
            pen.Flat(Ellipse(-5, -82, 2, 2.6f), pen.Theme.Ink);
            pen.Flat(Ellipse(6, -82, 2, 2.6f), pen.Theme.Ink);
            pen.Line("M-6 -75 Q0 -70 6 -75", pen.Theme.Ink, 1.8f);
            pen.Shape("M0 -80 L15 -76 L0 -75 Z", "#f28a2e", 1.5f, 0);
            pen.Rect(-11, -106, 22, 16, "#5a5068", 2, 1.9f, 3);
            pen.Line("M-17 -91 H17", "#5a5068", 4.5f);
        });
    }

    /// <summary>A star of paper that is tired of being hit. It has grown wings.</summary>
    public static void PaperStar(Stage stage, float x, float y, float z, Dice dice)
    {
        int first = dice.Whole(0, 7);
        stage.Stand(x, y, z, .3f, 3.3f, halfWidth: 60, shadow: 0, pen =>
        {
            pen.Mist(0, -62, 74, 70, Hex("#ffcf6a").Fade(pen.Theme.Night ? .75f : .25f));
            foreach (int side in new[] { -1, 1 })
                pen.Moved(0, 0, 1, 0, side < 0, () =>
                {
                    pen.Shape("M8 -66 Q22 -112 57 -112 Q64 -76 8 -58 Z", "#fffaf0", 1.9f, 3);
                    pen.Line("M31 -82 L51 -100 M31 -74 L49 -86", pen.InkFor(Hex("#fffaf0")), 1.5f);
                });
            pen.Moved(0, -92, () => PaperArt.Star(pen, first));
        });
    }
}
