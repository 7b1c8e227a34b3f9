namespace Code.Core.PvP;

/// <summary>How fast the player is just now.</summary>
public interface IPlayerDeltaTracker
{
    /// <summary>Seconds that the last find took.</summary>
    float GetLastDelta();

    /// <summary>The mean of the last finds.</summary>
    float GetDelta();
}
