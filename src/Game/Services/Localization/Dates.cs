using System.Globalization;
using System.Text.RegularExpressions;

namespace Code.Services.Localization;

public static partial class Dates
{
    /// <summary>Day, month and year, the month as a word: numbers alone are read in different ways.</summary>
    public static string ToWords(this DateOnly date, CultureInfo culture) =>
        date.ToString(Weekday().Replace(culture.DateTimeFormat.LongDatePattern, "").Trim(), culture);

    [GeneratedRegex(@"\(?dddd\)?[,،、]?\s*")]
    private static partial Regex Weekday();
}
