namespace Code.Logic;

/// <summary>The part of the world that the camera may show.</summary>
public interface IMapBorder
{
    /// <summary>
    /// The picture, and above and below it as much as the bars of the screen cover: so that what lies under a bar can be drawn
    /// out from there.
    /// </summary>
    Bounds Bounds { get; }

    /// <summary>
    /// Half the height of the largest view, in units of the world: from edge to edge of the picture, or from bar to bar if that
    /// comes first.
    /// </summary>
    float LargestView { get; }

    /// <summary>Raised when the play area has changed.</summary>
    event Action? Update;
}
