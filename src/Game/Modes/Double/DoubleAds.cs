using Code.Tutorial;

namespace Code.Services.Advertising;

/// <summary>The breaks of levels with pairs: none comes before enough pairs are complete.</summary>
/// <param name="groupFrequency">Pairs from one break to the next.</param>
public sealed class DoubleAds(
    IAdsPlayer adsPlayer,
    IInterstitialPresenter interstitial,
    IWinObserver winObserver,
    IItems items,
    ILevel level,
    IHintObserver hintObserver,
    ITutorialStateTracker tutorial,
    IAdsTimer timer,
    BreakRules rules,
    string groupPlacement,
    int groupFrequency
) : LevelBreaks(adsPlayer, interstitial, winObserver, items, level, hintObserver, tutorial, timer, rules, groupPlacement)
{
    int _collectGroups;

    protected override bool IsTime() => base.IsTime() && _collectGroups >= groupFrequency;

    protected override void Count(bool isLast)
    {
        base.Count(isLast);
        if (isLast)
            _collectGroups++;
    }

    protected override string? PlacementAfter(bool isLast, bool isByGroup) =>
        isLast ? base.PlacementAfter(isLast, isByGroup) : null;

    protected override void BeginAnew()
    {
        base.BeginAnew();
        _collectGroups = 0;
    }
}
