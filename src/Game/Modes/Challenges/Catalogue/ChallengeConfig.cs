namespace Code.Challenges;

/// <summary>
/// All challenges: what there is comes from the content, what is offered and in which order from the configuration.
/// </summary>
public sealed class ChallengeConfig
{
    readonly IReadOnlyList<ChallengeGroupLocalDescriptor> _localGroups;
    readonly List<ChallengeGroupDescriptor> _groups = [];
    readonly Dictionary<string, ChallengeLevelDescriptor> _uidToLevel = [],
        _idToLevel = [];
    readonly Dictionary<string, ChallengeGroupDescriptor> _uidToGroup = [];

    /// <summary>Everybody may ask at once: the player's progress already reads the groups while it is made.</summary>
    public ChallengeConfig(IReadOnlyList<ChallengeGroupLocalDescriptor> localGroups)
    {
        _localGroups = localGroups;
        foreach (var level in localGroups.SelectMany(group => group.Levels))
            _uidToLevel[level.UID] = level;
        var order = AppHost.RemoteConfig.Get<ChallengeGroupRemoteDescriptor[]>(Path.RemoteConfig.Keys.Challenges);
        foreach (var offer in order ?? [])
            if (localGroups.LastOrDefault(group => group.ID == offer.ID) is { } local)
                Add(Offer(local, offer.Levels.Select(GetLevelByUID).OfType<ChallengeLevelDescriptor>()));
    }

    /// <summary>Those that are offered.</summary>
    public IReadOnlyList<ChallengeGroupDescriptor> Groups => _groups;

    /// <summary>Any level that there is, also one that is not offered.</summary>
    public ChallengeLevelDescriptor? GetLevelByUID(string uid) => _uidToLevel.GetValueOrDefault(uid);

    /// <summary>The level that is offered with this key of progress.</summary>
    public ChallengeLevelDescriptor? GetLevelByID(string id) => _idToLevel.GetValueOrDefault(id);

    /// <summary>The group of a level. One that is not offered has that in which it was authored.</summary>
    public ChallengeGroupDescriptor? GetCurrentGroup(string uid)
    {
        if (_uidToGroup.TryGetValue(uid, out var group))
            return group;
        var local = _localGroups.FirstOrDefault(local => local.Levels.Exists(level => level.UID == uid));
        return local == null ? null : Offer(local, local.Levels);
    }

    /// <summary>The number of a level in its group, from 1.</summary>
    public int GetLevelIter(string uid)
    {
        var levels = GetCurrentGroup(uid)?.Levels ?? [];
        int before = levels.TakeWhile(level => level.UID != uid).Count();
        return Math.Min(before + 1, levels.Count);
    }

    public ChallengeRequest At(ChallengeLevelDescriptor level) =>
        new(level, GetCurrentGroup(level.UID) ?? new()) { Number = GetLevelIter(level.UID) };

    static ChallengeGroupDescriptor Offer(ChallengeGroupLocalDescriptor local, IEnumerable<ChallengeLevelDescriptor> levels) =>
        new()
        {
            ID = local.ID,
            Preview = local.Preview,
            Title = local.Title,
            ItemIcons = local.ItemIcons,
            Levels = [.. levels],
        };

    void Add(ChallengeGroupDescriptor group)
    {
        _groups.Add(group);
        foreach (var level in group.Levels)
            (_uidToGroup[level.UID], _idToLevel[level.ID]) = (group, level);
    }
}
