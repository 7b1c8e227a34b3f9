namespace Roamly.Illustration;

/// <summary>Heaps and rows of things of one kind, in which another one is hard to find. All are placed by points of the picture.</summary>
static class Vendors
{
    static readonly SKColor Brass = Hex("#eab840"),
        Copper = Hex("#cf7a4c");

    /// <summary>Lanterns of coloured glass on a frame.</summary>
    public static void Lanterns(Stage stage, float across, float down, Dice dice)
    {
        var at = Chart.Ground(across, down);
        SKColor[] glass = Hues("#f0506a #ffc23c #38a898 #5a78d8 #f08a3c #b060c0 #ffc23c");
        dice.Shuffle(glass);
        var frame = stage.Stand(at.X, at.Y, 0, .2f, 2.1f, halfWidth: 96, shadow: .2f, pen =>
        {
            pen.Rod("M-84 2 V-118 M84 2 V-118 M-96 4 H-72 M72 4 H96", "#9a6444", 5);
            pen.Rod("M-92 -116 H92", "#9a6444", 5);
            void Lantern(int number, float x, float drop)
            {
                pen.Line($"M{x} -114 V{-114 + drop}", "#5a4450", 2);
                pen.Moved(x, -114 + drop, () =>
                {
                    pen.Shape("M-11 10 Q-17 26 -8 36 H8 Q17 26 11 10 Z", glass[number], 1.9f, 3);
                    pen.Line("M0 11 V35", Brass, 2.2f);
                    pen.Shape("M-13 11 Q-8 0 0 -3 Q8 0 13 11 Z", Brass, 1.8f, 2);
                    pen.Rect(-9, 35, 18, 5, Brass, 2, 1.6f, 0);
                });
            }
            Lantern(0, -62, 12);
            Lantern(1, -26, 8);
            Lantern(2, 62, 10);
            pen.Line("M18 -114 v10", "#5a4450", 2);
            pen.OfferAmong(new(18, -53), .56f);
            Lantern(3, -44, 46);
            Lantern(4, -7, 52);
            Lantern(5, 42, 50);
        });
        stage.Lamp(at.X, at.Y, 1.2f, 190, "#ffc873", .6f, frame);
        People.OnStool(stage, at.X - .7f, at.Y + 1.5f, 0, dice, Act.SitWork);
    }

    /// <summary>Pots, bowls and trays, polished until everybody sees himself in them.</summary>
    public static void Brassware(Stage stage, float across, float down)
    {
        var at = Chart.Ground(across, down);
        stage.Ground(pen =>
            pen.Moved(across, down, () =>
            {
                pen.Fill(Trace("M-104 -6 L0 -68 L104 -6 L0 54 Z"), "#8a3f78", 2.2f, 0);
                pen.Line("M-90 -6 L0 -59 L90 -6 L0 45 Z", "#f7c52e", 3.4f);
            })
        );
        void Pot(float aside, float below, float size, SKColor metal)
        {
            var foot = Chart.Ground(across + aside, down + below);
            stage.Stand(foot.X, foot.Y, 0, .16f, .8f, halfWidth: 30, shadow: .16f, pen =>
                pen.Moved(0, 0, size, 0, false, () =>
                {
                    pen.Shape("M-9 -38 Q-8 -31 -13 -27 Q-27 -14 -12 1 Q0 5 12 1 Q27 -14 13 -27 Q8 -31 9 -38 Z", metal, 2, 5);
                    pen.Oval(0, -38, 12, 4.4f, pen.Lighter(metal, .3f), 1.8f, 0);
                    pen.Line("M-17 -17 Q0 -10 17 -17", pen.Darker(metal, 1.1f), 2.2f);
                    pen.Shine("M-13 -20 Q-15 -14 -12 -8");
                })
            );
        }
        void Bowl(float aside, float below, SKColor metal, bool isOffer = false)
        {
            var foot = Chart.Ground(across + aside, down + below);
            stage.Stand(foot.X, foot.Y, 0, .16f, .8f, halfWidth: 30, shadow: .16f, pen =>
            {
                if (isOffer)
                    pen.OfferAmong(new(-17, -6), .56f);
                pen.Shape("M-22 -17 Q-20 1 -7 2 H7 Q20 1 22 -17 Z", metal, 2, 4);
                pen.Oval(0, -17, 22, 6.4f, pen.Darker(metal, 1.1f), 1.8f, 0);
                pen.Shine("M-15 -9 Q-13 -4 -9 -2");
            });
        }
        Pot(-6, -40, 1.1f, Brass);
        Pot(-42, -26, .95f, Copper);
        Pot(38, -28, 1, Brass);
        Pot(70, -8, .9f, Copper);
        Bowl(-72, 0, Brass);
        Pot(-40, 14, .72f, Brass);
        Bowl(22, 4, Brass, isOffer: true);
        Bowl(42, 24, Copper);
        Pot(0, 32, .8f, Brass);
    }

    /// <summary>Whoever walks on the red cloth of the wedding leaves the shoes outside. Finding them again takes longer than the wedding.</summary>
    public static void Shoes(Stage stage, float across, float down, Dice dice)
    {
        SKColor[] leather = Hues("#c8283c #e8a02e #2f8f86 #8a5030 #7a4fa0 #e8508c #3f6fb8");
        for (int row = 0; row < 3; row++)
        for (int i = 0; i < 5; i++)
        {
            float aside = (i - 2) * 31 + row % 2 * 14 + dice.Between(-3, 3),
                below = (row - 1) * 19 + dice.Between(-3, 3),
                turn = dice.Between(-13, 13);
            var colour = dice.Pick(leather);
            bool isOffer = row == 2 && i == 2,
                isLeftOut = row == 1 && i == 2;
            var foot = Chart.Ground(across + aside, down + below);
            stage.Stand(foot.X, foot.Y, 0, .1f, .4f, halfWidth: 26, shadow: 0, pen =>
            {
                if (isOffer)
                    pen.OfferAmong(new(-8, -7), .56f);
                if (!isLeftOut)
                    pen.Moved(0, 0, 1, turn, false, () =>
                    {
                        Slipper(pen, -3, -6, colour);
                        Slipper(pen, 3, 1, colour);
                    });
            });
        }
    }

    static void Slipper(Pen pen, float x, float y, SKColor colour) =>
        pen.Moved(x, y, () =>
        {
            pen.Flat(Ellipse(2, 0, 14, 4), pen.Theme.ShadowColour.Fade(.25f));
            pen.Shape("M-12 -8 Q-14 0 -9 1 H8 Q15 0 16 -10 Q11 -6 6 -7 Q2 -8 -1 -8 Q-5 -4 -12 -8 Z", colour, 1.8f, 2);
            pen.Line("M1 -4 H8", "#ffd868", 1.8f);
        });
}
