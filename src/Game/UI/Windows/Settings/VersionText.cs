using Code.Services.Localization;

namespace Code.UI.Windows;

/// <summary>Says which version of the game runs: the first thing that support asks for.</summary>
public sealed class VersionText : Component
{
    public Label Label = null!;

    ILocalization _texts = null!;

    protected override void OnDestroyed() => _texts?.OnChangeLanguage -= Show;

    void Construct(ILocalization texts)
    {
        _texts = texts;
        _texts.OnChangeLanguage += Show;
        Show();
    }

    void Show() => _texts.Write(Label, "ui_version", Computer.Version);
}
