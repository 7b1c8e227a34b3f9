using Code.Tutorial;

namespace Code.Services.Advertising;

/// <summary>The breaks of the journey. Who has only won a few levels has none between two finds.</summary>
public sealed class CoreAds(
    IAdsPlayer adsPlayer,
    IInterstitialPresenter interstitial,
    IWinObserver winObserver,
    IItems items,
    ILevel level,
    IHintObserver hintObserver,
    ITutorialStateTracker tutorial,
    IAdsTimer timer,
    IGeneralStatsReader wins,
    BreakRules rules,
    string groupPlacement
)
    : LevelBreaks(adsPlayer, interstitial, winObserver, items, level, hintObserver, tutorial, timer, rules, groupPlacement),
        ICoreAdsLogic,
        ICoreAdsIgnore
{
    readonly ITutorialStateTracker _tutorial = tutorial;
    readonly int _leastWins = rules.LeastWins;

    public void ShowMiddleGameAds(string placement, Action? onComplete)
    {
        if (!TryBreak(placement, onComplete))
            onComplete?.Invoke();
    }

    public bool IsCompleteTutorial() => _tutorial.IsCompleted();

    public bool IsCompleteEnoughLevel() => wins.GetWinCount() >= _leastWins;

    protected override bool IsTime() => base.IsTime() && IsCompleteEnoughLevel();
}
