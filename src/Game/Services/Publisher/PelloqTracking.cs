namespace Mirvane.PelloqSDK;

/// <summary>What would be counted on a server is written to the log.</summary>
public sealed class PelloqTracking
{
    /// <summary>Where the lines go. Tests listen here.</summary>
    public Action<string> Sink { get; set; } = Log.Info;

    /// <summary>An event with what belongs to it, in the order that the event defines.</summary>
    public void Track(string name, params IReadOnlyList<object?> details) =>
        Sink(string.Join(" | ", details.Prepend(name).Prepend("[Tracking]")));

    /// <param name="level">The level's name.</param>
    /// <param name="number">Which one it is for the player in this mode, from 1.</param>
    /// <param name="mode">How it is played.</param>
    /// <param name="total">Which one it is for the player in all modes.</param>
    public void TrackLevelStarted(string level, int number, string mode, int total) =>
        Track("level_started", level, number, 0, mode, total, "");

    /// <inheritdoc cref="TrackLevelStarted"/>
    /// <param name="details">How it went, as the mode tells it.</param>
    public void TrackLevelCompleted(string level, int number, int score, string mode, int total, string details) =>
        Track("level_completed", level, number, score, mode, total, details);

    /// <inheritdoc cref="TrackLevelCompleted"/>
    public void TrackLevelExit(string level, string mode, string details) => Track("level_exit", level, 0, 0, mode, details);

    /// <param name="balance">What the player has after it.</param>
    public void TrackIncome(int amount, int balance, string place) => Track("soft_currency_income", amount, balance, place);

    /// <inheritdoc cref="TrackIncome"/>
    public void TrackSpending(int amount, int balance, string place) => Track("soft_currency_spending", amount, balance, place);
}
