namespace Roamly.Illustration;

/// <summary>The tide went out long ago. The crew has stayed, and still rows.</summary>
static class StrandedShip
{
    const float Length = 6.4f,
        Width = 2.3f;

    /// <summary>How high the sand has climbed up the planks.</summary>
    const float Buried = .38f;

    /// <summary>A balloon pulls at the stern; the point is its basket.</summary>
    public static void Build(Stage stage, float across, float down, SKPoint basket, Dice dice)
    {
        var bay = new Tableau(stage, across, down, dice).Take(330, 170);
        var at = bay.At(0, 0);
        var hull = new Vessel(at.X, at.Y, Length, Width, Facing.LowerRight, 1.5f);
        int seed = dice.Seed();
        stage.CastBox(at.X - 2.6f, at.Y - .85f, at.X + 1.2f, at.Y + .85f, 1.4f);
        stage.CastBox(at.X + 1.2f, at.Y - .6f, at.X + 2.2f, at.Y + .5f, 1.4f);
        var solid = stage.Add(
            at.X - 3.1f,
            at.Y - 1.1f,
            0,
            at.X + 3.1f,
            at.Y + 1.1f,
            5,
            margin: 40,
            pen =>
                // Ships are drawn at sea level, which lies one unit below the ground of a town.
                pen.Moved(0, -View.Up * (1 - Buried), () => Draw(pen, hull, basket, new Dice(seed)))
        );
        solid.Widen(80, 60, 60, 40);
        stage.Lamp(at.X - 1.6f, at.Y + 1, 1.9f, 220, "#ffc873", .35f, solid);
        bay.Person(-292, -84, Act.Push);
        bay.Person(-262, -122, Act.Push);
        bay.Person(-24, 158, Act.Point, size: .72f);
        bay.Person(24, 172, Act.Watch, away: true);
        bay.Offer(-150, 60);
        bay.Offer(160, -110);
        bay.Offer(-230, 10);
    }

    static float Half(float share)
    {
        float bow = MathF.Max(0, (share - .42f) / .58f);
        return Width / 2 * MathF.Min(1, .78f + .7f * share) * MathF.Sqrt(MathF.Max(0, 1 - bow * bow * MathF.Sqrt(bow)));
    }

    static SKPoint Side(Pen pen, Vessel hull, float share, float side, float scale, float z) =>
        hull.Point(pen, (share - .5f) * Length * scale, Half(share) * side * scale, z);

    /// <summary>What looks out of the sand.</summary>
    static SKPath Visible(Pen pen, Vessel hull)
    {
        var points = new List<SKPoint>();
        for (int i = 0; i <= 18; i++)
            foreach (int side in new[] { -1, 1 })
            {
                float share = i / 18f;
                points.Add(Side(pen, hull, share, side, 1.03f, hull.Deck + .7f * share * share * share + .05f));
                points.Add(Side(pen, hull, share, side, .84f, Vessel.Water + Buried));
            }
        return Polygon(Hull(points));
    }

    static void Draw(Pen pen, Vessel hull, SKPoint basket, Dice dice)
    {
        pen.Inside(Visible(pen, hull), () => hull.Draw(pen, Hex("#a8683f"), Hex("#e0b070")));
        for (int i = 0; i < 5; i++)
            Porthole(pen, Side(pen, hull, .17f + i * .15f, -1, .97f, hull.Deck - .5f + i * i * .012f), dice, i);
        Drift(pen, hull);
        hull.Sailor(pen, dice, 2.3f, .1f, Act.Fish, toLeft: false);
        Float(pen, hull.Point(pen, 2.3f, .1f, hull.Deck));
        Mast(pen, hull);
        for (int i = 0; i < 2; i++)
        {
            Oar(pen, hull, .35f - i * .95f);
            hull.Sailor(pen, dice, .75f - i * .95f, -.42f, Act.Row, toLeft: true);
        }
        Cabin(pen, hull, dice);
        pen.OfferTop(hull.Point(pen, 1.75f, -.3f, hull.Deck), .55f);
        Rope(pen, hull, basket);
    }

    /// <summary>The line reaches down to the sand, where nothing bites.</summary>
    static void Float(Pen pen, SKPoint angler) =>
        pen.Moved(angler.X + 69, angler.Y, () =>
        {
            pen.Line("M-3 24 Q-5 34 -13 42", SKColors.White.Fade(.8f), 1.2f);
            pen.Stroke(Ellipse(-14, 50, 11, 4), "#b98a5a", 2, exact: true);
            pen.Oval(-14, 46, 4.6f, 5, "#e8554a", 1.6f, 0);
        });

    static void Rope(Pen pen, Vessel hull, SKPoint basket)
    {
        var stern = hull.Point(pen, -Length / 2 + .12f, -.5f, hull.Deck);
        float top = basket.Y + View.Up * (1 - Buried);
        pen.Line($"M{stern.X} {stern.Y} L{basket.X} {top}", pen.Theme.Ink, 4.4f);
        pen.Line($"M{stern.X} {stern.Y} L{basket.X} {top}", "#f0dcb0", 2);
        pen.Oval(stern.X, stern.Y, 7, 6, "#8a5a3c", 2, 2);
    }

    static void Porthole(Pen pen, SKPoint at, Dice dice, int number)
    {
        var pane = Ellipse(at.X, at.Y, 13, 14);
        pen.Fill(pane, pen.Theme.Night ? "#ffc873" : "#4a3448", 0, 0);
        int seed = dice.Seed();
        if (number == 3)
            pen.Inside(pane, () =>
                pen.Moved(at.X, at.Y + 70, .8f, 0, false, () => People.Draw(pen, new Dice(seed), Act.Stand, 1))
            );
        pen.Stroke(pane, "#5a3428", 7, exact: true);
        pen.Stroke(pane, "#eda832", 4, exact: true);
    }

    static void Oar(Pen pen, Vessel hull, float along)
    {
        SKPoint grip = hull.Point(pen, along, -.8f, hull.Deck + .42f),
            blade = hull.Point(pen, along - .5f, -2.15f, Vessel.Water + Buried);
        // Up to the fists.
        pen.Limb("#e0b070", 5, Point(grip.X + 30, grip.Y - 2), blade);
        pen.Oval(blade.X + 2, blade.Y - 6, 8, 14, "#e0b070", 2, 3);
        pen.Shape($"M{blade.X - 20} {blade.Y + 9} q8 -15 20 -11 q16 -5 22 10 Z", "#f0cf98", 0, 0);
        pen.Line($"M{blade.X - 20} {blade.Y + 9} q8 -15 20 -11 q16 -5 22 10", "#c99a66", 2);
    }

    static void Mast(Pen pen, Vessel hull)
    {
        SKPoint foot = hull.Point(pen, 1.25f, 0, hull.Deck);
        pen.Moved(foot.X, foot.Y, () =>
        {
            pen.Limb("#8a5a3c", 9, Point(0, 0), Point(0, -222));
            pen.Limb("#8a5a3c", 6, Point(-96, -112), Point(58, -226));
            pen.Shape("M-92 -110 L54 -219 Q74 -140 34 -74 Q-22 -62 -92 -110 Z", "#f6e6c4", 2.4f, 9);
            pen.Shape("M-20 -152 l30 -8 l4 27 l-29 6 Z", "#eda832", 1.8f, 3);
            pen.Line("M-17 -150 l4 4 M6 -155 l3 5 M-10 -132 l5 3", "#fff4e0", 2);
            pen.Line("M54 -222 L106 32", pen.Theme.Ink, 2);
            pen.Limb("#8a5a3c", 5, Point(0, -222), Point(0, -252));
            pen.Shape("M1 -252 L40 -242 L1 -230 Z", "#d0444c", 2, 2);
        });
    }

    static void Cabin(Pen pen, Vessel hull, Dice dice)
    {
        float floor = hull.Deck - .1f;
        int guest = dice.Seed();
        hull.Box(pen, -2.8f, -1.25f, .7f, floor, floor + 1.15f, "#f0cf98");
        SKPoint corner = hull.At(-2.8f, -.7f),
            end = hull.At(-1.25f, -.7f);
        pen.OnLeftWall(corner.X, corner.Y, floor + 1.15f, () => Windows(pen, guest));
        pen.OnRightWall(end.X, end.Y, floor + 1.15f, () => pen.Rect(26, 14, 34, 56, "#4a3448", 12, 2, 0));
        hull.Box(pen, -2.95f, -1.1f, .84f, floor + 1.15f, floor + 1.27f, "#2b8f9c", Hex("#5fb4b8"));
        var roof = hull.Point(pen, -1.75f, -.1f, floor + 1.27f);
        pen.Moved(roof.X, roof.Y, () => People.Draw(pen, dice, Act.LookUp, 1, coat: Hex("#355f8f")));
        hull.Box(pen, -2.75f, -2.35f, .4f, floor + 1.27f, floor + 1.6f, "#c08a52");
        pen.OfferTop(hull.Point(pen, -2.5f, -.1f, floor + 1.6f), .6f);
    }

    static void Windows(Pen pen, int guest)
    {
        var window = Rounded(12, 13, 30, 28, 3);
        pen.Fill(window, "#4a3448", 2, 0);
        pen.Inside(window, () => pen.Moved(27, 92, .8f, 0, false, () => People.Draw(pen, new Dice(guest), Act.Eat, 1)));
        pen.Outline(window, "#2b8f9c", 2.4f);
        pen.Rect(54, 13, 28, 28, "#4a3448", 3, 2, 0);
        pen.Rect(8, 41, 38, 6, "#fff4e0", 1, 1.7f, 0);
        pen.Rect(50, 41, 36, 6, "#fff4e0", 1, 1.7f, 0);
    }

    /// <summary>Waves of sand along the side, as soft as water.</summary>
    static void Drift(Pen pen, Vessel hull)
    {
        const int steps = 28;
        var crest = new SKPoint[steps + 1];
        var foot = new SKPoint[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float share = (float)i / steps,
                wave = .1f + .09f * Turn.Sin(i * .95f);
            crest[i] = Side(pen, hull, share, -1, .87f, Vessel.Water + Buried + wave);
            foot[steps - i] = Side(pen, hull, share, -1, .9f, Vessel.Water + Buried - .06f);
        }
        pen.Flat(Polygon([.. crest, .. foot]), Hex("#f0cf98"));
        pen.Stroke(OpenLine(crest), Hex("#b98a5a"), 2.4f);
    }
}
