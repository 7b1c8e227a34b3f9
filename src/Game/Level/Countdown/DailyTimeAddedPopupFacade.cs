namespace Code.Daily.Facades;

/// <summary>The window that confirms more time.</summary>
public sealed class DailyTimeAddedPopupFacade : Component
{
    public PopUp PopUp = null!;
    public Label TimeLabel = null!;
    public Button ContinueButton = null!;
}
