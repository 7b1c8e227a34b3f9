using Mirvane.PelloqSDK;

namespace Code.UI.Windows;

/// <summary>The settings window.</summary>
public sealed class SettingUI : Component
{
    public PopUp PopUp { get; set; } = null!;

    public Toggle Sound { get; set; } = null!;
    public Toggle Music { get; set; } = null!;
    public Toggle Vibro { get; set; } = null!;

    /// <summary>These two open pages in the browser.</summary>
    public Button Support { get; set; } = null!;
    public Button PrivacyPolicy { get; set; } = null!;

    protected override void OnCreated()
    {
        var pages = PelloqManager.Instance.Pages;
        PopUp.Window.Close!.Clicked += () => PopUp.Close();
        Support.Clicked += pages.OpenSupport;
        PrivacyPolicy.Clicked += () => App.Current.Computer.Open(pages.PrivacyPolicy);
    }
}
