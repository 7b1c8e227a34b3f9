using System.Globalization;

namespace Code.UI.Passport;

/// <summary>Says how far and how long the player has travelled, and takes a new name.</summary>
public sealed class ProfileWindow(
    ProfileWindowFacade facade,
    IProfileNameEditor names,
    IProgress progress,
    ILocalization texts,
    ILocalizationCulture culture,
    Prefs prefs
) : IInitializable, IDisposable
{
    public void Initialize()
    {
        facade.ChangeName.Text = names.GetName();
        texts.Write(facade.LevelCount, "ui_places_visited", progress.GetIter());
        texts.Write(facade.Since, Path.Localization.PassportSince, prefs.GetFirstDay().ToWords(culture.GetCulture()));
        facade.ChangeName.Ended += names.SetName;
        facade.Claim.Clicked += Close;
    }

    public void Dispose()
    {
        facade.ChangeName.Ended -= names.SetName;
        facade.Claim.Clicked -= Close;
    }

    void Close() => facade.PopUp.Close();
}
