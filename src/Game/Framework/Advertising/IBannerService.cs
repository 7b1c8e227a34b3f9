namespace Mirvane.Foundation.Advertising;

public interface IBannerService
{
    Vector2 BannerSize { get; }
    BannerPosition BannerPosition { get; }
    bool IsBannerDisplaying { get; }
    bool IsBannerAvailable { get; }
    void ShowBanner();
    void HideBanner();
}

public interface IInterstitialService
{
    bool IsInterstitialAvailable { get; }
    void ShowInterstitial(Action<InterstitialResult>? callback);
}

public interface IRewardedVideoService
{
    bool IsRewardedVideoAvailable { get; }
    void ShowRewardedVideo(Action<RewardedVideoResult>? callback);
}
