using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>A collection from which the game deals levels while it runs: it fits any place.</summary>
sealed class CollectionJob(Collection collection) : Job(collection.Name)
{
    public static string KeyOf(Collection collection) => $"collections/{collection.Name}";

    public static string BundleOf(Collection collection) => $"collection_{collection.Name}";

    public override int Weight => 5;

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Items",
            "src/Illustration/Ink",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Levels",
            "tools/ContentBuilder/Pictures",
        ];

    public override IEnumerable<Pack> Make() =>
        [new(BundleOf(collection), [.. CollectionFiles.Make(KeyOf(collection), collection.Kinds, new Theme())])];
}
