namespace Roamly.Illustration;

/// <summary>
/// Bunting and strings of lanterns hang before whoever stands farther away, and yet nobody has a flag before the face: where one would
/// be, the string carries none, and runs behind the head.
/// </summary>
static class Strings
{
    /// <summary>A flag may touch a cheek: so many cells of a face.</summary>
    const int Slight = 1;

    public static Solid[] Hang(Solid[] order, Theme theme)
    {
        var whole = SKRectI.Create(Stage.Width / Silhouette.Cell, Stage.Height / Silhouette.Cell);
        var prints = new Dictionary<Solid, Print>();
        Print PrintOf(Solid solid) => prints.TryGetValue(solid, out var print) ? print : prints[solid] = new(solid, theme, whole);
        var hung = order.ToList();
        foreach (var line in order.Where(solid => solid.Pieces.Count > 0))
        foreach (var piece in line.Pieces)
        {
            int place = hung.IndexOf(line);
            Solid[] behind = [.. hung.Take(place).Where(solid => solid.Bounds.IntersectsWith(piece.Bounds))];
            int hidden = Array.FindIndex(behind, solid => solid.IsPerson && HidesFace(solid));
            if (hidden >= 0)
            {
                piece.Draw = piece.Rope!;
                line.Lamps.RemoveAll(lamp => MathF.Abs(lamp.Point.X - piece.Bounds.MidX) < piece.Bounds.Width / 2 - Solid.BesideString);
                place = hung.IndexOf(behind[hidden]);
            }
            hung.Insert(place, piece);

            bool HidesFace(Solid person)
            {
                var nearer = behind.SkipWhile(solid => solid != person).Skip(1).ToArray();
                return PrintOf(person)
                        .Face(person.Foot ?? new(person.Bounds.MidX, person.Bounds.Bottom))
                        .Count(cell => PrintOf(piece).Covers(cell) && !nearer.Any(solid => PrintOf(solid).Covers(cell))) > Slight;
            }
        }
        return [.. hung];
    }
}
