namespace Code.Difference;

/// <summary>The levels with differences in their order, and the one that is played.</summary>
public sealed class DifferenceConfig(IReadOnlyList<DifferenceLevelDescriptor> progression, ILocalization texts)
    : IGameConfig,
        IInitializable
{
    readonly Dictionary<string, DifferenceLevelDescriptor> _uidToLevel = [],
        _idToLevel = [];

    DifferenceLevelDescriptor? _current;

    public IReadOnlyList<DifferenceLevelDescriptor> Progression => progression;

    public void Initialize()
    {
        foreach (var level in progression)
            (_uidToLevel[level.UID], _idToLevel[level.ID]) = (level, level);
    }

    public DifferenceLevelDescriptor GetCurrent() =>
        _current ?? throw new InvalidOperationException("No level with differences has been started yet.");

    public DifferenceLevelDescriptor? GetLevelByUID(string uid) => _uidToLevel.GetValueOrDefault(uid);

    public DifferenceLevelDescriptor? GetLevelByID(string id) => _idToLevel.GetValueOrDefault(id);

    public string GetUid() => GetCurrent().UID;

    public string GetId() => GetCurrent().ID;

    public string GetName() => texts.GetLocalizedString(GetCurrent().DisplayedName) ?? GetCurrent().DisplayedName;

    /// <summary>An unknown level gets the last place.</summary>
    public int GetLevelIter(string uid)
    {
        for (int i = 0; i < progression.Count; i++)
            if (progression[i].UID == uid)
                return i + 1;
        return progression.Count;
    }

    public void SetLevel(string id) => _current = _idToLevel[id];

    public void SetLevel(DifferenceLevelDescriptor descriptor) => _current = descriptor;
}
