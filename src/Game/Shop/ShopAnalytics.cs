namespace Code.Shop.Business;

/// <summary>Reports where the shop is opened from.</summary>
public sealed class ShopAnalytics
{
    /// <param name="levelId">The level in which it happens, if in one.</param>
    public void Open(string placement, string? levelId) =>
        AppHost
            .Analytics.CreateEvent(Path.Analytic.Event.ShopOpen)
            .AddParameter(Path.Analytic.Parameter.ShopPlacement, placement)
            .AddParameter(Path.Analytic.Parameter.Level, levelId)
            .Send();
}
