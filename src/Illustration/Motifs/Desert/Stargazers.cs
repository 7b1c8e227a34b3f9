namespace Roamly.Illustration;

/// <summary>Who looks at stars all night sleeps by day, and so do the telescopes.</summary>
static class Stargazers
{
    static readonly SKColor Night = Hex("#39508c"),
        Gold = Hex("#ffd36a");

    public static void Build(Stage stage, float across, float down, Dice dice)
    {
        var camp = new Tableau(stage, across, down, dice).Take(290, 100);
        Dome(camp, 176, -22);
        foreach (var (aside, below, tilt) in new[] { (-216f, -18f, -34f), (-118f, -46f, -50f), (-24f, -30f, -40f) })
            Telescope(camp, aside, below, tilt);
        if (stage.Theme.Night)
            foreach (float aside in new[] { -252f, -152, -60 })
                camp.Person(aside, 14, Act.LookUp);
        else
            foreach (var (aside, below, blanket) in new[] { (-150f, 44f, "#7a4fa0"), (-38, 62, "#d0444c"), (72, 40, "#3f9a72") })
                Sleeper(camp, aside, below, blanket);
        camp.Person(-252, 52, Act.Walk, size: .72f);
        camp.Offer(118, -50);
        camp.Offer(-170, -40);
        camp.Offer(110, 66);
    }

    static void Star(Pen pen, float x, float y, float size) =>
        pen.Flat(
            Trace(
                $"M{x} {y - size} l{size * .3f} {size * .7f} l{size * .7f} {size * .3f} l{-size * .7f} {size * .3f} l{-size * .3f} "
                    + $"{size * .7f} l{-size * .3f} {-size * .7f} l{-size * .7f} {-size * .3f} l{size * .7f} {-size * .3f} Z"
            ),
            Gold
        );

    static void Telescope(Tableau camp, float aside, float below, float tilt) => camp.Stand(aside, below, 2.3f, 76, .3f, pen =>
        {
            pen.Line("M0 -64 L-24 3 M0 -64 L24 3 M0 -64 L4 6", "#a8734a", 5);
            pen.Moved(0, -74, 1, tilt, false, () =>
            {
                if (pen.Theme.Night)
                    Awake(pen);
                else
                    Asleep(pen);
            });
        });

    /// <summary>What is too short for a cover of its own is tucked in.</summary>
    public static void Smallest(Tableau camp) => camp.Stand(0, 0, 1.5f, 40, .22f, pen =>
        {
            pen.Line("M0 -30 L-16 3 M0 -30 L16 3 M0 -30 L3 6", "#a8734a", 4.4f);
            pen.Rect(-23, -37, 46, 7, "#c9824a", 2, 2, 2);
            pen.OfferAmong(new(0, -36), .62f);
            // Its corners hang down, or it would look like a drum.
            pen.Shape("M-24 -54 Q0 -46 24 -54 L34 -20 L17 -32 L0 -16 L-17 -32 L-34 -20 Z", Night, 2.1f, 4);
            Star(pen, -14, -40, 5);
            Star(pen, 14, -40, 5);
            Star(pen, 0, -32, 5);
        });

    static void Awake(Pen pen)
    {
        pen.Rect(-58, -6, 24, 12, "#4f4a5c", 2, 2, 2);
        pen.Rect(-38, -10, 50, 20, "#c9824a", 3, 2.2f, 5);
        pen.Rect(8, -15, 50, 30, "#e0b060", 3, 2.3f, 6);
        pen.Oval(58, 0, 6, 14, "#9fd4e0", 2, 0);
    }

    /// <summary>In a cover that ends in a night cap.</summary>
    static void Asleep(Pen pen)
    {
        pen.Shape("M-46 -9 L36 -17 Q50 -15 50 0 Q50 15 36 17 L-46 9 Q-54 0 -46 -9 Z", Night, 2.3f, 5);
        pen.Line("M-26 -12 Q-20 0 -26 12 M30 -17 Q38 0 30 17", "#d8e0f4", 3);
        Star(pen, 4, -2, 8);
        Star(pen, -36, 0, 5);
        Star(pen, 19, 7, 4);
        pen.Shape("M48 -12 Q74 -10 76 12 Q62 6 49 11 Z", Night, 2, 3);
        pen.Oval(76, 14, 6, 6, "#fff4e0", 1.8f, 2);
    }

    static void Sleeper(Tableau camp, float aside, float below, string blanket)
    {
        bool snores = camp.Dice.Chance(.5f);
        var skin = camp.Dice.Pick(Hues("#8a5a3c #b87a50 #d9a070"));
        camp.Stand(aside, below, .7f, 70, .35f, pen =>
        {
            // Darker than the sand, or it would be an empty outline.
            pen.Shape("M-64 -8 L50 -14 L66 5 L-52 13 Z", "#8fb4b8", 2, 3);
            pen.Oval(-40, -12, 19, 9, "#fff8ea", 1.9f, 3);
            pen.Oval(-38, -20, 13, 12.5f, skin, 1.9f, 3);
            pen.Line("M-44 -19 q3 3 6 0 M-34 -19 q3 3 6 0", pen.Theme.Ink, 1.6f);
            pen.Oval(-36, -13, snores ? 3 : 2, snores ? 3.4f : 1.4f, "#8a3a44", 1, 0);
            pen.Shape("M-51 -23 Q-50 -36 -38 -35 Q-27 -34 -26 -24 Q-38 -29 -51 -23 Z", Night, 1.8f, 2);
            pen.Shape("M-48 -31 Q-62 -40 -66 -22 Q-58 -24 -50 -24 Z", Night, 1.8f, 0);
            pen.Oval(-66, -20, 4, 4, "#fff4e0", 1.5f, 0);
            pen.OfferAmong(new(24, -17), .62f);
            pen.Shape("M-50 7 Q-52 -8 -34 -9 Q-24 -10 -20 -22 Q28 -31 50 -20 Q62 -12 56 4 Q6 14 -50 7 Z", blanket, 2.2f, 6);
            pen.Line("M-46 -3 Q-36 -5 -28 -5 Q-18 -8 -14 -20", "#ffe6b0", 4);
            Star(pen, 6, -10, 7);
            Star(pen, 32, -8, 6);
        }).IsPerson = true;
    }

    static void Lens(Pen pen)
    {
        pen.Shape("M-16 -70 L8 -142 L30 -134 L8 -64 Z", "#c9824a", 2.1f, 5);
        pen.Shape("M2 -140 L10 -164 L42 -153 L34 -129 Z", "#e0b060", 2.1f, 4);
        pen.Moved(26, -160, 1, 19, false, () => pen.Oval(0, 0, 17, 6, "#9fd4e0", 2, 0));
    }

    /// <summary>A tent with a slit for the sky and an open door.</summary>
    static void Dome(Tableau camp, float aside, float below)
    {
        var at = camp.At(aside, below);
        camp.Stage.CastRound(at.X, at.Y, .95f, 1.4f);
        var solid = camp.Stage.Stand(at.X, at.Y, 0, .9f, 2.5f, halfWidth: 100, shadow: 0, pen =>
        {
            pen.Shape("M-84 0 Q-88 -128 0 -132 Q88 -128 84 0 Q50 30 0 30 Q-50 30 -84 0 Z", Night, 2.6f, 14);
            pen.Line("M-50 22 Q-62 -88 -14 -131 M54 21 Q66 -88 22 -130", pen.Lighter(Night, .25f), 3);
            pen.Shape("M-12 -131 Q-24 -100 -24 -74 H18 Q20 -104 16 -131 Q2 -134 -12 -131 Z", "#26304f", 2.2f, 0);
            pen.Inside(Rounded(-90, -220, 180, 140, 0), () => Lens(pen));
            pen.Shape("M-27 28 Q-28 -48 0 -56 Q28 -48 27 28 Q0 32 -27 28 Z", pen.Theme.Night ? "#ffb45a" : "#26304f", 2.1f, 0);
            pen.Shape("M-27 28 Q-28 -48 0 -56 Q-10 -22 -40 25 Z", pen.Lighter(Night, .3f), 2, 3);
            foreach (
                var (x, y, size) in new[]
                {
                    (-58f, -40f, 9f),
                    (-44f, -84f, 7),
                    (48, -66, 10),
                    (62, -18, 7),
                    (-62, 0, 6),
                    (36, -108, 6),
                }
            )
                Star(pen, x, y, size);
        });
        solid.Widen(0, 10, 0, 30);
        camp.Stage.Lamp(at.X, at.Y, .5f, 190, "#ffc873", .3f, solid);
    }
}
