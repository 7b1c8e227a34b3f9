using static Code.Data.Path.Analytic;

namespace Code.Analytic;

/// <summary>
/// Reports a level of the journey or of its relatives. What the player needed for it, hints and time and misses, is added up over
/// all visits until it is won.
/// </summary>
public sealed class CoreAnalytic(
    ILevel level,
    ICoreObserver taps,
    IWinObserver winObserver,
    IHintObserver hintObserver,
    IProgress progress,
    IGeneralStatsTracker wins,
    PlaceRequest request,
    Prefs prefs
) : SearchReport(level, taps, winObserver, hintObserver, wins), ILateInitializable
{
    static readonly HintType[] Reported = [HintType.Compass, HintType.Magnet, HintType.Magnifier, HintType.Timer];

    readonly WinCounts _counts = new(
        "roamly_analytics_data",
        prefs.GetRoamlyAnalyticsData(),
        prefs.SetRoamlyAnalyticsData,
        progress.GetCompleteCount
    );

    ProgressData _record = new();
    int _errors;
    double _before,
        _since;

    protected override string Mode => request.Mode.Type;

    protected override int Number =>
        1
        + Mode switch
        {
            Value.GameType.Default => _counts.Data.LevelCompleteCount,
            Value.GameType.Double => _counts.Data.DoubleLevelCompleteCount,
            Value.GameType.BlackAndWhite => _counts.Data.BWLevelCompleteCount,
            _ => 0,
        };

    /// <summary>By the clock of the run: that of the computer can be set.</summary>
    protected override double Seconds => _before + Time.RealNow - _since;

    /// <summary>The level's name, with the number of times that the journey has begun anew.</summary>
    protected override string Level => request.Loop > 1 ? $"{base.Level}_{request.Loop - 1}" : base.Level;

    public void LateInitialize()
    {
        _record = progress.GetData(request.Level.ID);
        (_errors, Hints, PaidHints) = (_record.ErrorCount, _record.HintCount, _record.NotFreeHintCount);
        (_before, _since) = (_record.Time, Time.RealNow);
    }

    public override void Play()
    {
        progress.BeforeSave += NoteTime;
        base.Play();
    }

    public override void Stop()
    {
        progress.BeforeSave -= NoteTime;
        base.Stop();
    }

    protected override void SendStart() => Create(Event.RoamlyStart).Send();

    protected override void SendWin()
    {
        AppHost.Analytics.AddUserProperty(UserProperty.RoamlyLevel, 1);
        var won = Create(Event.RoamlyComplete).AddParameter(Parameter.Error, _errors).AddParameter(Parameter.Correct, All);
        foreach (var type in Reported)
            won.AddParameter($"hints_{type.ToAnalyticsString()}", Uses(type));
        won.AddParameter(Parameter.Hints, Hints).Send();
    }

    protected override void SendExit() =>
        Create(Event.RoamlyCancel)
            .AddParameter(Parameter.Error, _errors)
            .AddParameter(Parameter.Correct, Found)
            .AddParameter(Parameter.Total, All)
            .Send();

    protected override void CountWin()
    {
        var data = _counts.Data;
        switch (Mode)
        {
            case Value.GameType.Default:
                data.LevelCompleteCount++;
                break;
            case Value.GameType.Double:
                data.DoubleLevelCompleteCount++;
                break;
            case Value.GameType.BlackAndWhite:
                data.BWLevelCompleteCount++;
                break;
        }
        _counts.Save();
    }

    protected override void CountMiss() => _record.ErrorCount = ++_errors;

    protected override void CountHint(HintPrice price)
    {
        base.CountHint(price);
        (_record.HintCount, _record.NotFreeHintCount) = (Hints, PaidHints);
    }

    IAnalyticsEventBuilder Create(string name) => AppHost.Analytics.CreateEvent(name).AddParameter(Parameter.RoamlyLevel, Level);

    /// <summary>A level that is won begins anew the next time.</summary>
    void NoteTime() => _record.Time = Found < All ? Seconds : 0;
}
