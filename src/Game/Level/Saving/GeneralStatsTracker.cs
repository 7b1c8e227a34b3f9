using Code.Analytic;
using Code.Data;
using Code.Logic;

namespace Code.Core;

/// <inheritdoc cref="IGeneralStatsTracker"/>
public sealed class GeneralStatsTracker : IGeneralStatsTracker
{
    readonly Prefs _prefs;
    readonly PersistentData _data;

    public GeneralStatsTracker(IProgress progress, Prefs prefs)
    {
        _prefs = prefs;
        if (SavedRecord.Read<PersistentData>("general_analytics_data", prefs.GetGeneralAnalyticsData()) is { } data)
            _data = data;
        else
        {
            // Whoever played before wins were counted has won at least these.
            _data = new() { LevelCompleteCount = progress.GetIter() };
            Save();
        }
    }

    public int GetWinCount() => _data.LevelCompleteCount;

    public void Win()
    {
        _data.LevelCompleteCount++;
        Save();
    }

    void Save() => _prefs.SetGeneralAnalyticsData(Json.Write(_data));
}
