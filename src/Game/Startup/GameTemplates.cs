using Code.Airplane;
using Code.Installer;
using Code.Shop;
using Code.UI;
using Code.UI.Windows;

namespace Code.Bootstrap;

/// <summary>All templates that game code asks for by key.</summary>
public static class GameTemplates
{
    public static IEnumerable<Template> All =>
        [.. WindowTemplates.All, .. HomeTemplates.All, .. LevelTemplates.All, .. HudTemplates.All, .. ShopTemplates.All];

    /// <summary>Which of them is which window.</summary>
    public static IEnumerable<WindowsLibrary.Entry> Windows =>
        [.. WindowTemplates.Entries, .. HomeTemplates.WindowEntries, .. HudTemplates.WindowEntries, .. ShopTemplates.Entries];
}
