using Roamly.Illustration;

namespace Roamly.Studio;

/// <summary>The screens of the modes, rewards, services and first steps, upright and wide.</summary>
static class MoreScreens
{
    public static readonly (string Name, Action<Board> Draw)[] All =
    [
        ("60-daily-level", ClockScreens.Daily),
        ("61-daily-last-seconds", ClockScreens.DailyLast),
        ("62-daily-intro", ClockWindows.DailyIntro),
        ("63-time-is-up", ClockWindows.DailyTimeUp),
        ("64-time-is-up-timer", ClockWindows.DailyTimeUpTimer),
        ("65-time-added", ClockWindows.TimeAdded),
        ("66-daily-six-weeks", ClockTabs.SixWeeks),
        ("67-challenge-level", ClockScreens.Challenge),
        ("68-challenge-intro", ClockWindows.ChallengeIntro),
        ("69-challenge-intro-easy", ClockWindows.ChallengeIntroEasy),
        ("70-challenge-time-is-up", ClockWindows.ChallengeTimeUp),
        ("71-challenge-grid", ClockTabs.Grid),
        ("home-01-finished", HomeLayouts.Finished),
        ("home-02-calendar", EventScreens.Calendar),
        ("home-03-album", EventScreens.Album),
        ("home-04-classic", HomeLayouts.Classic),
        ("home-05-cards", CardScreens.Start),
        ("home-06-cards-scrolled", CardScreens.Scrolled),
        ("home-07-flat-bar", HomeLayouts.FlatBar),
        ("home-08-sky-colour", board => HomeLayouts.Sky(board, clouds: false)),
        ("home-09-sky-clouds", board => HomeLayouts.Sky(board, clouds: true)),
        ("home-10-wheel-prize", RewardScreens.Prize),
        ("home-11-free-offers", RewardScreens.FreeOffers),
        ("home-12-bought", RewardScreens.Bought),
        ("home-13-settings", HomeWindows.Settings),
        ("home-14-frames", HomeWindows.Frames),
        ("home-15-modes", HomeWindows.Modes),
        ("home-16-rate", HomeWindows.Rate),
        .. RivalScreens.All,
        .. GuideScreens.All,
        .. FormCatalogue.Screens,
    ];
}
