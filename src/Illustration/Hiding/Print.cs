namespace Roamly.Illustration;

/// <summary>Room for an item with the solid in which it is, and what of that solid stands in front of it.</summary>
sealed record Niche(Room Room, Solid Host, Silhouette Front);

/// <summary>
/// A solid drawn alone, in the cells of silhouettes. Every room that it tells of begins a new layer; a cell knows the last layer
/// in which it was painted, and so whether it is in front of a room.
/// </summary>
sealed class Print
{
    /// <summary>Nobody finds smaller things.</summary>
    public const float Smallest = .54f;

    /// <summary>All cells of a picture.</summary>
    public static readonly SKRectI Whole = SKRectI.Create(Stage.Width / Silhouette.Cell, Stage.Height / Silhouette.Cell);

    readonly SKRect bounds;
    readonly SKRectI area;
    readonly ushort[] painted;
    readonly bool[] touched;
    readonly List<Room> rooms = [];
    readonly List<SKPointI> faces = [];
    readonly Solid solid;

    /// <summary>The cells of all faces in the solid, also of those that it hides itself.</summary>
    public IReadOnlyList<SKPointI> Faces => faces;

    /// <summary>One of each solid.</summary>
    public static Print[] All(Solid[] solids, Theme theme)
    {
        var prints = new Print[solids.Length];
        Parallel.For(0, solids.Length, i => prints[i] = Of(solids[i], theme));
        return prints;
    }

    /// <summary>The print that is known already, unless the solid has moved since.</summary>
    public static Print Of(Solid solid, Theme theme) =>
        solid.Print is { } print && print.bounds == solid.Bounds ? print : solid.Print = new(solid, theme);

    public Print(Solid solid, Theme theme)
    {
        this.solid = solid;
        bounds = solid.Bounds;
        var cells = new SKRect(
            solid.Bounds.Left / Silhouette.Cell,
            solid.Bounds.Top / Silhouette.Cell,
            solid.Bounds.Right / Silhouette.Cell,
            solid.Bounds.Bottom / Silhouette.Cell
        );
        area = SKRectI.Intersect(SKRectI.Ceiling(cells, outwards: true), Whole);
        painted = new ushort[area.Width * area.Height];
        touched = new bool[painted.Length];
        if (painted.Length > 0)
            Draw(theme);
    }

    void Draw(Theme theme)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(area.Width, area.Height, SKColorType.Alpha8, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(-area.Left, -area.Top);
        canvas.Scale(1f / Silhouette.Cell);
        var pen = new Pen(canvas, theme, Stage.Origin, solid.Bounds) { Faces = Find }.Telling(room =>
        {
            if (room.Size < Smallest)
                return;
            Keep(bitmap);
            bitmap.Erase(SKColors.Empty);
            rooms.Add(room);
        });
        pen.StartWith(solid.Seed);
        solid.Draw(pen);
        Keep(bitmap);
    }

    void Find(SKRect face)
    {
        for (int y = (int)MathF.Floor(face.Top); y <= (int)face.Bottom; y++)
        for (int x = (int)MathF.Floor(face.Left); x <= (int)face.Right; x++)
            if (Whole.Contains(area.Left + x, area.Top + y))
                faces.Add(new(area.Left + x, area.Top + y));
    }

    /// <summary>Ends a layer.</summary>
    void Keep(SKBitmap bitmap)
    {
        var pixels = new Pixels(bitmap);
        for (int y = 0; y < pixels.Height; y++)
        {
            var row = pixels.Row(y);
            // Between two windows, hardly anything of a house is painted.
            if (!row.ContainsAnyExcept((byte)0))
                continue;
            for (int x = 0; x < pixels.Width; x++)
            {
                touched[y * pixels.Width + x] |= row[x] > 0;
                if (row[x] > 127)
                    painted[y * pixels.Width + x] = (ushort)(rooms.Count + 1);
            }
        }
    }

    /// <summary>Writes a number into all cells that the solid covers.</summary>
    public void Mark(int[] cells, int width, int number)
    {
        for (int y = 0; y < area.Height; y++)
        for (int x = 0; x < area.Width; x++)
            if (painted[y * area.Width + x] > 0)
                cells[(area.Top + y) * width + area.Left + x] = number;
    }

    /// <summary>Does the solid paint anything in this part of the picture, be it only the edge of a line?</summary>
    public bool Touches(SKRectI part)
    {
        const int cell = Silhouette.Cell;
        // A line that ends right at the border of a cell may reach into the next one when it is drawn larger.
        var cells = new SKRectI(part.Left / cell - 1, part.Top / cell - 1, part.Right / cell + 2, part.Bottom / cell + 2);
        cells.Intersect(area);
        for (int y = cells.Top; y < cells.Bottom; y++)
            if (touched.AsSpan((y - area.Top) * area.Width + cells.Left - area.Left, cells.Width).Contains(true))
                return true;
        return false;
    }

    /// <summary>All cells that the solid covers.</summary>
    public IEnumerable<SKPointI> Cells()
    {
        for (int y = 0; y < area.Height; y++)
        for (int x = 0; x < area.Width; x++)
            if (painted[y * area.Width + x] > 0)
                yield return new(area.Left + x, area.Top + y);
    }

    public IEnumerable<Niche> Niches() => rooms.Select((room, i) => new Niche(room, solid, InFrontOf(room, i + 1)));

    Silhouette InFrontOf(Room room, int layer)
    {
        var front = Silhouette.Of(room.Foot, (x, y, _) =>
            area.Contains(x, y) && painted[(y - area.Top) * area.Width + x - area.Left] > layer
        );
        return room.Opening == null ? front : front.With(Silhouette.Around(room.Foot, room.Opening));
    }
}
