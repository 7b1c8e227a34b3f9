namespace Code.Services.Advertising;

/// <summary>The parts of the window for quiet time.</summary>
public sealed class StaminaFacade : Component
{
    public PopUp PopUp = null!;

    /// <summary>How much is left.</summary>
    public BarLook Progress = null!;

    /// <summary>The two that open help.</summary>
    public Button AboutStamina = null!,
        StaminaLevel = null!;

    public Button Close = null!,
        LevelUp = null!;

    /// <summary>How many clips are left.</summary>
    public Label CountLabel = null!;

    /// <summary>The steps, and the marker that lies on one of them.</summary>
    public IReadOnlyList<StaminaUpperElement> UpperElements = [];

    public StaminaUpperElement ActiveElement = null!;
}
