using static Code.Data.Path.Analytic;

namespace Code.Difference;

/// <summary>Reports a level with differences: its start, and how it ended.</summary>
public sealed class DifferenceAnalytic(
    DifferenceConfig config,
    DifferenceUI hud,
    IDifferenceItems items,
    IDifferenceHint hint,
    IDifferenceClickObserver clicks,
    IDifferenceProgress progress,
    IDifferenceWinObserver winObserver,
    IGeneralStatsTracker wins
) : LevelReport(wins), IInitializable, ILateInitializable, IDisposable
{
    int _errorCount,
        _number;

    double _startTime;
    bool _isStarted;

    protected override string Level => config.GetUid();
    protected override string Mode => Value.GameType.Difference;

    /// <summary>The win that it is reported with has been counted by then.</summary>
    protected override int Number => _number;

    protected override int Found => items.InitialCount - items.ActiveCount;

    /// <summary>Only what a clock shows as its seconds: statistics have always got that from this mode.</summary>
    protected override double Seconds => (int)(Time.RealNow - _startTime) % 60;

    public void Initialize()
    {
        (_startTime, _number) = (Time.RealNow, progress.GetIter() + 1);
        winObserver.OnLateWin += Complete;
        hint.Using += CountHint;
        clicks.OnHandleErrorClicked += CountError;
        hud.CancelLevel += Cancel;
    }

    public void LateInitialize() => Start();

    public void Dispose()
    {
        winObserver.OnLateWin -= Complete;
        hint.Using -= CountHint;
        clicks.OnHandleErrorClicked -= CountError;
        hud.CancelLevel -= Cancel;
    }

    /// <summary>A level without differences is won before it has begun.</summary>
    void Start()
    {
        if (_isStarted)
            return;
        _isStarted = true;
        Create(Event.DifferenceStart).Send();
        TellStart();
    }

    void CountError(Vector3 position) => _errorCount++;

    void Cancel()
    {
        Create(Event.DifferenceCancel).Send();
        TellExit();
    }

    void Complete()
    {
        Start();
        Create(Event.DifferenceComplete).AddParameter(Parameter.Hints, Hints).AddParameter(Parameter.Error, _errorCount).Send();
        TellEnd();
    }

    IAnalyticsEventBuilder Create(string name) =>
        AppHost.Analytics.CreateEvent(name).AddParameter(Parameter.DifferenceLevel, Level);
}
