namespace Code.UI.Element;

/// <summary>Something that is locked, and says so at a press.</summary>
public sealed class LockBanner : Component
{
    InfoBanner _info = null!;

    public Button Button = null!;

    /// <summary>What it says.</summary>
    public string Text = "";

    public void Construct(InfoBanner infoBanner) => _info = infoBanner;

    protected override void OnEnabled() => Button.Clicked += ToggleLabel;

    protected override void OnDisabled() => Button.Clicked -= ToggleLabel;

    void ToggleLabel() => _info.ToggleLabel(Text);
}
