namespace Code.UI.Windows;

/// <summary>The settings window.</summary>
public sealed class SettingUI : Component
{
    public PopUp PopUp = null!;

    public Toggle Sound = null!;
    public Toggle Music = null!;
    public Toggle Vibro = null!;
    public Toggle FullScreen = null!;

    /// <summary>Makes things larger, if the configuration offers that.</summary>
    public Toggle? BigScale;

    /// <summary>None as long as there is only one language.</summary>
    public LanguageSelectorFacade? Language;

    /// <summary>These two open pages in the browser.</summary>
    public Button Support = null!;
    public Button PrivacyPolicy = null!;

    /// <summary>The last line: the version, or where a page is that no browser shows.</summary>
    public Label Note = null!;

    ILocalization _texts = null!;

    public void Construct(ILocalization texts) => _texts = texts;

    protected override void OnCreated()
    {
        var pages = PelloqManager.Instance.Pages;
        PopUp.Window.Close!.Clicked += () => PopUp.Close();
        Support.Clicked += () => ShowAsync(pages.Support).Forget();
        PrivacyPolicy.Clicked += () => ShowAsync(pages.PrivacyPolicy).Forget();
    }

    /// <summary>A key can switch it as well.</summary>
    protected override void OnEnabled() => App.Current.Computer.FullScreenChanged += Follow;

    protected override void OnDisabled() => App.Current.Computer.FullScreenChanged -= Follow;

    void Follow() => FullScreen.IsOn = App.Current.Computer.IsFullScreen;

    async Task ShowAsync(string page)
    {
        if (!await App.Current.Computer.Open(page) && this.Exists())
            _texts.Write(Note, "ui_no_browser", page);
    }
}
