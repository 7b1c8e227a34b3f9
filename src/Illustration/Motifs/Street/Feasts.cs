namespace Roamly.Illustration;

/// <summary>Meals for which a whole street sits down.</summary>
static class Feasts
{
    const float Half = 1.5f,
        High = .62f;

    /// <summary>A long table between two houses: one more plate of spaghetti, and a dog who has found the end of the cloth.</summary>
    public static void LongTable(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 2, 1.8f))
            return;
        for (int i = 0; i < 4; i++)
            People.Add(
                stage,
                x - 1.15f + i * .78f,
                y - .62f,
                .12f,
                dice,
                i == 2 ? Act.Wave : dice.Pick(Act.SitEat, Act.Sit),
                i == 1 ? .74f : 1
            );
        stage.CastBox(x - Half, y - .35f, x + Half, y + .35f, High);
        stage.Add(x - Half, y - .35f, 0, x + Half, y + .35f, High + .4f, margin: 20, pen => Table(pen, x, y));
        for (int i = 0; i < 3; i++)
            Guest(stage, x - 1 + i * .95f, y + .68f, dice);
        Dog(stage, x + Half + .45f, y + .3f);
        var cook = new Role(new Pose(Point(12, -2), Point(22, -4)) { Turned = Turned.Half, Lean = -4 })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Chef]),
            Before = (pen, _) =>
            {
                pen.Oval(21, -84, 29, 7, "#fffaf0", 2, 2);
                pen.Shape("M-4 -84 Q-2 -104 20 -108 Q42 -104 46 -84 Q20 -78 -4 -84 Z", "#f7dc8a", 2, 4);
                pen.Line("M2 -87 q9 -12 18 0 t19 -1 M5 -96 q8 -10 15 0 t16 0 M-2 -85 q-7 4 -5 12 M12 -82 q-3 6 1 11 M42 -85 q7 5 4 13", "#c98f2e", 2.2f);
                pen.Shape("M4 -100 Q10 -110 21 -110 Q33 -109 37 -99 Q30 -95 25 -100 Q18 -94 12 -100 Q8 -96 4 -100 Z", "#c8403a", 1.6f, 1);
            },
        };
        Cast.Add(stage, x - 1.95f, y + .5f, 0, dice, cook, height: 2.1f);
        StreetThings.Chain(stage, x - 2.3f, y - 1.5f, x + 2.2f, y - 1.5f, 2.9f, dice);
        stage.Offer(x + .4f, y + 1.25f, 0);
        stage.Offer(x - 1.2f, y + 1.3f, 0);
        stage.Lamp(x, y, 1.2f, 330, "#ffc873", .3f);
    }

    static void Table(Pen pen, float x, float y)
    {
        pen.Box(x - Half, y - .35f, .16f, x + Half, y + .35f, High, "#f7f1e6", 2, SKColors.White);
        pen.OnLeftWall(x - Half, y + .35f, High, () =>
        {
            for (float at = 0; at < Half * 120; at += 20)
                pen.Flat(Trace($"M{at} 0 h10 v27 h-10 Z"), Hex("#e2574f").Fade(.8f));
        });
        pen.OnFloor(x - Half, y - .35f, High, () =>
        {
            for (float at = 0; at < Half * 120; at += 20)
                pen.Flat(Trace($"M{at} 0 h10 v42 h-10 Z"), Hex("#e2574f").Fade(.55f));
        });
        for (int i = 0; i < 7; i++)
        {
            var at = pen.At(x - 1.3f + i * .43f, y + (i % 2 == 0 ? -.14f : .14f), High);
            pen.Oval(at.X, at.Y, 12, 7.5f, "#fffdf6", 1.7f, 0);
            pen.Oval(at.X, at.Y - 2, 8, 5, i % 3 == 0 ? "#8cc152" : "#f2cf6a", 1.4f, 1.5f);
        }
        foreach (float dx in new[] { -.9f, .1f, 1 })
        {
            var at = pen.At(x + dx, y, High);
            pen.Unless("A bottle has gone from the long table", at.X, at.Y - 14, () =>
                pen.Shape($"M{at.X - 6} {at.Y} v-15 q0 -5 4 -7 v-9 h5 v9 q4 2 4 7 v15 Z", "#3f7a5a", 1.7f, 2)
            );
        }
    }

    /// <summary>Seen from behind, on a stool.</summary>
    static void Guest(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .16f, .4f, halfWidth: 24, shadow: .2f, pen =>
        {
            pen.Line("M-11 -14 L-14 3 M11 -14 L14 3", "#8a5a40", 3.6f);
            pen.Oval(0, -16, 17, 8, "#c08a52", 1.9f, 2);
        });
        People.Add(stage, x + .02f, y + .02f, .1f, dice, dice.Pick(Act.SitEat, Act.Sit), 1, away: true, toLeft: false);
    }

    static void Dog(Stage stage, float x, float y) =>
        stage
            .Stand(x, y, 0, .25f, .8f, halfWidth: 56, shadow: .3f, pen =>
            {
                const string coat = "#b4b8c4";
                // The end of the cloth, from the edge of the table to its mouth.
                pen.Shape("M-10 -30 L-48 -54 L-39 -18 Z", "#f7f1e6", 1.8f, 3);
                pen.Line("M-20 -36 L-37 -22 M-36 -46 L-39 -22", "#e2574f", 3);
                pen.Limb(coat, 5, Point(21, -28), Point(25, -41), Point(17, -49));
                foreach (var (hip, foot) in new[] { (-12f, -22f), (-6f, -14f), (16f, 20f), (22f, 27f) })
                    pen.Limb(coat, 6, Point(hip, -14), Point(foot, -3));
                pen.Shape("M-18 -22 Q-12 -28 4 -30 Q26 -36 27 -24 Q26 -12 4 -11 Q-16 -10 -18 -22 Z", coat, 2, 4);
                pen.Oval(-23, -26, 12, 10.5f, coat, 2, 3);
                pen.Oval(-34, -23, 7, 5.5f, pen.Lighter(coat), 1.8f, 1);
                pen.Shape("M-18 -34 Q-8 -34 -10 -20 Q-16 -17 -20 -27 Z", pen.Darker(coat, 1.3f), 1.8f, 0);
                pen.Line("M-29 -30 q2.4 -3 4.8 0", pen.Theme.Ink, 1.8f);
            })
            .Shift(-16, 2);
}
