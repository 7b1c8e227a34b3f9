using Code.UI.Windows;

namespace Code.Services.Advertising;

/// <summary>The windows of breaks and of the quiet time between them.</summary>
public static class BreakTemplates
{
    public static IEnumerable<Template> All =>
        [
            CollectItemsWindow.Template,
            BreathWindow.Template,
            QuietTimeWindow.Template,
            QuietHelpWindows.Breaks,
            QuietHelpWindows.Steps,
        ];

    /// <summary>Which of them is which window.</summary>
    public static IEnumerable<WindowsLibrary.Entry> Entries =>
        [
            new(Window.CollectItemsDialog, new(new(CollectItemsWindow.Template.Key))),
            new(Window.AdBreak, new(new(BreathWindow.Template.Key))),
            new(Window.Stamina, new(new(QuietTimeWindow.Template.Key))),
            new(Window.StaminaAbout, new(new(QuietHelpWindows.Breaks.Key))),
            new(Window.StaminaLevel, new(new(QuietHelpWindows.Steps.Key))),
        ];
}
