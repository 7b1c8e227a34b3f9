namespace Roamly.Illustration;

/// <summary>
/// Bunting and strings of lanterns hang before whoever stands farther away, and yet nobody has a flag before the face: where one would
/// be, the string carries none, and runs behind the head.
/// </summary>
sealed class Strings(Theme theme)
{
    /// <summary>A flag may touch a cheek: so many cells of a face.</summary>
    const int Slight = 1;

    static readonly SKRectI Whole = SKRectI.Create(Stage.Width / Silhouette.Cell, Stage.Height / Silhouette.Cell);
    readonly Dictionary<Solid, Print> prints = [];
    readonly Dictionary<Solid, List<SKPointI>> faces = [];

    public static Solid[] Hang(Solid[] order, Theme theme)
    {
        var strings = new Strings(theme);
        var hung = order.ToList();
        foreach (var line in order.Where(solid => solid.Pieces.Count > 0))
        foreach (var piece in line.Pieces)
            strings.Hang(piece, line, hung);
        return [.. hung];
    }

    void Hang(Solid piece, Solid line, List<Solid> hung)
    {
        int place = hung.IndexOf(line);
        Solid[] behind = [.. hung.Take(place).Where(solid => solid.Bounds.IntersectsWith(piece.Bounds))];
        int hidden = Enumerable.Range(0, behind.Length).FirstOrDefault(i => HidesFace(piece, behind[i], behind[(i + 1)..]), -1);
        if (hidden >= 0)
        {
            piece.Draw = piece.Rope!;
            line.Lamps.RemoveAll(lamp => MathF.Abs(lamp.Point.X - piece.Bounds.MidX) < piece.Bounds.Width / 2 - Solid.BesideString);
            // Behind a head, but not behind a roof that is between.
            if (behind[hidden..].All(solid => solid.IsPerson || !PrintOf(solid).Touches(PrintOf(piece))))
                place = hung.IndexOf(behind[hidden]);
        }
        hung.Insert(place, piece);
    }

    /// <summary>Would somebody have it before the face, if nothing else is there already?</summary>
    bool HidesFace(Solid piece, Solid person, Solid[] nearer) =>
        FacesOf(person).Count(cell => PrintOf(piece).Covers(cell) && !nearer.Any(solid => PrintOf(solid).Covers(cell))) > Slight;

    Print PrintOf(Solid solid) => prints.TryGetValue(solid, out var print) ? print : prints[solid] = new(solid, theme, Whole);

    /// <summary>The cells of all faces in a solid.</summary>
    List<SKPointI> FacesOf(Solid solid)
    {
        if (faces.TryGetValue(solid, out var cells))
            return cells;
        cells = faces[solid] = [];
        using var canvas = new SKNoDrawCanvas(Stage.Width, Stage.Height);
        var pen = new Pen(canvas, theme, Stage.Origin, solid.Bounds)
        {
            Faces = face =>
            {
                for (int y = (int)face.Top / Silhouette.Cell; y <= (int)face.Bottom / Silhouette.Cell; y++)
                for (int x = (int)face.Left / Silhouette.Cell; x <= (int)face.Right / Silhouette.Cell; x++)
                    cells.Add(new(x, y));
            },
        };
        pen.StartWith(solid.Seed);
        solid.Draw(pen);
        return cells;
    }
}
