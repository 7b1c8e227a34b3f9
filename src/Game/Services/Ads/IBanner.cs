namespace Code.Services.Advertising;

/// <summary>An ad along the lower edge of the screen, while the game goes on.</summary>
public interface IBanner
{
    event Action<BannerStatus> OnBannerStatusChanged;

    BannerStatus BannerStatus { get; }

    /// <summary>Only its height counts.</summary>
    Box BannerRect { get; }

    void ShowBanner();

    void HideBanner();
}

public enum BannerStatus
{
    Hidden,
    Shown,
}
