namespace Code.Core.Generation;

/// <summary>Which half of the sheet a tile fills.</summary>
public enum TileType
{
    None = 0,

    /// <summary>The upper left half.</summary>
    TriangleLeft = 1,

    /// <summary>The lower right half.</summary>
    TriangleRight = 2,
}
