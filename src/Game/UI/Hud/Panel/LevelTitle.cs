using Code.Core;
using Code.Services.Localization;

namespace Code.UI;

/// <summary>Writes the name of the level, in the player's language.</summary>
public sealed class LevelTitle(Label label, IGameConfig config, ILocalization texts) : IInitializable, IDisposable
{
    public void Initialize()
    {
        texts.OnChangeLanguage += Show;
        Show();
    }

    public void Dispose() => texts.OnChangeLanguage -= Show;

    void Show() => texts.Write(label, config.GetName());
}
