namespace Code.Core.Generation;

/// <summary>All that the levels of matches can be made of.</summary>
/// <param name="CollectionsData">The packs of things to find.</param>
public sealed record SpawnElementProvider(
    IReadOnlyList<TileReference> Tiles,
    IReadOnlyList<ContentReference> CollectionsData,
    IReadOnlyList<GenerateBackground> Backgrounds
);
