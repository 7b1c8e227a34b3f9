using Code.Tutorial;
using static Code.Data.Path.Ads.Placements;

namespace Code.Services.Advertising;

/// <summary>
/// Decides when a level has a break: at its start and its end, and between two finds as the configuration says. There can be one
/// after a find, or one whenever the quiet time is over. Nobody is disturbed who still learns the game, has a hint at work, or
/// has found too little since the last one.
/// </summary>
/// <param name="groupPlacement">What the break after the last thing of a kind is called.</param>
public abstract class LevelBreaks(
    IAdsPlayer adsPlayer,
    IInterstitialPresenter interstitial,
    IWinObserver winObserver,
    IItems items,
    ILevel level,
    IHintObserver hintObserver,
    ITutorialStateTracker tutorial,
    IAdsTimer timer,
    BreakRules rules,
    string groupPlacement
) : ILifecycle, ICoreAds
{
    /// <summary>Seconds until the next try, when it was no time for a break.</summary>
    const int DurationOnFailAds = 5;

    /// <summary>Seconds after a break in which there is no other one, whatever is found.</summary>
    const float Rest = 10;

    int _finds;
    bool _isBreak;
    double _end = double.NegativeInfinity;

    /// <summary>Whether the player is left alone at first.</summary>
    bool _isSpared;

    /// <summary>Whether breaks come when the quiet time is over.</summary>
    bool IsTimed => rules.Mode is "stamina" or "local_timer";

    public void Play()
    {
        winObserver.Win += adsPlayer.CompleteLevel;
        items.Refresh += OnFind;
        timer.WakeUp += OnWakeUp;
        _isSpared = !tutorial.IsCompleted() && rules.SparesBeginners;
        if (_isSpared)
            timer.SetTimer(rules.SparedTime);
        else
            BeginQuietTime();
        adsPlayer.StartLevel();
    }

    public void Stop()
    {
        winObserver.Win -= adsPlayer.CompleteLevel;
        items.Refresh -= OnFind;
        timer.WakeUp -= OnWakeUp;
    }

    public void WinScreenCloseAds() => adsPlayer.CloseWinScreenLevel();

    /// <summary>Whether the player can be asked to wait now.</summary>
    protected virtual bool IsTime() =>
        !_isSpared
        && !_isBreak
        && Time.Now - _end >= Rest
        && tutorial.IsCompleted()
        && hintObserver.IsAllHintDisable()
        && level.GetHiddenItems().Count > 0
        && _finds >= rules.LeastFinds;

    /// <summary>Counts a find.</summary>
    /// <param name="isLast">Whether nothing of its kind is left.</param>
    protected virtual void Count(bool isLast) => _finds++;

    /// <summary>What the break after a find is called; none if there is to be none after this one.</summary>
    protected virtual string? PlacementAfter(bool isLast, bool isByGroup) =>
        isLast && isByGroup ? groupPlacement : Interstitial.RandomInGame;

    /// <summary>Has a break if it is time for one.</summary>
    protected bool TryBreak(string placement, Action? then = null)
    {
        if (!IsTime() || !interstitial.IsInterstitialAvailable(placement))
            return false;
        BeginAnew();
        _isBreak = true;
        adsPlayer.MiddleGameAds(placement, End);
        return true;

        void End()
        {
            (_isBreak, _end) = (false, Time.Now);
            then?.Invoke();
        }
    }

    /// <summary>Counts from zero, since there is a break now.</summary>
    protected virtual void BeginAnew() => _finds = 0;

    void BeginQuietTime()
    {
        if (IsTimed)
            timer.SetTimer(rules.QuietTime);
    }

    void OnFind(IPickableItem item)
    {
        bool isLast = items.Instance.TryGetValue(item.Type, out var kind) && kind.Hidden == 0;
        Count(isLast);
        if (_isSpared)
            return;
        if (rules.Mode is "collect_group" or "random")
        {
            if (PlacementAfter(isLast, isByGroup: rules.Mode == "collect_group") is { } placement)
                TryBreak(placement);
        }
        else if (rules.Mode == "old" && tutorial.IsCompleted())
            interstitial.ShowInterstitial(isLast ? groupPlacement : Interstitial.RandomInGame);
    }

    void OnWakeUp()
    {
        if (_isSpared)
        {
            _isSpared = false;
            BeginQuietTime();
        }
        else if (IsTimed && !TryBreak(Interstitial.RandomInGame, BeginQuietTime))
            timer.AddTime(DurationOnFailAds);
    }
}
