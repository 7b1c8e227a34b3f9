namespace Code.Challenges;

/// <summary>A level as the list of all levels shows it.</summary>
public sealed class ChallengeLevelGridPooledData : ChallengeLevelPooledData
{
    /// <summary>Seconds that it takes at most.</summary>
    public int Time { get; init; }
}
