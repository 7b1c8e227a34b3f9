namespace Code.Core.PvP;

/// <summary>How fast the player finds things, learnt from won matches.</summary>
public sealed class PvPStatsData
{
    /// <summary>By the number of things in the level.</summary>
    public Dictionary<int, PvPGameStats> Games = [];
}
