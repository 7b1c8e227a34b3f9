namespace Code.Logic;

/// <summary>The part of the world that the camera may show.</summary>
public interface IMapBorder
{
    /// <summary>
    /// The picture, and above and below it as much as the bars of the screen cover: so that what lies under a bar can be drawn
    /// out from there.
    /// </summary>
    Bounds Bounds { get; }

    /// <summary>The picture alone. The camera never sees more than that at once.</summary>
    Bounds Picture { get; }

    /// <summary>Raised when the play area has changed.</summary>
    event Action? Update;
}
