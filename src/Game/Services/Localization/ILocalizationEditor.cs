namespace Code.Services.Localization;

public interface ILocalizationEditor
{
    /// <summary>All languages between which the player can choose.</summary>
    IReadOnlyList<Language> Languages { get; }

    Language CurrentLanguage { get; }

    /// <summary>Shows the game in another language; in English if this system has no letters for it.</summary>
    void ChangeLanguage(Language language);
}
