namespace Code.Core.PvP;

/// <summary>Tells who plays the match, and when its level is used up.</summary>
public interface IPvPConfigReader : IGenerateConfigReader
{
    /// <summary>The level has begun to load. What the listeners write into the record is saved with it.</summary>
    event Action<PvPProgressData>? SetLevelDirty;

    ProfileData GetOpponentData();

    ProfileData GetPlayerData();
}
