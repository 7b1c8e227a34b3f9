namespace Code.Logic;

/// <summary>The places of a level where things can be put by chance.</summary>
public interface IRandomLevelFacade
{
    IReadOnlyList<SpawnPoint> GetSpawnPoints();
}
