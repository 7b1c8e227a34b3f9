namespace Code.Tutorial;

/// <summary>With what the guide helps at home.</summary>
static class HomeGuideTemplates
{
    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.TutorialPlay, PointerTemplates.Play),
            new(Window.TutorialDailyFirst, PointerTemplates.DailyTab),
            new(Window.TutorialDailySecond, PointerTemplates.DailyPlay),
            new(Window.ProfileHighlight, PointerTemplates.Profile),
            new(Window.DoubleIntro, ModeIntroTemplates.Double),
            new(Window.BWIntro, ModeIntroTemplates.Grey),
            new(Window.ModeIntroView, ModeIntroTemplates.View),
        ];
}
