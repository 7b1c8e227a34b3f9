namespace Code.UI.Windows;

/// <summary>The windows that belong to no single area of the game.</summary>
public static class WindowTemplates
{
    /// <summary>For the case that neither a level nor the home screen could be opened. Its only answer is to try again.</summary>
    public static readonly IWindowReference SceneLoadFailed = new AddressablesWindowReference(
        new(TroubleDialogs.SceneLoadFailed.Key)
    );

    public static IEnumerable<Template> All =>
        [
            .. Entries.Select(static window => window.Template),
            TroubleDialogs.SceneLoadFailed,
            .. SaveDialogs.All,
            Fireworks.First,
            Fireworks.Later,
        ];

    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.NoInternetDialog, TroubleDialogs.NoInternet),
            new(Window.NoStorageDialog, TroubleDialogs.NoStorage),
            new(Window.NoAdsDialog, TroubleDialogs.NoAds),
            new(Window.SomethingWrongDialog, TroubleDialogs.SomethingWrong),
            new(Window.ContentDataLoadFailedDialog, TroubleDialogs.ContentDataLoadFailed),
            new(Window.LeaveLevel, LeaveDialog.Template),
            new(Window.Settings, SettingsWindow.Template),
            new(Window.ContentDownload, ContentDownloadWindow.Template),
            new(Window.ProgressLockPopup, ProgressLockWindow.Template),
            new(Window.Win, WinWindow.Plain),
            new(Window.WinWithCoin, WinWindow.WithCoins),
        ];
}
