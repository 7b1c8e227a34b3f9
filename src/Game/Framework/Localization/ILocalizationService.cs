using System.Globalization;

namespace Mirvane.Foundation.Localization;

/// <summary>Texts in the language of a culture, with the font to write them in.</summary>
public interface ILocalizationService
{
    bool TryGetValue(CultureInfo culture, string id, bool isBold, out string? value, out Font? font);
}
