namespace Roamly.Studio;

/// <summary>Levels in their other forms, and what may come between two finds. The same screens upright and wide.</summary>
static class FormCatalogue
{
    public static readonly (string Name, Action<Board> Draw)[] Screens =
    [
        ("forms-01-pair-chosen", FormScreens.Pair),
        ("forms-02-pair-found", FormScreens.PairFound),
        ("forms-03-grey", FormScreens.Grey),
        ("forms-04-clock", FormScreens.Clock),
        ("forms-05-clock-miss", FormScreens.ClockMiss),
        ("forms-06-time-is-up", FormWindows.NoTime),
        ("forms-07-out-of-lives", FormWindows.NoLives),
        ("forms-08-stages", FormScreens.Stages),
        ("forms-09-stage-done", FormWindows.StageDone),
        ("forms-10-breaks-ahead", FormScreens.Breaks),
        ("forms-11-take-a-breath", PauseScreens.Break),
        ("forms-12-collect", PauseScreens.Collect),
        ("forms-13-intermission", PauseScreens.Intermission),
        ("forms-14-quiet-button", PauseScreens.Hud),
        ("forms-15-quiet-time", PauseScreens.Quiet),
        ("forms-16-quiet-time-later", PauseScreens.QuietLater),
        ("forms-17-quiet-help", PauseScreens.AboutBreaks),
        ("forms-18-quiet-steps-help", PauseScreens.AboutSteps),
        ("forms-19-strip", PauseScreens.Strip),
        ("forms-20-spyglass", FormScreens.Spyglass),
        ("forms-21-rate", FormWindows.Rate),
        ("forms-22-nothing-saved", FormWindows.FullDisk),
        ("forms-23-settings", FormWindows.Settings),
        ("forms-24-download-waiting", DownloadScreens.Waiting),
        ("forms-25-download-loading", DownloadScreens.Loading),
        ("forms-26-download-ready", DownloadScreens.Ready),
        ("forms-27-download-failed", DownloadScreens.Failed),
    ];
}
