namespace Code.Logic;

/// <summary>How much of the picture the bottom bar covers.</summary>
public interface IBottomBarSize
{
    float GetHeight();

    /// <summary>Where a button is now that stands here on the open bar: it sinks with it.</summary>
    Vector2 Follow(Vector2 point);
}
