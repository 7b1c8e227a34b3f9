namespace Roamly.Illustration;

/// <summary>Where half the street stands around one thing, and everybody knows better.</summary>
static class QuayCrowds
{
    /// <summary>Two neighbours move, each with all that he has, into the flat of the other. The points are the thresholds of two doors in a row that looks to the lower right.</summary>
    public static void LongSofa(Stage stage, SKPoint one, SKPoint other, Dice dice)
    {
        SKPoint near = Chart.Ground(one.X, one.Y),
            far = Chart.Ground(other.X, other.Y);
        float wall = near.X;
        foreach (var door in new[] { far, near })
        {
            if (door == far)
                SofaEnd(stage, wall, door.Y);
            else
                BedEnd(stage, wall, door.Y);
            foreach (var (away, aside) in new[] { (1.26f, -.3f), (1.34f, .22f) })
                People.Add(stage, wall + away, door.Y + aside, 0, dice, Act.Push, 1, toLeft: true);
        }
        float middle = (near.Y + far.Y) / 2;
        stage.Happenings.Add(stage.At(wall + .6f, middle, 1));
        foreach (
            var (away, aside, act, size, left) in new[]
            {
                (.35f, -.95f, Act.Point, 1f, false),
                (.4f, -.35f, Act.Read, 1f, true),
                (.45f, .25f, Act.Talk, 1f, false),
                (.4f, .9f, Act.Cheer, .72f, true),
                (.95f, -.7f, Act.LookUp, .74f, true),
                (1f, -.05f, Act.Eat, 1f, true),
                (1.05f, .6f, Act.Point, 1f, true),
            }
        )
            People.Add(stage, wall + away, middle + aside, 0, dice, act, size, toLeft: left);
    }

    static void SofaEnd(Stage stage, float wall, float y)
    {
        const float length = .92f,
            half = .3f;
        var red = Hex("#d8605a");
        stage.CastBox(wall, y - half, wall + length, y + half, .8f);
        stage.Add(wall, y - half, 0, wall + length, y + half, 1, margin: 20, pen =>
        {
            pen.Box(wall, y - half, .1f, wall + length, y - half + .16f, 1, red);
            pen.Box(wall, y - half + .16f, .1f, wall + length - .16f, y + half, .46f, red);
            pen.OfferAmong(pen.At(wall + .42f, y + .04f, .46f), .62f);
            // A cushion, so that nothing rolls off.
            var cushion = pen.At(wall + .5f, y + .2f, .46f);
            pen.Moved(cushion.X, cushion.Y, 1, 14, false, () => pen.Rect(-15, -13, 30, 17, "#f2c14a", 7, 2, 4));
            pen.Box(wall + length - .18f, y - half, .1f, wall + length, y + half, .7f, red);
        });
    }

    static void BedEnd(Stage stage, float wall, float y)
    {
        const float length = .92f,
            half = .34f;
        SKColor wood = Hex("#b5763f"),
            quilt = Hex("#3f7fa8");
        stage.CastBox(wall, y - half, wall + length, y + half, .8f);
        stage.Add(wall, y - half, 0, wall + length, y + half, 1, margin: 20, pen =>
        {
            pen.Box(wall, y - half + .04f, .14f, wall + length - .1f, y + half - .04f, .3f, wood);
            pen.Box(wall, y - half + .04f, .3f, wall + length - .1f, y + half - .04f, .46f, pen.Theme.Cream);
            pen.Box(wall + .22f, y - half, .24f, wall + length - .1f, y + half, .5f, quilt);
            foreach (float stripe in new[] { .38f, .62f })
                pen.Stroke(
                    OpenLine(pen.At(wall + stripe, y - half, .5f), pen.At(wall + stripe, y + half, .5f), pen.At(wall + stripe, y + half, .25f)),
                    pen.Theme.Cream,
                    3
                );
            pen.OfferAmong(pen.At(wall + .42f, y + .04f, .5f), .62f);
            pen.Box(wall + length - .1f, y - half - .02f, 0, wall + length, y + half + .02f, .84f, wood);
        });
    }

    /// <summary>How many people does it take to change a light bulb? So far, five. And six who know better.</summary>
    public static void LampChangers(Stage stage, SKPoint foot, Dice dice)
    {
        var corner = new Tableau(stage, foot.X, foot.Y, dice);
        var at = corner.At(0, 0);
        // A hair above the ground, which has been taken by the crowd, a lamp needs no room of its own.
        stage.Ground(pen => pen.Flat(Ellipse(foot.X + 3, foot.Y, 15, 6), pen.Theme.Ink.Fade(.34f)));
        StreetThings.Lamp(stage, at.X, at.Y, .06f, dice);
        int[] seeds = [.. Enumerable.Range(0, 5).Select(_ => dice.Seed())];
        var carrying = Poses.HandsUp with { NearFoot = Point(-7, 0), FarFoot = Point(7, 0) };
        var reaching = new Pose(Point(-18, 10), Point(25, -20)) { Arms = 1.2f, Mood = Mood.Proud, NearFoot = Point(-5, 0), FarFoot = Point(5, 0) };
        corner.Stand(76, 4, 3.4f, 90, .4f, pen =>
        {
            pen.Moved(-20, -70, 1, 0, true, () =>
            {
                People.Draw(pen, new Dice(seeds[0]), reaching);
                pen.Offer(Holder.Hands, 29, -95, .65f, isSpare: true);
                pen.Oval(25, -96, 4.3f, 4.3f, "#f0bd93", 1.5f, 1);
            });
            pen.Occupied(() =>
            {
                pen.Moved(22, -69, () => People.Draw(pen, new Dice(seeds[1]), carrying with { Mood = Mood.Amazed }));
                for (int i = 0; i < 3; i++)
                    pen.Moved(-40 + i * 40, 0, () => People.Draw(pen, new Dice(seeds[2 + i]), carrying with { Mood = i == 1 ? Mood.Cross : Mood.Happy }));
            });
        }).IsPerson = true;
        foreach (
            var (aside, below, act, size, left, away) in new[]
            {
                (-44f, -16f, Act.Point, 1f, false, false),
                (-76f, 10f, Act.LookUp, 1f, false, false),
                (-38f, 26f, Act.Phone, 1f, false, true),
                (2f, 40f, Act.Point, .74f, false, true),
                (44f, 46f, Act.Watch, 1f, false, true),
                (92f, 42f, Act.Cheer, .72f, false, true),
            }
        )
            corner.Person(aside, below, act, left, size, away);
    }
}
