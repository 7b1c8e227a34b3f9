namespace Code.Core.Generation;

/// <summary>The frame of a match's level, with slots into which tiles go.</summary>
public sealed class LevelGeneration : Component, ILevelFacade
{
    public List<PickableItem> Items = [];
    public LevelCollectionData Collection = new();
    public Bounds Bounds;

    /// <summary>Where things may lie.</summary>
    public Bounds SafeArea;

    public SpriteRenderer BackgroundTop = null!,
        BackgroundBottom = null!;
    public List<SpawnTile> SpawnTiles = [];

    public Transform GetTransform() => Transform;

    public IReadOnlyList<IPickableItem> GetItems() => Items;

    public Bounds GetBounds() => Bounds;

    public LevelCollectionData GetCollection() => Collection;
}
