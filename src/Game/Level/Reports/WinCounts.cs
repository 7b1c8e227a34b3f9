namespace Code.Analytic;

/// <summary>Counts won levels under a key of its own in the player's save.</summary>
public sealed class WinCounts
{
    readonly Action<string> _save;

    /// <param name="key">Under which the text was saved.</param>
    /// <param name="before">What counts for players who have won levels before they were counted here.</param>
    public WinCounts(string key, string saved, Action<string> save, Func<int>? before = null)
    {
        _save = save;
        if (SavedRecord.Read<PersistentData>(key, saved) is { } data)
        {
            Data = data;
            return;
        }
        Data = new() { LevelCompleteCount = before?.Invoke() ?? 0 };
        Save();
    }

    public PersistentData Data { get; }

    public void Save() => _save(Json.Write(Data));
}
