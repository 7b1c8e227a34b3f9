namespace Code.Services.Localization;

/// <summary>Shows a text of the game in a label, and again when the language changes.</summary>
public sealed class LocalizationPicker : Component
{
    ILocalization? _texts;
    Func<string?>? _words;

    public Label Text = null!;

    public string LocalizationId = "";

    /// <summary>Words that a part above it has already given it stay.</summary>
    public void Construct(ILocalization texts) => Follow(texts, _words ?? (() => texts.GetLocalizedString(LocalizationId)));

    /// <summary>Shows other words from now on.</summary>
    internal void Follow(ILocalization texts, Func<string?> words)
    {
        Leave();
        (_texts, _words) = (texts, words);
        if (IsLive)
            _texts.OnChangeLanguage += Show;
        Show();
    }

    protected override void OnEnabled()
    {
        if (_texts == null)
            return;
        _texts.OnChangeLanguage += Show;
        Show();
    }

    protected override void OnDisabled() => Leave();

    void Leave() => _texts?.OnChangeLanguage -= Show;

    /// <summary>A missing text leaves the label as it is.</summary>
    void Show()
    {
        if (_words!() is { Length: > 0 } words)
            Text.Text = words;
    }
}
