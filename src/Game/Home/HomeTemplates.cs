using Code.Modes;
using Code.UI.Element;
using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>What the home screen is built of.</summary>
public static class HomeTemplates
{
    public static IEnumerable<Template> Of(GameModes modes) => [HomeScene.Template(modes), NavLockWindow.Template];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [new(Window.NavLockPopup, new(new(NavLockWindow.Template.Key)))];
}
