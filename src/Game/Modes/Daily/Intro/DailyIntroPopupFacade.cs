namespace Code.Daily.Facades;

/// <summary>The window before a daily picture.</summary>
public sealed class DailyIntroPopupFacade : Component
{
    public PopUp PopUp = null!;

    public Label Description = null!,
        Time = null!,
        ItemCount = null!;

    public Image Item = null!;
    public Button StartButton = null!;
}
