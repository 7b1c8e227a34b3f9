namespace Code.Challenges;

/// <summary>Has a break after the win, and one when the won level is left.</summary>
public sealed class ChallengeAds(IWinObserver winObserver, IInterstitialPresenter interstitial)
    : AdsOnWin(interstitial),
        ILifecycle
{
    readonly IInterstitialPresenter _interstitial = interstitial;

    public void Play() => winObserver.Win += OnWin;

    public void Stop() => winObserver.Win -= OnWin;

    void OnWin() => _interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.ChallengeLevelFinished);
}
