namespace Roamly.Illustration;

/// <summary>A hill of snow: up on foot on its left side, down on its right one, as fast as everybody dares.</summary>
static class SledgeHill
{
    /// <summary>The origin is the middle of its foot.</summary>
    const string Body = "M-268 12 Q-222 -40 -196 -124 Q-170 -226 -104 -246 Q-40 -262 6 -222 Q92 -138 176 -84 Q252 -38 330 -8 Q280 34 40 38 Q-190 40 -268 12 Z",
        Run = "M-66 -252 Q-30 -254 6 -222 Q92 -138 176 -84 Q252 -38 330 -8 Q292 20 236 16 Q150 -20 84 -66 Q4 -124 -44 -196 Q-62 -226 -96 -240 Z";

    public static void Build(Stage stage, float x, float y, Dice dice)
    {
        int[] people = [.. Enumerable.Range(0, 6).Select(_ => dice.Seed())];
        void Somebody(Pen pen, int number, float across, float down, Act act, float size, bool toLeft = false) =>
            pen.Moved(across, down, () => People.Draw(pen, new Dice(people[number]), act, size, toLeft: toLeft));
        stage.Ground(pen =>
        {
            var foot = pen.At(x, y);
            pen.Flat(Ellipse(foot.X + 70, foot.Y + 8, 330, 44), pen.Theme.ShadowColour.Fade(.22f));
        });
        stage
            .Stand(x, y, 0, 1.2f, 5.4f, halfWidth: 400, shadow: 0, pen =>
            {
                var snow = pen.Theme.SnowColour;
                var body = Trace(Body);
                pen.Flat(body, snow);
                pen.Inside(body, () =>
                {
                    // The side that we see lies in shade, and the way up is trodden.
                    pen.Wash(Trace("M-176 60 Q-150 -90 -72 -224 Q-20 -120 84 -60 Q170 -10 262 20 V60 Z"), Point(-120, -180), Hex("#c3cff0"), Point(60, 50), Hex("#8799d4"));
                    for (int i = 0; i < 9; i++)
                        pen.Line($"M{-232 + i * 13 - i * i * .5f} {-2 - i * 27} q12 -7 25 -1", Hex("#8fa2d6"), 4);
                });
                var run = Trace(Run);
                pen.Fill(run, Hex("#dcecff"), 2.2f, 0);
                pen.Inside(run, () =>
                {
                    foreach (int rut in new[] { 14, 24, 44, 54 })
                        pen.Line($"M{-60 - rut * .4f} {-252 + rut * .3f} Q{-20 - rut} {-232 + rut} {6 - rut} {-200 + rut * .5f} Q{84 - rut} {-128 + rut} {176 - rut} {-84 + rut} Q{250 - rut} {-40 + rut} {326 - rut * .6f} {-14 + rut * .5f}", Hex("#8fb0e0"), 2.4f);
                });
                pen.Outline(body, snow, 2.4f);
                Somebody(pen, 0, -190, -92, Act.Pull, .74f);
                // It goes from both his hands past his side.
                pen.Line("M-177 -137 Q-188 -138 -199 -129 L-225 -66 M-177 -137 q5 4 3 11", "#8a5a3c", 2.6f);
                pen.Moved(-238, -38, .8f, -58, false, () => Sledge(pen, "#e2574f"));
                Somebody(pen, 1, -100, -240, Act.Cheer, .8f);
                pen.Moved(74, -112, 1, 37, false, () => WinterThings.Riders(pen, Hex("#3f9a8a"), people[2], null));
                pen.Line("M14 -176 l-24 -20 M2 -158 l-22 -18 M24 -194 l-20 -18", SKColors.White, 3.4f);
                SleeperInBed(pen, people[4]);
                // Who is next?
                pen.OfferTop(new(-46, -240), .7f);
            })
            .IsPerson = true;
        // His lamp is still on.
        stage.Lamp(stage.At(x, y) + Point(228, -106), 190, Hex("#ffd08a"), .55f);
    }

    static void Sledge(Pen pen, Tone paint)
    {
        pen.Line("M-38 -2 H34 Q46 -4 45 -17 M-24 -3 V-13 M20 -3 V-13", "#6a4636", 4.6f);
        pen.Rect(-36, -16, 72, 8, paint, 3, 2, 2);
    }

    /// <summary>He has overslept the start.</summary>
    static void SleeperInBed(Pen pen, int seed) => pen.Moved(262, -18, 1.1f, 16, false, () =>
        {
            pen.Line("M-56 2 H56 Q70 0 68 -14", "#6a4636", 5);
            pen.Rect(-58, -58, 9, 58, "#a8683c", 3, 2.2f, 2);
            pen.Line("M-53 -56 V-63", "#6a4636", 3);
            pen.Shape("M-60 -61 L-57 -75 H-49 L-45 -61 Z", "#ffe79a", 1.9f, 2);
            pen.Rect(50, -36, 8, 36, "#a8683c", 3, 2.2f, 2);
            pen.Rect(-52, -18, 104, 12, "#c98a52", 2, 2.2f, 2);
            pen.Shape("M-50 -18 Q-52 -38 -34 -38 H-14 Q-6 -36 -8 -18 Z", "#ffffff", 2, 3);
            pen.Oval(-22, -42, 14, 13, "#e8b48c", 2, 2);
            pen.Line("M-26 -42 q3 3 6 0 M-16 -42 q3 3 6 0 M-21 -35 q3 2 6 0", pen.Theme.Ink, 1.8f);
            pen.Shape("M-36 -44 Q-34 -60 -20 -58 Q-8 -57 -8 -48 Q-22 -52 -36 -44 Z", "#e8504a", 2, 2);
            pen.Line("M-30 -55 Q-52 -62 -62 -50", "#e8504a", 7);
            pen.Oval(-64, -47, 5.5f, 5.5f, "#ffffff", 1.7f, 0);
            pen.Offer(Holder.Basket, 24, -30, .6f);
            pen.Shape("M-12 -18 Q-14 -40 6 -40 Q34 -42 50 -30 L52 -8 H-10 Z", "#4f8fd0", 2.2f, 5);
            pen.Line("M0 -39 V-9 M18 -40 V-9 M36 -36 V-9 M-11 -24 H51", "#f6e6b8", 2.6f);
        });
}
