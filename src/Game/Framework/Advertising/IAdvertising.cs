namespace Mirvane.Foundation.Advertising;

/// <summary>Shows ads of whichever registered service has one.</summary>
public interface IAdvertising
{
    bool IsBannerAvailable();
    bool IsInterstitialAvailable();
    bool IsRewardedVideoAvailable();

    /// <summary>Whether a banner is on the screen, and where.</summary>
    bool IsBannerDisplaying(out Vector2 size, out BannerPosition position);
    void ShowBanner();
    void HideBanner();

    /// <summary>Calls back at once when there is none.</summary>
    void ShowInterstitial(Action<InterstitialResult>? callback = null);

    /// <inheritdoc cref="ShowInterstitial"/>
    void ShowRewardedVideo(Action<RewardedVideoResult>? callback = null);
}

public enum InterstitialResult
{
    NotAvailable,
    Failed,
    Succeeded,
}

public enum RewardedVideoResult
{
    NotAvailable,
    NoConnection,
    Failed,
    Succeeded,
}

public enum BannerPosition
{
    Bottom,
    Top,
}
