namespace Code.Core.PvP;

/// <summary>Counts the finds of one side, from 0 in every match.</summary>
public interface ITracker
{
    /// <summary>Comes with the new score. It may have grown by several at once, when the connection has come back.</summary>
    event Action<int>? UpdateScore;

    int GetScore();
}

/// <summary>The player's finds.</summary>
public interface IPlayerTracker : ITracker;

/// <summary>The rival's finds.</summary>
public interface IBotTracker : ITracker;
