namespace Code.Services.Advertising;

/// <summary>Asks for a break whenever the player comes back to the window.</summary>
public sealed class ProjectAds(IInterstitialPresenter interstitial, IApplicationFocusObserver focusObserver)
    : IInitializable,
        IDisposable
{
    public void Initialize() => focusObserver.ChangeApplicationFocus += OnApplicationFocusChanged;

    public void Dispose() => focusObserver.ChangeApplicationFocus -= OnApplicationFocusChanged;

    void OnApplicationFocusChanged(bool hasFocus)
    {
        if (hasFocus)
            interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.ApplicationFocus);
    }
}
