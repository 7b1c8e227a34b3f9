namespace Mirvane.Foundation.Advertising;

/// <inheritdoc cref="IAdvertising"/>
public sealed class CommonAdvertising : IAdvertising
{
    static IBannerService? Banner => First<IBannerService>(banner => banner.IsBannerAvailable);
    static IInterstitialService? Interstitial => First<IInterstitialService>(ad => ad.IsInterstitialAvailable);
    static IRewardedVideoService? RewardedVideo => First<IRewardedVideoService>(ad => ad.IsRewardedVideoAvailable);

    public bool IsBannerAvailable() => Banner != null;

    public bool IsInterstitialAvailable() => Interstitial != null;

    public bool IsRewardedVideoAvailable() => RewardedVideo != null;

    public bool IsBannerDisplaying(out Vector2 size, out BannerPosition position)
    {
        var displaying = First<IBannerService>(banner => banner.IsBannerDisplaying);
        (size, position) = (displaying?.BannerSize ?? default, displaying?.BannerPosition ?? default);
        return displaying != null;
    }

    public void ShowBanner()
    {
        Log("banner show");
        Banner?.ShowBanner();
    }

    public void HideBanner()
    {
        Log("banner hide");
        Banner?.HideBanner();
    }

    public void ShowInterstitial(Action<InterstitialResult>? callback = null)
    {
        Log("interstitial");
        if (Interstitial is { } service)
            service.ShowInterstitial(callback);
        else
            callback?.Invoke(InterstitialResult.NotAvailable);
    }

    public void ShowRewardedVideo(Action<RewardedVideoResult>? callback = null)
    {
        Log("rewarded video");
        if (RewardedVideo is { } service)
            service.ShowRewardedVideo(callback);
        else
            callback?.Invoke(RewardedVideoResult.NotAvailable);
    }

    static TService? First<TService>(Func<TService, bool> fits)
        where TService : class => AppHost.ServiceContainer.GetServices<TService>()?.FirstOrDefault(service => fits(service!));

    static void Log(string request) =>
        AppHost.Logging.Log(LoggingModules.Advertising, $"[Foundation.Advertising] {request} requested");
}
