namespace Code.Challenges;

/// <summary>A challenge that is to be played.</summary>
public sealed record ChallengeRequest(ChallengeLevelDescriptor Level, ChallengeGroupDescriptor Group)
    : LevelRequest(ChallengesMode.Mode)
{
    public override ChallengeLevelDescriptor Level { get; } = Level;
    public override string ID => Level.ID;
    public override ContentReference? Picture => Level.Level;
    public override ContentReference? Photo => Level.Preview;
    public override string Name => Group.Title;
}
