namespace Code.Core.PvP;

/// <summary>
/// Notes how long each thing takes the player. Only won matches are remembered: the next rivals learn from them.
/// </summary>
public sealed class PvPGameStatsTracker(
    ILevel level,
    IPvPGameStart start,
    IPlayerTracker player,
    IWinObserver winObserver,
    MatchClock clock,
    Prefs prefs
) : ILateInitializable, IDisposable
{
    float[] _deltas = [];
    double _start;

    public void LateInitialize()
    {
        _deltas = new float[level.GetAllItem().Count];
        player.UpdateScore += OnFound;
        start.GameStart += Measure;
        winObserver.Win += OnWin;
    }

    public void Dispose()
    {
        player.UpdateScore -= OnFound;
        start.GameStart -= Measure;
        winObserver.Win -= OnWin;
    }

    void Measure() => _start = clock.Now;

    void OnFound(int score)
    {
        if (score < _deltas.Length)
            Note(score);
    }

    void OnWin()
    {
        Note(_deltas.Length);
        var stats = prefs.GetPvPGameStats();
        stats.Add(_deltas);
        prefs.SetPvPGameStats(stats);
    }

    void Note(int score)
    {
        _deltas[score - 1] = (float)(clock.Now - _start);
        Measure();
    }
}
