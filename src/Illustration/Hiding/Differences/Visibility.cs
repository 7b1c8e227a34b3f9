namespace Roamly.Illustration;

/// <summary>How much can be seen of every solid in a part of a picture, without the time that a map of all the picture takes.</summary>
sealed class Visibility
{
    const int Width = Stage.Width / Silhouette.Cell,
        Height = Stage.Height / Silhouette.Cell;

    /// <summary>What stands at the edge of the part counts whole, unless it is a building.</summary>
    const float Beyond = 340;

    readonly Dictionary<Solid, int> cells;

    public Visibility(Picture picture, SKRect part)
    {
        part.Inflate(Beyond, Beyond);
        var nearby = SKRectI.Intersect(
            SKRectI.Ceiling(SKMatrix.CreateScale(1f / Silhouette.Cell, 1f / Silhouette.Cell).MapRect(part)),
            SKRectI.Create(Width, Height)
        );
        var order = Array.FindAll(picture.Order, solid => solid.Bounds.IntersectsWith(part));
        var front = new int[Width * Height];
        Array.Fill(front, -1);
        foreach (var (i, print) in order.AsParallel().AsOrdered().Select(solid => new Print(solid, picture.Theme, nearby)).Index())
            print.Mark(front, Width, i);
        cells = front.Where(number => number >= 0).CountBy(number => order[number]).ToDictionary();
    }

    /// <summary>In pixels of the picture.</summary>
    public int Of(Solid solid) => cells.GetValueOrDefault(solid) * Silhouette.Cell * Silhouette.Cell;
}
