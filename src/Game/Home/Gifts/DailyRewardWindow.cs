namespace Code.UI.DailyReward;

/// <summary>Gives the player what they have chosen: today's gift, or one of a day that was missed. Then come those of the long track.</summary>
public sealed class DailyRewardWindow(
    IDailyRewardElements elements,
    IDailyRewardSave save,
    Present present,
    ILocalization texts,
    DailyRewardFacade facade
) : IInitializable, IDisposable
{
    const string CoinIncomeID = "daily_reward_window";

    /// <summary>Seconds in which a second press belongs to the first one.</summary>
    const float DoubleClick = .6f;

    double _claimed = double.NegativeInfinity;

    /// <summary>What waits on the long track.</summary>
    DailyRewardGiftFacade? Waiting => facade.Gifts.FirstOrDefault(static gift => gift.Notify.IsActive);

    public void Initialize()
    {
        facade.PopUp.Window.Close!.Clicked += CloseWindow;
        facade.Claim.Clicked += ClaimReward;
        elements.SelectReward += ShowChoice;
        foreach (var gift in facade.Gifts)
            gift.Claim += OnClaim;
        ShowChoice();
    }

    public void Dispose()
    {
        facade.PopUp.Window.Close!.Clicked -= CloseWindow;
        facade.Claim.Clicked -= ClaimReward;
        elements.SelectReward -= ShowChoice;
        foreach (var gift in facade.Gifts)
            gift.Claim -= OnClaim;
    }

    /// <summary>With nothing to claim the button closes the window.</summary>
    void ShowChoice() =>
        texts.Write(
            facade.Claim.Object.Get<ButtonLook>()!.Label!,
            elements.GetSelectReward() != null || Waiting != null ? "ui_claim" : "ui_done"
        );

    void OnClaim(DailyRewardGiftFacade gift)
    {
        _claimed = Time.Now;
        ShowChoice();
    }

    void ClaimReward()
    {
        if (Time.Now - _claimed < DoubleClick)
            return;
        if (elements.GetSelectReward() is not { } cell)
        {
            if (Waiting is { } gift)
                gift.OnCollect();
            else
                CloseWindow();
            return;
        }
        _claimed = Time.Now;
        elements.ClearSelectReward();
        cell.Enter(DailyRewardCollect.State.Collect);
        ShowChoice();
        present.Give(cell.GetData(), CoinIncomeID, () => save.SaveElement(cell.GetId()));
    }

    void CloseWindow() => facade.PopUp.Close();
}
