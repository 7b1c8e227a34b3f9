namespace Code.Core.PvP;

/// <summary>The kinds of rivals, as the developer's console calls them.</summary>
public enum BotType
{
    /// <summary>Keeps near the player.</summary>
    V_1 = 0,

    /// <summary>Watches the player, and changes how it plays.</summary>
    V_2 = 1,

    /// <summary>Plays as the player did, if that is known.</summary>
    V_3 = 2,
}
