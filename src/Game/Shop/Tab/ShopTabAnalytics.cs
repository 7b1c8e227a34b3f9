/*
 * Listens to the tab's target from Initialize until Dispose and sends a shop report for each
 * opening, without a level because the tab belongs to none.
 */
namespace Code.Shop;

/// <summary>Reports each visit to the shop at home.</summary>
public sealed class ShopTabAnalytics(ShopAnalytics analytics, NavigationTarget target) : IInitializable, IDisposable
{
    const string Placement = "tab";

    public void Initialize() => target.OnOpened += OnTabOpened;

    public void Dispose() => target.OnOpened -= OnTabOpened;

    void OnTabOpened(NavigationTarget tab) => analytics.Open(Placement, levelId: null);
}
