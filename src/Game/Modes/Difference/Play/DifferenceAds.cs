namespace Code.Difference;

/// <summary>Has a break before and after a level.</summary>
public sealed class DifferenceAds(IInterstitialPresenter interstitial, IDifferenceWinObserver winObserver)
    : IInitializable,
        ILateInitializable,
        IDisposable
{
    public void Initialize() => winObserver.OnWin += Finish;

    public void LateInitialize() => interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.DifferenceStart);

    public void Dispose() => winObserver.OnWin -= Finish;

    void Finish() => interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.DifferenceFinish);
}
