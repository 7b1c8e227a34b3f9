namespace Roamly.Illustration;

/// <summary>What goes on in single windows of the canal houses. Whoever tells it names a point of the picture in the window.</summary>
static partial class WindowTales
{
    const float Storey = 1.62f;

    /// <summary>A window, or any piece of a front: the origin of what is painted there is the middle of the sill.</summary>
    readonly record struct Pane(Solid House, StreetFront Front, float Top, SKPoint Sill, float Width, float Height)
    {
        /// <summary>Where a point above the sill is in the world.</summary>
        public (float X, float Y, float Z) Above(float aside, float up)
        {
            var at = Front.Ground((Sill.X + aside) / Pen.Grid, .1f);
            return (at.X, at.Y, Top - (Sill.Y - up) / Pen.Grid);
        }

        /// <summary>Upright, if anything, is what stands on the street before it.</summary>
        public void Paint(Stage stage, float below, float above, Action<Pen> paint, Action<Pen>? upright = null)
        {
            var (house, front, top, sill) = (House, Front, Top, Sill);
            var (x, y, z) = Above(0, 0);
            stage.On(house, () =>
                stage.Add(x - .1f, y - .1f, z - below / Pen.Grid, x + .1f, y + .1f, z + above / Pen.Grid, margin: 60, pen =>
                {
                    front.Paint(pen, top, () => pen.Moved(sill.X, sill.Y, () => paint(pen)));
                    upright?.Invoke(pen);
                })
            );
        }
    }

    /// <summary>Null if no front is seen there: in another moment the town has other houses.</summary>
    static Pane? Find(Stage stage, float across, float down, bool snaps = true)
    {
        return stage.Solids.Select(Seen).MaxBy(pane => pane?.House.X + pane?.House.Y);

        Pane? Seen(Solid house)
        {
            if (house.Slope is not { } roof)
                return null;
            var front = new StreetFront(!roof.AlongX, roof.X0, roof.Y0, roof.X1, roof.Y1);
            float aside = (across - Stage.Origin.X) / View.Across,
                along = front.Lit ? aside + roof.Y1 - roof.X0 : aside + roof.Y1 - roof.X1;
            var foot = front.Ground(along, 0);
            float high = (stage.At(foot.X, foot.Y).Y - down) / View.Up;
            if (along < 0 || along > front.Length || high < 0 || high > roof.Top)
                return null;
            var point = Point(along * Pen.Grid, (roof.Top - high) * Pen.Grid);
            if (!snaps)
                return new(house, front, roof.Top, point, 0, 0);
            int storeys = (int)MathF.Round((roof.Top - .35f) / Storey);
            float width = front.Length * Pen.Grid,
                storey = roof.Top * Pen.Grid / storeys,
                bay = width / (width > 150 ? 3 : 2);
            var sill = Point(((int)(point.X / bay) + .5f) * bay, (int)(point.Y / storey) * storey + storey - 14);
            return new(house, front, roof.Top, sill, MathF.Min(32, bay * .56f), storey - 32);
        }
    }

    /// <summary>An open window, and what is seen in it.</summary>
    static void Open(Pen pen, Pane pane, Action inside)
    {
        var trim = Hex(pane.Front.Lit ? "#fffaf0" : "#d8cfe0");
        pen.Rect(-pane.Width / 2 - 4, -pane.Height - 4, pane.Width + 8, pane.Height + 8, trim, 1, 1.7f, 0);
        var room = Rounded(-pane.Width / 2, -pane.Height, pane.Width, pane.Height, 1);
        pen.Flat(room, Hex(pen.Theme.Night ? "#d98a3c" : "#4a5f78"));
        pen.Inside(room, inside);
        pen.Outline(room, trim, 1.4f);
    }

    /// <summary>It looks out of this window. It also looks out of that one, with the other end.</summary>
    public static void LongCat(Stage stage, SKPoint head, SKPoint tail)
    {
        if (Find(stage, head.X, head.Y) is not { } front || Find(stage, tail.X, tail.Y) is not { } rear || front.House != rear.House)
            return;
        var fur = Hex("#e8924a");
        front.Paint(stage, 30, 80, pen =>
        {
            Open(pen, front, () => pen.Shape("M-13 8 V-26 Q0 -40 14 -24 V8 Z", fur, 2, 4));
            pen.Moved(0, -2, () =>
            {
                pen.Shape("M-14 -30 L-15 -52 L-6 -45 H6 L15 -52 L15 -30 Q0 -16 -14 -30 Z", fur, 2, 4);
                pen.Line("M-9 -36 q2.6 -4 5 0 M4 -36 q2.6 -4 5 0 M-2 -29 q2 3 4 0", pen.Theme.Ink, 1.9f);
                pen.Line("M-4 -47 v5 M0 -48 v6 M4 -47 v5", pen.Darker(fur, 1.4f), 2);
                foreach (float paw in new[] { -8f, 8f })
                    pen.Shape($"M{paw - 5} -8 V6 Q{paw} 12 {paw + 5} 6 V-8 Z", fur, 1.8f, 2);
            });
        });
        rear.Paint(stage, 90, 80, pen =>
        {
            Open(pen, rear, () =>
            {
                pen.Shape("M-17 8 Q-20 -20 -12 -34 Q0 -44 12 -34 Q20 -20 17 8 Z", fur, 2, 5);
                pen.Line("M-14 -30 q5 4 9 2 M14 -30 q-5 4 -9 2 M-17 -19 q6 4 10 1 M17 -19 q-6 4 -10 1", pen.Darker(fur, 1.4f), 2.4f);
            });
            // Two hind paws on the sill, with their soles to the street.
            foreach (int side in new[] { -1, 1 })
            {
                pen.Oval(side * 11, -1, 7, 8, fur, 1.8f, 2);
                pen.Oval(side * 11, 1, 3.4f, 3, "#f4a6b4", 1, 0);
                pen.Line($"M{side * 11 - 4} -5 v1 M{side * 11} -6 v1 M{side * 11 + 4} -5 v1", "#f4a6b4", 2.4f);
            }
            pen.Limb(fur, 8, Point(0, -22), Point(16, 10), Point(-16, 34), Point(4, 62));
            pen.Line("M0 20 l9 2 M-5 33 l9 0 M-5 46 l9 -2", pen.Darker(fur, 1.4f), 2.4f);
            pen.Oval(4, 62, 5, 5, "#fff6e6", 1.6f, 1);
        });
    }

    /// <summary>Two tins and a string: it also works when mother is on the telephone.</summary>
    public static void TinTelephone(Stage stage, SKPoint one, SKPoint other)
    {
        if (Find(stage, one.X, one.Y) is not { } here || Find(stage, other.X, other.Y) is not { } there)
            return;
        Pane[] panes = [here, there];
        for (int i = 0; i < 2; i++)
        {
            var (pane, seed, left) = (panes[i], i + 31, i == 1);
            var pose = new Pose(new(-6, 25), new(15, -12)) { Mood = Mood.Laughing, Nod = left ? 6 : -4 };
            pane.Paint(stage, 30, 80, pen =>
            {
                Open(pen, pane, () => pen.Moved(0, 24, .7f, 0, left, () => People.Draw(pen, new Dice(seed), pose)));
                pen.Moved(left ? -13 : 13, -36, 1, left ? -14 : 14, false, () =>
                {
                    pen.Rect(-7, -7, 14, 14, "#d4dcea", 2, 1.8f, 2);
                    pen.Line("M-6 -2 H6 M-6 3 H6", "#d8434a", 2.4f);
                });
            });
        }
        stage.Overhead(pen =>
        {
            SKPoint At(Pane pane, float aside)
            {
                var (x, y, z) = pane.Above(aside, 36);
                return pen.At(x, y, z);
            }
            SKPoint from = At(panes[0], 20),
                to = At(panes[1], -20);
            pen.Line($"M{from.X} {from.Y} Q{(from.X + to.X) / 2} {(from.Y + to.Y) / 2 + 44} {to.X} {to.Y}", pen.Theme.Ink, 1.9f);
        });
    }

    /// <summary>The packet said: climbs. It did not say where to.</summary>
    public static void Beanstalk(Stage stage, float across, float down, float high)
    {
        if (Find(stage, across, down, snaps: false) is not { } pane)
            return;
        var (x, y, _) = pane.Above(0, 0);
        var pot = pane.Front.Lit ? stage.At(x, y + .12f) : stage.At(x + .12f, y);
        stage.Ground(pen => pen.Flat(Ellipse(pot.X + 3, pot.Y, 25, 10), pen.Theme.Ink.Fade(.34f)));
        pane.Paint(stage, 20, high, Stalk, pen => pen.Moved(pot.X, pot.Y, () =>
            {
                pen.Shape("M-21 -32 L-15 1 Q0 9 15 1 L21 -32 Z", "#d9744a", 2.1f, 5);
                pen.Rect(-24, -40, 48, 10, "#d9744a", 2, 2, 2);
            }));

        void Stalk(Pen pen)
        {
            Tone green = Hex("#5f9f4a");
            float Way(float up) => Turn.Sin(up * .021f) * 11;
            SKPoint[] stalk = [.. Enumerable.Range(0, 40).Select(i => Point(Way(i * high / 39), -i * high / 39))];
            pen.Bar(OpenLine(stalk), green, 8);
            for (float up = 34; up < high; up += 25)
            {
                float side = (int)(up / 25) % 2 == 0 ? 1 : -1;
                pen.Moved(Way(up), -up, 1, 0, side < 0, () =>
                    pen.Shape("M2 0 Q14 -20 31 -12 Q27 6 2 0 Z", (int)(up / 25) % 3 == 0 ? "#7fb354" : "#6fa34f", 1.9f, 3)
                );
            }
            pen.Moved(Way(140) + 20, -141, () =>
            {
                pen.OfferAmong(default, .62f);
                pen.Shape("M-19 3 Q-2 -9 20 -3 Q10 12 -19 3 Z", "#7fb354", 1.9f, 3);
            });
            pen.Moved(Way(high * .33f) - 11, -high * .33f + 62, () => People.Draw(pen, new Dice(18), Act.Climb, .7f, coat: Hex("#d8434a")));
        }
    }
}
