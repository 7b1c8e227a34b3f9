namespace Roamly.Illustration;

/// <summary>
/// Bunting and strings of lanterns hang behind all people who stand near them: else somebody far behind would have a flag before the face.
/// </summary>
static class Strings
{
    /// <summary>Poles and lamp posts hide nothing of a string: it may as well be behind them.</summary>
    const float Slender = 40;

    public static Solid[] HangBehindPeople(Solid[] order, Theme theme)
    {
        var whole = SKRectI.Create(Stage.Width / Silhouette.Cell, Stage.Height / Silhouette.Cell);
        var prints = new Dictionary<Solid, Print>();
        Print PrintOf(Solid solid) => prints.TryGetValue(solid, out var print) ? print : prints[solid] = new(solid, theme, whole);
        var pieces = order.SelectMany(solid => solid.Pieces).ToHashSet();
        var hung = order.ToList();
        foreach (var line in order.Where(solid => solid.Pieces.Count > 0))
        foreach (var piece in line.Pieces)
        {
            int before = hung.IndexOf(line);
            for (int i = before - 1; i >= 0; i--)
                if (hung[i].Bounds.IntersectsWith(piece.Bounds) && PrintOf(hung[i]).Touches(PrintOf(piece)))
                    if (hung[i].IsPerson)
                        before = i;
                    else if (hung[i].Bounds.Width > Slender && !pieces.Contains(hung[i]))
                        break;
            hung.Insert(before, piece);
        }
        return [.. hung];
    }
}
