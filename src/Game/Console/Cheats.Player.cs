using System.Globalization;

namespace Code.Utility;

/// <summary>What the player has, and what is saved.</summary>
partial class Cheats
{
    [Command("disable ad", Closes = true)]
    public void DisableAd() => Get<Prefs>().SetAdActive(false);

    [Command("enable ad", Closes = true)]
    public void EnableAd() => Get<Prefs>().SetAdActive(true);

    [Command("add hints", "consumables", "add hints")]
    public void AddHints(HintType hintType, int count) => Get<IConsumables>().AddHints(hintType, count, HintPrice.Free);

    [Command("Get PL Language", "Language")]
    public void GetPLLanguage()
    {
        var language = PelloqManager.Instance.Texts.CurrentLanguage;
        Log.Info($"language = {language} || full = {CultureInfo.GetCultureInfo(language.ToCode()).EnglishName}");
    }

    [Command("Remove Prefs Key", "Prefs")]
    public void RemoveKeyFromPrefs(string key) => App.Current.Store.Delete(key);

    [Command("Edit Prefs Key", "Prefs")]
    public void RemoveKeyFromPrefs(string key, string value) => App.Current.Store.Set(key, value);
}
