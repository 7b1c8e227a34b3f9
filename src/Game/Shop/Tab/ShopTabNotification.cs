namespace Code.Shop;

/// <summary>Draws the player to the shop once there are coins to spend, until they have been there.</summary>
public sealed class ShopTabNotification(INavigator navigator, CoreConfig config, Prefs prefs, IProgress progress)
    : ILateInitializable,
        IDisposable
{
    public void LateInitialize()
    {
        UpdateState();
        navigator.OnOpened += OnTabOpened;
    }

    public void Dispose() => navigator.OnOpened -= OnTabOpened;

    void OnTabOpened(string id)
    {
        if (id != Path.UI.Tabs.Shop)
            return;
        prefs.SetShopTabOpened(true);
        UpdateState();
    }

    void UpdateState() =>
        navigator
            .ShopNotification
            ?.IsActive = !prefs.WasShopTabOpened() && config.Progression.Any(level => progress.GetData(level.ID).Complete);
}
