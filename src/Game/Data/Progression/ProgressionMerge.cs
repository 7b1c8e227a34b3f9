namespace Code.Data;

/// <summary>
/// Fits a new order of levels to the player who is in the middle of an old one: what they have won in this pass comes first, then
/// the current level, then the rest.
/// </summary>
sealed class ProgressionMerge
{
    readonly IProgress _progress;
    readonly ICoreProgressionInfo _info;
    readonly ProgressionPersistentData _old;
    readonly List<string> _new;
    readonly Dictionary<string, string> _idToUid;

    /// <summary>Passes that are complete.</summary>
    readonly int _loop;

    /// <summary>The current place within the old order.</summary>
    readonly int _place;

    readonly List<string> _merged = [];

    public ProgressionMerge(IProgress progress, ICoreProgressionInfo info, ProgressionPersistentData old, int iter)
    {
        (_progress, _info, _old) = (progress, info, old);
        _new = [.. info.Progression.Select(level => level.UID)];
        _idToUid = info.Progression.ToDictionary(level => level.ID, level => level.UID);
        int count = old.Progression.Count;
        (_loop, _place) = count == 0 ? (0, iter) : Math.DivRem(iter, count);
        AddWonLevels();
        int current = _merged.Count;
        if (_place < old.ProgressionIds.Count)
            AddById(old.ProgressionIds[_place]);
        AddOthers();
        Iter = current + _merged.Count * _loop;
    }

    public IReadOnlyList<string> Merged => _merged;

    /// <summary>The place of the current level, counted on over the passes.</summary>
    public int Iter { get; }

    /// <summary>Those of the old order keep their places; others that are won too are spread among them.</summary>
    void AddWonLevels()
    {
        foreach (string id in _old.ProgressionIds.Take(_place))
            if (_idToUid.TryGetValue(id, out string? uid) && IsWon(uid))
                Add(uid);
        int known = _merged.Count;
        var extra = _new.Where(uid => IsWon(uid) && !_merged.Contains(uid)).ToArray();
        float gap = known < 2 ? 0 : (known - 2f) / (extra.Length + 1);
        for (int i = 0; i < extra.Length; i++)
            _merged.Insert(i + (int)MathF.Round(gap * i) + Math.Min(known, 1), extra[i]);
    }

    void AddOthers()
    {
        if (_loop > 0)
        {
            _new.Where(uid => RecordOf(uid) is not { Complete: true }).ToList().ForEach(Add);
            _old.ProgressionIds.ForEach(AddById);
        }
        _new.ForEach(Add);
    }

    void AddById(string id)
    {
        if (_idToUid.TryGetValue(id, out string? uid))
            Add(uid);
    }

    void Add(string uid)
    {
        if (!_merged.Contains(uid))
            _merged.Add(uid);
    }

    bool IsWon(string uid) => RecordOf(uid) is { Complete: true } record && (_loop == 0 || record.Loop > _loop);

    ProgressData? RecordOf(string uid) =>
        _info.GetLevelByUid(uid) is { } level && _progress.TryGetData(level.ID, out var record) ? record : null;
}
