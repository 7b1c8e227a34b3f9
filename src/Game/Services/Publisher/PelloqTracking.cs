namespace Mirvane.PelloqSDK;

/// <summary>What would be counted on a server is written to the log.</summary>
public sealed class PelloqTracking
{
    /// <summary>Where the lines go. Tests listen here.</summary>
    public Action<string> Sink { get; set; } = Log.Info;

    /// <summary>An event with what belongs to it, in the order that the event defines.</summary>
    public void Track(string name, params IReadOnlyList<object?> details) =>
        Sink(string.Join(" | ", details.Prepend(name).Prepend("[Tracking]")));

    /// <param name="balance">What the player has after it.</param>
    public void TrackIncome(int amount, int balance, string place) => Track("soft_currency_income", amount, balance, place);

    /// <inheritdoc cref="TrackIncome"/>
    public void TrackSpending(int amount, int balance, string place) => Track("soft_currency_spending", amount, balance, place);
}
