namespace Code.Main;

/// <summary>The collections of items with which a level can be played again.</summary>
public sealed class CollectionAssetProvider
{
    public IReadOnlyList<ContentReference> Collections { get; set; } = [];
}
