namespace Code.Services.Advertising;

/// <summary>Ads that come between two things, without a reward.</summary>
public interface IInterstitial
{
    /// <summary>Raised when one has begun.</summary>
    event Action OnShowInterstitial;

    /// <param name="callback">Called when it has ended, or at once if there is none.</param>
    void ShowInterstitial(string placement, Action? callback = null);

    bool IsInterstitialAvailable(string placement);
}
