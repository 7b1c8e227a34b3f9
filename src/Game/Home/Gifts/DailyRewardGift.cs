using System.Globalization;

namespace Code.UI.DailyReward;

/// <summary>The long track: the longer somebody travels the larger are its gifts.</summary>
public sealed class DailyRewardGift(Present present, IDailyRewardSave save, DailyRewardRemoteData data, DailyRewardFacade facade)
    : IInitializable,
        IDisposable
{
    public const int Length = 14;

    const string CoinIncomeID = "daily_reward_gift";

    public void Initialize()
    {
        int days = save.Count();
        facade.DayLabel.Text = (days + 1).ToString(CultureInfo.InvariantCulture);
        facade.ProgressBar.Value = Math.Min(days, Length) / (float)Length;
        for (int id = 0; id < facade.Gifts.Length; id++)
        {
            var gift = facade.Gifts[id];
            gift.Configure(id);
            bool isCollected = save.IsCollectGift(id),
                isOpen = !isCollected && days >= gift.Day && id < data.Gifts.Length;
            (gift.Collect.IsActive, gift.Notify.IsActive, gift.Button.IsInteractable) = (isCollected, isOpen, isOpen);
            if (isOpen)
                gift.Claim += OnClaim;
        }
    }

    public void Dispose()
    {
        foreach (var gift in facade.Gifts)
            gift.Claim -= OnClaim;
    }

    void OnClaim(DailyRewardGiftFacade gift)
    {
        gift.Claim -= OnClaim;
        (gift.Notify.IsActive, gift.Collect.IsActive, gift.Button.IsInteractable) = (false, true, false);
        present.Give(data.Gifts[gift.GetId()], CoinIncomeID, () => save.SaveGift(gift.GetId()));
    }
}
