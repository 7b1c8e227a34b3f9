namespace Code.Core.PvP;

/// <summary>Tells which level was made for the match.</summary>
public interface IGenerateConfigReader
{
    GenerateLevelData GetLevelData();
}
