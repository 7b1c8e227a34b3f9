using Code.UI.Windows;

namespace Code.Tutorial;

/// <summary>With what the guide helps at home.</summary>
static class HomeGuideTemplates
{
    public static IEnumerable<Template> All =>
        [
            PointerTemplates.Play,
            PointerTemplates.DailyTab,
            PointerTemplates.DailyPlay,
            PointerTemplates.Profile,
            ModeIntroTemplates.Double,
            ModeIntroTemplates.Grey,
            ModeIntroTemplates.View,
        ];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.TutorialPlay, new(new(PointerTemplates.Play.Key))),
            new(Window.TutorialDailyFirst, new(new(PointerTemplates.DailyTab.Key))),
            new(Window.TutorialDailySecond, new(new(PointerTemplates.DailyPlay.Key))),
            new(Window.ProfileHighlight, new(new(PointerTemplates.Profile.Key))),
            new(Window.DoubleIntro, new(new(ModeIntroTemplates.Double.Key))),
            new(Window.BWIntro, new(new(ModeIntroTemplates.Grey.Key))),
            new(Window.ModeIntroView, new(new(ModeIntroTemplates.View.Key))),
        ];
}
