namespace Code.UI.Scroll;

/// <summary>Along which axis something scrolls.</summary>
public enum Direction
{
    None,
    Horizontal,
    Vertical,
}

public static class DirectionExtension
{
    public static Direction Opposite(this Direction direction) =>
        direction switch
        {
            Direction.Horizontal => Direction.Vertical,
            Direction.Vertical => Direction.Horizontal,
            _ => throw new ArgumentOutOfRangeException(nameof(direction), direction, "It has no opposite."),
        };

    /// <summary>The part of a vector along the axis.</summary>
    public static float Along(this Direction direction, Vector2 vector) =>
        direction switch
        {
            Direction.Horizontal => vector.X,
            Direction.Vertical => vector.Y,
            _ => throw new NotImplementedException("A scroll needs a direction."),
        };

    /// <summary>The way on the plane that brings what comes later into view: up, or to the left.</summary>
    public static Vector2 Onwards(this Direction direction) => direction == Direction.Vertical ? Vector2.UnitY : -Vector2.UnitX;
}
