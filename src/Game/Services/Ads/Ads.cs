using Code.Data;
using Code.Logic;
using Mirvane.Foundation;
using Mirvane.PelloqSDK;

namespace Code.Services.Advertising;

/// <summary>
/// The ads of the game. There are only clips for rewards: they are part of the program, so they need no internet, and nothing else
/// ever interrupts the player.
/// </summary>
public sealed class Ads(IPrefs prefs) : IAds, IRewarded
{
    public bool IsAdActive { get; private set; }

    public void ShowRewarded(string placement, Action<RewardedResult> onResult)
    {
        var clips = PelloqManager.Instance.Ads;
        if (!prefs.GetAdActive())
            Finish(true);
        else if (clips.IsRewardedAvailable(placement))
        {
            IsAdActive = true;
            clips.ShowRewarded(placement, Finish);
        }
        else
            onResult(RewardedResult.NotAvailable);

        void Finish(bool earned)
        {
            IsAdActive = false;
            if (earned)
                AppHost.Analytics.AddUserProperty(Path.Analytic.UserProperty.RewardAdsCount, 1);
            onResult(earned ? RewardedResult.Successful : RewardedResult.Failed);
        }
    }
}
