namespace Roamly.Illustration;

/// <summary>
/// Bunting and strings of lanterns hang before whoever stands farther away, and yet they cross nobody: each hangs as high as it must to
/// leave people and stories free. Where it can't, there is none.
/// </summary>
sealed class Strings(Solid[] order, Theme theme)
{
    const int Step = 8;

    /// <summary>What it costs to pass before a face, a body or a story, and before a tree, for each cell.</summary>
    const float Face = 8,
        Body = 1,
        Thing = .2f;

    /// <summary>So much a string may cost, for each of its cells: the hem of a sleeve, or the crown of a tree.</summary>
    const float Slight = .06f;

    public static Solid[] Hang(Solid[] order, Theme theme)
    {
        var strings = new Strings(order, theme);
        foreach (var lines in order.Where(solid => solid.Span is { IsFixed: false }).GroupBy(solid => solid.Span!))
            strings.Hang(lines.Key, [.. lines]);
        foreach (var solid in order.Where(solid => solid.HoldsStrings || solid.Span != null))
            solid.Print = null;
        return [.. order.SelectMany(solid => solid.Span is { Lift: null } ? [solid] : solid.Pieces().Prepend(solid))];
    }

    void Hang(Span span, Solid[] lines)
    {
        if (!span.IsHeld(order))
        {
            span.Lift = null;
            return;
        }
        var cells = lines
            .SelectMany(line => line.Pieces().SelectMany(piece => new Print(piece, theme).Cells()).Select(cell => (cell, line)))
            .Distinct()
            .ToArray();
        var costs = lines.ToDictionary(line => line, CostsBefore);
        var lifts = Enumerable.Range(0, (int)Span.MostLift / Step + 1).Select(step => (Lift: step * Step, Cost: CostOf(step * Step)));
        var (best, least) = lifts.MinBy(lift => lift.Cost);
        span.Lift = least < Slight ? best : null;

        float CostOf(int lift)
        {
            float sum = 0;
            int shown = 0;
            foreach (var (cell, line) in cells)
            {
                int y = cell.Y - (int)(lift * span.RisingAbove(cell.X * Silhouette.Cell) / Silhouette.Cell);
                if (y < 0 || costs[line].At(cell.X, y) is not (>= 0 and var cost))
                    continue;
                sum += cost;
                shown++;
            }
            return sum / Math.Max(1, shown);
        }
    }

    /// <summary>What a string here would cost for each cell that it can reach, or less than nothing where something nearer hides it.</summary>
    Costs CostsBefore(Solid line)
    {
        var area = line.Pieces().Select(piece => piece.Bounds).Aggregate(SKRect.Union);
        area.Top -= Span.MostLift;
        var costs = new Costs(area);
        bool isNearer = false;
        foreach (var solid in order)
            if (solid == line)
                isNearer = true;
            else if (solid.Bounds.IntersectsWith(area))
            {
                float cost =
                    isNearer ? -1
                    : solid.IsPerson || Bystanders.IsStory(solid) ? Body
                    : solid.Foot != null ? Thing
                    : 0;
                foreach (var cell in Print.Of(solid, theme).Cells())
                    costs.Set(cell, cost);
                if (!isNearer)
                    foreach (var cell in Print.Of(solid, theme).Faces)
                        costs.Set(cell, Face);
            }
        return costs;
    }

    /// <summary>A number for each cell in a part of the picture.</summary>
    sealed class Costs
    {
        const float Cell = Silhouette.Cell;
        readonly SKRectI area;
        readonly float[] costs;

        public Costs(SKRect part)
        {
            var cells = new SKRect(part.Left / Cell, part.Top / Cell, part.Right / Cell, part.Bottom / Cell);
            area = SKRectI.Intersect(SKRectI.Ceiling(cells, outwards: true), Print.Whole);
            costs = new float[area.Width * area.Height];
        }

        public float At(int x, int y) => costs[(y - area.Top) * area.Width + x - area.Left];

        public void Set(SKPointI cell, float cost)
        {
            if (area.Contains(cell))
                costs[(cell.Y - area.Top) * area.Width + cell.X - area.Left] = cost;
        }
    }
}
