namespace Code.UI.Windows;

/// <summary>Where a win window shows coins: those that the player has, and those that the win brings.</summary>
public sealed class WinWithCoinFacade : Component
{
    /// <summary>How the win's coins are written.</summary>
    public string WidgetCoinFormat = "+{0}";

    public Label HeaderCoinCountText = null!;
    public Label WidgetCoinCountText = null!;
    public Image HeaderCoinsImage = null!;
    public Image WidgetCoinsImage = null!;
    public SceneObject HeaderCoinsRoot = null!;
    public SceneObject WidgetCoinsRoot = null!;
}
