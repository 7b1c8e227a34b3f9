/*
 * Turns the banner's status into one strip at the bottom of the safe area, reserved under this
 * object as its owner.
 */
namespace Code.UI;

/// <summary>Keeps everything that is read or pressed above the banner.</summary>
public sealed class BannerSafeArea(ISafeArea safeArea, IBanner banner) : IInitializable, IDisposable
{
    public void Initialize()
    {
        banner.OnBannerStatusChanged += UpdateBannerArea;
        // The event tells only of later changes, so the present status is applied by hand.
        UpdateBannerArea(banner.BannerStatus);
    }

    public void Dispose() => banner.OnBannerStatusChanged -= UpdateBannerArea;

    void UpdateBannerArea(BannerStatus status)
    {
        if (status == BannerStatus.Shown)
            safeArea.SetRestrictedArea(this, new(ScreenEdge.Bottom, banner.BannerRect.Height));
        else
            safeArea.RemoveRestrictedArea(this);
    }
}
