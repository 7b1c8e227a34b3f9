namespace Code.Core.PvP;

/// <summary>How fast the player finds things, learnt from won matches.</summary>
public sealed class PvPStatsData
{
    /// <summary>By the number of things in the level.</summary>
    public Dictionary<int, PvPGameStats> Games = [];

    /// <summary>What is known of levels with so many things. An entry that has not a time for each is none.</summary>
    public PvPGameStats? Find(int items) =>
        Games.TryGetValue(items, out var stats) && stats.Deltas.Length == items ? stats : null;

    /// <summary>Adds a won match: all of them weigh the same.</summary>
    /// <param name="deltas">The seconds for each find.</param>
    public void Add(float[] deltas)
    {
        if (Find(deltas.Length) is not { Count: > 0 } known)
        {
            Games[deltas.Length] = new() { Count = 1, Deltas = deltas };
            return;
        }
        for (int i = 0; i < deltas.Length; i++)
            known.Deltas[i] = (known.Deltas[i] * known.Count + deltas[i]) / (known.Count + 1);
        known.Count++;
    }
}
