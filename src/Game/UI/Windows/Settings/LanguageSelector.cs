namespace Code.UI.Windows;

/// <summary>Shows the game in the next or the previous language, and remembers it.</summary>
public sealed class LanguageSelector(LanguageSelectorFacade facade, ILocalizationEditor texts, Prefs prefs) : IInitializable
{
    readonly Language[] _languages = [.. texts.Languages];

    public void Initialize()
    {
        facade.PrevLanguageButton.Clicked += () => Go(-1);
        facade.NextLanguageButton.Clicked += () => Go(1);
        facade.SetFlag(texts.CurrentLanguage);
    }

    void Go(int step)
    {
        int count = _languages.Length,
            next = (Math.Max(0, Array.IndexOf(_languages, texts.CurrentLanguage)) + step + count) % count;
        prefs.SetLanguage((int)_languages[next]);
        texts.ChangeLanguage(_languages[next]);
        facade.SetFlag(texts.CurrentLanguage);
    }
}
