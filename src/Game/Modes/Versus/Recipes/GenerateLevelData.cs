namespace Code.Core.Generation;

/// <summary>The recipe of one level of a match. It never changes once it is made.</summary>
/// <param name="Seed">Tells the level from others, and decides what hides where in it.</param>
/// <param name="ItemTemplate">What every thing to find is made from.</param>
/// <param name="TileReferences">In the order in which they were drawn.</param>
public sealed record GenerateLevelData(
    int Seed,
    GenerateLevelReference Reference,
    ContentReference? ItemTemplate,
    IReadOnlyList<TileReference> TileReferences,
    ContentReference? ItemCollection,
    GenerateBackground Background
) : ILevelDescriptor
{
    public string GetUID() => Seed.ToString();

    /// <summary>All content that the level is made of.</summary>
    public IEnumerable<ContentReference> GetContentReferences() =>
        [
            .. Existing(Reference.Level, ItemTemplate),
            .. TileReferences.SelectMany(static tile => tile.GetContentReferences()),
            .. Existing(ItemCollection),
            .. Background.GetContentReferences(),
        ];

    IEnumerable<ContentReference> ILevelDescriptor.GetContentReferences(LevelQuality quality) => GetContentReferences();

    internal static IEnumerable<ContentReference> Existing(params IEnumerable<ContentReference?> references) =>
        references.Where(static reference => !reference.IsNullOrEmpty())!;
}
