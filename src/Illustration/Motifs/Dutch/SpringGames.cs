namespace Roamly.Illustration;

/// <summary>What people play on the first warm day. All points are those of the picture.</summary>
static class SpringGames
{
    static readonly Pose Swinging = new(Point(-18, 12), Point(25, -24))
    {
        Arms = 1.2f,
        Turned = Turned.Side,
        NearFoot = Point(-15, -3),
        FarFoot = Point(12, 0),
        Mood = Mood.Laughing,
    };

    /// <summary>There were only eight pins. The ninth is from her sideboard.</summary>
    public static void Skittles(Stage stage, float across, float down, Dice dice)
    {
        var lane = new Tableau(stage, across, down, dice);
        var throwing = new Pose(Point(-21, 6), Point(25, 15))
        {
            Turned = Turned.Side,
            Lean = 18,
            Hip = 37,
            NearFoot = Point(-22, -2),
            FarFoot = Point(14, 0),
            Mood = Mood.Happy,
        };
        Play(lane, -112, -78, new Role(throwing) { Coat = Hex("#3f84b8"), Plain = true });
        lane.Stand(-40, -30, .6f, 44, .14f, pen =>
        {
            pen.Line("M-26 -24 h-16 M-28 -14 h-22 M-25 -4 h-12", SKColors.White.Fade(.9f), 3);
            pen.Oval(0, -17, 17, 18, "#e8a02e", 2.1f, 4);
            pen.Oval(3, -17, 12, 14, "#ffd25a", 1.6f, 0);
        });
        foreach (var (aside, below) in new[] { (34f, 22f), (47f, 48f), (112f, 39f), (86f, 56f), (60f, 73f) })
            lane.Stand(aside, below, .8f, 16, .12f, Pin);
        lane.Stand(73, 30, .9f, 30, .1f, pen =>
        {
            pen.Stroke(Ellipse(0, 0, 11, 5), SKColors.White, 2.6f);
            pen.OfferAmong(new(0, 2), .6f);
        });
        var aghast = new Pose(Point(-13, -6), Point(13, -6)) { Turned = Turned.Front, Mood = Mood.Amazed };
        Play(lane, 156, 44, new Role(aghast) { Woman = true, Coat = Hex("#8a5a9a"), Plain = true, Dress = new([Garment.Dress], [Garment.Dress], [Hat.Kerchief]) });
    }

    static void Pin(Pen pen)
    {
        pen.Shape("M-7 0 Q-13 -13 -5 -26 Q-8 -39 0 -40 Q8 -39 5 -26 Q13 -13 7 0 Q0 4 -7 0 Z", "#fffaf0", 2, 3);
        pen.Line("M-5 -28 H5 M-6 -23 H6", "#d8434a", 2.6f);
    }

    /// <summary>The canal is the net. Nobody wants to fetch the shuttlecock.</summary>
    public static void Badminton(Stage stage, SKPoint one, SKPoint other, Dice dice)
    {
        var field = new Tableau(stage, one.X, one.Y, dice);
        var (aside, below) = (other.X - one.X, other.Y - one.Y);
        Play(field, 0, 0, new Role(Swinging)
        {
            Before = (pen, _) =>
            {
                Handle(pen);
                pen.Oval(43, -130, 16, 17, "#4a4a5e", 2.1f, 3);
                pen.Oval(43, -130, 11, 12, "#6f7288", 0, 0);
            },
        });
        Play(field, aside, below, new Role(Swinging)
        {
            Before = (pen, _) =>
            {
                pen.Offer(Holder.Hands, 36, -111, .58f, isSpare: true);
                Handle(pen);
            },
        }, toLeft: true);
        field.Stand(aside * .5f, below * .5f, 2.4f, 70, 0, pen => pen.Moved(0, -96, 1, 40, false, () =>
        {
            pen.Line("M-40 -3 h12 M-60 -9 h10", SKColors.White.Fade(.9f), 2.8f);
            pen.Shape("M4 -4 L-16 -12 Q-20 0 -16 12 L4 4 Z", SKColors.White, 1.8f, 2);
            pen.Oval(6, 0, 5, 5, "#d8434a", 1.7f, 1);
        }));
    }

    static void Handle(Pen pen) => pen.Rod("M24 -94 L36 -116", "#8a5a34", 4);

    /// <summary>He keeps three plates in the air, and his lunch.</summary>
    public static void PlateSpinner(Stage stage, float across, float down, Dice dice)
    {
        var pitch = new Tableau(stage, across, down, dice);
        pitch.Stand(0, 0, 3.1f, 96, .4f, pen =>
        {
            pen.Rect(-84, -9, 168, 9, "#a8734a", 2, 2, 3);
            foreach (var (foot, top, high) in new[] { (-68f, -64f, 128f), (0f, 3f, 146f), (68f, 62f, 120f) })
            {
                pen.Rod($"M{foot} -8 L{top} {-high}", "#f2dcae", 3.4f);
                if (foot == 0)
                {
                    pen.OfferAmong(new(top, -high + 2), .64f);
                    continue;
                }
                pen.Oval(top, -high - 1, 12, 5, "#d9dde6", 1.9f, 2);
                pen.Oval(top, -high - 5, 25, 6, "#8fd0e0", 2, 0);
                pen.Line($"M{top - 33} {-high - 12} q-4 7 1 13 M{top + 33} {-high - 12} q4 7 -1 13", SKColors.White, 2.6f);
            }
        });
        var turning = new Pose(Point(19, -3), Point(22, 8)) { Turned = Turned.Side, Nod = -16, Mood = Mood.Happy };
        Play(pitch, -44, 12, new Role(turning) { Dress = new([Garment.Vest], [Garment.Vest], [Hat.Boater]) }, toLeft: true);
    }

    /// <summary>He made the last move on Tuesday. Now she has an idea.</summary>
    public static void Draughts(Stage stage, float across, float down, Dice dice)
    {
        var corner = new Tableau(stage, across, down, dice);
        var brooding = new Pose(Point(18, 18), Point(12, -5)) { Hip = 22, Lean = 8, NearFoot = Point(18, 1), FarFoot = Point(15, -2) };
        foreach (int side in new[] { -1, 1 })
        {
            var player = brooding with { Mood = side < 0 ? Mood.Proud : Mood.Sleepy };
            People.BringStool(Play(corner, side * 52, 0, new Role(player) { Woman = side < 0 }, toLeft: side > 0), toLeft: side > 0);
        }
        corner.Stand(0, 10, .9f, 40, .24f, pen =>
        {
            pen.Line("M0 -20 V0 M-13 3 L0 -3 L13 3", "#8a5a40", 5);
            pen.Shape("M-30 -35 L0 -50 L30 -35 L0 -20 Z", "#fbe6c2", 2.1f, 0);
            for (int i = 0; i < 16; i++)
                if ((i / 4 + i) % 2 == 0)
                    pen.Moved((i % 4 - i / 4) * 7.5f, -46.2f + (i % 4 + i / 4) * 3.75f, () => pen.Flat(Trace("M0 -3.7 L7.5 0 L0 3.7 L-7.5 0 Z"), "#7a4a34"));
            foreach (var (x, y, colour) in new[] { (-14f, -36f, "#d8434a"), (2f, -43f, "#fffaf0"), (13f, -35f, "#fffaf0"), (0f, -29f, "#d8434a") })
                pen.Oval(x, y, 4.4f, 3, colour, 1.5f, 0);
        });
        corner.Stand(-54, -12, 3.6f, 80, 0, pen =>
        {
            pen.Oval(2, -84, 4, 3.4f, "#fffdf6", 1.8f, 0);
            pen.Oval(-5, -94, 6.4f, 5, "#fffdf6", 1.8f, 0);
            pen.Fill(Blob(new Dice(5), -10, -132, 38, 30, 9), "#fffdf6", 2.1f, 3);
            pen.OfferAmong(new(-10, -109), .62f);
            pen.Shape("M-34 -104 Q-34 -117 -22 -115 Q-16 -124 -6 -117 Q6 -121 10 -111 Q14 -104 4 -103 Q-16 -98 -34 -104 Z", "#fffdf6", 1.7f, 2);
        });
    }

    static Solid Play(Tableau scene, float aside, float below, Role role, bool toLeft = false)
    {
        var at = scene.At(aside, below);
        return Cast.Add(scene.Stage, at.X, at.Y, 0, scene.Dice, role, toLeft, halfWidth: 70, height: 2.6f);
    }
}
