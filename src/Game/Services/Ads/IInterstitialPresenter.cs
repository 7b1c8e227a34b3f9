namespace Code.Services.Advertising;

/// <summary>Where the game asks for a break. Whoever asks is never held up: without one they go on at once.</summary>
public interface IInterstitialPresenter
{
    bool IsInterstitialAvailable(string placement);

    /// <param name="callback">Called when the break is over, or at once if there is none.</param>
    void ShowInterstitial(string placement, Action? callback = null);
}

/// <inheritdoc cref="IInterstitialPresenter"/>
public sealed class InterstitialPresenter(IInterstitial interstitial) : IInterstitialPresenter
{
    public bool IsInterstitialAvailable(string placement) => interstitial.IsInterstitialAvailable(placement);

    public void ShowInterstitial(string placement, Action? callback = null)
    {
        if (IsInterstitialAvailable(placement))
            interstitial.ShowInterstitial(placement, callback);
        else
            callback?.Invoke();
    }
}
