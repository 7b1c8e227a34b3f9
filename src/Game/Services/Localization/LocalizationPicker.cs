using Code.UI.Look;

namespace Code.Services.Localization;

/// <summary>Shows a text of the game in a label, and again when the language changes.</summary>
public sealed class LocalizationPicker : Component
{
    ILocalization? _texts;

    public Label Text = null!;

    public string LocalizationId = "";

    public void Construct(ILocalization texts)
    {
        _texts = texts;
        _texts.OnChangeLanguage += ChangeLanguage;
        ChangeLanguage();
    }

    protected override void OnDestroyed()
    {
        if (_texts != null)
            _texts.OnChangeLanguage -= ChangeLanguage;
    }

    /// <summary>A missing text leaves the label as it is.</summary>
    void ChangeLanguage()
    {
        if (Text.Font is RoleFont font)
            Text.Font = font with { Language = _texts!.FontLanguage };
        if (_texts!.GetLocalizedString(LocalizationId) is { Length: > 0 } text)
            Text.Text = text;
    }
}
