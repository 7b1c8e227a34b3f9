namespace Code.Difference;

/// <summary>What the player does on the two views. Points are shares of a view, from its lower left corner.</summary>
public interface IDifferenceInput
{
    /// <summary>A tap, with the number of the view.</summary>
    event Action<int, Vector2>? OnClicked;

    /// <summary>A step of a drag.</summary>
    event Action<Vector2>? OnMoved;

    /// <summary>A step of zooming around a point: by how much more is seen afterwards.</summary>
    event Action<Vector2, float>? OnZoomed;
}
