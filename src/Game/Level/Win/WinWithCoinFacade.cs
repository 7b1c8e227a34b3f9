namespace Code.UI.Windows;

/// <summary>Where a win window shows coins: those that the player has, and those that the win brings.</summary>
public sealed class WinWithCoinFacade : Component
{
    /// <summary>How the win's coins are written.</summary>
    public string WidgetCoinFormat { get; set; } = "+{0}";

    public Label HeaderCoinCountText { get; set; } = null!;
    public Label WidgetCoinCountText { get; set; } = null!;
    public Image HeaderCoinsImage { get; set; } = null!;
    public Image WidgetCoinsImage { get; set; } = null!;
    public SceneObject HeaderCoinsRoot { get; set; } = null!;
    public SceneObject WidgetCoinsRoot { get; set; } = null!;
}
