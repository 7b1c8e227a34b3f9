namespace Code.Challenges;

/// <summary>Lists the levels of a group.</summary>
public sealed class ChallengeLevelPooledDataProvider : PooledDataProvider
{
    IChallengeProgress _progress = null!;

    public ChallengeGroupDescriptor? Group { get; set; }

    public void Construct(IChallengeProgress progress) => _progress = progress;

    public override IReadOnlyList<ChallengeLevelPooledData> GetData() =>
        Group is not { } group
            ? []
            :
            [
                .. ElementStates
                    .Of(group.Levels, _progress)
                    .Select(
                        (one, i) =>
                            new ChallengeLevelPooledData
                            {
                                Group = group,
                                Level = one.Level,
                                State = one.State,
                                Number = i + 1,
                                Last = i + 1 == group.Levels.Count,
                            }
                    ),
            ];
}
