namespace Code.Logic;

/// <summary>The root of a level: its picture and all that stands in it.</summary>
public sealed class Level : Component, ILevelFacade, IRandomLevelFacade
{
    public SpriteRenderer[] Backgrounds = [];
    public List<PickableItem> Items = [];
    public List<SpawnPoint> Points = [];
    public List<SpawnPoint> KeptPoints = [];

    /// <summary>Makes those of a visit in which everything is there twice. The first visit is 1.</summary>
    public Func<int, SpawnPoint[]> KeepPairs = static _ => [];

    public LevelCollectionData Collection = new();
    public IReadOnlyList<string> FullOf = [];

    /// <summary>Drawings of some items that are harder to find.</summary>
    public List<PickableItemOverride> ItemsOverrides = [];

    /// <summary>What the camera may show. It grows to hold the backgrounds.</summary>
    public Bounds Bounds;

    public Transform GetTransform() => Transform;

    public IReadOnlyList<IPickableItem> GetItems() => Items;

    public Bounds GetBounds() => Bounds;

    public LevelCollectionData GetCollection() => Collection;

    public IReadOnlyList<SpawnPoint> GetSpawnPoints() => Points;

    public IReadOnlyList<SpawnPoint> GetKeptPoints() => KeptPoints;

    public IReadOnlyList<string> GetCommonKinds() => FullOf;

    public void UpdateBounds()
    {
        foreach (var background in Backgrounds)
            Bounds.Enclose(background.Bounds);
    }

    /// <summary>Puts a thing of the collection onto a free place.</summary>
    public PickableItem Put(Template template, string kind, string id, SpawnPoint point) =>
        point.Put(template, kind, id, Collection);
}
