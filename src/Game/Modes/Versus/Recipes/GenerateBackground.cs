namespace Code.Core.Generation;

/// <summary>The table on which the sheet lies, in two sprites.</summary>
/// <param name="Style">The one style that it belongs to.</param>
public sealed record GenerateBackground(TileStyle Style, ContentReference? Top, ContentReference? Bottom)
{
    public IEnumerable<ContentReference> GetContentReferences() => GenerateLevelData.Existing(Top, Bottom);
}
