namespace Code.Services.Advertising;

/// <summary>The windows of breaks and of the quiet time between them.</summary>
public static class BreakTemplates
{
    public static IEnumerable<Template> All => Entries.Select(static window => window.Template);

    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.CollectItemsDialog, CollectItemsWindow.Template),
            new(Window.AdBreak, BreathWindow.Template),
            new(Window.Stamina, QuietTimeWindow.Template),
            new(Window.StaminaAbout, QuietHelpWindows.Breaks),
            new(Window.StaminaLevel, QuietHelpWindows.Steps),
        ];
}
