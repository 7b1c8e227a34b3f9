namespace Code.UI.DailyReward;

/// <summary>Gives the player what they have chosen: today's gift, or one of a day that was missed.</summary>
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

    public void Initialize()
    {
        facade.PopUp.Window.Close!.Clicked += CloseWindow;
        facade.Claim.Clicked += ClaimReward;
        elements.SelectReward += ShowChoice;
        ShowChoice();
    }

    public void Dispose()
    {
        facade.PopUp.Window.Close!.Clicked -= CloseWindow;
        facade.Claim.Clicked -= ClaimReward;
        elements.SelectReward -= ShowChoice;
    }

    /// <summary>With nothing to claim the button closes the window.</summary>
    void ShowChoice() =>
        texts.Write(facade.Claim.Object.Get<ButtonLook>()!.Label!, elements.GetSelectReward() != null ? "ui_claim" : "ui_done");

    void ClaimReward()
    {
        if (Time.Now - _claimed < DoubleClick)
            return;
        if (elements.GetSelectReward() is not { } cell)
        {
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
