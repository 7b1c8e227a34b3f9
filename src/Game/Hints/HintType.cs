namespace Code.Core;

/// <summary>Kinds of hints, combinable. The player's coins are kept in the stock of hints too.</summary>
[Flags]
public enum HintType
{
    Magnifier = 1,
    Magnet = 2,
    Compass = 4,
    Timer = 8,
    Impulse = 16,
    Half = 32,
    AiAnswer = 64,
    Coin = 128,
}

public static class HintTypeExtensions
{
    /// <summary>The name under which uses are reported; none for what is no hint button.</summary>
    public static string? ToAnalyticsString(this HintType type) =>
        type switch
        {
            HintType.Magnifier => "magnifier",
            HintType.Magnet => "magnet",
            HintType.Compass => "compass",
            HintType.Timer => "timer",
            _ => null,
        };
}
