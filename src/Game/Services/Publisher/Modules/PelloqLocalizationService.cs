using System.Globalization;

namespace Mirvane.Modules.PelloqSDK;

/// <summary>The publisher's texts in the language of any culture.</summary>
public sealed class PelloqLocalizationService : ILocalizationService
{
    static PelloqTexts Texts => PelloqManager.Instance.Texts;

    public bool TryGetValue(CultureInfo culture, string id, bool isBold, out string? value, out Font? font)
    {
        Texts.CurrentLanguage = culture.ToLanguage();
        value = Texts.HasText(id) ? Texts.GetText(id).Replace("\\n", "\n") : null;
        font = value == null ? null : new RoleFont(isBold ? Art.Role.Bold : Art.Role.Regular);
        return !string.IsNullOrEmpty(value);
    }
}
