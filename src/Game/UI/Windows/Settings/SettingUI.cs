using Mirvane.PelloqSDK;

namespace Code.UI.Windows;

/// <summary>The settings window.</summary>
public sealed class SettingUI : Component
{
    public PopUp PopUp = null!;

    public Toggle Sound = null!;
    public Toggle Music = null!;
    public Toggle Vibro = null!;

    /// <summary>These two open pages in the browser.</summary>
    public Button Support = null!;
    public Button PrivacyPolicy = null!;

    protected override void OnCreated()
    {
        var pages = PelloqManager.Instance.Pages;
        PopUp.Window.Close!.Clicked += () => PopUp.Close();
        Support.Clicked += pages.OpenSupport;
        PrivacyPolicy.Clicked += () => App.Current.Computer.Open(pages.PrivacyPolicy);
    }
}
