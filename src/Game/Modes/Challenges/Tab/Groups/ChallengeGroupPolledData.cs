namespace Code.Challenges;

/// <summary>A group as the list shows it.</summary>
public sealed class ChallengeGroupPolledData : PooledData
{
    public required ChallengeGroupDescriptor Group { get; init; }

    /// <summary>How many of its levels are won.</summary>
    public int CompleteLevel { get; init; }

    /// <summary>Its place among all groups, from 0, which gives it its colour.</summary>
    public int Place { get; init; }

    public bool IsComplete => CompleteLevel == Group.Levels.Count;
}
