using Code.Tutorial;
using Code.UI.ModeChoose;

namespace Code.Airplane;

/// <summary>What the home screen is built of.</summary>
public static class HomeTemplates
{
    public static IEnumerable<Template> Of(GameModes modes) =>
        [HomeScene.Template(modes), ReviewDialog.Template, .. WindowEntries.Select(static window => window.Template)];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.NavLockPopup, NavLockWindow.Template),
            new(Window.DailyReward, DailyRewardTemplate.Template),
            new(Window.Spin, SpinTemplates.Wheel),
            new(Window.Passport, PassportWindow.Template),
            new(Window.ModeChoose, ModeChooseTemplate.Template),
            new(Window.SpinRewardGiver, SpinTemplates.Prize),
            .. HomeGuideTemplates.WindowEntries,
        ];
}
