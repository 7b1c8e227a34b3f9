using System.Globalization;

namespace Code.UI.Spin;

/// <summary>
/// The prize of the wheel, which the player has already: to be taken as it is, or doubled for a clip.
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
    public const string CoinIncomeID = "spin_reward_giver";

    public void Initialize()
    {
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
                present.Give(prize.Type, prize.Count * (facade.AdsScale - 1), CoinIncomeID, HintPrice.Ad);
                Close();
            }
        );

    /// <summary>Both buttons are deaf from then on.</summary>
    void Close()
    {
        Dispose();
        windows.CloseWindow(facade.Object);
    }

    public sealed record Settings(HintType Type, int Count);
}
