namespace Roamly.Illustration;

/// <summary>Small scenes in the sand. Each lacks one thing, and it is always there.</summary>
static class SandGuests
{
    /// <summary>The flame must not go out, and must not drip. So he runs.</summary>
    public static void TorchBearer(Tableau track)
    {
        track.Ground(pen =>
        {
            foreach (float x in new[] { 52f, 84, 120, 162 })
                pen.Flat(Ellipse(x, -2 + x % 7, 6, 3), Hex("#f48fb4"));
        });
        var runs = new Role(
            new Pose(Point(-18, 8), Point(28, -34))
            {
                Arms = 1.45f,
                Turned = Turned.Side,
                Lean = 8,
                NearFoot = Point(-24, -14),
                FarFoot = Point(16, -2),
                Mood = Mood.Proud,
                Holds = (pen, grip) => pen.Offer(Holder.Hands, grip.Far.X + 2, grip.Far.Y + 12, .62f, isSpare: true),
            }
        )
        {
            Dress = new([Garment.Shorts], [Garment.Shorts], [Hat.None]),
            Woman = false,
        };
        var at = track.At(0, 0);
        Cast.Add(track.Stage, at.X, at.Y, 0, track.Dice, runs, toLeft: true, halfWidth: 80, height: 2.8f);
    }

    /// <summary>He only wants a longer afternoon.</summary>
    public static void MoreTime(Tableau dune)
    {
        dune.Stand(0, 0, 1.4f, 56, .3f, pen =>
        {
            pen.OfferAmong(new(0, 2), .78f);
            pen.Shape("M-42 8 Q-26 -8 -14 -12 Q0 -6 12 -10 Q28 -6 42 8 Q0 18 -42 8 Z", "#f2cf8e", 2.1f, 4);
        });
        var shovels = new Role(
            new Pose(Point(10, 18), Point(24, 4))
            {
                Turned = Turned.Side,
                Lean = 9,
                NearFoot = Point(-13, 0),
                FarFoot = Point(10, 0),
                Holds = (pen, grip) =>
                {
                    pen.Rod($"M{grip.Near.X - 14} {grip.Near.Y + 12} L{grip.Far.X + 16} {grip.Far.Y - 13}", "#a8734a", 4);
                    pen.Moved(grip.Far.X + 24, grip.Far.Y - 19, () =>
                    {
                        pen.Oval(2, -7, 11, 8, "#f2cf8e", 1.8f, 2);
                        pen.Shape("M-12 2 L0 -10 L18 -4 L6 9 Z", "#8f9ab0", 2, 3);
                    });
                },
            }
        )
        {
            Woman = false,
        };
        var at = dune.At(-74, 4);
        Cast.Add(dune.Stage, at.X, at.Y, 0, dune.Dice, shovels, halfWidth: 80);
    }

    /// <summary>The strongest man of the caravan has offered to carry it. Only the most necessary things are in it.</summary>
    public static void HandLuggage(Tableau camp)
    {
        camp.Stand(0, 0, .9f, 44, .2f, pen => pen.OfferAmong(new(0, 0), .68f));
        var heaves = new Role(new Pose(Point(15, 35), Point(20, 33)) { Turned = Turned.Side, Hip = 35, Lean = 34, NearFoot = Point(-12, 0), FarFoot = Point(6, 0), Mood = Mood.Cross })
        {
            Woman = false,
            Bathing = true,
            Before = (pen, _) =>
            {
                foreach (var (x, y) in new[] { (22f, -92f), (36f, -94f), (48f, -84f) })
                    pen.Line($"M{x} {y} l{(x - 32) * .2f} -9", "#5fb0d8", 3);
            },
        };
        var at = camp.At(-40, 1);
        Cast.Add(camp.Stage, at.X, at.Y, 0, camp.Dice, heaves, halfWidth: 74);
        camp.Person(66, 2, Act.Watch, left: true);
    }

    /// <summary>She has been sitting on it for three weeks.</summary>
    public static void Brooding(Tableau nest) =>
        nest.Stand(0, 0, 1.3f, 52, .24f, pen =>
        {
            Tone feathers = Hex("#c8764a");
            pen.Oval(0, -4, 40, 13, "#b98a4a", 2, 2);
            pen.Shape("M-34 -34 Q-50 -62 -30 -60 Q-22 -48 -8 -46 Q10 -46 14 -62 Q28 -72 32 -54 Q32 -26 12 -18 H-20 Q-32 -24 -34 -34 Z", feathers, 2.2f, 5);
            pen.Shape("M12 -64 Q10 -74 17 -72 Q21 -80 25 -72 Q32 -73 29 -64 Z", "#d8434a", 1.8f, 0);
            pen.Shape("M31 -58 L43 -53 L31 -50 Z", "#f2b53e", 1.7f, 0);
            pen.Flat(Ellipse(24, -57, 2, 2.4f), pen.Theme.Ink);
            pen.Line("M-18 -36 q8 9 18 2", pen.Darker(feathers, 1.2f), 2.2f);
            pen.OfferAmong(new(0, 3), .62f);
            // Her wings keep it warm, and straw lies around it.
            pen.Shape("M-30 -32 Q-36 -8 -22 -6 Q-12 -16 -14 -32 Z M14 -32 Q12 -14 22 -7 Q34 -12 28 -36 Z", feathers, 2, 4);
            pen.Shape("M-42 -5 Q0 14 42 -5 Q40 14 0 16 Q-40 14 -42 -5 Z", "#e0b864", 2.1f, 3);
            pen.Line("M-32 4 l14 4 M-10 11 l16 -3 M12 6 l16 3", "#a87a3a", 2);
        });

    /// <summary>He came in tails, and was hired at once.</summary>
    public static void Waiter(Tableau terrace)
    {
        terrace.Stand(0, 0, 1.3f, 48, .2f, pen =>
        {
            pen.OfferAmong(new(0, 0), .7f);
            // It stands by itself until somebody is hired.
            pen.Line("M-31 -29 L-13 2 M-11 -29 L-29 2", "#a8734a", 3.4f);
            pen.Oval(-21, -31, 17, 6, "#e6edf2", 2, 2);
            foreach (var (x, juice) in new[] { (-28f, "#f0903a"), (-15f, "#d8434a") })
            {
                pen.Rect(x - 4, -48, 9, 15, juice, 1.5f, 1.7f, 0);
                pen.Line($"M{x + 2} -48 l4 -8", "#fff4e0", 2);
            }
        });
        terrace.Stand(-74, 12, .8f, 30, .16f, pen =>
        {
            pen.Line("M-14 -22 V2 M14 -22 V2 M0 -18 V8", "#a8734a", 4);
            pen.Oval(0, -23, 24, 9, "#fff4e0", 2, 3);
            pen.Oval(-4, -26, 8, 3.4f, "#86c8c4", 1.5f, 0);
        });
        terrace.Stand(-120, 4, .4f, 26, .14f, pen => pen.Rect(-15, -21, 30, 23, "#7a5ab0", 4, 2.1f, 4));
        terrace.Person(-118, 8, Act.Sit);
    }
}
