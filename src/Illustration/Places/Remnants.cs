namespace Roamly.Illustration;

/// <summary>
/// Houses are drawn over whatever happens to stand behind them. If all that is left of a dog is its tail above a roof, or a
/// tub seems to be balanced on a ridge, nobody can read it: it is better left out.
/// </summary>
static class Remnants
{
    const float Away = -999;

    /// <summary>How much must be seen. A head is enough to know somebody; the top of a tree is a green lump.</summary>
    static float Least(Solid solid) => solid.IsPerson ? .25f : .45f;

    /// <summary>Comes last: it throws no dice, and everything else stays where it is.</summary>
    public static void Clear(Stage stage)
    {
        var screens = stage
            .Solids.Where(solid => solid.Eaves != null)
            .Select(solid => (Solid: solid, Shape: Outline(stage, solid)))
            .ToArray();
        var hosts = stage.Solids.Select(solid => solid.Host).ToHashSet();
        stage.Solids.RemoveAll(solid =>
            solid is { Foot: not null, Lamps.Count: 0 }
            && !hosts.Contains(solid)
            && Array.FindAll(screens, screen => IsBefore(screen.Solid, solid)) is { Length: > 0 } near
            && IsRemnant(solid, near.Select(screen => screen.Shape).ToArray())
        );
    }

    /// <summary>Nobody is only a hat above the lower edge of the picture, or a pair of legs below the upper one.</summary>
    public static void Trim(Stage stage)
    {
        const float hat = .45f,
            head = .2f;
        var hosts = stage.Solids.Select(solid => solid.Host).ToHashSet();
        stage.Solids.RemoveAll(solid =>
            solid is { IsPerson: true, Foot: { } foot, Lamps.Count: 0, Pushed: null }
            && !hosts.Contains(solid)
            && (solid.Z1 - solid.Z0) * View.Up is var high
            && (foot.Y - high > Stage.Height - hat * high || foot.Y - high < -head * high)
        );
    }

    /// <summary>Leaves out what chance has put where it looks like something else. Feet are points of the picture.</summary>
    public static void Drop(Stage stage, params (float X, float Y)[] feet) =>
        stage.Solids.RemoveAll(solid => solid.Foot is { } foot && IsAmong(feet, foot));

    /// <summary>Leaves out all people and dogs of the crowd whose feet are in this part of the picture: something happens there.</summary>
    public static void Leave(Stage stage, SKRect part) =>
        stage.Solids.RemoveAll(solid =>
            solid is { Z0: < .1f, Host: null, Foot: { } foot } && (solid.IsPerson || solid.Motif == nameof(Animals.Dog)) && part.Contains(foot)
        );

    /// <summary>
    /// Moves what must stay, but seems to stand on something before it, by some pixels to the right. Of a box, the middle of its floor counts.
    /// </summary>
    public static void Shift(Stage stage, float x, float y, float right, float down = 0)
    {
        var markers = stage.Offers.Select(offer => offer.Marker).ToHashSet();
        foreach (var solid in stage.Solids.Where(solid => !markers.Contains(solid) && IsAmong([(x, y)], FloorOf(stage, solid))))
            solid.Shift(right, down);
    }

    /// <summary>Turns somebody the other way, on his feet: of neighbours that do the same, one comes towards the others.</summary>
    public static void Turn(Stage stage, float x, float y)
    {
        foreach (var solid in stage.Solids.Where(solid => solid.Foot is { } foot && IsAmong([(x, y)], foot)))
        {
            var draw = solid.Draw;
            float middle = solid.Foot!.Value.X;
            solid.Draw = pen => pen.Moved(middle * 2, 0, 1, 0, true, () => draw(pen));
        }
    }

    /// <summary>Moves a box, by the middle of its floor, with everything that stands on it.</summary>
    public static void ShiftWithAll(Stage stage, float x, float y, float right, float down)
    {
        if (stage.Solids.Find(solid => solid.Foot == null && IsAmong([(x, y)], FloorOf(stage, solid))) is { } box)
            foreach (var solid in stage.Solids.Where(solid => solid == box || solid.Host == box))
                solid.Shift(right, down);
    }

    /// <summary>Whoever has these feet sits on the box below them, and does not wear it on the back.</summary>
    public static void Sit(Stage stage, float x, float y)
    {
        const float near = 20;
        var sitter = stage.Solids.Find(solid => solid is { IsPerson: true, Foot: { } foot } && IsAmong([(x, y)], foot));
        var seat = stage.Solids.Find(solid => solid.Foot == null && SKPoint.Distance(FloorOf(stage, solid), new(x, y)) < near);
        if (sitter != null)
            seat?.LieBelow(sitter);
    }

    static SKPoint FloorOf(Stage stage, Solid solid) => solid.Foot ?? stage.At(solid.X, solid.Y, solid.Z0);

    /// <summary>The same for boxes, which have no foot: the middle of their floor counts.</summary>
    public static void DropBoxes(Stage stage, params (float X, float Y)[] floors)
    {
        var markers = stage.Offers.Select(offer => offer.Marker).ToHashSet();
        stage.Solids.RemoveAll(solid =>
            solid.Foot == null && !markers.Contains(solid) && IsAmong(floors, stage.At(solid.X, solid.Y, solid.Z0))
        );
    }

    /// <summary>Lets nothing be hidden at these points of the picture: it would cover a face, or hang over an edge.</summary>
    public static void Refuse(Stage stage, params (float X, float Y)[] points) =>
        MoveAway(stage, offer => IsAmong(points, stage.At(offer.X, offer.Y, offer.Z)));

    /// <summary>The same for all points on the ground of an area.</summary>
    public static void Refuse(Stage stage, SKRect area) =>
        MoveAway(stage, offer => offer.Surface == Surface.Ground && area.Contains(stage.At(offer.X, offer.Y, offer.Z)));

    /// <summary>Nothing can be hidden inside a house: it would hang in front of its wall.</summary>
    public static void LeaveHouses(Stage stage)
    {
        const float room = 8;
        var houses = stage.Solids.FindAll(solid => solid.Eaves != null && (solid.X1 - solid.X0) * (solid.Y1 - solid.Y0) > room);
        MoveAway(
            stage,
            offer =>
                offer is { Surface: Surface.Ground, Z: < .1f }
                && houses.Exists(house => offer.X > house.X0 && offer.X < house.X1 && offer.Y > house.Y0 && offer.Y < house.Y1)
        );
    }

    /// <summary>Such offers move out of the picture, so that all others keep their numbers, and with them their places.</summary>
    static void MoveAway(Stage stage, Predicate<Offer> isRefused)
    {
        for (int i = 0; i < stage.Offers.Count; i++)
            if (isRefused(stage.Offers[i]))
                stage.Offers[i] = stage.Offers[i] with { X = Away, Y = Away };
    }

    static bool IsAmong((float X, float Y)[] points, SKPoint point) =>
        Array.Exists(points, at => SKPoint.Distance(point, new(at.X, at.Y)) < 9);

    static bool IsBefore(Solid screen, Solid solid) =>
        solid.Host != screen
        && (solid.X < screen.X0 || solid.Y < screen.Y0 || solid.Z1 < screen.Z0)
        && solid.X < screen.X1
        && solid.Y < screen.Y1
        && screen.Bounds.IntersectsWith(solid.Bounds);

    static SKPath Outline(Stage stage, Solid solid)
    {
        var (x0, y0, x1, y1) = (solid.X0, solid.Y0, solid.X1, solid.Y1);
        float eaves = solid.Eaves!.Value;
        return Polygon(
            Hull([
                stage.At(x0, y1, solid.Z0),
                stage.At(x1, y1, solid.Z0),
                stage.At(x1, y0, solid.Z0),
                stage.At(x0, y1, eaves),
                stage.At(x1, y0, eaves),
                stage.At(x0, y0, eaves),
                stage.At(solid.X, solid.Y, solid.Z1),
            ])
        );
    }

    static bool IsRemnant(Solid solid, SKPath[] screens)
    {
        const int rows = 6;
        float high = (solid.Z1 - solid.Z0) * View.Up,
            wide = solid.Bounds.Width * .22f;
        var foot = solid.Foot!.Value;
        bool Seen(float across, float up) => !Array.Exists(screens, screen => screen.Contains(foot.X + across, foot.Y - up));
        int seen = 0;
        for (int row = 0; row < rows; row++)
        for (int side = -1; side < 2; side++)
            if (Seen(side * wide, high * (row + .5f) / rows))
                seen++;
        bool small = solid.Z1 - solid.Z0 < 1.4f;
        return seen < rows * 3 * Least(solid) || small && !Seen(0, 2) && seen < rows * 3;
    }
}
