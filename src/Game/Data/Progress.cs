using System.Diagnostics.CodeAnalysis;

namespace Code.Data;

/// <inheritdoc cref="IProgress"/>
public sealed class Progress : IProgress
{
    const int Version = 1;

    readonly IPrefs _prefs;
    readonly ICoreProgressionInfo _progressionInfo;
    readonly Dictionary<string, ProgressData> _levelsProgress = [];
    int _currentLevelIndex;

    public Progress(IPrefs prefs, ICoreProgressionInfo progressionInfo)
    {
        _prefs = prefs;
        _progressionInfo = progressionInfo;
        foreach (var data in Load())
            _levelsProgress[data.ID] = data;
        _currentLevelIndex = Math.Max(0, prefs.GetProgressIter());
    }

    public event Action? BeforeSave;

    public ProgressData GetData(string id)
    {
        if (!_levelsProgress.TryGetValue(id, out var data))
            _levelsProgress[id] = data = new() { ID = id };
        return data;
    }

    public ProgressData? GetData(int iter)
    {
        var order = _progressionInfo.Progression;
        return iter >= 0 && iter < order.Count ? GetData(order[iter].ID) : null;
    }

    public bool TryGetData(string id, [NotNullWhen(true)] out ProgressData? data) => _levelsProgress.TryGetValue(id, out data);

    public void SaveProgress()
    {
        BeforeSave?.Invoke();
        // Many finds are one save, and all places together are a long text.
        _prefs.SetProgress(() => Json.Write(_levelsProgress.Values));
        _prefs.SetProgressVersion(Version);
        _prefs.SetProgressIter(_currentLevelIndex);
    }

    public int GetCompleteCount() => _levelsProgress.Values.Count(data => data.Complete);

    public int GetIter() => _currentLevelIndex;

    public void SetIter(int iter) => _currentLevelIndex = iter;

    IEnumerable<ProgressData> Load()
    {
        string text = _prefs.GetProgress();
        // Old releases saved an object; a list is today's layout, whatever the version says.
        if (_prefs.GetProgressVersion() > 0 || !text.StartsWith('{'))
            return SavedRecord.Read<List<ProgressData>>("progress", text) ?? [];
        var records = OldProgress.Read(text);
        _prefs.SetProgress(Json.Write(records));
        _prefs.SetProgressVersion(Version);
        return records;
    }
}
