namespace Code.Difference;

/// <summary>The buttons above the pictures, and the number of the level between them.</summary>
public sealed class DifferenceHeaderView : Component
{
    public Button ReturnButton = null!,
        SettingsButton = null!;

    public Label Title = null!;

    public event Action? OnReturnClicked,
        OnSettingsClicked;

    protected override void OnEnabled()
    {
        ReturnButton.Clicked += Return;
        SettingsButton.Clicked += OpenSettings;
    }

    protected override void OnDisabled()
    {
        ReturnButton.Clicked -= Return;
        SettingsButton.Clicked -= OpenSettings;
    }

    void Return() => OnReturnClicked?.Invoke();

    void OpenSettings() => OnSettingsClicked?.Invoke();
}
