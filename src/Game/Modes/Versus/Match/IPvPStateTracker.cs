namespace Code.Core.PvP;

/// <summary>The stages of a match: each belongs to whoever reaches it first.</summary>
public interface IPvPStateTracker
{
    /// <summary>How many finds a stage needs, counted from the beginning.</summary>
    /// <param name="index">The stage, from 0.</param>
    Task<int> GetStateValue(int index, CancellationToken ct);

    /// <summary>Comes with the stage, and whether the player was first.</summary>
    event Action<int, bool>? CompleteState;
}
