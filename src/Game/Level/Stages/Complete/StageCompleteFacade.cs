namespace Code.UI.StageComplete;

/// <summary>The window between two stages, with the coins that the player has and those that the stage brings.</summary>
public sealed class StageCompleteFacade : Component
{
    /// <summary>Raised when the coins may fly without being asked.</summary>
    public event Action? OnCoinCollected;

    public PopUp PopUp = null!;

    public SceneObject HeaderCoinContainer = null!,
        WidgetCoinContainer = null!;

    /// <summary>What the window says instead of coins, where there are none.</summary>
    public SceneObject ButtonDescriptionContainer = null!;

    public Label TotalCoin = null!,
        AddCoin = null!;

    public string AddCoinFormat = "+{0}";

    /// <summary>Where the coins start, and where they land.</summary>
    public Image WidgetCoin = null!,
        HeaderCoin = null!;

    public Button Continue = null!;

    public void CoinCollect() => OnCoinCollected?.Invoke();
}
