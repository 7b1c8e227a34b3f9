namespace Code.Challenges;

/// <summary>A level as a list shows it.</summary>
public class ChallengeLevelPooledData : PooledData
{
    public required ChallengeGroupDescriptor Group { get; init; }
    public required ChallengeLevelDescriptor Level { get; init; }
    public ElementState State { get; init; }

    /// <summary>Its place in the group, from 1.</summary>
    public int Number { get; init; }

    /// <summary>Whether no other level follows it.</summary>
    public bool Last { get; init; }
}
