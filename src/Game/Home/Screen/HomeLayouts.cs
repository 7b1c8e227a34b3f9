using Code.Data;
using Code.UI.Windows;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Airplane;

/// <summary>The layouts that the home tab can have. The configuration chooses one of them.</summary>
public static class HomeLayouts
{
    static readonly (Window Window, Template Template)[] All =
    [
        (Window.HomePhotoTab, HomePhotoTab.Template),
        (Window.HomeTab, HomeTab.Template),
        (Window.CardTab, CardTab.Template),
    ];

    public static IReadOnlyList<Template> Templates { get; } = [.. All.Select(layout => layout.Template), Card.Template];

    public static IReadOnlyList<WindowsLibrary.Entry> Windows { get; } =
    [.. All.Select(layout => new WindowsLibrary.Entry(layout.Window, new(new(layout.Template.Key))))];

    public static Window Chosen =>
        AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.HomeWindowType) switch
        {
            Path.RemoteConfig.HomeWindowType.NewScrollOldLogic => Window.HomePhotoTab,
            Path.RemoteConfig.HomeWindowType.NewScrollNewLogic => Window.CardTab,
            _ => Window.HomeTab,
        };
}
