namespace Code.Core.Generation;

/// <summary>A tile that a level can be made of.</summary>
/// <param name="TileStyle">All styles in which it may show.</param>
/// <param name="Instance">Its template.</param>
public sealed record TileReference(TileType TileType, TileStyle TileStyle, ContentReference? Instance)
{
    public IEnumerable<ContentReference> GetContentReferences() => GenerateLevelData.Existing(Instance);
}
