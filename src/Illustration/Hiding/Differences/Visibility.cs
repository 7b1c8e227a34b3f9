namespace Roamly.Illustration;

/// <summary>How much can be seen of every solid in a part of a picture.</summary>
sealed class Visibility
{
    /// <summary>What stands at the edge of the part counts whole, unless it is a building.</summary>
    const float Beyond = 340;

    readonly Dictionary<Solid, int> cells;

    public Visibility(Picture picture, SKRect part)
    {
        part.Inflate(Beyond, Beyond);
        var nearby = SKMatrix.CreateScale(1f / Silhouette.Cell, 1f / Silhouette.Cell).MapRect(part);
        cells = picture.Front.SeenIn(SKRectI.Ceiling(nearby));
    }

    /// <summary>In pixels of the picture.</summary>
    public int Of(Solid solid) => cells.GetValueOrDefault(solid) * Silhouette.Cell * Silhouette.Cell;
}
