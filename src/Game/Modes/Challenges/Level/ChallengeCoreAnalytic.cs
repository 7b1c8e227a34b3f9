using static Code.Data.Path.Analytic;

namespace Code.Challenges;

/// <summary>Reports a challenge, and counts its misses into the player's record of it.</summary>
public sealed class ChallengeCoreAnalytic(
    ILevel level,
    ITimer timer,
    ICoreObserver taps,
    IWinObserver winObserver,
    IHintObserver hintObserver,
    IChallengeProgress progress,
    IGeneralStatsTracker wins,
    ChallengeRequest request,
    IPrefs prefs
) : SearchReport(level, taps, winObserver, hintObserver, wins)
{
    readonly WinCounts _counts = new(
        "challenges_analytics_data",
        prefs.GetChallengesAnalyticsData(),
        prefs.SetChallengesAnalyticsData,
        progress.GetCompleteCount
    );

    int _additionalTime;

    protected override string Mode => request.Mode.Type;
    protected override int Number => _counts.Data.LevelCompleteCount + 1;

    /// <summary>Without the minutes: so it has always been reported.</summary>
    protected override double Seconds => (timer.TotalTime - timer.AvailableTime).Seconds;

    /// <summary>The player got more time.</summary>
    public void ExtraTimeAnalytic()
    {
        _additionalTime++;
        SendLose(Value.Action.ChallengeExtraTime);
    }

    protected override void SendStart() => Create(Event.ChallengeStart).Send();

    protected override void SendWin()
    {
        AppHost.Analytics.AddUserProperty(UserProperty.ChallengeLevel, 1);
        Create(Event.ChallengeComplete)
            .AddParameter(Parameter.AdditionalTime, _additionalTime)
            .AddParameter(Parameter.Hints, Hints)
            .Send();
    }

    protected override void SendExit() => SendLose(Value.Action.ChallengeClose);

    protected override void CountWin()
    {
        _counts.Data.LevelCompleteCount++;
        _counts.Save();
    }

    protected override void CountMiss() => progress.GetLevel(request.ID).ErrorCount++;

    void SendLose(string action) =>
        Create(Event.ChallengeLose).AddParameter(Parameter.Action, action).AddParameter(Parameter.Correct, Found).Send();

    IAnalyticsEventBuilder Create(string name) =>
        AppHost
            .Analytics.CreateEvent(name)
            .AddParameter(Parameter.ChallengeLevel, Level)
            .AddParameter(Parameter.ChallengeCategory, request.Group.ID);
}
