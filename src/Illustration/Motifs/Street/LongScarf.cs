namespace Roamly.Illustration;

/// <summary>She began it in summer. By now it is long enough for the whole queue.</summary>
static class LongScarf
{
    public static void Build(Stage stage, float x, float y, Dice dice)
    {
        const int necks = 3;
        const float apart = 48;
        int[] people = [.. Enumerable.Range(0, necks + 1).Select(_ => dice.Seed())];
        stage.Plot.Mark(x - 1.5f, y - 1.5f, x + 1.5f, y + 1.5f);
        foreach (int i in Enumerable.Range(0, necks + 1))
            stage.CastRound(x + (i - necks / 2f) * apart / View.Across / 2, y - (i - necks / 2f) * apart / View.Across / 2, .2f, 1.5f);
        stage
            .Stand(x, y, 0, .4f, 1.9f, halfWidth: 150, shadow: 0, pen =>
            {
                float Across(int i) => (i - necks / 2f) * apart;
                for (int i = 0; i < necks; i++)
                    pen.Moved(Across(i), 0, () => People.Draw(pen, new Dice(people[i]), i % 2 == 0 ? Act.Stand : Act.Watch, 1));
                pen.Moved(Across(necks) + 8, 0, () =>
                {
                    pen.Rect(-14, -24, 28, 26, "#a8703f", 3, 2, 4);
                    People.Draw(pen, new Dice(people[necks]), Act.SitWork, 1, toLeft: true);
                });
                SKPath[] scarf =
                [
                    Trace($"M{Across(0) - 12} -26 L{Across(0) - 10} -61"),
                    .. Enumerable.Range(0, necks).Select(i => Trace($"M{Across(i) - 11} -61 H{Across(i) + 11}")),
                    .. Enumerable.Range(0, necks - 1).Select(i => Trace($"M{Across(i) + 10} -61 Q{Across(i) + apart / 2} -36 {Across(i + 1) - 10} -61")),
                    Trace($"M{Across(necks - 1) + 10} -61 Q{Across(necks) - 22} -24 {Across(necks) - 6} -40"),
                ];
                foreach (var part in scarf)
                    pen.Stroke(part, pen.Theme.Ink, 15);
                foreach (var part in scarf)
                {
                    pen.Stroke(part, Hex("#3f9a8a"), 11);
                    using var measure = new SKPathMeasure(part);
                    for (float at = 9; at < measure.Length; at += 23)
                        if (measure.GetSegment(at, at + 1, true) is { } stripe)
                            pen.Stroke(stripe, Hex("#f4cf5a"), 11);
                }
                pen.Line($"M{Across(necks) - 14} -30 l14 -16 M{Across(necks) + 4} -30 l-14 -16", "#c9a06a", 3);
            })
            .IsPerson = true;
    }
}
