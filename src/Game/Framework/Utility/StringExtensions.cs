using System.Globalization;
using System.Text;

namespace Code.Utility;

public static class StringExtensions
{
    public static string SelfIfNotEmptyOrElse(this string? text, string fallback) => string.IsNullOrEmpty(text) ? fallback : text;

    /// <summary>
    /// From a name in code to one for statistics: "NoConnection" becomes "no_connection". The last letter never starts a word, so
    /// "Level2" stays "level2".
    /// </summary>
    public static string ToSnakeCase(this string text)
    {
        var result = new StringBuilder();
        bool isInsideWord = false;
        foreach (char letter in text.AsSpan(0, text.Length - 1))
        {
            bool startsWord = char.IsUpper(letter) || char.IsDigit(letter);
            if (startsWord && isInsideWord)
                result.Append('_');
            result.Append(letter is '-' or ' ' ? '_' : char.ToLowerInvariant(letter));
            isInsideWord = !startsWord && letter is not ('-' or ' ' or '_');
        }
        return result.Append(char.ToLowerInvariant(text[^1])).ToString();
    }

    /// <summary>The seed that belongs to a text. Saved levels rely on it: it must never change.</summary>
    public static int ToSeed(this string text)
    {
        int seed = 0;
        foreach (char unit in text)
            seed = unchecked(seed * 31 + unit);
        return seed;
    }

    /// <summary>Capitalises every word that follows a blank, so the first one only if the text begins with a blank.</summary>
    public static string ToTitleCase(this string text, CultureInfo culture)
    {
        var result = new StringBuilder(text);
        for (int i = 1; i < text.Length; i++)
            if (text[i - 1] == ' ' && char.IsLower(text[i]))
                result[i] = char.ToUpper(text[i], culture);
        return result.ToString();
    }
}
