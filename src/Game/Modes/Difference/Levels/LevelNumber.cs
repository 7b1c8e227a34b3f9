using System.Globalization;
using Code.Services.Localization;

namespace Code.Difference;

/// <summary>Writes "Level 3" in the player's language. After a win the old number stays where it stands.</summary>
public sealed class LevelNumber(Label label, IDifferenceProgress progress, ILocalization texts) : IInitializable, IDisposable
{
    readonly int _number = progress.GetIter() + 1;

    public void Initialize()
    {
        texts.OnChangeLanguage += ChangeLanguage;
        ChangeLanguage();
    }

    public void Dispose() => texts.OnChangeLanguage -= ChangeLanguage;

    void ChangeLanguage() =>
        texts.Write(
            label,
            string.Create(CultureInfo.InvariantCulture, $"{texts.GetLocalizedString("challenge_level_label")} {_number}")
        );
}
