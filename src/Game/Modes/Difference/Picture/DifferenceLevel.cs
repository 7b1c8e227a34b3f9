namespace Code.Difference;

/// <summary>A pair of pictures as the parts of its scene see it.</summary>
public interface IDifferenceLevel
{
    Bounds GetBounds();

    /// <summary>All differences, the hardest first.</summary>
    IReadOnlyList<DifferenceItem> GetItems();
}

/// <summary>The root of a pair of pictures: one picture, and on it what is only in the first or only in the second.</summary>
public sealed class DifferenceLevel : Component, IDifferenceLevel
{
    /// <summary>Width by height.</summary>
    public float Aspect;

    public SpriteRenderer[] Backgrounds = [];
    public List<DifferenceItem> Items = [];

    /// <summary>What the camera may show. It has the shape of the views.</summary>
    public Bounds Bounds;

    public Bounds GetBounds() => Bounds;

    public IReadOnlyList<DifferenceItem> GetItems() => Items;
}
