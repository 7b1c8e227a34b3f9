namespace Roamly.Illustration;

/// <summary>What lies in the sun on flat roofs: rugs that are aired, and fruit that dries on blue cloths.</summary>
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
        SKPoint On(Solid house) => Chart.Ground(across, down + house.Eaves!.Value * View.Up);
        bool Holds(Solid house)
        {
            var at = On(house);
            return at.X > house.X0 && at.X < house.X1 && at.Y > house.Y0 && at.Y < house.Y1;
        }
        var house = stage.Solids.Where(solid => solid.Eaves != null && Holds(solid)).MaxBy(solid => solid.X + solid.Y);
        if (house == null || Math.Min(house.X1 - house.X0, house.Y1 - house.Y0) < far + near)
            return;
        var (z, draw) = (house.Eaves!.Value, house.Draw);
        SKPoint middle = new(
            Math.Clamp(On(house).X, house.X0 + far, house.X1 - near),
            Math.Clamp(On(house).Y, house.Y0 + far, house.Y1 - near)
        );
        house.Draw = pen =>
        {
            draw(pen);
            if (kind < 5)
                Bazaar.Carpet(pen, middle.X - .7f, middle.Y - .78f, kind, z);
            else
                Harvest(pen, middle.X - .85f, middle.Y - .6f, z, kind);
        };
    }

    static void Harvest(Pen pen, float x, float y, float z, int kind) => pen.OnFloor(x, y, z, () =>
        {
            var fruit = Hues("#e2503a #f4c83f #8cc152 #f08a3c");
            pen.Fill(Rounded(0, 0, 97, 68, 2), kind % 2 == 0 ? "#2f6f9f" : "#2f8f8a", 2.1f, 0);
            pen.Stroke(Rounded(4, 4, 89, 60, 1), "#fff0d0", 2, exact: true);
            for (int i = 0; i < 32; i++)
                pen.Oval(13.5f + i % 8 * 10, 13 + i / 8 * 14, 4.6f, 4.6f, fruit[(kind + i % 8 / 4) % 4], 1.3f, 0);
        });
}
