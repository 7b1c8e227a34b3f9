namespace Code.Analytic;

/// <summary>
/// Reports a level in which things are searched. A mode adds the events of its own: one at the start, and one at the win or when
/// the player leaves before.
/// </summary>
public abstract class SearchReport(
    ILevel level,
    ICoreObserver taps,
    IWinObserver winObserver,
    IHintObserver hintObserver,
    IGeneralStatsTracker wins
) : LevelReport(wins), ILifecycle
{
    bool _isOpen;

    protected override string Level => level.GetUID();
    protected override int Found => All - level.Left;
    protected int All => level.GetAllItem().Count;

    public virtual void Play()
    {
        _isOpen = true;
        winObserver.Win += OnWin;
        hintObserver.Use += OnHint;
        taps.MissClick += OnMiss;
        SendStart();
        TellStart();
    }

    public virtual void Stop() => Leave();

    /// <summary>The player gives up. It is told once, whoever notices it first.</summary>
    public void Leave()
    {
        if (!_isOpen)
            return;
        Close();
        SendExit();
        TellExit();
    }

    protected abstract void SendStart();

    protected abstract void SendWin();

    protected abstract void SendExit();

    /// <summary>Lets the mode's own count of wins grow.</summary>
    protected abstract void CountWin();

    /// <summary>A tap that found nothing.</summary>
    protected abstract void CountMiss();

    void OnWin()
    {
        Close();
        SendWin();
        TellEnd();
        CountWin();
    }

    protected int Uses(HintType type) => hintObserver.GetUsage(type);

    void OnHint(HintType type, HintPrice price) => CountHint(price);

    void OnMiss(Vector3 point) => CountMiss();

    void Close()
    {
        _isOpen = false;
        winObserver.Win -= OnWin;
        hintObserver.Use -= OnHint;
        taps.MissClick -= OnMiss;
    }
}
