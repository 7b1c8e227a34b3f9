namespace Code.Core.PvP;

/// <summary>The one way into a match.</summary>
public interface IPvPLevelLoader : Generation.IGenerateLevelLoader
{
    /// <summary>The player has not come into a match after all. Whoever has started it may offer it again.</summary>
    event Action? Cancel;
}
