using System.Globalization;

namespace Code.Services.Localization;

/// <summary>In which language the game begins.</summary>
public static class FirstLanguage
{
    /// <summary>The one that the player has chosen; else the first of the system's that the game speaks; else English.</summary>
    public static Language Find(Prefs prefs, Computer computer, IEnumerable<Language> spoken)
    {
        var all = spoken.ToArray();
        var chosen = (Language)prefs.GetLanguage();
        return prefs.HasLanguage() && all.Contains(chosen)
            ? chosen
            : computer
                .Languages.SelectMany(code => all.Where(language => language.ToCode() == code))
                .FirstOrDefault(Language.English);
    }
}
