namespace Code.Core.PvP;

/// <summary>The mean of all won matches with the same number of things.</summary>
public sealed class PvPGameStats
{
    /// <summary>How many matches are in it.</summary>
    public int Count;

    /// <summary>The seconds until each find, from the one before it or from the start.</summary>
    public float[] Deltas = [];
}
