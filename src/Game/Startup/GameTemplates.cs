using Code.Airplane;

namespace Code.Bootstrap;

/// <summary>All templates that game code asks for by key.</summary>
public static class GameTemplates
{
    public static IEnumerable<Template> Of(GameModes modes) =>
        [
            .. WindowTemplates.All,
            .. HomeTemplates.Of(modes),
            .. HudTemplates.All,
            .. BreakTemplates.All,
            .. ShopTemplates.All,
            .. modes.All.SelectMany(mode => mode.AllTemplates),
        ];

    /// <summary>Those of them that are windows with a number.</summary>
    public static IEnumerable<WindowsLibrary.Entry> Windows(GameModes modes) =>
        [
            .. WindowTemplates.Entries,
            .. HomeTemplates.WindowEntries,
            .. HudTemplates.WindowEntries,
            .. BreakTemplates.Entries,
            .. ShopTemplates.Entries,
            .. modes.All.SelectMany(mode => mode.Windows),
        ];
}
