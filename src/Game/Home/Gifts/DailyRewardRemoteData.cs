namespace Code.UI.DailyReward;

/// <summary>What each day of the week brings, and each gift of the long track.</summary>
public sealed class DailyRewardRemoteData
{
    public DailyRewardCollect.Data[] Rewards = [],
        Gifts = [];
}
