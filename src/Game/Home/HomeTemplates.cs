using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>What the home screen is built of.</summary>
public static class HomeTemplates
{
    public static IEnumerable<Template> All => [HomePhotoTab.Template];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [new(Window.HomePhotoTab, new(new(HomePhotoTab.Template.Key)))];
}
