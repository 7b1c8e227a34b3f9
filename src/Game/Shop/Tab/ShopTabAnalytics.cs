using Code.Shop.Business;

namespace Code.Shop;

/// <summary>Reports each visit to the shop at home.</summary>
public sealed class ShopTabAnalytics(ShopAnalytics analytics, ShopTabFacade facade) : IInitializable, IDisposable
{
    const string Placement = "tab";

    public void Initialize() => facade.Opened += OnTabOpened;

    public void Dispose() => facade.Opened -= OnTabOpened;

    void OnTabOpened() => analytics.Open(Placement, levelId: null);
}
