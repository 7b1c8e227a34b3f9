namespace Code.Daily.Facades;

/// <summary>The window of a time-out.</summary>
public class DailyTimeoutPopupFacade : Component
{
    public PopUp PopUp = null!;
    public Label TimeLabel = null!;

    public Button AddTimeButton = null!,
        CloseButton = null!;
}
