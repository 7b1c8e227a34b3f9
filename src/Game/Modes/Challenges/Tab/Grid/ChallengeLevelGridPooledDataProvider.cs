namespace Code.Challenges;

/// <summary>Lists the levels of all groups as one row: a group opens when the one before it is finished.</summary>
public sealed class ChallengeLevelGridPooledDataProvider : PooledDataProvider
{
    ChallengeConfig _config = null!;
    IChallengeProgress _progress = null!;

    public void Construct(ChallengeConfig config, IChallengeProgress progress) => (_config, _progress) = (config, progress);

    public override IReadOnlyList<ChallengeLevelGridPooledData> GetData() =>
        [
            .. ElementStates
                .Of(_config.Groups.SelectMany(group => group.Levels), _progress)
                .Zip(
                    _config.Groups.SelectMany(group => group.Levels.Select((_, i) => (group, i + 1))),
                    static (one, place) =>
                        new ChallengeLevelGridPooledData
                        {
                            Group = place.group,
                            Level = one.Level,
                            State = one.State,
                            Number = place.Item2,
                            Time = ChallengeTimes.LimitOf(one.Level.Difficulty),
                        }
                ),
        ];
}
