namespace Code.Challenges;

/// <summary>Offers a group, with these levels in this order.</summary>
public sealed record ChallengeGroupRemoteDescriptor
{
    public string ID { get; init; } = "";

    /// <summary>By their UIDs.</summary>
    public IReadOnlyList<string> Levels { get; init; } = [];
}
