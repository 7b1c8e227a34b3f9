namespace Roamly.Illustration;

/// <summary>What belongs to flat roofs below the sun: rugs that are aired, fruit that dries on blue cloths, and who waits for rain.</summary>
static class RoofCloths
{
    /// <summary>
    /// Lays one on the roof that is seen at a point of the picture. It is painted with the house, so that nothing on the roof, and nothing
    /// that is hidden there, moves.
    /// </summary>
    public static void Lay(Stage stage, float across, float down, int kind)
    {
        // So far from the middle of a cloth to the walls around the roof; the nearer ones hide a bit of its floor.
        const float far = 1.1f,
            near = 1.45f;
        if (HouseAt(stage, across, down) is not { } house || Math.Min(house.X1 - house.X0, house.Y1 - house.Y0) < far + near)
            return;
        var (z, draw) = (house.Eaves!.Value, house.Draw);
        var seen = On(house, across, down);
        SKPoint middle = new(Math.Clamp(seen.X, house.X0 + far, house.X1 - near), Math.Clamp(seen.Y, house.Y0 + far, house.Y1 - near));
        house.Draw = pen =>
        {
            draw(pen);
            if (kind < 5)
                Bazaar.Carpet(pen, middle.X - .7f, middle.Y - .78f, kind, z);
            else if (kind < 10)
                Harvest(pen, middle.X - .85f, middle.Y - .6f, z, kind);
            else
                Mosaic(pen, middle, z, kind);
        };
    }

    /// <summary>The house whose flat roof is seen at a point of the picture.</summary>
    public static Solid? HouseAt(Stage stage, float across, float down) =>
        stage.Solids.Where(solid => solid.Eaves != null && Holds(solid, On(solid, across, down))).MaxBy(solid => solid.X + solid.Y);

    /// <summary>Plays a scene around a point of the picture, if a flat roof is seen there.</summary>
    public static void Play(Stage stage, float across, float down, Action<Tableau> scene)
    {
        if (HouseAt(stage, across, down) is { } house)
            stage.On(house, () => scene(new(stage, across, down, new Dice((long)across), house.Eaves!.Value)));
    }

    static SKPoint On(Solid house, float across, float down) => Chart.Ground(across, down + house.Eaves!.Value * View.Up);

    static bool Holds(Solid house, SKPoint at) => at.X > house.X0 && at.X < house.X1 && at.Y > house.Y0 && at.Y < house.Y1;

    /// <summary>The only cloud for a hundred miles. He has found it, so it waters his flowers first.</summary>
    public static void CloudOnAString(Stage stage, float across, float down, Dice dice)
    {
        if (HouseAt(stage, across, down) is not { } house)
            return;
        var at = On(house, across, down);
        var keeper = new Role(new Pose(Point(-9, 24), Point(25, -14)) { Nod = -8, Mood = Mood.Happy })
        {
            Behind = (pen, _) =>
            {
                pen.OfferAmong(new(79, -4), .6f);
                pen.Rod("M25 -86 Q30 -112 56 -118", "#fff4dc", 2.2f);
                for (int i = 0; i < 21; i++)
                    pen.Line($"M{52 + i % 7 * 15 - i / 7 * 5} {-102 + i / 7 * 24 + i % 2 * 11} l-4 13", "#3f8fc4", 2.6f);
                using var cloud = Heap(
                    Ellipse(58, -120, 24, 17),
                    Ellipse(82, -135, 27, 23),
                    Ellipse(113, -133, 25, 20),
                    Ellipse(139, -120, 22, 16),
                    Ellipse(99, -116, 52, 15)
                );
                pen.Fill(cloud, "#b4c3e0", 2.2f, 9);
            },
        };
        stage.On(house, () => Cast.Add(stage, at.X, at.Y, house.Eaves!.Value, dice, keeper, halfWidth: 170, height: 2.8f));
    }

    static SKPath Heap(params SKPath[] parts) => parts.Aggregate((all, part) => all.Op(part, SKPathOp.Union));

    /// <summary>Where a roof has no rug, somebody has laid one of tiles.</summary>
    static void Mosaic(Pen pen, SKPoint middle, float z, int kind) => pen.OnFloor(middle.X, middle.Y, z, () =>
        {
            var tiles = kind % 2 == 0 ? Hues("#2f8f9a #d8704e #f0b84a") : Hues("#c8604e #2f7f94 #f0b84a");
            pen.Oval(0, 0, 62, 62, tiles[0], 2, 0);
            pen.Oval(0, 0, 53, 53, "#fff0d0", 1.8f, 0);
            for (int i = 0; i < 24; i++)
                pen.Moved(0, 0, 1, i * 15, false, () => pen.Flat(Trace("M0 -61 L4 -57.5 L0 -54 L-4 -57.5 Z"), tiles[2]));
            for (int i = 0; i < 8; i++)
                pen.Moved(0, 0, 1, i * 45, false, () =>
                {
                    pen.Shape("M0 -51 L9 -33 L0 -20 L-9 -33 Z", tiles[1], 1.6f, 0);
                    pen.Shape("M0 -20 L9 -33 L17 -41 L14.1 -14.1 Z", tiles[0], 1.6f, 0);
                });
            pen.Oval(0, 0, 19, 19, tiles[2], 1.7f, 0);
            pen.Oval(0, 0, 9, 9, "#fff0d0", 1.6f, 0);
        });

    static void Harvest(Pen pen, float x, float y, float z, int kind) => pen.OnFloor(x, y, z, () =>
        {
            var fruit = Hues("#e2503a #f4c83f #8cc152 #f08a3c");
            pen.Fill(Rounded(0, 0, 97, 68, 2), kind % 2 == 0 ? "#2f6f9f" : "#2f8f8a", 2.1f, 0);
            pen.Stroke(Rounded(4, 4, 89, 60, 1), "#fff0d0", 2, exact: true);
            for (int i = 0; i < 32; i++)
                pen.Oval(13.5f + i % 8 * 10, 13 + i / 8 * 14, 4.6f, 4.6f, fruit[(kind + i % 8 / 4) % 4], 1.3f, 0);
        });
}
