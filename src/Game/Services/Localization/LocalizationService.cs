using System.Globalization;

namespace Code.Services.Localization;

/// <summary>The publisher's texts, in the language that the player has chosen.</summary>
public sealed class LocalizationService : ILocalization, ILocalizationEditor, ILocalizationCulture
{
    public event Action? OnChangeLanguage;

    /// <summary>English is British here: in its flag, its dates and the first day of the week.</summary>
    public CultureInfo Culture =>
        CultureInfo.GetCultureInfo(Texts.CurrentLanguage == Language.English ? "en-GB" : Texts.CurrentLanguage.ToCode());

    public IReadOnlyList<Language> Languages => [.. Texts.Languages];

    public Language CurrentLanguage => Texts.CurrentLanguage;

    static PelloqTexts Texts => PelloqManager.Instance.Texts;

    public string? GetLocalizedString(string id) => Texts.HasText(id) ? Texts.GetText(id).Replace("\\n", "\n") : null;

    public CultureInfo GetCulture() => Culture;

    public void ChangeLanguage(Language language)
    {
        Texts.CurrentLanguage = language;
        FirstLetters.Prepare(Texts).Forget();
        OnChangeLanguage?.Invoke();
    }
}
