namespace Code.Services.Advertising;

/// <summary>
/// The ads of the game. Clips for rewards are part of the program and need no internet. The publisher has no other ads for it:
/// whoever asks for one goes on at once.
/// </summary>
public sealed class Ads(IPrefs prefs) : IAds, IInterstitial, IRewarded, IBanner, IInitializable, IDisposable
{
    public event Action? OnShowInterstitial;
    public event Action<BannerStatus>? OnBannerStatusChanged;

    public bool IsAdActive { get; private set; }
    public BannerStatus BannerStatus { get; private set; }
    public Box BannerRect => new(0, 0, 0, Publisher.BannerHeight);

    static PelloqAds Publisher => PelloqManager.Instance.Ads;

    public void Initialize() => Publisher.BannerChanged += ChangeBanner;

    public void Dispose() => Publisher.BannerChanged -= ChangeBanner;

    public bool IsInterstitialAvailable(string placement) => prefs.GetAdActive() && Publisher.IsInterstitialAvailable(placement);

    public void ShowInterstitial(string placement, Action? callback = null)
    {
        if (!prefs.GetAdActive() || !Publisher.ShowInterstitial(placement, Close))
        {
            callback?.Invoke();
            return;
        }
        IsAdActive = true;
        AppHost.Analytics.AddUserProperty(Path.Analytic.UserProperty.InterAdsCount, 1);
        OnShowInterstitial?.Invoke();

        void Close()
        {
            IsAdActive = false;
            callback?.Invoke();
        }
    }

    public void ShowRewarded(string placement, Action<RewardedResult> onResult)
    {
        if (!prefs.GetAdActive())
            Finish(true);
        else if (Publisher.IsRewardedAvailable(placement))
        {
            IsAdActive = true;
            Publisher.ShowRewarded(placement, Finish);
        }
        else
            onResult(RewardedResult.NotAvailable);

        void Finish(bool earned)
        {
            IsAdActive = false;
            if (earned)
                AppHost.Analytics.AddUserProperty(Path.Analytic.UserProperty.RewardAdsCount, 1);
            onResult(earned ? RewardedResult.Successful : RewardedResult.Failed);
        }
    }

    public void ShowBanner()
    {
        if (prefs.GetAdActive())
            Publisher.ShowBanner();
    }

    public void HideBanner()
    {
        if (prefs.GetAdActive())
            Publisher.HideBanner();
    }

    void ChangeBanner(bool isShown)
    {
        var status = isShown ? BannerStatus.Shown : BannerStatus.Hidden;
        if (status == BannerStatus)
            return;
        BannerStatus = status;
        OnBannerStatusChanged?.Invoke(status);
    }
}
