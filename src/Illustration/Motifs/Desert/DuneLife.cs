namespace Roamly.Illustration;

/// <summary>What the desert is good for besides trade.</summary>
public static class DuneLife
{
    /// <summary>However far the board leans, the head stays upright, and the hat on it.</summary>
    static readonly Pose Downhill = Poses.For(Act.Skate, new Dice(0), away: false) with { Nod = -25 };

    /// <summary>Boards go down the sand as well as down the snow; whoever is down climbs up again.</summary>
    public static void Sandboards(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 2.4f, 1.6f))
            return;
        stage.Ground(pen =>
        {
            var at = pen.At(x, y);
            if (!pen.Sees(at, 320))
                return;
            pen.Moved(at.X, at.Y, () =>
            {
                // From its crest, where somebody cheers, one side falls steeply into shade, and the other one slowly into the sun.
                SKColor sand = Hex("#fbe8c0"),
                    shade = Hex("#cf9f6c");
                pen.Flat(Trace("M-236 -26 Q-206 -60 -170 -116 Q-150 -140 -122 -122 Q-20 -60 196 62 Q60 84 -60 60 Q-150 30 -236 -26 Z"), sand);
                pen.Flat(Trace("M-236 -26 Q-206 -60 -170 -116 Q-150 -140 -122 -122 Q-168 -84 -150 -40 Q-136 0 -60 60 Q-150 30 -236 -26 Z"), shade);
                pen.Line("M-214 -50 Q-194 -76 -170 -116 Q-150 -140 -122 -122 Q-112 -116 -100 -109", pen.InkFor(shade), 2.2f);
                for (int i = 0; i < 3; i++)
                    pen.Line($"M{-128 + i * 9} {-108 + i * 13} q46 {30 - i * 4} {58 + i * 50} {64 + i * 17}", shade, 3.4f);
            });
        });
        for (int i = 0; i < 3; i++)
        {
            int rider = dice.Seed();
            var paint = dice.Pick(stage.Theme.Awnings);
            float child = i == 1 ? .74f : 1;
            stage
                .Stand(x - 1 + i * .95f, y + .5f - i * .25f, 0, .3f, 1.9f, halfWidth: 54, shadow: .3f, pen =>
                    pen.Moved(0, 0, scale: 1, turn: 13, mirrored: false, () =>
                    {
                        pen.Shape("M-40 -3 Q-36 -9 0 -7 Q36 -9 42 -14 Q40 3 0 3 Q-34 4 -40 -3 Z", paint, 2, 2);
                        pen.Moved(0, -4, () => People.Draw(pen, new Dice(rider), Downhill, child));
                    })
                )
                .IsPerson = true;
        }
        People.Add(stage, x - 2.5f, y + .1f, 0, dice, Act.Cheer, 1);
        People.Add(stage, x + 1.9f, y - .9f, 0, dice, Act.Box, .8f, toLeft: true);
        stage.Offer(x + .4f, y - .6f, 0);
    }

    static readonly Pose CrossLegged = Poses.For(Act.Sit, new Dice(0), away: false) with
    {
        Hip = 9,
        NearFoot = new(13, 1),
        FarFoot = new(-9, 1),
    };

    /// <summary>Not everybody travels by camel.</summary>
    public static void FlyingCarpet(Stage stage, float x, float y, float z, Dice dice)
    {
        int one = dice.Seed(),
            other = dice.Seed();
        var cloth = dice.Pick(stage.Theme.Awnings);
        stage.CastRound(x + .25f, y - .1f, .85f, .2f);
        var solid = stage.Stand(x, y, z, .4f, 2.4f, halfWidth: 110, shadow: 0, pen =>
        {
            pen.Line("M-92 16 q-34 8 -62 2 M-84 30 q-26 8 -50 4", SKColors.White.Fade(.7f), 4);
            for (int i = 0; i < 6; i++)
                pen.Line($"M{-86 + i * 7} {-2 + i * 6} l-9 5 M{50 + i * 7} {-24 + i * 6} l11 -3", "#ffe6b0", 2.4f);
            pen.Shape("M-88 -2 Q-40 -16 -10 -8 Q26 0 50 -26 L92 12 Q62 34 22 26 Q-14 16 -46 36 Z", cloth, 2.4f, 6);
            pen.Line("M-74 1 Q-36 -8 -8 0 Q26 8 51 -14 L76 10 Q54 24 22 16 Q-14 8 -44 26 Z", "#ffe6b0", 3.4f);
            pen.Moved(-22, -2, () => People.Draw(pen, new Dice(one), CrossLegged));
            pen.Moved(34, 10, () => People.Draw(pen, new Dice(other), Act.Wave, .72f));
        });
        solid.IsPerson = true;
        solid.Widen(60, 0, 0, 40);
    }

    /// <summary>The wheels have sunk in: some push, the others take pictures.</summary>
    public static void StuckCar(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.Free(x - 1.2f, y - .3f, x + 3.9f, y + 1.9f))
            return;
        SafariCars.Jeep(stage, x, y, dice, "#e8704a");
        for (int i = 0; i < 3; i++)
            People.Add(stage, x - .45f - i % 2 * .12f, y + .2f + i * .52f, 0, dice, Act.Push, 1, toLeft: false);
        People.Add(stage, x + 2.4f, y + 2.2f, 0, dice, Act.Point, 1, toLeft: true);
        stage.Plot.Mark(x - 1.2f, y - .3f, x, y + 1.9f);
        stage.Offer(x - .3f, y - .5f, 0);
    }

    /// <summary>A raft on the oasis, and children in the water around it.</summary>
    public static void Raft(Stage stage, float x, float y, Dice dice)
    {
        int ferryman = dice.Seed(),
            guest = dice.Seed();
        var sail = dice.Pick(stage.Theme.Awnings);
        stage.Plot.Mark(x - 1.3f, y - 1.1f, x + 1.3f, y + 1.1f);
        stage
            .Stand(x, y, 0, .8f, 2.6f, halfWidth: 180, shadow: 0, pen =>
            {
                pen.Oval(6, 6, 92, 24, Hex("#1f7a86").Fade(.45f), 0, 0);
                for (int i = 0; i < 5; i++)
                    pen.Shape(
                        $"M{-84 + i * 4} {-16 + i * 7} h158 q9 4 0 9 h-158 q-9 -4 0 -9 Z",
                        i % 2 == 0 ? "#c98d55" : "#b97c48",
                        2,
                        2
                    );
                pen.Line("M-98 18 Q-50 32 0 24 T98 17", SKColors.White.Fade(.8f), 3.4f);
                // A cushion for whoever pushes.
                pen.Line("M-80 -22 L-96 -13 M-80 6 L-96 1", "#e8cf9a", 3);
                pen.Shape("M-104 -15 Q-97 -22 -89 -16 Q-86 -5 -89 7 Q-97 12 -104 6 Q-108 -5 -104 -15 Z", "#d0444c", 2, 4);
                pen.Line("M-105 -8 L-88 -9 M-105 0 L-88 -1", "#ffe6b0", 2.6f);
                pen.OfferAmong(new(-138, 14), .7f);
                pen.Flat(Trace("M-172 9 Q-158 1 -148 7 Q-138 1 -126 7 Q-116 1 -104 9 Q-116 19 -138 19 Q-160 19 -172 9 Z"), Hex("#4fb6b4"));
                pen.Line("M-172 9 Q-158 1 -148 7 Q-138 1 -126 7 Q-116 1 -104 9", SKColors.White.Fade(.9f), 3);
                pen.Moved(-44, 4, () => People.Draw(pen, new Dice(guest), Act.Sit, .8f));
                pen.Limb("#9a6a44", 5, Point(4, 6), Point(4, -128));
                pen.Shape("M8 -124 Q62 -92 66 -30 Q36 -38 8 -30 Z", sail, 2.2f, 7);
                pen.Line("M20 -100 L18 -36 M38 -86 L38 -36", pen.Theme.Cream, 5);
                pen.Moved(62, 6, () => People.Draw(pen, new Dice(ferryman), Act.Sweep, 1, toLeft: true));
                pen.OfferTop(new(22, 14), .55f);
            })
            .IsPerson = true;
        foreach (var (dx, dy) in new[] { (-2.1f, .4f), (.3f, 1.9f), (1.9f, -1.7f) })
        {
            int swimmer = dice.Seed();
            stage.Plot.Mark(x + dx - .4f, y + dy - .4f, x + dx + .4f, y + dy + .4f);
            stage
                .Stand(x + dx, y + dy, 0, .3f, .9f, halfWidth: 48, shadow: 0, pen =>
                    Afloat.Paddler(pen, new Dice(swimmer), toLeft: dx > 0)
                )
                .IsPerson = true;
        }
    }
}
