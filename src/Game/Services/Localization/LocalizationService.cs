using System.Globalization;
using Mirvane.PelloqSDK;

namespace Code.Services.Localization;

/// <summary>The publisher's texts, in the language that the player has chosen.</summary>
public sealed class LocalizationService : ILocalization, ILocalizationEditor, ILocalizationCulture
{
    public event Action? OnChangeLanguage;

    public string FontLanguage => SampleOf(Texts.CurrentLanguage) == "" ? "" : Texts.CurrentLanguage.ToCode();

    public IReadOnlyList<Language> Languages => Known;

    public Language CurrentLanguage => Texts.CurrentLanguage;

    /// <summary>The languages in which there are texts, and letters on this system.</summary>
    public static IReadOnlyList<Language> Known => [.. Texts.Languages.Where(CanWrite)];

    static PelloqTexts Texts => PelloqManager.Instance.Texts;

    public string? GetLocalizedString(string id) => Texts.HasText(id) ? Texts.GetText(id).Replace("\\n", "\n") : null;

    public CultureInfo GetCulture() => CultureInfo.GetCultureInfo(Texts.CurrentLanguage.ToCode());

    public void ChangeLanguage(Language language)
    {
        Texts.CurrentLanguage = CanWrite(language) ? language : Language.English;
        OnChangeLanguage?.Invoke();
    }

    static bool CanWrite(Language language) => Art.Text.CanWrite(SampleOf(language), language.ToCode());

    /// <summary>Letters that tell whether a system can write a language that our own letters cannot.</summary>
    static string SampleOf(Language language) =>
        language switch
        {
            Language.Japanese => "サポートアイテムの拡大縮小効",
            Language.Korean => "튜토리얼부터완료해주",
            Language.Chinese or Language.ChineseSimplified or Language.ChineseTraditional => "请先完成游戏教程",
            _ => "",
        };
}
