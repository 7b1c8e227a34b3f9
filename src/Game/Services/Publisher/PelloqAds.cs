namespace Mirvane.PelloqSDK;

/// <summary>
/// The game never interrupts the player with ads, and has no banner. What is offered for a video is paid with a short clip of its own.
/// </summary>
public sealed class PelloqAds
{
    const int ClipLength = 3000;

    bool _playing;

    /// <summary>
    /// Plays the clip for a placement over everything else, and answers whether it was seen to the end. The screens bring theirs.
    /// </summary>
    public Func<string, Task<bool>> Clip { get; set; } =
        static async _ =>
        {
            await Step.RealDelay(ClipLength);
            return true;
        };

    public bool IsRewardedAvailable(string placement) => !_playing;

    /// <param name="closed">Called once, in a later frame, with whether the reward is earned.</param>
    public void ShowRewarded(string placement, Action<bool> closed)
    {
        _playing = true;
        Play().Forget();

        async Task Play()
        {
            bool earned = false;
            try
            {
                earned = await Clip(placement);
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
}
