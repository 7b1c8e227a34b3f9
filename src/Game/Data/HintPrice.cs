namespace Code.Data;

/// <summary>Where a hint or a coin came from.</summary>
public enum HintPrice
{
    None,
    Free,
    Ad,
    Paid,
    Coins,
}

public static class HintPriceExtensions
{
    public static string? ToAnalyticsString(this HintPrice price) =>
        price switch
        {
            HintPrice.Free => Path.Analytic.Value.Price.Free,
            HintPrice.Ad => Path.Analytic.Value.Price.Ad,
            HintPrice.Paid => Path.Analytic.Value.Price.Paid,
            _ => null,
        };
}
