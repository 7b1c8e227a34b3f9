using Code.Logic;
using Mirvane.PelloqSDK;

namespace Code.Services.Localization;

/// <summary>Begins in the language that the player has chosen.</summary>
public sealed class SavedLanguage(Prefs prefs, ILocalizationEditor texts) : IInitializable
{
    public void Initialize()
    {
        if (prefs.HasLanguage())
            texts.ChangeLanguage((Language)prefs.GetLanguage());
    }
}
