using static Code.Data.Path.Analytic;

namespace Code.Daily;

/// <summary>Reports the picture of a day, and how often its player wanted more time.</summary>
public sealed class DailyCoreAnalytic(
    ILevel level,
    ICoreObserver taps,
    IWinObserver winObserver,
    IHintObserver hintObserver,
    IGeneralStatsTracker wins,
    IDailyProgress progress,
    ITimer timer,
    DailyRequest request,
    Prefs prefs
) : SearchReport(level, taps, winObserver, hintObserver, wins)
{
    readonly WinCounts _counts = new(
        "daily_analytics_data",
        prefs.GetDailyAnalyticsData(),
        prefs.SetDailyAnalyticsData,
        progress.GetCompleteCount
    );

    int _additionalTime;

    protected override string Mode => Value.GameType.Daily;

    protected override int Number => _counts.Data.LevelCompleteCount + 1;

    /// <summary>Only those beyond the last whole minute: so the reports have always been read.</summary>
    protected override double Seconds => (timer.TotalTime - timer.AvailableTime).Seconds;

    /// <summary>The player has got more time.</summary>
    public void ExtraTimeAnalytic()
    {
        _additionalTime++;
        SendLose(Value.Action.DailyExtraTime);
    }

    /// <summary>The player does not want more time. That the level is left is told once more when its scene ends.</summary>
    public void CancelLevelAnalytic()
    {
        SendExit();
        TellExit();
    }

    protected override void SendStart() => Create(Event.DailyStart).AddParameter(Parameter.Available, Value.Price.Free).Send();

    protected override void SendWin()
    {
        AppHost.Analytics.AddUserProperty(UserProperty.DailyLevel, 1);
        Create(Event.DailyComplete)
            .AddParameter(Parameter.AdditionalTime, _additionalTime)
            .AddParameter(Parameter.Hints, Hints)
            .Send();
    }

    protected override void SendExit() => SendLose(Value.Action.DailyClose);

    protected override void CountWin()
    {
        _counts.Data.LevelCompleteCount++;
        _counts.Save();
    }

    protected override void CountMiss() => progress.GetLevel(request.Date).ErrorCount++;

    void SendLose(string action) =>
        Create(Event.DailyLose).AddParameter(Parameter.Action, action).AddParameter(Parameter.Correct, Found).Send();

    IAnalyticsEventBuilder Create(string name) => AppHost.Analytics.CreateEvent(name).AddParameter(Parameter.DailyLevel, Level);
}
