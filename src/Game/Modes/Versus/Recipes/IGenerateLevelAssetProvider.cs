namespace Code.Core.Generation;

/// <summary>Knows the levels of the coming matches.</summary>
public interface IGenerateLevelAssetProvider
{
    /// <summary>How many of them are known. There are none if what they are made of is missing.</summary>
    int Count { get; }

    /// <param name="position">0 is the next match.</param>
    GenerateLevelData GetLevelData(int position);

    /// <summary>The one with this seed, if it is still to come.</summary>
    GenerateLevelData? GetLevelDataBySeed(int seed);
}
