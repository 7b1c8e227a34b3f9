using System.Globalization;

namespace Mirvane.PelloqSDK;

/// <summary>The languages of the game, with the numbers under which settings remember them.</summary>
public enum Language
{
    Chinese = 6,
    English = 10,
    French = 14,
    German = 15,
    Italian = 21,
    Japanese = 22,
    Korean = 23,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,
    Ukrainian = 38,
    ChineseSimplified = 40,
    ChineseTraditional = 41,
}

public static class LanguageExtensions
{
    /// <summary>The two letters of a language; its texts are filed under them.</summary>
    public static string ToCode(this Language language) =>
        language switch
        {
            Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional => "zh",
            Language.French => "fr",
            Language.German => "de",
            Language.Italian => "it",
            Language.Japanese => "ja",
            Language.Korean => "ko",
            Language.Portuguese => "pt",
            Language.Russian => "ru",
            Language.Spanish => "es",
            Language.Ukrainian => "uk",
            _ => "en",
        };

    /// <summary>What a language calls itself.</summary>
    public static string GetOwnName(this Language language) =>
        language switch
        {
            Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional => "简体中文",
            Language.French => "Français",
            Language.German => "Deutsch",
            Language.Italian => "Italiano",
            Language.Japanese => "日本語",
            Language.Korean => "한국어",
            Language.Portuguese => "Português",
            Language.Russian => "Русский",
            Language.Spanish => "Español",
            Language.Ukrainian => "Українська",
            _ => "English",
        };

    /// <summary>The language of a culture; English for all that the game does not speak.</summary>
    public static Language ToLanguage(this CultureInfo culture) =>
        Enum.GetValues<Language>()
            .FirstOrDefault(language => language.ToCode() == culture.TwoLetterISOLanguageName, Language.English);
}
