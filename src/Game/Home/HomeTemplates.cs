using Code.Modes;
using Code.Tutorial;
using Code.UI.DailyReward;
using Code.UI.Element;
using Code.UI.ModeChoose;
using Code.UI.Passport;
using Code.UI.Spin;
using Code.UI.Windows;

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
