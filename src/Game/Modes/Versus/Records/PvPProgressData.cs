namespace Code.Core.PvP;

/// <summary>What is remembered of all matches. Whoever changes it reads it, changes it and saves it in one go.</summary>
public sealed class PvPProgressData
{
    /// <summary>How many matches have begun to load. The levels to come are seeded with it.</summary>
    public int Loop;

    public int Lose,
        Win;

    /// <summary>How often each tile and each pack of things was in a level.</summary>
    public Dictionary<string, int> Tiles = [],
        Items = [];
}
