using Code.Services.RemoteLoaderService;

namespace Code.UI.Windows;

/// <summary>The windows that belong to no single area of the game.</summary>
public static class WindowTemplates
{
    /// <summary>For the case that neither a level nor the home screen could be opened. Its only answer is to try again.</summary>
    public static readonly IWindowReference SceneLoadFailed = Reference(TroubleDialogs.SceneLoadFailed);

    public static IEnumerable<Template> All =>
        [
            TroubleDialogs.NoInternet,
            TroubleDialogs.NoStorage,
            TroubleDialogs.NoAds,
            TroubleDialogs.SomethingWrong,
            TroubleDialogs.ContentDataLoadFailed,
            TroubleDialogs.SceneLoadFailed,
            .. SaveDialogs.All,
            WinWindow.Plain,
            WinWindow.WithCoins,
            Fireworks.First,
            Fireworks.Later,
            SettingsWindow.Template,
            ProgressLockWindow.Template,
            ContentDownloadWindow.Template,
        ];

    /// <summary>Which of them is which window.</summary>
    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.NoInternetDialog, Reference(TroubleDialogs.NoInternet)),
            new(Window.NoStorageDialog, Reference(TroubleDialogs.NoStorage)),
            new(Window.NoAdsDialog, Reference(TroubleDialogs.NoAds)),
            new(Window.SomethingWrongDialog, Reference(TroubleDialogs.SomethingWrong)),
            new(Window.ContentDataLoadFailedDialog, Reference(TroubleDialogs.ContentDataLoadFailed)),
            new(Window.Settings, Reference(SettingsWindow.Template)),
            new(Window.ContentDownload, Reference(ContentDownloadWindow.Template)),
            new(Window.ProgressLockPopup, Reference(ProgressLockWindow.Template)),
            new(Window.Win, Reference(WinWindow.Plain)),
            new(Window.WinWithCoin, Reference(WinWindow.WithCoins)),
        ];

    static AddressablesWindowReference Reference(Template template) => new(new(template.Key));
}
