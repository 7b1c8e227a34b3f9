namespace Roamly.Illustration;

/// <summary>Camels that wait: for water, and for a goose.</summary>
static class CamelQueue
{
    /// <summary>One behind the other, between ropes as in front of a theatre.</summary>
    public static void AtWell(Stage stage, float x, float y, int count, Dice dice)
    {
        const float StepX = 1.72f,
            StepY = -.2f;
        stage.Plot.Mark(x - .8f, y + StepY * count - .9f, x + StepX * count, y + 1.1f);
        for (int i = 0; i < count; i++)
        {
            float px = x + i * StepX,
                py = y + i * StepY;
            Caravan.Camel(stage, px, py, dice, toLeft: true, load: i == 2 ? 1 : 0, resting: i == count - 1, shade: i, proud: i > 0);
            Bucket(stage, px - .55f, py + .62f, dice);
        }
        for (int i = 0; i <= count; i++)
            Post(stage, x - .75f + i * StepX, y + .95f + i * StepY, i < count);
    }

    static void Bucket(Stage stage, float x, float y, Dice dice)
    {
        var paint = dice.Pick(stage.Theme.Awnings);
        stage.Stand(x, y, 0, .14f, .5f, 22, .14f, pen =>
        {
            pen.Line("M-12 -20 Q0 -40 12 -20", pen.Theme.Ink, 2);
            pen.Shape("M-14 -22 H14 L10 0 Q0 3 -10 0 Z", paint, 2, 4);
            pen.Oval(0, -22, 14, 4.6f, "#5a4450", 1.8f, 0);
        });
    }

    static void Post(Stage stage, float x, float y, bool rope) => stage.Stand(x, y, 0, .1f, 1, 112, .12f, pen =>
        {
            if (rope)
            {
                pen.Line("M0 -44 Q56 16 111 14", pen.InkFor("#c03a4a"), 9);
                pen.Line("M0 -44 Q56 16 111 14", "#d0444c", 6);
            }
            pen.Limb("#eda832", 5, Point(0, -2), Point(0, -46));
            pen.Oval(0, 0, 11, 5, "#eda832", 2, 2);
            pen.Oval(0, -49, 6, 6, "#ffd98a", 1.8f, 2);
        });

    /// <summary>Nine camels give way to one goose and her children.</summary>
    public static void Goose(Stage stage, float across, float down, Dice dice)
    {
        var road = new Tableau(stage, across, down, dice).Take(120, 76);
        road.Stand(0, 0, 1.2f, 60, .34f, Mother);
        for (int i = 0; i < 6; i++)
            road.Stand(-48 - i * 20, -2 - i % 2 * 6 - i * 13, .5f, 16, .12f, i == 2 ? WithFriend : Gosling);
        road.Person(74, 62, Act.Pull, left: true);
        road.Person(0, 88, Act.Point, size: .72f).Shift(-58, 4);
        road.Offer(44, -36);
    }

    /// <summary>Left alone for a moment too long: the warden has clamped it already.</summary>
    public static void Parked(Stage stage, float across, float down, Dice dice)
    {
        var place = new Tableau(stage, across, down, dice).Take(170, 76);
        place.Ground(pen =>
        {
            pen.Line("M-104 -18 L-8 -70 M24 52 L118 0", "#fff4e0", 7);
            pen.Line("M-104 -18 L24 52", "#fff4e0", 7);
        });
        var camel = place.At(0, -4);
        Caravan.Camel(stage, camel.X, camel.Y, dice, toLeft: false, load: 2, shade: 2);
        place.Stand(34, 8, .7f, 34, 0, Clamp);
        place.Stand(-92, -26, 1.5f, 26, .14f, Meter);
        place.Person(104, 46, Act.Read, left: true);
        place.Person(-60, 50, Act.Cheer);
        place.Offer(-40, -50);
        place.Offer(70, -44);
    }

    /// <summary>Whatever stands on these three legs looks at those who have parked there.</summary>
    public static void Trap(Tableau place) => place.Stand(0, 0, 1.5f, 40, .24f, pen =>
        {
            pen.Rod("M0 -46 V-4 M-2 -46 L-20 4 M2 -46 L20 4", "#5f667e", 3);
            pen.OfferAmong(new(0, -56), .72f);
            var box = Trace("M-25 -62 H25 V-46 H-25 Z");
            pen.Fill(box, "#ffd34f", 2.1f, 3);
            pen.Inside(box, () => pen.Line("M-24 -42 L-12 -68 M-8 -42 L4 -68 M8 -42 L20 -68", "#5a5468", 5));
            pen.Outline(box, "#ffd34f", 2.1f);
        });

    static void Clamp(Pen pen)
    {
        // It is closed around the leg: hoof and shin look out of it.
        var cuff = Trace("M-15 -49 Q0 -44 15 -49 V-31 Q0 -24 -15 -31 Z");
        pen.Fill(cuff, "#ffd34f", 2.3f, 4);
        pen.Inside(cuff, () => pen.Line("M-20 -22 L-6 -54 M-6 -16 L8 -50 M8 -16 L22 -48", "#5a5468", 5.4f));
        pen.Outline(cuff, "#ffd34f", 2.3f);
        pen.Line("M11 -30 v-5 q4 -6 8 0 v5", "#6f6a80", 2.8f);
        pen.Rect(8, -31, 14, 12, "#c8ccd8", 3, 2, 2);
        pen.Line("M15 -27 v3", pen.Theme.Ink, 2.2f);
    }

    static void Meter(Pen pen)
    {
        pen.Limb("#6f6a80", 5, Point(0, 0), Point(0, -62));
        pen.Shape("M-15 -62 V-82 Q-14 -98 0 -98 Q14 -98 15 -82 V-62 Z", "#b5b0c4", 2.2f, 4);
        // A window and a slot: with a round dial, players take it for the alarm clock.
        pen.Rect(-9, -89, 18, 9, "#d0444c", 1, 1.7f, 0);
        pen.Line("M0 -75 V-67", pen.Theme.Ink, 2.6f);
        pen.OfferTop(new(0, -95), .55f);
    }

    static void Mother(Pen pen)
    {
        var white = Hex("#fffaf0");
        pen.Line("M-4 -16 V0 l-8 3 M8 -16 V0 l9 2", "#f08a2e", 4);
        pen.Shape("M-8 -40 Q-46 -74 -54 -48 L-44 -48 L-48 -36 L-36 -38 L-38 -26 Q-20 -20 -2 -28 Z", white, 2.1f, 4);
        pen.Shape("M-38 -30 Q-30 -48 0 -46 Q30 -44 30 -26 Q20 -10 -4 -12 Q-24 -12 -38 -30 Z", white, 2.2f, 6);
        pen.Limb(white, 9, Point(22, -34), Point(30, -58), Point(36, -72));
        pen.Oval(38, -76, 10, 9, white, 2, 2);
        pen.Shape("M46 -81 L63 -84 L48 -75 L61 -68 L45 -70 Z", "#f08a2e", 1.8f, 0);
        pen.Line("M37 -82 l7 3", pen.Theme.Ink, 2.4f);
        pen.Flat(Ellipse(41, -77, 1.9f, 2), pen.Theme.Ink);
        pen.Shape("M4 -42 Q-12 -84 18 -88 L16 -78 L28 -80 L23 -69 L32 -68 Q34 -44 18 -34 Z", white, 2.1f, 4);
    }

    /// <summary>There is room beside it for somebody who has joined them.</summary>
    static void WithFriend(Pen pen)
    {
        pen.Moved(0, 0, () => Gosling(pen));
        pen.OfferAmong(new(-22, 14), .68f);
    }

    static void Gosling(Pen pen)
    {
        // Yellow ones are taken for rubber ducks.
        var down = Hex("#b3a596");
        pen.Canvas.Scale(-1, 1);
        pen.Line("M-2 -5 V1 M4 -5 V1", "#f08a2e", 2.2f);
        pen.Shape("M12 -12 Q6 -22 -6 -16 Q-12 -4 0 -3 Q12 -2 12 -12 Z", down, 1.7f, 3);
        pen.Oval(-8, -21, 6.4f, 6, down, 1.7f, 1);
        pen.Shape("M-13 -22 l-7 2 l7 2 Z", "#f08a2e", 1.2f, 0);
        pen.Flat(Ellipse(-9, -22, 1.4f, 1.6f), pen.Theme.Ink);
    }
}
