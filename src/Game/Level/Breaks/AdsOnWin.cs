namespace Code.Services.Advertising;

/// <summary>Has a break when the player leaves a won level, and none before.</summary>
public class AdsOnWin(IInterstitialPresenter interstitial) : ICoreAds
{
    protected virtual string Placement => Path.Ads.Placements.Interstitial.WinScreenClose;

    public void WinScreenCloseAds() => interstitial.ShowInterstitial(Placement);
}

/// <summary>The same after a match.</summary>
public sealed class PvPAds(IInterstitialPresenter interstitial) : AdsOnWin(interstitial)
{
    protected override string Placement => Path.Ads.Placements.Interstitial.PvPLevelFinished;
}
