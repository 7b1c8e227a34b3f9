namespace Code.Services.Localization;

/// <summary>The texts of the game in the player's language.</summary>
public interface ILocalization
{
    event Action? OnChangeLanguage;

    /// <summary>What fonts must know: "ja" and "zh" write the same character differently. Empty where our own letters do.</summary>
    string FontLanguage => "";

    /// <summary>The text of this id, or nothing if there is none.</summary>
    string? GetLocalizedString(string id);
}
