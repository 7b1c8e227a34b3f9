namespace Code.Challenges;

/// <summary>Lists the groups. Those that are finished can be put behind the others.</summary>
public sealed class ChallengeGroupPooledDataProvider : PooledDataProvider
{
    ChallengeConfig _config = null!;
    IChallengeProgress _progress = null!;

    public void Construct(ChallengeConfig config, IChallengeProgress progress) => (_config, _progress) = (config, progress);

    public override IReadOnlyList<ChallengeGroupPolledData> GetData()
    {
        var groups = _config.Groups.Select(Describe);
        if (!AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.SortChallengeTabs))
            return [.. groups];
        // Those that are open are not in the list, and so stay in front in their order.
        var complete = _progress.GetCompleteGroups().ToList();
        return [.. groups.OrderBy(data => complete.IndexOf(data.Group.ID))];
    }

    ChallengeGroupPolledData Describe(ChallengeGroupDescriptor group, int place) =>
        new()
        {
            Group = group,
            CompleteLevel = group.Levels.Count(level => _progress.GetLevel(level.ID).Complete),
            Place = place,
        };
}
