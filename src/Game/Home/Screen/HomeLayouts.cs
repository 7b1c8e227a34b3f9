namespace Code.Airplane;

/// <summary>The layouts that the home tab can have. The configuration chooses one of them.</summary>
public static class HomeLayouts
{
    public static IReadOnlyList<WindowsLibrary.Entry> Windows { get; } =
    [
        new(Window.HomePhotoTab, HomePhotoTab.Template),
        new(Window.HomeTab, HomeTab.Template),
        new(Window.CardTab, CardTab.Template),
    ];

    public static Window Chosen =>
        AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.HomeWindowType) switch
        {
            Path.RemoteConfig.HomeWindowType.NewScrollOldLogic => Window.HomePhotoTab,
            Path.RemoteConfig.HomeWindowType.NewScrollNewLogic => Window.CardTab,
            _ => Window.HomeTab,
        };
}
