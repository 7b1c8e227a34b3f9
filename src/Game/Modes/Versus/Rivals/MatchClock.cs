namespace Code.Core.PvP;

/// <summary>The time of a match. It stands still while another program is in front, for both sides.</summary>
public sealed class MatchClock : ITickable
{
    /// <summary>Seconds since the scene began.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds since the last frame.</summary>
    public float Delta => App.Current.HasFocus ? Time.Delta : 0;

    public void Tick() => Now += Delta;
}
