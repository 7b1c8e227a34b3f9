namespace Code.UI.DailyReward;

/// <summary>Gives the player what they have chosen: today's gift, or one of a day that was missed.</summary>
public sealed class DailyRewardWindow(
    IDailyRewardElements elements,
    IDailyRewardSave save,
    Present present,
    DailyRewardFacade facade
) : IInitializable, IDisposable
{
    const string CoinIncomeID = "daily_reward_window";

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

    void ShowChoice() => facade.Claim.IsInteractable = elements.GetSelectReward() != null;

    void ClaimReward()
    {
        if (elements.GetSelectReward() is not { } cell)
            return;
        elements.ClearSelectReward();
        cell.Enter(DailyRewardCollect.State.Collect);
        ShowChoice();
        present.Give(cell.GetData(), CoinIncomeID, () => save.SaveElement(cell.GetId()));
    }

    void CloseWindow() => facade.PopUp.Close();
}
