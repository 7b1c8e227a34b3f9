namespace Code.Core;

/// <summary>What a level's scene asks about the level that its mode plays.</summary>
public interface IGameConfig
{
    string GetId();

    /// <summary>Its name in the player's language.</summary>
    string GetName();

    /// <summary>The place of a level in the order, counted from 1.</summary>
    int GetLevelIter(string uid);
}
