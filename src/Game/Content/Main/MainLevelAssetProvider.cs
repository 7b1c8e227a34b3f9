using Code.Core;
using Code.Services.Addressables;
using Code.Utility;

namespace Code.Main;

/// <inheritdoc cref="IMainLevelAssetProvider"/>
public sealed class MainLevelAssetProvider(CoreConfig config, CollectionAssetProvider settings) : IMainLevelAssetProvider
{
    /// <summary>The same place always gets the same one: it may have been left half finished.</summary>
    public ContentReference? GetCollection(int index)
    {
        int loop = config.CalculateLoop(index);
        if (loop < 2 || settings.Collections.Count == 0)
            return null;
        var random = new SeededRandom(unchecked(config.GetLevel(index).ID.ToSeed() + loop));
        return settings.Collections[random.Next(settings.Collections.Count)];
    }
}
