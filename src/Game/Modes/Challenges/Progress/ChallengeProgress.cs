namespace Code.Challenges;

/// <inheritdoc cref="IChallengeProgress"/>
public sealed class ChallengeProgress : IChallengeProgress
{
    /// <summary>Before it, only the records of the levels were saved.</summary>
    const int Version = 2;

    const string Key = "challenges_progress";

    readonly IPrefs _prefs;
    readonly ChallengeConfig _config;
    readonly Saved _saved;

    public ChallengeProgress(IPrefs prefs, ChallengeConfig config)
    {
        (_prefs, _config) = (prefs, config);
        _saved = Load();
    }

    public void SaveProgress()
    {
        _prefs.SetChallengesProgress(Json.Write(_saved));
        _prefs.SetChallengesProgressVersion(Version);
    }

    public ChallengeProgressData GetLevel(string id)
    {
        if (!_saved._progress.TryGetValue(id, out var data))
            _saved._progress[id] = data = new() { ID = _config.GetLevelByID(id)?.ID ?? "error" };
        return data;
    }

    public int GetCompleteCount() => _saved._progress.Values.Count(level => level.Complete);

    public void MarkComplete(string id)
    {
        GetLevel(id).Complete = true;
        _saved._completeGroups = FindCompleteGroups(_saved);
    }

    public IReadOnlyList<string> GetCompleteGroups() => _saved._completeGroups;

    Saved Load()
    {
        string text = _prefs.GetChallengesProgress();
        if (_prefs.GetChallengesProgressVersion() >= Version)
            return SavedRecord.Read<Saved>(Key, text) ?? new();
        var saved = new Saved { _progress = SavedRecord.Read<Dictionary<string, ChallengeProgressData>>(Key, text) ?? [] };
        saved._completeGroups = FindCompleteGroups(saved);
        return saved;
    }

    List<string> FindCompleteGroups(Saved saved) =>
        [
            .. _config
                .Groups.Where(group =>
                    group.Levels.All(level => saved._progress.GetValueOrDefault(level.ID) is { Complete: true })
                )
                .Select(group => group.ID)
                .Distinct(),
        ];

    /// <summary>The members are called as they were always saved.</summary>
    sealed class Saved
    {
        public Dictionary<string, ChallengeProgressData> _progress = [];
        public List<string> _completeGroups = [];
    }
}
