namespace Roamly.Illustration;

/// <summary>Where cats are everywhere, each of them has something else to do.</summary>
static class CatLife
{
    static readonly SKColor[] Coats = Hues("#4a4552 #f1ece4 #e8954a #8d8794 #c9a07a #5d4a44");

    static readonly Action<Pen, SKColor>[] Deeds = [Washes, Sleeps, Plays, Stretches, Sits, Steals, LiesOnItsBack];

    /// <summary>Comes last and throws no dice. Those near the given points of the picture go on with what they do: a story needs them.</summary>
    public static void Vary(Stage stage, params SKPoint[] busy)
    {
        const float near = 700;
        var seen = new List<(SKPoint Foot, int Deed)>();
        foreach (var cat in stage.Solids.Where(solid => solid is { Motif: nameof(Animals.Cat), Foot: not null }))
        {
            var foot = cat.Foot!.Value;
            if (Array.Exists(busy, point => SKPoint.Distance(point, foot) < 30))
                continue;
            int turn = seen.Count;
            // What the nearest ones do, it does not. The butterfly is there only once.
            int deed = Enumerable
                .Range(turn, Deeds.Length)
                .Select(i => i % Deeds.Length)
                .Where(i => Deeds[i] != LiesOnItsBack || !seen.Exists(other => other.Deed == i))
                .MaxBy(i =>
                    seen.Where(other => other.Deed == i).Select(other => SKPoint.Distance(other.Foot, foot)).Append(near).Min()
                );
            seen.Add((foot, deed));
            var coat = Coats[(turn * 5 + turn / 6) % Coats.Length];
            cat.Draw = pen => pen.Moved(foot.X, foot.Y, 1, 0, turn % 3 == 0, () => Deeds[deed](pen, coat));
        }
    }

    static void Washes(Pen pen, SKColor coat)
    {
        Body(pen, coat);
        Head(pen, coat, 3, -31, isAwake: false);
        pen.Limb(coat, 5, Point(8, -15), Point(17, -19), Point(12, -27));
        pen.Flat(Ellipse(8.5f, -25.5f, 2, 1.6f), "#ef8a92");
    }

    static void Sits(Pen pen, SKColor coat)
    {
        Body(pen, coat);
        Head(pen, coat, 3, -31);
    }

    static void Body(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 4.5f, Point(-8, -3), Point(-22, -1), Point(-24, -13));
        pen.Shape("M-12 0 Q-14 -17 -4 -27 H7 Q13 -14 12 0 Q0 4 -12 0 Z", coat, 1.8f, 4);
        pen.Line("M4 0 V-9", pen.Darker(coat, 1.3f), 1.7f);
    }

    static void Sleeps(Pen pen, SKColor coat)
    {
        pen.Oval(-2, -9, 20, 11, coat, 1.8f, 4);
        Head(pen, coat, 11, -9, isAwake: false);
        pen.Limb(coat, 4.5f, Point(-19, -7), Point(-12, 0), Point(5, 1));
    }

    static void Stretches(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 4.5f, Point(-17, -23), Point(-25, -33), Point(-20, -44));
        pen.Limb(coat, 5, Point(-18, -16), Point(-19, -2));
        pen.Limb(coat, 5, Point(7, -6), Point(29, -1));
        pen.Shape("M-23 -13 Q-24 -28 -11 -26 Q4 -20 15 -9 L11 -1 Q-2 -3 -11 -11 L-13 -1 H-19 Z", coat, 1.8f, 4);
        Head(pen, coat, 16, -13, isAwake: false);
    }

    static void Plays(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 4.5f, Point(-17, -14), Point(-28, -19), Point(-27, -31));
        pen.Shape("M-20 0 Q-24 -20 -10 -20 Q8 -15 14 -3 L16 0 Q-2 3 -20 0 Z", coat, 1.8f, 4);
        Head(pen, coat, 11, -14);
        pen.Line("M46 -8 h9 M45 -3 h13", "#9a8a72", 1.6f);
        pen.Shape("M23 -7 Q25 -14 32 -14 Q38 -14 42 -7 Q38 0 32 0 Q25 0 23 -7 Z", "#f7d84a", 1.7f, 2);
        pen.Limb(coat, 4.6f, Point(12, -3), Point(24, -8));
    }

    static void Steals(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 4.5f, Point(-17, -18), Point(-27, -27), Point(-23, -39));
        foreach (var (hip, paw) in new[] { (-15f, -20f), (-11f, -8f), (8f, 4f), (11f, 17f) })
            pen.Limb(coat, 4.6f, Point(hip, -12), Point(paw, -1));
        pen.Shape("M-20 -13 Q-20 -23 -6 -21 Q8 -23 14 -16 Q12 -8 0 -9 Q-16 -6 -20 -13 Z", coat, 1.8f, 3);
        Head(pen, coat, 15, -23);
        pen.Shape("M8 -15 Q17 -21 27 -15 L35 -20 L34 -8 L27 -13 Q17 -8 8 -15 Z", "#8fb4d8", 1.6f, 2);
        pen.Flat(Ellipse(12, -15.5f, 1.3f, 1.5f), pen.Theme.Ink);
    }

    static void LiesOnItsBack(Pen pen, SKColor coat)
    {
        pen.Limb(coat, 4.5f, Point(-18, -4), Point(-30, -2), Point(-34, -12));
        foreach (var (hip, paw) in new[] { (-12f, -17f), (-7f, -6f), (5f, 4f), (9f, 14f) })
            pen.Limb(coat, 4.6f, Point(hip, -10), Point(paw, -23));
        pen.Shape("M-20 -2 Q-21 -14 -4 -14 Q12 -15 15 -5 Q12 2 -4 2 Q-17 2 -20 -2 Z", coat, 1.8f, 3);
        pen.Flat(Ellipse(-3, -9, 10, 3.6f), pen.Lighter(coat, .5f));
        pen.Moved(19, -7, 1, 112, false, () => Head(pen, coat, 0, 0));
        pen.Shape("M6 -38 Q-3 -48 -4 -39 Q-3 -33 6 -37 Q14 -33 16 -40 Q14 -48 6 -38 Z", "#f4b63e", 1.5f, 0);
        pen.Line("M6 -42 V-33", pen.Theme.Ink, 1.9f);
    }

    static void Head(Pen pen, SKColor coat, float x, float y, bool isAwake = true) =>
        pen.Moved(x, y, () =>
        {
            pen.Shape("M-9 4 L-10 -12 L-4 -7 H4 L10 -12 L9 4 Q0 12 -9 4 Z", coat, 1.8f, 2);
            bool isDark = coat.Green < 100;
            if (!isAwake)
                pen.Line("M-6 0 q2 2 4 0 M2 0 q2 2 4 0", isDark ? Hex("#c9c2cf") : pen.Theme.Ink, 1.5f);
            else
                foreach (float eye in new[] { -3.8f, 3.8f })
                    pen.Flat(Ellipse(eye, 0, 1.7f, 2.2f), isDark ? Hex("#e8d25a") : pen.Theme.Ink);
            pen.Flat(Ellipse(0, 4, 1.4f, 1.1f), "#e8808a");
            Finery.Ask(pen, "A cat wears a party hat", 0, -9, Finery.PartyHat, .66f);
        });
}
