using System.Globalization;
using static Code.Data.Path.Analytic;

namespace Code.Core.PvP;

/// <summary>Reports a match: that it has begun, and then who has won or that it was left, but never both.</summary>
public sealed class PvPCoreAnalytic : LevelReport, ILateInitializable, ILifecycle
{
    const string Won = "win",
        Lost = "lost";

    readonly PvPCoreConfig _match;
    readonly IWinObserver _winObserver;
    readonly IBotWinObserver _botWin;
    readonly ILevel _level;
    readonly WinCounts _counts;
    string _result = "";
    bool _isOpen;

    public PvPCoreAnalytic(
        PvPCoreConfig match,
        IWinObserver winObserver,
        IBotWinObserver botWin,
        ILevel level,
        IGeneralStatsTracker wins,
        Prefs prefs
    )
        : base(wins)
    {
        (_match, _winObserver, _botWin, _level) = (match, winObserver, botWin, level);
        _counts = new("pvp_analytics_data", prefs.GetPvPAnalyticsData(), prefs.SetPvPAnalyticsData);
        // All matches count, those too that are left.
        _counts.Data.LevelCompleteCount++;
        _counts.Save();
    }

    protected override string Level => _match.GetLevelData().Seed.ToString(CultureInfo.InvariantCulture);
    protected override string Mode => _match.WithAI ? Value.GameType.PvPAI : Value.GameType.PvPClassic;
    protected override int Number => _counts.Data.LevelCompleteCount;
    protected override int Found => _level.GetAllItem().Count - _level.GetHiddenItems().Count;

    /// <summary>Nobody asks how long a match took.</summary>
    protected override double Seconds => 0;

    protected override string Details => _result;

    public void LateInitialize() => TellStart();

    public void Play()
    {
        _isOpen = true;
        _winObserver.Win += OnWin;
        _botWin.Win += OnLoss;
    }

    public void Stop()
    {
        if (!_isOpen)
            return;
        Close();
        TellExit();
    }

    void OnWin() => End(Won);

    void OnLoss() => End(Lost);

    void End(string result)
    {
        Close();
        _result = result;
        TellEnd(Found);
    }

    void Close()
    {
        _isOpen = false;
        _winObserver.Win -= OnWin;
        _botWin.Win -= OnLoss;
    }
}
