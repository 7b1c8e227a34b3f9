namespace Code.Daily;

/// <summary>
/// The rule of a level against the clock. Time passes only while the player searches: not before the introduction is left, nor
/// under a window, nor while another program is in front, and never again after the win or once the curtain begins to close. When
/// it is up, the player can get more or leave.
/// </summary>
public abstract class TimeLimit(
    ITimer timer,
    IWindowFactory windowFactory,
    IGlobalWindowFactory? questions,
    IWinObserver winObserver,
    IApplicationFocusObserver focus,
    IAvailableHintTracker hintTracker,
    ISceneLoader scenes,
    IMagnetHint magnet,
    TimeLimit.Settings settings
) : IInitializable, ILateTickable, IBeforeCurtainShown, IDisposable
{
    bool _isHeld = true,
        _isTimeOut,
        _isAway,
        _isOver;

    /// <summary>Seconds for the level.</summary>
    protected abstract int Limit { get; }

    /// <summary>Seconds that can be had when these are over.</summary>
    protected abstract int Bonus { get; }

    /// <summary>What the clip for them is called.</summary>
    protected abstract string Placement { get; }

    public virtual void Initialize()
    {
        timer.Reset(TimeSpan.FromSeconds(Limit));
        timer.Stop();
        timer.OnTimeOut += OnTimeOut;
        winObserver.Win += End;
        windowFactory.OnWindowCreated += OnWindowsChanged;
        windowFactory.OnWindowClosed += OnWindowsChanged;
        questions?.OnWindowCreated += OnWindowsChanged;
        questions?.OnWindowClosed += OnWindowsChanged;
        focus.ChangeApplicationFocus += OnFocusChanged;
    }

    /// <summary>
    /// Who finds the last thing in the frame in which the time ends has won: nothing is offered before its end, nor before a magnet
    /// has found everything it can.
    /// </summary>
    public void LateTick()
    {
        if (!_isTimeOut || magnet.IsActive)
            return;
        _isTimeOut = false;
        if (!_isOver)
            Offer();
    }

    public void BeforeCurtainShown() => End();

    public virtual void Dispose()
    {
        timer.OnTimeOut -= OnTimeOut;
        winObserver.Win -= End;
        windowFactory.OnWindowCreated -= OnWindowsChanged;
        windowFactory.OnWindowClosed -= OnWindowsChanged;
        questions?.OnWindowCreated -= OnWindowsChanged;
        questions?.OnWindowClosed -= OnWindowsChanged;
        focus.ChangeApplicationFocus -= OnFocusChanged;
    }

    /// <summary>Lets the search begin or go on, as soon as nothing else is in the way.</summary>
    protected void Release()
    {
        _isHeld = false;
        Refresh();
    }

    /// <summary>The player has got more time.</summary>
    protected abstract void ReportExtraTime();

    /// <summary>The player does not want more time.</summary>
    protected virtual void GiveUp() => scenes.LoadMenu().Forget();

    void Refresh()
    {
        if (_isHeld || _isAway || _isOver || windowFactory.ActiveWindowsCount > 0 || questions is { ActiveWindowsCount: > 0 })
            timer.Stop();
        else
            timer.Start();
    }

    void OnWindowsChanged(Window window) => Refresh();

    void OnFocusChanged(bool hasFocus)
    {
        _isAway = !hasFocus;
        Refresh();
    }

    void End()
    {
        _isOver = true;
        Refresh();
    }

    void OnTimeOut() => _isHeld = _isTimeOut = true;

    void Offer()
    {
        bool hasTimers = hintTracker.GetAvailableHints().HasFlag(HintType.Timer);
        windowFactory.CreateWindow(
            hasTimers ? settings.TimerTimeoutPopup : settings.TimeoutPopup,
            false,
            new TimeoutPopup.Context(TimeSpan.FromSeconds(Bonus), Placement, OnTimeReward, GiveUp)
        );
    }

    void OnTimeReward(TimeSpan timeToAdd)
    {
        ReportExtraTime();
        timer.Reset(timeToAdd);
        windowFactory.CreateWindow(settings.TimeAddedPopup, false, new TimeAddedPopup.Context(timeToAdd, Release));
    }

    /// <summary>The windows of a time-out: without and with timers of the player's own, and the one that follows them.</summary>
    public sealed record Settings(
        IWindowReference TimeoutPopup,
        IWindowReference TimerTimeoutPopup,
        IWindowReference TimeAddedPopup
    );
}
