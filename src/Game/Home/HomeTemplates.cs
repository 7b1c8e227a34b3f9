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
        [
            HomeScene.Template(modes),
            NavLockWindow.Template,
            ReviewDialog.Template,
            DailyRewardTemplate.Template,
            SpinTemplates.Wheel,
            SpinTemplates.Prize,
            PassportWindow.Template,
            ModeChooseTemplate.Template,
            .. HomeGuideTemplates.All,
        ];

    public static IEnumerable<WindowsLibrary.Entry> WindowEntries =>
        [
            new(Window.NavLockPopup, new(new(NavLockWindow.Template.Key))),
            new(Window.DailyReward, new(new(DailyRewardTemplate.Template.Key))),
            new(Window.Spin, new(new(SpinTemplates.Wheel.Key))),
            new(Window.Passport, new(new(PassportWindow.Template.Key))),
            new(Window.ModeChoose, new(new(ModeChooseTemplate.Template.Key))),
            new(Window.SpinRewardGiver, new(new(SpinTemplates.Prize.Key))),
            .. HomeGuideTemplates.WindowEntries,
        ];
}
