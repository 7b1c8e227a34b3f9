using System.Globalization;

namespace Code.Services.Localization;

/// <summary>The texts of the game in the player's language.</summary>
public interface ILocalization
{
    event Action? OnChangeLanguage;

    /// <summary>How the player's language writes numbers and dates.</summary>
    CultureInfo Culture => CultureInfo.InvariantCulture;

    /// <summary>The text of this id as it was written down, or nothing if there is none.</summary>
    string? GetLocalizedString(string id);
}
