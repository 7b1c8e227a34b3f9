using Code.UI.Element;
using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>What the home screen is built of.</summary>
public static class HomeTemplates
{
    public static IEnumerable<Template> All => [HomeScene.Template, HomePhotoTab.Template, NavLockBarFacade.Template];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [Entry(Window.HomePhotoTab, HomePhotoTab.Template), Entry(Window.NavLockPopup, NavLockBarFacade.Template)];

    static WindowsLibrary.Entry Entry(Window window, Template template) => new(window, new(new(template.Key)));
}
