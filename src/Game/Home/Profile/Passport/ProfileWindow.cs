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
        facade.Claim.Clicked += Finish;
    }

    public void Dispose()
    {
        facade.ChangeName.Ended -= names.SetName;
        facade.Claim.Clicked -= Finish;
    }

    /// <summary>Nobody is without a name: who has taken theirs away is asked for one.</summary>
    void Finish()
    {
        if (string.IsNullOrWhiteSpace(facade.ChangeName.Text))
            facade.ChangeName.Edit();
        else
            facade.PopUp.Close();
    }
}
