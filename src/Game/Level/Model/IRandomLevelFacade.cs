namespace Code.Logic;

/// <summary>What is known of a level in which things are put by chance.</summary>
public interface IRandomLevelFacade
{
    /// <summary>The places where they can be put.</summary>
    IReadOnlyList<SpawnPoint> GetSpawnPoints();

    /// <summary>Places that are kept for one kind each, since there it looks best of all.</summary>
    IReadOnlyList<SpawnPoint> GetKeptPoints();

    /// <summary>Kinds that are not to be put there: the picture is full of them.</summary>
    IReadOnlyList<string> GetCommonKinds();
}
