namespace Code.UI.Element;

/// <summary>Says that the calendar is still locked. To close it is the same as to go back to the journey.</summary>
public sealed class DailyLockMainPopup : Component
{
    public Button CloseButton = null!,
        MainMenuButton = null!;

    protected override void OnEnabled()
    {
        CloseButton.Clicked += MoveToMainMenu;
        MainMenuButton.Clicked += Deactivate;
    }

    protected override void OnDisabled()
    {
        CloseButton.Clicked -= MoveToMainMenu;
        MainMenuButton.Clicked -= Deactivate;
    }

    void MoveToMainMenu() => MainMenuButton.Click();

    void Deactivate() => Object.IsActive = false;
}
