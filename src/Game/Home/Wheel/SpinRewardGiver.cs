using System.Globalization;

namespace Code.UI.Spin;

/// <summary>
/// The prize of the wheel: to be taken as it is, or doubled for a clip. The player has it as soon as it is shown.
/// </summary>
public sealed class SpinRewardGiver(
    ILocalization localization,
    Present present,
    IWindowFactory windows,
    IRewarded rewarded,
    SpinRewardGiverFacade facade,
    SpinRewardGiver.Settings prize
) : IInitializable, IDisposable
{
    const string CoinIncomeID = "spin_reward_giver";

    public void Initialize()
    {
        Give(prize.Count, HintPrice.Free);
        facade.Item.Art = new Drawn(Goods.PictureOf(prize.Type.ToOffer(), prize.Count));
        facade.Count.Text = prize.Count.ToString(CultureInfo.InvariantCulture);
        localization.Write(
            facade.RewardLabel,
            () => localization.Get(Path.Localization.SpinClaim, facade.AdsScale) ?? $"Claim x{facade.AdsScale}"
        );
        facade.Collect.Clicked += Close;
        facade.CollectReward.Clicked += OnCollectReward;
    }

    public void Dispose()
    {
        facade.Collect.Clicked -= Close;
        facade.CollectReward.Clicked -= OnCollectReward;
    }

    void OnCollectReward() =>
        rewarded.ShowRewarded(
            Path.Ads.Placements.Rewarded.SpinMoreReward,
            result =>
            {
                if (!facade.Exists())
                    return;
                if (result != RewardedResult.Successful)
                {
                    windows.Explain(result, OnCollectReward);
                    return;
                }
                Give(prize.Count * (facade.AdsScale - 1), HintPrice.Ad);
                Close();
            }
        );

    void Give(int count, HintPrice price) => present.Give(prize.Type, count, CoinIncomeID, price);

    /// <summary>Both buttons are deaf from then on.</summary>
    void Close()
    {
        Dispose();
        windows.CloseWindow(facade.Object);
    }

    public sealed record Settings(HintType Type, int Count);
}
