using System.Globalization;
using Code.UI.Look;

namespace Code.Services.Localization;

public static class LocalizationExtensions
{
    /// <summary>Shows a text with values in the places of {0} and so on. A missing text leaves the label as it is.</summary>
    public static void Write(this ILocalization texts, Label label, string id, params object?[] values)
    {
        if (texts.GetLocalizedString(id) is { } text)
            texts.Write(label, string.Format(CultureInfo.InvariantCulture, text, values));
    }

    /// <summary>Shows words that are in the player's language already.</summary>
    public static void Write(this ILocalization texts, Label label, string words)
    {
        if (label.Font is RoleFont font)
            label.Font = font with { Language = texts.FontLanguage };
        label.Text = words;
    }
}
