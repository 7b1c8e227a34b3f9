namespace Mirvane.PelloqSDK;

/// <summary>
/// There are no ads. What is offered for a video is paid with a short clip of the game's own. In the place of ads that nobody has
/// asked for it can have breaks, and bunting in that of a banner; as it is shipped it has neither.
/// </summary>
public sealed class PelloqAds
{
    const int ClipLength = 3000;

    bool _playing;

    /// <summary>Raised with whether a banner is on the screen.</summary>
    public event Action<bool>? BannerChanged;

    /// <summary>
    /// Plays the clip for a placement over everything else, and answers whether it was seen to the end. The screens bring theirs.
    /// </summary>
    public Func<string, Task<bool>> Clip { get; set; } =
        static async _ =>
        {
            await Step.RealDelay(ClipLength);
            return true;
        };

    /// <summary>Plays what comes in the place of an ad that nobody has asked for.</summary>
    public Func<string, Task<bool>>? Interstitial { get; set; }

    /// <summary>How much of the lower edge a banner takes; 0 as long as there is none.</summary>
    public float BannerHeight { get; set; }

    /// <summary>Without a rule for them in the configuration there are no breaks at all.</summary>
    static bool HasBreaks => PelloqManager.Instance.Config.Record.roamly_ingame_ads_mode.Length > 0;

    public bool IsInterstitialAvailable(string placement) => Interstitial != null && !_playing && HasBreaks;

    /// <param name="closed">Called once, in a later frame.</param>
    /// <returns>Whether there is one.</returns>
    public bool ShowInterstitial(string placement, Action closed)
    {
        if (!IsInterstitialAvailable(placement))
            return false;
        PlayAsync(Interstitial!, placement, _ => closed()).Forget();
        return true;
    }

    public bool IsRewardedAvailable(string placement) => !_playing;

    /// <param name="closed">Called once, in a later frame, with whether the reward is earned.</param>
    public void ShowRewarded(string placement, Action<bool> closed) => PlayAsync(Clip, placement, closed).Forget();

    public void ShowBanner() => BannerChanged?.Invoke(BannerHeight > 0);

    public void HideBanner() => BannerChanged?.Invoke(false);

    async Task PlayAsync(Func<string, Task<bool>> ad, string placement, Action<bool> closed)
    {
        _playing = true;
        bool earned = false;
        try
        {
            earned = await ad(placement);
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
        await Step.NextFrame();
        _playing = false;
        closed(earned);
    }
}
