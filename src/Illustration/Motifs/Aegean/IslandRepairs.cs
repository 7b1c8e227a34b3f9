namespace Roamly.Illustration;

/// <summary>Before the summer comes, everybody paints and mends. Comes last, with dice of its own; all points are those of the picture.</summary>
static class IslandRepairs
{
    static readonly SKColor Green = Hex("#acdf92"),
        Violet = Hex("#b88ae0");

    static readonly Wardrobe Bareheaded = Wardrobe.Riviera with { Hats = [Hat.None] };

    /// <summary>Everything is white here. These two neighbours have both had the same idea, except for the colour.</summary>
    public static void TwoColours(Stage stage, SKPoint left, SKPoint right)
    {
        Paint(HouseBehind(stage, left), left, Violet, from: -12, to: 72, high: 104);
        Paint(HouseBehind(stage, right), right, Green, from: -70, to: 14, high: 92);
        var brush = new Pose(new(-7, 22), new(25, -9)) { Turned = Turned.Side, Mood = Mood.Cross, Holds = Carried.Brush };
        Worker(stage, left, 0, new Role(brush) { Woman = false, Coat = Hex("#f4b63e"), Dress = Bareheaded }, false, 5, new(-11, 2));
        Worker(stage, right, 0, new Role(brush) { Woman = true, Coat = Hex("#e2574f"), Dress = Bareheaded }, true, 8, null);
    }

    /// <summary>It lay there first.</summary>
    public static void AroundTheCat(Stage stage, SKPoint cat, SKPoint painter)
    {
        if (RoofCloths.HouseAt(stage, cat.X, cat.Y) is not { } house)
            return;
        float z = house.Eaves!.Value;
        Over(house, pen =>
        {
            const float rim = .24f;
            var floor = Polygon(
                pen.At(house.X0 + rim, house.Y0 + rim, z - .1f),
                pen.At(house.X1 - rim, house.Y0 + rim, z - .1f),
                pen.At(house.X1 - rim, house.Y1 - rim, z - .06f),
                pen.At(house.X0 + rim, house.Y1 - rim, z - .06f)
            );
            var bare = Smooth(new Dice(3), cat.X, cat.Y - 2, 52, 24, 11, .1f)
                .Op(Smooth(new Dice(4), painter.X + 26, painter.Y + 4, 74, 34, 11, .12f), SKPathOp.Union);
            pen.Flat(floor.Op(bare, SKPathOp.Difference), Green);
        });
        var crouching = Poses.For(Act.Crouch, new Dice(0), away: false) with { Mood = Mood.InLove };
        stage.On(house, () =>
            Worker(stage, painter, z, new Role(crouching) { Woman = true, Coat = Hex("#f4b63e"), Dress = Bareheaded }, true, 12, new(30, -12))
        );
    }

    /// <summary>It made a noise on the way up. He has found nothing yet, and it lets him search.</summary>
    public static void BelowTheDonkey(Stage stage, SKPoint at)
    {
        var ground = Chart.Ground(at.X, at.Y);
        var lying = new Role(new Pose(new(20, 4), new(24, -4)) { Turned = Turned.Side, NearFoot = new(-4, 0), FarFoot = new(5, 0) })
        {
            Woman = false,
            Coat = Hex("#2f78c4"),
            Dress = Bareheaded,
        };
        stage.Stand(ground.X, ground.Y, 0, .36f, 1.9f, halfWidth: 96, shadow: .45f, pen =>
        {
            pen.OfferAmong(new(-42, 1), .6f);
            pen.Occupied(() => pen.Moved(0, 0, 1.18f, 0, false, () =>
                IslandLife.Beast(pen, Hex("#a89a94"), new Dice(7), below: () =>
                {
                    pen.Rect(-30, -1, 74, 5, "#c9404a", 2, 1.8f, 0);
                    foreach (float wheel in new[] { -20f, 34f })
                        pen.Oval(wheel, 6, 4, 4, "#4a4658", 1.5f, 0);
                    pen.Moved(70, -9, .84f, -90, false, () => Cast.Draw(pen, new Dice(5), lying));
                })
            ));
        });
        var waiting = new Pose(new(12, 17), new(13, -8)) { Nod = 7, Mood = Mood.Amazed };
        Worker(stage, new(at.X + 112, at.Y + 8), 0, new Role(waiting) { Woman = true, Coat = Hex("#c85a9a") }, true, 21, null);
    }

    /// <summary>She has been on the phone since the first house, and has not looked once. This was a window.</summary>
    public static void WithoutLooking(Stage stage, SKPoint at)
    {
        var ground = Chart.Ground(at.X, at.Y);
        var house = stage
            .Solids.Where(solid => solid is { Eaves: not null, Z0: < .1f } && solid.Y1 <= ground.Y && solid.X0 < ground.X && ground.X < solid.X1)
            .MaxBy(solid => solid.Y1);
        if (house != null)
            Over(house, pen => pen.OnLeftWall(ground.X - .1f, house.Y1, 1.02f, () =>
                {
                    float length = (house.X1 - ground.X + .1f) * 60;
                    pen.Flat(Rounded(0, 0, length, 16, 2), Green);
                    pen.Flat(Rounded(9, 13, length - 9, 16, 2), Green);
                    for (int i = 0; 12 + i * 17 < length - 8; i++)
                    {
                        float drip = 12 + i * 17,
                            end = 34 + i * 7 % 5 * 5;
                        pen.Line($"M{drip} 26 V{end}", Green, 4.4f);
                        pen.Flat(Ellipse(drip, end, 3.1f, 4), Green);
                    }
                    pen.Line($"M8 5 H{length - 22} M20 20 H{length - 12}", pen.Lighter(Green, .45f), 1.8f);
                }));
        var busy = new Pose(new(13, 11), new(29, -2))
        {
            Turned = Turned.Half,
            Nod = 9,
            Mood = Mood.Laughing,
            Holds = (pen, grip) => pen.Rect(grip.Near.X - 2, grip.Near.Y - 11, 7, 12, "#3a3a4a", 2, 1.3f, 0),
        };
        Worker(stage, at, 0, new Role(busy) { Woman = true, Coat = Hex("#f4b63e"), Dress = Bareheaded }, true, 31, new(31, -62));
    }

    /// <summary>The cat says that it has not been there.</summary>
    public static void PawPrints(Stage stage, SKPoint pail, SKPoint cat)
    {
        const int steps = 9;
        stage.Ground(pen =>
        {
            for (int i = 0; i < steps; i++)
            {
                float way = (i + .8f) / steps,
                    x = pail.X + (cat.X - pail.X) * way - i % 2 * 6,
                    y = pail.Y + (cat.Y - pail.Y) * way + i % 2 * 7;
                var paint = Violet.Fade(1 - way * .35f);
                pen.Flat(Ellipse(x, y, 4.2f, 2.8f), paint);
                foreach (var (dx, dy) in new[] { (1f, 4.6f), (4.6f, 3.4f), (6.4f, .4f) })
                    pen.Flat(Ellipse(x + dx, y + dy, 1.6f, 1.2f), paint);
            }
        });
        var ground = Chart.Ground(pail.X, pail.Y);
        stage.Stand(ground.X, ground.Y, 0, .1f, .7f, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Flat(Blob(new Dice(6), 4, -2, 29, 10, 9), Violet);
            pen.OfferAmong(new(0, 0), .6f);
            // Whoever has wiped off the prints has left more of them.
            pen.Shape("M-24 4 Q-20 -12 -6 -9 Q2 -17 12 -9 Q26 -9 27 3 Q14 10 2 7 Q-12 12 -24 4 Z", "#fff6e2", 1.8f, 4);
            foreach (var (x, y) in new[] { (-9f, -1f), (9f, 0f) })
            {
                pen.Flat(Ellipse(x, y, 3.6f, 2.8f), Violet);
                foreach (float toe in new[] { -4f, 0, 4 })
                    pen.Flat(Ellipse(x + toe, y - 4.6f + MathF.Abs(toe) * .3f, 1.5f, 1.6f), Violet);
            }
        });
    }

    /// <summary>Somebody at work, and where the tool is: for a figure that looks to the right, seen from its feet.</summary>
    public static void Worker(Stage stage, SKPoint at, float z, Role role, bool toLeft, int who, SKPoint? tool)
    {
        var ground = Chart.Ground(at.X, at.Y + z * View.Up);
        stage
            .Stand(ground.X, ground.Y, z, .2f, 2, halfWidth: 70, shadow: .24f, pen =>
            {
                if (tool is { } place)
                    pen.Moved(0, 0, 1, 0, toLeft, () => pen.OfferAmong(place, .6f));
                pen.Occupied(() => Cast.Draw(pen, new Dice(who), role, toLeft));
            })
            .IsPerson = true;
    }

    /// <summary>The house before whose right wall somebody stands.</summary>
    static Solid? HouseBehind(Stage stage, SKPoint at)
    {
        var ground = Chart.Ground(at.X, at.Y);
        return stage
            .Solids.Where(solid => solid is { Eaves: not null, Z0: < .1f } && solid.X1 <= ground.X && solid.Y0 < ground.Y && ground.Y < solid.Y1)
            .MaxBy(solid => solid.X1);
    }

    /// <summary>Paints a piece of the right wall, in broad strokes that do not end at the same height.</summary>
    static void Paint(Solid? house, SKPoint at, SKColor colour, float from, float to, float high)
    {
        if (house == null)
            return;
        const float stroke = 14;
        Over(house, pen =>
        {
            var dice = new Dice((int)high);
            float middle = Chart.Ground(at.X, at.Y).Y;
            pen.OnRightWall(house.X1, middle, 0, () =>
            {
                for (float x = from; x < to; x += stroke)
                {
                    float top = -high + dice.Between(0, 26),
                        end = Math.Min(x + stroke + 1, (middle - house.Y0) * 60);
                    if (end > x)
                        pen.Flat(Rounded(x, top, end - x, -top - dice.Between(0, 12), 3), pen.Darker(colour, .35f));
                }
            });
        });
    }

    /// <summary>Painted with the house, and so below all that stands before it.</summary>
    static void Over(Solid house, Action<Pen> paint)
    {
        var draw = house.Draw;
        house.Draw = pen =>
        {
            draw(pen);
            paint(pen);
        };
    }
}
