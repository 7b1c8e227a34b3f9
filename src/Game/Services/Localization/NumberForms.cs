using System.Globalization;

namespace Code.Services.Localization;

/// <summary>Which form of a text a number needs: English has two, Ukrainian three, Japanese one.</summary>
static class NumberForms
{
    public static string Choose(string[] forms, int number, CultureInfo culture) =>
        forms[Math.Min(IndexOf(culture.TwoLetterISOLanguageName, Math.Abs(number)), forms.Length - 1)];

    static int IndexOf(string language, int number) =>
        language switch
        {
            "ja" or "ko" or "zh" => int.MaxValue,
            "fr" or "pt" => number < 2 ? 0 : 1,
            "ru" or "uk" => Slavic(number),
            _ => number == 1 ? 0 : 1,
        };

    /// <summary>1, 21, 31 ... but not 11; 2 to 4, 22 to 24 ... but not 12 to 14; all others.</summary>
    static int Slavic(int number) =>
        (number % 10, number % 100) switch
        {
            (_, > 10 and < 20) => 2,
            (1, _) => 0,
            (2 or 3 or 4, _) => 1,
            _ => 2,
        };
}
