namespace Roamly.Illustration;

/// <summary>What happens in stalls whose back is open. The origin is the floor below the seller, who has left it to somebody else.</summary>
static class OpenStalls
{
    static readonly SKColor Sleeve = Hex("#4f8fc0");

    static readonly Role Baker = new(new(Point(6, 32), Point(-8, 30)) { Turned = Turned.Half, Lean = 12, Mood = Mood.Happy })
    {
        Woman = false,
        Coat = Sleeve,
        Plain = true,
        Dress = WorkClothes.Baker,
    };

    /// <summary>At the front he sells to people.</summary>
    public static readonly StallBack BackDoor = new(Boards: 46, static _ => { });

    /// <summary>Business is good, as long as nobody wakes him.</summary>
    public static readonly StallBack Hammock = new(Boards: 0, pen =>
    {
        // It hangs between the posts, and these stand along the lane.
        pen.Moved(-2, 7, () =>
        {
            pen.Line("M-80 -116 L-52 -76 M53 -29 L49 -23", "#f0dcb4", 2.6f);
            pen.Oval(-39, -81, 13, 12.5f, "#e0a27a", 2, 2);
            pen.Line("M-44 -80 q3 3 6 0 M-35 -77 q3 3 6 0", pen.Theme.Ink, 1.8f);
            pen.Oval(-36, -71, 2.6f, 3.2f, "#8a3a3a", 1.2f, 0);
            pen.Shape("M-54 -82 Q-52 -98 -38 -97 Q-26 -95 -26 -85 Q-40 -92 -54 -82 Z", "#e8504a", 2, 2);
            pen.Oval(-46, -99, 5, 5, "#ffffff", 1.6f, 0);
            pen.Shape("M-26 -74 Q-8 -88 14 -66 Q34 -54 48 -30 L40 -16 Q-10 -22 -34 -54 Z", "#4f8fd0", 2.1f, 4);
            pen.Line("M-8 -79 Q-12 -60 -20 -46 M10 -69 Q6 -48 0 -32 M28 -54 Q26 -36 20 -22", "#f6e6b8", 2.6f);
            pen.Shape("M-54 -78 Q-42 -58 -12 -42 Q20 -26 52 -24 Q30 -2 -6 -16 Q-46 -34 -54 -78 Z", "#f0c46a", 2.2f, 5);
            pen.Line("M-44 -58 Q-14 -30 34 -18 M-36 -42 Q-10 -20 20 -12", "#d9823a", 2.4f);
        });
    });

    /// <summary>The seller has gone for a cocoa. So far nobody at the front has noticed.</summary>
    public static readonly StallBack Stand = new(Boards: 0, pen => pen.Moved(-50, -2, .84f, 0, false, () =>
    {
        var snow = pen.Theme.SnowColour;
        pen.Line("M-20 -66 L-44 -82 l-8 -1 M-44 -82 l-3 -9 M20 -66 L42 -86 l8 -2 M42 -86 l1 -9", "#6a4636", 3.8f);
        pen.Oval(0, -24, 32, 27, snow, 2.2f, 8);
        pen.Oval(0, -62, 24, 21, snow, 2.2f, 6);
        pen.Oval(0, -94, 18, 17, snow, 2.2f, 5);
        // An apron, tied at the back.
        pen.Line("M-31 -41 Q0 -32 31 -41 M-19 -74 Q0 -67 19 -74", "#d9434a", 4);
        pen.Shape("M0 -38 L-17 -48 L-18 -30 Z M0 -38 L17 -48 L18 -30 Z", "#d9434a", 1.8f, 2);
        pen.Line("M-2 -36 L-9 -17 M2 -36 L8 -15", "#d9434a", 4);
        pen.Oval(0, -38, 4.4f, 4.4f, "#d9434a", 1.6f, 0);
        pen.Shape("M-17 -101 Q-18 -118 0 -119 Q18 -118 17 -101 Q0 -94 -17 -101 Z", "#3f9a6a", 2, 3);
    }));

    /// <summary>They all want the same, and the smallest wants to see how much is left.</summary>
    public static void Queue(Stage stage)
    {
        void At(float across, float down, float high, float halfWidth, Action<Pen> draw) =>
            Chart.Put(stage, across, down, (stage, x, y, _) => stage.Stand(x, y, 0, .2f, high, halfWidth, shadow: .2f, draw));
        At(968, 1706, 1.9f, 52, pen => Animals.DrawDeer(pen));
        At(894, 1732, 1.3f, 46, pen => Animals.DrawGoat(pen, Hex("#e9e0d4")));
        At(832, 1756, 1.4f, 40, pen =>
        {
            Critters.DrawTerrier(pen, Hex("#c98a52"));
            pen.Moved(-8, -32, .8f, 0, false, () => SnowStories.Mouse(pen, 0, 0, Hex("#f2b53e"), false));
        });
        Chart.Put(stage, 1090, 1650, (stage, x, y, _) =>
            stage
                .Stand(x, y, 0, .1f, 2, halfWidth: 70, shadow: 0, pen =>
                {
                    // What is below the upper edge of the boards is behind them.
                    pen.Inside(
                        Polygon(Point(-90, -101), Point(90, 3), Point(90, -190), Point(-90, -190)),
                        () => pen.Moved(4, -6, () => Cast.Draw(pen, new Dice(5), Baker, toLeft: true))
                    );
                    pen.Limb(Sleeve, 9, Point(0, -70), Point(-16, -54), Point(-35, -50));
                    pen.Moved(-50, -47, 1, -12, false, () =>
                    {
                        pen.Shape("M-21 4 Q-23 -9 -8 -11 H10 Q24 -9 22 4 Q0 9 -21 4 Z", "#e0a04e", 2, 3);
                        pen.Line("M-11 -7 l5 7 M-1 -8 l5 7 M9 -8 l5 7", "#fff0c8", 2.2f);
                    });
                    pen.Oval(-38, -49, 5.8f, 5.4f, "#e0a27a", 1.8f, 2);
                })
                .IsPerson = true
        );
    }
}
