namespace Code.Core;

/// <inheritdoc cref="IGeneralStatsTracker"/>
public sealed class GeneralStatsTracker(IProgress progress, Prefs prefs) : IGeneralStatsTracker
{
    readonly WinCounts _wins = new(
        "general_analytics_data",
        prefs.GetGeneralAnalyticsData(),
        prefs.SetGeneralAnalyticsData,
        progress.GetIter
    );

    public int GetWinCount() => _wins.Data.LevelCompleteCount;

    public void Win()
    {
        _wins.Data.LevelCompleteCount++;
        _wins.Save();
    }
}
