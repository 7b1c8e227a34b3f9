namespace Code.UI.Windows;

/// <summary>A window with two answers, or only one.</summary>
public sealed class DialogFacade : Component
{
    public PopUp PopUp = null!;

    public Button? Close,
        Accept;
}
