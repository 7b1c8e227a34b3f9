using Code.Airplane;

namespace Code.Core;

/// <summary>
/// The order of the main journey. It repeats without end: a place ("iter") counts on from pass to pass.
/// </summary>
public sealed class CoreConfig : IInitializable, ICoreProgressionInfo
{
    readonly Dictionary<string, LevelDescriptor> _uidToLevel = [];
    Dictionary<string, LevelDescriptor> _idToLevel = [];
    LevelDescriptor[] _progression = [];
    LevelQuality _quality;

    readonly ILevelMode _levelMode;
    readonly GameModes _modes;
    readonly IReadOnlyList<ContentReference> _collections;

    public CoreConfig(
        IReadOnlyList<LevelDescriptor> levels,
        ILevelMode levelMode,
        GameModes modes,
        CollectionAssetProvider? collections = null
    )
    {
        (_levelMode, _modes, _collections) = (levelMode, modes, collections?.Collections ?? []);
        foreach (var level in levels)
            _uidToLevel.TryAdd(level.UID, level);
    }

    public IReadOnlyList<LevelDescriptor> Progression => _progression;

    public void Initialize()
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.Progression, out Progression? order);
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.LevelQuality, out _quality);
        SetProgression(order?.Levels ?? []);
    }

    /// <summary>A level outside the order gets the last place but one.</summary>
    public int GetLevelIter(string uid) =>
        Array.FindIndex(_progression, level => level.UID == uid) is >= 0 and var i ? i + 1 : GetLevelCount();

    public LevelDescriptor GetLevel(int iter) => _progression[IterRounding(iter)];

    public LevelDescriptor? GetLevel(string id) => _idToLevel.GetValueOrDefault(id);

    /// <summary>A known level; with the ending of a mode, a copy of it that keeps its own progress.</summary>
    public LevelDescriptor? GetLevelByUid(string uid)
    {
        if (_uidToLevel.TryGetValue(uid, out var level))
            return level;
        string plain = GetIDWithoutPostfix(uid);
        if (plain == uid || !_uidToLevel.TryGetValue(plain, out level))
            return null;
        return _uidToLevel[uid] = level with { UID = uid, ID = level.ID + uid[plain.Length..] };
    }

    /// <summary>
    /// Levels that nobody knows, or that come again, are left out. An empty order becomes that of all levels but those of events.
    /// </summary>
    public void SetProgression(IReadOnlyList<string> uids)
    {
        var levels = uids.Select(GetLevelByUid).OfType<LevelDescriptor>().DistinctBy(level => level.ID).ToArray();
        if (levels.Length == 0)
            levels =
            [
                .. _uidToLevel
                    .Values.Where(level => !level.IsOfEvent && GetIDWithoutPostfix(level.UID) == level.UID)
                    .DistinctBy(level => level.ID),
            ];
        _progression = levels;
        _idToLevel = levels.ToDictionary(level => level.ID);
    }

    /// <summary>The index of the last level.</summary>
    public int GetLevelCount() => _progression.Length - 1;

    public LevelQuality GetQuality() => _quality;

    /// <summary>The level at a place of the order, in the mode in which the journey plays it.</summary>
    public PlaceRequest At(int iter) => At(iter, OwnMode(GetLevel(iter)));

    /// <summary>The same in any mode, or another level in its place.</summary>
    public PlaceRequest At(int iter, GameMode mode, LevelDescriptor? level = null)
    {
        level ??= GetLevel(iter);
        var request = new PlaceRequest(mode, level, iter, CalculateLoop(iter)) { Number = GetLevelIter(level.UID) };
        return request with { Collection = mode.Collection(request, _collections) };
    }

    /// <summary>
    /// A level for who does not come to it on the journey: as on its last visit there, which may be half finished. It is no step of the
    /// journey if that has yet to come there, or if another mode is wanted that has finds of its own.
    /// </summary>
    /// <param name="mode">The wanted one, if any.</param>
    /// <param name="reached">The place to which the player has come.</param>
    public PlaceRequest Visit(LevelDescriptor level, GameMode? mode, int reached)
    {
        int count = _progression.Length,
            place = GetLevelIter(level.UID) - 1,
            iter = place + (reached - place) / count * count;
        var own = OwnMode(level);
        if (mode is { HasOwnProgress: true } && mode != own)
            return At(iter, mode, level) with { IsJourney = false };
        // Without finds of its own, a mode goes on with those of the journey; but pairs mean nothing to it.
        var visit = At(iter, own.HasOwnProgress ? own : mode ?? own, level);
        return visit with { IsJourney = iter <= reached, IsAhead = iter > reached };
    }

    /// <summary>The index of a place in the order.</summary>
    public int IterRounding(int iter) => _progression.Length == 0 ? iter : iter % _progression.Length;

    /// <summary>In which pass through the order a place lies, from 1.</summary>
    public int CalculateLoop(int iter) => _progression.Length == 0 ? 1 : iter / _progression.Length + 1;

    public string GetIDWithoutPostfix(int iter) => GetIDWithoutPostfix(GetLevel(iter).ID);

    /// <summary>The level that a level is a copy of, or itself.</summary>
    public static string GetIDWithoutPostfix(string id)
    {
        foreach (string postfix in Path.ModePostfix.Modes)
            if (id.EndsWith(postfix, StringComparison.Ordinal))
                return id[..^postfix.Length];
        return id;
    }

    GameMode OwnMode(LevelDescriptor level) => _modes.For(_levelMode.Get(level.ID));
}
