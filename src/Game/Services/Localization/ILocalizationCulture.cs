using System.Globalization;

namespace Code.Services.Localization;

public interface ILocalizationCulture
{
    /// <summary>How dates and numbers are written in the player's language.</summary>
    CultureInfo GetCulture();
}
