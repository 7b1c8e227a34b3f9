using Code.Services.Addressables;

namespace Code.Main;

/// <summary>Chooses other things to find for a place that the journey comes to again.</summary>
public interface IMainLevelAssetProvider
{
    /// <summary>The collection for a place, or none on the first pass: then the level has its own things.</summary>
    ContentReference? GetCollection(int index);
}
