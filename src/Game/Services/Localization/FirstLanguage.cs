using System.Globalization;

namespace Code.Services.Localization;

/// <summary>In which language the game begins.</summary>
public static class FirstLanguage
{
    /// <summary>The one that the player has chosen; else the first of the system's that the game speaks; else English.</summary>
    public static Language Find(Prefs prefs, Computer computer, IEnumerable<Language> spoken)
    {
        var chosen = (Language)prefs.GetLanguage();
        // Some languages have several numbers, as all kinds of Chinese do.
        string[] codes = Enum.IsDefined(chosen) ? [chosen.ToCode(), .. computer.Languages] : [.. computer.Languages];
        return codes.SelectMany(code => spoken.Where(language => language.ToCode() == code)).FirstOrDefault(Language.English);
    }
}
